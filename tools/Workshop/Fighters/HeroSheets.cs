using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>The four in a fight, and the two of them who can come to look quite different. The animations put their pictures in order.</summary>
internal static class HeroSheets
{
    public static HeroSheet Duvo { get; } = new("Duvo", Fighters.Duvo.Draw, Fighters.Duvo.Poses);
    public static HeroSheet Aldric { get; } = new("Aldric", Fighters.Aldric.Draw, Fighters.Aldric.Poses);
    public static HeroSheet Berserker { get; } = new("Aldric Berserker", Fighters.Aldric.Berserker, Fighters.Aldric.Poses);
    public static HeroSheet Mira { get; } = new("Mira", Fighters.Mira.Draw, Fighters.Mira.Poses);
    public static HeroSheet BattleMage { get; } = new("Mira Battle Mage", Fighters.Mira.BattleMage, Fighters.Mira.FencingPoses);
    public static HeroSheet Corin { get; } = new("Corin", Fighters.Corin.Draw, Fighters.Corin.Poses);

    /// <summary>The four faces for the order of turns, and the columns in which they are looked for.</summary>
    public static void Faces(Action<Canvas, int> place)
    {
        const int ICON = 18;
        foreach (var (hero, column, up) in ((HeroSheet, int, int)[])[(Mira, 16, 43), (Duvo, 17, 49), (Corin, 18, 50), (Aldric, 19, 51)])
            place(hero.Draw(hero.Poses.Stand).Cut(HeroSheet.MIDDLE - ICON / 2 + 1, HeroSheet.MIDDLE + HeroSheet.FEET - up - ICON / 2, ICON, ICON), column);
    }
}
