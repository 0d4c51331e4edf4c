/*
 * Gives eleven arenas their spoken scenes. Each class passes its number, name and stage method to
 * Arena, some also the hours it is shown at, and overrides Play, which calls base.Play and then
 * ties lines to numbered cues. The table Arenas.ALL creates the fights, so a new class has to be
 * entered there too. Cue numbers belong to their own fight: 1 means something else in Reckoning
 * than in CrispsFight, and IS_SEEN_THROUGH has three different values. Each message is given in
 * English and then in Japanese, with at most one line break in either.
 */
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>Postman against dog.</summary>
internal sealed class DogYard() : Arena(156, "Dog yard", Arenas.DogYard, TimeOfDay.FROM_SUNSET)
{
    private const int TAKES_A_RUN = 5;

    /// <summary>
    /// What Arena itself does in Play comes first, here and in the other fights, and the cues are
    /// added to it. An override without the base call would lose that part.
    /// </summary>
    protected override void Play()
    {
        base.Play();
        Cue(TAKES_A_RUN, () =>
        {
            Speak(Cast.Buttons, "(He backs off. He lowers his head.\nHis whole bottom wiggles.)", "（あとずさりして、頭を下げた。\nお尻がぶるぶる揺れている）", Calm);
            Duvo("He's taking a run-up!\nI'd better Defend.", "助走をつけてる！\n「防御」しなきゃ。", Surprised);
            // Has to stand before the Text it is meant for, which tells the player to watch the
            // bar under a foe.
            WindowAtTheTop();
            Text("The bar under a foe shows a great blow coming.\nWhen it's full, choose Defend: it softens most of them.",
                "敵の下の帯は、大技の前ぶれです。\n満ちたら「防御」で、たいてい痛手を減らせます。");
        });
    }
}

/// <summary>Hare Express against the post.</summary>
internal sealed class TillysRace() : Arena(157, "Half a castle", Arenas.HalfCastle, TimeOfDay.FROM_SUNSET)
{
    /// <summary>
    /// This fight and DogYard pass FROM_SUNSET as well, and so HalfCastle takes an hour. A stage
    /// method without that parameter, such as CountingHouse, goes with the shorter constructor
    /// call.
    /// </summary>
    private const int TIES_HER_SHOES = 2;

    protected override void Play()
    {
        base.Play();
        Cue(TIES_HER_SHOES, () =>
        {
            Tilly("One moment. I'm tying my shoes.\nThen I'll be everywhere at once.", "ちょっと待って、靴ひも結ぶから。\nそのあと、わたしはどこにでもいるよ。", Glad);
            Aldric("That is fair notice, miss.\nI shall hold something up.", "ごていねいな予告です。\n何か構えておきましょう。");
        });
    }
}

/// <summary>Four lifetimes of back pay.</summary>
internal sealed class Reckoning() : Arena(158, "Counting House", Arenas.CountingHouse)
{
    /// <summary>
    /// The numbers don't follow the order of the Cue calls below, where 126 stands before 2. Go by
    /// the constant, not by the place in Play.
    /// </summary>
    private const int CALLS_THE_CLERKS = 1, CALLS_THEM_AGAIN = 2, TEARS_THEM_UP = 126, IS_SEEN_THROUGH = 134;

    protected override void Play()
    {
        base.Play();
        Cue(CALLS_THE_CLERKS, () =>
        {
            Arger("Clerks! Bring the promises!", "書記ども！ 約束手形を持ってこい！", Cross);
            Text("Paper gets up from the shelves\nand straightens its collar.", "棚から紙が立ち上がり、\n襟を正した。");
        });
        Cue(TEARS_THEM_UP, () =>
        {
            Arger("A promise that is torn up\nis a promise saved!", "破った約束は、\n浮いた約束だ！", Glad);
            // IfAwake takes the lines for when the named hero is awake and then those for when she
            // is not. Both branches carry the same advice, to deal with the paper first, so the
            // hint isn't lost while Mira sleeps. Change the advice in both.
            IfAwake(Cast.Mira,
                () => Mira("He grows with every one they tear.\nTake them off him first.", "一枚破れるたびにふくらむ。\n先に紙を片づけよう。"),
                () => Duvo("Each one they tear makes him bigger.\nThe paper first!", "破られるたびに、大きくなってる。\n先に紙を！"));
        });
        // The second summons has a number of its own, so it gets one short line and not the whole
        // introduction again.
        Cue(CALLS_THEM_AGAIN, () => Arger("More paper! I have a hundred years of it!", "もっと紙を！ 百年ぶんある！", Cross));
        // No second branch here: Arger's reply answers Mira, so it sits inside her lambda, and the
        // whole exchange is left out when she is asleep.
        Cue(IS_SEEN_THROUGH, () => IfAwake(Cast.Mira, () =>
        {
            Mira("Under the robe: a small man\nwho can't do subtraction.", "ローブの下は、\n引き算のできない小さな男だ。");
            Arger("I never had to!", "必要がなかったのだ！", Surprised);
        }));
    }
}

