/*
 * Defines Duvo's skills as fixed data, some written out in full and some made by three helper
 * methods. Shot, FirstAid and Volley are each called twice, once for an early form with Taught
 * false and once for the stronger one with Taught true, so both forms share their upgrade and
 * augmentations and differ in id, name, cost, potency and text. An edit inside a helper therefore
 * reaches both forms.
 */
using static Quillmere.SkillAugmentationType;
using static Quillmere.SkillScope;

namespace Quillmere.Workshop.Data;

/// <summary>Duvo carries letters, and shoots the urgent ones. Three of her skills have an early form, until the Postmark wakes.</summary>
internal static class DuvosSkills
{
    /// <summary>
    /// The helpers use only their arguments, so they can be called while this field is still being
    /// initialized. Each pair stands early form first, under its own SkillIds value. Elven Focus
    /// and Sunlight Fury are marked Taught but have no early form here, and Look Closely leaves
    /// Taught unset.
    /// </summary>
    public static readonly HeroSkill[] All =
    [
        new(SkillIds.DuvoScout, "Look Closely|よく見る", 1, SingleUnscoutedEnemy, 5, 0, """
            Shows one foe's stats. From then on|敵一体の能力を見抜く。
            Duvo hits its kind 5% harder.|以後、同じ種類の敵への与ダメージ+5%
            """)
        {
            // The upgrade swaps the scope from one unscouted foe to all unscouted foes; both leave
            // out foes already scouted. Potency is 0, so the skill does no damage of its own, and
            // the 5% bonuses are given in words only.
            Shows = Effects.Spyglass,
            Upgrade = new("Every foe at once, not just one.|一体ではなく、敵全員を一度に見抜く。", Scope: AllUnscoutedEnemies),
            Augmentations =
            [
                new(Damage, "Soft Spot|柔らかい所", "Its physical defense drops by 5%.|相手の物理防御-5%"),
                new(Damage, "Loose Seam|ほつれ目", "Critical rate against it +5%.|相手が会心を受ける率+5%"),
                new(Damage, "Thin Paper|薄い紙", "Its magical defense drops by 5%.|相手の魔法防御-5%"),
                new(Utility, "Fine Print|小さな字", "It yields 5% more coins and experience.|もらえるコインと経験値+5%"),
            ],
        },
        Shot(SkillIds.DuvoBasePowerShot, "Power Shot|強い一矢", taught: false, mp: 15, potency: 20, "A heavy arrow for one foe.|敵一体に重い矢を放つ。"),
        Shot(SkillIds.DuvoChargedShot, "Charged Shot|ためうち", taught: true, mp: 18, potency: 30, "An arrow that hums with aether.|エーテルを帯びてうなる矢。"),
        new(SkillIds.DuvoElvenFocus, "Elven Focus|エルフの集中", 6, Self, 20, 0, """
            All battle, her PWR and DEF rise by 10|戦いの間、力と守りを上げる。
            plus 15% of her PWR, by 50 at most.|上がる量は、10+力の15%（50まで）。
            """)
        {
            Helps = true,
            Taught = true,
            Shows = Effects.ElvenLight,
            Upgrade = new("20% of her PWR instead of 15%.|力の15%が20%になる。"),
            Augmentations =
            [
                new(Utility, "Next Day|翌日配達", """
                    Also raises speed by 50%, in case|速さも50%上がり、
                    something slows her.|遅くされても先に動ける。
                    """),
                new(Damage, "Steady Hand|ぶれない手", "Also raises damage by 10%.|与ダメージも10%増える。"),
                new(Damage, "Rough Handling|取扱注意", """
                    Each hit she takes raises her damage|攻撃を受けるたび、
                    by 10%.|与ダメージが10%増える。
                    """),
                new(Utility, "Registered|書留", "The ultimate bar gets 2% more a turn.|奥義ゲージが毎ターン+2%"),
            ],
        },
        FirstAid(SkillIds.DuvoFirstAid, "Sticking Plaster|ばんそうこう", taught: false, SingleAlly, mp: 12, potency: 20, """
            Heals one ally and cures poison.|味方一人を癒やし、毒を消す。
            """),
        FirstAid(SkillIds.DuvoCleanse, "First Aid|応急手当て", taught: true, AllAllies, mp: 20, potency: 9, """
            Heals all allies and cures poison.|味方全員を癒やし、毒を消す。
            """),
        Volley(SkillIds.DuvoBaseRapidFire, "By Express|速達", taught: false, mp: 16, potency: 24, "Three quick arrows for one foe.|敵一体に素早い矢を三本。"),
        Volley(SkillIds.DuvoEnhancedRapidFire, "Rapid Fire|速射", taught: true, mp: 20, potency: 36, "Three quick arrows that bite.|三本の素早い矢が深く刺さる。"),
        new(SkillIds.DuvoUlt, "Sunlight Fury|陽光の怒り", 7, AllEnemies, 0, 90, """
            Arrows of light strike every foe.|光の矢が敵全員に降る。
            Fallen allies rise with 25% HP.|倒れた味方がHP25%で起きる。
            """)
        {
            Taught = true,
            UltCost = 80,
            Shows = Effects.SunArrows,
            Augmentations =
            [
                new(Damage, "High Noon|真昼", "Potency +20.|威力+20", Potency: 20),
                new(Utility, "Dazzle|目くらまし", "Every foe loses its next turn.|敵全員が次のターン動けない。"),
                new(Defensive, "Broad Daylight|白昼", "75% HP instead of 25%.|HP25%が75%になる。"),
                new(Defensive, "Second Post|午後の便", """
                    Allies on their feet will get up|立っている味方は、
                    again when they next fall.|次に倒れてもすぐ起き上がる。
                    """),
            ],
        },
    ];

