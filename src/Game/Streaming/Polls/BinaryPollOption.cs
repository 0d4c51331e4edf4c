namespace Quillmere;

/// <summary>Something that the audience can vote for.</summary>
public abstract class BinaryPollOption(string name, string iconName, Rect? iconRect)
{
    public string Name { get; } = name;

    public Texture? IconTexture => PollIcons.Load(iconName);

    /// <summary>None: all of the picture.</summary>
    public Rect? IconRect { get; } = iconRect;

    public abstract void Apply();
}

public sealed class GenericBinaryPollOption(string name, string iconName, Rect? iconRect, Action applyAction) : BinaryPollOption(name, iconName, iconRect)
{
    public override void Apply() => applyAction();
}
