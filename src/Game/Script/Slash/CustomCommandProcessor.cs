/*
 * Takes the text of a script's comment and, if it begins with a slash, runs the handler listed
 * under its name. Handlers in COMMANDS finish at once. Those in LONG_COMMANDS may return false,
 * and then the same comment has to be run again until it gives true. Between these runs the
 * processor's fields tell a first run, which opens something, from a later one, which finds it
 * closed. Forget clears them when the script ends.
 */
using System.Globalization;
using static Quillmere.BattleSlashCommands;
using static Quillmere.BelongingsSlashCommands;
using static Quillmere.ScenerySlashCommands;
using static Quillmere.StorySlashCommands;

namespace Quillmere;

/// <summary>
/// Comments in scripts that begin with "/" reach the game's own features. Each interpreter has one of these, which
/// remembers what the script has opened and waits for.
/// </summary>
public sealed class CustomCommandProcessor(GameScreen screen)
{
    private const int FADE_BEFORE_TITLE = 1500;
    private const float BLINK = 0.01f;

    /// <summary>
    /// The handlers here get no processor, so they can't wait: the script goes on in any case. A
    /// command that has to hold the script belongs in LONG_COMMANDS. Two names may lead to one
    /// handler, as with quest and quests.
    /// </summary>
    private static readonly Dictionary<string, Action<SlashCommand>> COMMANDS = new()
    {
        ["/quest"] = QuestCommand,
        ["/quests"] = QuestCommand,
        ["/item"] = ItemCommand,
        ["/items"] = ItemCommand,
        ["/addrecipe"] = AddRecipeCommand,
        ["/inventory"] = InventoryCommand,
        ["/removeinjuries"] = static _ => RemoveInjuries(),
        ["/artifact"] = static _ => new ElvenArtifactUpgradeHandler().UpgradeArtifact(),

        ["/tutorial"] = TutorialCommand,
        ["/tutorials"] = TutorialCommand,
        ["/epilogue"] = static _ => BeginEpilogue(),
        ["/unlockepilogue"] = static _ => UnlockEpilogue(),
        ["/credits"] = Credits,
        ["/autosave"] = Autosave,
        ["/disableautosave"] = static _ => MainData.PlayerData.AutosaveDisabled = true,
        ["/enableautosave"] = static _ => MainData.PlayerData.AutosaveDisabled = false,
        ["/disableactions"] = static _ => MainData.PlayerData.ActionsDisabled = true,
        ["/enableactions"] = static _ => MainData.PlayerData.ActionsDisabled = false,
        ["/map"] = static command =>
            MainData.PlayerData.MapDisabled = command.Count > 0 && command.Word(1).Trim().StartsWith("disable", StringComparison.Ordinal),

        ["/craft"] = static _ => Open(new CraftingMenu(), MenuScene.MENU_TRANSITION_TIME),
        ["/vampireprophecy"] = static command => Open(new VampirePaintingSelectionMenu(command.Number(1)), 0),
        ["/vampiretranslator"] = static _ =>
            GameScene.TransitionToScene(new VampireProphecyViewer(), GameScene.DEFAULT_MENU_TRANSITION_OUT_TIME, dontHideCurrentScenes: false),

        ["/fly"] = static _ => MainData.GamePlayer.ForceFlyAndSkipAnimation(),
        ["/lockcrawling"] = static _ => MainData.GamePlayer.IsCrawlingLocked = true,
        ["/unlockcrawling"] = static _ => MainData.GamePlayer.IsCrawlingLocked = false,
        ["/checkwaterafterladder"] = static _ => CheckForSwimmingChangeAfterClimbingLadderCommand(),
        ["/gathering"] = GatheringCommand,
        ["/gather"] = GatherOtherNodeCommand,

        ["/panorama"] = PanoramaCommand,
        ["/tintpanoramas"] = static _ => TintPanoramas(true),
        ["/notintpanoramas"] = static _ => TintPanoramas(false),
        ["/shadow"] = ChangeShadowLayerCommand,
        ["/lightlayer"] = ChangeLightLayerCommand,
        ["/weather"] = WeatherCommand,
        ["/cavedust"] = static command => AddCaveDust(command, "Cave Dust"),
        ["/cavedust2"] = static command => AddCaveDust(command, "Cave Dust Trans"),
        ["/mapborder"] = MapBorderCommand,
        ["/glow"] = AddGlowEffectToEventCommand,
        ["/hideevent"] = HideEvent,
        ["/music"] = MusicCommand,

        ["/heal"] = static _ => Heal(),
        ["/endbattle"] = static _ => EndBattle(),
        ["/showbattlehud"] = static _ => ShowBattleHud(true),
        ["/hidebattlehud"] = static _ => ShowBattleHud(false),
        ["/fadeboss"] = static _ => FadeBoss(),
    };

