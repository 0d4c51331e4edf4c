/*
 * Paints the backdrops of fights in halls, rooms, caves and some places out of doors. Each method
 * makes a new Stage with a seed of its own, lays walls and ground, and then sets the furniture on
 * them, each call covering what earlier ones have drawn. The calls change the stage itself, so a
 * method can leave its chain for a loop and go on with the same variable. WaitingHall and Eyrie
 * alone take an hour, where null is the place as it is first seen. Tones such as ROCK, GRASS and
 * CHALK are shared with the caves and the open places.
 */
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

// Places that only one map has. They are furnished with that map's own things, so that one knows where one is.
internal static partial class Arenas
{
    /// <summary>
    /// GLAZE and DOME do double duty: they colour the walls of Kitchen and Dome, and are also
    /// cloths in Hoard, so that a change shows in both places. FLAGS paves WaitingHall, Vault and
    /// LumberRoom.
    /// </summary>
    private static readonly Tone
        GLAZE = "night0 teal0 teal1 teal2 teal3 teal4", BRICK = "rust0 rust1 rust1 rust2 rust3 rust4", KITCHEN_FLOOR = "teal0 bone1 bone2 bone3 bone4 bone5",
        DOME = "night0 water0 water1 water1 water2 water2", FLAGS = "night0 night1 stone1 stone2 stone3 stone4",
        SILL = "night0 violet0 night1 night2 night3 night4", MOSSY = "night0 teal0 teal1 teal2 moss2 moss3";

    /// <summary>Nine windows, and ropes for the queue before them.</summary>
    private static Stage WaitingHall(TimeOfDay? hour)
    {
        // The hour is only asked whether it is there: null gives a Dusk of 1.6 and windows by day,
        // any hour 1.1 and windows by night. Two different hours therefore give the same picture,
        // and there is no AtItsHour at the end, as there is for places under the sky.
        var stage = new Stage(43, 98) { Dusk = hour == null ? 1.6 : 1.1, Uneven = 0.8 }.Pool(216, 150, 240, 86, 2.5).Pool(216, 40, 220, 70, 2)
            .Wall(new(CASTLE, 26, 13) { Mixed = 1 }).Pave(new(FLAGS, 44, 36) { Seam = 1, Mixed = 0.9 }).Carpet(CARPET, GILT, 190, 242);
        // The curtains are 20 wide, so their middles are at 36, 136, 296 and 396, in pairs that
        // mirror each other round 216, the middle of a map of 27 tiles. What Curtain returns can
        // be dropped, because it draws on the stage it is called on.
        foreach (var x in (ReadOnlySpan<int>)[24, 124, 284, 384])
            stage.Curtain("night0 blood1 blood2 blood3 blood4 gold5", x + 2, 22, 20, 44);
        // Windows, counters and grilles mirror each other round x 216 too: 86 and 346 make 432, as
        // do 88 and 344. Three grilles belong to each counter, the middle one at the counter's own
        // x, and they come after the counters to stand in front of them. Whoever moves a counter
        // has to move its three grilles.
        return stage.Stand(Hangings.ArchedWindow(44, Material.Bone, isNight: hour != null), "86,76 176,76 256,76 346,76").Stand("hall clock's face", "216,80")
            .Stand(Cabinets.Counter(11, "papers - - volumes - - ink stamper papers - letters"), "88,108")
            .Stand(Cabinets.Counter(11, "volumes - - teacup - - hourglass - - vase papers"), "344,108")
            .Stand("grille", "28,95 88,95 148,95 284,95 344,95 404,95").Stand("house plant", "182,114 250,114")
            .Stand("mountain of forms", "410,196").Stand("heap of forms", "14,190").Put(Sets.Letters, "150,130 290,176", 0);
    }

    /// <summary>Below the cells, where the slime gets in.</summary>
    private static Stage Drains() => new Stage(44, 98) { Dusk = 1.1 }.Pool(216, 150, 230, 90, 2.7).Pool(216, 60, 190, 60, 2)
        .Wall(new(MOSSY, 22, 11) { Mixed = 1.3 }).Pave(new(CAVE_FLOOR, 40, 36) { Loose = 0.3, Seam = 1.3, Mixed = 1 })
        .Water("night0 teal0 teal1 teal2 teal3 teal5", 98, 112).Moulding(CAVE_FLOOR, 112, 4)
        .Glow(130, 66, 30, 1).Glow(302, 66, 30, 1).Stand("sewer grate", "60,100 216,100 372,100").Stand("torch", "130,96 302,96")
        .Stand("mushrooms", "20,190 408,136").Stand("rubble", "40,132 400,190").Put(Sets.Barrel, "420,200", 9);

