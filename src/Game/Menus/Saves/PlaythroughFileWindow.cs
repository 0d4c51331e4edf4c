/*
 * Shows one playthrough as a box with three labelled rows, filled once in the constructor from the
 * save the caller passes as the latest. Frame, title and clean-up come from the base class, and
 * the load menu uses PlaythroughId to open or delete the saves behind it.
 */
namespace Quillmere;

/// <summary>One of the player's stories, as far as its newest save has come.</summary>
public sealed class PlaythroughFileWindow : SavedGameWindow
{
    private const int LABEL_WIDTH = 65;

    private static readonly (string Label, int Y, Func<SaveMetaData, string> Value)[] ROWS =
    [
        ("Level:", 21, static save => save.PartyLevel.ToString(PlayerSettings.CultureInfo)),
        ("Elapsed Time:", 33, static save => FormatElapsedTime(save.ElapsedTime)),
        ("Latest Save:", 45, static save => save.LocalizedTimestampDisplay),
    ];

    /// <param name="number">Its place in the list.</param>
    public PlaythroughFileWindow(int z, int number, string playthroughId, SaveMetaData latestSave)
        : base(z, 61, latestSave,
            playthroughId == PlayerSettings.EPILOGUE_PLAYTHROUGH_GUID ? "Epilogue" : LoadMenuText.PlaythroughLabel, number)
    {
        PlaythroughId = playthroughId;
        foreach (var (label, y, value) in ROWS)
        {
            var row = Own(new StatRow<SaveMetaData, string>(LEFT, y, label, value, LABEL_WIDTH, 0,
                valueAlignment: HorizontalAlignment.Left, zOffset: z - (int)ZLayer.Menus));
            row.SetParent(RootNode);
            // The functions in ROWS return finished text, such as 01:01:05, which is not to be
            // looked up as a translation.
            row.ValueLabel.DoNotLocalize = true;
            row.UpdateValue(latestSave);
        }
    }

    public string PlaythroughId { get; }

    public override int Height => 60;
}
