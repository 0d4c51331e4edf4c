/*
 * Plays the part of a thorough customer between the steps of the story. Run empties the map of
 * finds, visits at most one shop and comes back, and then forges and learns until nothing more can
 * be had. Nearest chooses where to go and turns down ways that lead through too many doors or into
 * a scene. The menus are worked by counted key presses, so the order of slots, heroes and skills
 * here has to match the order on the screen. Finds are remembered in _done for as long as the
 * object lives.
 */
using Quillmere.Tests.Menus;
using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

/// <summary>
/// What a player does besides the story, wherever he comes by: opens the chests, gathers, buys potions and materials, forges,
/// and spends seals and stamps. He goes into no scene for it, and through no door but a shop's.
/// </summary>
internal sealed class Errands(Guide guide)
{
    /// <summary>
    /// LONG_PRESS is in frames. LONGEST_SHELF is how often Offers presses Down before it gives a
    /// name up.
    /// </summary>
    private const int FIRST_REMEDIES = 1171, POTIONS_TO_CARRY = 4, LONG_PRESS = 100, LONGEST_SHELF = 32;

    private static readonly int[] MEDICINES = [1217, 1214, 42, 1225, 1223];

    private readonly HashSet<(int Map, int Event)> _done = [];

    private static PlayerData Player => MainData.PlayerData;

    private GameRun Game => guide.Game;

    /// <param name="doors">How far it is worth going for a shop.</param>
    internal void Run(int doors = 1)
    {
        int map = GameMap.Instance!.MapId;
        while (Nearest(IsAFind, doors: 0) is { } find)
        {
            // Noted before asking, so that a find which stays as it was can't be chosen again and
            // keep the loop going.
            _done.Add((map, find.Record.Id));
            guide.Ask(find.Record.TileX, find.Record.TileY).Settle();
        }
        // Shops are not noted in _done, so the same keeper serves again on the next run. The way
        // back matters because the caller has come for this map.
        if (Nearest(Sells, doors) is { } keeper)
        {
            Trade(keeper);
            guide.GoToMap(map);
        }
        if (Player.AutosaveDisabled || Player.Party.Length == 0)
            return;
        Forge();
        Learn();
    }

    /// <summary>
    /// A keeper whose page also sets a switch is passed over.
    /// </summary>
    private static bool Sells(Presence one) => one.Waits && Array.Exists(one.Page.EventCommands, static line => line.CommandText.StartsWith("/vendor"))
        && !Array.Exists(one.Page.EventCommands, static line => line.CommandCode == (int)EventCode.ControlSwitches);

    /// <summary>
    /// A chest counts while it waits for her. Anything else has to be silent and bear the name of a
    /// gathering node.
    /// </summary>
    private static bool IsAFind(Presence one) =>
        one.Name.StartsWith("Chest ") ? one.Waits : !one.Speaks && Array.Exists(Database.GatheringNodes, node => node.EditorName == one.Name);

    /// <summary>
    /// Goes by slot first and by hero second: the first slot of everybody comes before the second
    /// slot of anybody.
    /// </summary>
    private static IEnumerable<(GameActor Hero, int Row)> Pieces(Func<GameActor, ItemType, bool> wanted) =>
        from row in Enumerable.Range(0, CharacterStats.Slots.Length)
        from hero in Player.Party
        where wanted(hero, CharacterStats.Slots[row])
        select (hero, row);

    private Presence? Nearest(Func<Presence, bool> wanted, int doors)
    {
        var finder = new Wayfinder();
        HashSet<Chart> charts = [finder[Tile.OfThePlayer.Map]!];
        // Each round adds the maps that lie one door further on. The new charts are gathered into
        // a list first, since a set can't be added to while it is being read.
        for (int door = 0; door < doors; door++)
            charts.UnionWith([.. charts.SelectMany(static chart => chart.People).Where(static one => one.Waits)
                .Select(one => finder[one.LeadsFrom(one.Tile, Direction.Up).Map]).OfType<Chart>()]);
        var open = charts.SelectMany(static chart => chart.People).Where(one => wanted(one) && !_done.Contains((one.Tile.Map, one.Record.Id))).ToList();
        // The nearest candidate is judged by the way to it. With one door allowed, a way through
        // two is refused, the candidate is struck off and the search goes on, so the list shrinks
        // until somebody fits or nobody can be reached.
        while (open.Count > 0 && finder.To(tile => open.Exists(one => IsBeside(one, tile))) is { } strides)
        {
            // An empty way means that she stands beside it already.
            var found = open.First(one => IsBeside(one, strides.LastOrDefault()?.To ?? Tile.OfThePlayer));
            if (strides.Count(static stride => stride.Through != null) <= doors && !strides.Exists(IsAScene))
                return found;
            open.Remove(found);
        }
        return null;

        bool IsBeside(Presence one, Tile tile) =>
            Array.Exists(Wayfinder.WAYS, way => tile.Towards(way) == one.Tile && (one.IsInTheWay || finder[tile.Map]!.LeadsOn(tile, way)));

        // A door is a scene if it has something to say. On a plain step it is whatever stays on
        // that tile and starts by touch; roaming creatures don't count.
        bool IsAScene(Stride stride) => stride.Through?.Speaks ?? finder[stride.To.Map]![stride.To].Any(static one => one is { IsTouchy: true, Roams: false });
    }

