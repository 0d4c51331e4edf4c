/*
 * Twenty-four places are laid by walking along the table, and then the desk lets him write. Every
 * place has its own switch, which shows the plate and takes the step away, while Count says how
 * many are laid. After each one the step calls a shared scene that speaks at certain numbers. At
 * PLACES the desk runs Write, which sets FOURTH_LETTER_READ and leaves for HALLOW_HOUSE.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the fourth letter: a small, exact clerk lays twenty-four places, and writes to the other side of a war.</summary>
internal sealed class LetterFour() : LetterPage(MapIds.LETTER_4, 4, "night0")
{
    /// <summary>
    /// The places take one switch each from FIRST_SWITCH on, that is 16 to 39. More places would
    /// need more numbers after them.
    /// </summary>
    private const int LEFT = 4, A_SIDE = 12, PLACES = 2 * A_SIDE, FIRST_SWITCH = 16;

    /// <summary>
    /// Laid is compared for equality with Count, which goes up by one at a time, so each thought
    /// comes once. The last row has to be PLACES, as it sends him to the desk.
    /// </summary>
    private static readonly (int Laid, string English, string Japanese)[] THOUGHTS =
    [
        (3, "Spoon, knife, fork. One doesn't put the knives\ntoo close. One doesn't put them too far.", "さじ、ナイフ、フォーク。ナイフは、近すぎず。\n遠すぎず。"),
        (12, "High chairs for them, stools for us.\nDo they sit? Nobody has ever asked.", "あちらには高い椅子、こちらは腰かけ。\nお座りになるのだろうか。誰も聞いたことがない。"),
        (18, "No garlic. It's only a rumour.\nBut one is the host.", "にんにくは抜き。ただの噂だ。\nでも、こちらが招くのだから。"),
        (PLACES, "Twenty-four. It looks as if somebody might come.\nNow the desk.", "二十四。……本当に、誰か来そうに見える。\nさあ、机へ。"),
    ];

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Room { Floor = Floors.Flags(Material.Bone, 5), Wall = WallPapers.Castle(44), High = 44 }, Region.Box(1, 4, 18, 10))
            .Put("tall window", "4,3 8,3 11,3 15,3")
            .Put(new Table(A_SIDE) { Deep = 2, Cloth = Material.Bone, Runner = Material.Blood }, $"{LEFT},8")
            .Put(Cabinets.Dresser(2, "plates|glass"), "1,4 17,4")
            .Put(Cabinets.Desk(2, "ink papers taper"), "16,12")
            .Put(Cabinets.Counter(3, "plates plates linen tureen"), "1,13")
            .Put(Stores.Bin(2, Material.Bone), "7,13")
            .Put("candelabra", "1,8 18,8");
        for (var x = LEFT; x < LEFT + A_SIDE; x++)
            land.Put(Seating.Chair(Direction.Down), x, 5).Put(Seating.Stool(), x, 10);
    }

    protected override void Play()
    {
        Begins(Own(9), () =>
        {
            Text("Twenty-four places. Twelve for us.\nTwelve for the people we've been fighting.", "二十四人ぶんの席。こちらが十二。\n戦っている相手が、十二。");
            Text("Along one side of the table, and back along the other.", "食卓の片側を端まで。反対側を戻ってくる。");
        });
        // Nothing in the room starts this by itself. It runs when a step calls it, so the thoughts
        // are kept once and not in twenty-four copies.
        var thoughts = Add("Scene", 0, 0).When(null, () =>
        {
            foreach (var (laid, english, japanese) in THOUGHTS)
                If(Count.Is(laid), () => Text(english, japanese));
        }).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        for (var place = 0; place < PLACES; place++)
        {
            // Places 0 to 11 are the near side and 12 to 23 the far one, both from the left. Place
            // 14 is column 4 + 2 = 6, laid from row 6 with its plate on row 7, at pitch 90 + 42 =
            // 132. The pitch belongs to the place, not to the order in which he walks.
            var (isLaid, x, isFar, pitch) = (Chapter(3, FIRST_SWITCH + place), LEFT + place % A_SIDE, place >= A_SIDE, 90 + 3 * place);
            Step(x, isFar ? 6 : 9, () =>
            {
                Sound("Coins", 35, pitch);
                Set(isLaid);
                // Before the call, so that the third place laid finds 3 and gets its thought.
                // Count can't pass 24, as a laid place has no step left.
                Add(Count, 1);
                Call(thoughts);
            }).Called("Place").Gone(isLaid);
            Add("Plate", x, isFar ? 7 : 8).When(isLaid).Shows("laid place").On(EventLayer.AboveCharacters);
        }
        foreach (var x in (ReadOnlySpan<int>)[16, 17])
            Spot(x, 12, () => Text("Not yet. First the places, then the words.", "まだ。先に席、それから言葉。")).When(Count >= PLACES, Write);
        Beckons(16, 12, Count >= PLACES, FOURTH_LETTER_READ);
        Sign(7, 13, "The garlic. It will keep.", "にんにく。日持ちはする。");
    }

    private void Write()
    {
        Text("\"To House Hallow. Dinner, at eight.\nThere is an end to our quarrel for the first course.\"", "「ハロウ家さま。晩餐を、八時に。\n前菜は、仲直りです」");
        Sound("pen writes");
        Text("\"Please come hungry.\"", "「どうぞ、おなかをすかせておいでください」");
        Wait(0.6);
        Sound("pen writes");
        Text("\"We promise to wait.\"", "「お待ちすると、約束します」");
        Wait(1);
        Set(FOURTH_LETTER_READ);
        LeadsBackTo(MapIds.HALLOW_HOUSE, 22, 12);
    }
}
