/*
 * Supplies the prompt for choosing a difficulty and the names of the four modes, without saying
 * what they change.
 */
namespace Quillmere;

/// <summary>The choice of difficulty.</summary>
public static class NewGameText
{
    public const string Instructions = "Select a difficulty:";
    public const string DifficultyModeStory = "Story";
    public const string DifficultyModeNormal = "Normal";
    public const string DifficultyModeHard = "Hard";
    public const string DifficultyModeExpert = "Expert";
}
