using static Quillmere.CharacterSpecializationClass;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Each of the four chooses once, for good, what to become: in a scene of their own chapter that nobody can miss. Who has an older
/// save and is past that place remembers the question at the next post pillar.
/// </summary>
internal sealed class Crossroads : SceneBook
{
    private static readonly Switch KNOWS_THE_STAMPS = new(39);

    public static readonly Crossing[] ALL =
    [
        new(Cast.Aldric, Hero.ALDRIC, Chapter: 2, Chooses: 11, new(35),
            ("I was relieved, and nobody has told me what I am now. Might I think aloud?", "交代して以来、自分が何者なのか、誰も命じてくれません。少し、考えても？"),
            new(Paladin, "I'll keep the gate. Not on orders. I like what stands behind it.", "門は、持っていきます。命令ではなく。うしろに立つ方々が、好きなので。", Smiling),
            new(Berserker, "I'll put the gate down. …Two hands! They seem to come as a pair.", "門を、下ろします。……手が、二本。対になっていたのですね。", Surprised)),
        new(Cast.Duvo, Hero.DUVO, Chapter: 3, Chooses: 12, new(36),
            ("Lady Hallow asked me what I am. I never told her. I'd like to know, too.", "ハロウ夫人に「あなたは何者」って聞かれて、答えてなかった。わたしも知りたい。"),
            new(Ranger, "I'm somebody who looks closely. And then knocks.", "よく見る人。それから、ノックする人。", Determined),
            new(Valkyrie, "I carry things. Lately it's people. They weigh less if you sing.", "運ぶ人。最近は、人も。歌うと、ちょっと軽くなるんだ。", Smiling)),
        new(Cast.Mira, Hero.MIRA, Chapter: 4, Chooses: 13, new(37),
            ("Tova asked if I'm from the Weather. I said that I only forecast it. I'd like to correct that.",
                "トーヴァに「お天気の人か」と聞かれ、予報だけだと答えた。訂正したい。"),
            new(Elementalist, "I'll take the whole sky. I shan't apologise. Not before Thursday.", "空を、まるごと引き受ける。謝らない。少なくとも、木曜までは。", Determined),
            new(BattleMage, "Then I'll hit it. With the umbrella. It has had a hundred years' warning.", "なら、叩く。この傘で。警報なら、百年前から出ている。", Determined)),
        new(Cast.Corin, Hero.CORIN, Chapter: 5, Chooses: 14, new(38),
            ("That aunt in Pelluna offered me two soups. I never chose. It keeps coming up.", "ペルーナのおばさんのスープ、どっちにするか決めてなかった。まだ胸につかえてるよ。"),
            new(Healer, "The warm one. Somebody ought to sing for those who stay.", "温かいほうを。残った人のために歌う者も、要るからね。", Smiling),
            new(Occultist, "The dark one. Just a cup. One does like company at night.", "暗いほうを。一杯だけ。夜には、連れがほしいもの。", EyesShut)),
    ];

    public static Crossing Of(Figure hero) => Array.Find(ALL, crossing => crossing.Hero == hero) ?? throw new ArgumentException($"{hero} has nothing to choose.");

    protected override void Scenes()
    {
        foreach (var crossing in ALL)
            Write(crossing.Chooses, $"{crossing.Hero.Faces} chooses", () => Choose(crossing));
    }

    private void Choose(Crossing crossing)
    {
        Do($"/spec {crossing.Hero.Faces}");
        Wait(0.3);
        Set(crossing.IsOver);
        foreach (var way in (ReadOnlySpan<WayOfLife>)[crossing.Left, crossing.Right])
            If(Condition.IsA(crossing.Member, way.Class), () => Speak(crossing.Hero, way.English, way.Japanese, way.Face));
        If(Condition.Has(Goods.DAY_STAMP) & !KNOWS_THE_STAMPS, () =>
        {
            Set(KNOWS_THE_STAMPS);
            Text("Whoever has a class can use First Day Stamps. They are spent under Skills, in the menu.", "クラスを選んだ仲間には、初日印が使えます。\nメニューの「スキル」でどうぞ。");
        });
    }
}

/// <param name="Chapter">In which the main road leads there.</param>
/// <param name="Chooses">The common event: the choice, and a word on it.</param>
/// <param name="Remembers">What brings it up when the place has been passed.</param>
internal sealed record Crossing(
    Figure Hero, int Member, int Chapter, int Chooses, Switch IsOver, (string English, string Japanese) Remembers, WayOfLife Left, WayOfLife Right);

/// <summary>A class, and what somebody says who has chosen it.</summary>
internal sealed record WayOfLife(CharacterSpecializationClass Class, string English, string Japanese, Face Face);
