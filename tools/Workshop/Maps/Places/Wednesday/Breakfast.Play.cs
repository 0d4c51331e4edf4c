/*
 * Runs the last breakfast, from taking a seat to the title screen. Play seats the guests and
 * registers each spot, and the story then moves by switches: sitting down starts DinnerAtEight,
 * which allows TheirPlates, which opens InTheKitchen, after which the hall is empty and TheLoaf
 * plays the ending through Birthday and Thursday. People, plates and marks watch the same switches
 * and change by themselves, so the order in which these are set is the order of the story. The
 * dictionary of seated guests is passed along so that scenes can move them by figure.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.DiningHall;
using static Quillmere.Workshop.Maps.Ending;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Breakfast
{
    /// <summary>
    /// The guest list leaves columns 14, 16 and 17 of the north side free: for the player, for
    /// Nash, and for Ilse at NASHS_CHAIR + 1.
    /// </summary>
    private const int HER_CHAIR = 14, NASHS_CHAIR = 16;

    /// <summary>
    /// Who sits where, with what they say in both languages. A figure may appear only once, since
    /// it is the key of the dictionary made in Play, and a second one would throw. The 21 here with
    /// the player, Nash and Ilse make the 24 that Pernel counts.
    /// </summary>
    private static readonly (Figure Who, int X, int Row, string English, string Japanese)[] GUESTS =
    [
        (Cast.LadyHallow, 6, NORTH, "I have asked to sit by the window.", "窓ぎわの席にしていただきましたの。"),
        (Cast.LordHallow, 7, NORTH, "So this is an egg. And one has them every day?", "これがたまごか。毎日、食べてよいのかね？"),
        (Cast.Crisp, 8, NORTH, "I am being waited on. I have never been so uncomfortable. More toast, please.", "給仕をされております。落ち着きません。トーストをもう一枚。"),
        (Cast.GranPell, 9, NORTH, "Tell Quince to pass the honey. No, wait. I'll tell him.", "クインスに、はちみつを取るようお伝えなさい。いえ、自分で言います。"),
        (Cast.OldQuince, 10, NORTH, "She said \"please\". Did you hear how she said it?", "「お願い」って言ったぞ。今の言い方、聞いたか？"),
        (Cast.Tova, 11, NORTH, "I've written to the Weather about snow. I don't mind waiting.", "お天気に、雪を頼んでおいたよ。待つのは平気さ。"),
        (Cast.MaTully, 12, NORTH, "Yours is the empty one, two along. Go round the back. And sit up.", "あんたの席は、ふたつ先。うしろから回りな。背すじは伸ばして。"),
        (Cast.Sella, 13, NORTH, "Your mother has been telling me what you like. I'm making a list.", "お母さんに、あなたの好物を教わっています。書きとめているところ。"),
        (ALDRIC_AT_EASE, 15, NORTH, "I have kept your chair. It was a pleasure, not a duty.", "席は守っておきました。任務ではなく、好きで。"),
        (Cast.Dorrick, 6, SOUTH, "I slept. All the way to the end. Is it always like that? With the pictures?", "寝たぞ。終わりまで、全部だ。いつもああなのか？ 絵が出るのか？"),
        (Cast.Nib, 7, SOUTH, "We're owed another hundred years. But we'll have the bun first.", "あと百年ぶん、寝る権利がある。でも、先にパン。"),
        (Cast.Hobb, 8, SOUTH, "The mayor woke up and was NICE. We've sent for a doctor.", "町長が、起きたら優しいんだ。医者を呼んだよ。"),
        (Cast.Jory, 9, SOUTH, "There's going to be ANOTHER four o'clock! And then it STOPS!", "四時って、また来るんだって！ しかも終わるんだって！"),
        (Cast.Tilly, 10, SOUTH, "I start on Monday! …What's a Monday?", "月曜から勤務なの！ ……月曜って何？"),
        (Cast.Arger, 11, SOUTH, "They tell me wages fall due every week now. EVERY week.", "給金は毎週払うものだそうだ。毎週だぞ。"),
        (Cast.Brand, 12, SOUTH, "The tide came in. I was sick over the side. Happiest hour of my life.", "潮が来た。船酔いした。人生最良の一時間だ。"),
        (MIRA_AT_EASE, 13, SOUTH, "It's clouding over. I was wrong! Pass the jam.", "曇ってきた。外れたぞ！ ジャムをくれ。"),
        (Cast.Maranda, 14, SOUTH, "There will be a winter. I have decided to knit.", "冬は来ます。編み物をすることにしました。"),
        (CORIN_AT_EASE, 15, SOUTH, "Sit, my dear. Even heroes need an egg.", "お座り。英雄にだって、たまごは要る。"),
        (Cast.Brenna, 16, SOUTH, "Somebody came for a parcel this morning. I didn't know where to look.", "今朝、荷物を取りに来た人がいてね。どんな顔をしたものか。"),
        (Cast.Aunt, 17, SOUTH, "The soup is hot. I should like that written down.", "スープは熱いわよ。どこかに書いておいてちょうだい。"),
    ];

    /// <summary>
    /// Own(0) has no name and belongs to the opening. The numbers don't follow the story, which
    /// sets them in the order 1, 5, 2, 6, 3, 7, 4.
    /// </summary>
    private Switch HasEaten => Own(1);
    private Switch HasTheirPlates => Own(2);
    private Switch IsCleared => Own(3);
    private Switch CakeIsIn => Own(4);
    /// <summary>
    /// MayClear, HandsAreFull and SeesTheChairs come on at the end of a scene whose first switch
    /// was set earlier. They hold back the mark that points to the next place until the talking is
    /// over.
    /// </summary>
    private Switch MayClear => Own(5);
    private Switch HandsAreFull => Own(6);
    private Switch SeesTheChairs => Own(7);

    protected override void Play()
    {
        // Seat registers the event and also returns it, so this one pass both fills the table and
        // makes the lookup for the scenes.
        var guests = GUESTS.ToDictionary(guest => guest.Who, guest => Seat(guest.Who, guest.X, guest.Row, guest.English, guest.Japanese));
        var pernel = Person(Cast.Pernel, FIRST_SEAT - 1, SOUTH - 1, Right, () =>
            Pernel("Twenty-four places, and twenty-four to sit in them. Do sit. I should like to see it.",
            "席が二十四、お客が二十四。お座りなさい。そろったところが見たいのです。", Glad)).When(HasEaten, () => Emote(ME, Mark.Heart)).Sits();
        // Lays a far and a near plate at each seat. The far ones from Nash's column on go when the
        // player picks them up; the rest stay until the whole table is cleared.
        for (var x = FIRST_SEAT; x < FIRST_SEAT + SEATS; x++)
            foreach (var (plate, y) in (ReadOnlySpan<(string, int)>)[("far plate", NORTH + 1), ("near plate", SOUTH - 1)])
                Prop(plate, x, y).Starts(Trigger.None, y == NORTH + 1 ? EventLayer.AboveCharacters : EventLayer.BelowCharacters)
                    .Gone(x >= NASHS_CHAIR && y == NORTH + 1 ? HasTheirPlates : IsCleared);
        // Turns the player back at the way out. The step up takes her off the tile, to row 12,
        // where she also first arrives.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Step(x, 13, () =>
            {
                Duvo("There's no post today.", "今日は、配達はお休み。", Smiling);
                Walk(PLAYER, "up");
            });

        Opening(Own(0), () =>
        {
            Pernel("There she is. One chair is still empty, carrier, on the far side. We promised to wait.",
                "来ましたね。向こう側に、席がひとつ空いていますよ。待つと約束しましたから。", Glad);
            SaveSoon();
        });
        // The case without an action leaves the chair silent once she has eaten, so dinner can't
        // start twice. It answers again when the hall is empty.
        Spot(HER_CHAIR, NORTH, () => DinnerAtEight(pernel, guests)).Called("Her chair").When(HasEaten).When(SeesTheChairs, () => Emote(ME, Mark.Silence));
        Beckons(HER_CHAIR, NORTH + 1, Own(0), HasEaten);
        TheEndOfTheTable();
    }

    /// <summary>
    /// Both sides face the table: the north looks down, the south up. A figure without any faces
    /// can't use Speak with an expression, so it gets a plain Say. Once the table is cleared, the
    /// event gives only a silence.
    /// </summary>
    private Someone Seat(Figure who, int x, int row, string english, string japanese) =>
        Person(who, x, row, row == NORTH ? Down : Up, who.Faces.Length > 0 ? () => Speak(who, english, japanese, Glad) : () => Say(english, japanese))
            .When(IsCleared, () => Emote(ME, Mark.Silence)).Sits();

    /// <summary>
    /// Sets up what follows dinner: the couple's plates, the kitchen, the empty chairs and the
    /// loaf. Each Beckons runs from the switch that opens a step to the one that ends it, so a mark
    /// leads from one to the next.
    /// </summary>
    private void TheEndOfTheTable()
    {
        Sits(Cast.NashOld, NASHS_CHAIR, () => OldNash("Four and a half. We ran.", "四分半だ。走ったよ。", Glad),
            () => OldNash("Both hands, carrier.", "両手で持つんだよ、配達人。", Glad));
        Sits(Cast.Ilse, NASHS_CHAIR + 1, () => Speak(Cast.Ilse, "I haven't run since I was a girl.", "走ったのなんて、娘のころ以来よ。", Glad),
            () => Speak(Cast.Ilse, "The kitchen's the green door, dear. Don't hurry back.", "調理場は、緑の戸よ。ゆっくりでいいからね。", Glad));
        // Lies over the two sitters and goes with them on the same switch, or the hands would be
        // left on an empty table.
        Prop("joined hands", NASHS_CHAIR, NORTH).Starts(Trigger.None, EventLayer.AboveCharacters).Gone(IsCleared);
        Beckons(NASHS_CHAIR, NORTH, MayClear, HasTheirPlates);

        // A smell and nothing more until the plates are in hand; then walking in plays the scene.
        // The last case is empty, so that the kitchen doesn't play again after clearing.
        Spot(3, 3, () => Text("The kitchen. It smells of something with a candle in it.", "調理場。ろうそくを立てる何かの、匂いがする。"))
            .When(HasTheirPlates, InTheKitchen).IsWalkedInto().When(IsCleared).Called("Kitchen");
        Beckons(3, 3, HandsAreFull, IsCleared);
        // The loaf and both empty chairs lead to the same ending, so it doesn't matter which of
        // them the player tries.
        Add("Loaf", NASHS_CHAIR + 1, NORTH + 1).When(IsCleared, TheLoaf).Shows("last loaf");
        Beckons(NASHS_CHAIR, NORTH, SeesTheChairs, CakeIsIn);
        // Under the sitters the chairs are only scenery. When the hall is cleared they move up to
        // the characters' layer and answer.
        foreach (var x in (ReadOnlySpan<int>)[NASHS_CHAIR, NASHS_CHAIR + 1])
            Add("Empty chair", x, NORTH)
                .When(null)
                .On(EventLayer.BelowCharacters)
                .When(IsCleared, TheLoaf).On(EventLayer.SameAsCharacters);
        Add("Cake", HER_CHAIR - 2, NORTH + 1).When(CakeIsIn).Shows("birthday cake").Starts(Trigger.None, EventLayer.AboveCharacters);

        // Gives the couple three stages: a greeting on arrival, the plates after dinner, a goodbye
        // once those are taken. Either of the two can start TheirPlates. They aren't in the guest
        // dictionary, so scenes that go through it leave them alone.
        void Sits(Figure who, int x, Action arrived, Action goodbye) =>
            Person(who, x, NORTH, Down, arrived).When(HasEaten, TheirPlates).When(HasTheirPlates, goodbye).Gone(IsCleared).Sits();
    }

    /// <summary>
    /// Plays the dinner that was interrupted a hundred years ago. It needs all the guests seated,
    /// since it looks them up by figure and a missing one would throw.
    /// </summary>
    private void DinnerAtEight(Someone pernel, Dictionary<Figure, Someone> guests)
    {
        Set(HasEaten);
        // She has to pass through the chair to sit on it. The walk "up solid" at the end takes her
        // out again and undoes "ghost"; without it she would go on walking through things.
        Walk(PLAYER, "ghost down");
        Sound("shop bell");
        Walk(guests[Cast.LadyHallow], "jump land face-left");
        Lady("Postmaster General. We are so dreadfully late.", "総裁さま。わたくしども、ひどく遅れてしまって。");
        Walk(pernel, "jump land");
        Pernel("I wrote \"at eight\", Lady Hallow. It is eight. You are the first guests we ever had who were exactly on time.",
            "「八時に」と書きました。今が八時です。これほど時間どおりのお客さまは、初めてですよ。", Glad);
        Lady("And the war?", "では、戦は？", Surprised);
        Pernel("Pass the butter, and we'll say no more about it.", "バターを取ってくだされば、それで終わりです。");
        Sound("applause");
        // Send doesn't wait for the jump to end, so with a tenth of a second between them the
        // guests rise in a wave, about 2.1 seconds for 21.
        foreach (var guest in guests.Values)
        {
            Send(guest, "jump land");
            Wait(0.1);
        }
        Pernel("To the post. Slow is fine.", "郵便に、乾杯。遅いのは、いい。", Glad);
        OldNash("Lost is not.", "なくすのは、だめだ。", Glad);
        TheyEat(guests);
        Ma("Plates, parcel. Start at the far end, with Nash's.", "お皿を下げとくれ、小包。いちばん端の、ナッシュのから。");
        Walk(PLAYER, "up solid");
        // Only now does the mark over Nash appear, after the player has left her chair and can
        // walk there.
        Set(MayClear);
        SaveSoon();
    }

    /// <summary>Neighbours turn to each other. Nobody looks at the clock, and it goes on all the same.</summary>
    private void TheyEat(Dictionary<Figure, Someone> guests)
    {
        (Figure Left, Figure Right, Mark Mark)[] talks =
        [
            (Cast.GranPell, Cast.OldQuince, Mark.Heart), (Cast.Tilly, Cast.Arger, Mark.Question), (Cast.LordHallow, Cast.Crisp, Mark.Surprise),
            (CORIN_AT_EASE, Cast.Brenna, Mark.Song), (MIRA_AT_EASE, Cast.Maranda, Mark.Heart), (Cast.MaTully, Cast.Sella, Mark.Song),
        ];
        // Left must be the neighbour with the lower column in the same row, as with GranPell at 9
        // and OldQuince at 10, or the two would turn their backs on each other.
        foreach (var (left, right, mark) in talks)
        {
            Send(guests[left], "face-right");
            Send(guests[right], "face-left");
            Sound("clock ticks", 30);
            Emote(guests[left], mark, 1.1);
        }
        Sound("clock strikes", 50);
        Wait(1.5);
        // Turns everyone back to the table, the same way that Seat first faced them.
        foreach (var (who, _, row, _, _) in GUESTS)
            Send(guests[who], row == NORTH ? "face-down" : "face-up");
    }

    private void TheirPlates()
    {
        // Set before the talk, so that the couple's plates are already gone from the table when
        // the close-up ends.
        Set(HasTheirPlates);
        CloseUp("Goodbye", () =>
        {
            Duvo("Have you finished?", "もう、すんだ？");
            OldNash("Yes. I think we have. It was very good.", "ああ。すんだと思う。とても、よかった。", Glad);
            Speak(Cast.Ilse, "He had thirds. A hundred years of buying bread, and he'd never tasted any.", "三回もおかわりしたの。百年パンを買ってて、一度も食べてなかったのよ。", Glad);
            OldNash("You'll have my round now. The gate at the Orchards sticks. Lift it, and then push.", "私の区域は、きみが回るんだ。果樹園の木戸は固い。持ち上げてから押す。");
            Duvo("You can show me tomorrow.", "明日、教えてよ。", Sad);
            Wait(1.2);
            OldNash("Tomorrow. Listen to her, Ilse. She says it as if it were nothing.", "明日、だってさ。聞いたかい、イルゼ。なんでもないことみたいに。", Glad);
            OldNash("Off you go, carrier. Kitchen door, in the far corner. Both hands.", "さあ、お行き、配達人。台所の戸は、向こうの隅だ。両手で持つんだよ。");
        });
        // Starts the mark at the kitchen door, which would otherwise show during the goodbye.
        Set(HandsAreFull);
        SaveSoon();
    }

    private void InTheKitchen()
    {
        Sound("door");
        FadeMusic(3);
        Dark();
        Sound("water1", 50);
        Wait(2.5);
        Sound("door", 25, 85);
        Wait(2.5);
        // Must fall between Dark and Light. This one switch takes away the guests, Nash and Ilse,
        // the hands and the other plates, and nobody is to see them go.
        Set(IsCleared);
        // One tile below the kitchen spot, so that she comes out of the door and not onto it.
        Place(PLAYER, 3, 4, Down);
        Light();
        Duvo("Ma, the cook says the cake is…", "母さん、ケーキはもうすぐだって……", Glad);
        // From 3,4 this brings her to 12,5, in view of the table, before the silence.
        Walk(PLAYER, "down right*9");
        Emote(PLAYER, Mark.Silence, 2);
        Set(SeesTheChairs);
        SaveSoon();
    }

    /// <summary>
    /// The end of the game. It saves nothing and returns to the title screen, so whatever has to
    /// last must have been set before it.
    /// </summary>
    private void TheLoaf()
    {
        CloseUp("Loaf", () =>
        {
            Wait(3);
            Duvo("He's forgotten the bread.", "ナッシュ、パンを忘れてる。", Crying);
            Wait(1.5);
            Ma("Well. She did tell him to.", "そりゃあね。「忘れて」って、書いてあったもの。");
            Wait(2);
            Duvo("…Yes. It arrived.", "……うん。届いたんだ。", Smiling);
            Wait(2);
            // Both parts play inside the close-up, because their See calls change its picture.
            Birthday();
            Thursday();
        });
        Do("/titlescreen");
    }

    private void Birthday()
    {
        Music("Ma's Theme Part 1", 3000);
        // Also ends the mark at the empty chairs and puts the cake on the table in the map behind
        // the close-up.
        Set(CakeIsIn);
        // Sits her in her own chair, wherever she stood when she touched the loaf or a chair.
        Place(PLAYER, HER_CHAIR, NORTH, Down);
        Sound("lamp lit");
        See("Cake", 2);
        Speak(Cast.Jory, "Why is the cake on FIRE?", "なんでケーキが燃えてるの！？", Surprised);
        Pernel("It is a birthday. There hasn't been one for a hundred years, so it is everybody's. You are all one.", "誕生日です。百年、一度もなかったので、全員のぶん。みなさん、一歳です。", Glad);
        Sella("Then I haven't missed any.", "では、一度も逃していませんね。", Surprised);
        Ma("Not one. Budge up.", "一度もね。ほら、もっとこっちへ寄りな。", Glad);
        Speak(MIRA_AT_EASE, "What comes after this one?", "この次は、何曜日だ？", Doubtful);
        Pernel("I should have to look it up.", "調べてみませんと。");
        Speak(ALDRIC_AT_EASE, "We could wait and see.", "待てば、分かるのでは。", Smiling);
        Speak(CORIN_AT_EASE, "Blow, my dear. And wish for something small.", "さあ、吹いて。願いごとは、小さいのをね。", Smiling);
        See("Wish");
        Duvo("I hope there's post.", "明日も、手紙がありますように。", EyesShut);
        Wait(1);
        Sound("candle blown out");
        See("Blown", 0.3);
        Sound("applause", 70);
        Wait(2.5);
    }

    /// <summary>
    /// Morning is heard before it is seen: the cock, the letterbox and Ma's call all come while the
    /// screen is dark.
    /// </summary>
    private void Thursday()
    {
        Dark();
        Tint(0, 0, 0, 100, 0);
        // Changed in no time and in the dark, so that the birthday picture isn't seen turning into
        // this one. Light then shows it.
        See("Thursday", 0);
        Wait(1.5);
        Sound("cock crows", 60);
        Wait(1.5);
        Sound("letterbox");
        Ma("Up, parcel. It's Thursday.", "起きな、小包。木曜日だよ。", Glad);
        Light();
        Wait(2.5);
        Ma("There's post. The top one's for you. It drips.", "郵便が来てるよ。いちばん上のは、あんたあて。インクがたれてる。", Glad);
        Wait(2.5);
        FadeMusic(8);
        ShowTheName();
        // Stays dark up to the title screen, so that the hall doesn't show again when the close-up
        // ends.
        Dark();
    }
}
