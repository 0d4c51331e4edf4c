/*
 * Shows one sprite whose cell is exchanged as time passes, starting again after the last. Time
 * moves only through Update, which adds GameTime.DeltaTime and so belongs in every game frame
 * once.
 */
namespace Quillmere;

/// <summary>A picture that goes round through a few frames.</summary>
public sealed class AnimatedSprite : Composite
{
    private readonly Sprite _sprite;
    private readonly Cell?[] _frames;
    private readonly float _animationSpeed;
    private float _timeSinceLastFrame;
    private int _animationFrame;

    /// <param name="animationSpeed">In seconds a frame.</param>
    public AnimatedSprite(int x, int y, int z, Texture? texture, Rect[] frames, float animationSpeed, string name)
    {
        // Without a texture the cells are null but keep their number, so Update still works and
        // Height is 0.
        _frames = Array.ConvertAll(frames, frame => texture == null ? null : new Cell(texture, frame));
        _animationSpeed = animationSpeed;
        // Needs at least one frame; an empty array throws here.
        _sprite = Own(SpriteUtility.CreateSprite(x, y, z, _frames[0], name: name));
    }

    /// <summary>Of the frame that is shown.</summary>
    public int Height => (int)(_sprite.Cell?.Height ?? 0);

    public void SetPosition(int x, int y) => _sprite.Position = SpriteUtility.WorldPosition(x, y, Height);

    public void SetMaterial(Material material) => _sprite.Material = material;

    public void Update()
    {
        _timeSinceLastFrame += GameTime.DeltaTime;
        if (_timeSinceLastFrame < _animationSpeed)
            return;
        // The surplus is dropped: at 0.1 seconds a frame and updates of 0.06, each picture stays
        // for 0.12.
        _timeSinceLastFrame = 0;
        _animationFrame = (_animationFrame + 1) % _frames.Length;
        _sprite.Cell = _frames[_animationFrame];
    }
}