    /// <summary>Copper, steam and one soup.</summary>
    private static Stage Kitchen() => new Stage(45, 98) { Dusk = 1.3, Uneven = 0.4 }.Pool(216, 150, 230, 86, 2.4).Pool(216, 60, 230, 80, 2.2)
        .Wall(new(BRICK, 18, 8) { Mixed = 1.1 }).Wall(new(GLAZE, 10, 10) { Bond = 0, Rough = 0.2 }, 62).Moulding(PANEL, 60, 3)
        .Pave(new(KITCHEN_FLOOR, 34, 34) { Bond = 0, Seam = 1.2, Mixed = 0.6, Raised = 0.4, Rough = 0.4 })
        .Stand("rack of coppers", "36,66 164,66 268,66 396,66").Stand(Hearths.Range(4, "pot pan pot teapot"), "40,106").Stand("oven", "108,106")
        .Stand(Hearths.Fireplace(3, "jar jug"), "316,106").Stand(Cabinets.Shelf(3, "jar pickles|wedge honeypot|jar"), "372,106")
        .Stand("great copper", "216,116").Stand("logs", "160,108").Stand("heap of sacks", "414,112").Steam("216,50 216,40")
        .Put(Sets.Barrel, "16,184 416,186", 9, 1.2f);

    /// <summary>A nest of letters on a shelf over the clouds.</summary>
    private static Stage Eyrie(TimeOfDay? hour) => new Stage(46, 100) { Dusk = 1.5, Hour = hour }.Pool(216, 150, 250, 86, 2.4).LowSun(290, 50, AFTERNOON, 1.2)
        .Billows(92, 12, "sky5 sky6 sky6 bone6").Billows(104, 14, "water5 sky5 sky6 bone6 bone6")
        .Grass(GRASS, 0.7).Road(GRAVEL, GRASS, 200, 216, 120)
        .Stand("pine", "384,108 412,116").StandInShade("nest of letters", "34,126").Put(Sets.Letterbox, "226,110", 6).Put(Sets.Parcel, "200,112 410,140", 12)
        .Put(Sets.Letters, "130,134 250,140 190,184", 0).Put(Sets.Reeds, "10,204 424,200", 0).AtItsHour();

    /// <summary>The dome is open, and there is nothing in it: the stars are in her jars.</summary>
    public static Stage Dome() => new Stage(47, 98) { Dusk = 1.2, Uneven = 0.5 }.Pool(216, 150, 230, 86, 2.7).Pool(216, 50, 260, 90, 2.6)
        .Wall(new(DOME, 48, 28) { Bond = 0, Mixed = 0.4, Raised = 0.2, Rough = 0.3 }).Stars(120, 80)
        .Post(GILT, 24, 0, 84, 2).Post(GILT, 96, 0, 84, 2).Post(GILT, 336, 0, 84, 2).Post(GILT, 408, 0, 84, 2)
        .Paint((picture, _) => picture.Oval(216, 80, 100, 66, "gold2").Oval(216, 80, 98, 64, "gold4").Oval(216, 80, 95, 61, "night0"))
        .Wall(new(PANEL, 30, 20) { Bond = 0 }, 80).Moulding(GILT, 78, 3).Pave(new(PARQUET, 50, 13) { Bond = -1, HasGrain = true, Rough = 0.3 })
        .Paint((picture, _) => picture.Oval(216, 166, 150, 40, "gold3").Oval(216, 166, 147, 38.6, "violet1").Oval(216, 166, 126, 32, "gold3")
            .Oval(216, 166, 124, 31, "water1").Area("216,140! 226,162! 310,166! 226,170! 216,192! 206,170! 122,166! 206,162!", "gold2"))
        .Stand("star chart", "60,74 372,74").Stand("great telescope", "208,120").Stand("model of the sky", "404,116")
        .Put(Sets.Candelabra, "170,110 256,110", 6).Put(Sets.BigJar, "18,114 42,110", 9).Put(Sets.Ledgers, "16,196 416,198", 13, 1.3f);

