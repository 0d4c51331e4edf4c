/*
 * Composes the pictures for button prompts and files them under Icons/Buttons. Fill runs through
 * three lazy sequences, Pads, Sticks and Keys, and each picture is drawn only as the loop asks for
 * it. Most are a body from Caps with a sign from Signs set on it; the sticks are stamped here. The
 * names are part of the asset paths, so renaming one moves its picture.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface.Buttons;

/// <summary>What the prompts show: the buttons of three families of pads, and keys.</summary>
internal static class ButtonPictures
{
    /// <summary>
    /// These words go into the asset names and also steer Cross and Signs.Turned, so their spelling
    /// matters.
    /// </summary>
    private static readonly string[] _ways = ["Up", "Down", "Left", "Right"];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, picture) in Pads().Concat(Sticks()).Concat(Keys()))
            assets.Picture($"Icons/Buttons/{name}", picture);
    }

    private static IEnumerable<(string Name, Canvas Picture)> Pads()
    {
        foreach (var (button, material, sign) in new[]
        {
            ("Playstation_X", Material.Water, Signs.Cross), ("Playstation_Circle", Material.Blood, Signs.Ring),
            ("Playstation_Square", Material.Rose, Signs.Square), ("Playstation_Triangle", Material.Teal, Signs.Triangle),
            ("Xbox_A", Material.Leaf, Signs.Letter('A')), ("Xbox_B", Material.Blood, Signs.Letter('B')),
            ("Xbox_X", Material.Water, Signs.Letter('X')), ("Xbox_Y", Material.Gold, Signs.Letter('Y')),
            ("Switch_A", Material.Stone, Signs.Letter('A')), ("Switch_B", Material.Stone, Signs.Letter('B')),
            ("Switch_X", Material.Stone, Signs.Letter('X')), ("Switch_Y", Material.Stone, Signs.Letter('Y')),
        })
            yield return ("ButtonIcon_" + button, Caps.Round(material).With(sign));

        // The name chooses the body: an ending of Trigger gives the deep shoulder, and the Bump
        // names get the shallow one.
        foreach (var (button, word) in new[]
        {
            ("LeftBump", "L1"), ("RightBump", "R1"), ("LeftTrigger", "L2"), ("RightTrigger", "R2"),
            ("Xbox_LeftBump", "LB"), ("Xbox_RightBump", "RB"), ("Xbox_LeftTrigger", "LT"), ("Xbox_RightTrigger", "RT"),
            ("Switch_LeftBump", "L"), ("Switch_RightBump", "R"), ("Switch_LeftTrigger", "ZL"), ("Switch_RightTrigger", "ZR"),
        })
            yield return ("ButtonIcon_" + button, Caps.Shoulder(button.EndsWith("Trigger")).With(Signs.Word(word)));

        yield return ("ButtonIcon_Playstation_Select", Caps.Pill().With(Signs.Bar));
        yield return ("ButtonIcon_Playstation_Start", Caps.Pill().With(Signs.Play));
        yield return ("ButtonIcon_Xbox_Select", Caps.Round(Material.Stone).With(Signs.Panes));
        yield return ("ButtonIcon_Xbox_Start", Caps.Round(Material.Stone).With(Signs.Lines));
        yield return ("ButtonIcon_Switch_Select", Caps.Round(Material.Stone).With(Signs.Letter('-')));
        yield return ("ButtonIcon_Switch_Start", Caps.Round(Material.Stone).With(Signs.Letter('+')));

        // Twelve pictures from four drawings: the cross looks the same for each layout, and only
        // the name differs.
        foreach (string layout in new[] { "Playstation", "Xbox", "Switch" })
            foreach (string way in _ways)
                yield return ($"ButtonIcon_{layout}_{way}", Cross(way));
    }

    /// <summary>The cross with one arm lit.</summary>
    private static Canvas Cross(string way)
    {
        const int LEFT = 2, MIDDLE = 4, END = 7;
        // Outline and empty pixels stay as they are. The cap covers x 2 to 12 and y 0 to 10, so
        // the limits spare the middle block, x 6 to 8 and y 4 to 6. A lit pixel turns gold two
        // shades up: stone2 becomes gold4.
        return Caps.Cross().Map((x, y, ink) => !ink.IsNone && ink != "night0" && way switch
        {
            "Up" => y < MIDDLE,
            "Down" => y >= END,
            "Left" => x < LEFT + MIDDLE,
            _ => x >= LEFT + END,
        } ? new(Material.Gold, ink.Shade + 2) : ink);
    }

    private static IEnumerable<(string Name, Canvas Picture)> Sticks()
    {
        // The stick is 8 x 8, so 4,2 centres it on 16 x 12; dx and dy push it from there.
        Canvas Stick(int dx, int dy) => new Canvas(Caps.WIDTH, Caps.HEIGHT).Draw(Stamp.Draw("k=night0 a=stone4 b=stone2 c=stone1", """
            ..kkkk..
            .kaaabk.
            kaabbbbk
            kabkkbbk
            kbbkkbck
            kbbbbcck
            .kbbcck.
            ..kkkk..
            """), 4 + dx, 2 + dy);
        var arrow = Stamp.Draw("#=gold5 d=gold3", "..#..\n.###.\n#ddd#");
        // The stick moves away from its arrow to make room. For Up, the arrow takes rows 0 to 2
        // and the stick starts at row 4 instead of 2.
        foreach (var (way, x, y, dx, dy) in new[] { ("Up", 5, 0, 0, 2), ("Down", 5, 9, 0, -2), ("Left", 0, 4, 2, 0), ("Right", 13, 4, -2, 0) })
            yield return ("ButtonIcon_Joystick_" + way, Stick(dx, dy).Draw(Signs.Turned(arrow, way), x, y));
        // The arrow stands above the lowered stick and points down on it.
        yield return ("ButtonIcon_Joystick_Press", Stick(0, 2).Draw(Signs.Turned(arrow, "Down"), 5, 0));
    }

    private static IEnumerable<(string Name, Canvas Picture)> Keys()
    {
        // Signs on keys sit one pixel higher than centred, because the lower rows of a key show
        // its front edge.
        yield return ("KeyboardIcon_Blank", Caps.Key());
        yield return ("KeyboardIcon_Alt", Caps.Key().With(Signs.Word("Alt"), 0, -1));
        yield return ("KeyboardIcon_Enter", Caps.Key().With(Signs.Enter, 0, -1));
        yield return ("KeyboardIcon_Shift", Caps.WideKey());
        yield return ("KeyboardIcon_Spacebar", Caps.WideKey());
        foreach (string way in _ways)
            yield return ($"KeyboardIcon_{way}Arrow", Caps.Key().With(Signs.Turned(Signs.Up, way), 0, -1));
    }
}
