namespace Quillmere;

/// <summary>A picture that a script shows over the map.</summary>
public sealed class PictureSaveData
{
    public int Id;
    public string TextureName = "";
    public int ZLayer;
    public bool ScrollWithMap;
    public Vector2 ScreenPositionWhenCreated;
    public bool EraseOnMapChange;
    public bool AffectedByTint;
    public bool AffectedByFlash;
    public bool AffectedByScreenShake;
    public Vector2 Position;
    public Color Color;
    public PictureTransform Transform = new();
}

/// <summary>Where a picture is moving and which colour it takes on.</summary>
public sealed class PictureTransform
{
    public float TransformTimeRemaining;
    public bool HasDestinationPosition;
    public Vector2 DestinationPosition;
    public bool HasDestinationColor;
    public Color DestinationColor;
}
