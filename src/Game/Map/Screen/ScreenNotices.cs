/*
 * Keeps one banner, a stack of notices in the corner and a stack of floating ones that are given
 * the player. A new notice in a stack takes the lowest free place, and the others stay where they
 * are. Update moves them all on and drops the disposed ones from the lists, which frees their
 * places. Clear disposes of whatever is left.
 */
namespace Quillmere;

/// <summary>What the player is told without being stopped. The scene that shows the screen moves these on.</summary>
internal sealed class ScreenNotices
{
    private const int CORNER_DISTANCE = 21, CORNER_TOP = 2, CORNER_HEIGHT = 20;

    // More don't fit the screen.
    private const int MOST_IN_CORNER = 11;

    private readonly List<Notification> _cornerNotifications = [];
    private readonly List<FloatingNotification> _floatingNotifications = [];
    private BannerNotification? _bannerNotification;

    internal void ShowBanner(string text, params string[] parameters)
    {
        // The banner is made when first needed and then used again for later texts, until Clear
        // drops it.
        _bannerNotification ??= new BannerNotification();
        _bannerNotification.ShowNotification(text, parameters);
    }

    internal void AddToCorner(string text, bool longDuration, params string[] textParameters) =>
        AddToCorner(null, text, 0, longDuration, textParameters);

    internal void AddToCorner(Cell? icon, string text, int quantity, bool longDuration, params string[] textParameters)
    {
        int place = FreePlace(_cornerNotifications);
        // Places run from 0 to 10. When all are taken the new notice is dropped, not kept for
        // later.
        if (place >= MOST_IN_CORNER)
            return;
        // A single thing, or none, is shown without a number.
        string number = quantity > 1 ? quantity.ToString(PlayerSettings.CultureInfo) : "";
        // Each place is one unit higher than its notice, which leaves a gap: place 0 starts at 2,
        // place 1 at 23 and place 10 at 212.
        _cornerNotifications.Add(new Notification(GameScreen.MinScreenX, place * CORNER_DISTANCE + CORNER_TOP, (int)ZLayer.FloatingNotifications, CORNER_HEIGHT,
            text, icon, number, place, longDuration, textParameters));
    }

    internal void AddFloating(string text, Cell? icon = null, int quantity = 0) =>
        _floatingNotifications.Add(new FloatingNotification(MainData.GamePlayer, text, icon, quantity, FreePlace(_floatingNotifications)));

    internal void Update()
    {
        _bannerNotification?.Update();
        ListUtility.UpdateAndRemoveDisposedObjectsFromList(_floatingNotifications);
        ListUtility.UpdateAndRemoveDisposedObjectsFromList(_cornerNotifications);
    }

    /// <summary>Nobody can read them below something else.</summary>
    internal void SetVisible(bool visible)
    {
        _bannerNotification?.Visible = visible;
        // Reaches only the notices there are now; one added later isn't touched by this call.
        _floatingNotifications.ForEach(notice => notice.Visible = visible);
        _cornerNotifications.ForEach(notice => notice.Visible = visible);
    }

    internal void Clear()
    {
        _floatingNotifications.ForEach(static notice => notice.Dispose());
        _floatingNotifications.Clear();
        _cornerNotifications.ForEach(static notice => notice.Dispose());
        _cornerNotifications.Clear();
        _bannerNotification?.Dispose();
        _bannerNotification = null;
    }

    /// <summary>The first place that none of the notices has.</summary>
    internal static int FreePlace<T>(List<T> notices) where T : IStackedNotice
    {
        // With places 0, 1 and 3 taken the result is 2, and an empty list gives 0. The search ends
        // because each notice holds just one place.
        int place = 0;
        while (notices.Exists(notice => notice.ScreenPosition == place))
            place++;
        return place;
    }
}
