/*
 * Shows the spoils of a battle on two pages and pays out the experience while the second is open.
 * The constructor builds both pages with the heroes' displays hidden, and from then on the loot
 * page's visibility decides which page Update serves. On the second page AwardExperience hands the
 * sum out in steps, with _expToAwardRemaining and _timeRemaining carrying the count from call to
 * call. The owner has to set Active and go on calling Update, or the heroes don't get their
 * experience.
 */
namespace Quillmere;

/// <summary>What a battle has brought: first coins and loot, which the party has already, then the experience, which is handed out here.</summary>
public sealed class VictoryWindow : Composite
{
    public const float EXP_DISTRIBUTION_TIME = 1;

    private const int X = 30, Y = 38, WIDTH = 150, HEIGHT = 135, LEFT = X + Window.HORIZONTAL_PADDING;
    private const int Z = (int)ZLayer.Menus + 2;

    private readonly LootPage _lootPage;
    private readonly List<VictoryWindowPlayerCharacterLevelDisplay> _levelDisplays = [];
    private readonly int _expToAward;
    private int _expToAwardRemaining;
    private float _timeRemaining = EXP_DISTRIBUTION_TIME;

    /// <param name="players">Each of them gets all of the experience. If the last one fell together with the last foe, there is only the first page.</param>
    public VictoryWindow(Rewards spoils, IEnumerable<GameActor> players)
    {
        var (gold, experience, loot) = spoils;
        Own(new Window("Victory") { ShowFrameAndBackground = true }).UpdatePositionAndBounds(X, Y, WIDTH, HEIGHT);
        _lootPage = Own(new LootPage(gold, experience, loot));
        // The count before each addition sets the row, so the displays start at 48, 80, 112 and so
        // on. Without players the list stays empty, and Update never turns the page.
        foreach (var actor in players)
            _levelDisplays.Add(
                Own(new VictoryWindowPlayerCharacterLevelDisplay(LEFT, Y + 10 + 32 * _levelDisplays.Count, Z, actor, experience) { Visible = false }));
        _expToAward = _expToAwardRemaining = experience;
    }

    public bool Active { get; set; }

    /// <summary>
    /// Read it after each Update: on the loot page every call sets it anew, so it is true only for
    /// the call that saw the press.
    /// </summary>
    public bool IsDone { get; private set; }

    public void ShowLevelPage()
    {
        _lootPage.Visible = false;
        foreach (var display in _levelDisplays)
            display.Visible = true;
    }

    public void Update()
    {
        if (!Active)
            return;
        bool goesOn = GameInput.Instance.IsTriggered(GameButton.Action);
        if (_lootPage.Visible)
        {
            if (goesOn && _levelDisplays.Count > 0)
                ShowLevelPage();
            else
                IsDone = goesOn;
            // Leaving here keeps the press that turned the page from also counting as one on the
            // second page.
            return;
        }
        if (_expToAwardRemaining > 0)
            AwardExperience();
        foreach (var display in _levelDisplays)
            display.Update();
        if (!goesOn)
            return;
        IsDone = _expToAwardRemaining <= 0;
        // A press during the count spends the remaining time, so the next Update hands out all
        // that is left. It then takes another press to finish.
        _timeRemaining = 0;
    }

    private void AwardExperience()
    {
        _timeRemaining -= GameTime.DeltaTime;
        // Rounding up keeps small sums moving: at 60 frames a second, 100 experience goes in steps
        // of 2 and 10 in steps of 1. The caller makes sure that something remains, since Clamp
        // throws when its upper limit is below 1.
        int step = _timeRemaining <= 0 ? _expToAwardRemaining : Math.Clamp((int)MathF.Ceiling(GameTime.DeltaTime * _expToAward), 1, _expToAwardRemaining);
        _expToAwardRemaining -= step;
        foreach (var display in _levelDisplays)
        {
            // Compared after the step, so several levels gained in one step are announced once.
            int level = display.Actor.Level;
            display.Actor.AddExperience(step, skipLevelUpScreen: false);
            if (display.Actor.Level != level)
                display.DoLevelUp();
        }
    }

    private sealed class LootPage : Composite
    {
        private const int MOST_ROWS = 5, ROW_HEIGHT = 13, VALUES_END = 132, QUANTITIES_END = 134;

        public LootPage(int gold, int experience, IEnumerable<InventoryItem> loot)
        {
            var headings = GameFont.GetColor(SystemColor.ColorCritical);
            Own(new TextBlock(width => X + WIDTH / 2 - width / 2, Y + 9, Z, BattleText.Victory, headings, GameFontType.MenuHeader));
            Own(new StatRow<int, int>(LEFT, Y + 33, BattleText.CoinsLabel, static value => value, 0, VALUES_END)).UpdateValue(gold);
            Own(new StatRow<int, int>(LEFT, Y + 45, BattleText.ExperienceLabel, static value => value, 0, VALUES_END)).UpdateValue(experience);
            Own(new TextBlock(LEFT, Y + 57, Z, BattleText.LootLabel, headings));
            Own(new OptionListWindow<EquippableItem>(1, LEFT, Y + 70, WIDTH, HEIGHT, 2, ROW_HEIGHT) { Active = false })
                .SetOptions([.. Rows(loot).Take(MOST_ROWS)]);
        }

        /// <summary>
        /// Entries whose item the database doesn't know are passed over before Take counts, so they
        /// use up none of the five rows.
        /// </summary>
        private static IEnumerable<UsableOption<EquippableItem>> Rows(IEnumerable<InventoryItem> loot)
        {
            foreach (var entry in loot)
                if (Database.Items.Find(entry.ItemId) is { } item)
                    yield return new(item, SystemColor.ColorDefault, item.Name, ItemIcons.Of(item), new QuantityColumn($"{entry.Quantity}", QUANTITIES_END));
        }
    }
}
