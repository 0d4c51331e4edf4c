/*
 * Lists the creatures of the wild and the nameless people, each with the room its drawing counts
 * in and the function that draws it. Menagerie joins this table to Named.All and looks creatures
 * up by name, so the order here is free, but a name used twice throws when its dictionary is
 * built. The name is also the file name of the strip under Battle.
 */
namespace Quillmere.Workshop.Fighters;

/// <summary>Whatever is cross in the wild, region by region.</summary>
internal static class Beasts
{
    /// <summary>
    /// Face is the middle and size of what the icon shows, in the units of the drawing. For the
    /// Paper Moth the zoom is 18 / 16 = 1.125, the middle falls on 20,14 and the icon is cut from
    /// 11,5. If a drawing's head is moved, Face has to move with it.
    /// </summary>
    public static readonly Creature[] All =
    [
        new("Paper Moth", 26, 22, Meadow.PaperMoth) { Face = (18, 13, 16) },
        new("Ink Mouse", 24, 20, Meadow.InkMouse) { Face = (17, 10, 16) },
        new("Cross Goose", 32, 34, Meadow.CrossGoose) { Face = (25, 8, 15) },
        new("Tipsy Wasp", 26, 26, Meadow.TipsyWasp) { Face = (19, 12, 16) },
        new("Mud Crab", 34, 26, Meadow.MudCrab) { Face = (17, 11, 20) },
        new("Reed Newt", 34, 24, Meadow.ReedNewt) { Face = (27, 13, 16) },
        new("Hedge Boar", 40, 32, Meadow.HedgeBoar) { Face = (32, 18, 18) },
        new("Button Magpie", 28, 26, Meadow.ButtonMagpie) { Face = (21, 9, 15) },
        new("Ledge Lizard", 38, 26, Underground.LedgeLizard) { Face = (30, 11, 17) },
        new("Pounce Spider", 34, 28, Underground.PounceSpider) { Face = (24, 15, 17) },
        new("Green Slime", 32, 24, Underground.Slime) { Face = (19, 13, 20) },
        new("Kobold Digger", 26, 30, Underground.KoboldDigger) { Face = (14, 10, 18) },
        new("Kobold Nurse", 26, 30, Underground.KoboldNurse) { Face = (14, 10, 18) },
        new("Wyvern", 64, 56, Underground.Wyvern) { Face = (51, 16, 22) },
        new("Vampire Spider", 40, 32, RedWood.VampireSpider) { Face = (29, 17, 18) },
        new("Silver Serpent", 36, 32, RedWood.SilverSerpent) { Face = (26, 8, 16) },
        new("Staring Eye", 32, 32, RedWood.StaringEye) { Face = (17, 15, 22) },
        new("Candle Wisp", 24, 30, RedWood.CandleWisp) { Face = (12, 14, 20) },
        new("Buttons", 56, 48, Post.Buttons) { Face = (38, 15, 26) },
        new("Fragile", 44, 40, Post.Fragile) { Face = (23, 19, 26) },
        new("Floating Potion", 22, 26, Post.Potion) { Face = (11, 15, 20) },
        new("Its Mother", 50, 48, Gully.Bear) { Face = (38, 14, 20) },
        new("Bear Cub", 30, 28, Gully.Cub) { Face = (21, 9, 17) },
        Creature.Person("Curtain Thief", 42, 46, People.CurtainThief, 62),
        Creature.Person("Curtain Chief", 46, 50, People.CurtainChief, 64),
        Creature.Person("Bailiff's Pike", 42, 50, People.Pikeman, 68),
        Creature.Person("Bailiff's Blade", 46, 48, People.Swordsman, 62),
        Creature.Person("Footman", 46, 50, People.Footman, 72),
        Creature.Person("Deep Sleepwalker", 42, 48, People.Sleepwalker, 66),
    ];
}
