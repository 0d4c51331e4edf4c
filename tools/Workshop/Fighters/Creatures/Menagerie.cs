using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>One who can't sleep, looking to the right.</summary>
/// <param name="Draw">Puts it into a cell; four steps make one breath. People stand on the given spot.</param>
/// <param name="FaceX">The middle of its face, which stands for it in the order of turns.</param>
/// <param name="FaceSize">How much of it is shown there.</param>
internal sealed record Creature(Func<Model, Vector2, int, Model> Draw, float FaceX, float FaceY, float FaceSize = 18)
{
    /// <summary>People are drawn as the four are, looking to the left and this tall, and then turned round.</summary>
    public float Tall { get; init; }

    /// <param name="zoom">1 is the size in a fight.</param>
    /// <param name="turned">It looks to the left.</param>
    public Canvas Picture(int width, int height, float zoom, int step, bool turned = false)
    {
        int wide = (int)MathF.Ceiling(width * zoom), high = (int)MathF.Ceiling(height * zoom);
        float scale = Tall > 0 ? (high - 2) / Tall : MathF.Min((wide - 2f) / width, (high - 2f) / height);
        return Draw(new Model(wide, high, scale, mirrored: Tall > 0 != turned, margin: 1), new((wide - 2) / 2 / scale, (high - 2) / scale), step).Finish();
    }
}

/// <summary>Everybody who can be met in a fight, by the name of their picture.</summary>
internal static class Menagerie
{
    public static readonly Dictionary<string, Creature> All = new()
    {
        ["Paper Moth"] = Beast(Meadow.PaperMoth, 18, 13, 16), ["Ink Mouse"] = Beast(Meadow.InkMouse, 17, 10, 16), ["Cross Goose"] = Beast(Meadow.CrossGoose, 25, 8, 15),
        ["Tipsy Wasp"] = Beast(Meadow.TipsyWasp, 19, 12, 16), ["Mud Crab"] = Beast(Meadow.MudCrab, 17, 11, 20), ["Reed Newt"] = Beast(Meadow.ReedNewt, 27, 13, 16),
        ["Hedge Boar"] = Beast(Meadow.HedgeBoar, 32, 18, 18), ["Button Magpie"] = Beast(Meadow.ButtonMagpie, 21, 9, 15),

        ["Ledge Lizard"] = Beast(Underground.LedgeLizard, 30, 11, 17), ["Pounce Spider"] = Beast(Underground.PounceSpider, 24, 15, 17), ["Green Slime"] = Beast(Underground.Slime, 19, 13, 20),
        ["Kobold Digger"] = Beast(Underground.KoboldDigger, 14, 10, 18), ["Kobold Nurse"] = Beast(Underground.KoboldNurse, 14, 10, 18), ["Wyvern"] = Beast(Underground.Wyvern, 51, 16, 22),

        ["Vampire Spider"] = Beast(RedWood.VampireSpider, 29, 17, 18), ["Silver Serpent"] = Beast(RedWood.SilverSerpent, 26, 8, 16), ["Staring Eye"] = Beast(RedWood.StaringEye, 17, 15, 22), ["Candle Wisp"] = Beast(RedWood.CandleWisp, 12, 14, 20),

        ["Buttons"] = Beast(Post.Buttons, 38, 15, 26), ["Fragile"] = Beast(Post.Fragile, 23, 19, 26), ["Floating Potion"] = Beast(Post.Potion, 11, 15, 20),
        ["IOU"] = Beast((slip, step) => Post.Slip(slip, step, 0), 11, 11, 19), ["Unpaid Bill"] = Beast((slip, step) => Post.Slip(slip, step, 1), 11, 11, 19),
        ["Second Reminder"] = Beast((slip, step) => Post.Slip(slip, step, 2), 11, 11, 19), ["Final Demand"] = Beast((slip, step) => Post.Slip(slip, step, 3), 12, 12, 20),

        ["Its Mother"] = Beast(Gully.Bear, 38, 14, 20), ["Bear Cub"] = Beast(Gully.Cub, 21, 9, 17), ["Uninvited Guest"] = Person(People.UninvitedGuest, 70),

        ["Arger"] = Person((model, ground, step) => People.Arger(model, ground, step, 0), 64),
        ["Curtain Thief"] = Person(People.CurtainThief), ["Curtain Chief"] = Person(People.CurtainChief, 64), ["Bailiff's Pike"] = Person(People.Pikeman, 68), ["Bailiff's Blade"] = Person(People.Swordsman),
        ["Footman"] = Person(People.Footman, 72), ["Nash"] = Person(People.Nash, 64), ["Tilly Hare"] = Person(People.TillyHare, 74), ["Head Clerk"] = Person(People.HeadClerk), ["Crisp"] = Person(People.Crisp), ["Ziam"] = Person(People.Ziam, 70),
        ["Deep Sleepwalker"] = Person(People.Sleepwalker, 66),
    };

    private static Creature Beast(Func<Model, int, Model> draw, float faceX, float faceY, float faceSize) => new((model, _, step) => draw(model, step), faceX, faceY, faceSize);

    private static Creature Person(Func<Model, Vector2, int, Model> draw, float tall = 62) => new(draw, 0, 0) { Tall = tall };
}
