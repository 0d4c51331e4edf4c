/*
 * Pairs a half-size sprite with a stack number that hangs on its right side. Both follow
 * SetPosition, which the windows call whenever they arrange their icons.
 */
namespace Quillmere;

/// <summary>The small picture of a status effect, with the number of its stacks when there are several.</summary>
public sealed class StatusEffectIcon : Composite
{
    private const float SCALE = 0.5f;
    private const int NUMBER_ENDS = 12, NUMBER_ABOVE = 5;

    private readonly Sprite _icon;
    private readonly TextBlock _stacksText;
    private int _x;

    public StatusEffectIcon(int x, int y, int z, Cell? sprite)
    {
        _icon = Own(SpriteUtility.CreateSprite(x, y, z, sprite, name: "Status Effect Icon", scale: SCALE));
        // Right-aligned: at _x = 100 a number 5 wide starts at 107 and ends at 112. It reads the
        // field, not the parameter, so that it follows later moves.
        _stacksText = Own(new TextBlock(width => _x + NUMBER_ENDS - width, y, z + 2, "",
            font: GameFontType.OutlinedMenuText, noTextShadow: true, doNotLocalize: true));
        // Without a sprite this is 0, and a row of icons moves on by its gap alone.
        Width = (int)((sprite?.Width ?? 0) * SCALE);
        Height = (int)((sprite?.Height ?? 0) * SCALE);
        SetPosition(x, y);
    }

    public int Width { get; }

    public int Height { get; }

    public int Stacks
    {
        get;
        set
        {
            // Stack changes that arrive after disposal are ignored, as the text is gone by then.
            if (Disposed)
                return;
            field = value;
            _stacksText.SetText(value > 1 ? value.ToString(PlayerSettings.CultureInfo) : "");
        }
    } = 1;

    /// <summary>Of its lower left corner.</summary>
    public void SetPosition(int x, int y)
    {
        _x = x;
        _icon.Position = SpriteUtility.WorldPosition(x, y);
        _stacksText.Y = y - NUMBER_ABOVE;
    }
}
