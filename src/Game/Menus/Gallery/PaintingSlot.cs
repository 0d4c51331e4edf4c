/*
 * Shows one painting of the bag as a sprite, or an empty frame if none is held, and fades its tint
 * between dim and lit. The constructor decides once whether the painting is held, which also fixes
 * the description. Setting Highlighted only starts a fade; Update has to run every frame to
 * advance it and carry the colour to the sprite.
 */
namespace Quillmere;

/// <summary>A painting that the player carries, or an empty frame in its place.</summary>
public sealed class PaintingSlot : IDisposable
{
    public const int FIRST_PAINTING = 19;

    private const float FADE_SECONDS = 0.15f;

    private static readonly Color DIM = new(0.35f, 0.35f, 0.35f), LIT = new(0.65f, 0.65f, 0.65f);
    /// <summary>
    /// Indexed by item id minus FIRST_PAINTING, so the order must follow the ids: 19 gives
    /// "4Lights" and 26 gives "Withered".
    /// </summary>
    private static readonly string[] MOTIFS = ["4Lights", "Refract", "Night", "Godlike", "Artifacts", "Candles", "Prophecy", "Withered"];

    private readonly Sprite _sprite;
    private readonly ColorAdjuster _colorAdjuster = new() { CurrentColor = DIM };

    public PaintingSlot(int x, int y, int z, int itemId)
    {
        CanBeSelected = MainData.PlayerData.TotalOfItem(itemId) != 0;
        DescriptionLines = CanBeSelected ? Database.Items.Find(itemId)?.ItemMenuDescriptionLines ?? [] : [];
        _sprite = SpriteUtility.CreateSprite(x, y, z, Picture(CanBeSelected ? MOTIFS[itemId - FIRST_PAINTING] : "Empty"), name: "Painting");
        _sprite.Material = Material.AlphaBlend;
        // Puts the dim tint on at once, so the sprite doesn't wait for the owner's first Update to
        // get its colour.
        Update();
    }

    /// <summary>How many paintings there are.</summary>
    public static int Count => MOTIFS.Length;

    public static int Width => Picture("Empty")?.Width ?? 0;

    public string[] DescriptionLines { get; }

    public bool CanBeSelected { get; }

    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            _colorAdjuster.SetColor(value ? LIT : DIM, FADE_SECONDS);
        }
    }

    public void Update()
    {
        _colorAdjuster.Update();
        _sprite.SetTint(_colorAdjuster.CurrentColor, saturation: 1);
    }

    public void Dispose() => _sprite.Destroy();

    private static Texture? Picture(string motif) => ResourceUtility.LoadTexture("Menus", "VampirePainting_" + motif);
}
