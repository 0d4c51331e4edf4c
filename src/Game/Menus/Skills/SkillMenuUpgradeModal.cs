/*
 * Shows three offers for one skill and carries out a purchase once the bar of the selected offer
 * is full. Display has to come first, since it sets the character and the skill that nearly
 * everything here reads. Each Update advances the offers, completes a finished purchase, and then
 * handles the buzzer, cancelling or the cursor. GameActor decides what can be paid for; the offers
 * only show it and report a full bar, while this class takes the stones and changes the skill.
 */
using static Quillmere.SkillMenuText;

namespace Quillmere;

/// <summary>
/// Sells what makes one skill better: its upgrade, and one of two augmentations, which closes the other for good.
/// Its owner updates it while it is visible and hears of every purchase.
/// </summary>
public sealed class SkillMenuUpgradeModal : Composite
{
    private const int Z = (int)ZLayer.Menus + 17;
    private const int LEFT = 5, RIGHT = 315, TOP = 47, PROMPT_Y = 197;
    /// <summary>
    /// These are indexes into the offers, so their values have to match the order of that array.
    /// </summary>
    private const int UPGRADE = 0, OPTION_1 = 1, OPTION_2 = 2;

    /// <summary>
    /// A button without an entry for the current offer does nothing. Down from the upgrade leads to
    /// the first augmentation, and the second is reached from there with Right.
    /// </summary>
    private static readonly (GameButton Button, int From, int To)[] MOVES =
    [
        (GameButton.Down, UPGRADE, OPTION_1),
        (GameButton.Up, OPTION_1, UPGRADE),
        (GameButton.Up, OPTION_2, UPGRADE),
        (GameButton.Right, OPTION_1, OPTION_2),
        (GameButton.Left, OPTION_2, OPTION_1),
    ];

    private readonly Action _purchaseEventHandler;
    private readonly TextBlock _skillNameLabel;
    /// <summary>
    /// Neighbouring panels overlap by two units: the upper one ends at 82 + 34 = 116 while the
    /// lower ones begin at 114, and the left one ends at 5 + 156 = 161 while the right one begins
    /// at 159. Only the augmentations have a cover.
    /// </summary>
    private readonly SkillOffer[] _offers =
    [
        new(Panel(LEFT, 82, 310, 34, 14, WindowCorner.VerticalJoint, WindowCorner.VerticalJoint, WindowCorner.VerticalJoint, WindowCorner.VerticalJoint),
            Z, UpgradeLabel, y: 90, linesY: 101, lineCount: 1, costPlace: (285, 101)),
        new(Panel(LEFT, 114, 156, 80, 15, WindowCorner.VerticalJoint, WindowCorner.HorizontalJoint, WindowCorner.Plain, WindowCorner.HorizontalJoint),
            Z, SkillAugmentation1Label, y: 123, linesY: 136, lineCount: 4, costPlace: (130, 180), Cover(7, "LockedSkillRelief2")),
        new(Panel(159, 114, 156, 80, 16, WindowCorner.HorizontalJoint, WindowCorner.VerticalJoint, WindowCorner.HorizontalJoint, WindowCorner.Plain),
            Z, SkillAugmentation2Label, y: 123, linesY: 136, lineCount: 4, costPlace: (285, 180), Cover(161, "LockedSkillRelief1")),
    ];

    /// <summary>
    /// Null until the first Display, so the public properties that read the character or the skill
    /// can't be used before it.
    /// </summary>
    private GameActor _character = null!;
    private CharacterSkill _skill = null!;
    private int _selected;

