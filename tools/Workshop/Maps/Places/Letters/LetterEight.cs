/*
 * Count carries the scene forward from 0: the deeds at the oven, the window and the cup alternate
 * with three lines on the sheet of paper, and each of these steps adds one. Play sets out the
 * places and ties them to values of Count, Chore covers the oven and the window, and Line does the
 * writing. After the third line LastLine sets LAST_LETTER_READ and leaves for KITCHEN_DOOR.
 */
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the last letter: bake, write, listen for steps. It takes her all morning to get to the third line.</summary>
internal sealed class LetterEight() : LetterPage(MapIds.LETTER_8, 8, "night0")
{
    private const int BAKED = 1, FIRST_LINE = 2, LISTENED = 3, SECOND_LINE = 4, MENDED = 5;

    protected override void Draw(Landscape land) => IlsesKitchen.Furnish(land, isNight: false);

    protected override void Play()
    {
        Begins(Own(0), () => Text("You are Ilse. He has slammed the door,\nand all that you could think of to shout was:\ndon't forget the bread.",
            "あなたはイルゼ。あの人は戸を叩きつけて出ていった。\nどなり返せたのは「パンを忘れないで」だけ。"));
        Chore(5, 5, 0, "Oven", Bake, () => Text("It's rising.", "ふくらんできた。"));
        Chore(10, 4, FIRST_LINE, "Window", Listen, () => Text("The lane. Nobody in it.", "小路。誰もいない。"));
        Prop("cup in two", 13, 10, () => Text("The cup. Not yet.", "あのカップ。まだ、見たくない。"))
            .When(Count >= SECOND_LINE, Mend).Gone(Count >= MENDED).Called("Cup");
        Beckons(13, 10, Count.Is(SECOND_LINE), Count > SECOND_LINE);
        Add("Loaf", 11, 8).When(Count >= BAKED).Shows("loaf on the table").On(EventLayer.AboveCharacters);
        // The sheet covers two tiles that answer alike. At 0, 2 and 4 no line is due, and the
        // paper sends her back to the housework.
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Spot(x, 8, () => Text("Nothing comes. Your hands want something to do.", "言葉が出てこない。手を動かしたい。"))
                .When(Count.Is(BAKED), () => Line(1, "Forget the bread, I've baked.", "パンは忘れて。焼いたから"))
                .When(Count.Is(LISTENED), () => Line(2, "Come home when the bag's empty.", "かばんが空になったら、帰ってきて"))
                .When(Count.Is(MENDED), LastLine).Called("Paper");
        foreach (var step in (ReadOnlySpan<int>)[BAKED, LISTENED, MENDED])
            Beckons(10, 8, Count.Is(step), Count > step);
    }

    private void Chore(int x, int y, int due, string name, Action deed, Action otherwise)
    {
        // The deed is tied to a single value of Count and moves it on, so it can't be done twice.
        // Before and after, the spot gives its plain answer.
        Spot(x, y, otherwise).When(Count.Is(due), deed).Called(name);
        Beckons(x, y, Count.Is(due), Count > due);
    }

    private void Bake()
    {
        for (var thump = 0; thump < 3; thump++)
        {
            // The sound goes 80, 60, 40 and the shake 3, 2, 1, so her anger wears off with the
            // dough.
            Sound("parcel lands", 80 - 20 * thump);
            Shake(3 - thump, 0.3);
            Wait(0.4);
        }
        Say("His HOURS. His precious ROUND. His…\nOh. That's come out rather well.", "何が仕事よ。何が配達よ。何が……\nあら。ずいぶん上手にこねられた。");
        Sound("fire", 40);
        Add(Count, 1);
    }

    private void Listen()
    {
        for (var step = 0; step < 7; step++)
        {
            // Seven steps at 15, 25, 35, 45, 35, 25, 15: somebody comes nearer, passes the window
            // and goes away.
            Sound("landing", 45 - 10 * Math.Abs(step - 3));
            Wait(0.5);
        }
        Say("Not his. He drags the left one, after lunch.", "違う。あの人は、お昼を過ぎると左足を引きずるもの。");
        Add(Count, 1);
    }

    private void Mend()
    {
        Sound("Item1", 40);
        Say("Two pieces. He even breaks things tidily.", "きれいにふたつ。割るときまで、きちょうめんなんだから。");
        Emote(PLAYER, Mark.Heart, 1.2);
        Add(Count, 1);
    }

    private void Line(int number, string english, string japanese)
    {
        Sound("pen writes");
        CloseUp($"Note {number}", () => Lettered(english, japanese));
        Add(Count, 1);
    }

    private void LastLine()
    {
        Wait(1.5);
        // This takes Count from 5 to 6, where nothing in the room is due any more.
        Line(3, "I was never that angry.", "そんなに、怒ってなかった。");
        Sound("paper folds");
        Say("If it catches the afternoon bag, he'll have it by four.\nIt'll make him laugh, delivering to himself.",
            "午後の便に間に合えば、四時には届く。\n自分に配達するなんて、あの人きっと笑うわ。");
        Sound("lamp lit");
        Wait(1);
        Say("I'll wait up.", "起きて、待っていましょう。");
        Set(LAST_LETTER_READ);
        // The clock waits until he has understood.
        Ends(MapIds.KITCHEN_DOOR, 12, 7, Direction.Right);
        LightInSilence();
    }

    private void Lettered(string english, string japanese) => Text($@"\s[6]{Speech.Quoted(english)}", $@"\s[6]{Speech.QuotedInJapanese(japanese)}");
}
