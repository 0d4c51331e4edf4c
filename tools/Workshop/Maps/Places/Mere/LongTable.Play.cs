/*
 * Seats the company at the long table and plays the two scenes that close Tuesday. Play sets out
 * the people, the signs and the stamp on the desk; Welcome opens the visit, and TheStamp belongs
 * to the stamp. Both scenes move the people whom Play put down, so these are handed to them.
 * TheStamp ends by setting STAMP_IS_DRY and moving the player to Head Office, where that flag sets
 * off the lighting of the lamp.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class LongTable
{
    /// <summary>
    /// X is the column of the chair on the north side. The order here is also the order in which
    /// Welcome wakes them.
    /// </summary>
    private static readonly (int Elf, int X, string English, string Japanese)[] DINERS =
    [
        (5, 7, "I was in the middle of a sentence. …and that is why one should never wait for anybody.", "話の途中でした。……というわけで、人を待つものではないのです。"),
        (6, 10, "Nobody touches a roll until the guests sit down. I have been looking at this one since Tuesday.",
            "お客さまが座るまで、パンには触れません。これを火曜日から見つめています。"),
        (1, 13, "We weren't cursed. We sat very still, so as not to crease anything, and it set.", "呪いではありません。服をしわにすまいと、じっとしていたら固まりました。"),
        (7, 16, "Did we lose a war? Nobody wrote.", "ぼくたち、戦に負けたの？ 通知は来てないけど。"),
    ];

    /// <summary>
    /// Head Office shows the great lamp under this number, and it has no place in here. It is
    /// erased whether or not the lamp is lit.
    /// </summary>
    protected override void Enter()
    {
        ErasePicture(Lanterns.PICTURE);
        base.Enter();
    }

    protected override void Play()
    {
        // Both tiles lead to the one below Head Office's door. That door sets the player down at
        // 11,12, one tile short of these, so neither way leads straight back.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Step(x, 13, () => Go(MapIds.HEAD_OFFICE, 16, 11, Down));
        var pernel = Person(Cast.Pernel, 5, 8, Right, () => Pernel("The desk, carrier. Under the banner, behind the chairs. Firmly, and once.",
                "机ですよ、配達人。椅子の奥、旗の下。しっかりと、一度だけ。"))
            .When(STAMP_IS_DRY, () => Pernel("It can't be beaten, you know. It is only post. But nobody has ever been down to collect.",
                "あれは倒せませんよ。ただの郵便物ですから。誰も集荷に行かなかっただけで。")).Sits();
        // Made into an array at once, so that the diners Welcome moves are the very ones seated
        // here.
        Someone[] diners = [.. DINERS.Select(one => Person(Cast.Elf(one.Elf), one.X, DiningHall.NORTH, Down, one.English, one.Japanese).Sits())];
        Opening(Own(0), () => Welcome(pernel, diners));
        // TheStamp sets the flag that takes the stamp off the desk, so the scene cannot be started
        // again.
        Glowing(Prop("day stamp", 11, 4, () => TheStamp(pernel)).Called("Day Stamp").Gone(STAMP_IS_DRY));

        Person(Cast.Elf(3), 3, 5, Down, "I have kept it warm. I don't wish to discuss how.", "料理は温かいままです。方法は聞かないでください。");
        Sign(3, 3, "The kitchen. Something in there has been simmering for a very long time.", "調理場。何かが、とても長いあいだ煮えている。");
        Sign(17, 8, "Place cards. \"Lady Hallow: not by the window.\"", "席札。「ハロウ夫人：窓ぎわ不可」");
        Sign(19, 4, "Both hands point straight up, as if they had been asked a question.", "針は二本とも真上。何か質問されて、手を挙げたように。");
        Sign(20, 8, "The out tray. A treaty of peace, in duplicate, with a space for two names and a gravy stain.",
            "決裁箱。和平条約の正副二通。署名欄がふたつと、ソースのしみ。");
    }

    private void Welcome(Someone pernel, Someone[] diners)
    {
        WindowAtTheBottom();
        // Counted from 11,12, where the door lets the player in, to 4,9, close to Pernel at 5,8. A
        // new landing place needs a new walk.
        Walk(PLAYER, "up*2 left*7 up face-right");
        foreach (var diner in diners)
        {
            Sound("rocks fall", 25, 150);
            Walk(diner, "jump land");
        }
        Pernel("Is that the Hallows? Everybody sit up.", "ハロウ家の方？ みな、背すじを伸ばして。", Surprised);
        Duvo("It's the post.", "郵便です。");
        Emote(pernel, Mark.Silence);
        Pernel("So it is. I invented you. Pernel, Postmaster General. Tuesday's bag?", "あら、本当。あなたを発明した者です。郵政総裁のペルネル。火曜日の便は？");
        Duvo("Eight letters, all delivered. Slightly delayed.", "八通、すべて配達しました。少し遅れましたけど。", Smiling);
        Pernel("Then the day may be closed. Whoever empties the bag has the honour. The Day Stamp is on the desk.",
            "では、一日を締めましょう。かばんを空にした者の役目です。日付印は、奥の机に。", Glad);
    }

    private void TheStamp(Someone pernel)
    {
        Duvo("Tuesday. Received, with thanks.", "火曜日。たしかに、受け取りました。", Determined);
        FadeMusic(1);
        Wait(1);
        Walk(ME, "ghost jump land");
        Sound("stamp");
        Shake(2, 0.3);
        Wait(2);
        Aldric("Is this Wednesday? It is very like.", "これが水曜日ですか。よく似ていますね。", Doubtful);
        foreach (var tempo in (ReadOnlySpan<int>)[120, 130])
        {
            Walk(ME, "jump land");
            Sound("stamp", 70, tempo);
        }
        Wait(0.8);
        Duvo("It doesn't leave a mark. It's dry.", "あとがつかない。……乾いてる。", Surprised);
        // From 5,8 to 8,5. As a ghost she can pass what stands in her way, and solid undoes that.
        Walk(pernel, "ghost up*3 right*3 solid");
        Pernel("Then dip it in the mere.\nThere is a whole lake of…\nWhy are you all looking at the floor?", "湖につければよろしい。インクなら湖いっぱい……なぜみな、床を見るのです？");
        Mira("The sun took some. The rest ran down a hole.", "一部は日に干された。残りは、穴に流れこんだ。");
        Pernel("Ah. Ink goes to what wants writing. A hundred years of \"I'll tell her this evening\", and no evening.",
            "ああ。インクは、書かれたがっている所へ流れます。「今夜話そう」が百年ぶん。その今夜が来ない。", Surprised);
        Pernel("We called it the Unsaid. Baramon, in the files. It used to fit in a drawer.",
            "私どもは「言わずじまい」と呼びます。書類の上では、バーラモン。昔は、引き出しに収まったのですが。");
        Duvo("So there's one more address.", "じゃあ、宛先がもうひとつあるんだ。", Determined);
        Pernel("Take the Stamp. And nobody goes down there in the dark. Light the lamp!", "日付印を持っておいきなさい。暗いまま行かせはしません。灯をともして！", Cross);
        Give(THE_DAY_STAMP);
        // Has to come before Go, for the scene at Head Office waits on this flag.
        Set(STAMP_IS_DRY);
        Wait(1.5);
        Music("Midnight", 2000);
        // Not to the door but beside the foot of the tower, where the lamp is about to be lit.
        Go(MapIds.HEAD_OFFICE, 21, 12, Up);
    }
}
