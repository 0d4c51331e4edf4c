using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What an hour makes of a fight under the sky: another sky, and the land in its light.</summary>
/// <param name="From">On the story's clock.</param>
/// <param name="Sky">Rings round the sun, or round where it went down.</param>
/// <param name="Land">From the colours of the afternoon.</param>
internal sealed record TimeOfDay(string Name, int From, int Until, string Sky, int Stars, InkTable Land)
{
    public static readonly TimeOfDay Sunset = new("sunset", 19, 19, "gold6 gold5 gold5 rust5 rust4 rose4 rose4 rose3 violet3", 0, new(ink => ink.Material switch
    {
        Material.Sky or Material.Water => new(ink.Shade > 4 ? Material.Rose : Material.Violet, ink.Shade - 2),
        Material.Teal when ink.Shade > 2 => new(Material.Violet, ink.Shade - 2),
        Material.Moss when ink.Shade > 2 => ink.As(Material.Gold),
        Material.Leaf when ink.Shade > 1 => ink.As(Material.Moss),
        Material.Bone when ink.Shade > 2 => new(Material.Leather, ink.Shade - 1),
        Material.Bone or Material.Earth => ink.As(Material.Leather),
        Material.Stone => new(ink.Shade > 2 ? Material.Leather : Material.Night, ink.Shade),
        _ => ink,
    }));

    public static readonly TimeOfDay Dusk = new("dusk", 20, 20, "gold5 rust5 rust4 rose4 rose3 violet3 violet2 night2 night1", 50,
        new(ink => ink.Material switch
        {
            Material.Sky or Material.Water => new(Material.Violet, Darker(ink, 3)),
            Material.Teal when ink.Shade > 2 => new(Material.Night, Darker(ink, 3)),
            Material.Moss => new(ink.Shade > 2 ? Material.Leaf : Material.Teal, Darker(ink, 1)),
            Material.Leaf => new(Material.Teal, ink.Shade - 1),
            Material.Bone or Material.Stone => new(ink.Shade > 3 ? Material.Stone : Material.Night, Darker(ink, 1)),
            Material.Earth or Material.Leather => new(ink.Shade > 1 ? Material.Leather : Material.Violet, ink.Shade - 1),
            Material.Gold => new(Material.Rust, Darker(ink, 1)),
            _ => new(ink.Material, Darker(ink, 1)),
        }));

    /// <summary>It has no sun, but a moon.</summary>
    public static readonly TimeOfDay Night = new("night", 21, 24, "", 150, new(ink => ink.Material switch
    {
        Material.Sky or Material.Water => new(Material.Water, Darker(ink, 3)),
        Material.Teal when ink.Shade > 2 => new(Material.Water, ink.Shade - 3),
        Material.Moss => new(Material.Teal, Darker(ink, 1)),
        Material.Leaf => new(ink.Shade > 1 ? Material.Sky : Material.Water, ink.Shade - 1),
        Material.Blood or Material.Rust => new(Material.Rose, Darker(ink, 1)),
        Material.Gold => new(Material.Bone, Darker(ink, 1)),
        Material.Teal => ink,
        _ => new(Material.Night, Darker(ink, ink.Shade > 4 ? 2 : 1)),
    }));

    /// <summary>Each hour that is still to come where a place was painted by day, at sunset or at dusk.</summary>
    public static readonly TimeOfDay[] FROM_SUNSET = [Sunset, Dusk, Night], AFTER_SUNSET = FROM_SUNSET[1..], AFTER_DUSK = FROM_SUNSET[2..];

    public Condition HasCome => (Story.CLOCK >= From) & (Story.CLOCK <= Until);

    /// <summary>The last shade is kept for outlines.</summary>
    private static int Darker(Ink ink, int by) => Math.Max(Math.Min(ink.Shade, 1), ink.Shade - by);
}
