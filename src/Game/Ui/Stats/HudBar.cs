namespace Quillmere;

/// <summary>A bar as its screen sees it, whatever it tells of.</summary>
public interface IHudBar : IPart
{
    /// <summary>In seconds.</summary>
    float BarFillAnimationDuration { get; set; }

    /// <summary>Of what fills it.</summary>
    Color Color { get; set; }

    /// <summary>Lets the bar slide to its owner's present value.</summary>
    void Update();

    /// <summary>Fills it at once.</summary>
    void UpdateInstantly();
}

/// <summary>
/// Shows how much of something is left. It reads both numbers from its owner and doesn't judge them: more than the
/// highest value reaches over the end.
/// </summary>
public class HudBar<T> : Composite, IHudBar where T : class
{
    private const float SLIDE_SECONDS = 0.25f;
    private const int NUMBER_ABOVE = 5;

    private readonly Sprite _barBackground;
    private readonly Sprite _barFill;
    private readonly TextBlock? _number;
    private readonly PositionAdjuster _barFillAnimator = new();
    private readonly Func<T, int> _stat;
    private readonly Func<T, int> _maxStat;
    private readonly int _barFillWidth;
    private T? _owner;
    private int _previousCurrent, _previousMax;
    private float _currentBarFillWidth;

    /// <param name="owner">May come later, with <see cref="SetOwner"/>.</param>
    /// <param name="width">With both caps.</param>
    /// <param name="barTextureName">What the names of its four pictures begin with.</param>
    public HudBar(T? owner, int x, int y, int z, int width, Func<T, int> stat, Func<T, int> maxStat,
        string barTextureName, Color fillColor, bool showNumber = false)
    {
        _owner = owner;
        _stat = stat;
        _maxStat = maxStat;
        Texture? leftCap = Load("_LeftCap"), rightCap = Load("_RightCap");
        int left = x + (leftCap?.Width ?? 0), right = x + width - (rightCap?.Width ?? 0);
        Piece(leftCap, x, z);
        _barBackground = Piece(Load("_Background"), left, z);
        _barFill = Piece(Load("_Fill"), left, z + 1);
        Piece(rightCap, right, z);
        _barFillWidth = right - left;
        Stretch(_barBackground, _barFillWidth);
        Color = fillColor;
        if (showNumber)
            _number = Own(new TextBlock(textWidth => right - textWidth, y - NUMBER_ABOVE, z, "",
                font: GameFontType.OutlinedMenuText, noTextShadow: true));
        UpdateBarFill(animateFillChange: false);

        Texture? Load(string piece) => ResourceUtility.LoadTexture("Menus", barTextureName + piece);

        Sprite Piece(Texture? texture, int pieceX, int pieceZ) => Own(SpriteUtility.CreateSprite(pieceX, y, pieceZ, texture, name: barTextureName));
    }

    public float BarFillAnimationDuration { get; set; } = SLIDE_SECONDS;

    public Color Color { get => _barFill.Color; set => _barFill.Color = value; }

    public void SetOwner(T? owner)
    {
        _owner = owner;
        UpdateBarFill(animateFillChange: false);
    }

    public void Update()
    {
        if (Disposed || _owner == null)
            return;
        if (!_barFillAnimator.IsDone)
        {
            _barFillAnimator.Update();
            Stretch(_barFill, _barFillAnimator.CurrentPosition.X);
        }
        if (_stat(_owner) != _previousCurrent || _maxStat(_owner) != _previousMax)
            UpdateBarFill(animateFillChange: true);
    }

    public void UpdateInstantly()
    {
        if (!Disposed)
            UpdateBarFill(animateFillChange: false);
    }

    // These two pictures are one pixel wide.
    private static void Stretch(Sprite piece, float width) => piece.LocalScale = new Vector3(width, 1, 1);

    private void UpdateBarFill(bool animateFillChange)
    {
        if (_owner == null)
            return;
        _previousCurrent = _stat(_owner);
        _previousMax = _maxStat(_owner);
        // Nothing is known yet, so the bar stays as it is.
        if (_previousMax == 0)
            return;
        int newWidth = (int)((float)_previousCurrent / _previousMax * _barFillWidth);
        // A new slide begins where the last one was to end.
        _barFillAnimator.Begin(new Vector2(_currentBarFillWidth, 1), new Vector2(newWidth, 1), animateFillChange ? BarFillAnimationDuration : 0);
        if (!animateFillChange)
            Stretch(_barFill, newWidth);
        _currentBarFillWidth = newWidth;
        _number?.SetText(string.Create(PlayerSettings.CultureInfo, $"{_previousCurrent}/{_previousMax}"));
    }
}

/// <summary>The bar of menus and windows.</summary>
public class ShortHudBar<T>(T? owner, int x, int y, int z, int width, Func<T, int> stat, Func<T, int> maxStat, Color fillColor,
    bool showNumber = false, string barTextureName = "ShortBar")
    : HudBar<T>(owner, x + 3, y, z, width, stat, maxStat, barTextureName, fillColor, showNumber) where T : class;

/// <summary>The bar beside the faces in battle.</summary>
public sealed class TallHudBar<T>(T? owner, int x, int y, int z, int width, Func<T, int> stat, Func<T, int> maxStat, Color fillColor, bool showNumber = false)
    : HudBar<T>(owner, x + 3, y + 4, z, width, stat, maxStat, "TallBar", fillColor, showNumber) where T : class;
