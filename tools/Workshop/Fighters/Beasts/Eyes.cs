using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

internal enum Gaze { Cross, Weary, Wide, Shut }

/// <summary>Eyes that have been open for a hundred years: all but the smallest have a ring under them.</summary>
internal static class Eyes
{
    /// <summary>For each gaze from small to large, looking to the right, rows parted by spaces. k lid, w white, i iris, r sore, b ring.</summary>
    private static readonly string[][] _eyes =
    [
        [
            "k. wk", "kk.. wkkk wwk. .bb.", "kk.... .kkkk. kwwikk kwwikw .kwww. .bbbb.",
            "kkk...... kkkkkk... .kkkkkkkk kwwwikkik kwwwikkiw krwwiiiwk .kkrwwwk. b..kkkk.b .bbbbbbb.",
        ],
        [
            "kk wk", "kkkk wwkw .bb.", ".kkkk. kkkkkk kwwikw .kwww. .bbbb.",
            "..kkkkk.. .kbbbbbk. kkkkkkkkk kwwwikkik krwwiiiwk .kkrrrrk. b..kkkk.b .bbbbbbb.",
        ],
        [
            "ww wk", ".kk. wwkw wwkw .bb.", ".kkkk. kwwwwk kwwikk kwwikk krwwwk .kkkk. .bbbb.",
            "..kkkkk.. .kwwwwwk. kwwwwiiwk krwwikkik kwwwikkik kwrwwiiwk .kwwwrwk. b.kkkkk.b .bbbbbbb.",
        ],
        [".. kk", ".... k..k .kk.", "...... k....k .kkkk. ......", "......... k.......k kk.....kk .kkkkkkk. ........."],
    ];

    /// <summary>An eye around a place.</summary>
    /// <param name="size">2, 4, 6 or 9 across. Where the figure is cut larger or smaller, the nearest is taken.</param>
    /// <param name="far">The one beyond the nose, whose brow slants the other way.</param>
    public static Model Eye(this Model model, float x, float y, float size, Gaze gaze = Gaze.Cross, string iris = "rust3", bool far = false)
    {
        int which = (size * model.Zoom) switch { < 3 => 0, < 4.4f => 1, < 7.5f => 2, _ => 3 };
        string[] rows = _eyes[(int)(model.Sleeps ? Gaze.Shut : gaze)][which].Split(' ');
        if (far && gaze == Gaze.Cross)
            rows = [.. rows.Select(row => string.Concat(row.Reverse()))];
        return model.Centred($"k=night0 w=bone6 i={iris} r=rose4 b=violet2", rows, x, y);
    }

    /// <summary>Both eyes of a face that is turned towards us.</summary>
    public static Model Pair(this Model model, float x, float y, float apart, float size, Gaze gaze = Gaze.Cross, string iris = "rust3") =>
        model.Eye(x - apart / 2, y, size, gaze, iris).Eye(x + apart / 2, y, size, gaze, iris, far: true);

    /// <summary>Rows, parted by spaces, around a place: a stamp, a button, a word. Left out where the figure is small.</summary>
    public static Model Sign(this Model model, string key, string rows, float x, float y) => model.IsSmall ? model : model.Centred(key, rows.Split(' '), x, y);

    private static Model Centred(this Model model, string key, string[] rows, float x, float y)
    {
        var bone = model.Bone;
        return model.At(new Bone(bone.Place(x, y)))
            .Detail(key, string.Join('\n', rows), -rows[0].Length / 2f / model.Zoom, -rows.Length / 2f / model.Zoom)
            .At(bone);
    }
}
