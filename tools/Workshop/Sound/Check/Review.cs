/*
 * Prints a table of measurements for the Ogg files in one assets folder. Each file is unpacked to
 * a tape and measured by Loudness and Meter, and long ones are also tested for looping from their
 * packed bytes.
 */
using NVorbis;

namespace Quillmere.Workshop.Sound;

/// <summary>Measures what lies in the assets folder, unpacked as the game unpacks it, in one line each: strangers stand out.</summary>
static class Review
{
    public static void Print(string folder)
    {
        Console.WriteLine($"{folder,-28} seconds   LUFS  loudest    peak   lean  alike   seam");
        foreach (string path in Directory.GetFiles(AssetFolder.OfThisRepository().PathOf(folder), "*.ogg").Order(StringComparer.Ordinal))
        {
            Tape tape = Unpack(path);
            // Only files over five seconds are tested for looping; the same border sets the window
            // for the loudest stretch.
            bool isLong = tape.Length > 5 * Tape.RATE, stumbles = isLong && !Wave.PlaysTwiceAlike(File.ReadAllBytes(path));
            (double lean, double alike) = Meter.Sides(tape);
            double loudest = Loudness.Peak(tape, isLong ? 30 : 1);
            Console.WriteLine($"{Path.GetFileNameWithoutExtension(path),-28} {(double)tape.Length / Tape.RATE,7:0.0} {Loudness.Of(tape),6:0.0} {loudest,8:0.0}"
                + $" {Meter.TruePeak(tape),7:0.0} {lean,6:0.0} {alike,6:0.00} {Meter.Seam(tape),6:0.0}{(stumbles ? "  stumbles when it loops" : "")}");
        }
    }

    static Tape Unpack(string path)
    {
        using VorbisReader reader = new(path);
        Tape tape = new((int)reader.TotalSamples, loops: true);
        float[] block = new float[8192];
        // Samples come as left and right in turn, so i moves by two for each step of at. The bound
        // on at stops a reader that delivers more than it announced.
        for (int at = 0, read; (read = reader.ReadSamples(block, 0, block.Length)) > 0;)
            for (int i = 0; i < read && at < tape.Length; i += 2, at++)
                (tape.Left[at], tape.Right[at]) = (block[i], block[i + 1]);
        return tape;
    }
}
