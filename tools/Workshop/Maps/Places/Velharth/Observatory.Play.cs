/*
 * Runs what happens in the observatory: the way in, the people and props, and the scene in which
 * the stars get back to the sky. Two pieces of state carry it. ORIEL_SLEEPS parts the time before
 * the fight from the time after it, and Count says how many jars have been emptied. Talking to
 * Oriel starts HerNight, which leads through the fight into HeLetsThemOut, and that raises Count
 * jar by jar and hands over the seal.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Observatory
{
    private const int GREEN_SEAL = 1259;

    /// <summary>
    /// The order is the order of opening: jar i turns empty once Count is above i. Each jar must
    /// stand below row 6 and away from column 11, or the star's route in HeLetsThemOut gets a step
    /// count of zero or less.
    /// </summary>
    private static readonly (int X, int Y)[] JARS = [(3, 12), (5, 13), (5, 9), (16, 9), (16, 13), (18, 12)];

    private Switch ChestOfLenses => Own(0);

    protected override void Enter()
    {
        Do("/panorama Starway 2");
        // The sky is tinted on entry only until Oriel sleeps. HeLetsThemOut lifts the tint during
        // the scene, and this condition keeps it lifted on later visits.
        If(!ORIEL_SLEEPS, () => Do("/tintpanoramas"));
        base.Enter();
    }

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[10, 11])
            Step(x, 15, () => Go(MapIds.STARWAY, 24, 27, Down));
        // With Count at 2, jars 0 and 1 show as empty and the other four are still full. Count is
        // also the number of stars let out, so nothing else on this map may add to it.
        foreach (var (i, (x, y)) in JARS.Index())
            Prop("jar of stars", x, y, () => Text("Stars in a jar. She has made holes in the lid.", "びん詰めの星。ふたに空気穴があけてある。"))
                .When(Count > i, () => Text("Empty. It smells of cold.", "からっぽ。冷たい匂いがする。")).Shows("jar without stars");
        // One spare event plays the star from each jar in turn. It and the husband are made before
        // Oriel, because her talk needs both as arguments.
        var star = Extra().Shows("loose star").On(EventLayer.AboveCharacters).Moves(MoveType.Stationary, 5);
        var husband = Person(Cast.Husband, 13, 9, Left, () => Husband("Tick.", "チク。"))
            .When(ORIEL_SLEEPS, () => Husband("Nineteen hours to dusk. I am looking forward to her face.", "日暮れまで十九時間。妻の顔が、今から楽しみです。", Glad))
            .AtMidnight(() => Husband("Eighteen hours to dusk. I am looking forward to her face.", "日暮れまで十八時間。妻の顔が、今から楽しみです。", Glad));
        Person(Cast.Oriel, 11, 9, Up, () => HerNight(husband, star))
            .When(ORIEL_SLEEPS, () => Murmur(Cast.Oriel, "Zzz… Vega… don't slouch…", "すう……ベガ……背すじを伸ばして……")).Sleeps(Cast.Oriel);
        Snores(11, 9, ORIEL_SLEEPS);
        Chest(14, 14, ChestOfLenses, DAY_STAMP);
        Sign(3, 10, "Her log. 36,524 pages say \"Sun.\"\nThe last one says \"Oh.\"", "観測日誌。三万六千五百二十四ページに「太陽」。\n最後の一ページに「ああ」。");
        Sign(18, 10, "Two cups. One has tea in it, the other oil.", "カップがふたつ。片方はお茶、片方は油。");
        Sign(8, 7, "The eyepiece is still wet.", "のぞき口が、まだ濡れている。");
        Sign(14, 7, "A model of the sky, made from descriptions.\nIt's very nearly right.", "話だけを頼りに作った空の模型。\nほとんど合っている。");
    }

    /// <summary>
    /// Reached only from Oriel's first page. Once ORIEL_SLEEPS is on, she murmurs instead, so the
    /// fight and the seal at the end come once.
    /// </summary>
    private void HerNight(Someone husband, Someone star)
    {
        Oriel("Shut the door. You'll let the night out.", "戸を閉めて。夜が逃げる。", Cross);
        Duvo("Post. We need the piece of road that you've put in jars.", "郵便です。びんに入れた道を、返してほしいんだけど。");
        Oriel("I had them all by heart. Names, tempers, who rises with whom. Out of books!", "全部暗記してたの。名前も、気性も、誰と誰が一緒に昇るかも。本だけで！");
        Oriel("I married a clock, so that somebody would tell me when.", "時計と結婚までしたわ。そのときが来たら教えてもらえるように。");
        Husband("Tick.", "チク。", Glad);
        Oriel("Three hours I've had them. And you have one more letter, and after that comes morning.", "会えて、まだ三時間よ。なのにあと一通配ったら、その先は朝でしょう。");
        Mira("They come back. Every night. It's in the tables.", "星は戻る。毎晩だ。暦にそう書いてある。");
        Oriel("So was the evening. For a hundred years.", "夕方だって書いてあったわ。百年間ね。", Cross);
        Emote(Out(Cast.Mira), Mark.Silence);
        Oriel("It's mine, and it's new, and you can't have it. Dear? Hit them for me.", "わたしの夜よ。おろしたてなの。渡さない。あなた、かわりに叩いて。", Cross);
        Sound("clock is wound");
        Husband("Tock.", "タク。", Cross);
        // The switch is handed over as the fight's own change. It turns both Oriel and her husband
        // to their later pages and ends the tint in Enter.
        BossFight(TroopIds.ORIEL, changes: () => Set(ORIEL_SLEEPS));
        HeLetsThemOut(husband, star);
    }

    /// <summary>
    /// Follows straight on from the fight. The look upwards and the dark tint made at the start are
    /// both undone at the end, so a step added between them should not leave early.
    /// </summary>
    private void HeLetsThemOut(Someone husband, Someone star)
    {
        Walk(husband, "face-left wait*2");
        Husband("She has not shut her eyes since eight. She was afraid of blinking.", "妻は八時から目を閉じていません。まばたきが怖かったのです。");
        Duvo("You can talk?", "しゃべれるの？", Surprised);
        Husband("She likes the ticking. Stand back, please. They have been shaken.", "妻はチクタクのほうが好きでして。お下がりください。よく振ってあります。");
        Look(Up, 2);
        Tint(60, 60, 90, 100, 1);
        Do("/notintpanoramas");
        foreach (var (x, y) in JARS)
        {
            // The last number rises with the column, from 96 for the jar at 3 to 126 for the one
            // at 18.
            Sound("jar opened", 70, 90 + 2 * x);
            // Raised before the star moves, so that the jar is already empty when its star leaves
            // it.
            Add(Count, 1);
            Place(star, x, y, Down);
            // Up to row 6, across to column 11, then three more up, so each star ends at 11,3.
            // From the jar at 3,12 that is up 6, right 8, up 3. As a ghost it can pass walls and
            // furniture.
            Walk(star, $"ghost up*{y - 6} {(x < 11 ? "right" : "left")}*{Math.Abs(x - 11)} up*3");
        }
        Dismiss(star);
        Sound("starlight");
        Flash(26, 26, 31, 0.8);
        Tint(100, 100, 100, 100, 1.5);
        LookBack();
        Husband("I have set myself for dusk. Tomorrow's. I have never been set for anything.", "目覚ましを日暮れに合わせました。明日のです。合わせてもらう用事は、初めてです。", Glad);
        Husband("Please see that there is one. This is for the postage.", "どうか、明日を届けてください。これは送料です。");
        Give(GREEN_SEAL);
    }

    private void Oriel(string english, string japanese, Face face = Calm) => Speak(Cast.Oriel, english, japanese, face);

    private void Husband(string english, string japanese, Face face = Calm) => Speak(Cast.Husband, english, japanese, face);
}
