/*
 * Plays the same battle four times and measures what its frames cost. In Play, the Player presses
 * or releases a key, Host.Frame advances the game, and every fourth frame is painted as well; at
 * the end it counts the bytes allocated while nothing is pressed. Because seed and keys are the
 * same, frame i of one fight matches frame i of the others, and Run merges them by index before it
 * checks its three limits.
 */
using SkiaSharp;

namespace Quillmere.Benchmarks;

/// <summary>The whole party against the largest troop. Every hero uses every skill once, by the player's keys, and nobody may fall.</summary>
internal static class FullFight
{
    private const int COOKS = 255, EVERYTHING = 11;
    /// <summary>
    /// LONGEST_FIGHT counts frames: 60,000 are 1000 seconds of play.
    /// </summary>
    private const int FIGHTS = 4, LONGEST_FIGHT = 60_000, PAINT_EVERY = 4, IDLE_FRAMES = 120;
    /// <summary>
    /// FRAME is in seconds, while measured times are in milliseconds. Both limits are multiples of
    /// a picture's time.
    /// </summary>
    private const double FRAME = Sandbox.FRAME, MOST_FOR_PLAYING = 1.2, MOST_FOR_A_HITCH = 3;

    /// <returns>True when it keeps its promises.</returns>
    internal static bool Run()
    {
        // All fights go the same way, each from nothing loaded. Of each frame the quickest counts: a busy machine only ever adds to the time.
        var fights = Enumerable.Range(0, FIGHTS).Select(static _ => Play()).ToList();
        // Zip would silently cut the longer fight short, so unequal lengths must stop here.
        if (fights.Exists(fight => fight.Frames.Count != fights[0].Frames.Count))
            throw new InvalidOperationException("The same seed and keys have led to different fights.");
        // Updates of 2.0, 1.4, 1.7 and 1.5 ms for the same frame leave 1.4. A hitch counts only if
        // it comes back in every fight.
        var frames = fights.Select(static fight => fight.Frames).Aggregate(static (best, next) => [.. best.Zip(next, Frame.Quicker)]);
        // The same frames are painted in every fight, so the 0 of an unpainted one survives the
        // merging and is left out here.
        var painted = frames.FindAll(static frame => frame.Picture > 0);
        var ultimates = painted.FindAll(static frame => frame.ShowsUltimate);
        double picture = painted.Average(static frame => frame.Picture), slowest = frames.Max(static frame => frame.Update);
        // Only painted frames enter both sums. Without any ultimate among them this is 0 / 0, NaN,
        // which fails the comparison below.
        double playing = ultimates.Sum(static frame => frame.Update + frame.Picture) / ultimates.Sum(static frame => frame.Picture);
        long idleBytes = fights.Min(static fight => fight.IdleBytes);
        bool kept = playing <= MOST_FOR_PLAYING && slowest <= MOST_FOR_A_HITCH * picture && idleBytes == 0;
        Console.WriteLine($"""
            The fullest fight, {frames.Count} frames, each painted in {picture:0.00} ms:
              while an ultimate plays a frame takes {playing:0.00} times its picture, at most {MOST_FOR_PLAYING}
              the slowest update takes {slowest:0.00} ms, {slowest / picture:0.00} times a picture, at most {MOST_FOR_A_HITCH}
              waiting for the player allocates {idleBytes} bytes, at most 0{(kept ? "" : "  TOO MUCH")}
            """);
        return kept;
    }

