/*
 * Puts scenery on a Stage through extension methods that return the stage, so that calls can be
 * chained. Each set passes its place and a drawing callback to Sketched, which turns the callback
 * into something Stage.Put accepts. Inside a callback, points are measured from the set's foot and
 * heights are negative; At shifts that origin for the pieces that hang on it. Sets that stand on
 * the ground call Shade first, with stage coordinates.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Wardrobe;

namespace Quillmere.Workshop.Maps;

/// <summary>Scenery that one fight is built round.</summary>
internal static class BossSets
{
    /// <summary>Arger stands on it, 52 above the floor. Its drawers will not shut for unpaid wages.</summary>
    public static Stage Desk(this Stage stage, int x, int y) => stage.Shade(x + 8, y, 40, 8).Sketched(x, y, s =>
    {
        s.Part(Boots, "-30,0! -27,-38! 27,-38! 30,0!", round: 0.35f).Part(Boots, "-33,1! -32,-5! 32,-5! 33,1!", lift: 0.15f, round: 0.4f);
        // Drawers are 22 by 10 and span -24 to -2 and 2 to 24, which leaves 4 between the columns
        // and 3 between the rows. The linen comes first, so that the wood front overlaps its lower
        // edge.
        foreach (int left in new[] { -24, 2 })
            foreach (int top in new[] { -32, -19 })
                s.At(left, top).Flat(Linen, "3,1! 4,-3! 12,-2! 15,-4! 19,1!").Flat(Wood, "0,0! 22,0! 22,10! 0,10!", -0.2f).Ball(Gold, 11, 5, 2, 2);
        // The loop measured from drawer corners, so the origin goes back to the foot here. The
        // slab reaches down to -36, 2 below the top of the body at -38, and leaves no gap.
        s.At(0, 0).Part(Wood, "-35,-36! -33,-43! 33,-43! 35,-36!", round: 0.4f, casts: 2);
        foreach (var (tone, left, top) in new[] { (Teal, -19, -48), (Wine, -16, -54) })
            s.At(left, top).Part(tone, "0,0! 35,0! 35,7! 0,7!", lift: 0.1f, round: 0.5f).Patch(Linen, "4,2! 35,2! 35,5! 4,5!");
        s.At(0, 0).Locks(White, "-27,-46 -30,-56 -35,-64 2.6", Edge.Hard).Ball(Soot, -27, -45, 4, 3.4f)
            .Ball(Gold, 25, -44, 5, 2).Ball(Gold, 24, -47, 5, 2).Ball(Gold, 25, -50, 5, 2);
    });

    /// <summary>Nash leans on it from behind, so it also shows his coat between its slats. The loaves of a hundred years lie beside it.</summary>
    public static Stage GardenGate(this Stage stage, int x, int y) => stage.Shade(x + 4, y, 62, 6).Sketched(x, y, s =>
    {
        // Each length of wall is 48 wide. The centres give -166 to -22 without a break and 22 to
        // 70, and the opening between is for the gate.
        foreach (int middle in new[] { -142, -94, -46, 46 })
            s.At(middle, 0).Part(Grey, "-24,0! -24,-22! 24,-22! 24,0!", "-24,-8 24,-8 1 -1; -24,-15 24,-15 1 -1; -8,0 -8,-8 1 -1; 10,0 10,-8 1 -1; "
                    + "0,-8 0,-15 1 -1; -14,-15 -14,-22 1 -1; 12,-15 12,-22 1 -1", -0.25f, 0.3f)
                .Puffs(Teal, "-18,-24 5; -9,-25 6; 2,-24 5; 12,-26 6; 20,-23 5");
        s.At(0, 0).Flat(Soot, "-17,-27! 17,-27! 17,-3! -17,-3!", -0.3f);
        // Slats are 5 wide at steps of 6, so 1 of the dark panel shows between them.
        for (int slat = -17; slat < 17; slat += 6)
            s.Flat(Green, $"{slat},-2! {slat},-27! {slat + 5},-27! {slat + 5},-2!", -0.2f);
        s.Limb(Green, "-16,-7 1.6; 16,-23 1.6").Limb(Green, "-17,-6 1.8; 17,-6 1.8").Limb(Green, "-17,-26 2; 17,-26 2", 0.1f)
            .Rows("g=gold5 k=night0", "ggggggg/gkkkkkg/ggggggg", -4, -19);
        // Each post spans 10 around 22, which covers both the end of the wall at 22 and the edge
        // of the gate at 17.
        foreach (int side in new[] { -1, 1 })
            s.At(side * 22, 0).Part(Grey, "-5,1! -5,-33! 5,-33! 5,1!", "-5,-11 5,-11 1 -1; -5,-22 5,-22 1 -1", round: 0.5f).Ball(Grey, 0, -37, 4.4f, 4.4f);
        // Closes the right wall, which ends at 46 + 24 = 70.
        s.At(70, 0).Part(Grey, "-5,1! -5,-29! 5,-29! 5,1!", "-5,-10 5,-10 1 -1; -5,-20 5,-20 1 -1", round: 0.5f);
        foreach (var (left, top) in new[] { (-52, 2), (-37, 3), (-58, 7), (-44, -3), (-43, 8), (36, 4) })
            s.At(left, top).Ball(Crust, 0, 0, 7.6f, 3.8f, -0.2f).Seam(Crust, 4, "-4,0 -2,-2; 0,0 2,-2");
    });

    /// <summary>A cook's sign: a steaming tureen over knife and fork, and five places for stars that nobody has given.</summary>
    public static Stage Tureen(this Stage stage, int x, int y) => stage.Sketched(x, y, s => s
        .Ball(Gold, 0, 0, 27, 21, -0.2f).Patch(Teal, "0,-18 17,-13 24,0 17,13 0,18 -17,13 -24,0", -0.3f)
        .Metal(White, "-13,-3! 13,-3! 10,5 4,8! -4,8! -10,5").Metal(White, "-12,-4! -6,-9 6,-9 12,-4!").Ball(Gold, 0, -10, 2, 2)
        .Thread(Steel, 4, "-18,-7 -18,8; -20,-7 -20,-3 -16,-3 -16,-7; 18,-7 18,8; 19,-6 19,0").Strew("g=gold2", ".g./ggg/.g.", "-12,10 -7,12 -2,13 3,12 8,10"));

    /// <summary>What the sea left on Norwick's plain.</summary>
    public static Stage Anchor(this Stage stage, int x, int y) => stage.Shade(x + 6, y, 20, 4).Sketched(x, y, s => s.At(0, 0, 18)
        .Limb(Copper, "0,-2 2.6; 0,-40 2", -0.3f).Limb(Boots, "-11,-35 2; 11,-35 2").Curl(Iron, "0,-41 1.2; -4,-45 1.2; 0,-49 1.2; 4,-45 1.2; 0,-41 1.2")
        .Part(Copper, "-18,-18! -12,-13! -13,-11 -7,-6 0,-4 9,-6 16,-8! 10,-1 0,1 -9,-2 -16,-9 -19,-9!", lift: -0.3f));

    public static Stage Buoy(this Stage stage, int x, int y) => stage.Shade(x + 4, y, 14, 4).Sketched(x, y, s => s.At(0, 0, -14)
        .Limb(Iron, "0,-22 1; 0,-32 1").Ball(Fire, 0, -33, 2.6f, 3).Part(Wine, "-11,-3 -9,-12 -3,-24! 3,-24! 9,-12 11,-3 0,1")
        .Patch(Linen, "-9,-11! -6,-17! 6,-17! 9,-11! 0,-10", -0.3f));

    /// <summary>
    /// Put gets the fixed place "0,0"; the real one goes into the Sketch.
    /// </summary>
    private static Stage Sketched(this Stage stage, int x, int y, Action<Sketch> draw) =>
        stage.Put(model => draw(new Sketch(model, new(x, y), 0).At(0, 0)), "0,0", 0);
}
