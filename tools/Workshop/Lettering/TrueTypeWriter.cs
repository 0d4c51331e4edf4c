/*
 * Builds a complete font file in memory from a face's measures and its drawn letters. Write first
 * has CollectShapes turn the letters into scaled outlines in _shapes, then makes the tables from
 * that list, and Assemble joins them behind a directory. A shape's place in the list is its glyph
 * number, on which the tables have to agree, so the list must not change once the first table is
 * made. CollectShapes appends, so a writer is meant for a single call of Write.
 */
using System.Text;

namespace Quillmere.Workshop.Lettering;

/// Writes drawn letters as a TrueType font with plain straight outlines.
public sealed class TrueTypeWriter(Face face, IReadOnlyDictionary<string, Glyph> drawn)
{
    /// Font units in one grid unit. A power of two keeps every edge exact at every whole zoom.
    private const int SCALE = 64;
    private const long CREATED = 3_881_520_000; // seconds since 1904: fixed, so that equal drawings give equal files

    /// <summary>
    /// Contours and Advance are in font units, with Left already added and y upwards. Code is -1
    /// for .notdef, which no character maps to.
    /// </summary>
    private sealed record Shape(int Code, string Name, int Advance, List<List<(int X, int Y)>> Contours)
    {
        /// <summary>
        /// A blank such as the space has no points, and Min would throw on it, so its bounds are 0.
        /// </summary>
        public int XMin => Contours.Count == 0 ? 0 : Contours.SelectMany(c => c).Min(p => p.X);
        public int XMax => Contours.Count == 0 ? 0 : Contours.SelectMany(c => c).Max(p => p.X);
        public int YMin => Contours.Count == 0 ? 0 : Contours.SelectMany(c => c).Min(p => p.Y);
        public int YMax => Contours.Count == 0 ? 0 : Contours.SelectMany(c => c).Max(p => p.Y);
    }

    private readonly List<Shape> _shapes = [];

    public byte[] Write()
    {
        CollectShapes();
        var (glyf, loca) = Outlines();
        var tables = new SortedDictionary<string, byte[]>(StringComparer.Ordinal)
        {
            ["OS/2"] = Os2(),
            ["cmap"] = Cmap(),
            ["gasp"] = Gasp(),
            ["glyf"] = glyf,
            ["head"] = Head(),
            ["hhea"] = Hhea(),
            ["hmtx"] = Hmtx(),
            ["loca"] = loca,
            ["maxp"] = Maxp(),
            ["name"] = Name(),
            ["post"] = Post(),
        };
        return Assemble(tables);
    }

    private void CollectShapes()
    {
        // Glyph 0 has to be the one shown for missing characters. The sheet must hold "notdef", or
        // the lookup throws.
        Add(-1, ".notdef", drawn["notdef"]);
        // Cmap finds its runs, and Os2 its first and last code, by relying on this order. Names
        // with code 0, such as "dotlessi" or "U+0301", are only building parts and stay out of the
        // font.
        foreach (var (name, glyph) in drawn.Where(pair => CodeOf(pair.Key) > 0).OrderBy(pair => CodeOf(pair.Key)))
            Add(CodeOf(name), $"uni{CodeOf(name):X4}", glyph);

        void Add(int code, string name, Glyph glyph)
        {
            var contours = Contours.Trace(glyph)
                .Select(contour => contour.Select(p => ((p.X + glyph.Left) * SCALE, p.Y * SCALE)).ToList()).ToList();
            // A fixed-width face overrules the letter's own advance, but Left still moves the
            // outline.
            int advance = face.Advance > 0 ? face.Advance : glyph.Advance;
            _shapes.Add(new Shape(code, name, advance * SCALE, contours));
        }
    }

    private static int CodeOf(string name) => name switch
    {
        "space" => ' ',
        "nbsp" => 0x00A0,
        { Length: 1 } => name[0],
        _ => 0,
    };

    private (byte[] Glyf, byte[] Loca) Outlines()
    {
        BigEndian glyf = new(), loca = new();
        foreach (var shape in _shapes)
        {
            // Written for blanks too: a glyph's length is the next offset minus its own, so an
            // empty one has two equal offsets. The extra entry after the loop closes the last
            // glyph.
            loca.U32(glyf.Length);
            if (shape.Contours.Count == 0)
                continue;
            glyf.U16(shape.Contours.Count, shape.XMin, shape.YMin, shape.XMax, shape.YMax);
            int last = -1;
            // Holds the index of each contour's last point, counted through the glyph: two
            // contours of 4 points give 3 and 7.
            foreach (var contour in shape.Contours)
                glyf.U16(last += contour.Count);
            glyf.U16(0); // no instructions
            WritePoints(glyf, [.. shape.Contours.SelectMany(c => c)]);
            glyf.PadTo(4);
        }
        loca.U32(glyf.Length);
        return (glyf.ToArray(), loca.ToArray());
    }

