/*
 * Looks at the sprites of the heroes in the running battle, not at their animation data alone. The
 * first test learns from the animation records which pictures make up the sign of an effect, then
 * searches the tree of nodes for them in each frame while the hero acts, is hurt and defends. The
 * second follows a hero who vanishes for an attack and fades back in.
 */
namespace Quillmere.Tests.Battle;

/// <summary>How the heroes are seen while they fight.</summary>
public sealed class PoseTests
{
    [Theory]
    [InlineData(CharacterBaseClass.Archer, SkillIds.DuvoElvenFocus, SkillIds.DuvoChargedShot, 0)] // her ring lies below her
    [InlineData(CharacterBaseClass.Warrior, SkillIds.AldricReflect, SkillIds.AldricMark, 1)] // the frost stands before him
    public void The_sign_of_an_effect_stays_whatever_its_bearer_does(CharacterBaseClass calling, SkillIds gives, SkillIds then, int layer)
    {
        using var fight = Sparring.Begin().AgainstDummies();
        var hero = fight.Hero(calling);
        fight.Use(hero, gives, hero).UntilTurnOf(hero);
        var stance = AnimationRecords.Find(hero.GetAnimationId(hero.DefaultAnimation))!;
        var sheet = ResourceUtility.LoadTexture("Battle", stance.TextureName)!;
        // The areas on the sheet that the given layer uses over all frames of the stance. Seeing
        // any one of them counts as seeing the sign.
        Rect[] sign = [.. stance.Frames.Select(frame => frame.Cells[layer].CellId).Distinct().Select(AreaOf)];

        fight.Battle.PlayerTurnHandler.Decide(() => hero.UseSkill(Fight.SkillOf(hero, then), [fight.Enemy]));
        Watch();
        hero.Damage(new Blow(1));
        Watch();
        hero.Defend();
        Watch();
        hero.RemoveStatusEffects(static effect => effect.ReflectSpells || effect.StatusEffectType == StatusEffectType.ElvenFocus);
        // Once the effect is gone the search must fail, which proves that it was the sign that
        // Watch had found.
        Assert.False(IsSeenIn(World.Roots));

        void Watch()
        {
            for (int frame = 0; frame < 90; frame++, fight.Game.Frames())
                Assert.True(IsSeenIn(World.Roots), $"It is gone for frame {frame}.");
        }

        // The sheet has five cells of 96 pixels to a row. Cell 7 is in column 2 and row 1, at
        // (192, 96) from the top.
        Rect AreaOf(int cell) => sheet.FromTop(new Rect(cell % 5 * 96, cell / 5 * 96, 96, 96));

        // An inactive node ends the search of its branch, since its children are not seen either.
        bool IsSeenIn(IEnumerable<Node> nodes) => nodes.Any(node => node.Active
            && ((node is Sprite { Shown: true, Cell: { } cell } && cell.Texture == sheet && sign.Contains(cell.Area)) || IsSeenIn(node.Children)));
    }

    [Fact]
    public void Whoever_has_struck_at_a_foes_side_comes_back_as_softly_as_they_left()
    {
        using var fight = Sparring.Begin().AgainstDummies();
        foreach (var hero in fight.Battle.Players)
        {
            fight.UntilTurnOf(hero).Battle.PlayerTurnHandler.Decide(() => hero.DoAttack(fight.Enemy));
            // The hero is still visible when the attack is chosen, so the vanishing has to be
            // awaited before the return.
            fight.Until(() => !hero.Visible).Until(() => hero.Visible);
            Assert.InRange(hero.Color.A, 0.1f, 0.4f);
            fight.Game.Seconds(0.15);
            Assert.Equal(Color.Neutral, hero.Color);
        }
    }
}
