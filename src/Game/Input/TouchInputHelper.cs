namespace Quillmere;

/// <summary>For tests: the fingers that are on the screen now.</summary>
public static class TouchInputHelper
{
    private static readonly List<Touch> _touches = [];

    /// <returns>The same list each time, filled anew.</returns>
    public static List<Touch> GetTouches()
    {
        _touches.Clear();
        _touches.AddRange(Devices.Touch.Touches);
        return _touches;
    }
}
