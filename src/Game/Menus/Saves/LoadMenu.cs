/*
 * Runs a scene with two levels, a list of playthroughs and a list of one playthrough's saves, and
 * loads the save that is chosen. Start reads the save files and opens the first list only if there
 * are two or more playthroughs; otherwise _playthroughList stays null and the saves are shown
 * straight away. Which of _deleteConfirmation and _saveWindowList is set decides where Update
 * passes control. Loading and deleting both run inside a transition, and deleting ends by putting
 * a fresh LoadMenu in place of this one.
 */
namespace Quillmere;

/// <summary>Goes on with a saved game, or forgets a whole playthrough. Whoever has only one sees its saves at once.</summary>
public sealed class LoadMenu : MenuScene
{
    private const int LIST_Z = (int)ZLayer.Menus + 10, PROMPT_Z = (int)ZLayer.Menus + 25;
    private const int ROOM_FOR_SIGNS = 48;

    // Asked one after the other. What is gone is gone.
    private static readonly string[] DELETE_QUESTIONS =
        [LoadMenuText.DeletePlaythroughConfirmation1, LoadMenuText.DeletePlaythroughConfirmation2, LoadMenuText.DeletePlaythroughConfirmation3];

    private OrderedDictionary<string, List<SaveFileInfo>> _playthroughs = [];
    private SaveWindowList<PlaythroughFileWindow>? _playthroughList;
    private SaveWindowList<SaveFileWindow>? _saveWindowList;
    private ButtonTooltip _selectPlaythroughButtonTooltip = null!;
    private ButtonTooltip _loadGameButtonTooltip = null!;
    private ButtonTooltip _backButtonTooltip = null!;
    private ButtonTooltip _deleteButtonTooltip = null!;
    private ConfirmationWindow? _deleteConfirmation;
    private int _questionsAnswered;

    public override bool PauseTimerWhileActive => true;

    public override void Start()
    {
        base.Start();
        AlphaLayer!.Color = Color.Black;
        _selectPlaythroughButtonTooltip = Prompt(HorizontalAlignment.Left, GameButton.Action, ButtonTooltipText.SelectPlaythrough);
        _loadGameButtonTooltip = Prompt(HorizontalAlignment.Left, GameButton.Action, ButtonTooltipText.LoadGame);
        _backButtonTooltip = Prompt(HorizontalAlignment.Right, GameButton.Cancel, ButtonTooltipText.Back);
        // Sets the delete prompt to the left of the right-aligned Back prompt, with 48 pixels kept
        // free besides the two labels. With labels 60 and 20 wide it begins at 320 - 48 - 60 - 20
        // = 192.
        int deleteX = 320 - ROOM_FOR_SIGNS - GameFont.MeasureStringWidth(LoadMenuText.DeleteLabel, true)
            - GameFont.MeasureStringWidth(ButtonTooltipText.Back, true);
        _deleteButtonTooltip = Own(new ButtonTooltip(deleteX, _backButtonTooltip.Y, PROMPT_Z, GameButton.MoreInfo, LoadMenuText.DeleteLabel));

        _playthroughs = SavedGames.LoadAllSaveFiles();
        if (_playthroughs.Count < 2)
        {
            // With no saves at all the list is built for NO_PLAYTHROUGH, so there is still a
            // screen to leave with Cancel.
            ShowSaveFiles(_playthroughs.Keys.FirstOrDefault(SavedGames.NO_PLAYTHROUGH));
            return;
        }
        _playthroughList = Own(CreatePlaythroughList());
        ShowPlaythroughs();
    }

    public override void Update()
    {
        base.Update();
        // The question comes first, so the list beneath stands still and its selection remains the
        // playthrough that was asked about. The last branch may rely on _playthroughList, because
        // after Start only ShowPlaythroughs leaves _saveWindowList null.
        if (_deleteConfirmation != null)
            UpdateQuestion(_deleteConfirmation);
        else if (_saveWindowList != null)
            UpdateSaves(_saveWindowList);
        else
            UpdatePlaythroughs(_playthroughList!);
    }

