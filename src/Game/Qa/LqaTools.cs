/*
 * Lays out buttons, lists and number fields, and ties each to a method of Cheats. AddCheat serves
 * cheats that just run, AddChoice those that need an option and may find nothing to do, and
 * Teleport reads three typed numbers. All of them report through Say into the one Answer line. The
 * invulnerability toggle has no button: Step copies it into PlayerSettings while the form is open,
 * and CloseModal does so a last time.
 */
namespace Quillmere;

/// <summary>The form with the testers' <see cref="Cheats"/>. The game goes on under it, but gets no input.</summary>
public sealed class LqaTools : ModalForm
{
    internal const string TEMPLATE = "Testing/LQATools";

    private const string NAME = "LQATools";
    /// <summary>
    /// Two rows of gifts come first, then from CHOICES_TOP five rows: 0 to 2 for the choices, 3 for
    /// the teleport, 4 for the answer.
    /// </summary>
    private const int COLUMN = 92, GAP = 4, STEP = ROW + GAP, TOP = 22, CHOICES_TOP = TOP + 2 * STEP + 6;
    private const int WIDTH = 2 * MARGIN + 3 * COLUMN + 2 * GAP, LAST_COLUMN = WIDTH - MARGIN - COLUMN;

    internal LqaTools() : base(NAME, FormText.ToolsHeading, WIDTH, CHOICES_TOP + 5 * STEP)
    {
        (string Text, Action Cheat)[] gifts =
        [
            (FormText.AddItems, Cheats.AddItems), (FormText.AddRecipes, Cheats.AddRecipes), (FormText.AddQuestItems, Cheats.AddQuestItems),
            (FormText.AddLevel, Cheats.AddLevel), (FormText.AddQuests, () =>
            {
                // The new quests must be there before the list is read again.
                Cheats.AddQuests();
                ListQuests();
            }),
        ];
        // Three to a row: gift 4 lands in column 1 of row 1. Five gifts leave the last cell of
        // that row free, and the toggle below takes it. A sixth gift would lie on top of it.
        foreach (var (i, gift) in gifts.Index())
            AddCheat(MARGIN + i % 3 * (COLUMN + GAP), TOP + i / 3 * STEP, gift.Text, gift.Cheat);
        InvulnerableCheckbox = new Toggle(ModalContent, new Rect(LAST_COLUMN, TOP + STEP, COLUMN, ROW), Localization.Localize(FormText.Invulnerable))
        {
            IsOn = PlayerSettings.InvulnerabilityEnabled,
        };

        QuestDropdown = AddChoice(0, Cheats.OpenQuests, FormText.AdvanceQuest, name =>
        {
            // The result is kept while the list is renewed, which happens even when the part was
            // no longer under way, so that a stale name disappears.
            bool wasOpen = Cheats.ApplyQuestAdvancement(name);
            ListQuests();
            return wasOpen;
        });
        // These must equal the Hero names of party members; for one who isn't in the party the
        // answer is that there is nothing to do.
        AddChoice(1, ["Duvo", "Aldric", "Corin", "Mira"], FormText.ChooseSpecClass, Cheats.TriggerSpecClass);
        // Format "D" gives the numeric value as text, which UnlockAchievement parses back.
        AddChoice(2, [.. Enum.GetValues<Achievements>().Select(static one => one.ToString("D"))], FormText.UnlockAchievement, Cheats.UnlockAchievement);

        TeleportMapId = AddNumber(MARGIN, 22, Localization.Localize(FormText.TeleportMap));
        TeleportMapX = AddNumber(MARGIN + 76, 10, "X");
        TeleportMapY = AddNumber(MARGIN + 138, 10, "Y");
        AddButton(LAST_COLUMN, CHOICES_TOP + 3 * STEP, COLUMN, FormText.Teleport, Teleport);

        var player = MainData.GamePlayer;
        Answer = AddCaption(MARGIN, CHOICES_TOP + 4 * STEP, WIDTH - 2 * MARGIN, "");
        Answer.Color = GameFont.GetColor(SystemColor.ColorCritical);
        // Shows where the player is, which helps in filling in the teleport. Without a map the
        // line stays empty.
        if (GameMap.Instance is { } map)
            Say(FormText.Whereabouts, $"{map.MapId}", $"{player.X}", $"{player.Y}");
    }

