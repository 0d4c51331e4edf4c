namespace Quillmere;

/// <summary>A frame around what is selected, cut from the windows' skin.</summary>
public sealed class WindowCursor : IPart
{
    private const int CORNER = 8;
    private const int SKIN_X = 64, SKIN_Y = 48, SKIN_SIZE = 32;

    // What is selected ends in a letter; the frame leaves it some air.
    private const int OVER_THE_RIGHT = 4;

    private readonly List<WindowSprite> _sprites = [];

    /// <param name="parent">What the frame moves and hides with.</param>
    /// <param name="parentZ">The frame lies one above it.</param>
    public WindowCursor(Node parent, int parentZ)
    {
        var skin = ResourceUtility.LoadTexture("System", "system3");
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if ((row, column) != (1, 1))
                    Add(row, column);
        Visible = true;

        void Add(int row, int column)
        {
            var (left, width) = Cut(column, SKIN_SIZE);
            var (top, height) = Cut(row, SKIN_SIZE);
            var source = new Rect(SKIN_X + left, SKIN_Y + SKIN_SIZE - top - height, width, height);
            _sprites.Add(new WindowSprite("Cursor", parent, skin, source, parentZ + 1, (_, _, windowWidth, windowHeight) =>
            {
                var (x, placeWidth) = Cut(column, windowWidth + OVER_THE_RIGHT);
                var (y, placeHeight) = Cut(row, windowHeight);
                return new Rect(x, y, placeWidth, placeHeight);
            }));
        }
    }

    public bool Visible
    {
        get;
        set
        {
            field = value;
            foreach (var sprite in _sprites)
                sprite.Visible = value;
        }
    }

    public void SetBounds(int x, int y, int width, int height)
    {
        foreach (var sprite in _sprites)
            sprite.UpdatePositionAndBounds(x, y, width, height);
    }

    public void Dispose()
    {
        foreach (var sprite in _sprites)
            sprite.Destroy();
    }

    /// <summary>The first corner, the side or the last corner of a length.</summary>
    private static (int Start, int Length) Cut(int part, int length) => part switch
    {
        0 => (0, CORNER),
        1 => (CORNER, length - 2 * CORNER),
        _ => (length - CORNER, CORNER),
    };
}
