/*
 * Lists the skills of the acting hero and explains the one under the cursor. SetPlayer fills the
 * rows, ResetIndex puts the cursor on top and writes the details pane, and Update rewrites that
 * pane when the cursor moves. Both go through UpdateSelectedSkill, which accepts null for an empty
 * list. SetPlayer leaves the pane alone, so ResetIndex has to follow it before the window is
 * shown.
 */
namespace Quillmere;

/// <summary>A hero's skills, and beside them what the one under the cursor costs and does.</summary>
public sealed class BattleSkillWindow : PlayerTurnWindow
{
    public const int HEIGHT = 106, LIST_WIDTH = 110, DETAILS_WIDTH = 160, DETAILS_HEIGHT = 142;

    private const int X = 25, Y = 36, PANE_OFFSET = 10, PANE_Z = (int)ZLayer.Menus + PANE_OFFSET;
    private const int ROWS = 6, LINES = 9, ICON = 16;
    private const string NOTHING = "-";

    private readonly BattleOptionList<BattleSkill> _listOptions;
    private readonly Sprite _skillIcon;
    private readonly TextBlock _name;
    private readonly StatRow<BattleSkill?, string> _mpCost, _estimatedDamage;
    private readonly TextLines _description;

    public BattleSkillWindow() : base(X, Y, (int)ZLayer.Menus + 2, LIST_WIDTH, HEIGHT)
    {
        // ContentWidth is 110 - 8 = 102, so the pane starts at 25 + 102 + 6 = 133, slightly inside
        // the list's right edge at 135.
        int pane = CreatePane("Skills Info Window", X + ContentWidth + 6, Y, DETAILS_WIDTH, DETAILS_HEIGHT, PANE_Z, WindowCorner.Ririzozuv).X, left = pane + 8;
        _listOptions = Own(new BattleOptionList<BattleSkill>(ROWS, ContentStartX, ContentStartY + 2, PANE_Z + 1, 95, GameFontType.ListText));
        _skillIcon = Own(SpriteUtility.CreateSprite(left, Y + 6 + ICON, PANE_Z + 1, (Cell?)null, name: "Skill Icon"));
        _name = Own(new TextBlock(left + 19, Y + 12, PANE_Z, ""));
        Own(new DividerLine(left - 1, Y + 23, PANE_Z + 1, 146));
        _estimatedDamage = Own(new StatRow<BattleSkill?, string>(left, Y + 31, StatusMenuText.DamageLabel, GetDamageRangeForSkill, 0, 8,
            valueAlignment: HorizontalAlignment.Left, zOffset: PANE_OFFSET));
        _mpCost = Own(new StatRow<BattleSkill?, string>(left + 40, Y + 31, StatusMenuText.MpCostLabel, CostOf,
            92, 12, HorizontalAlignment.Right, zOffset: PANE_OFFSET));
        _description = Own(new TextLines(LINES, left, Y + 46, PANE_Z));
    }

    public int SelectedSkillIndex => _listOptions.Index;

    /// <summary>None on a grey row.</summary>
    public BattleSkill? SelectedUsableSkill => _listOptions.Selected.Disabled ? null : _listOptions.Selected.Value;

    /// <summary>What it would do to an ordinary foe, or how much it would heal.</summary>
    public static string GetDamageRangeForSkill(BattleSkill? skill)
    {
        // An attack passes through SkillHit.Enchanted after the plain estimate, a heal does not.
        // No skill counts as 0 and so ends as the dash below.
        int estimate = skill == null ? 0
            : skill.IsHeal ? DamageCalculator.CalculateEstimatedHeal(skill.Caster, skill.Potency, skill.UseHighestDamageStat)
            : SkillHit.Enchanted(skill.Caster, DamageCalculator.CalculateEstimatedDamage(skill.Caster, skill.DamageType, skill.Potency));
        // Both ends are cut down to whole numbers, not rounded: an estimate of 55 reads "49 - 60",
        // since 49.5 and 60.5 lose their halves.
        return estimate == 0 ? NOTHING : $"{(int)(estimate * 0.9f)} - {(int)(estimate * 1.1f)}";
    }

    public override void SetPlayer(PlayerBattler player)
    {
        base.SetPlayer(player);
        // Which rows are grey is decided here, once per call, and not again while the cursor
        // moves. Skills beyond the sixth get no row.
        _listOptions.Fill(player.Skills, player.CanUseSkill, static skill => skill.Name, CostOf);
    }

    public override void ResetIndex()
    {
        _listOptions.Select(0);
        UpdateSelectedSkill(_listOptions.Selected.Value);
    }

    public override void Update()
    {
        if (_listOptions.MoveCursor())
            UpdateSelectedSkill(_listOptions.Selected.Value);
    }

    private static string CostOf(BattleSkill? skill) => skill is { MpCost: > 0 } ? $"{skill.MpCost}" : NOTHING;

    /// <summary>Its own paragraph, and after an empty line each what an upgrade and an augmentation add.</summary>
    private static List<string> DescriptionOf(BattleSkill skill)
    {
        // Blank lines are dropped after localization, because a key with text in it may still
        // stand for nothing in the current language.
        List<string> lines = [.. skill.Skill.ShortDescriptionParagraph1Lines.Where(SaysSomething)];
        foreach (string[] paragraph in (ReadOnlySpan<string[]>)[skill.Skill.ShortDescriptionParagraph2Lines, skill.Skill.ShortDescriptionParagraph3Lines])
        {
            // The empty line depends on the paragraph's first line alone. Two lines, then a
            // paragraph of one, then a blank one give 2 + 1 + 1 = 4 lines.
            if (paragraph is [var first, ..] && SaysSomething(first))
                lines.Add("");
            lines.AddRange(paragraph.Where(SaysSomething));
        }
        return lines;

        // Japanese often needs fewer lines.
        static bool SaysSomething(string line) => !string.IsNullOrWhiteSpace(Localization.Localize(line));
    }

    private void UpdateSelectedSkill(BattleSkill? skill)
    {
        // The cell is cleared when there is no skill or the sheet can't be loaded, so the icon of
        // the last skill doesn't stay.
        _skillIcon.Cell = skill != null && ResourceUtility.LoadTexture("Icons/Skills", "SkillIconsSmall") is { } icons
            ? new Cell(icons, skill.Skill.SmallIconSpriteRect)
            : null;
        _name.SetText(skill?.Name);
        _mpCost.UpdateValue(skill);
        // The same row serves heals and attacks, so its label has to change together with its
        // value.
        _estimatedDamage.SetLabelText(skill is { IsHeal: true } ? StatusMenuText.HealingLabel : StatusMenuText.DamageLabel);
        _estimatedDamage.UpdateValue(skill);
        _description.Show(skill == null ? [] : DescriptionOf(skill));
    }
}
