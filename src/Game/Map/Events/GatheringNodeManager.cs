/*
 * Turns map events whose page graphic matches a gathering node into harvestable ones and carries
 * each harvest through. PickGatheringNode keeps the event and its node in _underWay, and
 * FinishPickingGatheringNode takes them from there to give the item, change the look and count the
 * harvest. What was harvested is kept in _picked by map and event. ConvertEventToGatheringNode
 * reads it to restore the look, so a save has to be loaded before the events are converted.
 */
namespace Quillmere;

/// <summary>
/// Plants, ores and fishing spots. Whoever makes a map puts an event there that looks like one; entering the map turns it
/// into one. What was harvested is remembered for good.
/// </summary>
public sealed class GatheringNodeManager(GameScreen screen)
{
    private const int DIVES_FOR_ACHIEVEMENT = 30, HARVESTS_FOR_ACHIEVEMENT = 100;
    private const int HORN_CHANCE = 25;
    /// <summary>
    /// As a layer number in the node's data, this leaves the event's layer as it is.
    /// </summary>
    private const int UNCHANGED = -1;

    /// <summary>
    /// No entry means untouched, HalfPicked means that one more harvest is left, and an entry
    /// without it means that nothing is left.
    /// </summary>
    private readonly Dictionary<(int MapId, int EventId), PickedGatheringNode> _picked = [];
    private int _harvests;
    private (GameEvent Event, GatheringNode Node)? _underWay;
    private (int X, int Y)? _previousPlayerPosition;

    /// <summary>Puts the command that harvests it in front of the page's own, and gives it the look that it was left with.</summary>
    public void ConvertEventToGatheringNode(int mapId, Event ev)
    {
        (EventPage Page, GatheringNode Node)? last = null;
        foreach (var page in ev.EventPages)
        {
            if (GetGatheringNodeForEvent(page) is not { } node)
                continue;
            // The page itself is changed, so converting the same Event again while its graphic
            // still matches would put a second command in front.
            page.EventCommands = [new EventCommand { CommandCode = (int)EventCode.Comment, CommandText = "/gathering " + node.Id }, .. page.EventCommands];
            page.Trigger = Trigger.ActionButton;
            page.AnimationType = (GameEventAnimationType)node.AnimationType;
            page.CannotOverlapEvents = true;
            if ((int)node.EventLayerBeforeHarvesting != UNCHANGED)
                page.EventLayer = node.EventLayerBeforeHarvesting;
            // A later match replaces an earlier one, so the saved look goes to the last matching
            // page alone.
            last = (page, node);
        }
        if (last is not var (shown, kind))
            return;
        if (_picked.TryGetValue((mapId, ev.Id), out var picked))
        {
            // The node recorded at harvest time decides the look; the one matched now steps in if
            // the database no longer has it.
            var pickedKind = Database.GatheringNodes.Find(picked.GatheringNodeId) ?? kind;
            // Fully harvested ends here, before the particles are added. Half harvested goes on
            // and sparkles again.
            if (!picked.HalfPicked)
            {
                ShowHarvested(shown, pickedKind);
                return;
            }
            shown.SpriteName = pickedKind.HalfwayHarvestedSpriteName;
            shown.SpriteIndex = pickedKind.HalfwayHarvestedSpritesheetFrame;
            shown.SpritePattern = pickedKind.HalfwaySpritesheetPattern;
            shown.SpriteDirection = pickedKind.HalfwaySpritesheetDirection;
        }
        if (!kind.NoParticleEffect)
            screen.AddGatheringNodeParticleSystem(ev.Id, ev.TileX, ev.TileY);
    }

    /// <summary>There is nothing left of it.</summary>
    public bool CannotPickNode(GameEvent nodeEvent) => _picked.TryGetValue((nodeEvent.MapId, nodeEvent.Id), out var picked) && !picked.HalfPicked;