    private static (List<Frame> Frames, long IdleBytes) Play()
    {
        using var sandbox = new Sandbox();
        var battle = Begin(sandbox);
        using var surface = SKSurface.Create(new SKImageInfo(Display.Width, Display.Height));
        var player = new Player(battle);
        List<Frame> frames = [];
        // Waiting for the player's turn as well lets the last skill play out before the loop ends.
        while (!player.HasUsedEverything || !battle.PlayerTurnHandler.IsWaitingForPlayer)
        {
            // Stops a fight that is over, or goes on too long, before every skill has had its
            // turn.
            if (frames.Count > LONGEST_FIGHT || BattleScene.Current == null)
                throw new InvalidOperationException("The fight doesn't come round to every skill.");
            player.Act();
            double update = Measure.Once(static () => Host.Frame(FRAME));
            // Count is read before the frame is added, so frames 0, 4, 8 and so on are painted.
            frames.Add(new Frame(update, frames.Count % PAINT_EVERY == 0 ? Measure.Once(() => Camera.Main!.Draw(surface.Canvas)) : 0,
                player.Using is { IsUltimate: true, IsCasting: true }));
        }
        // The first wait isn't counted: it lets what is left of the fight settle and allocate.
        Wait(surface.Canvas);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Wait(surface.Canvas);
        return (frames, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static BattleScene Begin(Sandbox sandbox)
    {
        sandbox.Start(new GameConfiguration { BattleTest = true, BattleTestTroopId = COOKS, PlayerPresetsId = EVERYTHING });
        // Keys pressed before the battle has begun or during the transition would not meet a
        // waiting player.
        Sandbox.Until(static () => BattleScene.Current is { HasBegun: true } && !TransitionManager.IsTransitioning);
        return BattleScene.Instance;
    }

    private static void Wait(SKCanvas canvas)
    {
        for (int i = 0; i < IDLE_FRAMES; i++)
        {
            Host.Frame(FRAME);
            Camera.Main!.Draw(canvas);
        }
    }

    /// <param name="Picture">0 when it wasn't painted.</param>
    private readonly record struct Frame(double Update, double Picture, bool ShowsUltimate)
    {
        /// <summary>
        /// Update and picture are taken separately and may come from different fights.
        /// ShowsUltimate is taken from the first.
        /// </summary>
        public static Frame Quicker(Frame one, Frame other) =>
            one with { Update = Math.Min(one.Update, other.Update), Picture = Math.Min(one.Picture, other.Picture) };
    }

    /// <summary>Presses a key every other frame.</summary>
    private sealed class Player(BattleScene battle)
    {
        /// <summary>
        /// Skills for a fallen ally are left out, since nobody falls and they would find no target.
        /// </summary>
        private readonly HashSet<BattleSkill> _unused =
        [
            .. battle.Players.SelectMany(static hero => hero.Skills).Where(static skill => skill.Scope != SkillScope.SingleDeadAlly),
        ];
        private readonly Queue<int> _keys = [];
        /// <summary>
        /// The key that is down now, or null. It is released in the next call of Act.
        /// </summary>
        private int? _held;
        private int _frame;

        /// <summary>
        /// Stays set until the next hero's turn is planned, so Play can tell what is being cast.
        /// </summary>
        public BattleSkill? Using { get; private set; }

        public bool HasUsedEverything => _unused.Count == 0 && _keys.Count == 0 && _held == null;

        public void Act()
        {
            // Releasing takes up a whole call, so a key is down for one frame and up for the next,
            // and two equal keys in a row count as two.
            if (_held is { } key)
            {
                Devices.Keyboard.Release(key);
                _held = null;
                return;
            }
            // Plans only when the last plan's keys are used up, or two plans would mix.
            if (_keys.Count == 0 && battle.PlayerTurnHandler.IsWaitingForPlayer)
                Plan((PlayerBattler)battle.ActiveBattler!);
            // Whatever is said in the fight is read, too.
            _held = _keys.Count > 0 ? _keys.Dequeue() : ++_frame % 2 == 0 && GameMessage.Visible ? Key.Return : null;
            if (_held is { } next)
                Devices.Keyboard.Press(next);
        }

        private void Plan(PlayerBattler hero)
        {
            // Done at each hero's turn, so that nobody falls and no skill lacks points. The offset
            // is raised before Hp is filled up to MaxHp.
            foreach (var battler in battle.AllBattlers)
            {
                battler.BattlerStats.BaseMaxHpOffset = 1_000_000;
                (battler.BattlerStats.Hp, battler.BattlerStats.Mp) = (battler.BattlerStats.MaxHp, battler.BattlerStats.MaxMp);
            }
            battle.UltManager.CurrentChargePercentage = 100;
            // The menus were filled before all that.
            battle.PlayerTurnHandler.BeginTurn(hero);
            Using = hero.IsSilenced ? null : hero.Skills.Find(_unused.Contains);
            if (Using != null)
                _unused.Remove(Using);
            // For the skill at index 2 this is Down, Return, Down, Down, Return, Return. The
            // number of Downs depends on the list starting at its first entry.
            int[] keys = Using != null && hero.CanUseSkill(Using)
                ? [Key.Down, Key.Return, .. Enumerable.Repeat(Key.Down, hero.Skills.IndexOf(Using)), Key.Return, Key.Return]
                : [Key.Return, Key.Return];
            Array.ForEach(keys, _keys.Enqueue);
        }
    }
}
