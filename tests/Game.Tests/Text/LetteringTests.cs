/*
 * Looks at letters as pixels and at typefaces as files. The first two tests start a game on the
 * title, put a TextBlock above everything else and examine what Photograph returns, a picture of
 * the main camera at a whole multiple of 426 by 240. The other two need no game: one compares
 * tables inside the font files, the other lets FontFolders search a temporary folder.
 */
using SkiaSharp;

namespace Quillmere.Tests;

public sealed class LetteringTests
{
    private const int WIDTH = 426, HEIGHT = 240;

    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void Letters_have_hard_edges_where_the_display_shows_their_pixels_whole(int scale)
    {
        using var game = GameRun.FromTitle();
        // With the scene hidden only the text is left on black, so a third color in the picture
        // can come only from softened edges.
        GameScene.CurrentScene!.ToggleVisibility(false);
        // Between two virtual pixels, as while a text floats up.
        using var text = new TextBlock(10, 0, (int)ZLayer.AboveTransition, "Aldric finds 3 potions.", Color.White) { Y = 10.3f };

        // Distinct keeps the order in which colors first appear, so black has to come first, from
        // the top left corner.
        Assert.Equal([SKColors.Black, SKColors.White], Photograph(scale).Pixels.Distinct());
    }

    [Fact]
    public void Japanese_letters_stand_beside_others_in_every_face()
    {
        using var game = GameRun.FromTitle();
        using var text = new TextBlock(10, 10, (int)ZLayer.AboveTransition, "", Color.White, doNotLocalize: true);
        text.SetText("Lv 日");
        var sun = Photograph(4).Bytes;
        int width = text.TextWidth;
        text.SetText("Lv 語");
        // Without a Japanese typeface both letters are drawn as the same box and the two pictures
        // are equal. The widths would then say nothing about real letters, so the test is skipped.
        Assert.SkipWhen(sun.SequenceEqual(Photograph(4).Bytes), "This machine has no Japanese typeface: all its letters are boxes.");

        Assert.Equal(width, text.TextWidth);
        text.SetText("Lv ");
        // What the line loses with its last letter is the width of that letter: 5 to 8 virtual
        // pixels.
        Assert.InRange(width - text.TextWidth, 5, 8);
    }

    [Fact]
    public void Every_system_begins_a_line_at_the_same_height()
    {
        const uint WINDOWS_METRICS = 0x4F532F32, METRICS = 0x68686561;
        Assert.All(Directory.GetFiles(Path.Combine(GameRun.Assets, "Fonts"), "*.ttf"), static file =>
        {
            using var typeface = SKTypeface.FromFile(file);
            byte[] onWindows = typeface.GetTableData(WINDOWS_METRICS), elsewhere = typeface.GetTableData(METRICS);
            // Unless this bit is set, Windows begins it at the highest letter.
            Assert.NotEqual(0, onWindows[63] & 0x80);
            // The bytes are compared as they stand: the four from 4 on in one table have to equal
            // the four from 68 on in the other.
            Assert.Equal(elsewhere[4..8], onWindows[68..72]);
        });
    }

    [Fact]
    public void A_typeface_in_a_folder_is_found_by_its_name_and_its_letters()
    {
        string folder = Directory.CreateTempSubdirectory("quillmere-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "mine"));
        // The copies lie one folder deeper and end in capitals, so the search has to enter
        // subfolders and ignore the case of the ending.
        foreach (string name in (string[])["Chat", "Heading", "Menu"])
            File.Copy(Path.Combine(GameRun.Assets, "Fonts", name + ".ttf"), Path.Combine(folder, "mine", name + ".TTF"));
        File.WriteAllText(Path.Combine(folder, "broken.otf"), "This is no typeface.");
        // A folder that doesn't exist comes first and the other holds a broken file: the search
        // has to get past both without throwing.
        string[] folders = [Path.Combine(folder, "missing"), folder];

        Assert.Equal("Quillmere Heading", FontFolders.Find(folders, static _ => true, ["Absent", "Quillmere Heading"])?.Invoke(SKFontStyle.Bold).FamilyName);
        // The condition outranks the names: Heading is asked for, but it doesn't end in u, so Menu
        // is returned. Where no typeface meets the condition, the result is null.
        Assert.Equal("Quillmere Menu", FontFolders.Find(folders, static one => one.FamilyName.EndsWith('u'), ["Quillmere Heading"])?.Invoke(SKFontStyle.Normal).FamilyName);
        Assert.Null(FontFolders.Find(folders, static _ => false, []));
        Directory.Delete(folder, recursive: true);
    }

    private static SKBitmap Photograph(int scale)
    {
        using var picture = Camera.Main!.Photograph(WIDTH * scale, HEIGHT * scale);
        // The pixels are copied into a bitmap of their own before the picture is disposed on
        // return.
        return SKBitmap.FromImage(picture);
    }
}
