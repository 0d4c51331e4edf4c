/*
 * Keeps one table of animation numbers and makes two things from it that have to agree. Tables
 * turns the rows of numbered actors into lists of animation ids, and Films draws the films that
 * carry those ids. Of makes the films of one row, and Films adds three more whose numbers are
 * constants. Change a number in the table and both sides follow.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>How the four stand, suffer, sleep and rejoice. The game asks for a berserker's and a battle mage's by number; for the others there is a table.</summary>
internal static class Stances
{
    private const int EMPOWERED = 8, NOT_AT_HOME = 53, BERSERKER_NOT_AT_HOME = 515, TABLE_LENGTH = 32;

    /// <summary>
    /// Actor 0 means that the row gets films but no table, and Comes 0 that it has no film of
    /// arriving.
    /// </summary>
    private static readonly Numbers[] _all =
    [
        new(HeroSheets.Duvo, Actor: 1, Idle: 1, Casts: 2, Asleep: 3, Hurt: 4, Guards: 5, Wins: 6, Item: 7, Leaves: 21, Comes: 159),
        new(HeroSheets.Aldric, Actor: 2, Idle: 31, Casts: 32, Asleep: 33, Hurt: 34, Guards: 35, Wins: 36, Item: 37, Leaves: 51, Comes: 59),
        new(HeroSheets.Corin, Actor: 3, Idle: 91, Casts: 92, Asleep: 93, Hurt: 94, Guards: 95, Wins: 96, Item: 97, Leaves: 102, Comes: 109),
        new(HeroSheets.Mira, Actor: 4, Idle: 61, Casts: 62, Asleep: 63, Hurt: 64, Guards: 65, Wins: 66, Item: 67, Leaves: 74, Comes: 0),
        new(HeroSheets.Berserker, Actor: 0, Idle: 514, Casts: 537, Asleep: 509, Hurt: 535, Guards: 534, Wins: 511, Item: 510, Leaves: 513, Comes: 538),
        new(HeroSheets.BattleMage, Actor: 0, Idle: 547, Casts: 543, Asleep: 548, Hurt: 551, Guards: 552, Wins: 545, Item: 544, Leaves: 546, Comes: 553),
    ];

    private sealed record Numbers(HeroSheet Hero, int Actor, int Idle, int Casts, int Asleep, int Hurt, int Guards, int Wins, int Item, int Leaves, int Comes);

    /// <summary>A pose that is left at 0 keeps the present look, so no berserker is ever seen with the gate.</summary>
    public static IEnumerable<BattlerAnimation> Tables() => _all.Where(row => row.Actor > 0).Select(row =>
    {
        // Slots not set below, such as 6, 8 and 9, stay 0. The position is the meaning, so Leaves
        // is entered twice, in 1 and 2, and slot 31 is filled for Duvo alone. Comes has a film but
        // no slot.
        int[] poses = new int[TABLE_LENGTH];
        (poses[0], poses[1], poses[2], poses[3], poses[4], poses[5]) = (row.Idle, row.Leaves, row.Leaves, row.Casts, row.Asleep, row.Hurt);
        (poses[7], poses[10], poses[11], poses[31]) = (row.Guards, row.Wins, row.Item, row.Hero == HeroSheets.Duvo ? EMPOWERED : 0);
        return new BattlerAnimation { ID = row.Actor, name = row.Hero.Name, base_data = [.. poses.Select(id => new BattlerAnimationExtension { animation_id = id })] };
    });

    public static IEnumerable<Film> Films() =>
    [
        .. _all.SelectMany(Of),
        Idle(EMPOWERED, HeroSheets.Duvo),
        Guards(NOT_AT_HOME, HeroSheets.Aldric),
        Guards(BERSERKER_NOT_AT_HOME, HeroSheets.Berserker),
    ];

    private static IEnumerable<Film> Of(Numbers row)
    {
        var hero = row.Hero;
        yield return Idle(row.Idle, hero);
        yield return Pose(row.Casts, hero, "casts").Play(Pick(hero.Cast, 0, 1, 2, 3, 4, 3, 2, 0), 0, each: 3);
        yield return Pose(row.Asleep, hero, "sleeps").Play(Pick(hero.Asleep, 0, 1, 2, 1), 0, each: 15);
        // The knock is 5 at t = 0, 3.75 at 0.5 and 0 at 1, so the second drawing is held from 8 on
        // without a jump.
        yield return Pose(row.Hurt, hero, "is hurt").Move([hero.Hurt[0]], 0, 8, t => V(5 * (1 - t * t), 0)).Hold(hero.Hurt[1], 8, 11);
        yield return Guards(row.Guards, hero);
        yield return Pose(row.Wins, hero, "wins").Play(Pick(hero.Victory, 0, 1, 2, 1), 0, each: 5);
        yield return Pose(row.Item, hero, "uses an item").Play(Pick(hero.Item, 0, 1, 2, 1, 0), 0, each: 3);
        // Squaring t makes the step start slowly: -7.5 halfway, -30 at the end. Arriving below
        // runs evenly from 30 to 0.
        yield return Pose(row.Leaves, hero, "leaves").Move(hero.Walk, 0, 7, t => V(-30 * t * t, 0), fades: 4);
        if (row.Comes > 0)
            yield return Pose(row.Comes, hero, "comes").Move(hero.Walk, 0, 10, t => V(30 * (1 - t), 0), appears: 4);
    }

    /// <summary>
    /// Twelve cells of 8 fill 0 to 96, which is where the first Hold takes over. The fourth drawing
    /// appears just from 104 to 108, so change the cells or their length and the Holds must move
    /// too.
    /// </summary>
    private static Film Idle(int id, HeroSheet hero) =>
        Pose(id, hero, "stands").Play(Pick(hero.Stand, 0, 1, 2, 1, 0, 1, 2, 1, 0, 1, 2, 1), 0, each: 8).Hold(hero.Stand[0], 96, 104).Hold(hero.Stand[3], 104, 108);

    private static Film Guards(int id, HeroSheet hero) => Pose(id, hero, "guards").Play(hero.Guard, 0, each: 10);

    private static Film Pose(int id, HeroSheet hero, string deed) => new(id, $"{hero.Name} {deed}") { Sheet = hero.Name };

    /// <summary>
    /// Cells may repeat, so 0, 1, 2, 1 swings there and back without more drawings. A cell beyond
    /// the row throws.
    /// </summary>
    private static Canvas[] Pick(Canvas[] row, params int[] cells) => [.. cells.Select(cell => row[cell])];
}
