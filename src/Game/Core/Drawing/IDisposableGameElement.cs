namespace Quillmere;

/// <summary>Something on the screen that ends by itself, such as a notice that floats away.</summary>
public interface IDisposableGameElement
{
    bool Disposed { get; }

    void Update();
}
