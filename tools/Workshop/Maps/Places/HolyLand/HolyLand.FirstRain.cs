/*
 * Plays the great scene in the square in two halves, with a visit to the bay between them. The
 * first half starts on JAR_IS_CHOSEN, moves from the figures on the map to a painted view built of
 * numbered pictures, then sets JAR_IS_OPEN and leaves. The second starts on CUP_IS_FULL, sets the
 * same people out again in the wet, hands over the next quests and ends by setting IS_OVER. Both
 * halves share one Gathering of extras, and Gather has to run before the steps that swap or move
 * them.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// The smallest jar is opened in the square.
internal sealed partial class HolyLand
{
    /// <summary>Where Duvo stands for it.</summary>
    public const int SQUARE_X = 23, SQUARE_Y = 18;

    // The pictures of the view, from the back to the front.
    private const int SKY = 20, VEILS = 21, CLOUD = 22, BOW = 25, DRY = 26, WET = 27, WAITING = 28, SOAKED = 29, SHELTERING = 30, SMALL_CLOUD = 31;

    /// <summary>
    /// Paired by position with the pilgrims in the Gathering. Zip stops at the shorter list, so a
    /// pilgrim without a place here would simply not be set down.
    /// </summary>
    private static readonly (int X, int Y, Direction Facing)[] ONLOOKERS = [(19, 18, Right), (27, 17, Left), (28, 18, Left)];

    /// <summary>
    /// Creates the extras once and hands them to both scenes, which then place and dismiss the same
    /// ones. The helpers below are the steps of those scenes and lean on their order: TheUmbrella,
    /// for one, needs the SOAKED picture that TheFirstDrop leaves on show.
    /// </summary>
    private void TheFirstRain()
    {
        var square = new Gathering(
            Maranda: Extra().Looks(Cast.Maranda, Down), Jar: Extra().Shows("jar of Rain"), EmptyJar: Extra().Shows("empty weather jar"),
            Cloud: Extra().Looks(Cast.SmallCloud, Down).On(EventLayer.AboveCharacters), Mira: Extra().Shows("Mira without her umbrella"),
            Umbrella: [.. Enumerable.Range(0, 3).Select(piece => Extra().Shows($"open umbrella 0,{piece}").On(EventLayer.AboveCharacters))],
            Onlookers: [.. Cast.Pilgrims.Select(pilgrim => Extra().Looks(pilgrim, Down))]);
        Scene(JAR_IS_CHOSEN, () =>
        {
            Gather(square, square.Jar);
            Light();
            TheLid(square);
            Offstage(() =>
            {
                TheCloud();
                TheFirstDrop();
                TheUmbrella();
            });
            // The clearing up happens in the dark. The loop goes by number from SKY to
            // SMALL_CLOUD, so a picture added to the view needs a number in that range or it stays
            // on the screen. JAR_IS_OPEN is set before leaving, because it is what retires this
            // scene. The player is hidden here and shown again by the second scene.
            Dark();
            for (var picture = SKY; picture <= SMALL_CLOUD; picture++)
                ErasePicture(picture);
            StopRain();
            Set(JAR_IS_OPEN);
            ShowPlayer(false);
            Go(MapIds.TOVAS_BAY, 13, 9, Down);
        }).Gone(JAR_IS_OPEN);
        // Picks up after the bay with the empty jar in the full one's place. Gather and Shelter
        // come before Light, so the picture comes up with everybody in position and the umbrella
        // already moved.
        Scene(CUP_IS_FULL, () =>
        {
            Gather(square, square.EmptyJar);
            Shelter(square);
            ShowPlayer();
            Wait(0.2);
            Washed();
            Light();
            // The index gives each onlooker a longer wait, one, two and three, so they don't jump
            // in step.
            foreach (var (i, one) in square.Onlookers.Index())
                Send(one, $"wait*{i + 1} jump land face-left wait face-down wait jump land face-right wait face-up jump land");
            Arrive();
            OneLeft(square);
        }).Gone(IS_OVER);
        // Lays the puddle picture over the map from the moment the jar has been opened. PUDDLES is
        // also the name under which LaterPictures makes that picture.
        Add("Puddles", 0, 0).When(JAR_IS_OPEN, () =>
        {
            OverTheTiles(PUDDLES);
            Vanish();
        }).IsNotSeen().GoesOn();
    }

    /// <summary>
    /// Maranda stands at 23,16 with the jar on her left and Mira on her right, two rows above the
    /// player's place at SQUARE_X, SQUARE_Y. The jar is passed in because the first half needs the
    /// full one and the second the empty one.
    /// </summary>
    private void Gather(Gathering square, Someone jar)
    {
        Walk(PLAYER, "face-up");
        Place(square.Maranda, 23, 16, Down);
        Place(jar, 22, 16, Down);
        Out(Cast.Mira, 24, 16, Down);
        Out(Cast.Aldric, 21, 18, Right);
        Out(Cast.Corin, 25, 18, Left);
        foreach (var (one, (x, y, facing)) in square.Onlookers.Zip(ONLOOKERS))
            Place(one, x, y, facing);
    }

    private void TheLid(Gathering square)
    {
        StopRain();
        Wait(1.5);
        Maranda("Stand back. Has everybody got a vest on?", "下がって。みんな、肌着は着ていますね？");
        Sound("squeak", 60, 70);
        Emote(square.Maranda, Mark.Sweat);
        Sound("jar opened");
        // The full jar goes and the empty one takes the same tile. The cloud shares that tile too,
        // and shows above the jar because it was put on the layer above the characters.
        Dismiss(square.Jar);
        Place(square.EmptyJar, 22, 16, Down);
        Place(square.Cloud, 22, 16, Down);
        Walk(square.Cloud, "ghost wait*2 face-left wait*2 face-right wait*2 face-down wait*2");
    }

    private void TheCloud()
    {
        // The first pictures are set up in the dark, and Light then shows the view complete. The
        // little cloud is moved to row 124 unseen, so that its climb starts at the jar.
        Dark();
        Do("/lightlayer 0");
        UnderTheWeather(SKY, RainView.STARS);
        UnderTheWeather(DRY, RainView.DRY);
        UnderTheWeather(WAITING, RainParty.WAITS);
        UnderTheWeather(SMALL_CLOUD, RainView.SMALL_CLOUD);
        var overTheJar = RainView.Across(RainParty.JAR);
        MovePicture(SMALL_CLOUD, overTheJar, 124, 0);
        Light();
        MovePicture(SMALL_CLOUD, overTheJar, 108, 1.5);
        Duvo("It's for Norwick, mostly. But go everywhere.", "宛先はノーウィック。でも、寄り道していいよ。", Smiling);
        FadeMusic(4);
        Sound("gust", 50);
        MovePicture(SMALL_CLOUD, overTheJar + 14, 76, 1.2);
        MovePicture(SMALL_CLOUD, overTheJar + 4, 46, 1.2);
        // This last move doesn't wait, so the little cloud fades while the big ones are already
        // coming in.
        MovePicture(SMALL_CLOUD, overTheJar + 4, 44, 1.2, wait: false, UNSEEN);
        // Each cloud takes the next number after CLOUD, and BOW leaves room for three, 22 to 24. A
        // fourth would take the rainbow's number. The gust's figures go 50 and 100, 65 and 80, 80
        // and 60, while the clouds' own go 1.2, 1.8 and 2.4, so each arrival is heavier and
        // slower.
        for (var size = 0; size < RainView.CLOUDS; size++)
        {
            Sound("gust", 50 + 15 * size, 100 - 20 * size);
            AppearsUnderTheWeather(CLOUD + size, RainView.Cloud(size), 1.2 + 0.6 * size);
        }
        Wait(2.5);
        Maranda("It has gone off. A hundred years in a jar.\nWell, Miss Senn? Your forecast.", "傷んでしまったのね。百年も、びんの中では。\nさあ、センさん。予報は？");
        Mira(@"Chance of rain.\| Just… a chance.", @"ところにより、雨。\|……だと、いい。", EyesShut);
        Wait(2);
    }

    /// <summary>
    /// Three single drops come first, then the rain sound swells from 0 to 30 and on to 100 as the
    /// veils and the wet ground come in. WET has a higher number than DRY and covers it, so DRY can
    /// stay where it is.
    /// </summary>
    private void TheFirstDrop()
    {
        OneDrop(RainParty.ALDRIC - 13, from: 52, to: 111);
        Sound("knock", 50, 150);
        Aldric("Somebody has knocked. Somebody very small.", "ノックがありました。とても小さな方です。", Surprised);
        OneDrop(RainParty.CORIN - 4, from: 48, to: 99);
        Corin("That isn't me. I've finished crying.", "今のは、ぼくじゃないよ。もう泣き終わったもの。", Surprised);
        OneDrop(RainParty.DUVO - 18, from: 52, to: 119);
        Aldric("…Come in.", "……どうぞ、お入りください。", Smiling);
        Swell(Ambience.RAIN, 0, 30, 1.2);
        AppearsUnderTheWeather(VEILS, RainView.VEILS, 2.5);
        Do("/weather \"Rain In Profile\"");
        Swell(Ambience.RAIN, 30, 100, 1);
        AppearsUnderTheWeather(WET, RainView.WET, 3);
        Dissolves(WAITING, SOAKED, RainParty.IS_WET);
        Call(Shared.CLOCK_STRIKES);
        Set(HAS_RAINED);
        Music("Forecast Fair", 3000);
        Duvo("It's on my FACE. It's on everybody! It doesn't even\nlook at the address!", "顔にかかる！ みんなにかかってる！\n宛名も見ないで、全員に配ってる！", Laughing);
        Corin("Listen. Every roof is a different note.", "聞いてごらん。屋根ごとに、音が違う。", Dreaming);
    }

    /// <summary>
    /// The new picture comes in before the old one fades; the other way round the figures would
    /// vanish for a moment. Both calls pass a new number higher than the old, so the new picture
    /// lies in front.
    /// </summary>
    private void Dissolves(int gone, int number, string name)
    {
        AppearsUnderTheWeather(number, name, 0.4);
        MovePicture(gone, 160, 120, 0.3, transparency: UNSEEN);
    }

    /// <summary>Wet things have more colour.</summary>
    private void Washed() => Tint(66, 72, 102, 120, 0, wait: false);

    private void TheUmbrella()
    {
        Wait(1.5);
        Maranda("It's cold. I said that it would be cold.", "冷たい。ほら、冷たいと言ったでしょう。", Cross);
        Wait(1);
        Mira("…Oh. So that's what it's for.", "……ああ。これは、このための道具か。", Surprised);
        Sound("wings", 70, 140);
        Dissolves(SOAKED, SHELTERING, RainParty.SHELTERS);
        Wait(2.5);
        Maranda("You are getting wet, Miss Senn.", "あなたが濡れていますよ、センさん。", Surprised);
        Mira("Yes. It's exactly as described.", "はい。本に書いてあったとおりです。", Crying);
        Maranda("Is that your weather face?", "それが、あなたの「お天気の顔」？");
        Mira("It's the rain.", "雨です。", Smiling);
        AppearsUnderTheWeather(BOW, RainView.BOW, 3);
        Wait(3);
    }

    /// <summary>She holds it over her teacher, and stays outside herself.</summary>
    private void Shelter(Gathering square)
    {
        // Her usual figure is swapped for one without an umbrella on the tile where Gather put
        // her. The three umbrella pieces take columns 22 to 24 in the row above, which centres
        // them on Maranda at 23.
        Dismiss(Out(Cast.Mira));
        Place(square.Mira, 24, 16, Down);
        foreach (var (i, piece) in square.Umbrella.Index())
            Place(piece, 22 + i, 15, Down);
    }

    private void OneLeft(Gathering square)
    {
        Offstage(() =>
        {
            Duvo("Delivered.", "配達、完了。", Smiling);
            Aldric("The bag is very thin now.", "かばんが、ずいぶん薄くなりました。");
            Duvo(@"One left.\| ""Nash. Kitchen door, Velharth.""", @"あと一通。\|「ヴェルハース　台所の戸　ナッシュさま」", Sad);
            Corin("Then we'd better not keep him waiting.\nHe's so good at it.", "なら、待たせちゃいけないね。\nあの人、待つのがうますぎるから。");
            Maranda("It's eleven. The Starway is open. Top terrace, to the right. I shall let the stairs down and go to bed.",
                "十一時。星の道が開きました。上の段の右手です。私は階段を下ろして、もう休みます。");
            Mira("I have an envelope to open, upstairs in the Office.\nIf there's time. There needn't be.", "気象局の二階で、開けたい封筒がある。\n時間があれば。なくてもいいが。", Doubtful);
            Duvo("There's time. And airmail waiting at Brenna's.\nAll right. Everybody's on the round.",
                "時間はあるよ。ブレナの店の航空便もね。\nよし。全部、回ろう。", Determined);
        });
        // The extras are taken away in the dark so that nobody is seen to vanish. The full jar and
        // the cloud aren't listed, since this half never places them.
        Dark();
        foreach (var one in (Someone[])[square.Maranda, square.EmptyJar, square.Mira, .. square.Umbrella, .. square.Onlookers])
            Dismiss(one);
        StepBack();
        LightTheSky();
        Light();
        ShowChapter(8);
        QuestDone(QUEST, 3);
        IsFollowedBy(SEVENTH_LETTER, LAST_LETTER);
        Quest(ChapterPlan.ALL[8].Quest);
        Quest(CloudStore.PASSED);
        // Set last, after the chapter and the quests have been handed over, because this switch
        // retires the scene.
        Set(IS_OVER);
    }

    /// <summary>Who and what is needed for it.</summary>
    private sealed record Gathering(Someone Maranda, Someone Jar, Someone EmptyJar, Someone Cloud, Someone Mira, Someone[] Umbrella, Someone[] Onlookers);
}
