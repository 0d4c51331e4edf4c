using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the third letter: an officer signs a relief, while the wall behind him is carted off.</summary>
internal sealed class LetterThree() : LetterPage(287, 3, "bone6")
{
    protected override void Draw(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.5 }, Region.Everywhere)
            .Lay(new Track("earth5", Going.Ruts), Region.Stroke(2.2f, "-1,11.4 4,10.6 9,9.6 15,10 21,10.4") | Region.Stroke(2, "8.5,6 8.6,9.6"))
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
        land.Put(Cabinets.Desk(2, "papers ink"), "9,12")
            .Put("chair from behind", "10,12.7")
            .Put(Cabinets.Drawers(1, "volumes"), "12,12")
            .Put("boxes", "5,14")
            .Put("stack of forms", "7,13")
            .Put("sign", "13,14")
            .Put("poplar", "2,3 14,2 18,3")
            .Put("bush", "1,14 3,14.4 19,14");
    }

    protected override void Play()
    {
        Begins(Own(0), () =>
        {
            Text("The wall is being sold, and the desk is sold.\nOne signature, and then they'll take it.", "壁が売られていく。机も売れた。\n署名ひとつ書いたら、持っていかれる。");
        });
        Spot(15, 9, () =>
            Text("\"Mind your back, officer. That's eight metres\nof north wall, and it's late for a pigsty.\"", "「隊長、通りますよ。北の壁、八メートル。\nブタ小屋の納期が迫ってましてね」"));
        Spot(8, 6, () =>
        {
            Sound("door knocker", 60);
            Text("Behind the gate somebody says:\n\"Who goes there? …Please.\"", "門の向こうで声がした。\n「何者です？ ……恐れ入りますが」");
        });
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Spot(x, 12, () =>
            {
                Text("\"To the officer of the gate, whoever that is\nby the time this comes.\"", "「門の当番士官どの。これが届くころ、\nそれが誰であろうとも」");
                Text("\"There is a Rowan at the gate. He won't leave\nuntil somebody tells him to.\"", "「門にローワンという男がいる。\n命じられるまで、決して離れない」");
                Sound("pen writes");
                Wait(0.8);
                Text("\"Tell him: You are relieved.\nAnd tell him: thank you. We always forget that part.\"", "「伝えてほしい。『交代だ』と。それから\n『ありがとう』と。いつも忘れてしまうのだ」");
                Set(THIRD_LETTER_READ);
                QuestDone(5, 3);
                LeadsBackTo(40, 11, 11);
                Duvo("Aldric. It's for you.", "アルドリック。あなた宛てだよ。");
                Aldric("\"You are relieved.\nThank you.\"", "「交代だ。\nありがとう」", EyesShut);
                Wait(1);
                Music("Relieved At Last", 500);
                Text("He puts the gate against the wall, very carefully.\nThen he looks for a chair, and sits down.", "彼は門を、そっと壁に立てかけた。\nそれから椅子を探して、腰を下ろした。");
                Wait(1);
                Aldric("So this is sitting.", "これが、座るということですか。", Smiling);
                Mira("Seven o'clock. I said seven. I'd like that noted.", "七時だ。七時と言ったろう。記録してくれ。");
                IsFollowedBy(THIRD_LETTER, FOURTH_LETTER);
                Duvo("Number four's an invitation. Gold edge.\n\"House Hallow, in the forest below the Low Shore.\"", "四通目は招待状。金の縁つき。\n「低い岸の先、森のハロウ家さま」");
                OpenChapter(3);
            });
    }
}
