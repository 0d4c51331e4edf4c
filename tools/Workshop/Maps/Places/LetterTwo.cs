/*
 * Plays the memory inside the second letter, on a small page of its own. Paint makes a cave of
 * beds and washes it in ink, Enter hides the player and darkens what lies round the page, and Play
 * sets the steps. Walking to the right tells the story, and the last column of steps ends it: the
 * letter is marked as read, the player goes back to the world, and the next quest begins.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the second letter: somebody found a bedroom in the rock, and went out again on tiptoe.</summary>
internal sealed class LetterTwo() : MapPage(286, 20, 15)
{
    protected override void Paint(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere).Lay(new Cavern(), Region.Box(1, 6, 18, 7));
        land.Put("little bed", "6,7 8,7 11,7 13,7 7,11 12,11").Put("nightcaps", "9,6").Put("candle", "4,7 16,11").Put("crystals", "17,7").Put("small table", "3,11");
        land.Ink = Washes.INK;
    }

    protected override void Enter()
    {
        Surround("night0");
        Vanish();
    }

    protected override void Play()
    {
        // Own(0) marks the opening as played.
        Opening(Own(0), () =>
        {
            Tint(100, 100, 100, 30, 0);
            Music("Inside A Letter", 800);
            Text("The pickaxe has gone through.\nBehind the wall, it is snoring.", "つるはしが突き抜けた。\n壁の向こうで、いびきがする。");
        });
        foreach (var (x, y) in new[] { (5, 9), (9, 9), (13, 9) })
            Step(x, y, () =>
            {
                Sound("squeak", 30);
                Wait(0.4);
                Text("Tiptoe.", "抜き足。");
            });
        // Five steps, one above the other, down to the cave's lower edge, so that the player meets
        // one of them whichever row he walks in.
        foreach (var y in (ReadOnlySpan<int>)[8, 9, 10, 11, 12])
            Step(17, y, () =>
            {
                Text("Forty small beds. Forty small nightcaps.\nOne of them turns over.", "小さなベッドが四十。小さな帽子が四十。\nひとりが寝返りをうった。");
                Sound("pen writes");
                Text("\"To whoever is foreman after me:\nstop at the red seam. Someone sleeps there.\"", "「あとの現場監督へ。赤い層で止めること。\nそこで眠っている者がいる」");
                // The switch and the finished quest are noted before the page is left.
                Set(SECOND_LETTER_READ);
                QuestDone(4);
                // Comes before Go, to end the letter's state while still inside it. The clock and
                // the talk belong to the page gone to.
                Call(Shared.OUT_OF_A_LETTER);
                Go(27, 16, 9, Up);
                Call(Shared.CLOCK_STRIKES);
                Duvo("Six.", "六時。");
                Aldric("That is nearly the evening.", "もう、ほとんど夕方ですね。", Surprised);
                Do("/artifact");
                // The old letter is changed for the new one before Quest(5) starts, so the third
                // letter is in hand when its quest begins.
                Take(SECOND_LETTER);
                Give(THIRD_LETTER);
                Duvo("Next: \"To the officer who relieves the gate guard.\nCastle Ardel.\"", "次は……「門番を交代させる士官どの。\nアーデル城」");
                Aldric("There is one?", "その方が、いらっしゃる？", Surprised);
                Quest(5);
            });
    }
}