    /// <summary>These may hold the script: they answer false until what they have opened is closed.</summary>
    private static readonly Dictionary<string, Func<CustomCommandProcessor, SlashCommand, bool>> LONG_COMMANDS = new()
    {
        ["/battle"] = static (processor, command) => processor.BattleCommand(command),
        ["/spec"] = static (processor, command) => processor.SpecSpecClassSelectionCommand(command),
        ["/teleport"] = static (processor, command) => processor.TeleportMenuCommand(command),
        ["/vendor"] = static (processor, command) => processor.VendorCommand(command),
        ["/savescene"] = static (_, _) => SceneMap.Instance!.AutosaveScene(),
        ["/titlescreen"] = static (_, _) => ReturnToTitleScreen(),
        ["/turnback"] = static (processor, _) => processor.TurnBack(),
    };

    /// <summary>
    /// Each flag is set when its command has opened or queued something, and taken back by the run
    /// that finds it set. They belong to one processor, so scripts with processors of their own
    /// don't disturb each other.
    /// </summary>
    private bool _waitingForTeleportMenuToClose;
    private bool _waitingForBattleToEnd;
    private bool _waitingForSpecClassSelectionToClose;
    private bool _waitingForTheWayBack;
    /// <summary>
    /// The conversation with a vendor that is still going on; null between conversations.
    /// </summary>
    private ShopCommandHandler? _shopCommandHandler;

    internal static IEnumerable<string> Names => COMMANDS.Keys.Concat(LONG_COMMANDS.Keys);

    /// <param name="sender">None in a battle and for scripts that belong to nobody.</param>
    /// <returns>False when the script has to run this comment again.</returns>
    public bool ProcessCommand(GameEvent? sender, int senderId, string text)
    {
        // An ordinary comment is nothing to run, so the script simply goes on.
        if (!text.StartsWith('/'))
            return true;
        var command = SlashCommand.Parse(text, screen, sender, senderId);
        // Long commands are looked up first. A name that stood in both tables would never reach
        // the short one.
        if (LONG_COMMANDS.TryGetValue(command.Name, out var runLong))
            return runLong(this, command);
        if (!COMMANDS.TryGetValue(command.Name, out var run))
            throw new ScriptException($"Unknown custom command: {command.Name}.  Please see usage notes");
        run(command);
        return true;
    }

    /// <summary>The script has ended. The next one waits for nothing.</summary>
    internal void Forget()
    {
        // If a script stops while it waits, a flag left behind would make the next script's
        // command look finished, and its battle or menu would never open.
        _waitingForTeleportMenuToClose = _waitingForBattleToEnd = _waitingForSpecClassSelectionToClose = _waitingForTheWayBack = false;
        _shopCommandHandler = null;
    }

    private static void Open(GameScene scene, float transitionTime) => GameScene.TransitionToScene(scene, transitionTime, dontHideCurrentScenes: true);

    // Not without any time: the map would be replaced in the middle of its own update.
    private static bool ReturnToTitleScreen()
    {
        AudioInterface.FadeMusic(FADE_BEFORE_TITLE, playPendingMusicAfterFade: false);
        AudioInterface.FadeSounds(FADE_BEFORE_TITLE);
        TransitionManager.Transition(static () =>
        {
            SavedGames.ForgetTheReply(MainData.PlaythroughId);
            PlayerSettings.Reset(preselectEpilogue: true, dontStopAudio: true);
        }, BLINK, BLINK, BLINK);
        // The script must not go on to its next line while the title screen is on its way.
        return false;
    }

