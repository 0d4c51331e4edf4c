/*
 * Lays out a small side room of the stores and what can be done in it. Paint furnishes it, and
 * Play puts steps, talk, a chest and two foes on tiles of the same grid, so furniture that has
 * something to say must be moved in both.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

/// <summary>Behind the stores, where some of the choir have got lost.</summary>
internal sealed class LumberRoom() : OstreyPage(MapIds.LUMBER_ROOM, 20, 15)
{
    private const int PAINTING = 25;

    private static readonly Region FLOOR = Region.Box(3, 5, 14, 6) | Region.Box(3, 10, 11, 2);

    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Strewn(Floors.Boards(Material.Stone), "stone6", 0.3), Wall = WallPapers.Planks(), High = 46 }, FLOOR)
            .Put("way out", "9,12");

        land.Put("stores", "3,5")
            .Put("wardrobe", "7,5")
            .Put(Hangings.Window(isNight: true), "10,4")
            .Put(PaperLanterns.Garland(5), "11,4")
            .Put("heap of sacks", "14,5")
            .Put("stool pile", "3,8")
            .Put("easel", "12,5")
            .Put(Seating.Pew(3), "5,8 12,8")
            .Put(Cabinets.Trunk(2), "3,10")
            .Put("dress dummy", "6,5")
            .Put("cobweb", "3,3")
            .Put("harp", "16,9")
            .Put("boxes", "6,11")
            .Put("snow pole", "9,5 13,11");
        land.ShutHidingPlaces();
        land.Lamps = new() { Gloom = Gloom.Day };
    }

    protected override void Play()
    {
        // The way out is three tiles wide, 9 to 11 in row 12. Each needs its own step, and all
        // three lead to the same tile of the stores.
        for (var lane = 0; lane < 3; lane++)
            Step(9 + lane, 12, () => Go(MapIds.OSTREY_STORES, 8, 5, Down));
        // Stands on the easel's tile. Own(1) is set as the painting is given and is also what
        // removes it, so it can't be taken twice; the chest keeps its own flag, Own(2).
        Prop("painting 25", 12, 5, () =>
        {
            Text("A small figure with a big bag, in the snow.\nOn the back: \"Lent by House Hallow. Until Wednesday.\"",
                "雪の中、大きなかばんの小さな人影。\n裏に「ハロウ家より拝借。水曜日まで」");
            Set(Own(1));
            Give(PAINTING);
        }).Gone(Own(1)).Called("Painting");
        Sign(16, 9, "A harp. It plays by itself, but only scales.", "ハープ。ひとりでに鳴るが、音階の練習ばかりだ。");
        Chest(4, 7, Own(2), DAY_STAMP);
        Foe(TroopIds.LUMBER_CHOIR, 14, 7);
        Foe(TroopIds.LUMBER_GHOST, 7, 7);
    }
}
