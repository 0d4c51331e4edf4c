/*
 * Draws and saves the small pictures for menus, shops, battle windows and chat. Fill goes through
 * the tables above it and takes each picture from where it already exists: item icons from
 * ItemSheet, signs from menu-signs.txt or StatusIcons, figures from SkillMotifs. Only what has no
 * such source is stamped here from rows of letters. The helpers Cut, Mind, UltimateMark and Glyphs
 * return canvases, while Guests saves its own.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>The small pictures that menus, shops and battle windows put before a word or on a tab.</summary>
internal static class MenuIcons
{
    /// <summary>
    /// A row holds as many cells as there are names in _glyphs. A fourteenth name would fall off
    /// the right edge of the sheet, so raise both together.
    /// </summary>
    private const int GLYPH = 12, GLYPHS_A_ROW = 13;

    /// <summary>Whatever a thing means on a tab, it looks like the thing itself.</summary>
    private static readonly (string Picture, string Item)[] _things =
    [
        ("ShopCategory_AllItems", "all"), ("ShopCategory_Crafting", "crafting"), ("ShopCategory_Enchanting", "enchanting"),
        ("ShopCategory_Misc", "quest"), ("ShopCategory_Potions", "potions"), ("ShopCategory_Recipes", "enchantment1"),
        ("ShopCategory_Relics", "relics"), ("ShopCategory_Treasure", "treasure"),
        ("CraftingCategory_Duvo", "bow1"), ("CraftingCategory_Aldric", "gate1"), ("CraftingCategory_Corin", "lute1"),
        ("CraftingCategory_Mira", "umbrella1"), ("CraftingCategory_Potions", "potions"),
        ("Battle Window Icon - Duvo", "bow3"), ("Battle Window Icon - Aldric", "gate3"),
        ("CraftingCategory_Berserker", "axe1"), ("Battle Window Icon - Berserker", "axe3"),
        ("Battle Window Icon - Corin", "lute3"), ("Battle Window Icon - Mira", "umbrella1"),
        ("Coins", "treasure"),
        ("Twitch/TavernIcon", "tea"), ("Twitch/Poll_HealingPotion", "heal1"), ("Twitch/Poll_AetherPotion", "ultimate"),
        ("Twitch/Poll_RevivePotion", "great-revive"),
    ];

    /// <summary>How an enemy thinks.</summary>
    private static readonly (string Picture, string Sign)[] _minds =
    [
        ("MissingIcon", "unknown"), ("AI_Assassin", "ATK"), ("AI_Boss", "Doom"), ("AI_Disabler", "Stun"), ("AI_Random", "die"), ("AI_Support", "HPregen"),
    ];

    /// <summary>The four columns of the level-up screen.</summary>
    private static readonly (string Picture, Action<Figure> Paint)[] _strengths =
        [("Att", SkillMotifs.PlainSword), ("Def", SkillMotifs.PolishedShield), ("Agi", SkillMotifs.WingedBoot), ("Magic", SkillMotifs.OpenBook)];

    /// <summary>The letters a to m in a message.</summary>
    private static readonly string[] _glyphs =
        ["envelope", "quill", "heart", "star", "note", "sun", "moon", "drop", "flame", "clock", "loaf", "sleep", "smile"];

    /// <summary>
    /// Each hero here gets a skill stone and a mark for the gauge. UltimateMark gives every name it
    /// doesn't know Corin's sign, so a new hero needs a case of its own there.
    /// </summary>
    private static readonly (string Hero, Material Colour)[] _heroes =
        [("Duvo", Material.Leaf), ("Aldric", Material.Blood), ("Mira", Material.Violet), ("Corin", Material.Teal)];

    /// <summary>
    /// The rows are joined again because Stamp.Draw takes a drawing as one text. Two signs with the
    /// same name would throw here, before anything is drawn.
    /// </summary>
    private static readonly Dictionary<string, string> _signs = Resource.Entries("menu-signs.txt")
        .ToDictionary(static sign => sign.Name, static sign => string.Join('\n', sign.Rows));

    public static void Fill(AssetFolder assets)
    {
        // These are the sheet's own canvases, passed on as they are and not to be drawn on.
        foreach (var (picture, item) in _things)
            assets.Picture($"Icons/{picture}", ItemSheet.Icon(item));
        foreach (var (picture, sign) in _minds)
            assets.Picture($"Icons/{picture}", Mind(sign));
        foreach (var (hero, colour) in _heroes)
        {
            assets.Picture($"Icons/{hero}SkillStone", Cut("gem", colour));
            assets.Picture($"Icons/UltBarIcon - {hero}", UltimateMark(hero, colour));
        }
        // Berserker stands outside the table because there is no skill stone to go with this mark.
        // It shares its colour with Aldric's, so only the sign tells the two apart.
        assets.Picture("Icons/UltBarIcon - Berserker", UltimateMark("Berserker", Material.Blood));
        assets.Picture("Icons/SpecSkillStone", Cut("stamp", Material.Rose));
        assets.Picture("Icons/PlusIcon", Stamp.Draw("k=night0 g=leaf5 G=leaf6", _signs["plus"]));
        // The right and bottom edges are drawn over the frame in a lighter gold, so the slot looks
        // sunken.
        assets.Picture("Icons/ItemSlotBackground",
            new Canvas(17, 17).Fill("water0").Frame(0, 0, 17, 17, "gold2").Row(0, 16, 17, "gold3").Column(16, 0, 17, "gold3"));
        // Cuts columns 1 to 13 out of the 16 before enlarging, so these icons lose one column on
        // the left and two on the right.
        foreach (var (picture, item) in new[] { ("Stats", "medal3"), ("Offense", "sword1"), ("Defense", "shield"), ("Utility", "old-boots") })
            assets.Picture($"Icons/StatusMenu_{picture}", ItemSheet.Icon(item).Cut(1, 0, 13, Drawings.HEIGHT).Enlarged(2));
        assets.Picture("Icons/ChatGlyphs", Glyphs());
        Guests(assets);
        foreach (var (picture, paint) in _strengths)
        {
            // A new figure for every motif, or each would be painted over the last. The motifs are
            // those of the skill icons, made smaller by the zoom.
            var figure = new Figure(18, 18) { Zoom = 0.8f };
            paint(figure);
            assets.Picture($"Menus/LvlUp-{picture}", figure.Finish());
        }
        assets.Picture("Menus/LvlUp-ArrowUp",
            Stamp.Draw("k=night0 a=leaf6 b=leaf5 c=leaf4", "....k....\n...kak...\n..kabbk..\n.kabbbck.\nkabbbbcck\nkkkbbckkk\n..kbcck..\n..kkkkk.."));
        // Not the other arrow turned over: the light comes from the left in both, so a stays on
        // the left and c on the right.
        assets.Picture("Menus/LvlUp-ArrowDown",
            Stamp.Draw("k=night0 a=blood5 b=blood4 c=blood3", "..kkkkk..\n..kabbk..\nkkkabbkkk\nkabbbbcck\n.kbbbcck.\n..kbcck..\n...kck...\n....k...."));
    }

    /// <summary>Who sits in the tavern: a traveller, a merchant, a lady; and the mark of their chair.</summary>
    private static void Guests(AssetFolder assets)
    {
        // Skin, eyes and outline are shared; each guest adds three colours of clothing. The space
        // at the end keeps the first of them apart from the eyes.
        const string FACE = "k=earth0 s=skin5 t=skin4 e=night0 ";
        assets.Picture("Icons/Twitch/NpcIcon1", Stamp.Draw(FACE + "a=leaf4 b=leaf3 c=leaf2", """
            ...kkkk...
            ..kaabbk..
            .kaabbbck.
            .kabssbck.
            kaasssstck
            kbsessetck
            kbsessetck
            .kbssttck.
            .kcbttcck.
            ..kkkkkk..
            """));
        assets.Picture("Icons/Twitch/NpcIcon2", Stamp.Draw(FACE + "a=gold5 b=gold4 c=gold2", """
            ..kkkkkk..
            ..kabbck..
            ..kabbck..
            kkkcccckkk
            kabbbbbbck
            .kkkkkkkk.
            .ksessetk.
            .ksessetk.
            .kcbbbbck.
            ..kkkkkk..
            """));
        assets.Picture("Icons/Twitch/NpcIcon3", Stamp.Draw(FACE + "a=violet5 b=violet4 c=violet2", """
            ...kkkk...
            ..kaabbk..
            .kaabbbck.
            kaabbbbbck
            kabsssbbck
            kbsessebck
            kbsessebck
            kbssstbbck
            kbktttkbck
            .k.kkk.kk.
            """));
        assets.Picture("Icons/Twitch/TavernPositionIcon",
            Stamp.Draw("k=night0 a=gold6 b=gold4 c=gold2", ".....kk\n...kkak\n.kkaabk\nkaabbbk\n.kkbbck\n...kkck\n.....kk"));
    }

    /// <summary>
    /// Builds the key by hand because its inks depend on the colour: one sign can be cut in any
    /// material, with its outline in the darkest shade of the same material.
    /// </summary>
    private static Canvas Cut(string sign, Material colour) =>
        Stamp.Draw(new Dictionary<char, Ink>
        {
            ['k'] = new(colour, 0), ['a'] = new(colour, 6), ['b'] = new(colour, 4), ['c'] = new(colour, 3), ['d'] = new(colour, 1), ['w'] = "bone6",
        },
            _signs[sign]);

    private static Canvas Mind(string sign)
    {
        const int SIZE = 15;
        // The gold edges run from 1 to 13 and leave the four corner pixels empty, so the card
        // looks rounded. Top and left are lighter than bottom and right.
        var card = new Canvas(SIZE, SIZE).Rect(1, 1, SIZE - 2, SIZE - 2, "night1").Frame(1, 1, SIZE - 2, SIZE - 2, "night0")
            .Row(1, 0, SIZE - 2, "gold5").Column(0, 1, SIZE - 2, "gold5").Row(1, SIZE - 1, SIZE - 2, "gold2").Column(SIZE - 1, 1, SIZE - 2, "gold2");
        // A sign from menu-signs.txt wins; any other name is looked for among the status icons. A
        // sign added to the file under a status's name would therefore replace it on the card.
        var drawing = _signs.TryGetValue(sign, out string? rows) ? Stamp.Draw("w=bone6 k=night1", rows) : StatusIcons.Sign(sign);
        // The + 1 puts an odd spare pixel on the left and above: a drawing 8 wide starts at (15 -
        // 8 + 1) / 2 = 4 and leaves 3 on the right.
        return card.Draw(drawing, (SIZE - drawing.Width + 1) / 2, (SIZE - drawing.Height + 1) / 2);
    }

    /// <summary>A wax seal in the hero's colour: where it sits on the gauge, the great skill can be paid.</summary>
    /// <summary>The sign tells whose it is also while it is grey.</summary>
    private static Canvas UltimateMark(string hero, Material colour) => new Canvas(12, 12)
        .Oval(6, 6, 5, 5, new(colour, 3)).Oval(6, 6, 4.2, 4.2, new(colour, 2))
        .Draw(Stamp.Draw("g=gold6", hero switch
        {
            "Duvo" => "..gggg\n....gg\n...g.g\n..g..g\ngg....\n.g....",
            "Aldric" => "gggggg\ng.gggg\ng.gggg\ngggggg\n.gggg.\n..gg..",
            "Berserker" => "g..g..g\nggggggg\nggggggg\ng..g..g\n...g...\n...g...\n...g...",
            "Mira" => "..gg..\n.gggg.\ngggggg\n...g..\n.g.g..\n..g...",
            _ => "...gg.\n...g.g\n...g..\n.ggg..\ngggg..\n.gg...",
        }), 3, 3)
        .Outline(new Ink(colour, 0));

    private static Canvas Glyphs()
    {
        // Four rows high, though the glyphs fill only the first; the rest stays empty.
        var sheet = new Canvas(GLYPHS_A_ROW * GLYPH, 4 * GLYPH);
        for (int i = 0; i < _glyphs.Length; i++)
        {
            var glyph = Stamp.Draw("w=plain6 k=-", _signs[_glyphs[i]]);
            // Centres each glyph in its cell, but an odd spare pixel goes to the right and above.
            // A glyph of 9 x 9 starts at 1 across and 2 down, which sets it slightly low, nearer
            // the foot of the letters around it.
            sheet.Draw(glyph, i * GLYPH + (GLYPH - glyph.Width) / 2, (GLYPH - glyph.Height + 1) / 2);
        }
        return sheet;
    }
}
