using System.Globalization;
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>
/// One step of somebody who is drawn freehand, looking to the right, in pixels from the ground between the feet.
/// Parts go from back to front and need no names: seams, marks and faces land on the part that was drawn last.
/// </summary>
internal sealed class Sketch(Model model, Vector2 ground, int step)
{
    private const string FIST = "-2.6,-2.6 1,-3.4 3.4,-1.6 3.4,2 .6,3.4 -3,2.2", SHOE = "-4,-6 3,-6 4,-3.4 8.6,-2 9.4,1! -4.4,1!",
        PALM = "-3,-2 0,-2.6 1,-6! 3,-5 3,-2 8,-2 8.6,0 7,2 1,3 -3,2";

    /// <summary>On a smaller hand, lines between the fingers are only dirt.</summary>
    private const float KNUCKLES_FROM = 1.25f;

    private Bone _bone = new(ground);
    private string _last = "";

    public Model Model => model;
    public Vector2 Ground => ground;
    public int Step => step;

    /// <summary>Whole pixels, for what moves by halves shimmers: the chest sinks, cloth follows a step later, a tail swings.</summary>
    public int Breath => Of(0, 1, 1, 0);
    public int Lag => Of(0, 0, 1, 1);
    public int Sway => Of(0, 1, 0, -1);

    private string Last => _last;

    /// <summary>Somebody of this size, and the middle of the face as seen from the ground.</summary>
    public static Creature Of(string name, int width, int height, (float X, float Y) face, Action<Sketch> draw, float faceSize = Creature.ICON)
    {
        const int SOLES = 4;
        var ground = new Vector2(width / 2, height - SOLES);
        return new(name, width, height, (model, step) =>
        {
            draw(new Sketch(model, ground, step).At(0, 0));
            return model;
        })
        {
            IsLifeSize = true,
            Face = (ground.X + face.X, ground.Y + face.Y, faceSize),
            // The rim of the cell holds tools and coat tails; in a crowd the cursor must point at the person.
            Body = new(width / 6, 0, width - width / 6 * 2, height),
        };
    }

    /// <summary>One of four, by the step.</summary>
    public T Of<T>(params ReadOnlySpan<T> steps) => steps[step];

    public Sketch At(float x, float y, float turn = 0, float size = 1) => Hang(new(ground + new Vector2(x, y), turn, size));

    /// <summary>Moves on from where the last parts were hung.</summary>
    public Sketch Then(float x, float y, float turn = 0) => Hang(_bone.Child(x, y, turn));

    /// <param name="folds">Grooves as "line width depth", parted by ";".</param>
    public Sketch Part(Tone tone, string outline, string folds = "", float lift = 0, float round = 0.85f, int casts = 1) =>
        Drawn(model.Part(tone, outline, Next(), round, lift, casts: casts, folds: folds));

    /// <summary>Faces look away from the light, so they are flatter and lighter than they should be.</summary>
    public Sketch Skin(Tone tone, string outline, string folds = "") => Drawn(model.Part(tone, outline, Next(), 0.65f, 0.16f, bands: Form.Skin, folds: folds));

    public Sketch Metal(Tone tone, string outline, string folds = "", float round = 0.9f) =>
        Drawn(model.Part(tone, outline, Next(), round, bands: Form.Metal, folds: folds));

    public Sketch Hair(Tone tone, string outline, string folds = "") => Drawn(model.Part(tone, outline, Next(), 0.95f, bands: Form.Hair, folds: folds));

    public Sketch Flat(Tone tone, string outline, float lift = 0.1f) => Drawn(model.Part(tone, outline, Next(), 0.3f, lift));

    /// <summary>Lies on what is there, without a line round it or a shadow.</summary>
    public Sketch Patch(Tone tone, string outline, float lift = 0) => Drawn(model.Part(tone, outline, Next(), 0.5f, lift, Edge.None, 0));

    public Sketch Glow(Tone tone, string outline) =>
        Add(new() { Tone = tone, Outline = _bone.Curve(outline), Glows = true, Bands = Form.Flame, Group = Next(), Edge = Edge.None, Casts = 0 });

    public Sketch Ball(Tone tone, float x, float y, float rx, float ry, float lift = 0, Edge edge = Edge.Hard) =>
        Add(new() { Tone = tone, Outline = Oval(x, y, rx, ry), Bands = Form.Hair, Lift = lift, Edge = edge, Group = Next() });

    /// <summary>Balls "x,y radius" that melt into one form: clouds, curls, cream.</summary>
    public Sketch Puffs(Tone tone, string balls, float lift = 0) =>
        Melted(tone, [.. Joints(balls).Select(ball => Shape.Oval(ball.At, ball.Half, ball.Half))], lift, Edge.Soft);

    /// <summary>Straight from joint to joint, each "x,y half-width".</summary>
    public Sketch Limb(Tone tone, string joints, float lift = 0) => Tube(tone, Joints(joints), lift);

