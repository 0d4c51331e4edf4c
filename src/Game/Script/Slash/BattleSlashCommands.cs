namespace Quillmere;

/// <summary>What scripts say to a battle. On the map there is nobody who hears it.</summary>
internal static class BattleSlashCommands
{
    internal static void Heal() => BattleScene.Current?.HealAllPlayersToFull();

    internal static void EndBattle() => BattleScene.Current?.EndBattleAndReturnToMap();

    internal static void ShowBattleHud(bool visible) => BattleScene.Current?.PlayerHudHidden = !visible;

    internal static void FadeBoss()
    {
        foreach (var enemy in BattleScene.Current?.Enemies ?? [])
            if (enemy.UseBossDeathAnimation)
                enemy.FadeOut();
    }
}
