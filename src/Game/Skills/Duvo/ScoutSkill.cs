/*
 * Adds each targeted enemy's id, and that of its kin, to the scouted list in the player's data.
 * CanUse reads the same list to see whether anything is left to learn, and Scope widens with the
 * upgrade. When the payload frame comes, the knowledge is stored before the enemy's AI is told, so
 * OnScouted already finds it in the list.
 */
using static Quillmere.EnemyIds;

namespace Quillmere;

/// <summary>She looks closely. What she has seen of a kind of enemy she knows for good.</summary>
public sealed class ScoutSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    // Who knows the one knows the other.
    private static readonly Dictionary<int, int> KIN = new()
    {
        [MUD_CRAB] = GREAT_MUD_CRAB, [GREAT_MUD_CRAB] = MUD_CRAB,
        [REED_NEWT] = GREAT_REED_NEWT, [GREAT_REED_NEWT] = REED_NEWT,
        [KOBOLD_DIGGER] = KOBOLD_ON_HOLIDAY, [KOBOLD_ON_HOLIDAY] = KOBOLD_DIGGER,
        [HEDGE_BOAR] = OLD_HEDGE_BOAR, [OLD_HEDGE_BOAR] = HEDGE_BOAR,
        [OSTREY_GHOST] = OSTREY_CHOIR, [OSTREY_CHOIR] = OSTREY_GHOST,
        [GULLY_HAWK] = OLD_GULLY_HAWK, [OLD_GULLY_HAWK] = GULLY_HAWK,
        [WORD_LET_OUT] = RETURN_TO_SENDER, [RETURN_TO_SENDER] = WORD_LET_OUT,
        [LIFELINE] = SIPHON,
        [CURTAIN_CHIEF] = CURTAIN_THIEF,
    };

    public override SkillScope Scope => ScopeOf(Skill);

    /// <summary>
    /// An empty list is enough by itself; otherwise there must be a valid enemy whose id is not in
    /// it.
    /// </summary>
    public override bool CanUse => MainData.PlayerData.ScoutedEnemies is var known
        && (known.Length == 0 || Battle.ValidEnemies.Exists(enemy => !known.Contains(enemy.Id)));

    /// <summary>Unlike any other skill's, no augmentation changes it.</summary>
    internal static SkillScope ScopeOf(CharacterSkill scouting) => scouting.Upgraded ? SkillScope.AllUnscoutedEnemies : SkillScope.SingleUnscoutedEnemy;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var enemy in Targets.OfType<EnemyBattler>())
        {
            MainData.PlayerData.AddScoutedEnemy(enemy.Id);
            // Kin are followed one step, and not every entry goes both ways: LIFELINE also gives
            // SIPHON, but SIPHON gives nothing further.
            if (KIN.TryGetValue(enemy.Id, out int kin))
                MainData.PlayerData.AddScoutedEnemy(kin);
            enemy.AI.OnScouted();
            GameMap.Instance!.ShowTutorial(Tutorials.AI);
        }
        // The text appears on all targets, even one that is no EnemyBattler and was passed over
        // above.
        foreach (var target in Targets)
            target.Texts.ShowFloatingText(BattleText.Scouted, SystemColor.ColorDefault, FloatingTextAnimation.StaticWithFade);
    }
}
