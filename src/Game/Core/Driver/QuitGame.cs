/*
 * Shows the question as a scene of its own over the one that was open. Start builds the texts with
 * No chosen, and Update then moves the choice or acts on it. Cancel and No just remove this scene,
 * while Yes fades the music and lets a transition call PlayerSettings.Reset, which leads to the
 * title.
 */
namespace Quillmere;

/// <summary>Asks whether the player really wants to go back to the title.</summary>
public sealed class QuitGame : GameScene
{
    private const int ORDER = (int)ZLayer.Menus + 10;
    private const int MUSIC_FADE_MILLISECONDS = 1000;

    private TextBlock _yesOption = null!;
    private TextBlock _noOption = null!;
    private bool _yesSelected;

    public override string[] RequiredAssetPacks => MenuScene.ASSET_PACKS;

    public override bool PauseTimerWhileActive => true;

    public override bool ShowAlphaLayer => true;

    public override void Start()
    {
        base.Start();
        Centred("Quit game?", 85, SystemColor.ColorCritical);
        Centred("All unsaved progress will be lost.", 101, SystemColor.ColorDefault);
        _yesOption = Centred("Yes", 122, SystemColor.ColorDefault);
        _noOption = Centred("No", 133, SystemColor.ColorDefault);
        PaintOptions();
    }

    public override void Update()
    {
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            RemoveCurrentScene(0, 0);
        }
        else if (input.IsTriggered(GameButton.Action))
        {
            if (_yesSelected)
                Quit();
            else
                RemoveCurrentScene(0, 0);
        }
        else if (input.IsTriggered(_yesSelected ? GameButton.Down : GameButton.Up))
        {
            // Only the key that leads away from the current choice gets here: Up from No, Down
            // from Yes. The cursor therefore doesn't wrap round.
            _yesSelected = !_yesSelected;
            PaintOptions();
            SoundEffects.PlayCursor();
        }
    }

    private static void Quit()
    {
        SoundEffects.PlayDecision();
        AudioInterface.FadeMusic(MUSIC_FADE_MILLISECONDS, playPendingMusicAfterFade: false);
        TransitionManager.Transition(static () => PlayerSettings.Reset(preselectEpilogue: false, dontStopAudio: false));
    }

    private TextBlock Centred(string text, int y, SystemColor color) =>
        Own(new TextBlock(TextBlock.Centred, y, ORDER, text, GameFont.GetColor(color)));

    /// <summary>
    /// Both colours are derived from _yesSelected, so this has to run after each change of it, and
    /// not before Start has made the two options.
    /// </summary>
    private void PaintOptions()
    {
        _yesOption.SetColor(GameFont.GetColor(_yesSelected ? SystemColor.Highlight : SystemColor.ColorDefault));
        _noOption.SetColor(GameFont.GetColor(_yesSelected ? SystemColor.ColorDefault : SystemColor.Highlight));
    }
}
