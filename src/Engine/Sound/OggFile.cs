using System.Buffers.Binary;

namespace Quillmere.Engine;

/// <summary>Reads how long an Ogg Vorbis file lasts without unpacking it.</summary>
internal static class OggFile
{
    private const int RATE_AT = 40, FIRST_PAGE = 58, LARGEST_PAGE = 65307;
    private const int PLACE_IN_PAGE = 6;

    /// <returns>0 for a file that is missing or damaged: it ends at once.</returns>
    internal static double Seconds(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            byte[] bytes = new byte[LARGEST_PAGE];
            if (file.ReadAtLeast(bytes.AsSpan(0, FIRST_PAGE), FIRST_PAGE, throwOnEndOfStream: false) < FIRST_PAGE)
                return 0;
            int rate = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(RATE_AT));
            file.Position = Math.Max(0, file.Length - bytes.Length);
            var end = bytes.AsSpan(0, file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false));
            int lastPage = end.LastIndexOf("OggS"u8);
            return lastPage < 0 || rate <= 0 ? 0 : BinaryPrimitives.ReadInt64LittleEndian(end[(lastPage + PLACE_IN_PAGE)..]) / (double)rate;
        }
        catch (IOException)
        {
            return 0;
        }
    }
}
