using static Quillmere.AIType;
using static Quillmere.SkillIds;
using static Quillmere.Workshop.Data.Pace;

namespace Quillmere.Workshop.Data;

/// <summary>Those with a name and a reason, and whoever they send for. Most of them fight by a script of their own.</summary>
internal static class Bosses
{
    public static readonly Enemy[] All =
    [
        // Four o'clock
        new(47, "Nash|ナッシュ", 2, 60, 1, Slow, Boss) { GrowsFrom = 1, Can = [LifeCaveGoblinSkewer] },
        new(920, "Buttons|ボタンズ", 3, 8, 9, Steady, Boss) { Yawns = true, Blow = Effects.Bite },
        new(900, "Fragile|こわれもの", 6, 18, 6.5, Slow, Boss) { Yawns = true },
        Called(630, "Floating Potion|浮かぶ薬", 6, 3, 11),

        // The red seam, back pay
        new(194, "Wyvern|ワイバーン", 8, 11, 12, Steady, Boss) { Yawns = true, Flies = true, Blow = Effects.Claws },
        new(218, "Tilly Hare|ティリー・ヘア", 10, 24, 4.2, Darting, Boss) { Yawns = true },
        new(101, "Arger|アーガー", 12, 18, 5, Slow, Boss) { Yawns = true },
        Called(102, "Head Clerk|主任書記", 12, 3.5, 7.5) with { Can = [EnemyAoeAllyAttackUp] },
        Called(59, "IOU|借用書", 11, 1.5, 10),
        Called(103, "Unpaid Bill|未払いの請求書", 11, 1.5, 10),
        Called(104, "Second Reminder|二度目の催促", 11, 1.5, 9),
        Called(220, "Final Demand|最後の督促", 12, 2, 8),

        // Dinner at eight
        new(606, "Crisp|クリスプ", 15, 22, 6, Quick, Boss) { Yawns = true },
        new(195, "Ziam|ジアム", 25, 52, 4, Steady, Boss) { Yawns = true },
        new(294, "Cold Hen|さむがりメンドリ", 19, 22, 3.5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(295, "Sick Hen|かぜひきメンドリ", 19, 27, 6.5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(296, "Cross Hen|ぷんぷんメンドリ", 20, 24, 4.5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(236, "Basilisk|バジリスク", 20, 22, 5, Slow, Boss) { Yawns = true },

        // The sea left
        new(941, "Cadmia Wasp|カドミアのハチ", 17, 16, 3, Quick, AIType.Random) { Flies = true, Leaves = [(Stuff.WaspPaper, 80)], Blow = Effects.Sting },
        new(605, "Captain Brand|ブランド船長", 19, 20, 14.5, Steady, Boss) { Yawns = true },
        new(701, "Rum Mate|ラム酒係", 18, 5, 19, Slow, Support),
        new(702, "Bomb Mate|爆弾係", 18, 5, 19, Steady, AIType.Random),

        // The review
        new(284, "Chef Cleave|切る係", 21, 7.5, 10, Slow, AIType.Random) { Worth = 3 },
        new(285, "Chef Skewer|刺す係", 21, 7.5, 11, Steady, AIType.Random) { Worth = 3 },
        new(286, "Chef Bash|叩く係", 21, 7.5, 10, Slow, AIType.Random) { Worth = 3 },
        new(287, "Chef Whip|泡立て係", 21, 6.5, 13, Quick, AIType.Random) { Worth = 3 },
        new(255, "Riri|リリ", 22, 6.5, 19, Steady, Boss) { Worth = 0.2 },
        new(256, "Miri|ミリ", 22, 6.5, 19, Steady, Boss) { Worth = 0.2 },
        new(257, "Misu|ミス", 22, 6.5, 19, Steady, Boss) { Worth = 0.2 },
        new(258, "Sumi|スミ", 22, 6.5, 19, Steady, Boss) { Worth = 0.2 },
        new(259, "Rimi|リミ", 22, 6.5, 19, Steady, Boss) { Worth = 0.2 },
        new(905, "Aunt Ririmisu|リリミスおばさん", 22, 8.5, 19, Slow, Boss) { Worth = 0.2 },
        Called(921, "Runaway Dumpling|逃げる団子", 21, 1, 24),
        new(282, "Octavia|オクタヴィア", 22, 16, 5, Steady, Boss) { Yawns = true },
        Called(278, "Arm for Warriors|戦士係の腕", 22, 2.5, 6),
        Called(279, "Arm for Bards|吟遊詩人係の腕", 22, 2.5, 6),
        Called(280, "Arm for Archers|射手係の腕", 22, 2.5, 6),
        Called(281, "Arm for Mages|魔術師係の腕", 22, 2.5, 6),
        new(48, "Nash|ナッシュ", 23, 200, 1.5, Steady, Boss) { Picture = "Nash on the Pier", GrowsFrom = 20 },

        // Snow before dark
        new(1002, "Return to Sender|差出人へ返送", 24, 10, 5.5, Steady, AIType.Random) { Worth = 3, Can = [EnemyShadowStrike, EnemyAoeIce] },
        new(901, "Night Watchman|夜回り", 25, 42, 2.9, Slow, Boss) { Yawns = true, Flies = true },
        new(188, "Nash|ナッシュ", 26, 40, 3, Quick, Boss) { Picture = "Nash Held Up" },
        Called(233, "Lifeline|命綱", 26, 10, 5),
        Called(234, "Siphon|吸い上げ", 26, 2.5, 6.5),

        // Chance of rain
        new(317, "First Shout|最初の叫び", 27, 42, 3.7, Steady, Boss) { Yawns = true },
        new(283, "Inspector of Airmail|航空便の検査官", 28, 42, 6.6, Quick, Boss) { Yawns = true, Flies = true },
        new(405, "Wax Wurm|ろうのワーム", 28, 38, 4.5, Slow, Boss) { Yawns = true },
        Called(922, "Candle End|ろうそくの残り", 27, 2, 7) with { Can = [EnemyFire] },
        new(196, "Maranda|マランダ", 29, 26, 5, Steady, Boss) { Yawns = true },
        Called(275, "Jar of Summer|夏のびん", 28, 3.8, 7),
        Called(276, "Jar of Thunder|雷のびん", 28, 3.8, 7),
        Called(277, "Jar of Landslides|土砂のびん", 28, 3.8, 7),
        Called(703, "Jar of Winter|冬のびん", 28, 3.8, 7),

        // The kitchen door
        new(273, "Oriel|オリエル", 30, 21, 2.3, Steady, Boss) { Yawns = true },
        new(274, "Clockwork Husband|ぜんまいの夫", 30, 17, 2.5, Steady, Assassin) { Can = [EnemySlash, EnemyLightning] },
        new(267, "Lost Property|忘れ物", 31, 14, 8.5, Steady, Boss) { Yawns = true },
        Called(631, "Lost Potion|忘れられた薬", 31, 1.5, 12),
        Called(632, "Lost Shield|忘れられた盾", 31, 1.5, 12),
        Called(633, "Lost Sword|忘れられた剣", 31, 1.5, 12),
        Called(634, "Lost Staff|忘れられた杖", 31, 1.5, 12),
        new(291, "The File|ファイル", 31, 26, 3.3, Steady, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(292, "The Stamp|スタンプ", 31, 28, 3.7, Steady, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(293, "The Seal|印章", 31, 30, 4.2, Steady, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(600, "Nash|ナッシュ", 32, 48, 6.6, Slow, Boss) { Picture = "Nash at the Door", Yawns = true },

        // The reply
        new(297, "Loudest Silence|いちばん騒がしい沈黙", 33, 40, 5.6, Steady, Boss) { Yawns = true },
        Called(1001, "Swallowed Word|のみこんだ言葉", 32, 2.5, 9),
        Called(299, "Word Let Out|もれた言葉", 32, 3.5, 7.5) with { Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate] },
        new(302, "Baramon|バーラモン", 35, 44, 7, Steady, Boss),

        // Whenever they like. Their armour is that of the level named here, so they must not be met much below it.
        new(1004, "Old Grumble|ぼやきグマ", 9, 22, 11, Steady, Boss) { GrowsFrom = 3, Yawns = true, Blow = Effects.Claws },
        new(46, "Uninvited Guest|招かれざる客", 5, 9, 6, Steady, AIType.Random) { GrowsFrom = 2, Can = [EnemySlash, EnemyPoisonDebuff] },
        // The same two, as a lone carrier meets them.
        new(1005, "Old Grumble|ぼやきグマ", 3, 8, 14, Steady, Boss) { GrowsFrom = 1, Yawns = true, Blow = Effects.Claws },
        new(49, "Uninvited Guest|招かれざる客", 2, 5, 7, Steady, AIType.Random) { GrowsFrom = 1, Can = [EnemySlash, EnemyPoisonDebuff] },
    ];

    private static Enemy Called(int id, string name, int level, double hits, double blows) =>
        new(id, name, level, hits, blows, Steady, AIType.Random) { Called = true };
}
