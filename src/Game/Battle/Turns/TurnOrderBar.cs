/*
 * Draws the turn order as two rows of icons, the current round on the left and the forecast on the
 * right. TurnOrderQueue owns the order: it passes whole rounds to ShowCurrentRound and
 * ShowNextRound, which match the icons to the battlers through Fit and set them down through
 * Place. For movement it asks Slide for an animator and updates that itself. Placing a row also
 * resets icons that are under way, so the queue lets its slides show their icons again afterwards.
 * When the forecast has slid over, BeginNextRound swaps the two lists.
 */
namespace Quillmere;

/// <summary>The strip at the top of a battle: who is still to act in this round, and further right, close together, the next one.</summary>
public sealed class TurnOrderBar : Composite
{
    public const int TURN_ICON_FLOAT_DISTANCE = 3;
    public const float TURN_ICON_FLOAT_MOVEMENT_INTERVAL = 0.2f;
    public const float CURRENT_ROUND_ICON_SLIDE_DURATION = 0.2f, CURRENT_ROUND_ICON_REPOSITION_SLIDE_DURATION = 0.3f;
    public const float NEXT_ROUND_ICON_SLIDE_DURATION = 0.2f, NEXT_ROUND_ICON_MOVE_TIME = 0.3f, DEAD_ICON_FADE_TIME = 1;

    private const int Z = (int)ZLayer.BattleUI + 1;
    /// <summary>
    /// Heights grow downwards: a fading icon sinks from 24 to 30, a lifted one rises to 19. An icon
    /// is 18 wide and placed by its left corner, so -19 puts it just out of sight.
    /// </summary>
    private const int BOTTOM = 24, SINKS = 6, LIFTED = 5, BEYOND_THE_EDGE = -19;
    private const int ICON = 18, CURRENT_ROUND_BEGINS = 11, ARROW_BEGINS = 210, LEFT_FREE = 2;

    // Each icon lies on the one behind it, and the last of a crowd still on the bar.
    private const int FRONT = Z + 64;

    private readonly Sprite _background, _turnOrderBar;
    /// <summary>
    /// The index in a list is the slot on the bar. Both lists keep the order of the round last
    /// shown.
    /// </summary>
    private List<TurnOrderIcon> _currentRoundTurnOrderIcons = [], _nextRoundTurnOrderIcons = [];
    private bool _turnIconMovingUp;
    private int _turnIconRemainingDistance;
    private float _turnIconTimeUntilNextMovement;

    public TurnOrderBar()
    {
        _background = Own(SpriteUtility.CreateSprite(GameScreen.MinScreenX, 0, Z - 1,
            ResourceUtility.LoadTexture("Menus", "TurnQueueBackground"), name: "Turn Order Background"));
        _turnOrderBar = Own(SpriteUtility.CreateSprite(GameScreen.MinScreenX, 0, Z,
            ResourceUtility.LoadTexture("Picture", "Turn Order Bar"), name: "Turn Order Icons"));
        RestartFloating();
    }

    public IReadOnlyList<TurnOrderIcon> CurrentRoundIcons => _currentRoundTurnOrderIcons;

    public IReadOnlyList<TurnOrderIcon> NextRoundIcons => _nextRoundTurnOrderIcons;

    /// <param name="icons">How many share the row. A crowd moves up.</param>
    public static int GetCurrentRoundIconPositionX(int slot, int icons) =>
        GameScreen.MinScreenX + CURRENT_ROUND_BEGINS + slot * Stride(21, icons, ARROW_BEGINS - CURRENT_ROUND_BEGINS);

    /// <inheritdoc cref="GetCurrentRoundIconPositionX"/>
    public static int GetNextRoundIconPositionX(int slot, int icons)
    {
        // The forecast starts further right on wider screens, and its room ends two pixels before
        // the right edge.
        int begins = GameScreen.MinScreenX + CustomSettings.CurrentAspectRatio switch
        {
            AspectRatio.Ratio16x9 => 230,
            AspectRatio.Ratio16x10 => 225,
            _ => 220,
        };
        return begins + slot * Stride(10, icons, GameScreen.MaxScreenX - LEFT_FREE - begins);
    }

    /// <summary>
    /// Compares by reference; null when the battler has no icon in this row.
    /// </summary>
    public TurnOrderIcon? GetCurrentRoundIconForBattler(ITurnTaker battler) => _currentRoundTurnOrderIcons.Find(icon => icon.Owner == battler);

