/*
 * Plays the drowned cellar: two doors, a first-visit scene, and the foes, chests, gathering spots
 * and signs that Play sets out. Coordinates are tiles of the map painted in the other half of the
 * class, and nothing checks one against the other, so a landing or book pile that moves has to
 * take its entries here along.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DrownedStacks
{
    private const int BLUE_SEAL = 1261, MERE_GLASS = 31, BLACK_PEARL = 32, FULL_NIGHT = 1223;

    /// <summary>
    /// Slot 0 marks the first visit and is public, so other classes can ask about it. The chests
    /// take slots 1 to 3; two sharing a number would count as opened together.
    /// </summary>
    public static Switch HasArrived => OfMap(MapIds.DROWNED_STACKS, 0);

    private Switch ChestInTheEast => Own(1);
    private Switch ChestInTheWest => Own(2);
    private Switch ChestAtTheVault => Own(3);

    protected override void Play()
    {
        Door(30, 4, MapIds.ARCHIVE, 30, 5, Down);
        Door(5, 4, MapIds.THREE_SEALS, 13, 15);
        Opening(HasArrived, () =>
        {
            Out(Cast.Mira, 29, 7, Down);
            Walk(PLAYER, "ghost down*2 solid");
            Mira("Not an hour of rain, and look. I'd like it noted that I only forecast it.", "一時間足らずの雨でこれか。私は予報しただけだと記録してくれ。", Doubtful);
            Duvo("Down round the shelves, and up the far side. Bag on my head.", "棚の南をぐるっと回って、向こう岸へ。かばんは頭の上。", Determined);
        });
        Foe(TroopIds.STACKS_ALLIGATOR, 30, 18);
        Foe(TroopIds.STACKS_HORROR, 18, 23);
        Foe(TroopIds.STACKS_WARTHOGS, 4, 19);
        Foe(TroopIds.CITY_ALLIGATOR, 6, 8);
        // Each chest shares a landing with a foe: this one at 33,19 with the alligator at 30,18.
        Chest(33, 19, ChestInTheEast, BLUE_SEAL);
        Chest(2, 20, ChestInTheWest, DAY_STAMP);
        Chest(2, 8, ChestAtTheVault, FULL_NIGHT, 2);
        Node(BLACK_PEARL, "23,8 9,13 24,21");
        Node(MERE_GLASS, "21,14 11,20 14,5");
        Sign(32, 8, "NO RUNNING, NO EATING, NO DIVING.\nThe last is new, and nobody's heart was in it.", "「走らない、食べない、飛びこまない」\n三つめは新しい。あまり本気ではなさそうだ。");
        Sign(15, 21, "A request slip, in a postman's tidy hand:\n\"N to be kept as far down as there is.\"", "申請書。郵便屋のきちょうめんな字。\n「『な』の棚は、いちばん下の、いちばん奥へ」");
        Sign(33, 6, "\"Flood Plan.\" Step one: keep this book upstairs.", "『洪水の手引き』その一、本書は上の階に置くこと。");
    }
}
