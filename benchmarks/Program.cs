using Quillmere.Benchmarks;

const double FRAME = 1000 / 60.0;

Console.WriteLine($"One frame lasts {FRAME:0.0} ms. The median and the slowest of {Measure.RUNS} runs:");
SavingOnTheMap.Run();
