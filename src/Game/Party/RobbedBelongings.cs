/*
 * Moves the party's belongings into the player's record and back. Take and GiveBack handle one
 * named member of the party, or else the bag and all known actors; for each actor they rely on
 * TakeFrom and GiveBackTo. Gear is kept in StashedEquipment, one slot per actor id, where an
 * ActorId of 0 marks an empty slot. Crafting is disabled while any slot is filled.
 */
namespace Quillmere;

/// <summary>
/// Parts of the story in which the party is robbed of its things and gets them back. Until then the player's record
/// keeps them. Whoever is named is the only one concerned; no name means everybody, and the bag.
/// </summary>
internal sealed class RobbedBelongings(PlayerData player)
{
    /// <summary>
    /// Keys are lower case because FindInParty lowers the name before it looks here.
    /// </summary>
    private static readonly Dictionary<string, int> ACTORS_BY_NAME = new() { ["duvo"] = 1, ["aldric"] = 2, ["corin"] = 3, ["mira"] = 4 };

    public void Take(string specificActorName)
    {
        if (specificActorName.Length > 0)
        {
            if (FindInParty(specificActorName, "remove") is { } member)
                TakeFrom(member);
            return;
        }
        var staying = new List<InventoryItem>();
        // Starts from what is already set aside, so taking twice adds to the first haul instead of
        // replacing it.
        var removed = new List<InventoryItem>(player.TemporarilyRemovedItems);
        foreach (var item in player.Items)
        {
            // Accessories and things that cannot be unequipped stay in the bag. An item without a
            // record goes into neither list.
            if (Database.Items.Find(item.ItemId) is not { } record)
                Logging.LogWarning($"Could not stash item with ID {item.ItemId}");
            else
                (record.CannotBeUnequipped || record.ItemType == ItemType.Accessory ? staying : removed).Add(item);
        }
        player.Items = [.. staying];
        player.TemporarilyRemovedItems = [.. removed];
        foreach (var actor in player.AllActors)
            TakeFrom(actor);
    }

    public void GiveBack(string specificActorName)
    {
        if (specificActorName.Length > 0)
        {
            if (FindInParty(specificActorName, "restore") is { } member)
                GiveBackTo(member);
            return;
        }
        // The list is detached and emptied before its items go back through AddItem, which holds
        // each to its limit of 99.
        var removed = player.TemporarilyRemovedItems;
        player.TemporarilyRemovedItems = [];
        foreach (var item in removed)
            player.AddItem(item.ItemId, item.Quantity);
        foreach (var actor in player.AllActors)
            if (StashOf(actor).ActorId > 0)
                GiveBackTo(actor);
        player.StashedEquipment = [];
    }

    /// <summary>Takes weapon, shield, helmet and armor off. The accessory stays.</summary>
    public void TakeFrom(GameActor actor)
    {
        var stash = StashOf(actor);
        stash.ActorId = actor.ActorId;
        // An empty hand keeps the id stashed earlier. Without this, a second taking would
        // overwrite the stashed gear with nothing.
        stash.WeaponId = actor.Weapon?.Id ?? stash.WeaponId;
        stash.ShieldId = actor.Shield?.Id ?? stash.ShieldId;
        stash.HelmetId = actor.Helmet?.Id ?? stash.HelmetId;
        stash.ArmorId = actor.Armor?.Id ?? stash.ArmorId;
        actor.Weapon = actor.Shield = actor.Helmet = actor.Armor = null;
        actor.Rest();
        player.CraftingDisabled = true;
    }

    public void GiveBackTo(GameActor actor)
    {
        var stash = StashOf(actor);
        if (stash.ActorId > 0)
        {
            PutBackOn(actor, actor.Weapon, stash.WeaponId);
            PutBackOn(actor, actor.Shield, stash.ShieldId);
            PutBackOn(actor, actor.Helmet, stash.HelmetId);
            PutBackOn(actor, actor.Armor, stash.ArmorId);
            // Emptied before the check below, which would otherwise still find this actor's slot
            // and leave crafting disabled.
            player.StashedEquipment[actor.ActorId - 1] = new StashedEquipment();
            actor.Rest();
        }
        // With two actors robbed, giving back to one leaves crafting disabled until the other is
        // served too.
        player.CraftingDisabled = Array.Exists(player.StashedEquipment, slot => slot.ActorId > 0);
    }

    private static void PutBackOn(GameActor actor, EquippableItem? worn, int stashedId)
    {
        // A piece that cannot be unequipped keeps its place, and the stashed one is not put on.
        if (worn is not { CannotBeUnequipped: true })
            actor.EquipItem(stashedId);
    }

    /// <summary>The slot of an actor, which stands at the actor's id - 1.</summary>
    private StashedEquipment StashOf(GameActor actor)
    {
        // Grows on demand: for actor 3 and an empty array, three slots are added and index 2 is
        // returned. Ids must start at 1.
        while (player.StashedEquipment.Length < actor.ActorId)
            player.StashedEquipment = player.StashedEquipment.Add(new StashedEquipment());
        return player.StashedEquipment[actor.ActorId - 1];
    }

    private GameActor? FindInParty(string name, string whatToDo)
    {
        name = name.ToLower(PlayerSettings.CultureInfo);
        // Only the present party is searched, so a known name whose bearer is away also ends in
        // the warning and null.
        var actor = ACTORS_BY_NAME.TryGetValue(name, out int id) ? Array.Find(player.Party, member => member.ActorId == id) : null;
        if (actor == null)
            Logging.LogWarning($"Unable to {whatToDo} inventory items for {name}");
        return actor;
    }
}
