/*
 * Compares the moves and cues of scripted enemies with written-out scripts, and checks two rules
 * over the enemy database. The script test loads the dice, lets the battle run until the enemy has
 * made as many moves as its row lists, and then compares the whole text that Told gives. The
 * database tests look for bosses that get an AI other than a BossAI, and for fixed positions that
 * the darkening of the screen would cover.
 */
using static Quillmere.EnemyIds;

namespace Quillmere.Tests.Ai;

/// <summary>What scripted enemies do to a party that only looks on. A star marks a move on several, a dash one without a name.</summary>
public sealed class PatternTests
{
    /// <summary>
    /// A row holds the troop, the enemy watched in it, its moves and then the cues. Troops with
    /// several actors have a row and a fight for each enemy watched, so the chefs take four. In the
    /// row for BUTTONS six moves are expected and cue 5 once, although Charge Up comes twice. A row
    /// that ends after its moves, such as that of WYVERN, expects no cue at all.
    /// </summary>
    [Theory]
    [InlineData(TroopIds.BUTTONS, BUTTONS, "-, Charge Up, Bite, -, Charge Up, Bite", 5)]
    [InlineData(TroopIds.TILLY_HARE, TILLY_HARE, "-, Charge Up, Blade Flurry, -, Charge Up, Blade Flurry", 2)]
    [InlineData(TroopIds.WYVERN, WYVERN, "Poison Spray*, Buffet*, Divebomb, Poison Spit, Divebomb, Poison Spit")]
    [InlineData(TroopIds.ARGER, ARGER, "-, Lightning, Summon*, Ritual*, -, Lightning, Fire, Overload*, Summon*, Ritual*, Fire, -, Lightning, Overload*, "
        + "Summon*, Ritual*, Lightning, Lightning, Lightning, Overload*, Overload*, Overload*", 1, 126, 2)]
    [InlineData(TroopIds.CRISP, CRISP, "Shadow Strike, Shadow Strike, Shadow Strike, Vampire Bite, Shadow Strike, Shadow Strike, Vampire Bite", 1, 2)]
    [InlineData(TroopIds.ZIAM, ZIAM, "Fire Potion, Dark Fire*, Claw, Range Potion, Claw*, Claw*, Claw, Fire Potion, Dark Fire*, Cleansing Potion, Claw, "
        + "Shadow Strike, Shadow Strike, Fire Potion, Dark Fire*, Vampiric Potion, Vampire Bite, Range Potion, Vampire Bite*, Vampire Bite*, "
        + "Fire Potion, Dark Fire*, Claw, Range Potion, Claw*, Claw*, Fire Potion, Dark Fire*, Dark Fire*, Fire Potion, Dark Fire*, Dark Fire*, "
        + "Fire Potion, Dark Fire*, Fire Potion, Dark Fire*", 20)]
    [InlineData(TroopIds.COLD_HEN, COLD_HEN, "Peck, Rake*, Freeze*, Peck, Peck, Freeze*, Peck")]
    [InlineData(TroopIds.SICK_HEN, SICK_HEN, "Rake*, Peck, Poison, Peck, Poison, Rake*, Poison")]
    [InlineData(TroopIds.CROSS_HEN, CROSS_HEN, "Rake*, Rake*, Petrify, Rake*, Rake*, Petrify, Peck, Rake*, Petrify, Rake*")]
    [InlineData(TroopIds.BASILISK, BASILISK,
        "Swipe*, Basilisk Eye*, Charge Up, Basilisk Eye*, Trample, Basilisk Eye*, Tremor*, Basilisk Eye*, Charge Up, Basilisk Eye*")]
    [InlineData(TroopIds.CADMIA_WASP, CADMIA_WASP, "-, -, -")]
    [InlineData(TroopIds.CAPTAIN_BRAND, RUM_MATE, "Rum, Rum", 1)]
    [InlineData(TroopIds.CAPTAIN_BRAND, BOMB_MATE, "Bomb*, Bomb*", 1)]
    [InlineData(TroopIds.CHEFS, CHEF_CLEAVE, "Cleave*, Cleave*")]
    [InlineData(TroopIds.CHEFS, CHEF_SKEWER, "Skewer")]
    [InlineData(TroopIds.CHEFS, CHEF_BASH, "Bash")]
    [InlineData(TroopIds.CHEFS, CHEF_WHIP, "Whip")]
    [InlineData(TroopIds.RIRIMISU_FAMILY, RIRI, "Chomp, Puncture, Feast, Chomp")]
    [InlineData(TroopIds.RIRIMISU_FAMILY, MIRI, "Tremor*, Feast, -")]
    [InlineData(TroopIds.RIRIMISU_FAMILY, SUMI, "Swipe*, -, Swipe*, Feast")]
    [InlineData(TroopIds.RIRIMISU_FAMILY, RIMI, "Nibble, Nibble, Feast")]
    [InlineData(TroopIds.RIRIMISU_FAMILY, AUNT_RIRIMISU, "-, Feast, -, -, Feast, Ensnare*")]
    [InlineData(TroopIds.OCTAVIA, OCTAVIA, "Ink, Torrent*, Regenerate*")]
    [InlineData(TroopIds.NIGHT_WATCHMAN, NIGHT_WATCHMAN, "Curse, Soul Drain*, Charge Up, -*, Soul Drain*, Haunt*, Charge Up, -*, Doom, Soul Drain*", 1)]
    [InlineData(1820, UNKEPT_PROMISE, "Possess, Possess, Possess")]
    [InlineData(3432, VAMPIRE_SPIDER, "Vampire Bite, Poison Spit, Vampire Bite")]
    [InlineData(TroopIds.FIRST_SHOUT, FIRST_SHOUT, "Shadow Blaze*, Devour, Abyssal Corruption*, Shadow Strike, Abyssal Drain*, Devour, Shadow Blaze*")]
    [InlineData(TroopIds.INSPECTOR_OF_AIRMAIL, INSPECTOR_OF_AIRMAIL,
        "Magic Wind*, Attenuate, Magic Wind*, Attenuate*, Magic Wind*, Steal Essence, Magic Wind*, Attenuate, "
        + "Magic Wind*, Aether Burst*, Magic Wind*, Charge Up, Maelstrom*, Magic Wind*, Attenuate*")]
    [InlineData(TroopIds.WAX_WURM, WAX_WURM,
        "Lava Spray*, Lava Ball, Lava Spray*, Submerge, -*, Devour*, Lava Beam, -, Lava Spray*, Lava Ball, Lava Spray*, Lava Beam")]
    [InlineData(TroopIds.MARANDA, JAR_OF_THUNDER, "Charge Up*, Lightning*, Charge Up*")]
    [InlineData(TroopIds.ORIEL, ORIEL, "Time Manipulation*, Time Bubble, Starlight*, Freeze Time*, Time Manipulation*, Time Bubble, Moonlight, Freeze Time*")]
    [InlineData(TroopIds.OLD_GRUMBLE_AT_HOME, OLD_GRUMBLE_AT_HOME, "Swipe*, Bash, Swipe*, Swipe*, Bash, Bash, Swipe*")]
    [InlineData(TroopIds.THE_FILE, THE_FILE, "Rake, Charge Up, Blizzard*, Buffet*, Divebomb*, Rake")]
    [InlineData(TroopIds.THE_STAMP, THE_STAMP, "Buffet*, Rake, Charge Up, Venom*, Divebomb*, Buffet*")]
    [InlineData(TroopIds.THE_SEAL, THE_SEAL, "Charge Up, Shock*, Rake, Buffet*, Divebomb*, Charge Up")]
    [InlineData(TroopIds.LOUDEST_SILENCE, LOUDEST_SILENCE,
        "Shadow Blaze*, Summon, Devour, Abyssal Corruption*, Summon, Abyssal Drain*, Devour, Summon, Shadow Blaze*")]
    public void A_script_shows_its_moves_in_their_order_and_its_cues_once(int troop, int enemyId, string moves, params int[] cues)
    {
        using var fight = Sparring.Begin();
        // Whatever is drawn by lot goes to the first.
        Dice.Loaded = static (low, high) => high == 100 ? 99 : low;
        // The dice are loaded before the troop is set up, so draws made during the setup are fixed
        // as well. A roll with 100 as its upper bound gives 99 and any other gives its lower
        // bound, which makes a script with chance in it repeat exactly.
        var enemy = fight.Facing(troop).Unharmed().Foe(enemyId);
        // The commas give the number of moves to wait for, so "-, -, -" waits for three. A move
        // with a comma in its name would throw the count off.
        fight.Until(() => fight.MovesOf(enemy).Length == moves.Split(',').Length);
        // The whole text is compared, so a move that hits several where one was expected fails by
        // its star alone.
        Assert.Equal(moves, fight.Told(enemy));
        // Cues are read only once a hero may act again, which leaves time for one that comes with
        // the last move. Order and repetition count, so a cue given twice fails.
        Assert.Equal(cues, fight.UntilAHeroMayAct().Cues);
        Assert.Empty(fight.Complaints);
    }

    [Fact]
    public void No_boss_falls_back_on_a_temper()
    {
        using var fight = Sparring.Begin().AgainstDummies();
        // The query is lazy and has a side effect: reading it summons the bosses into the battle
        // one after another. It is therefore read just once, by the assertion below.
        var unscripted = Database.Enemies
            .Where(static record => record.AIType == AIType.Boss)
            .Where(record => fight.Battle.AddEnemy(record, isSummon: true).AI is not BossAI);
        // Ids are compared instead of a mere count, so a failure names the records without a
        // script.
        Assert.Empty(unscripted.Select(static record => record.Id));
    }

    [Fact]
    public void Whoever_has_a_place_of_its_own_stays_lit_while_a_skill_dims_the_ground()
    {
        using var fight = Sparring.Begin();
        // Positions above 0 up to and including that of the darkening fail. A value of 0 or less
        // passes, as does one beyond the darkening.
        Assert.DoesNotContain(Database.Enemies, static record => record.FixedPositionZ is > 0 and <= ScreenDarkenAnimation.Z);
    }
}
