namespace Quillmere.Workshop.Maps;

/// <param name="Hour">On the clock when it opens.</param>
/// <param name="Quest">Its main quest.</param>
/// <param name="Level">Nobody is below it when the quest is done.</param>
internal sealed record ChapterPlan(string Title, string Japanese, int Hour, int Quest, int Level)
{
    public const int PARTS = 3;

    public static readonly ChapterPlan[] ALL =
    [
        new("Four O'Clock", "四\u3000時", 16, 1, 4),
        new("The Red Seam", "赤い層", 17, 4, 8),
        new("Back Pay", "未払いの給金", 18, 5, 12),
        new("Dinner at Eight", "晩餐は八時に", 19, 6, 16),
        new("The Sea Left", "海は行ってしまった", 20, 7, 19),
        new("The Review", "批\u3000評", 20, 8, 22),
        new("Snow Before Dark", "日暮れまでに雪", 21, 9, 25),
        new("Chance of Rain", "ところにより雨", 22, 11, 28),
        new("The Kitchen Door", "台所の戸", 23, 15, 31),
        new("The Reply", "返\u3000事", 24, 18, PlayerData.LEVEL_AT_THE_END),
    ];

    /// <summary>Each part of a main quest is a third of the way to its chapter's level. Side quests have none.</summary>
    public static int? LevelAfter(int quest, int part)
    {
        var chapter = Array.FindIndex(ALL, plan => plan.Quest == quest);
        if (chapter < 0)
            return null;
        var before = chapter == 0 ? 1 : ALL[chapter - 1].Level;
        return before + (ALL[chapter].Level - before) * part / PARTS;
    }
}
