/*
 * Holds battle-style effects as plain data: an Animation has frames, and each frame its cells.
 * Sounds, flashes and shakes lie in a separate list beside the frames.
 */
namespace Quillmere;

public enum AnimationScope { Single = 0, Screen = 1 }

public enum AnimationPosition { Head = 0, Center = 1, Feet = 2 }

public enum FlashScope { None = 0, Target = 1, Screen = 2 }

/// <summary>Cells of a sheet put together frame by frame, with the sounds, flashes and shakes that go with them.</summary>
public sealed class Animation : IRecord
{
    public int Id;
    public string TextureName = "";
    public bool HasLargeCellSize;
    public AnimationScope Scope;
    /// <summary>
    /// Data that names no position gets Feet, not Head, the enum's zero.
    /// </summary>
    public AnimationPosition PerTargetPosition = AnimationPosition.Feet;
    public AnimationFrame[] Frames = [];
    public AnimationTiming[] FrameTimings = [];

    int IRecord.Id => Id;
}

public sealed class AnimationFrame
{
    public AnimationCellData[] Cells = [];
}

public sealed class AnimationCellData
{
    public int CellId;
    public int X;
    public int Y;
    public int ToneRed = 100;
    public int ToneGreen = 100;
    public int ToneBlue = 100;
    public int ToneGray = 100;
    /// <summary>
    /// Starts at 0, unlike the tones above, which start at 100.
    /// </summary>
    public int Opacity;
}

public sealed class AnimationTiming
{
    /// <summary>
    /// Ties the timing to a frame by number, so inserting or removing frames shifts what it points
    /// at.
    /// </summary>
    public int FrameIndex;
    public Sound SoundEffect = new();
    public FlashScope FlashScope;
    public int FlashRed = 31;
    public int FlashGreen = 31;
    public int FlashBlue = 31;
    public int FlashPower = 31;
    public int ScreenShake;
}
