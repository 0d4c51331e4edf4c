/*
 * Cuts a 64-pixel square out of the given picture, centres the initial on it and clears what lies
 * outside the rounded corners.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Title;

/// <summary>What the window, the task bar and the desktop show: the golden initial over the mere.</summary>
internal static class GameIcon
{
    private const int SIZE = 64, CORNER = 9;
    private const int LEFT = 190, TOP = 120;

    public static Canvas Paint(Canvas mere)
    {
        var initial = NameLettering.Initial();
        var icon = mere.Cut(LEFT, TOP, SIZE, SIZE).Draw(initial, (SIZE - initial.Width) / 2, (SIZE - initial.Height) / 2);
        return icon.Map((x, y, ink) => IsInside(x, y) ? ink : Ink.None);
    }

    /// <summary>
    /// Measures how far the pixel's middle lies beyond 23 from the centre each way. Corner pixel
    /// 0,0 gives 8.5 twice, 144.5 against 81: outside.
    /// </summary>
    private static bool IsInside(int x, int y)
    {
        double beyondX = Math.Max(0, Math.Abs(x + 0.5 - SIZE / 2) - (SIZE / 2 - CORNER));
        double beyondY = Math.Max(0, Math.Abs(y + 0.5 - SIZE / 2) - (SIZE / 2 - CORNER));
        return beyondX * beyondX + beyondY * beyondY <= CORNER * CORNER;
    }
}