    /// <summary>A tea party in a cave, at which nobody has moved for some time.</summary>
    private static Stage TeaLawn() => new Stage(48, 96) { Dusk = 1 }.Pool(216, 146, 240, 88, 2.9).Pool(216, 50, 150, 70, 1.8)
        .Wall(new(ROCK, 30, 38) { Loose = 1, Seam = 1.2, Mixed = 1.4, Raised = 1.3 }).Grass(GRASS, 0.6)
        .Put(Sets.Pillar, "40,104 120,100 312,100 392,104", 9).Stand("rose bush", "82,108 352,108").Stand("parasol", "410,132")
        .Stand(StatueGarden.OnAPlinth(Townsfolk.PasserBy(1), Facing.Down), "198,102")
        .Stand(StatueGarden.OnAPlinth(Townsfolk.PasserBy(4), Facing.Down), "228,102")
        .Stand(StatueGarden.OnAPlinth(Townsfolk.PasserBy(8), Facing.Down), "258,102").StandInShade("stone tea table", "228,128")
        .Put(Sets.Dripstone, "10,0 84,-8 290,-14 420,4", 0).Put(Sets.Crystal, "16,190 418,194", 10, 1.2f).Flowers("rose5", "110,130 320,140 220,180");

    /// <summary>A wall of drawers, and the round counter on which the clerk sits.</summary>
    public static Stage Vault() => new Stage(49, 96) { Dusk = 1.2 }.Pool(216, 150, 230, 86, 2.7).Pool(216, 50, 240, 80, 2.2)
        .Wall(new("night0 leather0 leather1 leather2 leather3 leather4", 18, 12) { Bond = 0, Mixed = 0.7, Rough = 0.3 })
        .Paint((picture, dice) =>
        {
            // One label and one handle for each drawer. The steps of 18 and 12 are the size of the
            // blocks in the wall above, whose Bond of 0 keeps them in straight columns, so both
            // have to change together. A label 6 wide that begins at 6 leaves 6 on either side,
            // and the handle, 2 wide and four rows lower, sits under its middle. The rows run from
            // 4 to 88, eight in all. Bone4 is named twice, to be drawn more often than bone5.
            for (var y = 4; y < 90; y += 12)
                for (var x = 6; x < WIDE; x += 18)
                    picture.Rect(x, y, 6, 2, dice.Pick<Ink>("bone4", "bone4", "bone5")).Row(x + 2, y + 4, 2, "gold3");
        })
        .Pave(new(FLAGS, 40, 36) { Seam = 1, Mixed = 0.9 }).Moulding(GILT, 94, 3).Stand("ladder up", "216,98")
        .Paint((picture, _) => picture.Oval(114, 165, 62, 15, "gold1").Oval(114, 161, 62, 15, "gold4").Oval(114, 161, 58, 12.6, "violet1")
            .Oval(114, 162, 55, 11, "violet2"))
        .Glow(26, 108, 44).Glow(406, 108, 44).Stand("brazier", "26,116 406,116").Put(Sets.Ledgers, "186,108 246,108", 12)
        .Put(Sets.Letters, "210,140 24,160 400,170", 0);

    /// <summary>Houses like chests of drawers, with their feet in the water.</summary>
    private static Stage FloodedSquare() => new Stage(50, 100) { Dusk = 1.6, Hour = TimeOfDay.Night }.Pool(216, 150, 240, 86, 2.6).LowSun(330, 24, AFTERNOON)
        .Pave(new(CHALK, 40, 30) { Seam = 1, Mixed = 0.9 }).Water("teal0 teal1 teal2 water5 sky5 sky6", 100, 112)
        .Stand(CityThings.Cabinet(5, "Ab", Material.Bone, Material.Blood), "40,104 392,104")
        .Stand(CityThings.Cabinet(5, "Kl", Material.Teal, Material.Gold), "116,102 316,102").Stand(CityThings.GreatArchive(), "216,106")
        .Stand("punt", "90,112").Stand("mooring post", "30,116 386,116").Put(Sets.Letters, "140,150 300,176", 0)
        .AtItsHour().Glow(160, 124, 34, 0.4).Glow(272, 124, 34, 0.4).Put(Sets.LampPost, "160,126 272,126", 5);

