namespace Quillmere;

/// <summary>What fills a battler's bars.</summary>
internal static class BarColors
{
    public static readonly Color HP = new(0, 0.84f, 0), MP = new(0, 0.65f, 1), UNKNOWN = new(0.7f, 0.7f, 0.7f);

    /// <summary>A Berserker's MP is rage.</summary>
    public static Color MpOf(CharacterStats stats) =>
        stats.SpecializationClass == CharacterSpecializationClass.Berserker ? GameFont.GetColor(SystemColor.RageBarRed) : MP;
}