/// <summary>A good butler announces every meal, even his own.</summary>
internal sealed class CrispsFight() : Arena(160, "House Hallow", Arenas.HouseHallow)
{
    /// <summary>
    /// Two cues for one habit: the first explains what the napkin means, the second only reminds.
    /// Both must say that one more blow comes before the bite, as that is the player's time to
    /// prepare.
    /// </summary>
    private const int TIES_HIS_NAPKIN = 1, TIES_IT_AGAIN = 2;

    protected override void Play()
    {
        base.Play();
        Cue(TIES_HIS_NAPKIN, () =>
        {
            Crisp("Excuse the napkin. One more blow,\nand then I shall dine.", "ナプキンを失礼。あと一撃で、\nお食事にいたします。");
            // The branches differ in more than the speaker. Only Aldric can be Not at Home, so
            // when he sleeps the advice is to wake him first.
            IfAwake(Cast.Aldric,
                () => Aldric("The bite comes after this one. Keep his\neyes on me, and let me be Not at Home.", "この次が、かみつきです。\n私に引きつけて、「るすです」を。", Determined),
                () => Duvo("And then he bites! Wake Aldric.\nNobody else can be Not at Home.", "そのあと、かみつくよ！ アルドリックを起こして。\n「るすです」は、彼にしかできないよ。", Surprised));
        });
        Cue(TIES_IT_AGAIN, () => Crisp("The napkin again, I'm afraid.\nOne more blow, and I dine.", "またナプキンを失礼。\nあと一撃で、お食事です。"));
    }
}

/// <summary>A cure is bad for business.</summary>
internal sealed class ZiamsFight() : Arena(161, "Pantry", Arenas.Pantry)
{
    private const int RECOMMENDS_HIMSELF = 20;

    protected override void Play()
    {
        base.Play();
        Cue(RECOMMENDS_HIMSELF, () =>
        {
            Ziam("Observe the colour in my cheeks!\nI take all my own prescriptions.", "この血色をごらんなさい！\n処方はすべて自分で試しております。", Glad);
            Mira("And each is stronger than the last.\nForecast: fire, increasing. Be quick.", "しかも一本ごとに強くなっている。\n予報は火、しだいに強まる。急げ。");
        });
    }
}

/// <summary>A man without a sea needs an excuse.</summary>
internal sealed class BrandsFight() : Arena(164, "Before the ship", Arenas.DryShip)
{
    /// <summary>
    /// The two scenes lean on each other: at the first, Corin wonders what the captain is like
    /// without his cask, and the second shows it.
    /// </summary>
    private const int OPENS_THE_CASK = 1, MISSES_HIS_RUM = 13;

    protected override void Play()
    {
        base.Play();
        Cue(OPENS_THE_CASK, () =>
        {
            Gull("Your medicine, Captain!\nSame as every four o'clock!", "船長、お薬です！\nいつもの四時のやつ！", Glad);
            Corin("That cask keeps him on his feet.\nI wonder what he is like without it.", "あの樽のおかげで、立っていられるんだね。\nなくなったら、どうなることやら。");
        });
        Cue(MISSES_HIS_RUM, () =>
        {
            Brand("Gull? My medicine. …Gull?", "ガル？ 薬だ。……ガル？", Surprised);
            Brand("That's grass. That's all GRASS out there!\nWho took my sea?", "草だ。見わたすかぎり、草だ！\nおれの海を盗ったのは誰だ！", Cross);
            Aldric("He has sobered. Behind the gate, please.", "酔いが醒めたようです。門のうしろへどうぞ。");
        });
    }
}

