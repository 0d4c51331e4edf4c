namespace Quillmere;

/// <summary>Animations that play once, and are let go when they are done.</summary>
public sealed class AnimationList : IDisposable
{
    private readonly List<IAnimation> _animations = [];

    public bool IsPlaying => _animations.Count > 0;

    public void Add(IAnimation animation) => _animations.Add(animation);

    public void Update()
    {
        // One that ends may start the next.
        for (int i = 0; i < _animations.Count; i++)
        {
            var animation = _animations[i];
            animation.Update();
            if (!animation.IsDone)
                continue;
            animation.Dispose();
            _animations.RemoveAt(i--);
        }
    }

    public void Dispose()
    {
        foreach (var animation in _animations)
            animation.Dispose();
        _animations.Clear();
    }
}
