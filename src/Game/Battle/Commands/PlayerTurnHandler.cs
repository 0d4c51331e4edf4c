/*
 * Runs a hero's turn as a small state machine over the command, skill and item menus, the choice
 * of targets and the escape. BeginTurn hands the hero to the menus and opens the commands. From
 * then on Update only moves cursors, while UpdateTurn reads the decisions and returns true once
 * the state is Idle. A choice that needs targets is kept as a delegate in _pendingDeed until they
 * are confirmed. Opening and closing go through Open and CloseMenu, which keep _menu, its
 * visibility and _state in step.
 */
namespace Quillmere;

/// <summary>Turns what the player presses into a hero's deed: a command, perhaps a skill or an item, then the targets.</summary>
public sealed class PlayerTurnHandler : IDisposable
{
    private readonly BattleScene _battle;
    private readonly BattleCommandWindow _battleCommandWindow;
    private readonly BattleSkillWindow _skillsMenu = new() { Visible = false };
    private readonly BattleItemWindow _itemsMenu = new() { Visible = false };
    private readonly TargetSelection _targets;
    private readonly EscapeAttempt _escape;
    /// <summary>
    /// Set by BeginTurn. The deeds read this field when they run, not when they are chosen.
    /// </summary>
    private PlayerBattler _player = null!;
    private State _state;

    /// <summary>The menu that is open, or that the choice of targets goes back to.</summary>
    private PlayerTurnWindow _menu;

    /// <summary>What waits for its targets. None while the player only looks around.</summary>
    private Action<Battler[]>? _pendingDeed;

    public PlayerTurnHandler(BattleScene battle, bool canEscape)
    {
        _battle = battle;
        CanEscape = canEscape;
        // _menu starts on the command window so that CloseMenu has something to hide, even when
        // Decide comes before the first BeginTurn.
        _menu = _battleCommandWindow = new BattleCommandWindow(CanUseBattleCommand) { Visible = false };
        _targets = new TargetSelection(battle);
        _escape = new EscapeAttempt(battle);
    }

    /// <summary>
    /// Idle is the default value, so a new handler has no turn running and UpdateTurn returns true
    /// until BeginTurn is called.
    /// </summary>
    private enum State { Idle, InMenu, Targeting, Escaping }

    public bool CanEscape { get; }

    /// <summary>The battle stands still until the player presses something.</summary>
    public bool IsWaitingForPlayer => _state is State.InMenu or State.Targeting;

    public void BeginTurn(PlayerBattler player)
    {
        _player = player;
        _skillsMenu.SetPlayer(player);
        _itemsMenu.SetPlayer(player);
        _battleCommandWindow.SetPlayer(player);
        // Opened last, when all three menus already hold this hero's data.
        Open(_battleCommandWindow);
    }

    /// <summary>Moves the cursors, whatever else the battle waits for.</summary>
    public void Update()
    {
        if (_state == State.InMenu)
            _menu.Update();
        else if (_state == State.Targeting)
            _targets.Update();
    }

    /// <returns>True when the player has nothing more to say in this turn.</returns>
    public bool UpdateTurn()
    {
        switch (_state)
        {
            case State.InMenu: UpdateMenu(); break;
            case State.Targeting: UpdateTargetSelection(); break;
            // The state stays Escaping, and the turn goes on, for as long as UpdateEscape returns
            // false.
            case State.Escaping when _escape.UpdateEscape(): _state = State.Idle; break;
        }
        // Read after the switch, so a deed done in this call also ends the turn in this call:
        // Defend leaves Idle behind and true is returned at once.
        return _state == State.Idle;
    }

    /// <summary>
    /// Given to the command window in the constructor and asked again in Choose, so both follow the
    /// same rule.
    /// </summary>
    public bool CanUseBattleCommand(Battler battler, BattlerCommandOption command) => command.CommandType switch
    {
        BattleCommandType.Skills => !battler.IsSilenced,
        BattleCommandType.Wait => !battler.WaitedLastTurn,
        BattleCommandType.Escape => CanEscape,
        BattleCommandType.StoryMode => !_battle.StoryModeActive,
        _ => true,
    };

    /// <summary>The turn's deed comes from somebody who has no keys: a test, or a trial of the workshop.</summary>
    public void Decide(Action deed)
    {
        CloseMenu(State.Idle);
        deed();
    }

    public void Dispose()
    {
        _battleCommandWindow.Dispose();
        _skillsMenu.Dispose();
        _itemsMenu.Dispose();
        _targets.Dispose();
    }

    private void UpdateMenu()
    {
        // Action wins when both buttons are pressed together. Cancel does nothing in the command
        // window, as there is no menu to go back to.
        if (GameInput.Instance.IsTriggered(GameButton.Action))
            Choose();
        else if (GameInput.Instance.IsTriggered(GameButton.Cancel) && _menu != _battleCommandWindow)
        {
            SoundEffects.PlayCancel();
            Open(_battleCommandWindow);
        }
    }

