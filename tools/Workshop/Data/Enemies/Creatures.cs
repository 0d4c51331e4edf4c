/*
 * Lists the ordinary enemies of each region, one row of figures each, with the skills they use and
 * the stuffs they leave. Bestiary.ToRecords reads these rows first and those of Bosses after them,
 * counting cells on the sheet of turn icons as it goes, and has ToRecord make an EnemyInfo of
 * each. DataRoom writes the records and hands them to Troops. The headings by region are for the
 * reader only; no code sees them. The order of the rows does count, since it decides which face
 * belongs to whom, here and for the bosses that follow.
 */
using static Quillmere.AIType;
using static Quillmere.EnemyIds;
using static Quillmere.SkillIds;
using static Quillmere.Workshop.Data.Pace;
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>What lives in the wild, region by region. Nothing has slept properly for a hundred years, and it shows.</summary>
internal static class Creatures
{
    /// <summary>
    /// The fifth figure works backwards: the more blows a member withstands, the weaker the enemy.
    /// The Kobold Digger at 44 barely scratches, while the Gully Phantom at 2.7 fells a member in
    /// three. Levels need not rise from row to row, but a row's position sets its face: Paper Moth
    /// takes cell 0, Crystal Crab 55, and Banshee 57, because 56 (row 2, column 16) is kept for
    /// Maranda's second face. A row put in the middle shifts all later faces, so the sheet must be
    /// drawn again; one added at the end still shifts the bosses. Random keeps its prefix because
    /// System.Random has the same name.
    /// </summary>
    public static readonly Enemy[] All =
    [
        // Number, name, level, skills it withstands, blows a member withstands, speed, mind
        // Ambren, the Orchards, the Post Road
        new(PAPER_MOTH, "Paper Moth|紙の蛾", 1, 2, 12, Quick, AIType.Random) { Flies = true },
        new(INK_MOUSE, "Ink Mouse|インクねずみ", 2, 2, 11, Darting, AIType.Random) { Leaves = [(Chalk, 20)], Blow = Effects.Bite },
        new(CROSS_GOOSE, "Cross Goose|怒りガチョウ", 2, 2.5, 9, Steady, AIType.Random) { Leaves = [(GooseDown, 60)], Blow = Effects.Bite },
        new(TIPSY_WASP, "Tipsy Wasp|ほろ酔いバチ", 3, 2.3, 10.5, Quick, AIType.Random)
        {
            Flies = true, Can = [EnemyPoisonDebuff], Leaves = [(Springwort, 20)], Blow = Effects.Sting,
        },
        new(MUD_CRAB, "Mud Crab|どろガニ", 4, 2.8, 6.6, Slow, AIType.Random) { Leaves = [(RiverClay, 35)], Blow = Effects.Claws },
        new(REED_NEWT, "Reed Newt|葦イモリ", 4, 1.9, 4.7, Steady, AIType.Disabler) { Can = [EnemyPoisonSpit], Leaves = [(QuillReed, 35)] },
        new(HEDGE_BOAR, "Hedge Boar|生けがきイノシシ", 5, 4.8, 7, Slow, AIType.Random) { Can = [EnemyAoeEarth], Leaves = [(Applewood, 30)] },
        new(BUTTON_MAGPIE, "Button Magpie|ボタンカササギ", 6, 2, 5.6, Quick, Assassin) { Flies = true, Leaves = [(Copper, 40)], Blow = Effects.Claws },

        // The Springs and their caves
        new(CURTAIN_THIEF, "Curtain Thief|カーテンどろぼう", 6, 3.6, 17, Quick, AIType.Random)
        {
            Can = [WaterCaveGangBreakKnee, WaterCaveGangPowerShot], Leaves = [(GooseDown, 25)],
        },
        new(CURTAIN_CHIEF, "Curtain Chief|どろぼうの頭", 7, 2.7, 4.9, Slow, AIType.Random)
        {
            Can = [EnemyAllyAttackUp, WaterCaveGangWideSlash, WaterCaveGangPummel],
            Leaves = [(BottleGlass, 50), (BearWool, 25)],
        },
        new(LEDGE_LIZARD, "Ledge Lizard|岩棚トカゲ", 6, 4.5, 9.5, Steady, AIType.Random)
        {
            Can = [WaterCavesLizardSplash], Leaves = [(RiverClay, 35)], Blow = Effects.Bite,
        },
        new(POUNCE_SPIDER, "Pounce Spider|とびグモ", 7, 1.4, 7.3, Quick, Assassin)
        {
            Can = [WaterCavesSpiderPounce, EnemyPoisonSpit, WaterCavesSpiderBuff],
            Leaves = [(Springwort, 35)],
            Blow = Effects.Bite,
        },

        // The Quarry and below
        new(KOBOLD_DIGGER, "Kobold Digger|コボルドの穴掘り", 6, 4.5, 44, Slow, AIType.Random)
        {
            Can = [DeepKoboldBleed], Leaves = [(Copper, 35), (Iron, 12)],
        },
        new(KOBOLD_NURSE, "Kobold Nurse|コボルドの看護師", 6, 1.7, 5.8, Steady, Support) { Can = [DeepKoboldHeal, DeepKoboldMaim], Leaves = [(Springwort, 40)] },
        new(DEEP_SLEEPWALKER, "Deep Sleepwalker|地底の夢遊者", 8, 1.8, 4.8, Creeping, AIType.Random)
        {
            Can = [DeepMutantDrain, DeepMutantAoeDrain], Leaves = [(Chalk, 30), (NightMoss, 15)],
        },

        // Castle Ardel
        new(BAILIFFS_PIKE, "Bailiff's Pike|執行官の槍持ち", 10, 2, 8, Quick, Assassin) { Can = [CastleArdelSkewer], Leaves = [(Iron, 30)], Blow = Effects.Stab },
        new(BAILIFFS_BLADE, "Bailiff's Blade|執行官の剣持ち", 11, 3.8, 20, Steady, AIType.Random)
        {
            Can = [EnemyAllyAttackUp, CastleArdelWideSlash], Leaves = [(Iron, 30)],
        },
        new(GREEN_SLIME, "Green Slime|緑スライム", 8, 4.2, 7, Creeping, AIType.Random) { Leaves = [(NightMoss, 60)] },

        // The Blood Forest and House Hallow
        new(VAMPIRE_SPIDER, "Vampire Spider|吸血グモ", 13, 3.6, 8.5, Steady, AIType.Random) { Leaves = [(Redleaf, 35), (NightMoss, 20)] },
        new(SILVER_SERPENT, "Silver Serpent|銀ヘビ", 13, 1.3, 14, Steady, Disabler) { Can = [SilverSerpentBite], Leaves = [(Silver, 35)], Blow = Effects.Bite },
        new(STARING_EYE, "Staring Eye|にらむ目", 14, 3, 3.8, Still, Disabler)
        {
            Flies = true, Can = [EnemyPiercingGaze, EnemyShadowStrike], Leaves = [(CavePearl, 25)],
        },
        new(FOOTMAN, "Footman|従僕", 15, 5, 12.5, Steady, AIType.Random) { Can = [EnemySlash, EnemyVampireBite], Leaves = [(OldBrass, 30)] },
        new(CANDLE_WISP, "Candle Wisp|ろうそく火の玉", 14, 1.4, 10, Quick, AIType.Random) { Flies = true, Can = [EnemyFire, EnemyAoeFire], Leaves = [(Redleaf, 30)] },

        // Dian's Gully
        new(GULLY_HAWK, "Gully Hawk|谷のタカ", 19, 4, 20, Darting, Assassin)
        {
            Flies = true, Can = [DiansGullyHawkIce], Leaves = [(GullyQuartz, 30)], Blow = Effects.Claws,
        },
        new(OLD_GULLY_HAWK, "Old Gully Hawk|谷の老タカ", 20, 4.2, 5.6, Steady, Assassin)
        {
            Flies = true, Can = [DiansGullyHawkIce, EnemyAoeIce], Leaves = [(GullyQuartz, 40)], Blow = Effects.Claws,
        },
        new(BEAR_CUB, "Bear Cub|子グマ", 19, 3, 4.5, Creeping, Assassin)
        {
            Can = [DiansGullyCubSlash, DiansGullyCubRoar],
            Leaves = [(BearWool, 40)],
            Blow = Effects.Claws,
        },
        new(ITS_MOTHER, "Its Mother|その母親", 20, 6.6, 3.2, Steady, AIType.Random)
        {
            Can = [DiansGullyBearSlash, DiansGullyBearRoar],
            Leaves = [(BearWool, 90)],
            Blow = Effects.Claws,
        },
        new(GULLY_PHANTOM, "Gully Phantom|谷の影", 20, 5, 2.7, Slow, Disabler)
        {
            Flies = true,
            Can = [DiansGullyPhantomHaunt, DiansGullyPhantomDot],
            Leaves = [(CavePearl, 30)],
        },

        // Norwick
        new(NIRO_SKUNK, "Niro Skunk|ニロのスカンク", 17, 5, 5, Slow, Disabler) { Can = [NiroSkunkSpray, NiroSkunkDefenseUp], Leaves = [(SeaSalt, 30)] },
        new(SPITTING_LILY, "Spitting Lily|つばはきユリ", 18, 3.4, 9, Still, Disabler) { Can = [NiroPlantPoisonSpray, EnemyPoisonSpit], Leaves = [(LilyFibre, 45)] },
        new(PLAINS_WOLF, "Plains Wolf|平原オオカミ", 18, 2.1, 7.4, Quick, Assassin)
        {
            Can = [WaterCavesSpiderPounce],
            Leaves = [(BearWool, 20), (SeaSalt, 20)],
            Blow = Effects.Bite,
        },

        // Pelluna
        new(INK_EEL, "Ink Eel|インクウナギ", 21, 5.6, 14, Steady, AIType.Random) { Can = [EnemyLightning], Leaves = [(EelOil, 50)], Blow = Effects.Bite },
        new(HARBOUR_WITCHLIGHT, "Harbour Witchlight|港の鬼火", 21, 2.3, 5.2, Quick, AIType.Random)
        {
            Flies = true, Can = [EnemyFire, EnemyAoeFire], Leaves = [(Coral, 30)],
        },

        // Ostrey
        new(OSTREY_GHOST, "Ostrey Ghost|オストレイの幽霊", 23, 4, 2.6, Slow, Disabler)
        {
            Flies = true, Can = [OstreyGhostHaunt, OstreyGhostDot], Leaves = [(Frostwort, 35)],
        },
        new(OSTREY_CHOIR, "Ostrey Choir|オストレイの聖歌隊", 24, 3.2, 4.8, Creeping, Disabler)
        {
            Flies = true, Can = [VelharthBansheeAoeDot], Leaves = [(Frostwort, 35)],
        },
        new(UNKEPT_PROMISE, "Unkept Promise|破れた約束", 24, 5, 16, Slow, AIType.Random) { Flies = true, Leaves = [(BlueIce, 60)] },
        new(BLUE_SLIME, "Blue Slime|青スライム", 23, 5.1, 7.5, Creeping, AIType.Random) { Leaves = [(BlueIce, 35)] },

        // Umbrath
        new(ROLLING_BADGER, "Rolling Badger|ころがりアナグマ", 25, 6.4, 10, Steady, AIType.Random)
        {
            Can = [UmbrathRollAttack], Leaves = [(StarIron, 12), (SeaSalt, 30)],
        },
        new(ACID_LLAMA, "Acid Llama|すっぱいラマ", 26, 3, 2.6, Steady, Disabler) { Can = [UmbrathAcidSpit], Leaves = [(CloudWool, 35)] },
        new(CRYING_HERON, "Crying Heron|泣きサギ", 26, 4.5, 20, Quick, Disabler)
        {
            Flies = true, Can = [UmbrathBirdCry], Leaves = [(Vellum, 15)], Blow = Effects.Stab,
        },
        new(MOUNTAIN_GOAT, "Mountain Goat|山ヤギ", 27, 3.2, 5, Steady, AIType.Random)
        {
            Can = [UmbrathGoatStampede], Leaves = [(CloudWool, 30)], Blow = Effects.Bash,
        },
        new(OLD_HEDGE_BOAR, "Old Hedge Boar|老生けがきイノシシ", 26, 6, 3.6, Steady, AIType.Random)
        {
            Can = [EnemyAoeEarth, EnemySlash], Leaves = [(Applewood, 90)],
        },

        // The Holy Land and the Cave of Life
        new(SUN_SPRITE, "Sun Sprite|日の精", 27, 3.6, 3.4, Steady, AIType.Random)
        {
            Flies = true, Can = [HolyLandSunSpiteAoeCleanse, HolyLandSunSpriteTankBusterChannel], Leaves = [(SunPetal, 35)],
        },
        new(WATER_SPRITE, "Water Sprite|水の精", 27, 4, 4, Quick, AIType.Random) { Flies = true, Can = [HolyLandWaterSpriteAoe], Leaves = [(MereGlass, 20)] },
        new(EARTH_SPRITE, "Earth Sprite|土の精", 28, 8, 4, Slow, Disabler)
        {
            Can = [HolyLandEarthSpriteAoeDodgeDown, HolyLandEarthSpriteAoeSlow, HolyLandEarthSpriteDefenseBuff], Leaves = [(StarIron, 20)],
        },
        new(TIRED_SPIRIT, "Tired Spirit|疲れた霊", 27, 5.1, 4.5, Slow, Support)
        {
            Flies = true,
            Can = [HolyLandSpiritSacrifice, HolyLandSpiritCurse],
            Leaves = [(CloudWool, 35)],
        },
        new(FIRE_SPRITE, "Fire Sprite|火の精", 28, 2.6, 2.9, Quick, AIType.Random)
        {
            Flies = true,
            Can = [LifeCaveFireSpriteAoeFireDot, LifeCaveFireSpriteEnfire],
            Leaves = [(RedWax, 35)],
        },
        new(FLAME_LIZARD, "Flame Lizard|炎トカゲ", 28, 5.4, 3.3, Slow, AIType.Random)
        {
            Can = [LifeCaveFlameLizardFireAoe], Leaves = [(DrakeScale, 20)], Blow = Effects.Bite,
        },
        new(WAX_GOBLIN, "Wax Goblin|ろうゴブリン", 29, 3.4, 11, Steady, AIType.Random)
        {
            Can = [LifeCaveGoblinAoeBuff, LifeCaveGoblinSkewer, LifeCaveGoblinCleave], Leaves = [(RedWax, 45)],
        },
        new(RED_SLIME, "Red Slime|赤スライム", 28, 4.8, 11, Creeping, AIType.Random) { Leaves = [(RedWax, 30)] },
        new(KOBOLD_ON_HOLIDAY, "Kobold on Holiday|休暇中のコボルド", 28, 5.9, 7.5, Steady, AIType.Random)
        {
            Can = [DeepKoboldSweep, DeepKoboldHeal], Leaves = [(SunPetal, 30)],
        },

        // The North Starway
        new(RED_BEAR, "Red Bear|赤グマ", 30, 5.4, 4.2, Steady, Assassin)
        {
            GrowsFrom = 29, Can = [NorthStarwayRedBearPound], Leaves = [(BearWool, 60)], Blow = Effects.Claws,
        },
        new(GREEN_BEAR, "Green Bear|緑グマ", 30, 3.7, 5, Slow, Support)
        {
            GrowsFrom = 29, Can = [NorthStarwayGreenBearAoeHeal, NorthStarwayGreenBearSuperHealChannel], Leaves = [(BearWool, 60)], Blow = Effects.Claws,
        },
        new(PALE_BEAR, "Pale Bear|白っぽいクマ", 31, 3.2, 3.4, Creeping, AIType.Random)
        {
            GrowsFrom = 29, Can = [NorthStarwayLightGreenBearAoe], Leaves = [(StarIron, 25)], Blow = Effects.Claws,
        },
        new(PATCHWORK_BEAR, "Patchwork Bear|つぎはぎグマ", 31, 4.9, 2.4, Slow, Disabler)
        {
            GrowsFrom = 29, Can = [NorthStarwayMultiBearAoeDot, NorthStarwayRedBearPound], Leaves = [(CloudWool, 40)], Blow = Effects.Claws,
        },
        new(CRYSTAL_CRAB, "Crystal Crab|水晶ガニ", 31, 5.6, 8, Slow, AIType.Random)
        {
            Can = [NorthStarwayCrystalCrabDefenseUp, NorthStarwayCrystalCrabAoe], Leaves = [(MereGlass, 40)], Blow = Effects.Claws,
        },

        // Velharth
        new(BANSHEE, "Banshee|嘆きの司書", 31, 3, 8, Creeping, Disabler)
        {
            Flies = true, Can = [VelharthBansheeAoeDot, VelharthBansheeShadowStrike, VelharthBansheeLifeDrain], Leaves = [(Vellum, 40)],
        },
        new(STACK_ALLIGATOR, "Stack Alligator|書庫ワニ", 31, 5.8, 3.3, Slow, Assassin)
        {
            Can = [VelharthAlligatorDevour, VelharthAlligatorWail],
            Leaves = [(DrakeScale, 30)],
            Blow = Effects.Bite,
        },
        new(PAPER_WARTHOG, "Paper Warthog|紙イボイノシシ", 32, 5, 13, Steady, AIType.Random) { Can = [VelharthWarthogAoe], Leaves = [(Vellum, 35)] },
        new(LOOSE_HORROR, "Loose Horror|はぐれた恐れ", 32, 3.3, 4.2, Quick, AIType.Random)
        {
            Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate],
            Leaves = [(BlackPearl, 25)],
        },

        // The bed of the mere
        new(GREAT_REED_NEWT, "Great Reed Newt|大葦イモリ", 33, 3.2, 7.2, Steady, Disabler) { Can = [EnemyPoisonSpit, EnemyAoeIce], Leaves = [(MereGlass, 25)] },
        new(GREAT_MUD_CRAB, "Great Mud Crab|大どろガニ", 33, 7, 15, Slow, AIType.Random)
        {
            Can = [EnemyAoeEarth], Leaves = [(BlackPearl, 25)], Blow = Effects.Claws,
        },
        new(DROWNED_WORD, "Drowned Word|おぼれた言葉", 34, 5, 3.6, Slow, Disabler)
        {
            Flies = true,
            Can = [VelharthBansheeAoeDot, EnemyShadowStrike],
            Leaves = [(BlackPearl, 30)],
        },
    ];
}
