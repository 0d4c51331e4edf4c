using System.Numerics;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Pose;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Fighters;

/// <summary>The four in a fight: cells of 96 x 96, five to a row, and a row for each thing they do.</summary>
public static class HeroSheets
{
    private const int CELL = 96, COLUMNS = 5;

    /// <summary>Where they stand in a cell.</summary>
    private static readonly Vector2 _ground = new(48, 84);

    private static readonly (string Name, Func<Model, Pose, Vector2, Canvas> Draw, HeroPoses Poses)[] _heroes =
        [("Duvo", Duvo.Draw, Duvo.Poses), ("Aldric", Aldric.Draw, Aldric.Poses), ("Aldric Berserker", Aldric.Berserker, Aldric.Poses), ("Mira", Mira.Draw, Mira.Poses), ("Corin", Corin.Draw, Corin.Poses)];

    private static readonly (string Deed, Func<HeroPoses, Pose[]> Cells)[] _rows =
    [
        ("stand", of => [of.Stand, Breathe(of.Stand, 0.5f), Breathe(of.Stand, 1), Breathe(of.Stand, 0.5f), Breathe(of.Stand, 1) with { Face = "shut" }]),
        ("walk", of => [.. Enumerable.Range(0, COLUMNS).Select(step => Walk(of.Stand, step))]),
        ("strike", of => [Between(of.Stand, of.Ready, 0.5f), of.Ready, Between(of.Ready, of.Strike, 0.6f), of.Strike, Between(of.Strike, of.Stand, 0.6f)]),
        ("cast", of => [Between(of.Stand, of.Cast, 0.6f), of.Cast, Breathe(of.Cast, 1), of.Cast with { Wind = of.Cast.Wind + 3 }, Breathe(of.Cast, 1) with { Wind = of.Cast.Wind + 1 }]),
        ("item, hurt", of => [Between(of.Stand, of.Item, 0.5f), of.Item, Breathe(of.Item, 1), of.Hurt, Between(of.Hurt, of.Stand, 0.5f)]),
        ("guard, victory", of => [of.Guard, Breathe(of.Guard, 1), of.Victory, Breathe(of.Victory, 1), Breathe(of.Victory, 2)]),
        ("fall asleep", of => [Between(of.Hurt, of.Asleep, 0.3f) with { Face = "shut" }, Between(of.Hurt, of.Asleep, 0.7f), of.Asleep, Breathe(of.Asleep, 0.5f), Breathe(of.Asleep, 1)]),
    ];

    /// <summary>The first cell of a row, for whoever writes animations: "stand", "walk", "strike", "cast", "item, hurt", "guard, victory", "fall asleep".</summary>
    public static int FirstCell(string deed) => Array.FindIndex(_rows, row => row.Deed == deed) is >= 0 and var row ? row * COLUMNS : throw new KeyNotFoundException($"Heroes don't know how to \"{deed}\".");

    internal static void Fill(AssetFolder assets)
    {
        foreach (var (name, draw, poses) in _heroes)
            assets.Picture($"Battle/{name}", Canvas.Sheet(COLUMNS, [.. _rows.SelectMany(row => row.Cells(poses)).Select(pose => draw(new Model(CELL, CELL), pose, _ground))]));
    }

    /// <summary>The four faces for the order of turns, and the columns in which they are looked for.</summary>
    internal static void Faces(Action<Canvas, int> place)
    {
        const int ICON = 18;
        foreach (var (name, column, up) in ((string, int, int)[])[("Mira", 16, 43), ("Duvo", 17, 49), ("Corin", 18, 50), ("Aldric", 19, 51)])
        {
            var (_, draw, poses) = _heroes.First(hero => hero.Name == name);
            place(draw(new Model(CELL, CELL), poses.Stand, _ground).Cut((int)_ground.X - ICON / 2 + 1, (int)_ground.Y - up - ICON / 2, ICON, ICON), column);
        }
    }

    /// <summary>Chest and hands sink a little; the wind turns.</summary>
    private static Pose Breathe(Pose pose, float deep) => pose with
    {
        Neck = pose.Neck + V(0, deep), Hand = pose.Hand + V(0, deep * 0.8f), OffHand = pose.OffHand + V(0, deep * 0.8f), Wind = pose.Wind + deep * (pose.Fall > 0 ? 0 : 0.8f),
    };

    private static Pose Walk(Pose pose, int step)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.Tau / COLUMNS);
        return pose with
        {
            Foot = V(2 + cos * 9, MathF.Min(0, -sin * 5)), OffFoot = V(2 - cos * 9, MathF.Min(0, sin * 5) - 1), Hip = pose.Hip + V(-1, MathF.Abs(sin) * -1.4f), Neck = pose.Neck + V(-3, MathF.Abs(sin) * -1.4f),
            Hand = pose.Hand + V(-sin * 2, 0), OffHand = pose.OffHand + V(sin * 2, 0), Wind = pose.Wind + 2,
        };
    }
}
