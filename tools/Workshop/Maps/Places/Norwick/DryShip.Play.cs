/*
 * Runs the stranded ship: a few talkers, a hatch to the decks below, and the scene in which the
 * post bag is won back. TheCaptain sets the tripwire on the gangplank, and from there AllHands
 * leads through the fight to TovaComesDown and then TheLastAddress. These methods hand on the
 * captain and Tova as numbers and rely on where the step before left everybody. BAG_IS_BACK, set
 * near the very end, closes the scene for good and opens the next errands.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DryShip
{
    private const int SCROLL = 1180, HATCH = 20;

    /// <summary>
    /// This stays on after the fight; the snoring ends because CaptainIsWoken takes it away.
    /// Own(1), between the two, is the chest.
    /// </summary>
    private Switch CaptainSleeps => Own(0);

    private Switch CaptainIsWoken => Own(2);

    protected override void Play()
    {
        Exit(0, 20, 2, Left, MapIds.NORWICK, 50, 18);
        Step(HATCH, DECK, () => Go(MapIds.BELOW_DECKS, 27, 7, Down));
        TheCaptain();
        Person(Cast.Pirate, 11, 22, Right, "We've been about to sail since my grandfather. He was seasick once. We have a picture.",
            "じいさんの代から、出航するところだ。一度だけ船酔いしてな。絵が残ってる。");
        Person(Cast.OtherPirate, 24, 21, Left, "Eight knots! I tied them myself.", "八ノット！ ……結び目の数だ。自分で結んだ。");
        Person(Cast.CabinBoy, 12, DECK, Left, "I'm the lookout. I look out. There's a cow.", "見張りだよ。見張ってるの。……牛がいる。");
        Add("Puddle", 25, 17).When(HAS_RAINED).Shows("the tide").On(EventLayer.BelowCharacters);
        Chest(31, 21, Own(1), SCROLL);
        Sign(4, 19, "The \"Any Minute Now\". All aboard\nwho are going aboard.", "「今すぐ号」。ご乗船の方は、\nご乗船ください。");
        Sign(3, 17, "An anchor. Labelled: \"Anchor. Ours.\"", "いかり。札つき。「いかり。おれたちの」");
        Sign(26, 22, "Ship's stew. Labelled: \"Hot.\"\nSomebody added: \"ow\".", "船のシチュー。札：「熱い」。\n書き足し：「あちっ」");
        Sign(28, 19, "The washing. It's the only thing here that sails.", "洗濯物。ここで唯一、風をはらんで進むもの。");
    }

    /// <summary>A man without a sea needs an excuse. One can tiptoe past him to get ready, and come back by the gangplank.</summary>
    private void TheCaptain()
    {
        var tova = Extra();
        var captain = Person(Cast.BrandWithTheBag, PLANK + 2, 20, Down, () =>
                Brand("Not now, madam. If my prisoners escape, it will be by that gangplank. I've labelled it.",
                    "あとにしてくれ。捕虜が逃げるなら、あの渡り板からだ。札もつけてある。"))
            .When(BAG_IS_BACK, () =>
            {
                Brand("Gran says there may be rain one day. Then it might fill up. Then we'll SEE who's in a field.",
                    "ばあちゃんが、いつか雨が降るってよ。そしたら水がたまる。見てろよ、原っぱめ。", Glad);
                If(!BRENNA_HAS_WARNED, () => Brand("Your course? West to the Orchards. Then north, through the Blood Forest, and up.",
                    "針路か？ 西へ、果樹園まで。そこから北へ紅の森を抜けて、あとは上だ。"));
            }).Looks(Cast.Brand, Down)
            .AfterTheRain(() => Brand("There's a puddle under the bow! Two inches! I've ordered all hands to look seaworthy.",
                "船首の下に水たまりだ！ 指二本ぶん！ 総員、船乗りらしい顔をしろと命じた。", Glad));
        Snores(PLANK + 2, 20, CaptainSleeps).Gone(CaptainIsWoken);
        // The wire lies on the gangplank and stays live until BAG_IS_BACK. Tiptoeing past has no
        // scene and sets nothing, so the question comes again at the next crossing.
        Tripwire(PLANK, 17, 1, 1, BAG_IS_BACK, () => Ask(Cast.Duvo, "There he is. With my bag.", "いた。わたしのかばんを下げてる。",
            ("Ask for it back", "返してもらう", () => Offstage(() => AllHands(captain, tova))),
            ("Tiptoe past", "そっと通りすぎる", null)));
    }

    private void AllHands(int captain, int tova)
    {
        // From the wire at 16,17 this leads to 15,20, with the captain three tiles to the right at
        // 18,20. The steps of the following scenes count from these two tiles.
        Walk(PLAYER, "down*3 left face-right");
        Out(Cast.Aldric, PLANK - 1, 22, Right);
        Out(Cast.Mira, PLANK - 2, 21, Right);
        Out(Cast.Corin, PLANK - 3, 22, Right);
        Walk(captain, "face-left jump land");
        Brand("You! You're in the brig! I labelled you!", "おまえら！ 牢にいるはずだ！ 札もつけたぞ！", Surprised);
        Duvo("You're wearing my post bag.", "それ、わたしの郵便かばんです。", Determined);
        Brand("A pirate takes things! If I don't take things, I'm a man in a hat, in a field!", "海賊は、奪うものだ！ 奪わなければ、おれは、原っぱで帽子をかぶった、ただの男だ！", Cross);
        Corin("It's a very good hat.", "帽子は、すごくいいよ。", Smiling);
        Brand("…Thank you. ALL HANDS!", "……ありがとう。総員、配置につけ！", Cross);
        BossFight(TroopIds.CAPTAIN_BRAND, endsInSilence: true, changes: () =>
        {
            Becomes(captain, Cast.Asleep(Cast.BrandWithTheBag));
            Set(CaptainSleeps);
        });
        TovaComesDown(tova, captain);
        TheLastAddress(tova);
    }

    private void TovaComesDown(int tova, int captain)
    {
        Becomes(tova, Cast.Tova);
        Place(tova, HATCH, DECK, Left);
        Walk(PLAYER, "face-up");
        Look(Up, 4);
        // From the hatch at 20,13 she comes to 16,15, partway down the gangplank. The four steps
        // sent below bring her to 16,19, just above the tile the captain needs for the handover.
        Walk(tova, "ghost left*4 down*2");
        Tova("BRAND.", "ブランド。", Cross);
        Becomes(captain, Cast.BrandWithTheBag);
        Set(CaptainIsWoken);
        Send(tova, "down*4");
        LookBack(3);
        Walk(captain, "jump land face-up");
        Tova("Give the girl her bag. You were such a nice boy with a boat.", "この子にかばんをお返し。小舟のころは、いい子だったのにねえ。");
        Brand("Yes, Gran.", "はい、ばあちゃん。");
        // Two steps left bring him to 16,20, beside the player. He changes to the figure without
        // the bag there, so that it reads as handing it over. Then he goes back to 18,20, which
        // frees 16,20 for Tova's next step.
        Walk(captain, "left*2 wait");
        Becomes(captain, Cast.Brand);
        // Between fix and unfix he keeps his face to the player, and so walks backwards.
        Walk(captain, "fix right*2 unfix");
        Sound("parcel lands");
        Music("Ma's Theme Part 1", 2000);
        Walk(tova, "down face-left");
        Walk(PLAYER, "face-right");
        // The talk is handed to the close-up as its scene, so the pictures named by See in
        // TheSeventhLetter have to belong to "Counting".
        CloseUp("Counting", TheSeventhLetter);
        FromTheWeather(tova);
        Tova("And I know that soup stain. Pelluna. North from the Blood Forest, and up Brenna's stairs.", "そのスープのしみは知ってるよ。ペルーナだ。紅の森から北へ、ブレナの階段を上りな。");
    }

    private void FromTheWeather(int tova)
    {
        Walk(tova, "face-left");
        Tova("You there, with the umbrella. Are you from the Weather?", "そこの、傘のあんた。お天気の人かい？");
        Mira("I only forecast it.", "予報をするだけだ。", Doubtful);
        Tova("A hundred years of the same afternoon, and you only LOOKED? Somebody ought to DO something to it.",
            "百年も同じ午後だったのに、見てただけかい？ 誰かが、どうにかしてやらないと。", Cross);
        ChoosesAClass(Cast.Mira);
        Tova("That's the spirit. Start with a small cloud.", "その意気だよ。まずは、小さい雲からね。", Glad);
    }

    private void TheSeventhLetter()
    {
        Duvo("Five, six, seven…", "五、六、七……");
        See("That One");
        Tova("What's that one? With the sun on it?", "それは何だい。お日さまの描いてあるの。", Surprised);
        Sound("page turn");
        See("Crayon");
        Wait(1);
        Duvo("Number seven. \"To the Weather.\" In crayon.", "七通目です。「お天気さま」。クレヨンで。");
        See("Seven", 1);
        Wait(1);
        Tova("I was seven. I gave it to the postman myself. I thought that the Weather didn't like me.", "七つのときに、郵便屋さんに手渡したんだよ。お天気に、嫌われたんだと思ってた。", Surprised);
        Duvo("It's only late. It's still on its way.", "遅れてるだけです。まだ、配達の途中です。", Sad);
        See("Practice", 1);
        Tova("Then I can wait. I've had practice.", "なら、待てるさ。慣れてるからね。", Glad);
    }

    private void TheLastAddress(int tova)
    {
        // Seven up and four right take her from 16,20 back to the hatch at 20,13. The talk goes on
        // while she walks, so Arrive has to come before Dismiss, or she could vanish on the way.
        Send(tova, "up*7 right*4");
        Walk(PLAYER, "face-down");
        Duvo("…and eight. Right at the bottom.", "……それと、八通目。いちばん底に。");
        FadeMusic(1);
        Sound("page turn");
        CloseUp("Eighth", () => Text("\"Nash. Kitchen door. Velharth.\"", "「ヴェルハース　台所の戸　ナッシュさま」"));
        Emote(PLAYER, Mark.Silence, 1.6);
        Aldric("Is something the matter?", "どうかなさいましたか。");
        Duvo("No. Just an address.", "ううん。ただの、宛名。", EyesShut);
        Mira("If there's time: a hill in the thicket, south of the village. I have some post of my own.", "暇があればだが。村の南の茂みに、丘がある。私にも、一通あってな。", Doubtful);
        Arrive();
        Dismiss(tova);
        // Much hangs on this switch: it puts out the tripwire, gives the captain his other talk
        // and looks, and lets the vanes in NiroThicket be used. It therefore waits until the scene
        // has been played to its end.
        Set(BAG_IS_BACK);
        ShowChapter(5);
        QuestDone(7, 3);
        Quest(NiroThicket.THE_ENVELOPE);
        Quest(ChapterPlan.ALL[5].Quest);
        Music("Ship On Land", 1500);
    }
}
