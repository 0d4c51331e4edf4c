namespace Quillmere;

/// <summary>The small signs of the four heroes.</summary>
public static class PlayerIconFactory
{
    public static Texture? GetTurnWindowIcon(GameActor actor) => ResourceUtility.LoadTexture("Icons", "Battle Window Icon - " + BearerOfArms(actor));

    public static Texture? GetUltBarIcon(GameActor actor) => ResourceUtility.LoadTexture("Icons", "UltBarIcon - " + BearerOfArms(actor));

    /// <summary>Signs show what somebody fights with, and a Berserker has put the gate down.</summary>
    public static string BearerOfArms(GameActor actor) =>
        actor.SpecializationClass == CharacterSpecializationClass.Berserker ? "Berserker" : actor.Hero;
}
