/*
 * Shows two options with their bars and a timer, counts the votes for each, and applies the winner
 * at the end. The constructor builds the display, UpdateVotes adds new votes and refreshes it, and
 * FinishPolling hides it and decides. The bars are given functions that read the counts from this
 * poll, so a changed count needs no message to them.
 */
namespace Quillmere;

/// <summary>Two things that may happen to the party, along the bottom of the screen. After half a minute one of them does.</summary>
public sealed class BinarySelectionPoll : StreamingPoll
{
    /// <summary>
    /// Votes are compared with these exactly, so "#a" counts for neither.
    /// </summary>
    private const string A = "#A", B = "#B";
    private const int Z = (int)ZLayer.Menus - 10;
    /// <summary>
    /// LEFT is where the first option's texts begin, RIGHT where the second's end, and CENTER_X the
    /// middle of the timer. A text 40 wide on the right starts at 272 - 40 = 232.
    /// </summary>
    private const int LEFT = 52, CENTER_X = 162, RIGHT = 272, BAR_WIDTH = 100;
    private const int COMMAND_Y = 213, BAR_Y = 216, TIMER_Y = 220, NAME_Y = 231;

    private readonly BinaryPollOption _optionA, _optionB;
    private readonly IHudBar _optionABar, _optionBBar;
    private readonly TextBlock _timerText;
    /// <summary>
    /// The number that the timer shows, so that its text is set only when the second changes.
    /// </summary>
    private int _previousSecondsRemaining;

    public BinarySelectionPoll() : this(BinaryPollOptionFactory.GetRandomOptionPair())
    {
    }

    /// <summary>
    /// Needs at least two options and ignores any after them.
    /// </summary>
    internal BinarySelectionPoll(BinaryPollOption[] options)
    {
        (_optionA, _optionB) = (options[0], options[1]);
        // Purple letters would be lost among flowers and roofs.
        Own(TransitionManager.CreateAlphaWindow(28, 210, 266, 30, Color.Black.WithAlpha(0.65f), Z - 2));
        _optionABar = ShowOption(_optionA, A, iconX: 32, barX: 48, textX: static _ => LEFT, static poll => poll.OptionAVotes);
        _optionBBar = ShowOption(_optionB, B, iconX: 274, barX: 168, textX: static width => RIGHT - width, static poll => poll.OptionBVotes);
        _timerText = Own(new TextBlock(static width => CENTER_X - width / 2, TIMER_Y, Z, "", GameFont.GetColor(SystemColor.Purple), GameFontType.FloatingText));
        // Must follow the creation of _timerText, which starts out empty.
        ShowTime();
    }

    public override string[] Commands { get; } = [A, B];

    public override bool HasPollTimer => true;

    public override int PollDuration => 30;

    public int OptionAVotes { get; private set; }

    public int OptionBVotes { get; private set; }

    /// <summary>
    /// Both bars measure against this: 3 votes to 1 are shown as 3 of 4 and 1 of 4.
    /// </summary>
    public int TotalVotes => OptionAVotes + OptionBVotes;

    /// <summary>
    /// The counts run on from call to call, so newVotes may hold only what hasn't been counted yet.
    /// The timer and bars are refreshed even when it is empty.
    /// </summary>
    protected override void UpdateVotes(List<StreamingPollEntry> newVotes)
    {
        foreach (var entry in newVotes)
        {
            if (entry.Vote == A)
                OptionAVotes++;
            else if (entry.Vote == B)
                OptionBVotes++;
        }
        if (SecondsRemaining != _previousSecondsRemaining)
            ShowTime();
        _optionABar.Update();
        _optionBBar.Update();
    }

    protected override void FinishPolling()
    {
        base.FinishPolling();
        ShowUI = false;
        // A tie is settled by a toss, and 0 to 0 is a tie too, so something happens even if nobody
        // votes.
        bool aWins = OptionAVotes == OptionBVotes ? Dice.Range(0, 2) == 0 : OptionAVotes > OptionBVotes;
        var winner = aWins ? _optionA : _optionB;
        winner.Apply();
        Logging.LogMessage($"Poll: {_optionA.Name} {OptionAVotes}, {_optionB.Name} {OptionBVotes}. Applied {winner.Name}.");
    }

    /// <summary>
    /// The texts get their x from their own width through textX, which lets one method lay out both
    /// the left and the right side.
    /// </summary>
    private TallHudBar<BinarySelectionPoll> ShowOption(
        BinaryPollOption option, string command, int iconX, int barX, Func<int, int> textX, Func<BinarySelectionPoll, int> votes)
    {
        Own(SpriteUtility.CreateSprite(iconX, BAR_Y, Z, option.IconTexture, name: "Poll Icon", sourceRect: option.IconRect));
        Own(new TextBlock(textX, COMMAND_Y, Z + 2, command, GameFont.GetColor(SystemColor.Purple), GameFontType.OutlinedMenuText, doNotLocalize: true));
        Own(new TextBlock(textX, NAME_Y, Z, option.Name, font: GameFontType.OutlinedMenuText));
        return Own(new TallHudBar<BinarySelectionPoll>(
            this, barX, BAR_Y, Z, BAR_WIDTH, votes, static poll => poll.TotalVotes, GameFont.GetColor(SystemColor.Highlight)));
    }

    private void ShowTime()
    {
        _previousSecondsRemaining = SecondsRemaining;
        _timerText.SetText(SecondsRemaining.ToString(PlayerSettings.CultureInfo));
    }
}
