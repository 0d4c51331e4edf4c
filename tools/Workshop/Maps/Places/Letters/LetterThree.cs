/*
 * The officer tries to write three times, and Count says where he has got to: 0 at the desk, 1 at
 * the piece of wall, 2 at the gate. The first two go through SoldUnderThePen, in which two porters
 * carry off what he is writing on and Count goes up. At the gate AgainstTheGate finishes the
 * letter, sets THIRD_LETTER_READ and leads back to COUNTING_HOUSE.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the third letter: an officer signs a relief, while the wall behind him is carted off.</summary>
internal sealed class LetterThree() : LetterPage(MapIds.LETTER_3, 3, "bone6")
{
    /// <summary>
    /// The wall fills all twenty columns: 7 of wall, 3 of gate, 10 of wall. The middle of the gate
    /// is column 8, where the knocking spot and Rowan are, so a change of these widths has to be
    /// carried over to Play.
    /// </summary>
    protected override void Draw(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.5 }, Region.Everywhere)
            .Lay(new Track("earth5", Going.Ruts), Region.Stroke(2.2f, "-1,11.4 4,10.6 9,9.6 15,10 21,10.4") | Region.Stroke(2, "8.4,-1 8.5,6 8.6,9.6"))
            .Lay(new Rug { Weave = Weave.Medallion, Wool = Material.Bone, Trim = Material.Blood, Shade = 4 }, Region.Box(7.4f, 11.4f, 5.4f, 3.2f));

        // The wall, and where it goes
        land.Put(Castles.Wall(7, 40, 3), 0, 6)
            .Put(new Thing(Gates.Castle) { Plan = ["###"], Foot = (0, 58) }, 7, 6)
            .Put(Castles.Wall(10, 40, 4, sold: 8), 10, 6)
            .Put("stone crane", "17,8")
            .Put("white blocks", "11,8")
            .Put("bread cart", "15,9")
            .Put("stack of blocks", "15,13 1,8")
            .Put("wheelbarrow", "5,8");

        // An office without its walls
        land.Put("chair from behind", "9,13")
            .Put(Cabinets.Drawers(1, "volumes"), "12,12")
            .Put("boxes", "5,14")
            .Put("stack of forms", "7,13")
            .Put("sign", "13,14")
            .Put("poplar", "2,3 14,2 18,3")
            .Put("bush", "1,14 3,14.4 19,14");
    }

    protected override void Play()
    {
        Begins(Own(0), () => Text("You are the officer of the gate. The wall is being sold.\nOne more letter to write, and there is your desk.",
            "あなたは門の士官。壁は売られていく。\n書く手紙は、あと一通。机は、あそこだ。"));
        // One pair for both sales. They are dismissed after the first and placed anew for the
        // second.
        Someone[] porters = [Extra(), Extra()];
        Prop("officer's desk", 9, 12, () => SoldUnderThePen(porters, 9, 12,
            "To the officer of the gate, whoever that is\nby the time this comes.", "門の当番士官どの。これが届くころ、\nそれが誰であろうとも",
            () => Say("Sold, sir. Mind your elbows.\nYou could lean on that bit of wall.",
                "売約済みです、隊長。ひじにご注意。\nあそこの壁の切れ端なら、台になりますよ。")))
            .Gone(Count >= 1).Called("Desk");
        Prop("piece of wall", 13, 9, () => Text("Eight feet of north wall. It's still warm.", "北の壁の切れ端。まだ温かい。"))
            .When(Count >= 1, () => SoldUnderThePen(porters, 13, 9,
                "There is a Rowan at the gate. He won't leave\nuntil somebody tells him to.", "門にローワンという男がいる。\n命じられるまで、決して離れない",
                () => Say("Sold, sir. It's late for a pigsty.\nThere's only the gate left. Nobody wants that.",
                    "これも売約済みで。ブタ小屋の納期が迫ってましてね。\n残りは門だけです。あれは買い手がつきません。")))
            .Gone(Count >= 2).Called("Wall");
        // Outside the gate, with his back to it: the first of four.
        var rowan = Person(ArdelProps.ALDRIC_WITHOUT_HIS_GATE, 8, 3, Direction.Up).Sits();
        // Until both sales are over this is just a gate to knock at. From 2 on it is the last
        // thing left to write on.
        Spot(8, 6, () =>
        {
            Sound("door knocker", 60);
            Say("Who goes there? …Please.", "何者です？ ……恐れ入りますが。");
        }).When(Count >= 2, () => AgainstTheGate(rowan)).Called("Gate");
    }

    /// <summary>
    /// Needs to be run by the thing that is sold, since ME is what gets carried away. It stands at
    /// x and y, on either side of the ROAD row, and the porters find their way from these two
    /// numbers.
    /// </summary>
    private void SoldUnderThePen(Someone[] porters, int x, int y, string english, string japanese, Action excuse)
    {
        const int ROAD = 11, EDGE = 20;
        Sound("pen writes");
        Text(Speech.Quoted(english), Speech.QuotedInJapanese(japanese));
        foreach (var (i, porter) in porters.Index())
        {
            Becomes(porter, i == 0 ? Cast.Quarryman : Cast.OtherQuarryman);
            // EDGE is the first column past the right side of the map, so they start out of sight,
            // two columns apart. The gap is what leaves room for the load between them.
            Place(porter, EDGE + 2 * i, ROAD, Direction.Left);
            // For the desk at (9, 12) they go left 12, to columns 8 and 10, and then down 1: one
            // on each side of it. For the wall at (13, 9) it is left 8 and up 2, to columns 12 and
            // 14.
            Send(porter, $"ghost faster left*{EDGE - x + 1} {(y > ROAD ? "down" : "up")}*{Math.Abs(y - ROAD)} face-player slower");
        }
        Arrive();
        excuse();
        Sound("heavy hit", 40);
        // All three get the same way and keep their distance. From the desk it is up 1 and right
        // 17, which takes them to columns 25, 26 and 27, well off the map.
        foreach (var carried in (ReadOnlySpan<int>)[porters[0], ME, porters[1]])
            Send(carried, $"ghost faster {(y > ROAD ? "up" : "down")}*{Math.Abs(y - ROAD)} right*{EDGE - x + 6} slower");
        Arrive();
        Array.ForEach(porters, porter => Dismiss(porter));
        // Last, because the new value makes the sold thing disappear, and it has to be seen on its
        // way out.
        Add(Count, 1);
    }

    private void AgainstTheGate(Someone rowan)
    {
        Sound("pen writes");
        Text("\"Tell him: You are relieved.\"", "「伝えてほしい。『交代だ』と」");
        // Rowan has his back to the gate. He looks left and right for the scratching before he
        // turns down towards it, and is turned back up when he carries on.
        Walk(rowan, "face-left wait face-right wait face-down");
        Say("Is that a knock, sir? It's rather scratchy.", "ノックでしょうか、隊長。少々、かすれておりますが。");
        Emote(PLAYER, Mark.Silence, 1.4);
        Say("I'll carry on, then, sir. Until this evening.", "では、勤務を続けます。今夕まで。");
        Walk(rowan, "face-up");
        Sound("pen writes");
        Wait(0.8);
        Text("\"And tell him: thank you.\nWe always forget that part.\"", "「それから『ありがとう』と。\nいつも、そこを忘れてしまうのだ」");
        Set(THIRD_LETTER_READ);
        // The company stands at columns 10 and 9, to the left of the player at 11. LeadsBackTo
        // puts them there before the light comes on, so nobody is seen arriving.
        LeadsBackTo(MapIds.COUNTING_HOUSE, 11, 11, (Cast.Aldric, 10, 11), (Cast.Mira, 9, 11));
    }
}
