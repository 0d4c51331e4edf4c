using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Weather;

/// <summary>
/// The dark of caves without a lamp and with one. It lies on the whole screen; the lantern's hole is where the player is
/// when the map lies round her.
/// </summary>
internal static class Darkness
{
    internal const int WIDTH = 428;

    private const int HEIGHT = 272;
    private const double LAMP_X = 206, LAMP_Y = 146;

    // How far the light reaches in steps, and what is left of the dark there.
    private static readonly (double Radius, int Dark)[] _lamp = [(36, 0), (56, 62), (78, 122), (104, 176), (134, 214)];
    private static readonly (double Radius, int Dark)[] _eyes = [(60, 150), (110, 176), (170, 200)];

    private static readonly Ink _night = "night0";

    internal static void Fill(AssetFolder assets)
    {
        assets.Picture("Picture/lamplight-pitchback", Paint(WIDTH, HEIGHT, _lamp, (LAMP_X, LAMP_Y), 238));
        assets.Picture("Picture/blackout_shadow", Paint(WIDTH, HEIGHT - 32, _eyes, (LAMP_X, LAMP_Y - 32), 216));
    }

    /// <summary>For a lamp that is carried about. Only pictures of this width stay where they are put on screens of every shape.</summary>
    internal static Canvas RoundALamp() => Paint(WIDTH, 2 * HEIGHT, _lamp, (WIDTH / 2, HEIGHT), 226);

    internal static Canvas BesideALamp() => Paint(WIDTH, 2 * HEIGHT, [], default, 226);

    /// <summary>Rings that melt into each other by a chequered rim.</summary>
    private static Canvas Paint(int width, int height, (double Radius, int Dark)[] rings, (double X, double Y) middle, int outside) =>
        new Canvas(width, height).Map((x, y, _) =>
        {
            double away = Math.Sqrt(Math.Pow(x + 0.5 - middle.X, 2) + Math.Pow((y + 0.5 - middle.Y) * 1.12, 2)) + ((x + y) % 2 == 0 ? 2.5 : -2.5);
            foreach (var (radius, dark) in rings)
                if (away < radius)
                    return _night.WithAlpha(dark);
            return _night.WithAlpha(outside);
        });
}
