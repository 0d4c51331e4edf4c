namespace Quillmere;

/// <summary>Switches, variables, music and the message window's settings.</summary>
public sealed class SystemSaveData
{
    public Music? CachedMusic;
    public Music? MusicBeforeBattle;
    public Music CurrentMusic = new() { name = Music.OFF };
    public Sound? CurrentAmbience;
    public Music? BattleMusic;
    public Music? VictoryMusic;

    /// <summary>The switch with id n stands at n - 1; so do the variables.</summary>
    public bool[] Switches = [];

    public int[] Variables = [];
    public int ChatWindowFaceId;
    public string ChatWindowFaceName = "";
    public bool ChatWindowFaceHorizontalFlip;
    public bool ChatWindowRightAlignFace;
    public int ChatWindowTransparent;
    public int ChatWindowPreventOverlappingPlayer = 1;
    public int ChatWindowContinueEventsWhileShowing;
    public int ChatWindowVerticalPosition = 2;
}
