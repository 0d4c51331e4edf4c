/*
 * Runs the three windows, the sealed drawer and the way out by the ladder. Count is the number of
 * seals broken, and it alone decides which drake is on duty, which are asleep and how the drawer
 * looks. Each drake's talk ends in BreakSeal, which raises Count and so passes the turn to the
 * next. After the third, the drawer leads to TheCard, which sets HAS_THE_ADDRESS and opens the
 * ladder.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class ThreeSeals
{
    /// <summary>
    /// BreakSeal adds the drake's index to this id, so the three troops must have ids in a row, in
    /// the order of DRAKES.
    /// </summary>
    private const int FIRST_DRAKE = TroopIds.THE_FILE, SCALE = 1276;

    /// <summary>
    /// DRAKES, duties and PERCHES are read with one index and must keep the same order and length.
    /// The names also choose the pictures, with " asleep" added for the second one.
    /// </summary>
    private static readonly string[] DRAKES = ["The File", "The Stamp", "The Seal"];

    private Switch HasArrived => Own(0);

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 16, () => Go(MapIds.DROWNED_STACKS, 5, 5, Down));
        Opening(HasArrived, () =>
        {
            Out(Cast.Corin, 14, 13, Up);
            Out(Cast.Aldric, 12, 13, Up);
            Walk(PLAYER, "ghost up*2 solid");
            Sound("wings");
            WindowAtTheBottom();
            Corin("All this for one little drawer?", "これだけ大げさで、引き出しひとつ？", Surprised);
            Aldric("Three windows, from left to right. I know this kind of place.", "窓口が三つ。左から順ですね。こういう所には慣れています。");
        });
        Action[] duties = [Files, Stamps, Seals];
        // With Count at 1, the File sleeps under its closed sign, the Stamp is on duty and
        // beckons, and the Seal answers with WrongWindow. Each drake stands twice on its perch,
        // and the one condition Count > i takes the waking one away and brings the sleeping one.
        foreach (var (i, (x, y, _)) in PERCHES.Index())
        {
            Large(DRAKES[i], x, y, () => If(Count.Is(i), duties[i], WrongWindow), gone: Count > i);
            Large($"{DRAKES[i]} asleep", x, y, () => Text("POSITION CLOSED.", "「この窓口は終了しました」"), since: Count > i);
            Snores(x, y, Count > i);
            Beckons(x + 1, y - 2, Count.Is(i), Count > i);
        }
        var drawer = Prop("drawer 0", 13, 11, StillSealed);
        // At Count 2 the conditions for 1 and 2 both hold, so the pages are added in rising order,
        // with the fullest last. Only the third leads to TheCard.
        for (var broken = 1; broken <= DRAKES.Length; broken++)
            drawer.When(Count >= broken, broken < DRAKES.Length ? StillSealed : TheCard).Shows($"drawer {broken}");
        // Added after the others, since Count stays at 3 once the card has been read.
        drawer.When(HAS_THE_ADDRESS, () => Text("\"1, Last Lane. By the ferry, east of the square.\"", "「しまい小路一番地。広場の東、渡し舟で」")).Called("Drawer");
        Beckons(13, 10, Count >= DRAKES.Length, HAS_THE_ADDRESS);
        // One cell with two uses: a notice until the address is known, then the climb to the
        // archive.
        Spot(16, 4, () => Text("STAFF LADDER. Not before the paperwork.", "「職員用はしご」手続きがお済みの方のみ。"))
            .When(HAS_THE_ADDRESS, () => Go(MapIds.ARCHIVE, 19, 17, Down)).IsWalkedInto().Called("Ladder");
        Sign(11, 14, "Please wait until a drake is free.\nA drake is never free.", "「竜の手があくまでお待ちください」\n竜に手はない。");
    }

    private void WrongWindow() => Say("Wrong window. My colleague first.", "窓口が違います。先におとなりへ。");

    private void StillSealed() =>
        Text("A drawer marked N, tied up with tape and wax.\nEach seal has the colour of a perch.", "「な」の引き出し。ひもと、ろうで封じてある。\n封の色は、止まり台の色と同じだ。");

    private void Files()
    {
        Say("Your request will be filed. Filing is done cold.\nIt keeps better.", "ご申請はファイルいたします。冷凍で。\nそのほうが日持ちしますので。");
        Say("The last gentleman wanted his own street lost.\nWe file for the public. It was irregular.", "先のお客さまは、ご自分の通りをなくしたいと。\n探すかたのための書庫ですのに。異例でした。");
        Duvo("I need it tonight.", "今夜いるの。", Determined);
        BreakSeal(0);
    }

    private void Stamps()
    {
        Say("Filed? Already? Then it wants STAMPING!\nHold still! You're the request!", "もうファイル済み？ ならスタンプだ！\n動くな！ おまえが申請書だ！");
        Say("HE held still! He said he'd had practice!", "あの男は、動かなかったぞ！ 「慣れている」とな！");
        BreakSeal(1);
    }

    /// <summary>
    /// The scale is given after the fight. By then Count has left 2, so this talk can't be reached
    /// again for another.
    /// </summary>
    private void Seals()
    {
        Say("He asked us nicely, you know. He took off his cap.\nHe said: even if it's me who comes.", "あの人は、ていねいに頼んだのだよ。帽子を取って。\n「たとえ私が来ても、開けないでくれ」と。");
        Duvo("It isn't him. It's the post.", "あの人じゃないよ。郵便だよ。");
        Say("Ah. He said you'd say that.", "ああ。そう言うだろう、とも言っていた。");
        BreakSeal(2);
        Give(SCALE);
    }

    /// <summary>
    /// The count goes up as the fight's own change, and must equal the drake's index beforehand.
    /// For drake 1 it goes from 1 to 2, which puts the Stamp to sleep and calls the Seal.
    /// </summary>
    private void BreakSeal(int drake)
    {
        BossFight(FIRST_DRAKE + drake, changes: () => Add(Count, 1));
        Sound("glass breaks", 50);
        Flash(31, 28, 20, 0.4);
    }

    /// <summary>
    /// Open once three seals are broken. The switch set at the end shortens the drawer's text,
    /// stops its beckoning and opens the ladder, so the talk is heard once.
    /// </summary>
    private void TheCard()
    {
        Sound("page turn");
        Text("\"Nash, carrier. Ilse, born at Head Office.\n1, Last Lane. Kitchen door. The front one sticks.\"", "「ナッシュ（配達人）、イルゼ（本局の生まれ）\nしまい小路一番地。表は固いので、台所の戸へ」");
        Mira("Ilse, born at Head Office. She's an elf. If she said that she'd wait up…", "イルゼ、本局の生まれ。エルフだ。「起きて待ってる」と言ったのなら……", Surprised);
        Corin("Then she has.", "待ってるんだよ。ずっと。", Sad);
        Wait(0.8);
        Duvo("Three drakes, so that nobody could tell him the way. And he knows the way.", "道を教わらないように、竜を三匹。道なんて、知ってるくせに。", Sad);
        Aldric("The ferry is east of the square. That ladder goes up, if we would rather not swim.", "渡し舟は広場の東です。奥のはしごなら、泳がずに上へ出られます。");
        Set(HAS_THE_ADDRESS);
        QuestDone(15, 2);
    }
}