    /// <summary>The player sets to work. What comes of it comes with <see cref="FinishPickingGatheringNode"/>.</summary>
    public void PickGatheringNode(GameEvent nodeEvent, GatheringNode node)
    {
        var player = MainData.GamePlayer;
        // Has to be set before the switch: a node of type None finishes at once, and finishing
        // does nothing without it. The other types only begin an animation and leave this set
        // until FinishPickingGatheringNode is called.
        _underWay = (nodeEvent, node);
        if (node.NewPlayerDirectionBeforeHarvesting >= 0)
            player.Direction = player.SpriteDirection = (Direction)node.NewPlayerDirectionBeforeHarvesting;
        screen.RemoveGatheringNodeParticleSystem(nodeEvent.Id);
        switch (node.NodeType)
        {
            case GatheringNodeType.None: FinishPickingGatheringNode(); break;
            case GatheringNodeType.Mining: player.BeginAnimation(PlayerAnimation.Mine); break;
            case GatheringNodeType.Harvesting: player.BeginAnimation(PlayerAnimation.Harvest); break;
            case GatheringNodeType.Fishing: player.BeginAnimation(PlayerAnimation.Dive); break;
            case GatheringNodeType.WaterMining: player.BeginAnimation(PlayerAnimation.WaterMine); break;
        }
    }

    public void FinishPickingGatheringNode()
    {
        if (_underWay is not var (ev, node))
            return;
        // Cleared first, so that a repeated call finds nothing under way and gives no second
        // yield.
        _underWay = null;
        // The upper half is only marked as harvested; yield and count come once, from the event
        // that was picked.
        if (node.IsExtraTall && FindNodeAbove(ev) is var (above, nodeAbove))
            MarkGatheringNodeAsHarvested(above, nodeAbove);
        if (!node.HasNoItem)
            Give(node);
        MarkGatheringNodeAsHarvested(ev, node);
        Count(node);
        if (!node.RunCommonEventAfterPayload)
            ev.GameMap.ShowTutorial(Tutorials.Gathering);
        else
            ev.GameMap.CommonEvents.Find(commonEvent => commonEvent.Id == node.PostPayloadCommonEventId)?.Run();
    }

    /// <summary>Whoever dives for a fish takes it from where it was seen.</summary>
    public void HideFishyGatheringNode()
    {
        if (_underWay is not var (ev, node))
            return;
        // Changes only the look. The harvest is still under way, and is recorded when it finishes.
        ev.SetGraphic(node.HarvestedSpriteName, node.HarvestedSpritesheetFrame,
            node.HarvestedSpritesheetPattern, (Direction)node.HarvestedSpritesheetDirection);
        ev.Rest(EventLayer.BelowCharacters);
    }

    /// <summary>Nothing sparkles over the player's face.</summary>
    public void ToggleGatheringNodeAnimationsNearPlayer(int x, int y)
    {
        // The old tiles resume before the new ones pause, because they can overlap. Stepping from
        // y 5 to y 4 resumes 5 and 4, then pauses 4 and 3; the other way round, tile 4 would
        // sparkle over the player.
        if (_previousPlayerPosition is var (oldX, oldY))
        {
            screen.ResumeGatheringNodeParticleEffectsAtPosition(oldX, oldY);
            screen.ResumeGatheringNodeParticleEffectsAtPosition(oldX, oldY - 1);
        }
        _previousPlayerPosition = (x, y);
        screen.PauseGatheringNodeParticleEffectsAtPosition(x, y);
        screen.PauseGatheringNodeParticleEffectsAtPosition(x, y - 1);
    }

    public PickedGatheringNode[] GetPickedGatheringNodesForSave() => [.. _picked.Values];

    public void LoadFromSave(PickedGatheringNode[] nodes)
    {
        // The tally is not saved by itself; it starts again from the number of records.
        _harvests = nodes.Length;
        foreach (var node in nodes)
            _picked[(node.MapId, node.EventId)] = node;
        // Uses the player's position, which must already be the loaded one.
        ToggleGatheringNodeAnimationsNearPlayer(MainData.GamePlayer.X, MainData.GamePlayer.Y);
    }

    /// <summary>
    /// Compares the page with each node's unspoiled graphic, and the first match in the database
    /// wins. Pattern and direction count too, unless the node accepts any. A page without a sprite
    /// name, such as one showing a tile, is never a node.
    /// </summary>
    private static GatheringNode? GetGatheringNodeForEvent(EventPage? page) =>
        page == null || page.SpriteName.Length == 0 ? null : Array.Find(Database.GatheringNodes, node =>
        node.UnspoiledSpritesheetName == page.SpriteName && node.UnspoiledSpritesheetFrame == page.SpriteIndex
        && (node.UnspoiledAnyPatternOrDirection
            || (node.UnspoiledSpritesheetPattern, node.UnspoiledSpritesheetDirection) == (page.SpritePattern, page.SpriteDirection)));

