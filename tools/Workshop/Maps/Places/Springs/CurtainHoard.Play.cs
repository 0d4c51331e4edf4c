/*
 * Runs the thieves' den: a voice on the way in, a search behind the curtains, a fight with the
 * Chief, and a bed that can be hired. Play places the events and leaves the search to HideAndSeek
 * and the beds to TheBestSleep. Three switches of its own remember the chest, the voice and the
 * Chief's discovery. CURTAINS_ARE_BACK, set after the fight, sends the other thieves away, turns
 * the Chief into somebody to talk to and opens the staff door through her.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class CurtainHoard
{
    /// <summary>
    /// TheBestSleep checks and takes PRICE, but the texts say ten coins in words, in both
    /// languages, so they must be changed along with it.
    /// </summary>
    private const int SCROLL = 1189, PRICE = 10;

    /// <summary>
    /// The numbers tell the page's own switches apart. Give a new one a number that isn't taken, or
    /// two events would share one state.
    /// </summary>
    private Switch ChestIsOpen => Own(0);
    private Switch HeardTheCurtains => Own(1);
    private Switch ChiefIsFound => Own(2);

    protected override void Play()
    {
        // The way in is three tiles wide, so the exit in row 22 and the voice in row 14 both lie
        // across all of it. Whichever tile is trodden on first, HeardTheCurtains removes the voice
        // from all three.
        foreach (var x in (ReadOnlySpan<int>)[13, 14, 15])
        {
            Step(x, 22, () => Go(MapIds.WATER_CAVES, 30, 22, Down));
            Step(x, 14, OnlyCurtains).Gone(HeardTheCurtains);
        }
        HideAndSeek();
        TheBestSleep();
        Foe(TroopIds.HOARD_THIEVES, 8, 19).Gone(CURTAINS_ARE_BACK);
        Foe(TroopIds.CAVE_THIEVES, 20, 19).Gone(CURTAINS_ARE_BACK);
        foreach (var x in (ReadOnlySpan<int>)[10, 11])
            Sign(x, 6, "Curtain rings, sorted by the sound they make.", "カーテンの輪。鳴る音の順に、並べてある。");
        Chest(24, 18, ChestIsOpen, SCROLL);
    }

    private void OnlyCurtains()
    {
        Say("There's nobody here. Only curtains.", "誰もいません。カーテンだけです");
        Duvo("Curtains don't talk.", "カーテンはしゃべらないよ。", Doubtful);
        Say("These are very good ones.", "上等なカーテンですので");
        Duvo("That came from the back wall. And curtains don't wear shoes.", "奥の壁からだ。それに、カーテンは靴をはかないよ。");
        Set(HeardTheCurtains);
    }

    /// <summary>Two pairs of toes look out from under the hangings.</summary>
    private void HideAndSeek()
    {
        // The toes at 19,5 are the Chief's and go when she is found. Those at 8,5 are a decoy:
        // they set no switch, so that curtain can be tried again and again.
        Prop("toes", 19, 5).On(EventLayer.BelowCharacters).Gone(ChiefIsFound);
        Prop("toes", 8, 5, () =>
        {
            Sound("curtain torn open", 60);
            Text("Shoes, stockings, and nobody in them.\nOn a slip of paper: \"HA.\"", "靴と靴下だけ。中身はなし。\n紙切れに「はずれ」");
        });
        // She stands here from the start, unseen and below the characters so as not to be in the
        // way. The pages added to chief further down bring her out.
        var chief = Person(Cast.Creature("Curtain Chief"), 20, 6, Left).IsNotSeen().On(EventLayer.BelowCharacters);
        Spot(19, 5, () =>
        {
            Sound("curtain torn open");
            // Set before she speaks, so that her toes are gone and she is to be seen during the
            // talk; the short wait gives the change time to show.
            Set(ChiefIsFound);
            Wait(0.6);
            Thief("…How did you know?", "……なんで分かったの？", Surprised);
            Duvo("Toes.", "つま先。");
            Thief("Welcome to the Night, then!\nTen coins. Shoes off.", "じゃあ、「夜」へようこそ！\n十コインよ。靴は脱いでね。", Glad);
            Duvo("These are the Springs' curtains.", "これ、泉のカーテンだよね。");
            Thief("Heirlooms! They've been in the family for ages.\nNot in mine.", "先祖伝来の品よ！\nよその家の、だけど。");
            Aldric("Madam, that is theft, with flowers on it.", "奥さま、それは花柄の窃盗です。", Cross);
            Thief("Nobody ever sold US a night.\nSo we made one.", "うちらには、誰も夜を売ってくれなかった。\nだから、作ったのさ。");
            Thief("And hands off! This is my GOOD curtain.", "さわらないで！ これは「よそゆき」なの。", Cross);
            // ChiefIsFound is already on when the fight begins. It is handed over as undone so
            // that it can be taken back, which hides her again and returns the toes.
            BossFight(TroopIds.HOARD_CHIEF, fallsAsleep: false, undone: [ChiefIsFound]);
            Thief("All right, all right. We only wanted everyone\nto sleep. And ten coins.",
                "分かった、分かったよ。みんなに\n眠ってほしかっただけ。あと十コイン。");
            Duvo("Somebody has to hang them all up again.\nHobb would need people who can do it in the dark.",
                "これ、全部かけ直さないとね。暗がりで\nそれができる人、ホッブさんはほしいはずだよ。", Smiling);
            Thief("Paid?", "お金、出る？", Surprised);
            Duvo("Ask him when he's slept.", "寝たあとに聞いて。");
            Thief("You'd better take a flowered one. There's one more\nthan there are windows. They're short of dark at the Quarry.",
                "花柄のを一枚持ってって。窓より一枚多いんだ。\n石切り場で、暗やみが足りないらしいよ。");
            Thief("And say when you're leaving. There's a staff door. You don't think WE swim?",
                "帰るときは声をかけて。従業員口があるから。\nうちらが泳いでると思った？", Glad);
            Sound("Clothcraft", 60);
            // From here on this spot shows only the rock, so the curtain is given and the quest
            // closed once. The windows and beds of DarkRooms wait for the same switch.
            Set(CURTAINS_ARE_BACK);
            Give(SPARE_CURTAIN);
            QuestDone(4, 2);
        }).When(CURTAINS_ARE_BACK, () => Text("Behind the curtain: a rock.\nIt's been behind there the whole time.",
            "カーテンの奥には、岩。\nずっと、そこにいたらしい。"));
        // After the fight both switches can be on, so the page for CURTAINS_ARE_BACK is added
        // after this one, to take over from it.
        chief.When(ChiefIsFound).Looks(Cast.Creature("Curtain Chief"), Left).On(EventLayer.SameAsCharacters);
        chief.When(CURTAINS_ARE_BACK, () =>
        {
            // The first action is her talk by day, the second her talk after dark, which depends
            // on BAG_IS_GONE. The offer of the staff door follows in either case.
            ByTheHour(
                () => Thief("The Springs' are all back up. These are from everywhere else. Stealing them was quicker.",
                    "泉のは、全部かけ直した。ここのは、よその町の。盗むほうが早かったわ。"),
                () => If(BAG_IS_GONE,
                    () => Thief("I saw a star. Just hanging there, nobody watching it.\n…I left it.",
                        "星を見たよ。ぶら下がってて、誰も見張ってないの。\n……盗らなかった。", Surprised),
                    () => Thief("It's dark outside. ALL of it. I can't carry that.", "外が暗いの。全部だよ、全部。あんなの、持って帰れない。", Surprised)));
            TheStaffDoor();
        }).Looks(Cast.Creature("Curtain Chief"), Down).On(EventLayer.SameAsCharacters).Called("Chief");
    }

    /// <summary>
    /// The null action behind the second answer means that nothing happens and the player stays.
    /// </summary>
    private void TheStaffDoor() => Ask(null, "The staff door comes out beside Hobb's soap.", "従業員口は、ホッブのせっけんの横に出る。",
        ("Back to the Springs", "泉へ戻る", () =>
        {
            Sound("door");
            Go(MapIds.SPRINGS, 15, 23, Up);
        }),
        ("Stay", "ここにいる", null));

    private void TheBestSleep()
    {
        // The bed is two tiles wide and answers on both. Coins are checked before they are taken,
        // so whoever has fewer than ten loses nothing. The injuries go while the screen is dark,
        // and Light has to follow Dark, or it would stay so.
        foreach (var x in (ReadOnlySpan<int>)[13, 14])
            Spot(x, 8, () => Ask(null, "The best sleep in the land. Ten coins.\nIt's perfectly dark, and the pillow knows you.",
                "国でいちばんの眠り。十コイン。\n真っ暗で、枕とは旧知の仲のよう。",
                ("Lie down for five minutes", "五分だけ横になる", () => If(Condition.CanPay(PRICE), () =>
                {
                    Coins(-PRICE);
                    Dark();
                    Sound("snore");
                    Wait(2.5);
                    Do("/removeinjuries");
                    Light();
                    Duvo("What year is it?", "今、何年？", Surprised);
                }, () => Duvo("I can't even afford to yawn.", "あくびをするお金もないや。", Doubtful))),
                ("Stay awake", "起きている", null)));
        Customer(5, 9, "Zzz. \"…I'd like to complain… it's wonderful…\"", "ぐう。「……苦情を言いたい……最高だ……」");
        Customer(7, 10, "Zzz. She has paid until Wednesday.", "ぐう。水曜日まで前払いしてある。");
        Customer(20, 10, "Zzz. A label on his toe: \"Do not wake. Non-refundable.\"", "ぐう。足の指に札。「起こさないこと。返金不可」");
        Customer(22, 9, "Zzz. \"…five more coins, Mother…\"", "ぐう。「……母さん、あと五コイン……」");
        Customer(4, 18, "Zzz. He smiles. It must be a dream about Tuesday.", "ぐう。笑っている。火曜日の夢だろう。");
        Customer(21, 18, "Zzz. Her curtain at home is the third from the left.", "ぐう。この人の家のカーテンは、左から三枚目。");

        // Covers x and x + 1, as a bed is two tiles wide. The six places called above match the
        // taken beds in Paint: 5,9 there is 5,9 here.
        void Customer(int x, int y, string english, string japanese)
        {
            Spot(x, y, () => Text(english, japanese));
            Spot(x + 1, y, () => Text(english, japanese));
        }
    }

    private void Thief(string english, string japanese, Face face = Calm) => Speak(Cast.Thief, english, japanese, face);
}
