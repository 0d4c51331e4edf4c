using Quillmere.Benchmarks;

if (args is [EmptyWindow.ARGUMENT])
    return EmptyWindow.Open();

SavingOnTheMap.Run();
return Comparison.Run();
