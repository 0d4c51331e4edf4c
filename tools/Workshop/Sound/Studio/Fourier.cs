/*
 * Transforms sound to frequencies and back, and uses this to convolve a tape with a body far
 * faster than sample by sample. Convolve cuts the tape into blocks, multiplies each one's spectrum
 * by that of the body, and adds the overlapping results.
 */
using System.Numerics;

namespace Quillmere.Workshop.Sound;

static class Fourier
{
    /// <summary>Fast Fourier transform in place; the length is a power of two.</summary>
    public static void Transform(Complex[] data, bool back = false)
    {
        int count = data.Length;
        // Puts the values into bit-reversed order, which the passes below need to work in place. j
        // counts with its bits mirrored: of 8 values, 1 changes with 4 and 3 with 6. The test i <
        // j keeps a pair from being swapped back.
        for (int i = 1, j = 0; i < count; i++)
        {
            int bit = count >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (data[i], data[j]) = (data[j], data[i]);
        }
        for (int size = 2; size <= count; size <<= 1)
        {
            double angle = (back ? 2 : -2) * Math.PI / size;
            Complex[] turns = new Complex[size / 2];
            for (int k = 0; k < turns.Length; k++)
                turns[k] = Complex.FromPolarCoordinates(1, angle * k);
            for (int from = 0; from < count; from += size)
                for (int k = 0; k < size / 2; k++)
                {
                    Complex even = data[from + k], odd = data[from + k + size / 2] * turns[k];
                    (data[from + k], data[from + k + size / 2]) = (even + odd, even - odd);
                }
        }
        // A transform there and back multiplies everything by the count, so the way back divides
        // by it.
        if (back)
            for (int i = 0; i < count; i++)
                data[i] /= count;
    }

    /// <summary>Lets both channels sound through a body: left rides as the real, right as the imaginary part.</summary>
    public static Tape Convolve(Tape tape, float[] body)
    {
        int size = 4096;
        while (size < body.Length * 4)
            size *= 2;
        Complex[] response = new Complex[size];
        for (int i = 0; i < body.Length; i++)
            response[i] = body[i];
        Transform(response);

        Tape result = new(tape.Length, tape.Loops);
        // A block takes only so many samples that its ringing still fits into the size. With more,
        // the end of the ringing would wrap round onto the block's own beginning.
        int step = size - body.Length;
        for (int from = 0; from < tape.Length; from += step)
        {
            Complex[] block = new Complex[size];
            for (int i = 0; i < Math.Min(step, tape.Length - from); i++)
                block[i] = new(tape.Left[from + i], tape.Right[from + i]);
            Transform(block);
            // The body is purely real, so this product never mixes the real and the imaginary
            // part, and left and right stay apart.
            for (int i = 0; i < size; i++)
                block[i] *= response[i];
            Transform(block, back: true);
            for (int i = 0; i < size; i++)
            {
                int to = from + i;
                if (to >= tape.Length && !tape.Loops)
                    break;
                result.Left[to % tape.Length] += (float)block[i].Real;
                result.Right[to % tape.Length] += (float)block[i].Imaginary;
            }
        }
        return result;
    }
}
