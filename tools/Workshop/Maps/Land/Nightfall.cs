using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A room with windows is painted twice. From eight o'clock on, what is different without the sun lies over its tiles.</summary>
internal static class Nightfall
{
    /// <returns>For the tiles below people, and for those above them.</returns>
    public static (Canvas Below, Canvas Above) Over(Landscape byDay, Landscape atNight)
    {
        var (day, night) = (byDay.Render(), atNight.Render());
        Painting[] frames =
        [
            .. Enumerable.Range(1, byDay.Flows ? Landscape.WATER_FRAMES - 1 : 0).Select(frame => byDay.Render(waterFrame: frame)),
            .. Enumerable.Range(1, byDay.Flickers ? Landscape.FIRE_FRAMES - 1 : 0).Select(frame => byDay.Render(fireFrame: frame)),
        ];
        if (Changes(day.Among, night.Among, []) is var among && Enumerable.Range(0, among.Height).Any(y => Enumerable.Range(0, among.Width).Any(x => among.Has(x, y))))
            throw new InvalidDataException("Something that stands among people looks different after sunset, and no picture can lie there.");
        return (Changes(day.Below, night.Below, [.. frames.Select(frame => frame.Below)]),
            Changes(day.Above, night.Above, [.. frames.Select(frame => frame.Above)]));
    }

    /// <summary>Fire and water go on moving through holes in it.</summary>
    private static Canvas Changes(Canvas day, Canvas night, Canvas[] frames) =>
        night.Map((x, y, ink) => ink == day[x, y] || Array.Exists(frames, frame => frame[x, y] != day[x, y]) ? Ink.None : ink);
}
