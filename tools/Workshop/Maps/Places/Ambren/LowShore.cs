using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>The mere ended here once. Now it is an hour's walk to the water, and reeds like quills write nothing in the air.</summary>
internal sealed partial class LowShore() : MapPage(18, 36, 26)
{
    private static readonly Region
        SHORE = Region.Area("-2,28! -2,17 4,18.6 10,17.4 16,19.6 22,18.4 27,15.4 30,10 32,4 31.4,-2! 38,-2! 38,28!"),
        LAND = Region.Area("-2,-2! 31.6,-2! 31.8,4 29.6,10 26.4,15 21.6,18 16,19.2 10,17 4,18.2 -2,16.6!"),
        ROAD = Region.Stroke(2.2f, "30,28 28.4,22 23,17 17,12 13,6 12.4,-2") | Region.Stroke(1.6f, "23,17 28,16 34,13 38,13");

    /// <summary>Here the road goes down into the mud.</summary>
    private static readonly Region RAMP = ROAD.Grown(0.2f) & Region.Area("20,14! 31,14! 31,20! 20,20!");

    protected override void Paint(Landscape land)
    {
        land.Lay(new Silt { Cracked = 0.75 }, Region.Everywhere)
            .Lay(new Meadow { Wild = 0.7 }, LAND)
            .Lay(new Earth(), ROAD & LAND.Grown(1))
            .Lay(new Water { IsShallow = true }, Region.Oval(9, 22.4f, 3.6f, 1.3f) | Region.Oval(31, 20.4f, 2.6f, 1.2f))
            .Lay(new Terrace { Face = Faces.Bank, High = 9, Rim = "leaf5", Ramps = RAMP }, LAND - RAMP);
        land.Put("reeds", "2,19 3.4,20 5,19.4 12,20 13.2,21 6,24 14,23.6 19,22 20,23.4 24,20.6 33,8 34,10 33,18 29,23 3,24 1,22 34,22 17,24.6").Put("quills", "4,21 11,23.6 16,21.4 22,21 26,22.6 32,14 31,7 9,21 34,5 20,20.2");
        land.Put("paw prints", "28,23.4 26.2,22 24.2,21.4 22.2,21.2 20.2,21 18.4,21.2").Put("rowing boat", "13,24").Put("buoy", "24,24 33,12 2,25").Put("anchor", "31,24").Put("rock", "7,19.6 18,24 28,19 34,19 32,2").Put("net", "16,22.6").Put("milestone", "21,14.6 14,3").Put("stump", "27,9").Put("crate", "25,23").Put("rope", "12,25");
        land.Put("green tree", "2,4 5,7 3,11 24,3 27,5 22,7").Put("poplar", "8,3 9,8 17,3 19,5").Put("pine", "1,8 6,3 29,3").Put("linden", "6,14 24,11").Put("bush", "10,11 16,8 20,10 28,12 1,14 13,14").Put("rose bush", "18,15 26,7").Put("tall grass", "4,16 9,15 12,16 15,17 18,17 22,16 25,13 28,9 29,6 30,3 2,16 20,8 11,8 7,10").Put("bench", "19,16.4").Put("sign", "15,9");
    }
}
