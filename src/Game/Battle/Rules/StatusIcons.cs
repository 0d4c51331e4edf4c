/*
 * Names the places of the status icons on one sheet, as rectangles whose y runs down from the top
 * edge. The first block of fields divides the sheet into cells through the Cell method at the
 * bottom; the StatusEffectIcon_ fields after it give single effects a name of their own and copy
 * one of those cells. StatusEffectIconFactory.CreateIconSprite takes rectangles counted the same
 * way and converts them with FromTop. Static fields are initialised in the order they are written,
 * so a cell has to stand above the names that copy it, or they would receive its default value.
 */
namespace Quillmere;

/// <summary>Where the icons of status effects lie on their sheet, counted from its TOP, and which effect shows which.</summary>
public static class StatusIcons
{
    /// <summary>
    /// Both the size of a cell and the step from one cell to the next, so the sheet has no gaps
    /// between icons. Changing either moves all the rectangles below.
    /// </summary>
    public const int ICON_WIDTH = 20, ICON_HEIGHT = 20;

    /// <summary>
    /// The cells run in reading order, eight to a row and six rows, each written as column, then
    /// row, both from zero. Poison at (7, 0) starts at x 140, y 0, and Fire at (0, 1) begins the
    /// next row at x 0, y 20.
    /// </summary>
    public static readonly Rect RedCross = Cell(0, 0), Blank = Cell(1, 0), ATKdown = Cell(2, 0), Silence = Cell(3, 0);
    public static readonly Rect FireDamageUp = Cell(4, 0), ATKup = Cell(5, 0), Blood = Cell(6, 0), Poison = Cell(7, 0);
    public static readonly Rect Fire = Cell(0, 1), Ice = Cell(1, 1), Bolt = Cell(2, 1), Earth = Cell(3, 1);
    public static readonly Rect DEFup = Cell(4, 1), DEFdown = Cell(5, 1), STATSup = Cell(6, 1), STATSdown = Cell(7, 1);
    public static readonly Rect Mark = Cell(0, 2), Scout = Cell(1, 2), AGIup = Cell(2, 2), AGIdown = Cell(3, 2);
    public static readonly Rect Reflect = Cell(4, 2), BLOCKup = Cell(5, 2), BLOCKdown = Cell(6, 2), Resurrect = Cell(7, 2);
    public static readonly Rect HPregen = Cell(0, 3), HPdegen = Cell(1, 3), MPregen = Cell(2, 3), MPdegen = Cell(3, 3);
    public static readonly Rect CRITup = Cell(4, 3), INTup = Cell(5, 3), INTdown = Cell(6, 3), EXPup = Cell(7, 3);
    public static readonly Rect InjuryPlus = Cell(0, 4), Injury = Cell(1, 4), LUCKup = Cell(2, 4), LUCKdown = Cell(3, 4);
    public static readonly Rect Taunt = Cell(4, 4), MagicDEFup = Cell(5, 4), MagicDEFdown = Cell(6, 4), Gaze = Cell(7, 4);
    public static readonly Rect RageUp = Cell(0, 5), HealDown = Cell(1, 5), Doom = Cell(2, 5), DodgeRateUp = Cell(3, 5);
    public static readonly Rect DodgeRateDown = Cell(4, 5), ManaLeechable = Cell(5, 5), CounterAttack = Cell(6, 5), Stun = Cell(7, 5);

    /// <summary>
    /// From here on several effects may share one cell. Equal rectangles therefore do not mean
    /// equal effects, and an effect cannot be recognised by its icon. To give one effect another
    /// picture, change its own line; changing the cell above moves the whole group.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_UmbrathBirdCryDamageDown = ATKdown,
        StatusEffectIcon_CorinHealSapDamageDebuff = ATKdown,
        StatusEffectIcon_DiansGullyRoarAttackDown = ATKdown,
        StatusEffectIcon_VelharthAbyssalAtkDown = ATKdown,
        StatusEffectIcon_MiraMarkOfEarthDamageDown = ATKdown,
        StatusEffectIcon_EyeballPiercingGazeDamageDown = ATKdown,
        StatusEffectIcon_MimicFloatingPotionAttackDownAura = ATKdown,
        StatusEffectIcon_CorinRegenAbyssBoonWoreOffDebuff = ATKdown,
        StatusEffectIcon_DuvoRapidFireDamageDown = ATKdown;

