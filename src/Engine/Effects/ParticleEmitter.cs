/*
 * Runs a particle system on a fixed array whose first Count slots are the living. A nested
 * behaviour calls Step with the time of each frame; Step gives birth to what is due, then ages and
 * moves the living and closes the gaps the dead leave. Draw only reads that state and works out
 * size, colour and cell from the share of life gone by. Another emitter can call Add through
 * Aftermath, which bypasses Step and so works on an emitter that isn't emitting.
 */
using System.Numerics;

namespace Quillmere.Engine;

/// <summary>
/// Lets particles fly. Once born they belong to the world: moving the emitter doesn't drag them, and whoever
/// scrolls the picture moves them with <see cref="Shift"/>.
/// </summary>
public sealed class ParticleEmitter : Drawable
{
    private readonly ParticleRecipe _recipe;
    /// <summary>
    /// Slots from Count on hold leftovers that the next births overwrite. Removal changes the
    /// order, so an index doesn't identify a particle from step to step.
    /// </summary>
    private readonly Particle[] _particles;
    /// <summary>
    /// Particles owed, with the fraction carried over: at a Rate of 10 and steps of 1/60 s it grows
    /// by 1/6, which makes one birth about every sixth step.
    /// </summary>
    private float _due;
    /// <summary>
    /// Seconds into the current spell of emitting; negative during a rest, counting up to zero.
    /// </summary>
    private float _age;
    private bool _isEmitting;
    private bool _isPaused;

    private struct Particle
    {
        internal Vector3 Position;
        internal Vector2 Speed;
        internal float Age, Life, Size, Angle, Spin, Phase;
        internal Cell Cell;
    }

    public ParticleEmitter(string name, Node? parent, ParticleRecipe recipe, bool playsAtOnce = true) : base(name, parent)
    {
        _recipe = recipe;
        _particles = new Particle[recipe.Most];
        // Recipe and array have to be set before Play, because a prewarmed recipe steps at once.
        Attach(new Clockwork(this));
        if (playsAtOnce)
            Play();
    }

    /// <summary>Lets one particle go wherever one of this emitter's ends: the splash of a drop.</summary>
    public ParticleEmitter? Aftermath { get; set; }

    /// <summary>How many particles are alive.</summary>
    public int Count { get; private set; }

    /// <summary>
    /// Stays true during a rest between two spells, and turns false once Duration is over without
    /// one, though particles may still be alive.
    /// </summary>
    public bool IsPlaying => _isEmitting && !_isPaused;

    /// <summary>Starts, or goes on after a pause.</summary>
    public void Play()
    {
        if (_isPaused)
        {
            _isPaused = false;
            return;
        }
        if (_isEmitting)
            return;
        _isEmitting = true;
        _age = 0;
        // The burst is only booked here and born in the next Step. A new spell after a rest
        // doesn't pass here, so it brings no second burst.
        _due = _recipe.Burst;
        if (_recipe.Prewarmed)
            for (float time = 0; time < _recipe.Life.Most; time += 0.1f)
                Step(0.1f);
    }

    /// <summary>Everything stands still in the air.</summary>
    public void Pause() => _isPaused = true;

    /// <summary>No new ones; those alive run out.</summary>
    public void Stop()
    {
        _isEmitting = false;
        _isPaused = false;
    }

    /// <summary>Removes the living ones too.</summary>
    public void Clear() => Count = 0;

    /// <summary>Moves all that are alive.</summary>
    public void Shift(Vector3 way)
    {
        for (int i = 0; i < Count; i++)
            _particles[i].Position += way;
    }

    internal override void Draw(Painter painter)
    {
        for (int i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            float lived = particle.Age / particle.Life;
            // With a Growth of 3, a particle halfway through its life has twice its size at birth.
            float size = particle.Size * (1 + (_recipe.Growth - 1) * lived);
            var color = ColorAt(lived);
            var tint = _recipe.Material.Shading == Shading.Tinted ? new Color(color.R / 2, color.G / 2, color.B / 2, color.A) : Color.Neutral;
            // With 2 rounds of 4 cells and 0.6 of life gone, 4.8 is cut to 4 and wraps to cell 0,
            // the start of the second round.
            var cell = _recipe.Rounds == 0 ? particle.Cell : _recipe.Cells[(int)(lived * _recipe.Rounds * _recipe.Cells.Length) % _recipe.Cells.Length];
            painter.Picture(cell, particle.Position, new Vector2(size, size), particle.Angle, new Look(_recipe.Material, color, tint, 1, 0));
        }
    }

