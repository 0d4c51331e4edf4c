namespace Quillmere.Workshop.Maps;

/// <summary>A map on which the first rain is seen to begin.</summary>
internal abstract class RainPage(int id, int columns, int rows) : MapPage(id, columns, rows)
{
    protected const int UNSEEN = 100;

    private const int DROP = 40;

    /// <summary>It gathers, falls slowly enough to be watched, and bursts. Places are those of the view's pictures.</summary>
    protected void OneDrop(int x, int from, int to)
    {
        const int TAIL = 12, SPRAY = 3;
        var across = RainView.Across(x);
        ShowPicture(DROP, RainView.DROP, across, from, UNSEEN);
        MovePicture(DROP, across, from + 4, 0.7);
        MovePicture(DROP, across, to - TAIL, 0.7);
        ShowPicture(DROP, RainView.SPLASH, across, to - SPRAY);
        Sound("ink drips", 80, 130);
        Wait(0.2);
        MovePicture(DROP, across, to - 2 * SPRAY, 0.5, transparency: UNSEEN);
        ErasePicture(DROP);
    }
}
