/*
 * Puts the people, doors and finds of Head Office on its map and plays the lighting of the great
 * lamp. Play lays everything out, with Staff and Guests for the people. The turning point comes
 * from next door: LongTable sets STAMP_IS_DRY and sends the player here, which sets off
 * TheLampIsLit. That scene shows the lamp's picture and sets LAMP_IS_LIT, after which some of the
 * staff talk differently and Enter brings the picture back on later visits.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class HeadOffice
{
    private const int STORES = 13, STAR_IRON = 28;

    /// <summary>
    /// LongTable wipes the picture off the screen, so coming back has to show it anew. On the visit
    /// when the lamp is lit the flag is still unset here, and TheLampIsLit shows the picture
    /// itself.
    /// </summary>
    protected override void Enter()
    {
        If(LAMP_IS_LIT, () => OverTheMap(Lanterns.PICTURE, Lanterns.GREAT_LAMP));
        base.Enter();
    }

    protected override void LightTheSky() => Tint(90, 90, 98, 90, 0, wait: false);

    protected override void Play()
    {
        // Two tiles wide on the last row, straight below Isle.STAIRS at columns 16 and 17.
        Exit(16, 27, 2, Down, MapIds.BARE_MERE, 24, 1);
        // Must match Isle.Hall: the hall stands at column 11 and its door is 5 along, so 16.
        Door(16, 10, MapIds.LONG_TABLE, 11, 12);
        Staff();
        Guests();
        // STAMP_IS_DRY stays set, so Own(0), set at the end of the scene, is what keeps it from
        // playing again. The letterbox and the chest have numbers of their own, 1 and 2; sharing
        // one would make them answer for each other.
        Scene(STAMP_IS_DRY, TheLampIsLit).Gone(Own(0));

        Sign(16, 15, "The first inkwell. A notice: \"Do not throw in coins. Write to the person.\"", "最初のインクつぼ。「コインを投げないこと。本人に手紙を書くこと」");
        Cache(20, 11, Own(1), POSTCARD,
            () => Text("The first letterbox. Something is caught in its lip.", "最初のポスト。差し入れ口に、何か引っかかっている。"),
            () => Text("\"Next collection: Wednesday, a quarter to eight.\"", "「次の集荷：水曜日、八時十五分前」"));
        Spot(8, 17, () => Do("/craft")).Called("Bench");
        Chest(29, 9, Own(2), DAY_STAMP);
        Node(STAR_IRON, "7,24 26,24");
    }

    private void Staff()
    {
        Person(Cast.Elf(1), 15, 11, Down, () => Say("The Postmaster General is at table. Go in. Mind the moss, some of it is staff.",
                "総裁は食卓においでです。どうぞ中へ。コケにご注意を。一部は職員です。"))
            .When(LAMP_IS_LIT, () => Say("Down the steps, south at the sign. I would bow, but I should not come up again.",
                "階段を下りて、道しるべを南へ。おじぎをしたいのですが、戻れなくなりますので。"));
        Keeper(Cast.Elf(2), 6, 12, () =>
        {
            Say("Stores. There is nothing further down, so buy it here. The prices are a hundred years old.",
                "用度係です。この先にお店はありませんから、ここでどうぞ。お値段は百年前のままです。");
            Trade(STORES);
        });
        Person(Cast.Elf(7), 12, 17, Left, "That's my brother. He was always a heavy sleeper. Now he's heavier.", "あれ、ぼくの兄さん。もともと腰が重いんだ。今は特に。");
        Sign(11, 18, "An elf, nearly awake. One ear is warm.", "起きかけのエルフ。片方の耳だけ、温かい。");
        Person(Cast.Elf(4), 23, 11, Up, "I light the lamp when Head Office needs everybody. It never has. I polish.",
                "本局がみなさんを呼ぶとき、灯をともす係です。まだ一度も。ですから磨いています。")
            .When(LAMP_IS_LIT, () => Say("It works! I always wondered.", "ついた！ ずっと気になってたんです。"));
    }

    private void Guests()
    {
        Person(Cast.LadyHallow, 28, 13, Left, TooLateToKnock).Gone(HouseHallow.LADY_HALLOW_CAME_BACK)
            .Comes(HouseHallow.NothingIsLeftUndone, Cast.LadyHallow, Left, TooLateToKnock);
        Person(Cast.LordHallow, 29, 14, Left, "I have been told that we won a war here. It seems a nice place.", "ここで戦に勝ったと聞いておる。よい所ではないか。");
        Person(Cast.Crisp, 27, 15, Up, () => Crisp("Madam has been hoping for some hours now. I have brought a chair, in case.",
            "奥さまは、もう数時間も期待しておいでです。万一に備え、椅子をお持ちしました。"));
        Person(Cast.NashOld, 22, 18, Down, () =>
        {
            OldNash("I'm sitting down, Duvo. With an empty bag. It's quite a different thing.", "座っているんだ、デューヴォ。かばんが空でね。まるで別ものだな。", Glad);
            OldNash("If anything wants carrying, I've about one more in me.", "何か運ぶものがあれば、あと一通くらいはいける。");
        }).Sits();
        Person(Cast.Ilse, 23, 18, Down, () => Speak(Cast.Ilse, "He's telling me his day. We've got as far as five past four.",
            "今日一日の話を聞いてるの。やっと四時五分まで来たところ。", Glad)).Sits();
    }

    private void TooLateToKnock()
    {
        Lady("We have arrived. We have not knocked. It said eight, you see, and it is twelve.", "到着はいたしました。ノックはまだ。八時とございましたのに、もう十二時ですもの。");
        Duvo("They've waited a hundred years.", "向こうは百年待ってるんですよ。");
        Lady("Precisely. One can be a century late, my dear. Four hours is rude.", "それですの。百年の遅刻は運命ですが、四時間は失礼でございましょう。", Cross);
    }

    private void TheLampIsLit()
    {
        // LookBack undoes this once the horns have sounded, or the view would stay up at the tower
        // during the talk.
        Look(Up, 4, speed: 3);
        Sound("clock is wound");
        Wait(1.6);
        Sound("lamp lit");
        Flash(31, 28, 16, 1.2);
        OverTheMap(Lanterns.PICTURE, Lanterns.GREAT_LAMP);
        Set(LAMP_IS_LIT);
        Wait(1.5);
        Sound("post horn");
        Wait(2.5);
        // Three answers, each fainter than the last and at a tempo of its own, which is how Mira
        // knows them from an echo.
        foreach (var (volume, tempo) in (ReadOnlySpan<(int, int)>)[(40, 80), (28, 120), (18, 100)])
        {
            Sound("post horn", volume, tempo);
            Wait(0.9);
        }
        LookBack(speed: 3);
        Mira("That wasn't an echo. Echoes are in tune.", "今のは、こだまじゃない。こだまなら音程が合う。", Surprised);
        Duvo("Somebody's coming. Down the steps, quick.", "誰か来る。階段を下りよう。", Glad);
        Set(Own(0));
        QuestDone(QUEST, 1);
    }
}
