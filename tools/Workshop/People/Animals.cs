/*
 * Draws one sheet of eight animals, each in a block of steps and facings measured in the cells of
 * a person. Sheet takes the drawings, two written out here and the others looked up by name, and
 * sends each through Walking or Flying. Those two differ only in the pair of functions they hand
 * to Block: one says how far a frame is lifted, the other which column of the drawing is read.
 * Small drawings have to look left, because Block mirrors them for the other side.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.People;

/// <summary>Hens, cats and whatever else crosses a yard. Small animals are drawn from one side, and turn round.</summary>
internal static class Animals
{
    private static readonly Canvas _goose = Stamp.Draw("k=stone1 a=bone6 b=bone5 c=stone5 y=rust4 e=night0", """
        ..kkk.........
        .kaaak........
        .keaak........
        yykaak........
        .ykaak........
        ..kabk....kk..
        ..kaabkkkkaak.
        ..kaaaaaaaabk.
        ..kaabbbaabck.
        ...kaabbbbck..
        ....kkbcckk...
        .....ky.yk....
        .....yy.yy....
        """);

    /// <summary>A dog the size of a cart, seen from the front: he hardly ever gets up.</summary>
    private static readonly Canvas _buttons = Stamp.Draw("k=earth0 a=leather4 b=leather3 c=leather2 w=bone6 W=bone5 n=night0 r=blood3 g=gold5", """
        ....kkkkkkkkkkkk....
        ..kkkabbwwwwbbbkkk..
        .kcckabbbwwbbbbkcck.
        kcccabbbbwwbbbbbccck
        kcccabnnbwwbnnbbccck
        kcckabnnbwwbnnbbkcck
        .kkkabbbwwwwbbbbkkk.
        ...kabbwwwwwwbbbk...
        ...kabwwwnnwwwbbk...
        ...kkwwwwnnwwWWkk...
        ....kwwwnwwnwWWk....
        ...rrrrrrrrrrrrrr...
        ..kabbbbbggbbbbbck..
        .kabbbbbwwwwbbbbbck.
        .kabbbbwwwwwwbbbbck.
        .kabbbbwwwwwwbbbbck.
        .kabbbcbwwwwbcbbbck.
        .kabbkcbbwwbbckbbck.
        .kabbkcbbbbbbckbbck.
        .kwwwkwwwkkwwwkwwwk.
        ..kkk.kkk..kkk.kkk..
        """);

    private static readonly Dictionary<string, Canvas> _drawn = Drawn.Pictures("beasts.things.txt");

    /// <summary>Hen, goose, cat, duck, two butterflies, a bat, and Buttons.</summary>
    public static Canvas Sheet() => PeopleRoom.Sheet(
        Walking(_drawn["hen"]), Walking(_goose), Walking(_drawn["cat"].Flipped()), Walking(_drawn["duck"]), Flying(_drawn["butterfly"]),
        Flying(_drawn["blue butterfly"]), Flying(_drawn["bat"]), Walking(_buttons));

    private static Canvas Walking(Canvas animal) => Block(animal, step => step == 1 ? 0 : 1, (_, x) => x);

    /// <summary>Wings beat by getting narrower.</summary>
    private static Canvas Flying(Canvas animal) =>
        Block(animal, step => 9 + step % 2, (step, x) => step == 1 ? (x - animal.Width / 2) * 2 + animal.Width / 2 : x);

    private static Canvas Block(Canvas animal, Func<int, int> rise, Func<int, int, int> column)
    {
        var block = new Canvas(Person.STEPS * Person.WIDTH, 4 * Person.HEIGHT);
        // The number of a facing is its row in the block, so the values have to run from 0 to 3.
        foreach (var facing in Enum.GetValues<Facing>())
            for (int step = 0; step < Person.STEPS; step++)
            {
                // With wings narrowed, a picture 12 wide is read at 0 for x = 3 and at 10 for x =
                // 8. At x = 2 it is read at -2, outside, which has to come back empty.
                var frame = new Canvas(animal.Width, animal.Height).Map((x, y, _) => animal[column(step, x), y]);
                // Centred in its cell, with the feet on the lower edge less the lift. A walker is
                // lifted by 0 in step 1 and by 1 in the others.
                block.Draw(facing is Facing.Right or Facing.Up ? frame.Flipped() : frame,
                    step * Person.WIDTH + (Person.WIDTH - animal.Width) / 2, ((int)facing + 1) * Person.HEIGHT - animal.Height - rise(step));
            }
        return block;
    }
}
