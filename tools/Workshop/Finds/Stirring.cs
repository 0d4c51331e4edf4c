/*
 * Draws the character sheets of things that move on the spot, and for some a twin sheet ending in
 * "-light" that holds only what glows. Fill is the way in: small helpers draw single cells, States
 * lays them out as a block of four rows by state and one column per step, and PeopleRoom.Sheet
 * gathers the blocks. Both sheets of a pair use the same cell positions, so the light falls
 * exactly on its object. The pictures kept in static fields are shared between blocks, so they are
 * copied before anything is drawn on them.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Finds;

/// <summary>
/// Things that stir: flames, ripples, levers, birds. Eight on a sheet, three steps each; the side they face says what state they
/// are in. Some sheets have a second one with their light, which the dark of a map doesn't cover.
/// </summary>
internal static class Stirring
{
    private const string FLAME = "w=bone6 y=gold6 g=gold5 r=rust4 R=rust3 ";

    /// <summary>
    /// Must stay above the lights below: static fields are set in the order they are written, and
    /// the constructor of Light reads this array. Each flame is 6 rows high, which Light.Flames
    /// counts on.
    /// </summary>
    private static readonly string[] _flames = ["..r..\n..yr.\n.ryg.\n.ywgr\nrywyr\n.ryr.", "...r.\n.ry..\n.yyr.\nrgwy.\nrywyr\n.ryr.", """
        .r...
        .yr..
        .ryr.
        .ywgr
        rywyr
        .ryr.
        """];

    /// <summary>
    /// The numbers after the key are high and sunk, which place the flame. Only the lantern sinks
    /// it, by 3 rows, so that it reaches down into the body.
    /// </summary>
    private static readonly Light _candle = new("wwv\nwvv\nwvv\nwwv\nkgk\ngggg", "w=bone6 v=bone4 k=gold2 g=gold4", 10),
        _lantern = new(".kkkkk.\nkggggdk\n.kkkkk.\nk.....k\nk.....k\nk.....k\nkkkkkkk\nkggddbk\n.kkkkk.", "k=stone0 g=gold5 d=gold3 b=gold2", 10, 3),
        _fire = new("..s.......s..\n.sbb.....bbs.\nsbbbbbbbbbbbbs\n.ssbbbbbbbss.\ns..ss.s.ss..s", "b=earth2 s=stone3", 8),
        _torch = new("kbbk\nkbak\n.ka.\n.ka.\n.ka.\n.ka.\n.k..", "k=earth0 b=earth1 a=earth3", 6),
        _brazier = new("kaaaaaaak\n.kbbbbbk.\n..kcck...\n...kk....\n..k..k...\n.k....k..\nk......k.", "k=stone0 a=stone4 b=stone3 c=stone2", 8);

    /// <summary>Lies over the boards of a painted door: it stands open, and a light is on inside.</summary>
    private static readonly Canvas[] _doorway =
        [new Canvas(Person.WIDTH, Person.HEIGHT).Draw(Stamp.Draw("o=night0 n=night1 b=rust1 a=rust2 y=gold3 g=gold4 f=earth3", """
        ...oooooo...
        .booooooooo.
        .baooooooooo
        bbaooooooooo
        bbaooooooooo
        baaooonnoooo
        baaoonnnnooo
        bbaoonggnnoo
        bbaoonggnnoo
        baaoonnnnnoo
        baaonnnnnnoo
        bbaonnnnnnno
        bbaonyyyynno
        baaonyyyyyno
        baanyyyyyyyn
        bbayyyyyyyyy
        bbayyygggyyy
        ..yyygggggyy
        """), 6, 8)];

    /// <summary>
    /// Drawn once for both shrine sheets. Step 1 brightens the slot and spreads the spark above it,
    /// and step 2 leaves out the bright pixels of the eyes, which makes a blink.
    /// </summary>
    private static readonly Canvas[] _pillar = Pillar();

    public static void Fill(AssetFolder assets)
    {
        // These blocks go in eighth place on their sheets; the nulls passed before them hold
        // places two to seven.
        var (guest, grumble) = (FieldCreatures.Block("Uninvited Guest"), FieldCreatures.Block("Old Grumble"));
        assets.Picture("CharSet/Misc1", PeopleRoom.Sheet(States(_doorway, _doorway, _doorway, _doorway), null, null, null, null, null, null, guest));
        // a pillar of the post, awake: only what is different from the sleeping one
        assets.Picture("CharSet/Shrine Stuff", PeopleRoom.Sheet(States(_pillar, _pillar, _pillar, _pillar), null, null, null, null, null, null, grumble));
        // The same frames again, without the grumble: all that is drawn of the pillar belongs to
        // its glow.
        assets.Picture("CharSet/Shrine Stuff-light", PeopleRoom.Sheet(States(_pillar, _pillar, _pillar, _pillar)));

        // facing up they are out
        Light[] lights = [_candle, _lantern, _fire, _torch, _brazier];
        // The single Body is repeated over the three steps by States, so a light that is out
        // stands still.
        assets.Picture("CharSet/Misc2", PeopleRoom.Sheet([.. lights.Select(light => States([light.Body], light.Lit, light.Lit, light.Lit))]));
        // Null leaves the first row blank, to match the unlit row of the other sheet. The rest is
        // flame alone, without the body.
        assets.Picture("CharSet/Misc2-light", PeopleRoom.Sheet([.. lights.Select(light => States(null, light.Flames, light.Flames, light.Flames))]));

        assets.Picture("CharSet/Water and Keys",
            PeopleRoom.Sheet(States(Ripples(0), Ripples(1), Ripples(0), Ripples(1)),
                States(Fish(false), Fish(true), Fish(false), Fish(false)),
                States(Bubbles(), Bubbles(), Bubbles(), Bubbles())));
        assets.Picture("CharSet/Water and Keys-light", PeopleRoom.Sheet());
        assets.Picture("CharSet/Puzzle Stuff",
            PeopleRoom.Sheet([Levers(), Plates("stone"), Plates("blood"), Plates("water"), Plates("gold"), Plates("leaf"), Pots("earth"), Pots("teal")]));
        assets.Picture("CharSet/Puzzle Stuff-light", PeopleRoom.Sheet());

        // Each entry is a dye for the back, then one for the belly. Place matters as well: the
        // sixth and seventh of each flock walk, the others fly.
        string[][] flocks =
        [
            ["stone+1 stone", "night night-1", "earth+1 bone", "water+1 bone+1", "rust bone+1", "earth bone", "bone+1 stone", "violet rose"],
            ["bone+1 stone+1", "stone stone-1", "leaf+1 gold", "gold+1 bone+1", "blood night", "bone bone+1", "gold earth", "sky+1 bone+1"],
            ["night-1 night", "leather bone", "teal+1 gold+1", "rose+1 bone+1", "moss gold", "night bone+1", "leaf bone", "stone+1 blood"],
        ];
        // The first sheet has no number, so the names run Birds, Birds2, Birds3.
        for (int flock = 0; flock < flocks.Length; flock++)
            assets.Picture("CharSet/Birds" + (flock == 0 ? "" : $"{flock + 1}"),
                PeopleRoom.Sheet([.. flocks[flock].Select((dyes, number) => Bird(dyes.Split(' '), walks: number is 5 or 6))]));
    }

    /// <summary>Up, right, down, left.</summary>
    private static Canvas States(params Canvas[]?[] states)
    {
        // A null state, or one left off the end, keeps its row blank. Frames repeat by remainder:
        // one frame fills all steps, and two would show as 0, 1, 0 over three steps. Pass null
        // rather than an empty array, since a remainder by length 0 throws.
        var block = new Canvas(Person.STEPS * Person.WIDTH, 4 * Person.HEIGHT);
        for (int state = 0; state < states.Length; state++)
            for (int step = 0; step < Person.STEPS && states[state] is { } steps; step++)
                block.Draw(steps[step % steps.Length], step * Person.WIDTH, state * Person.HEIGHT);
        return block;
    }

    /// <summary>
    /// Centres the picture and leaves up rows free beneath it. The position comes from the
    /// picture's full height, blank rows included, so frames of one movement need equal heights or
    /// they jump.
    /// </summary>
    private static Canvas Standing(Canvas picture, int up = 1) =>
        new Canvas(Person.WIDTH, Person.HEIGHT).Draw(picture, (Person.WIDTH - picture.Width) / 2, Person.HEIGHT - picture.Height - up);

    /// <summary>Its slot glows, and it looks at you.</summary>
    private static Canvas[] Pillar() => [.. Enumerable.Range(0, Person.STEPS).Select(step => new Canvas(Person.WIDTH, Person.HEIGHT)
        .Draw(Stamp.Draw("w=bone6 k=night0", step == 2 ? "......\nkk..kk" : "wk..wk\nkk..kk"), 9, 2)
        .Rect(10, 9, 4, 1, step == 1 ? "gold6" : "gold5")
        .Rect(10, 10, 2, 1, "rust4")
        .Draw(Stamp.Draw("a=gold6 b=gold5", step == 1 ? ".a.\naba\n.a." : "...\n.b.\n..."), 10, 0))];

    /// <summary>
    /// Each ring is a filled oval with a smaller one cleared out of it by Ink.None, so the larger
    /// must come first. Both grow with the step: at size 0 the outer radius across goes 3, 5, 7 and
    /// the hole 2, 4, 6.
    /// </summary>
    private static Canvas[] Ripples(int size) =>
    [
        .. Enumerable.Range(0, Person.STEPS)
            .Select(step => new Canvas(Person.WIDTH, Person.HEIGHT)
                .Oval(12, 25, 3 + step * 2 + size * 2, 1.5 + step + size, step == 2 ? "sky5" : "sky6")
                .Oval(12, 25, 2 + step * 2 + size * 2, 0.9 + step + size, Ink.None)),
    ];

    private static Canvas[] Fish(bool turned) => [.. Enumerable.Range(0, Person.STEPS).Select(step =>
    {
        // Only step 1 has the other tail; steps 0 and 2 share a drawing, so the tail beats once a
        // round. The low alpha lets the water show through.
        var fish = Stamp.Draw("a=water2", step == 1 ? "a...aaaa..\naa.aaaaaaa\na...aaaa.." : ".a..aaaa..\naa.aaaaaaa\n.a..aaaa..")
            .Map((_, _, ink) => ink.WithAlpha(120));
        return Standing(turned ? fish.Flipped() : fish, 5);
    })];

    private static Canvas[] Bubbles() => [.. Enumerable.Range(0, Person.STEPS).Select(step =>
    {
        var water = new Canvas(Person.WIDTH, Person.HEIGHT);
        // The remainder lifts a bubble by 0 to 4 rows and keeps the three from moving as one. The
        // bubble at x 8 rises by 3, 1, 4 over the steps, the one at x 15 by 0, 3, 1.
        foreach (var (x, y) in ((int, int)[])[(8, 26), (13, 23), (15, 28)])
            water.Draw(Stamp.Draw("a=sky5 w=sky6", ".aa.\nawwa\nawwa\n.aa."), x, y - (step * 3 + x) % 5);
        return water;
    })];

    /// <summary>Left, upright, right.</summary>
    private static Canvas Levers()
    {
        // Lean is -1, 0 or 1 and moves the knob to x 3.5, 8.5 or 13.5; a tilted handle also ends 2
        // rows lower. The base is painted after the handle and covers its foot.
        Canvas Lever(int lean) =>
            Standing(new Canvas(17, 15)
                .Line(8, 11, 8 + lean * 5, lean == 0 ? 1 : 3, "earth4")
                .Line(9, 11, 9 + lean * 5, lean == 0 ? 1 : 3, "earth2")
                .Oval(8.5 + lean * 5, lean == 0 ? 2 : 4, 2, 2, "blood4")
                .Area("3,14! 5,10! 12,10! 14,14!", "stone4")
                .Row(3, 14, 11, "stone2")
                .Outline(), 1);
        // There are three positions for four rows, so the last repeats the upright one.
        return States([Lever(-1)], [Lever(0)], [Lever(1)], [Lever(0)]);
    }

    /// <summary>Up, and trodden down.</summary>
    private static Canvas Plates(Dye dye)
    {
        // The dark side stays at rows 20 to 29 and only the face moves. With high 1 the face
        // covers 19 to 27 and leaves two rows of side below it; with -1 it covers 21 to 29 and
        // leaves one dark row above, so the plate looks sunk.
        Canvas Plate(int high) => new Canvas(Person.WIDTH, Person.HEIGHT)
            .Rect(5, 20, 14, 10, dye[1])
            .Rect(5, 20 - high, 14, 9, dye[3])
            .Row(5, 20 - high, 14, dye[5])
            .Column(5, 20 - high, 9, dye[4])
            .Frame(8, 22 - high, 8, 5, dye[2])
            .Outline();
        // Up and right differ; down and left repeat them in the same order.
        return States([Plate(1)], [Plate(-1)], [Plate(1)], [Plate(-1)]);
    }

    /// <summary>Whole, and in pieces.</summary>
    private static Canvas Pots(Dye clay)
    {
        // One key for both drawings, so the pieces match the pot they came from.
        var key = new Dictionary<char, Ink> { ['a'] = clay[5], ['b'] = clay[4], ['c'] = clay[3], ['d'] = clay[2], ['o'] = clay[0] };
        var (pot, shards) = (Standing(Stamp.Draw(key, """
            ...aaaabb...
            ..aooooood..
            ...bbbccd...
            ..abbbbccd..
            .abbbbbbccd.
            .aabbbbbccd.
            .abbbbbcccd.
            .abbbbbccdd.
            ..abbbccdd..
            ...bbcccd...
            """),
            2).Outline(),
            Standing(Stamp.Draw(key, "...a.....b..\n..abb...bcd.\n.abbcd.abccd\nabbccd.bcdd."), 2).Outline());
        return States([pot], [shards], [pot], [shards]);
    }

    /// <summary>
    /// Takes exactly the two dyes it needs from the split entry; an entry of one word would fail at
    /// dyes[1].
    /// </summary>
    private static Canvas Bird(string[] dyes, bool walks)
    {
        Dye back = dyes[0], belly = dyes[1];
        var key = new Dictionary<char, Ink>
        {
            ['a'] = back[5], ['b'] = back[4], ['c'] = back[2], ['w'] = belly[5], ['v'] = belly[4], ['k'] = "night0", ['y'] = "gold4",
        };
        // All frames are six rows high, padded with blank ones, so that Standing keeps the bird at
        // one level while wings and head move.
        string[] flying =
        [
            "..c.......\n..bc......\n..abc.....\ncc.abbbkb.\n.cbbbbbbyy\n...wwvv...",
            "..........\n..........\ncc..bbbkb.\n.cbbabbbyy\n..aabwvv..\n..........",
            "..........\ncc..bbbkb.\n.cbbabbbyy\n..babwvv..\n..bc......\n..c.......",
        ],
            walking =
            [
                "......bb..\n.....bkbyy\ncc.abbbb..\n.cbaabvw..\n...wwvv...\n....y.y...",
                "......bb..\n.....bkbyy\ncc.abbbb..\n.cbaabvw..\n...wwvv...\n...y...y..",
                "..........\ncc.abbbb..\n.cbaabbkb.\n...wwvvbyy\n....vv....\n....y.y...",
            ];
        // A flying bird is set 12 rows above the cell's bottom, a walking one 1. The left side is
        // the right one mirrored, outline included.
        Canvas[] right = [.. (walks ? walking : flying).Select(rows => Standing(Stamp.Draw(key, rows), walks ? 1 : 12).Outline())],
            left = [.. right.Select(step => step.Flipped())];
        // Birds are drawn from the side only, so up borrows the right-hand frames and down the
        // left-hand ones.
        return States(right, right, left, left);
    }

    /// <summary>Something with a flame on it, or in it.</summary>
    private sealed class Light(string rows, string key, int high, int sunk = 0)
    {
        public Canvas Body { get; } = Standing(Stamp.Draw(key, rows), 2).Outline();

        /// <summary>
        /// The 6 is the height of a flame. Its lowest row lands at Person.HEIGHT - high - 1 + sunk,
        /// so a larger high lifts it and sunk lets it down.
        /// </summary>
        public Canvas[] Flames { get; } =
        [
            .. _flames.Select(flame => new Canvas(Person.WIDTH, Person.HEIGHT).Draw(Stamp.Draw(FLAME, flame), 10, Person.HEIGHT - high - 6 + sunk)),
        ];

        /// <summary>
        /// Put together anew at each reading. Draw changes the canvas it is called on, hence the
        /// copy: without it the flames would pile up on Body, which must stay unlit.
        /// </summary>
        public Canvas[] Lit => [.. Flames.Select(flame => Body.Copy().Draw(flame, 0, 0))];
    }
}
