/*
 * Paints one still picture of a fight. Show looks up the troop and the arena, gathers party and
 * enemies as actors, draws them over the backdrop in order of depth and frames the covers last.
 * Enter decides where an enemy stands and leaves the usual case to OnMarker, which takes each
 * place it hands out from a shared list. Positions count from the left edge of the 4:3 screen, so
 * LEFT is added only when something is drawn.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.Fighters;

/// <summary>A troop on its arena, placed as a fight places it, with the outlines of what will cover it and the edges of a 4:3 screen.</summary>
public static class Rehearsal
{
    /// <summary>The arena begins this far left of a 4:3 screen.</summary>
    private const int LEFT = 54, MARKER_DEPTH = 27001, LARGE = 50;

    /// <summary>
    /// The last one is the 4:3 screen itself. Its top and bottom edges fall just outside the 240
    /// rows of the picture, so only its sides show.
    /// </summary>
    private static readonly (int X, int Y, int Width, int Height)[] _covers = [(-LEFT, 0, 428, 30), (-LEFT, 180, 428, 60), (119, 63, 82, 115),
        (0, -1, 320, 242)];

    private sealed record Actor(Canvas Picture, int X, int Y, int Depth);

    public static int Show(string[] args)
    {
        if (args is not [var number, var zoom, var file, .. var wishes])
        {
            Console.Error.WriteLine("troop TROOP zoom out.png [ENEMY…] [stage=N] [arena=N]: enemies are summoned, a stage is a boss's later picture.");
            return 1;
        }
        // Reads the number behind the equals sign of the first wish with that name: "stage=2"
        // gives 2, and without such a wish the result is null.
        int? Wish(string name) => Array.Find(wishes, wish => wish.StartsWith(name + "=", StringComparison.Ordinal)) is { } wish
            ? int.Parse(wish[(name.Length + 1)..]) : null;

        var records = Bestiary.ToRecords(new Phrasebook());
        var troop = Troops.ToRecords(records).First(troop => troop.Id == int.Parse(number));
        var arena = Arenas.ALL.First(arena => arena.Id == (Wish("arena") ?? Math.Max(troop.MapId, Arenas.ALL[0].Id)));
        var enemies = troop.Enemies.Select(member => member.EnemyId).Concat(wishes.Where(wish => !wish.Contains('=')).Select(int.Parse));

        var free = arena.Markers.ToList();
        var picture = MapRoom.Backdrop(arena.Id).Cut(0, 0, 428, 240);
        // This query is lazy, and running it takes places out of the free list, so it must be
        // enumerated only once.
        var foes = enemies.SelectMany(id => Enter(records.First(enemy => enemy.Id == id), free, Wish("stage") ?? 0));
        foreach (var actor in Party(arena).Concat(foes).OrderBy(actor => actor.Depth))
            picture.Draw(actor.Picture, LEFT + actor.X, actor.Y);
        foreach (var (x, y, width, height) in _covers)
            picture.Frame(LEFT + x, y, width, height, "plain6");
        picture.Save(file, int.Parse(zoom));
        return 0;
    }

    private static IEnumerable<Actor> Party(Arena arena) =>
        from hero in new[] { HeroSheets.Duvo, HeroSheets.Aldric, HeroSheets.Mira, HeroSheets.Corin }
        let spot = arena.Markers.First(marker => marker.Name.Equals(hero.Name, StringComparison.OrdinalIgnoreCase))
        select new Actor(hero.Stand[0], spot.X * 16 - 48 - HeroSheet.MIDDLE, spot.Y * 16 - HeroSheet.MIDDLE, MARKER_DEPTH + spot.Y);

    private static IEnumerable<Actor> Enter(EnemyInfo enemy, List<(string Name, int X, int Y)> free, int stage)
    {
        var (width, height) = (enemy.AnimationCellWidth, enemy.AnimationCellHeight);
        if (enemy.Id == EnemyIds.SIPHON)
            return Lifeline.Bindings.Select(binding =>
                new Actor(FirstCell(binding), 172 + Lifeline.WIDTH - width / 2, 182 - Lifeline.HEIGHT - height / 2, int.MaxValue - 1));

        // A fixed position gives the left edge and the bottom of the cell. A Y of 0 means there is
        // none, and the enemy needs a marker.
        var (x, y, depth) = enemy.Id == EnemyIds.LIFELINE ? (182, 144 - height, int.MaxValue)
            : enemy.FixedPositionY != 0 ? (enemy.FixedPositionX, enemy.FixedPositionY - height, enemy.FixedPositionZ)
            : OnMarker(enemy, free);
        // Stage 2 picks the enemy's second strip, and a number past the end picks the last one.
        // Stage 0 picks none, which leaves the picture from Menagerie.
        var later = MonsterSheets.Stages.Where(strip => strip.Enemy == enemy.Id).Take(stage).LastOrDefault();
        return [new(FirstCell(later.Look ?? Menagerie.Of(enemy.AnimationTextureName)), x + later.Right, y + later.Down, depth)];
    }

    private static (int X, int Y, int Depth) OnMarker(EnemyInfo enemy, List<(string Name, int X, int Y)> free)
    {
        var (width, height) = (enemy.AnimationCellWidth, enemy.AnimationCellHeight);
        string wanted = enemy.AIType == AIType.Boss ? "boss" : Math.Max(width, height) > LARGE ? "enemylarge" : "enemy";
        // Plain enemy places stand in when the wanted kind has run out. With none left at all,
        // spot is an empty default that Remove can't find, and that raises the exception.
        var spot = free.Where(marker => marker.Name == wanted).Concat(free.Where(marker => marker.Name == "enemy")).FirstOrDefault();
        if (!free.Remove(spot))
            throw new InvalidDataException($"The arena has no place left for {enemy.Name}.");
        // A marker at 20,8 and a cell of 48 by 48 give 250,112 and depth 27009. Markers further
        // down get a greater depth and so are drawn in front.
        return (spot.X * 16 - 46 - width / 2, spot.Y * 16 + 8 - height / 2, MARKER_DEPTH + spot.Y);
    }

    private static Canvas FirstCell(Creature look) => look.Strip().Cut(0, 0, look.CellWidth, look.CellHeight);
}
