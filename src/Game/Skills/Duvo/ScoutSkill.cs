namespace Quillmere;

/// <summary>She looks closely. What she has seen of a kind of enemy she knows for good.</summary>
public sealed class ScoutSkill(Battler owner, CharacterSkill skill) : DuvoSkill(owner, skill)
{
    // Who knows the one knows the other.
    private static readonly Dictionary<int, int> KIN = new()
    {
        [9] = 223, [223] = 9,
        [10] = 222, [222] = 10,
        [25] = 228, [228] = 25,
        [141] = 224, [224] = 141,
        [260] = 269, [269] = 260,
        [263] = 265, [265] = 263,
        [299] = 1002, [1002] = 299,
        [233] = 234,
        [184] = 4,
    };

    public override SkillScope Scope => ScopeOf(Skill);

    public override bool CanUse => MainData.PlayerData.ScoutedEnemies is var known
        && (known.Length == 0 || Battle.ValidEnemies.Exists(enemy => !known.Contains(enemy.Id)));

    /// <summary>Unlike any other skill's, no augmentation changes it.</summary>
    internal static SkillScope ScopeOf(CharacterSkill scouting) => scouting.Upgraded ? SkillScope.AllUnscoutedEnemies : SkillScope.SingleUnscoutedEnemy;

    protected internal override void HandlePerTargetPayloadFrame()
    {
        foreach (var enemy in Targets.OfType<EnemyBattler>())
        {
            MainData.PlayerData.AddScoutedEnemy(enemy.Id);
            if (KIN.TryGetValue(enemy.Id, out int kin))
                MainData.PlayerData.AddScoutedEnemy(kin);
            enemy.AI.OnScouted();
            GameMap.Instance!.ShowTutorial(Tutorials.AI);
        }
        foreach (var target in Targets)
            target.Texts.ShowFloatingText(BattleText.Scouted, SystemColor.ColorDefault, FloatingTextAnimation.StaticWithFade);
    }
}
