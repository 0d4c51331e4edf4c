namespace Quillmere;

/// <summary>Lets a picture turn slowly about its upright axis, like a sign on a string.</summary>
public sealed class RotateObject : Behaviour
{
    private const float DEGREES_PER_SECOND = 7;

    public bool Rotate { get; set; } = true;

    public override void Frame()
    {
        if (Rotate && Node is Sprite sprite)
            sprite.Turn += DEGREES_PER_SECOND * GameTime.DeltaTime;
    }
}
