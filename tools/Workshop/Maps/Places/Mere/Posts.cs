namespace Quillmere.Workshop.Maps;

/// <summary>A post on the way down, and who comes to hold it.</summary>
/// <param name="Who">Nobody who can be seen, for a bell from Ostrey.</param>
/// <param name="Quest">They come if Duvo saw it through; 0 for those whom the eight letters helped.</param>
/// <param name="Label">What is written on it, "English|日本語".</param>
internal sealed record LanternPost(int X, int Y, Figure? Who, int Quest, string Label, string English, string Japanese)
{
    /// <summary>Until then they are needed at home, and from then on they are here. None for those who come in any case.</summary>
    public Condition? IsFree { get; init; } = Quest == 0 ? null : Story.Quest(Quest, 4);
}

/// <summary>Everyone she has helped holds a post. It is meant literally.</summary>
internal static class Posts
{
    public static readonly LanternPost[] ALL =
    [
        new(12, 22, Cast.OldQuince, 0, "Quince|クインス",
            "I knocked at the Pells' tonight, and I didn't even need anything. Down you go, girl.", "今夜、ペルの家をノックしたんだ。用もないのにだぞ。さあ、行ってこい。"),
        new(17, 23, Cast.GranPell, 2, "Gran Pell, the Orchards|果樹園のペルばあさん",
            "It'll be all bruises, down there. You know what to do. Take the good ones.", "下は傷ものだらけでしょうね。やり方はご存じのはず。よいのを、お取りなさい。"),
        new(12, 25, Cast.Bess, 3, "Bess, Ambren Inn|アンブレンの宿のベス",
            "The cat came. She's at five other posts as well. However late you are: the flap is open.", "猫も来たよ。ほかの柱にも五か所いるけど。何時になってもいい。戸は開いてるからね。"),
        new(17, 26, Cast.Greta, 31, "Greta, tailor|仕立て屋グレタ",
            "Stand still. A thread. There. All that way in one cloak, and it suits you.", "動かないで。糸くず。はい。そのマント一枚で、よくここまで。よく似合うよ。"),
        new(12, 28, Cast.Jory, 12, "Jory, the Springs|泉のジョリー",
            "It's MIDNIGHT and I'm UP! I'll watch the hole for you. Like those two. They looked every day.",
            "真夜中なのに起きてる！ 穴はおれが見てるよ。あのふたりも、毎日探してたんだもん。"),
        new(12, 31, Cast.Dorrick, 0, "Dorrick, the Quarry|石切り場のドリック",
            "I've lit the candle on my helmet. Thirty years I've saved it. If anything's asleep down there, stop.",
            "ヘルメットのろうそくに火をつけた。三十年とっといたやつだ。下で何か寝てたら、そこで止まれよ。"),
        new(15, 33, Cast.Hobb, 25, "Hobb, the Springs|泉のホッブ",
            "No diving. All right, dive there. I'll leave a light on.", "飛びこみ禁止。……まあ、あそこならいい。明かりは、つけておくよ。"),
        new(18, 29, Cast.Wick, 30, "Wick, the Quarry|石切り場のウィック",
            "If you have to write anything, begin at the end. You're good at ends.", "もし何か書くことになったら、結びから考えるといいよ。きみ、結びがうまいから。"),
        new(18, 33, Cast.Dot, 20, "Dot, Castle Ardel|アーデル城のドット",
            "I brought the stamp for courage, in case. But I've checked your file. You had it already.",
            "念のため、勇気のはんこを持ってきました。でも書類を見たら、もうお持ちでした。"),
        new(21, 29, Cast.Tilly, 0, "Hare Express|うさぎ便",
            "I fetched them all! In nine minutes! Then I went back and carried the slow ones. Is that how you do it?",
            "全員呼んできた！ 九分で！ それから戻って、遅い人をおぶってきた。……これで合ってる？"),
        new(21, 33, Cast.Pike, 23, "The bounty board, Castle Ardel|アーデル城の掲示板",
            "There's one notice left on the board. It only says Sleep well. We think it's for him.",
            "掲示板に、あと一枚残っております。「おやすみ」とだけ。下のやつあてかと。"),
        new(24, 29, Cast.Ziam, 10, "Ziam, House Hallow|ハロウ家のジアム",
            "I wrote six verses of threats to say Help. Do ask it what it was hoping for. It saves so much paint.",
            "「助けて」と言うのに、脅し文句を六節も書きました。何を望んでいたのか、聞いておやりなさい。")
        {
            IsFree = HouseHallow.ZIAM_IS_ASKED,
        },
        new(24, 33, Cast.Cousins[0], 13, "The Hallow cousins|ハロウ家のいとこたち",
            "One hadn't a thing to wear. Then one remembered: come as you are.", "着ていく服がございませんでしたの。でも思い出しました。「そのままで、いらして」と。"),
        new(27, 29, Cast.Tova, 0, "Tova, 107|トーヴァ、百七歳",
            "I waited a hundred years for an answer, and it was wet. Worth it. Go on, child.", "百年待った返事は、びしょ濡れだったよ。待ったかいがあった。お行き。"),
        new(27, 33, Cast.Anselm, 17, "Anselm, Cadmia Hollow|カドミアのくぼ地のアンセルム",
            "Half of what's down there is mine. It's badly spelt, but I meant every word.", "下にあるものの半分は、私のだ。誤字だらけだが、全部本気だったよ。"),
        new(30, 29, Cast.Brenna, 19, "Brenna|ブレナ",
            "They wanted me to put a lid on it. I told them what I told you. Leave the hole in.", "あれにふたをしろって言われてね。言ってやったよ。穴は、あけたままでいい。")
        {
            IsFree = Story.Quest(19, 4) & Airmail.IS_UNDER_WAY,
        },
        new(30, 33, Cast.Whip, 14, "Whip, Table of Six|六人の食卓の泡立て係",
            "Hold! That's a new verb, and I'm good at it. Soup is for after. It will be worth the wait.", "「支える」！ 新しい動詞だ。スープはあとでな。待ったかいは、あるぞ。"),
        new(33, 29, Cast.Octavia, 24, "Octavia, Pelluna|ペルーナのオクタヴィア",
            "One arm for the post, seven for waving. Come back, do. There is a place for you.", "一本は柱に、七本は手を振るのに。帰ってきてね。あなたの場所は、あるんだから。"),
        new(33, 33, Cast.Postmistress, 21, "The post branch, Pelluna|ペルーナの支局",
            "Twenty cards, and one thing to say. Wish you were here. It's all that any post says, really.",
            "二十枚で、用件はひとつ。「きみがいればいいのに」。郵便なんて、みんなそうよ。"),
        new(36, 29, null, 16, "Ane, Ostrey|オストレイのアーネ",
            "A bell from Ostrey. Nobody holds it, and there are no footprints. It still hums.", "オストレイの鐘。持つ人はなく、足あともない。今も、かすかに鳴っている。"),
        new(36, 33, Cast.Inspector, 26, "Airmail|航空便",
            "DESCENT APPROVED. IF LOST, CONSULT REGULATION ONE. REGULATION ONE: LOOK UP.", "降下ヲ許可。迷ッタ場合ハ規則第一条。第一条、上ヲ見ヨ。"),
        new(39, 33, Cast.Maranda, CloudStore.PASSED, "The Weather Office|気象局",
            "I have a morning ready, Miss Senn. Cool, with dew. Don't keep it waiting.", "朝の用意はできていますよ、センさん。涼しくて、露つき。待たせないように。"),
    ];

