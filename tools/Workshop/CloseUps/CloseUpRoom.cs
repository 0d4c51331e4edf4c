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
        assets.Picture("Picture/" + VEIL, new Canvas(Title.View.WIDTH, Title.View.HEIGHT).Fill(((Ink)"night0").WithAlpha(190)));
        Print(assets, Material.Water, OstreyViews.All);
        Print(assets, Material.Blood, HollowViews.All);
        Print(assets, Material.Blood, EveningViews.All);
        Print(assets, Material.Teal, LastLaneViews.All);
        Print(assets, Material.Violet, ReplyViews.All);
        Print(assets, Material.Rose, WednesdayViews.All);
    }

    private static void Print(AssetFolder assets, Material frame, IEnumerable<(string Name, Canvas View)> views)
    {
        foreach (var (name, view) in views)
            assets.Picture("Picture/" + NameOf(name), ChapterRoom.PostageStamp(view, frame));
    }
}
