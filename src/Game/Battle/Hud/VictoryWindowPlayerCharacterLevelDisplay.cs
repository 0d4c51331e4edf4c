/*
 * Draws a hero's icon, level, experience bar and gain, and reads the level from the actor itself.
 * The owner first gives the actor experience, then calls DoLevelUp if the level has changed, and
 * Update to move the bar.
 */
namespace Quillmere;

/// <summary>One hero on the second page of a victory, with the bar that the experience runs into.</summary>
public sealed class VictoryWindowPlayerCharacterLevelDisplay : Composite
{
    private readonly TextBlock _levelLabel, _levelUp;
    private readonly ExperienceBar _experienceBar;

    public VictoryWindowPlayerCharacterLevelDisplay(int x, int y, int z, GameActor actor, int expGained)
    {
        // Has to come before ShowLevel, which reads it.
        Actor = actor;
        var green = GameFont.GetColor(SystemColor.ColorHeal);
        Own(SpriteUtility.CreateSprite(x, y, z, PlayerIconFactory.GetTurnWindowIcon(actor)));
        _levelLabel = Own(new TextBlock(x + 22, y, z + 1, ""));
        // Ends at x + 126 whatever its width, and stays empty until DoLevelUp fills it.
        _levelUp = Own(new TextBlock(width => x + 126 - width, y, z + 1, "", green));
        _experienceBar = Own(new ExperienceBar(actor, x + 16, y + 9, z, 110));
        Own(new TextBlock(x + 22, y + 18, z + 1, "", green)).SetText(BattleText.ExperienceGained, $"{expGained}");
        ShowLevel();
    }

    public GameActor Actor { get; }

    public void DoLevelUp()
    {
        ShowLevel();
        _levelUp.SetText(BattleText.LevelUp);
        AudioInterface.PlaySound("Flash2", 70);
    }

    public void Update() => _experienceBar.Update();

    private void ShowLevel() => _levelLabel.SetText(BattleText.Level, $"{Actor.Level}");
}