    /// <summary>A ledge that winds down into the ink.</summary>
    public static Stage Ledge() => new Stage(51, 98) { Dusk = 1.1 }.Pool(216, 150, 230, 86, 2.9)
        .Paint((picture, _) => picture.Map((x, y, _) =>
            (Math.Sin(double.Hypot((x - 216) / 2.6, y - 84) * 0.5) + Noise.At(x * 0.08, y * 0.3, 51) * 2) switch
            {
                > 2.45 => "violet2", > 2 => "violet1", > 1.2 => "violet0", _ => "night0",
            }))
        .Pave(new(SILL, 36, 26) { Loose = 0.3, Seam = 1.2, Mixed = 1 }, (x, y) => y > 98 + Noise.At(x * 0.05, 1, 51) * 7)
        .Stand("violet crystal", "190,108 244,110 30,116 70,112 350,112 404,118 14,194 418,196")
        .Put(Sets.Letters, "130,130 290,140 200,184", 0).Fireflies("90,50 150,70 300,40 370,66", "violet5");

    /// <summary>Where Ostrey keeps what it needs for the feast.</summary>
    private static Stage LumberRoom() => new Stage(52, 98) { Dusk = 1.2, Uneven = 0.8 }.Pool(216, 150, 230, 86, 2.6).Pool(216, 50, 200, 70, 2)
        .Wall(new(PANEL, 200, 11) { Bond = -1, HasGrain = true }).Window(PANEL, 196, 30, 40, 34, SnowyNight).Garland(0, 430, 24)
        .Pave(new(FLAGS, 44, 38) { Seam = 1, Mixed = 0.9 })
        .Shelves(PANEL, 12, 40, 110, 56, 3, shelf => shelf.Jar(9, Remedy)).Shelves(PANEL, 310, 40, 110, 56, 3, shelf => shelf.Parcel())
        .Stand("wardrobe", "152,104").Stand("heap of sacks", "280,106").Put(Sets.Barrel, "20,122 38,126 410,124", 9).Put(Sets.Parcel, "18,180 414,182", 12)
        .Glow(216, 108, 70).Put(Sets.Lantern, "216,112", 6);

    /// <summary>A cave with every curtain of the Springs in it.</summary>
    private static Stage Hoard()
    {
        // The loop takes every third cloth of these five. As 3 and 5 have no common factor, each
        // cloth hangs once before any comes again; with six cloths only two of them would ever be
        // seen.
        Tone[] cloths = [VELVET, GLAZE, VIOLET_PAPER, DOME, GILT];
        // The rock is laid exactly as in Cave and TeaLawn. The chain stops here so that the
        // curtains hang before the wall but are there before the floor.
        var stage = new Stage(53, 98) { Dusk = 1.1 }.Pool(216, 150, 230, 94, 2.8).Wall(new(ROCK, 30, 38) { Loose = 1, Seam = 1.2, Mixed = 1.4, Raised = 1.3 });
        // Curtains 25 wide hang 24 apart, so each overlaps the next by one and no gap shows the
        // rock. i * 7 % 9 runs through 0, 7, 5, 3, 1, 8, 6, 4, 2; it lowers the top and shortens
        // the cloth by the same amount, which keeps every lower edge at 92. The second curtain,
        // with i = 1, takes cloth 3, DOME, begins at row 21 and is 71 high.
        for (var i = 0; i < 18; i++)
            stage.Curtain(cloths[i * 3 % cloths.Length], i * 24, 14 + i * 7 % 9, 25, 78 - i * 7 % 9);
        // Carpet, bed and candelabra all keep 216 as their middle. The dripstones come last, with
        // rows above the edge, so that they hang in front of the curtains.
        return stage.Pave(new(CAVE_FLOOR, 70, 60) { Loose = 1, Seam = 0.9, Mixed = 0.9, Raised = 0.6 }).Carpet(CARPET, GILT, 176, 256)
            .Stand(Seating.Bed(Material.Violet, hasCanopy: true), "216,122").Stand("taken bed", "40,124 392,124")
            .Stand("heap of curtains", "110,112 14,194 416,196")
            .Put(Sets.Candelabra, "170,110 262,110", 6).Put(Sets.Dripstone, "40,-6 150,-16 290,-14 398,-4", 0);
    }

    /// <summary>
    /// The view from LumberRoom's window, asked point by point, with rows counted within its 34.
    /// Below row 26 or 27 lies snow: x / 5 % 2 shifts its edge by one row every five columns, so
    /// that x 3 has it from row 27 and x 7 from row 28. Above it a point is bone6 where the hash
    /// falls under 0.04, roughly one in twenty-five, and dark otherwise.
    /// </summary>
    private static Ink SnowyNight(int x, int y) => y > 26 + x / 5 % 2 ? "night4" : Noise.Hash(x, y, 2) < 0.04 ? "bone6" : "night1";
}
