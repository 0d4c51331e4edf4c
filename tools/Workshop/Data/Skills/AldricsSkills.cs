/*
 * Defines Aldric's six skills as fixed data for other code to read, with no battle logic of its
 * own. Each entry gives an id, a name in two languages, a scope, an MP cost, a potency and a
 * description, then sets its effects and four augmentations. Changes that fit in a number travel
 * as Potency or Mp on the upgrade or augmentation. Others, such as healing by 25% of the damage,
 * appear here only in the wording, so the wording and the code that carries out the rule must be
 * changed together.
 */
using static Quillmere.SkillAugmentationType;
using static Quillmere.SkillScope;

namespace Quillmere.Workshop.Data;

/// <summary>Aldric guards a gate, and hits with it.</summary>
internal static class AldricsSkills
{
    /// <summary>
    /// Potency on an upgrade or augmentation is added to the skill's own, while Mp replaces the
    /// cost. Slam goes from 28 to 38 with its upgrade, and to 53 with All In on top; Revolving Door
    /// goes 14, 20, 28 with Twice Round. Not at Home drops from 15 MP to 7, and does not rise to
    /// 22. Last Stand costs no MP but has an UltCost of 50, and it has no Upgrade, so a reader of
    /// this list must allow for that. Augmentations carry no id, and their types repeat within a
    /// skill.
    /// </summary>
    public static readonly HeroSkill[] All =
    [
        new(SkillIds.AldricTaunt, "Knock Knock|ノックノック", 4, SingleEnemy, 10, 10, """
            Hits one foe. For three turns it has|敵一体を打つ。
            eyes for Aldric only.|相手は3ターン、アルドリックを狙う。
            """)
        {
            // Begins and StepsOut go together: the three skills that begin with ALDRIC_STEPS_OUT
            // also set StepsOut, and the three that begin with ALDRIC_LIFTS_THE_GATE leave it
            // unset, so change both when moving a skill from one kind to the other. Helps is set
            // only on the two skills whose scope is Self; the rest aim at foes. Here neither the
            // upgrade nor any augmentation carries a number, so this entry stays at 10 MP and
            // potency 10 whichever is chosen, and the daze, the block rate and the rage are words
            // only.
            Shows = Effects.GateBash,
            Begins = Effects.ALDRIC_STEPS_OUT,
            StepsOut = true,
            Upgrade = new("The foe is dazed and acts last.|相手は目を回し、行動が最後になる。"),
            Augmentations =
            [
                new(Defensive, "Bolted|かんぬき", "He blocks the next attack for certain.|次の攻撃を必ずガードする。"),
                new(Defensive, "On the Latch|掛け金", "Block rate +50% for two turns.|2ターン、ガード率+50%"),
                new(Utility, "Doorbell|呼び鈴", "He gains 15 rage.|怒り+15"),
                new(Damage, "Off Its Hinges|外れたちょうつがい", "The next hit on the foe does 25% more.|相手の次の被ダメージ+25%"),
            ],
        },
        new(SkillIds.AldricPowerAttack, "Slam|閉門", 4, SingleEnemy, 18, 28, "The whole gate, on one foe.|門をまるごと、敵一体に。")
        {
            Shows = Effects.GateSlam,
            Begins = Effects.ALDRIC_STEPS_OUT,
            StepsOut = true,
            Upgrade = new("Potency +10.|威力+10", Potency: 10),
            Augmentations =
            [
                new(Defensive, "Good Rest|ひと休み", "He heals by 25% of the damage.|ダメージの25%、自分が回復。"),
                new(Utility, "Deep Breath|深呼吸", "10% of the damage comes back as MP.|ダメージの10%、MPが戻る。"),
                new(Damage, "Kindling|たきつけ", "Its defense drops by 25% for two turns.|2ターン、相手の守り-25%"),
                new(Damage, "All In|捨て身", """
                    Potency +15, but his own defense|威力+15
                    drops by 20% for a turn.|そのかわり1ターン、自分の守り-20%
                    """, Potency: 15),
            ],
        },
        new(SkillIds.AldricWhirlwind, "Revolving Door|回転扉", 6, AllEnemies, 22, 14, "Goes round and hits every foe.|ぐるりと回って、敵全員を打つ。")
        {
            Shows = Effects.GateWhirl,
            Begins = Effects.ALDRIC_STEPS_OUT,
            StepsOut = true,
            Upgrade = new("Potency +6.|威力+6", Potency: 6),
            Augmentations =
            [
                new(Defensive, "Fresh Air|いい風", "The draught heals all allies a little.|風が味方全員を少し癒やす。"),
                new(Utility, "Cool Breeze|すず風", "The draught restores some MP to all.|風が味方全員のMPを少し戻す。"),
                new(Damage, "Splintered Edge|ささくれ", "Every foe bleeds for three turns.|敵全員が3ターン出血する。"),
                new(Damage, "Twice Round|もうひと回り", "Potency +8 more.|威力がさらに+8", Potency: 8),
            ],
        },
        new(SkillIds.AldricReflect, "Not at Home|るすです", 8, Self, 15, 0, """
            The next attack on him goes back to|自分への次の攻撃を、差出人に返す。
            its sender. But curses never knock.|ただし、呪いは戸を叩かない。
            """)
        {
            Helps = true,
            Shows = Effects.PolishedGate,
            Begins = Effects.ALDRIC_LIFTS_THE_GATE,
            Upgrade = new("Costs only 7 MP.|MP7で済む。", Mp: 7),
            Augmentations =
            [
                new(Defensive, "Thick Oak|厚いオーク", """
                    It stops at the gate instead, and his|返すかわりに門で止め、
                    defense rises by 15% for four turns.|自分の守りが4ターン15%上がる。
                    """),
                new(Defensive, "Letter Slot|郵便受け", """
                    It stops at the gate instead and|返すかわりに門で止め、
                    turns into HP and MP for him.|自分のHPとMPに変える。
                    """),
                new(Damage, "Who Is It?|どなた？", "He hits back hard, and it is dazed.|相手を強く打ち返し、目を回させる。"),
                new(Defensive, "Double Doors|二重扉", "Two attacks instead of one.|一回ではなく、二回まで返す。"),
            ],
        },
        new(SkillIds.AldricMark, "Chalk Mark|チョークの印", 10, SingleEnemy, 12, 0, """
            For three turns the foe takes 15%|3ターン、相手の被ダメージ+15%
            more damage from everyone.|（味方全員の攻撃に有効）
            """)
        {
            Shows = Effects.ChalkMark,
            Begins = Effects.ALDRIC_LIFTS_THE_GATE,
            Upgrade = new("Four turns instead of three.|3ターンが4ターンになる。"),
            Augmentations =
            [
                new(Defensive, "Free Soup|スープ無料", "Hitting it heals: 10% of the damage.|打った人がダメージの10%回復。"),
                new(Utility, "Free Tea|お茶無料", "1 MP comes back for every 50 damage.|打った人は、50ダメージごとにMP+1"),
                new(Damage, "Thick Chalk|太いチョーク", "20% harder instead of 15%.|+15%が+20%になる。"),
                new(Utility, "Old Grudge|古いうらみ", "Gives him 5 rage a turn.|自分の怒りが毎ターン+5"),
            ],
        },
        new(SkillIds.AldricUlt, "Last Stand|最後の砦", 12, Self, 0, 0, """
            For two turns every foe turns on him,|2ターン、敵全員の攻撃を引き受け、
            and his defense rises by 35%.|自分の守りが35%上がる。
            """)
        {
            Helps = true,
            UltCost = 50,
            Shows = Effects.StandFast,
            Begins = Effects.ALDRIC_LIFTS_THE_GATE,
            Augmentations =
            [
                new(Utility, "Long Shift|長い当番", "The ultimate bar gets 10% more a turn.|奥義ゲージが毎ターン+10%"),
                new(Defensive, "Closed|閉店", "Nothing can hurt him at all.|何をされても傷つかない。"),
                new(Damage, "Battle Cry|ときの声", """
                    Gives him 50 rage, and raises|怒り+50。
                    everyone's damage by 15%.|全員の与ダメージ+15%
                    """),
                new(Damage, "Off Duty|非番", """
                    Fills his rage. His damage and|怒りが満ち、
                    speed rise by 50%.|与ダメージと速さが50%上がる。
                    """),
            ],
        },
    ];
}
