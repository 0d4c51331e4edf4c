/*
 * Sets up what happens on the castle's four indoor pages: the halls, the cells with the drains
 * below them, the counting house and the forecaster's tower. Each Play registers people, signs,
 * chests, foes and exits, and the lambdas hold what runs when the player reaches them. Progress is
 * kept in story switches that the pages share, while Own switches remember what was found on a
 * single page. The main path leads from window seven to the cells, where Mira is freed, back to
 * the window for the stamp, and through the gold door to Arger and the third letter. Exits name
 * their target by page number and cell, so they have to match the painted doors and stairs.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ArdelHalls
{
    /// <summary>
    /// Step 0 of quest 20 marks it as begun, and step 4, used in Courage, as finished.
    /// </summary>
    private static Switch StampedQuest => Story.Quest(20, 0);

    /// <summary>
    /// Other pages use Own(0) for chests of their own, so the number only has to be unique within
    /// this class.
    /// </summary>
    private Switch ChestAtTheEnd => Own(0);

    protected override void Play()
    {
        // The three cells across the doorway lead out to the same column, so whoever leaves on the
        // left arrives on the left, in front of the hall's portal.
        foreach (var x in (ReadOnlySpan<int>)[15, 16, 17])
            Step(x, 27, () => Go(37, x, 14, Down));
        WindowSeven();
        TheGoldDoor();
        TheQueue();

        Person(Cast.Villager(26), 37, 23, Down, () =>
        {
            Text("Regrets, refunded. Sit down, tell me what you\nlearned, and I'll make it unlearned.", "後悔、払い戻します。お座りを。\n身につけたことを、なかったことに。");
            Trade(5);
        });
        Foe(Cast.Creature("Bailiff's Pike"), 22, 14, 1380);
        Foe(Cast.Creature("Bailiff's Blade"), 25, 19, 1381);
        Foe(Cast.Creature("Bailiff's Blade"), 21, 21, 1381);
        Chest(3, 10, ChestAtTheEnd, 1205);
    }

    /// <summary>
    /// The pages follow the story: not yet heard, heard, Mira free, form stamped, third letter
    /// read. Earlier switches are not cleared here, so several conditions can hold at once and the
    /// latest page has to win. Keep that order when adding one.
    /// </summary>
    private void WindowSeven()
    {
        // Dot only stands behind the counter. The talk belongs to the spot at 9,8, the window
        // itself, as that is the cell the player can reach.
        Person(Cast.Dot, 9, 7, Down);
        Spot(9, 8, () =>
        {
            Dot("Next!", "次の方！");
            Wait(0.8);
            Dot("…It's always been somebody else.\nI've never got this far.", "……いつも違う窓口だったので。\nここまで来た方は初めてです。", Surprised);
            Duvo("Letter for the officer who relieves\nthe gate guard.", "門番を交代させる士官あての、\nお手紙です。");
            Dot("Abolished. To save the wages.", "廃止されました。人件費削減で。");
            If(Condition.IsWithUs(Hero.ALDRIC), () => Aldric("Abolished when?", "いつ、廃止に？", Surprised));
            Dot("Before lunch. There hasn't been another lunch.", "お昼の前です。それ以来、お昼は来ていません。");
            Dot("You can appeal. Form nine. It asks when the day\nends, and only the forecaster ever knew.", "不服申し立ては九番の書類。「一日の終わり」の欄は、\n予報官しか書けません。");
            Duvo("And where's she?", "その人は、どこに？");
            Dot("Downstairs. In the cells.\nShe forecast an evening.", "地下です。牢の中。\n夕方が来る、と予報したので。", Cross);
            // From now on the next page answers, so the long talk and the quest step below happen
            // once.
            Set(HEARD_OF_NO_OFFICER);
            QuestDone(5, 1);
        }).When(HEARD_OF_NO_OFFICER, () => Dot("The stairs down are outside, by the left tower.\nMind the third one. It was sold.", "地下への階段は外、左の塔の横。\n三段目に注意。売れました。"))
            .When(MIRA_IS_FREE, () =>
            {
                Dot("Miss Senn! You're out!", "センさん！ 出られたんですね！", Surprised);
                Mira("\"When does the day end?\" Seven more strokes.\nWrite: at midnight. Underline it.", "「一日の終わり」。鐘があと少し。\n「真夜中」と書いて、線を引いてくれ。");
                Sound("stamp");
                Dot("Stamped! I've always wanted to stamp that box.", "押しました！ この欄、ずっと押したかったんです。", Glad);
                Dot("The bailiff has to sign. He's locked in with\nthe money. Only Hare Express has the key.", "執行官の署名が要ります。お金と一緒に\n閉じこもっていて、鍵はうさぎ便だけが。");
                // Ends the stamping page, and the window then only gives directions to the key.
                Set(FORM_IS_STAMPED);
            }).When(FORM_IS_STAMPED, () => Dot("Hare Express is the blue hut across the yard.\nTalk fast.", "うさぎ便は、広場の向こうの青い小屋。\n早口でどうぞ。"))
            .When(THIRD_LETTER_READ, Courage);
    }

    /// <summary>She would like to be braver, and believes that it can be written on.</summary>
    private void Courage() => If(Story.Quest(20, 4), () => Dot("I said NO to somebody today!\nThey said \"all right\"!", "今日、断ったんです！\nそしたら「わかりました」って！", Glad), () => If(!StampedQuest, () =>
    {
        // Reached when the quest is neither finished nor begun. Courage asks in this order:
        // finished, not begun, something enchanted, and otherwise a hint. A player who enchanted
        // something beforehand still hears this first and gets the stamp on the next talk.
        Dot("They say one can enchant things. Make them brave.\nI'd like to see that. For a colleague.", "物に魔法をかけると、勇敢になるとか。\n見てみたいんです。同僚のために。");
        Duvo("Is the colleague you?", "同僚って、あなた？", Smiling);
        Dot("…Window seven isn't allowed to say.", "……七番窓口では、お答えできません。", Surprised);
        Set(StampedQuest);
        Quest(20);
    }, () => If(ENCHANTED_SOMETHING, () =>
    {
        Dot("Oh! It glows! Stamp me!", "わあ！ 光ってる！ わたしにも押して！", Glad);
        Sound("stamp");
        Wait(0.6);
        Dot("I feel it! I could shout at a bailiff!", "感じます！ 執行官にだって怒鳴れそう！", Glad);
        Mira("That was the date stamp.", "今のは日付印だ。");
        Wait(1);
        Dot("…Then I had it already.", "……じゃあ、もともと、あったんだ。", Surprised);
        Give(1277);
        // Courage tests this switch before all else, so the gift above is handed over a single
        // time.
        Set(Story.Quest(20, 4));
        QuestDone(20);
    }, () => Dot("Anything enchanted will do. A hat.\nHats are brave to begin with.", "魔法のかかった物なら、何でも。帽子とか。\n帽子は、もとから勇敢ですし。"))));

    /// <summary>
    /// Without the key there is only the text. With it the door leads to page 40, and as the key is
    /// not taken, it opens again on later visits.
    /// </summary>
    private void TheGoldDoor() => Spot(37, 8, () => Text("A golden door. It says COUNTING HOUSE.\nBehind it, somebody is counting.", "金の扉。「会計室」とある。\n向こうで、誰かが数えている。"))
        .When(Condition.Has(GOLD_KEY), () =>
    {
        Sound("key turns");
        Go(40, 10, 14, Up);
    }).IsWalkedInto();

    private void TheQueue()
    {
        // The people stand in the lanes between the ropes, so moving a rope in Paint means moving
        // them as well.
        Person(Cast.Villager(2), 6, 11, Right, () => Text("This is where you queue for the form.\nThe form is for joining the queue.", "ここは書類をもらう列。\n書類は、列に並ぶためのもの。"));
        Person(Cast.Villager(9), 10, 13, Right, () => Text("I'm in the wrong queue. I know.\nBut I've made friends.", "列を間違えた。わかってる。\nでも、友だちができたんだ。"));
        Person(Cast.Villager(20), 5, 16, Left, () => Text("Number 4. They're serving number 4!\nI've dropped my number.", "四番。いま四番を呼んでる！\n……札を落とした。"));
        Person(Cast.Villager(17), 9, 19, Right, () => Text("I was born in this queue, between a lady with\na goose and a man who sighs.", "この列で生まれたの。ガチョウのおばさんと、\nため息のおじさんのあいだで。"));
        Person(Cast.Goose, 8, 19, Right, () => Sound("goose"));
        Person(Cast.Villager(24), 7, 19, Right, () => Text("(He sighs.)", "（ため息）"));
        // The cell of the number machine; it can be used as often as one likes, since nothing is
        // remembered.
        Spot(14, 24, () =>
        {
            Sound("squeak");
            Text("You take a number. It's the date.\nIt has always been the date.", "番号札を取った。日付だった。\nいつでも、日付だった。");
        });
        // One sign for each grille in Paint, at the same six columns. Column 9 is left out because
        // window seven is there.
        foreach (var x in (ReadOnlySpan<int>)[3, 6, 12, 20, 23, 26])
            Sign(x, 8, "CLOSED. Back at five.\nSomebody has crossed out five, and looks worried.", "閉鎖中。五時に戻ります。\n「五時」が消されている。不安げな線だ。");
        Sign(20, 24, "Forms 1 to 8: see form 9.\nForm 9: see forms 1 to 8.", "一〜八番の書類：九番を参照。\n九番の書類：一〜八番を参照。");
        Sign(24, 24, "Lost queue tickets. Some are very old.\nOne is engraved.", "忘れ物の番号札。とても古いものも。\n一枚は石に彫ってある。");
        Person(Cast.Villager(11), 23, 13, Down, () => Text("I'm not waiting. I'm sitting.\nIt's the waiting that wears one out.", "待ってるんじゃない。座ってるの。\n待つと、くたびれるでしょ。"));
    }
}

internal sealed partial class ArdelCells
{
    /// <summary>
    /// Remembers the find itself and not whether the key is still held, because the key is used up
    /// at Mira's cell.
    /// </summary>
    private Switch FoundTheKey => Own(0);
    private Switch ChestInTheStore => Own(1);

    protected override void Play()
    {
        // Both cells of the stairs lead to a single spot in the yard, just below the stairs there.
        foreach (var x in (ReadOnlySpan<int>)[28, 29])
            Step(x, 7, () => Go(37, 5, 17, Down));
        Person(Cast.Gisla, 28, 13, Down, () =>
        {
            Gisla("Visiting? Or staying?", "面会？ それとも、お泊まり？");
            Duvo("I need your forecaster.", "予報官に用があるんです。");
            Gisla("She needs a key. I had one. I was knitting,\nand it went down the drain with the wool.", "鍵が要るね。あったんだけど、編み物の途中で、\n毛糸ごと下水に落ちてね。", Surprised);
            Gisla("Drains are low. I'm not. Not any more.", "下水は低い。あたしは、もう低くなれない。");
        }).When(MIRA_IS_FREE, () => Gisla("The others could go, too. The doors aren't locked.\nNobody's ever asked.", "ほかの連中も出られるんだけどね。\n鍵はかかってない。誰も聞かないのさ。", Glad));
        Debtors();
        TheForecaster();
        Drains();
    }

    private void Debtors()
    {
        // The prisoners are out of reach behind the bars, so their words hang on the cell doors,
        // at 6 and 14 in row 12.
        Person(Cast.Debtor, 5, 9, Down);
        // The second text holds from 20 on, 20 included; at 19 he is still waiting.
        Spot(6, 12, () => Text("\"I'm out this evening! That's what it says:\nreleased this evening. Any moment now.\"", "「今夕には出られるよ！ 書いてあるんだ、\n『今夕、釈放』。もうすぐさ」"))
            .When(CLOCK >= 20, () => Text("\"It's evening. The door's open.\n…It's a bit sudden, isn't it?\"", "「夕方だ。戸も開いてる。\n……ちょっと、急じゃないか？」"));
        Person(Cast.Villager(22), 13, 9, Down);
        Spot(14, 12, () => Text("\"I owe the castle one wall. I leaned on it.\"", "「城に壁ひとつぶん借りがある。\n寄りかかったんだ」"));
        Sign(4, 16, "A scarf as long as the cells.\nIt's on its third winter that never came.", "牢と同じ長さのマフラー。\n来なかった冬が、三回ぶん。");
    }

    private void TheForecaster()
    {
        // The empty second page takes her figure out of the cell once she is free, and nobody
        // stands in two places.
        Person(Cast.Mira, 21, 9, Down).When(MIRA_IS_FREE).IsNotSeen().On(EventLayer.BelowCharacters);
        // Three states of one door: no key, key in hand, cell empty. The first sets no switch, so
        // it repeats until the key is found. A player who finds the key first opens the cell
        // without having heard it.
        Spot(22, 12, () =>
        {
            Mira("Forecast: visitors. Fair to middling.", "予報：来客あり。まずまずの人柄。");
            Duvo("You're the forecaster?", "あなたが予報官？");
            Mira("I said there'd be an evening. They said that\nwas slander. Against the sun.", "夕方が来ると言った。\n太陽への名誉毀損だそうだ。", Doubtful);
            Duvo("It struck six.", "六時の鐘、鳴りましたよ。");
            Mira("I know. I have a window.\nWhat I don't have is a key.", "知っている。窓はある。\n鍵がない。");
        }).When(Condition.Has(CELL_KEY), () =>
        {
            Sound("key turns");
            // The key goes as soon as it has turned, and the empty cell depends on MIRA_IS_FREE
            // alone.
            Take(CELL_KEY);
            Mira("Right, left, and then it sticks.\nThere. I've had time to study it.", "右、左、そこで引っかかる。\nほら。研究する時間はあった。", Smiling);
            // Aldric speaks only when he has come along; everything after this block runs either
            // way.
            If(Condition.IsWithUs(Hero.ALDRIC), () =>
            {
                Aldric("Madam, is it permitted to leave?", "失礼、お出になってよろしいので？", Surprised);
                Mira("No. You've brought a gate into a prison.\nWas that permitted?", "よくない。きみは牢に門を持ちこんだ。\nそれは許されているのか？", Doubtful);
                Aldric("…I see your point.", "……ごもっともです。", EyesShut);
            });
            // This one switch empties the cell, changes what Gisla says and opens the stamping
            // page at window seven.
            Set(MIRA_IS_FREE);
            Join(Hero.MIRA);
            QuestDone(5, 2);
            Mira("Mira Senn. Mage. The umbrella is for the rain.\nNo, there isn't any. Yet.", "ミラ・セン、魔術師だ。傘は雨のため。\nいや、降らない。まだ。");
            Tutorial(Tutorials.MiraEquipmentHint);
            Tutorial(Tutorials.Ults);
        }).When(MIRA_IS_FREE, () => Text("An empty cell. On the wall: \"Evening, 83 %.\nTake a coat.\"", "空の牢。壁に「夕方、83％。上着をどうぞ」")).IsWalkedInto();
    }

    /// <summary>Under the cells there is more room than in them.</summary>
    private void Drains()
    {
        // Each call gives the drain in the cells, then the place where one comes out below. The
        // two rooms below are not joined, so each needs its own drain.
        Drain(18, 11, 15, 22);
        Drain(10, 11, 5, 21);
        // The ways back. The one at 15,21 leads to 18,12 and the one at 5,20 to 10,12, each a row
        // below the drain it belongs to, so that arriving does not send the player down again.
        foreach (var (x, toX) in new[] { (15, 18), (5, 10) })
            Spot(x, x == 15 ? 21 : 20, () =>
            {
                Go(39, toX, 12, Down);
                // The counterpart of the lock in Drain. Every way out of the drains has to do
                // this, or the lock would outlast them.
                Do("/unlockcrawling");
            }).IsWalkedInto();
        Foe(Cast.Creature("Green Slime"), 22, 23, 1390);
        Foe(Cast.Creature("Green Slime"), 26, 26, 1390);
        // The nest asks for FoundTheKey and not for the key: after Mira's door has taken it, a
        // test for the key would hand out a second one.
        Spot(29, 23, () =>
        {
            Text("A nest of violet wool. Something in it\nhas been keeping a key warm.", "すみれ色の毛糸の巣。\n何かが、鍵を温めていた。");
            Give(CELL_KEY);
            Set(FoundTheKey);
        }).Shows("wool").When(FoundTheKey, () => Text("Violet wool. It's still warm.", "すみれ色の毛糸。まだ温かい。"));
        Chest(8, 24, ChestInTheStore, 1182);
        Node(11, "19,26 23,26 6,22");
        Sign(4, 25, "Somebody who waited for his lawyer.", "弁護士を待っていた人。");
    }

    /// <summary>
    /// Standing players get the text, and only crawling ones get through. The page number stays 39,
    /// because the drains are painted on the same page as the cells.
    /// </summary>
    private void Drain(int x, int y, int toX, int toY) => Spot(x, y, () => Text("A drain, knee-high.\nIt smells of soup and secrets.", "排水口。高さはひざまで。\nスープと秘密の匂いがする。")).When(CRAWLING, () =>
    {
        Go(39, toX, toY, Down);
        // Holds from the arrival below until one of the return spots in Drains undoes it.
        Do("/lockcrawling");
    }).IsWalkedInto();
}

internal sealed partial class CountingHouse
{
    private const int ARGER = 101;

    private Switch ChestOfWages => Own(0);

    protected override void Play()
    {
        // Leads back to the halls at 37,9, the cell in front of the gold door at 37,8.
        foreach (var x in (ReadOnlySpan<int>)[9, 10, 11, 12])
            Step(x, 15, () => Go(38, 37, 9, Down));
        Person(Cast.Arger, 10, 7, Down).When(ARGER_SLEEPS).Looks(Cast.Arger, Left).Sits();
        // Two cells of the desk share one talk. It starts as the quarrel, becomes the letter once
        // Arger sleeps, and is only snoring after the letter has been read.
        foreach (var x in (ReadOnlySpan<int>)[10, 11])
            Spot(x, 8, BackPay).When(ARGER_SLEEPS, ThirdLetter).When(THIRD_LETTER_READ, () => Arger("Zzz… carry the one… zzz…", "ぐう……一、繰り上がって……ぐう……"));
        Chest(18, 14, ChestOfWages, 1259);
        Sign(3, 6, "Who owes: everyone. Volume one.", "「借りのある者：全員」第一巻。");
        Sign(15, 6, "Whom we owe. It's very thin.\nThe pages have been sold.", "「当方が借りている相手」とても薄い。\nページは売られている。");
        Sign(14, 14, "It counts whoever comes in.\nYou are number one.", "入ってきた人を数える機械。\nあなたが一人目。");
        Sign(13, 8, "Scales. On one side a coin, on the other side\na man's patience.", "天秤。片方にコイン、\nもう片方に、ひとりの男の忍耐。");
    }

    /// <summary>
    /// Runs until ARGER_SLEEPS is set, and goes straight on into ThirdLetter. Aldric has lines here
    /// without a test for his presence, so the scene counts on him being in the party.
    /// </summary>
    private void BackPay()
    {
        Arger("Nine thousand and one… nine thousand and…\nNow I have to begin again!", "九千一、九千二……\n最初からやり直しではないか！", Cross);
        Duvo("Post. For the officer who relieves\nthe gate guard.", "郵便です。門番を交代させる士官あて。");
        Arger("Abolished! And the post, too! Do you know\nwhat it SAVED?", "廃止した！ 郵便もだ！ それで、いくら\n浮いたと思う？", Glad);
        Aldric("Sir. I am the gate guard.\nSo was my father. So was his, and his.", "閣下。門番は、私です。父も、祖父も、\n曽祖父も、そうでした。");
        Arger("…Rowan? But then I owe you… four lifetimes of…", "……ローワン？ ということは、未払いが……\n四世代ぶん……", Surprised);
        Wait(0.8);
        Sound("Coins");
        Arger("CLERKS!", "書記どもーッ！", Cross);
        BossFight(ARGER);
        // Set right after the fight, so that using the desk again leads to ThirdLetter, without a
        // second fight or a second payment.
        Set(ARGER_SLEEPS);
        Coins(900);
        Text("He sleeps, with his cheek on the ledger.\nThe page says what it always said.", "台帳に頬をのせて眠っている。\nページには、ずっと同じことが書いてある。");
        ThirdLetter();
    }

    /// <summary>The officer's post was passed on, and on, to whoever was left.</summary>
    private void ThirdLetter()
    {
        // Called from BackPay and also directly from the desk. It does not set THIRD_LETTER_READ
        // itself, so the desk offers it again until that switch is on. Like Aldric, Mira is taken
        // to be present.
        Mira("\"Officer of the gate: abolished. Duties pass to\nthe next in line.\" Who's that?", "「門の士官：廃止。職務は次の者が引き継ぐ」\n次の者とは？");
        Duvo("\"Rowan, A.\"", "「ローワン・A」");
        Wait(1);
        Aldric("I am the officer who relieves me.", "私を交代させる士官は、私でした。", Surprised);
        Duvo("Then it's your letter. Sign here.\nNo, that's my hand.", "じゃあ、あなたへの手紙だよ。サインはここ。\nそれ、わたしの手。", Smiling);
        Sound("letter opened");
        // Runs before the change of page, so whatever the shared event prepares is done when the
        // player arrives on 287.
        Call(Shared.INTO_A_LETTER);
        Go(287, 3, 11, Right);
    }
}

internal sealed partial class ForecastTower
{
    private Switch ChestAtTheTop => Own(0);
    private Switch ChestOfSocks => Own(1);

    protected override void Play()
    {
        // The three doorway cells lead to one spot in front of the tower in the yard.
        foreach (var x in (ReadOnlySpan<int>)[9, 10, 11])
            Step(x, 37, () => Go(37, 46, 14, Down));
        // Four flights join three storeys that lie one above the other on this page. Every landing
        // is one row below the flight that leads back: up from 13,32 one arrives at 12,23, and the
        // way down starts at 12,22. Landing on a step cell would set off the next journey.
        Stairs(13, 32, 12, 23);
        Stairs(12, 22, 13, 33, Down);
        Stairs(6, 20, 13, 9);
        Stairs(13, 8, 7, 21, Down);
        Chest(14, 9, ChestAtTheTop, 1195);
        Chest(5, 20, ChestOfSocks, 1211, 2);

        // The same four cells as the rain gauges in Paint.
        foreach (var (x, y) in new[] { (5, 33), (6, 32), (7, 35), (4, 34) })
            Sign(x, y, "A rain gauge, full to the third line.\nWith dust.", "雨量計。三本目の線まで、\nほこりが溜まっている。");
        Sign(12, 35, "Umbrellas of former forecasters.\nNone has ever been wet.", "歴代予報官の傘。\n一本も濡れたことがない。");
        foreach (var x in (ReadOnlySpan<int>)[8, 10])
            Sign(x, 19, "\"Fair.\" \"Fair.\" \"Fair.\" Four hundred volumes.\nThe last one says: \"Hm.\"", "「晴れ」「晴れ」「晴れ」が四百巻。\n最終巻には、ひとこと。「ふむ」");
        Sign(5, 22, "It points at whoever is lying.\nIt's pointing at the almanac.", "うそつきを指す風見鶏。\n暦を指している。");
        // The sorting table is put down once at 8,24, and its text is given to three cells along
        // it.
        foreach (var x in (ReadOnlySpan<int>)[8, 9, 10])
            Sign(x, 24, "Letters to the Weather. \"Dear Weather, could you\nplease change?\"", "天気あての手紙。\n「お天気さま、どうか変わってください」");
        Sign(5, 7, "Mira's bed. The sheets are folded in exact thirds.", "ミラのベッド。シーツは、きっかり三つ折り。");
        Spot(12, 7, () =>
        {
            Text("Through the telescope: a white island, a dark tower,\nsomebody sitting at a table. They don't move.", "望遠鏡の中に、白い島と暗い塔。\n食卓に誰かいる。動かない。");
            // The text before this is for everybody; Mira adds her line only when she is along.
            // The envelope below works the same way.
            If(Condition.IsWithUs(Hero.MIRA), () => Mira("They haven't moved in all my life.\nI wave on Tuesdays.", "生まれてこのかた、動いていない。\n火曜日には手を振っている。"));
        });
        Spot(8, 6, () =>
        {
            Text("A sealed envelope's shape in the dust.\nSomebody has taken it along.", "ほこりの中に、封筒の形。\n誰かが持っていったらしい。");
            If(Condition.IsWithUs(Hero.MIRA), () => Mira("That's private. It's a sealed matter.", "私事だ。封をしてある。", Doubtful));
        });
    }

    /// <summary>One storey up, or down.</summary>
    private void Stairs(int x, int y, int toX, int toY, Direction facing = Down)
    {
        // Each flight is two cells wide, x and x + 1, and both lead to the same landing. The
        // target is page 41 itself, so only the place changes.
        foreach (var column in (ReadOnlySpan<int>)[x, x + 1])
            Step(column, y, () =>
            {
                Sound("squeak", 50);
                Go(41, toX, toY, facing);
            });
    }
}
