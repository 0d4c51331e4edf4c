/*
 * Runs the cells of Ardel and the drains below them, where the key to Mira's cell lies. Gisla
 * points to the drain, Drains lets a crawling player down to the nest with the key, and
 * TheForecaster uses it to free Mira. The cells and the drains are on the same map, so going down
 * is a move within it, paired with locking and unlocking the crawl. MIRA_IS_FREE then changes
 * Gisla's talk and leaves the door open.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ArdelCells
{
    private const int VIOLET_SEAL = 1262, NIGHT_MOSS = 11, SILVER = 13;

    /// <summary>
    /// Own gives the page switches by index, so this and the chest need different numbers.
    /// </summary>
    private Switch FoundTheKey => Own(0);
    private Switch ChestInTheStore => Own(1);

    protected override void Play()
    {
        // Taking off 22 keeps the player in step: column 28 comes out at 6 and column 29 at 7.
        foreach (var x in (ReadOnlySpan<int>)[28, 29])
            Step(x, 7, () => Go(MapIds.ARDEL, x - 22, 16, Down));
        Person(Cast.Gisla, 28, 13, Down, () =>
        {
            Gisla("Visiting? Or staying?", "面会？ それとも、お泊まり？");
            Duvo("Visiting. Is the lady in the hat allowed out?", "面会です。あの帽子の人、出られないんですか？");
            Gisla("The forecaster? With a key. I had one. I was knitting,\nand it went down the drain with the wool.",
                "鍵が要るね。あったんだけど、編み物の途中で、\n毛糸ごと下水に落ちてね。", Surprised);
            Gisla("The drain next to her cell. It's low.\nI'm not. Not any more.", "あの子の牢のとなりの排水口さ。低いんだよ。\nあたしは、もう低くなれない。");
        }).When(MIRA_IS_FREE, () => Gisla("The others could go, too. The doors aren't locked.\nNobody's ever asked.",
            "ほかの連中も出られるんだけどね。\n鍵はかかってない。誰も聞かないのさ。", Glad))
            .AfterEight(() => Gisla("It's cool enough for a scarf.\nI've enough for the whole castle.",
                "マフラーが要るくらい涼しいね。\n城じゅうのぶん、編んであるよ。", Glad));
        Debtors();
        TheForecaster();
        Drains();
    }

    private void Debtors()
    {
        Person(Cast.Debtor, 6, 10, Down)
            .AfterEight(() => Say("It's evening. The door's open.\n…It's a bit sudden, isn't it?", "夕方だ。戸も開いてる。\n……ちょっと、急じゃないか？"));
        // In the evening this door has no talk left. It only shows as open and lies below the
        // characters, so that they are drawn over it.
        Prop("cell door", 6, 12, () => Say("I'm out this evening! That's what it says:\nreleased this evening. Any moment now.",
            "今夕には出られるよ！ 書いてあるんだ、\n『今夕、釈放』。もうすぐさ"))
            .When(IS_EVENING).Shows("open cell door").On(EventLayer.BelowCharacters);
        Person(Cast.Villager(22), 14, 10, Down);
        Prop("cell door", 14, 12, () => Say("I owe the castle one wall. I leaned on it.", "城に壁ひとつぶん借りがある。\n寄りかかったんだ"));
        foreach (var x in (ReadOnlySpan<int>)[7, 8])
            Sign(x, 8, "A spare spoon, a spare scarf, and a coat for the evening.\nIt's packed.", "替えのさじ、替えのマフラー、夕方用の上着。\n荷造りは済んでいる。");
        Sign(4, 16, "A scarf as long as the cells.\nIt's on its third winter that never came.", "牢と同じ長さのマフラー。\n来なかった冬が、三回ぶん。");
    }

    private void TheForecaster()
    {
        // Kept in a variable because the door's scene walks her out. She is gone from the cell
        // once MIRA_IS_FREE is on.
        var mira = Person(Cast.Mira, 22, 10, Down).Gone(MIRA_IS_FREE);
        var open = Extra().Shows("open cell door").On(EventLayer.BelowCharacters);
        Prop("cell door", 22, 12, () =>
        {
            Mira("Forecast: visitors. Fair to middling.", "予報：来客あり。まずまずの人柄。");
            Duvo("You're the forecaster?", "あなたが予報官？");
            Mira("I said there'd be an evening. They said that\nwas slander. Against the sun.", "夕方が来ると言った。\n太陽への名誉毀損だそうだ。", Doubtful);
            Duvo("It struck six.", "六時の鐘、鳴りましたよ。");
            Mira("I know. I have a window.\nWhat I don't have is a key. Ask the knitting.", "知っている。窓はある。\n鍵がない。編み物の人に聞いてくれ。");
        }).When(Condition.Has(CELL_KEY), () =>
        {
            // A crawling player is turned away before anything happens. The key is not taken, and
            // the scene can be tried again standing up.
            If(CRAWLING, () =>
            {
                Mira("Forecast: low. Do get up. The lock is this high.", "予報：低め。立ってくれ。錠前はこの高さだ。", Doubtful);
                Leave();
            });
            Sound("key turns");
            Mira("Right, left, and then it sticks.\nThere. I've had time to study it.", "右、左、そこで引っかかる。\nほら。研究する時間はあった。", Smiling);
            // The player backs off one cell, still facing the door, to make room. Mira comes three
            // cells down from row 10 and ends at row 13, right below the door.
            Walk(PLAYER, "down face-up");
            Sound("gate");
            // The extra with the open door takes the place of this one, which goes on running the
            // scene from where the extra was.
            ChangePlaces(ME, open);
            Wait(0.5);
            Walk(mira, "ghost down*3 solid");
            Aldric("Madam, is it permitted to leave?", "失礼、お出になってよろしいので？", Surprised);
            Mira("No. You've brought a gate into a prison.\nWas that permitted?", "よくない。きみは牢に門を持ちこんだ。\nそれは許されているのか？", Doubtful);
            Aldric("…I see your point.", "……ごもっともです。", EyesShut);
            Mira("Mira Senn. Mage. The umbrella is for the rain.\nNo, there isn't any. Yet.", "ミラ・セン、魔術師だ。傘は雨のため。\nいや、降らない。まだ。");
            Mira("You're the ones who move the clock. I'm coming.\nWhatever you want here needs a form. Window seven.",
                "時計を動かしているのは、きみたちだな。同行する。\nこの城の用事には書類が要る。広間の七番窓口だ。");
            Join(Hero.MIRA);
            Out(Cast.Mira, 22, 13, Down);
            // Set before the doors change back, so that this one already shows itself open when it
            // returns. The other way round, the shut door would be seen again for a moment.
            Set(MIRA_IS_FREE);
            ChangePlaces(ME, open);
            Take(CELL_KEY);
            QuestDone(5, 2);
            Tutorial(Tutorials.MiraEquipmentHint);
        }).When(MIRA_IS_FREE).Shows("open cell door").On(EventLayer.BelowCharacters);
        foreach (var x in (ReadOnlySpan<int>)[22, 23])
            Sign(x, 6, "In chalk: \"Evening, 83%. Take a coat.\"", "チョークで「夕方、83％。上着をどうぞ」");
    }

    /// <summary>Under the cells there is more room than in them.</summary>
    private void Drains()
    {
        Drain(18, 11, 15, 22);
        Drain(10, 11, 5, 21);
        // The ways back lie one row above where the drains let the player out: 15,21 above 15,22,
        // and 5,20 above 5,21. They lead to row 12, one below the drains. So neither trip ends on
        // the spot that starts the other.
        foreach (var (x, toX) in new[] { (15, 18), (5, 10) })
            Spot(x, x == 15 ? 21 : 20, () =>
            {
                // The crawl is unlocked only after the move, back up where there is room to stand.
                Go(MapIds.ARDEL_CELLS, toX, 12, Down);
                Do("/unlockcrawling");
            }).IsWalkedInto();
        Foes(TroopIds.ARDEL_SLIMES, "22,23 26,26");
        Spot(29, 23, () =>
        {
            Text("A nest of violet wool. Something in it\nhas been keeping a key warm.", "すみれ色の毛糸の巣。\n何かが、鍵を温めていた。");
            // The nest goes by its own switch and not by whether the key is held. The key is taken
            // at Mira's door, and the nest has to stay empty after that.
            Give(CELL_KEY);
            Set(FoundTheKey);
        }).Shows("nest with the key").When(FoundTheKey, () => Text("Violet wool. It's still warm.", "すみれ色の毛糸。まだ温かい。")).Shows("empty nest");
        Chest(8, 24, ChestInTheStore, VIOLET_SEAL);
        Node(NIGHT_MOSS, "19,26 23,26");
        Node(SILVER, "6,22 27,22");
        Sign(4, 25, "Somebody who waited for his lawyer.", "弁護士を待っていた人。");
    }

    /// <summary>
    /// Standing up, the player only gets the description. Crawling in moves them below and then
    /// locks the crawl, so nobody can stand up until a way back unlocks it.
    /// </summary>
    private void Drain(int x, int y, int toX, int toY) => Spot(x, y, () => Text("A drain, knee-high.\nIt smells of soup and secrets. \\b[Crawl] to crawl.",
        "排水口。高さはひざまで。\nスープと秘密の匂いがする。\\b[Crawl]で、はって進む。"))
        .When(CRAWLING, () =>
    {
        Go(MapIds.ARDEL_CELLS, toX, toY, Down);
        Do("/lockcrawling");
    }).IsWalkedInto();
}
