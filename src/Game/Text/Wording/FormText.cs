/*
 * Supplies the wording of three forms: the name of a chat channel, the bug report and the testers'
 * tools. Buttons common to forms come first, then a group for each form. Most texts are complete,
 * but those that report a position or a finished cheat have slots for the caller to fill.
 */
namespace Quillmere;

/// <summary>The forms of streamers and testers.</summary>
public static class FormText
{
    public const string EscapeCloses = "Esc closes";
    public const string Submit = "Submit";
    public const string Cancel = "Cancel";
    public const string Close = "Close";

    public const string ChannelHeading = "Channel name";
    public const string ChannelHint = "Its chat votes on what happens to you.";
    public const string WhenPollsCome = "Every few minutes, in open country only.";

    public const string BugReportHeading = "Bug report";
    public const string BugTitle = "Title:";
    public const string BugDescription = "What happened?";
    public const string BugAttachments = "Screenshot, saves and log go along.";
    /// <summary>
    /// Asks for either one, so it suits only a report in which both the title and the description
    /// are empty.
    /// </summary>
    public const string NothingEntered = "Please enter a title or description.";
    /// <summary>
    /// Ends in "Reason:", so the cause has to be put after it; UploadFailed ends in "Details:" for
    /// the same purpose.
    /// </summary>
    public const string GatheringFailed = "Failed to gather files for bug submission.  Reason:";
    public const string StillGathering = "Hang on, gathering files to upload..";
    public const string UploadDone = "Done!";
    public const string UploadFailed = "Trello API failed, bug info saved locally.  Please check your network connection.  Details:";

    public const string ToolsHeading = "Testers' tools";
    public const string AddLevel = "Add a level";
    public const string AddItems = "Add items and gold";
    public const string AddRecipes = "Add recipes";
    public const string AddQuestItems = "Add quest items";
    public const string AddQuests = "Add quests";
    public const string Invulnerable = "Invulnerable";
    public const string AdvanceQuest = "Advance quest";
    public const string ChooseSpecClass = "Choose class";
    public const string UnlockAchievement = "Unlock achievement";
    public const string TeleportMap = "Map";
    public const string Teleport = "Teleport";
    /// <summary>
    /// Takes three values in this order: map, X, Y. With 12, 3 and 4 it reads "You are on map 12,
    /// at X 3, Y 4."; string.Format throws if fewer are given.
    /// </summary>
    public const string Whereabouts = "You are on map {0}, at X {1}, Y {2}.";
    /// <summary>
    /// Points to the log, so the reason must be written there before this is shown.
    /// </summary>
    public const string NoTeleport = "No way there from here. The log says why.";
    public const string CheatDone = "Done: {0}";
    public const string NothingToDo = "There is nothing to do.";
}
