/*
 * Paints the party on the terrace in three states, waiting, wet and sheltering, each as one
 * picture of the full view. Party chooses the poses, sets everybody on RainView.FLOOR, and then
 * hands the canvas to Shadowed for dry ground or to Soaked for wet. The places along the floor are
 * shared constants, so shadows and the dry spot under the umbrella follow the figures.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;
using static Quillmere.Workshop.Maps.RainView;

namespace Quillmere.Workshop.Maps;

/// <summary>The five who stand on the terrace for the first rain, as large as in a fight.</summary>
internal static class RainParty
{
    public const string WAITS = "Rain Party Waits", IS_WET = "Rain Party Wet", SHELTERS = "Rain Party Shelters";
    public const int JAR = 190, DUVO = 224, ALDRIC = 276, CORIN = 322;

    /// <summary>
    /// A fighter's cell is 128 high with the soles at row 120. Things painted in such a cell
    /// therefore end 8 rows below the floor.
    /// </summary>
    private const int MIRA = 112, MARANDA = 148, CELL = 128, SOLES = 120;

    public static IEnumerable<(string Name, Func<Canvas> Draw)> Pictures =>
    [
        (WAITS, () => Party(isWet: false, shelters: false)),
        (IS_WET, () => Party(isWet: true, shelters: false)),
        (SHELTERS, () => Party(isWet: true, shelters: true)),
    ];

    private static Canvas Party(bool isWet, bool shelters)
    {
        var party = new Canvas(WIDE, HIGH);
        // Each with expression makes a changed copy, so the poses used in fights stay as they are.
        var mira = Mira.Poses.Stand with { Head = 12, OffHand = V(6, -18), Wind = 1, Face = isWet ? "shut" : "calm" };
        var duvo = Duvo.Poses.Victory with { IsUnarmed = true, Head = 14, Hand = V(-18, -32), OffHand = V(6, -22), Face = "calm", Wind = 1 };
        var aldric = Aldric.Poses.Victory with { IsUnarmed = true, Head = 12, OffHand = V(11, -22), Face = "calm", Wind = 0 };
        var corin = Corin.Poses.Stand with { Head = 12, Wind = 1 };
        // Wet poses are laid over the dry ones, and sheltering over both: Mira keeps her shut eyes
        // from the first step and gets a new arm and stance from the last.
        if (isWet)
        {
            duvo = duvo with { Head = 20, Neck = V(2, -42), Hand = V(-17, -50), OffHand = V(21, -49), OffElbow = 1, Foot = V(11, -7), Face = "glad", Wind = 4 };
            aldric = aldric with { Head = 18, Face = "glad" };
            corin = corin with { Face = "shut", Wind = 3 };
        }
        if (shelters)
            mira = mira with { IsUnarmed = true, Head = 4, Neck = V(-3, -34), Hand = V(-17, -40), Foot = V(7, -2) };

        // From here on the order is from back to front: the umbrella goes behind Mira, who
        // overlaps Maranda, and Duvo comes last.
        Stands(Menagerie.Of("Maranda").Picture(0.82f, 0), MARANDA, 3);
        if (shelters)
            Stands(Umbrella(), MIRA);
        Reveller.Put(party, Mira.Draw, mira, MIRA, FLOOR, looksRight: true);
        Stands(new Canvas(18, 22).Draw(Jars.Empty(16, 20), 1, 1).Outline(), JAR, 1);
        Reveller.Put(party, Corin.Draw, corin, CORIN, FLOOR);
        Reveller.Put(party, Aldric.Draw, aldric, ALDRIC, FLOOR);
        Reveller.Put(party, Duvo.Draw, duvo, DUVO, FLOOR);
        return isWet ? Soaked(party, shelters) : Shadowed(party);

        // Centres a thing on x and puts its bottom edge the given number of rows below the floor.
        void Stands(Canvas one, int x, int below = CELL - SOLES) => party.Draw(one, x - one.Width / 2, FLOOR + below - one.Height);
    }

    /// <summary>Held out as far as an arm goes.</summary>
    private static Canvas Umbrella()
    {
        var model = new Model(CELL, CELL, mirrored: true);
        // Mira is painted without it here, so this grip and her Hand in the sheltering pose are
        // set apart from each other and must be moved together.
        Mira.Umbrella(model, new(V(CELL / 2 - 21, SOLES - 48), -20, 1.5f), open: true);
        return model.Finish();
    }

    private static Canvas Shadowed(Canvas party)
    {
        foreach (var x in (ReadOnlySpan<int>)[MIRA, MARANDA, JAR, DUVO, ALDRIC, CORIN])
            party.ShadeOval(x, FLOOR, x == JAR ? 10 : 16, 3);
        return party;
    }

    /// <summary>The rain bounces off whatever faces up, and everybody stands on their own reflection.</summary>
    private static Canvas Soaked(Canvas party, bool shelters)
    {
        // Map writes into the canvas it reads. Without this copy, splashes already painted would
        // count as bodies and be splashed on or mirrored in turn.
        var dry = party.Copy();
        return party.Map((x, y, ink) =>
        {
            // Whatever is painted stays, feet below the floor line included.
            if (!ink.IsNone)
                return ink;
            // The reflection is one shade darker and loses 14 of its alpha every 8 rows: 20 rows
            // down it is 210 - 28 = 182.
            if (y > FLOOR)
                return Mirrored(dry, FLOOR + 1, x, y).Step(-1).WithAlpha(210 - (y - FLOOR) / 8 * 14);
            // No splashes within 22 columns of Maranda below the umbrella, nor in the last 16 rows
            // above the floor.
            var isOpen = !(shelters && Math.Abs(x - MARANDA) < 22 && y > FLOOR - 68) && y < FLOOR - 16;
            // The first case wets upper edges, the pixel right above a body; the second throws odd
            // drops three or four rows above one.
            return !isOpen ? ink
                : dry.Has(x, y + 1) && dry.Has(x - 1, y + 2) && Noise.At(x / 3.0, y / 3.0, 1) > 0.35 ? "sky5"
                : dry.Has(x, y + 4) && !dry.Has(x, y + 2) && Noise.Hash(x, y, 2) < 0.14 ? "sky6"
                : ink;
        });
    }
}
