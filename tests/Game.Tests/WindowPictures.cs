/*
 * Plays fixed routes through the game and takes named screenshots on the way: from the start to
 * the difficulty choice, through the first scene, on a later map, into a battle and from one save
 * to the next. Steps and waits decide what each picture shows, so changing one also alters the
 * pictures after it. Two of the routes also keep their save files under a name, and do so before
 * they play on from that save.
 */
using Quillmere.Tests.Menus;
using Quillmere.Tests.Story;

namespace Quillmere.Tests;

/// <summary>Paints what .ci/roads expects to see in the real window at the same places.</summary>
public sealed class WindowPictures
{
    [Fact]
    public void From_the_logos_to_the_title()
    {
        using var game = GameRun.FromStart();
        game.UntilScene<TitleScreen>().Screenshot("languages");
        game.Choose("English").OpenTitleMenu().Seconds(0.5).Screenshot("title");
        game.Choose("New").UntilScene<DifficultySelectionScreen>().Screenshot("difficulty");
        game.Press(GameButton.Down).Screenshot("difficulty-hard");
        Assert.Contains("Uphill, with parcels.", game.Texts);
    }

    [Fact]
    public void The_first_morning()
    {
        using var game = GameRun.FromTitle();
        game.Choose("New").UntilScene<DifficultySelectionScreen>().Press(GameButton.Action);
        game.UntilText("Up, parcel! It's four o'clock.").Seconds(1).Screenshot("up-parcel");
        // The dialogue has to be heard to its end before the player can walk in the steps below.
        new Guide(game).Listen();
        game.Seconds(6).Screenshot("loft-first");
        game.Hold(GameButton.Left, 2).Seconds(0.5).Screenshot("loft-step");
        game.Hold(GameButton.Left, 2).Seconds(0.5).Screenshot("loft");
        game.Press(GameButton.Up).Screenshot("loft-up");
        game.Press(GameButton.Action).Seconds(1).Screenshot("ma");
        new Guide(game).Listen();
        game.OpenMenu().Screenshot("loft-menu");
        game.Choose("Save").UntilScene<SaveMenu>().Screenshot("loft-save");
        game.Press(GameButton.Action).UntilScene<PartyMenu>();
        // Quitting to the title and choosing Continue shows the new save as the load menu lists
        // it.
        game.Choose("Quit").Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Screenshot("loft-load");
    }

    [Fact]
    public void Where_streamers_and_testers_begin()
    {
        using var game = Town.Enter(map: 15);
        game.Screenshot("orchards");
        game.OpenMenu().Screenshot("orchards-menu");
        game.Choose("Settings").UntilScene<SettingsMenu>().Screenshot("orchards-settings");
    }

    /// <summary>Leaves a save beside a creature that stands still.</summary>
    [Fact]
    public void From_the_map_to_a_battle_and_back()
    {
        using var game = Town.Enter(map: 12, x: 22, y: 16);
        // Nobody reaches a new level in this fight, so it leads straight back.
        PlayerSettings.UsePlayerPresets = false;
        foreach (var hero in MainData.PlayerData.Party)
        {
            hero.AddExperience(1, skipLevelUpScreen: true);
            // Points left to spend are cleared as well, together with the experience added without
            // its level screen.
            hero.StatPointsRemaining = 0;
        }
        var foe = GameMap.Instance!.AllEnemyEvents[0];
        game.HoldCreatures().Seconds(1);
        // Foe and player stand on neighbouring tiles, the foe to the right, so that after loading
        // a single press of Right starts the battle. Creatures are held so that the foe does not
        // walk off before the save is made.
        foe.MoveTo(11, 8);
        MainData.GamePlayer.MoveTo(10, 8);
        game.OpenMenu("Save").UntilScene<SaveMenu>().Press(GameButton.Action).UntilScene<PartyMenu>();
        // The settings are written before the files are kept, so that the kept folder holds them
        // beside the save.
        CustomSettings.SaveCurrentConfigSettings();
        game.KeepFiles("saves-before-a-battle");

        game.Choose("Quit").Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Screenshot("battle-load");
        game.Press(GameButton.Action).UntilScene<SceneMap>().Seconds(3).Screenshot("battle-before");
        game.Press(GameButton.Right).UntilText("Attack").Screenshot("battle-commands");
        game.Choose("Skills").Screenshot("battle-skills");
        game.Press(GameButton.Cancel, GameButton.Up).Choose("Attack").Screenshot("battle-target");
        game.Press(GameButton.Action).UntilText("VICTORY").Seconds(1).Screenshot("battle-victory");
        game.Press(GameButton.Action).Seconds(1.5).Press(GameButton.Action).UntilScene<SceneMap>().Seconds(1).Screenshot("battle-after");
        // The map was loaded anew since foe was fetched, so the tile is looked up on the current
        // instance. It must be empty after the victory.
        Assert.Empty(GameMap.Instance.GetEventsAtTile(11, 8));
    }

    /// <summary>Leaves the save, too, that the real program then goes on with.</summary>
    [Fact]
    public void From_a_save_to_the_next_one()
    {
        using var game = Town.Enter(map: 10, x: 13, y: 12);
        game.OpenMenu("Save").UntilScene<SaveMenu>().Press(GameButton.Action).UntilScene<PartyMenu>();
        CustomSettings.SaveCurrentConfigSettings();
        // The files are kept now, while the second save of this route does not exist yet.
        game.KeepFiles("saves");

        game.Choose("Quit").Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>().Screenshot("load-menu");
        game.Press(GameButton.Action).UntilScene<SceneMap>().Screenshot("post-house");
        game.Hold(GameButton.Right, 2).Seconds(1).Screenshot("post-house-later");
        game.OpenMenu().Screenshot("party-menu");
        game.Choose("Save").UntilScene<SaveMenu>().Screenshot("save-menu");
        // Down moves to the second slot, so the first save stays and the load menu has two to
        // list.
        game.Press(GameButton.Down, GameButton.Action).UntilScene<PartyMenu>();
        game.Choose("Quit").Choose("Yes").OpenTitleMenu().Choose("Continue").UntilScene<LoadMenu>();
        // Within a second both look equally new.
        if (!VisibleText.IsHighlighted("Save 2"))
            game.Press(GameButton.Down);
        game.Screenshot("load-menu-later");
        // Makes sure that the picture was taken with the second save selected, whichever one the
        // menu chose at first.
        Assert.True(VisibleText.IsHighlighted("Save 2"));
    }
}
