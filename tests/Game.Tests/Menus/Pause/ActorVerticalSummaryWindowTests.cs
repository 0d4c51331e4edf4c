/*
 * Builds the summary column for an actor with seven modifiers, then changes name, HP and MP. After
 * the update the old name must remain, five modifiers are listed, and hiding the column must bring
 * the active nodes back to their earlier number.
 */
namespace Quillmere.Tests.Menus;

public sealed class ActorVerticalSummaryWindowTests
{
    [Fact]
    public void It_shows_five_modifiers_and_follows_only_HP_and_MP()
    {
        using var game = Town.Enter();
        var duvo = MainData.PlayerData.GetActor(1);
        duvo.StatModifiers.AddRange(Enumerable.Range(1, 7).Select(static i => new StatModifier { Name = $"Ache {i}", IconRect = new Rect(0, 0, 20, 20) }));
        int nodes = Traces.CountNodes().Active;
        var column = new ActorVerticalSummaryWindow(duvo, 10, 40, 1);
        (duvo.Name, duvo.Hp, duvo.Mp) = ("Somebody Else", 7, 2.7f);
        column.UpdateValues();
        game.Screenshot("summary-column");

        Assert.Subset(game.Texts.ToHashSet(), new HashSet<string> { "Duvo", $"7 / {duvo.MaxHp}", $"2 / {(int)duvo.MaxMp}", "Ache 5" });
        Assert.DoesNotContain("Ache 6", game.Texts);
        column.Visible = false;
        Assert.Equal(nodes, Traces.CountNodes().Active);
    }
}
