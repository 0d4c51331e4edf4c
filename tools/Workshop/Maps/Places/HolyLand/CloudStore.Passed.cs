using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Mira's result has faded. What the pen pressed into the paper shows only where a low light falls across it.
internal sealed partial class CloudStore
{
    public const int PASSED = 35;

    public static readonly Switch ENVELOPE_IS_OPEN = Story.Quest(PASSED, 0), HAS_PASSED = Story.Quest(PASSED, 4);
    private static readonly Variable READ = new(130 + 3 * PASSED), SHINING = new(131 + 3 * PASSED);

    private void TheEnvelope(Someone maranda)
    {
        maranda.When(Rainfall.IS_OVER, Opened).Looks(Cast.Maranda, Down)
            .When(ENVELOPE_IS_OPEN, () => Maranda("Open one of the three small jars, and go and stand\nwhere its light comes down. I shan't tell you.",
                "小さなびんをひとつ開けて、光の落ちる所に立ちなさい。\n口では、教えません。"))
            .When(HAS_PASSED, () => Maranda("A jar a day, and a small winter in due course.\nI've begun knitting. For everybody.",
                "一日にひとびん。いずれ、小さな冬も。\n編み物を始めました。全員のぶん。", Glad));
        foreach (var (i, light) in LowLight.ALL.Index())
        {
            var (number, isUsedUp) = (i + 1, Story.Quest(PASSED, i + 1));
            Prop($"jar of {light.Looks}", light.Jar.X, light.Jar.Y, () => Text(light.Label, light.Japanese))
                .When(ENVELOPE_IS_OPEN, () => LetOut(light, number))
                .When(isUsedUp).Shows("empty weather jar").Called(light.Name);
            // The patch on the floor is wider than a tile.
            foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, 0), (-1, 0), (1, 0), (0, 1)])
                Add($"Where {light.Name} falls", light.Falls.X + dx, light.Falls.Y + dy).When(SHINING.Is(number), () => ReadOn(isUsedUp)).IsNotSeen().LiesInTheWay();
        }
    }

    private void Opened()
    {
        Go(Id, 13, 9, Up);
        Out(Cast.Mira, 14, 7, Left);
        Mira("I have had this for six years.\nI thought that I would open it now. Here.", "これを、六年持ち歩きました。\n今、ここで開けようと思います。");
        Sound("letter opened");
        Wait(1.5);
        Emote(Out(Cast.Mira), Mark.Surprise);
        Mira("It's blank. The ink has faded. I left it too long.", "白紙だ。インクが消えている。遅すぎた。", Frightened);
        Maranda("I press hard when I'm cross. The dents will be\nthere. What does one need, to see a dent?", "私は、腹が立つと筆圧が上がるの。跡は残っています。\nへこみを見るには、何が要りますか？");
        Mira("…A low light, from the side. And dark all round.", "……横からの、低い光。まわりは暗く。");
        Maranda("I keep three, in the small jars along the carpet.\nOpen one, and stand where it comes down.",
            "低い光なら、じゅうたんのわきの小さなびんに三つ。\n開けて、光の落ちる所に立ちなさい。", Glad);
        Set(ENVELOPE_IS_OPEN);
    }

    private void LetOut(LowLight light, int number)
    {
        Text(light.Label, light.Japanese);
        Sound("jar opened");
        PutTheLightAway();
        foreach (var part in (ReadOnlySpan<int>)[25, 50, 75, 100])
        {
            Do($"/shadow {part} \"{light.ShadowPicture}\"");
            Wait(0.1);
        }
        Sound("moonlight", 60);
        Do($"/lightlayer 100 \"{light.LightPicture}\"");
        Set(SHINING, number);
    }

    private void PutTheLightAway()
    {
        Set(SHINING, 0);
        Do("/shadow 0");
        Do("/lightlayer 0");
    }

    /// <summary>Whichever light comes first, the words come in the worst order.</summary>
    private void ReadOn(Switch isUsedUp)
    {
        Out(Cast.Mira);
        Sound("page turn");
        Wait(1);
        Add(READ, 1);
        If(READ.Is(1), () =>
        {
            Mira(@"There's a word. Just one.\| ""Don't.""", @"一語、見える。終わりのほうだ。\|「……ないこと」", Surprised);
            Mira("Don't come back. Don't forecast. Don't bother.\nThe light's going. Another jar. Quickly.", "二度と来ないこと。予報をしないこと。\n光が消える。次のびんだ。早く。", Frightened);
        });
        If(READ.Is(2), () =>
        {
            Mira("\"…let it go to your head. M.\"", "「……いい気にならないこと。Ｍ」");
            Mira("Let WHAT? There's one word before it.\nSix letters. \"Failed\" has six letters.", "何に対してだ。その前に、あと一語。\n「合格」の上に、もう一字あるかどうか。", Doubtful);
        });
        If(READ.Is(3), AllOfIt);
        Set(isUsedUp);
        Sound("candle blown out");
        PutTheLightAway();
        If(READ.Is(3), Sorry);
    }

    private void AllOfIt()
    {
        Mira("I can't. You read it. You're the post.", "無理だ。読んでくれ。郵便屋だろう。", EyesShut);
        Duvo("I don't open them. That's the whole job.", "開けないよ。それが仕事だから。", Smiling);
        Wait(2);
        Text("\"Passed.\nDon't let it go to your head. M.\"", "「合格。\nいい気にならないこと。Ｍ」");
        Wait(1.5);
    }

    private void Sorry()
    {
        Go(Id, 13, 9, Up);
        var mira = Out(Cast.Mira, 14, 7, Left);
        Mira("You wrote this on the same day. After I had…", "これを、あの日に書いたんですか。私が、あんな……", Sad);
        Maranda("You were right. It was the best answer I ever had,\nand I went home and kicked a barometer.", "あなたが正しかった。あれほどの答案は初めてでした。\n帰って、気圧計を蹴りましたけどね。");
        Emote(mira, Mark.Silence, 1.4);
        Mira("I could have told you afterwards. Quietly.\nI'm sorry.", "あとで、そっと言えばよかったんです。\nごめんなさい。", Crying);
        Maranda("Full marks. Take your stamp, Forecaster.\nAnd do wear a scarf.", "満点です。切手をお持ちなさい、予報官。\nそれから、えりまきをなさい。", Glad);
        Set(HAS_PASSED);
        QuestDone(PASSED);
        Give(Goods.DAY_STAMP);
    }
}
