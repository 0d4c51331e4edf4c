/*
 * Checks the battle arenas against the real pictures: whether enemies and heroes stay clear of the
 * windows and of each other. Fights pairs troops with arenas, Corners gives the places an enemy
 * can take there, and ShapeOf and Pixels say which pixels are drawn. The tests shift those pixels
 * to their place on the screen and collect a line of text for each clash, so a failure lists them.
 * A GameRun comes first in each test, before the database, maps or textures are read. The queries
 * are lazy and mostly run inside the final assertion.
 */
using System.Drawing;
using Quillmere.Engine;
using SkiaSharp;

namespace Quillmere.Tests;

public sealed class ArenaTests
{
    private const int LARGE = 50, GAUGES = 180;

    /// <summary>What a 4:3 screen leaves to the enemies: below the order of turns, above the gauges, left of the command window.</summary>
    private static readonly Rectangle _enemySide = Rectangle.FromLTRB(0, 30, 119, GAUGES);

    /// <summary>Where the small window about the target goes when tall enemies need its corner.</summary>
    private static readonly Rectangle _targetWindow = new(119, 30, 102, 55);

    [Fact]
    public void No_enemy_stands_behind_a_window_on_whichever_place_it_draws()
    {
        using var game = GameRun.FromStart();

        var placed =
            from fight in Fights()
            from enemy in fight.Enemies
            from corner in Corners(enemy, fight.Arena)
            select (enemy, corner);

        // Grouping by enemy lets its picture be decoded once for all its places. The average of
        // ones and zeros is the share of pixels inside the free area: 97 of 100 is enough, 96 is
        // not. The lowest pixel has to end above the gauges in any case, so at row 179 or higher
        // up. Max throws on an enemy with no solid pixel, which fails the test too.
        var hidden =
            from places in placed.Distinct().ToLookup(static it => it.enemy, static it => it.corner)
            let shape = ShapeOf(places.Key)
            let feet = shape.Max(static pixel => pixel.Y)
            from corner in places
            where shape.Average(pixel => _enemySide.Contains(pixel + (Size)corner) ? 1 : 0) < 0.97 || corner.Y + feet >= GAUGES
            select $"{places.Key.Id} {places.Key.Name} at {corner}";

        Assert.Empty(hidden);
    }

    /// <summary>Bosses and their helpers have been staged; all others draw their places by lot.</summary>
    [Fact]
    public void Creatures_that_meet_by_chance_hide_hardly_anything_of_each_other()
    {
        using var game = GameRun.FromStart();
        Dictionary<EnemyInfo, HashSet<Point>> shapes = [];

        // Index tells two enemies of the same kind apart. Adding place and taking off other turns
        // a pixel of the one behind into a pixel of the one in front: with corners at (10, 40) and
        // (20, 50), pixel (15, 20) becomes (5, 10). More than a tenth covered is reported.
        var hidden =
            from fight in Fights()
            where Array.TrueForAll(fight.Enemies, static enemy => enemy.FixedPositionY == 0)
            from behind in fight.Enemies.Index()
            from before in fight.Enemies.Index()
            where behind.Index != before.Index
            from place in Corners(behind.Item, fight.Arena)
            from other in Corners(before.Item, fight.Arena)
            where Depth(before.Item, other) > Depth(behind.Item, place)
            let shape = Shape(behind.Item)
            let share = shape.Count(pixel => Shape(before.Item).Contains(pixel + (Size)place - (Size)other)) / (double)shape.Count
            where share > 0.1
            select $"{before.Item.Name} hides {share:P0} of {behind.Item.Name} in {fight.Arena.Id}";

        Assert.Empty(hidden.Distinct());

        // Corners took half the height off the marker's middle, so this gives back the row of that
        // middle. Two enemies on the same place are equally deep and drop out of the comparison.
        static int Depth(EnemyInfo enemy, Point corner) => corner.Y + enemy.AnimationCellHeight / 2;

        // Shapes are kept because the query asks for them again for each pixel and pair; the set
        // makes Contains quick.
        HashSet<Point> Shape(EnemyInfo enemy) => shapes.TryGetValue(enemy, out var shape) ? shape : shapes[enemy] = [.. ShapeOf(enemy)];
    }

