/*
 * Lays out a one-room shop and places what the player can do in it. Paint sets the floor,
 * furniture and daylight, while Play puts the exits, a readable bed and the shopkeeper on matching
 * tiles. The two methods share no variable, just coordinates written out in both, so moving the
 * door or the bed in Paint means moving its event in Play as well.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;

namespace Quillmere.Workshop.Maps;

/// <summary>The one shop behind the pass.</summary>
internal sealed class OstreyStores() : OstreyPage(MapIds.OSTREY_STORES, 18, 15)
{
    /// <summary>
    /// Covers columns 3 to 14 and rows 5 to 10, which leaves the shut door on row 4 above it and
    /// the way out on row 11 below.
    /// </summary>
    private static readonly Region FLOOR = Region.Box(3, 5, 12, 6);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Boards(), Wall = WallPapers.Sprigs("sky5", "blood3"), High = 46 }, FLOOR)
            .Lay(new Rug { Wool = Material.Teal, Weave = Weave.Stripes }, Region.Box(6.6f, 8.2f, 4.8f, 2.2f))
            .Put(Doors.WayOut(3, light: Material.Sky), "8,11");

        land.Put(Cabinets.Shelf(3, "jar pickles honeypot|linen spools|bottle phial"), "3,5")
            .Put(Cabinets.Counter(4, "abacus - - wedge"), "3,7")
            .Put(Doors.Shut(), "8,4")
            .Put(Hearths.Fireplace(2, "teapot", isLit: false), "10,5")
            .Put(Seating.Bed(Material.Water), "13,6")
            .Put(Hangings.Hooks(1, "ham"), "6.4,3.7")
            .Put("sack", "3,10 4,10")
            .Put("cask", "5,10 14,8")
            .Put(Seating.Chair(Direction.Up), "11,7")
            .Put("sledge", "13,10");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }

    protected override void Play()
    {
        // The way out is three tiles wide, so columns 8, 9 and 10 get a step each, and all three
        // lead to the same tile outside.
        for (var lane = 0; lane < 3; lane++)
            Step(8 + lane, 11, () => Go(MapIds.OSTREY, 13, 13, Down));
        Door(8, 4, MapIds.LUMBER_ROOM, 10, 11);
        Sign(13, 6, "The bed has been aired for a hundred years.\nWEARY TRAVELLERS, ASK AT THE COUNTER.", "百年、風を通してあるベッド。\n「お疲れの方は、帳場へどうぞ」");
        Keeper(Cast.Storekeeper, 5, 6, () =>
        {
            If(TOWN_KNOWS, () => Say("Closing-down sale. I've always wanted a reason.", "店じまいの大売り出しだ。一度やってみたかった。"),
                () => Say("Everything keeps wonderfully here. Mind the back room: some of the choir have got lost in it.",
                    "ここは何でも長もちするよ。奥の物置には気をつけて。聖歌隊が何人か、迷いこんでる。"));
            Trade(10);
        });
    }
}
