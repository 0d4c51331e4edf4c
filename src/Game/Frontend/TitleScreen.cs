namespace Quillmere;

/// <summary>Where the game begins and where it comes back to. The first launch asks for the language first.</summary>
public sealed class TitleScreen : GameScene
{
    private const int NAME_Y = 72;
    private const int FIRST_OPTION_Y = 150, OPTION_HEIGHT = 14;

    private static readonly Color NIGHT_SKY = Color.FromBytes(18, 24, 48);

    private readonly Sprite _sky;
    private readonly TextBlock _name;
    private readonly List<(TextBlock Text, Action Choose)> _menuOptions = [];
    private int _selectedMenuIndex;

    public TitleScreen(bool showLanguageSelection, bool preselectEpilogue)
    {
        _sky = TransitionManager.CreateTransition("Title - sky", NIGHT_SKY);
        _sky.Order = (int)ZLayer.Menus;
        _name = Centred("Quillmere", NAME_Y, GameFontType.BattleRoundStartText);
        GameInput.Instance.InputManager.EnableTouchControls();
        if (showLanguageSelection)
            OfferLanguages();
        else
            OfferGames(preselectEpilogue);
    }

    public override GameSceneType GameSceneType => GameSceneType.TitleScreen;

    public override bool PauseWhileTransitioning => false;

    public override void ToggleVisibility(bool visible)
    {
        base.ToggleVisibility(visible);
        _sky.Active = visible;
        _name.Visible = visible;
        foreach (var (text, _) in _menuOptions)
            text.Visible = visible;
    }

    public override void Update()
    {
        if (TransitionManager.IsTransitioning)
            return;
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Action))
            _menuOptions[_selectedMenuIndex].Choose();
        else if (input.IsTriggered(GameButton.Down))
            Move(1);
        else if (input.IsTriggered(GameButton.Up))
            Move(-1);
    }

    public override void Dispose()
    {
        base.Dispose();
        _sky.Destroy();
        _name.Dispose();
        ClearOptions();
    }

    private static TextBlock Centred(string text, int y, GameFontType font) =>
        new(shown => 160 - GameFont.MeasureStringWidth(shown, font, false) / 2, y, (int)ZLayer.Menus + 2, text, font: font);

    private void OfferLanguages()
    {
        AddOption("English", () => Speak(Language.English));
        AddOption("日本語", () => Speak(Language.Japanese));
        Select(CustomSettings.Language == Language.Japanese ? 1 : 0);
    }

    private void Speak(Language language)
    {
        SoundEffects.PlayDecision();
        CustomSettings.Language = language;
        CustomSettings.HasSelectedLanguage = true;
        Localization.SetLanguage(language);
        ClearOptions();
        OfferGames(preselectEpilogue: false);
    }

    private void OfferGames(bool preselectEpilogue)
    {
        // There is nothing to play or to load yet.
        AddOption("New", SoundEffects.PlayBuzzer);
        AddOption("Continue", SoundEffects.PlayBuzzer);
        int epilogue = _menuOptions.Count;
        if (CustomSettings.EpilogueUnlocked)
            AddOption("Epilogue", SoundEffects.PlayBuzzer);
        if (PlatformSettings.IncludeTitleScreenQuitOption)
            AddOption("Quit", static () => Display.Window.Close());
        Select(preselectEpilogue && CustomSettings.EpilogueUnlocked ? epilogue : 0);
    }

    private void AddOption(string text, Action choose)
    {
        int y = FIRST_OPTION_Y + OPTION_HEIGHT * _menuOptions.Count;
        _menuOptions.Add((Centred(text, y, GameFontType.TitleScreen), choose));
    }

    private void ClearOptions()
    {
        foreach (var (text, _) in _menuOptions)
            text.Dispose();
        _menuOptions.Clear();
        _selectedMenuIndex = 0;
    }

    private void Move(int step)
    {
        Select((_selectedMenuIndex + step + _menuOptions.Count) % _menuOptions.Count);
        SoundEffects.PlayCursor();
    }

    private void Select(int index)
    {
        _menuOptions[_selectedMenuIndex].Text.SetColor(GameFont.GetColor(SystemColor.ColorDefault));
        _selectedMenuIndex = index;
        _menuOptions[index].Text.SetColor(GameFont.GetColor(SystemColor.Highlight));
    }
}
