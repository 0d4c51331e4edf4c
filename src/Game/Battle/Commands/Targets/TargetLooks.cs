namespace Quillmere;

/// <summary>What all windows about a target agree on.</summary>
internal static class TargetLooks
{
    public const int AI_ICON_SIZE = 15;

    /// <summary>Of enemies and of lowered stats. The darker red can't be read on a window's blue.</summary>
    public const SystemColor BAD = SystemColor.Red;

    public static bool IsUnscouted(Battler battler) => battler is EnemyBattler && !MainData.PlayerData.ScoutedEnemies.Contains(battler.Id);

    public static SystemColor NameColor(Battler battler) => battler is EnemyBattler ? BAD : SystemColor.ColorDefault;

    /// <summary>How it fights; none for a hero, and for an enemy that is not scouted yet.</summary>
    public static AIType? KnownTemper(Battler battler) => battler is EnemyBattler enemy && !IsUnscouted(enemy) ? enemy.AIType : null;

    public static Cell? IconOf(AIType? temper) =>
        temper == null ? null : ResourceUtility.LoadTexture("Icons", temper == AIType.None ? "MissingIcon" : "AI_" + temper)?.Whole;
}
