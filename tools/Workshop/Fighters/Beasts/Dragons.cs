/*
 * Draws the dragons, awake and asleep, by chaining shapes onto a Model. The File, the Stamp and
 * the Seal share one body: Drake and DrakeAsleep take two tones and a function that draws the
 * wing, and the waking methods then add what sets each beast apart. The other beasts have chains
 * of their own, but their two poses share a head, which is written in fixed coordinates and put in
 * place by the Turn that the caller makes just before. Sway and Breath move the waking poses by
 * the step, and the sleeping ones stay fixed.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Fighters.Anatomy;
using static Quillmere.Workshop.Fighters.Coats;
using static Quillmere.Workshop.Fighters.Gaze;

namespace Quillmere.Workshop.Fighters;

/// <summary>The great worms, winged and not. Each of them sits on something.</summary>
internal static class Dragons
{
    /// <summary>
    /// The tones and the wing of a drake are given twice, once in the Asleep entry here and once in
    /// its waking method: The File passes Blue, Ice and Folders in both. Change the two together,
    /// or the beast changes its coat when it falls asleep. The first two Face numbers lie near the
    /// waking eye, such as (85, 32) for a drake's eye at (85, 29). Inside this class the bare name
    /// File means the drawing method, not the file class of System.IO.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Wyvern", 106, 108, Wyvern) { Face = (86, 27, 36), Shadow = 0.75f, Beat = 220, Asleep = WyvernAsleep },
        new("The File", 106, 104, File) { Face = (85, 32, 38), Shadow = 0.85f, Beat = 220, Asleep = it => DrakeAsleep(it, Blue, Ice, Folders) },
        new("The Stamp", 106, 104, Stamp) { Face = (85, 32, 38), Shadow = 0.85f, Beat = 180, Asleep = it => DrakeAsleep(it, Green, Paper, Postage) },
        new("The Seal", 106, 104, Seal) { Face = (85, 32, 38), Shadow = 0.85f, Beat = 200, Asleep = it => DrakeAsleep(it, Red, Brass, Ribbons) },
        new("Wax Wurm", 106, 108, WaxWurm) { Face = (76, 33, 48), Beat = 260, Asleep = WurmAsleep },
        new("Basilisk", 106, 92, Basilisk) { Face = (80, 27, 40), Shadow = 0.95f, Beat = 280, Asleep = BasiliskAsleep },
    ];

    /// <summary>She takes a mailbag for an egg, and will not be told otherwise.</summary>
    private static Model Wyvern(Model wyvern, int step) => wyvern
        .Turn(58, 52, Breath(step) * 5)
        .Part(Orange, "56,54! 54,26 64,4! 70,14! 78,12! 72,30 66,52!", "far wing", 0.5f, -0.35f)
        .Tube(Sea, "56,52 3; 54,26 2.2; 64,4 1.2", "far arm", -0.2f)
        .Still()
        .Tube(Sea, $"36,80 9; 20,92 6; 8,90 3.8; {4 + Sway(step)},79 2.4; {8 + Sway(step) * 2},71 1.4", "tail", -0.05f)
        .At(Sway(step) * 2, 0)
        .Flat(Orange, 3, "3,71 12,61 14,74 9,71", "barb")
        .Still()
        .Tube(Sea, "58,80 7; 66,90 4.4; 62,102 3; 70,104 2.4", "far leg", -0.3f)
        .Sink(Breath(step))
        .Fan(Orange, "62,56 66,42 70,28 78,20", "54,48 58,36 61,22 72,10", 6, 3, 0, 0.2f)
        .Tube(Sea, "42,76 15; 58,67 15; 71,52 8.6; 72,37 6.6; 80,26 6.6", "body")
        .Mark(Paper, "44,90 60,76 70,60 75,48 75,38 82,30 90,40 82,70 60,94", "body")
        .Lines(Paper, 1, "74,40 80,42; 74,46 80,47; 72,53 79,55; 69,60 76,63; 65,66 72,70", "body")
        .Grain(SCALES, "body")
        .Still()
        .Mailbag()
        .Tube(Sea, "44,80 11; 53,91 6; 43,100 3.8; 46,105 3; 56,105 2.6", "leg", 0.1f)
        .Fan(Paper, "57,103 54,106", "64,106 60,108", 2, 1.5f, 0.3f, 0.2f)
        .Turn(52, 60, Breath(step) * -6, Breath(step))
        .Part(Orange, "52,62! 46,34 36,10! 18,12 1,24! 10,28 12,34 4,46! 15,46 20,51 17,63! 28,59 35,62 38,72!", "wing", 0.5f, -0.05f,
            folds: "36,12 10,32 5 -2.4; 37,14 19,52 5 -2.4; 39,18 34,62 5 -2.4")
        .Limb(Sea, "36,10 1.6; 4,46 .7", "finger 1", 0.1f)
        .Limb(Sea, "36,10 1.6; 17,63 .7", "finger 2", 0.1f)
        .Tube(Sea, "36,10 2.2; 18,12 1.6; 1,24 .8", "finger 3", 0.1f)
        .Tube(Sea, "52,62 6; 50,38 3.6; 36,10 2.6", "arm", 0.15f)
        .Spikes(Paper, "36,10 37,4 43,2 1.8")
        .Turn(76, 32, Sway(step) * 2.5f, Breath(step))
        .Spikes(Paper, "84,18 82,8 76,4 2.2", -0.2f)
        .Flat(Maw, 2, "84,28 102,28 99,37 84,35", "mouth")
        .Fan(Paper, "90,36 100,37", "91,33 101,33", 3, 1.2f, 0.4f, 0.1f)
        .Part(Sea, "78,30 88,35 102,37! 98,41 84,40", "jaw")
        .Fan(Paper, "91,29 103,29", "91,33 103,34", 4, 1.2f, 0.4f, 0.1f)
        .WyvernsSkull();

    /// <summary>Round the bag, with her chin on it.</summary>
    private static Model WyvernAsleep(Model wyvern) => wyvern
        .Fan(Orange, "48,76 58,68 64,58 74,54", "42,66 50,58 56,49 68,44", 6, 3, 0, 0.2f)
        .Tube(Sea, "26,92 13; 46,89 16; 61,76 9.6; 68,64 7; 77,60 6.6", "body")
        .Mark(Paper, "44,106 58,88 67,74 74,64 82,68 68,104", "body")
        .Grain(SCALES, "body")
        .Mailbag()
        .Part(Orange, "56,82! 48,58! 26,60 3,82! 12,84 14,95! 24,91 30,99! 38,92 47,96!", "wing", 0.5f, -0.05f,
            folds: "46,60 10,84 5 -2.4; 47,62 23,92 5 -2.4; 48,64 39,92 5 -2.4")
        .Limb(Sea, "48,58 1.6; 14,95 .7", "finger 1", 0.1f)
        .Limb(Sea, "48,58 1.6; 30,99 .7", "finger 2", 0.1f)
        .Tube(Sea, "48,58 2.2; 26,60 1.6; 3,82 .8", "finger 3", 0.1f)
        .Tube(Sea, "54,86 6; 54,72 3.6; 48,58 2.6", "arm", 0.15f)
        .Tube(Sea, "12,94 6; 14,102 5; 36,104 3.8; 58,104 2.4; 68,102 1.4", "tail", 0.1f)
        .Flat(Orange, 3, "65,96 79,101 66,108 68,102", "barb")
        .Turn(76, 32, 14, 34)
        .Spikes(Paper, "84,18 82,8 76,4 2.2", -0.2f)
        .Part(Sea, "78,30 88,29 103,29! 99,34 84,37", "jaw")
        .WyvernsSkull();

    /// <summary>
    /// Both poses end with this, after a Turn about (76, 32) that sways the head when awake and
    /// lowers it by 34 when asleep. Jaw and far horn are added by the callers beforehand, so that
    /// the head lies over them. There is no sleeping version of the eye here: Eye takes the shut
    /// one by itself when the model sleeps. Sign leaves out the two dark dots on the snout when the
    /// figure is small.
    /// </summary>
    private static Model WyvernsSkull(this Model wyvern) => wyvern
        .Part(Sea, "74,25 78,17 87,15 94,20 103,22 106,29! 96,30 86,31 79,35", "head", 1, 0.15f)
        .Spikes(Paper, "79,20 70,18 64,9 3", 0.1f)
        .Sign("k=sky0", "kk", 102, 25)
        .Eye(87, 23, 9, iris: "gold4");

    /// <summary>
    /// Sits at the same spot in both poses and takes no step. The waking chain calls Still first,
    /// so the bag keeps its place while body and neck breathe around it. The pieces are fitted to
    /// each other by coordinates: the letter ends at y 68 and 69, where the mouth of the bag opens
    /// at y 68, and the cord crosses the neck at y 74. Moving the bag means moving them all.
    /// </summary>
    private static Model Mailbag(this Model wyvern) => wyvern
        .Part(Wood, "62,88 68,78 76,74 73,68! 84,68! 82,74 92,80 96,96 90,106 72,107 62,102", "mailbag", 1, 0.1f, folds: "77,75 70,88 2 -2; 81,75 88,86 2 -2")
        .Flat(Paper, 4, "76,63 84,61 86,68 77,69", "letter")
        .Tube(Red, "74,74 1.3; 84,74 1.3", "cord")
        .Flat(Paper, 4, "76,89 89,88 90,97 77,98", "badge")
        .Lines(Red, 3, "77,90! 83,94! 88,89!", "badge");

    /// <summary>Cold as a cabinet: its chest has drawers, and its wings are folders.</summary>
    private static Model File(Model drake, int step) => Drake(drake, step, Blue, Ice, Folders)
        .Flat(Steel, 3, "64,56 77,55 77,64 64,65", "top drawer")
        .Flat(Paper, 4, $"67,65 {80 + step % 2 * 2},63 {81 + step % 2 * 2},69 67,69", "files")
        .Flat(Steel, 4, $"63,68 {83 + step % 2 * 2},67 {83 + step % 2 * 2},77 63,78", "drawer")
        .Lines(Brass, 3, "68,60 73,60; 71,73 77,73; 71,72 77,72")
        .Turn(74, 38, Sway(step) * 2.5f, Breath(step))
        .Fan(Ice, "82,45 95,45", "81,55 95,50", 4, 1.6f, 0.2f, 0.1f)
        .Lines(Brass, 4, "79,28 85,23 91,28 85,34 79,29; 91,28 96,28");

    /// <summary>Perforated at the edges, and the gum is poison.</summary>
    private static Model Stamp(Model drake, int step) => Drake(drake, step, Green, Paper, Postage)
        .Turn(74, 38, Sway(step) * 2.5f, Breath(step))
        .Tube(Purple, $"90,40 1.8; 99,42 2.2; {101 + Sway(step)},50 2.4", "tongue", 0.2f)
        .Balls("leaf1 leaf3 leaf4 leaf5", $"101,{55 + step * 6} 1.7");

    /// <summary>Hot wax and ribbons. What it has sealed stays shut, or gets a shock.</summary>
    private static Model Seal(Model drake, int step) => Drake(drake, step, Red, Brass, Ribbons)
        .Part(Wine, "59,64 63,56 71,55 79,58 82,66 78,75 70,77 62,74", "seal", 0.7f, 0.1f)
        .Ball(Wine, 70.6f, 66, 6.6f, 6.6f)
        .Sign("g=gold5", "...gg ..gg. .gg.. ggggg ..gg. .gg.. gg...", 70.6f, 66)
        .Lines(Brass, 5, step % 2 == 0 ? "70,6! 75,9! 73,3! 81,7!" : "88,14! 92,9! 93,14! 99,8!");

    /// <summary>
    /// One of three wings that Drake and DrakeAsleep can be given. It takes no step, so any
    /// movement comes from the position the caller has set. The order makes the folder: back cover,
    /// then the sheet, then the front cover, which leaves the sheet showing between them. The three
    /// meet near (48, 56), the point about which Drake turns the wing, so the tips travel and the
    /// root hardly moves.
    /// </summary>
    private static Model Folders(Model wing) => wing
        .Flat(Tan, 3, "44,58 2,44 5,28 11,29 12,25 46,48", "folder 1")
        .Flat(Paper, 4, "44,56 8,22 20,10 48,48", "sheet")
        .Lines(Inky, 3, "13,22 20,15; 17,26 23,19; 20,30 26,24; 24,34 29,29", "sheet")
        .Flat(Tan, 4, "45,56 23,10 28,7 27,3 36,1 38,5 42,4 52,50", "folder 2")
        .Lines(Blue, 3, "30,6 35,4", "folder 2");

    /// <summary>
    /// A wing in the shape of a stamp. The perforations go in before the margin, so that the margin
    /// can lie over their inner halves and the rest stands out as a toothed edge. The loop ignores
    /// what Balls returns, which works because the calls add to the wing itself.
    /// </summary>
    private static Model Postage(Model wing)
    {
        // Eight rounds place three balls each, one for each free edge. The first runs along the
        // top from (3, 16) to (38, 3.4), since 3 + 7 * 5 = 38 and 16 - 7 * 1.8 = 3.4. The second
        // goes down the left side to (17, 53.8) and the third down the right side to (52, 41.2).
        // The two upper corners are hit twice, and the lower edge, towards the shoulder, gets
        // none. These numbers follow the corners of the margin below and must change with them.
        for (int i = 0; i <= 7; i++)
            wing.Balls(Paper, $"{3 + i * 5},{16 - i * 1.8f} 1.9; {3 + i * 2},{16 + i * 5.4f} 1.9; {38 + i * 2},{3.4f + i * 5.4f} 1.9");
        // The margin has no edge, so no line parts it from the balls around it, and the print lies
        // inside it to leave a pale border. The three wavy lines name no shape, so they are not
        // tied to the print and start to the left of it, like a postmark. Each is the one before
        // moved by 2 across and 5 down: they begin at (6, 33), (8, 38) and (10, 43).
        return wing
            .Flat(Paper, 4, "3,16 38,3.4 53,44 46,58 17,54", "margin", Edge.None)
            .Flat(Purple, 3, "8,19 36,8.6 48,43 20,50", "print", Edge.Soft)
            .Part(Brass, "31,16! 23,21 22,31 29,38 39,35! 31,32 28,24", "moon", 0.5f, 0.3f, Edge.Soft)
            .Sign("w=gold6", ".w. www .w.", 35, 24)
            .Lines(Inky, 1, "6,33 12,29 18,32 24,28; 8,38 14,34 20,37 26,33; 10,43 16,39 22,42 28,38");
    }

    /// <summary>
    /// Each ribbon has a forked tip, made by one point set inwards: (8, 42) between (2, 48) and (2,
    /// 35) on the first. The roots all lie near the pivot (48, 56) and go under the shoulder that
    /// Drake adds afterwards. The stripes belong to the third ribbon, the last one added, and so
    /// nothing of the wing covers them.
    /// </summary>
    private static Model Ribbons(Model wing) => wing
        .Flat(Purple, 2, "46,58 2,48 8,42 2,35 46,48", "ribbon 1")
        .Flat(Brass, 4, "44,56 3,25 12,23 11,14 48,48", "ribbon 2")
        .Flat(Purple, 3, "44,54 17,7 25,9 29,1 52,50", "ribbon 3")
        .Lines(Brass, 4, "23,12 45,50; 28,8 48,48", "ribbon 3");

    /// <summary>Sits like a clerk behind a counter, one claw raised.</summary>
    private static Model Drake(Model drake, int step, Tone scales, Tone belly, Func<Model, Model> wing)
    {
        // Stands as a statement of its own because the wing function needs the model in the middle
        // of the drawing. Tail, far leg and far arm come before Sink, so they do not sink with the
        // breath. The body does, and Still ends that before the near legs are added, which keeps
        // the claws on the ground. The tail's tip swings twice as far as the point before it: at a
        // Sway of 1, x goes from 4 to 5 and from 10 to 12.
        drake.Tube(scales, $"36,86 9; 18,96 6; 6,92 3.6; {4 + Sway(step)},80 2.2; {10 + Sway(step) * 2},72 .9", "tail", -0.05f)
            .Tube(scales, "68,76 6; 76,88 4; 76,99 3.4; 84,101 2.6", "far leg", -0.3f)
            .Tube(scales, $"72,58 5; 86,66 3.6; 93,{60 + Sway(step)} 3", "far arm", -0.15f)
            .Fan(Paper, "93,58 95,61", $"96,{52 + Sway(step)} 102,{60 + Sway(step)}", 3, 1.3f, 0.2f, 0.2f)
            .Sink(Breath(step))
            .Fan(belly, "28,78 40,62 58,48 64,30", "19,72 33,54 48,40 54,22", 8, 3.2f, -0.1f, 0.2f)
            .Tube(scales, "42,82 17; 60,68 17; 67,48 9.6; 69,36 8; 77,31 7.6", "body")
            .Mark(belly, "52,98 60,76 67,58 71,42 80,38 84,60 76,90", "body")
            .Lines(belly, 1, "70,46 77,47; 68,52 77,53; 58,82 68,85; 56,88 62,91", "body")
            .Grain(SCALES, "body")
            .Still()
            .Tube(scales, "36,85 12; 42,95 7; 34,100 3.6; 47,101 2.8", "haunch", 0.1f)
            .Fan(Paper, "48,99 46,102", "55,102 52,104", 2, 1.5f, 0.3f, 0.2f)
            .Tube(scales, "55,68 7; 54,84 4.8; 60,98 3.8; 67,101 2.8", "leg", 0.12f)
            .Fan(Paper, "68,99 66,102", "75,102 72,104", 2, 1.5f, 0.3f, 0.2f);
        // The Turn in the argument runs before the wing function, so the wing is added already in
        // position, and the shoulder follows under the same turn to cover its root. The head then
        // gets a turn of its own, with mouth, jaw and teeth before the skull. The closing Sink
        // returns to the position of the body, which File and Seal rely on to put drawers and seal
        // on the chest. File and Stamp repeat the head's Turn for glasses and tongue, so a change
        // to its numbers belongs in all three places.
        return wing(drake.Turn(48, 56, Breath(step) * -5, Breath(step)))
            .Tube(scales, "51,61 5.6; 47,53 4; 42,46 1", "shoulder", 0.15f)
            .Turn(74, 38, Sway(step) * 2.5f, Breath(step))
            .Spikes(Paper, "82,22 84,12 78,6 2.6", -0.2f)
            .Flat(Maw, 2, "82,35 102,35 99,43 82,42", "mouth")
            .Part(scales, "74,36 86,41 101,42! 98,47 82,47", "jaw")
            .Fan(Paper, "88,36 101,36", "88,41 101,41", 4, 1.3f, 0.4f, 0.1f)
            .DrakesSkull(scales)
            .Sink(Breath(step));
    }

    /// <summary>Like a cat on a counter.</summary>
    private static Model DrakeAsleep(Model drake, Tone scales, Tone belly, Func<Model, Model> wing) => wing(drake
            .Fan(belly, "16,82 34,74 54,72 70,78", "9,75 30,63 54,61 72,68", 8, 3.2f, -0.1f, 0.2f)
            .Tube(scales, "26,88 14; 48,87 16; 66,87 11; 76,88 8", "body")
            .Grain(SCALES, "body")
            .Tube(scales, "24,91 11; 33,97 6; 42,100 3", "haunch", 0.1f)
            .At(new Bone(new(9, 52), -12, 0.8f)))
        .Still()
        .Tube(scales, "12,92 6; 7,98 5; 18,101 3.4; 38,102 2.4; 50,101 .9", "tail", 0.1f)
        .Tube(scales, "58,88 7; 60,99 4.4; 76,101 3; 86,101 2.8", "leg", 0.12f)
        .Fan(Paper, "87,99 85,102", "94,102 91,104", 2, 1.5f, 0.3f, 0.2f)
        .Turn(74, 38, 4, 55)
        .Spikes(Paper, "82,22 84,12 78,6 2.6", -0.2f)
        .Part(scales, "74,36 86,36 101,36! 98,41 82,43", "jaw")
        .DrakesSkull(scales);

    /// <summary>
    /// Shared by both drake poses, so it takes the scales' tone but no step. The caller sets the
    /// Turn about (74, 38) and adds the jaw first: awake it hangs open to y 42 at the tip, asleep
    /// it closes at 36. The far horn is also the caller's, added earlier so that it lies behind.
    /// </summary>
    private static Model DrakesSkull(this Model drake, Tone scales) => drake
        .Part(scales, "70,31 74,22 84,20 92,25 101,25 105,30 103,37! 86,38 76,42", "head", 1, 0.15f)
        .Spikes(Paper, "76,25 64,22 63,8 3.6; 73,33 66,33 61,28 2.2; 99,27 102,23 101,19 1.8", 0.1f)
        .Eye(85, 29, 9, iris: "gold4");

    /// <summary>Keeps the last sealing wax warm, and burns at both ends.</summary>
    private static Model WaxWurm(Model wurm, int step) => wurm
        .Part(Orange, "2,101 14,94 50,92 88,94 104,101 86,108 22,108", "pool", 0.5f)
        .Tube(Paper, $"18,99 6; 10,86 5; {11 + Sway(step)},74 4", "tail", -0.05f)
        .Mark(Red, "2,68 20,68 18,79 13,77 10,84 5,78", "tail")
        .Fire(Flame, "7,66 11,61 15,66 11,71", $"11,65 14,59 {10 + Sway(step) * 3},53 3.4")
        .Turn(56, 100, Sway(step) * 1.5f)
        .Fan(Purple, "44,78 30,60 34,38 54,24", "30,86 15,64 18,32 44,8", 8, 4.6f, -0.1f, 0.2f)
        .Balls(Paper, "60,91 14; 53,80 14; 43,69 13.6; 38,56 13; 40,43 12.6; 49,34 12.6")
        .Spikes(Orange, "66,80 73,78 76,83 2.4; 56,66 63,63 67,67 2.4; 50,54 57,52 60,57 2.2")
        .Tube(Paper, "36,32 2.8; 32,19 2.6", "candle 1", 0.15f)
        .Tube(Paper, "29,48 2.4; 19,41 2.2", "candle 2", 0.15f)
        .Fire(Flame, $"28,13 {31 - Sway(step) * 2},5! 35,13 32,17")
        .Fire(Flame, $"14,35 {16 + Sway(step) * 2},28! 20,35 18,39")
        .Part(Red, "27,44 33,33 43,29 44,38 40,41 38,52 35,44 31,46 29,56", "run", 0.7f, 0.1f)
        .Fan(Purple, "64,42 58,32 64,22", "56,56 44,42 45,22 56,10", 6, 4.4f, 0, 0.25f)
        .Part(Maw, "70,34! 98,32! 92,42 96,50! 72,48!", "mouth")
        .Fire(Flame, "74,42 80,38 88,42 80,46", $"82,42 92,44 104,{42 + Sway(step)} 2.6", "gullet")
        .Fan(Paper, "80,48 98,52", "82,43 100,44", 4, 1.8f, 0.4f, 0.1f)
        .Part(Paper, "60,38! 70,40 80,47 101,51! 96,57 78,56 64,49", "jaw")
        .Fan(Paper, "80,35 101,32", "81,40 102,41", 5, 1.8f, 0.4f, 0.1f)
        .WurmsSkull(step)
        .Still()
        .Part(Orange, "36,102 42,95 50,98 60,95 68,97 76,95 82,102 60,106", "wave", 0.8f, 0.1f)
        .Flat(Paper, 4, "84,94 97,91 100,100 87,102", "letter")
        .Spots(Red, "92,97 2", "letter");

    /// <summary>In a ring, with a night light on his tail.</summary>
    private static Model WurmAsleep(Model wurm) => wurm
        .Part(Orange, "2,101 14,94 50,92 88,94 104,101 86,108 22,108", "pool", 0.5f)
        .Tube(Paper, "16,92 6; 9,80 5; 10,68 4", "tail", -0.05f)
        .Mark(Red, "2,62 20,62 17,73 12,71 9,78 4,72", "tail")
        .Fire(Flame, "7,61 10,57 13,61 10,65", "10,60 12,55 10,50 2.6")
        .Fan(Purple, "22,80 34,70 52,66 68,70", "14,70 28,56 52,50 74,56", 7, 4.6f, -0.1f, 0.2f)
        .Balls(Paper, "66,78 12; 50,75 12.6; 35,78 12.6; 24,87 12.6; 34,94 12.6; 49,94 12.6")
        .Part(Red, "36,68 44,63 56,63 60,69 54,71 52,79 48,72 43,74 40,80", "run", 0.7f, 0.1f)
        .Turn(66, 38, 6, 55)
        .Fan(Purple, "64,42 58,32 64,22", "56,50 46,40 47,23 57,12", 6, 4.4f, 0, 0.25f)
        .Part(Paper, "60,38! 70,36 80,34 101,32! 97,40 78,45 64,46", "jaw")
        .WurmsSkull(0);

    /// <summary>
    /// The sleeping pose passes 0 for the step, which holds the flame on the horn in one shape,
    /// while awake its tip moves sideways by twice the Sway. That flame stands on the horn's end at
    /// (66, 11), so the two have to be moved together. The red mark starts at y 12, above the top
    /// of the head at 16, and names the head, which must therefore come first. Weary counts when
    /// awake; asleep, Eye uses the shut rows instead.
    /// </summary>
    private static Model WurmsSkull(this Model wurm, int step) => wurm
        .Part(Paper, "56,31 61,20 73,16 84,20 98,22 104,32! 90,35 78,36 69,43! 60,40", "head", 1, 0.1f, folds: "84,22 86,28 1.6 -2; 89,23 91,28 1.6 -2")
        .Mark(Red, "52,12! 90,14! 86,24 82,20 70,20 67,33 64,26 61,38 54,34", "head")
        .Tube(Paper, "68,19 3; 66,11 2.8", "horn", 0.15f)
        .Fire(Flame, $"63,5 {66 + Sway(step) * 2},-1! 69,5 66,9")
        .Sign("k=blood0", "kk", 99, 27)
        .Eye(75, 26, 9, Weary, "gold4");

    /// <summary>A lady at tea, whose eyes are too dry to shut. The cup has turned to stone, like the guests.</summary>
    private static Model Basilisk(Model basilisk, int step) => basilisk
        .Tube(Moss, "34,74 5; 40,83 3.4; 40,89 2.8; 46,89.6 2", "far hind", -0.3f)
        .Tube(Moss, "68,70 5; 77,78 3.4; 77,88 2.8; 85,89 2", "far fore", -0.3f)
        .Fan(Purple, "12,70 26,64 46,58 60,46 66,28", "9,60 21,52 40,45 49,36 54,20", 11, 3.6f, 0.1f, 0.25f)
        .Tube(Moss, $"75,28 8; 69,44 9; 64,62 13; 46,71 14; 26,74 10; 10,72 6; 5,58 4; {11 + Sway(step)},47 2.8; {19 + Sway(step)},49 1.8; 17,54 1", "body")
        .Mark(Paper, "24,82 50,79 64,68 70,52 74,36 86,36 82,70 56,90", "body")
        .Lines(Paper, 1, "71,52 78,54; 69,58 77,61; 66,65 74,69; 61,71 67,76; 54,76 58,82", "body")
        .Spots(Teal, "50,63 3; 40,64 2.4; 58,56 2.4; 30,68 2; 18,69 1.8; 45,70 1.8", "body")
        .Grain(SCALES, "body")
        .Tube(Moss, "27,75 8; 31,83 4.6; 22,88 3; 31,90 2.2", "hind", 0.1f)
        .Tube(Moss, "52,73 6; 50,82 4; 55,89 3; 63,90 2.2", "fore", 0.1f)
        .Fan(Paper, "63,88 61,91", "69,90 66,92", 2, 1.3f, 0.3f, 0.2f)
        .Sink(Breath(step))
        .Tube(Moss, "66,54 4.6; 77,63 3.2; 88,58 2.6", "arm", 0.15f)
        .Spikes(Moss, "87,57 86,53 84,50 1.2")
        .Part(Grey, "89,49! 102,49! 100,56 95,58 91,56", "cup", 1, 0.2f)
        .Part(Grey, "86,58! 105,58! 101,61! 90,61!", "saucer", 0.6f, 0.2f)
        .Turn(72, 38, Sway(step) * 2, Breath(step))
        .BasilisksHead();

    /// <summary>She still can't shut her eyes, but a napkin does as well.</summary>
    private static Model BasiliskAsleep(Model basilisk) => basilisk
        .Fan(Purple, "12,78 26,71 46,66 62,68", "9,68 21,59 42,53 60,56", 9, 3.6f, 0.1f, 0.25f)
        .Tube(Moss, "76,76 8; 62,77 12; 44,78 13; 26,81 10; 10,82 6; 5,72 4; 11,65 2.8; 17,68 1.8; 14,72 1", "body")
        .Spots(Teal, "50,70 3; 40,71 2.4; 58,70 2.4; 30,75 2; 18,78 1.8; 45,77 1.8", "body")
        .Grain(SCALES, "body")
        .Tube(Moss, "26,83 7; 33,88 4; 42,89.6 2.2", "hind", 0.1f)
        .Tube(Moss, "54,80 6; 55,88 3.6; 70,89.6 2.2", "fore", 0.1f)
        .Turn(72, 38, 5, 46)
        .BasilisksHead()
        .Flat(Paper, 4, "73,17 88,16 92,31 83,35 72,32", "napkin")
        .Lines(Red, 3, "73,29! 83,32! 91,28!");

    /// <summary>
    /// The eye is built from the outside in: a pink ball, a smaller pale one, then the pixels of
    /// the eye, and another order would hide the inner parts. At a zoom of 1 those pixels are 9 by
    /// 9 around (81.4, 25.6), from about x 77 to 86 and y 21 to 30. BasiliskAsleep adds its napkin
    /// straight after this call, under the same Turn, and its outline covers that whole square, so
    /// an eye moved here needs the napkin moved too. The crown follows the head in order to sit on
    /// it.
    /// </summary>
    private static Model BasilisksHead(this Model basilisk) => basilisk
        .Fan(Wine, "72,34 68,26 74,20", "62,44 54,30 58,14 68,8", 7, 4, 0.1f)
        .Balls(Down, "62,43 2; 65,46 2; 69,47.6 2; 73,47.6 2; 77,46 2")
        .Part(Moss, "72,33 84,35 99,34! 95,40 80,42", "jaw")
        .Part(Moss, "67,27 71,17 81,14 90,19 100,24 102,32! 90,34 80,35! 72,38", "head", 1, 0.15f)
        .Spikes(Paper, "96,33 97,36 96,39 1.2; 88,34 89,37 88,39 1.1", 0.4f)
        .Sign("k=moss0", "kk", 98, 27)
        .Ball(Pink, 81, 25, 7.4f, 7)
        .Ball(Paper, 81.4f, 24.6f, 5.6f, 5.4f)
        .Eye(81.4f, 25.6f, 9, Wide, "blood3")
        .Lines(Dark, 0, "75,20 72,17; 78,18 76,14")
        .Part(Brass, "73,15! 70,5! 76,9! 80,2! 83,9! 89,6! 87,16! 80,14", "crown", bands: Form.Metal)
        .Balls(Red, "80,11.6 1.5");
}
