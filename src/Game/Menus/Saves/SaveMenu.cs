namespace Quillmere;

/// <summary>Saves the game in one of the playthrough's places, over whatever is there.</summary>
public sealed class SaveMenu : MenuScene
{
    private const int LIST_Z = (int)ZLayer.Menus + 10, PROMPT_Z = (int)ZLayer.Menus + 25;

    private SaveWindowList<SaveFileWindow> _saveWindowList = null!;

    public override bool PauseTimerWhileActive => true;

    public override void Start()
    {
        base.Start();
        AlphaLayer!.Color = Color.Black;
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, PROMPT_Z, GameButton.Action, ButtonTooltipText.SaveGame));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, PROMPT_Z, GameButton.Cancel, ButtonTooltipText.Cancel));
        _saveWindowList = Own(new SaveWindowList<SaveFileWindow>(LIST_Z, SaveFileWindow.CreateAll(MainData.PlaythroughId, isSaveMode: true, LIST_Z)));
    }

    public override void Update()
    {
        base.Update();
        _saveWindowList.Update();
        if (_saveWindowList.IsScrolling)
            return;
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
        else if (GameInput.Instance.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            string file = _saveWindowList.SelectedSaveFile.FileName;
            TransitionManager.Transition(() => SaveGame(file), DEFAULT_MENU_TRANSITION_IN_TIME, DEFAULT_MENU_TRANSITION_OUT_TIME);
        }
    }

    private static void SaveGame(string filename)
    {
        try
        {
            PlayerSettings.SaveCreator.Save(filename);
        }
        catch (Exception problem)
        {
            Logging.LogMessage("Failed to save.  Reason: " + problem);
            ReplaceScene(new ErrorNotificationScene(PlatformSettings.SaveFailureMessage, null, automaticallyCloseOnConfirm: true),
                skipTransition: true, dontHideVisibleScenes: false);
            return;
        }
        RemoveCurrentScene(0, 0);
    }
}
