/*
 * Holds the events of two maps: the gully with its three hens, and the statue garden with its
 * basilisk. The hens come from the table HENS, which TheHens turns into figures that talk, fight
 * and then fall asleep. The basilisk is written out by hand, and a sleeping figure takes its place
 * afterwards. Each victory sets a switch that removes the creature and adds one to PUT_TO_BED. The
 * door in the gully and the steps in the garden lead to each other.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DiansGully
{
    /// <summary>Brenna's hens: where each sits, the troop, and what is wrong with it.</summary>
    private static readonly (string Hen, int X, int Y, int Troop, string English, string Japanese, string After, string Danach)[] HENS =
    [
        ("Cold Hen", 9, 27, 294,
            "\"Bok.\" (It's cold. The whole bridge is cold.)", "「コッ」（冷えている。橋まで冷えている）", "It sleeps, and the icicles fall off the rail.", "眠った。手すりのつららが落ちる。"),
        ("Sick Hen", 6, 19, 295,
            "\"Bokk… bok…\" (It's sick. It looks at you as if\nit were catching.)", "「ゴホッ……コッ」（具合が悪い。\nうつしてやる、という目つきだ）", "It sleeps it off. A feather comes down and says sorry.", "ぐっすり眠って治るらしい。\n羽根が一枚、すまなそうに落ちた。"),
        ("Cross Hen", 9, 5, 296,
            "\"BOK!\" (It's cross. It has been cross since the egg.)", "「コケッ！」（怒っている。卵のころから怒っている）", "It sleeps with one wing over its eyes, like somebody\nwho has had a day.", "片方の翼で目をおおって眠った。\n一日働いた人のように。"),
    ];

    protected override void Play()
    {
        // Row 43 is the last of this map's 44, and the northern way out lies on row 0. Both are
        // two tiles wide, like the path that Paint draws to them.
        Exit(14, 43, 2, Down, 51, 11, 1);
        Exit(8, 0, 2, Up, 107, 12, 30);
        TheHens();
        Person(Cast.Villager(18), 25, 21, Down, () => Text("Brenna's hen farm. I only feed them.\nFrom here. With a sling.", "ブレナの養鶏場さ。おれは餌をやるだけ。\nここから。投石器でね。"));
        Person(Cast.Villager(26), 18, 37, Up, () => Text("I'm afraid of bridges. So I've lived here\nfor eleven years. It's roomy.", "橋が怖くてね。ここに十一年住んでる。\n意外と広いよ。"));
        foreach (var x in (ReadOnlySpan<int>)[26, 27])
            Spot(x, 7, () => Text("A stair, into the rock. Somebody has scratched above it:\n\"Don't look. It's not her fault.\"", "岩の中へ続く階段。上に、誰かの落書き。\n「見ないで。あの子は悪くない」")).IsWalkedInto();
        // Leads to page 54, the statue garden. The way back arrives at 25,6, one tile below this
        // door, so nobody lands on the door itself.
        Door(25, 5, 54, 12, 16);
        Foe(Cast.Creature("Gully Hawk"), 11, 25, 1530);
        Foe(Cast.Creature("Bear Cub"), 19, 35, 1531);
        Foe(Cast.Creature("Gully Phantom"), 21, 24, 1532);
        Foe(Cast.Creature("Gully Hawk"), 21, 8, 1530);
        Chest(29, 5, Own(4), 1192);
        Chest(2, 23, Own(5), 1213, 2);
        Node(14, "22,40 27,9 4,26");
        Sign(12, 37, "DIAN'S GULLY. Two at a time on the bridge.\nGates count as two.", "ディアンの谷。橋は二人ずつ。\n門は二人と数えます。");
        Sign(12, 3, "North: Pelluna. You'll see it glow.", "北：ペルーナ。光っているので、わかります。");
        Sign(28, 22, "A well. The bucket comes up with a cloud in it.", "井戸。汲むと、桶に雲が入ってくる。");
    }

    private void TheHens()
    {
        // A hen's place in the table is also the number of her switch. Add new hens at the end: a
        // row put in the middle would give the later hens other switches.
        for (var i = 0; i < HENS.Length; i++)
        {
            var (hen, x, y, troop, english, japanese, after, danach) = HENS[i];
            // Read before the lambda, which then holds this hen's own switch and not the loop's
            // shared counter. The chests use Own(4) and Own(5), so a fifth row in HENS would share
            // a switch with the first of them.
            var sleeps = Own(i);
            Large(hen, x, y, () =>
            {
                Sound("hen");
                Text(english, japanese);
                // Comes before the fight, while the hen is still awake and nothing has been
                // counted.
                Do("/autosave");
                Fight(troop);
                // Whoever ran away leaves the hen awake and uncounted, and can try again. The flag
                // is cleared at once, or the next fight would be taken for an escape too.
                // Otherwise she sleeps, is counted, and has her last line.
                If(ESCAPED, () => Set(ESCAPED, on: false), () =>
                {
                    Set(sleeps);
                    Add(PUT_TO_BED, 1);
                    Text(after, danach);
                });
            }, gone: sleeps);
        }
    }
}

internal sealed partial class StatueGarden
{
    private const int BASILISK = 236;

    protected override void Play()
    {
        // Four steps side by side, because the way in is the box at columns 10 to 13 whose last
        // row is 17. They lead back to the tile below the gully's door.
        foreach (var x in (ReadOnlySpan<int>)[10, 11, 12, 13])
            Step(x, 17, () => Go(53, 25, 6, Down));
        Large("Basilisk", 16, 10, () =>
        {
            Text("In the middle of the party sits somebody\nwho has not dared to look up for a hundred years.", "茶会の真ん中に、百年のあいだ\n顔を上げられずにいる誰かが座っている。");
            Aldric("Madam, your eyes are very red.", "奥さま、目がたいそう赤い。", Sad);
            Text("(She has tried to close them. They're too dry.\nEveryone she asked for help sat down.)", "（閉じようとはした。乾いて、閉じないのだ。\n助けを求めた相手は、みんな座りこんだ）");
            Mira("They blame her for the elves, too.\nThe dates don't match. I checked.", "エルフの石化も、この子のせいにされている。\n日付が合わない。確かめた。", Determined);
            BossFight(BASILISK);
            // Switch and count are written straight after the fight, before the pause and the
            // closing lines.
            Set(BASILISK_SLEEPS);
            Add(PUT_TO_BED, 1);
            Wait(0.8);
            Text("She shuts her eyes. It takes a long time,\nand then it's quite easy.", "目が閉じていく。長い時間がかかって、\n最後は、すっと。");
            Text("Round the table, somebody of stone breathes out.", "食卓のまわりで、石の誰かが息をついた。");
        }, gone: BASILISK_SLEEPS);
        // Stands on the same tile and waits on the same switch as the figure above, so one
        // replaces the other.
        Large("Basilisk asleep", 16, 10, () => Text("She sleeps, with a napkin over her eyes.\nThe statues look less polite, and happier.",
            "ナプキンを目にのせて眠っている。\n石像たちは、行儀がくずれて、幸せそうだ。"), since: BASILISK_SLEEPS);
        // These signs explain things that Paint has put down: the stone elf is at 12,8 and a
        // statue at 17,8. Move them together.
        Sign(11, 10, "Tea for nine. It's still warm.\nStone keeps it.", "九人ぶんのお茶。まだ温かい。\n石は冷めにくい。");
        Sign(12, 8, "An elf, with a list. \"Tea at four.\nDinner at eight.\" She was on her way to both.", "リストを持ったエルフ。「四時、お茶。八時、晩餐」\nどちらにも行くつもりだったらしい。");
        Sign(17, 8, "A walker with a map. He's pointing at \"You are here\".", "地図を持った旅人。「現在地」を指している。");
        Chest(4, 12, Own(1), 1259);
        Node(11, "9,14 15,8");
    }
}