    /// <summary>
    /// These two windows come and go while the menu is open, so they are not handed to Own and have
    /// to be released here if still present.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        _saveWindowList?.Dispose();
        _deleteConfirmation?.Dispose();
    }

    private ButtonTooltip Prompt(HorizontalAlignment alignment, GameButton button, string label) =>
        Own(new ButtonTooltip(alignment, VerticalAlignment.Bottom, PROMPT_Z, button, label));

    /// <summary>
    /// Each playthrough needs at least one save, since the one with the highest Order supplies what
    /// its window shows.
    /// </summary>
    private SaveWindowList<PlaythroughFileWindow> CreatePlaythroughList() => new(LIST_Z, [.. _playthroughs.Select(static (playthrough, i) =>
        new PlaythroughFileWindow(LIST_Z, i + 1, playthrough.Key, playthrough.Value.MaxBy(static save => save.SaveTitle.Order)!.SaveTitle))]);

    private void ShowSaveFiles(string playthroughId)
    {
        _playthroughList?.Visible = false;
        _saveWindowList = new SaveWindowList<SaveFileWindow>(LIST_Z, SaveFileWindow.CreateAll(playthroughId, isSaveMode: false, LIST_Z));
        UpdatePrompts();
    }

    private void ShowPlaythroughs()
    {
        _saveWindowList?.Dispose();
        _saveWindowList = null;
        _playthroughList!.Visible = true;
        UpdatePrompts();
    }

    private void UpdatePrompts()
    {
        bool showsSaves = _saveWindowList != null;
        _loadGameButtonTooltip.Visible = showsSaves;
        _selectPlaythroughButtonTooltip.Visible = _backButtonTooltip.Visible = _deleteButtonTooltip.Visible = !showsSaves;
    }

    private void UpdatePlaythroughs(SaveWindowList<PlaythroughFileWindow> list)
    {
        list.Update();
        // Tested after the update, so a step that has just set the list scrolling also holds back
        // the buttons in the same frame.
        if (list.IsScrolling)
            return;
        if (GameInput.Instance.IsTriggered(GameButton.MoreInfo))
        {
            SoundEffects.PlayDecision();
            _questionsAnswered = 0;
            Ask();
        }
        else if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
        else if (GameInput.Instance.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            ShowSaveFiles(list.SelectedSaveFile.PlaythroughId);
        }
    }

    private void UpdateSaves(SaveWindowList<SaveFileWindow> list)
    {
        list.Update();
        if (list.IsScrolling)
            return;
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
        {
            if (_playthroughList == null)
            {
                Close();
                return;
            }
            SoundEffects.PlayCancel();
            ShowPlaythroughs();
        }
        else if (GameInput.Instance.IsTriggered(GameButton.Action))
        {
            if (list.SelectedSaveFile.InvalidForLoad)
            {
                SoundEffects.PlayBuzzer();
                return;
            }
            SoundEffects.PlayDecision();
            string file = list.SelectedSaveFile.FileName;
            TransitionManager.Transition(() => PlayerSettings.LoadSavegame(file));
        }
    }

    private void Ask()
    {
        _deleteConfirmation = new ConfirmationWindow([DELETE_QUESTIONS[_questionsAnswered]], defaultSelectionIsNo: true);
        _deleteConfirmation.Show();
    }

    private void UpdateQuestion(ConfirmationWindow question)
    {
        question.Update();
        if (!question.HasResult)
            return;
        question.Dispose();
        _deleteConfirmation = null;
        if (!question.Result)
            return;
        // Counts the Yes just given: after the first it is 1 and after the second 2, so another
        // question follows; the third makes 3, the length of the table, and the deletion begins.
        if (++_questionsAnswered < DELETE_QUESTIONS.Length)
            Ask();
        else
            TransitionManager.Transition(DeletePlaythrough);
    }

    /// <summary>Deletes only what was listed; whatever else is in the folder stays.</summary>
    private void DeletePlaythrough()
    {
        foreach (var save in _playthroughs[_playthroughList!.SelectedSaveFile.PlaythroughId])
            SavedGames.Delete(save);
        // The lists were read in Start and still hold the deleted saves, so a new menu reads them
        // afresh. This already runs within a transition, hence no second one.
        ReplaceScene(new LoadMenu(), skipTransition: true, dontHideVisibleScenes: false);
    }
}
