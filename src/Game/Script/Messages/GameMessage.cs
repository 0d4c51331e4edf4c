namespace Quillmere;

public enum ChatWindowPosition { Top = 0, Middle = 1, Bottom = 2 }

/// <summary>
/// Where scripts and the message window meet: a script posts lines and choices here, the window shows them and leaves the
/// answer. The face and the window's options belong to the save.
/// </summary>
public static class GameMessage
{
    public const int MOST_LINES = 8;

    /// <summary>More don't fit the window.</summary>
    public const int MOST_CHOICES = 4;

    /// <summary>As the script wrote them, choices included.</summary>
    public static List<string> TextLines { get; } = [];

    /// <summary>Whose script speaks.</summary>
    public static int EventId { get; set; }

    /// <summary>The first line that is a choice; -1 when there is none.</summary>
    public static int FirstChoiceIndex { get; set; } = -1;

    /// <summary>How many choices there are.</summary>
    public static int LastChoiceIndex { get; set; }

    /// <summary>By line.</summary>
    public static bool[] DisabledChoiceIndexes { get; private set; } = new bool[MOST_LINES];

    /// <summary>The answer that Cancel gives; -1 refuses it.</summary>
    public static int ChoiceCancelledIndex { get; set; } = -1;

    /// <summary>Posted and not yet acknowledged.</summary>
    public static bool MessagePending { get; set; }

    /// <summary>The window is on the screen.</summary>
    public static bool Visible { get; set; }

    public static GameInterpreter? Caller { get; set; }

    /// <summary>The last answer, from 0.</summary>
    public static int SelectedChoiceIndex { get; set; }

    /// <summary>A script has changed the window's options. They go back when the player can act again.</summary>
    public static bool HasCustomSettingsSet { get; private set; }

    public static string FaceName
    {
        get => Saved.ChatWindowFaceName;
        set => Saved.ChatWindowFaceName = value;
    }

    public static int FaceIndex
    {
        get => Saved.ChatWindowFaceId;
        set => Saved.ChatWindowFaceId = value;
    }

    public static bool FaceFlipped
    {
        get => Saved.ChatWindowFaceHorizontalFlip;
        set => Saved.ChatWindowFaceHorizontalFlip = value;
    }

    public static bool FaceRightAligned
    {
        get => Saved.ChatWindowRightAlignFace;
        set => Saved.ChatWindowRightAlignFace = value;
    }

    /// <summary>Only the text, without a window.</summary>
    public static bool Transparent
    {
        get => Saved.ChatWindowTransparent == 1;
        set => Customise(ref Saved.ChatWindowTransparent, value ? 1 : 0);
    }

    public static ChatWindowPosition WindowPosition
    {
        get => (ChatWindowPosition)Saved.ChatWindowVerticalPosition;
        set => Customise(ref Saved.ChatWindowVerticalPosition, (int)value);
    }

    public static bool PreventWindowFromObscuringPlayer
    {
        get => Saved.ChatWindowPreventOverlappingPlayer == 1;
        set => Customise(ref Saved.ChatWindowPreventOverlappingPlayer, value ? 1 : 0);
    }

    /// <summary>Otherwise the map stands still while the window shows.</summary>
    public static bool AllowOtherEventsToMove
    {
        get => Saved.ChatWindowContinueEventsWhileShowing == 1;
        set => Customise(ref Saved.ChatWindowContinueEventsWhileShowing, value ? 1 : 0);
    }

    private static SystemSaveData Saved => MainData.SaveData.System;

    public static void Init() => FullClear();

    public static void FullClear()
    {
        SemiClear();
        FaceName = "";
        FaceIndex = 0;
        AllowOtherEventsToMove = true;
    }

    /// <summary>Below the lines that were posted already.</summary>
    /// <param name="cancelled">The answer that Cancel gives; -1 refuses it.</param>
    public static void AddChoices(IReadOnlyCollection<string> choices, int cancelled)
    {
        FirstChoiceIndex = TextLines.Count;
        LastChoiceIndex = Math.Min(choices.Count, MOST_CHOICES);
        ChoiceCancelledIndex = cancelled;
        TextLines.AddRange(choices.Take(MOST_CHOICES));
    }

    /// <summary>The message is over. The answer and the face stay.</summary>
    public static void SemiClear()
    {
        TextLines.Clear();
        DisabledChoiceIndexes = new bool[MOST_LINES];
        FirstChoiceIndex = -1;
        LastChoiceIndex = 0;
        ChoiceCancelledIndex = -1;
    }

    public static void ClearCustomSettings()
    {
        Transparent = false;
        WindowPosition = ChatWindowPosition.Bottom;
        AllowOtherEventsToMove = true;
        PreventWindowFromObscuringPlayer = false;
        HasCustomSettingsSet = false;
    }

    /// <summary>Whoever spoke is gone: nobody will acknowledge the message.</summary>
    internal static void Abandon()
    {
        SemiClear();
        MessagePending = Visible = false;
        EventId = 0;
        Caller = null;
    }

    internal static void StartOver()
    {
        Abandon();
        HasCustomSettingsSet = false;
    }

    private static void Customise(ref int saved, int value)
    {
        saved = value;
        HasCustomSettingsSet = true;
    }
}
