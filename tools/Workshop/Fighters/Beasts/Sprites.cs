/*
 * Draws four sprites and a wax goblin, each by one method that takes a model and a step number and
 * returns the model with its parts. Parts keep to plain grid coordinates, while At, Sink and Turn
 * set the placement for the calls after them, so where such a call stands in a chain decides what
 * moves with it. EarthSprite shows this best: its feet and far fist come before any Sink and stand
 * still, the clod sinks with the breath, and the near shoulder and fist go the opposite way.
 * SunSprite differs in using a loop for its rays before the chain.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The small weathers of the Holy Land, and who lives in the wax below it.</summary>
internal static class Sprites
{
    /// <summary>
    /// WaxGoblin uses this for its puddle, limbs, belly, head and ears, so a single edit recolours
    /// the whole body. The list names gold6 twice, which makes its last two shades the same, and it
    /// keeps six entries like the other spelled-out tones in this class. It stands before All, and
    /// static fields are set in that order.
    /// </summary>
    private static readonly Tone _wax = "gold1 gold3 gold4 gold5 gold6 gold6";

    /// <summary>
    /// Each entry's grid has to hold the widest pose and not only the resting one. Water Sprite
    /// shows why: its flying drops start at 5, 13 and 41, 13, and by step 3 they are at 3.2, 10 and
    /// 42.8, 10, still inside 46 by 50. Sun Sprite and Wax Goblin give no Beat and keep the value a
    /// Creature starts with.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Sun Sprite", 48, 50, SunSprite) { Face = (25, 22, 26), Shadow = 0.4f },
        new("Water Sprite", 46, 50, WaterSprite) { Face = (24, 23, 24), Shadow = 0.5f, Beat = 170 },
        new("Earth Sprite", 50, 50, EarthSprite) { Face = (28, 22, 26), Shadow = 0.9f, Beat = 300 },
        new("Fire Sprite", 46, 50, FireSprite) { Face = (23, 23, 24), Shadow = 0.4f, Beat = 120 },
        new("Wax Goblin", 50, 50, WaxGoblin) { Face = (27, 20, 26), Shadow = 0.75f },
    ];

    /// <summary>A hundred years of overtime, on coffee.</summary>
    private static Model SunSprite(Model sun, int step)
    {
        // Ten rays stand 36 degrees apart and close the circle at 360. Each step turns them by 9,
        // so after four steps every ray stands where its neighbour began and the picture repeats
        // without a jump; ray 1 at step 2 stands at 36 + 18 = 54. A different number of rays needs
        // both figures changed. The spikes are written around 0, 0, and At carries them to the
        // sun's centre, so each At has to replace the one before it. The returned model is
        // ignored, as the calls change sun itself.
        for (int ray = 0; ray < 10; ray++)
            sun.At(23, 22 - Breath(step), ray * 36 + step * 9).Spikes(Orange, "0,-10 4,-16 0,-21 3.6", 0.15f);
        // Sink takes over from the last ray's At, since the ball and face are written in grid
        // coordinates around 23, 22 and not around 0, 0. Its -Breath(step) matches the 22 -
        // Breath(step) in the loop; change one without the other and the rays drift off the disc.
        // The ball comes after the rays and, at 13 across its half, reaches past their feet at 10,
        // so only the outer part up to 21 stands clear.
        return sun.Sink(-Breath(step))
            .Ball("gold2 gold4 gold4 gold5 gold6 gold6", 23, 22, 13, 13)
            .Pair(26, 20, 9, 6, Weary)
            .Lines(Brass, 0, "23,28 26,27 30,28")
            .Tube(Brass, "28,34 1.4; 33,38 1.3; 37,36 1.4", "arm", 0.2f)
            .Part(Down, "37,31! 46,31! 45,38 42,40 38,38", "cup")
            .Lines(Umber, 2, "38,32 45,32", "cup")
            .Lines(Down, 5, $"42,29 {43 + Sway(step)},26 42,23");
    }

    /// <summary>What is left of the rain, living in a teapot.</summary>
    private static Model WaterSprite(Model water, int step) => water
        .Sink(-Breath(step))
        .Spikes(Ice, $"15,30 6,29 {4 + Sway(step)},18 3; 31,30 41,29 {42 - Sway(step)},18 3")
        .Part("water1 water2 water3 water4 water5 water6",
            $"12,26 15,16 21,9 {15 + Sway(step) * 2},2! 28,7 34,17 35,27 30,36 17,36", "drop", 1, 0.1f, bands: Form.Hair)
        .Stroke(Ice, 5, "16,21 17,17 20,14", "drop")
        .Pair(25.6f, 22, 8, 6, iris: "water2")
        .Lines(Blue, 0, "23,29 26,27.6 29,29", "drop")
        .Balls(Ice, $"{5 - step * 0.6f},{13 - step} 1.6; {41 + step * 0.6f},{13 - step} 1.4")
        .Tube(Down, "13,36 1.3; 6,36 1.3; 7,42 1.3; 14,43 1.3", "handle")
        .Tube(Down, "32,42 2.6; 39,39 1.8; 43,34 1.4", "spout")
        .Part(Down, "13,33! 23,34 34,33! 35,40 30,47! 17,47! 12,40", "pot", 1, 0.1f)
        .Stripes(Blue, "10,38 23,43 40,37 1.8", "pot");

    /// <summary>A piece of somebody's garden, with the flower.</summary>
    private static Model EarthSprite(Model earth, int step) => earth
        .Part(Grey, "38,23! 45,22! 50,30! 48,39! 40,39!", "far fist", 0.6f, -0.1f)
        .Part(Grey, "28,40! 36,40! 40,50! 28,50!", "far foot", 0.6f, -0.15f)
        .Part(Grey, "14,40! 23,40! 24,50! 11,50!", "foot", 0.6f)
        .Sink(Breath(step))
        .Part(Wood, "9,22! 15,13! 33,11! 41,18! 41,31! 34,43! 17,43! 10,34!", "clod", 0.7f, folds: "14,33 24,36 38,32 1.4 -1.6")
        .Mark(Umber, "8,34 22,37 42,32 40,46 12,46", "clod")
        .Spots(Steel, "19,39 1.6; 31,39 1.3; 17,26 1.2", "clod")
        .Pair(30, 23, 9, 6, iris: "leaf3")
        .Lines(Wood, 0, "25,31! 28,29! 31,30! 35,29!", "clod")
        .Fan(Green, "13,13 24,9 38,12", "8,23 22,19 42,18", 8, 3, 0.2f, 0.4f)
        .Lines(Green, 4, $"24,10 {24 + Sway(step)},5")
        .Balls(Pink, $"{22 + Sway(step)},4 1.8; {26 + Sway(step)},4 1.8; {24 + Sway(step)},2 1.8")
        .Balls(Brass, $"{24 + Sway(step)},4.4 1.3")
        .Sink(-Breath(step))
        .Part(Grey, "4,24! 11,21! 15,26! 12,31! 5,30!", "shoulder", 0.6f, 0.15f)
        .Part(Grey, "2,33! 11,31! 16,36! 14,44! 4,45! 0,40!", "fist", 0.6f, 0.15f);

    /// <summary>Carries the match that it came from.</summary>
    private static Model FireSprite(Model fire, int step) => fire
        .Sink(-Breath(step))
        .Fire(Flame, "10,24 14,15 23,12 32,16 34,26 29,35 21,38 13,33",
            $"21,18 30,9 {19 + Sway(step) * 3},1 7; 14,21 6,15 {8 - Sway(step) * 2},6 4.4; 29,20 36,14 {33 + Sway(step)},6 3.4; "
            + $"21,33 25,44 {13 - Sway(step) * 2},47 5; 13,29 5,33 {2 + Sway(step)},25 3")
        .Pair(24, 23, 8, 6)
        .Part(Maw, "19,29! 24,30 29,28! 26,33 22,33", "grin")
        .Tube(Tan, "35,44 1.1; 41,18 1.1", "match")
        .Ball(Red, 41.6f, 15.6f, 2.4f, 3.2f)
        .Tube(Orange, "31,30 2; 38,31 2", "arm", 0.2f);

    /// <summary>Seals whatever holds still.</summary>
    private static Model WaxGoblin(Model goblin, int step) => goblin
        .Part(_wax, "5,48 14,45 32,45 38,48 30,50 12,50", "puddle", 0.5f)
        .Tube(_wax, "18,38 3; 14,43 2.2; 15,47 2.4", "far leg", -0.2f)
        .Tube(_wax, "25,38 3; 29,42 2.2; 28,47 2.4", "leg")
        .Sink(Breath(step))
        .Tube(_wax, "17,29 2.2; 10,33 1.8; 9,39 2.2", "far arm", -0.1f)
        .Part(_wax, "14,33 17,25 27,25 30,34 26,41 17,41", "belly")
        .Flat(Purple, 3, "14,36 30,36 27,43 22,41 16,44", "apron")
        .Spikes(_wax, "31,16 37,12 38,6 2.6", -0.1f)
        .Part(_wax, "16,19 19,12 27,10 33,14 35,19 41,23! 34,24 31,29 21,28", "head", 1, 0.15f)
        .Spikes(_wax, "19,20 10,19 3,12 4", 0.15f)
        .Part(Red, "18,15 20,10 21,7! 29,7! 30,10 33,14 29,13 25,14 22,13 20,18", "candle", 1, 0.15f)
        .Fire(Flame, $"22,4 {25 + Sway(step) * 2},-1! 28,4 25,7")
        .Eye(28, 18.6f, 6, iris: "gold4")
        .Part(Maw, "24,23! 33,24! 30,27 26,26", "grin")
        .Turn(33, 35, Sway(step) * 8)
        .Tube(Wood, "33,41 2; 38,34 1.2; 42,29 1.8", "handle")
        .Part(Brass, "38,26! 42,22! 50,28! 47,33!", "seal", bands: Form.Metal)
        .Tube(_wax, "24,31 2.4; 30,36 1.9; 36,37 2.4", "arm", 0.15f);
}
