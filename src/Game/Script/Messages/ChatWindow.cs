namespace Quillmere;

/// <summary>
/// Shows what scripts say. It types a message letter by letter, a page at a time, waits until the player has read it and
/// lets him answer. Scripts post their lines in <see cref="GameMessage"/>; what the codes in a line do is up to <see cref="ChatTypesetter"/>.
/// </summary>
public sealed class ChatWindow : Window
{
    internal const int SLOWEST_SPEED = 20;

    private const int ROWS = 4, ROW_HEIGHT = 16, WIDTH = 320, HEIGHT = 80;
    private const int FIRST_TEXT_Y = 12, PLACES_APART = 80, LOWER_SCREEN = 160;
    private const int TEXT_X = 10, TEXT_X_BESIDE_FACE = 74, CHOICE_IDENT_AMOUNT = 22;
    private const int CURSOR_X = 11, CURSOR_X_BESIDE_FACE = 66;
    private const int FACE_X = 14, FACE_X_AT_RIGHT = 248, FACE_Y = 16;

    // In sixtieths of a second. A script's speed leads here twice: to the window's speed, and from that to the pause after each letter.
    private static readonly int[] DISPLAY_SPEEDS = [0, 0, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11];

    private static readonly List<ChatWindow> _instances = [];

    private readonly Sprite _selectionCursor;
    private ChatWindowPage? _page;
    private string[] _previousTextLines = [];
    private int _currentCharIndex;
    private int _nextEvent;
    private int _currentSpeed;
    private int _selectedRowIndex;
    private float _waitTimeRemaining;
    private bool _writingText;
    private bool _waitingForInput;
    private bool _selectingOption;
    private bool _closeNextFrame;

    /// <param name="backgroundOpacity">0 leaves it as windows have it.</param>
    public ChatWindow(int backgroundOpacity)
    {
        _instances.Add(this);
        GameMessage.Init();
        ShowFrameAndBackground = true;
        if (backgroundOpacity > 0)
            BackgroundOpacity = backgroundOpacity;
        UpdatePositionAndBounds(0, 0, WIDTH, HEIGHT);
        Visible = false;
        _selectionCursor = SpriteUtility.CreateSprite(0, 0, Z + 5, ResourceUtility.LoadTexture("Menus", "OptionCursor"), WindowNode, "Cursor");
        _selectionCursor.Active = false;
    }

    public static bool HasMorePages => GameMessage.TextLines.Count > 0;

    /// <summary>The lines that wait for a key or an answer, before they are translated.</summary>
    internal static string[]? PageAtRest => _instances.Find(static window => window._waitingForInput)?._previousTextLines;

    // The player stays in sight, if the script wishes so. In a battle it doesn't matter where she stands on the map.
    private static int TextStartY =>
        GameMessage.PreventWindowFromObscuringPlayer && !IsInBattle && MainData.GamePlayer is { Sprite: not null, Visible: true } player
            ? FIRST_TEXT_Y + (player.ScreenY < LOWER_SCREEN ? PLACES_APART * 2 : 0)
            : FIRST_TEXT_Y + PLACES_APART * (int)GameMessage.WindowPosition;

    private static bool HasFaceAtLeft => GameMessage.FaceName.Length > 0 && !GameMessage.FaceRightAligned;

    private static bool HasChoices => GameMessage.LastChoiceIndex > 0;

    private static bool IsInBattle => GameScene.CurrentSceneType == GameSceneType.Battle;

    /// <summary>The language has changed: what is on the screen is said again.</summary>
    public static void RefreshAllInstances()
    {
        foreach (var window in _instances)
            window.LanguageChanged();
    }

    public override void Update()
    {
        base.Update();
        if (_waitTimeRemaining > 0 && (_waitTimeRemaining -= GameTime.DeltaTime) > 0)
            return;
        if (_closeNextFrame)
        {
            _closeNextFrame = false;
            GameMessage.Visible = true;
            if (!HasMorePages)
            {
                if (IsInBattle)
                {
                    Clear();
                    Visible = false;
                }
                else
                {
                    SetCloseAnimation();
                    // Its first step, so that it never stands there empty.
                    base.Update();
                }
                return;
            }
        }
        if (IsOpening)
            return;
        if (_waitingForInput)
            UpdateInput();
        else if (_writingText)
        {
            UpdateText();
            // At full speed two letters come at once.
            if (_writingText && !_waitingForInput && _currentSpeed == 0 && _waitTimeRemaining <= 0)
                UpdateText();
        }
        else if (HasMorePages)
            ShowNextPage();
        else if (!GameMessage.MessagePending && GameMessage.Visible)
            EndMessage();
    }

    public override void Clear(bool preserveCurrentFrameAnimations = false)
    {
        base.Clear(preserveCurrentFrameAnimations);
        _page?.Dispose();
        _page = null;
    }

    public override void Dispose()
    {
        base.Dispose();
        _instances.Remove(this);
    }

    internal static void StartOver() => _instances.Clear();

    internal void Pause(float seconds) => _waitTimeRemaining += seconds;

    internal void ChangeSpeed(int speed) => _currentSpeed = DISPLAY_SPEEDS[speed];

    internal void SkipLetters(int letters) => _currentCharIndex += letters;

    internal void WaitForInput()
    {
        _waitingForInput = true;
        Active = true;
        ShowPauseArrow = true;
    }

    /// <summary>The message has been answered, or has ended by itself. The window goes in one of the next updates, unless someone has more to say.</summary>
    internal void Close()
    {
        StopListening();
        _writingText = false;
        GameMessage.MessagePending = false;
        GameMessage.SemiClear();
    }

