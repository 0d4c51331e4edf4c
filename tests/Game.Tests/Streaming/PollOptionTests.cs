using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Streaming;

public sealed class PollOptionTests : IDisposable
{
    private readonly GameRun _game = Town.Enter(party: 1, map: PollTests.ORCHARDS);

    private static PlayerData Player => MainData.PlayerData;

    public void Dispose()
    {
        string[] complaints = [.. _game.Logged.Where(static line => line.StartsWith("WARNING") || line.StartsWith("ERROR"))];
        _game.Dispose();
        Assert.Empty(complaints);
    }

    [Fact]
    public void Potions_grow_with_the_party()
    {
        (int Level, string Option, int Item)[] gifts =
        [
            (10, "Life Potion", 42), (11, "Life Potion", 1217), (20, "Revive Potion", 1214), (21, "Revive Potion", 1225),
            (25, "Life Potion", 1217), (26, "Life Potion", 1223), (26, "Aether Potion", 1219),
        ];
        Player.AddActor(2);
        foreach (var (level, option, item) in gifts)
        {
            Player.Party[^1].AddLevels(level - Player.Party[^1].Level);
            GameTemp.LevelUpCharacters.Clear();
            int before = Player.TotalOfItem(item);
            Apply(option);
            Assert.Equal((level, item, before + 1), (Player.Party.Max(static member => member.Level), item, Player.TotalOfItem(item)));
        }
    }

    [Fact]
    public void Aether_is_charged_and_drained()
    {
        Apply("Charge Aether");
        Assert.Equal(100, Player.UltBarChargePercentage);
        Apply("Drain Aether");
        Assert.Equal(0, Player.UltBarChargePercentage);
    }

    [Theory]
    [InlineData("Spawn Enemy", "Misc1")]
    [InlineData("Spawn Miniboss", "Shrine Stuff")]
    public void One_of_the_roaming_enemies_becomes_the_one_who_was_called(string option, string sprite)
    {
        var enemies = GameMap.Instance!.AllEnemyEvents;
        Apply(option);
        var called = Assert.Single(enemies, enemy => enemy.SpriteName == sprite);
        called.MoveTo(MainData.GamePlayer.X + 2, MainData.GamePlayer.Y);
        _game.Frames(2).Screenshot("poll-" + option.Replace(' ', '-').ToLowerInvariant());
    }

    private void Apply(string name)
    {
        BinaryPollOptionFactory.AllOptions.Single(option => option.Name == name).Apply();
        _game.Seconds(0.2);
    }
}
