/*
 * Describes the kinds of things a player can harvest and remembers which ones were harvested.
 * GatheringNode is shared, unchanging data with a separate set of sprite fields for each stage,
 * while PickedGatheringNode holds the player's progress and points back to the kind by
 * GatheringNodeId.
 */
namespace Quillmere;

public enum GatheringNodeType { None = 0, Mining = 1, Harvesting = 2, Fishing = 3, WaterMining = 4 }

/// <summary>A plant, a vein of ore or a fishing spot: what it gives and how it looks whole, half harvested and spent.</summary>
public sealed class GatheringNode : IRecord
{
    public int Id;
    public string EditorName = "";
    public int ItemId;
    public GatheringNodeType NodeType;
    public bool HasNoItem;
    public int MinYield;
    public int MaxYield;
    public bool CanBeAffectedByHornOfPlentyRelic;
    public bool IsExtraTall;
    public int RespawnTimeInMinutes;
    public bool RunCommonEventAfterPayload;
    public int PostPayloadCommonEventId;
    public int AnimationType;
    public bool NoParticleEffect;
    public int NewPlayerDirectionBeforeHarvesting;
    public EventLayer EventLayerBeforeHarvesting;
    public EventLayer EventLayerAfterHarvesting;
    public string UnspoiledSpritesheetName = "";
    public int UnspoiledSpritesheetFrame;
    public bool UnspoiledAnyPatternOrDirection;
    public int UnspoiledSpritesheetPattern;
    public int UnspoiledSpritesheetDirection;
    /// <summary>
    /// Brings in the stage between whole and spent, which the Halfway fields below depict and
    /// PickedGatheringNode.HalfPicked records.
    /// </summary>
    public bool CanBeHarvestedTwice;
    public string HalfwayHarvestedSpriteName = "";
    public int HalfwayHarvestedSpritesheetFrame;
    public int HalfwaySpritesheetPattern;
    public int HalfwaySpritesheetDirection;
    public string HarvestedSpriteName = "";
    public int HarvestedSpritesheetFrame;
    public int HarvestedSpritesheetPattern;
    public int HarvestedSpritesheetDirection;

    int IRecord.Id => Id;
}

/// <summary>A node that the player has harvested.</summary>
public sealed class PickedGatheringNode
{
    /// <summary>
    /// Map and event together say which node was harvested; GatheringNodeId alone can't, since
    /// several events may use the same kind.
    /// </summary>
    public int MapId;
    public int EventId;
    public int GatheringNodeId;
    /// <summary>
    /// False in a new record, which then stands for a node that is spent rather than half
    /// harvested.
    /// </summary>
    public bool HalfPicked;
}
