/*
 * Plays the troops of each chosen chapter with each chosen party and prints one table row per
 * troop. Print runs the three difficulties one after another and lets each add its cells to rows
 * kept by kind and place. Play fights a troop once for each seed, and Sum and Won turn those bouts
 * into averages. Rows are written only when all difficulties are done, after any complaints of the
 * trials.
 */
using System.Globalization;
using Quillmere;
using Quillmere.Tests;

// The workshop's proving ground: every troop against the parties of its chapter. Arguments: which parties, seeds, chapters.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// This order must match the headings. Normal has to come first, because the later passes take the
// end of the row from it.
DifficultyMode[] difficulties = [DifficultyMode.Normal, DifficultyMode.Hard, DifficultyMode.Expert];
var parties = new Dictionary<string, Func<int, DifficultyMode, Trial>>
{
    ["arrived"] = static (chapter, difficulty) => Trial.OfTravellers(chapter, difficulty),
    ["forged"] = static (chapter, difficulty) => Trial.OfTravellers(chapter, difficulty, isForged: true),
    ["ready"] = static (chapter, difficulty) => new(chapter, difficulty),
};
string[] wanted = [.. args.Where(parties.ContainsKey)];
// Words that name no party must be whole numbers, or Parse throws. The first is the count of seeds
// and the rest are chapters: "ready 50 3 4" plays 50 seeds in chapters 3 and 4.
int[] numbers = [.. args.Where(word => !parties.ContainsKey(word)).Select(int.Parse)];
int seeds = numbers.FirstOrDefault(20);

Console.WriteLine("""
                               Normal                        Hard                          Expert                        Attack
    chapter troop    party    won rounds orders cost lowest | won rounds orders cost lowest | won rounds orders cost lowest | alone | enemies
    """);
foreach (int chapter in numbers.Length > 1 ? numbers[1..] : Enumerable.Range(0, Trial.CHAPTERS.Length))
    foreach (string party in wanted.Length > 0 ? wanted : [.. parties.Keys])
        Print(chapter, party);

void Print(int chapter, string party)
{
    var (_, bosses, optional) = Trial.CHAPTERS[chapter];
    // The sorted key puts ordinary troops first, then bosses, optional ones and lessons. A troop
    // must hold the same place at each difficulty for its cells to meet in one row.
    var rows = new SortedList<(int Kind, int Place), (string Start, string Cells, string End)>();
    foreach (var difficulty in difficulties)
    {
        using var trial = parties[party](chapter, difficulty);
        (int Kind, IEnumerable<int> Troops)[] kinds =
            [(0, trial.OrdinaryTroops.Select(static troop => troop.Id)), (1, bosses), (2, optional), (3, Trial.LESSONS.Where(one => one.Key == chapter).Select(static one => one.Value))];
        foreach (var (kind, troops) in kinds)
            foreach (var (place, id) in troops.ToArray().Index())
            {
                // On the first pass the row is missing and its Cells are null, which joins as
                // empty text.
                string cells = rows.GetValueOrDefault((kind, place)).Cells + Sum(Play(trial, id, SensiblePlayer.Orders)) + " |";
                // Playing with attacks alone is tried only on bosses and optional troops, and only
                // on Normal; elsewhere the column stays blank.
                string alone = kind is 0 or 3 || difficulty != DifficultyMode.Normal ? "" : $"{Won(Play(trial, id, SensiblePlayer.AttacksOnly)):0%}";
                string end = difficulty == DifficultyMode.Normal ? $"{alone,6} | {Database.Troops.Find(id)!.Name}" : rows[(kind, place)].End;
                // The sign after the number tells the kind: blank for ordinary, + for a boss, ?
                // for optional, - for a lesson.
                rows[(kind, place)] = ($"{chapter,7} {id,5} {" +?-"[kind]} {party,-8}", cells, end);
            }
        foreach (string complaint in trial.Complaints.Distinct())
            Console.WriteLine(complaint);
    }
    foreach (var (start, cells, end) in rows.Values)
        Console.WriteLine(start + cells + end);
}

// Seeds run from 1, so a rerun plays the same ones. There must be at least one, since the averages
// throw on an empty array.
Bout[] Play(Trial trial, int troop, Func<PlayerBattler, Order> player) => [.. Enumerable.Range(1, seeds).Select(seed => trial.Play(troop, seed, player))];

// The lowest of all heroes is marked where somebody has fallen before they could do anything.
static string Sum(Bout[] bouts) => $"{Won(bouts),4:0%} {bouts.Average(static bout => bout.Rounds),6:0.0} {bouts.Average(static bout => bout.Orders),6:0} " +
    $"{bouts.Average(static bout => bout.Cost),4:0%} {bouts.Min(static bout => bout.Lowest),5:0%}{(Array.Exists(bouts, static bout => bout.IsAmbush) ? '!' : ' ')}";

static double Won(Bout[] bouts) => bouts.Average(static bout => bout.IsWon ? 1 : 0);