    /// <summary>
    /// Makes both single-arrow skills. The added potency is the same for each: Power Shot goes 20,
    /// 30, 40 with the upgrade and Dead Centre, and Charged Shot 30, 40, 50. Splinters and Circular
    /// reach other foes by their wording only, as the scope stays SingleEnemy.
    /// </summary>
    private static HeroSkill Shot(SkillIds id, string name, bool taught, int mp, int potency, string says) => new(id, name, 1, SingleEnemy, mp, potency, says)
    {
        Taught = taught,
        Shows = Effects.ArrowHits,
        Meanwhile = Effects.DUVO_SHOOTS,
        Upgrade = new("Potency +10.|威力+10", Potency: 10),
        Augmentations =
        [
            new(Damage, "Dead Centre|ど真ん中", "Potency +10 more.|威力がさらに+10", Potency: 10),
            new(Damage, "Splinters|木っ端", "Splinters hit all other foes.|破片がほかの敵全員に当たる。"),
            new(Damage, "Circular|回覧", "The arrow goes round: all other|矢がひと回りして、\nfoes are hit, too.|ほかの敵全員にも当たる。"),
            new(Defensive, "Good News|よい知らせ", "Heals all allies a little.|味方全員を少し癒やす。"),
        ],
    };

    /// <summary>
    /// The scope is an argument because the early form treats one ally and the later one all. Free
    /// Sample subtracts the whole potency, 20 - 20 or 9 - 9, so it comes to 0 for either form, and
    /// sets Mp to 0 outright. The upgrade must go on adding no potency, or a remainder would be
    /// left although Heals is false.
    /// </summary>
    private static HeroSkill FirstAid(SkillIds id, string name, bool taught, SkillScope scope, int mp,
        int potency, string says) => new(id, name, 3, scope, mp, potency, says)
    {
        Heals = true,
        Taught = taught,
        Shows = Effects.Bandage,
        Upgrade = new("Cures everything else as well.|ほかの悪い効果もすべて消す。"),
        Augmentations =
        [
            new(Defensive, "Healing Salve|癒やしの軟膏", "Goes on healing for two turns.|さらに2ターン癒やし続ける。"),
            new(Damage, "Tidy Knots|固結び", """
                Each cure raises Duvo's physical|悪い効果を一つ消すごとに、
                damage by 5% for this battle.|戦いの間、物理ダメージ+5%
                """),
            new(Utility, "House Call|往診", "Cures injuries, too.|けがも治す。"),
            new(Utility, "Free Sample|試供品", "Costs no MP, but only cures.|MPは不要。ただし回復はしない。", Potency: -potency, Mp: 0, Heals: false),
        ],
    };

    /// <summary>
    /// A third of the potency is one arrow's share: By Express goes from 24 to 32, four arrows of
    /// 8, and Rapid Fire from 36 to 48, four of 12. This is integer division, so a potency that
    /// isn't a multiple of three is rounded down; 25 would add 8. Overweight's 12 is spread over
    /// the volley too, 4 for each of three arrows.
    /// </summary>
    private static HeroSkill Volley(SkillIds id, string name, bool taught, int mp, int potency, string says) => new(id, name, 5, SingleEnemy, mp, potency, says)
    {
        Taught = taught,
        Shows = Effects.QuickArrow,
        Meanwhile = Effects.DUVO_SHOOTS_THRICE,
        // The potency is shared out among the arrows, so the fourth brings its own.
        Upgrade = new("A fourth arrow follows.|四本目の矢が続く。", Potency: potency / 3),
        Augmentations =
        [
            new(Defensive, "Paper Cuts|紙の切り傷", "Each arrow lowers its damage by 2%.|一本ごとに相手の与ダメージ-2%"),
            new(Damage, "Barbed|かえし", "Each arrow makes it bleed.|一本ごとに出血させる。"),
            new(Damage, "Overweight|重量超過", "Potency +12.|威力+12", Potency: 12),
            new(Utility, "Postage Paid|料金受取人払い", "Each arrow restores a little MP to all.|一本ごとに全員のMPが少し回復。"),
        ],
    };
}
