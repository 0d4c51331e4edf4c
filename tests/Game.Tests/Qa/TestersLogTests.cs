/*
 * Opens menus, the level-up screen and the bug report in Japanese with the testers' tools on, and
 * only then reads the log, so that one check covers them all.
 */
using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Qa;

public sealed class TestersLogTests
{
    // Only this build complains of a text without a row, and only Japanese shows one that is translated twice.
    [Fact]
    public void The_menus_and_forms_leave_nothing_in_it()
    {
        using var game = Town.Enter(build: static () => PlatformSettings.AddTestersTools(static _ => null)).Speak(Language.Japanese);
        MainData.PlaythroughId = "test";
        // Leaves a save for the load menu to list.
        PlayerSettings.SaveCreator.Autosave();

        // Functions, so that each scene is made only when its turn comes, after the one before has
        // been left.
        foreach (var scene in (Func<GameScene>[])[static () => new PartyMenu(), static () => new QuitGame(), static () => new LoadMenu()])
        {
            GameScene.TransitionToScene(scene(), 0, dontHideCurrentScenes: false);
            game.Seconds(1).Press(GameButton.Cancel).UntilScene<SceneMap>();
        }
        Cheats.AddLevel();
        game.UntilScene<LevelUpScreen>().Type(Key.F1 + 4).UntilText(Localization.Localize(FormText.BugReportHeading));

        Assert.DoesNotContain(game.Logged, static line => line.StartsWith("ERROR") || line.StartsWith("WARNING"));
    }
}