    private Color ColorAt(float lived)
    {
        var colors = _recipe.Colors;
        // With three colours and 0.75 of life gone, place is 1.5: halfway between the second and
        // the third. A single colour, or the very end, falls through to the last entry.
        float place = Math.Clamp(lived, 0, 1) * (colors.Length - 1);
        int at = (int)place;
        return at + 1 < colors.Length ? Color.Lerp(colors[at], colors[at + 1], place - at) : colors[^1];
    }

    private void Step(float seconds)
    {
        if (_isPaused)
            return;
        if (_isEmitting)
        {
            _age += seconds;
            if (_recipe.Duration > 0 && _age > _recipe.Duration)
                Rest();
            else if (_age > 0)
                _due += _recipe.Rate * seconds;
            // When the array is full, Add drops the particle but the debt is still paid, so no
            // backlog bursts out later.
            for (; _due >= 1; _due--)
                Add(Position + SomewhereInTheArea());
        }
        // Going backwards, the particle moved into a gap from the end has already had its step and
        // isn't aged twice.
        for (int i = Count - 1; i >= 0; i--)
        {
            if (LivesOn(ref _particles[i], seconds))
                continue;
            // Must come before the slot is overwritten. Clear doesn't pass here, so it causes no
            // aftermath.
            Aftermath?.Add(_particles[i].Position);
            _particles[i] = _particles[--Count];
        }
    }

    private void Rest()
    {
        // With a Duration of 2 and a Rest of 3, the age jumps to -3 and births resume three
        // seconds later. A rest of 0 ends emitting until Play is called.
        float rest = _recipe.Rest.Pick();
        _isEmitting = rest > 0;
        _age = -rest;
    }

    private void Add(Vector3 position)
    {
        if (Count < _particles.Length)
            _particles[Count++] = Birth(position);
    }

    private Vector3 SomewhereInTheArea()
    {
        var area = _recipe.Area;
        return new Vector3(area.X == 0 ? 0 : Dice.Range(-area.X / 2, area.X / 2), area.Y == 0 ? 0 : Dice.Range(-area.Y / 2, area.Y / 2), 0);
    }

    private Particle Birth(Vector3 position)
    {
        return new Particle
        {
            Position = position,
            Speed = new Vector2(_recipe.SpeedX.Pick(), _recipe.SpeedY.Pick()),
            Life = _recipe.Life.Pick(),
            Size = _recipe.Size.Pick(),
            Angle = _recipe.Angle.Pick(),
            Spin = _recipe.Spin.Pick(),
            Phase = _recipe.Sway == 0 ? 0 : Dice.Range(0, MathF.Tau),
            Cell = _recipe.Cells.Length == 1 ? _recipe.Cells[0] : _recipe.Cells[Dice.Range(0, _recipe.Cells.Length)],
        };
    }

    private bool LivesOn(ref Particle particle, float seconds)
    {
        particle.Age += seconds;
        if (particle.Age >= particle.Life)
            return false;
        particle.Speed += _recipe.Pull * seconds;
        // This is the derivative of Sway * sin(...), so that adding it up over time swings the
        // particle by about Sway to either side. The random Phase keeps particles from swinging in
        // unison.
        float sway = _recipe.Sway == 0
            ? 0
            : _recipe.Sway * MathF.Tau * _recipe.SwayRate * MathF.Cos(particle.Phase + particle.Age * MathF.Tau * _recipe.SwayRate);
        particle.Position += new Vector3(particle.Speed.X + sway, particle.Speed.Y, 0) * seconds;
        particle.Angle += particle.Spin * seconds;
        // Measured from where the emitter is now, so with Wraps on, particles left behind by a
        // moving emitter reappear on its other side.
        if (_recipe.Wraps)
            particle.Position = Wrap(particle.Position - Position) + Position;
        return true;
    }

    private Vector3 Wrap(Vector3 offset)
    {
        var area = _recipe.Area;
        // Takes off whole widths: with a width of 10, an offset of 6 becomes -4. Both sides of the
        // area must be non-zero, as they are divided by.
        return new Vector3(offset.X - area.X * MathF.Round(offset.X / area.X), offset.Y - area.Y * MathF.Round(offset.Y / area.Y), 0);
    }

    private sealed class Clockwork(ParticleEmitter emitter) : Behaviour
    {
        public override void Frame() => emitter.Step(Clock.FrameTime);
    }
}
