namespace Quillmere.Tests.Skills;

/// <summary>
/// What has happened to some battlers since it was made, in a line: <c>foe: hit x3, Bleeding 2 x3 | self: MP, -Poison</c>.
/// An effect is followed by the turns that it has left, unless it is for the whole battle. Whoever is as before is left out.
/// </summary>
internal sealed class Aftermath(Fight fight, params (string Role, Battler Battler)[] cast)
{
    private const int LONG = 100;

    private readonly int _earlierHits = fight.Hits.Count;
    private readonly Before[] _before = [.. cast.Select(static part => new Before(part.Battler))];

    /// <summary>What the caster is about to pay doesn't hide what it gains.</summary>
    public Aftermath Paying(Battler caster, int mp)
    {
        _before.First(before => before.Battler == caster).Mp -= mp;
        return this;
    }

    public override string ToString() => string.Join(" | ", cast.Zip(_before, (part, before) => (part.Role, News: string.Join(", ", News(before))))
        .Where(static part => part.News.Length > 0)
        .Select(static part => $"{part.Role}: {part.News}"));

    private IEnumerable<string> News(Before before)
    {
        var it = before.Battler;
        IEnumerable<string> news =
        [
            .. fight.Hits.Skip(_earlierHits).Where(hit => hit.Battler == it).Select(static hit => hit.Amount < 0 ? "healed" : "hit"),
            .. Said(it.IsDead != before.IsDead, it.IsDead ? "down" : "up"),
            .. Said(it.BattlerStats.Mp > before.Mp, "MP"),
            .. Said(it.Dazed && !before.IsDazed, "dazed"),
            .. it.StatusEffects.Except(before.Effects).Select(static effect => effect.Duration < LONG ? $"{effect.Name} {effect.TurnsRemaining}" : effect.Name),
            .. before.Effects.Except(it.StatusEffects).Select(static effect => $"-{effect.Name}"),
        ];
        return news.CountBy(static word => word).Select(static same => same.Value > 1 ? $"{same.Key} x{same.Value}" : same.Key);

        static string[] Said(bool isSo, string word) => isSo ? [word] : [];
    }

    private sealed class Before(Battler battler)
    {
        public Battler Battler { get; } = battler;

        public StatusEffect[] Effects { get; } = [.. battler.StatusEffects];

        public bool IsDead { get; } = battler.IsDead;

        public bool IsDazed { get; } = battler.Dazed;

        public double Mp { get; set; } = battler.BattlerStats.Mp;
    }
}
