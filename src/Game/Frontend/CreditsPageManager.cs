namespace Quillmere;

/// <summary>The credits that scripts show over the running map, a page at a time.</summary>
public sealed class CreditsPageManager : IDisposable
{
    public const float DEFAULT_FADE_IN_TIME = 3;
    public const float DEFAULT_FADE_OUT_TIME = 2.75f;

    private CreditsPage? _activeCreditsPage;

    /// <summary>Until the last one has faded.</summary>
    public bool ShowsPage => _activeCreditsPage is { Disposed: false };

    /// <summary>Takes the place of the page before it. A name that no page has changes nothing.</summary>
    public void ShowCreditsPage(string name, float fadeInDuration)
    {
        if (!CreditsPages.ALL.TryGetValue(name, out var page))
            return;
        _activeCreditsPage?.Dispose();
        _activeCreditsPage = new CreditsPage(page.Columns, fadeInDuration, centerVertically: true, page.OverallHeader, page.ShowAlphaLayer);
    }

    /// <summary>A menu or somebody's words lie over the map, and the names would shine through.</summary>
    public void SetHidden(bool hidden)
    {
        if (_activeCreditsPage?.Visible == hidden)
            _activeCreditsPage.Visible = !hidden;
    }

    public void FadeOutPage(float fadeOutDuration) => _activeCreditsPage?.FadeOut(fadeOutDuration);

    public void Update() => _activeCreditsPage?.Update();

    public void Dispose()
    {
        _activeCreditsPage?.Dispose();
        _activeCreditsPage = null;
    }
}
