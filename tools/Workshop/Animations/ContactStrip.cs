/*
 * Draws chosen films into one picture file, a row for each. Print finds the films through
 * AnimationRoom.Owners and moves the canvas down after each Row. Row cuts its strip into cells,
 * and for each frame that Frames picks it draws the arena, the foe, the heroes and then the film's
 * shots. Positions are measured from the middle of the screen, and Put keeps converted pictures in
 * a cache that all rows share.
 */
using System.Numerics;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;
using SkiaSharp;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>Films to be judged: a row of frames for each, over an arena and at the anchors that a fight uses. The frame that hits is underlined.</summary>
public static class ContactStrip
{
    private const int WIDTH = 1280, HEIGHT = 120, ARENA = 151;
    private const string FOE = "Hedge Boar";

    /// <summary>The middle of the screen on the picture of an arena.</summary>
    private static readonly Vector2 _middle = V(216, 120), _foe = V(-78, 16);

    private static readonly Dictionary<Canvas, SKImage> _images = [];

    public static int Print(ReadOnlySpan<string> args)
    {
        // The last two arguments are zoom and file, as in "duvo 2 out.png". With fewer than three
        // nothing is wanted, no film matches, and the usage is printed.
        string[] wanted = args.Length < 3 ? [] : [.. args[..^2]];
        Film[] films = [.. AnimationRoom.Owners.SelectMany(owner => owner.Value().Where(film => wanted.Contains(owner.Key) || wanted.Contains($"{film.Id}")))];
        if (films.Length == 0)
        {
            Console.Error.WriteLine("film NUMBER|OWNER… zoom out.png. Owners: " + string.Join(", ", AnimationRoom.Owners.Keys));
            return 1;
        }
        float zoom = float.Parse(args[^2]);
        var (arena, foe) = (MapRoom.Backdrop(ARENA), Menagerie.Of(FOE).Picture(1, 0));
        using var page = new SKBitmap((int)(WIDTH * zoom), (int)(films.Length * HEIGHT * zoom));
        using var canvas = new SKCanvas(page);
        // From here on everything is measured in unzoomed units; only the size of the page has to
        // reckon with the zoom.
        canvas.Scale(zoom);
        foreach (var film in films)
        {
            Row(canvas, film, arena, foe);
            canvas.Translate(0, HEIGHT);
            Console.WriteLine($"{film.Id} {film.Name}: {film.Length} frames, hits at {film.Lands}");
        }
        page.Save(args[^1]);
        return 0;
    }

    private static void Row(SKCanvas canvas, Film film, Canvas arena, Canvas foe)
    {
        // The anchor is where the film's own zero lies, the view is the point shown in the middle
        // of a cell, and the width is that of a cell before shrinking.
        var (anchor, view, width) = film.Aim switch
        {
            Aim.Screen => (Vector2.Zero, V(0, -10), 320),
            Aim.Foe => (_foe, _foe - V(0, 16), 128),
            Aim.FoesFeet => (_foe + V(0, foe.Height / 2), _foe + V(34, -22), 160),
            Aim.FoesHead => (_foe - V(0, foe.Height / 2), _foe - V(0, 16), 128),
            Aim.FoesCorner => (_foe + V(foe.Width / 2, -foe.Height / 2), _foe - V(0, 16), 128),
            _ => (Ways.AmongParty[0], Ways.AmongParty[0] - V(6, 14), 128),
        };
        float shrunk = film.Aim == Aim.Screen ? 2 / 3f : 1;
        // Cells of 128 give 10 columns and those of 160 give 8. A screen cell is 320 * 2/3 wide,
        // and the small addition keeps its 6 from being rounded down to 5.
        int columns = (int)(WIDTH / (width * shrunk) + 0.01f);
        foreach (var (column, frame) in Frames(film, columns).Index())
        {
            var box = SKRect.Create(column * width * shrunk, 0, width * shrunk - 1, HEIGHT - 1);
            canvas.Save();
            canvas.ClipRect(box);
            // Clipping comes first, while the box is still in the row's coordinates. Moving before
            // scaling makes the cell shrink around its own middle.
            canvas.Translate((int)box.MidX, HEIGHT / 2);
            canvas.Scale(shrunk);
            // Put wants the middle of a picture, so this shifts the arena until its point _middle
            // lies at zero, less the view.
            Put(canvas, arena, V(arena.Width / 2, arena.Height / 2) - _middle - view);
            Put(canvas, foe, _foe - view);
            HeroSheet[] party = film.Aim switch
            {
                Aim.Screen => [HeroSheets.Aldric, HeroSheets.Mira, HeroSheets.Duvo, HeroSheets.Corin],
                Aim.Hero => [HeroSheets.Duvo],
                _ => [],
            };
            foreach (var (place, hero) in party.Index())
                Put(canvas, hero.Stand[0], Ways.AmongParty[place] - view);
            foreach (var shot in film[frame])
                Put(canvas, shot.Picture, anchor + V(shot.X, shot.Y) - view, shot.Opacity);
            // Undoes clip, shift and scale, so that the underline can use the box again.
            canvas.Restore();
            using var line = new SKPaint { Color = Palette.Colour("blood4") };
            if (frame == film.Lands && frame > 0)
                canvas.DrawRect(box.Left, box.Bottom - 2, box.Width, 2, line);
        }
    }

    /// <summary>Evenly through the film; the one that comes closest to the hit gives way to it.</summary>
    private static int[] Frames(Film film, int count)
    {
        // With 41 frames and 10 columns this picks 1, 5, 9 and so on up to 37. A hit at 20 then
        // replaces 21, its nearest, and the order stays rising.
        int[] frames = [.. Enumerable.Range(0, count).Select(i => (int)((i + 0.4f) * (film.Length - 1) / count))];
        if (film.Lands > 0)
            frames[Array.IndexOf(frames, frames.MinBy(frame => Math.Abs(frame - film.Lands)))] = film.Lands;
        return frames;
    }

    private static void Put(SKCanvas canvas, Canvas picture, Vector2 middle, float opacity = 1)
    {
        // Encoding is slow beside drawing, and the arena and foe return in every cell, so each
        // picture is converted once.
        if (!_images.TryGetValue(picture, out var image))
            _images[picture] = image = SKImage.FromEncodedData(Png.Encode(picture));
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * byte.MaxValue)) };
        canvas.DrawImage(image, middle.X - picture.Width / 2, middle.Y - picture.Height / 2, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }
}
