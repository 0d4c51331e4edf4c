/*
 * Ties the codes of script commands to the methods that carry them out, and runs the line at
 * _index through two tables. COMMANDS holds what is done after one call, LONG_COMMANDS what may
 * ask for another update. ExecuteCommand looks into the long table first and gives its answer
 * back; it doesn't step to the next line itself, though a command may move _index. When a line
 * fails, GoPast reports it and puts _index behind it.
 */
using static Quillmere.CharacterCommands;
using static Quillmere.PartyCommands;
using static Quillmere.PictureCommands;
using static Quillmere.PlaceCommands;
using static Quillmere.ScreenCommands;
using static Quillmere.SoundCommands;
using static Quillmere.VariableCommands;

namespace Quillmere;

/// <summary>What each code of a script does. A code that stands in neither table does nothing: it only marks a place.</summary>
public sealed partial class GameInterpreter
{
    /// <summary>
    /// For commands that are done after one call and so have nothing to answer. The script comes in
    /// as an argument, so that one static table can serve all interpreters.
    /// </summary>
    private delegate void Command(GameInterpreter script, EventCommand command);

    /// <returns>False when the command wants to run again in the next update.</returns>
    private delegate bool LongCommand(GameInterpreter script, EventCommand command);

    /// <summary>
    /// Entries that need the script's own state call an instance method on the script they are
    /// given. EndEventProcessing sets _index to the length of the list, which ExecuteCommand takes
    /// for the end at its next call. The complaints of unsupported commands are put together when
    /// the command runs and not when the table is built, for only then is the event known.
    /// </summary>
    private static readonly Dictionary<EventCode, Command> COMMANDS = new()
    {
        [EventCode.DisplayTextSettings] = CommandMessageOptions,

        [EventCode.ControlSwitches] = CommandControlSwitches,
        [EventCode.ControlVariables] = CommandControlVariables,
        [EventCode.ControlTimer] = CommandTimerOperation,

        [EventCode.ChangeGold] = CommandChangeGold,
        [EventCode.ChangePartyMember] = CommandChangePartyMember,
        [EventCode.ChangeExp] = CommandChangeExp,
        [EventCode.ChangeLevel] = CommandChangeLevel,
        [EventCode.ChangeActorName] = CommandChangeHeroName,
        [EventCode.ChangeActorGraphic] = CommandChangeActorGraphic,
        [EventCode.ChangeActorFaceset] = CommandChangeActorFace,

        [EventCode.GetPlayerLocation] = CommandMemorizeLocation,
        [EventCode.SetEventLocation] = CommandSetEventLocation,
        [EventCode.SwapEventLocation] = CommandTradeEventLocations,
        [EventCode.GetTerrainId] = CommandStoreTerrainID,
        [EventCode.GetEventId] = CommandStoreEventID,

        [EventCode.ShowHidePlayer] = CommandSpriteTransparency,
        [EventCode.FlashEvent] = CommandFlashSprite,
        [EventCode.SetMoveRoute] = CommandSetMoveRoute,
        [EventCode.StopAllMovement] = static (_, _) => GameMap.Instance!.RemoveAllPendingMoves(),

        [EventCode.TintScreen] = CommandTintScreen,
        [EventCode.FlashScreen] = CommandFlashScreen,
        [EventCode.ShakeScreen] = CommandShakeScreen,
        [EventCode.ScrollMap] = CommandPanScreen,
        [EventCode.SetWeatherEffects] = CommandWeatherEffects,
        [EventCode.ChangeScreenTransition] = CommandChangeScreenTransition,
        [EventCode.ChangeParallaxBack] = CommandChangeParallaxBack,
        [EventCode.ShowPicture] = CommandShowPicture,
        [EventCode.MovePicture] = CommandMovePicture,
        [EventCode.ErasePicture] = CommandErasePicture,

        [EventCode.PlayBGM] = CommandPlayBGM,
        [EventCode.FadeOutBGM] = CommandFadeOutBGM,
        [EventCode.MemorizeBGM] = CommandMemorizeBGM,
        [EventCode.PlayMemorizedBGM] = CommandPlayMemorizedBGM,
        [EventCode.PlaySound] = CommandPlaySound,
        [EventCode.ChangeSystemMusic] = CommandChangeSystemBGM,

        [EventCode.JumpToLabel] = static (script, command) => script.CommandJumpToLabel(command),
        [EventCode.EndEventProcessing] = static (script, _) => script._index = script._list.Count,
        [EventCode.ConditionalBranch] = static (script, command) => script.CommandConditionalBranch(command),
        [EventCode.BreakLoop] = static (script, command) => script.CommandBreakLoop(command),
        [EventCode.EndLoop] = static (script, command) => script.CommandEndLoop(command),
        [EventCode.CallEvent] = static (script, command) => script.CommandCallEvent(command),

        // A branch has run to its end: past the others.
        [EventCode.ElseBranch] = GoTo(EventCode.EndBranch),
        [EventCode.ShowChoiceOption] = GoTo(EventCode.ShowChoiceEnd),
        [EventCode.VictoryHandler] = GoTo(EventCode.EndBattle),
        [EventCode.EscapeHandler] = GoTo(EventCode.EndBattle),
        [EventCode.DefeatHandler] = GoTo(EventCode.EndBattle),
        [EventCode.Transaction] = GoTo(EventCode.EndShop),
        [EventCode.NoTransaction] = GoTo(EventCode.EndShop),
        [EventCode.Stay] = GoTo(EventCode.EndInn),
        [EventCode.NoStay] = GoTo(EventCode.EndInn),

        // The script goes on when the map scene has served these.
        [EventCode.OpenMenuScreen] = static (_, _) => GameTemp.QueuedPartyMenu = true,
        [EventCode.ReturnToTitleScreen] = static (_, _) => GameTemp.ResetPending = true,
        [EventCode.ExitGame] = CommandExitGame,
        [EventCode.ToggleFullscreen] = static (_, _) => Display.Window.Resize(Display.Window.Size, !Display.Window.FullScreen),

        [EventCode.InputNumber] = Unsupported("Input number command is not supported!  Command came from {0}"),
        [EventCode.BattleProcessing] = Unsupported("Battle command not supported!  The call came from event ID: {0}"),
        [EventCode.ShopProcessing] = Unsupported("Calling the shop via this command is no longer supported.  "
            + "Please use the new custom command: /vendor [buy/sell] [ID].  The call came from event ID: {0}"),
        [EventCode.ChangeEscapeAccess] = Unsupported("Changing escape not supported!  The call came from event ID: {0}"),
        [EventCode.GameOver] = Unsupported("Gameover command is not supported!"),
    };

