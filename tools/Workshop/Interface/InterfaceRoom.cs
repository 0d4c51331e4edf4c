/*
 * Fills one AssetFolder with the pictures of the interface. The window ground, borders and joints
 * are stored here directly; the rest comes from the Fill methods of the other classes, which get
 * the same folder and return nothing.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>Windows and everything that stands in them, all of one gold, one stone and one deep blue.</summary>
public static class InterfaceRoom
{
    public static void Fill(AssetFolder assets)
    {
        assets.Picture("System/system3", WindowSkin.Draw());
        assets.Picture("Menus/Pixel", new Canvas(1, 1).Fill("plain6"));
        assets.Picture("Menus/MenuBorderLowRes", Frames.Ornate());
        assets.Picture("Menus/MenuBorderPlainLowRes", Frames.Plain());
        // The name tells the side: standing is true for left and right, last for bottom and right.
        assets.Picture("Menus/Menu_TopJoint", Frames.Joint(standing: false, last: false));
        assets.Picture("Menus/Menu_BottomJoint", Frames.Joint(standing: false, last: true));
        assets.Picture("Menus/Menu_LeftJoint", Frames.Joint(standing: true, last: false));
        assets.Picture("Menus/Menu_RightJoint", Frames.Joint(standing: true, last: true));
        Controls.Fill(assets);
        Tabs.Fill(assets);
        Bars.Fill(assets);
        CraftingPieces.Fill(assets);
        SkillPieces.Fill(assets);
        BattleStrips.Fill(assets);
        Buttons.ButtonPictures.Fill(assets);
        TouchControls.Fill(assets);
    }
}
