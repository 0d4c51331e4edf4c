/*
 * Lets the player pick a numbered slot of the current playthrough and writes the game there.
 * Update serves an open question first and the list otherwise; a choice goes through
 * HoldsAnotherGame either to Ask or straight to SaveHere, which UpdateQuestion also calls after a
 * Yes. SaveHere runs SaveGame inside a transition, and that ends the menu by closing it or by
 * showing an error scene in its place.
 */
namespace Quillmere;

/// <summary>
/// Saves the game in one of the playthrough's places. The save from which it came, or to which it went last, is replaced at once;
/// any other holds a game that would be lost, and the player is asked.
/// </summary>
public sealed class SaveMenu : MenuScene
{
    private const int LIST_Z = (int)ZLayer.Menus + 10, PROMPT_Z = (int)ZLayer.Menus + 25;

    private SaveWindowList<SaveFileWindow> _saveWindowList = null!;
    private ConfirmationWindow? _question;

    public override bool PauseTimerWhileActive => true;

    public override void Start()
    {
        base.Start();
        AlphaLayer!.Color = Color.Black;
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, PROMPT_Z, GameButton.Action, ButtonTooltipText.SaveGame));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, PROMPT_Z, GameButton.Cancel, ButtonTooltipText.Cancel));
        var places = SaveFileWindow.CreateAll(MainData.PlaythroughId, isSaveMode: true, LIST_Z);
        // The place last saved to goes before the one loaded from. If neither is among the slots,
        // as after loading an autosave, ownPlace is null and the list begins at the newest save.
        var ownPlace = places.Find(static place => place.FileName == MainData.SaveData.LastSavedTo)
            ?? places.Find(static place => place.FileName == MainData.SaveData.LoadedFrom);
        _saveWindowList = Own(new SaveWindowList<SaveFileWindow>(LIST_Z, places, ownPlace));
    }

    public override void Update()
    {
        base.Update();
        if (_question != null)
        {
            UpdateQuestion(_question);
            return;
        }
        _saveWindowList.Update();
        if (_saveWindowList.IsScrolling)
            return;
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
        else if (GameInput.Instance.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            if (HoldsAnotherGame(_saveWindowList.SelectedSaveFile))
                Ask();
            else
                SaveHere();
        }
    }

    /// <summary>
    /// An empty place never leads to a question. For a filled one, a match with either of the two
    /// names is enough to do without it.
    /// </summary>
    private static bool HoldsAnotherGame(SaveFileWindow place) =>
        !place.InvalidForLoad && place.FileName != MainData.SaveData.LoadedFrom && place.FileName != MainData.SaveData.LastSavedTo;

    private void Ask()
    {
        _question = Own(new ConfirmationWindow([SaveMenuText.ReplaceConfirmation], defaultSelectionIsNo: true));
        _question.Show();
    }

    private void UpdateQuestion(ConfirmationWindow question)
    {
        question.Update();
        if (!question.HasResult)
            return;
        _question = null;
        if (question.Result)
            SaveHere();
    }

    private void SaveHere()
    {
        string file = _saveWindowList.SelectedSaveFile.FileName;
        TransitionManager.Transition(() => SaveGame(file), DEFAULT_MENU_TRANSITION_IN_TIME, DEFAULT_MENU_TRANSITION_OUT_TIME);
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
            // The error scene takes this menu's place. The return must follow, or
            // RemoveCurrentScene below would be reached after a failed save as well.
            ReplaceScene(new ErrorNotificationScene(PlatformSettings.SaveFailureMessage, null, automaticallyCloseOnConfirm: true),
                skipTransition: true, dontHideVisibleScenes: false);
            return;
        }
        // Times of 0, because the transition begun in SaveHere already covers the change.
        RemoveCurrentScene(0, 0);
    }
}
