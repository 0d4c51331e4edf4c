/*
 * Draws tapes as a sheet of small pictures. Add collects them, and Save lays out the grid, writes
 * each title and lets Draw fill the frame column by column. Each column is one Fourier transform
 * around its moment, with the loudness of both sides beneath. Save needs at least one tape, since
 * it looks for the longest.
 */
using System.Numerics;
using Quillmere.Workshop.Kit;
using SkiaSharp;

namespace Quillmere.Workshop.Sound;

/// <summary>Pictures of sound: time to the right, pitch upwards by octaves, and below it how loud each side is.</summary>
sealed class Spectrogram(int width)
{
    /// <summary>
    /// With 18 rows to the octave, 150 rows reach from 50 hertz up to about 16000.
    /// </summary>
    const int HEIGHT = 150, WAVE = 20, TITLE = 14, OCTAVE = 18, FRAME = 4096, LONG = 5 * Tape.RATE;
    const double LOWEST = 50, RANGE = 70;

    /// <summary>From silence to the loudest, in colours that get lighter evenly.</summary>
    static readonly SKColor[] HEAT =
    [
        .. new Ink[] { "night0", "night1", "night2", "violet2", "violet3", "rose3", "rose4", "gold4", "gold5", "gold6" }.Select(Palette.Colour),
    ];

    readonly List<(string Name, Tape Tape)> _tapes = [];

    public void Add(string name, Tape tape) => _tapes.Add((name, tape));

    /// <summary>Draws all of them, side by side. Effects share one time scale, to compare their lengths; what is longer fills its frame.</summary>
    public void Save(string path, int columns)
    {
        // Rounds up: five tapes in two columns need three rows.
        int rows = (_tapes.Count + columns - 1) / columns, height = HEIGHT + WAVE + TITLE;
        using SKBitmap picture = new(columns * (width + 4), rows * height);
        using SKCanvas canvas = new(picture);
        canvas.Clear(HEAT[0]);
        using SKTypeface face = SKTypeface.FromFile(AssetFolder.OfThisRepository().PathOf("Fonts/Menu.ttf"));
        using SKFont font = new(face, 10);
        using SKPaint white = new() { Color = SKColors.White };
        // Capped at five seconds, so one long piece cannot squeeze the effects into a few columns.
        double longestEffect = _tapes.Max(tape => Math.Min(tape.Tape.Length, LONG));
        foreach ((int i, (string name, Tape tape)) in _tapes.Index())
        {
            int left = i % columns * (width + 4), top = i / columns * height;
            canvas.DrawText($"{name}  {(double)tape.Length / Tape.RATE:0.0} s", left, top + TITLE - 4, SKTextAlign.Left, font, white);
            // The last argument is samples per column. Effects all get the shared scale, while a
            // longer tape is divided by its own length and just fills the width.
            Draw(picture, tape, left, top + TITLE, Math.Max(longestEffect, tape.Length) / width);
        }
        picture.Save(path);
    }

    static void Draw(SKBitmap picture, Tape tape, int left, int top, double step)
    {
        Complex[] block = new Complex[FRAME];
        for (int x = 0; x * step < tape.Length; x++)
        {
            // Short tapes use a quarter of the frame, to show quick changes sharply; the rest
            // stays zero, so the bins keep their meaning.
            int middle = (int)(x * step), frame = tape.Length > LONG ? FRAME : FRAME / 4;
            float leftPeak = 0, rightPeak = 0;
            // The transform leaves its result in this same block, and samples beyond the tape's
            // ends are skipped, so old values would remain.
            Array.Clear(block);
            for (int i = 0; i < frame; i++)
            {
                int at = middle + i - frame / 2;
                if (at < 0 || at >= tape.Length)
                    continue;
                (leftPeak, rightPeak) = (Math.Max(leftPeak, Math.Abs(tape.Left[at])), Math.Max(rightPeak, Math.Abs(tape.Right[at])));
                // Dividing by frame keeps the colours comparable between the two frame lengths.
                block[i] = (tape.Left[at] + tape.Right[at]) * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / frame)) * 4 / frame;
            }
            Fourier.Transform(block);
            for (int y = 0; y < HEIGHT; y++)
            {
                double from = LOWEST * Math.Pow(2, (double)y / OCTAVE) * FRAME / Tape.RATE, to = from * Math.Pow(2, 1.0 / OCTAVE);
                double energy = 0;
                // Takes the strongest bin in the row. Low rows are narrower than one bin, and
                // counting both ends still gives them one, so neighbouring rows may repeat it.
                for (int bin = (int)from; bin <= Math.Min((int)to, FRAME / 2); bin++)
                    energy = Math.Max(energy, block[bin].Magnitude * block[bin].Magnitude);
                // -10 dB and above is full heat, -80 and below none; -45 gives 0.5, which picks
                // colour 4 of 0 to 9.
                double heat = Math.Clamp(1 + (Loudness.Decibels(energy) + 10) / RANGE, 0, 1);
                picture.SetPixel(left + x, top + HEIGHT - 1 - y, HEAT[(int)(heat * (HEAT.Length - 1))]);
            }
            for (int y = 0; y < WAVE / 2; y++)
            {
                // The left side grows up from the middle line and the right side down, ten pixels
                // each at full level: a peak of 0.35 lights four.
                picture.SetPixel(left + x, top + HEIGHT + WAVE / 2 - 1 - y, leftPeak * WAVE / 2 > y ? SKColors.White : SKColors.DimGray);
                picture.SetPixel(left + x, top + HEIGHT + WAVE / 2 + y, rightPeak * WAVE / 2 > y ? SKColors.White : SKColors.DimGray);
            }
        }
    }
}
