using System.Globalization;
using Quillmere;
using Quillmere.Tests;

// The workshop's proving ground: every troop against the party of its chapter. Arguments: seeds, then chapters.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
int[] numbers = [.. args.Select(int.Parse)];
int seeds = numbers.FirstOrDefault(20);

Console.WriteLine("chapter troop kind      won rounds  cost | Attack alone | Expert | enemies");
foreach (int chapter in numbers.Length > 1 ? numbers[1..] : Enumerable.Range(0, Trial.CHAPTERS.Length))
{
    var (_, bosses, optional) = Trial.CHAPTERS[chapter];
    Dictionary<int, Bout[]> onExpert;
    using (var expert = new Trial(chapter, DifficultyMode.Expert))
        onExpert = bosses.Concat(optional).ToDictionary(static id => id, id => Play(expert, id, SensiblePlayer.Orders));

    using var trial = new Trial(chapter);
    foreach (var troop in trial.OrdinaryTroops)
        Print(troop.Id, "ordinary", "");
    foreach (int id in onExpert.Keys)
        Print(id, bosses.Contains(id) ? "boss" : "optional", $"{Won(Play(trial, id, SensiblePlayer.AttacksOnly)),12:0%} | {Won(onExpert[id]),6:0%}");
    if (Trial.LESSONS.TryGetValue(chapter, out int lesson))
        Print(lesson, "lost", "");
    foreach (string complaint in trial.Complaints.Distinct())
        Console.WriteLine(complaint);

    void Print(int id, string kind, string others)
    {
        var bouts = Play(trial, id, SensiblePlayer.Orders);
        Console.WriteLine($"{chapter,7} {id,5} {kind,-8} {Won(bouts),4:0%} {bouts.Average(static bout => bout.Rounds),6:0.0} " +
            $"{bouts.Average(static bout => bout.Cost),5:0%} | {others,21} | {Database.Troops.Find(id)!.Name}");
    }
}

Bout[] Play(Trial trial, int troop, Func<PlayerBattler, Order> player) => [.. Enumerable.Range(1, seeds).Select(seed => trial.Play(troop, seed, player))];

static double Won(Bout[] bouts) => bouts.Average(static bout => bout.IsWon ? 1 : 0);
