/*
 * Collects numbers and text in a growing buffer; the writing methods return the same object, so
 * that a table can be written as one chain.
 */
using System.Text;

namespace Quillmere.Workshop.Lettering;

/// Font files store everything with the high byte first.
public sealed class BigEndian
{
    private readonly MemoryStream _bytes = new();

    public int Length => (int)_bytes.Length;
    public byte[] ToArray() => _bytes.ToArray();

    public BigEndian U8(params ReadOnlySpan<int> values)
    {
        foreach (int value in values)
            _bytes.WriteByte((byte)value);
        return this;
    }

    /// <summary>
    /// Only the low 16 bits are kept, so negatives come out in two's complement: -2 becomes FF FE.
    /// </summary>
    public BigEndian U16(params ReadOnlySpan<int> values)
    {
        foreach (int value in values)
            U8(value >> 8, value);
        return this;
    }

    /// <summary>
    /// Takes long so that unsigned values above int.MaxValue fit.
    /// </summary>
    public BigEndian U32(params ReadOnlySpan<long> values)
    {
        foreach (long value in values)
            U16((int)(value >> 16), (int)value);
        return this;
    }

    public BigEndian Tag(string text) => Bytes(Encoding.ASCII.GetBytes(text));

    public BigEndian Bytes(ReadOnlySpan<byte> bytes)
    {
        _bytes.Write(bytes);
        return this;
    }

    /// <summary>
    /// Counts from the start of this buffer: 5 bytes padded to 4 become 8.
    /// </summary>
    public BigEndian PadTo(int multiple)
    {
        while (Length % multiple != 0)
            U8(0);
        return this;
    }
}
