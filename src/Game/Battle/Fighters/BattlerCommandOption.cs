/*
 * Offers the rows of the command window, each a command with its text, and picks those that a
 * difficulty gets.
 */
namespace Quillmere;

public enum BattleCommandType { Attack = 0, Skills = 1, Defend = 2, Item = 3, Escape = 4, Status = 5, Wait = 6, StoryMode = 7 }

/// <summary>A row of the command window.</summary>
public sealed record BattlerCommandOption(BattleCommandType CommandType, string Text)
{
    /// <summary>
    /// In the order in which On returns them, which isn't that of the enum's numbers. Story mode
    /// must stay last, because On cuts it off by its place.
    /// </summary>
    private static readonly BattlerCommandOption[] ALL =
    [
        new(BattleCommandType.Attack, BattleText.PlayerTurnOptionAttack),
        new(BattleCommandType.Skills, BattleText.PlayerTurnOptionSkills),
        new(BattleCommandType.Item, BattleText.PlayerTurnOptionItems),
        new(BattleCommandType.Defend, BattleText.PlayerTurnOptionDefend),
        new(BattleCommandType.Escape, BattleText.PlayerTurnOptionEscape),
        new(BattleCommandType.Wait, BattleText.PlayerTurnOptionWait),
        new(BattleCommandType.Status, BattleText.PlayerTurnOptionStatus),
        new(BattleCommandType.StoryMode, BattleText.PlayerTurnOptionStoryMode),
    ];

    /// <summary>
    /// Other difficulties than story get a new array of the first seven rows.
    /// </summary>
    public static IReadOnlyList<BattlerCommandOption> On(DifficultyMode difficulty) => difficulty == DifficultyMode.Story ? ALL : ALL[..^1];

    public override string ToString() => Text;
}
