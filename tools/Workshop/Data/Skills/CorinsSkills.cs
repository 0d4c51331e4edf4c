/*
 * Defines Corin's six songs as fixed data: one attack, three that heal or revive, one that
 * strengthens the party and an ultimate. An entry states the plain song first, and its upgrade and
 * augmentations then describe what changes, by number where Potency, Scope or Heals can express it
 * and otherwise in words alone. An augmentation can turn a song round completely, from healing to
 * harm or from allies to foes, so code that reads this list can't judge a song by its base entry
 * once an augmentation is chosen.
 */
using static Quillmere.SkillAugmentationType;
using static Quillmere.SkillScope;

namespace Quillmere.Workshop.Data;

/// <summary>Corin sings at weddings. An occultist's songs also hurt every foe by the MP they cost.</summary>
internal static class CorinsSkills
{
    /// <summary>
    /// Potency is added to the song's own, while Scope and Heals replace its values. Abyssal Tango
    /// takes 9 from Slow Waltz's 9 to leave 0 and sets Heals to false; change that base potency and
    /// the -9 must follow, or some is left over. Hysteria makes 15 + 55 = 70, aimed at AllEnemies
    /// and no longer healing. Light Sleep has to widen the scope, because SingleDeadAlly would
    /// leave out the standing ally it is meant for. Wake-Up Call has potency 0, as its 25% HP, or
    /// 75% when upgraded, is given in the text only.
    /// </summary>
    public static readonly HeroSkill[] All =
    [
        new(SkillIds.CorinHolyBlast, "Holy Blast|聖なる一声", 1, SingleEnemy, 16, 32, "One high note strikes one foe.|高い一声が敵一体を打つ。")
        {
            // Type is set to Magic on each of Corin's songs, including those that deal no damage;
            // Aldric's and Duvo's skills leave it at its default. This song sets neither Heals nor
            // Helps, being aimed at a foe. Full House trades strength for reach: 32 - 20 = 12
            // against every foe, or 22 with the upgrade, where the single note would have 42.
            // Earworm also reaches all foes but takes off only 2, leaving 30, or 40 upgraded. High
            // C keeps the single target and reaches 54 with the upgrade.
            Type = DamageType.Magic,
            Shows = Effects.HolyNotes,
            Upgrade = new("Potency +10.|威力+10", Potency: 10),
            Augmentations =
            [
                new(Damage, "Full House|満員御礼", """
                    Strikes and dazes every foe, not just|一体ではなく、敵全員を打って
                    one, with a potency of 20 less.|目を回させる。威力-20
                    """, Potency: -20, Scope: AllEnemies),
                new(Damage, "High C|ハイC", "Potency +12 more.|威力がさらに+12", Potency: 12),
                new(Damage, "Earworm|耳に残る歌", """
                    No blow, but every foe suffers|打たないかわりに、
                    from the tune for two turns.|敵全員が2ターン苦しむ。
                    """, Potency: -2, Scope: AllEnemies),
                new(Damage, "Dark Echo|暗いこだま", "The echo hurts for two more turns.|こだまが2ターン傷つける。"),
            ],
        },
        new(SkillIds.CorinHeal, "Gentle Verse|優しい一節", 1, OneOrAllAllies, 14, 18, """
            Heals one ally, or all of them|味方一人を癒やす。
            a little.|全員なら、回復は少なめ。
            """)
        {
            Type = DamageType.Magic,
            Heals = true,
            Shows = Effects.WarmNotes,
            Upgrade = new("Potency +6.|威力+6", Potency: 6),
            Augmentations =
            [
                new(Defensive, "Second Verse|二番の歌詞", "Potency +8 more.|威力がさらに+8", Potency: 8),
                new(Damage, "Overflow|あふれる力", """
                    Each time, his PWR rises by 5%,|歌うたびに力+5%。
                    until he sings Holy Blast.|「聖なる一声」を出すまで続く。
                    """),
                new(Damage, "Borrowed Breath|借りた息", "A tenth of it hurts some foe.|回復量の一割が、敵の誰かを傷つける。"),
                new(Defensive, "Small Debt|小さな借り", "Some foe's damage drops by 5%.|敵の誰かの与ダメージ-5%"),
            ],
        },
        new(SkillIds.CorinRegen, "Slow Waltz|スローワルツ", 8, SingleAlly, 14, 9, """
            Heals one ally now and at the start|味方一人を今すぐ癒やし、
            of the next two turns.|続く2ターンの始めにも癒やす。
            """)
        {
            Type = DamageType.Magic,
            Heals = true,
            Shows = Effects.SlowNotes,
            Upgrade = new("Three turns instead of two.|2ターンが3ターンになる。"),
            Augmentations =
            [
                new(Utility, "Clear Water|清い水", "Restores MP, too.|MPも戻る。"),
                new(Defensive, "Long Coda|長い結び", "Potency +4.|威力+4", Potency: 4),
                new(Damage, "Abyssal Tango|深淵のタンゴ", """
                    No healing: PWR rises by 25%,|癒やすかわりに、力が25%上がり、
                    defense drops by 10%.|守りが10%下がる。
                    """, Potency: -9, Heals: false),
                new(Damage, "Rising Tempo|速まる拍", "The ally's PWR grows by 5% a turn.|その味方の力が毎ターン+5%"),
            ],
        },
        new(SkillIds.CorinRevive, "Wake-Up Call|目ざめの歌", 12, SingleDeadAlly, 25, 0, "Gets a fallen ally up with 25% HP.|倒れた味方がHP25%で起きる。")
        {
            Type = DamageType.Magic,
            Heals = true,
            Shows = Effects.WakingNotes,
            Upgrade = new("75% HP instead of 25%.|HP25%が75%になる。"),
            Augmentations =
            [
                new(Defensive, "Light Sleep|浅い眠り", """
                    Sung to an ally on their feet, it|立っている味方に歌うと、
                    wakes them when they next fall.|次に倒れてもすぐ起きる。
                    """, Scope: SingleAllyDeadOrAlive),
                new(Defensive, "Sweet Dreams|よい夢を", "Cures the ally's injuries.|けがも治す。"),
                new(Damage, "Life for Life|命には命", "Some foe loses as much HP.|敵の誰かが同じだけHPを失う。"),
                new(Damage, "Night Voice|夜の声", "His PWR rises by 10% for this battle.|戦いの間、コリンの力+10%"),
            ],
        },
        new(SkillIds.CorinHasteSlow, "Metronome|メトロノーム", 16, AllAllies, 16, 0, "All allies: defense +15% for two turns.|2ターン、味方全員の守り+15%")
        {
            Type = DamageType.Magic,
            Helps = true,
            Shows = Effects.Metronome,
            Upgrade = new("Three turns instead of two.|2ターンが3ターンになる。"),
            Augmentations =
            [
                new(Utility, "Presto|プレスト", "All allies are twice as fast.|味方全員の速さが2倍になる。"),
                new(Defensive, "Side Step|横へ一歩", "All allies: dodge rate +10%.|味方全員の回避率+10%"),
                new(Damage, "Sharp Beat|鋭い拍", "All allies: critical rate +10%.|味方全員の会心率+10%"),
                new(Damage, "Off Beat|裏拍", "Every foe's defense drops by 15%.|敵全員の守り-15%", Scope: Everyone),
            ],
        },
        new(SkillIds.CorinUlt, "Wedding Song|婚礼の歌", 18, AllAllies, 0, 15, """
            Cures and heals all allies, and|味方全員の悪い効果を消して癒やし、
            goes on healing for two turns.|さらに2ターン癒やし続ける。
            """)
        {
            Type = DamageType.Magic,
            Heals = true,
            UltCost = 65,
            Shows = Effects.Wedding,
            Augmentations =
            [
                new(Damage, "Enlightenment|ひらめき", "All allies' PWR and defense rise by 10%.|味方全員の力と守り+10%"),
                new(Utility, "Aether Song|エーテルの歌", "The ultimate bar gets 5% more a turn.|奥義ゲージが毎ターン+5%"),
                new(Damage, "Cold Guests|冷たい客", """
                    Foes lose 10% of their PWR, and|敵の力-10%
                    allies gain 5% for each of them.|敵一体につき、味方の力+5%
                    """),
                new(Damage, "Hysteria|狂乱", """
                    Sung to the foes instead: it hurts|かわりに敵に歌い、
                    them badly for two turns.|2ターンひどく傷つける。
                    """, Potency: 55, Scope: AllEnemies, Heals: false),
            ],
        },
    ];
}
