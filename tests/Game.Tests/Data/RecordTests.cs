using Quillmere.Engine;

namespace Quillmere.Tests;

public class RecordTests
{
    [Fact]
    public void IconsAreCutFromTheBottomOfTheirSheet()
    {
        Assert.Equal(new Rect(176, 0, 16, 11), new EquippableItem { SpriteRow = 21, SpriteColumn = 11 }.SpriteRect);
        Assert.Equal(new Rect(192, 154, 16, 11), EquippableItem.EmptyIconRect);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(4, "lV")]
    [InlineData(6, "Vl")]
    [InlineData(7, "")]
    [InlineData(-1, "")]
    public void TiersAreRomanNumbers(int tier, string text) => Assert.Equal(text, new EquippableItem { Tier = tier }.TierDisplayText);

    [Fact]
    public void AQuestIsOverAfterItsLastPart()
    {
        var quest = new Quest { QuestParts = [new(), new()] };
        var status = new QuestStatus();

        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => status.CompletePart(quest)));
        Assert.Equal((1, true), (status.PartNumber, status.Completed));
    }

    [Fact]
    public void ANewChipsetIsOpenGround()
    {
        var chipset = new Chipset { TerrainTagData = [7], UpperPassability = new Passable[200] };

        chipset.Init();

        Assert.Equal((162, 7, 1), (chipset.TerrainTagData.Length, chipset.TerrainTagData[0], chipset.TerrainTagData[161]));
        Assert.Equal((162, (Passable)15), (chipset.LowerPassability.Length, chipset.LowerPassability[0]));
        Assert.Equal((144, (Passable)31, Passable.None), (chipset.UpperPassability.Length, chipset.UpperPassability[0], chipset.UpperPassability[1]));
    }
}
