/*
 * A child carries water from the well to the boat, the stick and the crab, one cup at a time.
 * CupIsFull passes between AtTheWell and Pour, each thing has a switch of its own, and Count says
 * how many have had theirs. At THIRSTY the scene Posted takes over, dries the puddles, sends the
 * letter and leaves for CLOUD_STORE.
 */
using static Quillmere.Direction;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the seventh letter: the sea has gone out and not come back, and somebody of seven sees to it, with a cup.</summary>
internal sealed class LetterSeven() : LetterPage(MapIds.LETTER_7, 7, "bone5")
{
    /// <summary>
    /// Must match the number of switches that Pour is given, here Own(2) to Own(4). With a higher
    /// number the letter would never be written.
    /// </summary>
    private const int THIRSTY = 3;

    private Switch CupIsFull => Own(1);

    protected override void Draw(Landscape land)
    {
        DryBay.Paint(land, 0);
        land.Put("rowing boat", "4,10");
    }

    protected override void Play()
    {
        Begins(Own(0), () =>
        {
            Say("The sea's gone out and it hasn't come back. Everybody's just LOOKING at it.", "海が出かけたまま、帰ってこない。おとなは、見てるだけ。");
            Say("I've got a cup. There's a well. The boat first, and the measuring stick, and the crab.", "コップがある。井戸もある。お舟と、ものさしと、カニさんにあげる。");
        });
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Add(SIDE, x, 3).Copies(Spot(x, 4, AtTheWell).Called("Well"));
        // The boat's three tiles share Own(2), so one cup does for all of them and counts once.
        // Three puddles appear below it, one for each tile.
        foreach (var x in (ReadOnlySpan<int>)[4, 5, 6])
            Thirsty(Spot(x, 10, () => Pour(Own(2), "There, boat. Float. …Go on.", "はい、お舟。浮いて。……ほら。")).Called("Boat"), Own(2), x, 11);
        Thirsty(Spot(15, 10, () => Pour(Own(3), "Nought. It was nought before, but now it's a wet nought.", "ゼロ。さっきもゼロ。でも、濡れたゼロ。")).Called("Stick"),
            Own(3), 15, 11);
        Thirsty(Prop("crab in ink", 10, 11, () => Pour(Own(4), "That's all there is. Don't drink it all at once.", "これしかないの。いっぺんに飲んじゃだめ。")).Called("Crab"),
            Own(4), 10, 12);

        // Points to the well until the first thing has been watered, and not while the cup is
        // full.
        Beckons(9, 3, Own(0), Count >= 1).Gone(CupIsFull);

        var postman = Extra().Looks(Cast.PostmanOfLongAgo, Left);
        Scene(Count >= THIRSTY, () => Posted(postman)).Gone(Rainfall.LETTER_IS_READ);
    }

    private void AtTheWell() => If(CupIsFull, () => Say("It's full. Walk SLOWLY.", "もういっぱい。そーっと歩くの。"), () =>
    {
        Sound("water_item");
        Set(CupIsFull);
        Say("One cup of sea.", "海、一ぱい。");
    });

    private void Thirsty(Someone one, Switch isWatered, int x, int y)
    {
        // This takes the place of Pour once the switch is on, so a second cup is neither spent nor
        // counted.
        one.When(isWatered, () => Say("You've had yours.", "あなたは、もうあげたでしょ。"));
        Add("Puddle", x, y).When(isWatered).Shows("wet patch").On(EventLayer.BelowCharacters).Gone(Own(5));
    }

    /// <summary>
    /// With a full cup the cup empties, the switch goes on and Count goes up by one. With an empty
    /// one nothing changes but the words.
    /// </summary>
    private void Pour(Switch isWatered, string english, string japanese) => If(CupIsFull, () =>
    {
        Sound("water1");
        Set(CupIsFull, on: false);
        Set(isWatered);
        Say(english, japanese);
        Add(Count, 1);
    }, () => Say("The cup's empty. The well's up by the house.", "コップがからっぽ。井戸は、おうちのそば。"));

    private void Posted(Someone postman)
    {
        Wait(1);
        Sound("steam", 60);
        // Takes all the puddles away at once. The switches of the watered things stay on.
        Set(Own(5));
        Emote(PLAYER, Mark.Silence, 1.5);
        Say("It's dried up. It wants somebody with a bigger cup.", "乾いちゃった。もっと大きいコップの人じゃないと。");
        Walk(PLAYER, "face-up wait*3");
        Emote(PLAYER, Mark.Surprise);
        // The same map again: it puts her at (13, 4), so that the postman, going left 5 from
        // column 19, stops beside her at 14.
        Go(Id, 13, 4, Up);
        Sound("pen writes");
        Wait(1);
        Text("\"Dear Weather, could it rain tonight?\nTova, 7.\"", "「お天気さま。こんや、雨をふらせてくれますか。\nトーヴァ、七さい」");
        Sound("post horn", 50);
        Place(postman, 19, 4, Left);
        Walk(postman, "ghost left*5");
        Walk(PLAYER, "face-right");
        Say("For the Weather? That's a long way up, miss.", "お天気あて？ ずいぶん高い所だね、お嬢さん。");
        Say("Will it get there by tonight?", "こんやまでに、とどく？");
        Say("I've only a handful. It'll be there by tonight. I promise.", "あと何通かだけだからね。今夜までに届くよ。約束する。");
        Sound("paper folds");
        Walk(postman, "right*3 wait*3 slower right*3");
        Dismiss(postman);
        Wait(1);
        // This is what ends the scene, as Count stays at THIRSTY. Ends brings up no light, so that
        // is left to CLOUD_STORE.
        Set(Rainfall.LETTER_IS_READ);
        Ends(MapIds.CLOUD_STORE, 13, 9, Up);
    }
}
