/*
 * Puts trunks, bushes and crowns on the stage. Trunks reads its string into outlines, gathers them
 * in one figure and hands it to Add, which draws it in a single go. Bushes and Crowns work on
 * Picture directly through a Leafage, which also gets the shared _dice, so their place in the
 * chain of calls matters to whatever uses the dice afterwards. Where these are to hide something,
 * it has to be painted before them.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Trees and bushes at the edge of a clearing.
internal sealed partial class Stage
{
    /// <summary>Trunks as "x foot width lean", parted by ";". Their crowns hang above the picture.</summary>
    public Stage Trunks(Tone bark, string trunks)
    {
        var figure = new Kit.Figure(WIDTH, 150);
        foreach (var trunk in trunks.Split(';', StringSplitOptions.TrimEntries))
        {
            // Numbers are parted by single spaces and read with a decimal point whatever the
            // machine's language. A doubled space or a ";" at the end leaves an empty piece, which
            // throws a FormatException, and fewer than four numbers fail on the next line.
            var numbers = Array.ConvertAll(trunk.Split(' '), text => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture));
            var (x, y, w, lean) = (numbers[0], numbers[1], numbers[2], numbers[3]);
            Vector2 P(float dx, float dy) => new(x + dx, dy);
            // The top stays at x and lean moves the foot, by half as much 40 rows above it. "60
            // 120 8 10" runs from 52 to 68 at the top and spreads its roots from 50.8 to 87.6 in
            // row 120. It starts in row -4, so that the upper end is out of sight, and both folds
            // follow the same lean. The group is named after x, so two trunks with the same x
            // would share one.
            figure.Add(new Form
            {
                Tone = bark, Bands = Form.Hair, Group = "trunk" + x,
                Outline = Shape.Curve(
                    $"{x - w},-4! {x + w},-4! {x + w * 0.9f + lean * 0.5f},{y - 40} {x + w + lean},{y - 9} {x + w * 2.2f + lean},{y}! "
                    + $"{x + w * 0.6f + lean},{y - 2} {x + lean},{y + 2}! {x - w * 0.8f + lean},{y - 2} {x - w * 2.4f + lean},{y}! "
                    + $"{x - w * 1.1f + lean},{y - 10} {x - w * 0.9f + lean * 0.5f},{y - 40}"),
            }.Fold([P(-w * 0.3f, 0), P(-w * 0.2f + lean * 0.5f, y - 40), P(-w * 0.3f + lean, y)], w * 0.34f, -w * 0.3f)
                .Fold([P(w * 0.4f, 0), P(w * 0.3f + lean * 0.5f, y - 30), P(w * 0.5f + lean, y)], w * 0.3f, -w * 0.25f));
        }
        return Add(figure);
    }

    /// <summary>A hedge along the back of the floor, higher towards the sides, with a gap in the middle.</summary>
    public Stage Bushes(Tone leaves, double gap = 0.3, double middle = 200, double size = 6)
    {
        var foliage = new Leafage(Picture, _dice, leaves);
        for (var i = 0; i < 46; i++)
        {
            // How far from the middle, in units of 200 pixels. With the usual gap of 0.3, nothing
            // grows within 20 pixels of the middle, and from there to 60 pixels seven in ten are
            // left out, so the gap has ragged edges. The dice are thrown for this only inside that
            // ring.
            double x = i * 10 + _dice.Roll(0, 5), away = Math.Abs(x - middle) / 200;
            if (away < gap && (away < gap / 3 || _dice.Chance(0.7)))
                continue;
            // Bushes grow with the distance: with size 6, one at the middle would have 6 to 8, and
            // one 200 pixels away has 11 to 13. Those at the sides also stand lower on the floor,
            // and so nearer to us.
            var ball = size + away * 5 + _dice.Roll(0, 2);
            foliage.Ball(x, Floor + 4 + away * 6 - ball * 0.3, ball * 1.2, ball, away > 0.55 ? 0.2 : 0.05);
        }
        return this;
    }

    /// <summary>Crowns as "x y width height size", parted by ";".</summary>
    public Stage Crowns(Tone leaves, string crowns)
    {
        var foliage = new Leafage(Picture, _dice, leaves);
        foreach (var crown in crowns.Split(';', StringSplitOptions.TrimEntries))
        {
            // The same rules as for trunks, but with five numbers to a crown. Any beyond the fifth
            // are not looked at.
            var numbers = Array.ConvertAll(crown.Split(' '), text => double.Parse(text, System.Globalization.CultureInfo.InvariantCulture));
            foliage.Crown(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]);
        }
        return this;
    }

    /// <summary>
    /// The figure is drawn at 0, 0, so its coordinates are those of the picture.
    /// </summary>
    private Stage Add(Kit.Figure figure) => Paint((picture, _) => picture.Draw(figure.Finish(), 0, 0));
}
