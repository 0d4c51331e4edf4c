/*
 * Fills the map with what can be walked into, read or talked to. Play sets it all out, leaving the
 * pool folk to TheDiver and the road east to TheHerd, while Behind serves both steps under the
 * waterfall. Most people get a first conversation, with later ones chained on by switch, hour or
 * weather. Tiles named here have to agree with the props that Paint puts down, and the hours of
 * the exits with the people standing in their way.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Springs
{
    protected override void Play()
    {
        Exit(0, 23, 2, Left, MapIds.POST_ROAD, 25, 29);
        // Has to open at the hour when the end of the queue goes: those two stand on 26,1 and
        // 27,1, right in front of it.
        Exit(26, 0, 2, Up, MapIds.ARDEL, 30, 34, since: CLOCK >= 18);
        // Two tiles, 39,21 and 39,22, and each has a goat on it until the same hour.
        Exit(39, 21, 2, Right, MapIds.NORWICK, 1, 20, since: CLOCK >= 20);
        // Paint puts the bath house at 6,24 with its door four tiles along, hence 10.
        Door(10, 24, MapIds.DARK_ROOMS, 14, 15);
        Pillar(7, 4, 10);

        // The fall has two doors, and one of them is a secret. One comes out beside the ladder, or whoever still swims on would climb it.
        Step(35, 11, () => Behind(4, 7));
        // Both tiles lie under the cold fall, which Paint draws from x 34.8 to 37.1 and down to y
        // 12.6. Row 10 above them is blocked there, so a swimmer gets no further up than this.
        Step(36, 11, () => Behind(29, 6));

        Person(Cast.Hobb, 15, 22, Down, () =>
        {
            Hobb("No diving. All right, dive there.", "飛びこみ禁止。分かった、そこならいい。");
            Hobb("They took the curtains. All of them.\nNobody's slept. Mind the mayor, he bites.",
                "カーテンを盗られた。一枚残らずだ。\n誰も寝てない。町長に気をつけろ、かむぞ。", Cross);
            // The switch is tested here and once more below, and set only at the very end. So the
            // first talk has both extra exchanges, and later ones keep just the grumbling and the
            // directions.
            If(!HEARD_OF_THE_CURTAINS, () => Duvo("Who steals curtains?", "カーテンを盗むって、誰が？", Doubtful));
            Hobb("Somebody's selling the dark. It smells of my soap\nbehind the big fall, on the left. Up the steps, then east, then swim.",
                "暗やみを売ってるやつがいる。大滝の裏の左側から、\nうちのせっけんの匂いがするんだ。石段を上って東、あとは泳ぎな。");
            Hobb("It's the cold pool, so your feet will argue. Keep walking at it till they give in.",
                "冷たい池だから、足がいやがるぞ。\n観念するまで、水に向かって歩き続けな。");
            If(!HEARD_OF_THE_CURTAINS, () =>
            {
                Hobb("If it's a bed you want, ask my brother, inside.\nHe'll say there's no point.", "寝床なら、中の兄貴に聞きな。\n「むだだ」と言うだろうが。");
                Set(HEARD_OF_THE_CURTAINS);
            });
        }).When(CURTAINS_ARE_BACK, () =>
        {
            Hobb("Shh. That's the whole town, snoring.\nLovely, isn't it?", "しーっ。町じゅうのいびきだ。\nいい音だろう？", Glad);
            If(!BEDROOM_IS_DARK, () => Hobb("Keep the flowered one. Somebody at the Quarry\nneeds it more. Top of the Post Road.",
                "花柄のは持っていきな。石切り場に、\nもっと要る人がいる。街道の突きあたりだ。"));
        }).AfterEight(() => If(NightLight.LIGHT_IS_ON,
            () => Hobb("Night bathing! No diving. …All right, it's lovely. Dive.", "夜の湯だ！ 飛びこみ禁止。……いや、きれいだな。飛べ。", Glad),
            () => Hobb("My brother's in a state. Somebody's child is missing.\nGo in to him, would you?",
                "兄貴が大あわてだ。どこかの子がいないって。\n中で、話を聞いてやってくれないか。", Surprised)));

        TheDiver();

        Person(Cast.Mayor, 22, 21, Left, () =>
        {
            Speak(Cast.Mayor, "I haven't slept since Tuesday!\nIt's been Tuesday for a hundred years!",
                "火曜日から寝ておらん！\n火曜日がもう百年だぞ！", Cross);
            Speak(Cast.Mayor, "Grrr.", "がるる。", Cross);
        }).When(CURTAINS_ARE_BACK, () => Murmur(Cast.Mayor, "Zzz… motion carried…", "ぐう……賛成多数……")).Sleeps(Cast.Mayor);
        // The mayor's own tile and the switch that sends him to sleep: move him, and this has to
        // move too.
        Snores(22, 21, CURTAINS_ARE_BACK);

        Person(Cast.Of("Springs", 5), 16, 13, Up, "I came to get warm. I've been warm for nine years.\nI'd like to be a little less warm.",
            "温まりに来て、九年温まっています。\n少し、冷めたいです。")
            .AfterEight(() => Say("My ears are cool! Only the ears!\nIt's everything I hoped for.", "耳が涼しい！ 耳だけ！\n思っていたとおりの幸せです。"))
            .AfterTheRain(() => Say("A bath that comes to YOU. Whatever next?", "湯のほうから来てくれるとは。たいした時代です。"))
            .AtMidnight(() => Say("The bath that came to me has left. I wasn't done.", "来てくれた湯が、帰ってしまいました。まだ途中でしたのに。"));
        Person(Cast.Of("Springs", 6), 23, 13, Down, "That hat's for the steam.\nThis hat's for the other hat.",
            "この帽子は湯気よけ。\nこっちの帽子は、その帽子よけ。")
            .AfterEight(() => Say("I took them off, in case it was the hats. It wasn't.", "暗いのは帽子のせいかと、取ってみました。違いました。"))
            .AfterTheStars(() => Say("I took them off. There was all THAT above them.", "帽子を取ってみたんです。上に、あんなものがあったとは。"))
            .AfterTheRain(() => Say("I have put the hats back on. At last they have work.", "帽子をかぶり直しました。やっと、出番です。"))
            .AtMidnight(() => Say("Both hats are wet. This one is for while they dry.", "どちらの帽子も濡れました。これは、乾くまでの帽子です。"));
        Person(Cast.Of("Springs", 7), 33, 21, Left, "I floated here from the top terrace.\nI'm not sure that was allowed.",
            "いちばん上の段から流れてきました。\nいいのかどうか、知りませんが。")
            .AfterEight(() => Say("I'd float home, but I can't see which way is down.", "流れて帰りたいんですが、どっちが下か見えません。"));
        // x + 2 makes them two different villagers, 28 and 29.
        foreach (var x in (ReadOnlySpan<int>)[26, 27])
            Person(Cast.Villager(x + 2), x, 1, Down, "Castle Ardel? There's a queue.\nThis is the end of it.", "アーデル城？ 行列だよ。\nここが最後尾。")
                .Gone(CLOCK >= 18);
        TheHerd();

        // The signs and the barrel below only add words. What is seen there is put down by Paint
        // on the same tiles, such as the notice board at 17,26 and the cask at 14,22.
        Sign(17, 26, "BATHS. Warm, warmer, Hobb's opinion.\nNo running, no diving, no curtains.",
            "湯かげん：温かい、熱い、ホッブの小言。\n走らない、飛びこまない、カーテンない。");
        Sign(20, 21, "Up: steam. Down: towels.", "上：湯気。下：タオル。");
        Sign(25, 2, "North: Castle Ardel, or what is left in stock.", "北：アーデル城。在庫かぎり。");
        Sign(3, 22, "West: Post Road.", "西：街道。");
        Node(4, "3,14 37,24 16,26");
        // Two lie in the upper cold pool and two in the lower. Jory says that four are here, and
        // the quest needs twelve in all, so dropping a spot would leave it short.
        Bottles(0, "25,26 28,26 34,13 37,13");
        Cache(14, 22, Own(0), POSTCARD,
            () => Text("A barrel of lost soap. And one postcard,\nvery clean.", "忘れ物のせっけんの樽。\n絵はがきが一枚、すっかりきれいになって。"),
            () => Text("A barrel of lost soap.", "忘れ物のせっけんの樽。"));
    }

    /// <summary>It shuts the road to Norwick until eight.</summary>
    private void TheHerd()
    {
        // One condition for the speaker and the goats, so that they clear the road together. It
        // must equal the hour of the Norwick exit in Play: any later, and goats would stand in an
        // open exit.
        var hasCrossed = CLOCK >= 20;
        Person(Cast.Villager(24), 36, 21, Right, "The herd is crossing. It began on Tuesday.\nCome back at eight.", "家畜の群れが横断中。火曜日から始まってね。\n八時にまたおいで。")
            .Gone(hasCrossed);
        foreach (var (x, y) in new[] { (38, 20), (39, 21), (39, 22), (37, 23), (38, 24) })
            Person(Cast.Creature("Mountain Goat"), x, y, Left, "Meh.", "メエ。").Gone(hasCrossed);
    }

    private void Behind(int x, int y)
    {
        Go(MapIds.WATER_CAVES, x, y, Down);
        // Comes after the move, so that it applies to the tile in the caves and not to the pool
        // just left.
        Do("/checkwaterafterladder");
    }
}
