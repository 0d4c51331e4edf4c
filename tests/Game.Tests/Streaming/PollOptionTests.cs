/*
 * Applies poll options by name to a running game and checks what each does to the party, the
 * aether charge and the creatures on the map. xUnit builds a new instance for each test case, so
 * each has its own game, which begins on the orchards map with a party of one. Tests go through
 * Apply, which lets a moment of play pass before they look at the result. Dispose then ends the
 * game and fails the test if a warning or an error was logged on the way.
 */
using Quillmere.Tests.Menus;

namespace Quillmere.Tests.Streaming;

public sealed class PollOptionTests : IDisposable
{
    private readonly GameRun _game = Town.Enter(party: 1, map: PollTests.ORCHARDS);

    private static PlayerData Player => MainData.PlayerData;

    public void Dispose()
    {
        // The lines are copied before the game goes, and the assertion comes last, so a complaint
        // can't keep the game from being disposed.
        string[] complaints = [.. _game.Logged.Where(static line => line.StartsWith("WARNING") || line.StartsWith("ERROR"))];
        _game.Dispose();
        Assert.Empty(complaints);
    }

    /// <summary>
    /// The rows stand on both sides of each threshold: a Life Potion changes its item between
    /// levels 10 and 11 and again between 25 and 26, a Revive Potion between 20 and 21.
    /// </summary>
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
            // Only the difference is added, so the rows have to stay in ascending order: from 11
            // to 20 adds 9 levels, and the second row for 26 adds none.
            Player.Party[^1].AddLevels(level - Player.Party[^1].Level);
            GameTemp.LevelUpCharacters.Clear();
            int before = Player.TotalOfItem(item);
            Apply(option);
            // The highest level in the party has to be that of the member just raised. The item is
            // compared with itself only to have its number in the message of a failure.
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
            // One poll adds one modifier to each member until there are five: three after the
            // third poll, and still five after the sixth.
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
        // Exactly one enemy may wear the sprite: none or two would fail here. It is then put two
        // steps from the player, near enough to start the battle.
        var called = Assert.Single(enemies, enemy => enemy.SpriteName == sprite);
        called.MoveTo(MainData.GamePlayer.X - 2, MainData.GamePlayer.Y);
        _game.UntilScene<BattleScene>().Seconds(3).Screenshot("poll-" + option.Replace(' ', '-').ToLowerInvariant());
    }

    [Fact]
    public void After_loading_whoever_was_called_is_the_creature_again_that_made_room()
    {
        const string FILE = "Save01 - called";
        MainData.PlaythroughId = "called";
        string[] creatures = Looks();
        Apply("Spawn Enemy");
        // Without this the last comparison would prove nothing, since a call that changed no
        // creature would pass it too.
        Assert.NotEqual(creatures, Looks());
        PlayerSettings.SaveCreator.Save(FILE);
        PlayerSettings.LoadSavegame(FILE);
        // The map was the scene before loading as well, so waiting for it alone could end at once
        // on the old one.
        _game.Seconds(1).UntilScene<SceneMap>();
        Assert.Equal(creatures, Looks());

        static string[] Looks() => [.. GameMap.Instance!.Events.Select(static ev => $"{ev.SpriteName} {ev.SpriteIndex}")];
    }

    [Fact]
    public void Where_nobody_roams_nobody_comes()
    {
        SceneMap.Instance!.TeleportPlayer(PollTests.AMBREN, 14, 12, Direction.Down);
        Apply("Spawn Enemy");
        // Nothing may approach the player after the call, and the check in Dispose adds that the
        // option must not complain either.
        Assert.DoesNotContain(GameMap.Instance!.Events, static ev => ev.MoveType == MoveType.ApproachPlayer);
    }

    private void Apply(string name)
    {
        // Single throws if no option or more than one has this name, so a renamed option fails
        // here and isn't passed over.
        BinaryPollOptionFactory.AllOptions.Single(option => option.Name == name).Apply();
        _game.Seconds(0.2);
    }
}
