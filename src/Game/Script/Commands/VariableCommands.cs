/*
 * Carries out the script commands that set switches, variables and the timer of the map. Both
 * loops get their range of ids from Targets, which checks it before anything is written. For
 * variables, Operand first fetches a single number from the source that the command names, and
 * Calculate then joins it to the old value of each target. An unknown source counts as 0, and so
 * does a missing actor or character.
 */
namespace Quillmere;

/// <summary>What scripts remember and count, and the clock that they show.</summary>
internal static class VariableCommands
{
    internal static void CommandControlSwitches(GameInterpreter script, EventCommand command)
    {
        var (first, last) = Targets(command);
        // Flipping looks at each switch by itself: a range that stands at on, off, on becomes off,
        // on, off.
        for (int id = first; id <= last; id++)
            MainData.SetSwitch(id, command[3] switch
            {
                0 => true,
                2 => !MainData.GetSwitch(id),
                _ => false,
            });
    }

    internal static void CommandControlVariables(GameInterpreter script, EventCommand command)
    {
        // Fetched once and before the loop, so that a random number is the same for the whole
        // range and a target that is also the operand can't change it midway. With variables 1 to
        // 3 at 5, 6 and 7, adding variable 1 gives 10, 11 and 12.
        int operand = Operand(script, command);
        var (first, last) = Targets(command);
        for (int id = first; id <= last; id++)
            MainData.SetVariable(id, Calculate(command[3], MainData.GetVariable(id), operand));
    }

    internal static void CommandTimerOperation(GameInterpreter script, EventCommand command)
    {
        var map = GameMap.Instance!;
        switch (command[0])
        {
            case 0: map.SetTimer(GameInterpreter.ValueOrVariable(command[1], command[2])); break;
            case 1: map.StartTimer(); break;
            default: map.StopTimer(); break;
        }
    }

    /// <summary>One id, all from one to another, or the one that a variable holds.</summary>
    private static (int First, int Last) Targets(EventCommand command)
    {
        // An unknown kind gives 1 to 0, which passes the check below and lets the callers' loops
        // run not even once. A range that stands the wrong way round, such as 5 to 3, does nothing
        // in the same way.
        var (first, last) = command[0] switch
        {
            0 => (command[1], command[1]),
            1 => (command[1], command[2]),
            2 => (MainData.GetVariable(command[1]), MainData.GetVariable(command[1])),
            _ => (1, 0),
        };
        // The two ends are enough to check, as the other ids lie between them. A variable that
        // holds 0 can't name a target: this throws before the first write.
        return first >= 1 && last <= MainData.HIGHEST_ID ? (first, last)
            : throw new ScriptException($"switches and variables have numbers from 1 to {MainData.HIGHEST_ID}, not {first} to {last}");
    }

    /// <summary>
    /// Source 2 goes through two variables: when variable 7 holds 12, the operand is what variable
    /// 12 holds.
    /// </summary>
    private static int Operand(GameInterpreter script, EventCommand command) => command[4] switch
    {
        0 => command[5],
        1 => MainData.GetVariable(command[5]),
        2 => MainData.GetVariable(MainData.GetVariable(command[5])),
        3 => RandomNumber(command[5], command[6]),
        4 => NumberOfItem(command[5], command[6]),
        5 => PropertyOfActor(command[5], command[6]),
        6 => script.GetCharacter(command[5]) is { } character ? PropertyOf(character, command[6]) : 0,
        7 => command[5] switch
        {
            0 => MainData.PlayerData.Gold,
            2 => MainData.PlayerData.Party.Length,
            _ => 0,
        },
        _ => 0,
    };

    // In long numbers, for the lowest number divided by -1 has no place among the others.
    private static int Calculate(int operation, int variable, int operand) => operation switch
    {
        0 => operand,
        1 => variable + operand,
        2 => variable - operand,
        3 => variable * operand,
        4 => operand == 0 ? variable : (int)((long)variable / operand),
        5 => operand == 0 ? 0 : (int)((long)variable % operand),
        _ => variable,
    };

    // Both ends can come up, in whichever order they stand.
    private static int RandomNumber(int one, int other) => Dice.Range(Math.Min(one, other), Math.Min(Math.Max(one, other), int.MaxValue - 1) + 1);

    private static int NumberOfItem(int item, int where) => where switch
    {
        0 => MainData.PlayerData.TotalOfItem(item),
        1 => MainData.PlayerData.TotalOfItemEquipped(item),
        _ => 0,
    };

    private static int PropertyOfActor(int id, int property)
    {
        // An id that the database doesn't know gives 0 before the actor is asked for.
        if (Database.Actors.Find(id) == null)
            return 0;
        var actor = PartyCommands.Actor(id);
        // The casts cut Mp and MaxMp down to whole numbers. An empty equipment slot gives 0, as
        // does an unknown property.
        return property switch
        {
            0 => actor.Level,
            1 => actor.Experience,
            2 => actor.Hp,
            3 => (int)actor.Mp,
            4 => actor.MaxHp,
            5 => (int)actor.MaxMp,
            6 or 8 => actor.Power,
            7 => actor.Defense,
            9 => actor.Agility,
            10 => actor.Weapon?.Id ?? 0,
            11 => actor.Shield?.Id ?? 0,
            12 => actor.Armor?.Id ?? 0,
            13 => actor.Helmet?.Id ?? 0,
            14 => actor.Accessory?.Id ?? 0,
            _ => 0,
        };
    }

    private static int PropertyOf(GameCharacter character, int property) => property switch
    {
        0 => character.MapId,
        1 => character.X,
        2 => character.Y,
        3 => character.SpriteDirection switch
        {
            Direction.Up => 8,
            Direction.Right => 6,
            Direction.Down => 2,
            _ => 4,
        },
        4 => character.ScreenX,
        5 => character.ScreenY,
        _ => 0,
    };
}
