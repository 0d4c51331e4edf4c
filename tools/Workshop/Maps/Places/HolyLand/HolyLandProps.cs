/*
 * Paints two sheets of small pictures, walking figures and still props, as pairs of a name and a
 * drawing function that PropBox receives through Things. In HolyLandFolk, Walking spreads one
 * figure over its cells by turning a cell number into a facing and a step. HolyLandProps borrows
 * the pilgrims from HolyLandFolk.PILGRIMS for its deckchairs and its bath, so a change to a
 * pilgrim shows on both sheets. Pilgrims are named by index, so the order of that array decides
 * whom a picture name stands for.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>Those who live on the way to the weather, two of the clouds included.</summary>
internal sealed class HolyLandFolk() : PropBox(SHEET)
{
    public const string SHEET = "Props Holy Land Folk";

    /// <summary>
    /// The order matters twice: the index becomes part of the picture names, and HolyLandProps
    /// takes number 1, the teal one, for the bath.
    /// </summary>
    public static readonly Person[] PILGRIMS = [Pilgrim("rose+1", "skin"), Pilgrim("teal+1", "skin-2"), Pilgrim("gold+1", "skin-1")];

    private static readonly Person CLERK = new()
    {
        Skin = "skin-1",
        Wears =
        [
            (Bodies.Legs, "stone", "gold"), (Gear.Coat, "gold+1", "gold"), (Bodies.Arms, "gold+1"), (Bodies.Head, "skin"), (Hair.Short, "rust-1"),
            (Hair.StrawHat, "gold+1", "gold"),
        ],
    };

    /// <summary>
    /// Sets no Skin, unlike the clerk and the pilgrims, so the default of Person holds here.
    /// </summary>
    private static readonly Person GOATHERD = new()
    {
        Wears =
        [
            (Bodies.Legs, "earth", "leather"), (Clothes.Dress, "moss", "bone"), (Bodies.Arms, "bone+1"), (Clothes.Cloak, "bone+1", "earth"),
            (Bodies.Head, "skin"), (Hair.Plaits, "stone+1", "blood"), (Builds.Earmuffs, "bone+1"), (Clothes.Stick, "earth"),
        ],
    };

    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        .. Walking("weather clerk", CLERK.Frame),
        .. Walking("goatherd", GOATHERD.Frame),
        .. PILGRIMS.SelectMany((pilgrim, i) => Walking($"pilgrim {i}", pilgrim.Frame)),
        .. Walking("small cloud", (facing, step) => SmallCloud(Material.Bone, facing, step)),
        .. Walking("cross cloud", (facing, step) => SmallCloud(Material.Violet, facing, step)),
        .. Walking("postman of long ago", (facing, step) => Opponents.Nash("earth-1").Frame(facing, step).Map(Washes.INK)),
    ];

    /// <summary>
    /// The towel colour goes into both the dress and the turban, so one argument tells the pilgrims
    /// apart at a glance.
    /// </summary>
    private static Person Pilgrim(string towel, string skin) => new()
    {
        Skin = skin,
        Wears =
        [
            (Bodies.Legs, skin, "earth"), (Clothes.Dress, "bone+2", towel), (Bodies.Arms, "bone+2"), (Bodies.Head, "skin"), (Hats.Turban, towel, "bone+1"),
        ],
    };

    /// <summary>
    /// Cells run through three steps of one facing before the next facing begins: cell 7 is facing
    /// 7 / 3 = 2, step 7 % 3 = 1. The frame is painted when the returned function is called, not
    /// while the list is built.
    /// </summary>
    private static IEnumerable<(string Name, Func<Canvas> Draw)> Walking(string name, Func<Facing, int, Canvas> frame) =>
        Enumerable.Range(0, CELLS_A_FIGURE).Select(cell => ($"{name} {cell}", (Func<Canvas>)(() => frame((Facing)(cell / 3), cell % 3))));

    /// <summary>
    /// Facing moves or hides the face, while step changes nothing but the number handed to Low, 5,
    /// 6 or 7, which makes the cloud bob as it goes.
    /// </summary>
    private static Canvas SmallCloud(Material vapour, Facing facing, int step)
    {
        var cloud = Jars.Cloud(22, 16, vapour);
        // Column of the left eye; the right one is 5 further on. Seen from the front, the eyes at
        // 8 and 13 lie evenly about the middle of the 22 columns.
        var eye = facing == Facing.Left ? 5 : facing == Facing.Right ? 11 : 8;
        // Seen from behind it has no face.
        if (facing != Facing.Up)
            cloud.Column(eye, 7, 2, "night1").Column(eye + 5, 7, 2, "night1").Row(eye + 2, 10, 2, "rose3");
        return Low(cloud.Outline(2, 1), 5 + step).ShadeOval(12, 29, 7, 2);
    }
}

/// <summary>Deckchairs, jars, a cup, and an umbrella that is put to its use at last.</summary>
internal sealed class HolyLandProps() : PropBox("Props Holy Land")
{
    /// <summary>
    /// Building this list already paints the canvases handed to Slices, the boat and the umbrella;
    /// the entries with a lambda wait until they are drawn.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("folded deckchair", () => Low(new Canvas(14, 22).Draw(Cloth(12, 20), 1, 1).Frame(1, 1, 12, 20, "earth5").Row(1, 15, 12, "earth4").Outline(), 2)),
        .. HolyLandFolk.PILGRIMS.Select((pilgrim, i) => ($"pilgrim {i} in a deckchair", (Func<Canvas>)(() => Deckchair(pilgrim)))),
        .. Enum.GetValues<Bottled>().Select(weather => ($"jar of {weather}", (Func<Canvas>)(() => Low(Jar(weather), 2)))),
        ("empty weather jar", () => Low(new Canvas(16, 20).Draw(Jars.Empty(14, 18), 1, 1).Outline(), 2)),
        ("Tova's cup", () => Low(Cup(), 3)),
        ("pilgrim in the bath", () => DuvoSheets.Sink(HolyLandFolk.PILGRIMS[1].Frame(Facing.Down, 1), 6, 27, 8, 1, Material.Sky)),
        ("crab in ink", () => Low(Menagerie.Of("Mud Crab").Picture(0.4f, 0)).Map(Washes.INK)),
        ("wet patch", () => Low(new Canvas(16, 9).Oval(8, 4.5, 7, 3.5, "night3").Oval(7, 4, 4, 1.6, "night5"), 2)),
        .. Slices("Tova's boat", new Canvas(48, 32).Draw(Stock.Find("rowing boat").Picture, 4, 17)),
        ("lump of wax", () => Low(WaxThings.Seal(13), 2)),
        .. Slices("open umbrella", Umbrella()),
        ("Mira without her umbrella", () => Heroes.Mira.Without(Gear.Umbrella).Frame(Facing.Down, 1)),
        ("cat in a box", () => Low(Stamp.Draw("k=earth0 o=rust5 r=rust4 w=bone6 p=rose5 b=earth5 c=earth4 d=earth3 s=blood4", """
            ....k.....k.....
            ...kok...kok....
            ...kookkkook..k.
            ...koororook.kok
            ...kokoookok.krk
            kk.kowwpwwok.kok
            kbkkkwwkwwkkkkbk
            .kbbbwbbbwbbbbk.
            .kccccccsccccdk.
            .kcwwwccsccccdk.
            .kccccccsccccdk.
            .kkkkkkkkkkkkkk.
            """), 1)),
        ("Captain Brand in the sea", () => DuvoSheets.Sink(Townsfolk.Brand().Frame(Facing.Left, 1), 2, 29, 7, 1, Material.Sky)),
    ];

    /// <summary>
    /// The jar is 14 by 18 in a canvas of 16 by 20, which leaves one pixel on every side for the
    /// outline.
    /// </summary>
    private static Canvas Jar(Bottled weather) => new Canvas(16, 20).Draw(Jars.Jar(weather, 14, 18, 0), 1, 1).Outline();

    /// <summary>
    /// Stripes two pixels wide: columns 0 and 1 are bone6, 2 and 3 are blood4, and so on.
    /// </summary>
    private static Canvas Cloth(int wide, int high) => new Canvas(wide, high).Map((x, _, _) => x / 2 % 2 == 0 ? "bone6" : "blood4");

    private static Canvas Deckchair(Person sitter)
    {
        // The cloth covers rows 8 to 27; rows 20 to 23 are then darkened by one shade for the
        // hollow of the seat. The posts and bars come after it, so they lie over its edges.
        var chair = new Canvas(WIDE, HIGH).Draw(Cloth(16, 20), 4, 8).Map(4, 20, 16, 4, (_, _, ink) => ink.Step(-1))
            .Rect(2, 6, 2, 25, "earth5").Rect(20, 6, 2, 25, "earth3").Row(2, 7, 20, "earth5").Row(2, 27, 20, "earth4").Outline();
        // The sitter goes on after the chair has its outline, and therefore lies in front of it.
        // The with expression shuts the eyes of a copy, so the shared pilgrim keeps them open on
        // the other sheet.
        return chair.Draw((sitter with { EyesShut = true }).Frame(Facing.Down, 1), 0, -1);
    }

    private static Canvas Cup() => Stamp.Draw("k=night1 a=bone6 b=bone5 r=blood4 w=stone2", """
        .kkkkkkk...
        kawwwwwak..
        kaaaaaabkk.
        kaararabkak
        kaarrrabkak
        kaaaraabkk.
        .kaaaabk...
        ..kkkkk....
        """);

    /// <summary>Held out to the left, over somebody else.</summary>
    private static Canvas Umbrella() => new Canvas(48, 32).Line(24, 18, 34, 31, "earth5").Line(25, 18, 35, 31, "earth2").Draw(new Canvas(48, 32)
        .Oval(23, 21, 15, 11, "water4")
        .Map((x, y, ink) => ink.IsNone || y > 21 - Math.Abs(Math.Sin((x - 8) * Math.PI / 7.5)) * 2.5 ? Ink.None
            : new(Material.Water, ((int)Math.Floor((x - 23.0) / (y - 6) * 1.9) & 1) == 0 ? 4 : 2))
        .Rect(22, 8, 2, 3, "gold5").Outline(), 0, 0);
}
