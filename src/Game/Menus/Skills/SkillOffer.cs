/*
 * Draws one offer in a window it takes over and tells its owner when the bar has been filled. Show
 * sets the status and whether the price can be paid, and Selected has to be set after it, because
 * its setter combines both to decide whether the bar listens. The owner calls Update regularly,
 * looks at IsBought, and then takes the payment itself. Until the next Show the status stays as it
 * was.
 */
using static Quillmere.SkillMenuText;

namespace Quillmere;

/// <summary>Something that can be bought for a skill: what it does, what it costs, and the bar that fills while the player holds the button.</summary>
internal sealed class SkillOffer : Composite
{
    private const int LINE_HEIGHT = 11;
    private const int ICON_X = 10, AMOUNT_X = 20, COST_WIDTH = 22, SEAL_HEIGHT = 21;

    private readonly Window _window;
    /// <summary>
    /// Null for an offer that can't be covered; Show also goes by this when it picks the colour of
    /// the label.
    /// </summary>
    private readonly Sprite? _cover;
    private readonly TextBlock _seal;
    private readonly HighlightCursor _highlight;
    private readonly InteractiveProgressBar _bar;
    private readonly StatRow<string, string> _name;
    private readonly TextBlock[] _lines;
    private readonly (int X, int Y) _costPlace;
    private readonly Sprite _costIcon;
    private readonly TextBlock _costLabel;
    private readonly TextBlock _costAmount;
    private readonly TextBlock _purchasedLabel;

    /// <param name="textZ">Of the texts, above the frames of all offers.</param>
    /// <param name="linesY">Of what the offer says below its name.</param>
    /// <param name="costPlace">Where the word for the price ends.</param>
    /// <param name="cover">Lies over an offer that isn't made to everybody.</param>
    internal SkillOffer(Window window, int textZ, string label, int y, int linesY, int lineCount, (int X, int Y) costPlace, Sprite? cover = null)
    {
        _window = Own(window);
        if (cover != null)
            _cover = Own(cover);
        // Centred from the width of the text: in a window at 5 that is 156 wide, a text of 60
        // starts at 5 + 48 = 53.
        _seal = Own(new TextBlock(width => window.X + (window.Width - width) / 2, window.Y + window.Height - SEAL_HEIGHT, textZ, SealedLabel));
        _costPlace = costPlace;
        int x = window.X + 8;
        _highlight = Own(new HighlightCursor(window.X, window.Y, window.Z + 2, window.Width, window.Height,
            maxOpacity: 0.125f, minOpacity: 0.025f, opacityIncrement: 0.002f));
        _bar = Own(new InteractiveProgressBar(window.X, window.Y + window.Height - 8, window.Z + 2, window.Width - 8));
        _name = Own(new StatRow<string, string>(x, y, label, static name => name, 0, 0, zOffset: textZ - (int)ZLayer.Menus));
        _lines = [.. Enumerable.Range(0, lineCount).Select(line => Own(new TextBlock(x, linesY + LINE_HEIGHT * line, textZ, "")))];
        // Has neither picture nor place yet, as both depend on the stone given to Show.
        _costIcon = Own(SpriteUtility.CreateSprite(0, 0, textZ, (Cell?)null, name: "Stone"));
        // With a cost place at 285 this word ends at 285, the icon stands at 295 and the amount at
        // 305, while the word for a purchase ends at 307.
        _costLabel = Own(new TextBlock(width => costPlace.X - width, costPlace.Y, textZ, CostLabel, GameFont.GetColor(SystemColor.ColorCritical)));
        _costAmount = Own(new TextBlock(costPlace.X + AMOUNT_X, costPlace.Y, textZ, ""));
        _purchasedLabel =
            Own(new TextBlock(width => costPlace.X + COST_WIDTH - width, costPlace.Y, textZ, PurchasedLabel, GameFont.GetColor(SystemColor.ColorHeal)));
    }

    /// <summary>For sale, bought, or closed for good.</summary>
    internal SkillAugmentationStatus Status { get; private set; }

    internal bool CanBePaid { get; private set; }

    /// <summary>
    /// Locked stands for an offer still open to buyers, whether or not this player can pay.
    /// </summary>
    internal bool IsForSale => Status == SkillAugmentationStatus.Locked;

    internal bool IsBought => _bar.Completed;

    /// <summary>
    /// Show doesn't touch the bar, so this has to be assigned again after it, even with the same
    /// value.
    /// </summary>
    internal bool Selected
    {
        get;
        set
        {
            field = value;
            _highlight.Visible = value;
            // A bar that doesn't listen forgets that it was being held.
            _bar.ListenForInput = value && IsForSale && CanBePaid;
        }
    }

    /// <param name="covered">The offer is made later.</param>
    internal void Show(string name, ReadOnlySpan<string> lines, Texture? stone, int price, SkillAugmentationStatus status, bool canBePaid, bool covered = false)
    {
        Status = status;
        CanBePaid = canBePaid;
        // Bought, or for sale and within the player's means. One that is too dear gets the
        // disabled colour, and its amount turns red.
        bool isOpen = status == SkillAugmentationStatus.Unlocked || IsForSale && canBePaid;
        var color = GameFont.GetColor(isOpen ? SystemColor.ColorDefault : SystemColor.ColorDisabled);

        _window.Visible = true;
        _cover?.Active = covered;
        _seal.Visible = covered;
        _name.Visible = !covered;
        _name.UpdateValue(name);
        _name.SetValueColor(color);
        // An ultimate's upgrade is Unavailable too, but having no cover it keeps the usual colour
        // of its label.
        _name.SetColor(GameFont.GetColor(_cover != null && status == SkillAugmentationStatus.Unavailable
            ? SystemColor.ColorDisabled
            : SystemColor.ColorCritical));
        for (int i = 0; i < _lines.Length; i++)
        {
            // Lines beyond the number of text blocks are dropped, and blocks without a line are
            // emptied of what the last skill left there.
            _lines[i].SetText(i < lines.Length ? lines[i] : "", color);
            _lines[i].Visible = !covered;
        }

        _costIcon.Cell = stone?.Whole;
        // Placed anew each time because the position depends on the picture's height, which counts
        // as 0 without a stone.
        _costIcon.Position = SpriteUtility.WorldPosition(_costPlace.X + ICON_X, _costPlace.Y, stone?.Height ?? 0);
        _costAmount.SetText(price.ToString(PlayerSettings.CultureInfo), canBePaid ? SystemColor.ColorDefault : SystemColor.Red);
        _costIcon.Active = _costLabel.Visible = _costAmount.Visible = IsForSale && !covered;
        _purchasedLabel.Visible = status == SkillAugmentationStatus.Unlocked;
    }

    internal void Hide()
    {
        // Goes through the setter, which turns off the highlight and stops the bar from listening.
        Selected = false;
        Visible = false;
    }

    internal void Update()
    {
        _highlight.Update();
        _bar.Update();
    }
}
