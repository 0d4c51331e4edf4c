namespace Quillmere;

/// <summary>The pale glow on the control that the player can change now. It breathes between nothing and a fifth.</summary>
internal sealed class ControlHighlight : IPart
{
    private const float STEP = 0.005f, BRIGHTEST = 0.2f;

    private readonly Sprite _glow;
    private bool _fadingIn = true;

    /// <param name="y">Where the glow's lowest row of pixels is.</param>
    internal ControlHighlight(int x, int y, int z, int width, int height)
    {
        _glow = SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", "Pixel"), name: "Control Highlight");
        _glow.LocalScale = new Vector3(width, height, 1);
        _glow.Color = Color.White.WithAlpha(0);
        Visible = false;
    }

    public bool Visible
    {
        get => _glow.Active;
        set => _glow.Active = value;
    }

    internal void Update()
    {
        Visible = true;
        float alpha = _glow.Color.A + (_fadingIn ? STEP : -STEP);
        if (alpha is < 0 or > BRIGHTEST)
            _fadingIn = !_fadingIn;
        _glow.Color = _glow.Color.WithAlpha(alpha);
    }

    public void Dispose() => _glow.Destroy();
}
