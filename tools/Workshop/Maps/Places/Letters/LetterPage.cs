using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The inside of a letter: pale like old ink, and one is whoever wrote it.</summary>
/// <param name="number">Which of the eight it is.</param>
/// <param name="surroundings">What lies beside the picture.</param>
internal abstract class LetterPage(int id, int number, Ink surroundings) : MapPage(id, 20, 15)
{
    protected const int SATURATION = 30;

    private static readonly Ink PAPER = "bone6";

    protected sealed override void Paint(Landscape land)
    {
        Draw(land);
        if (surroundings == PAPER)
            land.Put(new Thing(new Canvas(1, 1)) { Plan = ["."], Foot = (0, Landscape.TILE), Over = Margins(land) }, 0, 0);
        land.Ink = Washes.INK;
        land.ShutHidingPlaces();
    }

    /// <summary>On a wide screen the drawing runs out into the paper, as a pen does.</summary>
    private static Canvas Margins(Landscape land)
    {
        var margins = new Canvas(land.Columns * Landscape.TILE, land.Rows * Landscape.TILE);
        return margins.Map((x, y, _) => Math.Min(x, margins.Width - 1 - x) < 2 + 26 * Noise.Hash(x / 6, y) * Noise.Hash(x, y, 1) ? PAPER : Ink.None);
    }

    protected abstract void Draw(Landscape land);

    protected virtual Figure Writer => Cast.Writer(number);

    /// <summary>Before anything can be seen: Duvo is never on the page.</summary>
    protected sealed override void Enter()
    {
        PlayAs(Writer);
        Tint(100, 100, 100, SATURATION, 0, wait: false);
        Surround(surroundings, SATURATION);
        Vanish();
    }

    /// <param name="begun">Set when the first words have been said.</param>
    protected void Begins(Switch begun, Action firstWords) => Opening(begun, () =>
    {
        Music("Inside A Letter", 800);
        firstWords();
    });

    /// <summary>In the dark: whatever follows there puts everybody in their places, and then lets there be light.</summary>
    protected void Ends(int map, int x, int y, Direction facing)
    {
        Call(Shared.OUT_OF_A_LETTER);
        Go(map, x, y, facing);
    }

    /// <summary>Something is about to happen, and the map's own music would only flare up.</summary>
    protected void LightInSilence()
    {
        FadeMusic(0);
        Light();
    }

    /// <summary>It has been read aloud, to whoever stands there, and the clock strikes.</summary>
    /// <param name="company">Who stands there for the scene that follows, and looks on to the right.</param>
    protected void LeadsBackTo(int map, int x, int y, params (Figure Who, int X, int Y)[] company)
    {
        Ends(map, x, y, Direction.Up);
        foreach (var (who, atX, atY) in company)
            Place(CompanionOf(who).Event, atX, atY, Direction.Right);
        LightInSilence();
        Call(Shared.CLOCK_STRIKES);
        // The new hour has looked in. Rooms keep their own light.
        if (!Atlas.Find(map).IsOutside)
            Tint(100, 100, 100, 100, 1.5, wait: false);
    }
}
