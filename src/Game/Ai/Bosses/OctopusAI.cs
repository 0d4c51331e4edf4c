/*
 * Runs a loop of three moves and breaks it whenever a new arm is due. Each choice of move first
 * counts down the regrowth timer, and starts it if an arm is missing and no count is running. The
 * arms fight through their own AI; here they are only counted by id.
 */
using static Quillmere.DamageType;
using static Quillmere.Payloads;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectText;

namespace Quillmere;

/// <summary>Octavia. Three turns after she has missed an arm, she spends a turn on growing one.</summary>
public sealed class OctopusAI(EnemyBattler owner) : BossAI(owner, Pattern.Loop(INK, TORRENT, REGENERATE))
{
    private const int TURNS_TO_REGROW = 3;

    private static readonly Move
        INK = new(OctopusInkSkillName, Effects.Ink, SingleEnemy, Afflict(CommonEffects.SILENCE.For(2))),
        TORRENT = new(WaterTorrentSkillName, Effects.Torrent, AllEnemies, Blow(Physical, 5)),
        REGENERATE = new(RegenerateSkillName, Effects.Soaking, AllAllies, Cure(10)),
        REGROW = new("", Effects.ArmGrows, Self, Mind<OctopusAI>(static it => it.Regrow()));

    private int _turnsUntilTentacleRespawn;

    protected override bool OthersSleepWithIt => true;

    private int[] MissingArms => [.. OctopusTentacleAI.Arms.Where(id => Count(id) == 0)];

    /// <summary>
    /// An arm missed on turn 1 sets the count to 3; turns 2 and 3 bring it to 1, and turn 4 reaches
    /// 0 and regrows. Further losses meanwhile do not restart it.
    /// </summary>
    protected override Move? ChooseMove()
    {
        if (_turnsUntilTentacleRespawn > 0 && --_turnsUntilTentacleRespawn == 0)
            return REGROW;
        if (_turnsUntilTentacleRespawn == 0 && MissingArms.Length > 0)
            _turnsUntilTentacleRespawn = TURNS_TO_REGROW;
        return base.ChooseMove();
    }

    private void Regrow()
    {
        if (MissingArms is [_, ..] missing)
            Battle.AddEnemy(missing[Dice.Range(0, missing.Length)], isSummon: true);
    }
}
