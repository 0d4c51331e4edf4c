using SkiaSharp;

namespace Quillmere.Desktop;

/// <summary>What the window's picture is painted on.</summary>
internal interface IScreen : IDisposable
{
    bool OnGraphicsCard { get; }

    bool VerticalSync { set; }

    /// <summary>A canvas of the window's present size.</summary>
    SKCanvas Begin(Resolution size);

    /// <summary>Gets ready for all that will be painted, where that takes time.</summary>
    void Rehearse();

    /// <summary>Shows what was painted since <see cref="Begin"/>.</summary>
    void Show();
}
