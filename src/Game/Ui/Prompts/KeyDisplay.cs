/*
 * Shows the player's total of one item beside that item's icon and lets the notice fade away. Show
 * starts the fade over and makes the text visible; Update then moves the opacity on and rewrites
 * the number when the total has changed.
 */
namespace Quillmere;

/// <summary>Tells for a moment how many keys the player holds.</summary>
public sealed class KeyDisplay : IPart
{
    private const float FADE_DURATION = 0.5f;
    private const float TIME_TO_DISPLAY_BEFORE_FADE_OUT = 2;

    private readonly int _itemId;
    private readonly IconTextBlock _number;
    private readonly NoticeFade _fade = new(FADE_DURATION, TIME_TO_DISPLAY_BEFORE_FADE_OUT, FADE_DURATION);
    private int _currentCount;

    public KeyDisplay(int x, int y, int z, int itemId)
    {
        _itemId = itemId;
        _number = new IconTextBlock(x, y, z, "", GameFont.GetColor(SystemColor.ColorDefault),
            icon: ItemIcons.Of(Database.Items.Find(itemId))) { Visible = false };
        // The text is filled in while it is still hidden, so the first Show already has a number
        // to bring up.
        UpdateCount();
    }

    /// <summary>One that has faded away stays away until it is shown again.</summary>
    public bool Visible
    {
        get => _number.Visible;
        set => _number.Visible = value && !_fade.HasGone;
    }

    public void Show()
    {
        // This must come before Visible is set, because that setter refuses to show anything while
        // the fade counts as gone.
        _fade.BeginAnew();
        Visible = true;
        ApplyOpacity();
    }

    public void Update()
    {
        if (!Visible || !_fade.Update())
            return;
        ApplyOpacity();
        // The text is built again only when the total differs from the one last written.
        if (MainData.PlayerData.TotalOfItem(_itemId) != _currentCount)
            UpdateCount();
    }

    public void Dispose() => _number.Dispose();

    private void UpdateCount()
    {
        _currentCount = MainData.PlayerData.TotalOfItem(_itemId);
        _number.SetText("Keys: {0}", _currentCount.ToString(PlayerSettings.CultureInfo));
    }

    private void ApplyOpacity()
    {
        var color = Color.White.WithAlpha(_fade.Opacity);
        _number.SetColor(color);
        _number.SetIconColor(color);
    }
}
