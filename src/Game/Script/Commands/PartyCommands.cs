/*
 * Carries out the script commands that change gold, membership, experience, levels and the looks
 * of party members. The methods read their numbers from the command and change the shared player
 * data directly. Those that name an actor check the id against the database first, so an unknown
 * one stops the script with a ScriptException before anything changes.
 */
namespace Quillmere;

/// <summary>Who is in the party, and what the members are like.</summary>
internal static class PartyCommands
{
    /// <summary>Also someone who has yet to join.</summary>
    internal static GameActor Actor(int id) =>
        Database.Actors.Find(id) != null ? MainData.PlayerData.GetActor(id) : throw new ScriptException($"there is no actor {id}");

    internal static void CommandChangeGold(GameInterpreter script, EventCommand command)
    {
        int amount = GameInterpreter.OperateValue(command[0], command[1], command[2]);
        var player = MainData.PlayerData;
        // Adds as long and then clamps, so 2,000,000,000 plus 1,000,000,000 stops at 2,147,483,647
        // instead of wrapping to a negative sum. Gold below zero is allowed.
        player.Gold = (int)Math.Clamp((long)player.Gold + amount, int.MinValue, int.MaxValue);
        // Shows the amount asked for, which is more than was really added when the clamp took
        // hold.
        script.Screen.AddCornerNotification(ResourceUtility.LoadTexture("Icons", "Coins")?.Whole, "{0} Coins", 0, longDuration: false,
            amount.ToString(PlayerSettings.CultureInfo));
    }

    internal static void CommandChangePartyMember(GameInterpreter script, EventCommand command)
    {
        // The second parameter tells whether the third is the id itself (0) or the variable that
        // holds it.
        int id = command[1] == 0 ? command[2] : MainData.GetVariable(command[2]);
        if (Database.Actors.Find(id) == null)
            throw new ScriptException($"there is no actor {id}");
        if (command[0] == 0)
            MainData.PlayerData.AddActor(id);
        else
            MainData.PlayerData.RemoveActor(id);
    }

    internal static void CommandChangeExp(GameInterpreter script, EventCommand command) =>
        MainData.PlayerData.AddExperience(GameInterpreter.OperateValue(command[2], command[3], command[4]));

    /// <summary>
    /// Treats the fifth parameter as the level to reach, not as levels to add: from 5 to 8 adds 3.
    /// A member already at or above it stays as he is, and so does the party when nobody has the
    /// class. The first member of that class is the only one considered.
    /// </summary>
    internal static void CommandChangeLevel(GameInterpreter script, EventCommand command)
    {
        foreach (var actor in MainData.PlayerData.Party)
            if ((int)actor.BaseCharacterClassId == command[1])
            {
                if (command[4] > actor.Level)
                    actor.AddLevels(command[4] - actor.Level);
                return;
            }
    }

    internal static void CommandChangeHeroName(GameInterpreter script, EventCommand command) => Actor(command[0]).Name = command.CommandText;

    internal static void CommandChangeActorGraphic(GameInterpreter script, EventCommand command)
    {
        var actor = Actor(command[0]);
        actor.SpriteTextureName = command.CommandText;
        actor.SpriteIndex = command[1];
        actor.SpriteTransparent = command[2] != 0;
        // Comes after the three fields are set, so that the refresh finds the new look complete.
        MainData.GamePlayer.Refresh();
    }

    internal static void CommandChangeActorFace(GameInterpreter script, EventCommand command)
    {
        var actor = Actor(command[0]);
        actor.FaceTextureName = command.CommandText;
        actor.FaceIndex = command[1];
    }
}
