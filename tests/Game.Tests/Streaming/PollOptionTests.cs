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

    [Fact]
    public void Injuries_add_up_to_five_and_are_healed_all_at_once()
    {
        Player.AddActor(2);
        for (int polls = 1; polls <= 6; polls++)
        {
            Apply("Injury");
            Assert.All(Player.Party, member => Assert.Equal(Math.Min(polls, 5), member.StatModifiers.Count));
        }
        Apply("Heal Injuries");
        Assert.All(Player.Party, static member => Assert.Empty(member.StatModifiers));
    }

    [Theory]
    [InlineData("Spawn Enemy", "Misc1")]
    [InlineData("Spawn Miniboss", "Shrine Stuff")]
    public void One_of_the_roaming_enemies_becomes_the_one_who_was_called_and_attacks(string option, string sprite)
    {
        var enemies = GameMap.Instance!.AllEnemyEvents;
        Apply(option);
        var called = Assert.Single(enemies, enemy => enemy.SpriteName == sprite);
        called.MoveTo(MainData.GamePlayer.X - 2, MainData.GamePlayer.Y);
        _game.UntilScene<BattleScene>().Seconds(3).Screenshot("poll-" + option.Replace(' ', '-').ToLowerInvariant());
    }

    [Fact]
    public void Nobody_is_sent_in_the_place_of_a_creature_that_water_keeps_away()
    {
        var enemies = GameMap.Instance!.AllEnemyEvents;
        foreach (var swimmer in enemies.Skip(1))
            swimmer.MoveTo(26, 17);
        enemies[0].MoveTo(MainData.GamePlayer.X - 4, MainData.GamePlayer.Y);
        Apply("Spawn Enemy");
        Assert.Equal(MoveType.ApproachPlayer, enemies[0].MoveType);
    }

    /// <summary>Other creatures stay off it, for nobody could get past them there.</summary>
    [Fact]
    public void Whoever_was_called_comes_over_a_bridge()
    {
        SceneMap.Instance!.TeleportPlayer(MapIds.GULLY, 19, 28, Direction.Left);
        _game.Seconds(1);
        var creatures = GameMap.Instance!.AllEnemyEvents;
        foreach (var other in creatures.Skip(1))
            other.SetActive(false);
        Apply("Spawn Enemy");
        creatures[0].MoveTo(11, 28);
        _game.UntilScene<BattleScene>();
    }

    [Fact]
    public void For_a_swimmer_somebody_waits_at_the_shore()
    {
        var player = MainData.GamePlayer;
        player.MoveTo(26, 17);
        player.BeginSwimming(Direction.Right, skipAnimation: true);
        Apply("Spawn Enemy");
        var called = Assert.Single(GameMap.Instance!.Events, static ev => ev.MoveType == MoveType.ApproachPlayer);
        Assert.NotEqual(GameMap.TERRAIN_TAG_WATER, GameMap.Instance.GetTerrainTag(called.X, called.Y));
        called.MoveTo(28, 17);
        _game.UntilScene<BattleScene>();
    }

    [Theory]
    [InlineData("Spawn Enemy", "Uninvited Guest")]
    [InlineData("Spawn Miniboss", "Old Grumble")]
    public void Whoever_was_called_before_a_save_still_gives_battle_after_it(string option, string name)
    {
        const string FILE = "Save01 - called";
        MainData.PlaythroughId = "called";
        Apply(option);
        PlayerSettings.SaveCreator.Save(FILE);
        PlayerSettings.LoadSavegame(FILE);
        _game.Seconds(1).UntilScene<SceneMap>();
        var called = Assert.Single(GameMap.Instance!.Events, static ev => ev.MoveType == MoveType.ApproachPlayer);
        called.MoveTo(MainData.GamePlayer.X - 2, MainData.GamePlayer.Y);
        _game.UntilScene<BattleScene>();
        Assert.Equal(name, BattleScene.Instance.Troop.Name);
    }

    [Fact]
    public void Where_nobody_roams_nobody_comes()
    {
        SceneMap.Instance!.TeleportPlayer(PollTests.AMBREN, 14, 12, Direction.Down);
        Apply("Spawn Enemy");
        Assert.DoesNotContain(GameMap.Instance!.Events, static ev => ev.MoveType == MoveType.ApproachPlayer);
    }

    private void Apply(string name)
    {
        BinaryPollOptionFactory.AllOptions.Single(option => option.Name == name).Apply();
        _game.Seconds(0.2);
    }
}
