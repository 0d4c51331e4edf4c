/*
 * Draws what the windows about heroes and enemies share, and runs the cursor in the list of
 * effects. Derived constructors add their rows with AddStat, and SetTarget then refreshes them
 * together with the name, level, HP and effects. Update enters or leaves the list and rewrites the
 * explanation when another effect is selected. The list's Active flag and the two parts of the
 * explanation box are switched together, so the box is open just while the cursor is in the list.
 */
namespace Quillmere;

/// <summary>The large window about one battler: name, level, HP, stats and effects. The Map button leads into the effects and explains them.</summary>
public abstract class TargetDetailsWindow : Composite
{
    public const int WIDTH = 205, Y = 30, Z = (int)ZLayer.Menus + 15;

    private const int HEIGHT = 151, MARGIN = 8, OPAQUE = 255, DESCRIPTION_LINES = 3;

    private readonly TextBlock _targetName, _levelLabel;
    private readonly TargetBar _hpBar;
    private readonly List<StatRow<CharacterStats, string>> _statRows = [];
    private readonly StatusEffectList _statusEffectList;
    private readonly Window _detailsBackground;
    private readonly TextLines _details;

    protected TargetDetailsWindow(int x)
    {
        X = x;
        Own(Window.CreateBox("Details", x, Y, WIDTH, HEIGHT, Z - 1, OPAQUE));
        var less = Own(new ButtonTooltip(x + WIDTH - MARGIN, Y + 136, Z, GameButton.MoreInfo, ButtonTooltipText.LessInformation, rightAligned: true));
        // Keeps clear of the other hint, whose width depends on its text. With less.X at x + 197
        // and a width of 60 the right edge is x + 133; with a width of 30 it stays at x + 157.
        Own(new ButtonTooltip(Math.Min(x + WIDTH - 48, less.X - less.Width - 4), Y + 136, Z, EffectsButton,
            StatusMenuText.StatusEffectsLabel1, rightAligned: true));
        _targetName = Own(new TextBlock(x + MARGIN, Y + MARGIN, Z, ""));
        _levelLabel = Own(new TextBlock(width => x + WIDTH - MARGIN - width, Y + MARGIN, Z, ""));
        _hpBar = Own(TargetBar.Hp(x, Y + 25, Z));
        Own(new TextBlock(x + 124, Y + 22, Z + 2, StatusMenuText.StatusEffectsLabel2, GameFont.GetColor(SystemColor.ColorCritical)));
        _statusEffectList = Own(new StatusEffectList(x + 124, Y + 35, Z + 1));
        _detailsBackground = Own(Window.CreateBox("Effect", x, Y + 148, WIDTH, 41, Z + 10, OPAQUE));
        // Not localized again, because UpdateSelectedStatusEffectText passes text that is already
        // translated and split.
        _details = Own(new TextLines(DESCRIPTION_LINES, x + MARGIN, Y + 156, Z + 11, doNotLocalize: true));
    }

    public bool CursorOnStatusEffectList => _statusEffectList.Active;

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            base.Visible = value;
            // Showing the window also closes the explanation. It comes after the base setter, so
            // the box ends hidden whatever that does to the owned parts.
            DeactivateStatusEffectList();
        }
    }

    protected int X { get; }

    // A touch screen has no Map button, and its Menu button nothing else to do in a battle.
    private static GameButton EffectsButton => PlatformSettings.EnableTouchInput ? GameButton.Menu : GameButton.Map;

    /// <summary>
    /// 8 against a base of 10 gets the bad colour, 12 the healing one, 10 the default. AddStat
    /// passes whole numbers, so 10.2 against 10.9 counts as unchanged.
    /// </summary>
    public static SystemColor GetStatColor(int currentValue, int baseValue) =>
        currentValue < baseValue ? TargetLooks.BAD : currentValue > baseValue ? SystemColor.ColorHeal : SystemColor.ColorDefault;

    /// <summary>Shows the window.</summary>
    public virtual void SetTarget(Battler battler)
    {
        // Comes first because it takes the cursor off the previous target's effects, and because
        // SetEffects shows the new icons only in a visible list.
        Visible = true;
        _targetName.SetText(battler.Name, TargetLooks.NameColor(battler));
        _levelLabel.SetText(StatusMenuText.LevelLabel, $"{battler.Level}");
        _hpBar.Show(battler, BarColors.HP);
        foreach (var row in _statRows)
        {
            // Clears the colour of the previous target before the new value is written.
            row.SetValueColor(GameFont.GetColor(SystemColor.ColorDefault));
            row.UpdateValue(battler.BattlerStats, obfuscateValue: TargetLooks.IsUnscouted(battler));
        }
        _statusEffectList.SetEffects(battler.StatusEffectDisplays);
    }

    public void Update()
    {
        var input = GameInput.Instance;
        bool cancels = input.IsTriggered(GameButton.Cancel);
        // Cancel takes precedence, so pressing both buttons leaves the list and never enters it.
        bool toggles = !cancels && (input.IsTriggered(GameButton.Map) || input.IsTriggered(EffectsButton));
        // Outside the list Cancel has no effect here.
        if (CursorOnStatusEffectList && (toggles || cancels))
        {
            SoundEffects.PlayCancel();
            DeactivateStatusEffectList();
        }
        else if (toggles && _statusEffectList.Count > 0)
        {
            SoundEffects.PlayDecision();
            ActivateStatusEffectList();
        }
        // Taken after a possible activation, so only a move of the cursor counts as a change and
        // the text isn't split anew in each update.
        var before = _statusEffectList.SelectedValue;
        _statusEffectList.Update();
        if (_statusEffectList.SelectedValue != before)
            UpdateSelectedStatusEffectText();
    }

    /// <param name="y">From the window's top.</param>
    protected void AddIcon(int y, string name) =>
        Own(SpriteUtility.CreateSprite(X + MARGIN, Y + y, Z, ResourceUtility.LoadTexture("Icons", name), name: name, scale: 0.5f));

    /// <summary>A stat, coloured by whether effects have raised or lowered it.</summary>
    /// <param name="valueWidth">0 aligns the value left.</param>
    protected void AddStat(int y, string label, int labelWidth, int valueWidth, Func<CharacterStats, double> stat, Func<CharacterStats, double> unchanged,
        Func<double, string>? write = null) =>
        _statRows.Add(Own(new StatRow<CharacterStats, string>(X + 25, Y + y, label, stats => write?.Invoke(stat(stats)) ?? $"{(int)stat(stats)}",
            labelWidth, valueWidth, zOffset: Z - (int)ZLayer.Menus, getValueColor: stats => GetStatColor((int)stat(stats), (int)unchanged(stats)))));

    private void ActivateStatusEffectList()
    {
        _statusEffectList.Active = _detailsBackground.Visible = _details.Visible = true;
        // Needed here because activation selects the first effect before Update compares, so that
        // comparison sees no change.
        UpdateSelectedStatusEffectText();
    }

    private void DeactivateStatusEffectList() => _statusEffectList.Active = _detailsBackground.Visible = _details.Visible = false;

    private void UpdateSelectedStatusEffectText()
    {
        var effect = _statusEffectList.SelectedValue;
        string text = Localization.Localize(effect?.Description, effect?.DescriptionParameters);
        // Lines are split to 205 - 16 = 189, the width between the margins. Anything after the
        // third line is not shown.
        _details.Show(WindowUtility.SplitStringIntoLines(text, GameFontType.MenuText, WIDTH - 2 * MARGIN, 0));
    }
}