    private bool TurnBack()
    {
        // This comes before the check of the scene: a run that only ends the wait must not fail
        // because of where the game is by then.
        if (HasClosed(ref _waitingForTheWayBack))
            return true;
        if (GameScene.CurrentSceneType != GameSceneType.World)
            throw new ScriptException("nobody can turn back here");
        // Set after the check, so that a refused command leaves no wait behind.
        _waitingForTheWayBack = true;
        TransitionManager.FadeOut(static () =>
        {
            // The scene is left in the callback of the fade-out, which then brings the picture
            // back.
            SceneMap.Instance!.LeaveTheScene();
            TransitionManager.FadeIn(null, TransitionManager.MAP_TRANSITION_TIME);
        }, TransitionManager.MAP_TRANSITION_TIME);
        return false;
    }

    private bool BattleCommand(SlashCommand command)
    {
        // HasClosed looks at no scene. It only knows that this command has run before, so the
        // second run counts as the end of the battle.
        if (HasClosed(ref _waitingForBattleToEnd))
            return true;
        int troop = command.Number(1, "Invalid troop ID provided for battle command!  Value provided: {0}");
        // Three answers are possible: true, false, or null when the script doesn't say.
        bool? canEscape = null;
        if (command.Count >= 2)
        {
            if (bool.TryParse(command.Word(2), out bool can))
                canEscape = can;
            else
                command.Complain("Invalid 'can escape' parameter provided for battle command!  Value provided: " + command.Raw(2));
        }
        int battleMap = 0;
        if (command.Count >= 3 && !int.TryParse(command.Word(3), CultureInfo.InvariantCulture, out battleMap))
            command.Complain("Invalid battle map override ID provided for battle command!  Value provided: " + command.Raw(3));
        // The battle is only queued here. Map 0 means no map of its own: the parameters 12, false
        // and 0 queue troop 12 without escape and with null for the map. Parameters go by place,
        // so whoever names a map has to fill the second one too.
        GameTemp.QueuedBattle = new QueuedBattle(troop, canEscape, battleMap == 0 ? null : battleMap);
        _waitingForBattleToEnd = true;
        return false;
    }

    private bool TeleportMenuCommand(SlashCommand command)
    {
        if (HasClosed(ref _waitingForTeleportMenuToClose))
            return true;
        // As with a battle, the first run queues the menu and the next one lets the script go on.
        int teleporter = command.Number(1, "Invalid teleporter ID value provided for teleport menu command!  Value provided: {0}");
        GameTemp.QueuedTeleportMenu = new QueuedTeleportMenu(teleporter);
        _waitingForTeleportMenuToClose = true;
        return false;
    }

    private bool SpecSpecClassSelectionCommand(SlashCommand command)
    {
        // Unlike the battle and the teleport menu, this one looks at the scene. While the
        // selection is open the flag stays set; the first run after that takes it back and returns
        // true.
        if (_waitingForSpecClassSelectionToClose && GameScene.CurrentSceneType == GameSceneType.SpecClassSelection)
            return false;
        if (HasClosed(ref _waitingForSpecClassSelectionToClose))
            return true;
        string name = command.Word(1).Trim();
        // The beginning of a name is enough, and either Name or Hero may fit. If it fits several
        // members, the first in the party is taken.
        var actor = Array.Find(MainData.PlayerData.Party, member => IsCalled(member.Name) || IsCalled(member.Hero))
            ?? throw new ScriptException("Invalid character name provided for spec class command. Value provided: " + command.Raw(1));
        GameTemp.QueuedSpecClassSelectionMenu = new QueuedSpecClassSelectionMenu(actor);
        _waitingForSpecClassSelectionToClose = true;
        return false;

        bool IsCalled(string who) => who.ToLower(PlayerSettings.CultureInfo).StartsWith(name, StringComparison.Ordinal);
    }

    private bool VendorCommand(SlashCommand command)
    {
        // The handler is made on the first run and kept for the later ones, so the command's
        // parameters are handed over only once per conversation.
        var conversation = _shopCommandHandler ?? new ShopCommandHandler(command);
        // A conversation that fails is over.
        _shopCommandHandler = null;
        if (conversation.Update())
            return true;
        // Kept only while Update says false. After true or an exception the field stays null, and
        // the next vendor command starts a new conversation.
        _shopCommandHandler = conversation;
        return false;
    }

    private static bool HasClosed(ref bool waiting)
    {
        // Reads the flag and takes it back in one step. The first run gets false and opens
        // something, the second gets true and goes on, and a third, as in a loop, gets false and
        // opens it again.
        bool waited = waiting;
        waiting = false;
        return waited;
    }
}
