namespace Quillmere;

/// <summary>The small signs of the four heroes.</summary>
public static class PlayerIconFactory
{
    private static readonly string[] HEROES = ["Duvo Vessane", "Aldric Rowan", "Mira Senn", "Corin Elmere"];

    public static Texture? GetTurnWindowIcon(GameActor actor) => HEROES.Contains(actor.Name)
        ? ResourceUtility.LoadTexture("Icons", "Battle Window Icon - " + BearerOfArms(actor, actor.Name.Split(' ')[0]))
        : throw new InvalidDataException("Actor turn icon not found for name: " + actor.Name);

    /// <summary>Signs show what somebody fights with, and a Berserker has put the gate down.</summary>
    public static string BearerOfArms(GameActor actor, string name) =>
        actor.SpecializationClass == CharacterSpecializationClass.Berserker ? "Berserker" : name;

    public static Texture? GetUltBarIcon(GameActor actor) => ResourceUtility.LoadTexture("Icons", "UltBarIcon - " + BearerOfArms(actor, actor.BaseClass switch
    {
        CharacterBaseClass.Archer => "Duvo",
        CharacterBaseClass.Warrior => "Aldric",
        CharacterBaseClass.Bard => "Corin",
        _ => "Mira",
    }));
}
