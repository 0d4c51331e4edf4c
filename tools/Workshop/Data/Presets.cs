using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere.Workshop.Data;

/// <summary>Ready-made parties for developers: one for the middle of each chapter, and one that has seen everything.</summary>
internal static class Presets
{
    private const int LOWEST_STAT = 10, POINTS_A_LEVEL = 10, SKILLS = 5;

    /// <param name="Tier">Of everyone's gear.</param>
    /// <param name="Postmark">Duvo's accessory by then.</param>
    private static readonly (string Name, int Level, int Party, int Tier, int Postmark, int Upgrades, int Augmentations)[] ALL =
    [
        ("0 Four O'Clock", 3, 1, 1, 0, 0, 0),
        ("1 The Red Seam", 7, 2, 1, 1024, 1, 0),
        ("2 Back Pay", 11, 3, 2, 1024, 1, 0),
        ("3 Dinner at Eight", 15, 4, 2, 1024, 2, 0),
        ("4 The Sea Left", 18, 4, 2, 1102, 3, 1),
        ("5 The Review", 21, 4, 3, 1103, 3, 1),
        ("6 Snow Before Dark", 24, 4, 3, 1104, 4, 2),
        ("7 Chance of Rain", 27, 4, 3, 1105, 4, 3),
        ("8 The Kitchen Door", 30, 4, 4, 1106, 5, 4),
        ("9 The Reply", 33, 4, 4, 1106, 5, 5),
        ("Everything", 50, 4, 4, 1106, 5, 5),
    ];

    /// <summary>In the order of joining, with what they spend a level on, in percent.</summary>
    private static readonly (string Name, CharacterBaseClass Class, CharacterSpecializationClass Specialization,
        int Power, int Defense, int Agility, int Wisdom)[] HEROES =
    [
        ("Duvo", Archer, Ranger, 50, 20, 20, 10),
        ("Aldric", Warrior, Paladin, 40, 45, 10, 5),
        ("Mira", Mage, Elementalist, 50, 20, 10, 20),
        ("Corin", Bard, Healer, 40, 25, 10, 25),
    ];

    public static IEnumerable<PlayerPreset> ToRecords(IReadOnlyList<EquippableItem> items) => ALL.Select((row, i) => new PlayerPreset
    {
        Id = i + 1,
        Name = row.Name,
        CharacterPresets = [.. HEROES.Select((hero, place) =>
        {
            int points = POINTS_A_LEVEL * (row.Level - 1);
            return new CharacterPresets
            {
                ActorName = hero.Name,
                IncludeActor = place < row.Party,
                // A preset counts its levels from the first point of experience.
                Level = row.Level + 1,
                Attack = LOWEST_STAT + points * hero.Power / 100,
                Defense = LOWEST_STAT + points * hero.Defense / 100,
                Agility = LOWEST_STAT + points * hero.Agility / 100,
                Wisdom = LOWEST_STAT + points * hero.Wisdom / 100,
                WeaponId = Worn(ItemType.Weapon),
                ShieldId = Worn(ItemType.Offhand),
                HelmetId = Worn(ItemType.Helm),
                ArmorId = Worn(ItemType.Armor),
                AccessoryId = hero.Class == Archer ? row.Postmark : Worn(ItemType.Accessory),
                SpecClass = row.Augmentations > 0 ? hero.Specialization : default,
                Skill1Upgraded = row.Upgrades >= 1,
                Skill2Upgraded = row.Upgrades >= 2,
                Skill3Upgraded = row.Upgrades >= 3,
                Skill4Upgraded = row.Upgrades >= 4,
                Skill5Upgraded = row.Upgrades >= SKILLS,
                Skill1LeftAugmentationUnlocked = row.Augmentations >= 1,
                Skill2LeftAugmentationUnlocked = row.Augmentations >= 2,
                Skill3LeftAugmentationUnlocked = row.Augmentations >= 3,
                Skill4LeftAugmentationUnlocked = row.Augmentations >= 4,
                Skill5LeftAugmentationUnlocked = row.Augmentations >= SKILLS,
            };

            int Worn(ItemType slot) => items.First(item => item.ItemType == slot && item.IntendedUser == hero.Class && item.Tier == row.Tier).Id;
        })],
    });
}