    /// <summary>
    /// Points are stored as steps from the one before, the first from (0, 0), and the pen carries
    /// on across contours. A coordinate that doesn't change costs a flag and no bytes: (0, 448) has
    /// flag 17 and only a y step, and (64, 448) after it has flag 33 and only an x step. The flags
    /// come first, then the x steps, then the y steps.
    /// </summary>
    private static void WritePoints(BigEndian glyf, List<(int X, int Y)> points)
    {
        const int ON_CURVE = 1, SAME_X = 16, SAME_Y = 32;
        BigEndian xs = new(), ys = new();
        (int X, int Y) pen = (0, 0);
        foreach (var point in points)
        {
            glyf.U8(ON_CURVE | (point.X == pen.X ? SAME_X : 0) | (point.Y == pen.Y ? SAME_Y : 0));
            if (point.X != pen.X) xs.U16(point.X - pen.X);
            if (point.Y != pen.Y) ys.U16(point.Y - pen.Y);
            pen = point;
        }
        glyf.Bytes(xs.ToArray()).Bytes(ys.ToArray());
    }

    /// <summary>
    /// The third number, at byte 8, is the checksum balance. It must be 0 here, because Assemble
    /// sums the file before it fills it in.
    /// </summary>
    private byte[] Head() => new BigEndian()
        .U32(0x00010000, 0x00010000, 0, 0x5F0F3CF5)
        .U16(0x000B, face.UnitsPerEm * SCALE)
        .U32(0, CREATED, 0, CREATED)
        .U16(_shapes.Min(s => s.XMin), _shapes.Min(s => s.YMin), _shapes.Max(s => s.XMax), _shapes.Max(s => s.YMax))
        .U16(0, 8, 2, 1, 0).ToArray(); // regular, smallest size, left to right, long offsets

    /// <summary>
    /// The last number promises a full advance and bearing pair for every glyph, which is what Hmtx
    /// writes.
    /// </summary>
    private byte[] Hhea() => new BigEndian()
        .U32(0x00010000)
        .U16(face.Ascent * SCALE, -face.Descent * SCALE, 0, _shapes.Max(s => s.Advance))
        .U16(_shapes.Min(s => s.XMin), _shapes.Min(s => s.Advance - s.XMax), _shapes.Max(s => s.XMax))
        .U16(1, 0, 0, 0, 0, 0, 0, 0, _shapes.Count).ToArray();

    private byte[] Hmtx()
    {
        var table = new BigEndian();
        foreach (var shape in _shapes)
            table.U16(shape.Advance, shape.XMin);
        return table.ToArray();
    }

    private byte[] Maxp() => new BigEndian()
        .U32(0x00010000)
        .U16(_shapes.Count, _shapes.Max(s => s.Contours.Sum(c => c.Count)), _shapes.Max(s => s.Contours.Count))
        .U16(0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0).ToArray();

    /// Format 4: runs of neighbouring codes, each with the distance from code to glyph.
    private byte[] Cmap()
    {
        var runs = new List<(int First, int Last, int Delta)>();
        for (int glyph = 1; glyph < _shapes.Count; glyph++)
        {
            int code = _shapes[glyph].Code;
            // Codes and glyph numbers both rise by one here, so one delta serves the whole run. If
            // 'A' (65) is glyph 34, the delta is -31, and 'B' finds glyph 35.
            if (runs.Count > 0 && runs[^1].Last == code - 1)
                runs[^1] = runs[^1] with { Last = code };
            else
                runs.Add((code, code, glyph - code));
        }
        // The format demands a last run that ends at 0xFFFF. Its delta wraps round in 16 bits to
        // glyph 0.
        runs.Add((0xFFFF, 0xFFFF, 1));

        int power = (int)Math.Log2(runs.Count);
        // Figures for a binary search: 5 runs give power 2, range 8 and a rest of 2.
        int range = 2 << power;
        // The length is 14 bytes of header, 2 of padding between the last and first codes, and
        // four 2-byte entries per run.
        var map = new BigEndian().U16(4, 16 + runs.Count * 8, 0, runs.Count * 2, range, power, runs.Count * 2 - range);
        foreach (var run in runs) map.U16(run.Last);
        map.U16(0);
        foreach (var run in runs) map.U16(run.First);
        foreach (var run in runs) map.U16(run.Delta);
        foreach (var _ in runs) map.U16(0);

        return new BigEndian()
            .U16(0, 2)
            .U16(0, 3).U32(20) // Unicode
            .U16(3, 1).U32(20) // the same map for Windows
            .Bytes(map.ToArray()).ToArray();
    }

