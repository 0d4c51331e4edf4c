/*
 * Checks the values that plain data records work out from their own fields: icon rectangles, tier
 * texts, enemy strength, quest progress and chipset tables. No game is started, and each test
 * builds its own records, so the order of the tests doesn't matter.
 */
using Quillmere.Engine;

namespace Quillmere.Tests;

public sealed class RecordTests
{
    [Fact]
    public void Icons_are_cut_from_the_bottom_of_their_sheet()
    {
        // Column 11 × 16 gives x = 176, but row 21 lies at y = 0, so rows count against y.
        Assert.Equal(new Rect(176, 0, 16, 11), new EquippableItem { SpriteRow = 21, SpriteColumn = 11 }.SpriteRect);
        Assert.Equal(new Rect(192, 154, 16, 11), EquippableItem.EmptyIconRect);
    }

    /// <summary>
    /// Tiers 0, 7 and -1 give an empty text instead of failing. The numerals are spelled with a
    /// small l for one, and the comparison minds the case.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(4, "lV")]
    [InlineData(6, "Vl")]
    [InlineData(7, "")]
    [InlineData(-1, "")]
    public void Tiers_are_roman_numbers(int tier, string text) => Assert.Equal(text, new EquippableItem { Tier = tier }.TierDisplayText);

    /// <summary>
    /// The first two rows differ only in the mind: a boss is worth 12 × 255 = 3060 experience.
    /// </summary>
    [Theory]
    [InlineData(10, 30, 3, 6, AIType.Random, 75, 202, 224, 255)]
    [InlineData(10, 30, 3, 6, AIType.Boss, 75, 202, 224, 3060)]
    [InlineData(1, 10, 2, 5, AIType.Random, 43, 54, 20, 35)]
    public void Enemies_grow_with_the_party(int level, double damage, double hitsToFell, double hitsToFall,
        AIType mind, int power, int defense, int hp, int experience)
    {
        var enemy = new EnemyInfo
        {
            ScalingGoalPlayerAttackDamage = damage, ScalingGoalHitsToKillEnemy = hitsToFell, ScalingGoalHitsToKillPlayer = hitsToFall, AIType = mind,
        };

        Assert.Equal((power, defense, hp, experience), enemy.StrengthAt(level));
    }

    [Fact]
    public void A_quest_is_over_after_its_last_part()
    {
        var quest = new Quest { QuestParts = [new(), new()] };
        var status = new QuestStatus();

        // Select is lazy, so the three calls run while this line compares. The third is refused
        // and leaves PartNumber at 1.
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => status.CompletePart(quest)));
        Assert.Equal((1, true), (status.PartNumber, status.Completed));
    }

    [Fact]
    public void A_new_chipset_is_open_ground()
    {
        var chipset = new Chipset { TerrainTagData = [7], UpperPassability = new Passable[200] };

        chipset.Init();

        Assert.Equal((162, 7, 1), (chipset.TerrainTagData.Length, chipset.TerrainTagData[0], chipset.TerrainTagData[161]));
        Assert.Equal((162, (Passable)15), (chipset.LowerPassability.Length, chipset.LowerPassability[0]));
        // The upper table is cut from 200 entries to 144, and its first entry is set even though
        // the array was supplied.
        Assert.Equal((144, (Passable)31, Passable.None), (chipset.UpperPassability.Length, chipset.UpperPassability[0], chipset.UpperPassability[1]));
    }
}
