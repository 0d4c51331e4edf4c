namespace Quillmere;

/// <summary>Which piece of gear comes after which: every class has its own, one for each tier.</summary>
internal static class GearTiers
{
    // The only offhand gear of a berserker, and no one else's.
    private const int FIRST_AXE = 1270, LAST_AXE = 1273;

    /// <summary>The next better piece for a slot, whether or not the party can make it.</summary>
    public static EquippableItem? After(GameActor wearer, ItemType slot)
    {
        // The archer's accessory is the elven artifact, and that one wakes by itself.
        if (slot == ItemType.Accessory && wearer.BaseClass == CharacterBaseClass.Archer)
            return null;
        bool wantsAxe = slot == ItemType.Offhand && wearer.SpecializationClass == CharacterSpecializationClass.Berserker;
        int tier = (wearer.GetEquippedItem(slot)?.Tier ?? 0) + 1;
        foreach (var item in Database.Items)
            if (item.Tier == tier && item.ItemType == slot && item.IntendedUser == wearer.BaseClass
                && (slot != ItemType.Offhand || wantsAxe == IsAxe(item)))
                return item;
        return null;
    }

    /// <summary>There are fewer kinds of axes than of shields: it is as good as the shield, or the best there is below that.</summary>
    public static EquippableItem AxeInsteadOf(EquippableItem? shield)
    {
        int tier = Math.Max(shield?.Tier ?? 1, 1);
        return Database.Items.Where(item => IsAxe(item) && item.Tier <= tier).MaxBy(static item => item.Tier)
            ?? throw new InvalidDataException($"There is no axe of tier {tier} or below.");
    }

    private static bool IsAxe(EquippableItem item) => item.Id is >= FIRST_AXE and <= LAST_AXE;
}
