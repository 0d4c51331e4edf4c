namespace Quillmere.Workshop.Sound;

/// <summary>Every sound by the name under which the game asks for it.</summary>
static class Effects
{
    public static readonly IReadOnlyDictionary<string, Func<Tape>> All = new[]
    {
        MenuSounds.ALL, CraftSounds.ALL, RoadSounds.ALL, CreatureSounds.ALL, BattleSounds.ALL, SpellSounds.ALL, Ambiences.ALL,
    }.SelectMany(sounds => sounds).ToDictionary();
}
