/*
 * Writes the scene in which the town sings during the fight with the watchman. The first time,
 * HAVE_SUNG is still off and the long version plays; later times get the short one. Both go
 * through TheTownSings, which brings up the choir picture, and then Recover, which heals. The
 * picture and the hidden battle display are shared by both, so they are put right once, after the
 * branches.
 */
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>Nobody loses against the watchman: the town won't have it.</summary>
internal sealed class OstreyScenes : SceneBook
{
    private const int THE_DEAD_SING = 1489, CHOIR = 40, OVER_THE_PARTY = 250, UNSEEN = 100;

    /// <summary>
    /// Slot 11 of chapter 6 is missing from the list in OstreyPage because it is taken here. A new
    /// switch there must not use it.
    /// </summary>
    private static readonly Switch HAVE_SUNG = Story.Chapter(6, 11);

    protected override void Scenes() => Write(THE_DEAD_SING, "The dead take up the song", () =>
    {
        Do("/hidebattlehud");
        Once(HAVE_SUNG, () =>
        {
            FadeMusic(1.5);
            Wait(1.5);
            Watchman("There. Lie still. It doesn't hurt, after a while. I've watched it.", "そうだ。じっとしていろ。じきに痛くなくなる。見ていたから、知っている。");
            Sound("lute chord", 50, 80);
            Corin(@"I set a chair… I laid a plate… \|I told the soup…", @"椅子を出したよ……お皿も出した……\|スープには……", Tired);
            Corin("Sorry, my dears. No breath.", "ごめんよ、みんな。息が、続かない。", EyesShut);
            Wait(1.2);
            Speak(Cast.Ane, "…that it could wait.", "……待ってと言った。", Calm);
            TheTownSings();
            Speak(Cast.Ane, "We know that one! Renzo hums it all day. You rest, and we'll do the breathing.",
                "その歌、知ってる！ レンゾが一日じゅう歌ってるもの。休んでて。息つぎは、こっちでやるから。", Glad);
            Watchman("Don't sing. Not where I can hear it. Not you.", "歌うな。わしに聞こえるところで。おまえたちが。", Surprised);
            Recover();
            Corin("A chorus. I've never had a chorus. Up, everyone: one doesn't lie down in front of a full house.",
                "コーラスだ。初めてだよ。さあ、起きて。満員の客席の前で、寝てる法はない。", Determined);
        }, () =>
        {
            TheTownSings();
            Speak(Cast.Ane, "Again, from the top! We've nowhere else to be.", "もう一度、最初から！ こっちは、いくらでも付きあえるよ。", Glad);
            Recover();
        });
        // The choir rises from 50 to 36 while it fades, and is erased when it can no longer be
        // seen.
        MovePicture(CHOIR, OVER_THE_PARTY, 36, 1, transparency: UNSEEN);
        ErasePicture(CHOIR);
        Do("/showbattlehud");
    });

    private void Watchman(string english, string japanese, Face face = Calm) => Speak(Cast.Watchman, english, japanese, face);

    private void TheTownSings()
    {
        Music("He Is Late", 1500);
        ShowPicture(CHOIR, OstreyProps.CHOIR, OVER_THE_PARTY, 60, UNSEEN);
        MovePicture(CHOIR, OVER_THE_PARTY, 50, 2.5);
    }

    private void Recover()
    {
        Sound("healing");
        Flash(31, 28, 18, 1);
        Do("/heal");
        Wait(1);
    }
}
