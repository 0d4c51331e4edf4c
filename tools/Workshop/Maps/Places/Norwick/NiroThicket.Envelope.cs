/*
 * Lets the player borrow weather from four vanes to get past three plants, and plays the scene on
 * the hill behind them. TheEnvelope sets up the vanes, the plants and the tripwire; CallTheWeather
 * writes the chosen weather into Sky, and each plant opens while Sky holds its own. OnTheHill then
 * plays one of two scenes, depending on whether the envelope was opened elsewhere. HasDecided, set
 * after either, ends the tripwire and overrides the weather for the plants.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Six years in an inner pocket. There's a hill where one could open it, and each of three plants on the way wants its own weather.
internal sealed partial class NiroThicket
{
    public const int THE_ENVELOPE = 28;

    /// <summary>
    /// Counting starts at 1, so that a Sky of 0 opens none of the plants.
    /// </summary>
    private const int RAIN = 1, FOG = 2, WIND = 3;

    /// <summary>One on either side of every plant, so that no weather shuts anybody in.</summary>
    private static readonly (int X, int Y)[] VANES = [(7, 13), (8, 22), (15, 22), (23, 26)];

    private static Switch HasDecided => Story.Quest(THE_ENVELOPE, 1);

    /// <summary>
    /// The weather called last lives in the map's Count, which therefore can't serve for counting
    /// while the plants depend on it.
    /// </summary>
    private Variable Sky => Count;

    private void TheEnvelope()
    {
        foreach (var (x, y) in VANES)
            Spot(x, y, () => Text("\"Weather Office. Qualified staff only.\"", "「気象局。有資格者以外、使用禁止」")).When(BAG_IS_BACK, CallTheWeather).Called("Vane");
        // CallTheWeather sets this same quest switch through Once, so the beckoning ends with the
        // first use of any vane.
        Beckons(VANES[0].X, VANES[0].Y - 1, BAG_IS_BACK, Story.Quest(THE_ENVELOPE, 0));
        Plants("5,17 6,17", RAIN, "thirsty bud", "open bud",
            "A bud as big as a door, shut tight.\nIts leaves crackle with thirst.", "扉ほどもあるつぼみが、固く閉じている。\n葉は、からからに乾いている。");
        Plants("11,24 11,25", FOG, "staring flower", "dozing flower", "It stares. It won't let by anybody whom it can see.", "じっと見ている。\n見えている相手は、通さないつもりだ。");
        Plants("20,24 20,25", WIND, "standing reeds", "flat reeds",
            "Reeds, as close as a queue.\nThey bow to nobody who can't blow.", "葦が、行列のように詰まっている。\n吹かれでもしないと、頭を下げない。");
        var envelope = Prop("shut envelope", 0, Companions.WINGS);
        Tripwire(25, 22, 2, 1, HasDecided, () => Offstage(() => OnTheHill(envelope)));
        Sign(27, 19, "A bench, for opening things on.", "何かを開けるのに、ちょうどいいベンチ。");
    }

    /// <summary>
    /// The pages after the weather's take precedence over it, so a plant stops following Sky once
    /// HasDecided is set, and the bud already does so after real rain. The comparison with RAIN is
    /// settled while the plant is set up; the other two merely repeat HasDecided there, which
    /// changes nothing.
    /// </summary>
    private void Plants(string places, int weather, string shut, string open, string english, string japanese)
    {
        foreach (var (x, y) in Places.All(places))
            Prop(shut, (int)x, (int)y, () => Text(english, japanese))
                .When(Sky.Is(weather)).Shows(open).On(EventLayer.BelowCharacters)
                .When(HasDecided)
                .When(weather == RAIN ? HAS_RAINED : HasDecided);
    }

    private void CallTheWeather()
    {
        // Only the introduction is held back after the first time. The question below it is asked
        // at each use.
        Once(Story.Quest(THE_ENVELOPE, 0), () =>
        {
            If(CloudStore.ENVELOPE_IS_OPEN,
                () => Mira("There's a hill beyond, where I meant to open my exam result. It's open now. I'd still like to see the hill.",
                    "この先の丘で、試験の結果を開けるつもりだった。もう開けてしまったが、丘は見ておきたい。"),
                () => If(IS_RAINING,
                    () => Mira("I've carried my exam result for six years. It's raining, as I always said. I could open it. On the hill.",
                        "試験の結果を、六年持ち歩いている。予報どおりの雨だ。……開けてもいい。丘の上でなら。", Doubtful),
                    () => Mira("I've carried my exam result for six years. It's nicely dark. I could open it. On the hill.",
                        "試験の結果を、六年持ち歩いている。いい暗さだ。……開けてもいい。丘の上でなら。", Doubtful)));
            Mira("These vanes can borrow a little weather from the pond. Not the real thing. Enough to fool a plant.",
                "この風見で、池から天気を少し借りられる。本物ではないが、草をだますには十分だ。");
            Aldric("It says \"qualified staff only\".", "「有資格者のみ」とありますが。");
            If(CloudStore.HAS_PASSED, () => Mira("I am.", "有資格者だ。", Smiling), () => Mira("I may be.", "……かもしれない。", EyesShut));
        });
        Ask(Cast.Mira, "What shall it be?", "何にする？",
            ("Rain", "雨", () => Calls(RAIN, "MediumRain", "wave")),
            ("Fog", "霧", () => Calls(FOG, "Mist", "steam")),
            ("Wind", "風", () => Calls(WIND, "Gusts", "gust")));

        void Calls(int weather, string look, string sound)
        {
            Sound(sound);
            Flash(20, 26, 31, 0.4);
            Do($"/weather \"{look}\"");
            // This value is what the plants watch; the sound, flash and command are for show. It
            // holds one weather at a time: fog after rain turns 1 into 2, so the flower dozes and
            // the bud shuts again, which is why a vane is needed on both sides.
            Set(Sky, weather);
        }
    }

    private void OnTheHill(int envelope)
    {
        FadeMusic(2);
        If(IS_RAINING, () => Rain(0), () => Do("/weather \"Fireflies\""));
        Walk(PLAYER, "up*2");
        // The tripwire is two tiles wide, so the player comes up in column 25 or 26, and a step
        // left from 26 makes it 25 in both cases. Mira steps out on that same tile and passes
        // through to 27,20.
        Set(Jotted.NUMBER, Reading.ColumnOf(PLAYER));
        If(Jotted.NUMBER > 25, () => Walk(PLAYER, "left"));
        var mira = Out(Cast.Mira, 25, 20, Right);
        Walk(mira, "ghost right*2 face-up");
        Walk(PLAYER, "face-right");
        Music("Forecast Fair", 2000);
        If(CloudStore.ENVELOPE_IS_OPEN, OnlyTheHill, () => StillShut(mira, envelope));
        // Set after both scenes, so the hill is played once, whether or not the envelope was still
        // shut.
        Set(HasDecided);
        Give(Goods.DAY_STAMP);
        QuestDone(THE_ENVELOPE);
    }

    private void OnlyTheHill()
    {
        Wait(1);
        Mira("This is where I was going to open it. It's open now. I only wanted to see the hill.", "ここで開けるつもりだった。もう開けてしまった。丘を、見ておきたかっただけだ。");
        Duvo("What do you think tomorrow says?", "明日は、何て書いてあると思う？");
        Wait(1.6);
        Mira("I don't know. …It's quite restful.", "分からない。……意外と、楽になるものだな。", Smiling);
    }

    private void StillShut(int mira, int envelope)
    {
        Sound("paper folds", 60);
        // Puts the envelope at 28,20, just right of Mira at 27,20, which is why she turns that way
        // next. Until then it waits in the wings, and OnlyTheHill never needs it.
        Place(envelope, 28, 20, (Direction)PropBox.Find("shut envelope").Facing);
        Walk(mira, "face-right");
        Mira("It's gone soft at the corners.", "角が、柔らかくなっている。");
        // Both answers change only the next few lines. The envelope stays shut either way, and
        // ENVELOPE_IS_OPEN isn't touched here.
        Ask(Cast.Mira, "Maranda signed it. That day I corrected her, in front of everyone. I was right.", "署名はマランダ先生。あの日、私はみなの前で、先生の間違いを正した。私が正しかった。",
            ("Open it.", "開けよう。", () =>
            {
                Sound("page turn", 60);
                Emote(mira, Mark.Sweat, 1.2);
                Mira("My thumb is under the flap. It won't go any further.", "親指は、封の下に入った。そこから先へ、動かない。", Frightened);
                Mira("If it says no, I've carried a no for six years. If it says yes, I owe her a \"sorry\".", "不合格なら、六年も不合格を運んだことに。合格なら、先生に謝らなくては。", Sad);
            }),
            ("Keep it shut.", "このままにしよう。", () => Mira("That would be unscientific. It would also be tonight.", "非科学的だな。だが、今夜らしくはある。", Doubtful)));
        Duvo("What do you think it says?", "何て書いてあると思う？");
        Emote(mira, Mark.Silence, 1.6);
        Mira("I don't know. …I've never said that before. It's quite restful.", "分からない。……初めて言った。意外と、楽になるものだな。", Surprised);
        Sound("paper folds", 60);
        Dismiss(envelope);
        Walk(mira, "face-left");
        Mira("Not today. But I made weather without asking anybody. That's data.", "今日はやめておく。だが、誰の許しもなく天気を作った。貴重なデータだ。", Smiling);
    }
}