    public TurnOrderIcon? GetNextRoundIconForBattler(ITurnTaker battler) => _nextRoundTurnOrderIcons.Find(icon => icon.Owner == battler);

    public void ShowCurrentRound(IReadOnlyList<ITurnTaker> round)
    {
        // Must come first: afterwards the row has as many icons as the round has battlers, in the
        // same order, so one index serves both.
        Fit(_currentRoundTurnOrderIcons, round);
        for (int i = 0; i < round.Count; i++)
        {
            _currentRoundTurnOrderIcons[i].SetBattlerAndSprite(round[i], grayscale: round[i].TurnsStunned > 0);
            // The dead keep their slot but are hidden. One that is still fading is made visible
            // again by its animator.
            _currentRoundTurnOrderIcons[i].Visible = !round[i].IsDead;
        }
        Place(_currentRoundTurnOrderIcons, GetCurrentRoundIconPositionX);
    }

    /// <param name="currentRound">A stun that ends in it leaves its battler in colour.</param>
    public void ShowNextRound(IReadOnlyList<ITurnTaker> round, IReadOnlyList<ITurnTaker> currentRound)
    {
        Fit(_nextRoundTurnOrderIcons, round);
        // Whoever still acts in this round uses up a turn of stun before the next. With one turn
        // left they are shown in colour there, with two in grey; someone not in this round is grey
        // from one turn on.
        for (int i = 0; i < round.Count; i++)
            _nextRoundTurnOrderIcons[i].SetBattlerAndSprite(round[i], grayscale: round[i].TurnsStunned > (currentRound.Contains(round[i]) ? 1 : 0));
        Place(_nextRoundTurnOrderIcons, GetNextRoundIconPositionX);
    }

    /// <summary>The icons of the forecast, which have slid over, are those of the round from now on.</summary>
    public void BeginNextRound() =>
        (_currentRoundTurnOrderIcons, _nextRoundTurnOrderIcons) = (_nextRoundTurnOrderIcons, _currentRoundTurnOrderIcons);

    /// <summary>Sets an icon off to where this kind of slide leads. The caller updates what it gets.</summary>
    public TurnIconAnimator Slide(TurnAnimationType type, TurnOrderIcon icon, ITurnTaker? battler, Action? whenDone)
    {
        // The lift lasts for the whole slide, because the destination below takes over the icon's
        // present height.
        if (type == TurnAnimationType.MoveToEndOfCurrentRound)
            icon.Position = icon.Position with { Y = BOTTOM - LIFTED };
        int currentIcons = _currentRoundTurnOrderIcons.Count, nextIcons = _nextRoundTurnOrderIcons.Count;
        // The icon has to be in the row its type speaks of, since its slot is looked up there.
        // Whoever leaves is still counted when gaps are closed, hence both subtractions: of five
        // icons, the one at index 2 heads for slot 1 in a row of four. The last case serves the
        // change of rounds and leads from the forecast's slot to the same slot on the left.
        var (x, seconds) = type switch
        {
            TurnAnimationType.SlideDownAndFadeOut => (icon.Position.X, DEAD_ICON_FADE_TIME),
            TurnAnimationType.MoveToEndOfCurrentRound =>
                (GetCurrentRoundIconPositionX(currentIcons - 1, currentIcons), CURRENT_ROUND_ICON_REPOSITION_SLIDE_DURATION),
            TurnAnimationType.SlideLeftAndRemove => (GameScreen.MinScreenX + BEYOND_THE_EDGE, CURRENT_ROUND_ICON_SLIDE_DURATION),
            TurnAnimationType.SlideLeftToFillGapsCurrentRound =>
                (GetCurrentRoundIconPositionX(_currentRoundTurnOrderIcons.IndexOf(icon) - 1, currentIcons - 1), CURRENT_ROUND_ICON_SLIDE_DURATION),
            TurnAnimationType.SlideLeftToFillGapsNextRound =>
                (GetNextRoundIconPositionX(_nextRoundTurnOrderIcons.IndexOf(icon) - 1, nextIcons - 1), NEXT_ROUND_ICON_SLIDE_DURATION),
            _ => (GetCurrentRoundIconPositionX(_nextRoundTurnOrderIcons.IndexOf(icon), nextIcons), NEXT_ROUND_ICON_MOVE_TIME),
        };
        bool fades = type == TurnAnimationType.SlideDownAndFadeOut;
        // For a fade only the height matters, as the animator keeps the icon at the x of its row.
        var destination = new Vector2(x, fades ? BOTTOM + SINKS : icon.Position.Y);
        return new TurnIconAnimator(icon, destination, Color.White.WithAlpha(fades ? 0 : 1), seconds, type, battler, whenDone);
    }

