/*
 * Builds the shops' inventories from a table of vendors. ToRecords fills each shop with medicine,
 * then materials, then scrolls. Materials are only partly listed by hand: Stock works out from the
 * gear recipes what a vendor's tier needs and merges that with the list, so changing a recipe
 * changes what the shops hold.
 */
using static Quillmere.Enchantment;
using static Quillmere.Workshop.Data.Stuff;

namespace Quillmere.Workshop.Data;

/// <summary>Who sells what. Medicine never runs out; materials do, and some of the next tier can be had early.</summary>
internal static class Vendors
{
    /// <summary>
    /// Only fills the quantity of medicine; the UnlimitedQuantity flag goes with it, and materials
    /// and scrolls don't set that flag.
    /// </summary>
    private const int NEVER_RUNS_OUT = 99999;

    /// <summary>
    /// A listed material quantity is a minimum, since Stock may raise it. Vendors 5 to 8 share tier
    /// 2 and each holds half of its needs, so together they offer about twice the whole. Ids
    /// needn't follow the order of rows: Oswin is 28.
    /// </summary>
    private static readonly Vendor[] ALL =
    [
        new(1, "Ma Tully|タリー母さん", [42, 1210], [(GooseDown, 4), (QuillReed, 6)], [WisdomI]),
        new(2, "Bess|ベス", [42, 1245], [(Applewood, 4)], []) { Inn = true },
        new(28, "Oswin|オズウィン", [42, 1210, 1214], [(Copper, 6), (BottleGlass, 4), (SwallowStamp, 2), (RoseStamp, 2)], [SpeedI], remedies: 1) { Markup = 1.1 },
        new(3, "Hobb|ホッブ", [42, 1210, 1245], [(Springwort, 6), (RiverClay, 6)], [HPI]) { Inn = true },
        new(4, "Dorrick|ドリック", [42, 1213, 1214],
            [(Iron, 4), (Silver, 2), (Redleaf, 2), (BearWool, 2), (Applewood, 1), (Copper, 1), (CrownStamp, 2), (ShipStamp, 2)], [DefenseI]),
        new(5, "Ardel Market|アーデル市場", [42, 1210, 1214, 1211, 1218],
            [(Iron, 6), (OldBrass, 4), (RavenStamp, 2), (HelmetStamp, 2)], [HPII], remedies: 2) { ResetsStats = true, Outfits = 2, Inn = true },
        new(6, "Brenna|ブレナ", [1217, 1213, 1214], [(Iron, 9), (Silver, 6), (GullyQuartz, 4), (OldBrass, 6)], [CritII]) { Outfits = 2, Inn = true },
        new(7, "House Hallow|ハロウ家", [1217, 1212, 1268], [(NightMoss, 9), (CavePearl, 4), (LilyStamp, 3), (FerryStamp, 3)],
            [Ice, MPRegenI]) { Outfits = 2, Inn = true },
        new(8, "Stilt Village|高床の村", [1217, 1210, 1214, 1245],
            [(SeaSalt, 9), (LilyFibre, 6), (ShipsPlank, 3), (PirateStamp, 2)], [HPIII], remedies: 3) { Inn = true, Outfits = 2 },
        new(9, "Pelluna Branch|ペルーナ支局", [1217, 1214, 1215, 1216, 1269],
            [(EelOil, 6), (Coral, 4), (HeronStamp, 2), (QueenStamp, 2)], [WisdomII]) { ResetsStats = true, Outfits = 3, Inn = true },
        new(10, "Ostrey Stores|オストレイ商店", [1217, 1224, 1214, 1220],
            [(Frostwort, 9), (BlueIce, 6), (WaspPaper, 6), (ThistleStamp, 3)], [SpeedII, DefenseII]) { Inn = true, Outfits = 3 },
        new(11, "Weather Office|気象局", [1217, 1224, 1220, 1222],
            [(CloudWool, 6), (SunPetal, 6), (CometStamp, 2)], [HPIV], remedies: 4) { Inn = true, Outfits = 3 },
        new(12, "Velharth Boats|ヴェルハースの舟", [1223, 1224, 1225, 1221, 1219],
            [(Vellum, 6), (RedWax, 6), (MoonbloomStamp, 3), (PhoenixStamp, 3)], [MPRegenII, DamageII]) { ResetsStats = true, Outfits = 4, Inn = true },
        new(13, "Head Office|本局", [1223, 1224, 1225, 1220, 1221, 1222, 1219, 1269],
            [(StarIron, 9), (MereGlass, 6), (DrakeScale, 6), (BlackPearl, 4), (StarStamp, 6)], [FirstStrike]) { Markup = 0.9, Outfits = 4, Inn = true },
    ];

