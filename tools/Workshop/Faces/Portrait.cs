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

    private const int DEEPEST_BEND = 4, SOFT_END = 3;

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
            : whole.Select(face => Fitted(face, ROOM, ROOM - down, SIZE));
    }

    /// <summary>Cut to a cell. What would go on beside it, a shoulder or an ear, bends inwards there and has its outline.</summary>
    public static Canvas Fitted(Canvas whole, int left, int top, int width)
    {
        var cell = whole.Cut(left, top, width, SIZE);
        Close(0, 1);
        Close(width - 1, -1);
        return cell;

        void Close(int edge, int inwards)
        {
            for (int first = 0, last; first < SIZE; first = last + 1)
            {
                last = first;
                if (!cell.Has(edge, first))
                    continue;
                while (last + 1 < SIZE && cell.Has(edge, last + 1))
                    last++;
                if (Enumerable.Range(first, last - first + 1).Any(y => whole.Has(left + edge - inwards, top + y)))
                    Bend(first, last, edge, inwards);
            }
        }

        // The lower edge is the end of every portrait, so a shoulder bends at its upper end only.
        void Bend(int first, int last, int edge, int inwards)
        {
            float middle = last == SIZE - 1 ? last : (first + last) / 2f, half = middle - first + 0.5f, depth = Math.Min(DEEPEST_BEND, half / 2);
            for (int y = first - SOFT_END; y < Math.Min(SIZE, last + 1 + SOFT_END); y++)
            {
                float away = Math.Min(1, Math.Abs(y - middle) / half);
                int end = (int)MathF.Round(depth * (1 - MathF.Sqrt(1 - away * away)));
                for (int i = 0; i < end; i++)
                    cell[edge + i * inwards, y] = Ink.None;
            }
            for (int y = first - SOFT_END; y < Math.Min(SIZE, last + 1 + SOFT_END); y++)
                for (int i = 0; i <= DEEPEST_BEND; i++)
                {
                    int x = edge + i * inwards;
                    bool[] free = [i == 0 || !cell.Has(x - inwards, y), !cell.Has(x, y - 1), y < SIZE - 1 && !cell.Has(x, y + 1), !cell.Has(x + inwards, y)];
                    if (cell.Has(x, y) && free.Contains(true))
                        cell[x, y] = free.Contains(false) ? new(cell[x, y].Material, 0) : Ink.None;
                }
        }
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
