/*
 * Holds one panorama's state as plain fields, kept in the Panoramas array of SaveFile and written
 * with it.
 */
namespace Quillmere;

/// <summary>A wide picture that drifts behind or before the map.</summary>
public sealed class PanoramaSaveInfo
{
    public bool Visible;
    public Color Color;
    public float ScrollSpeed;
    public bool AffectedByScreenTint;
    public bool ScrollWithMap;
    public float RepeatDelay;
    public float StartDelayRemaining;
    /// <summary>
    /// Tells whether the next field counts, since a Vector3 has no null and zero is a position too.
    /// </summary>
    public bool HasSingleRepeatedSpritePosition;
    public Vector3 SingleRepeatedSpritePosition;
    public Vector3[] SeamlessSpritePositions = [];
    public int Z;
    public string TextureName = "";
}
