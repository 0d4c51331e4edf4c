namespace Quillmere;

/// <summary>The forms that builds for testers have.</summary>
public interface ITesterForms
{
    /// <summary>Clears <see cref="PlayerSettings.ShowingBugReport"/> when it closes.</summary>
    void ShowBugReport(string title, string description);

    /// <summary>Clears <see cref="PlayerSettings.ShowingLqaTools"/> when it closes.</summary>
    void ShowLqaTools();
}
