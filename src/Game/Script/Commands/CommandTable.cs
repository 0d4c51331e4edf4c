/*
 * Maps the code of a script command to the method that runs it, through two dictionaries. Execute
 * looks in the table of long commands first, whose methods report whether they are done, and then
 * in the table of plain ones, which count as done once they return. The using static lines let the
 * tables name methods of the command classes directly, while lambdas forward to helpers that
 * belong to the running script. The tables hold no state of a script, so one pair serves all
 * interpreters.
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
internal static class CommandTable
{
    /// <summary>
    /// Has no result, because Execute reports such a command as done when it returns. A plain
    /// command that must hold up the script asks the script itself, as CommandFlashSprite does with
    /// SetupWait.
    /// </summary>
    private delegate void Command(GameInterpreter script, EventCommand command);

    /// <returns>False when the command wants to run again in the next update.</returns>
    private delegate bool LongCommand(GameInterpreter script, EventCommand command);

    /// <summary>
    /// Entries are set through the indexer, so a code listed twice would silently keep the later
    /// entry instead of failing. GoTo and Unsupported are called once while the table is built and
    /// return the delegate that runs later; an unsupported command therefore throws when a script
    /// reaches it, not at start-up.
    /// </summary>
    private static readonly Dictionary<EventCode, Command> COMMANDS = new()
    {
        [EventCode.DisplayTextSettings] = ScriptSpeech.CommandMessageOptions,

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
        [EventCode.StopAllMovement] = CommandHaltAllMovement,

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

        [EventCode.JumpToLabel] = static (script, command) => script.Lines.CommandJumpToLabel(command),
        [EventCode.EndEventProcessing] = static (script, _) => script.Lines.CommandEndEventProcessing(),
        [EventCode.ConditionalBranch] = CommandConditionalBranch,
        [EventCode.BreakLoop] = static (script, command) => script.Lines.CommandBreakLoop(command),
        [EventCode.EndLoop] = static (script, command) => script.Lines.CommandEndLoop(command),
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
        [EventCode.OpenMenuScreen] = CommandOpenMainMenu,
        [EventCode.ReturnToTitleScreen] = CommandReturnToTitleScreen,
        [EventCode.ExitGame] = CommandExitGame,
        [EventCode.ToggleFullscreen] = CommandToggleFullscreen,

        [EventCode.InputNumber] = Unsupported("Input number command is not supported!  Command came from {0}"),
        [EventCode.BattleProcessing] = Unsupported("Battle command not supported!  The call came from event ID: {0}"),
        [EventCode.ShopProcessing] = Unsupported("Calling the shop via this command is no longer supported.  "
            + "Please use the new custom command: /vendor [buy/sell] [ID].  The call came from event ID: {0}"),
        [EventCode.ChangeEscapeAccess] = Unsupported("Changing escape not supported!  The call came from event ID: {0}"),
        [EventCode.GameOver] = Unsupported("Gameover command is not supported!"),
    };

    /// <summary>
    /// A command belongs here when it may need several updates to finish. It can be run again with
    /// the same parameters, so it must find out from state outside the call how far it has come.
    /// The lambdas reach Speech, Keys and Transfer through the script that is passed in, which
    /// keeps the progress of one script apart from that of another.
    /// </summary>
    private static readonly Dictionary<EventCode, LongCommand> LONG_COMMANDS = new()
    {
        [EventCode.ShowText] = static (script, command) => script.Speech.CommandShowText(command),
        [EventCode.ShowChoices] = static (script, command) => script.Speech.CommandShowChoices(command),
        [EventCode.ChangeFaceset] = static (script, command) => script.Speech.CommandChangeFaceGraphic(command),
        [EventCode.Wait] = static (script, command) => script.Keys.CommandWait(command),
        [EventCode.KeyInputProcessing] = static (script, command) => script.Keys.CommandKeyInputProcessing(command),
        [EventCode.EraseEvent] = static (script, _) => script.CommandEraseEvent(),
        [EventCode.TransferPlayer] = static (script, command) => script.Transfer.CommandTransferPlayer(command),
        [EventCode.MoveToVariableLocation] = static (script, command) => script.Transfer.CommandRecallToLocation(command),
        [EventCode.HideScreen] = static (script, _) => script.Transfer.CommandEraseScreen(),
        [EventCode.ShowScreen] = static (script, _) => script.Transfer.CommandShowScreen(),
        [EventCode.ShowAnimation] = static (script, command) => script.CommandShowAnimation(command),
        [EventCode.WaitForAllMovement] = CommandWaitForAllMovement,
        [EventCode.Comment] = static (script, command) => script.CommandComment(command),
        [EventCode.Comment2] = static (script, command) => script.CommandComment(command),
    };

    /// <returns>False when the command wants to run again in the next update.</returns>
    internal static bool Execute(GameInterpreter script, EventCommand command)
    {
        // The cast accepts numbers that EventCode doesn't name. They are found in neither table
        // and end at the last line, which returns true and lets the script go on.
        var code = (EventCode)command.CommandCode;
        // This lookup comes first and returns at once, so a code entered in both tables would run
        // only as a long command.
        if (LONG_COMMANDS.TryGetValue(code, out var runLong))
            return runLong(script, command);
        // The result is true whatever the plain command did. Only an exception keeps this line
        // from leading to the return below.
        if (COMMANDS.TryGetValue(code, out var run))
            run(script, command);
        return true;
    }

    /// <summary>
    /// Builds the jump for a marker that the script meets after running the branch above it. With
    /// If, A, Else, B, EndBranch and a condition that holds, the script runs A, meets Else, and
    /// this jump takes it past B. The markers aimed at, such as EndBranch and EndShop, have no
    /// entry in the tables and so do nothing themselves. The same code is passed twice because
    /// there is a single marker to look for, unlike in CommandConditionalBranch.
    /// </summary>
    private static Command GoTo(EventCode code) => (script, command) => script.Lines.SkipTo(command.IndentLevel, code, code);

    /// <param name="complaint">{0} stands for the event.</param>
    private static Command Unsupported(string complaint) =>
        (script, _) => throw new ScriptException(string.Format(PlayerSettings.CultureInfo, complaint, script.EventId));

    /// <summary>
    /// Needs a loaded map: the exclamation mark only quiets the compiler and checks nothing. The
    /// same goes for the method below.
    /// </summary>
    private static void CommandHaltAllMovement(GameInterpreter script, EventCommand command) => GameMap.Instance!.RemoveAllPendingMoves();

    /// <summary>
    /// While any move is pending this gives false, so the command is asked again in the next
    /// update. With nothing pending it gives true at the first call and costs the script no wait.
    /// </summary>
    private static bool CommandWaitForAllMovement(GameInterpreter script, EventCommand command) => !GameMap.Instance!.IsAnyMovePending();

    /// <summary>
    /// Only raises a flag. The menu doesn't open inside this call, so code that runs after it can't
    /// count on the menu being there.
    /// </summary>
    private static void CommandOpenMainMenu(GameInterpreter script, EventCommand command) => GameTemp.QueuedPartyMenu = true;

    /// <summary>
    /// Leaves a request in the same way, so the running script isn't torn down in the middle of its
    /// own command.
    /// </summary>
    private static void CommandReturnToTitleScreen(GameInterpreter script, EventCommand command) => GameTemp.ResetPending = true;

    /// <summary>
    /// Keeps the window's size and passes the opposite of the present mode, so running the command
    /// twice brings back the first mode.
    /// </summary>
    private static void CommandToggleFullscreen(GameInterpreter script, EventCommand command) =>
        Display.Window.Resize(Display.Window.Size, !Display.Window.FullScreen);

    /// <summary>
    /// Where the platform setting leaves out quitting, the command does nothing and the script
    /// continues with its next line.
    /// </summary>
    private static void CommandExitGame(GameInterpreter script, EventCommand command)
    {
        if (PlatformSettings.IncludeTitleScreenQuitOption)
            Display.Window.Close();
    }

    /// <summary>
    /// When the condition holds nothing is done, and the script simply runs on into the lines of
    /// the branch. Otherwise it skips to the else marker, or to the end marker when there is no
    /// else. The command's own indent level goes along, to tell its markers from those of branches
    /// nested inside it.
    /// </summary>
    private static void CommandConditionalBranch(GameInterpreter script, EventCommand command)
    {
        if (!ScriptConditions.Holds(script, command))
            script.Lines.SkipTo(command.IndentLevel, EventCode.ElseBranch, EventCode.EndBranch);
    }
}
