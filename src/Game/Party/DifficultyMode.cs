/*
 * Gives the difficulty modes fixed numbers, with Normal as the default value.
 */
namespace Quillmere;

public enum DifficultyMode { Normal = 0, Story = 1, Hard = 2, Expert = 3 }
