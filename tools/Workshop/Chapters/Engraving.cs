using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Chapters;

/// <summary>A small view in shades of one ink, 0 dark to 6 light; only what shines is gold. Colour and hatching come with the stamp.</summary>
internal sealed class Engraving
{
    public const int WIDTH = 132, HEIGHT = 88;

    private readonly Canvas _plate = new(WIDTH, HEIGHT);

    /// <summary>Bands from the top down.</summary>
    public Engraving(params ReadOnlySpan<int> sky)
    {
        for (int band = 0; band < sky.Length; band++)
            _plate.Rect(0, band * HEIGHT / sky.Length, WIDTH, HEIGHT, Shade(sky[band]));
    }

    public static Ink Shade(int shade) => new(Material.Stone, shade);

    /// <summary>Lines across everything that is neither black nor white, as a graver cuts them.</summary>
    public Canvas Print(Material ink) => _plate.Map((x, y, cut) =>
        cut.Material == Material.Gold ? cut : new Ink(ink, cut.Shade is > 0 and < 6 && y % 2 == 0 ? cut.Shade - 1 : cut.Shade));

    public Engraving Area(string outline, int shade) => Do(plate => plate.Area(outline, Shade(shade)));

    public Engraving Rect(int x, int y, int w, int h, int shade) => Do(plate => plate.Rect(x, y, w, h, Shade(shade)));

    public Engraving Light(int x, int y, int w, int h) => Do(plate => plate.Rect(x, y, w, h, "gold6"));

    public Engraving Line(int x, int y, int toX, int toY, int shade) => Do(plate => plate.Line(x, y, toX, toY, Shade(shade)));

    public Engraving Oval(double x, double y, double rx, double ry, int shade) => Do(plate => plate.Oval(x, y, rx, ry, Shade(shade)));

    public Engraving Sun(int x, int y, int r) => Do(plate => plate.Oval(x, y, r + 2, r + 2, "gold5").Oval(x, y, r, r, "gold6"));

    public Engraving Draw(Canvas stamp, int x, int y) => Do(plate => plate.Draw(stamp, x, y));

    /// <summary>A hill behind or before the others.</summary>
    public Engraving Hill(int line, int height, double waves, int seed, int shade) => Do(plate =>
    {
        for (int x = 0; x < WIDTH; x++)
        {
            int top = line - (int)(Noise.At(x * waves / WIDTH, 0.5, seed) * height);
            plate.Rect(x, top, 1, HEIGHT - top, Shade(shade));
            plate[x, top] = Shade(Math.Min(6, shade + 1));
        }
    });

    /// <summary>Seen from the front, lit from the left.</summary>
    /// <param name="window">Whether someone is at home.</param>
    public Engraving House(int x, int foot, int width, int height, int shade, bool window) => Do(plate =>
    {
        int roof = width / 2 + 1;
        plate.Rect(x, foot - height, width, height, Shade(shade)).Rect(x + width - 2, foot - height, 2, height, Shade(shade - 1));
        for (int row = 0; row < roof; row++)
        {
            plate.Rect(x - 1 + row, foot - height - row - 1, width + 2 - 2 * row, 1, Shade(Math.Max(0, shade - 2)));
            plate[x - 1 + row, foot - height - row - 1] = Shade(shade + 1);
        }
        for (int pane = x + 2; pane + 2 < x + width - 1; pane += 4)
            plate.Rect(pane, foot - height + 2, 2, 3, window ? "gold6" : Shade(0));
    });

    public Engraving Pine(int x, int foot, int height, int shade) => Do(plate =>
    {
        for (int row = 0; row < height; row++)
        {
            double half = (row % 4 + row) * 0.28;
            plate.Rect((int)(x - half), foot - height + row, (int)(2 * half) + 1, 1, Shade(shade));
            plate[(int)(x - half), foot - height + row] = Shade(shade + 1);
        }
    });

    /// <summary>Short strokes all over the sky: rain, or with length 1 snow and stars.</summary>
    public Engraving Strokes(int count, int length, int bottom, int seed, int shade) => Do(plate =>
    {
        var dice = new Dice(seed);
        for (int i = 0; i < count; i++)
        {
            var (x, y) = (dice.Roll(0, WIDTH + 4), dice.Roll(0, bottom));
            plate.Line(x, y, x - length / 3, y + length - 1, Shade(shade));
        }
    });

    private Engraving Do(Action<Canvas> cut)
    {
        cut(_plate);
        return this;
    }
}
