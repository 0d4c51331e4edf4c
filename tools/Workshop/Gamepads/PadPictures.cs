/*
 * Draws a gamepad and one overlay for each of its buttons and stick directions. Buttons yields a
 * name, a material and a function that draws the shape in a given ink; Fill calls that function
 * once in the button's own colour for the pad and once in gold for the overlay. Both use full-size
 * sheets and the same coordinates, so an overlay laid at 0,0 covers its button exactly.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Gamepads;

/// <summary>A pad as it is shown while its buttons are asked for, and for each button a sheet to lay over it on which that one is lit.</summary>
internal static class PadPictures
{
    private const int WIDTH = 160, HEIGHT = 104;
    /// <summary>
    /// The pad is mirrored about x = 80: cross and face buttons add up to 160, as do the two
    /// sticks. Move one and its partner has to move as well.
    /// </summary>
    private const int CROSS_X = 38, FACE_X = 122, UPPER_Y = 44, STICK_Y = 66;

    private static readonly (string Name, int X, int Y)[] WAYS = [("Left", -1, 0), ("Right", 1, 0), ("Up", 0, -1), ("Down", 0, 1)];
    private static readonly (string Side, int StickX, int ShoulderX)[] SIDES = [("Left", 60, 24), ("Right", 100, 108)];

    private static readonly (string Name, Material Material, int X, int Y)[] FACE =
    [
        ("Square", Material.Rose, -1, 0), ("Circle", Material.Blood, 1, 0), ("Triangle", Material.Teal, 0, -1), ("X", Material.Water, 0, 1),
    ];

    public static void Fill(AssetFolder assets)
    {
        var pad = Body();
        foreach (var (name, material, draw) in Buttons())
        {
            // A stick direction has no material and gets only its overlay, so the resting pad
            // shows no arrows.
            if (material is { } own)
                pad.Draw(draw(new Ink(own, 3)).Outline("night0"), 0, 0);
            assets.Picture($"Menus/GamepadButtons/{name}", draw("gold5").Outline("bone6"));
        }
        // Saved last, since the loop is still adding buttons to the pad.
        assets.Picture("Menus/GamepadButtons/BaseController", pad);
    }

    private static Canvas Sheet() => new(WIDTH, HEIGHT);

    private static Canvas Body()
    {
        var body = Sheet().Rect(30, 22, 100, 52, "stone4").Oval(36, 48, 28, 26, "stone4").Oval(124, 48, 28, 26, "stone4")
            .Oval(24, 74, 18, 26, "stone4").Oval(136, 74, 18, 26, "stone4");
        foreach (var (_, x, _) in SIDES)
            body.Oval(x, STICK_Y, 17, 17, "stone4");
        // The shading asks which neighbours are filled, so it reads an untouched copy while the
        // body changes.
        var flat = body.Copy();
        // Pixels with nothing two rows above become light, those with nothing two right and four
        // down dark. At x = 80 the body spans rows 22 to 73: rows 22 and 23 turn light, 70 to 73
        // dark.
        body.Map((x, y, ink) => ink.IsNone ? ink : !flat.Has(x, y - 2) ? "stone5" : !flat.Has(x + 2, y + 4) ? "stone3" : ink);
        // Dug after the shading, so the hollows stay one flat colour inside a rim four pixels
        // wide.
        foreach (var (_, x, _) in SIDES)
            body.Oval(x, STICK_Y, 13, 13, "stone2");
        return body.Rect(CROSS_X - 4, UPPER_Y - 4, 8, 8, "night2").Outline("night0");
    }

    /// <summary>Without a material: a way to push a stick, seen only when it is asked for.</summary>
    private static IEnumerable<(string Name, Material? Material, Func<Ink, Canvas> Draw)> Buttons()
    {
        // The arms are 8 wide but set 9 apart, which leaves one pixel between each arm and the
        // middle. The variables of a foreach are new in each round, so every function keeps its
        // own x and y.
        foreach (var (way, x, y) in WAYS)
            yield return ($"{way}Dpad", Material.Night, ink => Sheet().Rect(CROSS_X - 4 + 9 * x, UPPER_Y - 4 + 9 * y, 8, 8, ink));
        foreach (var (name, material, x, y) in FACE)
            yield return ($"Button{name}", material, ink => Sheet().Oval(FACE_X + 11 * x, UPPER_Y + 11 * y, 5, 5, ink));
        foreach (var (side, stick, shoulder) in SIDES)
        {
            yield return ($"{side}Trigger", Material.Night, ink => Sheet().Rect(shoulder + 4, 4, 20, 9, ink));
            yield return ($"{side}Bump", Material.Night, ink => Sheet().Rect(shoulder, 15, 28, 6, ink));
            yield return ($"{side}JoystickButton", Material.Night, ink => Sheet().Oval(stick, STICK_Y, 8, 8, ink));
            foreach (var (way, x, y) in WAYS)
                yield return ($"{side}Joystick{way}", null, ink => Arrow(stick, x, y, ink));
        }
        yield return ("SelectButton", Material.Night, ink => Sheet().Rect(64, 36, 11, 5, ink));
        yield return ("StartButton", Material.Night, ink => Sheet().Rect(85, 36, 11, 5, ink));
    }

    /// <summary>
    /// A triangle with its tip 16 from the stick's middle and two corners 7 out. Up on the left
    /// stick (x = 0, y = -1) gives the tip 60,50 and the corners 53,59 and 67,59.
    /// </summary>
    private static Canvas Arrow(int stick, int x, int y, Ink ink) => Sheet().Area(
        [new(stick + 16 * x, STICK_Y + 16 * y), new(stick + 7 * (x + y), STICK_Y + 7 * (y + x)), new(stick + 7 * (x - y), STICK_Y + 7 * (y - x))], ink);
}
