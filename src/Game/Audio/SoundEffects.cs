/*
 * Ties fixed clips, volumes and tempos to the common events of menus and battles, and hands them
 * to AudioInterface.PlaySound. Arguments left out mean volume 100, tempo 100 and both sides. The
 * returned id is dropped, so a caller can't stop one of these sounds by id.
 */
namespace Quillmere;

/// <summary>The sounds that every screen shares.</summary>
public static class SoundEffects
{
    public const string ITEM_RECEIVED_SFX = "Item1";
    public const string CURSOR_SFX = "Cursor1";
    public const string DECISION_SFX = "menu_yes";
    public const string CANCEL_SFX = "menu_no";
    public const string BUZZER_SFX = "Button_3";
    public const string BEGIN_SATTLE_SFX = "Pollen";
    public const string ENEMY_ATTACK_SFX = "Attack2";
    public const string ENEMY_DEATH_SFX = "Damage1";
    public const string INTERACTIVE_PROGRESS_BAR_CHARGE = "Charge Up";
    public const string INTERACTIVE_PROGRESS_BAR_FINISH = "Skill Purchase";


    public static void PlayBeginBattleSound() => AudioInterface.PlaySound(BEGIN_SATTLE_SFX);

    /// <summary>
    /// Tempo 150 becomes a pitch of 1.5. Calls within one frame share a single channel, as name,
    /// tempo and balance are the same.
    /// </summary>
    public static void PlayCursor() => AudioInterface.PlaySound(CURSOR_SFX, 80, 150);

    public static void PlayDecision() => AudioInterface.PlaySound(DECISION_SFX, 80);

    public static void PlayCancel() => AudioInterface.PlaySound(CANCEL_SFX, 100, 150);

    public static void PlayBuzzer() => AudioInterface.PlaySound(BUZZER_SFX);

    public static void PlayItemReceived() => AudioInterface.PlaySound(ITEM_RECEIVED_SFX, 80);

    public static void PlayEnemyAttack() => AudioInterface.PlaySound(ENEMY_ATTACK_SFX, 70);

    public static void PlayEnemyDeath() => AudioInterface.PlaySound(ENEMY_DEATH_SFX, 50);
}
