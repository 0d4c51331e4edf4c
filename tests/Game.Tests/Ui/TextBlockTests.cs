/*
 * Checks that a TextBlock keeps its letters and their shadow in step, restores its colour when
 * enabled, and has no effect on other blocks once disposed. The tests work over a running title
 * screen and look either at the block's two label nodes directly or at the texts on the screen.
 */
namespace Quillmere.Tests.Ui;

public sealed class TextBlockTests : IDisposable
{
    private const int Z = (int)ZLayer.AboveTransition;

    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_shadow_goes_wherever_its_text_goes()
    {
        using var text = new TextBlock(20, 30, Z, "Stamp", Color.White);
        var (letters, shadow) = ((Label)text.TextNode, (Label)text.TextShadowNode!);
        text.Y = 40;
        text.Opacity = 51;
        // The shadow lies one pixel to the right and one down, as Y grows upwards, and one order
        // behind. An opacity of 51 out of 255 gives an alpha of 0.2.
        Assert.Equal(new Vector3(1, -1, 0) / 16, shadow.Position - letters.Position);
        Assert.Equal((Z, Z - 1), (letters.Order, shadow.Order));
        Assert.Equal((Color.White.WithAlpha(0.2f), Color.Black.WithAlpha(0.2f)), (letters.Color, shadow.Color));

        text.SetText("Letter", Color.White);
        Assert.Equal(("Letter", 1f), (shadow.Text, shadow.Color.A));
        text.Visible = false;
        // Setting a text must not switch the nodes of a hidden block on again.
        text.SetText("Parcel");
        Assert.False(letters.Active || shadow.Active);
    }

    [Fact]
    public void An_enabled_text_has_the_colour_that_it_was_made_with()
    {
        using var text = new TextBlock(20, 30, Z, "Stamp", Color.White) { Disabled = true };
        Assert.Equal(GameFont.GetColor(SystemColor.ColorDisabled), text.Color);
        text.SetColor(Color.Black);
        text.Disabled = false;
        // Enabling brings back the constructor's colour, even though SetColor was called while the
        // block was disabled.
        Assert.Equal(Color.White, text.Color);
    }

    [Fact]
    public void A_text_that_is_gone_leaves_the_next_one_alone()
    {
        var gone = new TextBlock(20, 30, Z, "Old", Color.White);
        gone.Dispose();
        using var next = new TextBlock(20, 30, Z, "Fresh", Color.White, GameFontType.ChatText);
        using var another = new TextBlock(20, 50, Z, "Fresher", Color.White);
        // Calls on the disposed block must not reach the two that were made after it. The change
        // of language then has to find the living block and give it the Japanese font.
        gone.Dispose();
        gone.SetText("Ghost");
        gone.Visible = false;
        Localization.SetLanguage(CustomSettings.Language = Language.Japanese);
        Assert.Contains("Fresh", _game.Texts);
        Assert.Contains("Fresher", _game.Texts);
        Assert.Equal(GameFont.FontsOf(Language.Japanese)[GameFontType.ChatText].Font, ((Label)next.TextNode).Font);
    }
}
