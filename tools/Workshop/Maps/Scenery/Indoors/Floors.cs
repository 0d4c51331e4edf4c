using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Floors for rooms. They are calm, with joints only one shade off, so that furniture and people stand out.</summary>
internal static class Floors
{
    /// <summary>Long boards; only now and then one ends.</summary>
    public static Func<int, int, Ink> Boards(Material wood = Material.Earth, int shade = 4) => (x, y) =>
    {
        const int WIDE = 6, LONG = 70;
        int board = y / WIDE, place = y % WIDE, along = x + (int)(Noise.Hash(board, 5) * LONG), end = along % LONG;
        var isGrain = place is 2 or 3 && Noise.Hash(along / 7, y, 4) < 0.05;
        if (place == WIDE - 1 || end == 0 || isGrain || end is 3 or LONG - 3 && place == 2)
            return new(wood, shade - 1);
        var isOdd = Noise.Hash(board, along / LONG, 7) < 0.08;
        return new(!isOdd ? wood : wood == Material.Earth ? Material.Leather : wood == Material.Leather ? Material.Earth : wood, shade);
    };

    /// <summary>Short boards laid in herringbone.</summary>
    public static Func<int, int, Ink> Parquet(Material wood = Material.Leather, int shade = 3) => (x, y) =>
    {
        const int RUN = 12, WIDE = 6;
        int column = x / RUN, slant = y + (column % 2 == 0 ? x % RUN : RUN - x % RUN) / 2;
        return x % RUN == 0 || slant % WIDE == 0 ? new(wood, shade - 1) : new(Noise.Hash(column, slant / WIDE, 3) < 0.3 ? Material.Earth : wood, shade);
    };

    /// <summary>Great slabs, whole and halved, some cracked.</summary>
    public static Func<int, int, Ink> Flags(Material stone = Material.Stone, int shade = 3) => (x, y) =>
    {
        const int WIDE = 24, DEEP = 16;
        int row = y / DEEP, along = x + (int)(Noise.Hash(row, 1) * WIDE), left = along % WIDE, top = y % DEEP;
        var kind = Noise.Hash(along / WIDE, row, 6);
        if (kind < 0.3)
            left %= WIDE / 2;
        var isCrack = kind > 0.86 && left == 8 + top / 2 + top % 3 / 2 && top < 11;
        return top == 0 || left == 0 || isCrack || left == 1 && top == 1 || Noise.Hash(x / 2, y, 8) < 0.012 ? new(stone, shade - 1)
            : new(stone, top == 1 && Noise.Hash(along / 5, row, 2) < 0.45 ? shade + 1 : shade);
    };

    /// <summary>Squares in two colours, as in a shop that is proud of itself.</summary>
    public static Func<int, int, Ink> Chequers(Ink light, Ink dark) => (x, y) => (x / 8 + y / 8) % 2 == 0 ? light : dark;

    /// <summary>Burnt tiles with a small glazed one at each corner.</summary>
    public static Func<int, int, Ink> Tiles(Ink clay, Ink glaze) => (x, y) =>
    {
        int left = x % 16, top = y % 16, corner = Math.Min(left, 16 - left) + Math.Min(top, 16 - top);
        return corner < 3 ? glaze : corner == 3 || left == 0
            || top == 0 ? clay.Step(-1) : top == 1 && Noise.Hash(x / 16, y / 16, 3) < 0.4 ? clay.Step(1) : clay;
    };

    /// <summary>Large polished squares set on their corners, here and there with a vein.</summary>
    public static Func<int, int, Ink> Marble(Ink light, Ink dark) => (x, y) =>
    {
        const int SIDE = 32, FAR_OFF = SIDE * 200;
        int down = x + y * 3 / 2, up = x - y * 3 / 2 + FAR_OFF;
        var stone = (down / SIDE + up / SIDE) % 2 == 0 ? light : dark;
        return Math.Abs(Noise.At(x / 14.0, y / 9.0, down / SIDE + up / SIDE * 7) - 0.5) < 0.012 ? stone.Step(-1) : stone;
    };

    public static Ink Trodden(int x, int y) => Noise.Hash(x / 4, y / 2, 3) < 0.025 ? "earth2" : Noise.Hash(x / 6, y / 2, 4) < 0.025 ? "earth4" : "earth3";

    /// <summary>Another floor under drifts of straw, flour, dust or leaves.</summary>
    /// <param name="much">From 0 to 1.</param>
    public static Func<int, int, Ink> Strewn(Func<int, int, Ink> floor, Ink straw, double much = 0.5) => (x, y) =>
    {
        var drift = Noise.At(x / 26.0, y / 18.0, 11) + much - 1;
        var lean = Noise.Hash(x / 4, y / 5, 12) < 0.5 ? x / 2 : -x / 2;
        var chance = Noise.Hash(x / 4, y + lean, 13);
        return chance < drift * 0.45 ? straw : chance < drift * 0.8 ? straw.Step(-1) : floor(x, y);
    };
}
