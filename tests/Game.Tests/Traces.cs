using SkiaSharp;

namespace Quillmere.Tests;

/// <summary>What a screen costs and what it leaves behind.</summary>
internal static class Traces
{
    /// <summary>The bytes that a second of the game takes while nobody touches it, drawing included.</summary>
    /// <param name="warmUp">Frames until everything has come to rest.</param>
    internal static long AllocatedWhileIdle(int warmUp = 60)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Display.Width, Display.Height));
        Run(warmUp);
        // What happens for the first time may take something once.
        long first = Measure();
        return first == 0 ? 0 : Measure();

        long Measure()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Run(60);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Run(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Host.Frame(GameRun.FRAME);
                if (i % 20 == 0)
                    Camera.Main!.Draw(surface.Canvas);
            }
        }
    }

    internal static IEnumerable<T> All<T>() where T : Node
    {
        return World.Roots.SelectMany(Family).OfType<T>();

        static IEnumerable<Node> Family(Node node) => node.Children.SelectMany(Family).Prepend(node);
    }

    /// <summary>All nodes, and those of them that can be seen. Texts lend their labels again, so a few stay, hidden.</summary>
    internal static (int All, int Active) CountNodes()
    {
        int all = 0, active = 0;
        foreach (var root in World.Roots)
            Visit(root);
        return (all, active);

        void Visit(Node node)
        {
            all++;
            if (node.ActiveInWorld)
                active++;
            foreach (var child in node.Children)
                Visit(child);
        }
    }
}
