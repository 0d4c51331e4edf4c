using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Rooms: a wall across the back, and what hangs and stands on it.
internal sealed partial class Stage
{
    /// <summary>The wall behind the floor, with the shade of its foot.</summary>
    public Stage Wall(Paving paving, int top = 0)
    {
        for (var y = top; y < Floor; y++)
            for (var x = 0; x < WIDTH; x++)
                Picture[x, y] = paving.At(x, y, LightAt(x, y) - (y > Floor - 4 ? 0.8 : 0), 1, Seed + 50);
        return this;
    }

    /// <summary>A ledge along the wall: a skirting board, a cornice, a beam.</summary>
    public Stage Moulding(Tone tone, int y, int high)
    {
        for (var x = 0; x < WIDTH; x++)
            for (var row = 0; row < high; row++)
                Picture[x, y + row] = tone[Math.Clamp(LevelAt(x, y) + (row == 0 ? 1 : row == high - 1 ? -1 : 0), row == high - 1 ? 0 : 1, 5)];
        return this;
    }

    /// <summary>Boards with things on them, as wide as needed. Whoever fills them gets the place to stand on and says how wide it was.</summary>
    public Stage Shelves(Tone wood, int x, int y, int wide, int high, int boards, Func<Shelf, int> fill)
    {
        var room = high / boards;
        Picture.Rect(x - 2, y - 2, wide + 4, high + 4, wood[0]).Rect(x - 1, y - 1, wide + 2, high + 2, wood[1]);
        for (var board = 0; board < boards; board++)
        {
            var foot = y + (board + 1) * room - 2;
            Picture.Rect(x, foot - room + 3, wide, room - 3, wood[0]);
            for (var at = x + 1; at < x + wide - 3;)
                at += fill(new(Picture, _dice, at, foot, room - 4, x + wide - 1 - at, Math.Clamp((int)(LightAt(at, foot) + 0.5), 1, 4)));
            for (var i = x - 1; i <= x + wide; i++)
            {
                var level = LevelAt(i, foot);
                (Picture[i, foot], Picture[i, foot + 1]) = (wood[Math.Max(level + 1, 2)], wood[Math.Max(level - 1, 1)]);
            }
        }
        Picture.Column(x - 2, y - 2, high + 4, wood[Math.Max(2, LevelAt(x, y + high / 2))]).Column(x + wide + 1, y - 2, high + 4, wood[0]);
        return this;
    }

    /// <summary>A window with a frame. What is seen through it is painted by whoever asks for it.</summary>
    public Stage Window(Tone frame, int x, int y, int wide, int high, Func<int, int, Ink> view, int panes = 2)
    {
        Picture.Rect(x - 3, y - 3, wide + 6, high + 6, frame[0]).Rect(x - 2, y - 2, wide + 4, high + 4, frame[3]).Rect(x - 2, y + high, wide + 4, 2, frame[2])
            .Rect(x - 1, y - 1, wide + 2, high + 2, frame[1]);
        for (var j = 0; j < high; j++)
            for (var i = 0; i < wide; i++)
                Picture[x + i, y + j] = view(i, j);
        for (var bar = 1; bar < panes; bar++)
            Picture.Column(x + bar * wide / panes, y, high, frame[1]);
        Picture.Row(x, y + high * 2 / 5, wide, frame[1]).Row(x - 5, y + high + 3, wide + 10, frame[4]).Row(x - 5, y + high + 4, wide + 10, frame[2])
            .Row(x - 4, y + high + 5, wide + 8, frame[0]);
        return this;
    }

    /// <summary>A curtain on each side, tied back.</summary>
    public Stage Curtains(Tone cloth, int left, int right, int y, int high) => Curtain(cloth, left - 16, y, 20, high, 40)
        .Curtain(cloth, right - 4, y, 20, high, -40);

    /// <summary>Cloth in folds, from a rail down.</summary>
    /// <param name="drawn">How far it leans to one side at its foot.</param>
    public Stage Curtain(Tone cloth, int x, int y, int wide, int high, int drawn = 0)
    {
        for (var row = 0; row < high; row++)
        {
            double down = row / (double)high, width = wide * (1 - Math.Abs(drawn) / 100.0 * Math.Sin(down * Math.PI * 0.62));
            var left = x + (drawn < 0 ? 0 : wide - width);
            for (var i = 0; i < width; i++)
            {
                var fold = Math.Sin((i / width * wide + Math.Sin(down * 3 + x) * 1.5) * 0.85) + Math.Sin(i / width * wide * 0.31 + x) * 0.6;
                Picture[(int)(left + i), y + row] = cloth[i == 0 || i >= width - 1 ? 0 : Math.Clamp((int)(2.4 + fold * 1.1 - down * 0.6), 1, 4)];
            }
            if (row == high - 3 || row == high - 2)
                Picture.Row((int)left + 1, y + row, (int)width - 2, cloth[row == high - 3 ? 5 : 3]);
        }
        return this;
    }
}

