/*
 * Lists the known quests on the left and shows the selected one on the right. Start builds the
 * labels, the empty description lines and the header, fills the list, and calls
 * UpdateSelectedQuest for the first selection; Update calls it again when the selected index
 * changes. The texts are reused from quest to quest, while the requirement controls are disposed
 * and rebuilt, because their number differs. Item counts are read when a control is made, so they
 * stand still while the same quest stays selected.
 */
namespace Quillmere;

/// <summary>The quest log: what the player has been asked to do, by whom, and what is still missing for it.</summary>
public sealed class QuestMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus + 10;
    private const int X = 108, ROW_HEIGHT = 12;
    private const int MAX_DESCRIPTION_LINES = 8, DESCRIPTION_Y = 73;
    private const int MOST_REQUIREMENTS = 4, LAST_REQUIREMENT_Y = 209;

    private static readonly (int Y, string Label, Func<QuestViewModel, string> Value, Func<QuestViewModel, SystemColor>? Color)[] DETAILS =
    [
        (23, QuestMenuText.QuestNameLabel, static quest => quest.CurrentPart.Name, null),
        (35, QuestMenuText.QuestNpcNameLabel, static quest => quest.CurrentPart.QuestGiverName, null),
        (47, QuestMenuText.QuestLocationLabel, static quest => quest.CurrentPart.QuestGiverLocation, null),
        (59, QuestMenuText.QuestStatusLabel, static quest => quest.Completed ? QuestMenuText.QuestStatusCompleted : QuestMenuText.QuestStatusActive,
            static quest => quest.Completed ? SystemColor.ColorHeal : SystemColor.ColorDefault),
    ];

    private readonly List<StatRow<QuestViewModel, string>> _details = [];
    private readonly TextBlock[] _descriptionLines = new TextBlock[MAX_DESCRIPTION_LINES];
    /// <summary>
    /// These belong to the selected quest and are not given to Own, so ClearRequirements disposes
    /// them, both on a change of quest and when the menu ends.
    /// </summary>
    private readonly List<QuestRequirementControl> _questRequirements = [];
    private OptionListWindow<QuestViewModel> _questList = null!;
    private TextBlock _requiredItemsHeader = null!;

    public override void Start()
    {
        base.Start();
        AddWindow(0, 15, 101, 210, zOffset: 11, topRight: WindowCorner.HorizontalJoint, bottomRight: WindowCorner.HorizontalJoint);
        AddWindow(99, 15, 221, 210, zOffset: 10, topLeft: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.HorizontalJoint);
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, ButtonTooltipText.Cancel));

        // One width for all the labels, taken from the widest, so that the values line up in a
        // column.
        int labelWidth = DETAILS.Max(static detail => GameFont.MeasureStringWidth(detail.Label, true)) + 4;
        // The rows stay hidden until a quest is selected, so that an empty log shows no labels
        // without values.
        foreach (var (y, label, value, color) in DETAILS)
            _details.Add(Own(new StatRow<QuestViewModel, string>(X, y, label, value, labelWidth, 0,
                valueAlignment: HorizontalAlignment.Left, zOffset: 10, getValueColor: color) { Visible = false }));
        for (int i = 0; i < MAX_DESCRIPTION_LINES; i++)
            _descriptionLines[i] = Own(new TextBlock(X, DESCRIPTION_Y + ROW_HEIGHT * i, Z, ""));
        // The y of 0 only holds the place. UpdateSelectedQuest hides the header at the end of
        // Start, and ShowRequirements sets its y before showing it.
        _requiredItemsHeader = Own(new TextBlock(X, 0, Z, QuestMenuText.RequiredItemsListHeader, GameFont.GetColor(SystemColor.ColorCritical)));

        // Clear of the corner of its frame.
        _questList = Own(new OptionListWindow<QuestViewModel>(1, 8, 23, 84, 195, zOffset: 12, itemHeight: 15) { HasArrows = true });
        // The disabled colour is only a colour here: a completed quest keeps its value, so its
        // details are shown like those of the others.
        _questList.SetOptions(QuestViewModel.InOrder(MainData.PlayerData.Quests).Select(static quest => new UsableOption<QuestViewModel>(
            quest, quest.Completed ? SystemColor.ColorDisabled : SystemColor.ColorDefault, quest.CurrentPart.Name, quest.Icon)));
        UpdateSelectedQuest();
    }

    public override void Update()
    {
        base.Update();
        // The list moves in its own Update, so the index is noted before and compared after, and
        // the details are rebuilt only when it has changed.
        int before = _questList.SelectedIndex;
        _questList.Update();
        if (_questList.SelectedIndex != before)
            UpdateSelectedQuest();
        if (GameInput.Instance.IsTriggered(GameButton.Cancel))
            Close();
    }

    public override void Dispose()
    {
        base.Dispose();
        ClearRequirements();
    }

    private void UpdateSelectedQuest()
    {
        // Comes before the early return, so that the header is hidden even when the log is empty.
        ClearRequirements();
        if (_questList.SelectedValue is not { } quest)
            return;
        foreach (var detail in _details)
        {
            detail.Visible = true;
            detail.UpdateValue(quest);
        }
        string[] description = quest.Description;
        // Runs over all eight lines and not over the text, so that a short description blanks what
        // a longer one left: with three lines, the last five become empty. Lines beyond the eighth
        // are not shown.
        for (int i = 0; i < MAX_DESCRIPTION_LINES; i++)
            _descriptionLines[i].SetText(i < description.Length ? description[i] : "");
        if (!quest.Completed)
            ShowRequirements(quest);
    }

    /// <summary>They stand on the lower edge, however many there are.</summary>
    private void ShowRequirements(QuestViewModel quest)
    {
        var requirements = quest.CurrentPart.CompletionRequirements;
        // Max below throws on an empty sequence, so this has to leave first.
        if (requirements.Length == 0)
            return;
        if (requirements.Length > MOST_REQUIREMENTS)
            Logging.LogError(
                $"Quest item reqs are greater than 3!  Number: {requirements.Length}, quest ID: {quest.Quest.Id}, quest part name: {quest.CurrentPart.Name}");
        // Counts back from the last row: three requirements start at 209 - 24 = 185 and stand at
        // 185, 197 and 209, with the header at 171.
        int y = LAST_REQUIREMENT_Y - ROW_HEIGHT * (requirements.Length - 1);
        _requiredItemsHeader.Y = y - ROW_HEIGHT - 2;
        _requiredItemsHeader.Visible = true;
        // The widest name decides where the numbers begin, so that they line up. An item that is
        // not found counts as 0.
        int nameWidth = requirements.Max(static needed => Database.Items.Find(needed.ItemId) is { } item ? GameFont.MeasureStringWidth(item.Name, true) : 0);
        foreach (var needed in requirements.Take(MOST_REQUIREMENTS))
        {
            if (Database.Items.Find(needed.ItemId) is { } item)
                _questRequirements.Add(new QuestRequirementControl(X, y, item, needed.Quantity, nameWidth + 28));
            // Moves on for an item that was not found as well, which leaves its row blank.
            y += ROW_HEIGHT;
        }
    }

    private void ClearRequirements()
    {
        _requiredItemsHeader.Visible = false;
        foreach (var requirement in _questRequirements)
            requirement.Dispose();
        _questRequirements.Clear();
    }

    /// <summary>One thing to be brought, and how much of it is there already.</summary>
    private sealed class QuestRequirementControl : Composite
    {
        internal QuestRequirementControl(int x, int y, EquippableItem item, int required, int numbersStartX)
        {
            int held = MainData.PlayerData.TotalOfItem(item.Id);
            var color = GameFont.GetColor(held < required ? SystemColor.ColorDefault : SystemColor.ColorHeal);
            Own(new IconTextBlock(x, y, Z, item.Name, GameFont.GetColor(SystemColor.ColorDefault), icon: ItemIcons.Of(item)));
            // The number shown is capped, so 7 held of 5 required reads 5 / 5. The colour changes
            // as soon as there is exactly enough.
            Own(new TextBlock(x + numbersStartX, y, Z, string.Create(PlayerSettings.CultureInfo, $"{Math.Min(held, required)} / {required}"), color));
        }
    }
}
