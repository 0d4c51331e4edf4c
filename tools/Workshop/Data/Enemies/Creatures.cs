using static Quillmere.AIType;
using static Quillmere.SkillIds;
using static Quillmere.Workshop.Data.Pace;
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>What lives in the wild, region by region. Nothing has slept properly for a hundred years, and it shows.</summary>
internal static class Creatures
{
    public static readonly Enemy[] All =
    [
        // Number, name, level, skills it withstands, blows a member withstands, speed, mind
        // Ambren, the Orchards, the Post Road
        new(1, "Paper Moth|紙の蛾", 1, 2, 12, Quick, AIType.Random) { Flies = true },
        new(2, "Ink Mouse|インクねずみ", 2, 2, 11, Darting, AIType.Random) { Leaves = [(Chalk, 20)], Blow = Effects.Bite },
        new(3, "Cross Goose|怒りガチョウ", 2, 2.5, 9, Steady, AIType.Random) { Leaves = [(GooseDown, 60)], Blow = Effects.Bite },
        new(5, "Tipsy Wasp|ほろ酔いバチ", 3, 2.2, 12, Quick, AIType.Random)
        {
            Flies = true, Can = [EnemyPoisonDebuff], Leaves = [(Springwort, 20)], Blow = Effects.Sting,
        },
        new(9, "Mud Crab|どろガニ", 4, 2.2, 9, Slow, AIType.Random) { Leaves = [(RiverClay, 35)], Blow = Effects.Claws },
        new(10, "Reed Newt|葦イモリ", 4, 2.2, 12, Steady, AIType.Disabler) { Can = [EnemyPoisonSpit], Leaves = [(QuillReed, 35)] },
        new(141, "Hedge Boar|生けがきイノシシ", 5, 5, 6.5, Steady, AIType.Random) { Can = [EnemyAoeEarth], Leaves = [(Applewood, 30)] },
        new(230, "Button Magpie|ボタンカササギ", 6, 2, 8, Darting, Assassin) { Flies = true, Leaves = [(Copper, 40)], Blow = Effects.Claws },

        // The Springs and their caves
        new(4, "Curtain Thief|カーテンどろぼう", 6, 2.4, 6.8, Steady, AIType.Random) { Can = [WaterCaveGangBreakKnee, WaterCaveGangPowerShot], Leaves = [(GooseDown, 25)] },
        new(184, "Curtain Chief|どろぼうの頭", 7, 2.4, 5.7, Steady, Support)
        {
            Can = [WaterCaveGangEmpower, WaterCaveGangHeal, WaterCaveGangWideSlash, WaterCaveGangPummel],
            Leaves = [(BottleGlass, 50), (BearWool, 25)],
        },
        new(6, "Ledge Lizard|岩棚トカゲ", 6, 2.8, 7, Steady, AIType.Random) { Can = [WaterCavesLizardSplash], Leaves = [(RiverClay, 35)], Blow = Effects.Bite },
        new(7, "Pounce Spider|とびグモ", 7, 1.8, 16, Quick, Assassin)
        {
            Can = [WaterCavesSpiderPounce, WaterCavesSpiderBuff],
            Leaves = [(Springwort, 35)],
            Blow = Effects.Bite,
        },

        // The Quarry and below
        new(25, "Kobold Digger|コボルドの穴掘り", 6, 3.2, 9.8, Steady, AIType.Random) { Can = [DeepKoboldBleed, DeepKoboldSweep], Leaves = [(Copper, 35), (Iron, 12)] },
        new(8, "Kobold Nurse|コボルドの看護師", 6, 2.3, 10, Quick, Support) { Can = [DeepKoboldHeal, DeepKoboldMaim], Leaves = [(Springwort, 40)] },
        new(11, "Deep Sleepwalker|地底の夢遊者", 8, 2, 6, Slow, Disabler) { Can = [DeepMutantDrain, DeepMutantAoeDrain], Leaves = [(Chalk, 30), (NightMoss, 15)] },

        // Castle Ardel
        new(12, "Bailiff's Pike|執行官の槍持ち", 10, 3.2, 12, Steady, Assassin) { Can = [CastleArdelSkewer], Leaves = [(Iron, 30)], Blow = Effects.Stab },
        new(13, "Bailiff's Blade|執行官の剣持ち", 11, 2.5, 13, Steady, AIType.Random) { Can = [CastleArdelWideSlash, EnemyAllyAttackUp], Leaves = [(Iron, 30)] },
        new(407, "Green Slime|緑スライム", 8, 3.2, 11, Creeping, AIType.Random) { Leaves = [(NightMoss, 35)] },

        // The Blood Forest and House Hallow
        new(910, "Vampire Spider|吸血グモ", 13, 3.3, 7.8, Quick, AIType.Random) { Leaves = [(Redleaf, 35), (NightMoss, 20)] },
        new(14, "Silver Serpent|銀ヘビ", 13, 1.8, 15, Quick, Disabler) { Can = [SilverSerpentBite], Leaves = [(Silver, 35)], Blow = Effects.Bite },
        new(15, "Staring Eye|にらむ目", 14, 2.2, 4.5, Slow, Disabler) { Flies = true, Can = [EnemyPiercingGaze, EnemyShadowStrike], Leaves = [(CavePearl, 25)] },
        new(16, "Footman|従僕", 15, 3.3, 7, Steady, AIType.Random) { Can = [EnemySlash, EnemyVampireBite], Leaves = [(OldBrass, 30)] },
        new(17, "Candle Wisp|ろうそく火の玉", 14, 2.9, 13, Quick, AIType.Random) { Flies = true, Can = [EnemyFire, EnemyAoeFire], Leaves = [(Redleaf, 30)] },

        // Dian's Gully
        new(263, "Gully Hawk|谷のタカ", 19, 3.3, 8, Darting, Assassin)
        {
            Flies = true, Can = [DiansGullyHawkIce], Leaves = [(GullyQuartz, 30)], Blow = Effects.Claws,
        },
        new(265, "Old Gully Hawk|谷の老タカ", 20, 5, 9, Quick, Assassin)
        {
            Flies = true, Can = [DiansGullyHawkIce, EnemyAoeIce], Leaves = [(GullyQuartz, 40)], Blow = Effects.Claws,
        },
        new(18, "Bear Cub|子グマ", 19, 5, 3.5, Steady, AIType.Random)
        {
            Can = [DiansGullyCubSlash, DiansGullyCubRoar],
            Leaves = [(BearWool, 40)],
            Blow = Effects.Claws,
        },
        new(262, "Its Mother|その母親", 20, 6, 5, Steady, AIType.Random)
        {
            Can = [DiansGullyBearSlash, DiansGullyBearRoar],
            Leaves = [(BearWool, 90)],
            Blow = Effects.Claws,
        },
        new(19, "Gully Phantom|谷の影", 20, 4.3, 4.5, Slow, Disabler)
        {
            Flies = true,
            Can = [DiansGullyPhantomHaunt, DiansGullyPhantomDot],
            Leaves = [(CavePearl, 30)],
        },

        // Norwick
        new(20, "Niro Skunk|ニロのスカンク", 17, 4, 6, Steady, Disabler) { Can = [NiroSkunkSpray, NiroSkunkDefenseUp], Leaves = [(SeaSalt, 30)] },
        new(21, "Spitting Lily|つばはきユリ", 18, 4.4, 13, Still, Disabler) { Can = [NiroPlantPoisonSpray, EnemyPoisonSpit], Leaves = [(LilyFibre, 45)] },
        new(22, "Plains Wolf|平原オオカミ", 18, 4.4, 8.5, Steady, Assassin)
        {
            Can = [EnemyAllyAttackUp],
            Leaves = [(BearWool, 20), (SeaSalt, 20)],
            Blow = Effects.Bite,
        },

        // Pelluna
        new(23, "Ink Eel|インクウナギ", 21, 3.6, 6, Quick, AIType.Random) { Can = [EnemyLightning], Leaves = [(EelOil, 50)], Blow = Effects.Bite },
        new(24, "Harbour Witchlight|港の鬼火", 21, 3.5, 7, Quick, AIType.Random) { Flies = true, Can = [EnemyFire, EnemyAoeIce], Leaves = [(Coral, 30)] },

        // Ostrey
        new(260, "Ostrey Ghost|オストレイの幽霊", 23, 4.4, 4.4, Slow, Disabler) { Flies = true, Can = [OstreyGhostHaunt, OstreyGhostDot], Leaves = [(Frostwort, 35)] },
        new(269, "Ostrey Choir|オストレイの聖歌隊", 24, 5.2, 4, Slow, Support)
        {
            Flies = true, Can = [OstreyGhostDot, EnemyAoeAllyAttackUp], Leaves = [(Frostwort, 35)],
        },
        new(266, "Unkept Promise|破れた約束", 24, 5.3, 16, Slow, AIType.Random) { Flies = true, Leaves = [(BlueIce, 60)] },
        new(310, "Blue Slime|青スライム", 23, 5, 3.6, Creeping, AIType.Random) { Leaves = [(BlueIce, 35)] },

        // Umbrath
        new(26, "Rolling Badger|ころがりアナグマ", 25, 5.5, 3.8, Steady, AIType.Random) { Can = [UmbrathRollAttack], Leaves = [(StarIron, 12), (SeaSalt, 30)] },
        new(27, "Acid Llama|すっぱいラマ", 26, 4.2, 3.2, Steady, Disabler) { Can = [UmbrathAcidSpit], Leaves = [(CloudWool, 35)] },
        new(28, "Crying Heron|泣きサギ", 26, 3.6, 4.3, Quick, Disabler) { Flies = true, Can = [UmbrathBirdCry], Leaves = [(Vellum, 15)], Blow = Effects.Stab },
        new(29, "Mountain Goat|山ヤギ", 27, 4.8, 6, Quick, AIType.Random) { Can = [UmbrathGoatStampede], Leaves = [(CloudWool, 30)], Blow = Effects.Bash },
        new(224, "Old Hedge Boar|老生けがきイノシシ", 26, 5, 5.1, Steady, AIType.Random)
        {
            Can = [EnemyAoeEarth, EnemySlash], Leaves = [(Applewood, 90)],
        },

        // The Holy Land and the Cave of Life
        new(30, "Sun Sprite|日の精", 27, 5.2, 4.5, Steady, Support)
        {
            Flies = true, Can = [HolyLandSunSpiteAoeCleanse, HolyLandSunSpriteTankBusterChannel], Leaves = [(SunPetal, 35)],
        },
        new(31, "Water Sprite|水の精", 27, 5.5, 4, Quick, AIType.Random) { Flies = true, Can = [HolyLandWaterSpriteAoe], Leaves = [(MereGlass, 20)] },
        new(32, "Earth Sprite|土の精", 28, 5, 4, Slow, Disabler)
        {
            Can = [HolyLandEarthSpriteAoeDodgeDown, HolyLandEarthSpriteAoeSlow, HolyLandEarthSpriteDefenseBuff], Leaves = [(StarIron, 20)],
        },
        new(268, "Tired Spirit|疲れた霊", 27, 5, 4.6, Slow, Support)
        {
            Flies = true,
            Can = [HolyLandSpiritSacrifice, HolyLandSpiritCurse],
            Leaves = [(CloudWool, 35)],
        },
        new(33, "Fire Sprite|火の精", 28, 5.2, 7.3, Quick, AIType.Random)
        {
            Flies = true,
            Can = [LifeCaveFireSpriteAoeFireDot, LifeCaveFireSpriteEnfire],
            Leaves = [(RedWax, 35)],
        },
        new(34, "Flame Lizard|炎トカゲ", 28, 5.8, 5.4, Steady, AIType.Random)
        {
            Can = [LifeCaveFlameLizardFireAoe], Leaves = [(DrakeScale, 20)], Blow = Effects.Bite,
        },
        new(35, "Wax Goblin|ろうゴブリン", 29, 4.6, 5.5, Steady, AIType.Random)
        {
            Can = [LifeCaveGoblinAoeBuff, LifeCaveGoblinSkewer, LifeCaveGoblinCleave], Leaves = [(RedWax, 45)],
        },
        new(406, "Red Slime|赤スライム", 28, 5.5, 5, Creeping, AIType.Random) { Leaves = [(RedWax, 30)] },
        new(228, "Kobold on Holiday|休暇中のコボルド", 28, 5.5, 3.3, Steady, AIType.Random)
        {
            Can = [DeepKoboldSweep, DeepKoboldHeal], Leaves = [(SunPetal, 30)],
        },

        // The North Starway
        new(36, "Red Bear|赤グマ", 30, 5.4, 4.2, Steady, Assassin)
        {
            GrowsFrom = 29, Can = [NorthStarwayRedBearPound], Leaves = [(BearWool, 60)], Blow = Effects.Claws,
        },
        new(37, "Green Bear|緑グマ", 30, 3.7, 5, Slow, Support)
        {
            GrowsFrom = 29, Can = [NorthStarwayGreenBearAoeHeal, NorthStarwayGreenBearSuperHealChannel], Leaves = [(BearWool, 60)], Blow = Effects.Claws,
        },
        new(38, "Pale Bear|白っぽいクマ", 31, 3.5, 4, Steady, AIType.Random)
        {
            GrowsFrom = 29, Can = [NorthStarwayLightGreenBearAoe], Leaves = [(StarIron, 25)], Blow = Effects.Claws,
        },
        new(39, "Patchwork Bear|つぎはぎグマ", 31, 5.4, 5, Steady, Disabler)
        {
            GrowsFrom = 29, Can = [NorthStarwayMultiBearAoeDot, NorthStarwayRedBearPound], Leaves = [(CloudWool, 40)], Blow = Effects.Claws,
        },
        new(40, "Crystal Crab|水晶ガニ", 31, 4.5, 4, Slow, AIType.Random)
        {
            Can = [NorthStarwayCrystalCrabDefenseUp, NorthStarwayCrystalCrabAoe], Leaves = [(MereGlass, 40)], Blow = Effects.Claws,
        },

        // Velharth
        new(41, "Banshee|嘆きの司書", 31, 2.9, 14, Quick, Disabler)
        {
            Flies = true, Can = [VelharthBansheeAoeDot, VelharthBansheeShadowStrike, VelharthBansheeLifeDrain], Leaves = [(Vellum, 40)],
        },
        new(42, "Stack Alligator|書庫ワニ", 31, 4.3, 3.4, Slow, Assassin)
        {
            Can = [VelharthAlligatorDevour, VelharthAlligatorWail],
            Leaves = [(DrakeScale, 30)],
            Blow = Effects.Bite,
        },
        new(43, "Paper Warthog|紙イボイノシシ", 32, 5.2, 6, Steady, AIType.Random) { Can = [VelharthWarthogAoe], Leaves = [(Vellum, 35)] },
        new(44, "Loose Horror|はぐれた恐れ", 32, 7.5, 10, Quick, AIType.Random)
        {
            Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate],
            Leaves = [(BlackPearl, 25)],
        },

        // The bed of the mere
        new(222, "Great Reed Newt|大葦イモリ", 33, 5, 5, Steady, Disabler) { Can = [EnemyPoisonSpit, EnemyAoeIce], Leaves = [(MereGlass, 25)] },
        new(223, "Great Mud Crab|大どろガニ", 33, 6.2, 5, Slow, AIType.Random) { Can = [EnemyAoeEarth], Leaves = [(BlackPearl, 25)], Blow = Effects.Claws },
        new(45, "Drowned Word|おぼれた言葉", 34, 5.7, 10.5, Quick, Disabler)
        {
            Flies = true,
            Can = [VelharthBansheeAoeDot, EnemyShadowStrike],
            Leaves = [(BlackPearl, 30)],
        },
    ];
}
