/*
 * Runs the feast as a chain of flags, each scene setting the one that opens the next. TheEvening
 * places the people, marks and triggers; LightTheTree starts once the town knows, and Renzo's
 * arrival starts the wedding, song and dance in one scene. After that Renzo sends the player for
 * the missing verse, and TheLastVerse closes the chain. The big moments play over FeastView's
 * pictures, and the people on the map are moved before the light comes back.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

// The lanterns, the wedding and the song.
internal sealed partial class Ostrey
{
    /// <summary>
    /// AISLE is the row where Renzo and Corin stand, and where the trail of the dance begins and
    /// ends.
    /// </summary>
    private const int LOCKET = 1290, AISLE = 20, WARM_SNOW = 10;

    /// <summary>Where the dance has left its prints, from where the grooms stand.</summary>
    private static readonly Direction[] DANCE = [Down, Left, Left, Up, Up, Right, Right, Right, Right, Down, Left, Left];

    private void TheEvening(Neighbour[] crowd, Someone[] prints)
    {
        // States are listed in story order. TOWN_KNOWS is not cleared when the lanterns are lit,
        // so both flags can be set at once and the later state has to come after the earlier.
        Spot(TREE_X, TREE_Y, () => Text("Lanterns, hoop over hoop.\nEvery wick is white. None has ever been lit.", "ちょうちんが、幾重にも。\n芯はどれも白い。一度も、ともされていない。"))
            .When(TOWN_KNOWS, () => LightTheTree(crowd))
            .When(LANTERNS_ARE_LIT, () => Text("It's warm here. The snow on the hoops\nhas begun to drip.", "ここは、暖かい。輪に積もった雪から、\nしずくが落ちはじめた。"))
            .Called("Lantern tree");
        // Nobody has to touch this one. It lays the warm snow on the map and then takes itself
        // away, so the work isn't done over and over.
        Add("Lanternlight", 0, 0).When(LANTERNS_ARE_LIT, () =>
        {
            OnTheMap(WARM_SNOW, LANTERNLIGHT);
            Vanish();
        }).IsNotSeen().GoesOn();
        WhatMovesInTheView();
        // The first flag brings a mark up and the second ends it. Marks that follow one another
        // share a flag, as NASH_HAS_GONE ends the churchyard's and starts Renzo's.
        Beckons(TREE_X, TREE_Y, TOWN_KNOWS, LANTERNS_ARE_LIT);
        Beckons(23, 12, CAME_TO_TOWN, ANE_HAS_TOLD).Gone(WATCHMAN_FLED);
        Beckons(23, 12, LANTERNS_ARE_LIT, RENZO_CAME_DOWN);
        // Kept in a variable before the other states are added, because the last verse needs Renzo
        // himself and a lambda can't use him inside his own declaration.
        var renzo = Latecomer(Cast.Renzo, 32, AISLE, Down, RENZO_CAME_DOWN, TheMissingVerse);
        renzo.When(VERSE_IS_MISSED, () => Renzo("The cairn with my scarf, at the top of the pass. Make him stand there. He'll say it's his shoes.",
                "峠のてっぺんの、マフラーの石積み。あそこに立たせて。靴がどうとか言うだろうけど。"))
            .When(VERSE_IS_FOUND, () => TheLastVerse(renzo, crowd))
            .When(VERSE_IS_SUNG, () => Renzo("See that he eats. And that he works. There'll be a lot of weddings, now that there are evenings.",
                "ちゃんと食べさせてやって。仕事もね。夜ができたんだ、婚礼は増えるよ。"));
        // One mark at a time: the churchyard first, and Renzo's verse when Corin is brought back.
        Beckons(58, 18, CORIN_HAS_SUNG, NASH_HAS_GONE);
        Beckons(32, AISLE, NASH_HAS_GONE, VERSE_IS_MISSED);
        Beckons(32, AISLE, VERSE_IS_FOUND, VERSE_IS_SUNG);
        // TheBroom sets CORIN_HAS_SUNG as its last act, and that flag is what retires this scene.
        // Setting it earlier would mark the evening as over while it still plays.
        Scene(RENZO_CAME_DOWN, () =>
        {
            // The crowd goes to its places here, so it is already standing round the tree when the
            // view returns to the map.
            Gather(crowd);
            Wait(0.3);
            FromTheSquare(FeastView.WAVES, FeastParty.LISTENS, () =>
            {
                TheWedding();
                TheSong();
                TheDance();
            });
            AfterTheDance(renzo, prints);
            TheBroom(renzo);
        }).Gone(CORIN_HAS_SUNG);
    }

    private void LightTheTree(Neighbour[] crowd)
    {
        Dark();
        FromTheSquare(0, FeastParty.WAITS, () =>
        {
            Light();
            Duvo("I've a match. And an envelope. It's been delivered, so it's only paper now.", "マッチはある。封筒も。配達ずみだから、もう、ただの紙。");
            Sound("fire", 40);
            Dissolves(PARTY, FeastParty.MATCH, 0.3);
            Wait(1.5);
            // Starts at 1 because the view has opened on wave 0, the dark town. The first lantern
            // is given 1.6 seconds and the later ones 0.3, so the light seems to hesitate and then
            // run. The sound's last number climbs from 90 to 130 with the waves.
            for (var wave = 1; wave <= FeastView.WAVES; wave++)
            {
                Sound("lamp lit", 80, 80 + 10 * wave);
                Dissolves(TOWN, FeastView.Town(wave), 0.6);
                if (wave == 3)
                    Dissolves(PARTY, FeastParty.AMAZED, 0.4);
                Wait(wave == 1 ? 1.6 : 0.3);
            }
            Sound("starlight");
            Music("One Evening", 2500);
            Wait(3);
            Say("Oh.", "……わあ。");
            Say("So that's what they're for.", "こうなるんだ。");
            Sound("applause", 60);
            Say("Is it Wednesday now? I'm seven on Wednesday.", "もう水曜日？ 水曜日で、七つなんだ。");
            Ane("Nearly, Pekka.", "もうすぐだよ、ペッカ。");
            Aldric("How long do they have?", "どのくらい、続くのでしょう。", Sad);
            Mira("Until morning. And the morning is in Duvo's bag.", "朝までだ。そして朝は、デューヴォのかばんの中にある。");
            // Set before the map is shown again, so the town comes back with its lanterns lit.
            Set(LANTERNS_ARE_LIT);
        });
        // Crowd, player and Corin are all put in place before Light, or they would be seen jumping
        // there.
        Gather(crowd);
        Place(PLAYER, TREE_X, TREE_Y + 1, Down);
        var corin = Out(Cast.Corin, TREE_X + 2, TREE_Y + 2, Left);
        Light();
        AllOf(crowd, "jump land");
        Say("Somebody fetch Renzo out of the hall! He'll be up that ladder all night!", "誰か、集会所のレンゾを呼んできて！ ひと晩じゅう、はしごの上にいる気だよ！");
        Emote(corin, Mark.Silence, 1.2);
        // The pause mark needs a verbatim string, since a backslash before a bar is no escape that
        // C# knows.
        Corin(@"I'll go. \|Walk in front of me, Duvo. Not too fast.", @"ぼくが行く。\|前を歩いて、デューヴォ。ゆっくりね。", Determined);
        // The Corin who stood here goes before the flag has him walk behind the player, so that
        // there aren't two of him.
        Dismiss(corin);
        Set(CORIN_WALKS_BEHIND);
        IsFollowedBy(SIXTH_LETTER, SEVENTH_LETTER);
    }

    private void TheWedding()
    {
        TheGrooms(FeastParty.MARRIED);
        Light();
        Wait(1.5);
        Say("We've no priest. He was away that day, the lucky man.", "司祭さまが、いないのよ。あの日はお留守で。運のいい人。");
        Mira("What is written and delivered, holds. That's the only law there is. You need a carrier.", "書かれて、届いたものは、効力を持つ。法はそれだけだ。要るのは配達人だな。");
        // See changes the picture between the lines, so each call belongs with the words and
        // sounds next to it: the receipt before the signing, and the stamp before the picture of
        // the married pair.
        CloseUp("Delivery", () =>
        {
            Sound("page turn");
            Duvo("Um. Delivery for Renzo. One Corin Elmere, six years late. Some wear at the elbows.",
                "ええと。レンゾさんに、お届けもの。コリン・エルミア、一点。六年遅れ。ひじに、すり切れあり。", Smiling);
            Duvo("Do you accept him as he is?", "このままで、お受け取りになりますか。");
            Renzo("I do. I ordered him specially.", "はい。特別に取り寄せたんだ。", Glad);
            See("Past Morning");
            Duvo("And for Corin Elmere: one Renzo. I have to tell you that he can't be kept past morning.", "コリン・エルミアさんに、レンゾ、一点。お断りしておきます。朝までしか、もちません。", Sad);
            Wait(1.2);
            Corin(@"I know. \|I do.", @"知ってる。\|……受け取ります。", Crying);
            See("Receipt");
            Duvo("Sign here. Both of you.", "ここにサインを。ふたりとも。", Smiling);
            Sound("pen writes");
            See("Signed", 1.2);
            Sound("stamp");
            Wait(1.6);
            Sound("applause");
            See("Married", 1);
            Wait(2);
            Aldric("I have now attended a wedding. I did not know that one could not see, at them.", "婚礼というものに、初めて出ました。前が見えなくなるものなのですね。", Crying);
        });
    }

    private void TheSong()
    {
        WindowAtTheBottom();
        Renzo("We ought to have a singer. I hear there's one who does weddings.", "歌い手がほしいな。婚礼専門のが、いるって聞いたけど。");
        Corin("Evenings only.", "夜にかぎります。", Smiling);
        Renzo("Look up.", "空を見てごらん。", Dreaming);
        TheGrooms(FeastParty.LOOK_UP);
        FadeMusic(3);
        // Each step of the northern lights gets its own slot, counted up from NORTHERN_LIGHTS, and
        // starts unseen. Both are in place before the view tilts up and SkyShimmers is set. More
        // shimmers would need as many free slots in a row.
        for (var shimmer = 0; shimmer < FeastView.SHIMMERS; shimmer++)
            UnderTheWeather(NORTHERN_LIGHTS + shimmer, FeastView.NorthernLights(shimmer), UNSEEN);
        Tilt(76, 3);
        Sound("starlight", 70, 80);
        Set(SkyShimmers);
        Wait(4);
        Sound("lute chord");
        // Undoes the tilt of 76. Without it the rest of the evening would play with the view still
        // on the sky.
        Tilt(0, 3);
        TheGrooms(FeastParty.SONG);
        Music("He Is Late", 1000);
        var corin = Out(Cast.Corin);
        Sing(corin, "I set a chair, I laid a plate,\nI told the soup that it could wait.", "椅子を出したよ　お皿も出した\nスープには　待ってと言った");
        Sing(corin, "I told the clock, I told the gate:\nhe's coming, dears. He's only late.", "時計に言ったよ　門にも言った\nあの人は　遅れてるだけ");
        CloseUp("Song", () =>
        {
            Sing(corin, "The snow came down. I knew. I knew.\nI kept the afternoon for you.", "雪が降ったね　知っていたんだ\nきみのため　午後をとっといた");
            Wait(1);
            Renzo("Put the lute down. Your hands are shaking, and I want one.", "リュートを置いて。手が震えてる。ひとつ貸してよ。", Sad);
            // Changed while the close-up covers the square, so when it closes the lute is already
            // down.
            TheGrooms(FeastParty.MARRIED);
        });
    }

    private void TheDance()
    {
        Wait(1);
        // Set before the waltz starts, so that the town is dancing along with the grooms.
        Set(TownDances);
        Waltz();
        Wait(2);
        WindowAtTheTop();
        Mira("One set of footprints.", "足あとは、ひとりぶん。", Sad);
        Aldric("I counted two dancers, miss. I shall put two in the report.", "踊っていたのは、ふたりです。報告書には、ふたりと書きます。", EyesShut);
        WindowAtTheBottom();
        Corin("That was my first engagement. How was I?", "初仕事だったんだ。どうだった？", Crying);
        Renzo("Late. And worth it.", "遅刻。でも、待ったかいはあった。", Dreaming);
        Wait(2);
    }

    private void AfterTheDance(Someone renzo, Someone[] prints)
    {
        var (x, y) = (TREE_X, AISLE);
        // Lays one print and then steps on in the direction it points. The twelve steps cancel
        // out, two up against two down and four left against four right, so the trail closes on
        // its first tile without crossing itself. Zip stops at the shorter list: with fewer than
        // twelve prints the ring stays open.
        foreach (var (print, way) in prints.Zip(DANCE))
        {
            Place(print, x, y, way);
            (x, y) = (x + way.Step().Item1, y + way.Step().Item2);
        }
        Place(PLAYER, TREE_X, TREE_Y + 1, Down);
        Out(Cast.Corin, TREE_X, AISLE, Right);
        Out(Cast.Aldric, 28, 21, Right);
        Out(Cast.Mira, 34, 21, Left);
        Walk(renzo, "face-left");
        Light();
    }

    private void TheBroom(Someone renzo)
    {
        FadeMusic(3);
        Wait(2);
        // The second sweep is louder, as if nearer.
        foreach (var volume in (ReadOnlySpan<int>)[30, 45])
        {
            Sound("broom", volume);
            Wait(1);
        }
        Walk(PLAYER, "face-right");
        Walk(renzo, "face-right");
        Renzo("That broom is the old postman, in the churchyard. He comes every day, and never into town. He dug mine himself.",
            "あのほうきは、墓地の郵便屋さんだよ。毎日来るけど、町には入らない。ぼくのも、あの人が掘ってくれた。", Calm);
        Duvo(@"Every day. \|He knew. He taught me my round, and he knew.", @"毎日。\|知ってたんだ。わたしに配達を教えながら、ずっと。", Angry);
        Renzo("East lane, past the pillar. Take my husband. I like saying that. Bring him back after.", "東の道、柱の先だ。うちの夫も連れていって。……いい響きだな。あとで返してね。");
        LookBack();
        Music("One Evening", 2000);
        Set(CORIN_HAS_SUNG);
    }

    private void TheMissingVerse()
    {
        Renzo("You stopped a verse early, you know.", "ところで、一節たりなかったよ。");
        Corin("I've forgotten it. It was yours, the last one, and I've forgotten it. Don't look at me.", "忘れたんだ。最後の節は、きみの担当だったのに。忘れた。こっちを見ないで。", Sad);
        Renzo("Have you, now? Go up to the cairn with my scarf, at the top of the pass. Stand where I stood.",
            "へえ、忘れたの？ 峠のてっぺんに、マフラーの石積みがある。ぼくのいた所に、立ってみて。", Glad);
        // Gives Renzo his next line and takes down his mark. VERSE_IS_FOUND, which brings him to
        // TheLastVerse, is not set in this scene.
        Set(VERSE_IS_MISSED);
        Quest(LAST_VERSE);
    }

    private void TheLastVerse(Someone renzo, Neighbour[] crowd)
    {
        // Everybody is moved in the dark, with the player beside the tree and the grooms facing
        // each other along the aisle.
        Dark();
        Gather(crowd);
        Place(PLAYER, 29, AISLE + 1, Right);
        Out(Cast.Corin, TREE_X, AISLE, Right);
        Walk(renzo, "face-left");
        Light();
        Corin("One r, Renzo.", "字が間違ってたよ、レンゾ。", Smiling);
        Renzo("My hands were cold. Go on. It goes up at the end.", "手がかじかんでたんだ。さあ。終わりは、上げてね。", Glad);
        FadeMusic(1.5);
        Sound("lute chord");
        Wait(1.5);
        Music("He Is Late", 1000);
        // The four lines are read from SixYearsAgo, so a change there is sung here too. Corin has
        // the first two and Renzo the last two.
        Sing(Out(Cast.Corin), $"{SixYearsAgo.VERSE[0].English}\n{SixYearsAgo.VERSE[1].English}",
            $"{SixYearsAgo.VERSE[0].Japanese}\n{SixYearsAgo.VERSE[1].Japanese}");
        Sing(renzo, $"{SixYearsAgo.VERSE[2].English}\n{SixYearsAgo.VERSE[3].English}", $"{SixYearsAgo.VERSE[2].Japanese}\n{SixYearsAgo.VERSE[3].Japanese}");
        Wait(1.5);
        Corin("How late?", "どのくらい、遅れていい？", Crying);
        Renzo("Fifty years. Go bald. Be a nuisance to somebody. I shall be very cross if you're punctual.", "五十年。はげるまで。誰かに迷惑をかけてから。時間どおりに来たら、怒るよ。");
        Corin(@"Grey. \|I'll go as far as grey.", @"白髪。\|白髪までなら、ゆずる。", Smiling);
        Renzo("Take this. It was to be for the morning after.", "これを。婚礼の翌朝に、渡すつもりだった。", Dreaming);
        Music("One Evening", 2000);
        Take(SONGBOOK);
        Give(LOCKET);
        Give(DAY_STAMP);
        // Moves Renzo on to his parting words, so the song and its gifts don't come round again.
        Set(VERSE_IS_SUNG);
        QuestDone(LAST_VERSE);
    }
}
