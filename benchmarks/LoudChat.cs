/*
 * Measures what a busy chat costs the game's updates. Run starts a map with a local chat and runs
 * frames until a poll opens; Compare then alternates between frames under a flood of votes, frames
 * in silence and plain waiting. The flood runs on a task of its own and goes on for as long as
 * _flooding is true.
 */
using System.Diagnostics;
using Quillmere.Tests.Streaming;

namespace Quillmere.Benchmarks;

/// <summary>A real map with an open poll, at the pace of a real game, while its chat is silent and while it floods.</summary>
internal static class LoudChat
{
    private const int ORCHARDS = 15, VOTES_A_SECOND = 1000, ROUNDS = 8, FRAMES = 60;
    private const double MOST_FOR_VOTES = 2, MOST_SHARE_FOR_SILENCE = 0.01;

    /// <summary>
    /// Written by the measuring thread and read by the flood's task; volatile makes sure that the
    /// task sees the change and ends.
    /// </summary>
    private static volatile bool _flooding;

    /// <returns>True when it keeps its promises.</returns>
    internal static bool Run()
    {
        // Declared before the sandbox and therefore disposed after it, so the chat outlives the
        // game that is connected to it.
        using var chat = new LocalChat();
        using var sandbox = new Sandbox();
        sandbox.Start(new GameConfiguration { SkipTitleScreen = true, StartMapId = ORCHARDS, StartMapTileX = 14, StartMapTileY = 12 }, chat.Build);
        Sandbox.Frames(1);
        var manager = GameManager.Find()!;
        manager.TwitchChannel = "duvo";
        manager.ActivateTwitchMode();
        chat.Welcome();
        var polls = manager.StreamingPollManager!;
        Sandbox.Until(() => polls.ActivePolls.Count > 0);
        return Compare(chat, polls.ActivePolls[0]);
    }

    private static bool Compare(LocalChat chat, StreamingPoll poll)
    {
        // Turn by turn, and of each the quickest turn: a busy machine only ever adds to the time.
        double silent = double.MaxValue, loud = double.MaxValue, share = double.MaxValue;
        for (int round = 0; round < ROUNDS; round++)
        {
            // Must be set before the task starts, or Flood could find it false and send nothing.
            _flooding = true;
            var viewers = Task.Run(() => Flood(chat, round));
            loud = Math.Min(loud, MedianFrame());
            _flooding = false;
            // The silent frames may begin only when the last vote is sent. The task's lambda also
            // shares round, which must not move on before.
            viewers.Wait();
            silent = Math.Min(silent, MedianFrame());
            share = Math.Min(share, ShareOfACoreWhileWaiting());
        }
        // At least 7200 of about 8000 votes must have been counted, or the loud frames weren't
        // loud.
        bool kept = poll.Votes.Count >= 0.9 * ROUNDS * VOTES_A_SECOND && loud <= MOST_FOR_VOTES * silent && share <= MOST_SHARE_FOR_SILENCE;
        Console.WriteLine($"""
            A poll in the orchards{(kept ? ":" : ":  TOO MUCH")}
              a silent chat takes {share:0.0 %} of a core, at most {MOST_SHARE_FOR_SILENCE:0 %}; the map's update takes {silent:0.000} ms
              with {VOTES_A_SECOND} votes a second ({poll.Votes.Count} counted) {loud:0.000} ms, {loud / silent:0.00} times as long, at most {MOST_FOR_VOTES}
            """);
        return kept;
    }

    /// <summary>
    /// Keeps pace by the clock: if a sleep takes 15 ms, the next pass sends 15 votes. Every name is
    /// new, and the votes alternate between #A and #B.
    /// </summary>
    private static void Flood(LocalChat chat, int round)
    {
        var watch = Stopwatch.StartNew();
        for (int sent = 0; _flooding; Thread.Sleep(1))
            for (; sent < watch.Elapsed.TotalSeconds * VOTES_A_SECOND; sent++)
                chat.Say(LocalChat.Message($"viewer{round}_{sent}", $"#{"AB"[sent % 2]}"));
    }

    private static double MedianFrame()
    {
        double[] times = new double[FRAMES];
        for (int i = 0; i < FRAMES; i++)
        {
            // 17 ms of untimed sleep, in which votes can gather as they would between real frames.
            Thread.Sleep((int)Math.Ceiling(Measure.FRAME));
            times[i] = Measure.Once(static () => Sandbox.Frames(1));
        }
        return times.Order().ElementAt(FRAMES / 2);
    }

    /// <summary>
    /// Processor time of the whole process, all threads, while no frame runs: 5 ms in the half
    /// second are 1 %.
    /// </summary>
    private static double ShareOfACoreWhileWaiting()
    {
        var (before, time) = (Environment.CpuUsage.TotalTime, TimeSpan.FromSeconds(0.5));
        Thread.Sleep(time);
        return (Environment.CpuUsage.TotalTime - before) / time;
    }
}
