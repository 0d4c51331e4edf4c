using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The title: one view of the mere by day, at sunset and by night. Skies and clouds drift in layers of their own, between
/// the sun and the view. All pictures but the name are as wide as the widest screen.
/// </summary>
public static class TitleRoom
{
    /// <summary>How much wider the widest screen is than the narrowest, on each side.</summary>
    private const int MARGIN = 54;

    public static void Fill(AssetFolder assets)
    {
        foreach (var hour in new[] { Hour.Day, Hour.Sunset, Hour.Night })
        {
            var sky = Sky.Paint(View.WIDTH, View.HEIGHT, View.HORIZON, hour);
            var view = new View(hour);
            assets.Picture($"Title/{hour.Name} - Background", sky);
            assets.Picture($"Title/{hour.Name} - BackgroundFlipped", DriftingSky.Veil(hour));
            assets.Picture($"Title/{hour.Name} - TopBar", view.Sun());
            assets.Picture($"Title/{hour.Name} - TitleClouds3d", DriftingSky.Bank(hour));
            assets.Picture($"Title/{hour.Name} - TitleClouds3D2", DriftingSky.Puffs(hour));
            assets.Picture($"Title/{hour.Name} - TitleCloudTape2", DriftingSky.Mist(hour, 2));
            assets.Picture($"Title/{hour.Name} - TitleCloudTape3", DriftingSky.Mist(hour, 3));
            var mere = view.Paint(sky);
            assets.Picture($"Title/{hour.Name} - Island", mere);
            if (hour == Hour.Day)
                assets.Write("Icon.png", Png.Encode(GameIcon.Paint(sky.Map((_, _, ink) => ink).Draw(mere, 0, 0))));
            assets.Picture($"Title/{hour.Name} - Quillmere", new Canvas(320, 120).Draw(NameLettering.Build().Map(hour.Lettering), 98 - MARGIN, 40));
        }
        // It points at the chosen word: at night the colours alone would not tell.
        assets.Picture("Title/Feather", Stamp.Draw("k=night0 w=bone6 b=bone5 s=rose5 r=rose4 g=gold5 i=gold3", """
            .kkkkkkk..............
            kwwwwwwwkkkk..........
            .kwwbwwbwwwwkkk.......
            ..kbbbbbbbbbbwwkkkkk..
            .kssrssrssrbbbbgggggkk
            ..krssrssrsskkkkiiikk.
            ...kkkkkkkkk....kkk...
            """));
    }
}
