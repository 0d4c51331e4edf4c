/*
 * Plays the night on which the party first sees stars and loses its bags. Stepping on the tripwire
 * walks everybody into the grass, after which the scene runs as a stack of numbered pictures: two
 * stars, then the whole sky, then the robbery. The picture numbers are shared by all the methods
 * and fix what lies in front of what, so a new picture needs a number in the right place. The
 * order of the steps matters, as each method builds on pictures the one before has left up. At the
 * end the screen goes dark, the pictures are erased, BAG_IS_GONE is set and the player wakes up
 * below decks.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Nobody has ever seen a star, and so nobody looks where the bags are. The steps are the only way down from the quay.
internal sealed partial class NorwickPlains
{
    /// <summary>
    /// UNSEEN is full transparency for a picture. MIDDLE is the centre column of the steps, which
    /// cover columns 9 to 11.
    /// </summary>
    private const int UNSEEN = 100, MIDDLE = 10;

    // The pictures of the view, from the back to the front.
    private const int DUSK = 20, NIGHT = 21, ONE = 22, TWO = 23, TWINKLE = 24, FALLING = 26, POINTING = 27, GAZING = 28, SLEEPING = 29, PIRATES = 30;

    /// <summary>
    /// Covers columns 9 to 11 and rows 22 and 23, the lower two rows of the steps. IntoTheGrass
    /// relies on exactly this size. The switch given here is the one the scene sets at its end.
    /// </summary>
    private void TheFirstStars() => Tripwire(MIDDLE - 1, 22, 3, 2, BAG_IS_GONE, () =>
    {
        FadeMusic(2);
        IntoTheGrass();
        WindowAtTheBottom();
        Offstage(() =>
        {
            TwoHoles();
            AllOfThem();
            TheRobbery();
        });
        Dark();
        // Must come after Dark, or the map would show through as the pictures go. Counting from 20
        // to 30 also catches 25, the second twinkling layer, which has no name of its own.
        for (var picture = DUSK; picture <= PIRATES; picture++)
            ErasePicture(picture);
        Sound("stamp");
        Wait(1);
        // Go takes the player off this map, so the switch and the two commands have to come before
        // it.
        Set(BAG_IS_GONE);
        Do("/inventory remove");
        Do("/map disable");
        Go(MapIds.BELOW_DECKS, BelowDecks.STRAW.X, BelowDecks.STRAW.Y, Down);
    });

    private void IntoTheGrass()
    {
        // The column is read once, and both tests use the stored value. One step is enough, since
        // the tripwire reaches only one column to either side: from 9 the player goes right, from
        // 11 left, from 10 nowhere.
        Set(Count, Reading.ColumnOf(PLAYER));
        If(Count < MIDDLE, () => Walk(PLAYER, "right"));
        If(Count > MIDDLE, () => Walk(PLAYER, "left"));
        Set(Count, Reading.RowOf(PLAYER));
        // Evens out the two rows. From 22 the player first steps down to 23, and four more steps
        // then end at 27 in either case.
        If(Count.Is(22), () => Walk(PLAYER, "down"));
        Walk(PLAYER, "down*4");
        // All three come out on the player's own tile, 10,27, and walk as ghosts to get off it.
        // They end on columns 9, 11 and 12, in a row with the player.
        Send(Out(Cast.Aldric, MIDDLE, 27, Left), "ghost left face-up");
        Send(Out(Cast.Mira, MIDDLE, 27, Right), "ghost right face-up");
        Walk(Out(Cast.Corin, MIDDLE, 27, Right), "ghost right*2 face-up");
        Walk(PLAYER, "face-up");
        Emote(PLAYER, Mark.Question);
    }

    private void TwoHoles()
    {
        Appears(DUSK, FirstStars.DUSK, 1.5);
        Appears(POINTING, StarParty.POINTS, 0.8);
        Sound("starlight", 50);
        Appears(ONE, FirstStars.ONE, 1.2);
        Duvo("There's a hole in the sky.", "空に、穴があいてる。", Surprised);
        Sound("starlight", 50, 120);
        Appears(TWO, FirstStars.TWO, 1.2);
        Duvo("There's another.", "もうひとつ。", Surprised);
    }

    private void AllOfThem()
    {
        Music("Starway", 3000);
        Appears(TWINKLE, FirstStars.Twinkle(0), 1.5);
        Appears(TWINKLE + 1, FirstStars.Twinkle(1), 1, wait: false);
        Dissolve(POINTING, GAZING, StarParty.GAZES, 0.4);
        // NIGHT has a lower number than the stars and the people, so the dark sky fades in behind
        // them.
        Appears(NIGHT, FirstStars.NIGHT, 4);
        Twinkle(0);
        Wait(1.5);
        Mira("Stars. I had them at sixty per cent.", "星だ。確率は六十パーセントと見ていた。", Surprised);
        Twinkle(1);
        Aldric("Who is on duty up there?", "あちらは、どなたが当番なのでしょう。", Surprised);
        Sound("starlight", 60, 150);
        ShowPicture(FALLING, FirstStars.FALLING, 160, 120);
        MovePicture(FALLING, 40, 160, 0.7);
        MovePicture(FALLING, -20, 180, 0.4, transparency: UNSEEN);
        Twinkle(0);
        Corin("My grandmother sang about them. I thought that she made them up.", "祖母がよく歌ってたよ。作り話だと思ってた。", Smiling);
        Twinkle(1);
        Duvo("They were there all the time? Behind the afternoon?", "ずっと、あそこにあったの？ 午後のうしろに？", Dreaming);
        Twinkle(0);
        Mira("All the time. …I'll just rest my eyes. To compare.", "ずっとだ。……少し目を閉じる。比較のために。", EyesShut);
        FadeMusic(3);
        Dissolve(GAZING, SLEEPING, StarParty.SLEEPS, 1);
        Sound("snore", 60);
        Twinkle(1);
        Wait(2);
    }

    /// <summary>
    /// Takes 0 or 1 and swaps the two star layers: with 0, picture 24 brightens while 25 fades to
    /// 70, and with 1 the other way round. The position stays as it was. Neither move waits, so the
    /// change runs on under the talk, and the calls have to alternate or nothing is seen to change.
    /// </summary>
    private void Twinkle(int set)
    {
        MovePicture(TWINKLE + set, 160, 120, 2, wait: false);
        MovePicture(TWINKLE + 1 - set, 160, 120, 2, wait: false, transparency: 70);
    }

    private void Dissolve(int gone, int number, string name, double seconds)
    {
        // The old picture takes half as long again to go, 0.6 seconds against 0.4, so that the
        // people never thin out while the new one comes in. The new number should be the higher
        // one, to lie in front.
        MovePicture(gone, 160, 120, seconds * 1.5, wait: false, UNSEEN);
        Appears(number, name, seconds);
    }

    /// <summary>They come on tiptoe.</summary>
    private void TheRobbery()
    {
        ShowPicture(PIRATES, StarParty.PIRATES, 290, 120);
        // Five hops to the left of 26 pixels each, from 290 to 160. Each is made in two halves,
        // the first ending 4 pixels up: 290, 277, 264 and so on. The start has to stay at 160 + 5
        // * 26, or the first hop will be longer or shorter than the rest.
        for (var step = 4; step >= 0; step--)
        {
            MovePicture(PIRATES, 173 + 26 * step, 116, 0.2);
            MovePicture(PIRATES, 160 + 26 * step, 120, 0.2);
            Wait(0.2);
        }
        Say("A ship! …No. But it's got cargo.", "船だ！ ……違った。でも、積み荷はある。");
        Sound("parcel lands", 60);
        Say("That one's got a gate. Bring the gate. Bring the lot.", "こいつ、門を持ってるぞ。門も運べ。人も運べ。");
        Say("Captain says LABEL them first.", "船長が、先に札をつけろってさ。");
    }
}
