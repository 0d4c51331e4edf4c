using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class StatueGarden
{
    private const int MIRAS_SEAL = 1262, X = 17, Y = 10;

    protected override void Play()
    {
        Exit(13, 18, 1, Down, MapIds.GULLY, 27, 9);
        Exit(14, 18, 1, Down, MapIds.GULLY, 27, 9);
        Large("Basilisk", X, Y, SheCannotBlink, gone: BASILISK_SLEEPS);
        Large("Basilisk asleep", X, Y, () => Text("She sleeps. Nobody at the table has the heart to leave.", "眠っている。起こしては悪いと、\n誰も席を立たない。"),
            since: BASILISK_SLEEPS);
        Snores(X + 1, Y, BASILISK_SLEEPS);
        Add("Tear", X + 2, Y + 2).When(BASILISK_SLEEPS, () =>
        {
            Mira("Precipitation: one drop. The first in a hundred years, and it has set.", "降水量、一滴。百年ぶりだ。もう固まっている。", Smiling);
            Set(Own(0));
            Give(MIRAS_SEAL);
        }).Shows("basilisk's tear").Gone(Own(0));
        Sign(14, 10, "Tea for nine. Stone keeps it warm.", "九人ぶんのお茶。石は冷めにくい。");
        // She wasn't the basilisk's doing.
        Prop("elf with a list in stone", 5, 8, () => Text("An elf, with a list. \"Tea at four.\nDinner at eight.\" She was on her way to both.",
            "リストを持ったエルフ。「四時、お茶。八時、晩餐」\nどちらにも行くつもりだったらしい。"))
            .AtMidnight(() => Text("A space in the moss, and a list:\n\"Tea\" is crossed out. \"Dinner\" is underlined.", "コケの中に、誰かの立っていたあと。リストが一枚。\n「お茶」は消してあり、「晩餐」には線が引いてある。")).IsNotSeen();
        Sign(17, 14, "A walker with a map. He's pointing at \"You are here\".", "地図を持った旅人。「現在地」を指している。");
        Sign(10, 11, "She was about to say \"just half a cup\".", "「半分だけ」と言いかけたところだ。");
        Chest(23, 10, Own(1), DAY_STAMP);
        Node(14, "22,14");
    }

    private void SheCannotBlink()
    {
        Sound("growl", 50, 70);
        Aldric("Madam, your eyes are very red.", "奥さま、目がたいそう赤い。", Sad);
        Mira("Too dry to shut. She asked these people for help, and they looked her in the eye. It's only manners.",
            "乾いて、閉じないんだ。助けを求められた人たちは、ちゃんと目を見て聞いた。礼儀だからな。");
        Mira("They blame her for the elves, too. The dates don't match. I checked.", "エルフの石化も、この子のせいにされている。日付が合わない。確かめた。", Determined);
        Ask(Cast.Duvo, "She'll put up a fight, and a hard one.", "きっと暴れるよ。手ごわそう。",
            ("Put her to bed", "寝かしつける", () =>
            {
                BossFight(TroopIds.BASILISK, changes: () => Set(BASILISK_SLEEPS));
                Add(PUT_TO_BED, 1);
                Wait(1.2);
                Sound("ink drips");
                Corin("There. It takes a long time, and then it's quite easy.", "ほらね。長いことかかって、最後は、すっと。", EyesShut);
                Duvo("Something rolled off her nose.", "鼻先から、何か転がったよ。");
            }),
            ("Look away for now", "今は目をそらす", null));
    }
}
