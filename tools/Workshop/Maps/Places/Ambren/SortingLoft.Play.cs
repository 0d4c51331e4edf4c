/*
 * Plays the opening of the story in the loft and keeps the player there until the third letter is
 * found. Enter prepares the screen, and Play sets out people, things and signs whose states follow
 * shared story switches. Opening leads into Morning, which locks crawling. Ma or the shelf unlocks
 * it again, crawling under the shelf sets FOUND_THE_THIRD, and that switch opens the stairs.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class SortingLoft
{
    /// <summary>It's still dark.</summary>
    protected override void Enter()
    {
        // Morning tints to the same values, but here they apply at once and nothing waits for
        // them. Without the bag the tint is left to Morning, so the room isn't lit before the
        // curtain opens.
        If(HAS_THE_BAG, () => Tint(100, 100, 100, 100, 0, wait: false));
        Surround("night0");
        Vanish();
    }

    protected override void Play()
    {
        Person(Cast.MaTully, 13, 8, Right, () =>
        {
            Ma("Under the shelf. I'd go myself,\nbut I'd stay there.",
            "棚の下だよ。あたしが行ってもいいけど、\n出てこられなくなる。");
            Do("/enableactions");
        })
            .When(FOUND_THE_THIRD, () => Ma("Down you go. I'll be at the counter before you.\nDon't ask how.",
                "さあ、下へ。窓口には、あたしが先だよ。\nどうやってかは聞かないの。", Glad))
            .Gone(MA_IS_AT_THE_COUNTER);
        // Morning needs this variable to hide the sleeper by event number in the middle of the
        // scene. HAS_THE_BAG is what keeps the bed empty on later visits.
        var sleeper = Prop("Duvo in bed", 15, 7).On(EventLayer.AboveCharacters).When(HAS_THE_BAG).IsNotSeen();
        Opening(HAS_THE_BAG, () => Morning(sleeper));

        Prop("corner of a letter", 8, 11).On(EventLayer.BelowCharacters).Gone(FOUND_THE_THIRD);
        // Cell 8,11 is the middle of the low shelf, which Paint puts at 7,11 and which is three
        // cells wide. A player who stands gets the hint and the lesson. One who crawls needs
        // "ghost" to pass into the shelf, and turns round to come out the same way.
        Spot(8, 11, () =>
        {
            Duvo("There's a letter under there.\nIt got in standing up. I won't.", "下に手紙がある。\n立ったままじゃ入れないな。");
            Do("/enableactions");
            Tutorial(Tutorials.Crawl);
        }).When(CRAWLING, () =>
        {
            Walk(PLAYER, "ghost step solid");
            Sound("paper folds");
            Duvo("Got you.", "つかまえた。", Glad);
            Walk(PLAYER, "ghost turn-round step solid");
            Text("\"The Lodger. Under the Inn, Ambren.\"", "「アンブレン　宿屋の床下　間借り人さま」");
            Duvo("Him, the baker, and Skipper Odile on her stilts.\nThree.", "この人と、パン屋さんと、高床の舟の\nオディール船長。これで三通。");
            Set(FOUND_THE_THIRD);
        }).IsWalkedInto().When(FOUND_THE_THIRD, () => Text("Dust, and the shape of a letter in it.", "ほこり。手紙のかたちに、そこだけ無い。")).Called("Shelf");

        // Both steps hold the player back until FOUND_THE_THIRD is on, so these stairs can't be
        // taken with only two letters.
        foreach (var x in (ReadOnlySpan<int>)[3, 4])
            Step(x, 12, () => Duvo("Two letters. Ma said three.", "手紙は二通。母さんは三通って言った。", Doubtful))
                .When(FOUND_THE_THIRD, () => Go(MapIds.POST_HOUSE, 21, 6, Down));

        // Columns 3, 5, 7, 9 and 11 are those of the pigeonholes in Paint. Move the two together.
        Sign(3, 4, "M: Monday. T: Tuesday.\nT is rather full.", "月曜。火曜。\n「火曜」はぎゅうぎゅうだ。");
        Sign(5, 4, "W: Wednesday.\nEmpty. Dusted daily.", "水曜。\nからっぽ。毎日はたきがけ。");
        Sign(7, 4, "R: Returned. Addressee unknown.", "「返送」：あて所に尋ねあたりません。");
        Sign(9, 4, "P: Pell. Q: Quince.\nSomebody has nailed a board between them.", "「ペル」と「クインス」。\n誰かが間に板を打ちつけている。");
        Sign(11, 4, "Z: Zzz.", "「す」：すやすや。");
        Spot(14, 8, () =>
        {
            Text("A label, faded. \"To: the Post House, Ambren.\nHandle gently. Insured for two coins.\"",
                "色あせた荷札。「アンブレン郵便局ゆき。\n取扱注意。保険金額、二コイン」");
            Text("Where the sender should be,\nthere is only a pale stain.", "差出人の欄には、\n白っぽいしみがあるだけ。");
            Duvo("I was a very small parcel.", "とても小さな小包だったんだ。", Smiling);
        });
        Spot(13, 3, () => Text("A postcard from Pelluna: \"It's four o'clock here, too!\"", "ペルーナからの絵はがき。「こっちも四時だよ！」"));
        Sign(13, 13, "They are waiting to be collected.\nYou know how that is.", "引き取りを待っている。\nその気持ちは、よく分かる。");
    }

    /// <summary>A clock ticks and does not go. Then the light arrives like a bucket of water, in time with the harp of "Ma's Theme".</summary>
    private void Morning(Someone sleeper)
    {
        // The sleeper stands in for the player until the curtain is open. The player is shown
        // again only after the sleeper is hidden and the new place is set, or Duvo would be seen
        // twice.
        ShowPlayer(false);
        Join(Hero.DUVO);
        Set(BLINKS);
        // Nobody crawls before there is a reason to.
        Do("/disableactions");
        UsualBattleMusic();
        Wait(0.5);
        Do("/credits intro-harrowlark 0.8");
        Wait(2.8);
        Do("/credits clear 0.8");
        Wait(1.2);
        ShowChapter(0);
        Wait(0.3);
        Sound("curtain torn open");
        Flash(31, 31, 28, 0.5);
        Tint(100, 100, 100, 100, 0.3);
        Ma("Up, parcel! It's four o'clock.", "起きな、小包！ 四時だよ。");
        Duvo("It's always four o'clock.", "いつだって四時でしょ。", Tired);
        Ma("Then you're late every time.", "じゃあ、毎回遅刻だね。", Cross);
        Do($"/hideevent {(int)sleeper}");
        Place(PLAYER, 15, 9, Down);
        ShowPlayer();
        Sound("landing", 60);
        Wait(0.4);
        Ma("Bag, bow, breakfast. In that order.", "かばん、弓、朝ごはん。この順番。");
        Duvo("Which one is breakfast?", "朝ごはんって、どれ？", Doubtful);
        Ma("The one you have on the way.", "歩きながら食べるやつだよ。", Glad);
        FadeMusic(2.5);
        Ma("Three letters for the town. The third one\nslid under the shelf. You bend. I don't.",
            "町あてに三通。三通目は棚の下に\nすべりこんだ。あんたはかがめる。あたしはかがめない。");
        Music("Four O'Clock", 800);
        Quest(1);
        Wait(1);
        Tutorial(Tutorials.QuestMenu);
    }
}