    /// <summary>
    /// The paralysis borrows the picture of silence, although a Stun cell exists as well.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_NashOrbTentacleParalyze = Silence,
        StatusEffectIcon_Silence = Silence;
    /// <summary>
    /// This is the flame with its own cell at (80, 0), not the Fire cell at (0, 20) which the
    /// burning effects show.
    /// </summary>
    public static readonly Rect StatusEffectIcon_ZiamFireBuff = FireDamageUp;

    /// <summary>
    /// Both tiers of the damage potion show the same arrow, so the strength of a bonus cannot be
    /// read from the picture. The range buff is shown as an attack bonus, too.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_AbyssalStrength = ATKup,
        StatusEffectIcon_GoblinAoeDamageBuff = ATKup,
        StatusEffectIcon_MoonCatAttackUp = ATKup,
        StatusEffectIcon_StarCatAttackUp = ATKup,
        StatusEffectIcon_WaterCaveSpiderAttackUp = ATKup,
        StatusEffectIcon_PotionDamageI = ATKup,
        StatusEffectIcon_PotionDamageII = ATKup,
        StatusEffectIcon_LastStandBerserkerSelfDamageBuff = ATKup,
        StatusEffectIcon_LastStandBerserkerAoeDamageBuff = ATKup,
        StatusEffectIcon_CorinRegenAbyssalStrength = ATKup,
        StatusEffectIcon_DuvoCleanseStackingAtkBuff = ATKup,
        StatusEffectIcon_MiraAetherialBladeAtkUp = ATKup,
        StatusEffectIcon_ZiamRangeBuff = ATKup,
        StatusEffectIcon_MimicAttackUp = ATKup;

    /// <summary>
    /// Besides the bleeding effects, the vampiric power and the life tap use this cell, so blood
    /// does not always stand for damage over time.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_KoboldBleedDot = Blood,
        StatusEffectIcon_AldricWhirlwindBleed = Blood,
        StatusEffectIcon_ZiamVampiricPower = Blood,
        StatusEffectIcon_PirateBleed = Blood,
        StatusEffectIcon_AldricMarkLifeTap = Blood,
        StatusEffectIcon_DuvoRapidFireBleedingDot = Blood;

    /// <summary>
    /// These fields copy the Rect named Poison above, which has nothing to do with the enum member
    /// StatusEffectType.Poison.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_Poison = Poison,
        StatusEffectIcon_PoisonSpit = Poison,
        StatusEffectIcon_SilverSerpentPotentPoison = Poison,
        StatusEffectIcon_SlimePoisonDot = Poison,
        StatusEffectIcon_UmbrathPlantPoisonSpray = Poison,
        StatusEffectIcon_PotionPoison = Poison,
        StatusEffectIcon_EnchantmentPoisonI = Poison,
        StatusEffectIcon_EnchantmentPoisonII = Poison,
        StatusEffectIcon_MimicPoisonSpit = Poison,
        StatusEffectIcon_MimicPoisonMist = Poison;

    /// <summary>
    /// A buff, a mark and several burns share the flame. Whether the effect helps or harms its
    /// bearer has to be learnt from the effect itself.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_FireSpriteEnfireBuff = Fire,
        StatusEffectIcon_FireSpriteBurningDot = Fire,
        StatusEffectIcon_SlimeBurningDot = Fire,
        StatusEffectIcon_EnchantmentBurning = Fire,
        StatusEffectIcon_MiraFireDot = Fire,
        StatusEffectIcon_MiraMarkOfFire = Fire;

    /// <summary>
    /// Grouped by picture, not by what is changed: the earth slow and the damage loss of the ice
    /// mark are found here, while other slows use AGIdown and other damage losses ATKdown.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_SlimeFrozenDot = Ice,
        StatusEffectIcon_EnchantmentFrozen = Ice,
        StatusEffectIcon_MiraIceFrozen = Ice,
        StatusEffectIcon_MiraEarthSlow = Ice,
        StatusEffectIcon_MiraIceMarkDamageDown = Ice,
        StatusEffectIcon_MiraMarkOfIce = Ice;

    public static readonly Rect
        StatusEffectIcon_EnchantmentShocked = Bolt,
        StatusEffectIcon_MiraLightningShocked = Bolt,
        StatusEffectIcon_MiraMarkOfLightning = Bolt;

