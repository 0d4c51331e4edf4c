/*
 * Checks the maps that the game ships with, first as data and then as they look on the screen. The
 * data test goes through the settings of each map and compares its tile layers with its picture.
 * The others enter map 9 through RealMap and photograph it, once to keep the picture and otherwise
 * to count how much of the heroine can be seen.
 */
using SkiaSharp;

namespace Quillmere.Tests;

public sealed class RealMapTests
{
    [Fact]
    public void Every_map_has_its_picture_its_settings_and_ground_to_stand_on()
    {
        using var game = GameRun.FromTitle();
        foreach (var settings in Database.MapSettings)
        {
            var map = MapFileReader.LoadMap(settings.Id)!;
            Assert.Contains(Database.Chipsets, chipset => chipset.Id == map.ChipsetId);
            var tiles = Json.Read<MapTiles>(Resources.Text(MapTiles.PathOf(map.Id))!, settings.EditorName);
            var sheet = Resources.Texture(MapTiles.PathOf(map.Id))!;
            // Tiles are numbered from 0 along the sheet, so a sheet of 10 by 5 tiles ends with 49.
            int last = sheet.Width / PlayerSettings.TILE_SIZE * (sheet.Height / PlayerSettings.TILE_SIZE) - 1;
            foreach (var layer in tiles.Layers)
            {
                Assert.Equal(map.Width * map.Height, layer.Tiles.Length);
                // NONE is let through as the lowest value, for cells where a layer has nothing.
                Assert.All(layer.Tiles, tile => Assert.InRange(tile, MapTiles.NONE, last));
            }
        }
    }

    [Fact]
    public void The_painted_town_is_seen_in_the_game()
    {
        using var game = RealMap.Enter(9, 22, 18);
        game.Screenshot("ambren");
    }

    [Theory]
    [InlineData("between two poplars she is whole, also her head", 11, 4, 0.9, 1)]
    [InlineData("behind a tree she is hidden", 17, 5, 0, 0.5)]
    public void Trees_hide_only_those_who_are_behind_them(string where, int x, int y, double least, double most)
    {
        // Tile 24,18 serves as the measure of how many pixels she has, and the limits are shares
        // of that number.
        double whole = SeenOfHer(24, 18), seen = SeenOfHer(x, y);
        Assert.True(seen >= whole * least && seen <= whole * most, $"{where}, but {seen} of {whole} pixels are seen");

        static int SeenOfHer(int x, int y)
        {
            using var game = RealMap.Enter(9, x, y);
            using var with = SKBitmap.Decode(Display.Photograph().ToPng());
            MainData.GamePlayer.Sprite!.AlwaysHidden = true;
            using var without = SKBitmap.Decode(Display.Photograph().ToPng());
            // Both photographs are taken without a frame between them, so the pixels that differ
            // are those in which she is seen.
            return with.Pixels.Zip(without.Pixels).Count(static pair => pair.First != pair.Second);
        }
    }
}
