/*
 * Sets out what can happen among the unclaimed parcels: two ways out, four groups of foes, two
 * chests, a handful of labels to read, and the shaking parcel in the oldest corner. Play registers
 * all of it, and TheFragileOne adds the warning, the parcel and its snoring. From there a yes
 * leads to PickItUp and the boss fight, after which FragileSleeps changes what the parcel does.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ParcelCellar
{
    private const int GREEN_SEAL = 1259, SCROLL = 1187;

    /// <summary>
    /// Own numbers the cellar's switches. 0 to 2 have names here, and 3 belongs to the tripwire
    /// below, so a new one must not take it.
    /// </summary>
    private Switch FragileSleeps => Own(0);
    private Switch FirstChest => Own(1);
    private Switch SecondChest => Own(2);

    protected override void Play()
    {
        // Both stair tiles lead to one spot, a step below the post house's own stairs at 21,16, so
        // that nobody arrives on a tile that sends them straight back.
        foreach (var x in (ReadOnlySpan<int>)[22, 23])
            Step(x, 4, () => Go(MapIds.POST_HOUSE, 21, 17, Down));
        Spot(4, 5, () => Go(MapIds.AMBREN, 41, 15, Down)).IsWalkedInto();

        Foe(TroopIds.CELLAR_MOTH, 11, 8);
        Foe(TroopIds.CELLAR_MOTHS, 18, 8);
        Foe(TroopIds.CELLAR_MOUSE, 6, 12);
        Foe(TroopIds.CELLAR_MOUSE_AND_MOTH, 15, 17);

        TheFragileOne();
        Chest(24, 6, FirstChest, 42, 2);
        Chest(12, 14, SecondChest, SCROLL);

        Sign(7, 4, "\"Gone away.\" \"Gone away.\"\n\"Gone, but not far.\"", "「転居」「転居」\n「転居、すぐそこ」");
        Sign(16, 4, "Unclaimed since Tuesday.", "火曜日から保管中。");
        Sign(9, 9, "To: Mother. From: Me.\nThere must have been more on it, once.", "母へ。わたしより。\n昔はもっと書いてあったのだろう。");
        Sign(19, 19, "Contents: one umbrella.\nWhat is an umbrella for?", "中身：傘。\n傘って、何に使うんだろう。");
        Sign(2, 16, "\"Do not open before Wednesday.\"", "「水曜日まで開けないこと」");
    }

    /// <summary>Far too much for one carrier on her first day, and everything says so.</summary>
    private void TheFragileOne()
    {
        // One wide and two high, it fills the passage from side to side. That passage is the way
        // into the oldest corner, so the warning can't be walked around.
        Tripwire(16, 16, 1, 2, over: Own(3), () =>
        {
            Set(Own(3));
            Sound("growl", 50, 140);
            Shake(2, 0.5);
            Text("Chalked on the floor, in Ma's hand:\n\"NOT ALONE, DUVO. IT BIT NASH.\"",
                "床にチョークで、母さんの字。\n「デューヴォ、ひとりで行くな。ナッシュがかまれた」");
        });
        Prop("parcel", 22, 17, () =>
        {
            Walk(ME, "jump land");
            Text("FRAGILE. The parcel is shaking.\nThere are tooth marks on the inside of the string.",
                "「こわれもの」。小包が震えている。\nひもの内側に、歯形がある。");
            // The advice to come back later is given either way; without Aldric, Duvo says it
            // herself.
            If(Condition.IsWithUs(Hero.ALDRIC),
                () => Aldric("It is frightened, and has a great many teeth.\nOne should be well rested for this.",
                    "おびえています。歯も、たいへん多い。\nよく休んでから挑むべきかと。"),
                () => Duvo("That's a job for two. One of them\nwith something to hide behind.",
                    "これはふたりがかりの仕事だな。\nひとりは、隠れられる物を持ってる人。", Doubtful));
            Ask(Cast.Duvo, "Pick it up?", "持ち上げる？", ("Pick it up", "持ち上げる", PickItUp), ("Come back stronger", "強くなってから来る", null));
        }).When(FragileSleeps, () => Text("It hums in its sleep, this side up.", "寝息をたてている。天地、異状なし。")).Called("Fragile");
        Snores(22, 18, FragileSleeps);
    }

    private void PickItUp()
    {
        Duvo("It's all right. I don't open them.\nThat's the whole job.", "大丈夫。\n開けないよ。それが仕事だから。", Smiling);
        Say("Everybody SAYS that!", "みんな、そう言うの！");
        // Once this switch is set, touching the parcel gives its sleeping line and no longer leads
        // here, so there is neither a second fight nor a second seal.
        BossFight(TroopIds.FRAGILE, changes: () => Set(FragileSleeps));
        Duvo("There. This side up.\nIts seal has come off.", "よし。天地無用、と。\n封が取れちゃったね。");
        Give(GREEN_SEAL);
    }
}
