/*
 * Plays an intro for one member, then offers two class cards and applies the one that is
 * confirmed. Update chooses among three phases by state: the intro until both cards exist, then
 * the choice, and the confirmation while _awaitingConfirmation is set. Refusing leads back to the
 * choice with the same card lit; accepting sets the class and removes the scene. The phases here
 * don't read Cancel themselves.
 */
namespace Quillmere;

/// <summary>A member of the party chooses, once and for all, what to become. Nobody leaves without an answer.</summary>
public sealed class SpecClassSelectionMenu(GameActor actor) : MenuScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int LEFT = 10, RIGHT = 310, CARD_Y = 38, CARD_WIDTH = 150, CARD_HEIGHT = 164;
    private const float FADE_IN_TIME = 1, WAIT_DELAY = 2, CLOSE_TIME = 0.15f;
    private const int EVERYONE = 4;

    /// <summary>
    /// Each base class that gets here needs an entry, as CreateSelectionUI looks it up with the
    /// indexer, which throws when the key is missing. The names Left and Right decide which card a
    /// class lands on.
    /// </summary>
    private static readonly Dictionary<CharacterBaseClass, (CharacterSpecializationClass Left, CharacterSpecializationClass Right)> CHOICES = new()
    {
        [CharacterBaseClass.Archer] = (CharacterSpecializationClass.Valkyrie, CharacterSpecializationClass.Ranger),
        [CharacterBaseClass.Warrior] = (CharacterSpecializationClass.Paladin, CharacterSpecializationClass.Berserker),
        [CharacterBaseClass.Bard] = (CharacterSpecializationClass.Healer, CharacterSpecializationClass.Occultist),
        [CharacterBaseClass.Mage] = (CharacterSpecializationClass.BattleMage, CharacterSpecializationClass.Elementalist),
    };

    private TextBlock _levelUpInitialHeader = null!;
    private Sprite _characterSprite = null!;
    private ConfirmationWindow _confirmationWindow = null!;
    /// <summary>
    /// Both stay null during the intro, and that is how Update knows that it is still running.
    /// </summary>
    private SpecClassSelectionWindow? _leftWindow, _rightWindow;
    private ButtonTooltip? _okButtonTooltip;
    private float _introTime;
    private bool _awaitingConfirmation;

    public override GameSceneType GameSceneType => GameSceneType.SpecClassSelection;

    public override void Start()
    {
        base.Start();
        _levelUpInitialHeader =
            Own(new TextBlock(TextBlock.Centred, CARD_Y, Z, SpecializationClassText.ClassSelectionMenuHeader, Color.White, GameFontType.MenuHeader));
        var portrait = ResourceUtility.LoadTexture("Menus", "LvlUp-" + actor.Hero);
        _characterSprite = Own(SpriteUtility.CreateSprite(TextBlock.Centred(portrait?.Width ?? 0), 63, Z, portrait, name: actor.Name));
        _confirmationWindow = Own(new ConfirmationWindow(["Are you sure?"], showAlpha: false));
        // Paints progress 0 at once, so the portrait doesn't stand there at full opacity before
        // the first Update. It needs the sprite made above.
        PaintIntro();
        AudioInterface.PlaySound("Flash2", 80);
    }

    public override void Update()
    {
        base.Update();
        if (_awaitingConfirmation)
            UpdateConfirmation();
        else if (_leftWindow != null && _rightWindow != null)
            UpdateChoice(_leftWindow, _rightWindow);
        else
            UpdateIntro();
    }

    private void UpdateIntro()
    {
        _introTime += GameTime.DeltaTime;
        PaintIntro();
        // The fade takes 1 and the wait 2, so the cards appear once _introTime reaches 3.
        if (_introTime < FADE_IN_TIME + WAIT_DELAY)
            return;
        _characterSprite.Active = false;
        _levelUpInitialHeader.Visible = false;
        CreateSelectionUI();
    }

    private void PaintIntro()
    {
        // Capped at 1, because _introTime runs on through the wait: 0.5 gives 0.5, while 2.5 still
        // gives 1.
        float progress = Math.Min(_introTime / FADE_IN_TIME, 1);
        AlphaLayer!.Color = Color.Black.WithAlpha(DARKEN_LAYER_OPACITY * progress);
        _characterSprite.Color = Color.White.WithAlpha(progress);
    }

    private void CreateSelectionUI()
    {
        var (left, right) = CHOICES[actor.BaseClass];
        _leftWindow = Own(new SpecClassSelectionWindow(LEFT, CARD_Y, Z, CARD_WIDTH, CARD_HEIGHT, left));
        // Starts at 310 - 150 - 1 = 159, while the left card spans 10 to 160, so by these numbers
        // their edges share one pixel.
        _rightWindow = Own(new SpecClassSelectionWindow(RIGHT - CARD_WIDTH - 1, CARD_Y, Z, CARD_WIDTH, CARD_HEIGHT, right));
        Own(new ButtonTooltip(LEFT, 25, Z, GameButton.Left, ButtonTooltipText.Select));
        Own(new ButtonTooltip(RIGHT, 25, Z, GameButton.Right, ButtonTooltipText.Select, rightAligned: true));
        // Hidden until Highlight lights a card, since Action does nothing before that.
        _okButtonTooltip = Own(new ButtonTooltip(RIGHT, 204, Z, GameButton.Action, ButtonTooltipText.Confirm, rightAligned: true) { Visible = false });
    }

    private void UpdateChoice(SpecClassSelectionWindow left, SpecClassSelectionWindow right)
    {
        left.Update();
        right.Update();
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Action))
        {
            // Neither card is lit at first, so there may be nothing to confirm yet. This check is
            // also what lets ConfirmSelection take the right card whenever the left one isn't lit.
            if (!left.Highlighted && !right.Highlighted)
                return;
            SoundEffects.PlayDecision();
            _confirmationWindow.Show();
            // From the next Update on only the confirmation runs. The cards aren't updated
            // meanwhile, so a fade that was under way pauses until the player answers.
            _awaitingConfirmation = true;
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Left))
            Highlight(left, right);
        else if (input.IsTriggeredOrRepeated(GameButton.Right))
            Highlight(right, left);
    }

    private void Highlight(SpecClassSelectionWindow chosen, SpecClassSelectionWindow other)
    {
        // Holding the button repeats it; without this check each repeat would play the sound and
        // set the fade again.
        if (chosen.Highlighted)
            return;
        SoundEffects.PlayCursor();
        chosen.Highlighted = true;
        other.Highlighted = false;
        _okButtonTooltip?.Visible = true;
    }

    private void UpdateConfirmation()
    {
        _confirmationWindow.Update();
        if (!_confirmationWindow.HasResult)
            return;
        // Cleared for either answer. After a refusal the next Update goes back to UpdateChoice,
        // with the highlights untouched.
        _awaitingConfirmation = false;
        if (_confirmationWindow.Result)
            ConfirmSelection();
    }

    private void ConfirmSelection()
    {
        actor.SetSpecClass((_leftWindow!.Highlighted ? _leftWindow : _rightWindow!).SpecClass);
        // Counted after SetSpecClass, so that the class just chosen is included.
        if (MainData.PlayerData.Party.Count(static member => member.SpecializationClass != CharacterSpecializationClass.None) >= EVERYONE)
            AchievementHandler.UnlockAchievement(Achievements.UnlockAllSpecClasses);
        RemoveCurrentScene(CLOSE_TIME, CLOSE_TIME);
    }
}
