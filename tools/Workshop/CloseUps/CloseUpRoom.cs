using Quillmere.Workshop.Chapters;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.CloseUps;

/// <summary>What a figure on a map is too small to show: a hand, a letter, a face. Each is a stamp that ends above the window for words.</summary>
public static class CloseUpRoom
{
    public const int WIDE = 288, HIGH = 138, MIDDLE_ON_SCREEN = 81;
    public const string VEIL = "Close Veil";

    public static string NameOf(string view) => $"Close {view}";

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Picture/" + VEIL, Veil());
        Print(assets, Material.Water, OstreyViews.All);
        Print(assets, Material.Blood, HollowViews.All);
        Print(assets, Material.Blood, EveningViews.All);
        Print(assets, Material.Teal, LastLaneViews.All);
        Print(assets, Material.Violet, ReplyViews.All);
        Print(assets, Material.Rose, WednesdayViews.All);
    }

    /// <summary>The stamp throws a shadow on it, or feet would peep out between the stamp and the window.</summary>
    private static Canvas Veil()
    {
        const int SHADOW = 4;
        var (veil, stamp) = (new Canvas(Title.View.WIDTH, Title.View.HEIGHT).Fill(((Ink)"night0").WithAlpha(190)),
            ChapterRoom.PostageStamp(new Canvas(WIDE, HIGH), Material.Water));
        return veil.Rect((veil.Width - stamp.Width) / 2 + SHADOW, MIDDLE_ON_SCREEN - stamp.Height / 2 + SHADOW, stamp.Width, stamp.Height, "night0");
    }

    private static void Print(AssetFolder assets, Material frame, IEnumerable<(string Name, Canvas View)> views)
    {
        foreach (var (name, view) in views)
            assets.Picture("Picture/" + NameOf(name), ChapterRoom.PostageStamp(view, frame));
    }
}
