using System.Globalization;
using System.Numerics;

namespace Quillmere.Workshop.Kit;

/// <summary>
/// A figure written down part by part, from back to front: forms that are blown up and lit, limbs, locks, and small things
/// drawn as rows. Places are counted from a bone; move that, and what follows moves with it.
/// </summary>
/// <param name="zoom">Cuts the same figure larger or smaller, without blur.</param>
/// <param name="mirrored">It looks the other way; the light still falls from the left.</param>
/// <param name="margin">Room on all sides, for the outline.</param>
public sealed class Model(int width, int height, float zoom = 1, bool mirrored = false, int margin = 0)
{
    private readonly Figure _figure = new(width, height) { Zoom = zoom, Mirrored = mirrored, Margin = margin };

    private Bone _bone = new(Vector2.Zero);

    /// <summary>Too small for anything that is drawn as rows.</summary>
    public bool IsSmall => zoom < 0.8f;

    public float Zoom => zoom;

    /// <summary>Parts so far.</summary>
    public int Count => _figure.Count;

    /// <summary>What parts are hung on at the moment.</summary>
    public Bone Bone => _bone;

    /// <summary>Eyes are drawn shut.</summary>
    public bool Sleeps { get; init; }

    public Canvas Finish() => _figure.Finish();

    /// <summary>Where the parts that follow are hung, and how far they are turned, in degrees.</summary>
    public Model At(Bone bone)
    {
        _bone = bone;
        return this;
    }

    public Model At(float x, float y, float turn = 0, float size = 1) => At(new Bone(new(x, y), turn, size));

    /// <param name="folds">Grooves as "line width depth", parted by ";": "12,39 18,44 20,48 2.4 -2".</param>
    public Model Part(Tone tone, string outline, string group, float round = 0.8f, float lift = 0,
        Edge edge = Edge.Hard, int casts = 1, float[]? bands = null, string folds = "")
    {
        var form = new Form
        {
            Tone = tone, Outline = _bone.Place(Shape.Curve(outline)), Group = group, Round = round,
            Lift = lift, Edge = edge, Casts = casts, Bands = bands ?? Form.Cloth,
        };
        foreach (string fold in folds.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            string[] words = fold.Split(' ');
            form.Fold(_bone.Place(Shape.Line(string.Join(' ', words[..^2]))), Number(words[^2]), Number(words[^1]));
        }
        _figure.Add(form);
        return this;
    }

    public Model Add(Form form)
    {
        _figure.Add(form);
        return this;
    }

    /// <summary>A limb from joint to joint, each with half its width: "6,50 5; -4,72 4; -2,92 3".</summary>
    public Model Limb(Tone tone, string joints, string group, float lift = 0, float[]? bands = null, Edge edge = Edge.Hard)
    {
        string[][] points = joints.Split(';', StringSplitOptions.TrimEntries).Select(joint => joint.Split(' ')).ToArray();
        for (int i = 0; i + 1 < points.Length; i++)
            _figure.Add(new Form
            {
                Tone = tone, Lift = lift, Group = group, Edge = edge, Bands = bands ?? Form.Cloth,
                Outline = Shape.Limb(Point(points[i][0]), Point(points[i + 1][0]), Number(points[i][1]), Number(points[i + 1][1])),
            });
        return this;
    }

    /// <summary>Strands over the face, each "root middle tip width", parted by ";".</summary>
    public Model Locks(Tone hair, string locks, Edge edge = Edge.Soft)
    {
        foreach (string strand in locks.Split(';', StringSplitOptions.TrimEntries))
        {
            string[] words = strand.Split(' ');
            _figure.Add(new Form
            {
                Tone = hair, Bands = Form.Hair, Group = $"lock{_figure.Count}", Edge = edge,
                Outline = Shape.Lock(Point(words[0]), Point(words[1]), Point(words[2]), Number(words[3]), 0.45f),
            });
        }
        return this;
    }

    public Model Ball(Tone tone, float x, float y, float rx, float ry, float turn = 0, float[]? bands = null)
    {
        _figure.Add(new Form
        {
            Tone = tone,
            Bands = bands ?? Form.Hair,
            Group = $"ball{_figure.Count}",
            Outline = Shape.Oval(_bone.Place(x, y), rx, ry, turn + _bone.Turn * MathF.PI / 180),
        });
        return this;
    }

    public Model Stroke(Tone tone, int level, string line, string? within = null, bool bare = false)
    {
        _figure.Line(tone, level, _bone.Place(Shape.Line(line)), within, bare);
        return this;
    }

    /// <summary>A line between places that are not counted from the bone.</summary>
    public Model Line(Tone tone, int level, Vector2[] line, bool bare = false)
    {
        _figure.Line(tone, level, line, bare: bare);
        return this;
    }

    /// <summary>Small things on top, drawn as rows: spectacles, a stain, a leaf in the hat.</summary>
    public Model Detail(string key, string rows, float x, float y, string? within = null)
    {
        return Detail(Stamp.Key(key).ToDictionary(entry => entry.Key, entry => (new Tone(entry.Value.ToString()), 0)), rows, x, y, within, outlined: false);
    }

    public Model Detail(IReadOnlyDictionary<char, (Tone, int)> key, string rows, float x, float y, string? within = null, bool outlined = true)
    {
        _figure.Stamp(rows, key, _bone.Place(x, y), within, outlined);
        return this;
    }

    /// <summary>Fur, scales and stitches: + lights up what is there, - darkens it.</summary>
    public Model Texture(string rows, string group, string places)
    {
        _figure.Texture(rows, group, [.. places.Split(' ').Select(Point)]);
        return this;
    }

    /// <summary>Gives a patch of a group another tone and keeps its light: a belly, a stripe, a stain.</summary>
    public Model Mark(Tone tone, Vector2[] outline, string group)
    {
        _figure.Mark(tone, _bone.Place(outline), group);
        return this;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private Vector2 Point(string text)
    {
        int comma = text.IndexOf(',');
        return _bone.Place(Number(text[..comma]), Number(text[(comma + 1)..]));
    }
}
