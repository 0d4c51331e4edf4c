using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>What ails or helps a fighter: a sign on a blue card when it helps, on a red one when it harms.</summary>
internal static class StatusIcons
{
    private const int SIZE = 10, COLUMNS = 8;

    private const string KEY = "w=bone6 s=stone4 r=blood4 R=blood3 o=rust4 y=gold5 Y=gold4 g=leaf4 G=leaf3 b=water4 B=water3 v=violet4 V=violet3 p=rose5 "
        + "t=earth4 T=earth3 k=night0";

    /// <summary>The order of the sheet. A plus or minus behind a name adds an arrow up or down.</summary>
    private const string SHEET = """
        RedCross  Blank     ATK-      Silence   FireDamageUp ATK+         Blood         Poison
        Fire      Ice       Bolt      Earth     DEF+         DEF-         STATS+        STATS-
        Mark      Scout     AGI+      AGI-      Reflect      BLOCK+       BLOCK-        Resurrect
        HPregen+  HPregen-  MPregen+  MPregen-  CRIT+        INT+         INT-          EXP+
        InjuryPlus Injury   LUCK+     LUCK-     Taunt        MagicDEF+    MagicDEF-     Gaze
        Rage+     HealDown  Doom      DodgeRate+ DodgeRate-  ManaLeechable CounterAttack Stun
        """;

    private static readonly string[] _helpful = ["FireDamageUp", "Reflect", "Resurrect", "Taunt", "CounterAttack", "Scout", "RedCross", "Blank"];

    private static readonly Dictionary<string, Canvas> _signs = Resource.Entries("status-signs.txt")
        .ToDictionary(static sign => sign.Name, static sign => Stamp.Draw(KEY, string.Join('\n', sign.Rows)));

    /// <summary>As fine as the letters beside it, so it hides little of the sign.</summary>
    private static readonly Canvas _up = Stamp.Draw("k=night0 a=leaf5 b=leaf4", """
        ....k....
        ...kak...
        ..kaaak..
        .kaaaabk.
        kaaaaaabk
        kkkaabkkk
        ..kabbk..
        ..kkkkk..
        """);

    private static readonly Canvas _down = Stamp.Draw("k=night0 a=gold5 b=rust4", """
        ..kkkkk..
        ..kaabk..
        kkkaabkkk
        kaaaaabbk
        .kaaabbk.
        ..kabbk..
        ...kbk...
        ....k....
        """);

    /// <summary>Drawn at half size on the screen, so every pixel of a sign is doubled here.</summary>
    public static Canvas Draw()
    {
        string[] names = SHEET.Split((char[])[' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        return Canvas.Sheet(COLUMNS, [.. names.Select(Icon)]);
    }

    public static Canvas Sign(string name) => _signs[name];

    private static Canvas Icon(string name)
    {
        bool harms = name.EndsWith('-') || !name.EndsWith('+') && !_helpful.Contains(name);
        var icon = Card(harms ? Material.Blood : Material.Water).Draw(_signs[name.TrimEnd('+', '-')], 1, 1).Enlarged(2);
        return name[^1] switch
        {
            '+' => icon.Draw(_up, icon.Width - _up.Width, icon.Height - _up.Height),
            '-' => icon.Draw(_down, icon.Width - _down.Width, icon.Height - _down.Height),
            _ => icon,
        };
    }

    private static Canvas Card(Material material)
    {
        var card = new Canvas(SIZE, SIZE)
            .Rect(0, 0, SIZE, SIZE, new(material, 1))
            .Row(1, 0, SIZE - 2, new(material, 2))
            .Column(0, 1, SIZE - 2, new(material, 2));
        card.Row(1, SIZE - 1, SIZE - 2, new(material, 0)).Column(SIZE - 1, 1, SIZE - 2, new(material, 0));
        card[0, 0] = card[SIZE - 1, 0] = card[0, SIZE - 1] = card[SIZE - 1, SIZE - 1] = Ink.None;
        return card;
    }
}
