/*
 * Runs the settings screen as a small state machine. Start builds the pages and one tab for each,
 * under the same index in both lists. On each Update an open question, a hotkey waiting for its
 * key and the channel form are served first, in that order, and each holds back all that follows.
 * Then the pages copy their controls into the settings, and input goes to the tabs, the hotkey
 * list or the rows, as _cursor.IsOnTabs and the current page decide. Cancel in the rows leads back
 * to the tabs; Cancel on the tabs saves and closes.
 */
namespace Quillmere;

/// <summary>
/// The player's settings, page by page. The cursor is either on the tabs or in the rows below them. What is changed holds at
/// once and is written to the file when the menu closes. What can be set: see SettingsMenu.Pages.cs.
/// </summary>
public sealed partial class SettingsMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int TAB_HEIGHT = 18, TOP = 15;

    private readonly List<TextTab> _tabs = [];
    private SettingsPage[] _pages = [];
    private SettingsPage _controlsPage = null!;
    private HotkeyListWindow _hotkeyListWindow = null!;
    private TextBlock _headerLabel = null!;
    private TabCursor _cursor = null!;
    /// <summary>
    /// Set only while a question is open. Update tests it first and then serves nothing else.
    /// </summary>
    private ConfirmationWindow? _confirmationWindow;
    private StreamingRow? _streamingRow;
    private int _currentPageIndex;

    private SettingsPage CurrentPage => _pages[_currentPageIndex];

    public override void Start()
    {
        base.Start();
        AddWindow(0, TOP, 320, 210);
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.Left, ButtonTooltipText.PreviousCategory));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Right, ButtonTooltipText.NextCategory));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, ButtonTooltipText.Back));
        _headerLabel = Own(new TextBlock(8, TAB_HEIGHT + 23, Z + 2, "", font: GameFontType.MenuHeader));
        Own(SpriteUtility.CreateSprite(7, TAB_HEIGHT + 34, Z + 2, ResourceUtility.LoadTexture("Menus", "ItemMenu_DividerBar"), name: "Divider"));
        _cursor = Own(new TabCursor(TAB_HEIGHT, TAB_HEIGHT + 39, 166,
            new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, Z, GameButton.Action, ButtonTooltipText.ViewOptions)));

        // Kept in a field as well, because Update and SelectTabs must tell this page from the
        // others.
        _controlsPage = CreateControlsPage();
        _pages = PlatformSettings.IncludeInputSettings
            ? [CreateGeneralPage(), CreateInputPage(), _controlsPage, CreateAudioPage(), CreateVideoPage()]
            : [CreateGeneralPage(), _controlsPage, CreateAudioPage(), CreateVideoPage()];
        for (int i = 0; i < _pages.Length; i++)
        {
            Own(_pages[i]);
            // Five pages give the edges 0, 64, 128, 192, 255 and 319, so each tab is 64 wide but
            // the fourth, which is 63.
            _tabs.Add(Own(new TextTab(Edge(i), TOP, Z, Edge(i + 1) - Edge(i), TAB_HEIGHT, _pages[i].Title)));
        }
        ShowPage(0);
        BeginSelectingTabs();

        // Neighbours share a line, and the last one ends with the window.
        int Edge(int tab) => 320 * tab / _pages.Length - (tab >= _pages.Length - 1 ? 1 : 0);
    }

    public override void Update()
    {
        base.Update();
        if (_confirmationWindow != null)
        {
            UpdateQuestion(_confirmationWindow);
            return;
        }
        // The next key belongs to the binding, so it must not move through the menu as well.
        if (_hotkeyListWindow.WaitingForInputKey)
        {
            _hotkeyListWindow.Update();
            return;
        }
        // Runs whichever page is shown. Without a streaming row the comparison is false and the
        // update goes on.
        if (_streamingRow?.Update() == true)
            return;
        // Comes before input is read, so that Cancel on the tabs in this same update saves the
        // sliders' latest values.
        foreach (var page in _pages)
            page.CopySettings();
        if (_cursor.IsOnTabs)
            UpdateTabInput();
        else if (CurrentPage == _controlsPage)
            UpdateControls();
        else
            UpdateRows();
    }

    /// <summary>The player learns of it when the file can't be written, and plays on: until the game ends, the settings hold all the same.</summary>
    private static void CloseMenu()
    {
        if (CustomSettings.SaveCurrentConfigSettings())
        {
            Close();
            return;
        }
        SoundEffects.PlayCancel();
        ReplaceScene(new ErrorNotificationScene([SettingsMenuText.NotWritten], null, automaticallyCloseOnConfirm: true),
            skipTransition: true, dontHideVisibleScenes: true);
    }

    /// <summary>
    /// Changes only what is seen. A page change must be followed by SelectTabs, as in Turn, or the
    /// hotkey list keeps the state it had for the page before.
    /// </summary>
    private void ShowPage(int pageIndex)
    {
        _currentPageIndex = pageIndex;
        _headerLabel.SetText(CurrentPage.Title);
        for (int i = 0; i < _pages.Length; i++)
        {
            _pages[i].Visible = i == pageIndex;
            _tabs[i].Highlighted = i == pageIndex;
        }
    }

    private void BeginSelectingTabs() => SelectTabs(true);

    private void BeginSelectingContent() => SelectTabs(false);

    /// <summary>
    /// The hotkey list may be active only in the rows of the controls page, so this must run when
    /// the page changes as well as when the cursor changes level.
    /// </summary>
    private void SelectTabs(bool selecting)
    {
        _cursor.IsOnTabs = selecting;
        _hotkeyListWindow.Active = !selecting && CurrentPage == _controlsPage;
        if (!selecting)
            CurrentPage.RefreshHighlight();
    }

    /// <summary>
    /// One press turns one page here; holding the button doesn't repeat. Action and Down both lead
    /// into the rows and differ only in their sound.
    /// </summary>
    private void UpdateTabInput()
    {
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.PageLeft) || input.IsTriggered(GameButton.Left))
            Turn(-1);
        else if (input.IsTriggered(GameButton.PageRight) || input.IsTriggered(GameButton.Right))
            Turn(1);
        else if (input.IsTriggered(GameButton.Cancel))
            CloseMenu();
        else if (input.IsTriggered(GameButton.Action))
        {
            SoundEffects.PlayDecision();
            BeginSelectingContent();
        }
        else if (input.IsTriggered(GameButton.Down))
        {
            SoundEffects.PlayCursor();
            BeginSelectingContent();
        }
    }

    private void UpdateControls()
    {
        _hotkeyListWindow.Update();
        // Where bindings can't be edited, Action falls through to LeaveOrTurn, which ignores it.
        if (PlatformSettings.CanEditKeyBindings && GameInput.Instance.IsTriggered(GameButton.Action))
            _hotkeyListWindow.BeginMappingSelection(CustomSettings.DisplayButtons == GamepadLayoutType.Keyboard);
        else
            LeaveOrTurn();
    }

    private void UpdateRows()
    {
        var input = GameInput.Instance;
        if (input.IsTriggeredOrRepeated(GameButton.Up))
        {
            // Sounds before the move is tried, because going up from the first row also leads
            // somewhere: to the tabs. Down on the last row leads nowhere and stays silent.
            SoundEffects.PlayCursor();
            if (!CurrentPage.Move(-1))
                BeginSelectingTabs();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Down))
        {
            if (CurrentPage.Move(1))
                SoundEffects.PlayCursor();
        }
        else if (input.IsTriggered(GameButton.Action))
            CurrentPage.Choose();
        else
            LeaveOrTurn();
        // Comes after the move, so that the newly selected row is updated as such at once. After a
        // page turn that is the first row of the new page.
        CurrentPage.UpdateRows();
    }

    /// <summary>
    /// Left and Right are not read here as they are on the tabs, since in the rows they work the
    /// selectors.
    /// </summary>
    private void LeaveOrTurn()
    {
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            BeginSelectingTabs();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.PageLeft))
            Turn(-1);
        else if (input.IsTriggeredOrRepeated(GameButton.PageRight))
            Turn(1);
    }

    private void Turn(int step)
    {
        // There is no wrapping: on page 0 a step of -1 gives -1, and nothing happens, not even a
        // sound.
        int index = _currentPageIndex + step;
        if (index < 0 || index >= _pages.Length)
            return;
        SoundEffects.PlayCursor();
        ShowPage(index);
        // The cursor stays on its level, but what is active depends on the page too and has to be
        // set anew.
        SelectTabs(_cursor.IsOnTabs);
    }

    private void AskWhetherToRestoreControls()
    {
        // Made only now, so that it speaks the language that was just chosen.
        _confirmationWindow = Own(new ConfirmationWindow(["Are you sure?"]));
        _confirmationWindow.Show();
    }

    private void UpdateQuestion(ConfirmationWindow question)
    {
        question.Update();
        if (!question.HasResult)
            return;
        // Cleared as soon as there is an answer, so that the next Update serves the menu again.
        // The current one ends here, which keeps the answering press from the rows.
        _confirmationWindow = null;
        if (question.Result)
            RestoreDefaultControls();
    }

    private static void RestoreDefaultControls()
    {
        GameInput.Instance.ForgetChosenSigns(GameButton.Action);
        GameInput.Instance.SetInputConfig(new InputConfig());
        // Comes last, once the new config is in place.
        ButtonTooltip.RefreshAllTooltips();
    }
}
