/*
 * Builds the stages for fights held indoors or close to a house, each as one chain of calls on a
 * new Stage, so calling such a method again starts afresh. The methods are handed over as
 * delegates, in the table ALL or by the constructors of the fight classes; of those here only
 * HalfCastle takes an hour, and null there darkens the window that is otherwise gold. The stages
 * share the tones, and small functions choose the inks for window panes and jars. Positions are
 * bare numbers: parts that belong together repeat each other's edges, so moving one means moving
 * the rest.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Between four walls, of which one is missing.
internal static partial class Arenas
{
    /// <summary>
    /// A tone is six ink names in a string, and here the digit never falls from left to right. A
    /// repeated name flattens the shading: CARPET spends three of its six steps on blood1. Each
    /// stripe is its paper taken one step down in the later places, so VIOLET_PAPER ends in violet2
    /// violet3 rose4 and VIOLET_STRIPE in violet1 violet2 violet3; change them as a pair. The
    /// compiler doesn't check the names inside the strings.
    /// </summary>
    private static readonly Tone
        PANEL = "night0 earth0 earth1 earth2 leather3 leather4", PARQUET = "night0 earth0 earth1 earth2 earth3 leather4",
        CARPET = "night0 blood0 blood1 blood1 blood1 blood2", VELVET = "night0 blood0 blood1 blood2 blood3 rose4",
        GILT = "night0 earth1 earth3 gold3 gold4 gold6",
        VIOLET_PAPER = "night0 violet0 violet1 violet2 violet3 rose4", VIOLET_STRIPE = "night0 violet0 night1 violet1 violet2 violet3",
        ROSE_PAPER = "violet0 rose1 rose2 rose3 rose4 rose5", ROSE_STRIPE = "violet0 rose1 blood1 rose2 rose3 rose4";

    /// <summary>Half a castle; the other half was sold.</summary>
    internal static Stage HalfCastle(TimeOfDay? hour) => new Stage(17, 96) { Dusk = 1.5, Hour = hour }
        .Pool(216, 150, 250, 88, 2.5).Pool(120, 40, 140, 70, 1.6).LowSun(340, 74, AFTERNOON)
        .Ridge("teal4", 94, 22, 6, 2, "teal5").Battlements(new(CASTLE, 26, 13) { Mixed = 1 }, 268)
        .Curtain("night0 blood1 blood2 blood3 blood4 gold5", 40, 22, 24, 50).Curtain("night0 blood1 blood2 blood3 blood4 gold5", 190, 22, 24, 50)
        .Pave(new(CASTLE, 24, 24) { Loose = 0.7, Seam = 1, Mixed = 0.9 }).Put(Sets.Block, "300,110 336,104", 15).Put(Sets.Barrel, "18,114 236,108", 9)
        .Put(Sets.Notice, "82,112", 10).Put(Sets.Block, "412,196", 16).AtItsHour("160,110")
        .Window(hour == null ? CASTLE : ROCK, 112, 36, 22, 34, (_, y) => hour == null ? y < 12 ? "night1" : "night0" : y < 12 ? "gold6" : "gold5");

    /// <summary>
    /// Shelves and windows stand side by side with a gap between them, reckoned as left edge plus
    /// width: 8 to 58, 70 to 120, 140 to 182, 196 to 236, 250 to 292, 306 to 424. The panes are
    /// coloured by x + y, which gives slanting bands of light. The bounds suit coordinates counted
    /// from the pane's own corner, so a pane of another size needs other bounds: 50 and 84 for the
    /// large one, 40 and 60 for the small.
    /// </summary>
    internal static Stage CountingHouse() => new Stage(18, 98) { Dusk = 1.3, Uneven = 0.8 }.Pool(216, 150, 230, 86, 2.7).Pool(216, 46, 150, 70, 2.2)
        .Wall(new(PANEL, 40, 60) { Bond = 0 })
        .Shelves(PANEL, 8, 4, 50, 90, 6, shelf => shelf.Books(Material.Blood, Material.Leather, Material.Earth))
        .Window(GILT, 70, 16, 50, 74, (x, y) => x + y < 50 ? "gold6" : x + y < 84 ? "gold5" : "leather5", 1)
        .Shelves(PANEL, 306, 4, 118, 90, 6, shelf => shelf.Books(Material.Blood, Material.Leather, Material.Moss))
        .Shelves(PANEL, 140, 4, 42, 90, 6, shelf => shelf.Books(Material.Blood, Material.Earth))
        .Shelves(PANEL, 250, 4, 42, 90, 6, shelf => shelf.Books(Material.Blood, Material.Earth))
        .Window(GILT, 196, 16, 40, 58, (x, y) => x + y < 40 ? "gold6" : x + y < 60 ? "gold5" : "leather5", 3)
        .Pave(new(PARQUET, 60, 13) { Bond = -1, HasGrain = true, Rough = 0.3 })
        .Carpet(CARPET, GILT, 170, 262).Put(Sets.Ledgers, "40,112 360,110 392,118", 12).Put(Sets.Coins, "130,112 300,114", 8)
        .Put(Sets.Ledgers, "20,188 412,192", 13, 1.3f)
        .Put(Sets.Candelabra, "166,108 268,108", 6).Desk(94, 150);

    /// <summary>
    /// The curtains repeat the left and right edges of their windows: 126 + 34 = 160 and 272 + 34 =
    /// 306. The lower moulding is set at 68, two above the 70 given to the panelling, and
    /// Restaurant keeps the same distance with 70 and 72. The middle portrait starts at 201 and is
    /// 30 wide, which centres it on 216.
    /// </summary>
    public static Stage HouseHallow() => new Stage(20, 98) { Dusk = 1.1, Uneven = 0.2 }.Pool(216, 150, 220, 86, 3).Pool(216, 50, 190, 70, 2)
        .Wall(new(VIOLET_PAPER, 9, 98) { Other = VIOLET_STRIPE, Bond = 0, Seam = 0, Mixed = 0, Raised = 0, Rough = 0.2 }).Moulding(GILT, 4, 4)
        .Wall(new(PANEL, 34, 26) { Bond = 0 }, 70).Moulding(GILT, 68, 3)
        .Window(PANEL, 126, 12, 34, 50, RedDusk).Window(PANEL, 272, 12, 34, 50, RedDusk).Curtains(VELVET, 126, 160, 4, 88).Curtains(VELVET, 272, 306, 4, 88)
        .Portrait(GILT, 201, 35, 30, 38).Portrait(GILT, 42, 35, 24, 29).Portrait(GILT, 368, 35, 24, 29)
        .Pave(new(MARBLE_DARK, 32, 32) { Other = MARBLE_LIGHT, Bond = 0, Seam = 0.6, Mixed = 0.5, Raised = 0.5, Rough = 0.5 })
        .Glow(86, 62, 40, 1).Glow(346, 62, 40, 1).Put(Sets.Candelabra, "86,112 346,112", 7, 1.3f).Put(Sets.Coffin, "24,112 410,112", 11)
        .Put(Sets.Candelabra, "18,200 416,202", 8, 1.6f);

    /// <summary>
    /// The herbs hang at 13 because the moulding starts at 6 and is 7 deep. The two shelves reach
    /// from 16 to 146 and from 286 to 416, mirrored about 216, which leaves the middle free for the
    /// still and the coffins.
    /// </summary>
    public static Stage Pantry() => new Stage(21, 100) { Dusk = 0.9 }.Pool(216, 150, 210, 86, 3).Pool(216, 60, 150, 70, 2)
        .Wall(new(MASONRY, 24, 12) { Mixed = 1.3 }).Moulding(SHELF, 6, 7)
        .Shelves(SHELF, 16, 22, 130, 72, 4, shelf => shelf.Jar(9, Remedy)).Shelves(SHELF, 286, 22, 130, 72, 4, shelf => shelf.Jar(9, Remedy))
        .Pave(new(CAVE_FLOOR, 40, 36) { Loose = 0.3, Seam = 1.3, Mixed = 1 })
        .Put(Sets.Herbs, "170,13 196,13 236,13 262,13", 0).Put(Sets.Coffin, "160,112 272,112", 11).Glow(Material.Moss, 216, 100, 70)
        .Put(Sets.Still, "216,112", 16)
        .Put(Sets.Barrel, "34,124 396,126", 9).Put(Sets.BigJar, "16,196 408,196", 10);

    /// <summary>
    /// Both windows get their view from Harbour, which depends on nothing but x and y, so the two
    /// panes look alike. They mirror about 216, since 60 + 372 is twice that, and their curtains
    /// end at 60 + 70 = 130 and 302 + 70 = 372.
    /// </summary>
    public static Stage Restaurant() => new Stage(25, 98) { Dusk = 1.4, Uneven = 0.2 }.Pool(216, 150, 230, 86, 2.7).Pool(216, 46, 220, 70, 2)
        .Wall(new(ROSE_PAPER, 12, 98) { Other = ROSE_STRIPE, Bond = 0, Seam = 0, Mixed = 0, Raised = 0, Rough = 0.2 }).Moulding(GILT, 2, 4)
        .Wall(new(PANEL, 30, 24) { Bond = 0 }, 72).Moulding(GILT, 70, 3)
        .Window(PANEL, 60, 14, 70, 48, Harbour, 4).Window(PANEL, 302, 14, 70, 48, Harbour, 4).Curtains(VELVET, 60, 130, 6, 84).Curtains(VELVET, 302, 372, 6, 84)
        .Tureen(216, 52)
        .Pave(new(PARQUET, 70, 13) { Bond = -1, HasGrain = true, Rough = 0.3 }).Carpet(CARPET, GILT, 150, 282).Glow(86, 92, 50).Glow(346, 92, 50)
        .Put(Sets.Table, "24,116 400,116", 22).Put(Sets.Table, "18,190 414,194", 24, 1.2f).Put(Sets.Candelabra, "164,108 268,108", 6);

    /// <summary>High tide, in a post office.</summary>
    private static Stage SortingHall() => new Stage(26, 96) { Dusk = 1 }.Pool(216, 150, 230, 86, 3).Pool(216, 40, 200, 80, 2)
        .Wall(new(PANEL, 40, 60) { Bond = 0 })
        .Shelves(PANEL, 24, 6, 120, 84, 7, shelf => shelf.Pigeonhole(10)).Shelves(PANEL, 156, 6, 120, 84, 7, shelf => shelf.Pigeonhole(10))
        .Shelves(PANEL, 288, 6, 120, 84, 7, shelf => shelf.Pigeonhole(10))
        .Water("night0 water0 teal1 teal2 teal3 sky5", 94, 256)
        .Pave(new(CAVE_FLOOR, 40, 40) { Bond = 0.5, Seam = 1, Mixed = 0.9 },
            // A dry place for the party, who may fall asleep there.
            (x, y) => Noise.Rough(x * 0.02, y * 0.05, 6) * 1.4 - Math.Abs(x - 216) / 400.0 > 0.36
                || double.Hypot((x - 308) / 84.0, (y - 142) / 37.0) < 0.9 + Noise.At(x * 0.05, y * 0.15, 6) * 0.2)
        .Put(Sets.Pillar, "14,112 150,104 282,104 418,112", 9).Put(Sets.Parcel, "96,116 340,118", 12)
        .Put(Sets.Letters, "60,140 250,126 380,150 130,184 300,186", 0);

    /// <summary>
    /// Three shelves with equal gaps of 16: 10 to 134, 150 to 282, 298 to 422. Weather is passed as
    /// a method, not called here, so that it can choose afresh from the dice of the shelf it is
    /// given.
    /// </summary>
    public static Stage CloudStore() => new Stage(34, 96) { Dusk = 1 }.Pool(216, 150, 230, 86, 2.9).Pool(216, 40, 200, 80, 2)
        .Wall(new("night0 night1 violet1 violet2 violet3 violet4", 40, 60) { Bond = 0 })
        .Shelves(VIOLET_SHELF, 10, 4, 124, 88, 4, shelf => shelf.Jar(13, Weather)).Shelves(VIOLET_SHELF, 150, 4, 132, 88, 4, shelf => shelf.Jar(13, Weather))
        .Shelves(VIOLET_SHELF, 298, 4, 124, 88, 4, shelf => shelf.Jar(13, Weather))
        .Pave(new("night0 night1 violet1 night2 violet3 night4", 32, 32) { Bond = 0, Seam = 1, Mixed = 1, Rough = 0.5 }).Glow(Material.Sky, 60, 108, 50)
        .Glow(Material.Violet, 370, 108, 50).Put(Sets.BigJar, "24,116 392,116", 9).Put(Sets.BigJar, "18,200 412,202", 10, 1.5f)
        .Fireflies("120,104 320,106 220,102", "sky6");

    /// <summary>Shelves like streets, and the street is wet.</summary>
    public static Stage Archive() => new Stage(38, 96) { Dusk = 1.6 }.Pool(216, 150, 230, 86, 2.9).Pool(216, 50, 120, 80, 2.4)
        .Wall(new(PANEL, 40, 60) { Bond = 0 })
        .Shelves(PANEL, 4, 2, 84, 92, 5, shelf => shelf.Books(Material.Teal, Material.Leather, Material.Earth, Material.Water))
        .Shelves(PANEL, 98, 14, 70, 80, 5, shelf => shelf.Books(Material.Teal, Material.Leather, Material.Water))
        .Shelves(PANEL, 178, 26, 76, 68, 5, shelf => shelf.Books(Material.Teal, Material.Earth))
        .Shelves(PANEL, 264, 14, 70, 80, 5, shelf => shelf.Books(Material.Teal, Material.Leather, Material.Water))
        .Shelves(PANEL, 344, 2, 84, 92, 5, shelf => shelf.Books(Material.Teal, Material.Leather, Material.Earth, Material.Water))
        .Pave(new("night0 water0 teal0 teal1 bone3 bone4", 60, 14) { Bond = -1, HasGrain = true, Rough = 0.3 })
        .Puddle("night0 water0 teal1 teal2 teal4 gold6", 120, 120, 60, 6)
        .Puddle("night0 water0 teal1 teal2 teal4 gold6", 310, 176, 70, 8).Glow(93, 96, 44).Glow(339, 96, 44).Put(Sets.LampPost, "93,110 339,110", 5)
        .Put(Sets.Ledgers, "28,112 400,112", 12).Put(Sets.Ledgers, "16,196 416,198", 13, 1.3f);

    /// <summary>One lit window in the rain.</summary>
    public static Stage KitchenDoor() => new Stage(39, 96) { Dusk = 1.3 }.Pool(124, 120, 150, 60, 2.4).Pool(216, 150, 250, 84, 2.4)
        .Sky(0, (0, "night2"), (20, "night1"), (60, "night0")).Firs("teal0", 70, 96, 40, 70).Firs("night0", 30, 96, 20, 40)
        .Grass("night0 night0 teal0 leaf1 leaf2 moss3", 0.7)
        .Road("night0 night0 earth0 bone2 bone3 bone4", "night0 night0 teal0 leaf1 leaf2 moss3", 124, 130, 40)
        .Stand(Maps.KitchenDoor.Cottage with { Picture = Maps.KitchenDoor.Cottage.Picture.Map(LIT_PANES) }, "124,106").Glow(92, 112, 36, 0.25)
        .Puddle("night0 night1 night2 water2 night4 gold6", 280, 134, 40, 4)
        .Puddle("night0 night1 night2 water2 night4 gold6", 60, 178, 50, 5).Put(Sets.Fence, "26,108 246,106 298,106 350,106 402,108", 0)
        .Stand(Stock.Find("apple tree").Dyed("leaf>teal-2 moss>teal-2 blood>rose-1 earth>night-1"), "380,114")
        .Put(Sets.Reeds, "12,204 420,204", 0).Put(Sets.Letterbox, "212,112", 6).GardenGate(124, 158).Rain(260);

    /// <summary>
    /// These are read when a stage is built. C# leaves the order of static initialisers open
    /// between the parts of a partial class, so a static field in another part must not read them
    /// in its own initialiser.
    /// </summary>
    private static readonly Tone CASTLE = "night0 stone1 stone2 bone3 bone4 bone5", MARBLE_DARK = "night0 night0 night1 violet1 violet1 violet2",
        MARBLE_LIGHT = "night0 violet0 violet1 violet2 violet3 rose4", VIOLET_SHELF = "night0 night0 violet0 violet1 violet2 violet3";

    /// <summary>
    /// Turns the sky inks of the cottage picture to gold, which lights its windows in KitchenDoor.
    /// The with expression there puts the recoloured picture on a copy, so the cottage kept by
    /// Maps.KitchenDoor stays as it is. The Maps prefix is needed, because inside this class the
    /// bare name means the method.
    /// </summary>
    private static readonly InkTable LIT_PANES = Palette.Swap("sky>gold+1");

    /// <summary>
    /// Colours a pane in bands from violet at the top to night at the bottom, with noise shifting y
    /// so that the edges waver. The arms are tried from the top, so the largest bound has to come
    /// first; with &gt; 18 in front, the lower bands would never show. Where the noise is 0, row 20
    /// gives blood2, row 31 blood3, row 41 rust4 and row 49 night0.
    /// </summary>
    private static Ink RedDusk(int x, int y) =>
        (y + Noise.At(x * 0.1, y * 0.5) * 10) switch { > 48 => "night0", > 40 => "rust4", > 30 => "blood3", > 18 => "blood2", _ => "violet1" };

    /// <summary>
    /// Paints water below row 32, a black skyline above it and sky over that, using remainders in
    /// place of dice, so the view is the same each time. The skyline starts three rows lower where
    /// x * 5 % 17 exceeds 8: column 1 gives 5 and starts at row 23, column 2 gives 10 and starts at
    /// row 26. Lit windows need x divisible by 7 and y by 3, as at 7,24. Glints on the water repeat
    /// every 23 columns, in row 33 at 11, 34 and 57.
    /// </summary>
    private static Ink Harbour(int x, int y) => y > 32 ? (x * 7 + y * 13) % 23 == 0 ? "gold5" : "water1"
        : y > 22 + (x * 5 % 17 > 8 ? 3 : 0) ? x * 11 % 7 == 0 && y % 3 == 0 ? "gold6" : "night0" : (x * 31 + y * 57) % 97 == 0 ? "bone6" : y > 12 ? "violet2"
            : "night1";

    /// <summary>
    /// The var pattern matches whatever was picked and gives it a name, so the dice are asked once
    /// and both upper inks share a hue. The steps follow the light of the shelf: with Light at 1
    /// the inks get 1, 2 and 4.
    /// </summary>
    private static Ink[] Remedy(Shelf shelf) =>
        shelf.Dice.Pick<Material>(Material.Moss, Material.Blood, Material.Gold, Material.Violet, Material.Teal) is var hue
        ? [new(Material.Water, shelf.Light), new(hue, shelf.Light + 1), new(hue, shelf.Light + 3)]
        : [];

    /// <summary>
    /// Three inks for each jar, as in Remedy. The last arm takes whatever is not 0 to 3, so a wider
    /// roll without a new arm would only bring more rust and gold.
    /// </summary>
    private static Ink[] Weather(Shelf shelf) => shelf.Dice.Roll(0, 4) switch
    {
        0 => ["water2", "stone3", "gold6"],
        1 => ["water2", "sky4", "sky6"],
        2 => ["water1", "violet3", "bone6"],
        3 => ["water3", "bone5", "bone6"],
        _ => ["water2", "rust4", "gold6"],
    };
}
