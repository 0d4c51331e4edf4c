namespace Quillmere.Workshop.Data;

internal sealed record QuestRow(int Id, params QuestStep[] Steps)
{
    public bool Main { get; init; }

    public Quest ToRecord(Phrasebook book) => new()
    {
        Id = Id,
        IsMainStoryQuest = Main,
        QuestParts = [.. Steps.Select(step => step.ToRecord(book))],
    };
}

/// <param name="Says">At most eight lines.</param>
internal sealed record QuestStep(string Name, string Giver, string Place, string Says)
{
    public (int Item, int Quantity)[] Wants { get; init; } = [];

    public QuestPart ToRecord(Phrasebook book) => new()
    {
        Name = book.Text(Name),
        QuestGiverName = book.Text(Giver),
        QuestGiverLocation = book.Text(Place),
        DescriptionLines = book.Lines(Says),
        CompletionRequirements = [.. Wants.Select(want => new QuestRequirement { ItemId = want.Item, Quantity = want.Quantity })],
    };
}

/// <summary>Where people live.</summary>
internal static class Places
{
    public const string
        AMBREN = "Ambren|アンブレン", ORCHARDS = "Orchards|果樹園", SPRINGS = "Springs|泉", QUARRY = "Quarry|石切り場", ARDEL = "Castle Ardel|アーデル城",
        FOREST = "Blood Forest|紅の森", BRENNAS = "Brenna's Shop|ブレナの店", NORWICK = "Norwick Plains|ノーウィック平原", PELLUNA = "Pelluna|ペルーナ",
        OSTREY = "Ostrey|オストレイ", HOLY_LAND = "Holy Land|聖地", VELHARTH = "Velharth|ヴェルハース", THE_MERE = "The Mere|湖の底", THE_ROAD = "Post Road|街道";
}
