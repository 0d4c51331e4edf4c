/*
 * Defines Mira's skills as HeroSkill values, which HeroSkill.ToRecord later turns into game
 * records. The four weather spells go through Weather, which supplies the cost, scope, upgrade and
 * first line of text they share; the channel and the ultimate are written out in full. Only
 * potency, MP, scope and animations are data here. Whatever else a text promises, such as burning
 * or dazing, isn't computed in this class, so a number that stands both in a text and in an
 * argument must be changed in both.
 */
using static Quillmere.SkillAugmentationType;
using static Quillmere.SkillScope;

namespace Quillmere.Workshop.Data;

/// <summary>Mira forecasts the weather, and sees to it. A battle mage's spells leave a mark that her umbrella sets off.</summary>
internal static class MirasSkills
{
    /// <summary>
    /// The order of augmentations carries meaning: ToRecord gives the first two to the first
    /// specialisation and the rest to the second, so swapping across the middle changes the owner.
    /// Potency is added, but Mp replaces: Light Gravel's 8 stands instead of 16. The ultimate's
    /// texts quote sums, 110 + 40 = 150 for five storms of 30, and 110 + 42 = 152 for eight strikes
    /// of 19. Umbrella Dance also narrows the scope to one foe, and its StepsOutWith hides Mira
    /// during the casting animation and after it.
    /// </summary>
    public static readonly HeroSkill[] All =
    [
        Weather(SkillIds.MiraFire, "Heat Wave|熱波", 1, 26, Effects.Fire, "Burns them for two turns.|さらに2ターン燃やす。",
            new(Damage, "Record High|観測史上最高", "Potency +14.|威力+14", Potency: 14),
            new(Damage, "Long Summer|長い夏", "It burns twice as hot.|炎のダメージが2倍になる。"),
            new(Damage, "Flash Point|発火点", "Her attack sets the burning off.|ミラが攻撃すると、炎がはじける。"),
            new(Damage, "Wildfire|野火", "Her attack bursts the fire over all foes.|ミラの攻撃で炎が敵全員に飛ぶ。")),
        Weather(SkillIds.MiraEarth, "Falling Rocks|落石注意", 4, 26, Effects.Rocks, "Dazes them: they act last.|目を回させ、行動を最後にまわす。",
            new(Utility, "Light Gravel|軽い砂利", "Costs only 8 MP.|MP8で済む。", Mp: 8),
            new(Utility, "Road Closed|通行止め", "Slows them by 20% for two turns.|2ターン、相手の速さ-20%"),
            new(Utility, "Aftershock|余震", "Her attack dazes it again.|ミラが攻撃すると、また目を回す。"),
            new(Defensive, "Rubble|がれき", "Her attack lowers its damage by 10%.|ミラの攻撃で相手の与ダメージ-10%")),
        Weather(SkillIds.MiraLightning, "Thunderclap|雷鳴", 7, 24, Effects.Lightning, "The next hit on them does 15% more.|相手の次の被ダメージ+15%",
            new(Damage, "Direct Hit|直撃", "Potency +12.|威力+12", Potency: 12),
            new(Damage, "Rolling Thunder|とどろき", "The next three hits, not just one.|次の一撃だけでなく、三撃まで続く。"),
            new(Damage, "Lightning Rod|避雷針", "Her attack hits twice as hard.|ミラの攻撃が2倍強くなる。"),
            new(Utility, "Deafening|耳鳴り", """
                Her attack breaks charges and hushes|ミラが攻撃すると、力ためを止め、
                all but bosses for three turns.|ボス以外は3ターン黙らせる。
                """)),
        Weather(SkillIds.MiraIce, "Cold Front|寒冷前線", 10, 24, Effects.Ice, "They do 10% less damage for two turns.|2ターン、相手の与ダメージ-10%",
            new(Damage, "Black Ice|路面凍結", "Potency +12.|威力+12", Potency: 12),
            new(Defensive, "Deep Frost|底冷え", "20% less damage instead of 10%.|-10%が-20%になる。"),
            new(Defensive, "Numb Fingers|かじかむ指", "Her attack lowers its damage by 15%.|ミラの攻撃で相手の与ダメージ-15%"),
            new(Damage, "Hail|ひょう", "Her attack bursts the ice over all foes.|ミラの攻撃で氷が敵全員に飛ぶ。")),
        new(SkillIds.MiraChannel, "Build Pressure|気圧をためる", 11, Self, 50, 0, """
            Turns up to 50 MP into the ultimate|MPを50まで奥義ゲージに変える。
            bar: 1% for every 5 MP.|MP5につき1%
            """)
        {
            Type = DamageType.Magic,
            Helps = true,
            Shows = Effects.Pressure,
            Upgrade = new("2% instead of 1%.|1%が2%になる。"),
            Augmentations =
            [
                new(Utility, "Low Pressure|低気圧", "Half of the MP comes back.|使ったMPの半分が戻る。"),
                new(Utility, "High Pressure|高気圧", "1% more for every 5 MP.|MP5につきさらに1%"),
                new(Damage, "Gust|突風", "PWR +2% for every 5 MP, for two turns.|MP5につき力+2%、2ターン"),
                new(Defensive, "Cloud Cover|雲の盾", """
                    For two turns, defense rises by 2%|2ターン、
                    for every 5 MP.|MP5につき守り+2%
                    """),
            ],
        },
        new(SkillIds.MiraUlt, "The Whole Sky|空をまるごと", 11, AllEnemies, 0, 110, "Everything she ever forecast, at once.|予報したすべてが、一度に来る。")
        {
            Type = DamageType.Magic,
            UltCost = 100,
            Shows = Effects.WholeSky,
            Augmentations =
            [
                new(Damage, "Scattered Storms|ところにより雷雨", """
                    Five storms of 30, each on any foe:|威力30の嵐が五つ、敵の誰かを襲う。
                    best when there is only one.|敵が一体のときに、いちばん強い。
                    """, Potency: 40),
                new(Utility, "Mixed Weather|荒れ模様", """
                    Burns, chills, shocks, slows and|敵全員を焼き、冷やし、感電させ、
                    dazes every foe.|遅くし、目を回させる。
                    """),
                new(Damage, "Umbrella Dance|傘の舞", """
                    Eight strikes on one foe,|敵一体に八連撃。
                    152 in all.|計152
                    """, Potency: 42, Scope: SingleEnemy) { StepsOutWith = Effects.BATTLE_MAGE_STEPS_OUT },
                new(Utility, "Changeable|変わりやすい空", """
                    Burns, chills, shocks and dazes|敵全員を焼き、冷やし、
                    every foe.|感電させ、目を回させる。
                    """),
            ],
        },
    ];

    /// <summary>
    /// Builds a spell that costs 16 MP and may strike one foe or all. The given text becomes the
    /// second line, after the shared sentence; the line break keeps each language pair on a line of
    /// its own. The upgrade adds 10 for all four, so Heat Wave goes from 26 to 36. Pass four
    /// augmentations, two for each specialisation, because they are assigned by position alone.
    /// </summary>
    private static HeroSkill Weather(SkillIds id, string name, int level, int potency, Effect effect, string says, params Augmentation[] augmentations) =>
        new(id, name, level, OneOrAllEnemies, 16, potency, $"Strikes one foe, or all a little.|敵一体を強く、または全員を弱く打つ。\n{says}")
        {
            Type = DamageType.Magic,
            Shows = effect,
            Upgrade = new("Potency +10.|威力+10", Potency: 10),
            Augmentations = augmentations,
        };
}
