using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Paints one of each kind of thing that can be painted. A graphics driver translates its programs when they are first
/// used: in the middle of a battle that would be felt, behind the first logo it isn't.
/// </summary>
public static class Rehearsal
{
    private const int SIZE = 64;

    private static readonly Material[] MATERIALS = [Material.Plain, Material.Additive, Material.Gradient];

    // As it is, darker, and brighter: each is done by another program.
    private static readonly float[] LIGHTS = [1, 0.5f, 1.5f];

    public static void Paint(SKCanvas canvas, bool onGraphicsCard)
    {
        var stage = new Node("Rehearsal");
        using var texture = new Texture("Rehearsal", SKImage.Create(new SKImageInfo(SIZE, SIZE)));
        using var painter = new Painter();
        painter.Begin(canvas, onGraphicsCard, Vector2.Zero, new Vector2(4, 4), new SKRect(0, 0, SIZE, SIZE));
        foreach (float light in LIGHTS)
        {
            foreach (var material in MATERIALS)
                new Sprite("", stage, texture.Whole) { Material = material, Color = new Color(light, light, light) }.Draw(painter);
            var tiles = new TileMesh("", stage, texture, Material.AlphaBlend) { Tint = new Color(light / 2, light / 2, light / 2) };
            tiles.Add(0, 0, 0, 0);
            tiles.Draw(painter);
        }
        foreach (var material in MATERIALS)
            foreach (var shown in (ReadOnlySpan<Texture>)[texture, Texture.White])
                new Sprite("", stage, shown.Whole) { Material = material, Color = Color.White.WithAlpha(0.5f) }.Draw(painter);
        var font = new Font("Rehearsal", SKTypeface.Default);
        new Label("", stage) { Font = font, Size = 14, Text = "Rehearsal" }.Draw(painter);
        new Label("", stage) { Font = font, Size = 14, Text = "Rehearsal", Outline = true }.Draw(painter);
        painter.End();
        stage.Destroy();
    }
}
