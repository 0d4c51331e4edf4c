/*
 * Runs the lady's last two errands and the dinner table that shows how far they have come.
 * TheTable sets out cousins, soup, candle and Ziam, each waiting for a switch. Favours is what she
 * says once the coach has left: it hands out both quests, and on later visits plays Soup and
 * TheFifthPlace, or ZiamIsCarriedUp, when the cousins or Ziam are ready. Those scenes set the
 * switches that fill the table. When both errands are done, NothingIsLeftUndone lets Enter take
 * her out of the house at midnight.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

// Two things to do before Lady Hallow can go out, and the table that fills as they are done.
internal sealed partial class HouseHallow
{
    /// <summary>
    /// Set in the dark by ZiamIsCarriedUp. It moves him in one stroke: his place in the cellars
    /// empties and his chair here fills.
    /// </summary>
    public static readonly Switch ZIAM_IS_ASKED = Story.Quest(Gallery.LONG_LETTER, 1);

    /// <summary>From the island, at midnight.</summary>
    public static readonly Switch LADY_HALLOW_CAME_BACK = Story.OfMap(MapIds.HALLOW_HOUSE, 7);

    private const int RED_CARPET = 13, SCROLL = 1195, CHAIRS = 7, ZIAMS_CHAIR = 26, FIFTH_CHAIR = 22;

    private static readonly Switch SOUP_IS_SERVED = Story.Quest(RED_CARPET, 1), PLACE_IS_KEPT = Story.Quest(RED_CARPET, 4);

    /// <summary>
    /// The order counts. Position i also picks the face from Cast.Cousins and the door from
    /// RedHollow.HasOpened, the last one is the cousin who gets the soup, and Soup lets the second
    /// and third talk to each other, who sit side by side on chairs 20 and 21.
    /// </summary>
    private static readonly (int Chair, string English, string Japanese)[] COUSINS =
    [
        (18, "Is the sash too much? Say no.", "飾り帯、派手かしら？ いいえと言って。"),
        (20, "You're new! Sit here. Say anything.", "新しい方！ お掛けになって。何か話して。"),
        (21, "I'm not speaking to her. It's so nice to do it together.", "口はききません。並んで黙るのは、いいものです。"),
        (24, "Has anyone seen the soup?", "どなたか、スープをご存じない？"),
    ];

    /// <summary>
    /// Hands back the cousins in the order of COUSINS, so that the soup scene can move them. It has
    /// to run before Favours is set up.
    /// </summary>
    private Someone[] TheTable()
    {
        Someone[] cousins = [.. COUSINS.Select((cousin, i) =>
            Latecomer(Cast.Cousins[i], cousin.Chair, CHAIRS, Down, RedHollow.HasOpened(i), () => Say(cousin.English, cousin.Japanese)).Sits())];
        // A second page for the cousin who had been looking for the soup, once it stands in front
        // of her.
        cousins[^1].When(SOUP_IS_SERVED, () => Say("I shan't eat it. I just like to know where it is.", "いただきはしません。そこにあると思うだけで、うれしい。"));
        Add("Soup", COUSINS[^1].Chair, CHAIRS + 1).When(SOUP_IS_SERVED).Shows("soup").On(EventLayer.AboveCharacters);
        Add("Candle", FIFTH_CHAIR, CHAIRS + 1).When(PLACE_IS_KEPT).Shows("kept place").On(EventLayer.AboveCharacters);
        // The empty chair can be read but has no picture of its own; the candle on the row below
        // is what shows.
        Add("Kept place", FIFTH_CHAIR, CHAIRS)
            .When(PLACE_IS_KEPT, () => Text("A place is kept. The card says: \"Watching something.\"", "席がとってある。名札には「鑑賞中」。")).IsNotSeen();
        Latecomer(Cast.Ziam, ZIAMS_CHAIR, CHAIRS, Down, ZIAM_IS_ASKED,
            () => Murmur(Cast.Ziam, "Zzz… no charge… for anybody… zzz…", "ぐう……お代は……いただきません……")).Sleeps(Cast.Ziam).Sits();
        Snores(ZIAMS_CHAIR, CHAIRS, ZIAM_IS_ASKED);
        return cousins;
    }

    /// <summary>
    /// Soup needs no mention, since the place is kept only in the scene right after it is served.
    /// </summary>
    public static Condition NothingIsLeftUndone => PLACE_IS_KEPT & ZIAM_IS_ASKED;

    private Switch HasExplained => Own(5);

    /// <summary>Everybody she worried about has been asked to dinner.</summary>
    private Switch IsDoneHere => Own(6);

    /// <summary>
    /// Goes from the newest request to the thanks, and the order matters. The first talk gives both
    /// quests and leaves, so nothing further down is said in the same breath.
    /// </summary>
    private void Favours(Someone[] cousins, Someone footman)
    {
        If(Story.IS_MIDNIGHT, () => Once(HasExplained, () =>
            Lady("We have been to the island, and not yet knocked. Then I thought of what I had left undone here.",
                "島までは参りましたの。ノックはまだ。そこで、こちらにし残したことを思い出しまして。")));
        // Once sets the gallery's IS_WANTED, which from then on lets the small paintings be
        // borrowed, here and in the cellars.
        Once(Gallery.IS_WANTED, () =>
        {
            Lady("I cannot leave with five cousins still in the Hollow, west of the gate. They open only to a card.",
                "いとこ五人を残しては行けませんわ。門の西のくぼ地におります。名刺がないと、戸を開けませんの。");
            Lady("And through that door, in the gallery, is a slab that nobody likes to read. It sounds so angry.",
                "それから、あの扉の奥の画廊に、誰も読みたがらない石板が。たいそう怒っているようで。");
            Mira("Angry texts are usually bad translations.", "怒った文章は、たいてい誤訳だ。");
            Lady("The small paintings explained it once. Borrow any you find: three up here, one below. The rest have travelled.",
                "昔は小さな絵が説明してくれましたの。どうぞお持ちになって。この階に三枚、地下に一枚。残りは旅に出ました。");
            Give(CALLING_CARD);
            Quest(RED_CARPET);
            Quest(Gallery.LONG_LETTER);
            Leave();
        });
        // PLACE_IS_KEPT is set in the second of the two scenes, so they play together and only
        // once.
        If(RedHollow.AllAreAsked & !PLACE_IS_KEPT, () =>
        {
            Soup(cousins, footman);
            TheFifthPlace(footman);
            Leave();
        });
        If(HallowCellars.ZIAM_SLEEPS, () =>
        {
            // The carrying up has its own switch and is skipped when he already sits at the table.
            // Before he sleeps, she only talks of hats.
            If(!ZIAM_IS_ASKED, ZiamIsCarriedUp);
            Duvo("\"What we were meant to be.\" What were you meant to be?", "「あるべき姿」って。本当は、どうなるはずだったんですか？");
            Lady("Old, dear. And then, politely, dead.", "年寄りですよ。そのあと、お行儀よく、故人に。", Glad);
            QuestDone(Gallery.LONG_LETTER, 2);
        }, () => Lady("The grey hat, or the other grey hat? One mustn't rush.", "灰色の帽子か、もうひとつの灰色か。急いてはなりませんわ。"));
    }

    /// <summary>
    /// Leaves the footman on the map and still walking. TheFifthPlace must follow, since that is
    /// where he is waited for and dismissed.
    /// </summary>
    private void Soup(Someone[] cousins, Someone footman)
    {
        WindowAtTheBottom();
        Lady("Guests! At my table! It has been laid for so long that I took it for a shelf.", "お客さま！ うちの食卓に！ 並べたきりで、飾り棚かと思っておりました。", Glad);
        Sound("shop bell");
        Becomes(footman, Cast.Footman);
        Place(footman, 23, 19, Up);
        // From 23,19 he goes up to row 12, right to column 31, up to row 5 and round behind the
        // chairs to 25,6, close to the last cousin on chair 24.
        Walk(footman, "ghost faster up*7 right*8 up*7 left*2 down left*4 face-down");
        Sound("parcel lands", 60);
        // The soup appears with the sound of the tray being set down, before anybody speaks of it.
        Set(SOUP_IS_SERVED);
        Say("Soup, my lady. It is from today.", "スープでございます。本日のものです。");
        foreach (var cousin in cousins)
            Send(cousin, "face-down jump land");
        Emote(cousins[^1], Mark.Heart);
        Say("It's lying down! Just as I remember! …Was it always WARM?", "横になっている！ 昔のままだ！ ……温かいものでしたかな？");
        Walk(cousins[1], "face-right");
        Say("Salt, please.", "お塩を。");
        Walk(cousins[2], "face-left");
        Emote(cousins[2], Mark.Surprise);
        Say("She SPOKE. I win. …Here you are, dear.", "口をききましたね。私の勝ちです。……はい、どうぞ。");
        // The same way back, one step further, to 23,20. He is sent rather than walked, so the
        // talk goes on meanwhile.
        Send(footman, "right*4 up right*2 down*7 left*8 down*8");
    }

    private void TheFifthPlace(Someone footman)
    {
        Lady("But that is four. And the fifth?", "でも、四人ですわね。五人目は？");
        Duvo("Watching a sunset. Happy.", "夕焼けを見てます。幸せだそうです。", Smiling);
        Walk(ME, "face-up");
        Wait(0.6);
        // Set between two waits while the player looks up at the table, so that the candle can be
        // seen to appear.
        Set(PLACE_IS_KEPT);
        Wait(1);
        Walk(ME, "face-player");
        Lady("Then I shall keep his place, and send him what I should have had on the card all along.", "では、席はそのままに。はじめから名刺に刷っておくべきだった言葉を、届けさせましょう。");
        Lady("\"Come as you are.\"", "「そのままで、いらして」", Glad);
        // Waits for the footman's way out to end, so that he does not vanish in the middle of the
        // room.
        Arrive();
        Dismiss(footman);
        // The card has opened all the doors it was given for and goes back before the rewards are
        // handed over.
        Take(CALLING_CARD);
        Give(SCROLL);
        Give(DAY_STAMP);
        QuestDone(RED_CARPET);
    }

    private void ZiamIsCarriedUp()
    {
        WindowAtTheBottom();
        Duvo("The slab isn't angry. It says \"please help\". Ziam made it louder, so that you'd keep needing him.",
            "石板は怒ってません。「助けて」って書いてあります。ジアムさんが、頼られたくて大げさにしたんです。");
        Lady("But what did the poor man want?", "まあ。あの方、何がお望みでしたの？", Surprised);
        Duvo("To be asked to dinner.", "晩餐に、呼ばれたかったそうです。");
        Emote(ME, Mark.Silence, 1.4);
        Lady("A hundred years I waited for an invitation. And I had one to give. Carry him up. Gently.", "百年も招待を待っていて、自分で出すのを忘れるなんて。お運びして。そっとね。");
        Dark();
        // Changed between Dark and Light, so that nobody sees him appear in his chair.
        Set(ZIAM_IS_ASKED);
        Wait(1);
        Light();
        Wait(1);
    }
}
