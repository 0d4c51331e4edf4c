/*
 * Sets up the map of the paper sheet and leads the player through its scenes by switches. ComesTo
 * wakes her, Fallen lets her raise three companions, and only when Count reaches three does
 * HisTurn start OneIsForHer. That sets WillAnswer, which opens the first line of the sheet, where
 * the letter is written and carried. Reading it sets HasRead and then HasRunOut, and the leaf that
 * appears after that leads to the stamping of the day. Set out of turn, these switches would show
 * two stages at once or leave none to go on with.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>White, and silent. The floor is a sheet of paper, and for once the carrier is the one who writes.</summary>
internal sealed partial class Reply() : MapPage(MapIds.REPLY, WIDE, 15)
{
    /// <summary>
    /// RULES, PUDDLE and SAID are picture numbers. They lie above the lines of the letter and their
    /// blanks, which use 24 to 39, and below the pictures of the sunrise, which start at 61.
    /// </summary>
    private const int WIDE = 20, RULES = 58, PUDDLE = 59, SAID = 60, HIS_COLUMN = 16, HIS_ROW = 9, LEAFS_ROW = 8, BEHIND_HIM = 6;

    /// <summary>
    /// These belong to the story's chapter 9 and not to this page. Posts takes the switches of that
    /// chapter from 10 upwards, so new ones here must stay below that.
    /// </summary>
    private static readonly Switch HAS_BEGUN = Story.Chapter(9, 4), IS_STAMPED = Story.Chapter(9, 5);

    // 1 to 3 say that a companion is up again.
    private Switch IsUp => Own(0);
    /// <summary>
    /// Fallen sets Own(1) to Own(3) by the companion's number. A fourth companion with number 4
    /// would set this switch as well.
    /// </summary>
    private Switch HasComeTo => Own(4);
    private Switch HasSpoken => Own(5);
    private Switch WillAnswer => Own(6);
    private Switch HasRead => Own(7);
    private Switch HasRunOut => Own(8);

    protected override void Paint(Landscape land)
    {
        // Blots leaves the sheet between the drops empty, and here the gaps are filled with white.
        land.Show(() => Blots(land.Columns * Landscape.TILE, land.Rows * Landscape.TILE).Map(static (_, _, ink) => ink.IsNone ? Notepaper.WHITE : ink));
        // The dark beside the sheet would cut off whoever stood at its right edge.
        for (var y = 0; y < land.Rows; y++)
            land.Ways.Block(land.Columns - 1, y);
        // Behind Baramon she could not be seen.
        for (var y = BEHIND_HIM; y < HIS_ROW; y++)
            for (var x = HIS_COLUMN; x < land.Columns; x++)
                land.Ways.Block(x, y);
    }

    /// <summary>The ink that has dripped on the sheet.</summary>
    public static Canvas Blots(int wide, int high) => new Canvas(wide, high)
        .Draw(Notepaper.Blot(22, 2), 232, 126)
        .Draw(Notepaper.Blot(5, 1), 196, 166)
        .Draw(Notepaper.Blot(3, 2), 60, 196)
        .Draw(Notepaper.Blot(7, 4), 250, 200);

    protected override void Enter()
    {
        Surround("night0");
        Vanish();
    }

    protected override void Play()
    {
        // Stands in for the player, who is hidden until IsUp is set.
        var duvo = Prop("fallen 0", 9, 8).On(EventLayer.BelowCharacters).Gone(IsUp);
        Someone[] three =
        [
            Fallen(1, Cast.Aldric, 2, () => Aldric("I have been hit by a great many things. Never by \"I kept your cup\".",
                "いろいろな物に打たれてきましたが、「カップは取ってある」は初めてです。", Tired),
                () => Aldric("Whoever empties the bag has the honour. That is you.", "かばんを空にした者の役目です。あなたですよ。", Smiling)),
            Fallen(2, Cast.Mira, 4, () => Mira("We hit him until he said it all. And he's still here. I don't… I don't know what comes next.",
                "全部言わせた。なのに、まだいる。この先は……分からない。", Sad),
                () => Mira("Go on, stamp it. I have no forecast for tomorrow at all.", "ほら、判を押せ。明日の予報は、まるでない。", Smiling)),
            Fallen(3, Cast.Corin, 6, () => Corin("Listen. That's the rest, after the last note. He's waiting for something.",
                "聞いてごらん。最後の音のあとの、休符だ。何かを待ってる。", EyesShut),
                () => Corin("The last bar is yours, my dear.", "最後の小節は、きみのだよ。", Smiling)),
        ];
        Opening(HasComeTo, () => ComesTo(duvo));
        // The first of three that follow each other around the same spot: awake until HasRead,
        // asleep until HasRunOut, then the leaf until IS_STAMPED. Each begins with the switch that
        // ends the one before.
        Large("Baramon", HIS_COLUMN, HIS_ROW, HisTurn, gone: HasRead);
        // He fills the tiles behind him, and so does the calendar's leaf after him: both answer from whichever side she comes.
        var nextDay = Add("Next day", 0, Companions.WINGS).When(null, () => Offstage(Wednesday)).IsNotSeen();
        // These tiles are blocked, but she can face them from the left or from above. The last
        // column is left out, since she can't get to it.
        for (var y = BEHIND_HIM; y < HIS_ROW; y++)
            Behind(HIS_COLUMN, y);
        for (var x = HIS_COLUMN + 1; x < WIDE - 1; x++)
            Behind(x, BEHIND_HIM);
        // The mark shows from the third companion helped until he has spoken.
        Beckons(16, 7, Count >= three.Length, HasSpoken);
        Large("Baramon asleep", HIS_COLUMN, HIS_ROW, null, since: HasRead, gone: HasRunOut);

        Someone letter = Prop("the reply", 0, Companions.WINGS).On(EventLayer.AboveCharacters);
        // Nash and Ilse are walked in by TheLastRound before HasRunOut is set; from then on they
        // can be spoken to where they stopped.
        var nash = Extra().Comes(HasRunOut, Cast.NashOld, Right, () => OldNash("Go on, carrier.", "さあ、配達人。", Glad));
        var ilse = Extra().Comes(HasRunOut, Cast.Ilse, Right, () => Speak(Cast.Ilse, "One more, dear. Then it's late, and we can all go home.",
            "あとひとつよ。そうしたら夜も更けて、みんな帰れるわ。", Glad));
        // Lies on the first tile of the letter, from which the routes in TheLetter are counted.
        // Setting HAS_BEGUN first takes the mark away before she writes.
        var firstLine = Add("First line", MARGIN, 1).When(WillAnswer, () => Offstage(() =>
        {
            Set(HAS_BEGUN);
            TheLetter(three);
            TheLastRound(nash, ilse, letter);
        })).IsNotSeen().LiesInTheWay().Gone(HasRunOut);
        // Under the mark is where one would expect it.
        Add("Below the first line", MARGIN, 2).When(WillAnswer, () =>
        {
            // Brings her to the tile that the letter starts from. Without this step everything she
            // writes would lie one row too low.
            Walk(PLAYER, "ghost up");
            Call(firstLine);
        }).IsNotSeen().LiesInTheWay().Gone(HasRunOut);
        Beckons(MARGIN, 2, WillAnswer, HAS_BEGUN);
        Large("Tuesday", HIS_COLUMN, LEAFS_ROW, () => Call(nextDay), since: HasRunOut, gone: IS_STAMPED);
        Beckons(16, 7, HasRunOut, IS_STAMPED);

        void Behind(int x, int y)
        {
            // Up to HasRead the tile answers for Baramon. After HasRunOut only rows 6 and 7 lead
            // to the next day, because the leaf itself stands on row 8.
            var spot = Spot(x, y, HisTurn).Gone(HasRead);
            if (y < LEAFS_ROW)
                spot.When(HasRunOut, () => Call(nextDay)).On(EventLayer.SameAsCharacters).Gone(IS_STAMPED);
        }

        // Until all three are up she sends herself back to them. After that the scene plays once,
        // and later tries get only his short answer.
        void HisTurn() => If(Count >= three.Length,
            () => Once(HasSpoken, OneIsForHer, () => Baramon("Take your time. I did.", "ゆっくりでいい。わたしも、そうした。")),
            () => Duvo("The others first.", "先に、みんなを。", Tired));
    }

    /// <summary>
    /// One event goes through three stages: lying down, standing after Own(number) is set, and last
    /// words after HasRunOut. The column and row 9 are also where the companion sets out from and
    /// returns to in TheLetter.
    /// </summary>
    private Someone Fallen(int number, Figure who, int x, Action firstWords, Action lastWords) => Prop($"fallen {number}", x, 9, () => Offstage(() =>
    {
        WindowAtTheBottom();
        Duvo("Up you get.", "さあ、立って。", Smiling);
        // Set together with the count. The fallen figure is gone from then on, so nobody is
        // counted twice.
        Set(Own(number));
        Add(Count, 1);
        Wait(0.6);
        firstWords();
    })).Called(Cast.NameOf(who)).Comes(Own(number), who, Right, () => Emote(ME, Mark.Silence)).Moves(MoveType.Stationary, 4)
        .When(HasRunOut, () => Offstage(lastWords));

    private void ComesTo(Someone duvo)
    {
        // The prop is seen in her place; IsUp removes it just before she is shown again, so that
        // there are never two of her.
        ShowPlayer(false);
        LayPicture(RULES, "Reply Rules", 160, 120);
        LayPicture(SAID, "Reply Said", 160, 120);
        Silence();
        SaveTheScene();
        Tint(100, 100, 100, 100, 4);
        Wait(1);
        Sound("ink drips", 50);
        Baramon("…There. That was all of it. I'm sorry. I didn't mean it to be so loud.", "……これで全部だ。ごめん。あんな大声のつもりじゃなかった。");
        Emote(duvo, Mark.Silence, 1.6);
        Set(IsUp);
        ShowPlayer();
        Wait(0.6);
        Walk(PLAYER, "face-right wait wait face-left");
        Duvo("Aldric? Mira? …Corin, you're not even humming.", "アルドリック？ ミラ？ ……コリン、鼻歌も聞こえないよ。", Frightened);
    }

    /// <summary>
    /// Runs once, through HasSpoken. Its last switch, WillAnswer, is what makes the first line
    /// respond, so the way on depends on reaching the end.
    /// </summary>
    private void OneIsForHer() => Offstage(() =>
    {
        WindowAtTheBottom();
        Baramon("There's one left. It's very small. It was stuck at the bottom.", "ひとつ、残っていた。とても小さい。底に、くっついていた。");
        Sound("paper folds", 60);
        CloseUp("Small One", () =>
        {
            Say("I used the best box I had. I made the air holes myself. I have thought about it every day.",
                "うちでいちばんいい箱にしました。空気穴は、自分であけました。毎日、そのことを考えています。");
            Wait(1.5);
            Duvo("…Who is that from?", "……差出人は？", Surprised);
            Baramon("It doesn't say. They never do. Now you'll go away, and I shall start filling up again.",
                "書いてない。どれも、そうだ。きみたちが帰ったら、わたしはまた、たまっていく。");
            See("A Letter");
            Duvo("No. I know what you are. I've carried you all my life.", "ううん。あなたが何か、分かった。ずっと運んできたものだ。", Crying);
            Duvo("You're a letter. And nobody wrote back.", "あなたは手紙だ。誰も、返事を書かなかっただけ。", Sad);
        });
        WindowAtTheBottom();
        Aldric("We have no paper.", "紙がありません。");
        // Clears away what was said, laid down in ComesTo, so that the sheet is free to write on.
        // The rules stay.
        MovePicture(SAID, 160, 120, 2.5, transparency: UNSEEN);
        Mira("We're standing on it.", "今、その上に立っている。");
        Sound("ink");
        Duvo("And an arrow will do for a pen. One begins at the top, on the left. I've seen that much.",
            "ペンは、矢でいい。書き出しは、左のいちばん上。それくらいは知ってる。", Determined);
        Set(WillAnswer);
        SaveSoon();
    });
}