    /// <summary>The same without bones: a tail, a scarf, a tentacle, which may have suckers along one side.</summary>
    public Sketch Curl(Tone tone, string joints, float lift = 0, Tone? suckers = null, int side = 1)
    {
        const int BETWEEN = 8;
        var given = Joints(joints);
        var line = Shape.Line(BETWEEN, [.. given.Select(joint => joint.At)]);
        float HalfAt(int i) => float.Lerp(given[i / BETWEEN].Half, given[Math.Min(i / BETWEEN + 1, given.Length - 1)].Half, i % BETWEEN / (float)BETWEEN);
        Tube(tone, [.. line.Select((at, i) => (at, HalfAt(i)))], lift);
        float walked = 0;
        for (int i = 1; suckers != null && i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            float half = HalfAt(i), size = MathF.Max(1.1f, half * 0.34f);
            if ((walked += way.Length()) < size * 2 + 1.6f || half < 1.8f)
                continue;
            walked = 0;
            var at = line[i] + Vector2.Normalize(new(-way.Y, way.X)) * side * half * 0.72f;
            Add(new() { Tone = suckers, Outline = Shape.Oval(at, size, size), Round = 0.6f, Lift = lift, Group = Next(), Edge = Edge.Soft, Casts = 0 });
        }
        return this;
    }

    /// <summary>Strands, each "root middle tip width".</summary>
    public Sketch Locks(Tone tone, string locks, Edge edge = Edge.Soft) => Drawn(model.Locks(tone, locks, edge));

    public Sketch Fist(Tone skin, float x, float y, float turn = 0, float size = 1) =>
        Aside(x, y, turn, size, () => size < KNUCKLES_FROM ? Skin(skin, FIST) : Skin(skin, FIST).Seam(skin, 1, "1,-1 3.6,-1; 1,1.1 3.6,1.1; -1,-3 -.6,-1"));

    /// <summary>An open hand; its fingers point to the right.</summary>
    public Sketch Palm(Tone skin, float x, float y, float turn = 0, float size = 1) => Aside(x, y, turn, size, () => Skin(skin, PALM));

    public Sketch Shoe(Tone tone, float x, float y, float turn = 0, float size = 1) => Aside(x, y, turn, size, () => Hair(tone, SHOE));

    /// <summary>Lines, parted by ";", that stay on the last part.</summary>
    public Sketch Seam(Tone tone, int level, string lines) => Lines(tone, level, lines, Last, bare: false);

    /// <summary>Lines through the air, without an outline: string, rain, steam.</summary>
    public Sketch Thread(Tone tone, int level, string lines) => Lines(tone, level, lines, null, bare: true);

    /// <summary>Pixels by hand, the rows parted by "/".</summary>
    public Sketch Rows(string key, string rows, float x, float y) => Drawn(model.Detail(key, rows.Replace('/', '\n'), x, y));

    /// <summary>The same few pixels at several places: buttons, stars, sparks.</summary>
    public Sketch Strew(string key, string rows, string places)
    {
        foreach (var place in places.Split(' ').Select(Point))
            Rows(key, rows, place.X, place.Y);
        return this;
    }

    /// <summary>Warts, stitches and wrinkles on the last part: + is a step lighter, - a step darker.</summary>
    public Sketch Marks(string rows, string places) => Drawn(model.Texture(rows.Replace('/', '\n'), Last, places));

    /// <summary>Features on the last part: K lash, w white, I iris, b brow, s and S shades of the skin, m mouth, r cheek, g gold.</summary>
    public Sketch Face(Tone skin, Ink brow, Ink iris, string rows, float x = -3, float y = -5) =>
        Drawn(model.Detail($"K=night0 w=bone6 I={iris} b={brow} s={skin[2]} S={skin[1]} m=rust1 r=rose4 g=gold4", rows.Replace('/', '\n'), x, y, Last));

    private static Vector2 Point(string text) => new(Number(text[..text.IndexOf(',')]), Number(text[(text.IndexOf(',') + 1)..]));

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private string Next() => _last = $"part{model.Count}";

    private Sketch Drawn(Model _) => this;

    private Sketch Add(Form form) => Drawn(model.Add(form));

    private Sketch Hang(Bone bone) => Drawn(model.At(_bone = bone));

    private Sketch Aside(float x, float y, float turn, float size, Func<Sketch> draw)
    {
        var before = _bone;
        Hang(before.Child(x, y, turn) with { Size = before.Size * size });
        return draw().Hang(before);
    }

    private Vector2[] Oval(float x, float y, float rx, float ry) => _bone.Place(Shape.Oval(new(x, y), rx, ry));

    private (Vector2 At, float Half)[] Joints(string joints) =>
    [
        .. joints.Split(';', StringSplitOptions.TrimEntries).Select(joint => joint.Split(' '))
            .Select(words => (_bone.Place(Point(words[0])), Number(words[1]) * _bone.Size)),
    ];

    private Sketch Tube(Tone tone, (Vector2 At, float Half)[] joints, float lift) =>
        Melted(tone, [.. joints.Zip(joints[1..], (from, to) => Shape.Limb(from.At, to.At, from.Half, to.Half))], lift, Edge.Hard);

    private Sketch Melted(Tone tone, Vector2[][] outlines, float lift, Edge edge) =>
        Add(new() { Tone = tone, Outline = outlines[0], Also = outlines[1..], Lift = lift, Edge = edge, Group = Next() });

    private Sketch Lines(Tone tone, int level, string lines, string? within, bool bare)
    {
        foreach (string line in lines.Split(';', StringSplitOptions.TrimEntries))
            model.Stroke(tone, level, line, within, bare);
        return this;
    }
}
