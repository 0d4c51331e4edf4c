/*
 * Fills the gully with ways out, people, foes, chests and signs, and stages three hens that block
 * bridges. Play places everything and calls TheHens, which hands each bird's places, words and
 * number to Hen. The switch from HenSleeps decides which of a bird's two figures is there: the one
 * on the bridge or the one in the nest. Tiles here are on the same grid as in Paint, so moving a
 * bridge, nest or sign there means moving its event here.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DiansGully
{
    /// <summary>
    /// Names its map outright, so the switch means the same hen from whichever page it is asked.
    /// Numbers 0 to 2 are the hens'; keep them free of other uses.
    /// </summary>
    public static Switch HenSleeps(int number) => OfMap(MapIds.GULLY, number);

    protected override void Play()
    {
        // Two tiles wide from column 14, on the last of 48 rows, where the track leaves the map.
        // The way north does the same at columns 8 and 9 of row 0.
        Exit(14, 47, 2, Down, MapIds.BRENNAS, 11, 1);
        Exit(8, 0, 2, Up, MapIds.PELLUNA, 12, 36);
        Door(27, 8, MapIds.STATUE_GARDEN, 13, 17);
        TheHens();
        Person(Cast.Villager(26), 18, 42, Down, "I'm afraid of bridges. So I've lived here for eleven years. It's roomy.",
            "橋が怖くてね。ここに十一年住んでる。意外と広いよ。");
        Person(Cast.Villager(18), 26, 27, Left, () =>
            {
                Say("Brenna's hen farm. I only feed them. From here. With a sling.", "ブレナの養鶏場さ。おれは餌をやるだけ。ここから。投石器でね。");
                Say("Whoever the cross one glares at turns to stone, shield or no shield. Go with somebody who can get you up.",
                    "ぷんぷんメンドリににらまれたら、盾があっても石になる。起こしてくれる仲間と行きな。");
            })
            .When(Own(2), () => Say("All three asleep! I went right up and stroked one. I've still got the hand.", "三羽とも寝た！ そばまで行って、なでたんだ。手はまだある。"));
        Person(Cast.Hen, 24, 28, Down, () => Sound("hen")).Strolls();
        Foe(TroopIds.GULLY_CUB, 16, 41);
        Foes(TroopIds.GULLY_HAWKS, "7,28 8,14");
        Foe(TroopIds.GULLY_PHANTOM_AND_HAWKS, 27, 12);
        Foe(TroopIds.GULLY_CUB_AND_HAWK, 22, 29);
        // Two at a time: on a bridge nobody could get past them.
        NoCreatures("9,32 10,32 9,37 10,37 12,27 12,28 17,27 17,28 21,15 22,15 21,19 22,19 15,11 15,12 18,11 18,12 8,4 9,4 8,8 9,8");
        Chest(31, 12, Own(4), DAY_STAMP);
        Chest(2, 28, Own(5), 1213, 2);
        Node(14, "24,44 5,31 9,16");
        Sign(13, 40, "DIAN'S GULLY. Two at a time on the bridge.\nGates count as two.", "ディアンの谷。橋は二人ずつ。\n門は二人と数えます。");
        Sign(12, 2, "North: Pelluna. You'll smell the soup.", "北：ペルーナ。スープの匂いで分かります。");
        Sign(25, 10, "STATUE GARDEN. Below, in chalk:\n\"Don't look. It's not her fault.\"", "石像の庭。下にチョークで：\n「見ないで。あの子は悪くない」");
        Sign(30, 10, "He looked.", "見たらしい。");
        Sign(26, 31, "A well. The bucket comes up with a cloud in it.", "井戸。汲むと、桶に雲が入ってくる。");
        Sign(29, 28, "Three eggs. One shivers, one sniffs,\nand one would like a word with you.", "たまごが三つ。ひとつは震え、ひとつは鼻をすすり、\nひとつは何か文句があるらしい。");
    }

    private void TheHens()
    {
        // The first place is on the bridge, the second in the nest. The nests 6,41 and 25,14 and
        // 5,3 match the great nests that Paint puts down, in hen order.
        Hen(0, "Cold Hen", (9, 35), (6, 41), () =>
        {
            Flash(20, 26, 31, 0.5);
            Sound("ice");
            Say("B-b-bok.", "コ、コ、コッ");
            Mira("Frost on the ropes. Locally. Very locally.", "綱に霜。局地的だ。きわめて局地的だ。", Doubtful);
        }, () => Text("She sleeps, and has begun to drip.", "眠っている。しずくがたれはじめた。"));
        Hen(1, "Sick Hen", (21, 18), (25, 14), () =>
        {
            Flash(18, 28, 12, 0.5);
            Sound("poison");
            Say("Bokk… bok… BOKTCHOO.", "コッ……コッ……コックション！");
            Corin("Not on the coat, my dear. It's the only evening I own.", "上着はよしておくれ。一張羅の夜なんだ。", Frightened);
        }, () => Text("She is sleeping it off.", "寝て治すつもりらしい。"));
        Hen(2, "Cross Hen", (8, 7), (5, 3), () =>
        {
            Shake(4, 0.5);
            Say("BOK!", "コケッ！");
            Aldric("She is guarding a bridge, and nobody has relieved her. Allow me.", "橋を守って、交代が来ないのですね。私が代わりましょう。", Determined);
        }, () => Text("One wing over her eyes, like somebody who has had a day.", "片方の翼で目をおおっている。\n一日働いた人のように。"));
    }

    /// <summary>She fills the bridge until she is beaten, and then flaps off to her nest.</summary>
    private void Hen(int number, string name, (int X, int Y) bridge, (int X, int Y) nest, Action greeting, Action asleep)
    {
        // Troops are found by counting on from the first, so number 1 fights COLD_HEN + 1. The
        // hens must keep the order of their troops.
        const int FIRST_HEN = TroopIds.COLD_HEN;
        // Greeting, fight, flight, then the records. The switch both ends the blockade and keeps
        // her from being fought and counted in PUT_TO_BED again, so Add and Set belong together.
        Large(name, bridge.X, bridge.Y, () =>
        {
            Sound("hen", 100, 70);
            greeting();
            BossFight(FIRST_HEN + number);
            Sound("wings");
            Flash(31, 31, 31, 0.6);
            Add(PUT_TO_BED, 1);
            Set(HenSleeps(number));
        }, gone: HenSleeps(number));
        // Waits on the very switch that removes the hen from the bridge, so she is in one place or
        // the other and not in both. The snoring starts with it.
        Large($"{name} asleep", nest.X, nest.Y, asleep, since: HenSleeps(number));
        Snores(nest.X, nest.Y, HenSleeps(number));
    }
}