    /// <summary>Those who have no post and came anyway, each with the turn of the post that they stand next to.</summary>
    public static readonly (int Turn, int X, int Y, Figure Who, string English, string Japanese)[] ONLOOKERS =
    [
        (1, 16, 25, Cast.Buttons, "(He has brought a stick, in case it helps.)", "（役に立つかと、棒を一本持ってきた）"),
        (2, 13, 27, Cast.Wenzel, "I've brought the key. If it strikes one, I want to be there.", "ねじ巻きを持ってきた。一時が鳴るなら、立ち会いたいからね。"),
        (6, 17, 33, Cast.Nib, "We hung the little lights. We were up anyway. Everybody knows THAT.", "小さい明かりは、わたしたちがつるしたの。どうせ起きてたし。"),
        (10, 23, 33, Cast.Arger, "The oil is on my account. Don't tell anybody what it came to.", "油代は、わしのつけだ。いくらだったかは、誰にも言うな。"),
        (14, 29, 33, Cast.Brand, "I've sailed over this spot. I never thought to ask what was under it.", "この真上を船で通ったもんだ。下に何があるか、考えもしなかった。"),
        (16, 32, 29, Cast.Aunt, "Take a scarf. It's a hole.", "えりまきをしておいき。穴なんだから。"),
        (18, 35, 33, Cast.Oriel, "I have counted the lanterns. It is a new constellation, and it points down.", "明かりを数えたわ。新しい星座よ。下を指してるの。"),
    ];

    /// <summary>Saves know who has left by the place in this list. Whoever is thought of next comes at its end; there is room for 22 more.</summary>
    private static readonly Figure[] PLACES =
    [
        Cast.OldQuince, Cast.GranPell, Cast.Bess, Cast.Greta, Cast.Jory, Cast.Dorrick, Cast.Wick, Cast.Dot, Cast.Tilly, Cast.Ziam,
        Cast.Cousins[0], Cast.Tova, Cast.Anselm, Cast.Brenna, Cast.Whip, Cast.Octavia, Cast.Postmistress, Cast.Inspector, Cast.Maranda,
        Cast.Wenzel, Cast.Nib, Cast.Arger, Cast.Brand, Cast.Aunt, Cast.Oriel,
        Cast.MaTully, Cast.Sella, Cast.Hobb, Cast.Pike, Cast.Buttons,
    ];

    /// <summary>Who is not at home on the last night, as soon as nothing keeps them.</summary>
    public static readonly (Figure Who, Condition? IsFree)[] TRAVELLERS =
    [
        .. ALL.Where(post => post.Who != null).Select(post => (post.Who!, post.IsFree))
            .Concat([.. ONLOOKERS.Select(one => (one.Who, (Condition?)null)), (Cast.MaTully, null), (Cast.Sella, null)])
            .OrderBy(one => PlaceOf(one.Item1)),
    ];

    private const int FIRST_SWITCH = 10;

    /// <summary>It turns on when Duvo next comes to the mere, or to where they live, so that nobody is gone in the middle of a scene.</summary>
    public static Switch HasLeft(Figure who) => Story.Chapter(9, FIRST_SWITCH + PlaceOf(who));

    private static int PlaceOf(Figure who) => Array.IndexOf(PLACES, who) is >= 0 and var place ? place
        : throw new ArgumentException($"{Cast.NameOf(who)} leaves home on the last night, and saves have no place for that. Add them to the end of {nameof(PLACES)}.");
}
