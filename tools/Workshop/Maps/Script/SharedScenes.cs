using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Scenes that belong to no map: the light of the day, the striking clock, hints, defeats that are none.</summary>
internal sealed partial class SharedScenes : SceneBook
{
    private const int NOTICES_A_LOAD = 1471, BOSS_YAWNS = 1472, UP_YOU_GET = 1491;

    private static readonly (int Hour, int Red, int Green, int Blue, int Saturation)[] SKIES =
    [
        (17, 106, 100, 90, 100), (18, 110, 94, 80, 100), (19, 108, 82, 78, 100), (20, 86, 74, 96, 95), (21, 68, 72, 100, 90),
        (22, 60, 66, 98, 90), (23, 54, 60, 94, 85), (24, 48, 54, 92, 80), (31, 106, 102, 100, 110),
    ];

    protected override void Scenes()
    {
        Write(Shared.DAYLIGHT, "Daylight", () => Sky(0));
        Write(Shared.DARKNESS_LIFTS, "The darkness lifts", () => Sky(1));
        Write(Shared.INTO_A_LETTER, "Into a letter", () =>
        {
            FadeMusic(1);
            Sound("letter opened");
            Flash(31, 31, 28, 1, wait: true);
        });
        Write(Shared.OUT_OF_A_LETTER, "Out of a letter", () =>
        {
            FadeMusic(1);
            Sound("paper folds");
            Flash(31, 31, 28, 1, wait: true);
            // Nobody sees her change back. Whoever calls this lets there be light on the other side.
            Dark();
            PlayAs(Cast.Duvo);
        });
        Write(Shared.CLOCK_STRIKES, "The clock strikes", () =>
        {
            RememberMusic();
            FadeMusic(1);
            Wait(1.5);
            Sound("clock strikes");
            Flash(31, 28, 20, 0.6);
            Add(CLOCK, 1);
            Sky(4);
            Wait(4);
            MusicAgain();
        });
        Write(Shared.POST_PILLAR, "Post pillar", () =>
        {
            Sound("letterbox");
            Text("The pillar opens its slot and yawns.\nFar away, others answer.", "柱が差し入れ口を開けて、あくびをした。\n遠くで、仲間が応える。");
            Sound("wakes again");
        });
        Write(Shared.AFTER_A_FIGHT, "Nobody has run away yet", () => Set(ESCAPED, on: false));
        BeforeABoss();
        Write(BOSS_YAWNS, "A boss yawns", () =>
        {
            If(FIGHT_AT_THE_GATE, NashLetsGo, () => Sound("great yawn"));
            Wait(1.2);
            Do("/fadeboss");
            // The boss is taken away when this ends, and fast animations would not leave it the time to fade.
            Wait(1);
            If(FIGHT_AT_THE_GATE, () =>
            {
                Silence();
                EndWithoutVictory();
            });
        });
        Write(UP_YOU_GET, "Up you get", () =>
        {
            Nash("Up you get, carrier.", "さあ立って、配達人。");
            Do("/endbattle");
        });
        Write(LAST, "Hints", Hints);
    }

    /// <summary>No gauges, no music, no yawn and no victory: an old man slides down behind his gate, in the rain.</summary>
    private void NashLetsGo()
    {
        Do("/hidebattlehud");
        Sound(Ambience.RAIN, 60);
        FadeMusic(2);
        Wait(2);
        Speak(Cast.NashOld, "Five more…", "あと、五分……", Face.Calm);
        Wait(1.5);
        Speak(Cast.NashOld, "No. That was all of them.", "いや。今ので、全部だ。", Face.Calm);
    }

    /// <summary>
    /// Who loses goes on from this save, a step before the fight, and must be able to change gear or difficulty there, or to leave. So
    /// does whoever went to bed here, and who has won and comes back after the end: the words are for all of them.
    /// </summary>
    private void BeforeABoss()
    {
        Write(NOTICES_A_LOAD, "Back before a boss", () => Set(TRIES_AGAIN), whileOn: SAVED_AT_A_BOSS);
        Write(Shared.BEFORE_A_BOSS, "Before a boss", () =>
        {
            SaveAtTheBoss();
            If(TRIES_AGAIN, () => AsksBeforeABoss(() =>
            {
                PutTheFaceAway();
                Text("A hard fight lies ahead.\nOn Story difficulty (see Settings),\nthe battle command Story Mode always wins it.",
                    "この先は、手ごわい戦いです。\n「設定」で難易度をストーリーにすれば、\n戦闘の「おまかせ」で勝てます。");
            }));
        });
    }

    /// <summary>The colours of an hour, in so many seconds.</summary>
    private void Sky(double seconds)
    {
        If(CLOCK <= 16, () => Tint(100, 100, 100, 100, seconds, wait: false));
        foreach (var (hour, red, green, blue, saturation) in SKIES)
            If(CLOCK.Is(hour), () => Tint(red, green, blue, saturation, seconds, wait: false));
    }
}
