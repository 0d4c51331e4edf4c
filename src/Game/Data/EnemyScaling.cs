namespace Quillmere;

public sealed partial class EnemyInfo
{
    /// <summary>
    /// What enemies that grow with the party reckon with, for each party level from 0 to 50:
    /// the players' attack, defense, HP and skill potency, and the experience that such an enemy is worth.
    /// </summary>
    public static readonly int[][] ANTICIPATED_PLAYER_STAT_TABLE =
    [
        [1, 1, 1, 1, 1],
        [22, 10, 100, 10, 35],
        [25, 13, 103, 15, 25],
        [29, 17, 106, 20, 35],
        [32, 20, 109, 20, 35],
        [43, 33, 112, 20, 50],
        [50, 38, 115, 20, 70],
        [56, 42, 118, 25, 100],
        [62, 46, 121, 25, 145],
        [69, 51, 124, 25, 200],
        [75, 65, 127, 25, 255],
        [81, 73, 130, 25, 325],
        [88, 82, 133, 25, 430],
        [105, 90, 136, 30, 565],
        [111, 95, 139, 30, 735],
        [118, 101, 142, 30, 885],
        [124, 106, 145, 35, 1120],
        [130, 111, 148, 35, 1395],
        [142, 122, 151, 35, 1635],
        [150, 130, 154, 40, 2000],
        [158, 138, 157, 40, 2430],
        [167, 147, 160, 40, 2775],
        [185, 158, 163, 40, 3315],
        [192, 163, 166, 40, 3925],
        [198, 169, 169, 40, 3850],
        [203, 174, 172, 40, 4510],
        [208, 179, 175, 40, 5245],
        [214, 185, 178, 40, 6070],
        [219, 190, 181, 40, 6985],
        [224, 195, 184, 50, 8005],
        [230, 201, 187, 50, 8120],
        [235, 206, 190, 50, 9230],
        [240, 211, 193, 50, 10445],
        [246, 217, 196, 50, 11780],
        [252, 220, 199, 50, 13240],
        [258, 226, 202, 50, 14830],
        [267, 234, 205, 50, 16565],
        [275, 242, 208, 50, 18445],
        [288, 250, 211, 50, 20480],
        [302, 259, 214, 50, 22680],
        [315, 267, 217, 50, 22550],
        [323, 272, 220, 50, 24850],
        [332, 278, 223, 50, 27320],
        [340, 281, 226, 50, 29975],
        [348, 288, 229, 50, 32820],
        [357, 297, 232, 50, 35860],
        [365, 305, 235, 50, 39105],
        [378, 314, 238, 50, 42570],
        [382, 318, 241, 50, 46260],
        [385, 321, 244, 50, 50185],
        [388, 324, 247, 50, 54355],
    ];

    private const int BOSS_EXPERIENCE = 12;

    /// <summary>
    /// The strength at which the three goals hold against a party of this level: how much an ordinary attack does to it, how
    /// many skills fell it, and how many of its blows fell a member. Single precision and its order matter.
    /// </summary>
    public (int Power, int Defense, int MaxHp, int Experience) StrengthAt(int level)
    {
        int[] players = ANTICIPATED_PLAYER_STAT_TABLE[Math.Min(level, ANTICIPATED_PLAYER_STAT_TABLE.Length - 1)];
        float attack = players[0], defense = players[1], hp = players[2], potency = players[3] / 10f;
        float skillDamage = potency * attack;
        int armor = (int)((attack + 30) / (ScalingGoalPlayerAttackDamage * players[3] / 10 * 2 / skillDamage)) - 30;
        float share = Math.Min(1, (attack + 30) * 0.5f / (armor + 30));
        float threat = (defense + 30) * (2 * hp) / ((float)ScalingGoalHitsToKillPlayer * 0.5f);
        return (
            (int)((MathF.Sqrt(threat * 4 + 900) - 30) * 0.5f),
            2 * armor,
            2 * (int)(ScalingGoalHitsToKillEnemy * (skillDamage * share) * 0.5),
            players[4] * (AIType == AIType.Boss ? BOSS_EXPERIENCE : 1));
    }
}
