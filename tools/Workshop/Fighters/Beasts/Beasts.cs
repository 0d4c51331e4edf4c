namespace Quillmere.Workshop.Fighters;

/// <summary>Whoever is cross and has no part in the story, region by region.</summary>
internal static class Beasts
{
    public static readonly Creature[] All =
    [
        .. Meadow.All, .. Shore.All, .. Underground.All, .. RedWood.All, .. Plains.All, .. Gully.All, .. Hens.All, .. Ghosts.All,
        .. Hills.All, .. Sprites.All, .. Archive.All, .. Dragons.All, .. Horrors.All, .. Post.All, .. Henchmen.All,
    ];
}
