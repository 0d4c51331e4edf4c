/*
 * Turns a Tape into a 16-bit stereo WAV with Write, or into Ogg Vorbis with PackOgg, which also
 * hands back the decoded sound. PackOnce works in a temporary directory: Write makes the WAV,
 * oggenc packs it, oggdec unpacks it over the same WAV, and Read makes a Tape of that. For a loop
 * it measures the decoded seam, bends the source samples and packs again. PackOgg then plays the
 * result twice through NVorbis and shortens the loop until both passes agree.
 */
using System.ComponentModel;
using System.Diagnostics;
using NVorbis;

namespace Quillmere.Workshop.Sound;

/// <summary>Writes sound files. Packing needs oggenc and oggdec (Debian package vorbis-tools).</summary>
static class Wave
{
    /// <summary>
    /// HEAD is the length of the header that Write makes, 12 + 24 + 8 bytes, and Read skips as much
    /// in what oggdec wrote. BLEND is how many samples CloseGap bends at either end.
    /// </summary>
    const int HEAD = 44, BLEND = 96;
    const double MOMENT = 0.005;
    const float HEARD_GAP = 0.0002f;
    /// <summary>
    /// Without a fixed serial oggenc picks one at random, and equal sounds would give different
    /// bytes.
    /// </summary>
    const string SERIAL = "4";

    public static bool CanPack => IsInstalled("oggenc") && IsInstalled("oggdec");

    public static void Write(string path, Tape tape)
    {
        using BinaryWriter file = new(File.Create(path));
        int bytes = tape.Length * 4;
        file.Write("RIFF"u8);
        file.Write(HEAD - 8 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Tape.RATE);
        file.Write(Tape.RATE * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        // The fixed seed repeats the same noise in every call, which the promise of equal bytes
        // depends on.
        Random dither = new(1);
        for (int i = 0; i < tape.Length; i++)
        {
            file.Write(Sample(tape.Left[i], dither));
            file.Write(Sample(tape.Right[i], dither));
        }
    }

    /// <summary>
    /// The difference of two draws is noise of less than one step either way, so that rounding
    /// errors do not follow the sound. The clamp keeps 1.0 plus noise, which can round to 32768,
    /// from wrapping to a negative sample.
    /// </summary>
    static short Sample(float value, Random dither) =>
        (short)Math.Clamp(Math.Round(value * 32767 + dither.NextDouble() - dither.NextDouble()), short.MinValue, short.MaxValue);

    /// <summary>Packs a sound as Ogg Vorbis, the same bytes every time, and returns it also as the game will hear it.</summary>
    public static (byte[] Bytes, Tape Heard) PackOgg(Tape tape, string quality, string title)
    {
        (byte[] Bytes, Tape Heard) packed = PackOnce(tape, quality, title);
        while (tape.Loops && !PlaysTwiceAlike(packed.Bytes))
        {
            tape = tape.CutEarlier(MOMENT);
            packed = PackOnce(tape, quality, title);
        }
        return packed;
    }

    /// <summary>
    /// When the first blocks of a file have different sizes, the game's decoder skips some of them on its way back to the
    /// beginning. Such a loop would stumble; cut a moment earlier it does not.
    /// </summary>
    public static bool PlaysTwiceAlike(byte[] ogg)
    {
        using VorbisReader reader = new(new MemoryStream(ogg), closeOnDispose: true);
        // NVorbis counts the values of both channels, so this compares half a second of stereo.
        // What a shorter clip leaves unfilled is zero in both arrays.
        float[] first = new float[Tape.RATE], again = new float[Tape.RATE];
        reader.ReadSamples(first, 0, first.Length);
        reader.SeekTo(0);
        reader.ReadSamples(again, 0, again.Length);
        return first.AsSpan().SequenceEqual(again);
    }

    /// <summary>Packing bends the very ends of a loop apart, so we look and bend them back.</summary>
    static (byte[] Bytes, Tape Heard) PackOnce(Tape tape, string quality, string title)
    {
        string bench = Directory.CreateTempSubdirectory("quillmere").FullName;
        try
        {
            string ogg = Path.Combine(bench, "clip.ogg"), wave = Path.Combine(bench, "clip.wav");
            Tape heard = Round();
            // After six corrections the last round is returned, whatever gap remains. The
            // corrections add up in the tape itself, so the caller's samples change too.
            for (int round = 0; tape.Loops && round < 6 && Math.Max(Math.Abs(Gap(heard.Left)), Math.Abs(Gap(heard.Right))) > HEARD_GAP; round++)
            {
                CloseGap(tape.Left, heard.Left);
                CloseGap(tape.Right, heard.Right);
                heard = Round();
            }
            return (File.ReadAllBytes(ogg), heard);

            Tape Round()
            {
                Write(wave, tape);
                Run("oggenc", ["-Q", "-q", quality, "--serial", SERIAL, "--discard-comments", "-t", title, "-a", "Quillmere", "-o", ogg, wave]);
                Run("oggdec", ["-Q", "-o", wave, ogg]);
                return Read(wave, tape);
            }
        }
        finally
        {
            Directory.Delete(bench, recursive: true);
        }
    }

    /// <summary>
    /// Length and looping come from the tape that was packed, not from the file; a file with too
    /// few samples makes ToInt16 throw.
    /// </summary>
    static Tape Read(string path, Tape like)
    {
        byte[] bytes = File.ReadAllBytes(path);
        Tape tape = new(like.Length, like.Loops);
        for (int i = 0; i < tape.Length; i++)
        {
            tape.Left[i] = BitConverter.ToInt16(bytes, HEAD + i * 4) / 32768f;
            tape.Right[i] = BitConverter.ToInt16(bytes, HEAD + i * 4 + 2) / 32768f;
        }
        return tape;
    }

    /// <summary>How far the wave jumps where the end meets the beginning.</summary>
    static float Gap(float[] packed) => packed[0] - packed[^1] - (packed[1] - packed[0] + packed[^1] - packed[^2]) / 2;

    /// <summary>
    /// Measures the decoded sound but corrects the source, which needs at least BLEND samples. For
    /// a gap of 0.02 the first sample drops by 0.01 and the last rises by 0.01; 48 samples further
    /// in, the share is a quarter of that, 0.0025.
    /// </summary>
    static void CloseGap(float[] channel, float[] packed)
    {
        float gap = Gap(packed);
        for (int i = 0; i < BLEND; i++)
        {
            float part = gap / 2 * (1 - (float)i / BLEND) * (1 - (float)i / BLEND);
            channel[i] -= part;
            channel[^(i + 1)] += part;
        }
    }

    static bool IsInstalled(string program) => (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
        .Any(folder => File.Exists(Path.Combine(folder, OperatingSystem.IsWindows() ? program + ".exe" : program)));

    static void Run(string program, string[] arguments)
    {
        using Process process = Start(program, arguments);
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new IOException($"{program} failed: {string.Join(' ', arguments)}");
    }

    static Process Start(string program, string[] arguments)
    {
        try
        {
            return Process.Start(program, arguments);
        }
        catch (Win32Exception)
        {
            throw new FileNotFoundException($"Sounds are packed by {program}: install the Debian package vorbis-tools.");
        }
    }
}
