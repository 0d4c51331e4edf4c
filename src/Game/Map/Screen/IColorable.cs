namespace Quillmere;

/// <summary>Something whose colour scripts and effects change. Half grey leaves it as it is.</summary>
public interface IColorable
{
    Color Color { get; set; }

    /// <summary>What a flash leads back to. Whoever may be struck again in the middle of one has to know better than its present colour.</summary>
    Color RestingColor => Color;
}
