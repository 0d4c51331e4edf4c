/*
 * Runs the errand of the twelve apples, from the trees to Gran's table. Saplings sets up five
 * young trees and a sixth among the old ones; a pull at one goes to OneFalls, which drops an
 * apple, hands it over and keeps two chapter switches per tree. GransApples is the other end: it
 * asks once, counts what the carrier holds, and at twelve goes on to TheGoodOnes, which takes the
 * apples and closes the quest. Six trees with two apples each make exactly the dozen, so the trees
 * and A_DOZEN must change together.
 */
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Gran Pell wants twelve apples: the good ones.
internal sealed partial class Orchards
{
    /// <summary>
    /// WINDFALLS is the quest and WINDFALL the item. Both are plain ints, so a swap would still
    /// compile.
    /// </summary>
    private const int WINDFALLS = 2, WINDFALL = 308, HORN = 1285, APPLE_TREE = 2, A_DOZEN = 12;

    /// <summary>Each tree has two of the chapter's switches, from this one on.</summary>
    private const int FIRST_APPLE = 20;

    private static readonly Switch WANTS_APPLES = Story.Quest(WINDFALLS, 0), HAS_THE_GOOD_ONES = Story.Quest(WINDFALLS, 4);

    /// <summary>
    /// A sapling's place in this array is its tree number, which picks its switches. The old tree
    /// takes the next number, so one more sapling would move it from switches 30 and 31 to 32 and
    /// 33.
    /// </summary>
    private static readonly (int X, int Y)[] SAPLINGS = [(12, 13), (13, 19), (13, 22), (7, 21), (11, 8)];

    /// <summary>Whoever pulls at one gets wood, and an apple on the head. That goes twice, whether Gran has asked or not.</summary>
    private void Saplings()
    {
        var apple = Extra().Shows("windfall").On(EventLayer.AboveCharacters);
        for (var i = 0; i < SAPLINGS.Length; i++)
        {
            // Each lambda needs its own copy: a for loop shares one i among them, and that stands
            // at 5 when the loop is done.
            var tree = i;
            Node(APPLE_TREE, SAPLINGS[i].X, SAPLINGS[i].Y, () => OneFalls(tree, apple)).Called("Sapling");
        }

        // The sixth grows among the twelve, and drops what it has when they are shaken.
        var sixth = Node(APPLE_TREE, 18, 17, () => OneFalls(SAPLINGS.Length, apple));
        // Paint puts the old tree itself at 18.8,17.8, so the two have to move together.
        Spot(19, 18, () => Ask(null, "One of the twelve. Nobody has picked it for\na hundred years, in case it was the others'.",
            "十二本のうちの一本。相手の木かもしれないので、\n百年、誰も採っていない。",
            ("Shake it", "ゆする", () =>
            {
                Sound("gust", 70, 130);
                Shake(2, 0.6);
                Do($"/gather {sixth.Id} {APPLE_TREE}");
                If(OldTreesAreBare, () => Text("Nothing falls. The rest isn't ready to let go.", "何も落ちない。残りは、まだ手を放す気がない。"));
                OneFalls(SAPLINGS.Length, apple);
            }),
            ("Stay out of it", "かかわらない", null))).Called("Old tree");
    }

    public static Switch[] YoungTreesAreBare => [.. SAPLINGS.Select((_, tree) => IsBare(tree))];

    public static Switch OldTreesAreBare => IsBare(SAPLINGS.Length);

    /// <summary>Both of its apples have fallen.</summary>
    private static Switch IsBare(int tree) => Chapter(0, FIRST_APPLE + 2 * tree + 1);

    /// <summary>
    /// The first pull sets the tree's first switch, the second its other one, and from the third on
    /// Leave ends it before anything drops. For tree 0 that is 20, then 21.
    /// </summary>
    private void OneFalls(int tree, Someone apple)
    {
        var first = Chapter(0, FIRST_APPLE + 2 * tree);
        If(IsBare(tree), Leave);
        If(first, () => Set(IsBare(tree)), () => Set(first));
        Wait(1);
        PlaceAt(apple, PLAYER, rowsAbove: 3);
        Walk(apple, "ghost faster*2 down*2 slower*2");
        Sound("parcel lands", 70, 130);
        Walk(apple, "jump land");
        Dismiss(apple);
        Give(WINDFALL);
    }

    private void GransApples() => If(HAS_THE_GOOD_ONES, () => ByTheHour(
        () => Gran("The pie is for him. I've told him twice.\nHe thinks it's for the wasps.", "パイは、あの人に。二度、言ったんですけどね。\nハチにやると思ってますよ。", Glad),
        () => Gran("They have stopped ripening.\nI can hear them resting.", "りんごが熟すのをやめました。\n休んでいるのが、聞こえます。")), () =>
    {
        Once(WANTS_APPLES, () =>
        {
            Gran("\"I only complained so that you'd come over.\"\nThat's my great-grandmother's hand.",
                "「文句を言えば、来てくれると思ったのです」\nひいおばあさまの字です。", Surprised);
            Gran("One had better bake something. Twelve apples, carrier.\nThe good ones.", "何か焼かなくては。りんごを十二個、配達屋さん。\nよいのをね。");
            Gran("My five young trees are over the bridge. Pull twice.\nAnd give the old ones a shake, beyond the ford.",
                "橋の向こうに若木が五本。二度ずつ引いて。\nそれから、浅瀬の先の古い木もゆすってごらん。");
            Quest(WINDFALLS);
        });
        // Read afresh at each talk, so apples gathered before Gran asked count too. Eleven get the
        // reminder, twelve go to TheGoodOnes.
        Set(Count, Reading.Held(WINDFALL));
        If(Count >= A_DOZEN, TheGoodOnes, () => Gran("Twelve. I count them twice.", "十二個です。二度、数えますよ。"));
    });

    private void TheGoodOnes()
    {
        Duvo("I'm sorry. They all fell. Mostly on me.\nThey're bruised.", "ごめんなさい。全部、落ちちゃったんです。\nだいたい、わたしの上に。傷んでて。", Sad);
        Take(WINDFALL, A_DOZEN);
        Emote(ME, Mark.Heart);
        Gran("Those ARE the good ones. What hangs on\nisn't ready. What lets go, is.",
            "それが、よいりんごです。しがみついているのは、まだ。\n手を放したのが、食べごろ。", Glad);
        If(Posts.HasLeft(Cast.OldQuince),
            () => Gran("Take the good ones, carrier.\nAlways.", "よいのをお取りなさい、配達屋さん。\nいつでもね。", Glad),
            () =>
            {
                Quince("I've a dent or two myself.", "おれも、あちこちへこんでるぞ。");
                Gran("I had noticed. Take the good ones, carrier.\nAlways.", "存じております。よいのをお取りなさい、配達屋さん。\nいつでもね。", Glad);
            });
        // Turns later talks to the first branch of GransApples, so the apples aren't taken, nor
        // the HORN given, a second time.
        Set(HAS_THE_GOOD_ONES);
        Give(HORN);
        QuestDone(WINDFALLS);
    }
}
