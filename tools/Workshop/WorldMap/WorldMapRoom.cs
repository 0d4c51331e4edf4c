using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.WorldMap;

/// <summary>The land as one sees it on the map screen, and the marks that are put on it.</summary>
public static class WorldMapRoom
{
    /// <summary>The map is mostly seen at half its size, so every pixel is painted two wide.</summary>
    public const int PIXEL = 2;

    public static void Fill(AssetFolder assets)
    {
        assets.Picture("Menus/MapGreen", MainLand.Paint().Enlarged(PIXEL));
        assets.Picture("Menus/MapSnow", SnowLand.Paint().Enlarged(PIXEL));
        // its nib, in the lower left corner, is what marks the place at every zoom
        assets.Picture("Picture/Map - TeleportIcon", Stamp.Draw("k=night0 w=bone6 b=bone5 s=rose5 r=blood4 g=gold5 i=gold3", """
            .........kkkkkk.
            ........kwwwwrk.
            .......kwwwbrsk.
            ......kwwwbrssk.
            ......kwwbrssk..
            .....kwwbwrssk..
            .....kwbwwrsk...
            ....kwbwwwsk....
            ....kbwwwwk.....
            ....kwwwkk......
            ...kgwkk........
            ...kgik.........
            ..kgik..........
            .kgik...........
            .kik............
            kik.............
            """));
        assets.Picture("Menus/MapPlayerIcon", Stamp.Draw("k=night0 w=bone6 a=blood5 b=blood4 c=blood2", """
            .kk.....
            kwwkk...
            kwaakkk.
            kwaabbak
            kwabbbck
            kabbcck.
            kbbckk..
            .kkk....
            """));
    }
}
