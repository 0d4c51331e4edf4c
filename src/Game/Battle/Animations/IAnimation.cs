namespace Quillmere;

/// <summary>Something that plays over a map or a battle. Its owner updates it, and lets go of it once it is done.</summary>
public interface IAnimation
{
    int Frame { get; }

    bool IsDone { get; }

    bool Visible { get; set; }

    void Update();

    void Dispose();
}
