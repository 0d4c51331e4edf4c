/*
 * Lets the player pick a difficulty, then starts a new game or goes back to the title. Update is
 * always in one of three states: taking input, waiting after a choice, or whitening the screen
 * after Cancel. Choose stores the mode, darkens the map and sets _waitTime; WaitForDarkness counts
 * it down and calls BeginGame, which sets music and starting place inside a transition. Cancel
 * sets a flag instead, and FadeToTitle replaces all scenes once the overlay is white.
 */
namespace Quillmere;

/// <summary>How hard the story shall be. The choice begins it.</summary>
public sealed class DifficultySelectionScreen : GameScene
{
    private const int Z = (int)ZLayer.Weather + 40;
    private const int INSTRUCTIONS_Y = 50, FIRST_ROW_Y = 90, ROW_HEIGHT = 14;
    private const int DESCRIPTION_X = 8, DESCRIPTION_Y = 180, DESCRIPTION_LINES = 3, LINE_HEIGHT = 12;
    private const int ROOM_FOR_SIGNS = 48;

    private const int DARKEN_TENTHS = 10;
    private const float TIME_UNTIL_GAME_BEGINS = 1.25f;
    private const float WHITEOUT_TIME = 0.35f;

    private const string FIRST_MUSIC = "Ma's Theme Part 1";
    private const int FIRST_MAP = MapIds.LOFT, FIRST_X = 15, FIRST_Y = 8;

    /// <summary>
    /// The order here is the order of the rows, and _currentSelectedIndex points into it. Text is
    /// also the first part of the keys for the description.
    /// </summary>
    private static readonly (string Text, DifficultyMode Mode)[] OPTIONS =
    [
        (NewGameText.DifficultyModeStory, DifficultyMode.Story),
        (NewGameText.DifficultyModeNormal, DifficultyMode.Normal),
        (NewGameText.DifficultyModeHard, DifficultyMode.Hard),
        (NewGameText.DifficultyModeExpert, DifficultyMode.Expert),
    ];

    /// <summary>
    /// White without alpha, so that the fade changes only the opacity and passes through no grey.
    /// </summary>
    private readonly ColorAdjuster _whiteOverlayFadeInAdjuster = new() { CurrentColor = Color.White.WithAlpha(0) };
    private TextBlock[] _difficultyOptions = [];
    private TextBlock[] _descriptionLines = [];
    private Sprite _whiteOverlay = null!;
    /// <summary>
    /// Index 1 is Normal, the choice offered first.
    /// </summary>
    private int _currentSelectedIndex = 1;
    /// <summary>
    /// Seconds left after a choice. While it is above zero no input is read, so the choice can't be
    /// changed or made twice in that time.
    /// </summary>
    private float _waitTime;
    private bool _fadingToWhiteBeforeReturningToTitleScreen;

    public override string[] RequiredAssetPacks => MenuScene.ASSET_PACKS;

