using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

/// <summary>Far away in Norwick the answer arrives. Nobody plays here; one only looks on.</summary>
internal sealed class TovasBay() : MapPage(92, 27, 15)
{
    private const int LEFT = 3;

    protected override void Paint(Landscape land)
    {
        DryBay.Paint(land, LEFT);
        land.Put("golden tree", "1,3 25,4").Put("golden bush", "0,8 26,8 24,6").Put("ship's ribs", "22,12").Put("storm lantern", "10,9");
        land.ShutHidingPlaces();
    }

    /// <summary>Kinder than the hour: an old woman and a cup have to be seen.</summary>
    protected override void LightTheSky() => Tint(62, 68, 104, 100, 0, wait: false);

    protected override void Play()
    {
        Someone tova = Extra().Looks(Cast.Tova, Down), brand = Extra().Looks(Cast.Brand, Down);
        Someone[] cup = [.. Enumerable.Range(0, 3).Select(level => Extra().Shows($"Tova's cup {level}"))];
        Scene(JAR_IS_OPEN, () =>
        {
            FadeMusic(2);
            Light();
            Wait(1.5);
            Sound("door");
            Place(tova, 7, 5, Down);
            Send(tova, "ghost slower right*5 down*4");
            Wait(1.5);
            Place(brand, 7, 5, Right);
            Walk(brand, "ghost right*5 face-down");
            Brand("Gran, it's eleven at night. Come in.\nWhat do you want with that old cup?", "ばあちゃん、夜の十一時だぞ。入れって。\nそんな古いコップ、どうするんだ。");
            Tova("Hush. I'm expecting something.", "静かにおし。届き物があるんだよ。");
            Walk(tova, "face-right");
            Place(cup[0], 13, 9, Down);
            Sound("parcel lands", 40, 160);
            Walk(tova, "wait*3 face-up wait*8");
            TheAnswer(tova, brand, cup);
            Dark();
            Set(CUP_IS_FULL);
            Go(94, HolyLand.SQUARE_X, HolyLand.SQUARE_Y, Up);
        }).Gone(CUP_IS_FULL);
    }

    private void TheAnswer(Someone tova, Someone brand, Someone[] cup)
    {
        Sound("ink drips", 90, 150);
        Fills(1);
        Walk(tova, "face-right wait*4");
        Do("/weather \"LightRain\"");
        Sound("rain", 50);
        Wait(2);
        Music("The Sea Left", 3000);
        Rain(0);
        Sound("rain");
        Emote(brand, Mark.Surprise);
        Brand("The sea! Gran, it's the SEA!\nIt's coming in from the TOP!", "海だ！ ばあちゃん、海だよ！\n上から満ちてきやがった！", Surprised);
        Send(brand, "faster*2 right down*3 right*3 down jump land right*2 jump land down*2 left*2 down*6");
        Wait(3);
        Fills(2);
        Sound("water1", 60);
        Walk(tova, "wait*2 face-up wait*4");
        Tova(@"I did say tonight.\| And it's still tonight.", @"「今夜」って書いたんだ。\|まだ、今夜だものね。");
        Walk(tova, "face-down wait*2");
        Tova("So it did like me.", "なんだ。嫌われちゃ、いなかった。", Glad);
        Sound("rain");
        Walk(tova, "wait*3 jump land");
        Sound("footstep in water");
        Wait(2.5);

        void Fills(int level)
        {
            Dismiss(cup[level - 1]);
            Place(cup[level], 13, 9, Down);
        }
    }
}
