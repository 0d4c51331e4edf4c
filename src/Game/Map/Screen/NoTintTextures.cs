/*
 * Looks texture names up in two fixed sets, one for animations and one for character sets, to tell
 * which pictures keep their own brightness. A light layer is a separate texture, named like its
 * base picture with a suffix added. A base picture has such a layer here when the suffixed name is
 * listed among the animations. The sets compare names exactly, capitals and spaces included.
 */
namespace Quillmere;

/// <summary>Pictures of fire, magic and other light, which no dusk may darken. Some bring their light as a picture of its own.</summary>
public static class NoTintTextures
{
    private const string LIGHT = "-light";

    private static readonly HashSet<string> ANIMATIONS =
    [
        "2003 Dark", "AldricIdleLG-light", "AldricShield-light", "BaramonWarp1-light", "BattleDuvoAngelicBarrage-light",
        "BattleDuvoCastB-light", "BattleDuvoHolytArrw-light", "BattleDuvoItemHeal-light", "BattleDuvoMultiCast-light",
        "BattleMiraMagicA-light", "Bite", "CorinBuffRD", "CorinConfuse", "CorinManaINTO", "CorinTransfer-light",
        "Explosion-light", "Extra Poses2-light", "Extra Poses-light", "Firefly1", "Lightning2", "Lightning3",
        "DuvoBarrage2-light", "DuvoBarrageArrow", "DuvoBarrage-light", "DuvoCastB-light", "Magic-Bolt1", "Magic-Earth1",
        "Magic-Earth2", "Magic-Earth3", "Magic-Fire1", "Magic-Fire2", "Magic-Heal", "Magic-Ice1", "Magic-Ice2Hail",
        "Magic-Rainbow", "Mudball01", "Numbers", "Oil-01", "PoisonSnot1", "PotionBlue", "PotionGreen", "PotionPurple",
        "PotionRed", "Mira-Cast-P2-light", "Mira-Cast-P-light", "Mira-IdleL2-light", "Mira-Item2-light", "ShadowArmv",
        "Skill_Bolt", "Skill_Wind", "Skill-BloodySlash", "Skill-DarkAll", "Skill-DarkSword2", "Skill-FlameShot",
        "Skill-Octi-Grab", "Skill-Splash", "Sleep01", "StasisA", "Stun",
    ];

    private static readonly HashSet<string> CHARACTER_SETS =
        ["Duvo2", "Duvo3", "DuvoTransform", "Misc2", "Water and Keys", "QMVExtras", "Puzzle Stuff", "Shrine Stuff"];

    public static bool IsNoTintAnimation(string textureName) => ANIMATIONS.Contains(textureName);

    /// <summary>
    /// "AldricShield" becomes "AldricShield-light", which is listed, so it has a layer, though the
    /// base picture itself isn't listed and takes the tint. "Stun" is listed, but "Stun-light"
    /// isn't, so it has none.
    /// </summary>
    public static bool AnimationHasLightLayer(string textureName) => ANIMATIONS.Contains(GetLightLayerTextureName(textureName));

    public static bool IsNoTintCharacterSet(string textureName) => CHARACTER_SETS.Contains(textureName);

    public static string GetLightLayerTextureName(string textureName) => textureName + LIGHT;
}
