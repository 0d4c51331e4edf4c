/*
 * Leads her up the white sheet to Baramon. Enter turns off autosave and prepares the page, and
 * Play lays three strips across it, at rows 14, 11 and 8, which she meets in that order as she
 * comes up from row 17. The first two whisper, and the last starts TheLastAddress, whose fight
 * ends in a cut to the Reply. The letter at the lower edge is the way back to the Sill.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Unsaid
{
    private const int SHEET_PICTURE = 60;

    protected override void Enter()
    {
        // Nobody should have to wake up between him and the Reply.
        Do("/disableautosave");
        Do("/lightlayer 0");
        Surround(Notepaper.WHITE);
        OverTheTiles(BEGUN);
        Tint(100, 100, 100, 100, 1.5, wait: false);
        Vanish();
    }

    protected override void Play()
    {
        Prop("unsent letter", 10, 19, () => Ask(null, "Return to sender?", "差出人に戻しますか？",
            ("Back to the Sill", "深みの縁へ戻る", () =>
            {
                // Undoes what Enter turned off. It has to come before the change of map, or she
                // would be back in the world without autosave.
                Do("/enableautosave");
                Go(MapIds.SILL, 21, 22, Down);
            }),
            ("Stay", "ここにいる", null))).Called("Way back");
        // The strip is 20 long, as wide as the map, so there is no way around it. The same switch
        // goes to the strip and to Whisper: one heeds it and the other sets it, and with two
        // different ones the whisper would come at every crossing.
        Tripwire(0, 14, 20, 1, Own(0), () => Whisper(Own(0), "Dear… No. Dearest… No. To whom it may…", "拝啓……いや。親愛なる……いや。関係者各位……"));
        Tripwire(0, 11, 20, 1, Own(1), () => Whisper(Own(1), "It can wait. It's not the moment. They'll be busy.", "今でなくていい。間が悪い。きっと忙しい。"));
        Large("Baramon", 8, 5, null);
        Tripwire(0, 8, 20, 1, Own(2), TheLastAddress);
    }

    private void Whisper(Switch isHeard, string english, string japanese)
    {
        Sound("ink drips", 60);
        Say(english, japanese);
        Set(isHeard);
    }

    private void TheLastAddress()
    {
        // The four are put in their places in the dark, so that nobody is seen to jump there from
        // wherever the strip was crossed.
        Dark();
        Place(PLAYER, 10, 7, Up);
        Out(Cast.Aldric, 8, 7, Up);
        Out(Cast.Mira, 12, 7, Up);
        Out(Cast.Corin, 13, 6, Left);
        Light();
        Duvo("Baramon? I've come about the ink.", "バーラモンさん？ インクのことで来ました。");
        Baramon("It's nothing. Never mind. It wasn't important.", "なんでもない。気にしないで。たいしたことじゃない。");
        Mira("It's a whole lake.", "湖ひとつぶんだぞ。", Doubtful);
        Baramon("I need it. I am going to put it all in a letter. As soon as I know how to begin.", "要るんだ。全部、手紙にするんだ。書き出しさえ決まったら。");
        Aldric("You might simply say it, sir. We have time. There is nothing else left.", "おっしゃってみては。時間ならあります。ほかには何も残っていません。");
        Baramon("If I say it, somebody will answer. And then I shall KNOW.", "言えば、返事が来る。そうしたら、分かってしまう。", Surprised);
        Duvo("I don't open them. That's the whole job.", "開けないよ。それが仕事だから。", EyesShut);
        Duvo("But you're addressed to everybody. So that's me.", "でも、あなたの宛名は「みんな」だ。なら、わたしもだよ。", Determined);
        Sound("wail");
        Shake(6, 1, wait: false);
        Baramon("DON'T. I'M FINE.", "やめて。大丈夫だから。", Cross);
        // The fight ends with everybody down, and white is all that they see then. A tint to white doesn't outlast a fight; a blank sheet does.
        Tint(200, 200, 200, 100, 0.6);
        // Has to be up before the fight starts, to be there the moment it ends. Nothing in this
        // scene takes it down again: the cut to the Reply is made with the sheet still showing.
        ShowPicture(SHEET_PICTURE, BLANK, 160, 120);
        BossFight(TroopIds.BARAMON, fallsAsleep: false, endsInSilence: true);
        // Takes no time at all, as the screen is already white with the sheet, and a slow change
        // would show. The switch for the strip is set only now, with the fight behind her.
        Tint(200, 200, 200, 100, 0);
        Set(Own(2));
        Wait(1);
        CutTo(MapIds.REPLY, 9, 8, Down);
    }
}
