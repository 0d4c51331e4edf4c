/*
 * Builds the scene on one canvas that the water, the islands, the bridge and the reeds all paint
 * into, so the order of calls in Paint decides what hides what. The sky comes in from the caller
 * and is used only for its reflection. Sun gives a picture of its own, which Paint also needs for
 * the water.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>The view over the mere, painted from the back to the front, without the sky that drifts behind it.</summary>
internal sealed class View(Hour hour)
{
    public const int WIDTH = 428, HEIGHT = 240, HORIZON = 150;
    /// <summary>
    /// The column of the sun, shared by the disc and the glitter below it so that they stay in
    /// line.
    /// </summary>
    private const int SUN = 84;

    /// <summary>
    /// Paint hands out this very canvas, and a second call would paint over the first.
    /// </summary>
    private readonly Canvas _view = new(WIDTH, HEIGHT);

    /// <summary>So much nearer to the middle than on the title.</summary>
    public int TowerIn { get; init; }

    /// <summary>Everything that stands still and hides the clouds.</summary>
    public Canvas Paint(Canvas sky)
    {
        // Draw changes the canvas it is called on. The copy keeps the sun out of the caller's sky,
        // which TitleRoom uses again for the icon.
        var mirrored = sky.Copy().Draw(Sun(), 0, 0);
        FarShore();
        var mere = new Mere(_view, HORIZON, hour);
        // This fills every pixel from the horizon down, so whatever lies on the water has to come
        // later.
        mere.MirrorSky(mirrored);
        // The path of light widens towards the viewer: at row 200 it reaches less than 22 pixels
        // to each side of the sun's column.
        mere.Ripples(5, HORIZON + 2, HORIZON + 78, 0.9, (x, y) => Math.Abs(x - SUN) < 10 + (y - HORIZON) * 0.24 ? hour.Glitter : Ink.None);
        mere.Ripples(6, HORIZON + 12, HEIGHT, 0.35, (_, _) => hour.Ripple);
        // a calm, light patch on which the menu stands
        mere.Ripples(8, 178, HEIGHT, 2.4, (x, y) => Math.Abs(x - WIDTH / 2) < 46 - Math.Abs(y - 208) * 0.7 + y % 3 * 5 ? hour.Ripple : Ink.None);
        Islands(mere);
        new RuinedBridge(_view, HORIZON, hour).Paint();
        // Comes after the bridge, which would cover it. Deck gives 169 for column 116, so the
        // picture's top is at row 156.
        _view.Draw(Life.Traveller.Map(hour.People), 112, RuinedBridge.Deck(116, HORIZON) - 13);
        _view.Draw(Life.Cat, 62, RuinedBridge.Deck(66, HORIZON) - 8);
        mere.Stand(Life.Boat, 118, 212, 8, hour.Reflection);
        mere.Stand(Life.Heron.Map(hour.People), 304, 224, 12, hour.Reflection);
        Reeds.Clump(_view, 12, 242, 76, 64, 46, 0.14, 1, hour);
        Reeds.Clump(_view, 410, 242, 76, 70, 50, -0.16, 2, hour);
        return _view;
    }

    /// <summary>The light stands still while the sky drifts, or its path on the water would lead nowhere.</summary>
    public Canvas Sun()
    {
        var (y, r, halo, face) = hour.Light;
        // The smaller oval leaves a halo four pixels wide.
        var sun = new Canvas(WIDTH, HEIGHT).Oval(SUN, y, r, r, halo).Oval(SUN, y, r - 4, r - 4, face);
        foreach (var (x, bird) in new[] { (40, 96), (52, 91), (61, 99), (74, 95) })
            sun.Draw(Life.Bird, x, bird);
        return sun;
    }

    private void FarShore()
    {
        var dice = new Dice(3);
        for (int x = 0, height = 3; x < WIDTH; x++)
        {
            // The height wanders by single steps. Its limits are applied only when it changes, so
            // past column 150 a higher shore may run on for a few columns before it falls to 2.
            if (dice.Chance(0.4))
                height = Math.Clamp(height + dice.Pick(-1, 1), 1, x is > 150 and < 280 ? 2 : 6);
            _view.Column(x, HORIZON - height, height, hour.Far["night4"]);
        }
    }

    /// <summary>
    /// From the farthest island to the nearest: waterlines sink from 157 to 161 and 176, and
    /// reflections grow longer. The canvases of the last two overlap, so the nearest must come
    /// last.
    /// </summary>
    private void Islands(Mere mere)
    {
        var haze = new Canvas(56, 24);
        haze.Draw(Islets.Plateau(56, 4, 2, 5, Islets.Far), 0, 15);
        foreach (var (x, height) in new[] { (12, 7), (17, 10), (23, 8), (40, 6) })
            Islets.Pine(haze, x, 18, height, Islets.Far);
        mere.Stand(haze.Map(hour.Far), 158, 157, 6, hour.Far["night3"]);

        var pines = new Canvas(84, 44);
        pines.Draw(Islets.Plateau(84, 5, 4, 8, Islets.Middle), 0, 32);
        foreach (var (x, foot, height) in new[] { (22, 35, 13), (31, 36, 18), (39, 35, 12) })
            Islets.Pine(pines, x, foot, height, Islets.Middle);
        Islets.Broadleaf(pines, 58, 36, 7, 2, Islets.Middle);
        mere.Stand(pines.Map(hour.Near), 222, 161, 12, hour.Reflection);

        var home = new Canvas(150, 156);
        home.Draw(Islets.Plateau(128, 11, 6, 12, Islets.Near), 12, 135);
        home.Area("14,139! 40,140! 74,142! 78,145! 66,145! 40,143! 14,142!", "leather4"); // the way from the bridge to the door
        Islets.Broadleaf(home, 38, 139, 6, 5, Islets.Near);
        Islets.Broadleaf(home, 112, 140, 10, 3, Islets.Near);
        home.Draw(QuillTower.Build(), 52, 8);
        // These two trees come after the tower and so stand in front of it; the two above stand
        // behind.
        Islets.Broadleaf(home, 126, 144, 6, 4, Islets.Near);
        Islets.Broadleaf(home, 52, 145, 4, 6, Islets.Near);
        home.Map(hour.Near).Draw(QuillTower.Windows(hour.Window.Light, hour.Window.Glow), 52, 8);
        // TowerIn moves the island, its tower and their reflection to the left as one. At 0 the
        // tower's FOOT lies at column 290 + 52 + 27 = 369.
        mere.Stand(home, 290 - TowerIn, 176, 60, hour.Reflection);
    }
}
