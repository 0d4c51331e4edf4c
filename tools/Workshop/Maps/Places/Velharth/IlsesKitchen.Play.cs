/*
 * Plays the homecoming in the kitchen, where Nash walks in, Ilse turns from stone to living, and
 * both sit down to supper. Play sets out the people and waits for NASH_IS_HOME, which starts Home;
 * Home wakes her and hands on to TheCarrier, which sets ILSE_IS_AWAKE. Story switches then decide
 * who is in the room: the scene runs only until she is awake, and after THEY_HAVE_SET_OUT both are
 * gone and the table holds a note.
 */
using Quillmere.Workshop.CloseUps;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class IlsesKitchen
{
    private const int ALL_THERE_IS_TO_KNOW = 21;

    /// <summary>What Duvo has learned of the elves. At its end they are no longer stone.</summary>
    private static readonly Variable ELVES = new(997);

    /// <summary>
    /// Changes Ilse's looks in the middle of the scene. ILSE_IS_AWAKE can't serve for that, as it
    /// also ends the scene and is set only when everything has been said.
    /// </summary>
    private Switch HasWoken => Own(0);

    protected override void Play()
    {
        // Both tiles of the doorway, just below the room's last row, lead back to the doorstep at
        // 13,7.
        foreach (var x in (ReadOnlySpan<int>)[9, 10])
            Step(x, 12, () => Go(MapIds.KITCHEN_DOOR, 13, 7, Down));
        // One figure for both states: stone until HasWoken, then Ilse herself, who answers with
        // Supper. Home can therefore go on using the same handle after she wakes.
        var ilse = Prop("Ilse in stone", 9, 7).Called("Ilse").Comes(HasWoken, Cast.Ilse, Down, Supper).Gone(THEY_HAVE_SET_OUT);
        // Nash is two figures. This one waits by the door and does the walking; the Latecomer
        // below sits at the table once ILSE_IS_AWAKE is on. The switch that removes the one brings
        // the other.
        var late = Person(Cast.NashOld, 10, 10, Up).Gone(ILSE_IS_AWAKE);
        Latecomer(Cast.NashOld, 10, 7, Left, ILSE_IS_AWAKE, Caraway).Gone(THEY_HAVE_SET_OUT);
        Scene(NASH_IS_HOME, () => Home(late, ilse)).Gone(ILSE_IS_AWAKE);
        // Both can be spoken to across the table.
        foreach (var (x, answer) in new (int, Action)[] { (9, Supper), (10, Caraway) })
            Spot(x, 8, answer).When(THEY_HAVE_SET_OUT, () => Text("Crumbs, and a note: \"Gone to Head Office. Both.\"", "パンくずと、書き置き。「本局へ行きます。ふたりで」"));
        Sign(5, 5, "The oven is still warm.", "かまどは、まだ温かい。");
        Sign(14, 5, "Five cups, and one with a seam of glue.\nShe mended it before she sat down.", "カップが五つと、継ぎ目のあるのがひとつ。\n座る前に、直しておいたのだ。");
        Sign(11, 11, "His slippers, put out to warm.", "彼のスリッパ。温まるように出してある。");
    }

    /// <summary>
    /// Answers both from Ilse herself and from the table tile in front of her, at 9,8. Caraway does
    /// the same for Nash at 10,8.
    /// </summary>
    private void Supper() => Ilse("Off you go, dear. Pull the door to, it's a night out there.", "行ってらっしゃい。戸は閉めてね、外は夜だから。", Glad);

    private void Caraway() => Old("It's got caraway in it. I had forgotten that she puts caraway in.", "キャラウェイが入っている。そうだった、あれは入れるんだった。", Glad);

    private void Home(Someone nash, Someone ilse)
    {
        FadeMusic(2);
        Wait(2);
        // Takes him round the table: from 10,10 to 12,10, up to 12,7 and left to 10,7. That is the
        // tile where the seated Nash appears later, so a change to either has to be matched in the
        // other.
        Walk(nash, "slower ghost right*2 up*3 left*2 wait*2");
        CloseUp("Stone 0", () =>
        {
            Old("Ilse. The bag's empty.", "イルゼ。かばんが、空になったよ。");
            Wait(2);
            // Starts at 1 because the close-up opened on \"Stone 0\". The last stone view is
            // STAGES_OF_WAKING - 1, and \"Awake\" follows as a view of its own.
            for (var stage = 1; stage < LastLaneViews.STAGES_OF_WAKING; stage++)
            {
                Sound("clock ticks", 40);
                See($"Stone {stage}", 1.4);
            }
            // Set while the close-up is still open, so that her figure in the room has changed by
            // the time the view returns to it, and before she is told to turn.
            Set(HasWoken);
            Music("Kitchen Door", 3000);
            See("Awake", 1.4);
            Walk(ilse, "face-right");
            Wait(1);
            Ilse("There you are. You're wet.", "おかえり。濡れてるじゃない。");
            Old("It's been raining.", "雨が降ってね。");
            See("Old", 0.3);
            Ilse("You've got old.", "年をとったわね。", Surprised);
            Old("It was a long round.", "長い配達だった。");
            Ilse("Did you get my letter?", "手紙、届いた？");
            Old("Just now.", "たった今。");
            See("Complaint", 0.3);
            Wait(1.3);
            Ilse("I shall have to write to somebody about the post.", "郵便のことで、どこかに苦情を書かなくちゃ。", Cross);
            Old("Ilse, I've done… There are things I have to tell you. They're bad.", "イルゼ、私は……話さなければならないことがある。ひどい話だ。");
            See("Awake");
            Ilse("Then you'll tell me all of them, and I'll still be here. Eat first.", "なら、全部話して。聞き終わっても、ここにいるから。先に食べなさい。");
            Wait(1.2);
            Old("I forgot the bread.", "パンを、忘れてきた。");
            See("Supper");
            Ilse("Good.", "よろしい。", Glad);
            Wait(1.5);
        });
        TheCarrier(nash, ilse);
    }

    private void TheCarrier(Someone nash, Someone ilse)
    {
        Walk(ilse, "face-down");
        Ilse("And who's that, dripping?", "それで、そこでしずくをたらしてるのは？");
        Walk(nash, "face-down");
        Old("The carrier. The best I ever taught. She never did as I asked.", "配達人だ。教えた中で、いちばんのな。私の頼みを、ひとつも聞かなかった。", Glad);
        Walk(PLAYER, "up*2");
        Duvo("I only need a signature.", "サインだけ、お願いします。", Smiling);
        Sound("pen writes");
        Wait(1.2);
        Ilse("Twelve o'clock, and it still feels like Tuesday. Then nobody has stamped it.", "十二時なのに、まだ火曜日の匂いがする。誰も日付印を押してないのね。");
        Ilse("My people will be waking too, at Head Office, out in the mere. Go and hurry them. We'll take the short way.",
            "湖の本局でも、うちの身内が起きるころよ。せかしてきて。わたしたちは、近道で行くわ。");
        Old("Directly. I'll just…", "すぐ行くよ。ただ、その……");
        Duvo("Take five minutes.", "五分、休んでいいよ。", Glad);
        Walk(nash, "face-left");
        Set(ELVES, ALL_THERE_IS_TO_KNOW);
        // Comes last because it retires this scene and swaps the walking Nash for the seated one.
        // It also starts the farewell in the garden outside, which waits for the same switch.
        Set(ILSE_IS_AWAKE);
    }

    private void Ilse(string english, string japanese, Face face = Calm) => Speak(Cast.Ilse, english, japanese, face);

    private void Old(string english, string japanese, Face face = Calm) => Speak(Cast.NashOld, english, japanese, face);
}
