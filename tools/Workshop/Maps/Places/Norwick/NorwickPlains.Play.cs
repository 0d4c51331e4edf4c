/*
 * Fills the plain with everything that can be met or read on it. Play runs through exits, foes,
 * chests, gathering nodes and signs, and hands over to TheFirstStars for the cutscene at the foot
 * of the steps and to Villagers for the people. The calls only set things out; the lambdas passed
 * to them hold what happens when the player comes along. What people say hangs on story switches:
 * BAG_IS_GONE, which the cutscene sets, BAG_IS_BACK and HEARD_OF_TOVA. Tile positions repeat those
 * used when the landscape is painted, so a thing and its words have to be moved together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class NorwickPlains
{
    private const int CHANDLER = 8, RED_SEAL = 1260, SEA_SALT = 17, LILY_FIBRE = 19;

    /// <summary>
    /// The chests and the cache in Play take numbers 1 to 3 and this takes 4, so give a new switch
    /// a number of its own. The harbourmaster sets it once he has finished speaking, and the
    /// Beckons call on his tile reads it.
    /// </summary>
    public static readonly Switch HEARD_OF_TOVA = OfMap(MapIds.NORWICK, 4);

    protected override void Play()
    {
        // The map is 52 tiles by 34, so column 51 and row 33 are the last ones. The tracks painted
        // on the ground run out past the edge at these four places.
        Exit(0, 20, 2, Left, MapIds.SPRINGS, 38, 21);
        Exit(25, 0, 2, Up, MapIds.CADMIA_HOLLOW, 14, 24);
        Exit(26, 33, 2, Down, MapIds.NIRO_THICKET, 14, 1);
        Exit(51, 18, 2, Right, MapIds.DRY_SHIP, 1, 20);
        Pillar(9, 7, 8);
        // Lays the tripwire only. The scene itself waits until the player steps on it.
        TheFirstStars();
        Villagers();

        Foes(TroopIds.PLAINS_WOLVES, "25,20 47,20");
        Foes(TroopIds.PLAINS_SKUNK, "30,26 41,27");
        Foe(TroopIds.PLAINS_LILY, 24, 11);
        Foe(TroopIds.PLAINS_MAGPIE, 25, 5);
        Chest(48, 30, Own(1), RED_SEAL);
        Chest(2, 29, Own(2), DAY_STAMP);
        Node(SEA_SALT, "38,29 42,31 48,26 40,26");
        Node(LILY_FIBRE, "6,11 21,31");
        // Stands on the tile of the painted sign at 3,19. Once the bag is back the second text
        // takes over, pointing past Springs to the road north.
        Sign(3, 19, "West: Springs. There's water there.\nPlease say hello from us.", "西：泉。あそこには水があります。\nどうぞよろしくお伝えください。")
            .When(BAG_IS_BACK, () => Text("West: Springs, Ambren, the Orchards.\nFor Pelluna, north from there. Keep going.",
                "西：泉、アンブレン、果樹園。\nペルーナは、そこから北へ。ひたすら北へ。"));
        Sign(27, 4, "North: Cadmia Hollow. Do not read the wasps.", "北：カドミアのくぼ地。ハチを読まないこと。");
        Sign(29, 30, "South: Niro Thicket. Last water for a hundred years.", "南：ニロの茂み。この先百年、水なし。");
        Sign(48, 17, "East: the Dry Ship. Departure: with the tide.\nTide: Wednesday.", "東：陸の船。出航：満潮とともに。\n満潮：水曜日。");
        // The notice board is put at 11,17 and can be read from column 11 or 12, so both get the
        // same text.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Sign(x, 17, "TIDES. Low: Tuesday.\nBEWARE OF PIRATES. They are very tidy.", "潮見表。干潮：火曜日。\n海賊に注意。たいへんきちょうめんです。");
        Sign(13, 14, "A note on the door: \"Please wipe your feet.\nThe lamp has been wiped.\"", "戸に貼り紙。「足をふいてください。\n明かりは、ふいてあります」");
        Sign(20, 11, "A knock comes back: \"If you put your ear to the door\nyou can hear the sea. That's me. I do it on Tuesdays.\"",
            "中から声がする。「戸に耳を当てると、海の音がするよ。\n私がやってるんだ。火曜日だけね」");
        Sign(31, 10, "\"Gone fishing.\" The note is a hundred years old.\nSomebody inside turns a page.", "「漁に出ています」百年前の貼り紙だ。\n中で、誰かが本をめくった。");
        // This house starts at column 35 with its door at 2.5, which makes 37.5, the seam between
        // two tiles. Both tiles therefore answer. Its neighbours have doors at 2, so one tile does
        // for each: 29 + 2 = 31 and 42 + 2 = 44.
        foreach (var x in (ReadOnlySpan<int>)[37, 38])
            Sign(x, 10, "A doormat: \"Please wring your feet.\"", "玄関マット。「足をよく絞ってください」");
        Sign(44, 10, "Marks on the legs show how high the water came,\nand how tall the children are. The children are winning.",
            "家の脚に、昔の水位と、子どもの背丈の印。\n子どものほうが優勢だ。");
        Sign(32, 24, "A whale. It said that it would wait here.", "クジラ。ここで待つ、と言ったそうだ。");
        Sign(16, 31, "Ribs of a great ship. Beans do well on her.", "大きな船のあばら骨。豆がよく育つ。");
        Sign(45, 28, "Hens. The captain is the brown one.", "メンドリ。船長は、茶色いの。");
        // The first text goes with finding the postcard, and the second is for looking again
        // afterwards. Own(3) remembers which of them is due.
        Cache(20, 17, Own(3), POSTCARD,
            () => Text("An anchor as tall as a house, still holding.\nA postcard is stuck behind it, facing the sea.",
                "家ほどもあるいかりが、まだ何かをつないでいる。\nうしろに絵はがき。海のほうを向いて。"),
            () => Text("It's still holding. Nobody knows what.", "まだつなぎとめている。何をかは、誰も知らない。"));
    }

    private void Villagers()
    {
        // He gives the hint about Tova only until the bag is gone. After that the switch can no
        // longer be set here, and he talks about the tide instead.
        Person(Cast.Villager(1), 13, 19, Down, () =>
        {
            Say("Harbourmaster. \"Table of Six\"? Ask old Tova, on the ship. She has eaten everywhere.", "港長だ。「六人の食卓」？\n船のトーヴァばあさんに聞け。どこの店でも食べてる。");
            Say("Down the steps and follow the buoys. Don't fall asleep on the way.", "階段を下りて、ブイをたどる。途中で寝るんじゃないぞ。");
            Set(HEARD_OF_TOVA);
        }).When(BAG_IS_GONE, () => Say("High tide is on Wednesday. I've written it in chalk, to be safe.", "満潮は水曜日だ。念のため、チョークで書いてある。"))
            .AfterTheRain(() => Say("High tide! An inch! I chalked it up, and it washed off.", "満潮だ！ 一センチ！ チョークで書いたら、流れていった。"));
        // Shares the harbourmaster's tile, 13,19, so it must move when he does. It belongs to
        // chapter 4, is tied to the switch his talk sets, and goes for good with the bag.
        Beckons(13, 19, CHAPTER.Is(4), HEARD_OF_TOVA).Gone(BAG_IS_GONE);
        Person(Cast.Villager(19), 6, 18, Down, () =>
        {
            Say("Nets! Hooks! Boots for standing in the sea! Hardly worn. Not worn. Please buy one.", "網！ 釣り針！ 海に入る長靴！ ほぼ未使用。未使用。ひとつ買ってください。");
            Trade(CHANDLER);
        }).AfterTheRain(() =>
        {
            // This talk replaces the first one whole, so it has to open the shop again itself.
            // Without the second Trade he would stop selling after the rain.
            Say("Boots for standing in the sea! There's a SEA! …There's some sea. Please buy one.", "海に入る長靴！ 海ですよ、海！ ……少しは、あります。ひとつ買ってください。");
            Trade(CHANDLER);
        }).Called("Chandler");
        Person(Cast.Villager(7), 39, 22, Down, "Shh. They're biting. It's the grass. But it bites.", "しーっ。かかってるんだ。……草だけどね。かみつくんだよ。")
            .AfterTheRain(() => Say("They've stopped biting. They're drinking.", "食いが止まった。今は、飲んでるんだ。"));
        Person(Cast.Villager(16), 43, 12, Down, "Our houses stand on legs because of the tide. The legs are bored.", "家に脚があるのは、潮のため。脚は、退屈してるわ。")
            .AfterTheRain(() => Say("The legs are wet. They're beside themselves.", "脚が濡れたの。もう、大はしゃぎよ。"));
        // The midnight line has the stars back and washed, which makes sense only as a sequel to
        // the rain line. Change the three together, and those of the neighbour at 39,16 with them.
        Person(Cast.Villager(11), 38, 15, Up, "I've counted the stars. Nine! No, ten! …They're doing it on purpose.", "星を数えたよ。九つ！ いや、十！ ……わざとやってるな。")
            .AfterTheRain(() => Say("I was up to ten stars, and somebody put them away wet.", "十まで数えたのに、誰かが片づけちゃった。濡れたまんま。"))
            .AtMidnight(() => Say("They're back! They've been WASHED! …One.", "戻ってきた！ 洗ってある！ ……ひとーつ。"));
        Person(Cast.Villager(30), 39, 16, Up, "My neck hurts. It's worth it.", "首が痛い。でも、その価値はある。")
            .AfterTheRain(() => Say("My neck still hurts. Now it goes in at the collar.", "首は、まだ痛い。今度は、えりから入ってくるの。"))
            .AtMidnight(() => Say("It's stopped. My neck is back to only hurting.", "やんだわ。首は、痛いだけに戻った。"));
        Person(Cast.Villager(21), 11, 15, Right, "I've polished that lamp for forty years. Tonight I found out what it's for.",
            "あの灯台を、四十年磨いてきたの。今夜やっと、何に使うのか分かったわ。");
    }
}
