using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>What can happen in more than one place of the first chapter.</summary>
internal sealed class AmbrenScenes : SceneBook
{
    public const int ONE_DELIVERED = 100;

    /// <summary>The bush that has one calls it by this number.</summary>
    private const int ANGRY_GOOSE = 119;

    /// <summary>Of the three letters of the morning round.</summary>
    public static readonly Variable DELIVERED = new(21);

    protected override void Scenes()
    {
        Write(ONE_DELIVERED, "One letter of three", () =>
        {
            Add(DELIVERED, 1);
            Sound("stamp", 70);
            If(DELIVERED.Is(1), () => Duvo("One. Two to go.", "一通。あと二通。"));
            If(DELIVERED.Is(2), () => Duvo("Two. One to go.", "二通。あと一通。"));
            If(DELIVERED.Is(3), () => Duvo("Three. The bag's empty. Now to Nash,\nby the clock in the square.",
                "三通。かばんはからっぽ。\n広場の時計の下の、ナッシュのところへ。", Glad));
        });
        Write(ANGRY_GOOSE, "A goose in the bush", () =>
        {
            Sound("goose");
            Shake(3, 0.4, wait: false);
            Duvo("That wasn't a berry.", "木の実じゃなかった。", Frightened);
            Fight(TroopIds.ORCHARD_GOOSE);
            Set(ESCAPED, on: false);
        });
    }
}
