using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

// Aldric's sister has a garden with a gap in its fence.
internal sealed partial class Castle
{
    private Switch AteTheCake => Own(4);

    /// <summary>Thirty steps from where the gate used to be.</summary>
    private void TheSister()
    {
        Person(Cast.Villager(4), 55, 25, Down, () =>
        {
            Text("A garden with a fence, a hive, and a gap\nwhere a gate would go.", "柵と巣箱と、\n門があるはずの隙間がある庭。");
            If(Condition.IsWithUs(Hero.ALDRIC), () =>
            {
                Say("Hello, Aldric. You're late for my wedding.\nIt was thirty steps from your gate.",
                    "おかえり、アルドリック。私の結婚式に遅刻よ。\nあなたの門から、三十歩だったのに");
                Aldric("The order said stay, Ros.", "「離れるな」との命令でした、ロズ。", Sad);
                If(!AteTheCake, () =>
                {
                    Say("I saved you a slice. Four thousand sleeps ago.", "ひと切れ取っておいたの。\n四千回寝る前にね");
                    Wait(1);
                    Aldric("It is very good. It is very hard.", "とてもおいしい。とても硬いです。", EyesShut);
                    Set(AteTheCake);
                });
            });
        });
        Sign(58, 27, "Bees. They wave back.", "ミツバチ。手を振ると、振り返す。");
    }
}
