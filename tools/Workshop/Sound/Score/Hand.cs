namespace Quillmere.Workshop.Sound;

/// <summary>
/// The hand that holds a player's chords. It keeps common notes, moves the others as little as it can,
/// doubles no colour note and avoids parallel fifths: inner voices that sing by themselves.
/// </summary>
sealed record Hand(int Low, int High, int Voices, int Bottom = 40)
{
    /// <summary>The chord as (bass, first voice, second voice, ...), the voices from low to high.</summary>
    public int[] Hold(Chord chord, int[]? before)
    {
        int[] keys = [.. Enumerable.Range(Low, High - Low + 1).Where(key => chord.Tones.Contains(Chord.Above(key, chord.Root)))];
        int[] best = [];
        int bass = BassKey(chord, before);
        double least = double.MaxValue;
        foreach (int[] choice in Choices(keys, Math.Min(Voices, keys.Length), 0))
        {
            double cost = Cost(chord, choice, before) + (choice[0] - bass < 3 ? 12 : 0);
            if (cost < least)
                (least, best) = (cost, choice);
        }
        return [bass, .. best];
    }

    int BassKey(Chord chord, int[]? before)
    {
        int key = Bottom + (chord.Bass - Bottom % 12 + 12) % 12;
        // A bass line may step over the octave when that is the shorter way.
        return before != null && key + 12 < Math.Min(Low, Bottom + 17) && Math.Abs(key + 12 - before[0]) < Math.Abs(key - before[0]) ? key + 12 : key;
    }

    static IEnumerable<int[]> Choices(int[] keys, int count, int from)
    {
        if (count == 0)
        {
            yield return [];
            yield break;
        }
        for (int i = from; i <= keys.Length - count; i++)
            foreach (int[] rest in Choices(keys, count - 1, i + 1))
                yield return [keys[i], .. rest];
    }

    double Cost(Chord chord, int[] keys, int[]? before)
    {
        double cost = Math.Abs(keys.Average() - (Low + High) / 2.0) * 0.4;
        foreach (int tone in chord.Tones)
        {
            int times = keys.Count(key => Chord.Above(key, chord.Root) == tone);
            bool colour = chord.Colours.Contains(tone);
            if (tone == 0 && (chord.Tones.Contains(11) || chord.Tones.Contains(1)))
                cost += times * 10;
            cost += times == 0 ? colour ? 9 : tone == 0 && chord.Bass == chord.Root ? 1 : 2 : (times - 1) * (colour ? 6 : 1);
        }
        for (int i = 1; i < keys.Length; i++)
        {
            int gap = keys[i] - keys[i - 1];
            cost += gap == 1 ? 14 : gap == 2 ? 1.5 : gap > 8 ? (gap - 8) * 1.2 : 0;
            if (gap < 4 && keys[i - 1] < 52)
                cost += 4;
        }
        if (before == null || before.Length != keys.Length + 1)
            return cost;
        for (int i = 0; i < keys.Length; i++)
        {
            int move = keys[i] - before[i + 1];
            cost += Math.Abs(move) * 0.9;
            for (int j = 0; j < i && move != 0; j++)
                if ((keys[i] - keys[j]) % 12 is 0 or 7 && keys[i] - keys[j] == before[i + 1] - before[j + 1])
                    cost += 3;
        }
        return cost;
    }
}
