/*
 * Checks one level-up column by itself: how points are added, taken back and applied, and when its
 * details are shown. Member makes a warrior with 10 in each base stat, and Column builds the
 * display and resets it to that actor, which must come before any change. The tests then call the
 * column's methods directly, without buttons, and read the outcome from the visible texts and
 * their colours.
 */
namespace Quillmere.Tests.Ui;

public sealed class LevelUpTests : IDisposable
{
    private readonly GameRun _game = GameRun.FromTitle();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Points_go_in_and_come_out_again_but_never_what_was_there_before()
    {
        var archer = Member(CharacterSpecializationClass.None);
        using var column = Column("AGI", archer, static actor => actor.Agility);
        column.Highlighted = true;
        Assert.Equal([], Gains());

        for (int i = 0; i < 3; i++)
            column.IncreaseStat();
        // Three points take agility from 10 to 13, and the three gains are for all of them
        // together: 0.1%, 0.3% and 0.5 a point.
        Assert.Equal(["+0.3%", "+0.9%", "+1.5"], Gains());
        Assert.Equal(GameFont.GetColor(SystemColor.ColorHeal), Find("13").Color);

        for (int i = 0; i < 3; i++)
            Assert.True(column.DecreaseStat());
        // The column is back at the 10 it was reset to, so a fourth decrease is refused and gives
        // false.
        Assert.False(column.DecreaseStat());
        Assert.Equal([], Gains());
        Assert.Equal(Color.White, Find("10").Color);

        column.IncreaseStat();
        // Until now only the column held the new value. ApplyChanges writes it to the actor, so 10
        // and one point give 11.
        column.ApplyChanges(archer);
        Assert.Equal(11, archer.BaseAgility);

        // The text on what a point grants also starts with a plus, so it is left out by its word
        // dodge. Ordinal order makes the result independent of where the rows stand and of the
        // culture.
        IEnumerable<string> Gains() => _game.Texts.Where(static text => text.StartsWith('+') && !text.Contains("dodge")).Order(StringComparer.Ordinal);
    }

    [Theory]
    [InlineData(CharacterSpecializationClass.Berserker, "+0.1 rage regen, +1% critical damage", "Rage:", "Rage Regen:")]
    [InlineData(CharacterSpecializationClass.Healer, "+0.5 MP, +0.1 MP regen, +1% critical damage", "MP:", "MP Regen:")]
    public void Wisdom_is_rage_to_a_berserker(CharacterSpecializationClass specialization, params string[] texts)
    {
        using var column = Column("WIS", Member(specialization), static actor => actor.Wisdom);
        column.Highlighted = true;
        // Being highlighted isn't enough: the details appear only at full opacity, and go again
        // when the highlight does.
        column.Opacity = 0.5f;
        Assert.DoesNotContain("Critical Hit Power:", _game.Texts);
        column.Opacity = 1;
        Assert.Equal(texts, _game.Texts.Where(static text => text.StartsWith("Rage") || text.StartsWith("MP") || text.StartsWith('+')));
        column.Highlighted = false;
        Assert.DoesNotContain("Critical Hit Power:", _game.Texts);
    }

    private static GameActor Member(CharacterSpecializationClass specialization) => new(new GameActorSaveData
    {
        Level = 5,
        BaseCharacterClassId = CharacterBaseClass.Warrior,
        SpecializationClass = specialization,
        BasePower = 10,
        BaseDefense = 10,
        BaseAgility = 10,
        BaseWisdom = 10,
    });

    private static LevelUpStatDisplay Column(string statName, GameActor actor, Func<GameActor, int> stat)
    {
        // The setter writes agility whichever stat is read, so ApplyChanges is of use only with
        // the agility column.
        var column = new LevelUpStatDisplay(83, 101, (int)ZLayer.AboveTransition, statName, "LvlUp-Agi", "Agility", "", "",
            stat, static (actor, value) => actor.BaseAgility = value, static _ => false);
        column.Reset(actor);
        return column;
    }

    /// <summary>
    /// Single throws unless exactly one visible label has this text, so it also proves that the
    /// value is shown once.
    /// </summary>
    private static Label Find(string text) => VisibleText.Find().Single(label => label.Text == text);
}
