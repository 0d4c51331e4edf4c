using Quillmere.Benchmarks;

if (args is [EmptyWindow.ARGUMENT])
    return EmptyWindow.Open();

SavingOnTheMap.Run();
bool kept = BusyMap.Run();
return Comparison.Run() == 0 && kept ? 0 : 1;
