using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>A thing that is lit like a figure, written round 0,0. It is drawn anew for every turn and size, so it never blurs.</summary>
internal sealed class Prop(Action<Model> parts)
{
    public const int MIDDLE = 96;

    /// <summary>A reel of one picture.</summary>
    public Canvas[] Draw(float turn = 0, float zoom = 1)
    {
        var model = new Model(2 * MIDDLE, 2 * MIDDLE, zoom).At(MIDDLE / zoom, MIDDLE / zoom, turn);
        parts(model);
        return [model.Finish()];
    }

    public Canvas[] Turning(float zoom, params float[] turns) => [.. turns.SelectMany(turn => Draw(turn, zoom))];

    public Canvas[] Spinning(float zoom = 1) => Turning(zoom, 10, 100, 190, 280);

    public Canvas[] Swaying(float by, float zoom = 1) => Turning(zoom, -by, 0, by).Pick(0, 1, 2, 1);
}
