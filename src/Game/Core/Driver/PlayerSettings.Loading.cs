namespace Quillmere;

public static partial class PlayerSettings
{
    private const int MUSIC_FADE = 1000;

    // Whoever has sealed a letter knows how to make the wax, also in games from before there was a recipe.
    private const int SEALED_SWITCH = 2977, SEALING_WAX_RECIPE = 146;

    /// <summary>None when there is no such map.</summary>
    public static Map? LoadMap(int mapId) => MapFileReader.LoadMap(mapId);

    /// <summary>Goes on with a saved game. What can't be loaded leads back to the title, which says so.</summary>
    /// <param name="filename">In the folder of the saves.</param>
    public static void LoadSavegame(string filename)
    {
        GameScene.ClearAllScenes();
        // What is put back isn't achieved again.
        AchievementHandler.DisableAchievements();
        try
        {
            ResetMapComponents();
            GoOnFrom(new DataFileReader().Load(filename) ?? throw new InvalidDataException($"{filename} is missing or damaged."));
        }
        catch (Exception problem)
        {
            Logging.LogMessage("Failed to load.  Reason: " + problem);
            GameScene.ClearAllScenes();
            Reset(preselectEpilogue: false, dontStopAudio: false);
            ShowError(PlatformSettings.LoadFailureMessage);
        }
        finally
        {
            AchievementHandler.EnableAchievements();
        }
    }

    /// <summary>Where the player of this playthrough stood last; the title when he never saved.</summary>
    public static void LoadLastSave(string playthroughId)
    {
        if (SavedGames.GetLatestSaveForPlaythrough(playthroughId) is { } latest)
            LoadSavegame(latest.FileName);
        else
            Reset(preselectEpilogue: false, dontStopAudio: false);
    }

    /// <summary>A new game begins. Without its first map there is none, and the title stands again.</summary>
    public static void StartOnMap(int mapId, int tileX, int tileY)
    {
        if (LoadMap(mapId) is { } map)
        {
            GameScene.ReplaceAllScenes(EnterMap(map, tileX, tileY), skipTransition: true);
            return;
        }
        Logging.LogError($"The game can't begin: map {mapId} is missing.");
        Reset(preselectEpilogue: false, dontStopAudio: false);
    }

    private static SceneMap EnterMap(Map map, int tileX, int tileY)
    {
        _gameMap!.Setup(map);
        var player = MainData.GamePlayer;
        player.MapId = map.Id;
        player.MoveTo(tileX, tileY);
        player.Refresh();
        return new SceneMap(loadedFromSave: false, _gameMap, GameScreen.Instance);
    }

    // The order matters: switches and variables may start things that look at the party and the map.
    private static void GoOnFrom(SaveFile save)
    {
        var map = _gameMap!;
        var place = LoadMap(save.PlayerLocation.MapId) ?? throw new InvalidDataException($"Map {save.PlayerLocation.MapId} is missing.");
        SaveCheck.RefuseUnplayable(save, place);
        MainData.LoadFromSave(save);
        MainData.PlaythroughId = save.MetaData.PlaythroughId;
        for (int i = 0; i < save.System.Variables.Length; i++)
            if (save.System.Variables[i] != 0)
                MainData.SetVariable(i + 1, save.System.Variables[i]);
        for (int i = 0; i < save.System.Switches.Length; i++)
            if (save.System.Switches[i])
                MainData.SetSwitch(i + 1, true);
        MainData.PlayerData.LoadFromSave(GameScreen.Instance, map);
        map.SetupFromSave(place);
        PlayMusicOf(save, map);
        GameScreen.Instance.SetupAfterLoad();
        if (MainData.GetSwitch(SEALED_SWITCH))
            MainData.PlayerData.AddCraftingRecipe(SEALING_WAX_RECIPE);
        var scene = new SceneMap(loadedFromSave: true, map, GameScreen.Instance);
        GameScene.AddScene(scene);
        scene.Start();
    }

    private static void PlayMusicOf(SaveFile save, GameMap map)
    {
        AudioInterface.StopAllSounds();
        AudioInterface.StopAllAmbient();
        AudioInterface.FadeMusic(MUSIC_FADE, false);
        var music = save.System.CurrentMusic;
        if (music.name.Length == 0)
            map.PlayBgm();
        else if (music.name != Music.OFF)
            AudioInterface.PlayMusic(music.name, music.volume, music.tempo, MUSIC_FADE, loop: true);
    }
}
