/*
 * Draws the two parts of the touch joystick, which Fill stores as separate pictures. Both are
 * stacks of ovals painted from the largest to the smallest, so each shows only where the next
 * leaves it uncovered.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>The joystick on touch screens: a dish that lets the map shine through, and the knob that leans in it.</summary>
internal static class TouchControls
{
    private const int DISH = 54, KNOB = 28, ARROWS = 19;

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Touch/JoystickBase", Dish());
        assets.Picture("Touch/JoystickKnob", Knob());
    }

    private static Canvas Dish()
    {
        const double MIDDLE = DISH / 2;
        var dish = new Canvas(DISH, DISH).Oval(MIDDLE, MIDDLE, MIDDLE, MIDDLE, "night0");
        // The gold4 oval is shifted up and left, which leaves more of the gold2 below it showing
        // at the lower right, as shade.
        dish.Oval(MIDDLE, MIDDLE, MIDDLE - 1, MIDDLE - 1, "gold2").Oval(MIDDLE - 0.7, MIDDLE - 0.7, MIDDLE - 1.7, MIDDLE - 1.7, "gold4");
        dish.Oval(MIDDLE, MIDDLE, MIDDLE - 3, MIDDLE - 3, "night0");
        dish.Oval(MIDDLE, MIDDLE, MIDDLE - 4, MIDDLE - 4, new Ink(Material.Water, 1).WithAlpha(110));
        foreach (var (way, x, y) in new[] { ("Up", 0, -1), ("Down", 0, 1), ("Left", -1, 0), ("Right", 1, 0) })
        {
            var arrow = Buttons.Signs.Turned(Stamp.Draw("#=gold5 d=gold3", "...#...\n..###..\n.#####.\n#ddddd#"), way);
            // The size is read after turning, since Left and Right swap it. Up lands at (23, 25 -
            // 19 = 6), Right at (25 + 19 = 44, 23).
            dish.Draw(arrow, (DISH - arrow.Width) / 2 + x * ARROWS, (DISH - arrow.Height) / 2 + y * ARROWS);
        }
        return dish;
    }

    private static Canvas Knob()
    {
        const double MIDDLE = KNOB / 2;
        var knob = new Canvas(KNOB, KNOB).Oval(MIDDLE, MIDDLE, MIDDLE, MIDDLE, "night0");
        // The smaller and lighter the oval, the further it moves up and left, which makes the knob
        // look round.
        foreach (var (shade, radius, lift) in new[] { (1, 13.0, 0.0), (2, 12.2, 0.8), (3, 9.5, 2.2), (4, 6.0, 3.6), (5, 2.6, 4.8) })
            knob.Oval(MIDDLE - lift, MIDDLE - lift, radius, radius, new Ink(Material.Stone, shade));
        return knob;
    }
}
