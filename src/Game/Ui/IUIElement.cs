namespace Quillmere;

/// <summary>What a screen is made of. Its owner updates it once an update and disposes it with the screen.</summary>
public interface IUIElement : IPart
{
    bool Active { get; set; }

    void Update();
}

/// <summary>A row of a scrolling list.</summary>
public interface IListItemDisplay : IUIElement
{
    /// <summary>From 0 to 255.</summary>
    int Opacity { get; set; }

    Node TextNode { get; }

    float Y { get; set; }

    /// <summary>0 leaves the distance between rows to the list.</summary>
    int TextHeight { get; }

    void SetColor(Color color);

    void SetText(string? text, SystemColor color, params string[]? parameters);

    void SetText(string? text, Color color, params string[]? parameters);
}

/// <summary>A cell whose colour its grid changes.</summary>
public interface IColorableText
{
    void SetColor(Color color);
}

/// <summary>What a row of settings can select.</summary>
public interface ISelectableUIElement : IUIElement;
