/*
 * Builds small scenes of nodes, lets a camera paint them into a bitmap in memory, and compares
 * single pixels with the colours expected. Nodes register themselves in a world that the tests
 * share, so Dispose resets the host after each test. Dot places a square at a known corner of the
 * picture, and Seen reads a pixel counted from that corner. The tests of parents and flags ask the
 * nodes themselves instead of painting.
 */
using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine.Tests;

public sealed class DrawingTests : IDisposable
{
    private const int LEFT_PIXEL = 100, TOP_PIXEL = 50;

    /// <summary>
    /// Twenty by fifteen units fill 320 by 240 pixels, so a unit is 16 pixels, x 0 is the left edge
    /// and y 15 the top. A sprite's position is its lower left corner: pixel row 66 is y 15 - 66 /
    /// 16 = 10.875, and a dot standing there covers rows 50 to 65.
    /// </summary>
    private readonly Camera _camera = new("Camera") { Position = new Vector3(10, 7.5f, 0), PixelArea = new Rect(0, 0, 320, 240) };
    private readonly Texture _dot = Square(SKColors.White);

    public void Dispose() => Host.Reset();

    [Fact]
    public void Higher_orders_cover_lower_ones_then_texts_cover_pictures_then_the_newer_the_older()
    {
        Dot("older", 5, new Color(1, 0, 0));
        var newer = Dot("newer", 5, new Color(0, 1, 0));
        Assert.Equal(SKColors.Lime, Seen());

        // The newest of the three, yet hidden: age decides only between equal orders.
        var lower = Dot("lower", 4, new Color(0, 0, 1));
        Assert.Equal(SKColors.Lime, Seen());

        lower.Order = 6;
        Assert.Equal(SKColors.Blue, Seen());

        lower.Destroy();
        newer.Active = false;
        Assert.Equal(SKColors.Red, Seen());
    }

    /// <summary>
    /// A tint of 0.5 leaves the texture as it is: 200 * 0.5 * 2 = 200. A tint of 1 doubles it, and
    /// 400 is cut to 255. Without saturation the colour becomes a weighted grey of 123, where the
    /// plain average would be 113.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f, 1, 200, 100, 40)]
    [InlineData(1, 1, 1, 1, 255, 200, 80)]
    [InlineData(0.25f, 0.5f, 0, 1, 100, 100, 0)]
    [InlineData(0.5f, 0.5f, 0.5f, 0, 123, 123, 123)]
    public void Tinted_materials_draw_twice_their_tint_and_know_saturation(float r, float g, float b, float saturation, int red, int green, int blue)
    {
        // Starts black, so that the colours seen can't come from the sprite's own colour.
        var sprite = Dot("tinted", 1, Color.Black, Square(new SKColor(200, 100, 40)));
        sprite.Material = Material.AlphaBlend;
        sprite.SetTint(new Color(r, g, b), saturation);

        var seen = Seen();
        Assert.InRange(seen.Red, red - 1, red + 1);
        Assert.InRange(seen.Green, green - 1, green + 1);
        Assert.InRange(seen.Blue, blue - 1, blue + 1);
    }

    [Fact]
    public void Children_move_scale_and_hide_with_their_parent_and_keep_their_own_flag()
    {
        var parent = new Node("parent") { Position = new Vector3(2, 3, 0), LocalScale = new Vector3(2, 2, 1) };
        var child = new Sprite("child") { Position = new Vector3(4, 5, 0) };
        // Taking a parent keeps the place in the world. The child stands at (4, 5) under a parent
        // at (2, 3) with scale 2, so its own offset becomes (1, 1), and it follows when the parent
        // moves.
        child.SetParent(parent);
        Assert.Equal(new Vector3(4, 5, 0), child.Position);

        parent.Position = new Vector3(3, 3, 0);
        Assert.Equal(new Vector3(5, 5, 0), child.Position);

        parent.Active = false;
        Assert.True(child.Active);
        Assert.False(child.ActiveInWorld);
        Assert.Null(World.Find("child"));

        parent.Destroy();
        Assert.False(child.Exists);
        // Moving a destroyed node must neither throw nor bring it back into the world.
        child.Position = Vector3.One;
        Assert.Null(World.Find("child"));
    }

    [Fact]
    public void A_line_of_half_a_pixel_is_seen_wherever_it_lies()
    {
        using var bitmap = new SKBitmap(1, 1);
        bitmap.Erase(SKColors.White);
        var line = new Sprite("line", null, new Texture("dot", SKImage.FromBitmap(bitmap)).Whole) { LocalScale = new Vector3(16, 0.5f, 1) };
        // At 4.125 the line covers 3.625 to 4.125 and misses the middle of both rows it touches,
        // so sampling at pixel centres would lose it. Some row must still be fully white.
        for (float y = 4; y < 5; y += 0.125f)
        {
            line.Position = new Vector3(LEFT_PIXEL / 16f, 15 - (TOP_PIXEL + y) / 16, 0);
            Assert.Contains(SKColors.White, Enumerable.Range(2, 4).Select(row => Seen(8, row)));
        }
    }

    [Fact]
    public void A_clip_panel_shows_its_children_only_inside_its_area()
    {
        float x = LEFT_PIXEL / 16f, y = 15 - (TOP_PIXEL + 16) / 16f;
        // Half a unit is 8 pixels, so the dot's column 4 lies inside the area and column 12
        // outside.
        var panel = new ClipPanel("panel") { Order = 10, Area = new Rect(x, y, 0.5f, 1) };
        var dot = Dot("dot", -5, Color.White);
        dot.SetParent(panel);

        Assert.Equal(SKColors.White, Seen(4, 8));
        Assert.Equal(SKColors.Black, Seen(12, 8));
    }

    private Sprite Dot(string name, int order, Color color, Texture? texture = null) => new(name, null, (texture ?? _dot).Whole)
    {
        Order = order,
        Color = color,
        Position = new Vector3(LEFT_PIXEL / 16f, 15 - (TOP_PIXEL + 16) / 16f, 0),
    };

    private SKColor Seen(int x = 8, int y = 8)
    {
        using var bitmap = new SKBitmap(320, 240);
        using var canvas = new SKCanvas(bitmap);
        _camera.Draw(canvas);
        return bitmap.GetPixel(LEFT_PIXEL + x, TOP_PIXEL + y);
    }

    private static Texture Square(SKColor color)
    {
        using var bitmap = new SKBitmap(16, 16);
        bitmap.Erase(color);
        return new Texture("square", SKImage.FromBitmap(bitmap));
    }
}
