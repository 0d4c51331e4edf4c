/*
 * Supplies the battle poses of six heroes, as lookup tables and as the films those tables point
 * to. Each row of one list holds a hero's animation numbers. Tables copies them into pose slots
 * for rows with an actor number, and Films builds a film under each nonzero number through
 * PosesOf, so a number changed in a row changes in both. Both methods are lazy: pictures are drawn
 * while the result is being enumerated, and again if it is enumerated twice.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Film;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Animations.Ways;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>How the four stand, suffer, sleep and rejoice. The game knows a berserker's and a battle mage's by number, the others by a table.</summary>
internal static class Stances
{
    /// <summary>
    /// EMPOWERED is the number of Duvo's focused film and also the entry in slot 31 of his table.
    /// That slot is the highest one written, so the table needs at least 32 places.
    /// </summary>
    private const int EMPOWERED = 8, NOT_AT_HOME = 53, BERSERKER_NOT_AT_HOME = 515, TABLE_LENGTH = 32;

    /// <summary>
    /// An Actor of 0 keeps a row out of Tables, though its films are still made. A Comes of 0, as
    /// in Mira's row, means that no film of coming is made.
    /// </summary>
    private static readonly Numbers[] _all =
    [
        new(HeroSheets.Duvo, Life, Actor: 1, Idle: 1, Casts: 2, Asleep: 3, Hurt: 4, Guards: 5, Wins: 6, Item: 7, Leaves: 21, Comes: 159),
        new(HeroSheets.Aldric, Sun, Actor: 2, Idle: 31, Casts: 32, Asleep: 33, Hurt: 34, Guards: 35, Wins: 36, Item: 37, Leaves: 51, Comes: 59),
        new(HeroSheets.Corin, Ghost, Actor: 3, Idle: 91, Casts: 92, Asleep: 93, Hurt: 94, Guards: 95, Wins: 96, Item: 97, Leaves: 102, Comes: 109),
        new(HeroSheets.Mira, Dusk, Actor: 4, Idle: 61, Casts: 62, Asleep: 63, Hurt: 64, Guards: 65, Wins: 66, Item: 67, Leaves: 74, Comes: 0),
        new(HeroSheets.Berserker, Rage, Actor: 0, Idle: 514, Casts: 537, Asleep: 509, Hurt: 535, Guards: 534, Wins: 511, Item: 510, Leaves: 513, Comes: 538),
        new(HeroSheets.BattleMage, Volt, Actor: 0, Idle: 547, Casts: 543, Asleep: 548, Hurt: 551, Guards: 552, Wins: 545, Item: 544, Leaves: 546, Comes: 553),
    ];

    private sealed record Numbers(HeroSheet Hero, Tone Colour, int Actor, int Idle, int Casts, int Asleep, int Hurt, int Guards, int Wins, int Item,
        int Leaves, int Comes);

    /// <summary>A pose that is left at 0 keeps the present look, so no berserker is ever seen with the gate.</summary>
    public static IEnumerable<BattlerAnimation> Tables() => _all.Where(row => row.Actor > 0).Select(row =>
    {
        // The index in this array is what tells one pose from another, so the order must survive
        // into base_data. Leaves fills slots 1 and 2, and Comes is not entered.
        int[] poses = new int[TABLE_LENGTH];
        (poses[0], poses[1], poses[2], poses[3], poses[4], poses[5]) = (row.Idle, row.Leaves, row.Leaves, row.Casts, row.Asleep, row.Hurt);
        (poses[7], poses[10], poses[11], poses[31]) = (row.Guards, row.Wins, row.Item, row.Hero == HeroSheets.Duvo ? EMPOWERED : 0);
        return new BattlerAnimation { ID = row.Actor, name = row.Hero.Name,
            base_data = [.. poses.Select(id => new BattlerAnimationExtension { animation_id = id })] };
    });

    public static IEnumerable<Film> Films()
    {
        // The ring is added first and so lies under the hero. Four pictures of 12 frames make 48,
        // so hero and ring end together.
        var focused = Of(HeroSheets.Duvo, EMPOWERED, "is focused").Move(LastingSigns.Ring, 0, 48, _ => LastingSigns.AroundTheFeet, each: 4)
            .Play(HeroSheets.Duvo.Stand.Pick(0, 1, 2, 1), 0, each: 12);
        yield return focused.Drift([.. Petal(Life), .. Petal(Sun)], 0, 7, V(0, 26), 20, 44, apart: 5, lasts: 18);
        // Two heroes get the same film under different numbers. Each twinkle has five pictures of
        // 2 frames, so they run over frames 4 to 13 and 22 to 31, within the 36 of the frost.
        foreach (var (id, hero) in ((int, HeroSheet)[])[(NOT_AT_HOME, HeroSheets.Aldric), (BERSERKER_NOT_AT_HOME, HeroSheets.Berserker)])
            yield return Of(hero, id, "is not at home").Play(hero.Guard, 0, each: 18)
                .Move(LastingSigns.Frost, 0, 36, t => LastingSigns.BeforeTheGate - V(2 * Swell(t), 0))
                .Play(Twinkle(Frost), 4, V(-26, -14), each: 2).Play(Twinkle(Frost), 22, V(-30, 16), each: 2);
        foreach (var film in _all.SelectMany(PosesOf))
            yield return film;
    }

    // A pose is built before it is needed, and would make the sound of its first frame then.
    private static IEnumerable<Film> PosesOf(Numbers row)
    {
        var hero = row.Hero;
        // Every idle number in the list leaves 1 when divided by 3, so each picture lasts 8
        // frames. Eight of them make 64, and the two added by Then bring it to 73.
        yield return Of(hero, row.Idle, "stands").Play(hero.Stand.Pick(0, 1, 2, 1, 0, 1, 2, 1), 0, each: 7 + row.Idle % 3).Then(hero.Stand[0], 5)
            .Then(hero.Stand[3], 4);
        // It is held until the slowest spell has landed. The berserker's is short, for one of his skills waits for its end.
        int held = hero == HeroSheets.Berserker ? 15 : 51;
        // With held at 51, the first cast picture shows in frames 0 to 2 and again in 51 to 53,
        // with the others going round between. The circle comes first, to lie beneath the hero.
        yield return Of(hero, row.Casts, "casts").Stay(Circle(row.Colour, 26), 0, held + 3, V(0, HeroSheet.FEET))
            .Hold(hero.Cast[0], 0, 3).Move(hero.Cast[1..], 3, held, _ => default, each: 3).Hold(hero.Cast[0], held, held + 3)
            .Drift(hero == HeroSheets.Corin ? Notes(row.Colour) : Twinkle(row.Colour, 6)[1..3], 2, held / 4 - 2, V(0, -8), 22, 26, apart: 4, lasts: 13);
        // His feather needs more room than a narrow screen has.
        var bed = V(hero == HeroSheets.Corin ? -8 : 0, 0);
        yield return Of(hero, row.Asleep, "sleeps").Play(hero.Asleep.Pick(0, 1, 2, 1), 0, bed, each: 14)
            .Drift(Snores(Moon), 4, 3, bed + V(24, 12), 4, 26, apart: 12, lasts: 28);
        // The push starts at 6 pixels and has shrunk to 0 by the ninth frame, so the second
        // picture follows at the anchor without a jump.
        yield return Of(hero, row.Hurt, "is hurt").Move([hero.Hurt[0]], 0, 9, t => V(6 * (1 - t * t), 0)).Then(hero.Hurt[1], 3);
        yield return Of(hero, row.Guards, "guards").Play(hero.Guard, 0, each: 10);
        yield return Of(hero, row.Wins, "wins").Play(hero.Victory.Pick(0, 1, 2, 1, 0, 1, 2, 1), 0, each: 5)
            .Drift(hero == HeroSheets.Corin ? Notes(row.Colour) : Twinkle(Sun, 6)[1..3], 2, 3, V(0, -22), 20, 16, apart: 10);
        yield return Of(hero, row.Item, "uses an item").Play(hero.Item.Pick(0, 1, 2, 1, 0), 0, each: 3).Play(Twinkle(Sun, 6), 5, V(18, -22))
            .Sound(3, "Item1", 70);
        // The step speeds up to 30 pixels, and the last four frames fade through 0.8, 0.6, 0.4 and
        // 0.2.
        yield return Of(hero, row.Leaves, "leaves").Move(hero.Walk, 0, 7, t => V(-30 * t * t, 0), fades: 4);
        if (row.Comes > 0)
            yield return Of(hero, row.Comes, "comes").Move(hero.Walk, 0, 10, t => V(30 * (1 - t), 0), appears: 4);
    }
}
