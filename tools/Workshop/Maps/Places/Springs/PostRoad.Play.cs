using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class PostRoad
{
    /// <summary>It lies beside the gate, where nobody can pass.</summary>
    private const int ROCK = 16;

    private Switch ChestByTheBrook => Own(0);

    protected override void Play()
    {
        Exit(9, 91, 2, Down, 9, 26, 1);
        Exit(9, 0, 2, Up, 25, 12, 96);
        Exit(26, 29, 2, Right, 22, 1, 23);

        Person(Cast.Oswin, 11, 88, Down, () =>
        {
            Oswin("Everything for the road! Except more road.\nThere's plenty.", "旅の品なら何でも！ 道のほかはね。\n道は足りてる。");
            Trade(28);
        });
        TheGate();

        Foe(Cast.Goose, 6, 78, 1140);
        Foe(Cast.Goose, 13, 67, 1141);
        Foe(Cast.Goose, 7, 60, 1142);
        Foe(Cast.Goose, 12, 40, 1140);
        Foe(Cast.Duck, 5, 73, 1143);
        Foe(Cast.Goose, 13, 24, 1142);
        Node(4, "4,61 15,49 3,38 15,19");
        Node(5, "12,14 6,13");
        Chest(17, 74, ChestByTheBrook, 1210, 2);

        Person(Cast.Villager(7), 13, 53, Left, "They sold the wall, stone by stone.\nNobody wanted the gate. He came with it.", "壁は石ひとつずつ売れたんだ。\n門だけ残った。門番つきでね。");
        Person(Cast.Villager(13), 13, 63, Down, "We're camping. We're waiting till it gets dark\nenough for stories.", "キャンプ中。怖い話ができるくらい、\n暗くなるのを待ってるんだ。")
            .AfterEight(() => Say("Right. Once upon a time, it was four o'clock…", "よし。むかしむかし、四時のことでした……"));
        foreach (var (x, y) in new[] { (11, 84), (6, 66), (14, 58), (7, 47), (9, 35), (14, 24), (12, 17), (8, 5) })
            Sign(x, y, "A milestone. It remembers that it had a number.", "里程標。数字があったことは覚えているらしい。");
        Sign(8, 87, "South: Ambren. North: later.", "南：アンブレン。北：またこんど。");
        Sign(12, 29, "East: Springs. Rest, warmth, darkness.\nThe last word has been scratched out.", "東：泉。休息、ぬくもり、暗やみ。\n最後の言葉は引っかかれて消えている。");
        Sign(12, 80, "It points at the sky. The crows find that clever.", "空を指している。カラスは感心している。");
    }

    private void TheGate()
    {
        Large("castle gate", 8, 49, Knock, ALDRIC_CAME_ALONG);
        Person(Cast.Aldric, 11, 48, Down, Knock).Gone(ALDRIC_CAME_ALONG);
        // The rest of the story needs him, and whoever has manners enough to be ashamed.
        for (var x = 0; x < WIDE; x++)
            if (x != ROCK)
                Step(x, 46, WalkedRound).Gone(ALDRIC_CAME_ALONG);

        void Knock()
        {
            Text("A castle gate, in a meadow. There is no wall.\nOne can walk round it.", "牧場に、城の門。壁はない。\n横を通ればいい。");
            Ask(null, "It has a very clean knocker.", "とてもきれいなノッカーがついている。",
                ("Knock", "ノックする", () =>
                {
                    Sound("door knocker");
                    Wait(0.8);
                    Aldric("Who goes there? …Please.", "何者です？ ……恐れ入りますが。");
                    Duvo("Post. You know there's no wall?", "郵便です。壁がないの、知ってますよね？", Doubtful);
                    AldricComesAlong();
                }),
                ("Walk round it", "横を通る", () => Text("Somewhere behind the gate, somebody sighs politely.", "門の向こうで、誰かが礼儀正しくため息をついた。")));
        }

        void WalkedRound()
        {
            Walk(PLAYER, "face-down");
            Aldric("Excuse me. That was round.\nThe gate is here.", "失礼。いま、横を通られましたね。\n門はこちらですが。", Surprised);
            Duvo("There's no wall.", "壁、ないですよね。", Doubtful);
            AldricComesAlong();
        }

        void AldricComesAlong()
        {
            Aldric("There is a gate, and it is mine. I may not leave it\nuntil I'm relieved. This evening.", "門があり、私の持ち場です。\n交代が来るまで離れられません。\n今夕まで。");
            Duvo("It's always four… it WAS always four.", "ずっと四時……だったんだけどね。", Surprised);
            Aldric("It struck five. I heard it.\nSo the evening is on its way.", "五時の鐘を聞きました。\nつまり、夕方は来つつある。", Surprised);
            Wait(0.6);
            Aldric("I may not leave the gate.", "門は離れられません。", Doubtful);
            Wait(0.8);
            Sound("heavy hit");
            Shake(3, 0.5);
            Aldric("So I'm bringing it.", "ですから、持っていきます。", Determined);
            Dark();
            Sound("gate");
            Set(ALDRIC_CAME_ALONG);
            Join(2);
            Wait(0.4);
            Light();
            QuestDone(4, 1);
            Tutorial(Tutorials.Taunt);
        }
    }
}
