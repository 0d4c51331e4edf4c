using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.Data;

internal sealed record QuestRow(int Id, params QuestStep[] Steps)
{
    public bool Main { get; init; }

    public Quest ToRecord(Phrasebook book) => new()
    {
        Id = Id,
        IsMainStoryQuest = Main,
        QuestParts = [.. Steps.Select((step, place) => (place == 0 ? step : step.After(Steps[place - 1])).ToRecord(book))],
    };
}

/// <param name="Says">What stands there from beginning to end.</param>
/// <param name="Then">What follows. There is room for eight lines at a time.</param>
internal sealed record QuestStep(string Name, string Giver, string Place, string Says, params Passage[] Then)
{
    public (int Item, int Quantity)[] Wants { get; init; } = [];

    /// <summary>The news of it bears a new name, so the log says which one it goes on from.</summary>
    public QuestStep After(QuestStep last) =>
        last.Name.Split('|') is [var english, var japanese] ? this with { Says = $"After \"{english}\".|「{japanese}」の続き。\n{Says}" } : this;

    public QuestPart ToRecord(Phrasebook book) => new()
    {
        Name = book.Text(Name),
        QuestGiverName = book.Text(Giver),
        QuestGiverLocation = book.Text(Place),
        DescriptionLines = book.Lines(Says),
        Passages = [.. Then.Select(passage => passage.ToRecord(book))],
        CompletionRequirements = [.. Wants.Select(want => new QuestRequirement { ItemId = want.Item, Quantity = want.Quantity })],
    };
}

/// <summary>Lines that name the next step, and go when it is taken. Those without a condition always stand there.</summary>
internal sealed record Passage(string Says, Condition? Since = null, Condition? Until = null)
{
    /// <summary>Whether all that is wanted has to be there, or something still missing.</summary>
    public bool? HasEverything { get; init; }

    /// <summary>All of these have to be so, too.</summary>
    public Condition[] AndSince { get; init; } = [];

    public Condition? OrUntil { get; init; }

    /// <summary>Lines that stand there until the last of these is done.</summary>
    public static IEnumerable<Passage> UntilAll(string says, params Switch[] toDo) =>
        toDo.Select((next, done) => new Passage(says, Until: next) { AndSince = [.. toDo[..done]] });

    public QuestPassage ToRecord(Phrasebook book) =>
        new() { Lines = book.Lines(Says), Since = ForLog([Since, .. AndSince]), Until = ForLog([Until, OrUntil]), HasEverything = HasEverything };

    private static EventPageCondition[] ForLog(Condition?[] conditions) => [.. conditions.OfType<Condition>().Select(condition => condition.ForPage())];
}

/// <summary>Where people live.</summary>
internal static class Places
{
    public const string
        AMBREN = "Ambren|アンブレン", ORCHARDS = "Orchards|果樹園", SPRINGS = "Springs|泉", QUARRY = "Quarry|石切り場", ARDEL = "Castle Ardel|アーデル城",
        FOREST = "Blood Forest|紅の森", BRENNAS = "Brenna's Shop|ブレナの店", NORWICK = "Norwick Plains|ノーウィック平原", PELLUNA = "Pelluna|ペルーナ",
        OSTREY = "Ostrey|オストレイ", HOLY_LAND = "Holy Land|聖地", VELHARTH = "Velharth|ヴェルハース", THE_MERE = "The Mere|湖の底", THE_ROAD = "Post Road|街道";
}
