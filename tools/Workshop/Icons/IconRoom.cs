/*
 * Writes the item sheet and the status icons itself, then lets three other classes draw and save
 * their own pictures.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Icons;

/// <summary>Everything small that stands beside a word.</summary>
public static class IconRoom
{
    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Icons/ItemIcons", ItemSheet.Draw());
        assets.Picture("Icons/bufficons", StatusIcons.Draw());
        SkillSheet.Fill(assets);
        MenuIcons.Fill(assets);
        PollSigns.Fill(assets);
    }
}
