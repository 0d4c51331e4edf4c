namespace Quillmere;

/// <summary>Shows each hint once in a game, by a common event that reads which one from a variable.</summary>
public sealed class TutorialManager
{
    private const int TUTORIAL_COMMON_EVENT_ID = 1496;
    private const int TUTORIAL_TO_DISPLAY_VARIABLE_ID = 3;

    private GameCommonEvent? _tutorialCommonEvent;

    public bool IsRunning => _tutorialCommonEvent is { InterpreterRunning: true };

    /// <returns>True when the hint begins. While another one is shown this one has to wait for its next occasion.</returns>
    public bool ShowTutorial(Tutorials tutorial)
    {
        var player = MainData.PlayerData;
        if (!CustomSettings.ShowTutorialMessages || player.TutorialsViewed.Contains(tutorial))
            return false;
        _tutorialCommonEvent ??= GameMap.Instance?.CommonEvents.Find(static ev => ev.Id == TUTORIAL_COMMON_EVENT_ID);
        if (_tutorialCommonEvent is not { InterpreterRunning: false } commonEvent)
            return false;
        player.TutorialsViewed = player.TutorialsViewed.Add(tutorial);
        MainData.SetVariable(TUTORIAL_TO_DISPLAY_VARIABLE_ID, (int)tutorial);
        commonEvent.Run(goesBeforeMenus: true);
        BattleScene.Current?.RunCommonEvent(commonEvent);
        return true;
    }
}
