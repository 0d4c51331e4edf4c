using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Fighters;

/// <summary>Some change while they fight. The scripts of their fights know by heart where on these sheets they then stand.</summary>
internal static class MonsterSheets
{
    private const int STEPS = 4, ARGER_WIDTH = 32, ARGER_HEIGHT = 64, ARGER_TOP = 384;

    public static void Fill(AssetFolder assets)
    {
        var sheet = new Canvas(1024, 736);
        for (int swollen = 1; swollen <= 3; swollen++)
            for (int step = 0; step < STEPS; step++)
                sheet.Draw(Arger(swollen).Picture(1, step), ((swollen - 1) * STEPS + step) * ARGER_WIDTH, ARGER_TOP);
        assets.Picture("Battle/MonsterSheetA", sheet);
    }

    private static Creature Arger(int swollen) =>
        Creature.Person("Arger", ARGER_WIDTH, ARGER_HEIGHT, (model, ground, step) => People.Arger(model, ground, step, swollen), 88 - swollen * 4);
}
