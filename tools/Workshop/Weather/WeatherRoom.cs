namespace Quillmere.Workshop.Weather;

/// <summary>What is in the air: drops, flakes, steam, sparkles, clouds and skies.</summary>
public static class WeatherRoom
{
    public static void Fill(AssetFolder assets)
    {
        Particles.Fill(assets);
        SingleClouds.Fill(assets);
        Skies.Fill(assets);
        Darkness.Fill(assets);
    }
}
