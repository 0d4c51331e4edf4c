/*
 * Sets up a restaurant and plays its part of the story, from the announced review to the guests
 * going home. Play registers doors, people and scenes, and switches carry the story on:
 * BRIGADE_SLEEPS brings the family out, the fight puts them to sleep, the nudge sets AreAwake, and
 * the aunt sends the player into the letter. FIFTH_LETTER_READ then starts the clock, whose scene
 * sets ClockHasStruck for the farewell. Scenes that set the switch they wait to be gone by run
 * only once, so a switch must be set at its proper place.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class TableOfSix
{
    /// <summary>
    /// The door is two tiles wide, DOOR_X and the one after it. The aunt stands in the row at
    /// DOOR_X, and the cooks take 11, 12, 14, 15 and 16, so a new cook needs a column that is still
    /// free.
    /// </summary>
    private const int CORINS_SEAL = 1261, DOOR_X = 13, DOOR_Y = 4, FAMILY_ROW = 7, CLOCK_X = 17, CLOCK_Y = 5;

    /// <summary>In the order in which they come out of the kitchen, and where each stands.</summary>
    private static readonly (Figure Who, int X, string Before, string Mae, string After, string Ato)[] COOKS =
    [
        (Cast.Cook, 11, "I do the soup. If it's about the soup, I'm not here.", "スープ担当です。スープの件なら、留守です。",
            "Cold. I can DO something about cold!", "冷めてた。それなら、直せる！"),
        (Cast.Miri, 16, "Is it a long review? Is long good?", "長い批評ですか？ 長いのは、いいこと？",
            "He didn't mention my fish. So nothing was wrong with it!", "魚には触れてない。つまり、文句なしだ！"),
        (Cast.Misu, 12, "I can't feel my ladle.", "おたまの感覚が、ありません。", "I'm going to sit down. On a chair. Like a guest.", "座ってみます。椅子に。お客さんみたいに。"),
        (Cast.Sumi, 15, "We could say we've moved.", "引っ越したことに、できませんか。", "We close at ten. We CLOSE!", "十時で閉店です。閉店するんです！"),
        (Cast.Rimi, 14, "I only did the parsley.", "ぼく、パセリをのせただけです。", "I'm not crying. It's a hundred years of onions.", "泣いてません。百年ぶんの玉ねぎです。"),
    ];

    /// <summary>
    /// Set when the last serviette has flown. It ends the clock's scene and starts the farewell.
    /// </summary>
    private Switch ClockHasStruck => Own(0);

    /// <summary>
    /// Set when the aunt is nudged. It wakes the cooks, takes away the snores and lets her offer
    /// the letter again until it has been read.
    /// </summary>
    private Switch AreAwake => Own(1);

    /// <summary>
    /// The waiter is made first, because two later scenes walk him about and need to hold him.
    /// </summary>
    protected override void Play()
    {
        Exit(13, 15, 1, Down, MapIds.PELLUNA, 20, 19);
        Exit(14, 15, 1, Down, MapIds.PELLUNA, 20, 19);
        Door(DOOR_X, DOOR_Y, MapIds.KITCHENS, 13, 15);
        Door(DOOR_X + 1, DOOR_Y, MapIds.KITCHENS, 14, 15);
        var waiter = Person(Cast.Waiter, 16, 12, Left,
            "The kitchen, through the red doors. Mind the trolls. They are staff.", "厨房は、赤い扉の奥です。トロルにご注意を。従業員でございます。")
            .When(BRIGADE_SLEEPS, () => Say("All six. Nobody has ever seen all six. Please be gentle.", "六人おそろいです。初めて見ました。どうか、お手柔らかに。"))
            .When(GUESTS_HAVE_LEFT, () => Say("They left their beards as a tip. I am very moved.", "チップに、おひげを置いていかれました。感無量です。"));
        NobodyLeaves(waiter);
        TheFamily(waiter);
        Sign(CLOCK_X, CLOCK_Y, "A clock. Somebody has stuffed it with serviettes.", "時計。中に布巾が詰めてある。")
            .When(FIFTH_LETTER_READ, () => Text("It ticks with its mouth open.", "口を開けたまま、時を刻んでいる。"));
        Sign(11, 14, "SOUP. FISH. ROAST. CHEESE. DUMPLINGS.\nYOUR OPINION (please).", "スープ　魚　肉　チーズ　団子\nご感想（なにとぞ）");
        Sign(22, 6, "RESERVED. One bowl, two chairs, and the best window.", "予約席。皿がひとつ、椅子がふたつ、\nいちばんいい窓。");
    }

    private void NobodyLeaves(Someone waiter)
    {
        // An extra plays the guest who tries to leave. A latecomer on the same switch stands for
        // him afterwards.
        var guest = Extra().Looks(Cast.OtherGuest, Down);
        Opening(REVIEW_IS_ANNOUNCED, () =>
        {
            Place(guest, 11, 10, Down);
            // This takes him from 11,10 to 12,12, and the waiter, three steps to the left of
            // 16,12, stops right beside him.
            Walk(guest, "slower down*2 right faster");
            Emote(waiter, Mark.Surprise, 0.5);
            Walk(waiter, "faster*2 left*3 slower*2");
            Say("Sir! You haven't said how it WAS.", "お客さま！ ご感想が、まだでございます。");
            Say("It was very good. I've said so nine thousand times.", "おいしかったよ。九千回そう言った。");
            Say("Sir is only being polite. More pudding for table four!", "お世辞でございましょう。四番テーブルに、プリン追加！");
            // Two up and seven left end at 5,10, exactly where Guests has the latecomer who says
            // how far he got. Change one and the other must follow.
            Walk(guest, "ghost up*2 left*7 face-down");
            Walk(waiter, "face-down");
            Duvo("Post. It's a review.", "郵便です。批評ですって。");
            Sound("glass breaks");
            Shake(2, 0.3);
            Emote(waiter, Mark.Sweat, 1.2);
            Say("A hundred years. The kitchen, madam, through the red doors. I daren't.", "百年、お待ちしておりました。赤い扉の奥、厨房へ。私には、とても。");
            // Three steps back undo the three he came, so he ends on his own tile, facing left as
            // he was set up.
            Walk(waiter, "right*3 face-left");
            Dismiss(guest);
        });
    }

    /// <summary>A hundred years hungry for praise.</summary>
    private void TheFamily(Someone waiter)
    {
        // Kept in the order of COOKS, which the farewell relies on when it picks out the last one.
        Someone[] cooks =
        [
            .. COOKS.Select(cook => Latecomer(cook.Who, cook.X, FAMILY_ROW, Down, COOKS_ARE_OUT, () => Speak(cook.Who, cook.Before, cook.Mae, Surprised))
                .When(COOKS_SLEEP, () => Sound("snore")).Sleeps(cook.Who)
                .When(AreAwake).Wakes(cook.Who)
                .When(FIFTH_LETTER_READ, () => Speak(cook.Who, cook.After, cook.Ato, Glad))),
        ];
        var dumpling = Extra().Looks(Cast.Creature("Runaway Dumpling"), Down);
        var aunt = Latecomer(Cast.Aunt, DOOR_X, FAMILY_ROW, Down, COOKS_ARE_OUT, () =>
        {
            Duvo("A review, for the Table of Six. Sign here, and I'll read it out.", "「六人の食卓」さまへ、批評です。ここにサインを。読み上げます。");
            Place(dumpling, DOOR_X + 1, DOOR_Y + 1, Down);
            Sound("squeak");
            // It runs round the family: from 14,5 to column 17, past the last cook at 16, down,
            // back to column 14, and out at 14,15, the way to the street.
            Walk(dumpling, "ghost faster*2 right*3 down*5 left*3 down*5");
            Dismiss(dumpling);
            Aunt("Don't read it! What if it's bad? What if it's GOOD? We'd have to STOP!", "読まないで！ 悪かったら？ 良かったら？ 良かったら、もう終わりじゃないの！", Surprised);
            BossFight(TroopIds.RIRIMISU_FAMILY, changes: () => Set(COOKS_SLEEP));
            // The scene rests here, so that the levels won are handed out before the letter and not inside it.
            Duvo("All six. Somebody still has to sign. I'll give the aunt a minute, and then a nudge.", "六人とも寝ちゃった。でもサインがいる。少ししたら、おばさんを起こそう。");
        }).When(COOKS_SLEEP, () =>
        {
            Murmur(Cast.Aunt, "Zzz… was it the salt… zzz…", "ぐう……お塩かしら……ぐう……");
            Sound("shop bell");
            // Set before she speaks, so the cooks are awake for her words. Should the reading be
            // put off, her next page begins with ReadIt at once.
            Set(AreAwake);
            Emote(ME, Mark.Surprise);
            Aunt("That was a nap. So that's a nap.", "今のが、うたた寝。そう、これが。", Surprised);
            ReadIt();
        }).Sleeps(Cast.Aunt).When(AreAwake, ReadIt).Wakes(Cast.Aunt).When(FIFTH_LETTER_READ, () =>
        {
            Aunt("He came alone, you know. We gave him the table by the window.", "あの方、おひとりでね。窓ぎわの席にお通ししたのよ。", Glad);
            // Asked each time she is spoken to, so the hint stops once the kitchen's errand is
            // done.
            If(!Kitchens.IsServed,
                () => Aunt("Whip is awake and shouting for a runner, if your legs are free.", "泡立て係が起きて、運び手を探してるわ。足が空いていたら。"));
        });
        Beckons(DOOR_X, FAMILY_ROW, COOKS_ARE_OUT, AreAwake);
        // One on either side of the aunt, at 11 and 15, and only between the fight and the nudge.
        foreach (var x in (ReadOnlySpan<int>)[DOOR_X - 2, DOOR_X + 2])
            Snores(x, FAMILY_ROW, COOKS_SLEEP).Gone(AreAwake);
        TheyComeOut();
        TheClockClearsItsThroat();
        // Last, because it needs everybody the earlier calls have made, and the guests with their
        // ways out.
        TheyHaveHeardIt(aunt, cooks, waiter, Guests());
    }

    /// <summary>
    /// Shared by the nudge and by the aunt's waking page. It sets no switch: her page changes only
    /// when FIFTH_LETTER_READ is set.
    /// </summary>
    private void ReadIt()
    {
        Aunt("All right. Read it. Slowly. No. Quickly.", "いいわ。……読んで。ゆっくり。いえ、早く。");
        Call(Shared.INTO_A_LETTER);
        Go(MapIds.LETTER_5, 9, 11, Up);
    }

    private void TheyComeOut()
    {
        (Someone One, int X)[] procession = [.. COOKS.Select(cook => (Extra().Looks(cook.Who, Down), cook.X)), (Extra().Looks(Cast.Aunt, Down), DOOR_X)];
        Scene(BRIGADE_SLEEPS, () =>
        {
            Walk(PLAYER, "down*4 face-up");
            Sound("shop bell");
            Wait(0.8);
            foreach (var (one, x) in procession)
            {
                Place(one, DOOR_X, DOOR_Y + 1, Down);
                // All start at 13,5, go one down, sideways to their column and one down again,
                // which is FAMILY_ROW. The first cook, at 11, gets left*2; the aunt, at 13, gets
                // right*0 and goes straight. Send doesn't hold up the scene, so they follow each
                // other 0.6 apart.
                Send(one, $"ghost down {(x < DOOR_X ? "left" : "right")}*{Math.Abs(x - DOOR_X)} down");
                Wait(0.6);
            }
            Arrive();
            Aunt("We are the Ririmisu. Five cooks and an aunt. Who has put my kitchen to bed?", "リリミスと申します。料理人五人と、おば一人。うちの厨房を寝かしつけたのは、どなた？", Cross);
            Set(COOKS_ARE_OUT);
            foreach (var (one, _) in procession)
                Dismiss(one);
        }).Gone(COOKS_ARE_OUT);
    }

    /// <returns>Each with the way to the street.</returns>
    private (Someone One, string WayOut)[] Guests() =>
    [
        (Seat(Cast.Guest, 3, 7, "I came for lunch. I'm still waiting for the bill. My beard has had dessert.", "昼食に来たんだ。会計を待っている。ひげは、もうデザートを済ませた。"),
            "up right*7 down*6 right*3 down*3"),
        (Seat(Cast.OtherGuest, 8, 7, "Don't praise anything. They bring more of it.", "ほめちゃだめだ。おかわりが来る。"), "up right*2 down*6 right*3 down*3"),
        (Latecomer(Cast.OtherGuest, 5, 10, Down, REVIEW_IS_ANNOUNCED, () => Say("That's the furthest I've got. I saw the mat.", "あそこまで行けたのは初めてだ。玄関マットが見えた。"))
            .Gone(GUESTS_HAVE_LEFT), "right*5 down*2 right*3 down*3"),
        (Seat(Cast.Guest, 19, 7, "That's my daughter over there. She was born between the soup and the fish.", "あれが娘だ。スープと魚のあいだに生まれた。"),
            "up left*2 down*5 left*3 down*4"),
        (Seat(Cast.Villager(5), 21, 10, "What's \"outside\"? Is it a pudding?", "「外」ってなに？ プリン？"), "left*4 down left*3 down*4"),
    ];

    /// <summary>
    /// Whoever sits here is gone for good once GUESTS_HAVE_LEFT is set. Their last walk has to come
    /// before that.
    /// </summary>
    private Someone Seat(Figure who, int x, int y, string english, string japanese) => Person(who, x, y, Down, english, japanese).Gone(GUESTS_HAVE_LEFT);

    /// <summary>No sky is seen in here, so the hour has to come out of the clock.</summary>
    private void TheClockClearsItsThroat()
    {
        string[] flights = ["down*3", "right*3", "left down", "right down", "down*5 left"];
        // One for each flight, so the Zip below leaves nobody out. A sixth flight brings its own
        // serviette.
        Someone[] serviettes = [.. flights.Select(_ => Prop("serviette", 0, Companions.WINGS).On(EventLayer.BelowCharacters))];
        Scene(FIFTH_LETTER_READ, () =>
        {
            foreach (var (flight, serviette) in flights.Zip(serviettes))
            {
                Sound("clock strikes", 40, 150);
                // The prop's picture goes with its facing, so it is placed with the facing that
                // Find gives, and the walk starts with fix to keep it while the serviette moves.
                Place(serviette, CLOCK_X, CLOCK_Y, PropBox.Find("serviette").Facing);
                Walk(serviette, $"ghost fix jump {flight} land");
            }
            Set(ClockHasStruck);
        }).Gone(ClockHasStruck);
    }

    /// <summary>
    /// Starts by itself as soon as the clock has struck, and is gone once the guests are.
    /// </summary>
    private void TheyHaveHeardIt(Someone aunt, Someone[] cooks, Someone waiter, (Someone One, string WayOut)[] guests) => Scene(ClockHasStruck, () =>
    {
        Emote(aunt, Mark.Silence, 1.5);
        // The last of COOKS, the one who says afterwards that it's only the onions.
        Walk(cooks[^1], "face-up");
        Sound("wail", 40, 150);
        Emote(cooks[^1], Mark.Sweat);
        // Sent and not walked, so that all five nod at the same time.
        foreach (var cook in cooks)
            Send(cook, "face-up wait face-down wait face-up wait face-down");
        Aunt("He liked it. Cold, and he LIKED it.", "お気に召したのね。冷めていたのに。", Surprised);
        Aunt("Nine o'clock, and that's that. Waiter! The bills. And the scissors, for the beards.", "九時ね。これでおしまい。給仕！ お会計を。それと、おひげ用のはさみ。", Glad);
        Walk(waiter, "jump land");
        Sound("many blades", 50, 140);
        Wait(0.8);
        // Each way ends on one of the two exit tiles. The guest at 3,7 goes by 3,6, 10,6, 10,12
        // and 13,12 to 13,15; the one at 21,10 by 17,10, 17,11 and 14,11 to 14,15. They fade as
        // they arrive.
        foreach (var (one, wayOut) in guests)
            Send(one, $"ghost jump land {wayOut} fade*7");
        Say("They remember! My legs remember!", "覚えてる！ 足が、歩き方を覚えてるぞ！");
        Arrive();
        // Only after Arrive, when everybody has faded, so nobody vanishes in the middle of a step.
        // It also keeps this scene from starting again, so the class, the seal and the quest step
        // below are handed out once.
        Set(GUESTS_HAVE_LEFT);
        Duvo("Next one. \"Urgent.\" Underlined three times. Ostrey.", "次は……「至急」。下線が三本。オストレイ行き。");
        // Two rows below the family and facing up, so that he stands before the aunt when she
        // speaks to him.
        Out(Cast.Corin, DOOR_X + 1, 9, Up);
        Corin("That's over the pass.", "……峠の、向こうだ。", Sad);
        Aunt("You look underfed, dear. There are two soups left. One is warm, for whoever stays. One is very dark.",
            "あなた、顔色が悪いわ。スープがふたつ残ってるの。残った人のための、温かいの。それと、とても暗いの。");
        Corin("What's in the dark one?", "暗いほうには、何が？", Doubtful);
        Aunt("We've never dared to put a lamp to it. But it's good company.", "怖くて、明かりを近づけたことがないの。でも、いい話し相手よ。");
        ChoosesAClass(Cast.Corin);
        Aunt("Good boy. Take this, too. And a postman was asking for the girl. He's at the end of the pier.",
            "いい子ね。これもお持ち。それと、郵便屋さんがお嬢さんを探してた。桟橋の先にいるわ。");
        IsFollowedBy(FIFTH_LETTER, SIXTH_LETTER);
        Give(CORINS_SEAL);
        QuestDone(8, 2);
    }).Gone(GUESTS_HAVE_LEFT);
}
