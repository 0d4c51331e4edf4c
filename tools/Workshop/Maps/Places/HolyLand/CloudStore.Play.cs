using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CloudStore
{
    private static readonly (string Name, int X, int Y)[] HER_JARS = [("Summer", 10, 8), ("Thunder", 11, 7), ("Landslides", 15, 7), ("Winter", 17, 8)];

    protected override void Enter()
    {
        PutTheLightAway();
        base.Enter();
    }

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 25, () => Go(MapIds.SKY_STEPS, 7, 12, Down));
        foreach (var x in (ReadOnlySpan<int>)[19, 20])
            Step(x, 23, () =>
            {
                Duvo("Two steps, and then a very long one.", "二段下りたら、その次がすごく遠い。", Frightened);
                Walk(PLAYER, "ghost down solid");
            }).When(IS_OVER, () => Go(MapIds.WEATHER_OFFICE, 22, 5, Down));
        Add("Lightning", 0, 0).When(null, () =>
        {
            Wait(17);
            Flash(20, 16, 31, 0.2);
            Sound("thunder", 20, 160);
        }).IsNotSeen().GoesOn().Gone(LETTER_IS_READ);

        Someone[] jars = [.. HER_JARS.Select(jar => Extra().Looks(Cast.Creature($"Jar of {jar.Name}"), Down))];
        var maranda = Person(Cast.Maranda, 13, 7, Up, () => NotToday(jars)).When(MARANDA_IS_TIRED, PromiseMe);
        Beckons(13, 7, MARANDA_IS_TIRED, MARANDA_IS_ASKED);
        var smallest = Extra().Shows("jar of Rain");
        Scene(LETTER_IS_READ, () => TheSmallestJar(maranda, smallest)).Gone(JAR_IS_CHOSEN);
        TheEnvelope(maranda);
        Chest(22, 12, Own(0), Goods.DAY_STAMP);

        Sign(11, 23, "CLOUD STORE. Do not shake. Do not open.\nDo not say \"nice weather\": it gets their hopes up.", "雲の倉庫。振らない。開けない。\n「いい天気」と言わない（期待させるため）。");
        Label(5, 19, "\"Year 3. A soft day, good for beans.\"\n\"Year 9. Snow, the kind that sticks.\"", "「三年目。豆によい、しめった日」\n「九年目。雪。よく積もるほう」");
        Label(20, 19, "\"Year 31. Wind, for kites.\"\nIt throws itself at the glass when you look.", "「三十一年目。たこあげ用の風」\n目が合うと、ガラスに飛びついてくる。");
        Label(5, 14, "\"Year 64. First frost.\" \"Year 65. First frost.\"\nEach has been knitted a little cover.", "「六十四年目。初霜」「六十五年目。初霜」\nどのびんにも、手編みのカバー。");
        Label(20, 14, "\"Year 94. An evening. Forecast by M. Senn.\"\nIt has been dusted more than the others.", "「九十四年目。夕暮れ。予報者Ｍ・セン」\nこのびんだけ、よく磨かれている。");
        Label(6, 7, "\"OSTREY. What was left over.\"\nThe lid is tied down with three scarves.", "「オストレイ。その残り」\nふたは、えりまき三本でしばってある。");

        void Label(int x, int y, string english, string japanese)
        {
            Sign(x, y, english, japanese);
            Sign(x + 1, y, english, japanese);
        }
    }

    private void TakePlaces()
    {
        Out(Cast.Mira, 14, 9, Up);
        Out(Cast.Aldric, 11, 9, Up);
        Out(Cast.Corin, 16, 9, Up);
    }

    private void NotToday(Someone[] jars)
    {
        Go(Id, 13, 9, Up);
        TakePlaces();
        Walk(ME, "face-down");
        Maranda("Shut the door, there's a draught. …Miss Senn.\nYou have grown, and you've no scarf on.", "戸を閉めて。すきま風が。……センさん。\n背がのびましたね。えりまきもしないで。");
        Duvo("Letter for the Weather. It's a request.", "お天気さまに、お手紙です。お願いごとの。");
        Maranda("Then the answer is no. Do you know what this\nOffice last let out? Snow. On Ostrey.", "では、お断りします。この局が最後に出した天気を\nご存じ？ 雪です。オストレイに。");
        FadeMusic(2);
        Maranda("Two hundred people. We have put up every cloud\nsince. Nobody ever froze at four in the afternoon.",
            "二百人。それからは、雲を残らずびんに詰めました。\n午後四時に凍えた人は、ひとりもいません。");
        Corin("I've just come from there, madam. They'd hung\nlanterns. They did so want an evening.",
            "そこから来たんです、先生。みんな、ちょうちんをつるしてた。\n夜が来るのを、楽しみにしてたんですよ。", Sad);
        Mira("The mere is dry. Nothing grows but apples.\nYour figures are wrong, and I can show you where.",
            "湖は干上がり、育つのはりんごだけ。\n先生の計算は誤りです。どこが違うか、示せます。", Determined);
        Maranda("I'm sure you can. In front of everybody, again.\nAfter rain comes autumn. And after autumn?", "そうでしょうとも。また、みんなの前でね。\n雨の次は秋。では、秋の次は？", Cross);
        foreach (var (jar, (_, x, y)) in jars.Zip(HER_JARS))
        {
            Sound("jar opened");
            Place(jar, x, y, Down);
            Walk(jar, "jump land");
        }
        Sound("blizzard");
        Flash(22, 28, 31, 0.5);
        Maranda("Let me show you what you are asking for.", "何をねだっているのか、見せてあげます。", Cross);
        BossFight(TroopIds.MARANDA, endsInSilence: true);
        foreach (var jar in jars)
        {
            Sound("parcel lands", 40, 160);
            Dismiss(jar);
            Wait(0.3);
        }
        Emote(ME, Mark.Sweat);
        Maranda("That was a yawn. I have never yawned in office.\nKindly look at the shelves until it has passed.",
            "今のは、あくびです。勤務中に、初めて。\nおさまるまで、棚でも見ていてください。", Surprised);
        Walk(ME, "face-up");
        Mira("She's only cold. Let her have the fire a moment.\nThen go to her. I'll be right behind you.",
            "先生は、寒いだけだ。少し、火にあたらせてあげよう。\nそれから声をかけてくれ。私も行く。", Sad);
        // New levels are handed out when a script ends, and that mustn't be in the middle of the letter.
        Set(MARANDA_IS_TIRED);
    }

    private void PromiseMe()
    {
        Set(MARANDA_IS_ASKED);
        Go(Id, 13, 9, Up);
        TakePlaces();
        Walk(ME, "face-down");
        FadeMusic(1);
        Maranda("I mustn't sleep. Somebody has to mind the lids.\nPromise me, Miss Senn, that nobody will freeze.", "眠るわけには。ふたの番をしないと。\n約束して、センさん。誰も凍えないと。");
        var mira = Out(Cast.Mira);
        Walk(mira, "ghost slower up faster");
        Emote(mira, Mark.Silence, 1.6);
        Mira(@"I can't.\| I don't know.", @"できません。\|分からないんです。", Sad);
        Mira("But we'd see it coming. And we would tell them,\nin time. That's all a forecast is. You taught me.",
            "でも、来るのは見えます。間に合うように、伝えられます。\n予報とはそれだけだと、先生に習いました。");
        Maranda("…Six years I've waited to hear you not know\nsomething. Give it here, child. Is this crayon?",
            "……あなたの「分からない」を、六年待ちました。\nお貸しなさい。これは、クレヨン？", Surprised);
        Duvo("Sign here. …That's the right place. Thank you.", "ここにサインを。……はい、合ってます。どうも。", Surprised);
        Call(Shared.INTO_A_LETTER);
        Go(MapIds.LETTER_7, 7, 5, Down);
    }

    private void TheSmallestJar(Someone maranda, Someone jar)
    {
        TakePlaces();
        Light();
        Walk(maranda, "face-down");
        Wait(1.5);
        Maranda("Seven years old. She'll have got over it.", "七つの子でしょう。もう、忘れていますよ。");
        Duvo("She's a hundred and seven.\nShe thinks that you didn't like her.", "百七歳になりました。\nお天気に嫌われたんだと、思ってます。", Sad);
        Emote(maranda, Mark.Silence, 1.6);
        Walk(maranda, "ghost slower up face-up wait*4");
        Sound("Item1", 50);
        Walk(maranda, "down faster");
        Place(jar, 12, 7, Down);
        Wait(1);
        Maranda("Jar number one. \"Tuesday night: light rain.\"\nIt was going to, you see. She needn't have asked.", "一番のびん。「火曜の夜は小雨」。\nもともと、降る予定だったの。頼まれなくても。");
        Maranda("Not in here, you'll spoil the labels.\nWe shall do it properly, in the square.", "ここではだめ。ラベルがにじみます。\n広場で、きちんとやりましょう。", Glad);
        Dark();
        Set(JAR_IS_CHOSEN);
        Go(MapIds.HOLY_LAND, HolyLand.SQUARE_X, HolyLand.SQUARE_Y, Up);
    }
}
