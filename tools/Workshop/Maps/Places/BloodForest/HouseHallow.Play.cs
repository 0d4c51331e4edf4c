/*
 * Puts the people, doors, paintings and signs into the house and says how they change with the
 * hour. Enter settles the midnight switches before the map begins; Play then places everything,
 * with one method for each person or group. The way in leads past the footman, who warns, to the
 * butler, whose tripwire forces a fight, and only then to the lady. CRISP_SLEEPS, EVERYBODY_IS_UP
 * and IS_MIDNIGHT are the switches that turn the household from one state to the next.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class HouseHallow
{
    /// <summary>The clock has struck eight, Corin has come along, and the coach is called.</summary>
    public static readonly Switch EVERYBODY_IS_UP = Chapter(3, 3);

    private const int HEIRLOOMS = 7;

    /// <summary>At midnight they are all on the island. Lady Hallow comes back only for what she has left undone.</summary>
    protected override void Enter()
    {
        // IsDoneHere is looked at only on the way in. If the last errand is done while the player
        // is in the room, the lady stays until the next visit, and does not vanish in front of
        // them. It comes before base.Enter, so that the switches are already right when the rest
        // runs.
        If(IS_MIDNIGHT, () =>
        {
            Set(LADY_HALLOW_CAME_BACK);
            If(NothingIsLeftUndone, () => Set(IsDoneHere));
        });
        base.Enter();
    }

    protected override void Play()
    {
        // Three tiles wide, like the way in; the tripwire at row 18 covers the same columns, 21 to
        // 23.
        for (var x = 21; x <= 23; x++)
            Step(x, 26, () => Go(MapIds.BLOOD_FOREST, 19, 12, Down));
        foreach (var x in (ReadOnlySpan<int>)[39, 40])
            Step(x, 24, () => Go(MapIds.HALLOW_CELLARS, 5, 8, Down));
        // Arrives at 13,14 in the gallery, on the last row of floor, just above the way out.
        Door(32, 4, MapIds.GALLERY, 13, 14);
        TheFootman();
        TheButler();
        // The pianist has to be made first, because the lady's scene moves him.
        TheInvitation(ThePianist());
        TheHousehold();

        // Own switches are numbered by hand and must not meet: 0 is the chest, 1 to 3 the
        // paintings, 4 the footman's welcome, 5 and 6 the lady's, and 7 is taken on this map by
        // LADY_HALLOW_CAME_BACK.
        Painting(17, 4, 24, Own(1), "Everyone is dressed for dinner. Nobody is eating.", "みな正装している。誰も食べていない。");
        Painting(12, 18, 22, Own(2), "They look magnificent, and a little worried.", "堂々としている。少し不安そうだ。");
        Painting(34, 18, 21, Own(3), "A night. They've hung it where only the cook has to see it.", "夜の絵。料理人しか見ない場所にかけてある。");
        Chest(11, 11, Own(0), DAY_STAMP);
        Sign(27, 4, "Grandmamma. Too large to borrow.\nShe always was.", "おばあさま。借りるには大きすぎる。\n昔からそうだった。");
        Sign(13, 5, "The clock says eight. It has been told to.", "時計は八時。そう言いつけられている。");
        Sign(21, 9, "Laid every day, in case anybody should come.\nThe napkins are swans, and tired.", "誰か来たときのために、毎日並べてある。\nナプキンの白鳥が、くたびれている。");
        Sign(32, 19, "A stove that has only ever been warm\nout of politeness.", "礼儀として温まっているだけの、かまど。");
        Sign(34, 22, "A toast rack. Toast, letter, toast, letter.", "トースト立て。パン、手紙、パン、手紙。");
        Sign(16, 19, "Coats for an evening. A moth has the right idea.", "夜会用の外套。虫だけが、正しく楽しんでいる。");
        Sign(19, 25, "Parasols, by degree of caution.", "日傘。用心の度合いの順。");
        Sign(3, 20, "Under the sheet, something says \"Not today.\"", "布の下から声がする。「今日は結構」");
    }

    private void TheHousehold()
    {
        Person(Cast.LordHallow, 27, 20).Gone(IS_MIDNIGHT);
        // Stands in for his lordship on the same tile from midnight on, just when the other is
        // gone.
        Latecomer(Cast.Footman, 27, 20, Down, IS_MIDNIGHT);
        // The shop belongs to the tile in front of the seller and not to a person, so it stays
        // open whoever stands behind it. Only the greeting changes: midnight first, then before or
        // after eight.
        Spot(27, 21, () =>
        {
            If(IS_MIDNIGHT, () => Say("His lordship has gone to look at an island. He has left me the heirlooms, and the prices.",
                "旦那さまは、島を見においでです。家宝とお値段は、お預かりしております。"),
                () => ByTheHour(() => Say("Heirlooms. We've no heirs. Nobody will make room.", "家宝だ。継ぐ者がおらん。誰も亡くならぬのでな。"),
                    () => Say("Everything must go! WE are going!", "売りつくしだ！ わしらが、出かけるのでな！")));
            Trade(HEIRLOOMS);
        });
        Person(Cast.Footman, 35, 21, Down, "I dust the soup. Daily.", "スープのほこりを払っております。毎日。")
            .AfterEight(() => Say("I've thrown out the soup. It said thank you.", "スープを捨てました。礼を言われました。"));
        Person(Cast.OtherCousin, 30, 11, Left, "I've been holding this toast since the fish.\nMy arm has gone to sleep. I envy it.",
            "魚料理のときから、乾杯の姿勢でございます。\n腕だけが眠っております。うらやましい。")
            .AfterEight(() => Say("…To absent friends! There. Oh, my arm.", "……不在の友に、乾杯！ 言えました。ああ、腕が。"));
    }

    /// <summary>
    /// A painting that can be borrowed once. Until the lady has given leave, it shows its text and
    /// a refusal. Afterwards the switch is set and the item given, and the bare nail can still be
    /// read, though nothing is seen of it. The picture's name is made from the item number, so 24
    /// needs a "painting 24".
    /// </summary>
    private void Painting(int x, int y, int item, Switch isBorrowed, string english, string japanese)
    {
        Prop($"painting {item}", x, y, () =>
        {
            Text(english, japanese);
            If(Gallery.IS_WANTED, () =>
            {
                Set(isBorrowed);
                Give(item);
            }, () => Text("\"Lent only by leave of Lady Hallow.\"", "「貸し出しには、奥さまのお許しを」"));
        }).Called($"Painting {item}").When(isBorrowed, () => Text("A nail that misses somebody.", "釘が、誰かを恋しがっている。")).IsNotSeen();
        // Draws the eye to the tile above the painting, from her leave until it is taken.
        Beckons(x, y - 1, Gallery.IS_WANTED, isBorrowed);
    }

    /// <summary>Nobody gets to the butler without having heard about his teeth.</summary>
    private void TheFootman()
    {
        // Repeats the warning whenever he is asked, until the butler sleeps. The advice about gear
        // drops out once the bow has been replaced.
        var footman = Person(Cast.Footman, 19, 22, Right, () =>
        {
            TheBite();
            IfUnforged(TheGear);
        }).When(CRISP_SLEEPS, () => Say("Mr Crisp is asleep. We go round him, like a pond.", "クリスプさんはお休みです。池だと思って、よけております。"))
            .AtMidnight(() => Say("Mr Crisp has got up. We still go round.", "クリスプさんは、お目ざめです。今でも、よけて通ります。"));
        // Plays once, guarded by Own(4). He goes two right and two down, and at the end the same
        // way back, so that he stands at 19,22 again.
        Opening(Own(4), () =>
        {
            Emote(footman, Mark.Surprise);
            Walk(footman, "right*2 down*2");
            Say("Her ladyship is straight ahead. So, I'm afraid, is Mr Crisp. A word, madam, between servants.", "奥さまは正面の奥です。\nあいにく、執事のクリスプさんも。\n勤め人どうし、ひとつご忠告を。");
            TheBite();
            Aldric("I shall knock, so that he comes to me. And then I shall be Not at Home.", "ノックでこちらへお呼びして、それから「るすです」。心得ました。", Determined);
            IfUnforged(TheGear);
            Walk(footman, "up*2 left*2 face-right");
        });
    }

    /// <summary>
    /// Shared by the welcome and by later talks, so that both give the same advice for the fight.
    /// </summary>
    private void TheBite()
    {
        Say("When he ties on his napkin, a bite is coming. One sip, and he is as good as new. ALL of him.", "ナプキンを結んだら、かみつく前ぶれ。ひと口で、すっかり元どおり。全快でございます。");
        Say("Unless the bite is dodged, or reflected. Or finish him between two meals.", "かわすか、はね返すかなされば、話は別。さもなくば、お食事の合間に一気にどうぞ。");
    }

    private void TheGear()
    {
        Say("And that bow won't crease his shirt. His lordship, at the counter, sells all one needs for better gear.",
            "それに、その弓ではシャツにしわも寄りません。よい装備の材料は、あちらの旦那さまがお売りです。");
        Text("Buy what is missing, then choose Crafting in the menu.\nAny scroll opens it. Improve weapons first, then armor.", "足りない材料を買って、メニューの「製作」へ。\n巻物が一つあれば、開きます。\nまず武器を、次に防具を強くしましょう。");
    }

    /// <summary>
    /// Reads Duvo's weapon into Count at that moment and goes on only if it is still the first bow.
    /// Count is overwritten, so nothing else may be kept in it across this call.
    /// </summary>
    private void IfUnforged(Action then)
    {
        Set(Count, Reading.WeaponOf(Hero.DUVO));
        If(Count.Is(CARRIERS_BOW), then);
    }

    /// <summary>Better told before the fight than after it.</summary>
    private void LastChanceToForge() => IfUnforged(() => Ask(Cast.Mira, "In this old gear? Even odds, at best.", "この古い装備では、よくて五分五分だ。",
        ("Go on as we are", "このまま行く", null),
        ("Shop and craft first", "先に買い物をして作る", () =>
        {
            // Two steps down lead from row 18 to row 20, off the tripwire. As CRISP_SLEEPS is not
            // set, the wire is still there when the player comes back. The other answer does
            // nothing, and the scene simply goes on.
            Walk(PLAYER, "down*2");
            Leave();
        })));

    /// <summary>He has seen what waiting does.</summary>
    private void TheButler()
    {
        var butler = Person(Cast.Crisp, 22, 15)
            .When(CRISP_SLEEPS, () => Murmur(Cast.Crisp, "Zzz… not at home… zzz…", "ぐう……お留守で……ございます……")).Sleeps(Cast.Crisp).Gone(IS_MIDNIGHT);
        Snores(22, 15, CRISP_SLEEPS).Gone(IS_MIDNIGHT);
        // Three tiles from 21 to 23 on row 18, live until the butler sleeps. The question about
        // gear comes first, before the music fades or he moves, so that turning back leaves
        // nothing half done.
        Tripwire(21, 18, 3, 1, CRISP_SLEEPS, () =>
        {
            LastChanceToForge();
            FadeMusic(1);
            Walk(butler, "down");
            Crisp("House Hallow is at home to nobody.", "ハロウ家は、どなたにもお会いになりません。");
            Duvo("I've got a letter for House Hallow.", "ハロウ家あてに、お手紙です。");
            Crisp("There have been others. Circulars. I burn them with the toast.", "これまでにもございました。広告ばかり。トーストと一緒に、焼いております。", Cross);
            Walk(butler, "face-up");
            Crisp("She has waited a hundred years for an invitation. I have watched. Nobody does that twice.", "奥さまは招待を百年お待ちでした。そばで見ておりました。二度と、あれは。");
            Duvo("What if it's the invitation?", "これが、その招待状だったら？", Surprised);
            Emote(butler, Mark.Silence, 1.3);
            Walk(butler, "face-down");
            Crisp("Then it would be unkind to let her hope, madam. And I am very kind.", "ならば、希望を持たせるのは酷というもの。私は、たいへん親切なのです。", Cross);
            // He had taken a step down before the fight. The changes put him back on 22,15, where
            // his snores are, and set the switch that stills the wire and wakes the lady's first
            // call.
            BossFight(TroopIds.CRISP, changes: () =>
            {
                Place(butler, 22, 15, Down);
                Set(CRISP_SLEEPS);
            });
            Music("House Hallow", 1500);
            Aldric("Asleep on his feet, and the tray hasn't moved. That is training.", "立ったまま眠って、盆は微動だにしない。見事な訓練です。", Smiling);
            QuestDone(6, 2);
        });
    }

    /// <summary>He was booked for the dancing.</summary>
    private Someone ThePianist() => Person(Cast.Corin, 7, 22, Up, () => Offstage(() =>
    {
        Sound("lute chord", 60);
        Corin("Corin Elmere. Weddings, evenings only. Business is slow.", "コリン・エルミア。結婚式、夜のみ。不景気でね。");
        Corin("They booked me for the dancing after dinner. I've tuned everything. Twice. Also the spoons.", "晩餐のあとの舞踏会に呼ばれたんだ。調律は済んだよ。二度ね。スプーンまで。", Smiling);
        Duvo("That's a nice ring.", "すてきな指輪。");
        Corin("Renzo's. He went ahead, over the pass. He's late. It's his one fault.", "レンゾのさ。先に峠を越えてね。遅刻してるんだ。それだけが、あの人の欠点。", EyesShut);
        Walk(ME, "face-up");
    })).Gone(EVERYBODY_IS_UP);
}
