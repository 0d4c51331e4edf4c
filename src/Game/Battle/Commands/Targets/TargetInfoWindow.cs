/*
 * Fills a compact box with one target's name, temper icon, HP bar, status icons and button
 * prompts, or with only a name and a prompt when a whole side is aimed at. Either SetTarget sets
 * Visible first, which drops the previous target's icons, then chooses the prompts and fills in
 * the rest. TargetWindows keeps two of these in different places and asks Hides and HidesOverParty
 * which of them is out of the way.
 */
namespace Quillmere;

/// <summary>The small window that names whom the cursor is on, and tells which buttons do something now.</summary>
public sealed class TargetInfoWindow : Composite
{
    public const int WIDTH = 135;

    private const int HEIGHT = 55, MARGIN = 8, BESIDE_BAR = 40;
    private const int MOST_ICONS = 7, ICON_SPACING = 11, BETWEEN_PROMPTS = 6;

    private readonly int _x, _y, _width;
    private readonly TextBlock _targetName;
    private readonly Sprite _enemyAIIcon;
    private readonly TargetBar _hpBar;
    private readonly ButtonTooltip _moreInfoButton, _targetOneOptionButton, _targetAllOptionButton;
    /// <summary>
    /// Borrowed from the target's own status displays and not handed to Own, so this list is the
    /// only record of which icons have to be hidden again.
    /// </summary>
    private readonly List<StatusEffectIcon> _statModifierIcons = [];

    public TargetInfoWindow(int x, int y, int z, int width = WIDTH)
    {
        (_x, _y, _width) = (x, y, width);
        Own(Window.CreateBox("Target", x, y, width, HEIGHT, z - 1, Window.BATTLE_WINDOW_OPACITY));
        _targetName = Own(new TextBlock(x + MARGIN, y + 6, z, ""));
        // Beside the bar, for a long name needs its whole line.
        _enemyAIIcon = Own(SpriteUtility.CreateSprite(x + width - 5 - TargetLooks.AI_ICON_SIZE, y + 30, z, (Cell?)null, name: "Temper"));
        _hpBar = Own(TargetBar.Hp(x, y + 22, z, width - BESIDE_BAR));
        _moreInfoButton = Prompt(GameButton.MoreInfo, ButtonTooltipText.MoreInformation2);
        _targetOneOptionButton = Prompt(GameButton.Right, StatusMenuText.TargetScopeOne);
        _targetAllOptionButton = Prompt(GameButton.Left, StatusMenuText.TargetScopeAll);
        // These two prompts show together for a single target, so this one moves left of the
        // other. The prompt for one target can keep the same right edge as MoreInfo, since they
        // are never visible at once.
        _targetAllOptionButton.X = _moreInfoButton.X - _moreInfoButton.Width - BETWEEN_PROMPTS;

        ButtonTooltip Prompt(GameButton button, string label) => Own(new ButtonTooltip(x + width - MARGIN, y + 40, z, button, label, rightAligned: true));
    }

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            base.Visible = value;
            // Runs on true as well as on false, so showing the next target also lets go of the
            // last one's icons.
            foreach (var icon in _statModifierIcons)
                icon.Visible = false;
            _statModifierIcons.Clear();
        }
    }

    /// <summary>
    /// X and Y are the sprite's middle, so half its size gives the top and left edges. With the
    /// window's bottom at 65, a battler at Y 80 that is 40 tall begins at 60 and counts as hidden
    /// if its left edge also lies before the window's right one.
    /// </summary>
    public bool Hides(Battler battler) => battler.Y - battler.SpriteHeight / 2 < _y + HEIGHT && battler.X - battler.SpriteWidth / 2 < _x + _width;

    /// <summary>It hangs over the party, and this window on it.</summary>
    public bool HidesOverParty(Battler battler) => battler.Anchors.TargetCursor is var tip && tip.Y < _y + HEIGHT && tip.X >= _x;

    /// <param name="showTargetOptionButton">The player may choose between one and all.</param>
    public void SetTarget(Battler battler, bool showTargetOptionButton)
    {
        Visible = true;
        SetTargetingOptionButtons(showTargetOptionButton, isAoeTargeting: false, battler is EnemyBattler);
        _targetName.SetText(battler.Name, TargetLooks.NameColor(battler));
        _enemyAIIcon.Cell = TargetLooks.IconOf(TargetLooks.KnownTemper(battler));
        _hpBar.Show(battler, BarColors.HP);
        foreach (var display in battler.StatusEffectDisplays.Take(MOST_ICONS))
        {
            // The count before adding is the icon's index: the third lands at 8 + 11 * 2 = 30 from
            // the left edge, the seventh at 74.
            display.TargetWindowIcon.SetPosition(_x + MARGIN + ICON_SPACING * _statModifierIcons.Count, _y + 40);
            display.TargetWindowIcon.Visible = true;
            _statModifierIcons.Add(display.TargetWindowIcon);
        }
    }

    /// <summary>A whole side, or both.</summary>
    public void SetTarget(string name, SystemColor color, bool showTargetOptionButton, bool isTargetingEnemies)
    {
        Visible = true;
        SetTargetingOptionButtons(showTargetOptionButton, isAoeTargeting: true, isTargetingEnemies);
        _targetName.SetText(name, color);
        _enemyAIIcon.Active = _hpBar.Visible = false;
    }

    private void SetTargetingOptionButtons(bool showTargetOptionButton, bool isAoeTargeting, bool isTargetingEnemies)
    {
        _moreInfoButton.Visible = !isAoeTargeting;
        _targetAllOptionButton.Visible = showTargetOptionButton && !isAoeTargeting;
        _targetOneOptionButton.Visible = showTargetOptionButton && isAoeTargeting;
        // Must agree with TargetSelection.Reach: the button towards the aimed side widens to all,
        // the opposite one narrows to one.
        _targetAllOptionButton.ChangeButton(isTargetingEnemies ? GameButton.Left : GameButton.Right);
        _targetOneOptionButton.ChangeButton(isTargetingEnemies ? GameButton.Right : GameButton.Left);
    }
}
