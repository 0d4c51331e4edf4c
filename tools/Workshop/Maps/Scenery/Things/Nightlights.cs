/*
 * Makes small lamps, and puts them on other things for the night. Set gives a stamped picture its
 * single light source, at the middle. Bring looks a thing's name up in BEARERS, fetches the lamp
 * named there through Stock, and returns a version with separate day and night pictures; Unlit
 * takes the night picture and the lamps away. The light names in BEARERS must therefore be ones
 * that Stock.Find knows.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What people bring out when it gets dark for the first time. Glass is the sky's colour, and the evening turns it golden.</summary>
internal static class Nightlights
{
    /// <summary>Who finds a place for a light on top, hangs one up or sits behind one: its middle and its foot in their picture.</summary>
    private static readonly Dictionary<string, (string Light, int X, int Foot)> BEARERS = new()
    {
        ["milestone"] = ("candle jar", 6, 2),
        ["bollard"] = ("hand lantern", 5, 2),
        ["bench"] = ("hand lantern", 22, 7),
        ["stump"] = ("hand lantern", 7, 5),
        ["buoy"] = ("candle jar", 7, 4),
        ["depth post"] = ("candle jar", 7, 3),
        ["rowing boat"] = ("hand lantern", 30, 6),
        ["boat"] = ("paper lantern", 48, 22),
        ["boat on stilts"] = ("paper lantern", 48, 22),
        ["well"] = ("candle jar", 9, 30),
        ["parasol"] = ("paper lantern", 14, 28),
        ["pedlar's cart"] = ("hand lantern", 9, 28),
    };

    public static readonly KeyValuePair<string, Func<int, Thing>>[] All =
    [
        Stock.As("hand lantern", _ => Set(Lantern(), 5, 38)),
        Stock.As("candle jar", _ => Set(Jar(), 3, 24)),
        Stock.As("pumpkin lamp", _ => Set(Pumpkin(), 7, 34)),
        Stock.As("paper lantern", seed => Set(Paper(seed), 6, 26)),
        Stock.As("bathing light", seed => Thing.Lying(new Canvas(16, 16).Oval(8, 10, 6, 2.6, "earth4").Oval(8, 9.4, 4, 1.4, "earth5").Draw(Jar(), 5, 4))
            with { Lamps = [(7, 7, 20 + seed % 3 * 3)] }),
    ];

    /// <summary>The same thing, and what stands on it when the sun has set.</summary>
    public static Thing Bring(string name, Thing thing, int seed)
    {
        if (!BEARERS.TryGetValue(name, out var place))
            return thing;
        var light = Stock.Find(place.Light, seed);
        // The lamp's foot belongs on row place.Foot; if the lamp is taller than that, the whole
        // picture grows upwards by the difference. A lamp 6 high with Foot 2 gives up = 4 and top
        // = 0; with Foot 30, up is 0 and top is 24.
        int high = light.Picture.Height, up = Math.Max(0, high - place.Foot), left = place.X - light.Picture.Width / 2, top = place.Foot + up - high;
        var bare = Raised(thing.Picture, up);
        // Only the lamp's first light is used, so a lamp named in BEARERS needs at least one.
        var (x, y, radius) = light.Lamps[0];
        // Moves, Foot and the old lamps shift down with the picture, or they would no longer fit
        // it. Raised may hand back the very canvas it was given, so the night picture is drawn on
        // a copy.
        return thing with
        {
            Picture = bare,
            AtNight = bare.Copy().Draw(light.Picture, left, top),
            Moves = Array.ConvertAll(thing.Moves, move => Raised(move, up)),
            Foot = (thing.Foot.X, thing.Foot.Y + up),
            Lamps = [.. thing.Lamps.Select(lamp => lamp with { Y = lamp.Y + up }), (left + x, top + y, radius)],
        };
    }

    /// <summary>The same thing where nobody sets a light down: somebody sits there, or something lies on it.</summary>
    public static Thing Unlit(string name) => Stock.Find(name) with { AtNight = null, Lamps = [] };

    private static Canvas Raised(Canvas picture, int up) => up == 0 ? picture : new Canvas(picture.Width, picture.Height + up).Draw(picture, 0, up);

    private static Canvas Lantern() => Stamp.Draw("k=night1 m=gold3 l=gold5 g=sky5 h=sky6", """
        ..kkkk..
        .k....k.
        .kkmlkk.
        kmmllmmk
        .kgghgk.
        .kghhgk.
        .kghhgk.
        .kgghgk.
        kmmllmmk
        .kkkkkk.
        """);

    private static Canvas Jar() => Stamp.Draw("k=night2 g=sky5 h=sky6 w=sky3", """
        .kkk.
        kghgk
        kghgk
        kwhwk
        kwwwk
        .kkk.
        """);

    private static Canvas Pumpkin() => Stamp.Draw("k=rust1 a=rust3 b=rust4 c=rust5 s=moss3 g=sky6 h=sky5", """
        ......ss.....
        ..kkkksskkk..
        .kbbcbabcbak.
        kbcggcbbggbak
        kbcgggbgggbak
        kbcbbbbbbbbak
        kbbghghghgaak
        .kbbhghghaak.
        ..kkkkkkkkk..
        """);

    private static Canvas Paper(int seed)
    {
        Material[] papers = [Material.Rust, Material.Gold, Material.Rose, Material.Teal];
        // The material's name starts with a capital, so the colour key is lowered; seed 1 gives
        // p=gold4. The stamp's letters pass through the same call and have to be lower case.
        return Stamp.Draw($"k=night1 p={papers[seed % papers.Length]}4 g=sky5 h=sky4".ToLowerInvariant(), """
            ...k...
            ...k...
            ..kkk..
            .kpgpk.
            kpgggpk
            kpgggpk
            kpghgpk
            .kpgpk.
            ..kkk..
            """);
    }

    private static Thing Set(Canvas picture, int lampY, int radius) =>
        Thing.Standing(picture, shines: true) with { Lamps = [(picture.Width / 2, lampY, radius)] };
}
