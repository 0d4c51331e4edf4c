/*
 * Peoples the cider house and labels its barrels. Chained calls add the lines that replace a
 * person's first one as the day goes on. Nothing here sets a switch, so the talk follows the clock
 * alone.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CiderHouse
{
    protected override void Play()
    {
        // Row 15 lies just below the hall's last row, 14. The target 30,34 is the tile under the
        // cider house door that the Orchards map has at 30,33.
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 15, () => Go(MapIds.ORCHARDS, 30, 34, Down));
        // She and the Quince at 15,11 sit on either side of the chalk line and change their lines
        // at the same hour, 17; move the two conditions together.
        Person(Cast.Pell, 10, 11, Up, "Ask him to pass the cheese.\nDon't say it's for me.", "あの人にチーズを取ってもらって。\n私が、とは言わないで。")
            .When(CLOCK >= 17, () => Say("He passed the cheese. HE passed the CHEESE.", "チーズをくれたの。あの人が、チーズを。"))
            .AfterEight(() => Say("In this light one can't see the chalk line.\nI may be sitting on their side.",
                "この暗さじゃ、チョークの線が見えないの。\nわたし、向こう側に座ってるかも。"));
        Person(Cast.Quince, 15, 11, Up, "Tell her the cheese is on OUR side.", "あちらに伝えて。チーズは「うち側」だって。")
            .When(CLOCK >= 17, () => Say("All that soup on one side, and all the bread\non the other. What were we thinking?",
                "スープは全部こっち、パンは全部あっち。\n何を考えてたんだろうな。"));
        Person(Cast.CiderMaker, 14, 7, Down, () =>
        {
            Say("I press for both. Pell apples on the left,\nQuince apples on the right.", "両家の分をしぼってます。\n左がペル、右がクインス。");
            Say("It all comes out of the same tap.\nPlease don't tell them.", "出てくる口は同じですがね。\n内緒ですよ。");
        }).AfterEight(() => Say("So THAT'S when people drink it.", "なるほど。これは、この時間に飲むものでしたか。"));
        Person(Cast.Cat, 13, 13, Down, () =>
        {
            Sound("meow");
            Text("The chalk line goes up one side of the cat\nand down the other.", "チョークの線は、猫の片側を上り、\n反対側を下りている。");
        });
        Sign(4, 4, "PELL. Vintage: four o'clock.", "ペル醸造。四時もの。");
        Sign(18, 4, "QUINCE. Vintage: slightly before four.", "クインス醸造。四時ちょっと前もの。");
        Sign(21, 4, "Somebody is asleep in this one.", "この樽では誰かが寝ている。");
    }
}