    [Theory]
    [InlineData(158, "enemy", 9)]
    [InlineData(165, "enemy", 6)]
    [InlineData(166, "enemylarge", 4)]
    [InlineData(173, "enemy", 3)]
    [InlineData(181, "enemy", 6)]
    public void Whoever_is_sent_for_finds_a_place_of_their_own(int arena, string marker, int summons)
    {
        using var game = GameRun.FromStart();

        // Markers that share a tile count once, since two summoned enemies can't both have it.
        Assert.InRange(Middles(MapFileReader.LoadMap(arena)!, marker).Distinct().Count(), summons, int.MaxValue);
    }

    [Fact]
    public void Heroes_stand_and_sleep_above_the_gauges_wherever_they_fight()
    {
        using var game = GameRun.FromStart();
        var lowest = Database.BattlerAnimations.ToDictionary(static hero => hero.name.ToLowerInvariant(), LowestPixel);

        // Maps without hero markers add nothing. With a lowest pixel of 40, a hero on row 8
        // reaches 128 + 40 = 168 and passes, while on row 9 it would be 184, behind the gauges.
        // Marker names have to be in lower case to be found.
        var hidden =
            from settings in Database.MapSettings
            let arena = MapFileReader.LoadMap(settings.Id)!
            from spot in arena.Events
            where lowest.ContainsKey(spot.Name) && spot.TileY * 16 + lowest[spot.Name] >= GAUGES
            select $"{spot.Name} in {arena.Id}";

        Assert.Empty(hidden);
    }

    [Fact]
    public void No_hero_stands_behind_the_window_about_the_target()
    {
        using var game = GameRun.FromStart();
        var standing = Database.BattlerAnimations.ToDictionary(static hero => hero.name.ToLowerInvariant(), static hero => Pixels(Poses(hero)[0]));

        // Takes the hero's first pose, and a single pixel inside the window is enough to be
        // reported. The right and lower edges of the rectangle don't belong to it, so column 221
        // and row 85 are free.
        var hidden =
            from settings in Database.MapSettings
            let arena = MapFileReader.LoadMap(settings.Id)!
            from spot in arena.Events
            where standing.TryGetValue(spot.Name, out var pixels)
                && pixels.Exists(pixel => _targetWindow.Contains(pixel + new Size(spot.TileX * 16 - 48, spot.TileY * 16)))
            select $"{spot.Name} in {arena.Id}";

        Assert.Empty(hidden);
    }

    [Fact]
    public void Nobody_stands_on_the_face_of_who_lies_asleep()
    {
        const int FACE = 10;
        using var game = GameRun.FromStart();
        var standing = Database.BattlerAnimations.ToDictionary(static hero => hero.name.ToLowerInvariant(), static hero => Pixels(Poses(hero)[0]).ToHashSet());
        var faces = Database.BattlerAnimations.ToDictionary(static hero => hero.name.ToLowerInvariant(), static hero =>
        {
            // They lie with their feet to the left, so what skin is seen furthest right isn't a hand.
            var skin = Pixels(AnimationRecords.Find(hero.base_data[(int)BattlerAnimationType.Dead].animation_id)!, IsSkin);
            // Keeps the ten rightmost columns of skin: if the last one is 30, those from 21 to 30.
            return skin.FindAll(pixel => pixel.X > skin.Max(static any => any.X) - FACE);
        });

        // Looks at those who stand in the sleeper's row or a lower one. Both pictures are counted
        // from their middles, so the distance in tiles is all it takes to compare them: for a
        // sleeper one tile to the right of the other, face pixel (5, 0) is pixel (21, 0) of the
        // one standing. Of 25 face pixels, 12 may be covered and 13 may not.
        var hidden =
            from settings in Database.MapSettings
            let party = MapFileReader.LoadMap(settings.Id)!.Events.Where(spot => standing.ContainsKey(spot.Name)).ToArray()
            from sleeper in party
            from other in party
            where other != sleeper && other.TileY >= sleeper.TileY
            let aside = new Size((sleeper.TileX - other.TileX) * 16, (sleeper.TileY - other.TileY) * 16)
            let face = faces[sleeper.Name]
            where face.Count(pixel => standing[other.Name].Contains(pixel + aside)) > face.Count / 2
            select $"{other.Name} on {sleeper.Name} in {settings.Id}";

        Assert.Empty(hidden);

        // The differences matter as much as the brightness: (240, 190, 150) passes, but white
        // fails because its red is no stronger than its green.
        static bool IsSkin(SKColor colour) =>
            colour is { Red: > 200, Green: > 120, Blue: > 80 } && colour.Red - colour.Green > 15 && colour.Red - colour.Blue > 40;
    }

