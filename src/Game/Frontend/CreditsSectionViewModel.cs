namespace Quillmere;

internal enum CreditsAlignment
{
    /// <summary>Below the section before it.</summary>
    None = 0,
    UpperLeft = 1,
    BottomRight = 2,
}

/// <param name="Header">Empty: none.</param>
/// <param name="FullWidth">In the middle of the screen instead of its column.</param>
/// <param name="OpensWithAHeading">The first line is lettered like one.</param>
internal sealed record CreditsSectionViewModel(string Header, string[] Lines, int RowHeight = CreditsSection.ROW_HEIGHT,
    CreditsAlignment Alignment = CreditsAlignment.None, bool FullWidth = false, bool OpensWithAHeading = false);
