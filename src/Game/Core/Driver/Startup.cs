namespace Quillmere;

/// <summary>Sets the stage on which the game then starts by itself, with the first frame that <see cref="Host"/> runs.</summary>
public static class Startup
{
    /// <param name="assetFolders">Where the game's pictures, sounds and texts are. A later folder's files stand in for an earlier one's.</param>
    public static void SetStage(params ReadOnlySpan<string> assetFolders)
    {
        foreach (string folder in assetFolders)
            Resources.AddFolder(folder);
        ParticleTemplates.Register();
        ModalForm.RegisterTemplates();

        // Code finds these by name.
        new Camera("Main Camera") { Position = SpriteUtility.WorldPosition(GameScreen.MiddleX, GameScreen.MiddleY) }.Attach(new ForceAspectRatio());
        _ = new Node("Canvas UI");
        _ = new Node("Audio Sources");
        _ = new Sprite("Player Animation Sprite");
        new Node(GameManager.NAME).Attach(new GameManager(new TouchCanvas()));
    }

    /// <summary>Does beside the logos what would otherwise hold up the game later: reads all data, and saves once to nowhere.</summary>
    public static void PrepareForPlay()
    {
        Database.Initialize();
        _ = Json.Copy(new SaveFile());
        _ = Json.Copy(new SavedInputConfig());
    }

    /// <summary>Puts everything that outlives a screen back to how it was before the program started, so that the game can start again.</summary>
    public static void StartOver()
    {
        Host.Reset();
        PlatformSettings.StartOver();
        GameTime.StartOver();
        CustomSettings.StartOver();
        GameInput.StartOver();
        Database.StartOver();
        AchievementHandler.StartOver();
        AudioInterface.StartOver();
        Localization.StartOver();
        GameFont.StartOver();
        FontCanvasFactory.StartOver();
        TextBlock.StartOver();
        ButtonTooltip.StartOver();
        FloatingNumber.StartOver();
        TransitionManager.StartOver();
        GameScene.StartOver();
        GameScreen.StartOver();
        GameMap.StartOver();
        SceneMap.StartOver();
        BattleScene.StartOver();
        SpriteCells.StartOver();
        GameMessage.StartOver();
        ChatWindow.StartOver();
        ScriptFaults.StartOver();
        MainData.StartOver();
        PlayerSettings.StartOver();
    }
}
