namespace Quillmere;

/// <summary>Something whose colour scripts and effects change. Half grey leaves it as it is.</summary>
public interface IColorable
{
    Color Color { get; set; }
}
