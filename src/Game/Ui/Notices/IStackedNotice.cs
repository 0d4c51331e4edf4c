namespace Quillmere;

/// <summary>A notice that others may stand beside.</summary>
public interface IStackedNotice : IDisposableGameElement
{
    /// <summary>Its place among them, from 0. It keeps it when others end.</summary>
    int ScreenPosition { get; }
}
