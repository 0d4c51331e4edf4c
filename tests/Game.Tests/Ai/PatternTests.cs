namespace Quillmere.Tests.Ai;

/// <summary>What scripted enemies do to a party that only looks on. A star marks a move on several, a dash one without a name.</summary>
public sealed class PatternTests
{
    [Theory]
    [InlineData(920, 920, "-, Charge Up, Bite, -, Charge Up, Bite", 5)]
    [InlineData(218, 218, "-, Charge Up, Blade Flurry, -, Charge Up, Blade Flurry", 2)]
    [InlineData(194, 194, "Poison Spray*, Buffet*, Divebomb, Poison Spit, Divebomb, Poison Spit")]
    [InlineData(101, 101, "-, Lightning, Summon*, Ritual*, -, Lightning, Fire, Overload*, Summon*, Ritual*, Fire, -, Lightning, Overload*, "
        + "Summon*, Ritual*, Lightning, Lightning, Lightning, Overload*, Overload*, Overload*", 1, 126, 2)]
    [InlineData(606, 606, "Shadow Strike, Shadow Strike, Shadow Strike, Vampire Bite, Shadow Strike, Shadow Strike, Vampire Bite", 1, 2)]
    [InlineData(195, 195, "Fire Potion, Dark Fire*, Claw, Range Potion, Claw*, Claw*, Claw, Fire Potion, Dark Fire*, Cleansing Potion, Claw, "
        + "Shadow Strike, Shadow Strike, Fire Potion, Dark Fire*, Vampiric Potion, Vampire Bite, Range Potion, Vampire Bite*, Vampire Bite*, "
        + "Fire Potion, Dark Fire*, Claw, Range Potion, Claw*, Claw*, Fire Potion, Dark Fire*, Dark Fire*, Fire Potion, Dark Fire*, Dark Fire*, "
        + "Fire Potion, Dark Fire*, Fire Potion, Dark Fire*", 20)]
    [InlineData(294, 294, "Peck, Rake*, Freeze*, Peck, Peck, Freeze*, Peck")]
    [InlineData(295, 295, "Rake*, Peck, Poison, Peck, Poison, Rake*, Poison")]
    [InlineData(296, 296, "Rake*, Rake*, Petrify, Rake*, Rake*, Petrify, Peck, Rake*, Petrify, Rake*")]
    [InlineData(236, 236, "Swipe*, Basilisk Eye*, Charge Up, Basilisk Eye*, Trample, Basilisk Eye*, Tremor*, Basilisk Eye*, Charge Up, Basilisk Eye*")]
    [InlineData(261, 941, "-, -, -")]
    [InlineData(605, 701, "Rum, Rum", 1)]
    [InlineData(605, 702, "Bomb*, Bomb*", 1)]
    [InlineData(284, 284, "Cleave*, Cleave*")]
    [InlineData(284, 285, "Skewer")]
    [InlineData(284, 286, "Bash")]
    [InlineData(284, 287, "Whip")]
    [InlineData(255, 255, "Chomp, Puncture, Feast, Chomp")]
    [InlineData(255, 256, "Tremor*, Feast, -")]
    [InlineData(255, 258, "Swipe*, -, Swipe*, Feast")]
    [InlineData(255, 259, "Nibble, Nibble, Feast")]
    [InlineData(255, 905, "-, Feast, -, -, Feast, Ensnare*")]
    [InlineData(282, 282, "Ink, Torrent*, Regenerate*")]
    [InlineData(331, 901, "Curse, Soul Drain*, Charge Up, -*, Soul Drain*, Haunt*, Charge Up, -*, Doom, Soul Drain*", 1)]
    [InlineData(1820, 266, "Possess, Possess, Possess")]
    [InlineData(3432, 910, "Vampire Bite, Poison Spit, Vampire Bite")]
    [InlineData(317, 317, "Shadow Blaze*, Devour, Abyssal Corruption*, Shadow Strike, Abyssal Drain*, Devour, Shadow Blaze*")]
    [InlineData(283, 283, "Magic Wind*, Attenuate, Magic Wind*, Attenuate*, Magic Wind*, Steal Essence, Magic Wind*, Attenuate, "
        + "Magic Wind*, Aether Burst*, Magic Wind*, Charge Up, Maelstrom*, Magic Wind*, Attenuate*")]
    [InlineData(405, 405, "Lava Spray*, Lava Ball, Lava Spray*, Submerge, -*, Devour*, Lava Beam, -, Lava Spray*, Lava Ball, Lava Spray*, Lava Beam")]
    [InlineData(196, 276, "Charge Up*, Lightning*, Charge Up*")]
    [InlineData(273, 273, "Time Manipulation*, Time Bubble, Starlight*, Freeze Time*, Time Manipulation*, Time Bubble, Moonlight, Freeze Time*")]
    [InlineData(1004, 1004, "Swipe*, Bash, Swipe*, Swipe*, Bash, Bash, Swipe*")]
    [InlineData(291, 291, "Rake, Charge Up, Blizzard*, Buffet*, Divebomb*, Rake")]
    [InlineData(292, 292, "Buffet*, Rake, Charge Up, Venom*, Divebomb*, Buffet*")]
    [InlineData(293, 293, "Charge Up, Shock*, Rake, Buffet*, Divebomb*, Charge Up")]
    [InlineData(297, 297, "Shadow Blaze*, Summon, Devour, Abyssal Corruption*, Summon, Abyssal Drain*, Devour, Summon, Shadow Blaze*")]
    public void A_script_shows_its_moves_in_their_order_and_its_cues_once(int troop, int enemyId, string moves, params int[] cues)
    {
        using var fight = Sparring.Begin();
        // Whatever is drawn by lot goes to the first.
        Dice.Loaded = static (low, high) => high == 100 ? 99 : low;
        var enemy = fight.Facing(troop).Unharmed().Foe(enemyId);
        fight.Until(() => fight.MovesOf(enemy).Length == moves.Split(',').Length);
        Assert.Equal(moves, fight.Told(enemy));
        Assert.Equal(cues, fight.UntilAHeroMayAct().Cues);
        Assert.Empty(fight.Complaints);
    }

    [Fact]
    public void No_boss_falls_back_on_a_temper()
    {
        using var fight = Sparring.Begin().AgainstDummies();
        var unscripted = Database.Enemies
            .Where(static record => record.AIType == AIType.Boss)
            .Where(record => fight.Battle.AddEnemy(record, isSummon: true).AI is not BossAI);
        Assert.Empty(unscripted.Select(static record => record.Id));
    }

    [Fact]
    public void Whoever_has_a_place_of_its_own_stays_lit_while_a_skill_dims_the_ground()
    {
        using var fight = Sparring.Begin();
        Assert.DoesNotContain(Database.Enemies, static record => record.FixedPositionZ is > 0 and <= ScreenDarkenAnimation.Z);
    }
}