    /// <summary>
    /// Partial and full petrification look alike, so the step from one to the other does not change
    /// the icon.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_FullyPetrified = Earth,
        StatusEffectIcon_PartiallyPetrified = Earth,
        StatusEffectIcon_MiraMarkOfEarth = Earth;

    /// <summary>
    /// Invulnerability and the temporary shield after a revival are shown as raised defence; they
    /// have no cell of their own.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_NiroSkunkDefenseUp = DEFup,
        StatusEffectIcon_PotionDefenseI = DEFup,
        StatusEffectIcon_PotionDefenseII = DEFup,
        StatusEffectIcon_LastStandDefenseBuff = DEFup,
        StatusEffectIcon_LastStandBerserkerDefenseBuf = DEFup,
        StatusEffectIcon_LastStandPaladinInvulnerability = DEFup,
        StatusEffectIcon_LastStandPaladinDefenseBuff = DEFup,
        StatusEffectIcon_MiraAetherialShieldDefenseUp = DEFup,
        StatusEffectIcon_HolyLandEarthSpriteDefenseUp = DEFup,
        StatusEffectIcon_NorthStarwayCrabDefenseUp = DEFup,
        StatusEffectIcon_PostReviveTemporaryDamageShield = DEFup,
        StatusEffectIcon_AldricReflectDefenseUp = DEFup,
        StatusEffectIcon_LastStandBerserkerDefenseBuff = DEFup,
        StatusEffectIcon_MarandaInvulnerable = DEFup,
        StatusEffectIcon_MimicDefenseUp = DEFup;

    /// <summary>
    /// AldricMark is here and not under Mark, and the sky guardian's magic vulnerability is here
    /// and not under MagicDEFdown. Look up the name of the effect, not the cell its wording
    /// suggests.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_UmbrathAcidSpitDefenseDown = DEFdown,
        StatusEffectIcon_PotionDefenseDown = DEFdown,
        StatusEffectIcon_AldricMark = DEFdown,
        StatusEffectIcon_AldricPowerAttackSunderArmor = DEFdown,
        StatusEffectIcon_OstreyHauntDefenseDown = DEFdown,
        StatusEffectIcon_DiansGullyHauntDefenseDown = DEFdown,
        StatusEffectIcon_CaveOfLifeWurmMeltArmor = DEFdown,
        StatusEffectIcon_HolyLandSkyGuardianMagicVulnerability = DEFdown,
        StatusEffectIcon_MimicFloatingPotionDefenseDownAura = DEFdown,
        StatusEffectIcon_AldricPowerAttackGuardDown = DEFdown,
        StatusEffectIcon_DuvoScoutWeaknessToCrits = DEFdown;

    public static readonly Rect
        StatusEffectIcon_WaterCaveGangStatsUp = STATSup,
        StatusEffectIcon_CorinUltSongBuff = STATSup,
        StatusEffectIcon_DuvoElvenFocus = STATSup;
    /// <summary>
    /// The song's buff takes STATSup at (120, 20), its debuff the neighbouring cell at (140, 20).
    /// </summary>
    public static readonly Rect StatusEffectIcon_CorinUltSongDebuff = STATSdown;

    public static readonly Rect
        StatusEffectIcon_ArgerMarkOfSacrifice = Mark,
        StatusEffectIcon_AldricAmplifyDamage = Mark;

    public static readonly Rect
        StatusEffectIcon_CorinHaste = AGIup,
        StatusEffectIcon_CorinSuperHaste = AGIup;

    /// <summary>
    /// The maiming lowers two values but has room for one picture, and shows the loss of agility.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_KoboldMaimDamageAndAgiDown = AGIdown,
        StatusEffectIcon_NiroSkunkAoeSpeedDown = AGIdown,
        StatusEffectIcon_CorinSlow = AGIdown,
        StatusEffectIcon_HolyLandEarthSpriteSlow = AGIdown;
    /// <summary>
    /// Only the reflection itself; the defence that goes with it is AldricReflectDefenseUp, in the
    /// DEFup group.
    /// </summary>
    public static readonly Rect StatusEffectIcon_AldricReflect = Reflect;

    /// <summary>
    /// A raised chance to block and a certain block look the same.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_AldricIncreasedBlockRate = BLOCKup,
        StatusEffectIcon_AldricGuaranteedBlock = BLOCKup;
    public static readonly Rect StatusEffectIcon_CorinReviveReraise = Resurrect;

