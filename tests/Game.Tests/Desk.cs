using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Quillmere.Tests;

/// <summary>Somebody at a desk: types into forms, clicks, and waits for what comes over the network.</summary>
internal static class Desk
{
    /// <summary>How long another thread, a socket or a file may take, by a real clock.</summary>
    internal static readonly TimeSpan PATIENCE = TimeSpan.FromSeconds(60);

    internal static GameRun Write(this GameRun game, string text)
    {
        Devices.Keyboard.Type(text);
        return game.Frames();
    }

    /// <param name="right">So many virtual pixels beside the text's beginning.</param>
    internal static GameRun Click(this GameRun game, string text, int right = 1)
    {
        var label = VisibleText.Find().Single(label => label.Parent is Control && label.Text == text);
        var (view, area) = (Camera.Main!.View, Camera.Main.PixelArea);
        float x = area.X + (label.Position.X + right / 16f - view.X) / view.Width * area.Width;
        float y = area.Y + (label.Position.Y - 3 / 16f - view.Y) / view.Height * area.Height;
        Devices.Mouse.Report(new Touch(0, TouchPhase.Began, x, y));
        Devices.Mouse.Report(new Touch(0, TouchPhase.Ended, x, y));
        return game.Frames(2);
    }

    /// <summary>Runs frames until another thread has made it so.</summary>
    internal static GameRun Eventually(this GameRun game, Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        WaitFor(() =>
        {
            game.Frames();
            return condition();
        }, what);
        return game;
    }

    internal static void WaitFor(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var waited = Stopwatch.StartNew(); !condition(); Thread.Sleep(5))
            Assert.True(waited.Elapsed < PATIENCE, "It never came to be so: " + what);
    }

    internal static GameRun Speak(this GameRun game, Language language)
    {
        CustomSettings.SelectLanguage(language);
        return game;
    }

    /// <summary>One picture of the narrowest screen and one of the widest.</summary>
    internal static GameRun ScreenshotBothShapes(this GameRun game, string name)
    {
        foreach (var (shape, width) in (ReadOnlySpan<(string, int)>)[("narrow", 960), ("wide", 1278)])
        {
            game.Window.Resize(new Resolution(width, 720), false);
            game.Frames(2).Screenshot($"{name}-{CustomSettings.Language}-{shape}".ToLowerInvariant());
        }
        return game;
    }
}
