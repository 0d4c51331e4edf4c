using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>
/// The title: one view of the mere by day, at sunset and by night. Skies and clouds drift in layers of their own; the
/// widest screen begins 54 pixels left of the island's picture, so the whole view also lies in the layer that fills it.
/// </summary>
public static class TitleRoom
{
    private const int LEFT = 54;

    public static void Fill(AssetFolder assets)
    {
        foreach (var hour in new[] { Hour.Day, Hour.Sunset, Hour.Night })
        {
            var sky = Sky.Paint(View.WIDTH, View.HEIGHT, View.HORIZON, hour);
            var view = new View(hour);
            var still = view.Paint(sky);
            assets.Picture($"Title/{hour.Name} - Background", sky);
            assets.Picture($"Title/{hour.Name} - BackgroundFlipped", DriftingSky.Veil(hour));
            assets.Picture($"Title/{hour.Name} - TopBar", view.Sun().Draw(still, 0, 0));
            assets.Picture($"Title/{hour.Name} - TitleClouds3d", DriftingSky.Bank(hour));
            assets.Picture($"Title/{hour.Name} - TitleClouds3D2", DriftingSky.Puffs(hour));
            assets.Picture($"Title/{hour.Name} - TitleCloudTape2", DriftingSky.Mist(hour, 2));
            assets.Picture($"Title/{hour.Name} - TitleCloudTape3", DriftingSky.Mist(hour, 3));
            assets.Picture($"Title/{hour.Name} - Island", still.Cut(LEFT, 0, View.WIDTH - LEFT, View.HEIGHT));
            assets.Picture($"Title/{hour.Name} - Quillmere", new Canvas(320, 120).Draw(NameLettering.Build().Map(hour.Lettering), 98 - LEFT, 40));
        }
    }
}