    public override void Start()
    {
        base.Start();
        Centred(NewGameText.Instructions, INSTRUCTIONS_Y);
        // The four rows stand at 90, 104, 118 and 132.
        _difficultyOptions = [.. OPTIONS.Select((option, row) => Centred(option.Text, FIRST_ROW_Y + ROW_HEIGHT * row))];
        _descriptionLines =
        [
            .. Enumerable.Range(0, DESCRIPTION_LINES).Select(line => Own(new TextBlock(DESCRIPTION_X, DESCRIPTION_Y + LINE_HEIGHT * line, Z, ""))),
        ];
        var back = Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, ButtonTooltipText.Back));
        // The left prompt begins as far from the right one as both labels are wide, plus 48, so
        // longer labels push it further away.
        int room = GameFont.MeasureStringWidth(ButtonTooltipText.Continue, true) + GameFont.MeasureStringWidth(ButtonTooltipText.Back, true) + ROOM_FOR_SIGNS;
        Own(new ButtonTooltip(back.X - room, back.Y, Z, GameButton.Action, ButtonTooltipText.Continue));
        _whiteOverlay = Own(TransitionManager.CreateTransition("Whiteout", Color.White.WithAlpha(0)));
        // Comes last because it colours the options and fills the description lines, which are
        // empty arrays until now.
        UpdateSelection();
    }

    public override void Update()
    {
        base.Update();
        if (_waitTime > 0)
            WaitForDarkness();
        else if (_fadingToWhiteBeforeReturningToTitleScreen)
            FadeToTitle();
        else
            UpdateInput();
    }

    public override void Dispose()
    {
        base.Dispose();
        GameMessage.Transparent = false;
    }

    private static void BeginGame() => TransitionManager.Transition(static () =>
    {
        // The first map's own script brings the picture back.
        GameScreen.MapScreen.TintScreen(0, 0, 0, 0, 0);
        AudioInterface.PlayMusic(FIRST_MUSIC, 100, 100, 50, loop: true);
        AudioInterface.DoNotLoopCurrentSong();
        PlayerSettings.StartOnMap(FIRST_MAP, FIRST_X, FIRST_Y);
    });

    private TextBlock Centred(string text, int y) => Own(new TextBlock(TextBlock.Centred, y, Z, text));

    private void UpdateInput()
    {
        var input = GameInput.Instance;
        if (input.IsTriggeredOrRepeated(GameButton.Up))
            Move(-1);
        else if (input.IsTriggeredOrRepeated(GameButton.Down))
            Move(1);
        else if (input.IsTriggered(GameButton.Action))
            Choose();
        else if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            _fadingToWhiteBeforeReturningToTitleScreen = true;
            _whiteOverlayFadeInAdjuster.SetColor(Color.White, WHITEOUT_TIME);
        }
    }

    /// <summary>
    /// The list doesn't wrap: a step beyond either end changes nothing and makes no sound.
    /// </summary>
    private void Move(int step)
    {
        int index = _currentSelectedIndex + step;
        if (index < 0 || index >= OPTIONS.Length)
            return;
        _currentSelectedIndex = index;
        UpdateSelection();
        SoundEffects.PlayCursor();
    }

    private void UpdateSelection()
    {
        for (int i = 0; i < _difficultyOptions.Length; i++)
            _difficultyOptions[i].SetColor(GameFont.GetColor(i == _currentSelectedIndex ? SystemColor.Highlight : SystemColor.ColorDefault));
        // Three keys come from the option's text, ending in DifficultyDescriptionLine1 to
        // DifficultyDescriptionLine3. Whoever changes an option's text must keep these keys in
        // step.
        for (int i = 0; i < _descriptionLines.Length; i++)
            _descriptionLines[i].SetText($"{OPTIONS[_currentSelectedIndex].Text}DifficultyDescriptionLine{i + 1}");
    }

    private void Choose()
    {
        MainData.PlaythroughId = Dice.NewGuid().ToString();
        MainData.PlayerData.DifficultyMode = OPTIONS[_currentSelectedIndex].Mode;
        SoundEffects.PlayDecision();
        GameScreen.MapScreen.TintScreen(0, 0, 0, 0, DARKEN_TENTHS);
        // From the next frame on Update goes to WaitForDarkness instead of the input.
        _waitTime = TIME_UNTIL_GAME_BEGINS;
    }

    private void WaitForDarkness()
    {
        // The map screen is updated from here during the wait, so that the darkening begun in
        // Choose can go on.
        GameScreen.MapScreen.UpdateNotifications();
        GameScreen.MapScreen.Update();
        _waitTime -= GameTime.DeltaTime;
        if (_waitTime <= 0)
            BeginGame();
    }

    private void FadeToTitle()
    {
        _whiteOverlayFadeInAdjuster.Update();
        _whiteOverlay.Color = _whiteOverlayFadeInAdjuster.CurrentColor;
        // Checked after the colour has been handed over, so the overlay has its last shade before
        // the scenes change. The screen is white by then, and the switch needs no transition of
        // its own.
        if (!_whiteOverlayFadeInAdjuster.IsChangingColor)
            ReplaceAllScenes(new TitleScreen(GameScreen.MapScreen, showLanguageSelection: false, preselectEpilogue: false), skipTransition: true);
    }
}
