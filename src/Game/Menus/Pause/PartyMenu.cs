/*
 * Builds the pause screen in Start, then moves a cursor over the options and runs the action
 * behind the chosen one. Start decides from the player's data which entries are open, and a closed
 * one gets the buzzer as its action, so Update need not tell them apart. ToggleVisibility hides
 * the parts held in the fields and brings them back. The member displays are kept apart from the
 * other parts because, when the menu returns, they are refreshed, or rebuilt after a change of
 * language.
 */
namespace Quillmere;

/// <summary>The pause menu: the party at a glance, and the way to all other menus.</summary>
public sealed class PartyMenu : MenuScene
{
    private const int FIRST_MEMBER_Y = 22, MEMBER_HEIGHT = 50;

    // Those that the story keeps closed answer with the buzzer.
    private static readonly (string Text, Func<PlayerData, bool> IsEnabled, Action Choose)[] ENTRIES =
    [
        (PartyMenuText.MenuOptionQuests, static player => player.Quests.Length > 0, static () => OpenMenu(new QuestMenu())),
        (PartyMenuText.MenuOptionItems, static player => !player.ItemsDisabled, static () => OpenMenu(new ItemMenu())),
        (PartyMenuText.MenuOptionCrafting, static player => player.CraftingRecipes.Length > 0 && !player.CraftingDisabled,
            static () => OpenMenu(new CraftingMenu())),
        (PartyMenuText.MenuOptionSkills, static player => !player.SkillsDisabled, static () => OpenMenu(new SkillsMenu())),
        (PartyMenuText.MenuOptionStatus, static player => !player.StatusDisabled, static () => OpenMenu(new StatusMenu())),
        (PartyMenuText.MenuOptionMap, static player => !player.MapDisabled, static () => OpenMenu(new MapMenu())),
        (PartyMenuText.MenuOptionSave, static _ => true, static () => OpenMenu(new SaveMenu())),
        (PartyMenuText.MenuOptionSettings, static _ => true, static () => OpenMenu(new SettingsMenu())),
        (PartyMenuText.MenuOptionQuit, static _ => true, Quit),
    ];

    private readonly List<PartyWindowActorDisplay> _characterDisplays = [];

    /// <summary>All else that is hidden while another menu lies on this one.</summary>
    private readonly List<IPart> _surroundings = [];

    private OptionListWindow<Action> _optionsList = null!;
    /// <summary>
    /// The language in which the member displays were last built. ShowParty sets it, and
    /// ToggleVisibility compares it with the current setting.
    /// </summary>
    private Language _language;

    public override void Start()
    {
        base.Start();
        var player = MainData.PlayerData;
        const int Z = (int)ZLayer.Menus;
        var gold = Own(new StatRow<PlayerData, int>(8, 210, PartyMenuText.CoinsLabel, static player => player.Gold, labelWidth: 0, valueWidth: 65, zOffset: 7));
        gold.UpdateValue(player);
        _surroundings.AddRange(
        [
            Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, ButtonTooltipText.Cancel)),
            Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, Z, GameButton.Action, ButtonTooltipText.OpenMenu)),
            AddWindow(0, 15, 81, 188, zOffset: 5,
                topRight: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint),
            AddWindow(79, 15, 241, 210, topLeft: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.HorizontalJoint),
            AddWindow(0, 201, 81, 24, zOffset: 6,
                WindowCorner.VerticalJoint, WindowCorner.VerticalJoint, bottomRight: WindowCorner.HorizontalJoint),
            gold,
        ]);

        _optionsList = Own(new OptionListWindow<Action>(1, 8, 23, 64, 176, zOffset: 10, itemHeight: 12) { Font = GameFontType.MenuText });
        // IsEnabled is asked here and not in ToggleVisibility, so the entries stay as they were on
        // a return from another menu.
        _optionsList.SetOptions(ENTRIES.Select(entry => Option(entry.Text, entry.IsEnabled(player) ? entry.Choose : null)));

        ShowParty();
    }

    public override void Update()
    {
        base.Update();
        // The cursor moves first, so that Action in the same frame runs the entry it has just
        // reached. Cancel is asked before Action and wins when both are triggered.
        _optionsList.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
        else if (GameInput.Instance.IsTriggered(GameButton.Action))
            _optionsList.SelectedValue!();
    }

    /// <summary>
    /// A change of language is dealt with before the loops, so that they run over the new displays
    /// and not over disposed ones.
    /// </summary>
    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        // What stands beside a name or a label has to move with its width.
        if (visible && _language != CustomSettings.Language)
            ShowParty();
        _optionsList.Visible = visible;
        foreach (var part in _surroundings)
            part.Visible = visible;
        foreach (var member in _characterDisplays)
        {
            member.Visible = visible;
            // The menu that has just closed may have changed them.
            if (visible)
                member.Refresh();
        }
    }

    private void ShowParty()
    {
        foreach (var member in _characterDisplays)
            member.Dispose();
        // Has to come before the loop, since the count of displays gives the row: members 0, 1 and
        // 2 stand at y 22, 72 and 122.
        _characterDisplays.Clear();
        foreach (var member in MainData.PlayerData.Party)
            _characterDisplays.Add(Own(new PartyWindowActorDisplay(member, 88, FIRST_MEMBER_Y + MEMBER_HEIGHT * _characterDisplays.Count, (int)ZLayer.Menus + 5)));
        _language = CustomSettings.Language;
    }

    /// <summary>
    /// A null action marks a closed entry. It still gets a value that can be called, so Update can
    /// invoke SelectedValue either way.
    /// </summary>
    private static UsableOption<Action> Option(string text, Action? choose) => choose != null
        ? new(choose, SystemColor.ColorDefault, text)
        : new(SoundEffects.PlayBuzzer, SystemColor.ColorDisabled, text) { HighlightedColor = SystemColor.DisabledAndHighlighted };

    private static void OpenMenu(GameScene menu)
    {
        SoundEffects.PlayDecision();
        TransitionToScene(menu, MENU_TRANSITION_TIME, dontHideCurrentScenes: false);
    }

    /// <summary>
    /// Unlike OpenMenu, this replaces the scene instead of laying one over it, without a transition
    /// and with the visible scenes left in view.
    /// </summary>
    private static void Quit()
    {
        SoundEffects.PlayDecision();
        ReplaceScene(new QuitGame(), skipTransition: true, dontHideVisibleScenes: true);
    }
}
