using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>What makes a region look like itself: its ground, its road, its rock, and what grows along the edge of its maps.</summary>
/// <param name="Trees">Names from stock.</param>
/// <param name="Bushes">Low things, for wherever a tree would hide somebody.</param>
internal sealed record Country(Sward Sward, Ground Road, Material Rock, string[] Trees, string[] Bushes)
{
    public static readonly Country Lakeside = new(
        new("leaf4", "moss4", "leaf4") { Tips = "moss5", Flowers = ["bone6", "gold5", "violet4"] },
        new Earth(), Material.Bone, ["green tree", "poplar", "pine"], ["bush", "bush", "white bush"]);

    public static readonly Country Spa = new(
        new("leaf4", "leaf5", "leaf4", Tufts.Clover) { Flowers = ["rose5", "bone6"] },
        new Track("bone5", Going.Setts), Material.Bone, ["pine", "pine", "cherry tree"], ["bush", "white bush", "lilac"]);

    public static readonly Country Downs = new(
        new("moss4", "moss5", "leaf4") { Flowers = ["bone6", "sky5"] },
        new Track("bone5", Going.Ruts), Material.Stone, ["poplar", "green tree"], ["bush", "white bush"]);

    public static readonly Country RedWood = new(
        new("rose2", "rust2", "rose1", Tufts.Leaves) { Tips = "blood3", Flowers = ["rust4"] },
        new Track("leather3"), Material.Night, ["red tree", "red poplar", "red tree"], ["red bush"]);

    public static readonly Country Highland = new(
        new("moss3", "moss4", "leaf3", Tufts.Stones) { Flowers = ["violet4", "gold5"] },
        new Track("stone4", Going.Gravel), Material.Stone, ["pine"], ["boulder", "bush"]);

    public static readonly Country Prairie = new(
        new("gold4", "gold5", "moss4", Tufts.LongGrass) { Flowers = ["violet4", "blood4"] },
        new Track("earth4", Going.Ruts), Material.Leather, ["golden tree"], ["golden bush"]);

    public static readonly Country Jungle = new(
        new("leaf2", "leaf3", "teal2", Tufts.Clover) { Flowers = ["violet5", "rose4"] },
        new Track("earth3"), Material.Moss, ["palm", "green tree"], ["fern", "bush"]);

    public static readonly Country Coast = new(
        new("leaf3", "moss3", "teal3", Tufts.LongGrass) { Flowers = ["rose5"] },
        new Track("stone4", Going.Setts), Material.Night, ["pine", "poplar"], ["lilac", "boulder"]);

    public static readonly Country Snowfield = new(
        new("stone6", "stone6", "stone5", Tufts.Drifts),
        new Track("stone5", Going.Ruts), Material.Night, ["snowy pine"], ["snowy bush"]);

    public static readonly Country LakeFloor = new(
        new("bone3", "bone4", "stone3", Tufts.Stones),
        new Track("earth3", Going.Boards), Material.Night, ["boulder"], ["boulder"]);

    public Turf Ground => new(Sward);

    /// <param name="stairs">Boxes of whole tiles that reach from the top to the ground below.</param>
    /// <param name="isWild">Nobody gets onto it: the rim of a hollow.</param>
    public Terrace Cliff(int high, Region? stairs = null, bool isWild = false) =>
        new()
        {
            Face = Maps.Rock.Face(Rock), High = high, Rim = Sward.Light.Step(1), Ramps = stairs,
            Stairs = Rock, IsOvergrown = true, IsWild = isWild, Frayed = 3,
        };
}
