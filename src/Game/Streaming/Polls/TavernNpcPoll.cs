/*
 * Turns each counted vote into one randomly drawn guest until MAX_NPCS have come. The base class
 * has already dropped repeated votes, so one viewer brings at most one guest. Votes beyond the
 * last seat change nothing.
 */
namespace Quillmere;

public enum SpawnableTavernNpcType
{
    None = 0,
    Generic = 1,
    ArtifactMerchant = 2,
    CraftingMerchant = 3,
    QuizMaster = 4,
}

/// <summary>The first viewers who call for a drink each bring a guest to the tavern. It never ends by itself.</summary>
public sealed class TavernNpcPoll : StreamingPoll
{
    public const int MAX_NPCS = 3;

    private readonly List<SpawnableTavernNpcType> _spawnedNpcs = [];
    private readonly TavernPollDisplay _pollDisplay;

    public TavernNpcPoll() => _pollDisplay = Own(new TavernPollDisplay(303, 2, (int)ZLayer.Menus + 20, MAX_NPCS));

    public override string[] Commands { get; } = ["!drink", "!tavern", "!inn", "!npc"];

    public override bool HasPollTimer => false;

    public void VisitTavern() => ShowUI = false;

    protected override void UpdateVotes(List<StreamingPollEntry> newVotes)
    {
        for (int i = 0; i < newVotes.Count && _spawnedNpcs.Count < MAX_NPCS; i++)
        {
            var guest = (SpawnableTavernNpcType)Dice.Range((int)SpawnableTavernNpcType.Generic, (int)SpawnableTavernNpcType.QuizMaster + 1);
            // The count before the guest is added is the index of the free seat: 0 for the first,
            // 2 for the third.
            _pollDisplay.Npcs[_spawnedNpcs.Count].SetNpc(guest);
            _spawnedNpcs.Add(guest);
        }
    }
}
