/*
 * Moves the archer's artifact one status further per call and hands out what that status brings.
 * UpgradeArtifact raises the status kept in the player data, looks up its step in a table, then
 * applies the skill, the scroll and the new accessory in turn. Exchange swaps the accessory, so
 * that the party holds one artifact at a time.
 */
using static Quillmere.ElvenArtifactStatus;

namespace Quillmere;

/// <summary>The archer's artifact wakes step by step as the story goes on, and with it the archer's skills.</summary>
public sealed class ElvenArtifactUpgradeHandler
{
    private const int BLESSED_SCROLL = 1206;

    private static readonly int[] ARTIFACTS = [1024, 1102, 1103, 1104, 1105, 1106];

    /// <summary>
    /// Fields left out stay zero or null, and UpgradeArtifact skips them. ChargedShot replaces a
    /// skill but keeps the accessory; Ultimate teaches a skill and brings item 1102.
    /// </summary>
    private static readonly Dictionary<ElvenArtifactStatus, Step> STEPS = new()
    {
        [Initial] = new() { Artifact = 1024 },
        [ElvenFocus] = new() { Skill = SkillIds.DuvoElvenFocus, SkillName = "Elven Focus" },
        [ChargedShot] = new() { Skill = SkillIds.DuvoChargedShot, Enhances = SkillIds.DuvoBasePowerShot, SkillName = "Charged Shot" },
        [Ultimate] = new() { Skill = SkillIds.DuvoUlt, SkillName = "Sunlight Fury", Artifact = 1102 },
        [Cleanse] = new() { Skill = SkillIds.DuvoCleanse, Enhances = SkillIds.DuvoFirstAid, SkillName = "First Aid", Artifact = 1103 },
        [RapidFire] = new() { Skill = SkillIds.DuvoEnhancedRapidFire, Enhances = SkillIds.DuvoBaseRapidFire, SkillName = "Rapid Fire", Artifact = 1104 },
        [Enchantments] = new() { Scroll = BLESSED_SCROLL, Artifact = 1105 },
        [UnstoneElves] = new() { Artifact = 1106 },
    };

    public void UpgradeArtifact()
    {
        var player = MainData.PlayerData;
        if (Array.Find(player.Party, member => member.BaseClass == CharacterBaseClass.Archer) is not { } archer)
        {
            Logging.LogWarning("The elven artifact stays as it is: there is no archer in the party");
            return;
        }
        // Raised before the lookup, since the table is keyed by the status being reached. A status
        // without a step keeps the raise and gives nothing.
        player.ElvenArtifactStatus++;
        if (!STEPS.TryGetValue(player.ElvenArtifactStatus, out var step))
            return;
        // Enhances is tested first because such a step sets Skill too: Learn would leave the old
        // skill beside the new one.
        if (step.Enhances != SkillIds.None)
            archer.Enhance(step.Enhances, step.Skill, step.SkillName);
        else if (step.Skill != SkillIds.None)
            archer.Learn(step.Skill, step.SkillName);
        if (step.Scroll > 0)
            player.AddItem(step.Scroll, 1);
        if (step.Artifact > 0)
            Exchange(player, archer, step.Artifact);
    }

    private static void Exchange(PlayerData player, GameActor archer, int artifact)
    {
        archer.Accessory = null;
        foreach (int old in ARTIFACTS)
            player.RemoveItem(old, 1);
        player.AddItem(artifact, 1);
        // Finds the slot from the item's own type; an id missing from the database would leave the
        // accessory empty.
        archer.EquipItem(artifact);
    }

    private readonly record struct Step(SkillIds Skill, SkillIds Enhances, string SkillName, int Scroll, int Artifact);
}