    private void Trade(Presence keeper)
    {
        guide.GoToMap(keeper.Tile.Map);
        // Healing is asked for only if somebody carries a modifier, and it comes before shopping,
        // as a separate talk.
        if (Array.Exists(Player.Party, static member => member.StatModifiers.Count > 0))
            guide.Ask(keeper.Record.TileX, keeper.Record.TileY, "Heal Injuries");
        guide.Ask(keeper.Record.TileX, keeper.Record.TileY, "Shop");
        if (GameScene.CurrentScene is ShopMenu)
            Shop();
        guide.Settle();
    }

    private void Shop()
    {
        Game.UntilScene<ShopMenu>().Press(GameButton.Action);
        if (Player.CraftingRecipes.Length == 0)
            Buy(FIRST_REMEDIES, 1);
        foreach (int medicine in MEDICINES)
            Buy(medicine, POTIONS_TO_CARRY);
        // Adds up what the next upgrade of every piece needs. If two pieces want 2 and 3 of one
        // material, Buy is told 5. Medicines come earlier, so they have first call on the coins.
        var lists = Pieces(static (hero, slot) => hero.GetUpgradeRecipe(slot) != null)
            .SelectMany(static piece => piece.Hero.GetUpgradeRecipe(CharacterStats.Slots[piece.Row])!.Components);
        foreach (var material in lists.GroupBy(static part => part.ItemId).ToArray())
            Buy(material.Key, material.Sum(static part => part.Quantity));
    }

    /// <summary>Until there are so many in the bag, or no more on the counter, or no more coins.</summary>
    private void Buy(int item, int wanted)
    {
        string name = Database.Items.Find(item)!.Name;
        // The wanted number is a total, not an addition. With 2 held and 4 wanted it buys twice if
        // each purchase brings one. A purchase that brings nothing leaves held equal to before,
        // and that ends the loop.
        for (int before = -1; Player.TotalOfItem(item) is var held && held > before && held < wanted && Offers(name); before = held)
        {
            Game.Choose(name);
            if (Game.Texts.Contains(ShopMenuText.TotalPriceLabel))
                Game.Press(GameButton.Action);
        }
    }

    // The list is longer than its window.
    private bool Offers(string name) => Enumerable.Range(0, LONGEST_SHELF).Any(_ => VisibleText.IsHighlighted(name) || Game.Press(Down) == null);

    private void Forge()
    {
        while (Player is { CraftingRecipes.Length: > 0, CraftingDisabled: false }
            && Pieces(static (hero, slot) => hero.CanUpgrade(slot)).ToArray() is [var piece, ..])
        {
            // Turns one page, and one more for each member of a lower BaseClass: with two such
            // members, Right is pressed three times.
            int page = 1 + Player.Party.Count(other => other.BaseClass < piece.Hero.BaseClass);
            var worn = piece.Hero.Gear[piece.Row];
            Game.OpenMenu(PartyMenuText.MenuOptionCrafting).UntilScene<CraftingMenu>()
                .Press([.. Enumerable.Repeat(Right, page), .. Enumerable.Repeat(Down, piece.Row), GameButton.Action]).Hold(GameButton.Action, LONG_PRESS);
            // Without a change the same piece would come up again without end.
            Assert.NotEqual(worn, piece.Hero.Gear[piece.Row]);
            guide.Settle();
        }
    }

    /// <summary>What hits or heals hardest comes first, and everybody gets their turn.</summary>
    private void Learn()
    {
        // The hero with the fewest active augmentations goes first; upgrades don't count for that.
        // Within this order an ultimate is ranked as if its potency were 1. The offers are worked
        // out anew after every purchase.
        while (Player.Party.SelectMany(static hero => hero.Skills.Where(skill => IsWorthIt(hero, skill)).Select(skill => (hero, skill)))
            .OrderBy(static offer => offer.hero.Skills.Count(static skill => skill.ActiveAugmentation != null))
            .ThenByDescending(static offer => offer.skill.IsUltimate ? 1 : offer.skill.Potency).ToArray() is [var (hero, skill), ..])
        {
            // Stands for the rows of the menu: the place of the skill in this list is the number
            // of times Down is pressed.
            var known = hero.Skills.Where(static one => one.SkillStatus == SkillStatus.Unlocked).OrderBy(static one => one.LevelUnlockedAt).ToList();
            // An upgrade needs no further key. Of two augmentations the one with the lower type is
            // taken, and Right is added if that is the right one.
            GameButton[] toTheOffer = hero.CanSkillBeUpgraded(skill) ? []
                : skill.RightAugmentation.AugmentationType < skill.LeftAugmentation.AugmentationType ? [Down, Right] : [Down];
            int left = PricesPaid();
            Game.OpenMenu("Skills").UntilScene<SkillsMenu>()
                .Press([.. Enumerable.Repeat(Right, Array.IndexOf(Player.Party, hero)), .. Enumerable.Repeat(Down, known.IndexOf(skill)), GameButton.Action, .. toTheOffer])
                .Hold(GameButton.Action, LONG_PRESS);
            // As in Forge, a purchase that changes nothing would be repeated forever.
            Assert.NotEqual(left, PricesPaid());
            guide.Settle();
        }

        static bool IsWorthIt(GameActor hero, CharacterSkill skill) => skill.SkillStatus == SkillStatus.Unlocked && (skill.Potency > 0 || skill.IsUltimate)
            && (hero.CanSkillBeUpgraded(skill) || hero.CanSkillBeAugmented(skill));

        static int PricesPaid() => Player.Party.Sum(static hero => hero.Skills.Count(static one => one.Upgraded) + hero.Skills.Count(static one => one.ActiveAugmentation != null));
    }
}
