/*
 * Plays the writing, folding, carrying and reading of the reply. TheLetter has the player and then
 * her three companions walk along the rows of the floor, while Writes and Line uncover the words
 * beneath them; Offer settles which sentences she can pick. TheLastRound folds the lines away,
 * brings in two more figures and has the letter carried across. HeReads plays back the sentences
 * kept in the Chosen variables, and HeRunsOut sets the switch that the last scene waits for.
 * Routes are relative, so each scene relies on where the one before it left everybody.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// The letter is written by walking along its lines, carried eight steps, and read.
internal sealed partial class Reply
{
    /// <summary>
    /// Columns and rows are tiles. The greeting takes row 1, the three chosen sentences rows 2 to
    /// 4, the companions rows 5 to 7 and the signature row 8. WAITING_ROW has to be the row on
    /// which Fallen puts the companions.
    /// </summary>
    private const int MARGIN = 1, SIGNED_AT = 7, FOLDED_AT = 8, LAST_ROW = 8, WAITING_ROW = 9, MOST_OFFERED = 4;
    /// <summary>
    /// Has to match the writer's "slower" pace, or the blank strip runs ahead of her or lags
    /// behind. Six tiles take 1.6 seconds.
    /// </summary>
    private const double SECONDS_A_TILE = 16 / 60.0;

    /// <summary>
    /// Looked up by the number of the part, so it needs an entry for each of Sentences.PARTS.
    /// </summary>
    private static readonly (string English, string Japanese)[] THOUGHTS =
    [
        ("First, that it has come to the right house. Somebody once said to me…", "まず、届いたよ、ってこと。前に、誰かが言ってた……"),
        ("Then the true thing. It goes in the middle, where it's safe.", "次に、本当のこと。真ん中なら、こわれないから。"),
        ("And the end. The end is the hard part.", "それから、結び。結びが難しいんだ。"),
    ];

    /// <summary>Which of its sentences she wrote in this part of the letter.</summary>
    private static Variable Chosen(int part) => new(65 + part);

    /// <summary>A line lies over the one below it, and over the blank that still hides that one.</summary>
    private static int PictureOf(int row) => 40 - 2 * row;

    /// <summary>Of the picture of a line that begins in this column.</summary>
    private static int Middle(int column) => column * Landscape.TILE + Landscape.TILE / 2 + EndingPictures.WIDE / 2;

    /// <summary>
    /// Expects the player on the first tile of row 1, at the margin. After the greeting and three
    /// parts she is at the margin of row 5, which is why "up*3" puts her on row 2, clear of the
    /// rows that the others write on.
    /// </summary>
    private void TheLetter(Someone[] three)
    {
        Walk(PLAYER, "ghost face-right");
        Duvo("I've never written one. I only know how heavy they are.", "書いたこと、ないんだ。知ってるのは、重さだけ。", Doubtful);
        Corin("Nobody makes up their own words, my dear. We use what we were given.", "言葉を自分で作る人なんていないよ。もらったのを使うんだ。", Smiling);
        Music("Inside A Letter", 2000);
        Writes(PLAYER, Sentences.GREETING, 1);
        foreach (var (part, sentences) in Sentences.PARTS.Index())
        {
            Duvo(THOUGHTS[part].English, THOUGHTS[part].Japanese, EyesShut);
            Offer(part, [], sentences);
            // The choice is known only in play, so a line is prepared for each sentence, and the
            // variable lets one of them through.
            foreach (var (number, sentence) in sentences.Index())
                If(Chosen(part).Is(number), () => Writes(PLAYER, (sentence.English, sentence.Japanese), 2 + part));
        }

        // Out of the others' way, at the top of the margin.
        Walk(PLAYER, "up*3 face-right");
        Duvo("There's room, if anybody wants.", "まだ余白があるよ。書きたい人は？", Smiling);
        // The second number is the column where Fallen put this companion, and both must change
        // together. Mira, from column 4 and row 9, goes left 3 and up 3 to row 6; writing leaves
        // her at the margin of row 7, and down 2 and right 3 take her home.
        Adds(three[0], 2, 5, Sentences.ALDRICS, () => Aldric("I have given it some thought. It is against regulations.", "よく考えました。規則には反しますが。", Smiling));
        Adds(three[1], 4, 6, Sentences.MIRAS, () => Mira("It's the best forecast I ever made.", "今までで、いちばんいい予報だ。", Smiling));
        Adds(three[2], 6, 7, Sentences.CORINS, () => Corin("It doesn't even rhyme. He'd have liked that.", "韻も踏んでない。あの人なら、気に入るよ。", Crying));

        Walk(PLAYER, "down*6");
        Duvo("And the sender. I'll press hard, so that it doesn't fade.", "最後に、差出人。消えないように、強く書く。", Determined);
        Walk(PLAYER, $"right*{SIGNED_AT - MARGIN}");
        Line(PLAYER, Sentences.SIGNATURE, LAST_ROW, SIGNED_AT);
        // So far that she doesn't stand on it.
        Walk(PLAYER, "down*2 face-up");
        Wait(1);
        SaveTheScene();
        Wait(3);
        // Undoes the length of the signature, which may vary, and ends on column 8 of row 8. With
        // a signature of five tiles she stands on column 12 and goes left 7 + 5 - 8 = 4.
        Walk(PLAYER, $"left*{SIGNED_AT + EndingPictures.TilesOf(Sentences.SIGNATURE) - FOLDED_AT} up*2");
    }

    /// <summary>The first four that she has heard. Those that nobody could miss come last, and fill what is left.</summary>
    private void Offer(int part, Sentence[] offered, Sentence[] rest)
    {
        // Goes through the sentences one by one until four are gathered or none is left. The plain
        // "if" is decided while the scene is built, "If" by what the player has heard. A sentence
        // that was heard drops the others of its quest, so that one quest doesn't fill two places.
        // What is stored is the place in Sentences.PARTS, not in the menu, since TheLetter and
        // HeReads compare it with the former.
        if (offered.Length == MOST_OFFERED || rest is not [var next, .. var others])
            Choose([.. offered.Select(one => (one.English, one.Japanese, (Action?)(() => Set(Chosen(part), Array.IndexOf(Sentences.PARTS[part], one)))))]);
        else if (next.Quest == 0)
            Offer(part, [.. offered, next], others);
        else
            If(next.WasHeard, () => Offer(part, [.. offered, next], [.. others.Where(one => one.Quest != next.Quest)]), () => Offer(part, offered, others));
    }

    /// <summary>A line, and back to the margin of the next.</summary>
    private void Writes(int who, (string English, string Japanese) words, int row)
    {
        Line(who, words, row, MARGIN);
        // Line leaves the writer at the far end, so the way back must use the same measure: six
        // tiles right from column 1, then down and six left, is column 1 of the next row.
        Walk(who, $"down left*{EndingPictures.TilesOf(words)} face-right");
    }

    private void Adds(Someone who, int home, int row, (string English, string Japanese) words, Action remark)
    {
        Walk(who, $"ghost left*{home - MARGIN} up*{WAITING_ROW - row} face-right");
        Writes(who, words, row);
        remark();
        Walk(who, $"down*{WAITING_ROW - row - 1} right*{home - MARGIN} face-right solid");
    }

    /// <summary>The words lie there already, under a strip of blank paper that goes along with the writer.</summary>
    private void Line(int who, (string English, string Japanese) words, int row, int column)
    {
        const int TILE = Landscape.TILE;
        int tiles = EndingPictures.TilesOf(words), picture = PictureOf(row), blank = picture + 1;
        int x = Middle(column), y = row * TILE + TILE / 2;
        // The blank goes down first, one number above the words, so that they are never seen
        // before they are written.
        LayPicture(blank, "Reply Blank", x, y);
        LayPicture(picture, EndingPictures.NameOf(words.English), x, y);
        Sound("pen writes");
        // Doesn't wait, because the walk in the next line has to run at the same time.
        MovePicture(blank, x + tiles * TILE, y, tiles * SECONDS_A_TILE, wait: false);
        Walk(who, $"slower right*{tiles} faster");
        Wait(0.3);
        ErasePicture(blank);
    }

    private void TheLastRound(Someone nash, Someone ilse, Someone letter)
    {
        FadeMusic(2);
        // The lines slide up or down towards one height and fade, keeping their own column; only
        // the signature begins at SIGNED_AT. One sets off every 0.2 seconds and takes a second, so
        // the 0.8 after the loop lets the last one finish.
        for (var row = 1; row <= LAST_ROW; row++)
        {
            Sound("page turn", 50, 90 + 5 * row);
            MovePicture(PictureOf(row), Middle(row == LAST_ROW ? SIGNED_AT : MARGIN), (LAST_ROW - 1) * Landscape.TILE, 1, wait: false, UNSEEN);
            Wait(0.2);
        }
        Wait(0.8);
        Sound("paper folds");
        // The tile just above the player, who stands on column 8 of the last row. Baramon is on
        // column 16, hence her eight steps.
        Place(letter, FOLDED_AT, LAST_ROW - 1, Down);
        Wait(1);
        Walk(PLAYER, "face-right");
        Duvo("It's only eight steps. …My legs won't. So this is what it's like from the other end.", "たった八歩なのに。……足が動かない。出すほうって、こんな気持ちなんだ。", Frightened);
        Aldric("A carrier may not carry her own letter. I believe this is why.", "配達人は、自分の手紙は運べません。なるほど、このためでしたか。");

        Sound("letterbox", 50);
        Becomes(nash, Cast.NashOld);
        Becomes(ilse, Cast.Ilse);
        // Column -1 is beyond the left edge. Eight steps bring Nash to column 7, beside the
        // player, while Ilse stops at column 5.
        Place(nash, -1, LAST_ROW, Right);
        Place(ilse, -1, LAST_ROW - 1, Right);
        Music("Kitchen Door", 3000);
        Send(ilse, "ghost wait*2 right*6");
        Walk(nash, $"ghost right*{FOLDED_AT}");
        Walk(PLAYER, "face-left");
        OldNash("Anything to go?", "出すものは、あるかね。");
        Duvo("Nash. Your bag's empty. You've finished. You can rest.", "ナッシュ。かばんは空でしょ。もう終わったんだよ。休んでいいんだよ。", Surprised);
        Duvo("It's for him. It's all the way over there.", "宛先は、あの人。あんなに遠いよ。", Sad);
        Wait(1);
        OldNash("It's on my way.", "なに、通り道だ。", Glad);
        Sound("paper folds");
        Walk(letter, "ghost left");
        // Nash leaves the row for two tiles to get round the player on column 8, and comes down on
        // column 9. He is then on column 11, and four more steps take him to 15, next to Baramon.
        Carries("slower up right*2 down right*2");
        Walk(PLAYER, "face-right");
        Wait(1);
        Emote(nash, Mark.Silence, 2);
        Speak(Cast.Ilse, "Nash.", "ナッシュ。", Calm);
        OldNash("Only checking the address.", "宛名を確かめただけだ。");
        Carries("right*4");
        Dismiss(letter);
        CloseUp("For You", () => HeReads(nash));
        HeRunsOut();
        foreach (var one in (ReadOnlySpan<int>)[nash, ilse])
            Walk(one, "solid");

        void Carries(string route)
        {
            // The letter is sent without waiting and Nash is walked along the same route, so it
            // stays one tile above him.
            Send(letter, route);
            Walk(nash, route);
        }
    }

    private void HeReads(Someone nash)
    {
        OldNash("Letter for you.", "お手紙です。");
        Baramon("For me? …What if it's angry? I might open it in a little while. In five minutes.", "わたしに？ ……怒っていたら？ もう少ししたら開ける。あと五分したら。", Surprised);
        OldNash("I tried that. Mine was about bread.", "それは私がやってみた。中身は、パンの話だったよ。", Glad);
        Wait(1.5);
        Sound("letter opened");
        Send(nash, "fix up*2 left*2 unfix");
        See("Reading");
        Wait(1.5);
        // Only the three chosen sentences are read out, found again by the numbers that Offer
        // stored. The answers belong to the sentences, so a new sentence needs its own.
        foreach (var (part, sentences) in Sentences.PARTS.Index())
            foreach (var (number, sentence) in sentences.Index())
                If(Chosen(part).Is(number), () =>
                {
                    Text(Speech.Quoted(sentence.English), Speech.QuotedInJapanese(sentence.Japanese));
                    Baramon(sentence.Answer, sentence.AnswerInJapanese, part == 0 ? Surprised : Calm);
                    Wait(0.8);
                });
        See("Consoled", 1.5);
        Baramon("\"Duvo Vessane.\" She put her name on it. So that I could write back.", "「デューヴォ・ヴェサン」。名前がある。また、返事が書けるように。", Glad);
        Baramon("Was that all it was? It wasn't bad at all. Oh, I'm so…", "返事って、これだけ？ 怖くなかった。ああ、なんだか……", Glad);
        FadeMusic(3);
        Sound("great yawn");
        // Swaps the waking Baramon for the sleeping one while the close-up is still open.
        Set(HasRead);
        Wait(1.5);
    }

    private void HeRunsOut()
    {
        Wait(1.5);
        Sound("wave", 60);
        LayPicture(PUDDLE, "Reply Ink", 280, 142, transparency: 100);
        MovePicture(PUDDLE, 280, 142, 2);
        Flash(31, 31, 30, 1.5);
        Silence();
        // Takes the sleeper and the first line away, and puts the calendar's leaf in his place. It
        // also gives the companions their last words.
        Set(HasRunOut);
        // Not the usual way: nobody wants to hand out points now. The notice has gone before anybody speaks.
        Do($"/quest complete {Ending.QUEST}");
        Wait(4);
        Mira("Ink. Plain, wet ink. And look what he was sitting on.", "インクだ。ただの、濡れたインク。それに、見ろ。火曜日の日めくりを、下に敷いていたんだ。", Surprised);
        OldNash("It was a good day, on the whole. Go on, carrier.", "まあ、いい一日だったよ。さあ、配達人。", Glad);
        Walk(PLAYER, "solid");
    }
}
