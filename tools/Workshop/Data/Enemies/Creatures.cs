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
        // Number, name, level, skills it withstands, blows a member withstands, speed, mind, size
        // Ambren, the Orchards, the Post Road
        new(1, "Paper Moth|紙の蛾", 1, 2, 12, Quick, AIType.Random, 26, 22) { Flies = true },
        new(2, "Ink Mouse|インクねずみ", 2, 2, 11, Darting, AIType.Random, 24, 20) { Leaves = [(Chalk, 20)], Blow = Effects.Bite },
        new(3, "Cross Goose|怒りガチョウ", 2, 2.5, 9, Steady, AIType.Random, 32, 34) { Leaves = [(GooseDown, 60)], Blow = Effects.Bite },
        new(5, "Tipsy Wasp|ほろ酔いバチ", 3, 2, 9, Quick, AIType.Random, 26, 26) { Flies = true, Can = [EnemyPoisonDebuff], Leaves = [(Springwort, 20)], Blow = Effects.Sting },
        new(9, "Mud Crab|どろガニ", 4, 3, 9, Slow, AIType.Random, 34, 26) { Leaves = [(RiverClay, 35)], Blow = Effects.Claws },
        new(10, "Reed Newt|葦イモリ", 4, 2.5, 9, Steady, AIType.Disabler, 34, 24) { Can = [EnemyPoisonSpit], Leaves = [(QuillReed, 35)] },
        new(141, "Hedge Boar|生けがきイノシシ", 5, 3, 8, Steady, AIType.Random, 40, 32) { Can = [EnemyAoeEarth], Leaves = [(Applewood, 30)] },
        new(230, "Button Magpie|ボタンカササギ", 6, 2, 10, Darting, Assassin, 28, 26) { Flies = true, Leaves = [(Copper, 40)], Blow = Effects.Claws },

        // The Springs and their caves
        new(4, "Curtain Thief|カーテンどろぼう", 6, 2.5, 8, Steady, AIType.Random, 42, 46) { Can = [WaterCaveGangBreakKnee, WaterCaveGangPowerShot], Leaves = [(GooseDown, 25)] },
        new(184, "Curtain Chief|どろぼうの頭", 7, 4, 7, Steady, Support, 46, 50)
        {
            Can = [WaterCaveGangEmpower, WaterCaveGangHeal, WaterCaveGangWideSlash, WaterCaveGangPummel],
            Leaves = [(BottleGlass, 50), (BearWool, 25)],
        },
        new(6, "Ledge Lizard|岩だなトカゲ", 6, 2.5, 8, Steady, AIType.Random, 38, 26) { Can = [WaterCavesLizardSplash], Leaves = [(RiverClay, 35)], Blow = Effects.Bite },
        new(7, "Pounce Spider|とびグモ", 7, 2, 8, Quick, Assassin, 34, 28) { Can = [WaterCavesSpiderPounce, WaterCavesSpiderBuff], Leaves = [(Springwort, 35)], Blow = Effects.Bite },

        // The Quarry and below
        new(25, "Kobold Digger|コボルドの穴掘り", 6, 2.5, 8, Steady, AIType.Random, 26, 30) { Can = [DeepKoboldBleed, DeepKoboldSweep], Leaves = [(Copper, 35), (Iron, 12)] },
        new(8, "Kobold Nurse|コボルドの看護師", 6, 2, 11, Quick, Support, 26, 30) { Can = [DeepKoboldHeal, DeepKoboldMaim], Leaves = [(Springwort, 40)] },
        new(11, "Deep Sleepwalker|地底の夢遊者", 8, 3, 8, Slow, Disabler, 42, 48) { Can = [DeepMutantDrain, DeepMutantAoeDrain], Leaves = [(Chalk, 30), (NightMoss, 15)] },

        // Castle Ardel
        new(12, "Bailiff's Pike|執行官の槍持ち", 10, 3, 7, Steady, Assassin, 42, 50) { Can = [CastleArdelSkewer], Leaves = [(Iron, 30)], Blow = Effects.Stab },
        new(13, "Bailiff's Blade|執行官の剣持ち", 11, 3, 7, Steady, AIType.Random, 46, 48) { Can = [CastleArdelWideSlash, EnemyAllyAttackUp], Leaves = [(Iron, 30)] },
        new(407, "Green Slime|緑スライム", 9, 2.5, 9, Slow, AIType.Random, 32, 24) { Leaves = [(NightMoss, 35)] },

        // The Blood Forest and House Hallow
        new(910, "Vampire Spider|吸血グモ", 13, 3, 7, Quick, AIType.Random, 40, 32) { Leaves = [(Redleaf, 35), (NightMoss, 20)] },
        new(14, "Silver Serpent|銀ヘビ", 13, 2.5, 7, Quick, Disabler, 36, 32) { Can = [SilverSerpentBite], Leaves = [(Silver, 35)], Blow = Effects.Bite },
        new(15, "Staring Eye|にらむ目", 14, 2.5, 9, Slow, Disabler, 32, 32) { Flies = true, Can = [EnemyPiercingGaze, EnemyShadowStrike], Leaves = [(CavePearl, 25)] },
        new(16, "Footman|従僕", 15, 3.5, 7, Steady, AIType.Random, 46, 50) { Can = [EnemySlash, EnemyVampireBite], Leaves = [(OldBrass, 30)] },
        new(17, "Candle Wisp|ろうそく火の玉", 14, 2, 8, Quick, AIType.Random, 24, 30) { Flies = true, Can = [EnemyFire, EnemyAoeFire], Leaves = [(Redleaf, 30)] },

        // Dian's Gully
        new(263, "Gully Hawk|谷のタカ", 19, 2.5, 7, Darting, Assassin, 40, 34) { Flies = true, Can = [DiansGullyHawkIce], Leaves = [(GullyQuartz, 30)], Blow = Effects.Claws },
        new(265, "Old Gully Hawk|谷の老タカ", 20, 3, 7, Quick, Assassin, 40, 34)
        {
            Flies = true, Can = [DiansGullyHawkIce, EnemyAoeIce], Leaves = [(GullyQuartz, 40)], Blow = Effects.Claws, Resembles = ("Gully Hawk", 200),
        },
        new(18, "Bear Cub|子グマ", 19, 2.5, 9, Steady, AIType.Random, 30, 28) { Can = [DiansGullyCubSlash, DiansGullyCubRoar], Leaves = [(BearWool, 40)], Blow = Effects.Claws },
        new(262, "Its Mother|その母親", 20, 6, 5, Steady, AIType.Random, 50, 48) { Can = [DiansGullyBearSlash, DiansGullyBearRoar], Leaves = [(BearWool, 90)], Blow = Effects.Claws },
        new(19, "Gully Phantom|谷の影", 20, 3, 8, Slow, Disabler, 34, 44) { Flies = true, Can = [DiansGullyPhantomHaunt, DiansGullyPhantomDot], Leaves = [(CavePearl, 30)] },

        // Norwick
        new(20, "Niro Skunk|ニロのスカンク", 17, 2.5, 8, Steady, Disabler, 34, 28) { Can = [NiroSkunkSpray, NiroSkunkDefenseUp], Leaves = [(SeaSalt, 30)] },
        new(21, "Spitting Lily|つばはきユリ", 18, 2.5, 8, Still, Disabler, 30, 40) { Can = [NiroPlantPoisonSpray, EnemyPoisonSpit], Leaves = [(LilyFibre, 45)] },
        new(22, "Plains Wolf|平原オオカミ", 18, 3, 6, Quick, Assassin, 42, 32) { Can = [EnemyAllyAttackUp, EnemySlash], Leaves = [(BearWool, 20), (SeaSalt, 20)], Blow = Effects.Bite },

        // Pelluna
        new(23, "Ink Eel|インクウナギ", 21, 2.5, 7, Quick, AIType.Random, 44, 26) { Can = [EnemyLightning], Leaves = [(EelOil, 50)], Blow = Effects.Bite },
        new(24, "Harbour Witchlight|港の鬼火", 21, 2, 8, Quick, AIType.Random, 26, 32) { Flies = true, Can = [EnemyFire, EnemyAoeIce], Leaves = [(Coral, 30)] },

        // Ostrey
        new(260, "Ostrey Ghost|オストレイの幽霊", 23, 2.5, 8, Slow, Disabler, 30, 42) { Flies = true, Can = [OstreyGhostHaunt, OstreyGhostDot], Leaves = [(Frostwort, 35)] },
        new(269, "Ostrey Choir|オストレイの歌い手", 24, 3, 8, Slow, Support, 30, 42)
        {
            Flies = true, Can = [OstreyGhostDot, EnemyAoeAllyAttackUp], Leaves = [(Frostwort, 35)], Resembles = ("Ostrey Ghost", 60),
        },
        new(266, "Unkept Promise|破れた約束", 24, 4, 8, Slow, AIType.Random, 36, 48) { Flies = true, Leaves = [(BlueIce, 60)] },
        new(310, "Blue Slime|青スライム", 23, 2.5, 8, Slow, AIType.Random, 32, 24) { Leaves = [(BlueIce, 35)], Resembles = ("Green Slime", 110) },

        // Umbrath
        new(26, "Rolling Badger|ころがりアナグマ", 25, 3, 7, Steady, AIType.Random, 34, 30) { Can = [UmbrathRollAttack], Leaves = [(StarIron, 12), (SeaSalt, 30)] },
        new(27, "Acid Llama|酸っぱいラマ", 26, 3, 7, Steady, Disabler, 40, 46) { Can = [UmbrathAcidSpit], Leaves = [(CloudWool, 35)] },
        new(28, "Crying Heron|泣きサギ", 26, 2.5, 8, Quick, Disabler, 34, 46) { Flies = true, Can = [UmbrathBirdCry], Leaves = [(Vellum, 15)], Blow = Effects.Stab },
        new(29, "Mountain Goat|山ヤギ", 27, 3, 6, Quick, AIType.Random, 40, 38) { Can = [UmbrathGoatStampede], Leaves = [(CloudWool, 30)], Blow = Effects.Bash },
        new(224, "Old Hedge Boar|老生けがきイノシシ", 26, 3.5, 6, Steady, AIType.Random, 40, 32)
        {
            Can = [EnemyAoeEarth, EnemySlash], Leaves = [(Applewood, 90)], Resembles = ("Hedge Boar", 320),
        },

        // The Holy Land and the Cave of Life
        new(30, "Sun Sprite|日の精", 27, 3, 7, Steady, Support, 30, 34)
        {
            Flies = true, Can = [HolyLandSunSpiteAoeCleanse, HolyLandSunSpriteTankBusterChannel], Leaves = [(SunPetal, 35)],
        },
        new(31, "Water Sprite|水の精", 27, 2.5, 7, Quick, AIType.Random, 30, 34) { Flies = true, Can = [HolyLandWaterSpriteAoe], Leaves = [(MereGlass, 20)] },
        new(32, "Earth Sprite|土の精", 28, 4, 8, Slow, Disabler, 32, 36)
        {
            Can = [HolyLandEarthSpriteAoeDodgeDown, HolyLandEarthSpriteAoeSlow, HolyLandEarthSpriteDefenseBuff], Leaves = [(StarIron, 20)],
        },
        new(268, "Tired Spirit|疲れた霊", 27, 2.5, 9, Slow, Support, 30, 42) { Flies = true, Can = [HolyLandSpiritSacrifice, HolyLandSpiritCurse], Leaves = [(CloudWool, 35)] },
        new(33, "Fire Sprite|火の精", 28, 2.5, 7, Quick, AIType.Random, 30, 34) { Flies = true, Can = [LifeCaveFireSpriteAoeFireDot, LifeCaveFireSpriteEnfire], Leaves = [(RedWax, 35)] },
        new(34, "Flame Lizard|炎トカゲ", 28, 3, 7, Steady, AIType.Random, 42, 30)
        {
            Can = [LifeCaveFlameLizardFireAoe], Leaves = [(DrakeScale, 20)], Blow = Effects.Bite, Resembles = ("Ledge Lizard", 280),
        },
        new(35, "Wax Goblin|ろうゴブリン", 29, 3, 7, Steady, AIType.Random, 28, 34)
        {
            Can = [LifeCaveGoblinAoeBuff, LifeCaveGoblinSkewer, LifeCaveGoblinCleave], Leaves = [(RedWax, 45)],
        },
        new(406, "Red Slime|赤スライム", 28, 2.5, 8, Slow, AIType.Random, 32, 24) { Leaves = [(RedWax, 30)], Resembles = ("Green Slime", 250) },
        new(228, "Kobold on Holiday|休暇中のコボルド", 28, 3, 8, Steady, AIType.Random, 26, 30)
        {
            Can = [DeepKoboldSweep, DeepKoboldHeal], Leaves = [(SunPetal, 30)], Resembles = ("Kobold Digger", 40),
        },

        // The North Starway
        new(36, "Red Bear|赤グマ", 30, 4, 6, Steady, Assassin, 48, 46) { Can = [NorthStarwayRedBearPound], Leaves = [(BearWool, 60)], Blow = Effects.Claws, Resembles = ("Its Mother", 330) },
        new(37, "Green Bear|緑グマ", 30, 3.5, 8, Slow, Support, 48, 46)
        {
            Can = [NorthStarwayGreenBearAoeHeal, NorthStarwayGreenBearSuperHealChannel], Leaves = [(BearWool, 60)], Blow = Effects.Claws, Resembles = ("Its Mother", 90),
        },
        new(38, "Pale Bear|白っぽいクマ", 31, 3.5, 7, Steady, AIType.Random, 48, 46)
        {
            Can = [NorthStarwayLightGreenBearAoe], Leaves = [(StarIron, 25)], Blow = Effects.Claws, Resembles = ("Its Mother", 150),
        },
        new(39, "Patchwork Bear|つぎはぎグマ", 31, 3.5, 7, Steady, Disabler, 48, 46)
        {
            Can = [NorthStarwayMultiBearAoeDot, NorthStarwayRedBearPound], Leaves = [(CloudWool, 40)], Blow = Effects.Claws, Resembles = ("Its Mother", 210),
        },
        new(40, "Crystal Crab|水晶ガニ", 31, 4, 8, Slow, AIType.Random, 36, 28)
        {
            Can = [NorthStarwayCrystalCrabDefenseUp, NorthStarwayCrystalCrabAoe], Leaves = [(MereGlass, 40)], Blow = Effects.Claws, Resembles = ("Mud Crab", 180),
        },

        // Velharth
        new(41, "Banshee|嘆きの司書", 31, 3, 7, Quick, Disabler, 32, 46)
        {
            Flies = true, Can = [VelharthBansheeAoeDot, VelharthBansheeShadowStrike, VelharthBansheeLifeDrain], Leaves = [(Vellum, 40)],
        },
        new(42, "Stack Alligator|書庫ワニ", 31, 4, 6, Slow, Assassin, 50, 30) { Can = [VelharthAlligatorDevour, VelharthAlligatorWail], Leaves = [(DrakeScale, 30)], Blow = Effects.Bite },
        new(43, "Paper Warthog|紙イボイノシシ", 32, 3.5, 6, Steady, AIType.Random, 42, 34) { Can = [VelharthWarthogAoe], Leaves = [(Vellum, 35)], Resembles = ("Hedge Boar", 180) },
        new(44, "Loose Horror|はぐれた恐れ", 32, 3, 6, Quick, AIType.Random, 36, 40) { Can = [VelharthHorrorShadowBlazeAoe, VelharthHorrorDetonate], Leaves = [(BlackPearl, 25)] },

        // The bed of the mere
        new(222, "Great Reed Newt|大葦イモリ", 33, 3, 7, Steady, Disabler, 34, 24) { Can = [EnemyPoisonSpit, EnemyAoeIce], Leaves = [(MereGlass, 25)], Resembles = ("Reed Newt", 160) },
        new(223, "Great Mud Crab|大どろガニ", 33, 4, 7, Slow, AIType.Random, 34, 26) { Can = [EnemyAoeEarth], Leaves = [(BlackPearl, 25)], Blow = Effects.Claws, Resembles = ("Mud Crab", 300) },
        new(45, "Drowned Word|おぼれた言葉", 34, 3, 6, Quick, Disabler, 34, 40) { Flies = true, Can = [VelharthBansheeAoeDot, EnemyShadowStrike], Leaves = [(BlackPearl, 30)] },
    ];
}