    public static readonly Rect
        StatusEffectIcon_PotionRegen = HPregen,
        StatusEffectIcon_CorinRegen = HPregen,
        StatusEffectIcon_DuvoCleanseRegen = HPregen,
        StatusEffectIcon_MimicRegen = HPregen;

    /// <summary>
    /// Damage over time that shows neither blood, poison nor flame. The lava of the wurm belongs
    /// here as well, not to Fire.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_CorinHolyBlastSingleTargetDot = HPdegen,
        StatusEffectIcon_CorinHolyBlastAoeDot = HPdegen,
        StatusEffectIcon_OstreyGhostDot = HPdegen,
        StatusEffectIcon_VelharthAbyssalDot = HPdegen,
        StatusEffectIcon_NorthStarwayDisentegrateDot = HPdegen,
        StatusEffectIcon_CaveOfLifeWurmLavaDot = HPdegen,
        StatusEffectIcon_DarkSpiritDot = HPdegen;

    public static readonly Rect
        StatusEffectIcon_PotionWisdomI = MPregen,
        StatusEffectIcon_PotionWisdomII = MPregen,
        StatusEffectIcon_PotionRefreshI = MPregen,
        StatusEffectIcon_PotionRefreshII = MPregen;
    public static readonly Rect StatusEffectIcon_PotionCritRate = CRITup;

    /// <summary>
    /// A stacking buff keeps this one rectangle however high it has grown, so the number of stacks
    /// has to be shown by other means.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_CorinHealOverflowStackingIntBuff = INTup,
        StatusEffectIcon_DuvoCleanseStackingIntBuff = INTup,
        StatusEffectIcon_DuvoElvenFocusStackingIntBuffOnHit = INTup,
        StatusEffectIcon_MimicIntelligenceUp = INTup,
        StatusEffectIcon_CorinRegenAbyssBoonStackingBuff = INTup,
        StatusEffectIcon_CorinReviveSoulEaterIntBuff = INTup;
    public static readonly Rect StatusEffectIcon_MimicFloatingPotionIntelligenceDownAura = INTdown;
    public static readonly Rect StatusEffectIcon_DuvoScoutBonusExp = EXPup;
    /// <summary>
    /// Takes the cell at (20, 80); InjuryPlus, its left neighbour at (0, 80), is a different
    /// picture.
    /// </summary>
    public static readonly Rect StatusEffectIcon_Injury = Injury;
    public static readonly Rect StatusEffectIcon_PotionLuck = LUCKup;

    public static readonly Rect
        StatusEffectIcon_LastStandTaunt = Taunt,
        StatusEffectIcon_AldricTaunt = Taunt;

    /// <summary>
    /// Lowered magic defence has a cell apart from DEFdown, so it can be told from lowered defence
    /// at a glance.
    /// </summary>
    public static readonly Rect
        StatusEffectIcon_DuvoRapidFireMagicDefenseDown = MagicDEFdown,
        StatusEffectIcon_DuvoScoutReducedMagicDefense = MagicDEFdown;

    public static readonly Rect
        StatusEffectIcon_PirateEnrage = RageUp,
        StatusEffectIcon_AldricMarkRageUp = RageUp;
    public static readonly Rect StatusEffectIcon_MimicFloatingPotionHealingDownAura = HealDown;
    public static readonly Rect StatusEffectIcon_DarkSpiritDoom = Doom;
    public static readonly Rect StatusEffectIcon_DodgeRateUp = DodgeRateUp;
    /// <summary>
    /// Up and down lie side by side here: DodgeRateUp at (60, 100), DodgeRateDown at (80, 100).
    /// </summary>
    public static readonly Rect StatusEffectIcon_HolyLandEarthSpriteDodgeDown = DodgeRateDown;
    public static readonly Rect StatusEffectIcon_AldricMarkManaTap = ManaLeechable;
    public static readonly Rect StatusEffectIcon_AldricCounterAttack = CounterAttack;
    public static readonly Rect StatusEffectIcon_Stun = Stun;

    /// <summary>
    /// Turns a column and a row, both from zero, into pixels: Stun at (7, 5) becomes x 140, y 100,
    /// 20 wide and 20 high. Nothing is checked against the size of the sheet.
    /// </summary>
    private static Rect Cell(int column, int row) => new(column * ICON_WIDTH, row * ICON_HEIGHT, ICON_WIDTH, ICON_HEIGHT);
}