/// <summary>A hundred years hungry for praise.</summary>
internal sealed class CooksFight() : Arena(165, "Restaurant", Arenas.Restaurant)
{
    private const int IS_SEEN_THROUGH = 18;

    protected override void Play()
    {
        base.Play();
        // Whoever explains it, Mira or Corin, the rule is the same: guests are bitten when the
        // dumplings run out. It has to agree with how the cooks behave in the fight.
        Cue(IS_SEEN_THROUGH, () =>
        {
            Duvo("He watches our mouths the whole time.\nHe wants to know if we liked it.", "ずっと、わたしたちの口もとを見てる。\nおいしかったか、気になるみたい。");
            Speak(Cast.Cook, "We do NOT! …Did you?", "知りたくなんかない！ ……どうだった？", Cross);
            IfAwake(Cast.Mira,
                () => Mira("They only bite guests when the dumplings\nrun out. Leave the dumplings be.", "客をかじるのは、団子が切れたときだけ。\n団子には手を出すな。"),
                () => Corin("As long as they have dumplings,\nthey don't bite us. Leave them some.", "団子があるうちは、ぼくらをかじらない。\n残しておいてあげよう。"));
        });
    }
}

/// <summary>Pity and anger in one fight.</summary>
internal sealed class NashsFight() : Arena(169, "Churchyard", Arenas.Churchyard)
{
    /// <summary>
    /// The numbers run from the coming of the orb to the fall, while Play lists being seen through
    /// and being hurt first.
    /// </summary>
    private const int ORB_HAS_COME = 8, FIRST_BINDING = 9, IS_SEEN_THROUGH = 11, IS_HURT = 12, ORB_HAS_GONE = 15, FALLS = 16;

    protected override void Play()
    {
        base.Play();
        Cue(IS_SEEN_THROUGH, () =>
        {
            Duvo("His hands are all blisters.\nFrom the broom.", "手が、まめだらけ。\nほうきのせいだ。", Sad);
            Speak(Cast.NashGrey, "Don't look so closely, carrier.\nI taught you that too well.", "そんなによく見るな、配達人。\n教えすぎたな。", Calm);
        });
        Cue(IS_HURT, () =>
        {
            Speak(Cast.NashGrey, "I should like to fall down now.\nIt never lets me.", "もう倒れてしまいたいんだがな。\nこいつが許してくれない。", Calm);
            Text("The dark takes a firmer hold of him.\nSomething in it begins to drip.", "闇が、彼をいっそう強くつかんだ。\nその奥で、何かがしたたりはじめる。");
        });
        Cue(ORB_HAS_COME, () =>
        {
            Mira("That's ink. That is everything\nhe hasn't said, in one drop.", "インクだ。彼が言わなかったことが全部、\nひとしずくになっている。", Surprised);
            Aldric("It is looking at the ladies.\nI don't care for it.", "ご婦人がたを見ています。\n感心しません。");
        });
        // Both versions name the two ways out, cutting the threads or breaking the drop.
        Cue(FIRST_BINDING, () => IfAwake(Cast.Corin,
            () => Corin("It drinks from us and pours it into him!\nCut the threads, or break the drop.", "ぼくらから吸って、彼に注いでいる！\n糸を切るか、しずくを割るかだ。", Surprised),
            () => Aldric("It drinks, and he gets the better for it.\nThe threads, or the drop itself.", "吸っては、あの方に飲ませています。\n糸か、しずくそのものを。", Surprised)));
        Cue(ORB_HAS_GONE, () =>
        {
            Speak(Cast.NashGrey, "There. Now it's only me.\nI'd forgotten how cold it is here.", "ほら。これで、私だけだ。\nここがこんなに寒いのを忘れていた。", Calm);
            IfAwake(Cast.Duvo, () =>
            {
                Duvo("Two hundred people, Nash.\nIt was one hour's walk.", "二百人だよ、ナッシュ。\n歩いて一時間だったのに。", Angry);
                Speak(Cast.NashGrey, "Fifty minutes. I've timed it since.", "五十分だ。あれから何度も測った。", Calm);
            });
        });
        // Nobody cheers among the graves.
        Cue(FALLS, () => If(Churchyard.IS_HELD_UP, () =>
        {
            Wait(2.5);
            // Cleared before the fight is ended, so the switch doesn't depend on anything running
            // after EndWithoutVictory. Should the cue come again, the If around this finds it off
            // and does nothing.
            Set(Churchyard.IS_HELD_UP, on: false);
            EndWithoutVictory();
        }));
    }
}

