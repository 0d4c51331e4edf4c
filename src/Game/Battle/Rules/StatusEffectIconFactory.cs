namespace Quillmere;

/// <summary>The small pictures of injuries and of everything else that changes a fighter.</summary>
public static class StatusEffectIconFactory
{
    /// <param name="spriteRect">Counted from the TOP of the sheet, as <see cref="StatModifier.IconRect"/> is.</param>
    public static Cell? CreateIconSprite(Rect spriteRect) => ResourceUtility.LoadTexture("Icons", "bufficons") is { } sheet
        ? new Cell(sheet, sheet.FromTop(spriteRect))
        : null;
}
