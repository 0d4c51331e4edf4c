/*
 * Pushes a stick through a row of positions and checks which ways it leads at the end. The rows
 * show that the earlier pushes matter: up begins somewhere between 44 and 46 percent, but once
 * begun it holds at 36 and is let go at 34.
 */
namespace Quillmere.Engine.Tests;

public sealed class StickTests
{
    // Where it is pushed to, one after the other: degrees clockwise from the right, and how far in percent. Last, where it then leads.
    [Theory]
    [InlineData("30:17 30:50 30:100", "right")]
    [InlineData("200:100", "left")]
    [InlineData("100:44", "")]
    [InlineData("45:100", "right down")]
    [InlineData("45:100 28:100", "right")]
    [InlineData("225:70 225:100", "left up")]
    [InlineData("270:46 270:40 270:46 270:36", "up")]
    [InlineData("270:46 270:34 270:44", "")]
    [InlineData("0:100 180:40", "")]
    [InlineData("30:100", "right down", true)]
    [InlineData("25:100", "right", true)]
    public void It_leads_where_it_is_pushed(string pushes, string ways, bool goesAnyWay = false)
    {
        Devices.SticksGoAnyWay = goesAnyWay;
        var stick = new Stick();
        foreach (string push in pushes.Split(' '))
        {
            float[] numbers = [.. push.Split(':').Select(float.Parse)];
            // Clockwise from the right with down counted as positive: 45 degrees at full push
            // gives about 0.71 on both axes.
            var (down, across) = MathF.SinCos(numbers[0] * MathF.PI / 180);
            stick.Push(across * numbers[1] / 100, down * numbers[1] / 100);
        }
        // Before the assertion, so that a failing row doesn't leave the shared setting changed.
        Devices.Reset();
        string[] leads = [stick.Across > 0 ? "right" : stick.Across < 0 ? "left" : "", stick.Down > 0 ? "down" : stick.Down < 0 ? "up" : ""];
        Assert.Equal(ways, string.Join(' ', leads.Where(static way => way.Length > 0)));
    }
}
