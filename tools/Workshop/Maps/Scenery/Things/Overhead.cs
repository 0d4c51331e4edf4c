using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Whatever passes over the whole view: one sees only its shadow.</summary>
internal static class Overhead
{
    public static readonly (string Name, Func<Canvas> Draw)[] All = [("Wyvern Shadow", Wyvern), (VelharthProps.DOORLIGHT, VelharthProps.Doorlight),
        .. FirstStars.Pictures, .. StarParty.Pictures,
        .. RainView.Pictures, .. RainParty.Pictures, .. CupView.Pictures,
        .. FeastView.Pictures, .. FeastParty.Pictures, (OstreyProps.CHOIR, OstreyProps.Choir), (FeastHall.LANTERNS, FeastHall.Lanterns),
        (NightLight.PICTURE, Weather.Darkness.RoundALamp), (NightLight.BESIDE, Weather.Darkness.BesideALamp)];

    /// <summary>Two torn wings, a long neck, and a tail with a barb, on the way down and to the left.</summary>
    private static Canvas Wyvern()
    {
        var wyvern = new Canvas(240, 150);
        foreach (var part in (ReadOnlySpan<string>)
        [
            "96,84! 112,58 128,40 150,26 176,18 206,20! 196,34 200,46! 184,46 180,58! 166,56 158,68! 146,70 138,82 126,92!",
            "96,74! 84,54 66,44 44,42 20,50 4,66! 20,68 22,80! 36,74 44,86! 56,80 66,92! 80,88 92,94!",
            "84,82 100,68 122,70 138,84 152,104! 176,118 204,124! 198,118! 220,130! 200,138! 204,130! 170,126 140,114 112,104 92,100",
            "92,96! 76,106 62,112 50,122! 38,124 30,134! 44,138 58,134! 66,126 80,118 100,104!",
        ])
            wyvern.Area(part, "water0");
        return wyvern.Map((_, _, ink) => ink.IsNone ? ink : Ink.Shadow);
    }
}
