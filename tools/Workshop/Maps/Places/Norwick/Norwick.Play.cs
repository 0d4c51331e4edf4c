/*
 * Scripts five maps that hand the story to one another through shared switches. On the plains the
 * star scene sets BAG_IS_GONE and drops the party in the brig of map 104. There the chest among
 * the loot gives the gear back and sets TOVA_HAS_SPOKEN, which readies the captain on map 103 for
 * a fight. After him BAG_IS_BACK goes on, and that opens the envelope scene in the thicket; the
 * beekeeper's quest stands apart. Play() sets out a map's events, and in a chain of When calls a
 * later state whose condition holds replaces the earlier ones.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class NorwickPlains
{
    protected override void Play()
    {
        // The last three numbers are the target map and tile. Map 102 is entered at 14,24, one row
        // short of the steps on row 25 that lead back, so nobody is returned on arrival; 103 and
        // 105 keep the same distance from their edge exits.
        Exit(0, 20, 2, Left, 22, 38, 21);
        Exit(25, 0, 2, Up, 102, 14, 24);
        Exit(26, 33, 2, Down, 105, 14, 1);
        Exit(51, 18, 2, Right, 103, 1, 16);
        Pillar(9, 7, 8);
        TheFirstStars();
        Villagers();

        // The last number, not the creature's name, picks the fight: a lily brings 2011 here, but
        // 2050 or 2052 in the thicket.
        Foe(Cast.Creature("Plains Wolf"), 18, 25, 2012);
        Foe(Cast.Creature("Niro Skunk"), 33, 27, 2010);
        Foe(Cast.Creature("Spitting Lily"), 6, 24, 2011);
        Foe(Cast.Creature("Plains Wolf"), 46, 21, 2012);
        Foe(Cast.Creature("Button Magpie"), 20, 13, 2013);
        Chest(50, 32, Own(1), 1176);
        Chest(2, 30, Own(2), 1212, 2);
        Node(17, "38,29 47,28 7,28");
        Node(19, "13,11 36,18 22,31");
        Sign(4, 18, "West: Springs. There's water there.\nPlease say hello from us.", "西：泉。あそこには水があります。\nどうぞよろしくお伝えください。");
        Sign(27, 6, "North: Cadmia Hollow. Do not read the wasps.", "北：カドミアのくぼ地。ハチを読まないこと。");
        Sign(30, 28, "South: Niro Thicket. Last water for a hundred years.", "南：ニロの茂み。この先百年、水なし。");
        Sign(46, 17, "East: the Dry Ship. Departure: with the tide.\nTide: Wednesday.", "東：乾いた船。出航：満潮とともに。\n満潮：水曜日。");
        // The anchor's text comes at every visit, the postcard only while Own(3) is off. Set
        // stands inside the same If as Give, so a second visit ends after the first text.
        Spot(17, 15, () =>
        {
            Text("An anchor as tall as a house. It's still holding.\nNobody knows what.", "家ほどもあるいかり。まだ何かを繋ぎとめている。\n何をかは、誰も知らない。");
            If(!Own(3), () =>
            {
                Text("A postcard is stuck behind it, facing the sea.", "うしろに絵はがきが。海のほうを向いて。");
                Give(POSTCARD);
                Set(Own(3));
            });
        });
        Sign(13, 27, "Ribs of a great ship. Beans do well on her.", "大きな船のあばら骨。豆がよく育つ。");
        Sign(45, 26, "Hens. The captain is the brown one.", "メンドリ。船長は、茶色いの。");
    }

    /// <summary>Nobody has ever seen one, and so nobody looks where the bags are.</summary>
    private void TheFirstStars()
    {
        // Six steps stand on column 22, rows 15 to 20, right across the road, so that nobody
        // following it slips by. Whichever is touched plays the whole scene and sets BAG_IS_GONE;
        // from then on all six fall to the state with Trigger.None and let people pass.
        foreach (var y in (ReadOnlySpan<int>)[15, 16, 17, 18, 19, 20])
            Step(22, y, () =>
            {
                FadeMusic(1);
                Wait(1);
                Duvo("There's a hole in the sky.", "空に、穴があいてる。", Surprised);
                Wait(0.8);
                Duvo("There's another.", "もう一つ。", Surprised);
                Mira("Stars. I had them at sixty per cent.", "星だ。確率は六十パーセントと見ていた。", Surprised);
                Wait(0.6);
                Aldric("Who is on duty up there?", "あちらは、どなたが当番なのでしょう。", Surprised);
                // Corin may not be in the party, so his line hangs on a check; the others speak
                // without one.
                If(Condition.IsWithUs(Hero.CORIN), () => Corin("My grandmother sang about them.\nI thought that she made them up.", "祖母がよく歌ってたよ。\n作り話だと思ってた。", Smiling));
                Text("They sit down in the grass, to see better.\nThen they lie down, to see better.", "もっとよく見ようと、草に座った。\nもっとよく見ようと、寝ころんだ。");
                // No Light() follows in this scene. The screen stays dark through Go, and the
                // Opening on map 104 begins by lighting it.
                Dark();
                Wait(1.5);
                Sound("snore", 60);
                Wait(1.5);
                Text("\"That one's got a gate. Bring the gate.\"\n\"Captain says LABEL it first.\"", "「あいつ、門を持ってるぞ。門も運べ」\n「船長が、先に札をつけろってさ」");
                Set(BAG_IS_GONE);
                // This and the next command are undone by the chest in BelowDecks, with restore
                // and enable. A change to what is taken here needs its match there.
                Do("/inventory remove");
                Do("/map disable");
                // Tile 4,15 lies behind the bars of the brig, beside the straw bed.
                Go(104, 4, 15, Up);
            }).When(BAG_IS_GONE).Starts(Trigger.None, EventLayer.BelowCharacters);
    }

    private void Villagers()
    {
        // No switch is read for the villagers, so their lines stay the same before and after the
        // bag is stolen. This one is the trader, and the trade opens after the greeting.
        Person(Cast.Villager(19), 32, 12, Down, () =>
        {
            Text("Nets! Hooks! Boots for standing in the sea!\nHardly worn. Not worn. Please buy one.", "網！ 釣り針！ 海に入る長靴！\nほぼ未使用。未使用。ひとつ買ってください。");
            Trade(8);
        });
        Person(Cast.Villager(7), 35, 30, Down, () => Text("Shh. They're biting.\nIt's the grass. But it bites.", "しーっ。かかってるんだ。\n……草だけどね。かみつくんだよ。"));
        Person(Cast.Villager(16), 37, 13, Left, () => Text("Our houses stand on legs because of the tide.\nThe legs are bored.", "家に脚があるのは、潮のため。\n脚は、退屈してるわ。"));
        Person(Cast.Villager(11), 33, 16, Up, () => Text("I've counted the stars. Nine! No, ten!\n…They're doing it on purpose.", "星を数えたよ。九つ！ いや、十！\n……わざとやってるな。"));
        Person(Cast.Villager(30), 35, 15, Up, () => Text("My neck hurts. It's worth it.", "首が痛い。でも、その価値はある。"));
        Person(Cast.Villager(2), 15, 17, Right, () => Text("Harbourmaster. High tide is on Wednesday.\nI've written it in chalk, to be safe.", "港長だ。満潮は水曜日。\n念のため、チョークで書いてある。"));
        Person(Cast.Villager(25), 43, 13, Down, () => Text("They used to tell the time by the water.\nNow we tell it by the captain. He's always late.", "昔は潮で時間がわかったの。いまは船長でわかる。\nいつでも、遅れてるから。"));
    }
}

internal sealed partial class CadmiaHollow
{
    /// <summary>
    /// WASPS serves the nests as well as the wasp at 17,18, but only the nests' script adds to
    /// Count. FIVE is both the count asked for and the number of combs taken.
    /// </summary>
    private const int COMB = 1113, SCROLL = 1193, WASPS = 261, FIVE = 5;

    /// <summary>
    /// Two switches give the quest three stages: both off before the promise, IsLooking alone while
    /// combs are gathered, both on once the letter is read. IsLooking isn't turned off at the end,
    /// so a state for HasRead has to come after it in a chain.
    /// </summary>
    private static Switch IsLooking => Story.Quest(17, 0);
    private static Switch HasRead => Story.Quest(17, 4);

    protected override void Play()
    {
        // Four steps lead out, but the plains have two tiles to receive them, so x + 11 is clamped
        // to 25 and 26: 13 gives 24 and becomes 25, 14 gives 25, 15 gives 26, and 16 gives 27 and
        // becomes 26. Row 1 there is just below the exit that leads here.
        foreach (var x in (ReadOnlySpan<int>)[13, 14, 15, 16])
            Step(x, 25, () => Go(101, Math.Clamp(x + 11, 25, 26), 1, Down));
        TheBeekeeper();
        // Each spot lies two tiles right of a paper nest in Paint, as 10,13 does for the nest at
        // 8,13; move them in pairs. A nest only reads aloud at first, fights while IsLooking is
        // on, and goes back to reading after HasRead.
        foreach (var (x, y) in new[] { (10, 13), (20, 12), (14, 9), (22, 19), (7, 18) })
            Spot(x, y, Reads).When(IsLooking, () =>
            {
                Text("You knock. The nest hums, and then it comes out,\nreading aloud.", "ノックする。巣がうなり、\n音読しながら出てきた。");
                Fight(WASPS);
                // Running away earns nothing. The flag is put out at once, for if it stayed on,
                // the next win could be taken for an escape.
                If(ESCAPED, () => Set(ESCAPED, on: false), () =>
                {
                    // No nest is marked as done, so one may be knocked at again and Count may pass
                    // five; hence the beekeeper tests with >= and not for exactly five.
                    Add(Count, 1);
                    Text("They sleep on the doorstep. One comb has come loose.\n\"My dear, I meant…\"", "玄関先で眠っている。巣板が一枚はがれた。\n「いとしい人、私は本当に……」");
                });
            }).When(HasRead, Reads);
        Foe(Cast.Creature("Cadmia Wasp"), 17, 18, WASPS);
        Chest(22, 16, Own(1), 1178);
        Sign(11, 20, "His letterbox. It's empty. It was always for going out.", "彼の郵便受け。空だ。\n出すほう専用だったらしい。");
        Sign(12, 21, "Bees. They don't read. They're good for him.", "ミツバチ。字は読まない。\n彼には、それがいい。");
        Sign(18, 20, "Two cups. One has never been used.", "カップが二つ。一つは、未使用。");
    }

    /// <summary>
    /// Shared by the first and the last state of a nest, so a new wording here shows both before
    /// and after the quest.
    /// </summary>
    private void Reads() =>
        Text("A nest as big as a barn. On the wall, in small writing:\n\"…and your ears, especially the left one…\"", "納屋ほどもある巣。壁に、小さな字で。\n「……きみの耳、とりわけ左のほう……」");

    private void TheBeekeeper() => Person(Cast.Anselm, 16, 21, Left, () =>
    {
        // Until Count reaches five he tells this at each talk, and asks his question only while
        // IsLooking is off. A refusal sets nothing, so he'll ask again next time.
        Anselm("Mind the wasps. They sting with words.\nMy words.", "ハチに気をつけて。言葉で刺すんだ。\n……私の言葉でね。");
        Anselm("I wrote to her for forty years. I never posted one.\nThe wasps liked the paper.", "彼女に四十年、手紙を書いた。一通も出さなかった。\nハチが、紙を気に入ってしまってね。");
        If(!IsLooking, () => Ask(Cast.Anselm, "I'd like five back. Only to see\nwhether they were any good.", "五枚だけ、取り戻したい。\nうまく書けていたか、見たくて。",
            ("I'll bring them.", "持ってきます。", () =>
            {
                Set(IsLooking);
                Quest(17);
            }),
            ("I'm allergic.", "アレルギーなんです。", () => Anselm("To wasps? To love letters?\n…Yes. Me, too.", "ハチに？ それとも恋文に？\n……そうか。私もだ。"))));
    }).When(Count >= FIVE, () =>
    {
        // Nothing here lowers Count, so this state's condition still holds after the letter is
        // read. HasRead, set below and tested last in the chain, is what keeps him from taking
        // five more combs.
        Take(COMB, FIVE);
        Anselm("\"My dear. I meant to say…\" …\"I meant every word.\"", "「いとしい人。言いたかったのは……」\n……「どの言葉も、本気だった」", Surprised);
        Wait(1);
        Anselm("That's not bad. That's not bad at all.", "悪くない。……うん、悪くないぞ。", Glad);
        Duvo("Where does she live?", "その人、どこに住んでるんですか？");
        Anselm("Next door. She's been bringing me tea for years.\nThat's her cup.", "隣だ。もう何年も、お茶を運んでくれている。\nそのカップが、彼女のだよ。");
        Duvo("…Anselm. Sign here. I'm delivering this one.", "……アンセルムさん。ここにサインを。\nこの一通、わたしが届けます。", Determined);
        Text("I meant every word.", "「どの言葉も、本気だった」");
        Give(SCROLL);
        Set(HasRead);
        QuestDone(17);
    }).When(HasRead, () => Anselm("She laughed at the part about the ears.\nShe's coming for tea. She's bringing the OTHER cup.", "耳のくだりで笑ってくれたよ。今日もお茶に来る。\n「もう一つのカップ」を持ってね。", Glad));
}

internal sealed partial class DryShip
{
    private const int CAPTAIN = 605;

    protected override void Play()
    {
        Exit(0, 16, 2, Left, 101, 50, 18);
        // BAG_IS_GONE stays on when the bag comes back, so the two switches are on together only
        // once the captain's affair is over.
        foreach (var x in (ReadOnlySpan<int>)[18, 19])
            Door(x, 15, 104, 20, 8, Down).When(BAG_IS_GONE & BAG_IS_BACK);
        TheCaptain();
        Person(Cast.Pirate, 7, 18, Right, () => Text("We've been about to sail since my grandfather.\nHe was seasick once. We have a picture.", "じいさんの代から、出航するところだ。\n一度だけ船酔いしてな。絵が残ってる。"));
        Person(Cast.OtherPirate, 13, 18, Down, () => Text("Eight knots! I tied them myself.", "八ノット！ ……結び目の数だ。\n自分で結んだ。"));
        Person(Cast.CabinBoy, 26, 18, Left, () => Text("I'm the lookout. I look out.\nThere's a cow.", "見張りだよ。見張ってるの。\n……牛がいる。"));
        Chest(30, 12, Own(1), 1180);
        Sign(3, 18, "The \"Any Minute Now\". All aboard\nwho are going aboard.", "「いますぐ号」。ご乗船の方は、\nご乗船ください。");
        Sign(3, 14, "An anchor. Labelled: \"Anchor. Ours.\"", "いかり。札つき。「いかり。おれたちの」");
        Sign(8, 19, "Ship's stew. Labelled: \"Hot.\"\nSomebody added: \"ow\".", "船のシチュー。札：「熱い」。\n書き足し：「あちっ」");
        Sign(29, 16, "The washing. It's the only thing here that sails.", "洗濯物。ここで唯一、風をはらんで進むもの。");
    }

    /// <summary>A man without a sea needs an excuse.</summary>
    private void TheCaptain()
    {
        // He stands at 18,17, one tile below the place where the ladder from map 104 lets the
        // party out facing down, so they come up right in front of him.
        var captain = Person(Cast.Brand, 18, 17, Down, () =>
        {
            Brand("We sail with the tide. Any minute now.\nMind the gangplank, it's grass.", "満潮とともに出航だ。いますぐにもな。\n渡り板に気をつけろ、草だ。");
        });
        // TOVA_HAS_SPOKEN stays on after the fight. The BAG_IS_BACK state must therefore stay
        // behind this one in the chain, or he'd quarrel for ever.
        captain.When(TOVA_HAS_SPOKEN, () =>
        {
            Brand("You! You're in the brig!\nI labelled you!", "おまえら！ 牢にいるはずだ！\n札もつけたぞ！", Surprised);
            Duvo("The post bag, please.", "郵便かばん、返してください。", Determined);
            Brand("A pirate takes things! If I don't take things,\nI'm a man in a hat, in a field!", "海賊は、奪うものだ！ 奪わなければ、おれは、\n原っぱで帽子をかぶった、ただの男だ！", Cross);
            Corin("It's a very good hat.", "帽子は、すごくいいよ。", Smiling);
            Brand("…Thank you. ALL HANDS!", "……ありがとう。総員、配置につけ！", Cross);
            // The texts after the fight belong to the same script, and GrannyAndTheLetter closes
            // it. Until that has set BAG_IS_BACK, talking to him starts the quarrel afresh.
            BossFight(CAPTAIN);
            Text("The captain sleeps. So does the rum.\nSomebody very small comes down the gangplank.", "船長は眠った。ラム酒も眠った。\nとても小さな誰かが、渡り板を降りてくる。");
            GrannyAndTheLetter();
        }).When(BAG_IS_BACK, () => Brand("Gran says there may be rain one day.\nThen it might fill up. Then we'll SEE who's in a field.", "ばあちゃんが、いつか雨が降るってよ。\nそしたら水が溜まる。見てろよ、原っぱめ。", Glad));
    }

    private void GrannyAndTheLetter()
    {
        // This scene has no trigger of its own: it runs as the tail of the captain's script, after
        // the fight.
        Tova("Give the girl her bag, Brand.\nYou were such a nice boy with a boat.", "この子にかばんをお返し、ブランド。\n小舟のころは、いい子だったのにねえ。");
        Brand("Yes, Gran.", "はい、ばあちゃん。");
        Tova("What's that one? With the sun on it?", "それは何だい。お日さまの描いてあるの。", Surprised);
        Duvo("Number seven. \"To the Weather.\" In crayon.", "七通目です。「お天気さま」。クレヨンで。");
        Wait(1.2);
        Tova("I was seven. I gave it to the postman myself.\nI thought that the Weather didn't like me.", "七つのときに、郵便屋さんに手渡したんだよ。\nお天気に、嫌われたんだと思ってた。", Surprised);
        Duvo("It's only late. It's still on its way.", "遅れてるだけです。まだ、配達の途中です。", Sad);
        Tova("Then I can wait. I've had practice.", "なら、待てるさ。慣れてるからね。", Glad);
        Wait(0.8);
        Text("Duvo counts the letters. There's one left at the bottom,\nwith an address that she hasn't read yet.", "デューヴォは手紙を数えた。底に一通、\nまだ宛名を見ていないものがある。");
        Text("\"Nash. Kitchen door. Velharth.\"", "「ナッシュ　台所の戸　ヴェルハース」");
        Wait(1.5);
        Aldric("Is something the matter?", "どうかなさいましたか。");
        Duvo("No. Just an address.", "ううん。ただの、宛名。", EyesShut);
        // The ship's doors, the captain's last state and the thicket's path wait for this switch.
        // Step 3 of quest 7 follows step 1, done on waking in the brig, and step 2, done at the
        // chest.
        Set(BAG_IS_BACK);
        QuestDone(7, 3);
        OpenChapter(5);
    }
}

internal sealed partial class BelowDecks
{
    /// <summary>
    /// Numbers 0 to 3 are all taken on this map: the gear, the waking scene, the chest at 9,17 and
    /// the strongbox. A new find needs a number of its own.
    /// </summary>
    private Switch GearIsBack => Own(0);

    protected override void Play()
    {
        // The ladder is drawn at 20,7, and this is the tile above it. It leads to 18,16 on the
        // ship, just below the doors on row 15.
        Spot(20, 6, () => Go(103, 18, 16, Down)).IsWalkedInto();
        Opening(Own(1), () =>
        {
            // Has to come before the talk, because the star scene sent the party here with the
            // screen dark.
            Light();
            Wait(0.8);
            Duvo("No bag. No bow. No boots.", "かばんがない。弓もない。靴もない。", Surprised);
            Aldric("They have taken the gate. It was locked.\nWith me in front of it.", "門を盗られました。鍵はかかっていました。\n私が、その前で寝ていて。", Sad);
            Mira("We've been labelled. I'm \"Hat, with woman\".", "札がついている。私は「帽子（女つき）」だ。", Cross);
            Text("Behind the straw, the boards are loose.\nKnee-high.", "わらのうしろの板が、ゆるんでいる。\n高さは、ひざまで。");
            QuestDone(7, 1);
        });
        TheWayOut();
        TheLoot();
        Sign(6, 16, "The brig. Labelled: \"Brig. Full.\"", "船の牢。札：「牢。満室」");
        Chest(9, 17, Own(2), 1283);
        Sign(22, 10, "A cannon. It's full of daffodils.\nLabelled: \"Don't. They're from Gran.\"", "大砲。水仙がいけてある。\n札：「触るな。ばあちゃんのだ」");
        Sign(27, 14, "Loot, by colour. He gets that from her.", "戦利品。色別。几帳面なのは、ばあちゃん譲り。");
    }

    /// <summary>The crew has slept for the first time in its life. It would be a pity to wake them.</summary>
    private void TheWayOut()
    {
        // Standing, the party only reads about the hole. With CRAWLING on, walking into it leads
        // to 3,10: the same map, but past the brig's upper wall, in the room where the crew
        // sleeps.
        Spot(6, 13, () => Text("The boards are loose. Whoever made that hole\nwas knee-high, and in a hurry.", "板がゆるんでいる。穴をあけた誰かは、\n小柄で、急いでいた。")).When(CRAWLING, () => Go(104, 3, 10, Up)).IsWalkedInto();
        // Column 5 is watched on all six rows of the crew's room, 5 to 10. Column 11 is watched on
        // rows 6, 7, 9 and 10, while Paint puts a crate on row 5 and a lantern on row 8. Between
        // the hole and the passage on the right both columns have to be crossed, on one's knees.
        // Once TOVA_HAS_SPOKEN is on, the boards are quiet.
        foreach (var (x, y) in new[] { (5, 5), (5, 6), (5, 7), (5, 8), (5, 9), (5, 10), (11, 6), (11, 7), (11, 9), (11, 10) })
            Step(x, y, () => If(!CRAWLING, () =>
                {
                    Sound("squeak");
                    Text("\"Wha… Prisoner! Standing UP!\"", "「んあ？ ……捕虜だ！ しかも、立ってる！」");
                    // Being caught costs nothing but the way: no switch changes, and the party is
                    // back at 4,15, where it first woke. Unlike the star scene, this one has to
                    // call Light() itself after Go.
                    Dark();
                    Wait(0.6);
                    Go(104, 4, 15, Up);
                    Light();
                })).When(TOVA_HAS_SPOKEN).Starts(Trigger.None, EventLayer.BelowCharacters);
        Person(Cast.Pirate, 4, 7, Down, () => Text("Zzz… land ho… zzz…", "ぐう……陸だぞー……ぐう……")).Sits();
        Person(Cast.OtherPirate, 10, 7, Down, () => Text("Zzz… he labelled my sock… zzz…", "ぐう……おれの靴下にまで札を……ぐう……")).Sits();
        Person(Cast.CabinBoy, 8, 10, Down, () => Text("Zzz… cow… zzz…", "ぐう……牛……ぐう……"));
    }

    private void TheLoot()
    {
        // Her words set nothing. In spite of its name, TOVA_HAS_SPOKEN goes on at the chest below,
        // so a player who opens that without talking to her gets on just as well.
        Person(Cast.Tova, 27, 16, Left, () =>
        {
            Tova("You'll be the post. You walk like post.\nEven on your knees.", "あんた、郵便屋だね。歩き方でわかる。\n四つんばいでもね。");
            Tova("Your things are in the chest marked \"Theirs\".\nHe was brought up properly.", "荷物は「あいつらの」って札の箱の中。\nしつけは、ちゃんとしたんだよ。");
            Tova("I'm a hundred and seven. I'd like a word\nwith my grandson.", "あたしは百七歳。ひとつ、孫に\n言って聞かせたいことがあってね。", Cross);
        });
        Prop("chest", 17, 15, () =>
        {
            Sound("chest");
            Text("\"Theirs.\" Folded, and darned.\nThe gate has been dusted.", "「あいつらの」たたんで、繕ってある。\n門のほこりまで払ってある。");
            // Gives back what the star scene took with remove and disable.
            Do("/inventory restore");
            Do("/map enable");
            Aldric("Hello.", "お久しぶりです。", Smiling);
            // GearIsBack turns this chest into the open one, which has no script, so the gear is
            // restored once. TOVA_HAS_SPOKEN quiets the boards among the sleepers and readies the
            // captain for his fight.
            Set(GearIsBack);
            Set(TOVA_HAS_SPOKEN);
            QuestDone(7, 2);
        }).When(GearIsBack).Shows("open chest");
        // These are the other three chests that Paint draws on row 15. The one at 17 is left out,
        // since it holds the gear and has its own script.
        foreach (var (x, english, japanese) in new[] { (19, "\"Ours.\"", "「おれたちの」"), (21, "\"Ours, but we feel bad.\"", "「おれたちの。気はとがめる」"), (24, "\"Socks.\"", "「靴下」") })
            Sign(x, 15, english, japanese);
        // Own(3) moves the strongbox to its second state, so the pip is given once and the label
        // changes with it.
        Spot(17, 18, () =>
        {
            Text("A strongbox, labelled \"Golden pip. No idea.\"", "金庫。札：「金の種。用途不明」");
            Give(GOLDEN_PIP);
            Set(Own(3));
        }).When(Own(3), () => Text("A strongbox, labelled \"Was a golden pip.\"", "金庫。札：「金の種だった」"));
    }
}

internal sealed partial class NiroThicket
{
    /// <summary>
    /// Both belong to quest 28: IsOnTheWay goes on when the envelope is first spoken of, HasDecided
    /// at the end of the talk on the hill.
    /// </summary>
    private static Switch IsOnTheWay => Story.Quest(28, 0);
    private static Switch HasDecided => Story.Quest(28, 1);

    protected override void Play()
    {
        // Lands on row 32 of the plains, one above the exit on row 33 that leads back here.
        Exit(14, 0, 2, Up, 101, 26, 32);
        TheEnvelope();
        Foe(Cast.Creature("Niro Skunk"), 8, 11, 2051);
        Foe(Cast.Creature("Spitting Lily"), 12, 22, 2050);
        Foe(Cast.Creature("Spitting Lily"), 24, 12, 2052);
        Foe(Cast.Creature("Niro Skunk"), 19, 24, 2051);
        Chest(2, 24, Own(1), 1183);
        Node(19, "10,9 23,23 5,18");
        Node(23, "15,15");
        Sign(12, 3, "Please don't pick the flowers.\nThey pick back.", "花を摘まないでください。\n摘み返されます。");
        Spot(17, 14, () => Text("A buoy. It has found the last water there is,\nand isn't telling.", "ブイ。残された最後の水を見つけて、\n黙っている。")).Sits();
        // The giant lily is drawn at 25,23, one tile above this spot. Its text comes at each
        // visit, the postcard only until Own(2) is on.
        Spot(25, 24, () =>
        {
            Text("A lily, wide open. Somebody has used it as a letterbox.", "大きく開いたユリ。誰かが郵便受けにしたらしい。");
            If(!Own(2), () =>
            {
                Give(POSTCARD);
                Set(Own(2));
            });
        });
    }

    /// <summary>Six years in an inner pocket. There's a hill where one could open it; the way asks for weather.</summary>
    private void TheEnvelope() => Spot(9, 14, () => Text("A path that has thought better of it.", "道が、途中で思い直している。")).When(BAG_IS_BACK, () => If(!IsOnTheWay, () =>
    {
        // Plays while BAG_IS_BACK is on and IsOnTheWay still off. With IsOnTheWay on, the second
        // branch of the If runs instead: straight to OnTheHill, or, once HasDecided is on, to a
        // text about the flattened grass.
        Mira("Wait. I've carried my exam result for six years.\nIt's a nice dark evening. I could open it.", "待ってくれ。試験の結果を、六年持ち歩いている。\nいい夜だ。……開けてもいい。", Doubtful);
        Duvo("There's a hill behind the reeds.", "葦のむこうに、丘があるよ。");
        Mira("Then I'll need a way. Ways want weather.", "なら、道が要る。道には、天気が要る。", Determined);
        Quest(28);
        Set(IsOnTheWay);
        // Each call carries the next one as its last argument, because what follows depends on an
        // answer: Rain leads to Fog, Fog to Wind, and Wind to OnTheHill. A wrong sky calls
        // nothing, and the chain ends there.
        Weather("The boat lies in the mud.", "小舟が、泥に乗り上げている。", "Rain", "LightRain", () =>
            Weather("On the far side, wasps. They see everything.", "向こう岸にハチ。何もかも見ている。", "Fog", "Mist", () =>
                Weather("The reeds stand as close as a queue.", "葦が、行列のように詰まっている。", "Wind", "Gusts", OnTheHill)));
    }, () => If(HasDecided, () => Text("The hill. The grass is still flat in one place,\nwhere somebody sat and thought.", "丘だ。誰かが座って考えこんだ場所だけ、\nまだ草が寝ている。"), OnTheHill)));

    /// <summary>She asks the sky for something, and gets it, sometimes by mistake.</summary>
    private void Weather(string english, string japanese, string right, string effect, Action then)
    {
        Text(english, japanese);
        (string English, string Japanese)[] skies = [("Rain", "雨"), ("Fog", "霧"), ("Wind", "風")];
        // Builds three answers, one for each sky, whose callbacks differ in the name they compare.
        // The word in right has to be spelt as it is in skies; otherwise all three answers would
        // be wrong, and then would not be called.
        Ask(Cast.Mira, "What would help?", "何がいい？", [.. skies.Select(sky => (sky.English, sky.Japanese, (Action?)(() =>
        {
            // A plain if, since both sides are strings and no game switch is asked. With right as
            // "Fog", the Rain and Wind answers land in the else branch.
            if (sky.English == right)
            {
                // The effect has a name of its own beside the answer's: Rain asks for LightRain,
                // Fog for Mist, Wind for Gusts.
                Do($"/weather \"{effect}\"");
                // Wind falls to the default, as would a new sky that had no arm of its own.
                Sound(right switch { "Rain" => "wave", "Fog" => "steam", _ => "gust" });
                Wait(1.2);
                then();
            }
            else
            {
                Sound("umbrella hits");
                Mira("That was the wrong sky. I'll make a note.", "空を間違えた。記録しておこう。", Surprised);
            }
        })))]);

    }

    private void OnTheHill()
    {
        // Reached after the third right sky, or directly from the spot on a later visit while
        // HasDecided is off.
        Do("/weather \"Fireflies\"");
        Text("A hill, and a great deal of sky.\nShe takes out the envelope. It has gone soft.", "丘。そして、たっぷりの空。\n封筒を取り出す。角がやわらかくなっている。");
        // Each answer brings one line, then both meet again below. The choice isn't stored, and
        // the envelope stays shut either way.
        Ask(Cast.Mira, "Maranda signed it. I'd corrected her that day.\nIn front of everyone. I was right.", "署名はマランダ先生。あの日、私は皆の前で、\n先生の間違いを正した。私が正しかった。",
            ("Open it?", "開ける？", () => Mira("…No. If it says no, I've carried a no for six years.\nIf it says yes, I owe her a \"sorry\".", "……いや。不合格なら、六年も不合格を運んだことに。\n合格なら、先生に謝らなくては。", Sad)),
            ("Keep it shut?", "このままにする？", () => Mira("I don't know. …I've never said that before.\nIt's quite restful.", "わからない。……この言葉、初めて使った。\n意外と、楽になるものだな。", Surprised)));
        Mira("Not today. But I know how it feels to nearly.\nThat's data.", "今日はやめておく。だが「あと少し」の感じはわかった。\n貴重なデータだ。", Smiling);
        // From here on the spot shows only the flattened grass, so the quest's end, the tutorial
        // and the command for Mira are not reached from it again.
        Set(HasDecided);
        QuestDone(28);
        Tutorial(Tutorials.SpecializationClassSelection);
        Do("/spec Mira");
    }
}
