using System.Globalization;
using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Faces;

/// <summary>
/// A face of 48 x 48, looking a little to the left: skin, hair and clothes are forms, eyes and mouths are drawn by
/// hand. Parts are laid from back to front: hair behind, neck, clothes, head, features, locks, hat.
/// The party's gauges begin at x 34, so features stay left of that.
/// </summary>
internal sealed class Portrait(int width = Portrait.SIZE, int height = Portrait.SIZE, int left = 0, int top = 0)
{
    public const int SIZE = 48;

    // Where the face's own 48 x 48 lie in a larger picture.
    private readonly Vector2 _place = new(left, top);

    private static readonly Tone _lips = "rust0 rust1 blood2 blood3 rose4 bone6", _tears = "water3 water4 sky5 sky6 sky6 sky6";
    private static readonly Dictionary<string, (string Near, string Far)> _features = Read();

    private readonly Figure _figure = new(width, height);

    public Canvas Finish() => _figure.Finish();

    /// <param name="folds">Grooves as "line width depth", parted by ";": "12,39 18,44 20,48 2.4 -2".</param>
    public Portrait Part(Tone tone, string outline, string group, float round = 0.8f, float lift = 0, Edge edge = Edge.Hard, int casts = 1, float[]? bands = null, string folds = "")
    {
        var form = new Form { Tone = tone, Outline = Placed(Curve(outline)), Group = group, Round = round, Lift = lift, Edge = edge, Casts = casts, Bands = bands ?? Form.Cloth };
        foreach (var fold in folds.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var words = fold.Split(' ');
            form.Fold(Placed(Line(string.Join(' ', words[..^2]))), Number(words[^2]), Number(words[^1]));
        }
        _figure.Add(form);
        return this;
    }

    /// <summary>A limb from joint to joint, each with half its width: "6,50 5; -4,72 4; -2,92 3".</summary>
    public Portrait Limb(Tone tone, string joints, string group, float lift = 0, float[]? bands = null, Edge edge = Edge.Hard)
    {
        var points = joints.Split(';', StringSplitOptions.TrimEntries).Select(joint => joint.Split(' ')).ToArray();
        for (var i = 0; i + 1 < points.Length; i++)
            _figure.Add(new Form
            {
                Tone = tone, Lift = lift, Group = group, Edge = edge, Bands = bands ?? Form.Cloth,
                Outline = Shape.Limb(Point(points[i][0]), Point(points[i + 1][0]), Number(points[i][1]), Number(points[i + 1][1])),
            });
        return this;
    }

    /// <summary>Strands over the face, each "root middle tip width", parted by ";".</summary>
    public Portrait Locks(Tone hair, string locks, Edge edge = Edge.Soft)
    {
        foreach (var strand in locks.Split(';', StringSplitOptions.TrimEntries))
        {
            var words = strand.Split(' ');
            _figure.Add(new Form
            {
                Tone = hair, Bands = Form.Hair, Group = $"lock{_figure.Count}", Edge = edge,
                Outline = Lock(Point(words[0]), Point(words[1]), Point(words[2]), Number(words[3]), 0.45f),
            });
        }
        return this;
    }

    public Portrait Ball(Tone tone, float x, float y, float rx, float ry, float turn = 0, float[]? bands = null)
    {
        _figure.Add(new Form { Tone = tone, Bands = bands ?? Form.Hair, Group = $"ball{_figure.Count}", Outline = Oval(V(x, y) + _place, rx, ry, turn) });
        return this;
    }

    public Portrait Stroke(Tone tone, int level, string line, string? within = null, bool bare = false)
    {
        _figure.Line(tone, level, Placed(Line(line)), within, bare);
        return this;
    }

    /// <summary>Small things on top, drawn as rows: spectacles, a stain, a leaf in the hat.</summary>
    public Portrait Detail(string key, string rows, float x, float y, string? within = null)
    {
        var inks = Kit.Stamp.Key(key).ToDictionary(entry => entry.Key, entry => (new Tone(entry.Value.ToString()), 0));
        _figure.Stamp(rows, inks, V(x, y) + _place, within, outlined: false);
        return this;
    }

    /// <summary>Eyes, brows, nose and mouth on the group "face". Down moves them all, wide parts them.</summary>
    public Portrait Features(Tone skin, Tone eye, Tone brow, Mood mood, float down = 0, float wide = 0, bool heavyBrows = false)
    {
        var key = new Dictionary<char, (Tone, int)>
        {
            ['K'] = (eye, 0), ['k'] = (eye, 1), ['I'] = (eye, 2), ['i'] = (eye, 3), ['w'] = (eye, 4), ['W'] = (eye, 4), ['d'] = (skin, 2),
            ['t'] = (_tears, 3), ['n'] = (skin, 2), ['N'] = (skin, 1), ['h'] = (skin, 4),
        };
        Pair($"eyes {mood.Eyes}", key, 21 + down, wide);
        var brows = heavyBrows && mood.Brow == "calm" ? "heavy" : mood.Brow;
        var thick = brows is "heavy" or "angry";
        Pair($"brow {brows}", new Dictionary<char, (Tone, int)> { ['#'] = (brow, thick ? 1 : 2) }, (brows is "raised" or "sad" ? 16 : 17) + down, wide);
        _figure.Stamp("h.\nhn\nnN", key, V(17, 27 + down) + _place, "face");
        return Mouth(skin, mood, down);
    }

    /// <summary>The mouth alone, once more on a beard that would cover it.</summary>
    public Portrait Mouth(Tone skin, Mood mood, float down = 0, string within = "face")
    {
        var beard = within != "face";
        var key = new Dictionary<char, (Tone, int)> { ['m'] = (_lips, beard ? 0 : 1), ['r'] = (_lips, 2), ['R'] = (_lips, 3), ['T'] = (_lips, 5), ['l'] = (skin, 2) };
        _figure.Stamp(_features[$"mouth {mood.Mouth}"].Near, key, V(16, (mood.Mouth is "sad" ? 31 : 32) + down) + _place, within);
        return this;
    }

    private void Pair(string name, Dictionary<char, (Tone, int)> key, float y, float wide)
    {
        var (near, far) = _features[name];
        _figure.Stamp(near, key, V(22 + wide, y) + _place, "face").Stamp(far, key, V(12, y) + _place, "face");
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private Vector2 Point(string text)
    {
        var comma = text.IndexOf(',');
        return new Vector2(Number(text[..comma]), Number(text[(comma + 1)..])) + _place;
    }

    private Vector2[] Placed(Vector2[] line) => Array.ConvertAll(line, point => point + _place);

    private static Dictionary<string, (string, string)> Read() => Resource.Text("features.txt").Split("\n\n").Skip(1).ToDictionary(
        block => Kit.Stamp.Rows(block)[0],
        block =>
        {
            var pair = string.Join('\n', Kit.Stamp.Rows(block)[1..]).Split("\n-\n");
            return (pair[0], pair[^1]);
        });
}
