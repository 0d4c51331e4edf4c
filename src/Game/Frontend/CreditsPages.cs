/*
 * Maps page names to the words and layout from which CreditsPageManager builds a CreditsPage. Dark
 * and OverMap put their sections into a single column, with or without the backdrop, while
 * Section, Names and Corner make the sections themselves. Entries that need another row height,
 * the full width or a lettered first line change the finished record with a with expression. Pages
 * with two columns or an overall header call the record's constructor directly.
 */
using static Quillmere.CreditsAlignment;

namespace Quillmere;

/// <param name="Columns">Of sections, from the top down.</param>
internal sealed record CreditsPageText(bool ShowAlphaLayer, string OverallHeader, params CreditsSectionViewModel[][] Columns);

/// <summary>Who made the game. Scripts call the pages by these names.</summary>
internal static class CreditsPages
{
    /// <summary>So that a full page keeps clear of the screen's edges.</summary>
    private const int CLOSE = 15;

    /// <summary>
    /// Names must match in case as well, and a name entered twice keeps its later page without an
    /// error. An empty line still takes a row, so both columns of "publisher" have twelve rows and
    /// begin at the same height. In "testing" both columns come to 8 * 15 + 14 + 15 + 2 + 3 * 15 =
    /// 196; the heading of one blank there has a length above zero and so counts as a heading.
    /// </summary>
    public static readonly Dictionary<string, CreditsPageText> ALL = new()
    {
        ["quillmere"] = Dark(Names("Quillmere")),
        ["harrowlark"] = Dark(
            Section("Written and Created by", "Odette Marrowick"),
            Section("Coding by", "Tamsin Vellory"),
            Section("Published by", "Korvath"),
            Section("Made with", "Ink, tea and patience")),

        ["intro-presents"] = OverMap(Names("Harrow presents")),
        ["intro-harrowlark"] = OverMap(Names("A Game by", "Odette Marrowick & Tamsin Vellory")),
        ["intro-art"] = OverMap(
            Corner(UpperLeft, "Pictures by", "Pim Arkelow & Ilse Corbenny"),
            Corner(BottomRight, "Music and Sound by", "Fenna Tollivane & Rafe Underlark")),
        ["intro-other"] = OverMap(
            Corner(UpperLeft, "Media and Development by", "The Second Post"),
            Corner(BottomRight, "Editing by", "Dorit Sandling & Hob Merriwane")),
        ["intro-thanks"] = OverMap(
            Section("Consulting", "Maud Ketterlin", "Anselm Rookwell", "Minori Tegami"),
            Section("Special Thanks to", "our families", "everyone who still writes letters", "the ducks of the mere", "and you")),

        ["music"] = Dark(
            Section("Music", "Fenna Tollivane", "Rafe Underlark"),
            Section("Audio", "Rafe Underlark"),
            Section("Additional Music and Audio by", "The Low Water Quartet"),
            Names("\"Sleep Well\"", "played by The Low Water Quartet")),
        ["publisher"] = new(ShowAlphaLayer: true, "Korvath",
            [Names("Developer Relations", "Corvin Ashdene", "Petra Lindqvane", "", "Localization Manager", "Isolde Wrenfold", "",
                "Advisor", "Gus Hollerby", "", "Japanese Translation, LQA Tester", "Minori Tegami")],
            [Names("PR & Marketing", "Kit Sparrowden", "", "", "Streaming Producer", "Lotte Brindle", "",
                "Japanese Proofreader", "Fude Suzuri", "", "", "")]),
        ["graphics"] = Dark(Section("Original Graphics by",
            "Pim Arkelow", "Ilse Corbenny", "Joost Perrowin", "Wenna Osgrave", "Bram Ostrellin", "Luz Amberel") with { RowHeight = 22 }),
        ["thanks"] =
            Dark(Names("Special Thanks", "to", "Everyone that helped support", "and encouraged the completion of", "this project.")
                with { RowHeight = 20, OpensWithAHeading = true }),
        ["prologue"] = Dark(Names("Prologue")),
        // The blank section keeps the room beside the one that is as wide as the screen.
        ["testing"] = new(ShowAlphaLayer: true, "Tested by",
            [Names("Ada Quillaby", "Basil Fennimoor", "Cleo Wickstead", "Dov Marlinspike", "Effie Tarrowby",
                "Floris Bexhollow", "Greta Pennifold", "Hal Owlerton") with { RowHeight = CLOSE },
                Section(" ", "", "", "") with { RowHeight = CLOSE }],
            [Names("Ivo Candlewick", "Jory Saltmere", "Kaja Brindlecombe", "Lem Dovetail", "Mina Thistledown",
                "Nils Parchmere", "Opal Rushgrove", "Quin Featherlow") with { RowHeight = CLOSE },
                Section("Consulting", "Maud Ketterlin", "Anselm Rookwell", "Minori Tegami") with { FullWidth = true, RowHeight = CLOSE }]),
    };

    /// <summary>
    /// One column is as wide as the screen, so its sections are centred on it.
    /// </summary>
    private static CreditsPageText Dark(params CreditsSectionViewModel[] sections) => new(ShowAlphaLayer: true, "", [sections]);

    /// <summary>
    /// Without the backdrop CreditsPage passes onMap to its sections, which then use the title
    /// screen's font for headings and names alike.
    /// </summary>
    private static CreditsPageText OverMap(params CreditsSectionViewModel[] sections) => new(ShowAlphaLayer: false, "", [sections]);

    /// <summary>
    /// The header is kept apart from the lines, so it adds a row and a small gap to the height.
    /// </summary>
    private static CreditsSectionViewModel Section(string header, params string[] lines) => new(header, lines);

    /// <summary>
    /// The empty header makes no text block and leaves no gap; the first line is lettered like the
    /// rest unless OpensWithAHeading is set.
    /// </summary>
    private static CreditsSectionViewModel Names(params string[] lines) => new("", lines);

    /// <summary>
    /// An alignment other than None pins the section, so two corners can share a column without
    /// pushing each other down.
    /// </summary>
    private static CreditsSectionViewModel Corner(CreditsAlignment corner, params string[] lines) => new("", lines) { Alignment = corner };
}
