/*
 * Hangs paintings on easels through the selection menu and reads the resulting verses on the slab.
 * Items 19 to 26 are the paintings, and switches 501 to 524 record what hangs where. Gallery
 * prepares the map and the bag, while TalkUntil presses through the dialogue in front of an easel
 * or the slab until the wanted scene is open.
 */
using static Quillmere.GameButton;

namespace Quillmere.Tests.Menus;

public sealed class GalleryTests
{
    private const int QUEST_BEGUN = 210;

    /// <summary>
    /// A switchBefore of 0 means an empty easel, and a givenBack of 0 matches no painting. The
    /// switch doesn't follow the painting's number: 19 on easel 1 sets 508, but 23 on easel 2 sets
    /// 513.
    /// </summary>
    [Theory]
    [InlineData(2, 511, 23, 513, 26)]
    [InlineData(1, 0, 19, 508, 0)]
    [InlineData(3, 517, 22, 517, 22)]
    [InlineData(7, 524, 26, 519, 19)]
    public void A_painting_takes_the_place_of_the_one_that_hung(int easel, int switchBefore, int painting, int switchAfter, int givenBack)
    {
        using var game = Town.Enter();
        if (switchBefore > 0)
            MainData.SetSwitch(switchBefore, true);
        MainData.PlayerData.AddItem(painting, 1);
        int[] before = Carried();
        game.Run($"Comment \"/vampireprophecy {easel}\"").UntilScene<VampirePaintingSelectionMenu>();
        // The menu begins at painting 19, so painting 23 takes four steps to the right.
        game.Press([.. Enumerable.Repeat(Right, painting - 19), GameButton.Action]).UntilScene<SceneMap>();

        // Exactly one switch of the range may be on, which also proves that the old one was
        // cleared.
        Assert.Equal([switchAfter], Enumerable.Range(501, 24).Where(MainData.GetSwitch));
        // In the first row 23 loses one and 26 gains one. In the third row 22 is both hung and
        // given back, so its count stays the same.
        Assert.Equal(before.Select((count, i) => count - (i + 19 == painting ? 1 : 0) + (i + 19 == givenBack ? 1 : 0)), Carried());

        static int[] Carried() => [.. Enumerable.Range(19, 8).Select(MainData.PlayerData.TotalOfItem)];
    }

    [Fact]
    public void Empty_frames_only_buzz_and_a_held_key_stops_at_the_end()
    {
        using var game = Gallery(10, 10, 26);
        string lastPainting = Database.Items.Find(26)!.ItemMenuDescriptionLines[0];
        Open(game).Press(GameButton.Action);
        Assert.Equal(SoundEffects.BUZZER_SFX, game.Sounds[^1]);
        // A held key stops at the last frame, while a fresh press goes on past it and Left comes
        // back.
        Assert.Contains(lastPainting, game.Hold(Right, 90).Frames().Texts);
        Assert.DoesNotContain(lastPainting, game.Press(Right).Texts);
        Assert.Contains(lastPainting, game.Press(Left).Texts);
        game.Press(Cancel).UntilScene<SceneMap>();
        Assert.Equal(1, MainData.PlayerData.TotalOfItem(26));
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Three_paintings_in_their_order_make_a_verse_readable(Language language)
    {
        using var game = Gallery(10, 10, 19, 21, 22, 24, 25).Speak(language);
        foreach (var (x, y, painting) in (ReadOnlySpan<(int, int, int)>)[(10, 10, 24), (13, 11, 21), (16, 10, 22)])
        {
            MainData.GamePlayer.MoveTo(x, y);
            Open(game).Press([.. Enumerable.Repeat(Right, painting - 19)]).Seconds(0.2);
            if (painting == 21)
                game.ScreenshotBothShapes("easel");
            game.Press(GameButton.Action).Seconds(0.3);
            new Story.Guide(game).Settle();
        }
        Assert.True(MainData.GetSwitch(146));

        MainData.GamePlayer.MoveTo(13, 7);
        ReadSlab().ScreenshotBothShapes("slab");
        Assert.Equal(Localization.Localize("VampProphecyPart1Line1"), game.Texts[0]);
        // With one verse solved the first line is readable, and the next still shows its filler
        // text.
        Assert.StartsWith("Vestibulum", game.Texts[1]);
        game.Press(GameButton.Action).UntilScene<SceneMap>();

        for (int verse = 147; verse <= 151; verse++)
            MainData.SetSwitch(verse, true);
        ReadSlab().ScreenshotBothShapes("slab-read");
        // Positions are scaled by 16 before the comparison, so a line at a height of 0.5 just
        // passes.
        Assert.All(VisibleText.Find(), static line => Assert.True(line.Position.Y * 16 >= 8, line.Text + " is below the screen"));

        GameRun ReadSlab() => TalkUntil<VampireProphecyViewer>(game).Seconds(1.5);
    }

    private static GameRun Gallery(int x, int y, params int[] paintings)
    {
        var game = RealMap.Enter(MapIds.GALLERY, x, y);
        MainData.SetSwitch(QUEST_BEGUN, true);
        foreach (var actor in Database.Actors)
            MainData.PlayerData.AddActor(actor.Id);
        foreach (int painting in paintings)
            MainData.PlayerData.AddItem(painting, 1);
        return game;
    }

    private static GameRun Open(GameRun game) => TalkUntil<VampirePaintingSelectionMenu>(game);

    /// <summary>
    /// Needs the player right below the thing to talk to. Pressing ends as soon as the scene is
    /// there, since a further Action would already choose something in it. After 20 tries the final
    /// wait decides.
    /// </summary>
    private static GameRun TalkUntil<T>(GameRun game) where T : GameScene
    {
        game.Seconds(0.2).Press(Up);
        for (int i = 0; i < 20 && GameScene.CurrentScene is not T; i++)
            game.Press(GameButton.Action).Seconds(0.5);
        return game.UntilScene<T>();
    }
}
