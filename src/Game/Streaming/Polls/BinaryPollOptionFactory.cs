/*
 * Holds the fixed table of things a poll can offer and draws two of them for each poll. The
 * entries are built once and do nothing until Apply runs their delegate, which then reads the
 * party and the map as they are at that moment. Option shows an animation on the player before its
 * effect, while Gift picks an item by level and hands it to AddItem.
 */
namespace Quillmere;

/// <summary>All that an audience can do to the party.</summary>
public static class BinaryPollOptionFactory
{
    private const int CALLED_SPRITE_INDEX = 7;

    /// <summary>
    /// Gifts go by the highest level in the party, and an empty party counts as level 0. Levels 8
    /// and 26 give 26, so the Life Potion is item 1223; at 25 it would be 1217, and at 10 it would
    /// be 42.
    /// </summary>
    private static readonly BinaryPollOption[] _allOptions =
    [
        // Kind
        Option("Heal Injuries", "Poll_HealInjuries", animation: 609, HealInjuries),
        Gift("Life Potion", "Poll_HealingPotion", static level => level switch { <= 10 => 42, <= 25 => 1217, _ => 1223 }),
        Gift("Revive Potion", "Poll_RevivePotion", static level => level <= 20 ? 1214 : 1225),
        Gift("Aether Potion", "Poll_AetherPotion", static _ => 1219),
        Option("Charge Aether", "Poll_ChargeAether", animation: 277, static () => MainData.PlayerData.UltBarChargePercentage = 100),

        // Unkind
        Option("Injury", "Poll_Injury", animation: 667, Injure),
        Option("Drain Aether", "Poll_DrainAether", animation: 652, static () => MainData.PlayerData.UltBarChargePercentage = 0),

        // As the fight turns out
        Option("Spawn Miniboss", "Poll_SpawnMiniboss", animation: 632, static () => Send("Shrine Stuff", TroopIds.OLD_GRUMBLE)),
        Option("Spawn Enemy", "Poll_SpawnEnemy", animation: 602, static () => Send("Misc1", TroopIds.UNINVITED_GUEST)),
    ];

    internal static IReadOnlyList<BinaryPollOption> AllOptions => _allOptions;

    /// <summary>Two different ones; every pair is as likely as any other.</summary>
    public static BinaryPollOption[] GetRandomOptionPair()
    {
        // Only the second is drawn again when both are the same object. Nine entries make 9 * 8 =
        // 72 ordered pairs; with a single entry the loop would never end.
        BinaryPollOption first = Any(), second;
        do
            second = Any();
        while (second == first);
        return [first, second];

        static BinaryPollOption Any() => _allOptions[Dice.Range(0, _allOptions.Length)];
    }

    /// <summary>
    /// An unknown id gives nothing: no notification, no item and no sound.
    /// </summary>
    public static void AddItem(int itemId)
    {
        if (Database.Items.Find(itemId) is not { } item)
            return;
        GameScreen.Instance.AddCornerNotification(ItemIcons.Of(item), item.Name, 1, longDuration: false);
        MainData.PlayerData.AddItem(itemId, 1);
        AudioInterface.PlaySound(SoundEffects.ITEM_RECEIVED_SFX);
    }

    /// <summary>
    /// Needs a loaded map when it is applied, as the animation is shown there before the effect
    /// runs.
    /// </summary>
    private static GenericBinaryPollOption Option(string name, string icon, int animation, Action effect) => new(name, icon, null, () =>
    {
        GameMap.Instance!.ShowAnimation(animation, CharacterEventIds.Player);
        effect();
    });

    /// <param name="itemForLevel">Gets the highest level in the party.</param>
    private static GenericBinaryPollOption Gift(string name, string icon, Func<int, int> itemForLevel) => new(name, icon, null,
        () => AddItem(itemForLevel(MainData.PlayerData.Party.Select(static member => member.Level).DefaultIfEmpty().Max())));

    /// <summary>
    /// Empties each member's whole list, whatever the modifiers in it are called.
    /// </summary>
    private static void HealInjuries()
    {
        foreach (var member in MainData.PlayerData.Party)
            member.StatModifiers.Clear();
    }

    /// <summary>
    /// Each member gets a draw of their own. The limit holds per name, and whoever already carries
    /// that many of the drawn injury gets nothing, with no second draw.
    /// </summary>
    private static void Injure()
    {
        foreach (var member in MainData.PlayerData.Party)
        {
            var injury = InjuryFactory.GetInjury();
            if (member.StatModifiers.Count(carried => carried.Name == injury.Name) < InjuryFactory.MOST_INJURIES)
                member.StatModifiers.Add(injury);
        }
    }

    /// <summary>One of those who roam the map becomes somebody who comes for the player, fights, and is gone. It lasts until the map is loaded again.</summary>
    private static void Send(string spriteName, int troop)
    {
        // Without an enemy on the map nothing is sent.
        if (Dice.Pick(GameMap.Instance!.AllEnemyEvents) is not { } enemy)
            return;
        // The single new page replaces all the enemy had. Touching the player runs its commands in
        // order: the comment's text calls the battle, then the event is erased. Refresh comes
        // last, when the new page is in place.
        enemy.Event.EventPages =
        [
            new()
            {
                AnimationType = GameEventAnimationType.StandingAnimation,
                EventLayer = EventLayer.SameAsCharacters,
                SpriteName = spriteName,
                SpriteIndex = CALLED_SPRITE_INDEX,
                MoveType = MoveType.ApproachPlayer,
                MoveSpeed = 3,
                MoveFrequency = 4,
                Trigger = Trigger.EventTouch,
                EventCommands =
                [
                    new() { CommandCode = (int)EventCode.Comment, CommandText = $"/battle {troop}" },
                    new() { CommandCode = (int)EventCode.EraseEvent },
                ],
            },
        ];
        enemy.Refresh(loadedFromSave: false);
    }
}
