/*
 * Draws the people for the scene under the first stars: the party pointing, gazing and asleep, and
 * the two pirates who come upon them. Pictures pairs each name with its drawing, and the scene
 * shows them by the same constants. The three party pictures go through Party, which keeps
 * everybody on the same spot, so that one can dissolve into the next and only the poses change.
 * All four end in Starlit, which gives them the light of the night and sinks their feet in the
 * grass.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;
using static Quillmere.Workshop.Maps.RainView;

namespace Quillmere.Workshop.Maps;

/// <summary>The four in the grass under the first stars, as large as in a fight, and the two who find them there.</summary>
internal static class StarParty
{
    public const string POINTS = "Star Party Points", GAZES = "Star Party Gazes", SLEEPS = "Star Party Sleeps", PIRATES = "Star Pirates";

    /// <summary>
    /// The middle of each figure, from left to right. Sleeps measures from these too, so its
    /// letters move along with the sleepers.
    /// </summary>
    private const int ALDRIC = 104, DUVO = 162, MIRA = 216, CORIN = 272;

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures => [(POINTS, Points), (GAZES, Gazes), (SLEEPS, Sleeps), (PIRATES, Pirates)];

    private static Canvas Points() => Party(
        Aldric.Poses.Victory with { IsUnarmed = true, Head = 0, OffHand = V(11, -22), Face = "calm", Wind = 0 },
        Duvo.Poses.Victory with { IsUnarmed = true, Head = 18, Hand = V(-18, -52), OffHand = V(6, -22), Face = "calm", Wind = 1 },
        Mira.Poses.Stand with { Wind = 1 },
        Corin.Poses.Stand with { Wind = 1 });

    /// <summary>
    /// The same stances as in Points with the heads tipped further, from 0 to 24 for Aldric and
    /// from 18 to 28 for Duvo. Keep the two alike otherwise, as one dissolves into the other.
    /// </summary>
    private static Canvas Gazes() => Party(
        Aldric.Poses.Victory with { IsUnarmed = true, Head = 24, OffHand = V(11, -22), Face = "calm", Wind = 1 },
        Duvo.Poses.Victory with { IsUnarmed = true, Head = 28, Neck = V(3, -42), Hand = V(-15, -30), OffHand = V(17, -30), Face = "calm", Wind = 4 },
        Mira.Poses.Stand with { Head = 24, OffHand = V(11, -47), Wind = 3 },
        Corin.Poses.Stand with { Head = 24, Wind = 3 });

    private static Canvas Sleeps()
    {
        var party = Party(Aldric.Poses.Asleep, Duvo.Poses.Asleep, Mira.Poses.Asleep, Corin.Poses.Asleep);
        // These are drawn after Party has returned, and so after Starlit, which would dim them
        // with the rest. The small letter comes first and the large one 5 to the right and 10
        // higher. The pair on the left have theirs on the left of the body, the other two on the
        // right.
        var (small, large) = (Stamp.Draw("z=sky5", "zzzz\n..z.\n.z..\nzzzz"), Stamp.Draw("z=sky6", "zzzzzz\n....z.\n...z..\n..z...\n.z....\nzzzzzz"));
        foreach (var head in (ReadOnlySpan<int>)[ALDRIC - 20, DUVO - 20, MIRA + 18, CORIN + 18])
            party.Draw(small, head, FLOOR - 36).Draw(large, head + 5, FLOOR - 46);
        return party;
    }

    private static Canvas Pirates()
    {
        var two = new Canvas(WIDE, HIGH);
        foreach (var (name, x) in (ReadOnlySpan<(string, int)>)[("Rum Mate", 360), ("Bomb Mate", 334)])
        {
            var mate = Menagerie.Of(name).Picture(1, 0, turned: true);
            // Centres the mate on x and stands it 4 below the floor line, where the grass then
            // cuts it off. The second mate overlaps the first.
            two.Draw(mate, x - mate.Width / 2, FLOOR + 4 - mate.Height);
        }
        return Starlit(two);
    }

    private static Canvas Party(Pose aldric, Pose duvo, Pose mira, Pose corin)
    {
        var party = new Canvas(WIDE, HIGH);
        // The order here decides who is in front, not who stands where: Duvo comes last and covers
        // the others. The two on the left look right, towards the other two.
        Reveller.Put(party, Aldric.Draw, aldric, ALDRIC, FLOOR, looksRight: true);
        Reveller.Put(party, Corin.Draw, corin, CORIN, FLOOR);
        Reveller.Put(party, Mira.Draw, mira, MIRA, FLOOR);
        Reveller.Put(party, Duvo.Draw, duvo, DUVO, FLOOR, looksRight: true);
        return Starlit(party);
    }

    /// <summary>Dim, with a pale edge on whatever faces up, and ankle deep in the grass.</summary>
    private static Canvas Starlit(Canvas people)
    {
        // Map changes the canvas it runs on, so the neighbours have to be read from an untouched
        // copy.
        var lit = people.Copy();
        // The grass line varies by column: hashes of 0.5 and 0.5 take 2.25 off FLOOR + 2, so row
        // FLOOR is already hidden there. Two factors multiplied make tall blades rarer than short
        // ones. The pale edge needs nothing 1 and 4 pixels above and something 2 below, which
        // leaves out narrow gaps and thin lines. The rest goes to its shadow colour.
        return people.Map((x, y, ink) => !ink.IsSolid || y > FLOOR + 2 - Noise.Hash(x, 7) * Noise.Hash(x, 9) * 9 ? Ink.None
            : !lit.Has(x, y - 1) && !lit.Has(x, y - 4) && lit.Has(x, y + 2) ? "night4"
            : Light.Shadow[ink]);
    }
}
