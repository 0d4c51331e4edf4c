using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Faces;

/// <summary>Somebody's head, on whatever they wear: their portrait's own shoulders, or a dress that is laid under the face.</summary>
internal delegate Model Head(Model on, Mood mood, Func<Model, Model>? dress = null);

/// <summary>
/// A face of 48 x 48, looking a little to the left: skin, hair and clothes are forms, eyes and mouths are drawn by
/// hand. Parts are laid from back to front: hair behind, neck, clothes, head, features, locks, hat.
/// The party's gauges begin at x 34, so features stay left of that.
/// </summary>
internal static class Portrait
{
    public const int SIZE = 48;

    /// <summary>Hats, ears and horns rise out of the cell, and shoulders reach beyond it.</summary>
    private const int ROOM = 24;

    /// <summary>How far a head may be lowered to get its hat into the cell. Below that, the collar is gone and the chin rests on the edge.</summary>
    private const int LOWEST = 6;

    private static readonly Tone _lips = "rust0 rust1 blood2 blood3 rose4 bone6", _tears = "water3 water4 sky5 sky6 sky6 sky6";
    private static readonly Dictionary<string, (string Near, string Far)> _features = Read();

    public static Model New(bool sleeps = false) => new Model(SIZE + 2 * ROOM, SIZE + ROOM) { Sleeps = sleeps }.At(ROOM, ROOM);

    public static Func<Mood, Canvas> Of(Head head) => mood => head(New(), mood, null).Finish();

    /// <summary>Somebody in several moods, each cut to its cell. A tall hat lowers the head, in all of them alike.</summary>
    public static IEnumerable<Canvas> Cells(string name, IEnumerable<Canvas> moods)
    {
        Canvas[] whole = [.. moods];
        int down = Math.Max(0, ROOM - whole.Min(static face => face.Top));
        return down > LOWEST
            ? throw new InvalidDataException($"{name}: the head is cut off at the top. It is {down - LOWEST} pixels too high for a portrait.")
            : whole.Select(face => face.Cut(ROOM, ROOM - down, SIZE, SIZE));
    }

    /// <summary>Eyes, brows, nose and mouth on the group "face". Down moves them all, wide parts them.</summary>
    public static Model Features(this Model face, Tone skin, Tone eye, Tone brow, Mood mood, float down = 0, float wide = 0, bool heavyBrows = false)
    {
        var key = new Dictionary<char, (Tone, int)>
        {
            ['K'] = (eye, 0),
            ['k'] = (eye, 1),
            ['I'] = (eye, 2),
            ['i'] = (eye, 3),
            ['w'] = (eye, 4),
            ['W'] = (eye, 4),
            ['d'] = (skin, 2),
            ['t'] = (_tears, 3),
            ['n'] = (skin, 2),
            ['N'] = (skin, 1),
            ['h'] = (skin, 4),
        };
        Pair(face, $"eyes {mood.Eyes}", key, 21 + down, wide);
        string brows = heavyBrows && mood.Brow == "calm" ? "heavy" : mood.Brow;
        bool thick = brows is "heavy" or "angry";
        Pair(face, $"brow {brows}", new Dictionary<char, (Tone, int)> { ['#'] = (brow, thick ? 1 : 2) }, (brows is "raised" or "sad" ? 16 : 17) + down, wide);
        return face.Detail(key, "h.\nhn\nnN", 17, 27 + down, "face").Mouth(skin, mood, down);
    }

    /// <summary>The mouth alone, once more on a beard that would cover it.</summary>
    public static Model Mouth(this Model face, Tone skin, Mood mood, float down = 0, string within = "face")
    {
        bool beard = within != "face";
        var key = new Dictionary<char,
            (Tone, int)>
        { ['m'] = (_lips, beard ? 0 : 1), ['r'] = (_lips, 2), ['R'] = (_lips, 3), ['T'] = (_lips, 5), ['l'] = (skin, 2) };
        return face.Detail(key, _features[$"mouth {mood.Mouth}"].Near, 16, (mood.Mouth is "sad" ? 31 : 32) + down, within);
    }

    private static void Pair(Model face, string name, Dictionary<char, (Tone, int)> key, float y, float wide)
    {
        var (near, far) = _features[name];
        face.Detail(key, near, 22 + wide, y, "face").Detail(key, far, 12, y, "face");
    }

    private static Dictionary<string, (string, string)> Read() => Resource.Entries("features.txt").ToDictionary(static entry => entry.Name, static entry =>
    {
        string[] pair = string.Join('\n', entry.Rows).Split("\n-\n");
        return (pair[0], pair[^1]);
    });
}
