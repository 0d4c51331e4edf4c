using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Nobody has ever seen a star, and so nobody looks where the bags are. The steps are the only way down from the quay.
internal sealed partial class NorwickPlains
{
    private const int FIRST_PICTURE = 20, UNSEEN = 100, MIDDLE = 10;

    private static readonly string[] HEAVENS = [FirstStars.SKY, FirstStars.ONE, FirstStars.TWO, FirstStars.ALL];

    private void TheFirstStars()
    {
        var (pirate, boy) = (Extra(), Extra());
        var bag = Prop("satchel", 0, Companions.WINGS);
        Switch areAsleep = Own(0);
        for (var x = MIDDLE - 1; x <= MIDDLE + 2; x++)
            Snores(x, 27, areAsleep).Gone(BAG_IS_GONE);
        Tripwire(MIDDLE - 1, 22, 3, 2, BAG_IS_GONE, () =>
        {
            FadeMusic(2);
            IntoTheGrass();
            Offstage(LookingUp);
            Set(areAsleep);
            Place(bag, MIDDLE, 28, (Direction)PropBox.Find("satchel").Facing);
            Sound("snore", 60);
            foreach (var layer in Enumerable.Range(0, HEAVENS.Length))
                MovePicture(FIRST_PICTURE + layer, 160, 120, 2, wait: layer == HEAVENS.Length - 1, transparency: UNSEEN);
            foreach (var layer in Enumerable.Range(0, HEAVENS.Length))
                ErasePicture(FIRST_PICTURE + layer);
            TheRobbery(pirate, boy, bag);
        });
    }

    private void IntoTheGrass()
    {
        Set(Count, Reading.ColumnOf(PLAYER));
        If(Count < MIDDLE, () => Walk(PLAYER, "right"));
        If(Count > MIDDLE, () => Walk(PLAYER, "left"));
        Set(Count, Reading.RowOf(PLAYER));
        If(Count.Is(22), () => Walk(PLAYER, "down"));
        Walk(PLAYER, "down*4");
        Send(Out(Cast.Aldric, MIDDLE, 27, Left), "ghost left face-up");
        Send(Out(Cast.Mira, MIDDLE, 27, Right), "ghost right face-up");
        Walk(Out(Cast.Corin, MIDDLE, 27, Right), "ghost right*2 face-up");
        Walk(PLAYER, "face-up");
        Emote(PLAYER, Mark.Question);
    }

    private void LookingUp()
    {
        Appears(0, 2);
        Sound("starlight", 50);
        Appears(1, 1.2);
        Duvo("There's a hole in the sky.", "空に、穴があいてる。", Surprised);
        Sound("starlight", 50, 120);
        Appears(2, 1.2);
        Duvo("There's another.", "もう一つ。", Surprised);
        Music("Starway", 3000);
        Appears(3, 4);
        Wait(1.5);
        Mira("Stars. I had them at sixty per cent.", "星だ。確率は六十パーセントと見ていた。", Surprised);
        Aldric("Who is on duty up there?", "あちらは、どなたが当番なのでしょう。", Surprised);
        Corin("My grandmother sang about them. I thought that she made them up.", "祖母がよく歌ってたよ。作り話だと思ってた。", Smiling);
        Duvo("They were there all the time? Behind the afternoon?", "ずっと、あそこにあったの？ 午後のうしろに？", Dreaming);
        Mira("All the time. …I'll just rest my eyes. To compare.", "ずっとだ。……少し目を閉じる。比較のために。", EyesShut);
        FadeMusic(3);
        Wait(1);

        void Appears(int layer, double seconds)
        {
            ShowPicture(FIRST_PICTURE + layer, HEAVENS[layer], 160, 120, UNSEEN);
            MovePicture(FIRST_PICTURE + layer, 160, 120, seconds);
        }
    }

    private void TheRobbery(int pirate, int boy, int bag)
    {
        Becomes(pirate, Cast.Pirate);
        Becomes(boy, Cast.CabinBoy);
        Place(pirate, 24, 28, Left);
        Place(boy, 25, 28, Left);
        Send(pirate, "ghost faster left*10 slower wait left*3");
        Walk(boy, "ghost faster left*10 slower wait left*3");
        Say("A ship! …No. But it's got cargo.", "船だ！ ……違った。でも、積み荷はある。");
        Sound("parcel lands", 60);
        Dismiss(bag);
        Walk(pirate, "left*2 face-up");
        Say("That one's got a gate. Bring the gate. Bring the lot.", "こいつ、門を持ってるぞ。門も運べ。人も運べ。");
        Emote(boy, Mark.Surprise);
        Say("Captain says LABEL them first.", "船長が、先に札をつけろってさ。");
        Dark();
        Sound("stamp");
        Wait(1);
        Set(BAG_IS_GONE);
        Do("/inventory remove");
        Do("/map disable");
        Go(104, BelowDecks.STRAW.X, BelowDecks.STRAW.Y, Down);
    }
}
