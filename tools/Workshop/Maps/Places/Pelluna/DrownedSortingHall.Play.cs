using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class DrownedSortingHall
{
    private const int PIGEONHOLES = 24, NECKLACE = 1288;

    /// <summary>Which tray each parcel belongs in, as the tide has left them. Four pushes would do.</summary>
    private static readonly string[] MUDDLE = ["3013", "1010", "1232", "2302"];

    /// <summary>The player has asked for signs beside colours.</summary>
    private static readonly Switch WANTS_SIGNS = new(4997);

    private static Switch IsSorting => Story.Quest(PIGEONHOLES, 0);

    private static Switch OctaviaSleeps => Story.Quest(PIGEONHOLES, 1);

    private static Switch IsSorted => Story.Quest(PIGEONHOLES, 4);

    protected override void Play()
    {
        Door(4, 6, MapIds.PELLUNA, 42, 18, Down);
        Door(5, 6, MapIds.PELLUNA, 42, 18, Down);
        TheTable();
        Foe(TroopIds.SORTING_EEL, 7, 17);
        Foe(TroopIds.SORTING_SHOAL, 18, 23);
        Foe(TroopIds.SORTING_WITCHLIGHT, 30, 17);
        Chest(33, 8, Own(5), DAY_STAMP);
        Chest(33, 16, Own(6), 1462);
        Chest(2, 16, Own(7), 1269, 2);
        Node(16, "11,11 29,23");
        Node(24, "15,19");
        Sign(8, 6, "Sorted: by colour. By weight. By how sad they are.", "仕分け済み。色別。重さ別。悲しさ別。");
        Sign(13, 25, "\"Water damage\" has its own stamp. It is the only dry thing here.", "「水濡れ」専用の判子。\nここで乾いているのは、これだけだ。");
        Cache(29, 15, Own(8), POSTCARD, () => Text("\"P: Postcards. Wet.\"", "「え：絵はがき。濡れている」"), () => Text("\"P: Puddle.\"", "「み：水たまり」"));
    }

    private void TheTable()
    {
        (Someone One, int Tray, int X, int Y)[] parcels =
        [
            .. from row in Enumerable.Range(0, Pigeonholes.SIZE)
               from column in Enumerable.Range(0, Pigeonholes.SIZE)
               let x = Pigeonholes.LEFT + column
               let y = Pigeonholes.TOP + row
               select (Add("Parcel", x, y), MUDDLE[row][column] - '0', x, y),
        ];
        var octavia = Sorter(() => Array.ForEach(parcels, parcel => Place(parcel.One, parcel.X, parcel.Y, Down)));
        var push = Add("Push", 0, 0).When(null, () => If(IsSorting, () =>
        {
            Sound("lever", 60);
            foreach (var way in (ReadOnlySpan<Direction>)[Up, Right, Down, Left])
                If(Condition.Faces(PLAYER, way), () => Push([.. parcels.Select(parcel => parcel.One)], way));
            foreach (var (one, tray, _, _) in parcels)
            {
                Set(Jotted.ROW, Reading.RowOf(one));
                If(Jotted.ROW.Is(Pigeonholes.TOP + tray), () => { }, Leave);
            }
            HerOwnLabel(octavia);
        }, () => Octavia("Hands! Off! You haven't been sorted yourself.", "さわらない！ あなた自身が、まだ未仕分けでしょう。", Cross)));
        push.IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        foreach (var (one, tray, x, y) in parcels)
        {
            one.When(null, () => Call(push)).Looks(Pigeonholes.Of(tray, hasSign: false), Down).Moves(MoveType.Stationary, 5)
                .When(WANTS_SIGNS, () => Call(push)).Looks(Pigeonholes.Of(tray, hasSign: true), Down).Gone(IsSorted);
            Add("Sorted parcel", x, y).When(IsSorted).Looks(Pigeonholes.Of(y - Pigeonholes.TOP, hasSign: false), Down)
                .When(IsSorted & WANTS_SIGNS).Looks(Pigeonholes.Of(y - Pigeonholes.TOP, hasSign: true), Down);
        }
    }

    /// <summary>The line before her slides on by one, and what falls off its far end hops back to the near one.</summary>
    private void Push(Someone[] parcels, Direction way)
    {
        var isAlongATray = way is Left or Right;
        Func<int, Reading> line = isAlongATray ? Reading.RowOf : Reading.ColumnOf, place = isAlongATray ? Reading.ColumnOf : Reading.RowOf;
        var offTheTable = (isAlongATray ? Pigeonholes.LEFT : Pigeonholes.TOP) + (way is Right or Down ? Pigeonholes.SIZE : -1);
        foreach (var parcel in parcels)
        {
            Set(Jotted.NUMBER, line(parcel));
            Subtract(Jotted.NUMBER, line(PLAYER));
            If(Jotted.NUMBER.Is(0), () => Send(parcel, $"ghost {way} solid".ToLowerInvariant()));
        }
        Arrive();
        foreach (var parcel in parcels)
        {
            Set(Jotted.NUMBER, place(parcel));
            If(Jotted.NUMBER.Is(offTheTable), () => Send(parcel, $"ghost jump {way.Reversed()}*{Pigeonholes.SIZE} land solid".ToLowerInvariant()));
        }
        Arrive();
    }

    private Someone Sorter(Action putThemBack) => Person(Cast.Octavia, 17, 8, Down, () =>
        {
            Octavia("Mind the tide. Wipe your feet. All of them. You've only two? How do you SORT?", "潮に注意。足を拭いて。全部。……二本だけ？ それで、どうやって仕分けるの。", Surprised);
            Octavia("Archer, warrior, mage, bard. Four callings, four pigeonholes. In you go.", "射手、戦士、魔術師、吟遊詩人。職業が四つ、棚も四つ。さあ、入って。");
            Ask(Cast.Duvo, "She has an arm for each of us. This would be a hard one.", "腕が、ひとりに一本ずつある。手ごわいよ。",
                ("We're not post.", "郵便物じゃないです", () =>
                {
                    Octavia("Everyone's post. Some are only badly addressed.", "誰でも郵便よ。宛名が、まずいだけ。", Cross);
                    BossFight(TroopIds.OCTAVIA, changes: () => Becomes(ME, Cast.Asleep(Cast.Octavia)));
                    Emote(ME, Mark.Sleep, 2.5);
                    Becomes(ME, Cast.Octavia);
                    Set(OctaviaSleeps);
                    Octavia("I slept. I dreamed of a shelf. Oh, and the tide's been at my table!", "眠ったわ。棚の夢を見た。ああ、そのすきに潮が台をかき回して！", Surprised);
                    TheRules();
                    Set(IsSorting);
                    Quest(PIGEONHOLES);
                }),
                ("Back away", "あとずさる", null));
        })
        .When(IsSorting, () => Ask(Cast.Octavia, "They look unhappy like that.", "そのままじゃ、居心地が悪そう。",
            ("Put them back as they were", "最初の並びに戻して", () =>
            {
                Sound("wave");
                putThemBack();
                Octavia("Four pushes would do it. Begin with the last column, from below.", "四回押せば片づくわ。まず右端の列を、下から。");
            }),
            ("How does it go again?", "やり方をもう一度", TheRules)))
        .When(IsSorted, () => Octavia("Yours is the one with the dry corner. I dust it.", "あなたの棚は、隅が乾いている、あれ。ほこりも払ってるわ。", Glad));

    private void TheRules()
    {
        WindowAtTheTop();
        Octavia("Sixteen parcels, four trays. Each parcel wants the tray of its own colour.", "荷物が十六、受け皿が四列。どの荷物も、自分の色の列に入りたがるの。");
        Octavia("Push from any side, and the whole line slides. What falls off comes round again. It's the post.",
            "どの側からでも、押せば一列まるごと動く。落ちたものは手前に戻る。郵便だもの。");
    }

    /// <summary>There is a place for everything. It took her a long time to find the one for a small parcel from Ambren.</summary>
    private void HerOwnLabel(Someone octavia)
    {
        Sound("shop bell");
        Flash(24, 31, 28, 0.5);
        Emote(octavia, Mark.Heart);
        Octavia("All home! And look what was stuck under the last. Only a label.", "全員おさまった！ あら、最後の荷物の裏に何か。札だけね。", Glad);
        Text("\"Ambren. One child. Insured for two coins.\"", "「アンブレン行き。子ども一名。保険二コイン」");
        Emote(PLAYER, Mark.Silence, 1.5);
        Duvo("That's me. That's the carbon copy of me.", "……わたしだ。わたしの、控えだ。", Surprised);
        Octavia("I know. It never fitted under Lost, or Returned. So I kept a hole for it. There is a place for you.",
            "ええ。「紛失」にも「返送」にも合わなくて、棚をひとつ空けておいたの。あなたの場所も、ちゃんとある。", Glad);
        Set(IsSorted);
        Give(NECKLACE);
        QuestDone(PIGEONHOLES);
    }
}
