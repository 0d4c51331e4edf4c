namespace Quillmere.Workshop.Data;

/// <summary>A place on a hero's body and what can be worn there, from post office issue to star iron.</summary>
/// <param name="FirstId">The number of the piece that the hero arrives with. The better ones follow a rule.</param>
internal sealed record GearPiece(CharacterBaseClass Class, ItemType Slot, int FirstId, string Icon, CraftingProcess Craft, Bonus Bonus, params GearTier[] Tiers)
{
    private const int FIRST_CRAFTED_ID = 1300, IDS_A_CLASS = 20, IDS_A_SLOT = 4, RECIPES_BEFORE_ITEMS = 1100;

    // For each tier: what the whole party reckons with when it meets that region's creatures, shared out among four pieces. The
    // second can be forged early, and is to leave the caves and the castle something to ask.
    private static readonly int[] DAMAGE = [12, 27, 62, 86];
    private static readonly Dictionary<ItemType, (int[] Physical, int[] Magical)> DEFENSES = new()
    {
        [ItemType.Weapon] = ([0, 0, 0, 0], [0, 0, 0, 0]),
        [ItemType.Offhand] = ([3, 12, 30, 40], [2, 9, 24, 32]),
        [ItemType.Armor] = ([4, 19, 50, 66], [3, 13, 36, 48]),
        [ItemType.Helm] = ([2, 12, 30, 40], [3, 16, 42, 55]),
        [ItemType.Accessory] = ([1, 6, 15, 19], [2, 10, 23, 30]),
    };

    /// <summary>Heavy cloth against blows, light heads against spells: in percent.</summary>
    private static readonly Dictionary<CharacterBaseClass, (int Physical, int Magical)> BUILDS = new()
    {
        [CharacterBaseClass.Archer] = (100, 95),
        [CharacterBaseClass.Warrior] = (120, 90),
        [CharacterBaseClass.Bard] = (90, 110),
        [CharacterBaseClass.Mage] = (85, 120),
    };

    /// <summary>An axe for the other hand: it hits instead of shielding.</summary>
    public bool IsAxe { get; init; }

    public IEnumerable<EquippableItem> Items(Phrasebook book) => Tiers.Select((tier, i) =>
    {
        var item = Item.New(book, IdOf(i), Slot, tier.Name, $"{Icon}{i + 1}", tier.Says);
        item.Tier = i + 1;
        item.IntendedUser = Class;
        var (build, defense) = (BUILDS[Class], DEFENSES[Slot]);
        item.Damage = IsAxe ? DAMAGE[i] / 2 : Slot == ItemType.Weapon ? DAMAGE[i] : 0;
        item.PhysicalDefense = IsAxe ? 0 : defense.Physical[i] * build.Physical / 100;
        item.MagicalDefense = IsAxe ? 0 : defense.Magical[i] * build.Magical / 100;
        // Whoever has forged one reads about its defense in a line of its own.
        if (Slot == ItemType.Accessory && i > 0)
            item.SpecialStatDescription =
                book.Text($"Physical defense +{item.PhysicalDefense}, magical +{item.MagicalDefense}|物理防御+{item.PhysicalDefense}、魔法防御+{item.MagicalDefense}");
        Bonus.AddTo(item, i);
        return item;
    });

    /// <summary>Three materials of the piece's own tier and one of the tier below. The first piece comes with its hero.</summary>
    public IEnumerable<CraftingRecipe> Recipes() => Tiers.Skip(1).Select((tier, i) => new CraftingRecipe
    {
        Id = IdOf(i + 1) - RECIPES_BEFORE_ITEMS,
        Tier = i + 2,
        ItemType = Slot,
        CraftingProcess = Craft,
        IntendedUser = Class,
        ItemId = IdOf(i + 1),
        Components = [.. tier.Made.Select((stuff, place) => new CraftingRecipeComponent { ItemId = (int)stuff, Quantity = place == 0 ? 2 : 1 })],
    });

    private int IdOf(int tier) => tier == 0 || IsAxe
        ? FirstId + tier
        : FIRST_CRAFTED_ID + IDS_A_CLASS * ((int)Class - 1) + IDS_A_SLOT * ((int)Slot - 1) + tier - 1;
}

internal sealed record GearTier(string Name, string Says, params Stuff[] Made);

/// <summary>What a piece does besides, tier by tier.</summary>
internal sealed record Bonus(Action<EquippableItem, int> Stat, params int[] Amounts)
{
    public static readonly Action<EquippableItem, int>
        Agility = (item, amount) => item.Agility = amount,
        BlockRate = (item, amount) => item.BlockRate = amount,
        BlockStrength = (item, amount) => item.BlockStrength = amount,
        CriticalPower = (item, amount) => item.CriticalHitMultiplier = amount,
        CriticalRate = (item, amount) => item.CriticalHitRate = amount,
        Defense = (item, amount) => item.Defense = amount,
        DodgeRate = (item, amount) => item.DodgeRate = amount,
        MpRegen = (item, amount) => item.MpRegen = amount,
        Power = (item, amount) => item.Power = amount,
        Speed = (item, amount) => item.Speed = amount,
        Wisdom = (item, amount) => item.Wisdom = amount;

    public void AddTo(EquippableItem item, int tier) => Stat(item, Amounts[tier]);
}
