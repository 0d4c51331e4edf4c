using System.Numerics;
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>
/// One animation while it is being made: which picture is where in which frame, and what is heard. There are 30 frames a second.
/// Places are counted from the anchor, and pictures from their middle. What is shown later lies on top.
/// </summary>
internal sealed class Film(Effect effect, string name, Aim aim)
{
    private const int SHAKE = 2, STRONGEST_FLASH = 31;

    private readonly List<List<Shot>> _frames = [];
    private readonly List<AnimationTiming> _timings = [];

    public static Film OnFoe(Effect effect, string name) => new(effect, name, Aim.Foe);

    public static Film AtFoesFeet(Effect effect, string name) => new(effect, name, Aim.FoesFeet);

    public static Film OnHero(Effect effect, string name) => new(effect, name, Aim.Hero);

    public static Film OnScreen(Effect effect, string name) => new(effect, name, Aim.Screen);

    /// <summary>Takes the place of the hero, who is hidden meanwhile.</summary>
    public static Film Of(HeroSheet hero, int id, string deed) => new(new(id), $"{hero.Name} {deed}", Aim.Pose) { Sheet = hero.Name };

    public Aim Aim => aim;

    public int Id => effect.Id;

    public string Name => name;

    /// <summary>The frame at which what it shows comes true.</summary>
    public int Lands => effect.Lands;

    /// <summary>Films that name the same sheet share its cells.</summary>
    public string Sheet { get; init; } = $"Effects/{name}";

    public int Length => _frames.Count;

    public IReadOnlyList<Shot> this[int frame] => _frames[frame];

    public Film Show(Canvas picture, int frame, Vector2 at = default, float opacity = 1)
    {
        Until(frame + 1);
        if (frame >= 0 && opacity > 0)
            _frames[frame].Add(new(picture, (int)MathF.Round(at.X), (int)MathF.Round(at.Y), MathF.Min(opacity, 1)));
        return this;
    }

    /// <summary>A picture that stays, up to but not including a frame, and may fade in its last ones.</summary>
    public Film Hold(Canvas picture, int from, int to, Vector2 at = default, int fades = 0) => Move([picture], from, to, _ => at, fades: fades);

    /// <summary>A picture after all that there is so far.</summary>
    public Film Then(Canvas picture, int frames) => Hold(picture, Length, Length + frames);

    /// <summary>A reel of pictures, once, each for so many frames.</summary>
    public Film Play(Canvas[] reel, int from, Vector2 at = default, int each = 1, int fades = 0) =>
        Move(reel, from, from + reel.Length * each, _ => at, each, fades);

    /// <summary>A reel that goes round while it travels; the path is asked from 0 to 1.</summary>
    public Film Move(Canvas[] reel, int from, int to, Func<float, Vector2> path, int each = 2, int fades = 0, int appears = 0)
    {
        for (int frame = from; frame < to; frame++)
        {
            float opacity = MathF.Min((to - frame) / (fades + 1f), (frame - from + 1) / (appears + 1f));
            Show(reel[(frame - from) / each % reel.Length], frame, path((frame - from) / MathF.Max(1, to - from - 1)), opacity);
        }
        return this;
    }

    /// <summary>Another edition, in which all of this one lies over what that film shows so far.</summary>
    public Film Over(Film ground)
    {
        ground.Until(Length);
        for (int frame = 0; frame < Length; frame++)
            ground._frames[frame].AddRange(_frames[frame]);
        ground._timings.AddRange(_timings);
        return ground;
    }

    private Film Until(int frames)
    {
        while (_frames.Count < frames)
            _frames.Add([]);
        return this;
    }

    public Film Sound(int frame, string sound, int volume = 90, int tempo = 100) =>
        Time(frame, new() { SoundEffect = new() { name = sound, volume = volume, tempo = tempo } });

    /// <summary>Whoever it is aimed at lights up.</summary>
    public Film Flash(int frame, Ink ink, int power = 24) => Time(frame, Flashing(FlashScope.Target, ink, power));

    /// <summary>The whole screen lights up.</summary>
    public Film Glare(int frame, Ink ink, int power = 8) => Time(frame, Flashing(FlashScope.Screen, ink, power));

    public Film Shake(int frame) => Time(frame, new() { ScreenShake = SHAKE });

    public Animation ToRecord(CellSheet sheet)
    {
        if (Length <= Lands || _timings.Any(timing => timing.FrameIndex > Length))
            throw new InvalidOperationException($"Animation {Id} \"{name}\" is over after {Length} frames, before all of it has happened.");
        return new()
        {
            Id = Id,
            TextureName = Sheet,
            Scope = effect.Wide ? AnimationScope.Screen : AnimationScope.Single,
            PerTargetPosition = aim switch
            {
                Aim.FoesFeet => AnimationPosition.Feet,
                Aim.FoesHead => AnimationPosition.Head,
                _ => AnimationPosition.Center,
            },
            Frames = [.. _frames.Select(shots => new AnimationFrame { Cells = [.. shots.SelectMany(sheet.CellsOf)] })],
            FrameTimings = [.. _timings.OrderBy(timing => timing.FrameIndex)],
        };
    }

    private Film Time(int frame, AnimationTiming timing)
    {
        timing.FrameIndex = Math.Max(0, frame) + 1;
        _timings.Add(timing);
        return this;
    }

    private static AnimationTiming Flashing(FlashScope scope, Ink ink, int power)
    {
        var colour = Palette.Colour(ink);
        return new() { FlashScope = scope, FlashRed = Level(colour.Red), FlashGreen = Level(colour.Green), FlashBlue = Level(colour.Blue), FlashPower = power };

        // The screen's flash is a tinted white, where half of the range is the full colour already.
        int Level(byte channel) => channel * STRONGEST_FLASH / byte.MaxValue / (scope == FlashScope.Screen ? 2 : 1);
    }
}

/// <summary>A picture in a frame.</summary>
internal readonly record struct Shot(Canvas Picture, int X, int Y, float Opacity);

/// <summary>Where a film is played. An enemy casts round the upper right corner of its picture.</summary>
internal enum Aim { Foe, FoesFeet, FoesHead, FoesCorner, Hero, Pose, Screen }
