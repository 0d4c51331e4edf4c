using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>What feeds the skills: everybody's MP is a Berserker's rage.</summary>
internal static class FuelWording
{
    /// <param name="label">As it stands for everybody else.</param>
    internal static string For(CharacterStats who, string label) => who.SpecializationClass != CharacterSpecializationClass.Berserker ? label : label switch
    {
        MpLabel or MpCostLabel => RageLabel,
        MpRegenLabel => RageRegenLabel,
        _ => label,
    };
}
