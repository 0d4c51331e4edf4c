namespace Quillmere;

/// <summary>Whom the player steers.</summary>
public sealed class GamePlayer : GameCharacter
{
    public GamePlayer(GameMap gameMap, GameScreen screen) : base(gameMap, screen)
    {
        MoveSpeed = 4;
        EventLayer = EventLayer.SameAsCharacters;
    }

    /// <summary>Sub-units by which the view trails behind, while the figure dives or climbs out of the water.</summary>
    public int AnimationOffset { get; private set; }

    public int FlyingOffsetX { get; private set; }

    public int FlyingOffsetY { get; private set; }

    /// <summary>A special animation is shown in place of the figure.</summary>
    public bool AnimationActive { get; private set; }

    public bool IsMovingDueToPlayerInput { get; private set; }

    public bool IsMovable => IsStopping && !TransitionManager.IsTransitionPending && !MoveRouteOverridden && !GameMessage.MessagePending;

    /// <summary>A script leads it, not only turns it into something else.</summary>
    public bool HasActiveMoveRoute =>
        MoveRouteOverridden && MoveRoute is { } route && Array.Exists(route.MoveCommands, static command => command.MoveRouteCommand <= MoveRouteCommand.Jump);

    public bool CanTriggerEvents => !Through && !AnimationActive;

    /// <summary>Above an event that weighs as much.</summary>
    protected override int ZWeightOffset => 1;

    public override void MoveTo(int x, int y)
    {
        base.MoveTo(x, y);
        GameScreen.ForceCenterOnPlayerOnNextFrame = true;
    }

    public override bool CheckEventTriggerTouch(int x, int y) => false;

    public PlayerLocationSaveData GetSaveData()
    {
        var data = new PlayerLocationSaveData();
        PopulateSaveData(data);
        data.MapId = GameMap.MapId;
        return data;
    }

    public void SetupAfterLoad()
    {
        LoadSaveData(MainData.SaveData.PlayerLocation);
        UpdateZValue();
    }
}
