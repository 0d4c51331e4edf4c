/*
 * Answers the yes-or-no questions on which a script branches. Holds picks the question by the
 * first parameter and compares switches, variables, the party or a character on the map with the
 * parameters after it. Questions about one actor go on to HoldsFor, which picks again by the third
 * parameter. A code that neither switch lists is answered with false.
 */
namespace Quillmere;

/// <summary>What the branches of a script can ask.</summary>
public static class ScriptConditions
{
    /// <summary>Of the questions about an actor, the one for the class that was chosen. 0 is none yet.</summary>
    public const int HAS_THE_CLASS = 20;

    /// <summary>
    /// For switches and items the third parameter turns the question round: 0 asks whether it is
    /// so, another number whether it is not. With 0, 5, 1 the test holds while switch 5 is off.
    /// </summary>
    internal static bool Holds(GameInterpreter script, EventCommand test) => test[0] switch
    {
        0 => MainData.GetSwitch(test[1]) == (test[2] == 0),
        1 => Enum.IsDefined((ComparisonOperator)test[4])
            && ((ComparisonOperator)test[4]).Holds(MainData.GetVariable(test[1]), test[2] == 0 ? test[3] : MainData.GetVariable(test[3])),
        3 => test[2] == 0 ? MainData.PlayerData.Gold >= test[1] : MainData.PlayerData.Gold <= test[1],
        4 => (MainData.PlayerData.TotalOfItem(test[1]) + MainData.PlayerData.TotalOfItemEquipped(test[1]) > 0) == (test[2] == 0),
        5 => HoldsFor(test[1], test),
        6 => script.GetCharacter(test[1])?.SpriteDirection == (Direction)test[2],
        8 => script.WasStartedByActionButton,
        _ => false,
    };

    private static bool HoldsFor(int actor, EventCommand test) => test[2] switch
    {
        0 => MainData.PlayerData.IsActorInParty(actor),
        1 => PartyCommands.Actor(actor).Name == test.CommandText,
        2 => PartyCommands.Actor(actor).Level >= test[3],
        3 => PartyCommands.Actor(actor).Hp >= test[3],
        5 => PartyCommands.Actor(actor).Wears(test[3]),
        HAS_THE_CLASS => PartyCommands.Actor(actor).SpecializationClass == (CharacterSpecializationClass)test[3],
        _ => false,
    };
}