    /// <summary>Where the bosses' scripts cut their later pictures: each strip is four cells, and the strips of a row follow each other.</summary>
    [Theory]
    [InlineData("MonsterSheetA", 0, 384, 32, 64, 3)]
    [InlineData("MonsterSheetA", 896, 288, 32, 32, 1)]
    [InlineData("MonsterSheetA", 0, 320, 32, 32, 3)]
    [InlineData("MonsterSheetA", 256, 352, 32, 32, 4)]
    [InlineData("MonsterSheetA", 256, 576, 64, 64, 1)]
    [InlineData("MonsterSheetA", 768, 576, 64, 64, 1)]
    [InlineData("MonsterSheetA", 256, 640, 64, 96, 1)]
    [InlineData("MonsterSheetA", 768, 640, 64, 96, 1)]
    [InlineData("MonsterSheetB", 512, 96, 128, 128, 1)]
    [InlineData("MonsterSheetB", 0, 544, 160, 160, 1)]
    [InlineData("MonsterSheetB", 0, 704, 160, 160, 1)]
    [InlineData("MonsterSheetB", 640, 640, 96, 96, 1)]
    public void A_boss_who_changes_does_not_vanish(string sheet, int x, int y, int width, int height, int strips)
    {
        using var game = GameRun.FromStart();
        using var picture = Sheet(sheet);

        // More than a fifth of each cell must be solid: for 32 x 64 that is at least 410 of 2048
        // pixels. A wrong offset that lands on an empty part of the sheet fails here.
        Assert.All(Enumerable.Range(0, 4 * strips), cell => Assert.True(Drawn(picture, new(x + cell * width, y, width, height)).Count > width * height / 5));
    }

    /// <summary>Every troop in each arena where the story or a map has it fought.</summary>
    private static (EnemyInfo[] Enemies, Map Arena)[] Fights()
    {
        // Reads the troop's number from the second word of a "/battle" command. A troop with a map
        // of its own is fought there, any other in the arena of the map whose event calls it.
        var fights =
            from settings in Database.MapSettings
            where settings.BattleMapId > 0
            from spot in MapFileReader.LoadMap(settings.Id)!.Events
            from line in spot.EventPages.SelectMany(static page => page.EventCommands)
            where line.CommandText.StartsWith("/battle ", StringComparison.Ordinal)
            let troop = Database.Troops.Find(int.Parse(line.CommandText.Split(' ')[1]))!
            select (troop, Arena: troop.MapId > 0 ? troop.MapId : settings.BattleMapId);
        // Adds troops with their own map even if no event names them; Union drops the pairs that
        // are already there.
        var staged = Database.Troops.Where(static troop => troop.MapId > 0).Select(static troop => (troop, Arena: troop.MapId));
        return [.. fights.Union(staged).Select(static fight =>
            (Array.ConvertAll(fight.troop.Enemies, static member => Database.Enemies.Find(member.EnemyId)!), MapFileReader.LoadMap(fight.Arena)!))];
    }

