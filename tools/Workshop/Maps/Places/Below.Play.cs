/*
 * Scripts three places below and beyond the towns: their ways out, foes, chests and signs, and one
 * main scene each. That scene hangs on a person or a spot, and a story switch given to When
 * replaces it once it is over. CurtainHoard and WyvernsShelf set their switch themselves after a
 * fight, while KoboldDeep sends the player into a letter and only reads SECOND_LETTER_READ.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CurtainHoard
{
    private Switch Chest1 => Own(0);

    protected override void Play()
    {
        Spot(14, 20, () => Go(24, 30, 22, Down)).IsWalkedInto();
        Person(Cast.Thief, 14, 12, Down, () =>
        {
            Speak(Cast.Thief, "Darkness for all! Ten coins an hour.", "暗やみを、みんなに！ 一時間十コイン。", Calm);
            Duvo("Those are Hobb's curtains.", "それ、ホッブさんのカーテンでしょ。");
            Speak(Cast.Thief, "This is my GOOD curtain.", "これは、わたしの「よそゆき」なの。", Cross);
            Aldric("Madam, that is a theft, with flowers on it.", "奥さま、それは花柄の窃盗です。");
            Speak(Cast.Thief, "Run! Not you. Us.", "逃げるよ！ あんたじゃない。うちら！", Surprised);
            // No escape, because the steps after it settle the quest and would otherwise also
            // follow a fight that was run from.
            Fight(1260, canEscape: false);
            Speak(Cast.Thief, "All right, all right. We only wanted everyone\nto sleep. And ten coins.", "わかった、わかったよ。みんなに\n眠ってほしかっただけ。あと十コイン。", Calm);
            Duvo("Hobb needs somebody who can hang curtains.", "ホッブさん、カーテンを掛ける人を探してるよ。", Smiling);
            // The same switch is given to When below, where IsNotSeen takes her out of the cave.
            // The talk and the tutorial that remain still belong to this run of the scene.
            Set(CURTAINS_ARE_BACK);
            QuestDone(4);
            Tutorial(Tutorials.Crafting);
        }).When(CURTAINS_ARE_BACK).IsNotSeen().On(EventLayer.BelowCharacters);
        // The second of these foes uses 1260, as the thief's own fight does, so a change to that
        // troop is felt in both.
        Foe(Cast.OtherThief, 7, 17, 1261);
        Foe(Cast.OtherThief, 19, 16, 1260);
        Chest(23, 9, Chest1, 1189);
        // The rest happens between Dark and Light, with the injuries removed before the picture
        // returns. The null behind the second answer means that nothing follows it.
        Spot(6, 10, () => Ask(null, "The best sleep in the land.\nIt's very soft, and perfectly dark.", "国でいちばんの眠り。\nやわらかく、まっ暗だ。",
            ("Just five minutes", "五分だけ", () =>
            {
                Dark();
                Sound("snore");
                Wait(2);
                Do("/removeinjuries");
                Light();
                Duvo("What year is it?", "いま、何年？", Surprised);
            }),
            ("Stay awake", "起きている", null)));
    }
}

internal sealed partial class KoboldDeep
{
    private Switch Chest1 => Own(0);
    private Switch Chest2 => Own(1);

    protected override void Play()
    {
        // One step for each column of the opening that Paint cuts at the foot of the cave, 17 to
        // 19.
        foreach (var x in (ReadOnlySpan<int>)[17, 18, 19])
            Step(x, 30, () => Go(25, 15, 14, Down));
        Person(Cast.Dorrick, 16, 8, Down, () =>
        {
            Dorrick("I've said sorry to all forty of them.\nThey were asleep. It still counts.", "四十人全員にあやまってきた。\nみんな寝てたが、数には入る。");
            Duvo("It was under Nib's bed. \"To the Foreman.\"", "ニブのベッドの下にありました。\n「現場監督さま」");
            Dorrick("Read it to me. Quietly.", "読んでくれ。静かにな。", Surprised);
            Sound("letter opened", 40);
            Duvo("\"Stop at the red seam.\nSomeone sleeps there.\"", "「赤い層で止めること。\nそこで眠っている者がいる」");
            // Call has to come before Go, which leaves this map. Until SECOND_LETTER_READ is on,
            // talking to Dorrick plays the whole scene again; after that he only says "Shh."
            Call(Shared.INTO_A_LETTER);
            Go(286, 3, 8, Right);
        }).When(SECOND_LETTER_READ, () => Dorrick("Shh.", "しーっ。", Glad));
        Foe(Cast.Kobold, 7, 8, 1270);
        Foe(Cast.OtherKobold, 30, 8, 1270);
        Foe(Cast.ThirdKobold, 8, 18, 1272);
        Foe(Cast.OtherKobold, 29, 18, 1271);
        Chest(31, 9, Chest1, 1279);
        Chest(4, 9, Chest2, 1181);
        // Both tiles lie right beside crystals, which Paint puts at 21,9 and 3,20.
        Node(5, "20,9 4,20");
        Sign(14, 5, "Nightcaps, in order of size. The last hook is empty.", "ナイトキャップ、大きい順。最後のかぎは空いている。");
        Sign(5, 19, "Tea, still warm. Somebody was about to wake up.", "お茶はまだ温かい。誰かが起きるところだった。");
    }
}

internal sealed partial class WyvernsShelf
{
    protected override void Play()
    {
        Exit(11, 19, 2, Down, 25, 12, 1);
        Spot(11, 10, () =>
        {
            Text("A nest, built of post. In the middle, tucked in\nvery carefully: a mailbag.", "郵便で編んだ巣。その真ん中に、\nだいじにくるまれた郵便袋。");
            Duvo("She's hatching it.", "温めてるんだ。", Surprised);
            Sound("wings");
            Shake(4, 0.8);
            Fight(194, canEscape: false);
            Aldric("Guarding is not reading. I sympathise.", "守るのと読むのは別です。お察しします。");
            Duvo("She can keep the bag. I'll take the letters.", "袋はあげる。手紙だけもらっていくね。", Smiling);
            // The letters are given in the same run that sets WYVERN_SLEEPS. From then on the spot
            // shows only the sleeping wyvern, so they cannot be collected twice.
            Give(1274);
            Set(WYVERN_SLEEPS);
        }).When(WYVERN_SLEEPS, () => Text("She sleeps round her bag. It looks warm.\nIt looks loved.", "袋を抱いて眠っている。\n温かそうだ。大事にされている。"));
        Sign(18, 7, "The only letterbox in the land\nthat delivers itself.", "国でただひとつ、\n自分から配達されてくる郵便受け。");
    }
}
