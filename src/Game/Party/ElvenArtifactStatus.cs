namespace Quillmere;

/// <summary>How far the archer's artifact has woken.</summary>
public enum ElvenArtifactStatus
{
    None = 0,
    Initial = 1,
    ElvenFocus = 2,
    ChargedShot = 3,
    Ultimate = 4,
    Cleanse = 5,
    RapidFire = 6,
    Enchantments = 7,
    UnstoneElves = 8,
}
