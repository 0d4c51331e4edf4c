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
        new(47, "Nash|ナッシュ", 2, 60, 3, Quick, Boss, 48, 48),
        new(920, "Buttons|ボタンズ", 3, 8, 7, Steady, Boss, 56, 48) { Yawns = true, Blow = Effects.Bite },
        new(900, "Fragile|割れ物", 6, 12, 7, Slow, Boss, 44, 40) { Yawns = true },
        Called(630, "Floating Potion|浮かぶ薬", 6, 2, 12, 22, 26),

        // The red seam, back pay
        new(194, "Wyvern|ワイバーン", 8, 18, 6, Steady, Boss, 64, 56) { Yawns = true, Flies = true, Blow = Effects.Claws },
        new(218, "Tilly Hare|ティリー・ヘア", 10, 20, 6, Darting, Boss, 42, 50) { Yawns = true },
        new(101, "Arger|アーガー", 12, 30, 6, Slow, Boss, 32, 48) { Yawns = true },
        Called(102, "Head Clerk|書記長", 12, 5, 9, 42, 44) with { Can = [EnemyAoeAllyAttackUp] },
        Called(59, "IOU|借用書", 11, 2, 12, 22, 26),
        Called(103, "Unpaid Bill|未払いの請求書", 11, 2, 12, 22, 26),
        Called(104, "Second Reminder|二度目の催促", 11, 2, 11, 22, 26),
        Called(220, "Final Demand|最後の督促", 12, 3, 10, 24, 28),

        // Dinner at eight
        new(606, "Crisp|クリスプ", 15, 30, 6, Quick, Boss, 48, 48) { Yawns = true },
        new(195, "Ziam|ジアム", 25, 40, 6, Steady, Boss, 46, 50) { Yawns = true },
        new(294, "Cold Hen|さむがりメンドリ", 19, 14, 6, Steady, Boss, 44, 46) { Yawns = true, Blow = Effects.Stab },
        new(295, "Sick Hen|病気のメンドリ", 19, 14, 6, Steady, Boss, 44, 46) { Yawns = true, Blow = Effects.Stab, Resembles = ("Cold Hen", 240) },
        new(296, "Cross Hen|怒りメンドリ", 20, 16, 6, Steady, Boss, 44, 46) { Yawns = true, Blow = Effects.Stab, Resembles = ("Cold Hen", 130) },
        new(236, "Basilisk|バジリスク", 20, 40, 6, Slow, Boss, 72, 52) { Yawns = true },

        // The sea left
        new(941, "Cadmia Wasp|カドミアのハチ", 17, 4, 7, Quick, AIType.Random, 36, 34) { Flies = true, Leaves = [(Stuff.WaspPaper, 80)], Blow = Effects.Sting },
        new(605, "Captain Brand|ブランド船長", 19, 32, 6, Steady, Boss, 34, 48) { Yawns = true },
        new(701, "Rum Mate|ラム酒係", 18, 8, 8, Slow, Support, 32, 40),
        new(702, "Bomb Mate|爆弾係", 18, 8, 8, Steady, AIType.Random, 32, 40),

        // The review
        new(284, "Chef Cleave|両断シェフ", 21, 9, 7, Slow, AIType.Random, 48, 50),
        new(285, "Chef Skewer|串刺しシェフ", 21, 9, 8, Steady, AIType.Random, 48, 50) { Resembles = ("Chef Cleave", 60) },
        new(286, "Chef Bash|体当たりシェフ", 21, 9, 7, Slow, AIType.Random, 48, 50) { Resembles = ("Chef Cleave", 140) },
        new(287, "Chef Whip|泡立てシェフ", 21, 8, 9, Quick, AIType.Random, 48, 50) { Resembles = ("Chef Cleave", 230) },
        new(255, "Riri|リリ", 22, 11, 8, Steady, Boss, 40, 44),
        new(256, "Miri|ミリ", 22, 11, 8, Steady, Boss, 40, 44) { Resembles = ("Riri", 50) },
        new(257, "Misu|ミス", 22, 11, 8, Steady, Boss, 40, 44) { Resembles = ("Riri", 110) },
        new(258, "Sumi|スミ", 22, 11, 8, Steady, Boss, 40, 44) { Resembles = ("Riri", 190) },
        new(259, "Rimi|リミ", 22, 11, 8, Steady, Boss, 40, 44) { Resembles = ("Riri", 270) },
        new(905, "Aunt Ririmisu|リリミスおばさん", 22, 14, 8, Slow, Boss, 46, 50),
        Called(921, "Runaway Dumpling|逃げるダンプリング", 21, 1.5, 12, 22, 20),
        new(282, "Octavia|オクタヴィア", 22, 40, 7, Steady, Boss, 96, 80) { Yawns = true },
        Called(278, "Arm for Warriors|戦士係の腕", 22, 6, 9, 64, 64),
        Called(279, "Arm for Bards|詩人係の腕", 22, 6, 9, 64, 64),
        Called(280, "Arm for Archers|射手係の腕", 22, 6, 9, 64, 96),
        Called(281, "Arm for Mages|魔法係の腕", 22, 6, 9, 64, 96),
        new(48, "Nash|ナッシュ", 23, 200, 2, Darting, Boss, 48, 48) { Resembles = ("Nash", 0) },

        // Snow before dark
        new(1002, "Return to Sender|差出人へ返送", 24, 9, 7, Steady, AIType.Random, 36, 38) { Can = [EnemyShadowStrike, EnemyAoeIce] },
        new(901, "Night Watchman|夜回り", 25, 42, 6, Slow, Boss, 40, 56) { Yawns = true, Flies = true },
        new(188, "Nash|ナッシュ", 26, 60, 6, Quick, Boss, 48, 48) { Resembles = ("Nash", 0) },
        Called(233, "Lifeline|命綱", 26, 14, 9, 48, 48),
        Called(234, "Siphon|吸い上げ", 26, 3, 12, 32, 48),

        // Chance of rain
        new(317, "First Shout|最初の叫び", 27, 45, 6, Steady, Boss, 80, 72) { Yawns = true },
        new(283, "Inspector of Airmail|航空便の検査官", 28, 45, 6, Quick, Boss, 64, 64) { Yawns = true, Flies = true },
        new(405, "Wax Wurm|ろうのワーム", 28, 45, 6, Slow, Boss, 96, 64) { Yawns = true },
        Called(922, "Candle End|ろうそくの残り", 27, 2, 10, 24, 30) with { Can = [EnemyFire] },
        new(196, "Maranda|マランダ", 29, 50, 7, Steady, Boss, 64, 48) { Yawns = true },
        Called(275, "Jar of Summer|夏のびん", 28, 7, 9, 32, 32),
        Called(276, "Jar of Thunder|雷のびん", 28, 7, 9, 32, 32),
        Called(277, "Jar of Landslides|土砂のびん", 28, 7, 9, 32, 32),
        Called(703, "Jar of Winter|冬のびん", 28, 7, 9, 32, 32),

        // The kitchen door
        new(273, "Oriel|オリエル", 30, 36, 8, Steady, Boss, 32, 48) { Yawns = true },
        new(274, "Clockwork Husband|ぜんまいの夫", 30, 30, 5, Steady, Assassin, 36, 48) { Can = [EnemySlash, EnemyLightning] },
        new(267, "Lost Property|忘れ物", 31, 48, 6, Steady, Boss, 64, 56) { Yawns = true },
        Called(631, "Lost Potion|忘れられた薬", 31, 3, 12, 22, 26) with { Resembles = ("Floating Potion", 90) },
        Called(632, "Lost Shield|忘れられた盾", 31, 3, 12, 26, 28),
        Called(633, "Lost Sword|忘れられた剣", 31, 3, 12, 22, 34),
        Called(634, "Lost Staff|忘れられた杖", 31, 3, 12, 22, 36),
        new(291, "The File|ファイル", 31, 26, 7, Steady, Boss, 72, 60) { Yawns = true, Flies = true, Blow = Effects.Claws },
        new(292, "The Stamp|スタンプ", 31, 26, 7, Steady, Boss, 72, 60) { Yawns = true, Flies = true, Blow = Effects.Claws, Resembles = ("The File", 110) },
        new(293, "The Seal|シール", 31, 26, 7, Steady, Boss, 72, 60) { Yawns = true, Flies = true, Blow = Effects.Claws, Resembles = ("The File", 240) },
        new(600, "Nash|ナッシュ", 32, 55, 7, Slow, Boss, 32, 32) { Resembles = ("Nash at the Door", 0) },

        // The reply
        new(297, "Loudest Silence|一番大きな沈黙", 33, 55, 6, Steady, Boss, 96, 88) { Yawns = true },
        Called(1001, "Swallowed Word|のみこんだ言葉", 32, 3, 9, 34, 38),
        Called(299, "Word Let Out|もれた言葉", 32, 4, 7, 42, 46) with { Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate] },
        new(302, "Baramon|バーラモン", 35, 90, 6, Steady, Boss, 96, 96),

        // Whenever they like
        new(1004, "Old Grumble|ぼやきグマ", 20, 30, 6, Steady, Boss, 56, 52) { GrowsFrom = 5, Yawns = true, Blow = Effects.Claws, Resembles = ("Its Mother", 20) },
        new(46, "Uninvited Guest|招かれざる客", 10, 6, 7, Steady, AIType.Random, 32, 44) { GrowsFrom = 2, Can = [EnemySlash, EnemyPoisonDebuff] },
    ];

    private static Enemy Called(int id, string name, int level, double hits, double blows, int width, int height) =>
        new(id, name, level, hits, blows, Steady, AIType.Random, width, height) { Called = true };
}
