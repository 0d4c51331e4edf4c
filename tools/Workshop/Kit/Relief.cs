namespace Quillmere.Workshop.Kit;

/// <summary>Turns a flat shape into metal: edges that look at the light are bright, those that look away are dark.</summary>
public static class Relief
{
    public static Canvas Cast(Canvas shape, Func<int, int, Ink> face, Func<int, int, Ink> lit, Func<int, int, Ink> shaded)
    {
        var cast = new Canvas(shape.Width, shape.Height);
        for (int y = 0; y < shape.Height; y++)
            for (int x = 0; x < shape.Width; x++)
                if (shape.Has(x, y))
                    cast[x, y] = !shape.Has(x - 1, y) || !shape.Has(x, y - 1) ? lit(x, y)
                        : !shape.Has(x + 1, y) || !shape.Has(x, y + 1) ? shaded(x, y) : face(x, y);
        return cast;
    }

    public static Canvas Cast(Canvas shape, Material metal, int lit = 5, int face = 4, int shaded = 2) =>
        Cast(shape, (_, _) => new(metal, face), (_, _) => new(metal, lit), (_, _) => new(metal, shaded));
}