/// <summary>Return to sender.</summary>
internal sealed class TrapsFight() : Arena(170, "Ice", Arenas.Ice)
{
    private const int UNFOLDS = 4;

    protected override void Play()
    {
        base.Play();
        Cue(UNFOLDS, () =>
        {
            // Spoken by nobody, hence Text and not Speak. The inner quotation marks are part of
            // the message and need their backslashes.
            Text("The paper unfolds. There is one line on it:\n\"Please go back. It's slippery.\"", "紙がひらいた。一行だけ書いてある。\n「引き返してくれ。足もとがすべる」");
        });
    }
}

/// <summary>Fear of winter, well argued.</summary>
internal sealed class MarandasFight() : Arena(174, "Cloud Store", Arenas.CloudStore)
{
    private const int HAS_CHANGED = 2;

    protected override void Play()
    {
        base.Play();
        Cue(HAS_CHANGED, () =>
        {
            Speak(Cast.Maranda, "You want weather, Miss Senn? Here is\nthe jar that I kept for myself.", "天気がほしいのですか、センさん。\nこれは、自分用に取っておいたびんです。", Cross);
            // Maranda's last line answers Mira and is dropped with hers when she sleeps. The line
            // about the jar stands outside and is said either way.
            IfAwake(Cast.Mira, () =>
            {
                Mira("The winter of the long frost.\nYou were six. You never put it in the book.", "大霜の冬。先生は六歳だった。\n記録には、一行も書かなかった。", Sad);
                Speak(Cast.Maranda, "Correct, as ever. Button your coat.", "いつもどおり正解。コートの前を留めなさい。", Calm);
            });
        });
    }
}

/// <summary>He is nothing but hurt.</summary>
internal sealed class BaramonsFight() : Arena(181, "Blank paper", Arenas.BlankPaper)
{
    /// <summary>
    /// Three steps of one speech, and the hints build on each other: he grows when hit, he must be
    /// allowed to finish, and at last there is only listening left.
    /// </summary>
    private const int BEGINS_TO_SPEAK = 8, RAISES_HIS_VOICE = 9, DRAWS_BREATH = 10;

    protected override void Play()
    {
        base.Play();
        Cue(BEGINS_TO_SPEAK, () =>
        {
            Speak(Cast.Baramon, "I meant to write. I was going to call round.\nI thought there would be time.", "書くつもりだった。寄るつもりだった。\nまだ時間があると思っていた。", Calm);
            // A pause between his words and Mira's alarm, so that her line doesn't tread on his.
            Wait(2);
            Mira("He's bigger. We hit him,\nand he's BIGGER.", "大きくなった。攻撃したのに、\n大きくなっている。", Surprised);
        });
        Cue(RAISES_HIS_VOICE, () =>
        {
            Speak(Cast.Baramon, "It was my fault. Don't go. I kept your cup.\nWHY DID NOBODY ASK?", "わたしが悪かった。行かないで。カップは取ってある。\nなぜ誰も聞いてくれなかった！", Cross);
            Corin("That third one was mine.", "三つめのは、ぼくのだ。", Sad);
            Duvo("Then we let him finish.\nKeep going. All of it has to come out.", "なら、最後まで言わせよう。\n続けて。全部、出しきらせるの。", Determined);
        });
        Cue(DRAWS_BREATH, () =>
        {
            // With Mira asleep the narrator says it, in fewer words, so the player still learns
            // that he breathes in and does not fall. Duvo's answer follows in both cases.
            IfAwake(Cast.Mira,
                () => Mira("He won't fall. He's breathing IN.\nThe rest is coming all at once.", "倒れない。息を吸っている。\n残りが、いっぺんに来るぞ。", Surprised),
                () => Text("He doesn't fall. He breathes in.", "倒れない。息を吸いこんでいる。"));
            Duvo("Let it come. We've done our part.\nNow we only have to listen.", "いいよ。やることは、やった。\nあとは、聞くだけ。", Determined);
        });
    }
}
