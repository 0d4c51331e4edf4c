/*
 * Turns the words of a command line into one job at the desk and returns an exit code. Pieces and
 * effects share one path: a Tape is made, Measure packs it as Ogg, writes it to "out" and prints
 * its figures, and the tape that comes back is drawn into a Spectrogram. Reading, hearing and
 * tuning are handed on to Proof, Review and Tuning.
 */
using System.Diagnostics;

namespace Quillmere.Workshop.Sound;

/// <summary>The composer's desk: tries out one piece or one effect and measures it, for ears that are not here.</summary>
static class Desk
{
    const string USAGE = """
        desk play TITLE...   plays scores into the folder "out", measures them and draws their spectrum
        desk effect NAME...  the same for effects; without a name, all of them
        desk read TITLE      shows what sounds together on each beat; "rubs TITLE" only where it rubs
        desk hear            measures all finished clips in assets/, one line each
        desk tune [PLAYER]   pitch and loudness of the instruments from low to high
        """;

    /// <summary>
    /// Returns 0 when a pattern matched and 1 after the usage text. The patterns also check the
    /// number of words: "read" with two titles falls through to the usage, while "play" without a
    /// title matches, does nothing and returns 0.
    /// </summary>
    public static int Work(string[] wishes)
    {
        switch (wishes)
        {
            case ["play", .. string[] titles]:
                foreach (string title in titles)
                    Play(title);
                return 0;
            case ["effect", .. string[] names]:
                Spectrogram pictures = new(190);
                // Without names the keys of Effects.All are taken. A name that is not among them
                // throws at the lookup, after the clips before it have been written but before the
                // common picture is saved.
                foreach (string name in names.Length > 0 ? names : [.. Effects.All.Keys])
                    pictures.Add(name, Measure(name, Effects.All[name](), "4"));
                // Save comes after the loop because all effects share one picture, and by then
                // Measure has created the folder it goes into.
                pictures.Save("out/effects.png", 8);
                return 0;
            case ["read" or "rubs", string title]:
                Proof.Print(new(Score.Open(title)), wishes[0] == "rubs");
                return 0;
            case ["hear"]:
                Review.Print("Music");
                Review.Print("Sound");
                return 0;
            case ["tune", .. string[] players]:
                // Takes the first word as the filter and ignores further ones. Tuning.Print looks
                // for it anywhere in the name, with upper and lower case kept apart.
                Tuning.Print(players.FirstOrDefault(""));
                return 0;
            default:
                Console.WriteLine(USAGE);
                return 1;
        }
    }

    /// <summary>
    /// The order matters: Balance needs the piece and its performance, Play is given balance.Listen
    /// while it makes the tape, and balance.Print comes after that. The time printed at the end
    /// covers everything from opening the score to saving the picture.
    /// </summary>
    static void Play(string title)
    {
        Stopwatch watch = Stopwatch.StartNew();
        Arrangement piece = new(Score.Open(title));
        Performance performance = new(piece);
        Balance balance = new(piece, performance);
        Spectrogram picture = new(1400);
        picture.Add(title, Measure(title, performance.Play(balance.Listen), "3"));
        picture.Save($"out/{title}.png", 1);
        balance.Print();
        Console.WriteLine($"  made in {watch.Elapsed.TotalSeconds:0} s");
    }

    /// <summary>
    /// Returns the tape that PackOgg hands back, not the one put in, so that the meter and the
    /// spectrum describe the same sound. An older clip of the same name is overwritten. The size is
    /// rounded down: 5000 bytes print as 4 KB.
    /// </summary>
    static Tape Measure(string name, Tape tape, string quality)
    {
        (byte[] bytes, Tape heard) = Wave.PackOgg(tape, quality, name);
        Directory.CreateDirectory("out");
        File.WriteAllBytes($"out/{name}.ogg", bytes);
        Meter.Print(name, heard);
        Console.WriteLine($"  {bytes.Length / 1024} KB");
        return heard;
    }
}