    private void ShowNextPage()
    {
        string[] lines = [.. GameMessage.TextLines.Take(ROWS)];
        GameMessage.TextLines.RemoveRange(0, lines.Length);
        _previousTextLines = lines;
        ProcessText([.. lines.Select(static line => Localization.Localize(line, localizeNumbers: true))]);
        if (IsInBattle)
            Visible = true;
        else if (!Visible || IsClosing)
            SetOpenAnimation(HEIGHT);
        GameMessage.Visible = true;
    }

    private void ProcessText(string[] textLines)
    {
        Clear();
        _currentSpeed = _currentCharIndex = _nextEvent = 0;
        _writingText = true;
        ShowFrameAndBackground = !GameMessage.Transparent;
        int top = TextStartY;
        UpdatePositionAndBounds(0, top - FIRST_TEXT_Y, WIDTH, HEIGHT);
        AddFace();
        int left = HasFaceAtLeft ? TEXT_X_BESIDE_FACE : TEXT_X;
        _page = ChatTypesetter.Set(textLines, row => left + (IsChoice(row) ? CHOICE_IDENT_AMOUNT : 0), top, Z + 3);
    }

    private void AddFace()
    {
        if (GameMessage.FaceName.Length == 0 || ResourceUtility.Face(GameMessage.FaceName, GameMessage.FaceIndex) is not { } face)
            return;
        int x = GameMessage.FaceRightAligned ? FACE_X_AT_RIGHT : FACE_X;
        AddContent(new Sprite("Face", WindowNode, face), (_, _, _, _) => new Rect(x, FACE_Y, face.Width, face.Height));
    }

    private void UpdateText()
    {
        _waitTimeRemaining = DISPLAY_SPEEDS[_currentSpeed] / 60f;
        _currentCharIndex++;
        var page = _page!;
        while (_nextEvent < page.Events.Count && page.Events[_nextEvent].CharIndex <= _currentCharIndex)
        {
            page.Events[_nextEvent++].Event(this);
            if (!_writingText)
                return;
            if (_waitingForInput && _currentCharIndex < page.CharEndIndex)
                return;
        }
        page.Update(_currentCharIndex);
        if (_currentCharIndex >= page.CharEndIndex)
            EndPage();
    }

    private void EndPage()
    {
        _writingText = false;
        _waitTimeRemaining = 0;
        WaitForInput();
        if (!HasChoices)
            return;
        ShowPauseArrow = false;
        _selectingOption = true;
        _selectionCursor.Active = true;
        Select(GameMessage.FirstChoiceIndex);
    }

    private void UpdateInput()
    {
        if (_selectingOption)
            UpdateSelection();
        else if (GameInput.Instance.IsTriggered(GameButton.Action) || GameInput.Instance.IsTriggered(GameButton.Cancel))
        {
            StopListening();
            // In the middle of a text, or before its next page, nobody else may speak yet.
            GameMessage.MessagePending = _writingText || HasMorePages;
        }
    }

    private void UpdateSelection()
    {
        var input = GameInput.Instance;
        if (input.IsTriggeredOrRepeated(GameButton.Up) && IsChoice(_selectedRowIndex - 1))
            MoveCursor(_selectedRowIndex - 1);
        else if (input.IsTriggeredOrRepeated(GameButton.Down) && IsChoice(_selectedRowIndex + 1))
            MoveCursor(_selectedRowIndex + 1);
        if (input.IsTriggered(GameButton.Action))
        {
            if (GameMessage.DisabledChoiceIndexes[_selectedRowIndex])
                SoundEffects.PlayBuzzer();
            else
                Answer(_selectedRowIndex - GameMessage.FirstChoiceIndex, SoundEffects.PlayDecision);
        }
        else if (input.IsTriggered(GameButton.Cancel) && GameMessage.ChoiceCancelledIndex >= 0)
            Answer(GameMessage.ChoiceCancelledIndex, SoundEffects.PlayCancel);
    }

    private void Answer(int choice, Action playSound)
    {
        playSound();
        GameMessage.SelectedChoiceIndex = choice;
        Close();
    }

    private void MoveCursor(int row)
    {
        SoundEffects.PlayCursor();
        _page!.Rows[_selectedRowIndex].Selected = false;
        Select(row);
    }

    private void Select(int row)
    {
        _selectedRowIndex = row;
        _page!.Rows[row].Selected = true;
        UpdateSelectionCursorPosition();
    }

    private void UpdateSelectionCursorPosition() => _selectionCursor.Position = SpriteUtility.WorldPosition(
        HasFaceAtLeft ? CURSOR_X_BESIDE_FACE : CURSOR_X, Y + FIRST_TEXT_Y + ROW_HEIGHT * _selectedRowIndex - 2, _selectionCursor.Cell?.Height ?? 0);

    private void StopListening()
    {
        _waitingForInput = _selectingOption = false;
        _selectionCursor.Active = false;
        ShowPauseArrow = false;
        Active = false;
    }

    // For one update nobody speaks, and the page still stands. Whoever waits beside the game may take the open window over.
    private void EndMessage()
    {
        if (!Visible)
            GameMessage.EventId = 0;
        else if (!IsClosing)
            _closeNextFrame = true;
        else
            return;
        GameMessage.Visible = false;
    }

    private void LanguageChanged()
    {
        if (!Visible || !GameMessage.MessagePending)
            return;
        StopListening();
        _writingText = false;
        GameMessage.TextLines.InsertRange(0, _previousTextLines);
        Update();
    }

    private static bool IsChoice(int row) =>
        HasChoices && row >= GameMessage.FirstChoiceIndex && row < GameMessage.FirstChoiceIndex + GameMessage.LastChoiceIndex;
}
