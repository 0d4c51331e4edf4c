/*
 * Leads the lady from her first letter to the calling of the coach. TheInvitation creates her, and
 * her first talk goes off to the map of the fourth letter. Once that has been read, a scene starts
 * by itself: she hears the clock, AuntsRunPast and CorinComesAlong follow, and everybody leaves
 * for the forest. After the coach has left, the same person answers with Favours instead, until
 * nothing is left for her to do.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Lady Hallow, and her invitation.
internal sealed partial class HouseHallow
{
    /// <summary>
    /// Takes the pianist's number, because he is placed elsewhere but has to walk in here.
    /// </summary>
    private void TheInvitation(int corin)
    {
        // Table and spare footman are made before the lady, since her second page hands them on to
        // Favours.
        var (cousins, footman) = (TheTable(), Extra());
        var lady = Person(Cast.LadyHallow, 22, 10, Down, () =>
        {
            Lady("How loud it has been. Is Crisp unwell?", "ずいぶんにぎやかでしたこと。クリスプは、どこか悪うございますの？");
            Duvo("He's asleep. Sign here, please.", "寝てます。ここにサインを。");
            Emote(ME, Mark.Surprise);
            Lady("For… us? From the island? From the ELVES?", "うちに……でございますか？ 島から？ あのエルフから？", Surprised);
            Sound("letter opened");
            Lady("\"Dinner. At eight. There is an end to our quarrel for the first course. Please come hungry.\"", "「晩餐を、八時に。前菜は、仲直りです。どうぞ、おなかをすかせておいでください」");
            Wait(1);
            Lady("They invited us. And then they were so quiet, we thought that we had won.", "招かれていたのですね。あまり静かなので、勝ったのだとばかり。", Surprised);
            Call(Shared.INTO_A_LETTER);
            Go(MapIds.LETTER_4, 2, 11, Right);
        }).When(COACH_HAS_LEFT, () => Favours(cousins, footman)).Gone(IsDoneHere);
        // Each of the four calls attention to her from the first condition until the second: the
        // letter to sign, the errands to hear, the soup to serve and Ziam to fetch.
        Beckons(22, 10, CRISP_SLEEPS, FOURTH_LETTER_READ);
        Beckons(22, 10, COACH_HAS_LEFT, Gallery.IS_WANTED);
        Beckons(22, 10, RedHollow.AllAreAsked, SOUP_IS_SERVED);
        Beckons(22, 10, HallowCellars.ZIAM_SLEEPS, ZIAM_IS_ASKED);

        Someone[] aunts = [Extra(), Extra()];
        Scene(FOURTH_LETTER_READ, () =>
        {
            Walk(lady, "face-left");
            CloseUp("Eight", () =>
            {
                Lady("Eight. The clock is RIGHT.", "八時。時計が、合っておりますわ。", Surprised);
                Walk(lady, "face-down");
                See("Coach", 0.3);
                Lady("Coachman! The COACH!", "御者！ 馬車を！", Glad);
            });
            Shake(3, 0.5);
            AuntsRunPast(aunts[0], aunts[1]);
            CorinComesAlong(corin);
            Dark();
            // Set before leaving, while it is dark. Without it the scene would start again on the
            // next visit, as FOURTH_LETTER_READ still holds.
            Set(EVERYBODY_IS_UP);
            Go(MapIds.BLOOD_FOREST, 21, 22, Up);
        }).Gone(EVERYBODY_IS_UP);
    }

    /// <summary>
    /// Two blank extras are given faces and places, and taken off again at the end.
    /// </summary>
    private void AuntsRunPast(int one, int other)
    {
        Becomes(one, Cast.Cousin);
        Becomes(other, Cast.OtherCousin);
        Place(one, 11, 7, Down);
        Place(other, 33, 10, Left);
        Sound("door");
        // One is sent and the other walked, so both run at once. They come to a stop at 20,11 and
        // 24,11, to the left and right of the lady's column, 22.
        Send(one, "ghost faster right*2 down*4 right*7 jump land");
        Walk(other, "ghost faster left*2 down left*7 jump land");
        Say("My other shoe! Who has been living in my other shoe?", "もう片方の靴！ わたくしの靴に住んでいるのは、どなた？");
        // One step inwards and ten down brings them to columns 21 and 23, so they pass on either
        // side of column 22.
        Send(one, "right down*10");
        Walk(other, "left down*10");
        Dismiss(one);
        Dismiss(other);
    }

    private void CorinComesAlong(int corin) => Offstage(() =>
    {
        Music("He Is Late", 1500);
        Place(corin, 23, 20, Up);
        // Eight up from 23,20 is 23,12, where he turns left towards the player.
        Walk(corin, "ghost up*8 face-left");
        Walk(PLAYER, "face-right");
        Corin("Forgive me. Corin Elmere, the piano. Was that eight? So there ARE evenings.", "失礼、ピアノのコリン・エルミアだ。今の、八時？ ……夜は、本当に来るんだね。", Surprised);
        Duvo("One letter at a time.", "一通ずつ、ですけど。");
        Emote(corin, Mark.Silence, 1.2);
        Corin("I'm to be married in the evening. He went ahead, over the pass. I'd better be on my way.", "夜になったら、結婚するんだ。あの人は先に峠を越えた。……行かないとね。", Sad);
        Duvo("Which way?", "どっちへ？");
        Corin("Yours, my dears. The long way. Even heroes need a chorus.", "きみたちの行く方さ。遠回りでね。英雄にだって、合唱は要る。", Smiling);
        Sound("lute chord");
        // He joins last, after his own lines. EVERYBODY_IS_UP, set soon after by the scene, then
        // removes the pianist from his place in the house.
        Join(Hero.CORIN);
    });
}