    /// <summary>
    /// Works on the page, while MarkGatheringNodeAsHarvested changes the event already on the map.
    /// The animation type set during conversion is overridden here, so that the remains keep still.
    /// </summary>
    private static void ShowHarvested(EventPage page, GatheringNode node)
    {
        if ((int)node.EventLayerAfterHarvesting != UNCHANGED)
            page.EventLayer = node.EventLayerAfterHarvesting;
        page.SpriteName = node.HarvestedSpriteName;
        page.SpriteIndex = node.HarvestedSpritesheetFrame;
        page.SpritePattern = node.HarvestedSpritesheetPattern;
        page.SpriteDirection = node.HarvestedSpritesheetDirection;
        page.AnimationType = GameEventAnimationType.FixedGraphic;
        page.MoveType = MoveType.Stationary;
        page.MoveRoute = new MoveRoute();
    }

    // A tall tree is two events, one above the other.
    private static (GameEvent, GatheringNode)? FindNodeAbove(GameEvent ev)
    {
        // For a trunk at y 10 this looks at y 8. The active page may be null, which counts as no
        // node.
        foreach (var above in ev.GameMap.GetEventsAtTile(ev.X, ev.Y - 2))
            if (GetGatheringNodeForEvent(above.GetActivePage()) is { } node)
                return (above, node);
        return null;
    }

    private void Give(GatheringNode node)
    {
        var player = MainData.PlayerData;
        // The range is used as leaving out its upper end, so a yield of 1 to 3 asks for 1 up to 4.
        // The relic adds one more at most, for rolls 0 to 24 of 100.
        int quantity = Dice.Range(node.MinYield, node.MaxYield + 1);
        if (node.CanBeAffectedByHornOfPlentyRelic && player.HasRelicHorn && Dice.Range(0, 100) < HORN_CHANCE)
            quantity++;
        if (Database.Items.Find(node.ItemId) is { } item && player.AddItem(node.ItemId, quantity))
            screen.AddCornerNotification(ItemIcons.Of(item), item.Name, quantity, longDuration: false);
    }

    private void MarkGatheringNodeAsHarvested(GameEvent ev, GatheringNode node)
    {
        var key = (ev.MapId, ev.Id);
        // A node that can be harvested twice is stored as half picked the first time, and the
        // second harvest clears that. Any other is stored as finished at once.
        if (_picked.TryGetValue(key, out var picked))
            picked.HalfPicked = false;
        else
            _picked[key] = picked = new PickedGatheringNode
            {
                MapId = ev.MapId, EventId = ev.Id, GatheringNodeId = node.Id, HalfPicked = node.CanBeHarvestedTwice,
            };
        if (picked.HalfPicked)
        {
            ev.SetGraphic(node.HalfwayHarvestedSpriteName, node.HalfwayHarvestedSpritesheetFrame,
                node.HalfwaySpritesheetPattern, (Direction)node.HalfwaySpritesheetDirection);
            // Picking took the particles away; they come back because there is something left to
            // harvest.
            if (!node.NoParticleEffect)
                screen.AddGatheringNodeParticleSystem(ev.Id, ev.X, ev.Y);
            return;
        }
        // Without a harvested sprite name the event keeps its present graphic, but still comes to
        // rest.
        if (!string.IsNullOrWhiteSpace(node.HarvestedSpriteName))
            ev.SetGraphic(node.HarvestedSpriteName, node.HarvestedSpritesheetFrame,
                node.HarvestedSpritesheetPattern, (Direction)node.HarvestedSpritesheetDirection);
        ev.Rest((int)node.EventLayerAfterHarvesting == UNCHANGED ? null : node.EventLayerAfterHarvesting);
    }

    private void Count(GatheringNode node)
    {
        // The dive count rises only for fishing, as the type is tested first. From the 30th dive
        // on, each further one asks for the achievement again, so unlocking has to bear being
        // repeated; the same holds from the 100th harvest.
        if (node.NodeType == GatheringNodeType.Fishing && ++MainData.PlayerData.DiveCount >= DIVES_FOR_ACHIEVEMENT)
            AchievementHandler.UnlockAchievement(Achievements.DiveLots);
        if (++_harvests >= HARVESTS_FOR_ACHIEVEMENT)
            AchievementHandler.UnlockAchievement(Achievements.GatherLots);
    }
}
