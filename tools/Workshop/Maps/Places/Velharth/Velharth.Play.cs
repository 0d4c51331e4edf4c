/*
 * Puts the playable layer on the flooded city: ways out, people, foes, signs and finds. Enter sets
 * the weather each time by the clock, while Play registers the events through one helper for each
 * part of town. What is said depends on shared state: HAS_THE_ADDRESS opens the ferry, IS_MIDNIGHT
 * wakes the doorkeeper and changes several lines, and three switches of the map's own remember the
 * welcome, the chest and the pip. Event positions follow the scenery that Paint puts down, so the
 * two must be moved together.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Velharth
{
    private const int BOATS = 12, VELLUM = 30, BLACK_PEARL = 32;

    /// <summary>
    /// Holds at 24 and at any later value: 23 is still the evening, 24 and 25 both count as
    /// midnight.
    /// </summary>
    private static readonly Condition IS_MIDNIGHT = CLOCK >= 24;

    /// <summary>
    /// The numbers given to Own must differ, or two events would share one memory.
    /// </summary>
    private Switch HasArrived => Own(0);
    private Switch ChestInTheAlley => Own(1);
    private Switch PipIsTaken => Own(2);

    protected override void Enter()
    {
        Do("/panorama Starway 2");
        // The second action is the other case: before midnight it rains, and from midnight no rain
        // is started, which is what the clerk and the Blotter then remark on.
        If(IS_MIDNIGHT, () => Set(THEY_HAVE_SET_OUT), () => Rain(1, 100));
        base.Enter();
    }

    protected override void Play()
    {
        // Row 33 is the last of the map's 34, and columns 21 and 22 are those of the glass road
        // laid in Paint.
        Exit(21, 33, 2, Down, MapIds.STARWAY, 14, 1);
        // Two doors side by side lead to two tiles side by side, so whoever goes in on the left
        // also comes out on the left: 21 to 18, 22 to 19.
        Door(21, 11, MapIds.ARCHIVE, 18, 24);
        Door(22, 11, MapIds.ARCHIVE, 19, 24);
        // The same tile as the painted post pillar.
        Pillar(12, 13, 5);
        Reception();
        Boats();
        TheFerry();
        TheDoorkeeper();
        Sights();
        Foe(TroopIds.CITY_ALLIGATOR, 5, 23);
        Foe(TroopIds.CITY_BANSHEE, 33, 24);
        Chest(1, 11, ChestInTheAlley, DAY_STAMP);
        Node(VELLUM, "42,11 17,30");
        Node(BLACK_PEARL, "3,17 5,19");
    }

    private void Reception()
    {
        // Cases run from the weakest to the strongest. The address and midnight can both hold, and
        // then the last one listed has to win, so a new case must go in at its rank.
        var clerk = Person(Cast.Indexer, 22, 28, Down, () => Say("Addresses are in the archive. Across the square,\nthe one with the dome. Step on the books.",
                "住所は書庫です。広場の向こうの、丸屋根の建物。\n本を踏んで渡ってください。"))
            .When(HAS_THE_ADDRESS, () => Say("Last Lane? That's by boat. The jetty to the east.", "しまい小路？ 舟でしか行けません。東の桟橋へ。"))
            .When(IS_MIDNIGHT, () => Say("It's stopped! We'll have to file the water.", "やみました！ この水も整理しないと。"));
        Opening(HasArrived, () =>
        {
            Walk(PLAYER, "up*2");
            Look(Up, 17, 5);
            Wait(1.2);
            // Brings the view back from the Look above before the clerk steps up to speak.
            LookBack(5);
            Walk(clerk, "down face-down");
            Say("Welcome to Velharth. We keep everything.\nIt turns out that includes rain.", "ヴェルハースへようこそ。何でも保管する町です。\n雨も例外ではありませんでした。");
            Duvo("I've a letter for a kitchen door.", "台所の戸あての手紙があるんだけど。");
            Say("We have four thousand. And the street names faded.\nYou'll want the card, in the archive, under N.",
                "四千枚ございます。通りの名前は消えました。\n書庫で住所カードをお探しください。「な」の棚です。");
            Say("Which is under water. Under three drakes.", "今は水の下で、竜三匹の下ですが。");
            QuestDone(15, 1);
        });
    }

    private void Boats()
    {
        // Each of the three people here sits one tile right of a boat's position in Paint: 27,24
        // by the shop punt at 26,24, then 11,19 and 32,16 by the punts at 10,19 and 31,16.
        Person(Cast.Boatman, 27, 24, Down, () =>
        {
            Say("Drops, coffee, second thoughts!\nIt was a shop until eleven. Now it's a boat.", "薬にコーヒー、考え直し！\n十一時までは店だった。今は舟だ。");
            Trade(BOATS);
        }).Sits();
        Person(Cast.Blotter, 11, 19, Down, "I'm the Blotter. They said: see to that puddle.\nI've done this corner.", "吸い取り係です。あの水たまりを頼む、と言われて。\nこの角までは済みました。")
            .Sits()
            .When(IS_MIDNIGHT, () => Say("It's going down! That was me.", "水が引いてきた！ 私の手柄です。"));
        Person(Cast.SmallestClerk, 32, 16, Down, () =>
        {
            Say("A postman comes by here every day, with a loaf.\nHe comes back without it.", "毎日ね、郵便屋さんがパンを持って通るの。\n帰りは持ってないの。");
            Say("Today he didn't come back.", "今日は、帰ってこないんだ。");
        }).Sits().When(IS_MIDNIGHT, () => Say("I'm up at midnight! Write that down!", "真夜中まで起きてた！ 記録して！"));
    }

    private void TheFerry()
    {
        // With the address she gives her warning first and then casts off; without it, she and her
        // boat give the same refusal.
        Person(Cast.Ferrywoman, 40, 20, Left, NoBoat).When(HAS_THE_ADDRESS, () =>
        {
            Say("Last Lane. Sit in the middle, and don't talk.\nIt's that kind of lane.", "しまい小路だね。真ん中に座って、しゃべらないで。\nそういう小路なんだ。");
            CastOff();
        });
        // The punt itself, at its painted tile. Walking into it with the address leaves at once,
        // without the ferrywoman's speech.
        Spot(41, 19, NoBoat).When(HAS_THE_ADDRESS, CastOff).IsWalkedInto();
        // The mark over her starts with the address and ends with NASH_GAVE_WAY, so it outlasts
        // the first crossing.
        Beckons(40, 20, HAS_THE_ADDRESS, NASH_GAVE_WAY);

        void NoBoat() => Say("No address, no boat. I took a man to 'Oh, you know'\nat half past. We're lucky to be back.",
            "住所がなきゃ出さないよ。\nさっき「ほら、あそこ」って客を乗せて、\n遭難しかけたんだ。");

        // Shared by the ferrywoman and the punt, so that both ways aboard land on the same tile.
        void CastOff()
        {
            Sound("water1", 60);
            Go(MapIds.KITCHEN_DOOR, 5, 12, Right);
        }
    }

    /// <summary>An elf's promise holds. This one said that he would wait here.</summary>
    private void TheDoorkeeper() =>
        Prop("doorkeeper in stone", 20, 12, () => Text("An elf, in stone, holding the door.\nOn his sleeve: \"Back after dinner. Wait here.\"",
                "戸を押さえた、石のエルフ。\nそでにメモ。「晩餐のあと戻る。ここで待て」"))
            .Comes(IS_MIDNIGHT, Cast.Doorkeeper, Down, () =>
            {
                // Heard only after Comes has put the living doorkeeper in the statue's place.
                // Until midnight the same tile gives the note on his sleeve.
                Say("Ow. Ow. Is dinner over? Nobody's stamped the day!", "いたた。晩餐は済みました？ 今日の日付印がまだだ！");
                Say("Head Office, quick: east from the Low Shore.\nTake the pillar to the Orchards, and go north.", "本局へ急いで。干潟から東です。\n柱で果樹園まで行って、北へ。");
            }).Called("Doorkeeper");

    private void Sights()
    {
        // A sign draws nothing here; its text needs something painted on its tile. 23,31 and 37,20
        // are the two signs, 16,14 is the notice board, and 2,10 and 31,10 fall on cabinet fronts.
        Sign(23, 31, "VELHARTH. Please return the city\nto where you found it.", "「ヴェルハース」\nごらんになった町は、元の場所にお戻しください。");
        Sign(37, 20, "FERRY. Founded at ten past eleven.", "「渡し舟」創業、十一時十分。");
        Sign(16, 14, "FLOOD PLAN. In case of flood, see Flood Plan.\n(Cellar, bottom shelf.)", "「洪水の手引き」洪水の際は手引きを参照のこと。\n（地下、最下段）");
        Sign(2, 10, "A drawer with curtains. Somebody inside is being\ntold that he's been put back in the wrong place.",
            "カーテンつきの引き出し。中で誰かが\n「しまう場所が違う」と叱られている。");
        // Column 31 lies within the cabinet lettered "Kl", which starts at 29 and is five tiles
        // wide.
        Sign(31, 10, "K to L. The Ls are out. The Ks are listening\nto the rain, and have asked not to be consulted.", "「た」から「て」。「て」は留守。\n「た」は雨の音に夢中で、ご遠慮くださいとのこと。")
            .AtMidnight(() => Text("K to L. The Ls are out. The Ks would like to know\nwho turned off the rain.", "「た」から「て」。「て」は留守。\n「た」は、雨を止めた人をお調べになりたいとのこと。"));
        // The first text goes with finding the pip, the second is for when PipIsTaken is already
        // set.
        Cache(21, 23, PipIsTaken, GOLDEN_PIP,
            () => Text("The Great Inkwell. People throw in what they\nhope will grow. Something golden floats by.", "大インクつぼ。育ってほしいものを投げ入れるという。\n金色の何かが流れてきた。"),
            () => Text("The Great Inkwell. Dry for years,\nand now rather diluted.", "大インクつぼ。長らく空だったが、\n今はだいぶ薄い。"));
    }
}
