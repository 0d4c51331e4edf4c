/*
 * Builds PlayerPreset records by crossing two tables: ALL says how far a party has come, HEROES
 * says who each member is and how they grow. For each pair ToRecords works out stats, class,
 * upgrades and augmentations, and looks the gear up in the items it is given. Those must hold gear
 * for each hero at each tier in ALL, including heroes who haven't joined yet, because their
 * presets are filled in as well.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere.Workshop.Data;

/// <summary>Ready-made parties for developers: one for the middle of each chapter, and four that have seen everything.</summary>
internal static class Presets
{
    /// <summary>
    /// Axes are expected to have consecutive ids by tier: a Berserker at tier 4 holds 1270 + 4 - 1
    /// = 1273.
    /// </summary>
    private const int LOWEST_STAT = 10, POINTS_A_LEVEL = 10, SKILLS = 5, FIRST_AXE = 1270;

    /// <summary>
    /// A row's position gives its Id, so "0 Four O'Clock" is preset 1 and "Everything" is 11. A row
    /// put in between renumbers those after it.
    /// </summary>
    private static readonly Party[] ALL =
    [
        new("0 Four O'Clock", 3, 1, 1, 0, 0, 0, 0),
        new("1 The Red Seam", 7, 2, 1, 0, 0, 0, 0),
        new("2 Back Pay", 11, 3, 1, 1024, 0, 0, 0),
        new("3 Dinner at Eight", 15, 4, 2, 1024, 1, 1, 1),
        new("4 The Sea Left", 18, 4, 2, 1102, 2, 2, 1),
        new("5 The Review", 21, 4, 2, 1103, 3, 3, 2),
        new("6 Snow Before Dark", 24, 4, 3, 1104, 4, 4, 3),
        new("7 Chance of Rain", 27, 4, 3, 1105, 4, 4, 3),
        new("8 The Kitchen Door", 30, 4, 4, 1106, 5, 4, 4),
        new("9 The Reply", 33, 4, 4, 1106, 5, 4, 5),
        new("Everything", 50, 4, 4, 1106, 5, 4, 6),
        new("Everything, right", 50, 4, 4, 1106, 5, 4, 6) { TakesRight = true },
        new("Everything, second classes", 50, 4, 4, 1106, 5, 4, 6) { TakesSecondClass = true },
        new("Everything, second classes, right", 50, 4, 4, 1106, 5, 4, 6) { TakesSecondClass = true, TakesRight = true },
    ];

    /// <summary>In the order of joining, with their turn to choose a class, and what they spend a level on, in percent.</summary>
    private static readonly (string Name, CharacterBaseClass Class, CharacterSpecializationClass First, CharacterSpecializationClass Second,
        int Turn, int Power, int Defense, int Agility, int Wisdom)[] HEROES =
    [
        ("Duvo", Archer, Ranger, Valkyrie, 2, 50, 20, 20, 10),
        ("Aldric", Warrior, Paladin, Berserker, 1, 40, 45, 10, 5),
        ("Mira", Mage, Elementalist, BattleMage, 3, 50, 20, 10, 20),
        ("Corin", Bard, Healer, Occultist, 4, 40, 25, 10, 25),
    ];

    /// <summary>
    /// The query is lazy, so a piece of gear that can't be found throws when the presets are
    /// enumerated, not when this is called.
    /// </summary>
    public static IEnumerable<PlayerPreset> ToRecords(IReadOnlyList<EquippableItem> items) => ALL.Select((row, i) => new PlayerPreset
    {
        Id = i + 1,
        Name = row.Name,
        CharacterPresets = [.. HEROES.Select((hero, place) =>
        {
            // Level 1 has no points to spend. At level 18 there are 170, of which Aldric's 5
            // percent for wisdom is 8.5; whole-number division drops the half, and he gets 10 + 8
            // = 18. Multiplying by the percentage before dividing keeps that loss below one point
            // a stat.
            int points = POINTS_A_LEVEL * (row.Level - 1);
            // With Classes at 2, Aldric (turn 1) and Duvo (turn 2) have a class, while Mira and
            // Corin keep the enum's zero value, which also means no augmentations on the next
            // line.
            var specialization = row.Classes < hero.Turn ? default : row.TakesSecondClass ? hero.Second : hero.First;
            int augmented = specialization == default ? 0 : row.Augmentations;
            // All augmentations go to one side. With 6, the five skills and the ultimate are
            // unlocked there, and the other side stays at 0.
            var (left, right) = row.TakesRight ? (0, augmented) : (augmented, 0);
            return new CharacterPresets
            {
                ActorName = hero.Name,
                IncludeActor = place < row.Heroes,
                // A preset counts its levels from the first point of experience.
                Level = row.Level + 1,
                Attack = LOWEST_STAT + points * hero.Power / 100,
                Defense = LOWEST_STAT + points * hero.Defense / 100,
                Agility = LOWEST_STAT + points * hero.Agility / 100,
                Wisdom = LOWEST_STAT + points * hero.Wisdom / 100,
                WeaponId = Worn(ItemType.Weapon),
                ShieldId = specialization == Berserker ? FIRST_AXE + row.Tier - 1 : Worn(ItemType.Offhand),
                HelmetId = Worn(ItemType.Helm),
                ArmorId = Worn(ItemType.Armor),
                AccessoryId = hero.Class == Archer ? row.Postmark : Worn(ItemType.Accessory),
                SpecClass = specialization,
                Skill1Upgraded = row.Upgrades >= 1,
                Skill2Upgraded = row.Upgrades >= 2,
                Skill3Upgraded = row.Upgrades >= 3,
                Skill4Upgraded = row.Upgrades >= 4,
                Skill5Upgraded = row.Upgrades >= SKILLS,
                Skill1LeftAugmentationUnlocked = left >= 1,
                Skill2LeftAugmentationUnlocked = left >= 2,
                Skill3LeftAugmentationUnlocked = left >= 3,
                Skill4LeftAugmentationUnlocked = left >= 4,
                Skill5LeftAugmentationUnlocked = left >= SKILLS,
                Skill1RightAugmentationUnlocked = right >= 1,
                Skill2RightAugmentationUnlocked = right >= 2,
                Skill3RightAugmentationUnlocked = right >= 3,
                Skill4RightAugmentationUnlocked = right >= 4,
                Skill5RightAugmentationUnlocked = right >= SKILLS,
                UltLeftAugmentationUnlocked = left > SKILLS,
                UltRightAugmentationUnlocked = right > SKILLS,
            };

            // Takes the first match in list order and throws if there is none. Two slots can go
            // round it: the Berserker's offhand, which is an axe, and the Archer's accessory,
            // which comes from the party's row.
            int Worn(ItemType slot) => items.First(item => item.ItemType == slot && item.IntendedUser == hero.Class && item.Tier == row.Tier).Id;
        })],
    });

    /// <param name="Tier">Of everyone's gear.</param>
    /// <param name="Postmark">Duvo's accessory by then.</param>
    /// <param name="Classes">How many have chosen theirs.</param>
    /// <param name="Augmentations">For each who has a class; the sixth is the ultimate's.</param>
    private sealed record Party(string Name, int Level, int Heroes, int Tier, int Postmark, int Upgrades, int Classes, int Augmentations)
    {
        /// <summary>
        /// Applies to each hero whose turn has come; the others still have no class.
        /// </summary>
        public bool TakesSecondClass { get; init; }

        public bool TakesRight { get; init; }
    }
}