/// <summary>A place on a shelf.</summary>
/// <param name="Foot">The row of the board.</param>
/// <param name="High">Room up to the next board.</param>
/// <param name="Room">What is left of this board.</param>
/// <param name="Light">A step of light.</param>
internal readonly record struct Shelf(Canvas Picture, Dice Dice, int X, int Foot, int High, int Room, int Light)
{
    /// <summary>Backs of books, a few of them leaning on the others.</summary>
    public int Books(params Material[] bindings)
    {
        var (wide, high) = (Math.Min(Room, Dice.Roll(3, 5)), Math.Max(4, High - Dice.Roll(0, High / 3)));
        var binding = Dice.Pick<Material>(bindings);
        Picture.Rect(X, Foot - high, wide, high, new Ink(binding, Light)).Column(X, Foot - high, high, new Ink(binding, Light + 1))
            .Column(X + wide - 1, Foot - high, high, new Ink(binding, Light - 1));
        if (wide > 3)
            Picture.Row(X + 1, Foot - high + 2, wide - 2, new Ink(Material.Gold, Light + 1)).Row(X + 1, Foot - 3, wide - 2, new Ink(Material.Gold, Light));
        return wide + (Dice.Chance(0.08) ? 3 : 0);
    }

    /// <summary>A pigeonhole with letters in it, or an empty one, dusted daily.</summary>
    public int Pigeonhole(int wide)
    {
        Picture.Column(X + wide - 1, Foot - High - 1, High + 1, new Ink(Material.Leather, Light))
            .Column(X + wide - 2, Foot - High - 1, High + 1, new Ink(Material.Leather, Math.Max(0, Light - 1)));
        if (Room < wide || Dice.Chance(0.2))
            return wide;
        var letters = Dice.Roll(2, High - 3);
        for (var i = 0; i < letters; i++)
            Picture.Row(X + Dice.Roll(0, 1), Foot - 1 - i, wide - 3 - Dice.Roll(0, 1), new Ink(Material.Bone, Light + (i % 2 == 0 ? 2 : 1)));
        if (Dice.Chance(0.3))
            Picture.Rect(X + 2, Foot - letters, 2, 2, new Ink(Material.Blood, Light + 1));
        return wide;
    }

    /// <summary>Glass with something in it that glows a little.</summary>
    public int Jar(int wide, Func<Shelf, Ink[]> inside)
    {
        if (Room < wide)
            return Room;
        var high = Math.Min(High - 2, wide + 3);
        var inks = inside(this);
        Picture.Rect(X, Foot - high + 2, wide, high - 2, inks[0]).Rect(X + 1, Foot - high + 1, wide - 2, 1, inks[0])
            .Rect(X + 1, Foot - high / 2, wide - 2, high / 2 - 1, inks[1])
            .Rect(X + 1, Foot - high - 1, wide - 2, 2, new Ink(Material.Leather, Light + 1))
            .Row(X + 1, Foot - high - 1, wide - 2, new Ink(Material.Leather, Light + 2))
                .Column(X + 1, Foot - high + 3, high - 6, inks[2]);
        for (var i = 0; i < wide / 3; i++)
            Picture[X + Dice.Roll(2, wide - 2), Foot - Dice.Roll(2, high - 3)] = inks[2];
        return wide + Dice.Roll(1, 3);
    }

    /// <summary>Brown paper and string.</summary>
    public int Parcel()
    {
        var (wide, high) = (Math.Min(Room, Dice.Roll(8, 16)), Math.Min(High, Dice.Roll(5, 10)));
        var paper = Dice.Pick(Material.Leather, Material.Earth, Material.Bone);
        Picture.Rect(X, Foot - high, wide, high, new Ink(paper, Light + 1)).Row(X, Foot - high, wide, new Ink(paper, Light + 2))
            .Column(X + wide - 1, Foot - high, high, new Ink(paper, Light - 1)).Row(X, Foot - 1, wide, new Ink(paper, Light - 1));
        if (wide > 6)
            Picture.Column(X + wide / 2, Foot - high, high, new Ink(Material.Rust, Light + 1)).Row(X, Foot - high / 2, wide, new Ink(Material.Rust, Light + 1));
        return wide + Dice.Roll(0, 3);
    }
}
