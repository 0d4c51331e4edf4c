/*
 * Swaps a large picture drawn through a colour filter for a copy with the filter worked in, once
 * that pair has been seen in four frames. BeginFrame moves on the frame count by which For notes
 * sightings, so it must run before each frame's painting. The copy is made when first needed and
 * lives until its entry is forgotten.
 */
using SkiaSharp;

namespace Quillmere.Engine;

/// <summary>
/// Large pictures in the colours of the hour. A filter works on every pixel of the display in every frame; while the colours stay
/// the same, it is cheaper to colour the picture itself once.
/// </summary>
internal sealed class ColouredPictures : IDisposable
{
    private const int LARGE = 512 * 256, MOST_KEPT = 8, FRAMES_UNTIL_SETTLED = 4, FRAMES_KEPT = 120;

    private readonly List<Entry> _entries = [];
    private int _frame;

    private sealed class Entry(SKImage plain, SKColorFilter filter)
    {
        internal SKImage Plain { get; } = plain;

        internal SKColorFilter Filter { get; } = filter;

        internal SKImage? Coloured { get; set; }

        internal int Frames { get; set; }

        internal int SeenIn { get; set; }
    }

    internal void BeginFrame()
    {
        _frame++;
        // Backwards, since Forget moves later entries down. One last seen in frame 10 stays
        // through frame 130 and goes in 131.
        for (int i = _entries.Count - 1; i >= 0; i--)
            if (_frame - _entries[i].SeenIn > FRAMES_KEPT)
                Forget(i);
    }

    /// <summary>The picture to paint instead. The paint then loses its filter.</summary>
    internal SKImage For(SKImage image, SKPaint paint)
    {
        if (paint.ColorFilter is not { } filter || image.Width * image.Height < LARGE)
            return image;
        var entry = Find(image, filter);
        // Several uses in one frame count once. Frames needn't be consecutive.
        if (entry.SeenIn != _frame)
        {
            entry.Frames++;
            entry.SeenIn = _frame;
        }
        if (entry.Frames < FRAMES_UNTIL_SETTLED)
            return image;
        // The copy holds the filter's effect already; left on, it would work twice.
        paint.ColorFilter = null;
        return entry.Coloured ??= Colour(image, filter);
    }

    public void Dispose()
    {
        while (_entries.Count > 0)
            Forget(_entries.Count - 1);
    }

    private static SKImage Colour(SKImage image, SKColorFilter filter)
    {
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(image, 0, 0, Painter.HARD_PIXELS, paint);
        return surface.Snapshot();
    }

    private Entry Find(SKImage image, SKColorFilter filter)
    {
        int oldest = 0;
        for (int i = 0; i < _entries.Count; i++)
        {
            // Compared by identity, so an equal filter made anew starts another entry.
            if (ReferenceEquals(_entries[i].Plain, image) && ReferenceEquals(_entries[i].Filter, filter))
                return _entries[i];
            if (_entries[i].SeenIn < _entries[oldest].SeenIn)
                oldest = i;
        }
        // Whatever is pushed out must settle from zero again.
        if (_entries.Count == MOST_KEPT)
            Forget(oldest);
        _entries.Add(new Entry(image, filter));
        return _entries[^1];
    }

    private void Forget(int index)
    {
        // Only the copy is the entry's own; plain picture and filter are left undisposed.
        _entries[index].Coloured?.Dispose();
        _entries.RemoveAt(index);
    }
}