    /// <summary>
    /// A false answer brings the same line up again, so an entry with a lasting effect must know
    /// its second run from its first, as CommandShowAnimation does with a flag. WaitForAllMovement
    /// has nothing to remember: it asks the map afresh until no move is pending.
    /// </summary>
    private static readonly Dictionary<EventCode, LongCommand> LONG_COMMANDS = new()
    {
        [EventCode.ShowText] = static (script, command) => script.CommandShowText(command),
        [EventCode.ShowChoices] = static (script, command) => script.CommandShowChoices(command),
        [EventCode.ChangeFaceset] = static (script, command) => script.CommandChangeFaceGraphic(command),
        [EventCode.Wait] = static (script, command) => script.CommandWait(command),
        [EventCode.KeyInputProcessing] = static (script, command) => script.CommandKeyInputProcessing(command),
        [EventCode.EraseEvent] = static (script, _) => script.CommandEraseEvent(),
        [EventCode.TransferPlayer] = static (script, command) => script.CommandTransferPlayer(command),
        [EventCode.MoveToVariableLocation] = static (script, command) => script.CommandRecallToLocation(command),
        [EventCode.HideScreen] = static (script, _) => script.FadeScreen(TransitionManager.EraseScreen),
        [EventCode.ShowScreen] = static (script, _) => script.FadeScreen(TransitionManager.RestoreScreen),
        [EventCode.ShowAnimation] = static (script, command) => script.CommandShowAnimation(command),
        [EventCode.WaitForAllMovement] = static (_, _) => !GameMap.Instance!.IsAnyMovePending(),
        [EventCode.Comment] = static (script, command) => script.CommandComment(command),
        [EventCode.Comment2] = static (script, command) => script.CommandComment(command),
    };

    /// <summary>
    /// Makes a table entry that leads from the head of a branch to the marker that closes the whole
    /// construct on the same level. A script meets ElseBranch as a command only when it has run
    /// through the branch above, because a condition that fails lands on that line by SkipTo
    /// instead. SkipTo looks for either of two codes; here one is enough, so it is given twice.
    /// </summary>
    private static Command GoTo(EventCode code) => (script, command) => script.SkipTo(command.IndentLevel, code, code);

    /// <param name="complaint">{0} stands for the event.</param>
    private static Command Unsupported(string complaint) => (script, _) => throw new ScriptException(string.Format(PlayerSettings.CultureInfo, complaint, script.EventId));

    private static void CommandExitGame(GameInterpreter script, EventCommand command)
    {
        // Where this setting is off, the command does nothing and the script goes on.
        if (PlatformSettings.IncludeTitleScreenQuitOption)
            Display.Window.Close();
    }

    /// <returns>False when the command wants to run again in the next update.</returns>
    private bool ExecuteCommand()
    {
        // EndEventProcessing sets _index to the count, and so does a break that finds no end of
        // its loop. There is no line to read there, so this test must come before the list is
        // touched.
        if (_index >= _list.Count)
        {
            CommandEnd();
            return true;
        }
        var command = _list[_index];
        var code = (EventCode)command.CommandCode;
        // The answer of a long command decides alone whether its line comes up again. A code that
        // stood in both tables would run only from this one.
        if (LONG_COMMANDS.TryGetValue(code, out var runLong))
            return runLong(this, command);
        if (COMMANDS.TryGetValue(code, out var run))
            run(this, command);
        // Codes without an entry come here too. The jumps rely on that: they land on lines such as
        // Label, Loop or EndBranch, which must pass without doing anything.
        return true;
    }

    /// <summary>One bad line must not hold the game. It costs the script the rest of this update, so that it can't slow the game down either.</summary>
    private void GoPast(int line, Exception problem)
    {
        // A question that failed halfway must not leave its continuation behind, or
        // IsWaitingForAnswer would stay true with no question to answer.
        _continuation = null;
        // A ScriptException tells of a mistake in the script, and its message is enough for a
        // warning. Anything else is logged as an error with its full text, stack trace included.
        if (problem is ScriptException)
            Report(line, problem.Message);
        else
            Report(line, problem.ToString(), Logging.MessageType.Error);
        // The command may have moved _index before it threw, so the further place counts. A
        // command that began at 10 and failed at 13 goes on at 14; one that had jumped back to 4
        // goes on at 11. Going on from 4 could lead into the same bad line again and again.
        _index = Math.Max(line, _index) + 1;
    }

    private void Report(int line, string problem, Logging.MessageType type = Logging.MessageType.Warning) =>
        ScriptFaults.Report($"Map {_currentMapId}, {ScriptName}, line {line + 1}", problem, type);
}
