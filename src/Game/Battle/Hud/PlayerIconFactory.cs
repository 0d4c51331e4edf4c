namespace Quillmere;

/// <summary>The small signs of the four heroes.</summary>
public static class PlayerIconFactory
{
    private static readonly string[] HEROES = ["Duvo Vessane", "Aldric Rowan", "Mira Senn", "Corin Elmere"];

    public static Texture? GetTurnWindowIcon(string playerName) => HEROES.Contains(playerName)
        ? ResourceUtility.LoadTexture("Icons", "Battle Window Icon - " + playerName.Split(' ')[0])
        : throw new InvalidDataException("Actor turn icon not found for name: " + playerName);

    public static Texture? GetUltBarIcon(CharacterBaseClass hero) => ResourceUtility.LoadTexture("Icons", hero switch
    {
        CharacterBaseClass.Archer => "UltBarIcon - Duvo",
        CharacterBaseClass.Warrior => "UltBarIcon - Aldric",
        CharacterBaseClass.Bard => "UltBarIcon - Corin",
        _ => "UltBarIcon - Mira",
    });
}
