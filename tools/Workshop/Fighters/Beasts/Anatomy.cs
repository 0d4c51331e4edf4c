using System.Globalization;
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>What animals are made of. Lists of things are parted by ";".</summary>
internal static class Anatomy
{
    /// <summary>Fur hangs down and back.</summary>
    private static readonly Vector2 _lieOfTheFur = Vector2.Normalize(new(-0.6f, 0.8f));

    /// <summary>Up and down once in four steps, from 0 to 1.</summary>
    public static float Breath(int step) => step switch { 0 => 0, 2 => 1, _ => 0.5f };

    /// <summary>To and fro once in four steps, from -1 to 1.</summary>
    public static float Sway(int step) => step switch { 1 => 1, 3 => -1, _ => 0 };

    /// <summary>What follows is still counted from the corner of the cell, but turned round a joint, clockwise, and sunk.</summary>
    public static Model Turn(this Model model, float x, float y, float degrees, float sunk = 0) =>
        model.At(new Bone(new Vector2(x, y + sunk) - new Bone(Vector2.Zero, degrees).Place(x, y), degrees));

    public static Model Sink(this Model model, float by) => model.At(0, by);

    public static Model Still(this Model model) => model.At(0, 0);

    /// <summary>A neck, a tail, a leg in one piece. Joints are "x,y radius".</summary>
    public static Model Tube(this Model model, Tone tone, string joints, string group, float lift = 0, float[]? bands = null)
    {
        const int FINE = 4;
        var words = List(joints).ToArray();
        var spine = model.Bone.Place(Shape.Line(FINE, [.. words.Select(joint => Point(joint[0]))]));
        var pieces = Enumerable.Range(0, spine.Length - 1).Select(i => Shape.Limb(spine[i], spine[i + 1], Radius(i), Radius(i + 1))).ToArray();
        return model.Add(new Form { Tone = tone, Outline = pieces[0], Also = pieces[1..], Group = group, Lift = lift, Bands = bands ?? Form.Cloth });

        float Radius(int i) => float.Lerp(Number(words[i / FINE][1]), Number(words[(i + FINE - 1) / FINE][1]), i % FINE / (float)FINE) * model.Bone.Size;
    }

    /// <summary>A form with tufts along its back and underside. The outline runs clockwise.</summary>
    public static Model Shag(this Model model, Tone tone, string outline, string group, float lift = 0, float tuft = 3, Edge edge = Edge.Hard)
    {
        var rim = model.Bone.Curve(outline);
        var tufts = new List<Vector2[]>();
        float walked = 0;
        for (int i = 1; i < rim.Length; i++)
        {
            var way = rim[i] - rim[i - 1];
            walked += way.Length();
            var outward = Vector2.Normalize(new(way.Y, -way.X));
            if (walked < tuft * 1.7f || Vector2.Dot(outward, _lieOfTheFur) < -0.55f)
                continue;
            walked = 0;
            var tip = rim[i] + (outward * 0.6f + _lieOfTheFur * 0.7f) * tuft;
            tufts.Add(Shape.Lock(rim[i] - (outward * 0.8f + _lieOfTheFur * 0.4f) * tuft, rim[i], tip, tuft * 0.75f));
        }
        return model.Add(new Form { Tone = tone, Outline = rim, Also = [.. tufts], Group = group, Lift = lift, Edge = edge, Casts = tuft > 3 ? 2 : 1 });
    }

    /// <summary>Paper, boards and blades: straight edges, and one shade from 1 to 5.</summary>
    public static Model Flat(this Model model, Tone tone, int level, string corners, string group, Edge edge = Edge.Hard) =>
        model.Part(tone, corners.Replace(" ", "! ") + "!", group, edge: edge, bands: [.. Enumerable.Range(2, 4).Select(next => next <= level ? -9f : 9f)]);

    /// <summary>Shines from within. Tongues are "root middle tip width", and melt into it.</summary>
    public static Model Fire(this Model model, Tone tone, string outline, string tongues = "", string group = "fire") => model.Add(new Form
    {
        Tone = tone, Glows = true, Bands = Form.Flame, Casts = 0, Group = group,
        Outline = model.Bone.Curve(outline), Also = [.. List(tongues).Select(words => model.Bone.Place(Lock(words)))],
    });

    /// <summary>Horns, claws, ears and leaves, each "root middle tip width".</summary>
    public static Model Spikes(this Model model, Tone tone, string spikes, float lift = 0, string group = "")
    {
        foreach (string[] words in List(spikes))
            model.Add(new Form { Tone = tone, Outline = model.Bone.Place(Lock(words)), Lift = lift, Group = group });
        return model;
    }

    /// <summary>A row of feathers, spines or pages, from a line of roots to a line of tips.</summary>
    public static Model Fan(this Model model, Tone tone, string roots, string tips, int count, float width, float lift = 0, float full = 0.62f)
    {
        Vector2[] from = model.Bone.Line(roots), to = model.Bone.Line(tips);
        for (int i = 0; i < count; i++)
        {
            Vector2 root = from[i * (from.Length - 1) / (count - 1)], tip = to[i * (to.Length - 1) / (count - 1)];
            model.Add(new Form { Tone = tone, Outline = Shape.Lock(root, (root + tip) / 2, tip, width, full), Round = 0.6f, Lift = lift, Edge = Edge.Soft });
        }
        return model;
    }

    public static Model Mark(this Model model, Tone tone, string outline, string group) => model.Mark(tone, Shape.Curve(outline), group);

    /// <summary>Marks, each "root middle tip width".</summary>
    public static Model Stripes(this Model model, Tone tone, string stripes, string group) =>
        List(stripes).Aggregate(model, (_, words) => model.Mark(tone, Lock(words), group));

    /// <summary>Marks, each "x,y radius".</summary>
    public static Model Spots(this Model model, Tone tone, string spots, string group) =>
        List(spots).Aggregate(model, (_, words) => model.Mark(tone, Shape.Oval(Point(words[0]), Number(words[1]), Number(words[1])), group));

    /// <summary>Each "x,y radius".</summary>
    public static Model Balls(this Model model, Tone tone, string balls) => List(balls).Aggregate(model, (_, words) =>
        model.Ball(tone, Point(words[0]).X, Point(words[0]).Y, Number(words[1]), Number(words[1])));

    /// <summary>Lines on a group, which would only clutter a small figure; or, without a group, in the open.</summary>
    public static Model Lines(this Model model, Tone tone, int level, string lines, string? on = null) => on != null && model.Zoom < 0.6f ? model
        : List(lines).Aggregate(model, (_, words) => model.Stroke(tone, level, string.Join(' ', words), on, bare: on == null));

    /// <summary>Strews a texture all over a group: <see cref="Coats.FUR"/>, <see cref="Coats.SCALES"/>.</summary>
    public static Model Grain(this Model model, string rows, string group, int apart = 6)
    {
        const int FIELD = 140;
        var places = from y in Enumerable.Range(0, FIELD / apart)
                     from x in Enumerable.Range(0, FIELD / apart)
                     where Noise.Hash(x, y, apart) > 0.3
                     select $"{x * apart + y % 2 * apart / 2},{y * apart}";
        return model.IsSmall ? model : model.Texture(rows, group, string.Join(' ', places));
    }

    private static IEnumerable<string[]> List(string text) =>
        text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(entry => entry.Split(' '));

    private static Vector2[] Lock(string[] words) => Shape.Lock(Point(words[0]), Point(words[1]), Point(words[2]), Number(words[3]));

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static Vector2 Point(string text) => new(Number(text[..text.IndexOf(',')]), Number(text[(text.IndexOf(',') + 1)..]));
}
