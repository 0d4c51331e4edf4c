using static Quillmere.Tests.SmallWorld;

namespace Quillmere.Tests;

public sealed class PlayerDataTests : IDisposable
{
    private readonly SmallWorld _world = new(
        new EquippableItem { Id = 1268, ItemType = ItemType.Medicine },
        new CraftingRecipe { Id = 7, ItemType = ItemType.Medicine, Tier = 3 },
        new CraftingRecipe { Id = 8 });

    private PlayerData Player => _world.Player;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Members_who_leave_come_back_as_they_were()
    {
        _world.Join(ARCHER).AddLevels(4);
        _world.Join(WARRIOR);
        var mage = Player.GetActor(MAGE);

        Player.RemoveActor(ARCHER);
        Player.RemoveActor(BARD);
        Assert.Equal([WARRIOR], Player.Party.Select(member => member.ActorId));
        Assert.Equal((false, 3), (Player.IsActorInParty(ARCHER), Player.AllActors.Length));

        Player.AddActor(ARCHER);
        Player.AddActor(MAGE);
        Player.AddActor(MAGE);
        Assert.Equal([WARRIOR, ARCHER, MAGE], Player.Party.Select(member => member.ActorId));
        Assert.Equal((5, mage), (Player.Party[1].Level, Player.Party[2]));
    }

    [Fact]
    public void Quests_and_scouted_enemies_are_listed_once()
    {
        var quest = new QuestStatus { QuestId = 4 };
        Player.AddQuest(quest);
        Player.AddQuest(new() { QuestId = 4, Completed = true });
        Assert.False(Player.IsQuestCompleted(4));
        quest.Completed = true;
        Assert.True(Player.IsQuestCompleted(4));
        Player.RemoveQuest(quest);
        Assert.Empty(Player.Quests);

        Player.AddScoutedEnemy(9);
        Player.AddScoutedEnemy(9);
        Assert.Equal([9], Player.ScoutedEnemies);
    }

    [Fact]
    public void A_saved_party_comes_back_whole()
    {
        var warrior = _world.Join(WARRIOR);
        _world.Join(ARCHER);
        Player.RemoveActor(WARRIOR);
        Player.AddActor(WARRIOR);
        foreach (var relic in (Relic[])[Relic.Sword, Relic.Berries, Relic.Quill])
            Player.AddItem((int)relic, 1);
        warrior.AddLevels(3);
        (warrior.SpecializationClass, warrior.EnchantmentTier2, warrior.BonusHp,
            warrior.Shield) = (CharacterSpecializationClass.Paladin, Enchantment.HPIV, 20, null);
        warrior.StatModifiers.Add(new() { Name = "Injury", ActualPowerMultiplier = 0.95f, IsStackable = true });
        warrior.Skills[0].Upgraded = true;
        warrior.Hp = warrior.MaxHp;
        warrior.Mp = 37.9;
        string before = Json.Write(warrior.GetSaveData());
        int maxHp = warrior.MaxHp;

        _world.SaveAndLoad();
        var loaded = Player.GetActor(WARRIOR);

        Assert.NotSame(warrior, loaded);
        Assert.Equal(before, Json.Write(loaded.GetSaveData()));
        Assert.Equal((maxHp, 37), (loaded.Hp, loaded.Mp));
        Assert.Equal([WARRIOR, ARCHER], Player.Party.Select(member => member.ActorId));
    }

    [Fact]
    public void Relics_still_help_after_loading_when_the_bag_was_taken()
    {
        _world.Join(ARCHER);
        Player.AddItem((int)Relic.Cake, 1);
        Player.RemoveInventory();

        Assert.Equal((true, 108), (_world.SaveAndLoad().HasRelicCake, Player.GetActor(ARCHER).MaxHp));
    }

    [Fact]
    public void What_an_old_save_holds_is_brought_up_to_date()
    {
        _world.Join(WARRIOR);
        Player.GetActor(WARRIOR).AddSkill(new CharacterSkill((SkillIds)4711));
        Player.Items = [new() { ItemId = 92, Quantity = 1 }, new() { ItemId = 4711, Quantity = 1 }, new() { ItemId = 1207, Quantity = 5 }];
        Player.CraftingRecipes = [8, 4711];
        Player.LearnedTier3Potions = true;
        Player.StatResetCost = 0;

        _world.SaveAndLoad();
        Player.IncreaseStatResetCost();

        Assert.Equal([1282, 1268], Player.Items.Select(item => item.ItemId));
        Assert.Equal([1282, 1268], Player.DiscoveredItems);
        Assert.Equal([8, 7], Player.CraftingRecipes);
        Assert.Equal((true, 300), (Player.HasRelicBread, Player.StatResetCost));
        Assert.Equal([SkillIds.AldricPowerAttack, SkillIds.AldricTaunt], Player.GetActor(WARRIOR).Skills.Select(skill => skill.SkillId));
    }

    [Fact]
    public void A_warrior_with_anothers_skills_gets_their_own_back()
    {
        _world.Join(WARRIOR).AddSkill(new CharacterSkill(SkillIds.AldricTaunt));
        var saved = Player.GetActor(WARRIOR).GetSaveData();
        saved.Skills = [new CharacterSkill(SkillIds.MiraFire) { Upgraded = true }, new CharacterSkill(SkillIds.DuvoScout)];

        var skills = new GameActor(saved).Skills;

        Assert.Equal([(SkillIds.AldricTaunt, SkillStatus.Unlocked, false), (SkillIds.AldricPowerAttack, SkillStatus.Locked, false)],
            skills.Select(skill => (skill.SkillId, skill.SkillStatus, skill.Upgraded)));
    }

    [Fact]
    public void The_player_is_told_and_the_map_looks_at_its_events_again()
    {
        using var game = GameRun.FromTitle();
        GameMap.Instance!.RecheckEventTriggers = false;

        Player.AddExperience(1500);
        game.Frames();
        GameScreen.Instance.UpdateNotifications();
        Assert.Contains("+1500 Experience", game.Texts);
        Assert.False(GameMap.Instance.RecheckEventTriggers);

        Player.RemoveItem(ROPE, 1);
        Assert.True(GameMap.Instance.RecheckEventTriggers);
    }
}
