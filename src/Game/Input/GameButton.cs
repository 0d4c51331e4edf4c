namespace Quillmere;

/// <summary>What a player can ask for, whatever key or pad button it sits on. The numbers are stored in the settings file.</summary>
public enum GameButton
{
    None = 0,
    Action = 1,
    Cancel = 2,
    Crawl = 3,
    Settings = 4,
    Placeholder = 5,
    Left = 6,
    Right = 7,
    Up = 8,
    Down = 9,
    Map = 10,
    Jump = 11,
    Menu = 12,
    MoreInfo = 13,
    PageLeft = 14,
    PageRight = 15,
    DebugSpeed = 16,
    DebugThrough = 17,
}
