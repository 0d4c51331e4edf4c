namespace Quillmere.Tests.Menus;

/// <summary>The square of Ambren, with a party of the developers' presets and three of everything in the bag.</summary>
internal static class Town
{
    internal const int ALL_FOUR = 4;

    internal static GameRun Enter(int party = ALL_FOUR, int map = 9, int x = 14, int y = 12, Action? build = null)
    {
        var game = GameRun.FromStartOf(build ?? (static () => { }), ("Data/gameConfiguration.json", $$"""
            {"Data":[{"SkipTitleScreen":true,"StartMapId":{{map}},"StartMapTileX":{{x}},"StartMapTileY":{{y}},
                "PlayerPresetsId":{{party}},"StartWithAllItems":true,"AmountOfEachItem":3}]}
            """));
        CustomSettings.HasSelectedLanguage = true;
        return game.UntilScene<SceneMap>().Seconds(1);
    }

    /// <summary>Those of this map stay where they are.</summary>
    internal static GameRun HoldCreatures(this GameRun game)
    {
        foreach (var creature in GameMap.Instance!.AllEnemyEvents)
            creature.SetMoveRouteOverride(new MoveRoute { MoveCommands = [new() { MoveRouteCommand = MoveRouteCommand.Wait }], Repeat = true }, 8);
        return game;
    }

    internal static GameRun OpenMenu(this GameRun game, string? entry = null)
    {
        game.Press(GameButton.Menu).UntilScene<PartyMenu>();
        return entry == null ? game : game.Choose(entry);
    }
}
