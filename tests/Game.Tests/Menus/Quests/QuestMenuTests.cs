/*
 * Checks the order of the quest list, the count of required items and the choice of the next step.
 * `Open` starts a game from the title with the given quests as data, marks quest 4 as completed
 * and puts the menu on screen. The tests then move the cursor and compare the visible labels, with
 * `MainList` picking out the column of names. Because the number 4 is fixed in `Open`, a test that
 * wants a finished quest has to give it that id.
 */
namespace Quillmere.Tests.Menus;

public sealed class QuestMenuTests
{
    private const int LEAF = 5, ROOT = 6;

    /// <summary>
    /// The names are out of alphabetical order on purpose of the first test, and quest 4 is both
    /// story and done. Soup also needs item 999, which the item data written by `Open` does not
    /// contain.
    /// </summary>
    private static readonly Quest[] QUESTS =
    [
        Quest(1, "Zebra", isStory: true), Quest(2, "Apple"), Quest(3, "Moon", isStory: true), Quest(4, "Night", isStory: true),
        Quest(5, "Soup", false, (LEAF, 5), (ROOT, 2), (999, 1)),
    ];

    [Fact]
    public void The_story_comes_first_and_what_is_done_last()
    {
        using var game = Open(QUESTS);
        // Open story quests come by name, then the other open ones by name. Night is a story quest
        // too, but being completed outweighs that.
        Assert.Equal(["Moon", "Zebra", "Apple", "Soup", "Night"], MainList(game));
        game.Hold(GameButton.Down, 200);
        Assert.True(VisibleText.IsHighlighted("Night"));
        Assert.Contains("Completed", game.Texts);
    }

    [Fact]
    public void A_quest_says_how_much_of_what_it_needs_is_there()
    {
        using var game = Open(QUESTS);
        // The menu is open already, so the counts must be read when the cursor reaches the quest
        // and not when the menu is built.
        MainData.PlayerData.AddItem(LEAF, 7);
        MainData.PlayerData.AddItem(ROOT, 1);
        game.Press(GameButton.Down, GameButton.Down, GameButton.Down);
        // Seven leaves are held and five needed, so the count stops at 5 / 5; one root of two
        // gives 1 / 2.
        Assert.Equal(["Required Items", "Leaf", "5 / 5", "Root", "1 / 2"], game.Texts.SkipWhile(static text => text != "Required Items").Take(5));
        game.Press(GameButton.Up);
        Assert.DoesNotContain("Required Items", game.Texts);
    }

    [Fact]
    public void A_quest_names_the_next_step()
    {
        const int ASKED = 71, FOUND = 72;
        // Built here and not taken from `QUESTS`, since the test writes into the parts and that
        // array is shared.
        var soup = Quest(1, "Soup", false, (LEAF, 2));
        soup.QuestParts[0].DescriptionLines = ["A cook wants soup."];
        soup.QuestParts[0].Passages =
        [
            new() { Lines = ["Ask the cook."], Until = On(ASKED) },
            new() { Lines = ["Look for leaves."], Since = On(ASKED), Until = On(FOUND) },
            new() { Lines = ["Pick two."], Since = On(FOUND), HasEverything = false },
            new() { Lines = ["Take them along."], HasEverything = true },
        ];
        var done = Quest(4, "Tea");
        // This passage fits as soon as the first switch is on, but Tea has the completed id 4 and
        // must not show a next step.
        done.QuestParts[0].Passages = [new() { Lines = ["Boil water."], Since = On(ASKED) }];
        using var game = Open([soup, done]);
        // The changes add up: switches stay on from one round to the next, and the leaves come
        // last, when both are set.
        foreach (var (change, next) in new (Action Change, string Next)[]
        {
            (static () => { }, "Ask the cook."),
            (static () => MainData.SetSwitch(ASKED, true), "Look for leaves."),
            (static () => MainData.SetSwitch(FOUND, true), "Pick two."),
            (static () => MainData.PlayerData.AddItem(LEAF, 2), "Take them along."),
        })
        {
            change();
            // Going down to Tea and up again makes the menu show Soup afresh, with the change
            // taken into account.
            game.Press(GameButton.Down);
            Assert.DoesNotContain("Boil water.", game.Texts);
            game.Press(GameButton.Up);
            Assert.Equal(["A cook wants soup.", next], game.Texts.SkipWhile(static text => text != "A cook wants soup.").Take(2));
        }

        static EventPageCondition[] On(int number) => [new() { UsesSwitchOne = true, SwitchOneId = number }];
    }

    /// <summary>
    /// The names stand left of x = 6.1875; details further right are left out.
    /// </summary>
    private static IEnumerable<string> MainList(GameRun game) =>
        VisibleText.Find().Where(static label => label.Position.X < 99 / 16f).Select(static label => label.Text);

    private static GameRun Open(Quest[] quests)
    {
        var game = GameRun.FromTitle(
            ("Data/quests.json", Json.Write(new QuestsContainer { Data = quests })),
            ("Data/items.json",
                Json.Write(new ItemsContainer { Data = [new EquippableItem { Id = LEAF, Name = "Leaf" }, new EquippableItem { Id = ROOT, Name = "Root" }] })));
        // The last two entries are strays: quest 77 has no data, and part 9 lies beyond the single
        // part of quest 1. They must neither add a row nor break the menu.
        MainData.PlayerData.Quests =
            [
                .. quests.Select(static quest => new QuestStatus { QuestId = quest.Id, Completed = quest.Id == 4 }),
                new QuestStatus { QuestId = 77 },
                new QuestStatus { QuestId = 1, PartNumber = 9 },
            ];
        GameScene.TransitionToScene(new QuestMenu(), 0, dontHideCurrentScenes: false);
        return game.Frames(2);
    }

    private static Quest Quest(int id, string name, bool isStory = false, params (int Item, int Quantity)[] needs) => new()
    {
        Id = id,
        IsMainStoryQuest = isStory,
        QuestParts = [new QuestPart
        {
            Name = name,
            CompletionRequirements = [.. needs.Select(static need => new QuestRequirement { ItemId = need.Item, Quantity = need.Quantity })],
        }],
    };
}
