namespace Quillmere;

/// <summary>
/// A screen of the game. The screens lie on each other; only the last one is updated. A screen is started once, paused
/// and hidden while another lies on it, and disposed when it leaves the pile. See also GameScene.Stack.cs.
/// </summary>
public abstract partial class GameScene
{
    public const float DEFAULT_MENU_TRANSITION_IN_TIME = 0.2f;
    public const float DEFAULT_MENU_TRANSITION_OUT_TIME = 0.15f;

    private const int BACKDROP_ORDER = (int)ZLayer.Menus - 10;

    private static readonly Color BACKDROP_COLOR = Color.Black.WithAlpha(0.85f);

    private readonly List<IDisposable> _parts = [];
    private readonly List<Node> _pictures = [];
    private bool _initialized;

    /// <summary>The folders of pictures that the scene needs.</summary>
    public virtual string[] RequiredAssetPacks => [];

    public virtual GameSceneType GameSceneType => GameSceneType.None;

    /// <summary>The time spent here doesn't count as played.</summary>
    public virtual bool PauseTimerWhileActive => false;

    public virtual bool PauseWhileTransitioning => true;

    /// <summary>The scene stands on a dark backdrop over the one below.</summary>
    public virtual bool ShowAlphaLayer => false;

    protected Sprite? AlphaLayer { get; private set; }

    public virtual void ToggleVisibility(bool visible)
    {
        AlphaLayer?.Active = visible;
    }

    /// <summary>Builds the scene. Derived scenes call this first.</summary>
    public virtual void Start()
    {
        _initialized = true;
        if (ShowAlphaLayer)
            AlphaLayer = TransitionManager.CreateTransition("Backdrop", BACKDROP_COLOR, BACKDROP_ORDER);
    }

    public virtual void Dispose()
    {
        AlphaLayer?.Destroy();
        foreach (var part in _parts)
            part.Dispose();
        foreach (var picture in _pictures)
            picture.Destroy();
    }

    /// <summary>Another scene was put on this one.</summary>
    public virtual void Pause() { }

    /// <summary>The scene above has gone.</summary>
    public virtual void Resume() { }

    public virtual void Update() { }

    /// <summary>What the scene is made of ends with it.</summary>
    protected T Own<T>(T part) where T : IDisposable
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
