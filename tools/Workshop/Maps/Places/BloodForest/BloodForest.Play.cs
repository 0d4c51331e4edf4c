/*
 * Fills the forest with exits, people, foes and signs, and runs the errand that opens the gate of
 * House Hallow. Two footmen bar the way until HasAllParasols holds. A parasol is won by a fight in
 * TheParasols, which sets its switch and adds one to Count. StandAside then sets MAY_APPROACH,
 * which takes the footmen away and brings in the two latecomers. Many coordinates here repeat
 * those in Paint, so the two have to move together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BloodForest
{
    private const int GREEN_SEAL = 1259, REDLEAF = 10, NIGHT_MOSS = 11;

    /// <summary>
    /// The place in this row is the parasol's number: it picks the switch in HasParasol and the
    /// tenant's line in TheParasols. Each stands one column to the right of a web in Paint, such as
    /// 5,28 beside the web at 4,28.
    /// </summary>
    private static readonly (int X, int Y, int Troop)[] PARASOLS = [(5, 28, TroopIds.FOREST_SPIDERS), (29, 30, TroopIds.FOREST_SPIDER_AND_SERPENT), (34, 23, TroopIds.FOREST_SPIDER)];

    /// <summary>
    /// The parasols take the numbers 0 to 2. A fourth would take 3 and share this switch, so this
    /// one would have to move first.
    /// </summary>
    public static readonly Switch HEARD_OF_THE_PARASOLS = OfMap(MapIds.BLOOD_FOREST, 3);

    /// <summary>
    /// Goes by the map's counter and not by the three switches, so nothing but a parasol may add to
    /// Count on this map.
    /// </summary>
    public static readonly Condition HasAllParasols = CountOfMap(MapIds.BLOOD_FOREST) >= PARASOLS.Length;

    public static Switch HasParasol(int number) => OfMap(MapIds.BLOOD_FOREST, number);

    protected override void Play()
    {
        Exit(17, 39, 2, Down, MapIds.LOW_SHORE, 11, 1);
        Exit(32, 0, 2, Up, MapIds.BRENNAS, 11, 68);
        Exit(0, 20, 2, Left, MapIds.RED_HOLLOW, 28, 13);
        Door(18, 11, MapIds.HALLOW_HOUSE, 22, 25);
        Door(19, 11, MapIds.HALLOW_HOUSE, 22, 25);
        Pillar(11, 36, 3);
        TheFootmen();
        TheParasols();
        TheCoach();
        Walkers();

        Foe(TroopIds.FOREST_SPIDER_AND_SERPENT, 8, 29);
        Foes(TroopIds.FOREST_SERPENT, "24,31 33,13");
        Chest(33, 33, Own(4), GREEN_SEAL);
        Node(REDLEAF, "13,25 7,24 28,24 22,36");
        Node(NIGHT_MOSS, "14,36 14,30");
        // Paint draws the signposts, the statues at 12,13 and 25,13 and the two stumps on these
        // same tiles; whoever moves one has to move it there too.
        Sign(20, 32, "North: House Hallow. Please don't.\nPlease do.", "北：ハロウ家。お越しにならないで。\nお越しください。");
        Sign(11, 27, "Please don't feed the spiders.\nOne bite of you, and they're as good as new.", "クモに、えさをやらないでください。\nあなたをひと口かじると、元気いっぱいに戻ります。");
        Sign(6, 22, "West: the Red Hollow. Family only.", "西：赤いくぼ地。ご親族さま専用。");
        Sign(31, 22, "North: Brenna's. Up. And then up.", "北：ブレナの店。上へ。そして、また上へ。");
        Sign(12, 13, "\"Ottokar Hallow, awaiting an apology.\"", "「謝罪を待つオットカール・ハロウ」");
        Sign(25, 13, "\"Isolde Hallow, not giving one.\"", "「謝らないイゾルデ・ハロウ」");
        Cache(9, 31, Own(5), GOLDEN_PIP, () => Text("A stump with one very wide ring.\nSomething golden sits in the middle.", "年輪が一本だけの、太い切り株。\n真ん中に、金色の何か。"),
            () => Text("A stump with one very wide ring.", "年輪が一本だけの、太い切り株。"));
        Cache(21, 29, Own(6), POSTCARD,
            () => Text("A hollow stump. Somebody has posted something in it\nand hoped for the best.", "うろのある切り株。誰かが何かを投函して、\n祈ったらしい。"),
            () => Text("A hollow stump. Next collection: you.", "うろのある切り株。次の集荷：あなた。"));
    }

    private void Walkers()
    {
        Person(Cast.Villager(13), 35, 8, Left, "Brenna's stairs? Four hundred steps.\nI'm resting before them. I've rested for years.",
            "ブレナの階段？ 四百段だよ。\nその前に、ひと休み。もう何年もね。")
            .AfterEight(() => Say("Too dark for stairs now. What a pity.", "もう暗くて、階段は無理だね。いやあ残念。"));
        Person(Cast.Villager(12), 15, 26, Down, "I count the leaves that fall. So far: none.\nI don't know where these come from.",
            "落ちた葉を数えてるの。今のところ、ゼロ。\nじゃあ、これはどこから来たのかしら。")
            .AfterEight(() => Say("One! One fell! I wasn't ready!", "一枚！ 落ちたわ！ 心の準備が！"));
        Person(Cast.Villager(22), 21, 31, Right, "You can wade in it. It's only leaves, they told me.\nThen why is it warm?",
            "歩いて渡れるよ。ただの葉っぱの色だとさ。\nじゃあ、なんでぬるいんだ？")
            .AfterEight(() => Say("It's cooling down. I'm so relieved.", "冷めてきた。ほっとしたよ。"));
    }

    /// <summary>There has been no sun here for a hundred years. That's how one knows that it's waiting.</summary>
    private void TheFootmen()
    {
        Someone[] footmen = [Person(Cast.Footman, 18, 17), Person(Cast.Footman, 19, 17)];
        // Either footman can be spoken to. Both run the same scene with the same two figures in
        // the same order, so the left one goes left whoever was asked.
        foreach (var footman in footmen)
            footman.When(null, () => If(HasAllParasols, () => StandAside(footmen[0], footmen[1]), NotWithoutAParasol)).Gone(MAY_APPROACH);
        // Stands where StandAside leaves the left footman: from 18,17 one up and two to the left
        // is 16,16. The right one ends at 21,16 in the same way, where the next latecomer stands.
        Latecomer(Cast.Footman, 16, 16, Down, MAY_APPROACH, () => ByTheHour(
            () => Say("Straight on, madam. I should wipe my feet, and my neck.", "まっすぐどうぞ。足と、首をお拭きになって。"),
            () => If(IS_RAINING,
                () => Say("It is raining on a PARASOL, madam. I don't know where to look.", "日傘に、雨でございます。目のやり場に困ります。"),
                () => Say("The sun has gone, madam. We suspect a trick.", "日が沈みました。罠かと存じます。"))));
        Latecomer(Cast.Footman, 21, 16, Down, MAY_APPROACH, () => If(Story.Quest(STEADY_HAND, 0), () => If(PartsDone(STEADY_HAND) >= 1,
            () => Say("They will be late. But announced!", "遅刻ではございます。しかし、お知らせずみです！"),
            () => Say("The oak with the ladder, madam. To the west!", "はしごのある樫の木でございます。西へ！")),
            () => Say("Callers! I shall have to tell my diary.", "お客さまとは！ 日記に書かねば。")));
    }

    /// <summary>
    /// The whole talk comes once, and the bare directions at each later asking. The first talk ends
    /// with the directions as well, so nobody goes without them.
    /// </summary>
    private void NotWithoutAParasol() => Once(HEARD_OF_THE_PARASOLS, () =>
    {
        Say("One does not approach without a parasol.", "日傘なしでのお近づきは、ご遠慮ください。");
        Duvo("There isn't any sun here.", "ここ、日なんて差さないでしょ。", Doubtful);
        Say("Precisely. It's waiting.", "さよう。待ち伏せております。");
        Mira("I have an umbrella.", "傘ならある。");
        Say("That is for rain, madam. One has read of it.", "それは雨用でございます。本で読みました。");
        WhereTheyHang();
    }, WhereTheyHang);

    private void WhereTheyHang()
    {
        Say("The spiders have the guests' parasols. Three, lilac. In the west glade, on the pond, and by the road to the east.",
            "お客さま用の日傘は、クモが持っております。藤色が三本。西の空き地、池の中、東の道ばたでございます。");
        Say("A sip of you makes them whole again, madam. One spider at a time, and quickly, between two sips.",
            "クモは、ひと口吸えば元どおりに。次のひと口の前に、一匹ずつ、お早めに。");
    }

    private void StandAside(int left, int right)
    {
        Emote(ME, Mark.Surprise);
        Say("Three! Lilac! …One for each of you.\nThe gate may walk in the middle.", "三本！ 藤色！ ……みなさまに一本ずつ。\n門は、真ん中をお歩きください。");
        Aldric("Thank you. It burns easily.", "恐れ入ります。日に弱いもので。");
        Send(left, "ghost up left*2 face-down solid");
        Walk(right, "ghost up right*2 face-down solid");
        Sound("gate");
        // Comes after the walks, because this switch makes both footmen vanish (Gone in
        // TheFootmen).
        Set(MAY_APPROACH);
        QuestDone(6, 1);
    }

    private void TheParasols()
    {
        (string English, string Japanese)[] tenants = [("Hey. I live here.", "ちょっと。ここ、うちなんだけど。"), ("Occupied!", "入ってます！"), ("Five more minutes.", "あと五分。")];
        // The tenants are matched to PARASOLS by index, so a new parasol needs a line of its own
        // there, or tenants[i] runs out of range.
        foreach (var (i, (x, y, troop)) in PARASOLS.Index())
            Prop("parasol", x, y, () =>
            {
                Sound("squeak");
                Emote(ME, Mark.Surprise, 0.6);
                Say(tenants[i].English, tenants[i].Japanese);
                // There is no running from them, and the last save may lie half the country away.
                SaveBeforeABoss();
                Fight(troop, canEscape: false);
                // Two records of one parasol: the switch turns this prop into the snoring one, and
                // the counter opens the gate. Neither can stand in for the other.
                Set(HasParasol(i));
                SaveSoon();
                Add(Count, 1);
                Sound("umbrella hits", 60);
                // Goes by how many have been won, not by which. Beginning with the one on the pond
                // sets switch 1 and still brings Duvo's line for the first.
                If(Count.Is(1), () => Duvo("One parasol. Slightly lived in.", "日傘が一本。ちょっと生活感があるけど。"));
                If(Count.Is(2), () => Aldric("Two. I have left them a receipt.", "二本目です。受取証は置いてきました。"));
                If(Count.Is(3), () => Mira("Three. To the gate, before the sun doesn't come out.", "三本。門へ行こう。日が出ないうちに。"));
            }).Called("Parasol").When(HasParasol(i), () => Text("Snoring, on eight legs.", "八本脚のいびきが聞こえる。")).IsNotSeen().Called("Parasol");
    }
}
