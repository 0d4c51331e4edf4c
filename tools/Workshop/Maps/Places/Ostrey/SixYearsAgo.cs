/*
 * Plays a memory as a walk up a mountain track, on which the player, as Renzo, gathers a four-line
 * verse. Play hangs the moments on the map: an opening, three tripwires made by Line, and the
 * cairn, where AtTheTop supplies the last line; WritesDown shows the words from VERSE. Progress is
 * kept in flags numbered through Own. AtTheTop ends by setting OstreyPage.VERSE_IS_REMEMBERED and
 * returning to the SnowPass map, where that flag brings on the next scene.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>The pass, as Renzo had it: he goes ahead, and finds the last verse on the way up, a line at a time.</summary>
internal sealed class SixYearsAgo() : LetterPage(MapIds.THE_PASS_THEN, 6, "bone6")
{
    /// <summary>
    /// SnowPass sends the player to this tile, which lies on the lower stretch of track; if the
    /// track in Draw moves, this has to follow.
    /// </summary>
    public const int START_X = 6, START_Y = 13;

    /// <summary>
    /// The index picks the moment: 0 to 2 belong to the tripwires, and the last entry to the cairn.
    /// </summary>
    public static readonly (string English, string Japanese)[] VERSE =
    [
        ("If I am first across the snow,", "ぼくが先に　雪を越えても"),
        ("don't hurry, love. You're good at slow.", "急がないで　のろまが取り柄"),
        ("I'll hang the lamps, I'll hold the door.", "灯をつるして　戸を開けておく"),
        ("Be late. Be years. Be late some more.", "遅れておいで　何年でも"),
    ];

    protected override Figure Writer => Cast.Renzo;

    protected override void Draw(Landscape land) => land.Lay(new Snow(), Region.Everywhere)
        .Lay(new Track("stone5", Going.Setts), Region.Stroke(1.8f, "-1,13.6 8,13.6 15,13.4 16,12 16,8.8 10,8.8 4,8.6 4,4 9,3.6 13,3 14,-1"))
        .Lay(Snow.COUNTRY.Cliff(30, Region.Box(15, 9, 2, 3)), Region.Area("-3,-3! 23,-3! 23,10! -3,10!"))
        .Lay(Snow.COUNTRY.Cliff(30, Region.Box(3, 4, 2, 3)), Region.Area("-3,-3! 23,-3! 23,5! -3,5!"))
        .Put("milestone", "3,13")
        .Put("cairn", "10,2")
        .Put("snow pole", "12,12 7,7 15,2")
        .Put("snowy pine", "1,3 18,3")
        .Put("young fir", "19,8 0,8 19,13 0,12 6,1")
        .Put("drift", "13,7 9,12")
        .ShutHidingPlaces();

    protected override void Play()
    {
        var corin = Person(Cast.Corin, 4, 13, Right, () => Offstage(() => Corin("Don't watch. It's undignified.", "見ないで。みっともないから。", Cross)));
        Opening(Own(0), () => Offstage(() =>
        {
            Music("Inside A Letter", 800);
            Corin("There is a boulder in my shoe. And you still owe me a last verse.", "靴に、岩が入った。それに、最後の節がまだだよ。", Cross);
            Renzo("I'll go ahead and see to the lanterns. I'll have it by the top.", "先に行って、ちょうちんを見ておく。てっぺんまでには、できるさ。", Glad);
            Corin("Go on, then.", "じゃあ、行けば。", EyesShut);
            Walk(corin, "face-down");
            Renzo("(He means \"I love you, and my foot hurts.\")", "（「愛してる、足が痛い」という意味だ）", Dreaming);
        }));
        // The three strips lie across the track in the order the climb meets them: the first rise,
        // the middle stretch, the second rise.
        Line(0, 15, 10, 2, 1, "Up, and then up. That's the tune already.", "上って、また上る。節は、もうできてるな。");
        Line(1, 9, 6, 1, 5, "Look at him down there. He's got the wrong shoe off.", "下にいる、いる。反対の靴を脱いでるぞ。");
        Line(2, 3, 5, 2, 1, "Wind's getting up. I should have brought gloves.", "風が出てきた。手袋、持ってくればよかった。");
        // Own(3) is set by the third tripwire, so the mark follows the third line. Tile 10,2 must
        // match the cairn placed in Draw.
        var mark = Beckons(10, 2, Own(3), OstreyPage.VERSE_IS_REMEMBERED);
        Spot(10, 2, () => AtTheTop(corin, mark)).Called("Cairn");
    }

    private void Renzo(string english, string japanese, Face face = Smiling) => Speak(Cast.Renzo, english, japanese, face);

    private void Line(int number, int x, int y, int wide, int high, string english, string japanese) => Tripwire(x, y, wide, high, Own(number + 1), () =>
    {
        Set(Own(number + 1));
        Renzo(english, japanese);
        WritesDown(number);
    });

    private void WritesDown(int line)
    {
        Emote(PLAYER, Mark.Song);
        Sound("pen writes");
        Text(Speech.Quoted(VERSE[line].English), Speech.QuotedInJapanese(VERSE[line].Japanese));
    }

    private void AtTheTop(Someone corin, Someone mark)
    {
        Dismiss(mark);
        Do("/weather \"Snow\"");
        Sound("gust");
        Renzo("It wants to end on something he can actually do.", "しめくくりは、あの人にできることがいいな。", Doubtful);
        WritesDown(VERSE.Length - 1);
        Renzo("Third stone from the top, and my scarf round it. He can't miss that. He never misses anything red.",
            "上から三つめの石に。目印はマフラー。見落とすもんか。赤には目がないんだから。", Glad);
        Walk(PLAYER, "face-down jump land wait jump land");
        Walk(corin, "face-up");
        Emote(corin, Mark.Heart, 1.4);
        Renzo("He waved back. With the shoe.", "振り返してくれた。靴で。", Laughing);
        Sound("blizzard");
        Walk(PLAYER, "face-up");
        Tint(200, 200, 200, 0, 3);
        // Set before leaving, since SnowPass waits on this flag for its scene. The player comes
        // back one tile below the cairn there, at 11,8, looking up at it.
        Set(OstreyPage.VERSE_IS_REMEMBERED);
        Ends(MapIds.SNOW_PASS, SnowPass.CAIRN_X, SnowPass.CAIRN_Y + 1, Up);
    }
}
