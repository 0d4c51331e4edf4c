using System.ComponentModel;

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
    [Description("More Info")] MoreInfo = 13,
    [Description("Page Left")] PageLeft = 14,
    [Description("Page Right")] PageRight = 15,
    DebugSpeed = 16,
    DebugThrough = 17,
}