    public void HighlightBattler(ITurnTaker battler)
    {
        // A battler may have an icon in both rows, in one or in none; a missing one is passed
        // over.
        GetCurrentRoundIconForBattler(battler)?.Highlighted = true;
        GetNextRoundIconForBattler(battler)?.Highlighted = true;
    }

    public void UnhighlightAll()
    {
        foreach (var icon in _currentRoundTurnOrderIcons.Concat(_nextRoundTurnOrderIcons))
            icon.Highlighted = false;
    }

    /// <summary>Who acts bobs up and down.</summary>
    public void UpdateFloatingIcon()
    {
        if (_currentRoundTurnOrderIcons.Count == 0)
            return;
        // One pixel every 0.2 seconds, three up and three down, so a full bob takes about 1.2
        // seconds. A call moves the icon by one pixel at most, even after a long frame.
        _turnIconTimeUntilNextMovement -= GameTime.DeltaTime;
        if (_turnIconTimeUntilNextMovement > 0)
            return;
        _turnIconTimeUntilNextMovement = TURN_ICON_FLOAT_MOVEMENT_INTERVAL;
        _currentRoundTurnOrderIcons[0].Position += new Vector2(0, _turnIconMovingUp ? -1 : 1);
        if (--_turnIconRemainingDistance > 0)
            return;
        _turnIconRemainingDistance = TURN_ICON_FLOAT_DISTANCE;
        _turnIconMovingUp = !_turnIconMovingUp;
    }

    public void RestartFloating() =>
        (_turnIconMovingUp, _turnIconRemainingDistance, _turnIconTimeUntilNextMovement) = (true, TURN_ICON_FLOAT_DISTANCE, TURN_ICON_FLOAT_MOVEMENT_INTERVAL);

    /// <summary>Follows the screen's left edge.</summary>
    public void SetAspectRatio()
    {
        // The strips are placed in world units, while the icons take virtual pixels and convert
        // them themselves.
        foreach (var strip in (ReadOnlySpan<Sprite>)[_background, _turnOrderBar])
            strip.Position = strip.Position with { X = GameScreen.MinScreenX / SpriteUtility.PIXELS_PER_UNIT };
        Place(_currentRoundTurnOrderIcons, GetCurrentRoundIconPositionX);
        Place(_nextRoundTurnOrderIcons, GetNextRoundIconPositionX);
    }

    /// <summary>
    /// The usual distance, or less if the last icon would leave the room. The current round has 199
    /// pixels: nine icons keep 21, ten get 181 / 9 = 20 and end at 180 + 18 = 198. Fewer than two
    /// icons need no distance, and the check avoids a division by zero.
    /// </summary>
    private static int Stride(int usual, int icons, int room) => icons < 2 ? usual : Math.Min(usual, (room - ICON) / (icons - 1));

    private static void Place(List<TurnOrderIcon> row, Func<int, int, int> xOfSlot)
    {
        for (int i = 0; i < row.Count; i++)
            row[i].Position = new Vector2(xOfSlot(i, row.Count), BOTTOM);
    }

    // All keep their own icons, for some may be on their way.
    private void Fit(List<TurnOrderIcon> row, IReadOnlyList<ITurnTaker> round)
    {
        // Before the search, or a battler who got up again would be handed their destroyed icon.
        row.RemoveAll(static icon => icon.Disposed);
        for (int i = 0; i < round.Count; i++)
        {
            // Found by owner, so an icon keeps its place on the screen and any slide that holds it
            // stays valid. A battler is expected once per round, since a found icon is moved and
            // not copied.
            var icon = row.Find(icon => icon.Owner == round[i]) ?? new TurnOrderIcon(round[i], _turnOrderBar);
            row.Remove(icon);
            // Slots 0 to i - 1 are already filled, so i is never past the end. Icons without a
            // battler in the round are pushed to the back.
            row.Insert(i, icon);
            // Steps of two, because the highlight and the border lie one above their icon. Slot 0
            // gets 64 above the strip, slot 1 gets 62.
            icon.Z = FRONT - 2 * i;
        }
        // What is left behind the last slot belongs to battlers who are no longer in the round. A
        // slide still holding such an icon sees it disposed and ends at its next update.
        while (row.Count > round.Count)
        {
            row[^1].Dispose();
            row.RemoveAt(row.Count - 1);
        }
    }
}
