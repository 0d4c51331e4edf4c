/*
 * Checks where pictures are cut from their sheets, where sprites land in the world, and what is
 * logged when a texture is missing.
 */
namespace Quillmere.Tests;

public sealed class PictureTests
{
    /// <summary>
    /// Rows hold six tiles of 16 pixels. Tile 143 is number 95 of those that start at 48: column 95
    /// % 6 = 5 and row 95 / 6 = 15 give 384 + 80 and 240. Tile 144 shows the same as tile 0.
    /// </summary>
    [Theory]
    [InlineData(0, 288, 128)]
    [InlineData(1, 304, 128)]
    [InlineData(6, 288, 144)]
    [InlineData(48, 384, 0)]
    [InlineData(143, 464, 240)]
    [InlineData(144, 288, 128)]
    public void Upper_tiles_stand_in_three_blocks(int id, int x, int y) =>
        Assert.Equal(new Rect(x, y, 16, 16), ResourceUtility.Tile(id));

    /// <summary>
    /// The rows fit (240 - y - 16 * scale) / 16: at half size the lower edge rises to 14.5, and the
    /// top edge stays at 15.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 14)]
    [InlineData(224, 1, 0)]
    [InlineData(0, 0.5f, 14.5f)]
    public void Pictures_hang_from_their_top_edge(int y, float scale, float worldY)
    {
        using var game = GameRun.FromStart();
        var face = ResourceUtility.LoadTexture("Icons", "ItemIcons");
        var sprite = SpriteUtility.CreateSprite(16, y, 0, face, scale: scale, sourceRect: new Rect(0, 0, 16, 16));
        Assert.Equal(new Vector3(1, worldY, 1), sprite.Position);
    }

    [Fact]
    public void A_missing_picture_is_told_every_time()
    {
        using var game = GameRun.FromStart();
        // The log is compared as a whole below, so lines from the start of the game have to go.
        game.Logged.Clear();
        Assert.Null(ResourceUtility.LoadTexture("", "Nobody"));
        Assert.Null(ResourceUtility.LoadTexture("FaceSet", "Nobody"));
        Assert.Equal(["ERROR: Failed to load texture: Sprites/Nobody", "ERROR: Failed to load texture: Sprites/FaceSet/Nobody"], game.Logged);
    }
}
