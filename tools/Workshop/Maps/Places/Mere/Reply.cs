using Quillmere.Workshop.Kit;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>White, and silent. The floor is a sheet of paper, and for once the carrier is the one who writes.</summary>
internal sealed partial class Reply() : MapPage(337, 20, 15)
{
    private const int RULES = 60, PUDDLE = 5;

    private Switch IsUp => Own(0);
    private Switch WillAnswer => Own(4);
    private Switch HasRead => Own(5);
    private Switch HasRunOut => Own(6);

    protected override void Paint(Landscape land) => land.Show(() =>
        new Canvas(land.Columns * Landscape.TILE, land.Rows * Landscape.TILE).Fill(Notepaper.WHITE)
            .Draw(Notepaper.Blot(22, 3), 232, 126).Draw(Notepaper.Blot(5, 1), 196, 166).Draw(Notepaper.Blot(3, 2), 60, 196).Draw(Notepaper.Blot(7, 4), 250, 200));

    protected override void Enter()
    {
        Surround(Notepaper.WHITE);
        Vanish();
    }

    protected override void Play()
    {
        var duvo = Prop("fallen 0", 9, 8).On(EventLayer.BelowCharacters).Gone(IsUp);
        Someone[] three =
        [
            Fallen(1, Cast.Aldric, 3, () => Aldric("I have been hit by a great many things. Never by \"I kept your cup\".",
                "いろいろな物に打たれてきましたが、「カップは取ってある」は初めてです。", Tired)),
            Fallen(2, Cast.Mira, 5, () => Mira("We hit him until he said it all. And he's still here. I don't… I don't know what comes next.",
                "全部言わせた。なのに、まだいる。この先は……分からない。", Sad)),
            Fallen(3, Cast.Corin, 7, () => Corin("Listen. That's the rest, after the last note. He's waiting for something.",
                "聞いてごらん。最後の音のあとの、休符だ。何かを待ってる。", EyesShut)),
        ];
        Opening(Own(7), () => ComesTo(duvo));
        Large("Baramon", 16, 9, () => If(Count >= three.Length, () => Once(WillAnswer, OneIsForHer, () => Baramon("Take your time. I did.", "ゆっくりでいい。わたしも、そうした。")),
            () => Duvo("The others first.", "先に、みんなを。", Tired)), gone: HasRead);
        Beckons(16, 7, Count >= three.Length, WillAnswer);
        Large("Baramon asleep", 16, 9, null, since: HasRead, gone: HasRunOut);

        Someone nash = Extra(), ilse = Extra(), letter = Prop("the reply", 0, Companions.WINGS).On(EventLayer.AboveCharacters);
        Add("First line", MARGIN, 1).When(WillAnswer, () => Offstage(() =>
        {
            Set(Own(8));
            TheLetter(three);
            TheLastRound(nash, ilse, letter);
            HeReads();
        })).IsNotSeen().LiesInTheWay().Gone(HasRunOut);
        Beckons(MARGIN, 2, WillAnswer, Own(8));
        Large("Tuesday", 17, 8, () => Offstage(Wednesday), since: HasRunOut, gone: Own(9));
        Beckons(17, 7, HasRunOut, Own(9));
    }

    private Someone Fallen(int number, Figure who, int x, Action firstWords) => Prop($"fallen {number}", x, 9, () => Offstage(() =>
    {
        Duvo("Up you get.", "ほら、立って。", Smiling);
        Set(Own(number));
        Add(Count, 1);
        Wait(0.6);
        firstWords();
    })).Called(Cast.NameOf(who)).Comes(Own(number), who, Up, () => Emote(ME, Mark.Silence)).Moves(MoveType.Stationary, 4);

    private void ComesTo(Someone duvo)
    {
        ShowPlayer(false);
        LayPicture(RULES, "Reply Rules", 160, 120);
        Tint(100, 100, 100, 100, 4);
        Wait(1);
        Sound("ink drips", 50);
        Baramon("…There. That was all of it. I'm sorry. I didn't mean it to be so loud.", "……これで全部だ。ごめん。あんな大声のつもりじゃなかった。");
        Emote(duvo, Mark.Silence, 1.6);
        Set(IsUp);
        ShowPlayer();
        Wait(0.6);
        Walk(PLAYER, "face-right wait wait face-left");
        Duvo("Aldric? Mira? …Corin, you're not even humming.", "アルドリック？ ミラ？ ……コリン、鼻歌も聞こえないよ。", Frightened);
    }

    private void OneIsForHer() => Offstage(() =>
    {
        Baramon("There's one left. It's very small. It was stuck at the bottom.", "ひとつ、残っていた。とても小さい。底に、くっついていた。");
        Sound("paper folds", 60);
        Wait(1);
        Say("I used the best box I had. I made the air holes myself. I have thought about it every day.",
            "うちでいちばんいい箱にしました。空気穴は、自分であけました。毎日、そのことを考えています。");
        Wait(1.5);
        Duvo("…Who is that from?", "……差出人は？", Surprised);
        Baramon("It doesn't say. They never do. Now you'll go away, and I shall start filling up again.",
            "書いてない。どれも、そうだ。きみたちが帰ったら、わたしはまた、たまっていく。");
        Duvo("No. I know what you are. I've carried you all my life.", "ううん。あなたが何か、分かった。ずっと運んできたものだ。", Crying);
        Duvo("You're a letter. And nobody wrote back.", "あなたは手紙だ。誰も、返事を書かなかっただけ。", Sad);
        Aldric("We have no paper.", "紙がありません。");
        Mira("We're standing on it.", "今、その上に立っている。");
        Sound("ink");
        Duvo("And an arrow will do for a pen. One begins at the top, on the left. I've seen that much.",
            "ペンは、矢でいい。書き出しは、左のいちばん上。それくらいは知ってる。", Determined);
    });
}
