/*
 * Stamps and saves the signs for polls that no item icon can stand for. Each entry of _signs joins
 * a name, a colour key and rows of letters; Fill draws the rows on a slightly larger canvas,
 * outlines them and saves them under the name. The first four signs form two pairs, and each pair
 * shares a key, so a change of colour there reaches both.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>What the audience can vote for, where no item shows it. Opposites are one shape, whole and spoilt.</summary>
public static class PollSigns
{
    /// <summary>
    /// Both hearts take their colours from here. The letters w and v appear only in the cross of
    /// the healed one, k only in the crack of the injured one.
    /// </summary>
    private const string HEART = "a=blood6 b=blood5 c=blood4 d=blood2 w=bone6 v=bone4 k=night0";
    /// <summary>
    /// The greens g and h are the arrow up of ChargeAether, the reds r and s the arrow down of
    /// DrainAether. There k is the emptied part of the drop, with the colours left only at the
    /// bottom.
    /// </summary>
    private const string AETHER = "a=sky6 b=violet5 c=violet4 d=violet2 g=leaf6 h=leaf4 r=blood5 s=blood3 k=night2";
    private const string BEAST = "a=teal5 b=teal4 c=teal2 w=bone6 k=night0";
    /// <summary>
    /// Has its own key because the horns need the golds g and h and the brow the red r, which BEAST
    /// lacks.
    /// </summary>
    private const string BRUTE = "a=rust5 b=rust4 c=rust2 w=bone6 k=night0 g=gold6 h=gold4 r=blood4";

    /// <summary>
    /// All rows are 14 wide and there are 12 to a sign. Fill counts on that: a larger sign would
    /// leave no room for its outline.
    /// </summary>
    private static readonly (string Name, string Key, string Rows)[] _signs =
    [
        ("HealInjuries", HEART, """
            ..bbb....bbc..
            .baabb..bbbcc.
            baabbbbbbbbccd
            babbbbwwbbcccd
            bbbbbbwwbbcccd
            bbbbwwwwwwcccd
            .bbbvvwwvvccd.
            ..bbbbwwcccd..
            ...bbcvvccd...
            ....cccccd....
            .....cccd.....
            ......cd......
            """),
        ("Injury", HEART, """
            ..bbb....ccc..
            .baabb..ccccd.
            baabbbk.cccccd
            babbbk.ccccccd
            bbbbbbk.cccccd
            bbbbbbbk.cccdd
            .bbbbbk.cccdd.
            ..bbbk.cccdd..
            ...bbck.cdd...
            ....cck.dd....
            .....ck.d.....
            ......c.......
            """),
        ("ChargeAether", AETHER, """
            ...a.......g..
            ...ab.....ggh.
            ..aab....gggh.
            ..abbc..ggghhh
            .aabbc....gh..
            .abbbcc...gh..
            aabbbcc...gh..
            aabbbccd..gh..
            abbbbccd..gh..
            bbbbccdd......
            .bcccdd.......
            ..cddd........
            """),
        ("DrainAether", AETHER, """
            ...c..........
            ...cd.........
            ..ckd.....rs..
            ..ckkd....rs..
            .ckkkd....rs..
            .ckkkkd...rs..
            ckkkkkd...rs..
            ckkkkkkdrrrsss
            ckkkkkkd.rrss.
            cabbbccd..rs..
            .bbccdd....s..
            ..cddd........
            """),
        ("SpawnEnemy", BEAST, """
            ..............
            .a..........b.
            .aa........bc.
            .aaa.aabb.bbc.
            .aaaaabbbbbbc.
            .aakabbbbbkbc.
            aaawkbbbbkwbcc
            aabwwkbbkwwbcc
            abbbbbbbbbbccc
            .bbkwkkkkwkcc.
            ..bbkkkkkkcc..
            ....bccccc....
            """),
        ("SpawnMiniboss", BRUTE, """
            ...g..gg..h...
            ...gg.gh.hh...
            w..gggrrhhh..w
            ww.gghhhhhh.ww
            .waaaabbbbbbw.
            .akkabbbbbkkc.
            aaagkkbbkkgbcc
            aabggkbbkggbcc
            abbbbbbbbbbccc
            abwkkkkkkkkwcc
            .bwkwkwwkwkwc.
            ..bbbccccccc..
            """),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, key, rows) in _signs)
        {
            var sign = new Canvas(16, 17);
            // At 1,3 the sign covers columns 1 to 14 and rows 3 to 14 of the 16 x 17 canvas. That
            // keeps one free column on each side for the outline, with three rows above and two
            // below.
            sign.Draw(Stamp.Draw(key, rows), 1, 3);
            // The outline comes after the stamp, since it follows the shape that is already drawn.
            // The name becomes part of the path, so renaming a sign renames its picture.
            assets.Picture("Icons/Twitch/Poll_" + name, sign.Outline());
        }
    }
}
