/*
 * Lists the named enemies and their helpers, one row of figures each, in the order in which the
 * story's chapters are headed. Bestiary.ToRecords appends these rows to Creatures.All, gives each
 * a cell on the sheet of turn icons and has ToRecord make an EnemyInfo of it; DataRoom then writes
 * those records and builds the troops from them. The rows are made once and read again on each
 * such pass, so a cell depends on how many rows stand before it. Ids tie a row to the rest:
 * BossPlaces looks up fixed places and bars by them, and Bestiary knows Maranda and Octavia's arms
 * by their numbers.
 */
using static Quillmere.AIType;
using static Quillmere.EnemyIds;
using static Quillmere.SkillIds;
using static Quillmere.Workshop.Data.Pace;

namespace Quillmere.Workshop.Data;

/// <summary>Those with a name and a reason, and whoever they send for. Most of them fight by a script of their own.</summary>
internal static class Bosses
{
    /// <summary>
    /// Columns run as in Creatures.All: the first double is how many skills the enemy withstands,
    /// the second how many blows a member withstands, so raising the second makes a boss gentler.
    /// Nash on the pier, with 200 and 1.5, outlasts 200 skills and fells a member in two blows. A
    /// new row moves the faces of all rows after it. The 63 creatures end at cell 63, so Nash in
    /// Ambren has 64 and the Arm for Warriors 98 and 99. One more row before that arm would bring
    /// it to 99, a last column, and Bestiary would move it on to 100 to keep both faces side by
    /// side.
    /// </summary>
    public static readonly Enemy[] All =
    [
        // Four o'clock
        new(NASH_IN_AMBREN, "Nash|ナッシュ", 2, 60, 1, Slow, Boss) { GrowsFrom = 1, Can = [LifeCaveGoblinSkewer] },
        new(BUTTONS, "Buttons|ボタンズ", 3, 8, 9, Steady, Boss) { Yawns = true, Blow = Effects.Bite },
        new(FRAGILE, "Fragile|こわれもの", 6, 12, 8, Slow, Boss) { Yawns = true },
        Called(FLOATING_POTION, "Floating Potion|浮かぶ薬", 6, 2, 11),

        // The red seam, back pay
        new(WYVERN, "Wyvern|ワイバーン", 8, 11, 12, Steady, Boss) { Yawns = true, Flies = true, Blow = Effects.Claws },
        new(TILLY_HARE, "Tilly Hare|ティリー・ヘア", 10, 24, 5, Darting, Boss) { Yawns = true },
        new(ARGER, "Arger|アーガー", 12, 18, 5, Slow, Boss) { Yawns = true },
        Called(HEAD_CLERK, "Head Clerk|主任書記", 12, 3.5, 7.5) with { Can = [EnemyAoeAllyAttackUp] },
        Called(IOU, "IOU|借用書", 11, 1.5, 10),
        Called(UNPAID_BILL, "Unpaid Bill|未払いの請求書", 11, 1.5, 10),
        Called(SECOND_REMINDER, "Second Reminder|二度目の催促", 11, 1.5, 9),
        Called(FINAL_DEMAND, "Final Demand|最後の督促", 12, 2, 8),

        // Dinner at eight
        new(CRISP, "Crisp|クリスプ", 15, 28, 8.5, Creeping, Boss) { Yawns = true },
        new(ZIAM, "Ziam|ジアム", 25, 57, 4.7, Steady, Boss) { Yawns = true },
        new(COLD_HEN, "Cold Hen|さむがりメンドリ", 19, 22, 3.5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(SICK_HEN, "Sick Hen|かぜひきメンドリ", 19, 27, 5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(CROSS_HEN, "Cross Hen|ぷんぷんメンドリ", 20, 24, 4.5, Steady, Boss) { Worth = 0.4, Yawns = true, Blow = Effects.Stab },
        new(BASILISK, "Basilisk|バジリスク", 20, 23, 6.4, Slow, Boss) { Yawns = true },

        // The sea left
        new(CADMIA_WASP, "Cadmia Wasp|カドミアのハチ", 17, 5.5, 8.2, Creeping, AIType.Random) { Worth = 0.34, Flies = true, Leaves = [(Stuff.WaspPaper, 27)], Blow = Effects.Sting },
        new(CAPTAIN_BRAND, "Captain Brand|ブランド船長", 19, 20, 14.5, Steady, Boss) { Yawns = true },
        new(RUM_MATE, "Rum Mate|ラム酒係", 18, 5, 19, Slow, Support),
        new(BOMB_MATE, "Bomb Mate|爆弾係", 18, 5, 19, Steady, AIType.Random),

        // The review
        new(CHEF_CLEAVE, "Chef Cleave|切る係", 21, 7.5, 10, Slow, AIType.Random) { Worth = 3 },
        new(CHEF_SKEWER, "Chef Skewer|刺す係", 21, 7.5, 11, Creeping, AIType.Random) { Worth = 3 },
        new(CHEF_BASH, "Chef Bash|叩く係", 21, 7.5, 10, Slow, AIType.Random) { Worth = 3 },
        new(CHEF_WHIP, "Chef Whip|泡立て係", 21, 6.5, 13, Quick, AIType.Random) { Worth = 3 },
        new(RIRI, "Riri|リリ", 22, 6.9, 19, Steady, Boss) { Worth = 0.2 },
        new(MIRI, "Miri|ミリ", 22, 6.9, 19, Steady, Boss) { Worth = 0.2 },
        new(MISU, "Misu|ミス", 22, 6.9, 19, Steady, Boss) { Worth = 0.2 },
        new(SUMI, "Sumi|スミ", 22, 6.9, 19, Steady, Boss) { Worth = 0.2 },
        new(RIMI, "Rimi|リミ", 22, 6.9, 19, Steady, Boss) { Worth = 0.2 },
        new(AUNT_RIRIMISU, "Aunt Ririmisu|リリミスおばさん", 22, 9, 19, Slow, Boss) { Worth = 0.2 },
        Called(RUNAWAY_DUMPLING, "Runaway Dumpling|逃げる団子", 21, 1, 24),
        new(OCTAVIA, "Octavia|オクタヴィア", 22, 15, 6, Steady, Boss) { Yawns = true },
        Called(ARM_FOR_WARRIORS, "Arm for Warriors|戦士係の腕", 22, 2.4, 7.2),
        Called(ARM_FOR_BARDS, "Arm for Bards|吟遊詩人係の腕", 22, 2.4, 7.2),
        Called(ARM_FOR_ARCHERS, "Arm for Archers|射手係の腕", 22, 2.4, 7.2),
        Called(ARM_FOR_MAGES, "Arm for Mages|魔術師係の腕", 22, 2.4, 7.2),
        new(NASH_ON_THE_PIER, "Nash|ナッシュ", 23, 200, 1.5, Steady, Boss) { Picture = "Nash on the Pier", GrowsFrom = 20 },

        // Snow before dark
        new(RETURN_TO_SENDER, "Return to Sender|差出人へ返送", 24, 10, 5.5, Creeping, AIType.Random) { Worth = 3, Can = [EnemyShadowStrike, EnemyAoeIce] },
        new(NIGHT_WATCHMAN, "Night Watchman|夜回り", 25, 42, 2.9, Slow, Boss) { Yawns = true, Flies = true },
        new(NASH_HELD_UP, "Nash|ナッシュ", 26, 40, 3, Quick, Boss) { Picture = "Nash Held Up" },
        Called(LIFELINE, "Lifeline|命綱", 26, 10, 5),
        Called(SIPHON, "Siphon|吸い上げ", 26, 2.5, 6.5),

        // Chance of rain
        new(FIRST_SHOUT, "First Shout|最初の叫び", 27, 48, 4.4, Steady, Boss) { Yawns = true },
        new(INSPECTOR_OF_AIRMAIL, "Inspector of Airmail|航空便の検査官", 28, 42, 6.9, Quick, Boss) { Yawns = true, Flies = true },
        new(WAX_WURM, "Wax Wurm|ろうのワーム", 28, 41, 5.7, Slow, Boss) { Yawns = true },
        Called(CANDLE_END, "Candle End|ろうそくの残り", 27, 2.1, 4.4) with { Can = [EnemyFire] },
        new(MARANDA, "Maranda|マランダ", 29, 28.5, 6.3, Steady, Boss) { Yawns = true },
        Called(JAR_OF_SUMMER, "Jar of Summer|夏のびん", 28, 3.8, 5.4),
        Called(JAR_OF_THUNDER, "Jar of Thunder|雷のびん", 28, 3.8, 5.4),
        Called(JAR_OF_LANDSLIDES, "Jar of Landslides|土砂のびん", 28, 3.8, 5.4),
        Called(JAR_OF_WINTER, "Jar of Winter|冬のびん", 28, 3.8, 5.4),

        // The kitchen door
        new(ORIEL, "Oriel|オリエル", 30, 21, 2.3, Steady, Boss) { Yawns = true },
        new(CLOCKWORK_HUSBAND, "Clockwork Husband|ぜんまいの夫", 30, 17, 2.5, Creeping, Assassin) { Can = [EnemySlash, EnemyLightning] },
        new(LOST_PROPERTY, "Lost Property|忘れ物", 31, 14.5, 10, Steady, Boss) { Yawns = true },
        Called(LOST_POTION, "Lost Potion|忘れられた薬", 31, 1.2, 12),
        Called(LOST_SHIELD, "Lost Shield|忘れられた盾", 31, 1.2, 12),
        Called(LOST_SWORD, "Lost Sword|忘れられた剣", 31, 1.2, 12),
        Called(LOST_STAFF, "Lost Staff|忘れられた杖", 31, 1.2, 12),
        new(THE_FILE, "The File|ファイル", 31, 34, 2.9, Slow, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(THE_STAMP, "The Stamp|スタンプ", 31, 31, 3, Quick, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(THE_SEAL, "The Seal|印章", 31, 30, 3.1, Steady, Boss) { Worth = 0.4, Yawns = true, Flies = true, Blow = Effects.Claws },
        new(NASH_AT_THE_DOOR, "Nash|ナッシュ", 32, 52, 8, Slow, Boss) { Picture = "Nash at the Door", Yawns = true },

        // The reply
        new(LOUDEST_SILENCE, "Loudest Silence|いちばん騒がしい沈黙", 33, 40, 5.6, Steady, Boss) { Yawns = true },
        Called(SWALLOWED_WORD, "Swallowed Word|のみこんだ言葉", 32, 2.5, 9),
        Called(WORD_LET_OUT, "Word Let Out|もれた言葉", 32, 3.5, 7.5) with { Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate] },
        new(BARAMON, "Baramon|バーラモン", 35, 47, 7.9, Steady, Boss),

        // Whenever they like
        new(OLD_GRUMBLE, "Old Grumble|ぼやきグマ", 3, 12, 14, Steady, Boss) { GrowsFrom = 1, Yawns = true, Blow = Effects.Claws },
        new(UNINVITED_GUEST, "Uninvited Guest|招かれざる客", 3, 9, 6, Steady, AIType.Random) { GrowsFrom = 1, Can = [EnemySlash, EnemyPoisonDebuff] },
        new(OLD_GRUMBLE_AT_HOME, "Old Grumble|ぼやきグマ", 28, 36, 10, Steady, Boss) { GrowsFrom = 15, Yawns = true, Blow = Effects.Claws },
    ];

    /// <summary>
    /// Builds the row of a helper that is sent for in the middle of a fight: speed and mind are
    /// fixed at Steady and AIType.Random, and Called is set, so that a row gives only its id, name,
    /// level and two measures of strength. The result is a finished Enemy, which is why a row that
    /// needs more adds it using "with" and not an initializer. The copy keeps what was set here:
    /// the Head Clerk stays Steady, Random and Called at level 12 with 3.5 and 7.5, and gains only
    /// its Can. A helper with another speed or mind can change it in the same way.
    /// </summary>
    private static Enemy Called(int id, string name, int level, double hits, double blows) =>
        new(id, name, level, hits, blows, Steady, AIType.Random) { Called = true };
}
