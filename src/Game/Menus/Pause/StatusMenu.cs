/*
 * Builds the screen for one party member from tables and refills it when the player pages to
 * another. Start makes a row for each entry of STATS and EQUIPMENT, registers the explained stats
 * with the grid, and then calls ChangeActor, which gives the rows their first values. From then on
 * Update leads input to the grid while that is active, and otherwise to paging, explaining and
 * closing. The rows are made once and only get new values, whereas the injury icons are disposed
 * and made anew with each change of actor, so this class keeps track of them itself.
 */
using static Quillmere.CharacterStatText;
using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>All about one member of the party: stats, injuries and gear. On request it explains each of the values.</summary>
public sealed class StatusMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus + 10;
    private const int MOST_INJURIES = 3, INJURIES_X = 120, INJURIES_Y = 23;
    /// <summary>
    /// The x of the three columns of stats. AddStat also turns them into grid columns 0, 1 and 2,
    /// and any x other than LEFT or MIDDLE counts as the last.
    /// </summary>
    private const int LEFT = 78, MIDDLE = 142, RIGHT = 198;

    private static readonly (string Icon, int IconX, int IconY, string Header, int HeaderX)[] GROUPS =
    [
        ("StatusMenu_Stats", 77, 49, StatsHeaderLabel, 92),
        ("StatusMenu_Offense", 78, 104, OffenseHeaderLabel, 92),
        ("StatusMenu_Defense", 198, 48, DefenseHeaderLabel, 212),
        ("StatusMenu_Utility", 198, 127, UtilityHeaderLabel, 212),
    ];

    // By column: what it is now, what it would be in good health, and where and how it is explained. HP and MP explain themselves.
    private static readonly StatLine[] STATS =
    [
        new(LEFT, 36, HpLabel, Kind.Short, static who => who.MaxHp, static who => who.MaxHpWithoutDebuffs),
        new(MIDDLE, 36, MpLabel, Kind.Short, static who => who.MaxMp, static who => who.MaxMpWithoutDebuffs),
        new(LEFT, 66, PowerStatAbbreviatedLabel, Kind.Short, static who => who.Power, static who => who.PowerWithoutStatModifers,
            1, PowerStatLabel, PwrDescription),
        new(LEFT, 78, DefenseStatAbbreviatedLabel, Kind.Short, static who => who.Defense, static who => who.DefenseWithoutStatModifers,
            2, DefenseStatLabel, DefDescription),
        new(MIDDLE, 66, AgilityStatAbbreviatedLabel, Kind.Short, static who => who.Agility, static who => who.AgilityWithoutStatModifers,
            1, AgilityStatLabel, AgiDescription),
        new(MIDDLE, 78, WisdomStatAbbreviatedLabel, Kind.Short, static who => who.Wisdom, static who => who.WisdomWithoutStatModifers,
            2, WisdomStatLabel, WisDescription),
        new(LEFT, 121, PhysicalDamageLabel, Kind.Long, static who => who.PhysicalDamage, static who => who.PhysicalDamageWithoutStatModifers,
            6, PhysicalDamageLabel, PhysicalDamageDescription),
        new(LEFT, 133, MagicalDamageLabel, Kind.Long, static who => who.MagicalDamage, static who => who.MagicalDamageWithoutStatModifers,
            7, MagicalDamageLabel, MagicalDamageDescription),
        new(LEFT, 145, CriticalHitRateLabel, Kind.Percentage, static who => who.CriticalHitRate, static who => who.CriticalHitRateWithoutStatModifers,
            8, CriticalHitRateLabel, CriticalHitRateDescription),
        new(LEFT, 157, CriticalHitPowerLabel, Kind.Percentage, static who => who.CriticalHitMultiplier,
            static who => who.CriticalHitMultiplierWithoutStatModifers,
            9, CriticalHitPowerLabel, CriticalHitPowerDescription),
        new(RIGHT, 65, PhysicalDefenseLabel, Kind.Long, static who => who.PhysicalDefense, static who => who.PhysicalDefenseWithoutStatModifers,
            1, PhysicalDefenseLabel, PhysicalDefenseDescription),
        new(RIGHT, 77, MagicalDefenseLabel, Kind.Long, static who => who.MagicalDefense, static who => who.MagicalDefenseWithoutStatModifers,
            2, MagicalDefenseLabel, MagicDefenseDescription),
        new(RIGHT, 89, BlockRateLabel, Kind.Percentage, static who => who.BlockRate, static who => who.BlockRateWithoutStatModifers,
            3, BlockRateLabel, BlockRateDescription),
        new(RIGHT, 101, BlockStrengthLabel, Kind.Percentage, static who => who.BlockStrength, static who => who.BlockStrengthWithoutStatModifers,
            4, BlockStrengthLabel, BlockStrengthDescription),
        new(RIGHT, 113, DodgeRateLabel, Kind.Percentage, static who => who.DodgeRate, static who => who.DodgeRateWithoutStatModifers,
            5, DodgeRateLabel, DodgeRateDescription),
        new(RIGHT, 144, SpeedLabel, Kind.Long, static who => who.Speed, static who => who.SpeedWithoutStatModifers,
            8, SpeedLabel, SpeedDescription),
        new(RIGHT, 156, MpRegenLabel, Kind.Long, static who => who.MpRegen, static who => who.MpRegenWithoutStatModifers,
            9, MpRegenLabel, MpRegenDescription),
    ];

    private static readonly (int X, int Y, string Label, Func<GameActor, EquippableItem?> Item)[] EQUIPMENT =
    [
        (9, 183, EquipmentLabelWeapon, static who => who.Weapon),
        (9, 196, EquipmentLabelOffhand, static who => who.Shield),
        (9, 209, EquipmentLabelAccessory, static who => who.Accessory),
        (155, 183, EquipmentLabelHelmet, static who => who.Helmet),
        (155, 196, EquipmentLabelArmor, static who => who.Armor),
    ];

    /// <summary>
    /// A copy of the party from when the menu is created. Field initialisers run before the
    /// constructor body, so the constructor can already take the first member; with an empty party
    /// and no preselected actor that access throws.
    /// </summary>
    private readonly GameActor[] _actors = [.. MainData.PlayerData.Party];
    private readonly List<ChangeTrackingStatRow<GameActor>> _statRows = [];
    private readonly List<EquipmentRow> _equipmentRows = [];
    /// <summary>
    /// Not handed to Own, because they change with the actor. ShowInjuries and Dispose get rid of
    /// them.
    /// </summary>
    private readonly List<InjuryIcon> _statModifiers = [];
    private GameActor _currentActor;
    private MoreInfoGrid _moreInfoGrid = null!;
    private StatusPerson _person = null!;

    /// <param name="preselectedActor">The first of the party when left out.</param>
    public StatusMenu(GameActor? preselectedActor = null) => _currentActor = preselectedActor ?? _actors[0];

    public override void Start()
    {
        base.Start();
        AddWindow(0, 15, 320, 161, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        AddWindow(0, 174, 320, 51, topLeft: WindowCorner.VerticalJoint, topRight: WindowCorner.VerticalJoint);
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.Left, ButtonTooltipText.Previous));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Right, ButtonTooltipText.Next));
        // Has to exist before the loop over STATS, since AddStat registers rows with it.
        _moreInfoGrid = Own(new MoreInfoGrid(174, HorizontalAlignment.Left));
        _person = Own(new StatusPerson());
        foreach (var (icon, iconX, iconY, header, headerX) in GROUPS)
        {
            Own(SpriteUtility.CreateSprite(iconX, iconY, Z, ResourceUtility.LoadTexture("Icons", icon), name: icon, scale: 0.5f));
            Own(new TextBlock(headerX, iconY + 3, Z, header, font: GameFontType.MenuHeader));
            Own(new DividerLine(headerX - 15, iconY + 11, Z, 111));
        }
        foreach (var stat in STATS)
            AddStat(stat);
        foreach (var (x, y, label, item) in EQUIPMENT)
            _equipmentRows.Add(Own(new EquipmentRow(x, y, Z, label, item)));
        // Comes last, because it fills the person and both kinds of row, and adds the injuries to
        // the grid.
        ChangeActor(_currentActor);
    }

    public override void Update()
    {
        base.Update();
        var input = GameInput.Instance;
        // While the grid is active it takes the input alone, so neither paging nor Cancel is
        // looked at here. Otherwise one thing is done per frame, with paging ahead of MoreInfo and
        // MoreInfo ahead of Cancel.
        if (_moreInfoGrid.Active)
            _moreInfoGrid.Update();
        else if (PageStep is var step and not 0)
            ShowNeighbour(step);
        else if (input.IsTriggered(GameButton.MoreInfo))
            _moreInfoGrid.Activate();
        else if (input.IsTriggered(GameButton.Cancel))
            Close();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var injury in _statModifiers)
            injury.Dispose();
    }

    private void AddStat(StatLine stat)
    {
        bool isShort = stat.Kind == Kind.Short;
        // Both numbers are cut to whole ones before they are compared, so a loss within the same
        // whole number does not turn red: 11.9 against 12.0 becomes 11 and 12 and is red, while
        // 12.1 against 12.9 becomes 12 twice and is not.
        var row = Own(new ChangeTrackingStatRow<GameActor>(stat.X, stat.Y, stat.Label, who => (int)stat.Value(who), isShort ? 18 : 72, isShort ? 20 : 30,
            isPercentage: stat.Kind == Kind.Percentage,
            getValueColor: who => (int)stat.Value(who) < (int)stat.Healthy(who) ? SystemColor.Red : SystemColor.ColorDefault));
        _statRows.Add(row);
        // A stat without a description, as HP and MP are, stays out of the grid. For the others
        // GridRow follows the height on the screen, so stats side by side share a number: y 66 on
        // the left and 65 on the right are both row 1, 145 and 144 both row 8.
        if (stat.Description != null)
            _moreInfoGrid.AddElement(stat.X switch { LEFT => 0, MIDDLE => 1, _ => 2 }, stat.GridRow, row, stat.Title, stat.Description);
    }

    private void ShowNeighbour(int step)
    {
        // There is nobody else to turn to, so there is no sound either.
        if (_actors.Length < 2)
            return;
        SoundEffects.PlayCursor();
        // Adding the length keeps the sum from going negative, since % keeps the sign of its left
        // side. With three members, a step of -1 from index 0 gives (0 - 1 + 3) % 3 = 2, and +1
        // from index 2 gives 6 % 3 = 0. An actor outside the party has index -1, so +1 leads to
        // the first member.
        ChangeActor(_actors[(Array.IndexOf(_actors, _currentActor) + step + _actors.Length) % _actors.Length]);
    }

    private void ChangeActor(GameActor newActor)
    {
        // Has to be set before ShowInjuries, which reads the field instead of taking an argument.
        _currentActor = newActor;
        _person.Show(newActor);
        foreach (var row in _statRows)
            row.UpdateValue(newActor);
        foreach (var row in _equipmentRows)
            row.UpdateValue(newActor);
        ShowInjuries();
    }

    /// <summary>
    /// Replaces the icons with those of the current actor. The limit is applied before the icons
    /// are looked up, so a modifier without one uses up its place: if the first of three has none,
    /// two icons appear.
    /// </summary>
    private void ShowInjuries()
    {
        foreach (var injury in _statModifiers)
        {
            // Taken out of the grid before it is disposed, so that the grid is not left with a
            // dead element.
            _moreInfoGrid.RemoveElement(injury);
            injury.Dispose();
        }
        _statModifiers.Clear();
        int x = INJURIES_X;
        foreach (var modifier in _currentActor.StatModifiers.Take(MOST_INJURIES))
        {
            if (StatusEffectIconFactory.CreateIconSprite(modifier.IconRect) is not { } icon)
                continue;
            var injury = new InjuryIcon(x, INJURIES_Y, Z + 10, "", GameFont.GetColor(SystemColor.ColorDefault), GameFontType.MenuText, icon);
            // The count before adding is the column, so the icons fill columns 0, 1 and 2 without
            // a gap even when a modifier was skipped. Row 0 is free for them because the explained
            // stats begin at row 1.
            _moreInfoGrid.AddElement(_statModifiers.Count, 0, injury, InjuryName, InjuryInformation);
            _statModifiers.Add(injury);
            // Half the width and one more: icons 16 wide stand at x 120, 129 and 138.
            x += (int)(icon.Width / 2) + 1;
        }
    }

    /// <summary>
    /// Short picks the narrow pair of widths in AddStat. Long and Percentage share the wide pair,
    /// and Percentage also sets the row's percentage flag.
    /// </summary>
    private enum Kind { Short, Long, Percentage }

    /// <param name="Healthy">A smaller value than this is shown in red.</param>
    private sealed record StatLine(int X, int Y, string Label, Kind Kind, Func<GameActor, double> Value, Func<GameActor, double> Healthy,
        int GridRow = 0, string Title = "", string? Description = null);
}
