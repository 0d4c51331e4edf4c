using static Quillmere.Tests.SmallMap;

namespace Quillmere.Tests;

public sealed class AutosaveTests
{
    private static PlayerLocationSaveData? Saved => new DataFileReader().Load(SaveNames.ForAutosave(MainData.PlaythroughId))?.PlayerLocation;

    [Fact]
    public void A_door_saves_the_tile_in_front_of_it_also_for_who_has_just_arrived()
    {
        var door = Standing(Trigger.PlayerTouch, Command(EventCode.TransferPlayer, ID, 0, 0));
        using var game = Enter("@.......", Person(1, 7, 0, door));
        MainData.PlaythroughId = "a";

        game.Run($"TransferPlayer {ID} 6 0").Seconds(17).Hold(GameButton.Right, 4).Until(static () => MainData.GamePlayer.X == 0);

        Assert.Equal(6, Saved?.TileX);
    }

    [Fact]
    public void Whoever_keeps_walking_is_saved_too()
    {
        using var game = Enter("@" + new string('.', 39));
        MainData.PlaythroughId = "a";

        game.Seconds(299).Hold(GameButton.Right, 120);

        Assert.NotNull(Saved);
        Assert.InRange(Saved.TileX, 1, MainData.GamePlayer.X - 1);
    }
}
