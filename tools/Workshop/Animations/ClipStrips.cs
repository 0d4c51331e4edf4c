using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Blows;
using static Quillmere.Workshop.Animations.Elements;
using static Quillmere.Workshop.Animations.Tones;

namespace Quillmere.Workshop.Animations;

/// <summary>The four elements as plain strips of square pictures, for skills that ask for a clip instead of an animation.</summary>
internal static class ClipStrips
{
    public static void Fill(AssetFolder assets)
    {
        Strip("Ice", [.. Crystals(Frost), .. Shards(Frost)]);
        Strip("Earth", [.. Crystals(Stone, 56), .. Puff(Dust, 34)]);
        Strip("Fire", [.. Gather(Fire)[2..], .. Explosion(Fire)]);
        Strip("Thunder", [.. Bolt(Volt, 46), .. Burst(Volt), .. Crackle(Volt)]);

        void Strip(string name, Canvas[] reel) => assets.Picture($"Battle/Clips/{name}", Canvas.Sheet(reel.Length, reel));
    }
}
