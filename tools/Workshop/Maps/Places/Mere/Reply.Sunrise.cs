/*
 * Plays the end of the game once the player touches the calendar's leaf. Wednesday stamps the day
 * and then runs three scenes in order: TheInkComesBack floods the sheet, Sunrise goes from night
 * to day over the mere, and TheNames shows the credits and leaves for the title screen, so nothing
 * can follow it. The scenes are built from numbered pictures that stay up from one to the next,
 * and a higher number covers a lower one.
 */
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// The day is stamped, the mere fills, and the sun comes up on the view that the game began with.
internal sealed partial class Reply
{
    // From the back to the front.
    private const int POSTMARK = 61, FLOOD = 62, HIGH_FLOOD = 63, DAWN_SKY = 64, DAY_SKY = 65, SUN = 66, DAWN = 67, DAY = 68, FULL = 69, BARE = 70,
        BOAT = 71, DARK_BOAT = 72, BACKDROP = 73, KEEPSAKE = 74;
    /// <summary>
    /// UNSEEN is full transparency, for pictures that fade in or out. Both boats use BOAT_X and
    /// BOAT_Y, so that one can fade into the other without a jump.
    /// </summary>
    private const int SUN_X = 30, BOAT_X = 166, BOAT_Y = 196, UNSEEN = 100;

    /// <summary>Each page of names, and the chapter whose stamp is seen after it.</summary>
    private static readonly (string Page, int Chapter)[] CREDITS =
        [("harrowlark", 2), ("graphics", 3), ("music", 5), ("publisher", 6), ("testing", 8)];

    private void Wednesday()
    {
        WindowAtTheBottom();
        Sound("ink");
        Duvo("Tuesday. Received, with thanks.", "火曜日。たしかに、受け取りました。", Smiling);
        Walk(PLAYER, "jump land");
        // Removes the leaf and the mark above it, so the day can't be stamped twice.
        Set(IS_STAMPED);
        Sound("stamp");
        Sound("heavy hit", 60, 70);
        LayPicture(POSTMARK, "Wednesday Postmark", 168, 84);
        Shake(7, 0.5);
        Wait(1.5);
        Sound("clock strikes");
        Wait(2.5);
        Duvo("Wednesday.", "水曜日。", Glad);
        Set(Story.CLOCK, 31);
        TheInkComesBack();
        Sunrise();
        TheNames();
    }

    private void TheInkComesBack()
    {
        Sound("water1");
        Rises(FLOOD, "Reply Flood");
        Mira("That is a whole lake, coming back. And we are at the bottom.", "湖がまるごと戻ってくる。そして、ここはその底だ。", Frightened);
        Sound("wave");
        Rises(HIGH_FLOOD, "Reply High Flood");
        Aldric("We have no boat.", "舟がありません。");
        Duvo("We're standing on it. Everybody take a corner.", "今、その上に立ってる。みんな、角を持って。", Glad);
        // Each fold sounds higher than the last: 80, 95, 110.
        for (var fold = 0; fold < 3; fold++)
        {
            Sound("paper folds", 100, 80 + 15 * fold);
            Shake(2, 0.3);
            Wait(0.2);
        }

        void Rises(int number, string flood)
        {
            // Laid down invisible, then moved to where it already is: the move serves only to fade
            // it in.
            LayPicture(number, flood, 160, 120, UNSEEN);
            MovePicture(number, 160, 120, 1.5);
        }
    }

    private void Sunrise()
    {
        WindowAtTheTop();
        Appears(BARE, "Mere Bare", 3);
        // Lies under the bare mere and isn't seen yet. As BARE fades, the water seems to rise
        // together with the boat.
        ShowPicture(FULL, "Mere Full", 160, 120);
        Wait(2);
        Sound("wave");
        ShowPicture(DARK_BOAT, "Paper Boat At Night", BOAT_X, BOAT_Y + 90);
        MovePicture(DARK_BOAT, BOAT_X, BOAT_Y, 5, wait: false);
        MovePicture(BARE, 160, 120, 5, transparency: UNSEEN);
        Sound("clock ticks");
        Wait(2);

        // Sky, sun and dawn are put in place behind the full mere and show as it fades. The sun's
        // number lies between the skies and the land, so it comes up from behind the land.
        ShowPicture(DAWN_SKY, "Mere Dawn Sky", 160, 120);
        ShowPicture(SUN, "Rising Sun", SUN_X, 182);
        ShowPicture(DAWN, "Mere Dawn", 160, 120);
        Music("Wednesday", 4000);
        ShowPicture(BOAT, "Paper Boat", BOAT_X, BOAT_Y);
        MovePicture(DARK_BOAT, BOAT_X, BOAT_Y, 6, wait: false, UNSEEN);
        MovePicture(FULL, 160, 120, 6, transparency: UNSEEN);
        MovePicture(SUN, SUN_X + 6, 104, 12, wait: false);
        Wait(4);
        Sound("cock crows", 60);
        Wait(4);
        Aldric("It is coming up on the wrong side.", "反対側から出てきましたが。", Surprised);
        Mira("That's the east. It's meant to. I've read about it.", "あれは東だ。あれで合っている。本で読んだ。", Crying);
        Corin("Good morning, my dears. Is that how one says it?", "おはよう、みんな。……これで合ってる？", Smiling);
        // Takes the place of the boat under the same number, so there is no second boat to clear
        // away.
        ShowPicture(BOAT, "Paper Boat Good Morning", BOAT_X, BOAT_Y);
        Wait(1);
        Duvo("Good morning.", "おはよう。", Glad);
        MovePicture(SUN, SUN_X + 16, 58, 8, wait: false);
        MovePicture(BOAT, BOAT_X + 14, BOAT_Y - 6, 9, wait: false);
        Appears(DAY_SKY, "Mere Day Sky", 7, wait: false);
        Appears(DAY, "Mere Day", 7);
        // The boat drifts for 9 seconds: 7 pass while the day appears, and these 2 let it arrive.
        Wait(2);
    }

    private void TheNames()
    {
        // Before the names, for whoever leaves during them.
        Do("/unlockepilogue");
        ShowTheName();
        Keepsake("Chapter00");
        HideTheName();
        foreach (var (page, chapter) in CREDITS)
            Credits(page, () => Keepsake($"Chapter0{chapter}"));
        // The last page clears both pictures of the card instead of showing another.
        Credits("thanks", () =>
        {
            ErasePicture(KEEPSAKE);
            ErasePicture(BACKDROP);
        });
        Text("Dinner is at eight. You are expected.\n(Choose Epilogue on the title screen.)", "晩餐は八時から。お待ちしています。\n（タイトル画面の「エピローグ」へどうぞ）");
        FadeMusic(2);
        Dark();
        Do("/titlescreen");
    }

    /// <summary>Its card leaves room for a title below the stamp. Without one the stamp stands in the middle, and the empty half fills the dark above.</summary>
    private void Keepsake(string card)
    {
        // The same card twice, 212 apart, with the lower one in front.
        ShowPicture(BACKDROP, card, 160, -50);
        ShowPicture(KEEPSAKE, card, 160, 162);
    }
}
