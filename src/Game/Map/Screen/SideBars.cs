/*
 * Covers the space beside a map with two stretched sprites, one against each edge. Update places
 * them from the tilemap's current position, so they move with the map, and it hides both while the
 * map or the tilemap is missing. The owner has to call Destroy to release the sprites.
 */
namespace Quillmere;

/// <summary>What hides the emptiness to the left and right of a narrow map. They take on the tint of the picture.</summary>
internal sealed class SideBars(GameScreen screen)
{
    private const int WIDTH = 240;

    private readonly Sprite _left = Bar();
    private readonly Sprite _right = Bar();

    internal void Update(Map? map, Tilemap? tilemap, Color color)
    {
        _left.Active = _right.Active = map != null && tilemap != null;
        if (map == null || tilemap == null)
            return;
        float x = tilemap.CurrentPosition.X;
        // A bar's position is its left edge, so the left one starts its own width before the map,
        // while the right one starts just where the map ends.
        _left.Position = new Vector3(x - WIDTH / SpriteUtility.PIXELS_PER_UNIT, 0, 0);
        _right.Position = new Vector3(x + map.Width, 0, 0);
        var tinted = color.TintedBy(screen.TintColor);
        _left.SetTint(tinted, screen.TintSaturation);
        _right.SetTint(tinted, screen.TintSaturation);
    }

    internal void Destroy()
    {
        _left.Destroy();
        _right.Destroy();
    }

    private static Sprite Bar()
    {
        var bar = SpriteUtility.CreateSprite(0, 0, (int)ZLayer.UpperTiles, ResourceUtility.LoadTexture("Splash", "Pixel"), name: "Side bar", scale: WIDTH);
        bar.Material = Material.AlphaBlend;
        bar.Active = false;
        return bar;
    }
}
