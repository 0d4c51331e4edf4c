/*
 * Runs the benchmarks and returns 0 only when every checked limit is kept.
 */
using Quillmere.Benchmarks;

if (args is [EmptyWindow.ARGUMENT])
    return EmptyWindow.Open();

SavingOnTheMap.Run();
// With &, a miss doesn't skip the rest.
bool kept = BusyMap.Run() & RainyNight.Run() & LoudChat.Run() & FullFight.Run();
try
{
    return Comparison.Run() == 0 && kept ? 0 : 1;
}
catch (NoDisplayException problem)
{
    Console.Error.WriteLine("The rest is measured in a window, but " + problem.Message);
    return 1;
}
