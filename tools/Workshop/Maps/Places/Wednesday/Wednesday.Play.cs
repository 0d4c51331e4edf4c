/*
 * Stages the isle's morning as a scene followed by an errand: Play stands Ma Tully and the others
 * on the map, and gives Morning to Opening together with HasBegun. Progress lives in switches
 * rather than in fields. Morning sets IsUp, which takes the sleeper out of the bed, and
 * WhoIsMissing reads the guests' switches to choose Ma's hint. Ma and the sleeper are made in Play
 * and handed on, so that the scenes move the very same persons.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Wednesday
{
    /// <summary>Aldric, Mira, Corin, the Hallows, Nash and Ilse.</summary>
    private const int PARTIES = 5;

    private static readonly Switch IS_DRESSED_FOR_DINNER = new(4979);

    /// <summary>
    /// The number is the slot within this map's own switches. Each property needs its own, or two
    /// facts would be remembered as one.
    /// </summary>
    private Switch IsUp => Own(0);
    private Switch AldricIsIn => Own(1);
    private Switch MiraIsIn => Own(2);
    private Switch CorinIsIn => Own(3);
    private Switch HallowsAreIn => Own(4);
    private Switch NashKnows => Own(5);
    private Switch IsPosted => Own(6);
    private Switch IsOpened => Own(7);
    private Switch HasBegun => Own(8);
    private Switch AldricIsUp => Own(9);

    /// <summary>
    /// The clock is set before the base enters, so whatever happens there already finds the new
    /// hour.
    /// </summary>
    protected override void Enter()
    {
        Set(Story.CLOCK, 31);
        base.Enter();
    }

    protected override void Play()
    {
        var ma = Person(Cast.MaTully, 15, 11, Down, WhoIsMissing);
        // He lies there only until IsUp is set, which happens in the middle of Morning.
        var sleeper = Prop("Duvo in bed", 7, 6).On(EventLayer.AboveCharacters).Gone(IsUp);
        Opening(HasBegun, () => Morning(ma, sleeper));
        // Both branches turn the player back, and only the reason differs: with a Count of 4 Ma
        // asks for the guests, with 5 for the letterbox.
        Spot(16, 10, () => If(Count >= PARTIES,
            () => Ma("The letterbox first.", "ポストが先だよ。", Cross),
            () => Ma("Not without the guests.", "お客さんが先だよ。", Cross))).IsWalkedInto();
        TheThree();
        TheHallows();
        NashAndIlse();
        SellasLetter(ma);
        Neighbours();
    }

    /// <summary>As the first one began, with one word changed.</summary>
    private void Morning(Someone ma, Someone sleeper)
    {
        foreach (var hero in (ReadOnlySpan<int>)[Hero.DUVO, Hero.ALDRIC, Hero.MIRA, Hero.CORIN])
            Join(hero);
        Do("/epilogue");
        Set(IS_DRESSED_FOR_DINNER);
        Set(Story.BLINKS);
        // The sleeper in the bed stands in for the player, who stays hidden until he is up.
        ShowPlayer(false);
        Place(ma, 9, 8, Left);
        // Whoever sits in the dark for longer thinks that the game hangs.
        for (var tick = 0; tick < 3; tick++)
        {
            Sound("clock ticks");
            Wait(0.3);
        }
        Sound("cock crows", 70);
        Ma("Up, parcel! It's seven o'clock.", "起きな、小包！ 七時だよ。");
        Duvo("It's always f…", "いつだって四……", Tired);
        Sound("curtain torn open");
        Light();
        Emote(sleeper, Mark.Surprise);
        Duvo("…What's that all over the grass?", "……草が、きらきらしてる。何これ？", Surprised);
        Ma("Morning. I'm told it wears off. You slept through the boat, so I sent you as you were.", "朝だよ。そのうち乾くってさ。舟でも起きないから、箱ごと送ったんだ。", Glad);
        // This has to come before ShowPlayer, or Duvo would be seen in bed and beside it at once.
        Set(IsUp);
        ShowPlayer();
        Sound("landing", 60);
        Music("Wednesday", 1500);
        Walk(PLAYER, "face-right");
        Ma("Now. The elves asked everybody to dinner at eight, and it's nearly that.", "さて。エルフの晩餐は八時から。もうすぐだよ。");
        Duvo("In the morning?", "朝の？", Doubtful);
        Ma("Nobody said which eight. Fetch your three, the Hallows, and Nash and his Ilse. They're all over the isle.",
            "どっちの八時かは、誰も言ってない。連れの三人と、ハロウ家と、ナッシュとイルゼを呼んどいで。");
        Duvo("Bag, bow, breakfast?", "かばん、弓、朝ごはん？", Smiling);
        Ma("Just breakfast.", "朝ごはんだけ。", Glad);
        // From 9,8 this leads four down and six right to 15,12, then one up to 15,11, which is
        // where Play stands her. She walks as a ghost, so nothing on the way can stop her, and is
        // solid again at the end.
        Walk(ma, "ghost faster down*4 right*6 up face-down slower solid");
    }

    /// <summary>
    /// Only the first guest still out is named. With Aldric in but Mira and Corin out, one hears of
    /// Mira alone. The order matters for the last hint, which says "all but one" and is true only
    /// after the five before it have been passed.
    /// </summary>
    private void WhoIsMissing()
    {
        Missing(!AldricIsIn, "Your Aldric's lying in the grass, down on the left. I thought he'd fallen over.", "アルドリックは左手の草の上。倒れてるのかと思ったよ。");
        Missing(!MiraIsIn, "Mira's down on the right, arguing with a rain gauge.", "ミラは右手の下。雨量計と言い合ってる。");
        Missing(!CorinIsIn, "The singer's on the jetty. He's been quiet. I don't like it.", "歌い手は桟橋。静かでね。気味が悪いよ。");
        Missing(!HallowsAreIn, "The Hallows are on the east lawn, under everything they own.", "ハロウ家は東の芝生。ありったけの日傘の下さ。");
        Missing(!NashKnows, "Nash is on the bench. Go gently.", "ナッシュはベンチ。そっと行っておやり。");
        Missing(!IsPosted, "That's all but one. By the letterbox. She's bought enough stamps off me to paper the place.",
            "あとひとり。ポストの前だよ。うちで買った切手で、壁が張れるほどの人さ。");
        Ma("It's a quarter to eight. That box wants emptying.", "八時十五分前だ。ポストの集荷の時間だよ。");

        // Leave ends the talk after the first hint that applies. Without it Ma would go on through
        // all the others, down to the quarter to eight.
        void Missing(Condition isStillOut, string english, string japanese) => If(isStillOut, () =>
        {
            Ma(english, japanese);
            Leave();
        });
    }

    /// <summary>
    /// Nobody here reads or sets a switch of the errand, so these can be changed without touching
    /// its progress.
    /// </summary>
    private void Neighbours()
    {
        Person(Cast.Wenzel, 19, 16, Down, () =>
            Wenzel("I wound it, and it WENT. I said, after all we've been through?", "巻いたら、動いたんだよ。あれだけ分かり合っていたのに。", Surprised));
        Person(Cast.Villager(22), 19, 25, Right, "I was rowing, and the water came, and I was home in a minute. So I rowed over to tell somebody.",
            "漕いでたら水が来て、一分で家に着いた。誰かに言いたくて、また漕いできた。");
        Person(Cast.Elf(7), 12, 14, Right, "My brother woke up. He asked for five more minutes.", "兄さん、起きたよ。第一声は「あと五分」。").Strolls();
        Person(Cast.Buttons, 24, 12, Left, () => Speak(Cast.Buttons, "(He has been asked not to sit on this letterbox. He is being very brave.)",
            "（このポストには座らないよう言われている。けなげに耐えている）", Calm));
        Person(Cast.Goose, 10, 15, Down, () => Text("A goose that has slept. It moves aside to let you pass.", "よく眠ったガチョウ。道をゆずってくれる。")).Strolls();
        // The line of gloves is three tiles wide and starts at 13,24, so each of its tiles gets
        // the same words.
        foreach (var x in (ReadOnlySpan<int>)[13, 14, 15])
            Sign(x, 24, "Nine hundred left gloves, drying in a row.\nA ticket: \"Called for. D. Vessane.\"", "左の手袋が九百、並んで干してある。\n札に「Ｄ・ヴェサンさま　お引き取りずみ」");
        Sign(16, 15, "Full to the brim. The notice has come back, too: \"…and if you can't write, go round.\"", "なみなみと満ちている。札の続きも戻った。「……書けなければ、会いに行くこと」");
        Sign(6, 7, "A new label. \"To: Wednesday. Handle gently. Not for return.\"", "新しい荷札。「水曜日ゆき。取扱注意。返送不可」");
    }
}
