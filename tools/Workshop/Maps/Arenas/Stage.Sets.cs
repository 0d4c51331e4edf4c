using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Things that stand on the floor.
internal sealed partial class Stage
{
    /// <summary>Puts a thing in many places, "x,y x,y …", from the back to the front. It stands on the lower end of that spot.</summary>
    /// <param name="shade">Half the width of the shadow at its foot; 0 for things in the air.</param>
    public Stage Put(Action<Model> thing, string places, double shade = 8, float size = 1, bool mirrored = false)
    {
        foreach (var place in places.Split(' '))
        {
            var (x, y) = Places.Parse(place);
            if (shade > 0)
                Shade(x + shade * 0.3, y + 0.5, shade * size, shade * size * 0.32);
            var model = new Model(WIDTH, HEIGHT, mirrored: mirrored).At(mirrored ? WIDTH - (float)x : (float)x, (float)y, 0, size);
            thing(model);
            Picture.Draw(model.Finish(), 0, 0);
        }
        return this;
    }

    /// <summary>A shadow on the floor, soft at its rim.</summary>
    public Stage Shade(double x, double y, double rx, double ry)
    {
        for (var j = (int)(y - ry); j <= y + ry; j++)
            for (var i = (int)(x - rx); i <= x + rx; i++)
                if (Math.Pow((i + 0.5 - x) / rx, 2) + Math.Pow((j + 0.5 - y) / ry, 2) <= 1)
                    Picture[i, j] = Light.Shadow[Picture[i, j]];
        return this;
    }

    /// <summary>Flames warm whatever is round them.</summary>
    /// <param name="flat">How much lower than wide the light is.</param>
    public Stage Glow(double x, double y, double r, double flat = 0.6) => Tinge(x, y, r, flat, Light.Lantern[0], Light.Lantern[1], Light.Lantern[2]);

    /// <summary>Crystals, mushrooms and spells colour what lies in the dark near them.</summary>
    public Stage Glow(Material hue, double x, double y, double r, double flat = 0.6) =>
        Tinge(x, y, r, flat, new InkTable(ink => new(hue, ink.Shade + 1)), new InkTable(ink => new(hue, ink.Shade)));

    private Stage Tinge(double x, double y, double r, double flat, params InkTable[] rings)
    {
        for (var j = (int)(y - r); j <= y + r; j++)
            for (var i = (int)(x - r); i <= x + r; i++)
            {
                var away = Math.Sqrt(Math.Pow(i - x, 2) + Math.Pow((j - y) / flat, 2)) / r + ((i + j) & 1) * 0.04 + (Noise.At(i / 9.0, j / 6.0, 8) - 0.5) * 0.2;
                if (away < 1)
                    Picture[i, j] = rings[(int)(Math.Max(0, away) * rings.Length)][Picture[i, j]];
            }
        return this;
    }

    public Stage Flowers(Ink petal, string patches, int count = 5)
    {
        foreach (var patch in patches.Split(' '))
        {
            var (middleX, middleY) = Places.Parse(patch);
            for (var i = 0; i < count; i++)
            {
                int x = (int)(middleX + _dice.Between(-15, 15)), y = (int)(middleY + _dice.Between(-5, 5));
                Picture.Column(x, y + 1, 2, "leaf2").Row(x - 1, y, 3, petal);
                (Picture[x, y - 1], Picture[x, y], Picture[x + 1, y]) = (petal, "gold5", petal.Step(-1));
            }
        }
        return this;
    }

    public Stage Fireflies(string places, Ink? light = null)
    {
        foreach (var place in places.Split(' '))
        {
            var (x, y) = ((int)Places.Parse(place).X, (int)Places.Parse(place).Y);
            var ink = light ?? "moss6";
            Picture[x, y] = ink;
            Picture[x - 1, y] = Picture[x + 1, y] = Picture[x, y - 1] = Picture[x, y + 1] = ink.Step(-3);
        }
        return this;
    }
}
