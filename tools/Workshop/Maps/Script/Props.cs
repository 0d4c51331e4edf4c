/*
 * Supplies small pictures, each a name with a function that draws it, for events to show by that
 * name. The base class reads Things in order: the place in the list fixes figure, facing and step
 * on the sheet, and the name becomes a key in one lookup for all boxes, which fails if a name
 * comes twice. Some pictures are typed here as letters, others are borrowed from icons, people and
 * drawn files. The functions wait until somebody calls them, as Picture does.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Gallery;
using Quillmere.Workshop.Icons;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.People;

namespace Quillmere.Workshop.Maps;

/// <summary>The props that every region may need, and those of the first ones.</summary>
internal sealed class Props() : PropBox(PREFIX)
{
    /// <summary>
    /// Range takes a start and a count, so nine from 4 gives 4 to 12 o'clock. The guests in bed
    /// come after the hours: one hour more would push each guest on by a cell.
    /// </summary>
    private const int HOURS = 9;

    /// <summary>
    /// Read once and shared by the mailbag, the flowered curtain, the toes and the curtain rod. A
    /// name missing from it shows only when that thing is drawn, as the lookup stands inside its
    /// function.
    /// </summary>
    private static readonly Dictionary<string, Canvas> _quarry = Drawn.Pictures("quarry.things.txt");

    /// <summary>
    /// Three steps make a facing and twelve cells a figure, counted from 0: "parcel" is place 7, so
    /// figure 0, facing 2, step 1; "empty bed", place 12, opens figure 1. A spread takes as many
    /// places as it yields, so one painting more moves whatever follows. Low leaves one pixel under
    /// a thing, and -1 cancels it, as for the curtain and its rod.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Canvas> Draw)> Things =>
    [
        ("chest", () => Low(Drawn.Pictures("underground.things.txt")["chest"])),
        ("open chest", () => Low(OpenChest())),
        ("letter", () => Low(ItemSheet.Icon("postcard"), 4)),
        ("corner of a letter", () => Low(Stamp.Draw("a=bone6 b=bone4 r=blood4", "aaaaaaaa\nabaaraba\naabaabaa\n.aabbaaa\n...aaaaa"), 2)),
        ("letter on an arrow", () => Low(Stamp.Draw("s=stone5 w=earth4 a=bone6 b=bone4 r=blood4 f=leaf4", """
            ...s...
            ..sss..
            ...w...
            ...w...
            aaawaaa
            abawara
            aabwbaa
            aaawaaa
            ...w...
            ..fwf..
            ..fwf..
            ..f.f..
            """), 8)),
        ("satchel", () => Low(ItemSheet.Icon("all"), 2)),
        ("loaf", () => Low(ItemSheet.Icon("bread"), 2)),
        ("parcel", () => Low(ItemSheet.Icon("parcel3"), 1)),
        ("Duvo in bed", () => new Canvas(WIDE, HIGH).Draw((Heroes.Duvo with { EyesShut = true }).Frame(Facing.Down, 1).Cut(4, 8, 16, 10), 0, 12)),
        ("Pell in a tree", () => InTheLeaves(Townsfolk.Sheets.First(sheet => sheet.Sheet == "Orchards").People[2])),
        ("glint", () => Low(Stamp.Draw("a=bone6 b=gold5", "...a...\n...a...\n..bab..\naaaaaaa\n..bab..\n...a...\n...a..."), 6)),
        ("kobold in bed", () => Low(KoboldThings.CampBed(KoboldThings.Cot(Material.Rose)))),
        ("empty bed", () => Low(KoboldThings.CampBed(Seating.Bed(Material.Rose, tiles: 1, Material.Earth)))),
        ("mailbag", () => Low(_quarry["mailbag"], 2)),
        ("flowered curtain", () => Low(_quarry["flowered curtain"], -1)),
        ("toes", () => Low(_quarry["toes"], 6)),
        ("curtain rod", () => Low(_quarry["curtain rod"], -1)),
        ("parasol", () => Low(Stamp.Draw("k=violet0 a=violet5 b=violet4 c=violet3 w=earth4", """
            ....kkkkkkk....
            ..kkaabababkk..
            .kabaabaabacck.
            kabbabbabbabcck
            kkkkckkbkkckkkk
            .......w.......
            .......w.......
            .......w.......
            .....w.w.......
            ......ww.......
            """))),
        ("places", () => Low(Stamp.Draw("a=bone6 b=bone5 c=stone4 d=stone5", "d..aaaa..d\nd.abbbba.d\nd.abbbba.d\nc..aaaa..c"), 6)),
        .. HallowPaintings.All.Select((_, i) => ($"painting {HallowPaintings.FIRST_ITEM + i}", (Func<Canvas>)(() => Low(HallowPaintings.Small(i), 7)))),
        ("dumpling", () => Low(Stamp.Draw("k=bone2 a=bone6 b=bone5 c=bone4 n=night1", """
            ....kkkk....
            ..kkaabbkk..
            .kaababbbck.
            kaannabnnbck
            kabbbnbbbcck
            kbbbbbbbccck
            .kkckkkckkk.
            ..kk...kk...
            """))),
        ("dish", () => Low(Stamp.Draw("k=stone1 a=stone6 b=stone5 c=stone4 s=rust4 r=rust5", """
            ......kk......
            ....kkabkk....
            ..kkaabbbckk..
            .kaabbbbbbcck.
            kkkkkkkkkkkkkk
            .kccccccccccck
            ..kkkkkkkkkkk.
            """))),
        ("wool", () => Low(Stamp.Draw("k=violet0 a=violet5 b=violet4 c=violet3 d=violet2 g=gold5", """
            ....kkkkk...
            ..kkabbcbkk.
            .kabacbacbck
            .kbacbgggcbk
            kabcbagbgbck
            kcbabcbgcbdk
            .kcbacbabdk.
            ..kkkkkkkkkk
            """))),
        .. Slices("castle gate", Gates.Castle), .. Slices("inky dog", Dog(asleep: false)), .. Slices("sleeping dog", Dog(asleep: true)),
        .. Enumerable.Range(4, HOURS).Select(hour => ($"{hour} o'clock", (Func<Canvas>)(() => Hands(hour)))),
        .. Enumerable.Range(0, 4).Select(guest => ($"guest {guest} in bed", (Func<Canvas>)(() => new Canvas(WIDE, HIGH).Draw(Townsfolk.Asleep(guest), 8, 12)))),
    ];

    /// <summary>
    /// The top 25 rows of the person are set down at row 3 and fill rows 3 to 27. The leaves begin
    /// at row 22 and are drawn second, so they hide the lower end; drawn first, they would lie
    /// behind it.
    /// </summary>
    private static Canvas InTheLeaves(Person person) => new Canvas(WIDE, HIGH).Draw(person.Frame(Facing.Down, 1).Cut(0, 0, WIDE, 25), 0, 3)
        .Draw(Stamp.Draw("k=leaf1 a=leaf4 b=leaf3 r=rust4", """
            ...kk.......kk......
            ..kabk.kk..kaak.kk..
            .kaabbkaak.kabbkabk.
            kabbkbbabbkabbrkabbk
            kbbkabbrbbkbkabbbkbk
            .kkkbbkkbbkkkkbbkkk.
            """), 2, 22);

    /// <summary>Buttons, the size of a cart. Awake he has been in the ink; asleep he lies on his back.</summary>
    private static Canvas Dog(bool asleep) => asleep ? Post.ButtonsAsleep.Picture(1, 0, turned: true) : Menagerie.Of("Buttons").Picture(0.56f, 0);

    /// <summary>
    /// The shut chest is place 0 and this one place 1, so the two differ only in their step. Low
    /// centres each by its own width, so another width here could make the chest jump aside as it
    /// opens.
    /// </summary>
    private static Canvas OpenChest() => Stamp.Draw("k=earth0 b=earth4 c=earth3 d=earth2 i=gold4 j=gold5 l=gold2 o=earth1", """
        ..kkkkkjkkkkk...
        .kjjjjjjjjjiik..
        .kjddddddddolk..
        .kjdccccccdolk..
        .kidccccccdolk..
        .kiddddddddolk..
        .kkkkkkkkkkkkk..
        kjkkkkkkkkkkkik.
        kjkoooooooookik.
        kjkoooooooookik~
        kjkooddddddokik~
        kijjjjjjjjjjiik~
        kibbbbbllbbbcik~~
        kibccccccccddik~~
        killlllllllllik~
        .kkkkkkkkkkkkk~.
        """);

    /// <summary>For clocks whose faces have none of their own.</summary>
    private static Canvas Hands(int hour)
    {
        // Whole numbers are the edges between pixels: this point lies between columns 11 and 12
        // and rows 15 and 16, in the middle of the four pixels painted last.
        const double MIDDLE_X = 12, MIDDLE_Y = 16;
        // The long hand is the same for each hour, since only full hours are shown. It has one
        // column on either side of the middle.
        var hands = new Canvas(WIDE, HIGH).Column(11, 7, 9, "night1").Column(12, 7, 9, "night1");
        // Thirty degrees an hour, clockwise from the top. Sine goes right and cosine up, hence the
        // minus below, as rows count downwards. At 4 they are 0.87 and -0.5, so the tip, 6.25
        // long, falls on column 17, row 19.
        var (sin, cos) = Math.SinCos(hour * Math.PI / 6);
        // Quarter steps leave no gap along the hand, and three points across make it about two
        // pixels thick. At 12 it falls into the columns of the long hand, in the same colour.
        for (var length = 0.0; length < 6.5; length += 0.25)
            for (var side = -0.5; side <= 0.5; side += 0.5)
                hands[(int)Math.Floor(MIDDLE_X + sin * length + cos * side), (int)Math.Floor(MIDDLE_Y - cos * length + sin * side)] = "night1";
        // Comes last, so that the pivot covers the inner ends of both hands.
        return hands.Rect(11, 15, 2, 2, "blood4");
    }
}