    private void Choose()
    {
        // Each case needs a selection that is there and may be used. A grey row, an empty row or
        // an item that the database doesn't know falls through to the buzzer.
        switch (_menu)
        {
            case BattleCommandWindow { SelectedValue: { } command } when CanUseBattleCommand(_player, command):
                SoundEffects.PlayDecision();
                Run(command.CommandType);
                break;
            case BattleSkillWindow { SelectedUsableSkill: { } skill }:
                SoundEffects.PlayDecision();
                BeginTargetSelection(skill.Scope, targets => _player.UseSkill(skill, targets));
                break;
            case BattleItemWindow { SelectedUsableItem: { } entry } when Database.Items.Find(entry.ItemId) is { } item:
                SoundEffects.PlayDecision();
                BeginTargetSelection(ItemFactory.GetScope(item.Id), targets => _player.UseItem(item, targets));
                break;
            default:
                SoundEffects.PlayBuzzer();
                break;
        }
    }

    private void Run(BattleCommandType command)
    {
        // Idle comes first because it is what an immediate deed such as Defend or Wait needs. The
        // commands that go on set another state afterwards, so moving this call below the switch
        // would undo them. An escape for which AttemptEscape returns false also stays Idle and
        // uses up the turn.
        CloseMenu(State.Idle);
        switch (command)
        {
            case BattleCommandType.Attack: BeginTargetSelection(SkillScope.SingleEnemy, targets => _player.DoAttack(targets[0])); break;
            case BattleCommandType.Skills: OpenAtItsTop(_skillsMenu); break;
            case BattleCommandType.Item: OpenAtItsTop(_itemsMenu); break;
            case BattleCommandType.Defend: _player.Defend(); break;
            case BattleCommandType.Escape when _escape.AttemptEscape(): _state = State.Escaping; break;
            case BattleCommandType.Wait: _player.Wait(); break;
            case BattleCommandType.Status: BeginStatusAllTargetSelection(); break;
            // The player confirms the enemies as for any other deed, but the deed itself ignores
            // them.
            case BattleCommandType.StoryMode: BeginTargetSelection(SkillScope.AllEnemies, _ => _battle.BeginStoryMode()); break;
        }
    }

    private void BeginTargetSelection(SkillScope scope, Action<Battler[]> deed)
    {
        _pendingDeed = deed;
        // When Begin finds nobody, the deed just stored does no harm: it is read only while
        // Targeting, and the next selection replaces it.
        if (_targets.Begin(_player, scope))
        {
            // The menu is only hidden. _menu still refers to it, which is how cancelling finds the
            // way back.
            CloseMenu(State.Targeting);
            return;
        }
        _battle.ShowTemporaryHelpMessage(BattleText.NoTargetsAvailableForSkill, SystemColor.ColorDefault, BattleScene.HELP_TEXT_DISPLAY_TIME);
        // Needed for Attack and StoryMode, since Run has already closed the command window and
        // left the state Idle, which would end the turn.
        Open(_menu);
    }

    private void BeginStatusAllTargetSelection()
    {
        // Without a deed a confirmation matches no case in UpdateTargetSelection, so looking
        // around ends only by cancelling.
        _pendingDeed = null;
        _targets.BeginViewing(_player);
        CloseMenu(State.Targeting);
    }

    private void UpdateTargetSelection()
    {
        switch (_targets.UpdateInput())
        {
            case TargetSelection.Answer.Confirmed when _pendingDeed != null:
                SoundEffects.PlayDecision();
                FinishTargetSelection(_pendingDeed);
                break;
            case TargetSelection.Answer.Cancelled:
                SoundEffects.PlayCancel();
                CancelTargetSelection();
                break;
        }
    }

    private void FinishTargetSelection(Action<Battler[]> deed)
    {
        _targets.ClearTargetSelection();
        _state = State.Idle;
        // Targets is read after ClearTargetSelection, so that method has to leave the chosen
        // battlers in it.
        deed(_targets.Targets);
    }

    private void CancelTargetSelection()
    {
        _targets.ClearTargetSelection();
        // Open and not OpenAtItsTop, so the cursor is still on the skill or item that was chosen.
        Open(_menu);
    }

    private void OpenAtItsTop(PlayerTurnWindow menu)
    {
        // Besides moving the cursor, this writes the skill window's details pane, which SetPlayer
        // doesn't touch.
        menu.ResetIndex();
        Open(menu);
    }

    private void Open(PlayerTurnWindow menu)
    {
        // The old menu must be hidden before _menu is replaced, or nothing would hide it any more.
        // Reopening the same menu hides it and shows it again.
        CloseMenu(State.InMenu);
        _menu = menu;
        menu.Visible = true;
    }

    private void CloseMenu(State next)
    {
        _menu.Visible = false;
        _state = next;
    }
}
