namespace Quillmere.Tests.Battle;

/// <summary>How the heroes are seen while they fight.</summary>
public sealed class PoseTests
{
    [Fact]
    public void Whoever_has_struck_at_a_foes_side_comes_back_as_softly_as_they_left()
    {
        using var fight = Sparring.Begin().AgainstDummies();
        foreach (var hero in fight.Battle.Players)
        {
            fight.UntilTurnOf(hero).Battle.PlayerTurnHandler.Decide(() => hero.DoAttack(fight.Enemy));
            fight.Until(() => !hero.Visible).Until(() => hero.Visible);
            Assert.InRange(hero.Color.A, 0.1f, 0.4f);
            fight.Game.Seconds(0.15);
            Assert.Equal(Color.Neutral, hero.Color);
        }
    }
}
