/*
 * Holds the colours of the title view for three hours: Day, Sunset and Night. Some members are
 * finished inks, such as Sky, Cloud and Veil, which painters use directly; the InkTable members
 * turn an ink of the evening painting into that of the hour. The required members make the
 * compiler refuse an hour that forgets a colour; Stars alone may be left out and is then 0.
 * DriftingSky.Mist picks from Cloud by index, so the length and order of that array matter.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>The colours of the view at one time of day. Everything is painted for the evening and led to other hours by tables.</summary>
internal sealed class Hour
{
    public required string Name { get; init; }

    /// <summary>Bands from the horizon upwards, with the height at which each begins.</summary>
    public required (int Height, Ink Ink)[] Sky { get; init; }

    /// <summary>From dark to light.</summary>
    public required Ink[] Cloud { get; init; }

    /// <summary>
    /// DriftingSky gives this one ink to all strokes of the veil, with no shading.
    /// </summary>
    public required Ink Veil { get; init; }

    /// <summary>How many there are to see.</summary>
    public int Stars { get; init; }

    /// <summary>Sun or moon: its height on the picture, its halo, its face.</summary>
    public required (int Y, int R, Ink Halo, Ink Face) Light { get; init; }

    /// <summary>What the water makes of the colours of the sky.</summary>
    public required InkTable Water { get; init; }

    /// <summary>
    /// Glitter, Ripple and Reflection are final inks and have to be matched to Water by hand.
    /// Sunset and Night glitter in the ink that Water gives for Bone (gold6, night5); Day goes
    /// brighter, with bone6 against sky6.
    /// </summary>
    public required Ink Glitter { get; init; }
    public required Ink Ripple { get; init; }
    /// <summary>
    /// In the three hours this is one shade below the ink that Water falls back on: water3 under
    /// water4, night2 under night3, night1 under night2.
    /// </summary>
    public required Ink Reflection { get; init; }

    /// <summary>The far shore has the colour of the air.</summary>
    public required InkTable Far { get; init; }
    /// <summary>
    /// An evening night2 becomes stone3 by day, stays at sunset and becomes night1 at night. Each
    /// hour treats moss5 apart from other moss; Islets uses it as the light ink of its Middle and
    /// Near sets.
    /// </summary>
    public required InkTable Near { get; init; }
    /// <summary>
    /// Day and Sunset leave these inks alone. Night takes a lantern table and has to write
    /// Kit.Light, because plain Light would mean the property of this class.
    /// </summary>
    public required InkTable People { get; init; }
    public required InkTable Lettering { get; init; }
    /// <summary>
    /// Dark water inks by day, the same gold pair at sunset and at night.
    /// </summary>
    public required (Ink Light, Ink Glow) Window { get; init; }

    /// <summary>
    /// Must stand above the hours: static fields are set in the order of the text, and an hour
    /// built earlier would get null for its unchanged tables.
    /// </summary>
    private static readonly InkTable _same = new(ink => ink);

    /// <summary>Four o'clock, for a hundred years.</summary>
    public static readonly Hour Day = new()
    {
        Name = "Day",
        Sky = [(0, "gold6"), (5, "sky6"), (22, "sky5"), (52, "water5"), (92, "water4"), (136, "water3")],
        Cloud = ["water4", "water5", "sky6", "bone6", "bone6"],
        Veil = "sky6",
        Light = (62, 13, "gold6", "bone6"),
        Water = new(ink =>
            ink.Material switch { Material.Gold => (Ink)"sky6", Material.Sky => ink.Shade > 5 ? "sky5" : "sky4", Material.Bone => "sky6", _ => "water4" }),
        Glitter = "bone6",
        Ripple = "sky5",
        Reflection = "water3",
        Far = Palette.Swap("night>sky+1"),
        Near = new(ink => ink.Material switch
        {
            Material.Night => new Ink(Material.Stone, ink.Shade + 1),
            Material.Leather => new Ink(Material.Bone, ink.Shade),
            Material.Gold => "bone6",
            Material.Moss => ink.Shade == 5 ? "moss5" : new Ink(Material.Leaf, ink.Shade + 1),
            Material.Teal => new Ink(Material.Leaf, ink.Shade + 1),
            _ => ink,
        }),
        People = _same,
        Lettering = _same,
        Window = ("water2", "water4"),
    };

    /// <summary>
    /// The hour nearest to the painting: three tables change nothing, and Near only turns moss5 to
    /// gold5. Water names the materials of this sky and its clouds one by one; the water inks of
    /// the upper sky fall to the last case, night3. The light stands at 131, far lower on the
    /// picture than by day (62) or night (58).
    /// </summary>
    public static readonly Hour Sunset = new()
    {
        Name = "Sunset",
        Sky = [(0, "gold6"), (8, "leather5"), (20, "rose5"), (36, "night5"), (56, "night4"), (82, "night3"), (112, "water3"), (140, "water2")],
        Cloud = ["night3", "night4", "violet5", "rose5", "gold6"],
        Veil = "rose5",
        Light = (131, 14, "gold6", "bone6"),
        Water = new(ink => ink.Material switch
        {
            Material.Bone => "gold6",
            Material.Gold => "leather5",
            Material.Leather => "rose5",
            Material.Rose or Material.Violet => "night4",
            Material.Night => new Ink(Material.Night, ink.Shade == 5 ? 4 : 3),
            _ => "night3",
        }),
        Glitter = "gold6",
        Ripple = "night4",
        Reflection = "night2",
        Far = _same,
        Near = new(ink => ink == "moss5" ? "gold5" : ink),
        People = _same,
        Lettering = _same,
        Window = ("gold5", "gold6"),
    };

    /// <summary>What nobody alive has seen.</summary>
    public static readonly Hour Night = new()
    {
        Name = "Night",
        Sky = [(0, "night3"), (14, "night2"), (44, "night1"), (96, "water1"), (130, "water1")],
        Cloud = ["night1", "night2", "night2", "night3", "night4"],
        Veil = "night2",
        Stars = 120,
        Light = (58, 11, "night3", "bone6"),
        Water = new(ink => ink.Material switch { Material.Night => new Ink(Material.Night, Math.Max(2, ink.Shade)), Material.Bone => "night5", _ => "night2" }),
        Glitter = "night5",
        Ripple = "night3",
        Reflection = "night1",
        Far = Palette.Swap("night>night-2"),
        Near = new(ink => ink.Material switch
        {
            Material.Night => new Ink(Material.Night, ink.Shade - 1),
            Material.Leather => new Ink(Material.Night, ink.Shade - 1),
            Material.Gold => "sky4",
            Material.Moss => ink.Shade == 5 ? "sky3" : new Ink(Material.Teal, ink.Shade - 1),
            Material.Teal => new Ink(Material.Teal, ink.Shade - 1),
            _ => ink.Step(-1),
        }),
        People = Kit.Light.Lantern[4],
        Lettering = Palette.Swap("gold>sky leather>water"),
        Window = ("gold5", "gold6"),
    };
}