    /// <summary>
    /// Gives the upper left corners an enemy can be drawn at. A fixed position names the row below
    /// its feet, hence the height is taken off. Otherwise the markers for its kind count, or the
    /// plain "enemy" ones if the arena has none of that kind. An enemy of 64 x 48 is large because
    /// 64 &gt; 50; with its marker on tile (6, 5) the middle is (50, 88) and the corner (18, 64).
    /// </summary>
    private static IEnumerable<Point> Corners(EnemyInfo enemy, Map arena)
    {
        var (width, height) = (enemy.AnimationCellWidth, enemy.AnimationCellHeight);
        if (enemy.FixedPositionY != 0)
            return [new(enemy.FixedPositionX, enemy.FixedPositionY - height)];
        var own = Middles(arena, enemy.AIType == AIType.Boss ? "boss" : Math.Max(width, height) > LARGE ? "enemylarge" : "enemy");
        return (own.Any() ? own : Middles(arena, "enemy")).Select(middle => middle - new Size(width / 2, height / 2));
    }

    /// <summary>Of all poses, counted from the middle.</summary>
    private static int LowestPixel(BattlerAnimation hero) => Poses(hero).SelectMany(Pixels).Max(static pixel => pixel.Y);

    /// <summary>
    /// OfType drops poses whose animation isn't found, so the first entry is the first pose that
    /// exists, which the tests above take for standing.
    /// </summary>
    private static Animation[] Poses(BattlerAnimation hero) =>
        [.. hero.base_data.Select(static pose => AnimationRecords.Find(pose.animation_id)).OfType<Animation>().Distinct()];

    /// <summary>All that is drawn in any of its frames, counted from the middle.</summary>
    private static List<Point> Pixels(Animation pose) => Pixels(pose, static _ => true);

    /// <summary>
    /// Cell 7 lies in column 2 of row 1, so its corner on the sheet is (192, 96). Its pixel (200,
    /// 100) is (8, 4) inside the cell and, for a cell placed at 0, 0, (-40, -44) from the middle.
    /// Frames that draw the same spot give it more than once.
    /// </summary>
    private static List<Point> Pixels(Animation pose, Predicate<SKColor> match)
    {
        const int CELL = 96, CELLS_IN_A_ROW = 5;
        using var sheet = Sheet(pose.TextureName);
        return
        [
            .. from cell in pose.Frames.SelectMany(static frame => frame.Cells)
               let corner = new Size(cell.CellId % CELLS_IN_A_ROW * CELL, cell.CellId / CELLS_IN_A_ROW * CELL)
               from pixel in Drawn(sheet, new((Point)corner, new(CELL, CELL)))
               where match(sheet.GetPixel(pixel.X, pixel.Y))
               select pixel - corner + new Size(cell.X - CELL / 2, cell.Y - CELL / 2),
        ];
    }

    private static IEnumerable<Point> Middles(Map arena, string marker) =>
        arena.Events.Where(spot => spot.Name == marker).Select(spot => new Point(spot.TileX * 16 - 46, spot.TileY * 16 + 8));

    /// <summary>
    /// Measures the first cell of the sheet; as that starts at 0, 0, the points count from the
    /// enemy's own corner.
    /// </summary>
    private static List<Point> ShapeOf(EnemyInfo enemy)
    {
        using var sheet = Sheet(enemy.AnimationTextureName);
        return Drawn(sheet, new(0, 0, enemy.AnimationCellWidth, enemy.AnimationCellHeight));
    }

    /// <summary>
    /// Decodes anew on each call, and the caller has to dispose of the bitmap.
    /// </summary>
    private static SKBitmap Sheet(string name) => SKBitmap.Decode(Resources.Texture("Sprites/Battle/" + name)!.ToPng());

    /// <summary>
    /// Points are counted from the corner of the sheet, not of the cell. Translucent pixels are
    /// left out.
    /// </summary>
    private static List<Point> Drawn(SKBitmap sheet, Rectangle cell) =>
    [
        .. from y in Enumerable.Range(cell.Y, cell.Height)
           from x in Enumerable.Range(cell.X, cell.Width)
           where sheet.GetPixel(x, y).Alpha == byte.MaxValue
           select new Point(x, y),
    ];
}
