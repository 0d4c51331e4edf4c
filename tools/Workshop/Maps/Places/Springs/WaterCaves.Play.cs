/*
 * Lays out what happens in the caves: ways in and out, the climb into the lake, foes, chests,
 * signs and talk. Play puts each thing in its place, partly through the smaller methods below it,
 * and hands over actions that run later, when somebody steps, walks in or talks. The scenes meet
 * only through switches. Those from Own belong to this place, while CURTAINS_ARE_BACK belongs to
 * the wider story and clears the thieves away or changes what they say.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class WaterCaves
{
    private const int CLAY = 8, SILVER_BAR = 1461, SCROLL = 1197;

    /// <summary>
    /// The numbers 0 to 4 are all different; two properties with one number would open each other's
    /// chests.
    /// </summary>
    private Switch LookoutRan => Own(0);
    private Switch ChestOnTheLedge => Own(1);
    private Switch ChestOnTheIslet => Own(2);
    private Switch PipIsTaken => Own(3);
    private Switch ChestByTheTubs => Own(4);

    protected override void Play()
    {
        Spot(5, 6, () => Out(34, 12)).IsWalkedInto();
        // Column 13 is the gap between the west ledge, which ends at x 13, and the middle one,
        // which begins at 14.
        Ledge("13,6 13,7 13,8");
        IntoTheWater(17, 9, 12);
        TheLookout();
        TheLaundry();
        ThreeCurtains();
        TheDayOff();
        TheChildInTheDark();

        Foe(TroopIds.CAVE_LIZARD, 10, 9);
        // The thieves and their chief go when the curtains are back. The lizard above has no such
        // condition and stays.
        Foe(TroopIds.CAVE_THIEVES, 20, 8).Gone(CURTAINS_ARE_BACK);
        Foe(TroopIds.CAVE_THIEF_AND_SPIDER, 9, 22).Gone(CURTAINS_ARE_BACK);
        Foe(TroopIds.CAVE_CHIEF, 19, 24).Gone(CURTAINS_ARE_BACK);
        Foe(TroopIds.CAVE_THIEVES, 15, 27).Gone(CURTAINS_ARE_BACK);
        Chest(22, 7, ChestOnTheLedge, 1213);
        Chest(20, 14, ChestOnTheIslet, SILVER_BAR);
        Chest(3, 22, ChestByTheTubs, SCROLL);
        Node(CLAY, "10,14 28,13");
        Bottles(4, "6,16 31,12 14,16 26,15 9,17");
        Add("Dust", 17, 9).When(null, () =>
        {
            Do("/cavedust");
            Vanish();
        }).IsNotSeen().GoesOn();
    }

    /// <summary>Back through the waterfall, into the pool beside it.</summary>
    private void Out(int x, int y)
    {
        // Go comes first, so that the water check is made where one arrives and not in the cave.
        Go(MapIds.SPRINGS, x, y, Down);
        Do("/checkwaterafterladder");
    }

    /// <summary>A ladder from a ledge down to where one swims.</summary>
    private void IntoTheWater(int x, int ledge, int water)
    {
        // For ledge 9 and water 12 this spot is at row 10 and the walk down is 12 - 9 = 3 tiles.
        // Each walk that starts with "ghost" ends with "solid", so nobody is left a ghost
        // afterwards.
        Spot(x, ledge + 1, () =>
        {
            Walk(PLAYER, $"ghost down*{water - ledge} solid");
            Do("/checkwaterafterladder");
            Sound("water_dive", 60);
        }).IsWalkedInto();
        // The way up is also three tiles, from row 11, but cut in two: one tile, then 12 - 9 - 1 =
        // 2. The check and the splash fall between them, as one leaves the water.
        Spot(x, water - 1, () =>
        {
            Walk(PLAYER, "ghost up solid");
            Do("/checkwaterafterladder");
            Sound("water_exit", 60);
            Walk(PLAYER, $"ghost up*{water - ledge - 1} solid");
        }).IsWalkedInto();
    }

    /// <summary>She shows the way, and how one takes it.</summary>
    private void TheLookout()
    {
        // She and both steps below hang on LookoutRan, so setting it ends the whole scene for
        // good. There is a step on each of the rows 7 and 8, so that either way past her starts
        // it.
        var lookout = Person(Cast.Thief, 10, 8, Left).Gone(LookoutRan);
        foreach (var y in (ReadOnlySpan<int>)[7, 8])
            Step(6, y, () =>
            {
                Speak(Cast.Thief, "Darkness for all! Ten coins an hour.\nNo wait for a bed, no questions about…",
                    "暗やみを、みんなに！ 一時間十コイン。\nすぐ入れて、余計なことは聞きませ……", Glad);
                Duvo("That's a nice cape. Is it a curtain?", "すてきなマントだね。……カーテン？", Doubtful);
                Speak(Cast.Thief, "Run!", "逃げろ！", Surprised);
                Wait(0.5);
                Speak(Cast.Thief, "Not you. Us.", "あんたじゃない。うちらだ。", Cross);
                // From x 10 she runs to 12, jumps over column 13 to 14, and runs on to 18. The
                // script goes on meanwhile: the waits put the jump's sound 0.7 seconds in.
                Send(lookout, "faster right*2 jump right*2 land right*4");
                Wait(0.7);
                Sound("jump", 60);
                Wait(1.3);
                // Set makes her vanish, so it waits until the two seconds of running are over.
                Set(LookoutRan);
                Aldric("She jumped. In a curtain.", "跳びました。カーテンのまま。", Surprised);
                Tutorial(Tutorials.Jump);
            }).Gone(LookoutRan);
    }

    private void TheLaundry()
    {
        Person(Cast.OtherThief, 5, 22, Right, () =>
        {
            Say("We steal them, we wash them, we iron them.\nWe're thieves, not animals.",
                "盗んで、洗って、アイロンまでかける。\n泥棒だけど、けだものじゃないの。");
            Say("Walk between the lines. Mind the wet ones.\nThey're all wet ones.", "あいだを通ってね。濡れてるのに気をつけて。\n全部濡れてるけど。");
        }).When(CURTAINS_ARE_BACK, () => Say("We do the washing for the Springs now.\nSame curtains. But they PAY.",
            "今は泉の洗濯を請け負ってるの。\n同じカーテン。なのに、お金がもらえる！"))
            .AfterEight(() => Say("I can't see what I'm ironing.\nIt's never been so smooth.",
                "何にアイロンをかけてるのか、見えないの。\nこんなにしわがないのは初めて。"));
        // These signs lie on things that Paint puts down: the washtub at 13,24, the soap at 7,23.4
        // and the crate at 10,26.4. Move the one and the other has to follow.
        Sign(13, 24, "Foam. A bubble sits down on your nose,\nand thinks better of it.", "あわ。鼻の頭にひとつとまって、\n思い直したように消えた。");
        Sign(7, 23, "Soap: \"Springs, Hobb's Best. Do not take away.\"", "せっけん。「泉・ホッブ特製。持ち出し禁止」");
        Sign(10, 26, "A crate of curtain rings.\nThey were going to be rich, one finger at a time.", "カーテンリングがひと箱。\n指輪のつもりで盗んだらしい。");
    }

    /// <summary>Two of them are only curtains.</summary>
    private void ThreeCurtains()
    {
        Hung(28, () =>
        {
            Say("Occupied!", "入ってます！");
            Duvo("Sorry.", "すみません。", Surprised);
        });
        // Only the middle curtain leads anywhere.
        Hung(30, () => Go(MapIds.HOARD, 14, 21, Up));
        Hung(32, () =>
        {
            Text("Behind the curtain hangs another curtain.\nBehind that one there's a wall, looking shy.",
                "カーテンの奥に、またカーテン。\nその奥は壁。恥ずかしそうだ。");
            Duvo("I'll leave you two alone.", "おじゃましました。");
        });
        Sign(31, 26, "SECRET HIDEOUT. Please wipe your feet.", "「秘密の隠れ家」足をふいてお入りください。");

        // All three curtains hang in row 21 and differ in what is behind them. The tearing sound
        // comes first, before any talk or change of place.
        void Hung(int x, Action behind) => Spot(x, 21, () =>
        {
            Sound("curtain torn open", 60);
            behind();
        }).Shows("flowered curtain").IsWalkedInto();
    }

    /// <summary>The waterfall has a second door, and behind it somebody who hoped that nobody knew.</summary>
    private void TheDayOff()
    {
        // This door opens on the east ledge, which touches neither the other ledges nor the shore.
        // That is why the person here has to send people round.
        Spot(28, 5, () => Out(37, 12)).IsWalkedInto();
        Person(Cast.OtherThief, 30, 7, Down, () =>
        {
            Say("I'm not here. It's my day off.\nI took it from somebody who wasn't using his.",
                "あたしはいないよ。休みの日なの。\n使ってない人のを、もらってきた。");
            // The hint is given in both versions of the talk, so it can still be had after the pip
            // is taken.
            TheOtherDoor();
            Say("Have a pip, and you never saw me.", "この種をあげる。だから、会わなかったことに。");
            Give(GOLDEN_PIP);
            // From here on the second talk answers, which gives nothing; so there is one pip only.
            Set(PipIsTaken);
        }).When(PipIsTaken, () =>
        {
            Say("You still haven't seen me.\nYou're very good at it.", "まだ会ってないよ。\nうまいもんだ。");
            TheOtherDoor();
        });

        void TheOtherDoor()
        {
            If(!CURTAINS_ARE_BACK, () => Say("The others? Out, and in again on the left of the fall.\nThere's no way across from up here.",
                "みんなの所？ 一度出て、滝の左側から入り直して。\nここからは渡れないよ。"));
            // One If inside the other means that both must hold: Pim is missed and the light is
            // not yet on. It doesn't depend on the curtains, so both hints can come in one talk.
            If(NightLight.PIM_IS_MISSED, () => If(!NightLight.LIGHT_IS_ON,
                () => Say("A little girl? Out, and in again on the left of the fall.\nThere's no way across from up here.",
                    "小さい女の子？ 一度出て、滝の左側から入り直して。\nここからは渡れないよ。")));
        }
    }
}