    private byte[] Os2()
    {
        const int FIXED_WIDTH = 9;
        // Otherwise Windows begins a line at the highest letter, and everything stands lower there than elsewhere.
        const int REGULAR = 0x0040, USES_OWN_LINE = 0x0080;
        // Needs at least one shape with a positive advance, as Average throws on none.
        int average = (int)_shapes.Where(s => s.Advance > 0).Average(s => s.Advance);
        return new BigEndian()
            .U16(4, average, face.Weight, 5, 0)
            .U16(8 * SCALE, 8 * SCALE, 0, 2 * SCALE, 8 * SCALE, 8 * SCALE, 0, 5 * SCALE) // sub- and superscripts
            .U16(SCALE, face.XHeight * SCALE / 2, 0)
            .U8(2, 0, 5, face.Advance > 0 ? FIXED_WIDTH : 3, 0, 0, 0, 0, 0, 0)
            .U32(0x00000007, 0, 0, 0).Tag("QLMR")
            .U16(REGULAR | USES_OWN_LINE, _shapes[1].Code, _shapes[^1].Code)
            .U16(face.Ascent * SCALE, -face.Descent * SCALE, 0, _shapes.Max(s => s.YMax), -_shapes.Min(s => s.YMin))
            .U32(0x00000003, 0)
            .U16(face.XHeight * SCALE, face.CapHeight * SCALE, 0, ' ', 1).ToArray();
    }

    private byte[] Name()
    {
        string compact = face.Family.Replace(" ", "");
        (int Id, string Text)[] entries =
        [
            (0, "Drawn for Quillmere"), (1, face.Family), (2, "Regular"), (3, compact + " 1.0"),
            (4, face.Family), (5, "Version 1.0"), (6, compact + "-Regular"),
        ];
        BigEndian records = new(), texts = new();
        foreach (var (id, text) in entries)
        {
            byte[] bytes = Encoding.BigEndianUnicode.GetBytes(text);
            // The length is in bytes, not characters, and the offset is where this text will
            // start, so it is read before the text is added.
            records.U16(3, 1, 0x0409, id, bytes.Length, texts.Length);
            texts.Bytes(bytes);
        }
        return new BigEndian().U16(0, entries.Length, 6 + records.Length).Bytes(records.ToArray()).Bytes(texts.ToArray()).ToArray();
    }

    private byte[] Post()
    {
        const int STANDARD_NAMES = 258;
        var table = new BigEndian().U32(0x00020000, 0).U16(-SCALE, SCALE).U32(face.Advance > 0 ? 1 : 0, 0, 0, 0, 0).U16(_shapes.Count).U16(0);
        // Indexes from 258 on point into the names stored below, so these must follow in glyph
        // order. Glyph 0 uses the standard name at index 0.
        for (int glyph = 1; glyph < _shapes.Count; glyph++)
            table.U16(STANDARD_NAMES + glyph - 1);
        foreach (var shape in _shapes.Skip(1))
            table.U8(shape.Name.Length).Tag(shape.Name);
        return table.ToArray();
    }

    /// Never bend the outlines to a grid: they stand on one already.
    private static byte[] Gasp() => new BigEndian().U16(1, 1, 0xFFFF, 0x000A).ToArray();

    /// <summary>
    /// The directory must be sorted by tag in byte order, hence the ordinal comparer that puts
    /// "OS/2" before "cmap". With 11 tables the first one starts at 12 + 11 * 16 = 188.
    /// </summary>
    private static byte[] Assemble(SortedDictionary<string, byte[]> tables)
    {
        int power = (int)Math.Log2(tables.Count);
        int range = 16 << power;
        var directory = new BigEndian().U32(0x00010000).U16(tables.Count, range, power, tables.Count * 16 - range);
        var body = new BigEndian();
        int start = 12 + tables.Count * 16;
        int headAt = 0;
        foreach (var (tag, bytes) in tables)
        {
            if (tag == "head")
                headAt = start + body.Length;
            // Records the true length; the padding after it only aligns the next table.
            directory.Tag(tag).U32(CheckSum(bytes), start + body.Length, bytes.Length);
            body.Bytes(bytes).PadTo(4);
        }
        byte[] font = directory.Bytes(body.ToArray()).ToArray();
        // Makes the sum of the whole file come to 0xB1B0AFBA. A negative difference is fine, since
        // U32 keeps the low 32 bits.
        byte[] balance = new BigEndian().U32(0xB1B0AFBA - CheckSum(font)).ToArray();
        balance.CopyTo(font, headAt + 8);
        return font;
    }

    /// <summary>
    /// Adds up big-endian 32-bit words and lets the sum wrap. Missing bytes at the end count as
    /// zeros, so padding doesn't change the result.
    /// </summary>
    private static long CheckSum(byte[] bytes)
    {
        uint sum = 0;
        for (int i = 0; i < bytes.Length; i++)
            sum += (uint)bytes[i] << (24 - 8 * (i % 4));
        return sum;
    }
}
