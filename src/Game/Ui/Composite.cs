namespace Quillmere;

/// <summary>What can be hidden, and ends with its owner.</summary>
public interface IPart : IDisposable
{
    bool Visible { get; set; }
}

/// <summary>Something on the screen that is made of parts: they are shown, hidden and taken away together.</summary>
public abstract class Composite : IPart
{
    private readonly List<IPart> _parts = [];
    private readonly List<Sprite> _pictures = [];

    public bool Disposed { get; private set; }

    public virtual bool Visible
    {
        get;
        set
        {
            if (Disposed)
                return;
            field = value;
            foreach (var part in _parts)
                part.Visible = value;
            foreach (var picture in _pictures)
                picture.Active = value;
        }
    } = true;

    public virtual void Dispose()
    {
        if (Disposed)
            return;
        Disposed = true;
        foreach (var part in _parts)
            part.Dispose();
        foreach (var picture in _pictures)
            picture.Destroy();
    }

    protected T Own<T>(T part) where T : IPart
    {
        _parts.Add(part);
        return part;
    }

    /// <inheritdoc cref="Own{T}"/>
    protected Sprite Own(Sprite picture)
    {
        _pictures.Add(picture);
        return picture;
    }
}
