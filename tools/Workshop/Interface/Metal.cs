using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Interface;

/// <summary>The one gold, the one stone and the one quill that all pieces of the interface are made of.</summary>
internal static class Metal
{
    /// <summary>k is the dark line, G to d the gold from light to dark.</summary>
    public const string KEY = "k=night0 G=gold6 g=gold4 d=gold2";

    /// <summary>The ring that holds the stone at a window's corner.</summary>
    public static readonly Canvas Ring = Stamp.Draw("#=gold4", """
        ..#####..
        .##...##.
        ##.....##
        #.......#
        #.......#
        #.......#
        ##.....##
        .##...##.
        ..#####..
        """);

    public static readonly Canvas Stone = Stamp.Draw("k=night0 A=sky6 B=sky5 b=sky4 c=sky3 d=sky2", """
        ..kkk..
        .kABbk.
        kABbbck
        kBbbcck
        kbbccdk
        .kccdk.
        ..kkk..
        """);

    /// <summary>The cut stone that marks what is chosen.</summary>
    public static readonly Canvas Gem = Stamp.Draw("k=night0 A=sky6 a=sky5 b=sky4 c=sky3 d=sky2", """
        ...k...
        ..kAk..
        .kAabk.
        kAabbck
        .kbcdk.
        ..kdk..
        ...k...
        """);

    public static readonly Canvas Quill = Stamp.Draw("k=night0 w=bone6 b=bone5 s=night5 d=night4 g=gold5 i=gold3", """
        ..kkkkk............
        .kwwwwbkk..........
        kwwbwwwwbkk........
        kdwwbwwwwbsk.......
        .kdwwbwwwwssk......
        .kdwwwbwwwsssk.....
        ..kdwwwbwwssssk....
        ..kkdwwwbwsssssk...
        ...kkdwwwbwssssk...
        .....kdwwwbwsssk...
        ......kkdwwwbwsk...
        ........kkkdwwgk...
        ...........kkkgik..
        ..............kgik.
        ...............kiik
        ................kkk
        """);

    /// <summary>A rule of any length: pointed ends, a line of light over a line of shade.</summary>
    public static Canvas Rule(int width) => new Canvas(width, 5).Rect(RuleLeft.Width, 1, width - 2 * RuleLeft.Width, 1, "gold4")
        .Row(RuleLeft.Width, 2, width - 2 * RuleLeft.Width, "gold2").Row(RuleLeft.Width, 3, width - 2 * RuleLeft.Width, "night0")
        .Draw(RuleLeft, 0, 0).Draw(RuleRight, width - RuleRight.Width, 0);

    public static readonly Canvas RuleLeft = Stamp.Draw(KEY, "..k\n.kG\nkGg\n.kd\n..k");
    public static readonly Canvas RuleRight = Stamp.Draw(KEY, "k..\nGk.\nggk\ndk.\nk..");
}
