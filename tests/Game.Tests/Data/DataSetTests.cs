namespace Quillmere.Tests;

public sealed class DataSetTests
{
    [Fact]
    public void TheGamesOwnRecordsFitTogether()
    {
        using var game = GameRun.FromStart();

        var problems = DataSetCheck.Run();

        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
