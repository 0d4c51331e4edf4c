/*
 * Paints the backdrops of fights under the sky, from the far to the near: sky, ridges and firs,
 * then the ground, then trees and things, each call covering what earlier ones have drawn.
 * Afternoon and AmongTheStars lay a background on which several places build, and WetRoad adds
 * puddles to a finished Road. Where a method takes an hour, null is the place as first seen, and
 * AtItsHour comes after the scenery. Meadow, Road, RedWoods and Thicket copy the picture before
 * their trees are drawn and hand the copy to Backlight, so these steps cannot change places.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Under the sky.
internal static partial class Arenas
{
    /// <summary>
    /// Every tone has six inks, with numbers that do not fall from left to right; keep to that when
    /// adding one. Some are alike: SLATE has the inks of ROCK and FLAGS, and TIMBER those of SHELF,
    /// so that a change to one parts them. GRASS, GRAVEL and CHALK also colour Eyrie, TeaLawn and
    /// FloodedSquare. No tone is built from another, so the order in which they are set does not
    /// matter.
    /// </summary>
    private static readonly Tone
        GRASS = "leaf0 leaf1 moss1 moss2 moss3 moss4", LEAVES = "teal0 leaf0 leaf1 leaf2 moss3 moss4", DARK_LEAVES = "night0 teal0 teal1 leaf1 leaf2 moss3",
        BARK = "night0 violet0 earth1 earth2 earth3 rust4", EARTH = "night0 earth1 bone2 earth2 earth3 earth4", DRY = "earth0 bone1 bone2 bone3 bone4 bone5",
        CHALK = "stone1 bone2 bone3 bone4 bone5 bone6",
        RED_LEAVES = "night0 blood0 blood1 blood2 rust3 rust4", DEEP_RED = "night0 night0 violet0 blood0 blood1 rust2",
        DARK_BARK = "night0 night0 violet0 violet1 earth2 rust3", WOOD = "earth0 earth1 earth2 bone3 earth4 earth5",
        GOLD_GRASS = "violet1 earth1 gold2 gold3 gold4 gold5",
        SNOW = "night1 night3 night4 night5 sky6 bone6", PLASTER = "night1 stone1 stone2 bone3 bone4 bone5",
        TIMBER = "night0 earth0 earth1 earth2 earth3 earth4",
        SLATE = "night0 night1 stone1 stone2 stone3 stone4", MARBLE = "night0 night1 violet1 violet2 rose3 rose4",
        RED_ROCK = "violet0 rust1 rust2 rust3 rust4 rust5", GREY_ROCK = "night0 stone1 stone2 stone3 stone4 stone5",
        GRAVEL = "night0 stone1 bone2 bone3 bone4 bone5", HIGH_GRASS = "leaf1 leaf2 moss2 moss3 moss4 moss5", POOL = "teal1 teal2 teal3 teal4 teal5 bone6",
        MOONLIT = "night0 night1 water2 water3 night4 sky5";

    /// <summary>
    /// Where the rows of drawers in Vault end.
    /// </summary>
    private const int WIDE = Stage.WIDTH;

    /// <summary>
    /// Nine inks, as in every other sky that LowSun is given here. Places whose hour is fixed at
    /// night, such as BareHills and LakeFloor, begin with this sky as well and leave the change to
    /// AtItsHour.
    /// </summary>
    private const string AFTERNOON = "bone6 gold6 gold6 gold5 leather5 bone6 sky6 sky5 sky4";

    /// <summary>
    /// The hour goes into the stage through Afternoon and is not asked again until AtItsHour, so
    /// day and night share every stroke in between.
    /// </summary>
    private static Stage Meadow(TimeOfDay? hour)
    {
        // The firs come before the grass, which then covers their feet, and the road comes after
        // the grass it cuts through. Road is given the tone of the grass as well, so both calls
        // must name the same one.
        var stage = Afternoon(5, hour).Pool(205, 140, 250, 84, 2.8).Firs("teal3", 60, 94, 14, 26).Grass(GRASS).Road(EARTH, GRASS);
        // It has to be a copy: the stage goes on drawing on its own picture, and without one there
        // would be nothing left that shows the view without the trees. It is taken after the road
        // and before the first trunk.
        var behind = stage.Picture.Copy();
        // Trunks are listed roughly from the far to the near, and the dark crowns come before the
        // light ones that hang in front. Backlight follows as soon as the trees are complete;
        // apples, flowers and the signpost come after it and so get no rim of light from it. Each
        // toadstool has a smaller one seven to its right, and the pair should move together.
        return stage.Trunks(BARK, "118 96 3 2; 268 95 3.2 -2; 300 97 4 1; 88 99 5 3; 340 100 5.5 -3; 44 102 7 2; 388 104 8 -2; 6 106 9 3; 426 108 8 -1")
            .Bushes(LEAVES).Crowns(DARK_LEAVES, "268 22 40 22 9; 126 20 36 20 9").Crowns(LEAVES, "380 26 78 32 12; 40 26 72 34 12")
            .Backlight(behind, "gold5", "gold4", "moss4").Apples("30,26 70,26 356,26 400,26")
            .Flowers("rose5", "262,118 224,182").Flowers("water5", "120,116 352,166").Put(Sets.Signpost, "216,106", 4).Put(Sets.Toadstool, "24,178 414,178", 4)
                .Put(Sets.Toadstool, "31,182 421,183", 3, 0.7f)
            .Put(Sets.Reeds, "12,200 420,202", 0).Put(Sets.Barrel, "26,122 44,126", 9).Put(Sets.Rock, "404,124", 10).AtItsHour();
    }

    /// <summary>Four o'clock, and hills far away.</summary>
    private static Stage Afternoon(int seed, TimeOfDay? hour, double sunX = 172) =>
        new Stage(seed) { HasTreeShadows = true, Hour = hour }.LowSun(sunX, 74, AFTERNOON)
            .Ridge("sky5", 88, 30, 5, 1).Ridge("teal4", 92, 22, 7, 2, "teal5");

    /// <summary>The mere that was: cracked to the horizon.</summary>
    private static Stage Mud(TimeOfDay? hour) => new Stage(12, 84) { Dusk = 1.6, Hour = hour }.Pool(200, 150, 260, 90, 2.2)
        .LowSun(260, 66, "bone6 gold6 gold6 gold5 gold5 leather5 bone6 bone6 sky5", 1.3)
        .Ridge(hour == null ? "bone5" : "stone2", 82, 9, 4, 1).Ridge(hour == null ? "leather4" : "stone1", 86, 8, 9, 2, hour == null ? "leather5" : "stone2")
        .Pave(new(DRY, 46, 40) { Loose = 0.95, Seam = 2.4, Mixed = 0.7, Raised = 0.5 }).Puddle("teal0 teal1 teal3 sky4 sky5 sky6", 360, 112, 42, 5)
        .Put(Sets.Wreck, "92,112", 40).Put(Sets.Reeds, "280,108 328,108 384,117 402,114", 0).Put(Sets.Reeds, "8,150 28,204 416,190", 0, 1.6f)
        .Put(Sets.Rock, "216,104", 9, 0.6f).Pebbles(DRY, 60).AtItsHour("136,112");

    /// <summary>
    /// Four white steps that climb from the left to the right. It has a low sun of its own rather
    /// than the hills of Afternoon, for the steps fill the view.
    /// </summary>
    private static Stage WhiteTerraces(TimeOfDay? hour)
    {
        // The stage is kept in a variable because the faces are added in a loop, after the sky and
        // before the ground.
        var stage = new Stage(14, 96) { Dusk = 1.4, Hour = hour }.Pool(210, 150, 260, 90, 2.4).LowSun(120, 40, AFTERNOON, 1.2);
        // One paving serves all four faces, so that the steps look cut from the same stone.
        var blocks = new Paving(CHALK, 30, 13) { Mixed = 0.9 };
        // From the highest step to the lowest. Each face begins further left and lower than the
        // one before, from (300, 4) to (40, 72), and is laid over it; in the opposite order the
        // high steps would cover the low ones.
        foreach (var (left, top) in new[] { (300, 4), (216, 26), (128, 48), (40, 72) })
            stage.Face(blocks, left, top);
        // The ground comes after the faces and hides where they end. The lantern stands at
        // 318,116, which is also the first place given to AtItsHour, so both have to be moved
        // together. Seam comes last of all, after the hour has had its effect.
        return stage.Pave(new(CHALK, 64, 50) { Loose = 0.5, Seam = 1, Mixed = 0.5, Raised = 0.2 }).Put(Sets.Crane, "92,98", 14)
            .Put(Sets.Block, "346,112 30,124", 16)
            .Put(Sets.Block, "376,120", 16).Pebbles(CHALK, 70).Put(Sets.Lantern, "318,116", 6).AtItsHour("318,116 120,108").Seam(250, 40);
    }

    /// <summary>
    /// WetRoad calls this with the night and lays three puddles on the result, at rows 114, 150 and
    /// 186. They follow the bend of the road, so a change to its course has to be carried over to
    /// them.
    /// </summary>
    private static Stage Road(TimeOfDay? hour)
    {
        // The 250 comes back three times: as the place of the sun, as the far end of the road, and
        // in the bushes below. Together they make the road run towards the light, so change all of
        // them or none.
        var stage = Afternoon(15, hour, 250).Pool(220, 140, 260, 84, 3).Firs("teal3", 18, 94, 8, 18).Grass(GRASS, 0.7).Road(EARTH, GRASS, 250, 190, 58);
        // The view without trees, for Backlight. The road is in it already, and so has to be
        // finished before this line.
        var behind = stage.Picture.Copy();
        // The order is that of Meadow: trunks, bushes and crowns, then Backlight, and only then
        // fence, letterbox and flowers, which it leaves alone. The fence keeps clear of the
        // stretch between 124 and 332, where the road comes through.
        return stage.Trunks(BARK, "72 100 4 2; 22 106 8 3; 414 106 7 -2").Bushes(LEAVES, 0.42, 250, 4)
            .Crowns(DARK_LEAVES, "84 40 36 22 9").Crowns(LEAVES, "16 36 62 32 12; 420 38 54 30 12").Backlight(behind, "gold5", "gold4", "moss4")
            .Put(Sets.Fence, "20,112 72,110 124,108 332,108 384,110 436,112", 0).Put(Sets.Letterbox, "296,112", 6).Put(Sets.Rock, "40,130", 10, 0.8f)
            .Flowers("gold5", "60,128 360,130 396,170").Flowers("rose5", "110,170 320,176 24,160").Put(Sets.Reeds, "10,190 424,188", 0)
            .AtItsHour("196,110");
    }

    /// <summary>The first rain falls at eleven at night.</summary>
    private static Stage WetRoad() => Road(TimeOfDay.Night).Puddle(MOONLIT, 196, 150, 34, 5).Puddle(MOONLIT, 246, 114, 20, 3).Puddle(MOONLIT, 178, 186, 44, 6);

    /// <summary>
    /// Built on Afternoon like Meadow and Road, but with two trees only and without Backlight, so
    /// no copy of the picture is needed. The apples repeat the middles of the two crowns, 26,40 and
    /// 406,38, and have to follow them if they move.
    /// </summary>
    internal static Stage DogYard(TimeOfDay? hour) => Afternoon(16, hour, 130).Pool(220, 150, 260, 84, 2.8).Firs("teal3", 30, 94, 8, 20).Grass(GRASS)
        .Road(EARTH, GRASS, 210, 214, 130)
        .Trunks(BARK, "24 104 5 3; 404 104 5 -3").Crowns(LEAVES, "26 40 50 30 11; 406 38 50 32 11").Apples("26,40 406,38")
        .Put(Sets.Fence, "76,104 128,104 312,104 364,104", 0).Put(Sets.Kennel, "214,106", 30).Put(Sets.Letterbox, "268,112", 6)
        .Put(Sets.Bone, "150,128 120,172 290,182", 5)
        .Put(Sets.Barrel, "56,116", 9).Put(Sets.Reeds, "8,206 424,206", 0).AtItsHour("172,110");

    /// <summary>So thick that it is always dusk.</summary>
    private static Stage RedWoods(TimeOfDay? hour)
    {
        // Three rows of firs stand one before the other, each with a lower foot and taller trees
        // than the last, 14 to 28, 18 to 34 and 22 to 40, and ever darker; drawn the other way
        // round, the near row would vanish behind the far ones. The grass is written out twice,
        // once for Grass and once for the edges of Road, and both must stay the same. Road and
        // bushes share x 226, close to the sun at 228.
        var stage = new Stage(19) { HasTreeShadows = true, Hour = hour }.Pool(210, 140, 250, 84, 2.8)
            .LowSun(228, 70, "gold6 gold5 rust5 rust4 blood4 rose3 blood3 violet2 night1", 0.8)
            .Firs("rose3", 60, 92, 14, 28).Firs("violet2", 60, 93, 18, 34).Firs("night1", 50, 94, 22, 40)
            .Grass("night0 blood0 blood1 rust1 blood2 rust3", 0.7)
            .Road("night0 earth0 earth0 earth1 earth2 rust3", "night0 blood0 blood1 rust1 blood2 rust3", 226, 212);
        // Taken when all three rows of firs stand, so that they belong to the background and only
        // the trees that follow count as being in front of the light.
        var behind = stage.Picture.Copy();
        // The three inks of Backlight are all found in the sky above, so that the rims fit the
        // light behind them. The lantern's place, 268,112, is named again in AtItsHour and has to
        // change with it. The fireflies come after that step and keep their gold at every hour.
        return stage.Trunks(DARK_BARK, "150 96 3 -2; 300 96 3.4 2; 116 98 5 2; 330 99 5 -2; 70 102 8 3; 372 103 8 -3; 20 106 10 2; 418 107 9 -2")
            .Bushes(RED_LEAVES, 0.34, 226)
            .Crowns(DEEP_RED, "150 18 44 22 9; 304 20 40 20 9").Crowns(RED_LEAVES, "46 28 80 34 12; 388 28 78 34 12")
            .Backlight(behind, "gold5", "rust5", "rose3")
            .Put(Sets.Toadstool, "66,182 398,176", 4).Put(Sets.Rock, "40,126", 10, 0.9f).Put(Sets.Lantern, "268,112", 6).AtItsHour("268,112")
            .Fireflies("120,84 192,120 330,96 376,132", "gold6");
    }

    /// <summary>Red tables of rock with a bridge between them, and the hens' mill.</summary>
    private static Stage Gully(TimeOfDay hour) => new Stage(22, 102) { Dusk = 1.7, Hour = hour }.Pool(216, 146, 250, 84, 2.6).LowSun(214, 84, AFTERNOON)
        .Ridge("sky5", 100, 22, 6, 1).Firs("teal4", 60, 104, 8, 16).RopeBridge(126, 304, 52)
        .StandInShade("pine", "84,58 330,58").Mesa(RED_ROCK, HIGH_GRASS, -20, 140, 52).Mesa(RED_ROCK, HIGH_GRASS, 292, 460, 52)
        .Grass(HIGH_GRASS, 0.6).Road(EARTH, HIGH_GRASS, 214, 216, 70)
        .Stand("hen mill", "412,138").Stand("pennants", "22,118 272,110").Put(Sets.Rock, "30,136", 11)
        .Put(Sets.Feather, "120,140 330,176 190,176", 0).Put(Sets.Reeds, "10,190 420,188", 0).AtItsHour("190,114");

    /// <summary>
    /// It does not start from Afternoon: its own sky sinks from gold5 to night0 even when there is
    /// no hour, and neither ridge nor road opens the view.
    /// </summary>
    private static Stage Thicket(TimeOfDay? hour)
    {
        // The firs come before the grass, as in Meadow, so that their feet are hidden.
        var stage = new Stage(23) { Dusk = 0.8, Hour = hour }.Pool(214, 146, 240, 88, 3)
            .LowSun(190, 80, "gold5 rust5 rose4 rose3 violet3 violet2 violet1 night1 night0")
            .Firs("violet2", 50, 94, 20, 40, 0.34).Grass("night0 teal0 leaf1 leaf2 moss2 moss3", 0.9);
        // Sky, firs and grass without the near trees. Anything added to the background belongs
        // above this line, or Backlight will not know of it.
        var behind = stage.Picture.Copy();
        // The far crowns are dark and the near ones light, so the dark ones come first. Lilies and
        // reeds follow Backlight and stay free of its rims. No lamp stands here, so AtItsHour gets
        // no places; the fireflies are the only lights, and are added after it.
        return stage.Trunks(BARK, "96 98 4 8; 318 98 4 -8; 52 102 6 -8; 366 103 7 8").Bushes(DARK_LEAVES, 0.2, 206, 9)
            .Crowns(DARK_LEAVES, "110 14 70 26 11; 320 14 70 26 11")
            .Crowns(LEAVES, "20 50 44 44 12; 412 50 44 44 12").Backlight(behind, "rust4", "rose3", "violet3")
            .Put(Sets.Lily, "70,126 352,122", 10, 1.2f).Put(Sets.Lily, "24,186 404,190", 10, 1.6f).Put(Sets.Reeds, "100,110 300,110 330,114", 0, 1.2f)
            .AtItsHour().Fireflies("150,70 208,96 262,82 120,132 310,138 230,176 60,90 390,96");
    }

    /// <summary>Norwick at eight: the first stars, over what the sea left.</summary>
    private static Stage GoldPlain(TimeOfDay? hour) => new Stage(37, 94) { Dusk = 1.1, Hour = hour }.Pool(216, 146, 250, 86, 2.7)
        .LowSun(250, 92, "gold5 rust5 rust4 rose4 violet4 violet3 night3 night2 night1", 1.1).Stars(50, 56)
        .Ridge("violet2", 93, 12, 5, 1).Ridge("violet1", 97, 8, 8, 2, "rose2")
        .Grass(GOLD_GRASS, 0.8)
        .Put(Sets.Wreck, "176,102", 22, 0.6f).Anchor(36, 124).Anchor(404, 120).Buoy(232, 110).Buoy(16, 186)
        .Put(Sets.Rope, "408,180", 10).Flowers("violet4", "200,130 230,176 60,150").AtItsHour().Fireflies("130,88 220,112 330,84", "gold6");

    /// <summary>At the foot of the gangplank of a ship that is ready to sail, in a meadow.</summary>
    public static Stage DryShip() => new Stage(24, 96) { Dusk = 1.2 }.Pool(216, 150, 240, 86, 2.6)
        .LowSun(400, 92, "gold5 rust5 rust4 rose4 violet4 violet3 night3 night2 night1", 1.3).Stars(60, 56).Ridge("violet1", 97, 8, 8, 2, "rose2")
        .Grass(GOLD_GRASS, 0.8).Road("violet1 bone1 bone2 bone3 bone3 bone4", GOLD_GRASS, 204, 216, 110).Shade(216, 112, 170, 7)
        .Paint((picture, _) => picture.Draw(Stock.Find("great ship").Picture, 30, -148, through: Light.Shadow))
        .Stand(Maps.DryShip.Gangplank(), "204,126").Anchor(20, 126).Put(Sets.Barrel, "96,122 114,124", 9).Put(Sets.Parcel, "330,122", 12)
        .Put(Sets.Rope, "404,184", 10).Buoy(16, 190).Put(Sets.LampPost, "164,124 246,124", 5);

    /// <summary>
    /// This place has one look and takes no hour, so its dusk is painted straight away by Sky, in
    /// bands that begin at 0 with violet and end with the dark night1. The firs of the background
    /// come before the drifts, which cover their feet; the large ones in front are put in after the
    /// snow.
    /// </summary>
    private static Stage Snow() => new Stage(27) { Dusk = 1.6 }.Pool(220, 150, 250, 86, 2.6)
        .Sky(90, (0, "violet4"), (10, "night4"), (26, "night3"), (48, "night2"), (72, "night1"))
        .Peaks("night3", "sky6", 92, 66).Ridge("water5", 96, 12, 6, 3).Firs("night1", 26, 98, 12, 28).Drifts(SNOW)
        .Put(Sets.SnowyFir, "36,118 402,116 76,106 366,106", 14).Put(Sets.Cairn, "272,108", 9).Put(Sets.Rock, "124,112", 10, 0.7f)
        .Put(Sets.SnowyFir, "8,196 428,200", 16, 1.4f).Footprints(230);

    /// <summary>
    /// The bare false and true of the later houses mean what the first one spells out: no light,
    /// but snow. The houses stand in pairs with a gap in the middle, in which the tall fir at x 214
    /// has its place. Drifts comes after the houses, so that the snow lies against their walls, and
    /// the garland after both, so that it hangs in front.
    /// </summary>
    public static Stage SnowySquare() => new Stage(28, 98) { Dusk = 1.6 }.Pool(216, 150, 240, 86, 2.6)
        .Sky(70, (0, "violet3"), (12, "night3"), (30, "night2"), (60, "night1"))
        .Peaks("night2", "water5", 94, 84)
        .House(6, 92, 40, TIMBER, SLATE, isLit: false, hasSnow: true).House(104, 76, 34, TIMBER, SLATE, false, true)
        .House(252, 80, 36, TIMBER, SLATE, false, true)
        .House(338, 92, 42, TIMBER, SLATE, false, true)
        .Drifts(SNOW).Garland(0, 430, 34).Put(Sets.SnowyFir, "214,110", 14, 1.2f).Put(Sets.Barrel, "30,116", 9)
        .Footprints(190);

    /// <summary>
    /// The only snowy place here with a lit house. The gravestones are put in three rows from back
    /// to front, at 0.8, the usual size and 1.3, so that they grow as they come nearer. The back
    /// row breaks off between 130 and 284 to leave the house in view. The glow comes just before
    /// the lantern, at the same x 262.
    /// </summary>
    public static Stage Churchyard() => new Stage(29, 94) { Dusk = 1.4 }.Pool(216, 150, 230, 84, 2.7)
        .Sky(90, (0, "violet3"), (10, "night3"), (24, "night2"), (50, "night1"))
        .Peaks("night2", "water4", 92, 70).House(170, 78, 46, PLASTER, SLATE, isLit: true, hasSnow: true).Ridge("water4", 98, 6, 6, 5).Drifts(SNOW)
        .Put(Sets.Gravestone, "34,110 66,110 98,110 130,110 284,110 354,110 386,110", 6, 0.8f)
        .Put(Sets.Gravestone, "18,126 56,126 94,126 374,126 410,126", 7)
        .Put(Sets.BareTree, "400,118", 12).Put(Sets.BareTree, "20,116", 12, mirrored: true).Put(Sets.Gravestone, "14,194 416,196", 8, 1.3f).Glow(262, 108, 40)
        .Put(Sets.Lantern, "262,112", 6);

    /// <summary>A ring of stones that listen, below the last step of the hills.</summary>
    public static Stage BareHills() => new Stage(31, 100) { Dusk = 1.6, Hour = TimeOfDay.Night }.Pool(216, 144, 250, 84, 2.7).LowSun(216, 30, AFTERNOON)
        .Ridge("sky5", 96, 44, 4, 1, "sky6").Ridge("teal4", 100, 26, 5, 2, "teal5")
        .Stand("struck tree", "40,78 396,76").Mesa(GREY_ROCK, HIGH_GRASS, -20, 190, 74).Mesa(GREY_ROCK, HIGH_GRASS, 244, 460, 72)
        .Grass(HIGH_GRASS, 0.5).Road(GRAVEL, HIGH_GRASS, 216, 216, 110)
        .Stand("listening stone", "164,110 268,110 44,122 392,122 14,146 418,146").Put(Sets.Rock, "20,190 412,192", 11, 1.3f).AtItsHour("196,112 238,112")
        .StandInShade("hill heather", "70,112 96,108 124,112 26,160 44,170 14,174 330,110 356,114 404,164 390,176 420,176")
        .Fireflies("120,60 310,52 24,96", "violet5");

    /// <summary>Warm pools, long after closing time.</summary>
    private static Stage SpaTerraces() => new Stage(32, 100) { Dusk = 1.4, Uneven = 0.8 }.Pool(216, 130, 240, 84, 2.4)
        .Sky(130, (0, "violet3"), (24, "night2"), (50, "night1"), (80, "night0")).Moon(216).Ridge("water1", 96, 34, 5, 1, "water2")
        .StandInShade("cherry tree", "110,84 322,84").Mesa("violet0 violet1 rose2 rose3 rose4 rose5", "teal0 teal1 teal1 teal2 teal3 teal4", -20, 460, 80)
        .Pave(new(MARBLE, 30, 30) { Loose = 0.5, Seam = 0.9, Mixed = 0.8, Rough = 0.4, Raised = 0.3 }).Puddle(POOL, 216, 112, 66, 8)
        .Steam("200,96 240,92").StandInShade("bathing hut", "20,116 54,112 412,116").StandInShade("palm", "150,108").StandInShade("palm", "284,108", flip: true)
        .Put(Sets.Deckchair, "26,172 408,172", 10).Stand("spa lantern", "84,112 378,112");

    /// <summary>Over the clouds, on an island of golden grass that has kept the last of the light.</summary>
    public static Stage OverClouds() => new Stage(35, 104) { Dusk = 1.1 }.Pool(216, 146, 240, 80, 2.7)
        .Sky(170, (0, "water3"), (26, "water2"), (48, "water1"), (72, "night1")).Moon(336)
        .Billows(100, 12, "night1 night2 night3 night3").StandInShade("floating step", "186,60 216,54 246,60 276,56")
        .Billows(110, 12, "night2 night3 night3 night4 night5")
        .Grass(GOLD_GRASS, 0.7).Road("violet1 violet2 bone2 bone3 bone4 bone5", GOLD_GRASS, 216, 216, 90)
        .StandInShade("golden tree", "20,118 412,120").StandInShade("golden bush", "56,114 378,114").Stand("great letter scales", "204,116")
        .Stand("windsock", "250,112").Put(Sets.Parcel, "22,150 410,152", 12).Flowers("bone6", "120,140 330,150 60,170");

    /// <summary>
    /// The night sky behind both Starway and StarIsle. They pass different seeds, 36 and 54, so
    /// what is left to chance differs, while the three constellations have fixed points and are the
    /// same over both. Fill has to be the first stroke, because it covers the whole picture.
    /// </summary>
    private static Stage AmongTheStars(int seed) => new Stage(seed, 100) { Dusk = 1.1 }.Pool(216, 146, 230, 80, 2.7)
        .Paint((picture, _) => picture.Fill("night0")).MilkyWay().Stars(260, 256)
        .Constellation("20,62 38,44 62,50 80,38 104,46").Constellation("330,40 352,54 378,44 404,58 390,76").Constellation("190,54 206,40 228,46 244,38");

    /// <summary>A road of glass over the dark.</summary>
    private static Stage Starway() => AmongTheStars(36)
        .Pave(new("water0 water1 water2 teal2 teal3 teal4", 30, 30) { Seam = 0, Rough = 0.3 }, (x, y) => Math.Abs(x - 216) < 162 + (y - 100) * 0.6)
        .Pave(new("violet3 night1 violet1 violet2 night3 night4", 30, 27) { Loose = 0.01, Seam = 0.9, Mixed = 1.7, Raised = 0.5, Rough = 0 },
            (x, y) => y > 101 && Math.Abs(x - 216) < 157 + (y - 100) * 0.6)
        .Stand("star lamp", "56,106 376,106 28,152 404,152").Fireflies("200,124 236,160 110,176 300,112 150,110", "sky6");

    /// <summary>Off the road, where Old Grumble has worn a hollow.</summary>
    private static Stage StarIsle() => AmongTheStars(54).Grass("night0 night1 teal0 teal1 teal2 teal3", 0.6)
        .Road("night0 night1 night1 night2 night3 night4", "night0 night1 teal0 teal1 teal2 teal3", 200, 200, 130)
        .StandInShade("star stone", "22,118 190,106 242,106 410,118").Stand("star lamp", "46,112 386,112").Stand("tall crystals", "16,176 416,178 404,182");

    /// <summary>The mere, without its water. There are words in the mud.</summary>
    private static Stage LakeFloor() => new Stage(40, 96) { Dusk = 1.7, Hour = TimeOfDay.Night }.Pool(216, 146, 250, 88, 2.5).LowSun(330, 34, AFTERNOON)
        .Ridge("sky5", 96, 26, 4, 1, "sky6").Firs("teal4", 50, 98, 6, 14)
        .AtItsHour().Pave(new("night0 night1 night2 night2 night3 night4", 40, 34) { Loose = 0.95, Seam = 1.2, Mixed = 0.7, Raised = 0.4 })
        .Script("night1", "60,136 300,126 240,168 90,176")
        .StandInShade("broken arch", "24,112").StandInShade("great quills", "140,104 366,108 14,186 420,184").StandInShade("depth post", "290,106")
        .Puddle("night0 night0 night1 night2 night4 bone6", 216, 124, 70, 7).StandInShade("wreck of the mail boat", "214,124")
        .StandInShade("sunken nib", "410,128").StandInShade("ink bottle", "24,148");

    /// <summary>Much has been begun here and struck out, and the ink creeps in from the edges.</summary>
    public static Stage BlankPaper() => new Stage(41, 60) { Dusk = 4 }.Paint((picture, _) =>
    {
        // The distance between two ruled lines. The beginnings below give their height as a number
        // of lines, so 3 means row 48 and 4 means row 64.
        const int LINE = 16;
        var hand = new Handwriting(0.72, 1.9);
        // The paper is painted in layers: first the sheet, then the rules, the writing, the ink at
        // the edges and the blots. Fill would wipe out whatever came before it.
        picture.Fill("bone6");
        // Starts one line down, so that no rule runs along the upper edge.
        for (var y = LINE; y < Stage.HEIGHT; y += LINE)
            picture.Row(0, y, Stage.WIDTH, "bone5");
        // Each entry has its words for either language, the left edge and the line it is written
        // on. The words differ in length from one language to the other, so leave room to the
        // right of each.
        foreach (var (words, x, line) in new[] { (Editions.Word("Dear", "拝啓"), 62, 3), (Editions.Word("I meant to", "書くつもりだった"), 176, 3), (Editions.Word("My dearest", "親愛なる"), 284, 4) })
        {
            var begun = hand.Write(words, "bone4");
            picture.Draw(begun, x, line * LINE - hand.Baseline).Line(x - 2, line * LINE - 3, x + begun.Width + 2, line * LINE - 6, "bone3");
        }
        // Every point is measured from (216, 106) in an oval of 218 by 150, where 1 is the rim;
        // the noise makes the edge ragged. The limits are tried from the outside in and the first
        // that fits wins, so they must stay in falling order. The middle gives about 0 and keeps
        // its ink, the corner (0, 0) about 1.22 and turns to night0. Between 0.9 and 0.945 the
        // paper, with its rules and writing, is only one step darker.
        picture.Map((x, y, ink) => (double.Hypot((x - 216) / 218.0, (y - 106) / 150.0) + (Noise.Rough(x * 0.05, y * 0.07, 41) - 0.5) * 0.24) switch
        {
            > 1.04 => "night0", > 0.98 => "night1", > 0.96 => "violet2", > 0.945 => "violet4", > 0.9 => ink.Step(-1), _ => ink,
        });
        // The position in the list also sets the blot: the first gets 3 and 0, the last 6 and 3,
        // so changing the order changes their looks. All are shifted by the same 12 up and left,
        // whatever their size. They come after Map, which would otherwise darken or cover them
        // near the edge.
        foreach (var (size, (x, y)) in Places.All("46,170 392,84 34,84 386,164").Index())
            picture.Draw(Notepaper.Blot(3 + size, size), (int)x - 12, (int)y - 12);
    });

    /// <summary>The end of the town that has just invented the lamp.</summary>
    private static Stage Pier() => new Stage(42, 88) { Dusk = 1 }.Pool(216, 140, 180, 84, 3)
        .Sky(110, (0, "violet3"), (8, "violet2"), (24, "night2"), (50, "night1")).TownLights(88)
        .Water("night0 night1 water1 water2 water4 gold5", 88, 256)
        .Pave(new(WOOD, 170, 11) { Bond = 0.43, HasGrain = true, Rough = 0.3 }, (x, y) => Math.Abs(x - 216) < 148 + (y - 88) * 0.6)
        .Put(Sets.Rope, "150,110", 10)
        .Glow(176, 96, 50).Glow(256, 96, 50).Put(Sets.LampPost, "176,96 256,96", 5).Put(Sets.Barrel, "286,108", 9)
        .Put(Sets.LampPost, "44,178 390,178", 6, 1.3f);
}
