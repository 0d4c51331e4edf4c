namespace Quillmere;

/// <summary>Whom a script means when it gives no event's own id.</summary>
public static class CharacterEventIds
{
    public const int None = 10000;
    public const int Player = 10001;
    public const int Boat = 10002;
    public const int Ship = 10003;
    public const int Airship = 10004;

    /// <summary>The event on whose behalf the script runs.</summary>
    public const int ThisEvent = 10005;
}
