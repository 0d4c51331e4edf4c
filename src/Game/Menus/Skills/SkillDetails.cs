/*
 * Fills a panel with one skill's name, figures, augmentation and description. The constructor
 * makes the texts once and hands them to the Composite through Own; Show only rewrites or hides
 * them. Each StatRow holds a function from skill to text, which runs when UpdateValue is called.
 */
using static Quillmere.SkillMenuText;

namespace Quillmere;

/// <summary>What a skill does, and what it costs, as its owner has it.</summary>
internal sealed class SkillDetails : Composite
{
    private const int Z = (int)ZLayer.Menus + 3;
    private const int X = 8, RIGHT = 242, TOP = 83;
    /// <summary>
    /// Seven lines, 11 apart, put the last one at 133 + 66 = 199, clear of the augmentation at 209.
    /// </summary>
    private const int DESCRIPTION_Y = 133, DESCRIPTION_LINES = 7, LINE_HEIGHT = 11;
    private const int LABEL_WIDTH = 45;

    private readonly TextBlock _skillName;
    private readonly TextBlock _upgradedLabel;
    private readonly StatRow<CharacterSkill, string>[] _rows;
    private readonly StatRow<CharacterSkill, string> _augmentation;
    private readonly TextBlock[] _description;
    /// <summary>
    /// Read by the function of the MP row, so Show sets it before that row is updated.
    /// </summary>
    private CharacterSpecializationClass _ownersClass;

    internal SkillDetails()
    {
        _skillName = Own(new TextBlock(X, TOP, Z, "", font: GameFontType.MenuHeader));
        // Gets the width of the text and returns its left edge, so that it ends at RIGHT: a width
        // of 40 starts at 202.
        _upgradedLabel = Own(new TextBlock(static width => RIGHT - width, TOP, Z, SkillUpgradedLabel, GameFont.GetColor(SystemColor.ColorCritical)));
        _rows =
        [
            Row(97, TargetLabel, static skill => ScopeOf(skill).GetDescription()),
            Row(108, PotencyLabel, static skill => NumberOrDash(skill.Potency)),
            Row(119, MpCostLabel, skill => NumberOrDash(CorinSpell.CostOf(skill, _ownersClass))),
        ];
        _augmentation = Row(209, AugmentationLabel, static skill => skill.ActiveAugmentation?.Name ?? "", labelWidth: 0);
        _description = [.. Enumerable.Range(0, DESCRIPTION_LINES).Select(line => Own(new TextBlock(X, DESCRIPTION_Y + LINE_HEIGHT * line, Z, "")))];
    }

    /// <param name="skill">None: nothing is shown.</param>
    internal void Show(GameActor owner, CharacterSkill? skill)
    {
        _ownersClass = owner.SpecializationClass;
        _skillName.SetText(skill?.Name);
        _upgradedLabel.Visible = skill is { Upgraded: true };
        _augmentation.Visible = skill?.ActiveAugmentation != null;
        foreach (var row in _rows)
            row.Visible = skill != null;
        var lines = skill == null ? [] : Describe(skill);
        // Runs over the text blocks, not the lines: a short description blanks the rest, and lines
        // after the seventh are dropped.
        for (int i = 0; i < DESCRIPTION_LINES; i++)
            _description[i].SetText(i < lines.Count ? lines[i] : "");
        // The functions of the rows read the skill without a null check, so none may run from here
        // on without one.
        if (skill == null)
            return;
        _augmentation.UpdateValue(skill);
        foreach (var row in _rows)
            row.UpdateValue(skill);
    }

    private static SkillScope ScopeOf(CharacterSkill skill) => skill.SkillId == SkillIds.DuvoScout ? ScoutSkill.ScopeOf(skill) : skill.SkillScope;

    private static string NumberOrDash(int number) => number == 0 ? "-" : number.ToString(PlayerSettings.CultureInfo);

    /// <summary>With an empty line between the paragraphs. Some languages need fewer lines than others.</summary>
    private static List<string> Describe(CharacterSkill skill)
    {
        List<string> lines = [];
        foreach (string[] paragraph in (string[][])
        [
            skill.LongDescriptionParagraph1Lines,
            skill.LongDescriptionParagraph2Lines,
            skill.LongDescriptionParagraph3Lines,
        ])
        {
            // Paragraphs with 2, 0 and 1 written lines give 2 + 1 empty + 1 = 4. The length is
            // tested first because an empty paragraph has no line to look at.
            if (lines.Count > 0 && paragraph.Length > 0 && IsWritten(paragraph[0]))
                lines.Add("");
            lines.AddRange(paragraph.Where(IsWritten));
        }
        return lines;

        // Judges the translation, while the list receives the line as it was before translation.
        static bool IsWritten(string line) => !string.IsNullOrWhiteSpace(Localization.Localize(line));
    }

    private StatRow<CharacterSkill, string> Row(int y, string label, Func<CharacterSkill, string> value, int labelWidth = LABEL_WIDTH) =>
        Own(new StatRow<CharacterSkill, string>(X, y, label, value, labelWidth, 0, valueAlignment: HorizontalAlignment.Left));
}
