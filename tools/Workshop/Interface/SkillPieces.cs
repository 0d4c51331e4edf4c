/*
 * Draws the border and gems laid on a skill and the two stone covers for locked ones. Fill stores
 * them all; Gem stamps one shape in any dye, and Cover builds a slab in layers, from rough ground
 * through carved lines to the seal. Gems are drawn on canvases as large as the border, so that
 * their place in the picture is their place on the skill.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>What shows on a skill that it has grown, and the covers over what nobody may learn yet.</summary>
internal static class SkillPieces
{
    private const int WIDE = 26, HIGH = 28;

    public static void Fill(AssetFolder assets)
    {
        // The corners are cleared last because the frame, row and column before them all paint
        // there.
        assets.Picture("Menus/SkillMenu_SkillBorder", new Canvas(WIDE, HIGH)
            .Frame(0, 0, WIDE, HIGH, "gold2")
            .Row(0, 0, WIDE - 1, "gold5")
            .Column(0, 0, HIGH - 1, "gold5")
            .Frame(1, 1, WIDE - 2, HIGH - 2, "gold4")
            .Rect(0, 0, 1, 1, Ink.None).Rect(WIDE - 1, 0, 1, 1, Ink.None).Rect(0, HIGH - 1, 1, 1, Ink.None).Rect(WIDE - 1, HIGH - 1, 1, 1, Ink.None));
        foreach (var (hero, dye) in ((string, Material)[])
        [
            ("Duvo", Material.Leaf), ("Aldric", Material.Blood), ("Mira", Material.Violet), ("Corin", Material.Teal),
        ])
            assets.Picture($"Menus/SkillMenu_UpgradeGem_{hero}", new Canvas(WIDE, HIGH).Draw(Gem(dye), WIDE - 8, HIGH - 8));
        assets.Picture("Menus/SkillMenu_AugmentedGem", new Canvas(WIDE, HIGH).Draw(Gem(Material.Rose), 0, 0));
        assets.Picture("Menus/LockedSkillRelief1", Cover(1));
        assets.Picture("Menus/LockedSkillRelief2", Cover(2));
    }

    private static Canvas Gem(Material dye) => Stamp.Draw(new Dictionary<char, Ink>
    {
        ['k'] = "night0", ['A'] = new(dye, 6), ['a'] = new(dye, 5), ['b'] = new(dye, 4), ['c'] = new(dye, 3), ['d'] = new(dye, 2),
    },
        "..kkkk..\n.kaabbk.\nkaAabbck\nkaabbcck\nkabbccck\nkbbcccdk\n.kbccdk.\n..kkkk..");

    /// <summary>A stone slab with a closed envelope in relief: it will be opened in its time.</summary>
    private static Canvas Cover(int seed)
    {
        // These WIDE and HIGH hide the constants of the class: the slab is 152 x 76, not 26 x 28.
        // X centres the envelope: (152 - 44) / 2 = 54.
        const int WIDE = 152, HIGH = 76, X = 54, Y = 19, LONG = 44, DEEP = 34;
        var slab = new Canvas(WIDE, HIGH)
            .Map((x, y, _) => Noise.Rough(x / 22.0, y / 9.0, seed) switch { < 0.36 => "night1", < 0.62 => "stone1", _ => "stone2" });
        // Map changes the slab in place. The whole-number x / 2 gives two neighbouring pixels the
        // same hash, so the specks are two wide. The seed enters only the noise; the carving is
        // alike on both covers.
        slab.Map((x, y, ink) => Noise.Hash(x / 2, y, seed) > 0.985 ? ink.Step(1) : ink);
        var carved = new Canvas(WIDE, HIGH)
            .Frame(4, 4, WIDE - 8, HIGH - 8, "stone3")
            .Frame(7, 7, WIDE - 14, HIGH - 14, "stone3")
            .Frame(X, Y, LONG, DEEP, "stone3")
            .Frame(X + 1, Y + 1, LONG - 2, DEEP - 2, "stone3");
        // The flap runs from both upper corners to (76, 39), each line drawn again one row lower
        // to make it thicker.
        carved.Line(X, Y, X + LONG / 2, Y + 20, "stone3")
            .Line(X, Y + 1, X + LONG / 2, Y + 21, "stone3")
            .Line(X + LONG - 1, Y, X + LONG / 2, Y + 20, "stone3")
            .Line(X + LONG - 1, Y + 1, X + LONG / 2, Y + 21, "stone3");
        // Map would recolour the shared Metal.Ring itself, hence the copy.
        foreach (var (x, y) in ((int, int)[])[(8, 8), (WIDE - 17, 8), (8, HIGH - 17), (WIDE - 17, HIGH - 17)])
            carved.Draw(Metal.Ring.Copy().Map((_, _, ink) => ink.IsNone ? ink : "stone3"), x, y);
        // Only where carved has pixels matters, not their ink. A carved pixel turns dark, and the
        // one to the lower right of it light unless carved too: (4, 4) becomes stone0 and (5, 5)
        // stone4.
        slab.Map((x, y, ink) => carved.Has(x, y) ? "stone0" : carved.Has(x - 1, y - 1) ? "stone4" : ink);
        // The seal comes after the carving, so that it covers the point where the flap's lines
        // meet.
        return slab.Oval(X + LONG / 2, Y + 21, 8, 8, "blood0").Oval(X + LONG / 2 - 0.5, Y + 20.5, 7, 7, "blood2").Oval(X + LONG / 2 - 1, Y + 20, 5, 5, "blood1")
            .Draw(Stamp.Draw("a=blood4 b=blood3", "..a..\n..a..\naaabb\n..b..\n..b.."), X + LONG / 2 - 3, Y + 18);
    }
}
