using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// The day is stamped, the mere fills, and the sun comes up on the view that the game began with.
internal sealed partial class Reply
{
    // From the back to the front.
    private const int POSTMARK = 61, DAWN_SKY = 62, DAY_SKY = 63, SUN = 64, DAWN = 65, DAY = 66, FULL = 67, BARE = 68, UNSEEN = 100;
    private const int SUN_X = 30;

    private static readonly string[] CREDITS = ["quillmere", "harrowlark", "graphics", "music", "publisher", "testing", "thanks"];

    private void Wednesday()
    {
        WindowAtTheBottom();
        Sound("ink");
        Duvo("Tuesday. Received, with thanks.", "火曜日。たしかに、受け取りました。", Smiling);
        Walk(PLAYER, "jump land");
        Set(IS_STAMPED);
        Sound("stamp");
        Sound("heavy hit", 60, 70);
        LayPicture(POSTMARK, "Wednesday Postmark", 168, 84);
        Shake(7, 0.5);
        Wait(1.5);
        Sound("clock strikes");
        Text("Wednesday.", "水曜日。");
        Set(Story.CLOCK, 31);

        Appears(BARE, "Mere Bare", 3);
        ShowPicture(FULL, "Mere Full", 160, 120);
        Wait(2);
        Sound("wave");
        MovePicture(BARE, 160, 120, 5, transparency: UNSEEN);
        Sound("clock ticks");
        Wait(2);

        ShowPicture(DAWN_SKY, "Mere Dawn Sky", 160, 120);
        ShowPicture(SUN, "Rising Sun", SUN_X, 182);
        ShowPicture(DAWN, "Mere Dawn", 160, 120);
        Music("Wednesday", 4000);
        MovePicture(FULL, 160, 120, 6, transparency: UNSEEN);
        MovePicture(SUN, SUN_X + 6, 104, 12, wait: false);
        Wait(4);
        Sound("cock crows", 60);
        Wait(4);
        Aldric("It is coming up on the wrong side.", "反対側から出てきましたが。", Surprised);
        Mira("That's the east. It's meant to. I've read about it.", "あれは東だ。あれで合っている。本で読んだ。", Crying);
        Corin("Good morning, my dears. Is that how one says it?", "おはよう、みんな。……これで合ってる？", Smiling);
        Duvo("Good morning.", "おはよう。", Glad);
        MovePicture(SUN, SUN_X + 16, 58, 8, wait: false);
        Appears(DAY_SKY, "Mere Day Sky", 7, wait: false);
        Appears(DAY, "Mere Day", 7);
        Wait(2);

        // Before the names, for whoever leaves during them.
        Do("/unlockepilogue");
        RollCredits(CREDITS);
        Text("Dinner is at eight. You are expected.", "晩餐は八時から。お待ちしています。");
        FadeMusic(2);
        Dark();
        Do("/titlescreen");
    }
}
