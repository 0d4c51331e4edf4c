/*
 * Peoples the boards to the hole and lights them one post at a time. Everything hangs on Count:
 * TheWayDown gives each post and onlooker a condition on it, and TheLanterns raises it step by
 * step while the view travels along. Held builds one post with its holder, texts and lights.
 * LAMP_IS_LIT must come first, as it arms the tripwire for that scene, and POSTS_ARE_HELD closes
 * it.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// The boards to the Abyss: dark at first, and then as bright as Duvo has made them.
internal sealed partial class BareMere
{
    private const int EAST_SIDE = 17, BOARDS_ROW = 31;

    private void TheWayDown()
    {
        // A post's index is its turn, so the order of Posts.ALL is the order of lighting. The post
        // at index 2 waits for Count > 2, which TheLanterns fulfils when it sets Count to 3.
        foreach (var (turn, post) in Posts.ALL.Index())
            Held(post, Count > turn);
        foreach (var (turn, x, y, who, english, japanese) in Posts.ONLOOKERS)
        {
            // Onlookers below row 31 face up and the others down, so that they look towards the
            // boards.
            Latecomer(who, x, y, y > BOARDS_ROW ? Up : Down, Count > turn, () => Speak(who, english, japanese, Glad));
            Add("Light", x, y).When(Count > turn).Burns(Lanterns.ROUND_THE_HOLDER);
        }
        // Two tiles wide, like the stairs from the isle, so it can't be passed on one side.
        Tripwire(24, 4, 2, 1, POSTS_ARE_HELD, TheLanterns, since: LAMP_IS_LIT);

        Person(Cast.Elf(5), 41, 30, Left, "Nothing goes down without papers. Papers are at Head Office, north, up the steps.",
            "書類のないものは下へ通せません。書類は本局です。北の、階段の上。").Gone(LAMP_IS_LIT);
        Person(Cast.Elf(6), 41, 31, Left, "I only came out to look at the hole. It was the size of a plate.", "穴の様子を見に来ただけなんです。前は、お皿くらいでしたのに。")
            .Gone(LAMP_IS_LIT);
        Latecomer(Cast.MaTully, 39, 29, Down, LAMP_IS_LIT, () =>
        {
            // Only the long talk is kept to one time. The potion and the healing below follow on
            // each visit.
            Once(Own(6), MaSeesHerOff, () => Ma("Tea. Drink. It's not a question.", "お茶。飲みな。いやとは言わせないよ。"));
            Sound("potion");
            Do("/removeinjuries");
        });
        Latecomer(Cast.Sella, 40, 27, Right, LAMP_IS_LIT, () =>
        {
            Sella("I have no post. You never did anything for me. I only came to see how deep it is.",
                "わたしの柱はありません。何もしていただいてませんから。深さを見に来ただけです。");
            Emote(ME, Mark.Silence);
            Sella("Some of it may be mine. If you hear it, you needn't listen.", "わたしのも、あるかもしれません。聞こえても、聞かなくていいですから。");
        });
    }

    private void Held(LanternPost post, Condition isItsTurn)
    {
        var (x, y, who, _, label, english, japanese) = post;
        // A post without IsFree needs only its turn. With one it needs both, so a holder who is
        // still busy when the scene plays can take the post later, once that condition comes true.
        var isLit = post.IsFree is { } isFree ? isItsTurn & isFree : isItsTurn;
        var name = label.Split('|');
        // The order matters: when a post is lit, LAMP_IS_LIT holds too, and the later state has to
        // win. The label must contain a "|" between its English and Japanese names, or name[1]
        // fails.
        Spot(x, y, () => Text($"A post with a hook. \"Reserved: {name[0]}.\"", $"かぎのついた柱。「予約：{name[1]}」"))
            .When(LAMP_IS_LIT, () => Text($"\"Reserved: {name[0]}.\" Still busy with a trouble of their own.", $"「予約：{name[1]}」。まだ、自分の困りごとで手いっぱいらしい。"))
            .When(isLit, () => Text($"\"{name[0]}: present.\"", $"「{name[1]}：出席」"));
        // Posts in column 17 stand east of the southward boards, so their holder goes to column
        // 16. Elsewhere the holder stands one tile to the right of the post.
        var beside = x == EAST_SIDE ? x - 1 : x + 1;
        if (who == null)
            Add("Bell", beside, y).When(isLit, () => Text(english, japanese)).Shows("bell of Ostrey");
        else
            Latecomer(who, beside, y, Down, isLit, who.Faces.Length > 0 ? () => Speak(who, english, japanese, Glad) : () => Say(english, japanese));
        Add("Light", beside, y).When(isLit).Burns(Lanterns.ROUND_THE_HOLDER);
        Add("Lantern", x, y).When(isLit).Burns(Lanterns.LANTERN);
    }

    /// <summary>From the steps of the isle she sees who has come.</summary>
    private void TheLanterns()
    {
        const int ALONG_THE_FIRST_LEG = 6;
        Walk(PLAYER, "ghost down*3 solid");
        Sound("post horn", 50);
        Emote(PLAYER, Mark.Surprise);
        // From about column 24, row 7, nine left and nineteen down bring the view to the southward
        // boards near 15,26. The loop follows them from there.
        Look(Left, 9, speed: 5);
        Look(Down, 19, speed: 5);
        Music("Ma's Theme Part 1", 800);
        OnTheMap(Lanterns.PICTURE, Lanterns.ROAD, transparency: 100);
        MovePicture(Lanterns.PICTURE, 0, 0, 5, wait: false);
        foreach (var (before, post) in Posts.ALL.Index())
        {
            var turn = before + 1;
            // Count rises even for a post that isn't free, or the turns after it would never come.
            // Such a post only stays dark and makes no sound.
            Set(Count, turn);
            If(post.IsFree ?? LAMP_IS_LIT, () => Sound("lamp lit", 70, 80 + 2 * turn));
            Look(turn <= ALONG_THE_FIRST_LEG ? Down : Right, 1, speed: 2);
        }
        Wait(1.5);
        Offstage(() =>
        {
            Aldric("They are holding the posts. Nobody has ordered them to.", "持ち場を守っています。誰に命じられたのでもないのに。", Surprised);
            Duvo("I only brought them their letters.", "手紙を届けただけなのに。", Surprised);
            Corin("Yes, my dear. This is what that looks like from above.", "そうだよ。それを上から見ると、こうなるのさ。", Smiling);
        });
        LookBack(speed: 6);
        Duvo("South at the sign, then. And follow the lights.", "じゃあ、道しるべを南へ。あとは明かりのとおりに。", Determined);
        Music("Midnight", 2000);
        Set(POSTS_ARE_HELD);
    }

    private void MaSeesHerOff()
    {
        Ma("I've shut the Post House. First time ever. I put a note: Back tomorrow.", "局を閉めてきたよ。開局以来初めて。貼り紙は「明日戻ります」。");
        Duvo("There isn't one yet.", "明日なんて、まだないよ。", Doubtful);
        Ma("It's in ink, so you'd better fetch it.", "インクで書いちまったからね。取ってきてもらわないと。", Cross);
        Emote(ME, Mark.Silence);
        Ma("You were insured for two coins. I never claimed. I never once thought of sending you back.",
            "あんたの保険は二コイン。請求はしなかった。送り返そうなんて、一度も思わなかったよ。");
        Duvo("Ma.", "母さん。", Sad);
        Ma("There. That's one less for the hole. Bag, bow, tea. In that order.", "ほら。これで穴の中身がひとつ減った。かばん、弓、お茶。この順番。", Glad);
    }
}
