using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class UnderTheSnow
{
    private const int SCROLL = 1188;

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Step(x, 21, ClimbOut);
        Spot(21, 7, ClimbOut).Called("Ladder");
        Beckons(21, 7, WATCHMAN_FLED, WATCHMAN_GAVE_IN);
        Opening(Own(0), TheSameStreet);
        Large("wall of notes", 16, 17, ReturnToSender, gone: NOTES_ARE_DOWN);
        TheWatchman();

        Note(Own(5), 6, 24, "NOTHING DOWN HERE. Please go back up.", "この下には何もない。どうか、上へ戻って。");
        Note(Own(6), 13, 25, "UNSAFE. Also not interesting.", "危険。それに、面白くもない。");
        Note(Own(7), 17, 22, "Duvo, if it's you: please.", "デューヴォ、きみなら――頼む。");
        Sign(11, 22, "Behind the ice, a note on the door:\n\"At the feast. Back by bedtime.\"", "氷の向こう、戸に貼り紙。\n「祭りに行っています。寝るまでには戻ります」");
        Sign(26, 22, "The ice round this door is full of small cuts.\nIt was dug out with a paper knife.", "戸のまわりの氷は、細かい傷だらけだ。\nペーパーナイフで掘ったのだ。");
        Sign(9, 7, "The door of the hall. Through the ice,\nit still smells of cloves.", "広間の戸。氷ごしに、\nまだ丁子の香りがする。");
        Sign(27, 7, "Frozen shut. The key is under the mat.\nSo is the ice.", "凍りついた戸。鍵はマットの下。\n氷も、マットの下。");
        Sign(10, 28, "The same snowman. This one has a carrot.", "同じ雪だるま。こちらには、にんじんがある。");
        Sign(10, 11, "Soup for two hundred. The ladle is still in it.", "二百人ぶんのスープ。おたまが、入ったままだ。");
        Sign(23, 11, "The cake. There is a small hole in the icing.", "あのケーキ。クリームに、小さな穴がある。");
        for (var x = 16; x <= 18; x++)
            Sign(x, 8, "The great bell. Its rope is worn thin in one place,\nby being held.", "大鐘。綱は一か所だけ、すり減っている。\nずっと握られていたせいで。");
        Chest(31, 24, Own(1), SCROLL);
        Chest(5, 29, Own(2), DAY_STAMP);
        Chest(31, 9, Own(3), BLUE_SEAL);
        Chest(5, 10, Own(4), 1224, 2);
        Node(BLUE_ICE, "8,30 17,29 30,12");
        Node(SHIPS_PLANK, "23,29 26,28 29,28 27,30");
        Foes(TroopIds.SNOW_SLIMES, "9,25 27,24");
        Foes(TroopIds.SNOW_GHOSTS, "14,25 7,11");
        Foes(TroopIds.SNOW_PROMISE, "18,27 27,12");
        Foe(TroopIds.SNOW_CHOIR, 17, 19);
    }

    private void ClimbOut() => Go(MapIds.OSTREY, 38, 13, Down);

    /// <summary>Nobody can step over it unread. The next time, it waits to be asked.</summary>
    private void Note(Switch isRead, int x, int y, string english, string japanese) => Spot(x, y, () =>
    {
        Text(english, japanese);
        Set(isRead);
    }).LiesInTheWay().When(isRead, () => Text(english, japanese)).Starts(Trigger.ActionButton, EventLayer.BelowCharacters);

    private void TheSameStreet()
    {
        Wait(0.5);
        Walk(PLAYER, "down*2 face-right");
        Look(Right, 6, speed: 3);
        Aldric("We have passed that house already. It was upstairs.", "あの家は、さきほど通りました。上の階で。", Surprised);
        Mira("This is the one that was built. The other is the one they remember.", "建てられたのは、こちらだ。上のは、彼らが覚えている町だ。", Sad);
        LookBack();
        Duvo("Somebody's dug out the street. And left notes. I know that writing.", "誰かが通りを掘り出してる。貼り紙も。……この字、知ってる。", Doubtful);
    }

    private void ReturnToSender()
    {
        Text("RETURN TO SENDER. RETURN TO SENDER.\nRETURN TO SENDER. I'M SORRY. RETURN TO SENDER.", "差出人へ返送。差出人へ返送。\n差出人へ返送。すまない。差出人へ返送。");
        Duvo("He taught me my letters in that hand. He does the R like a man with a bag.", "この字で、読み書きを教わったの。「返」の字が、かばんをしょった人みたいなんだ。", Sad);
        Ask(null, "The paper rustles, though there's no wind.", "風もないのに、紙がざわめく。",
            ("Tear it down.", "はがす", null),
            ("Not yet.", "まだやめておく", Leave));
        Sound("paper wings");
        Shake(3, 0.6);
        BossFight(TroopIds.RETURNED_LETTERS, fallsAsleep: false);
        Sound("paper folds");
        Flash(31, 31, 31, 0.6);
        Set(NOTES_ARE_DOWN);
        Wait(0.8);
        Mira("They weren't made to hurt. They were made so that nobody would look.", "傷つけるための罠ではない。見られないための罠だ。");
    }

    private void TheWatchman()
    {
        var watchman = Person(Cast.Watchman, 19, 9, Up).Gone(WATCHMAN_FLED);
        Tripwire(16, 14, 3, 1, WATCHMAN_FLED, () =>
        {
            FadeMusic(2);
            Walk(PLAYER, "ghost up*3 solid");
            Wait(1);
            Watchman("Four o'clock, and all's well. Four o'clock, and all's well.", "四時、異状なし。四時、異状なし。");
            Duvo("Letter for the Watch.", "夜回りさんに、お手紙です。");
            Emote(watchman, Mark.Surprise);
            Walk(watchman, "face-down");
            Watchman("Now? It comes NOW?", "今ごろ？ 今ごろ来たのか？", Surprised);
            Watchman("The other one carried them out, one at a time, and never said a word. We have an understanding. He doesn't deliver, and I don't ring.",
                "もうひとりの配達人は、黙ってみんなを運び出した。わしらには、暗黙の了解がある。あれは届けない。わしは鳴らさない。");
            Duvo("I just need a signature.", "サインをもらうだけです。", Determined);
            Watchman("If I sign, it's read. If it's read, they'll know. I won't have them know!", "サインすれば、読まれる。読まれれば、みんなが知る。知らせてなるものか！", Cross);
            Sound("ghost");
            Walk(watchman, "ghost faster right*2 up*2 fade*2 up fade*2 up fade*3 up");
            Set(WATCHMAN_FLED);
            Aldric("Up the ladder, to the town. We should rest at the stores before we knock again.", "はしごで、町へ。次のノックの前に、店で休んでおきましょう。");
            Music("Snow Before Dark", 2000);
        });
    }
}