    /// <summary>
    /// Shops are built as the result is enumerated, and the recipes are summed again for each one.
    /// A vendor with no materials or scrolls simply adds no rows, and shopping is offered by all of
    /// them, innkeepers included.
    /// </summary>
    public static IEnumerable<VendorInventory> ToRecords(Phrasebook book) => ALL.Select(vendor => new VendorInventory
    {
        Id = vendor.Id,
        Name = book.Text(vendor.Name),
        PriceMultiplier = vendor.Markup,
        OfferShopping = true,
        OfferInn = vendor.Inn,
        OfferSkillReset = vendor.ResetsStats,
        Items =
        [
            .. vendor.Medicine.Select(id => new VendorInventoryItem { ItemId = id, Quantity = NEVER_RUNS_OUT, UnlimitedQuantity = true }),
            .. vendor.Stock().Select(row => new VendorInventoryItem { ItemId = (int)row.Id, Quantity = row.Quantity }),
            .. vendor.Scrolls().Select(id => new VendorInventoryItem { ItemId = id, Quantity = 1 }),
        ],
    });

    /// <param name="remedies">The tier of home remedies that the vendor teaches.</param>
    private sealed class Vendor(int id, string name, int[] medicine, (Stuff Id, int Quantity)[] materials, Enchantment[] scrolls, int remedies = 0)
    {
        public int Id { get; } = id;

        public string Name { get; } = name;

        public int[] Medicine { get; } = medicine;

        /// <summary>
        /// One multiplier for the whole shop: 1.1 is a tenth dearer, 0.9 a tenth cheaper.
        /// </summary>
        public double Markup { get; init; } = 1;

        public bool Inn { get; init; }

        /// <summary>
        /// Goes out as OfferSkillReset.
        /// </summary>
        public bool ResetsStats { get; init; }

        /// <summary>A tier of gear. The vendor has half of all that the four need for it; the rest is gathered, or bought further on.</summary>
        public int Outfits { get; init; }

        public IEnumerable<(Stuff Id, int Quantity)> Stock()
        {
            // Adds up each material over all recipes of the tier before halving, and rounds up, so
            // a total of 7 gives 4 and a total of 1 still gives 1. Halving each recipe alone would
            // round too often: two recipes of 3 give 3 here, not 4.
            var needed = from recipe in Gear.Pieces.SelectMany(piece => piece.Recipes())
                         where recipe.Tier == Outfits
                         from part in recipe.Components
                         group part.Quantity by (Stuff)part.ItemId into stuff
                         select (Id: stuff.Key, Quantity: (stuff.Sum() + 1) / 2);
            // A material both listed and needed appears once, with the larger number and not the
            // sum: 6 listed and 4 needed gives 6. Listed materials come first.
            return materials.Concat(needed).GroupBy(row => row.Id, (stuff, rows) => (stuff, rows.Max(row => row.Quantity)));
        }

        /// <summary>
        /// Enchantment scrolls come first, then one scroll of remedies if the tier is above 0.
        /// Oswin, with SpeedI and tier 1, gets two; Bess gets none.
        /// </summary>
        public IEnumerable<int> Scrolls() =>
            [.. scrolls.Select(Enchantments.ScrollOf), .. remedies > 0 ? [Enchantments.ScrollOfRemedies(remedies)] : Array.Empty<int>()];
    }
}
