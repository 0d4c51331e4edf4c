/*
 * Plays the departure of House Hallow's coach and sets up the ladder by which the player can go
 * after it. TheCoach builds both; its scene waits for EVERYBODY_IS_UP and runs Departure,
 * TheAnswer, WhatAreYou and TheNextLetter in that order. Two extras are passed along: the lady
 * stays on until the end, while the guest plays the aunts and then the footman. At its close the
 * scene sets COACH_HAS_LEFT, which retires it, and the first step of STEADY_HAND, which opens the
 * ladder.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// House Hallow goes out, for the first time in a hundred years, and forgets to say that it is coming.
internal sealed partial class BloodForest
{
    private const int ROAD = 20, TROT = 3;

    private void TheCoach()
    {
        // Has to come before the scene, whose PlaceTheCoach and Drive work on the coach harnessed
        // here.
        Harness("coach going west", TROT, EventLayer.AboveCharacters);
        var (lady, guest) = (Extra(), Extra());
        Scene(HouseHallow.EVERYBODY_IS_UP, () =>
        {
            Becomes(lady, Cast.LadyHallow);
            Place(lady, 23, 19, Down);
            Out(Cast.Aldric, 20, 22, Up);
            Out(Cast.Mira, 22, 22, Up);
            Out(Cast.Corin, 23, 22, Up);
            // Starts at column 31. Drive takes it 17 to the left, to 14, where the aunts get in,
            // and Departure takes it another 14, to column 0.
            PlaceTheCoach(31, ROAD);
            Light();
            Sound("post horn");
            Walk(lady, "ghost up face-down");
            Drive("left*17");
            Departure(lady, guest);
            TheAnswer(guest);
            WhatAreYou(lady);
            // She sets off while the others talk: Send starts her way, TheNextLetter plays over
            // it, and Arrive waits for her before she is dismissed. Her way ends at 19,12, close
            // to where the guests came from.
            Send(lady, "left*4 up*6");
            TheNextLetter();
            Arrive();
            Dismiss(lady);
            Set(COACH_HAS_LEFT);
            ShowChapter(4);
            QuestDone(6, 3);
            IsFollowedBy(FOURTH_LETTER, FIFTH_LETTER);
            // The very condition that the ladder's second stage asks for below. Without it the
            // quest would be on the list but the ladder would still only show its text.
            Set(Story.Quest(STEADY_HAND, 0));
            Quest(STEADY_HAND);
            Quest(ChapterPlan.ALL[4].Quest);
        }).Gone(COACH_HAS_LEFT);

        // Three stages on one tile: a text, the way to COACH_ROAD, and a remark once a part of the
        // quest is done. Being walked into is written behind the middle stage, and the last one
        // asks for the action button, so that a finished ladder does not speak up at each
        // passer-by.
        Spot(6, 18, () =>
            {
                Text("A ladder into the leaves.\n\"Short cut. For catching coaches.\"", "葉の中へ続くはしご。\n「近道。馬車に追いつくとき用」");
                Duvo("No coach to catch yet. The letter's for the house.", "追いかける馬車は、まだないね。手紙はお屋敷あて。");
            })
            .When(Story.Quest(STEADY_HAND, 0), () => Go(MapIds.COACH_ROAD, CoachRoad.START, CoachRoad.LOW, Right)).IsWalkedInto()
            .When(PartsDone(STEADY_HAND) >= 1, () => Duvo("Delivered. The owl can have it back.", "配達ずみ。あとはフクロウに返そう。", Smiling))
            .Starts(Trigger.ActionButton, EventLayer.SameAsCharacters);
        Beckons(6, 18, Story.Quest(STEADY_HAND, 0), PartsDone(STEADY_HAND) >= 1);
    }

    private void Departure(int lady, int guest)
    {
        Aldric("It has a parasol. The horse has a parasol.", "日傘です。馬が、日傘を。", Surprised);
        // One extra plays both aunts in turn, so the first has to be dismissed before the second
        // is dressed and placed. Six down from row 13 brings each to row 19, right above the road,
        // where the door is heard.
        foreach (var aunt in new[] { Cast.Cousin, Cast.OtherCousin })
        {
            Becomes(guest, aunt);
            Place(guest, 18, 13, Down);
            Walk(guest, "ghost down*6");
            Sound("door", 70);
            Dismiss(guest);
        }
        Lady("The aunts go first, to hold our places. I follow as soon as I have chosen a hat.", "席を取りに、伯母たちが先に参ります。わたくしは、帽子が決まりしだい。");
        Duvo("You're not worried about the time?", "時間、気になりませんか？");
        Lady("We are only a hundred years late.", "たった百年の遅刻でございます。", Glad);
        Sound("whip");
        Drive("faster left*14");
        DismissTheCoach();
    }

    private void TheAnswer(int footman)
    {
        Becomes(footman, Cast.Footman);
        Place(footman, 19, 13, Down);
        Walk(footman, "faster ghost down*7 face-left slower");
        Emote(footman, Mark.Sweat);
        Say("The answer! \"We accept.\" It was to go with the coach! One can't be late AND silent!", "お返事が！ 「参ります」の一筆を、積み忘れました！ 遅刻のうえ、無言とは！");
        Duvo("Give it here. Which way does it go?", "貸して。どの道を行ったの？", Determined);
        // From 19,20 this brings him to 21,21, in front of Aldric and Mira at columns 20 and 22.
        // The way back below undoes it and ends at 19,12, one row above where he appeared.
        Walk(footman, "right*2 down");
        Say("Round and round the Hollow, until the coachman finds the turning. There's a short cut: up the oak with the ladder.",
            "御者が曲がり角を見つけるまで、くぼ地をぐるぐると。近道は、はしごのある樫の木の上でございます。");
        Walk(footman, "up left*2 up*8");
        Dismiss(footman);
    }

    /// <summary>Nobody has ever asked a parcel.</summary>
    private void WhatAreYou(int lady)
    {
        Walk(lady, "face-player");
        Lady("You knock where nobody opens, and you say that it's only the post. What ARE you, dear?",
            "誰も出ない戸を叩いて、ただの郵便だとおっしゃる。あなた、何者でいらっしゃるの？");
        Duvo("I was a parcel once. Nobody's asked since.", "昔は、小包でした。そのあとは、誰にも聞かれてません。", Surprised);
        Lady("Then choose. It's like hats. One looks for a hundred years, and takes the first.", "では、お選びなさいな。帽子と同じ。百年迷って、最初のに決めますの。", Glad);
        ChoosesAClass(Cast.Duvo);
        // Reads the class that was chosen a line earlier, so the order matters. Ranger has its own
        // answer, and any other class gets the second.
        If(Condition.IsA(Hero.DUVO, CharacterSpecializationClass.Ranger),
            () => Lady("Then I shall wear the good hat. It will be noticed.", "では、いちばんいい帽子にいたします。見ていただけそうですもの。", Glad),
            () => Lady("Then I shall wear a light hat. In case I'm carried.", "では、軽い帽子にいたします。運んでいただくかもしれませんもの。", Glad));
    }

    private void TheNextLetter()
    {
        Duvo("And the fifth is a review. \"Table of Six\", in… There's soup on the town.", "五通目は、批評だって。「六人の食卓」、町の名前は……スープのしみの下。", Doubtful);
        Mira("It has a harbour stamp. Norwick, east of the Springs. Somebody there will know.", "港の消印がある。泉の東、ノーウィックだ。そこで聞けば分かる。");
        Aldric("The pillar by the south road would spare us some of the way.", "南の道のそばの柱を使えば、いくらか近道になります。");
        Corin("An evening walk! I have just the shoes.", "夜の散歩だ！ ぴったりの靴があるよ。", Smiling);
    }
}
