using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ParcelCellar
{
    private Switch FragileSleeps => Own(0);
    private Switch FirstChest => Own(1);
    private Switch SecondChest => Own(2);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[22, 23])
            Step(x, 4, () => Go(10, 20, 16, Left));
        Spot(4, 5, () => Go(9, 41, 15, Down)).IsWalkedInto();

        Foe(Cast.Creature("Paper Moth"), 11, 8, 1120);
        Foe(Cast.Creature("Paper Moth"), 18, 8, 1122);
        Foe(Cast.Creature("Ink Mouse"), 6, 12, 1121);
        Foe(Cast.Creature("Ink Mouse"), 15, 17, 1123);

        Prop("parcel", 22, 17, () =>
        {
            Text("FRAGILE. The parcel is shaking.", "「こわれもの」。小包が震えている。");
            Duvo("It's all right. I don't open them.\nThat's the whole job.", "大丈夫。開けないから。\nそういう仕事なんだ。", Smiling);
            Text("\"Everybody SAYS that!\"", "「みんな、そう言うの！」");
            Fight(900, canEscape: false);
            Set(FragileSleeps);
            Duvo("There. This side up.", "よし。天地無用、と。");
            Give(1099);
        }).When(FragileSleeps, () => Text("It hums in its sleep, this side up.", "寝息をたてている。天地、異状なし。"));
        Chest(24, 6, FirstChest, 42, 2);
        Chest(12, 14, SecondChest, 1210);

        Sign(7, 4, "\"Gone away.\" \"Gone away.\"\n\"Gone, but not far.\"", "「転居」「転居」\n「転居、すぐそこ」");
        Sign(16, 4, "Unclaimed since Tuesday.", "火曜日から保管中。");
        Sign(9, 9, "To: Mother. From: Me.\nThere must have been more on it, once.", "母へ。わたしより。\n昔はもっと書いてあったのだろう。");
        Sign(19, 19, "Contents: one umbrella.\nWhat is an umbrella for?", "中身：傘。\n傘って、何に使うんだろう。");
        Sign(2, 16, "\"Do not open before Wednesday.\"", "「水曜日まで開けないこと」");
    }
}