    public SkillMenuUpgradeModal(Action purchaseEventHandler)
    {
        _purchaseEventHandler = purchaseEventHandler;
        Own(TransitionManager.CreateTransition("Backdrop", Color.Black.WithAlpha(0.85f), Z - 6));
        Own(Window.CreateBox("Skill Upgrades", LEFT, TOP, RIGHT - LEFT, 147, Z - 4));
        _skillNameLabel = Own(new TextBlock(13, 55, Z, "", font: GameFontType.MenuHeader));
        Own(new TextBlock(13, 68, Z, UpgradeInstructions));
        Own(new ButtonTooltip(LEFT, PROMPT_Y, Z, GameButton.Action, ButtonTooltipText.HoldToPurchase));
        Own(new ButtonTooltip(RIGHT, PROMPT_Y, Z, GameButton.Cancel, ButtonTooltipText.Cancel, rightAligned: true));
        foreach (var offer in _offers)
            Own(offer);
        Hide();
    }

    public int CurrentCharacterUpgradeStoneItemId => _character.UpgradeStone;

    public int TotalUpgradeStonesHeld => MainData.PlayerData.TotalOfItem(CurrentCharacterUpgradeStoneItemId);

    public int TotalSpecStonesHeld => MainData.PlayerData.TotalOfItem(GameActor.AUGMENTATION_STONE);

    public bool CanPurchaseUpgrade => _character.CanSkillBeUpgraded(_skill);

    public bool CanPurchaseLeftAugmentation => CanPurchase(_skill.LeftAugmentationStatus);

    public bool CanPurchaseRightAugmentation => CanPurchase(_skill.RightAugmentationStatus);

    /// <summary>
    /// Goes by the status of the offers, not by what the player can afford. Once the upgrade and
    /// one augmentation are bought the other is closed, so nothing is left, and both highlight and
    /// cursor rest.
    /// </summary>
    private bool IsAnythingLeft => Array.Exists(_offers, static offer => offer.IsForSale);

    public void Display(GameActor character, CharacterSkill skill)
    {
        _character = character;
        _skill = skill;
        _skillNameLabel.SetText(skill.Name);
        // Comes before the offers are filled, so that they have the last word on which of their
        // parts are seen.
        Visible = true;
        // Has to precede the selection, which reads the status and affordability set here to
        // decide whether a bar listens.
        UpdateAffordability();
        UpdateSelectedWindow(UPGRADE);
    }

    public void Hide()
    {
        Visible = false;
        // Also deselects each offer, so that no bar goes on listening in a closed window.
        foreach (var offer in _offers)
            offer.Hide();
    }