    private Toggle InvulnerableCheckbox { get; }

    private Choice QuestDropdown { get; }

    private TextInput TeleportMapId { get; }

    private TextInput TeleportMapX { get; }

    private TextInput TeleportMapY { get; }

    /// <summary>Most cheats change nothing that can be seen from here.</summary>
    private Caption Answer { get; }

    public static void ShowModal()
    {
        Open<LqaTools>(NAME, TEMPLATE);
        // Or she would walk on for as long as the form is open.
        GameInput.Instance.LetGo();
    }

    public override void CloseModal()
    {
        // Taken over once more, since the toggle may have changed after the last Step.
        PlayerSettings.InvulnerabilityEnabled = InvulnerableCheckbox.IsOn;
        base.CloseModal();
        PlayerSettings.ShowingLqaTools = false;
    }

    protected override void Step(Keyboard keyboard)
    {
        PlayerSettings.InvulnerabilityEnabled = InvulnerableCheckbox.IsOn;
        // All its text inputs are those of the teleport.
        if (Form.Focused is not TextInput edited)
            return;
        // Tab goes from map to X and from X to Y, and stays at Y.
        if (keyboard.WentDown(Key.Tab))
            Form.Focused = edited == TeleportMapId ? TeleportMapX : TeleportMapY;
        else if (keyboard.WentDown(Key.Return) || keyboard.WentDown(Key.KeypadEnter))
            Teleport();
    }

    private void Teleport()
    {
        // The answer says only that it failed; the reason is in the log.
        if (Cheats.Teleport(TeleportMapId.Text, TeleportMapX.Text, TeleportMapY.Text))
            Say(FormText.CheatDone, FormText.Teleport);
        else
            Say(FormText.NoTeleport);
    }

    private void Say(string text, params string[] parameters) => Answer.Text = Localization.Localize(text, parameters);

    /// <summary>
    /// The answer comes after the cheat, so one that throws is not reported as done.
    /// </summary>
    private void AddCheat(int x, int y, string text, Action cheat) => AddButton(x, y, COLUMN, text, () =>
    {
        cheat();
        Say(FormText.CheatDone, text);
    });

    // It goes by the names of parts, which change with every step.
    private void ListQuests() => QuestDropdown.Options = Cheats.OpenQuests;

    /// <param name="cheat">Returns whether there was anything to do.</param>
    private Choice AddChoice(int row, string[] options, string buttonText, Func<string, bool> cheat)
    {
        // The list spans two columns and the gap between them, 2 * 92 + 4 = 188, and its button
        // stands in the third.
        int y = CHOICES_TOP + row * STEP;
        var choice = new Choice(ModalContent, new Rect(MARGIN, y, 2 * COLUMN + GAP, ROW))
        {
            Wording = static option => Localization.Localize(option),
            Options = options,
        };
        AddButton(LAST_COLUMN, y, COLUMN, buttonText, () =>
        {
            // The option is read at the click, not when the button is made.
            if (cheat(choice.Chosen))
                Say(FormText.CheatDone, buttonText);
            else
                Say(FormText.NothingToDo);
        });
        return choice;
    }

    /// <summary>
    /// Puts a label and a field of width 40 side by side in the teleport's row. The field for Y
    /// begins at 138 + 10 from the margin and ends at 188, just where the lists above it end; wider
    /// labels or fields would run into the button.
    /// </summary>
    private TextInput AddNumber(int x, int labelWidth, string label)
    {
        const int Y = CHOICES_TOP + 3 * STEP;
        _ = new Caption(ModalContent, new Rect(x, Y, labelWidth, ROW), label);
        return new TextInput(ModalContent, new Rect(x + labelWidth, Y, 40, ROW));
    }
}
