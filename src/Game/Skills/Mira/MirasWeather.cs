/*
 * Holds the recipes and numbers that Mira's spells, her ultimate and her marked attack share, so
 * that an element acts alike wherever it is used. Callers pass isStrong for what varies with it,
 * or add MIRED themselves, and apply the recipes on their own.
 */
using static Quillmere.CommonEffects;
using static Quillmere.StatusEffectText;
using static Quillmere.StatusIcons;

namespace Quillmere;

/// <summary>What Mira's four elements leave on an enemy. An elementalist who has chosen so leaves each of them stronger.</summary>
internal static class MirasWeather
{
    public static readonly EffectRecipe MARK_OF_FIRE = Mark(MarkOfFireEffectName,
        StatusEffectIcon_MiraMarkOfFire, static mark => mark.BattleMageMarkOfFire = true);
    public static readonly EffectRecipe MARK_OF_EARTH = Mark(MarkOfEarthEffectName,
        StatusEffectIcon_MiraMarkOfEarth, static mark => mark.BattleMageMarkOfEarth = true);
    public static readonly EffectRecipe MARK_OF_ICE = Mark(MarkOfIceEffectName, StatusEffectIcon_MiraMarkOfIce, static mark => mark.BattleMageMarkOfIce = true);

    public static readonly EffectRecipe MARK_OF_LIGHT =
        Mark(MarkOfLightningEffectName, StatusEffectIcon_MiraMarkOfLightning, static mark => mark.BattleMageMarkOfLightning = true);

    /// <summary>
    /// The slow comes only with the strong form, so it has no isStrong of its own.
    /// </summary>
    public static readonly EffectRecipe MIRED = SLOW.For(2).Showing(StatusEffectIcon_MiraEarthSlow) with
    {
        Speed = 0.8f,
        Type = StatusEffectType.Slow,
        SparesThisRound = true,
    };

    public static EffectRecipe Burning(bool isStrong, bool canCrit = false) => BURNING.Dealing(DamageType.Magic, potency: isStrong ? 10 : 5, canCrit);

    /// <summary>
    /// The smaller factor is the stronger chill: 0.8 takes away a fifth, 0.9 a tenth.
    /// </summary>
    public static EffectRecipe Chilled(bool isStrong) => CHILLED with { Damage = isStrong ? 0.8f : 0.9f };

    /// <summary>
    /// A count of stacks, to be passed along with the SHOCKED recipe.
    /// </summary>
    public static int Shocks(bool isStrong) => isStrong ? 3 : 1;

    /// <summary>
    /// Goes by name alone. A new mark must be added here, or a spell won't clear it and the
    /// umbrella won't find it.
    /// </summary>
    public static bool IsMark(StatusEffect effect) =>
        effect.Name is MarkOfFireEffectName or MarkOfEarthEffectName or MarkOfIceEffectName or MarkOfLightningEffectName;

    private static EffectRecipe Mark(string name, Rect icon, Action<StatusEffect> flag) => new(name, MarkOfFireEffectDescription, icon) { Also = flag };
}