    public void Update()
    {
        // The bars advance before the check below, so a bar that fills now is paid for in the same
        // update.
        foreach (var offer in _offers)
            offer.Update();
        if (_offers[_selected].IsBought)
            CarryOutPurchase();

        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.Action))
            AttemptPurchase();
        else if (input.IsTriggered(GameButton.Cancel))
        {
            SoundEffects.PlayCancel();
            Hide();
            // Without leaving here, Move could select an offer of the closed window and let its
            // bar listen again.
            return;
        }
        if (IsAnythingLeft)
            Move(input);
    }

    private static Window Panel(int x, int y, int width, int height, int zOffset, WindowCorner topLeft,
        WindowCorner topRight, WindowCorner bottomLeft, WindowCorner bottomRight)
    {
        var window = new Window("Skill Offer", zOffset, topLeft, topRight, bottomLeft, bottomRight) { ShowFrameAndBackground = true };
        window.UpdatePositionAndBounds(x, y, width, height);
        return window;
    }

    private static Sprite Cover(int x, string picture) => SpriteUtility.CreateSprite(x, 116, Z, ResourceUtility.LoadTexture("Menus", picture), name: "Cover");

    private void UpdateAffordability()
    {
        // The first line takes the place of the offer's name and the others go below it. An empty
        // pitch gives an empty name, and Math.Min keeps the span from starting beyond its end.
        string[] pitch = _skill.IsUltimate ? [CannotBeUpgraded] : _skill.UpgradeSalesPitchDescriptionLines;
        // An upgraded skill counts as bought even if it is an ultimate; an ultimate that isn't
        // upgraded is closed, and any other is for sale. The price of 1 matches the single stone
        // that CarryOutPurchase takes.
        _offers[UPGRADE].Show(pitch.FirstOrDefault(""), pitch.AsSpan(Math.Min(1, pitch.Length)), ClassProfile.Of(_character.BaseClass).UpgradeStoneIcon, 1,
            _skill.Upgraded ? SkillAugmentationStatus.Unlocked : _skill.IsUltimate ? SkillAugmentationStatus.Unavailable : SkillAugmentationStatus.Locked,
            CanPurchaseUpgrade);
        ShowAugmentation(OPTION_1, _skill.LeftAugmentation, _skill.LeftAugmentationStatus, CanPurchaseLeftAugmentation);
        ShowAugmentation(OPTION_2, _skill.RightAugmentation, _skill.RightAugmentationStatus, CanPurchaseRightAugmentation);
    }

    /// <summary>
    /// Locked means neither bought nor closed by the other augmentation; the character has to meet
    /// its own conditions too.
    /// </summary>
    private bool CanPurchase(SkillAugmentationStatus augmentation) =>
        augmentation == SkillAugmentationStatus.Locked && _character.CanSkillBeAugmented(_skill);

    /// <summary>
    /// Without a specialization the offer lies under its cover. The price shown is the one
    /// CarryOutPurchase will take.
    /// </summary>
    private void ShowAugmentation(int option, SkillAugmentation augmentation, SkillAugmentationStatus status, bool canBePaid) =>
        _offers[option].Show(augmentation.Name, augmentation.SalesPitchDescriptionLines,
            ResourceUtility.LoadTexture("Icons", "SpecSkillStone"), _character.AugmentationPrice,
            status, canBePaid, covered: _character.SpecializationClass == CharacterSpecializationClass.None);

    private void UpdateSelectedWindow(int index)
    {
        _selected = index;
        // Assigns Selected to every offer even if the index is unchanged, because that is what
        // makes each bar decide again whether to listen.
        for (int i = 0; i < _offers.Length; i++)
            _offers[i].Selected = i == index && IsAnythingLeft;
    }

    private void Move(GameInput input)
    {
        foreach (var (button, from, to) in MOVES)
        {
            if (from != _selected || !input.IsTriggeredOrRepeated(button))
                continue;
            SoundEffects.PlayCursor();
            UpdateSelectedWindow(to);
            // One move per update: if Down and Right came together, going on would pass from the
            // upgrade through the first augmentation to the second.
            return;
        }
    }

    // Who can pay has begun to hold the button; the offer's own bar has seen to that.
    private void AttemptPurchase()
    {
        // An offer that is bought or closed stays silent; only one that is for sale but too dear
        // gets the buzzer.
        if (_offers[_selected] is { IsForSale: true, CanBePaid: false })
            SoundEffects.PlayBuzzer();
    }

    private void CarryOutPurchase()
    {
        var player = MainData.PlayerData;
        if (_selected == UPGRADE)
        {
            _skill.Upgraded = true;
            player.RemoveItem(CurrentCharacterUpgradeStoneItemId, 1);
        }
        else
        {
            // The price rises with the purchase.
            player.RemoveItem(GameActor.AUGMENTATION_STONE, _character.AugmentationPrice);
            bool isLeft = _selected == OPTION_1;
            // The status of both sides changes together: buying the left one makes it Unlocked and
            // the right one Unavailable, and neither is for sale any more.
            _skill.LeftAugmentationStatus = isLeft ? SkillAugmentationStatus.Unlocked : SkillAugmentationStatus.Unavailable;
            _skill.RightAugmentationStatus = isLeft ? SkillAugmentationStatus.Unavailable : SkillAugmentationStatus.Unlocked;
        }
        // The owner hears of it when the skill and the bag have changed, but before the offers
        // here are filled anew.
        _purchaseEventHandler();
        // All offers are filled again, not just the bought one, since the stones spent may have
        // been needed for another.
        UpdateAffordability();
        UpdateSelectedWindow(_selected);
    }
}
