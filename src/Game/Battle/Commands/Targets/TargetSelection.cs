/*
 * Runs the choice of a target from a skill's scope to the final list of battlers. Begin turns the
 * scope into a mode and a first selection; after that Update has to run before UpdateInput in each
 * frame, because it notes whether the large window was using the buttons. Input changes _selected
 * or _targetsAll, and UpdateTargetCursorPosition then brings cursors, turn queue highlights and
 * windows into line with them. Targets gives the result once UpdateInput answers Confirmed, and
 * ClearTargetSelection takes the display away.
 */
namespace Quillmere;

/// <summary>Among whom the player chooses.</summary>
public enum TargetType { None = 0, Enemy = 1, Player = 2, DeadPlayer = 3, Self = 4, Anyone = 5, UnscoutedEnemy = 6, AnyPlayer = 7, Everyone = 8 }

/// <summary>Lets the player choose whom something is for, and read about them meanwhile.</summary>
internal sealed class TargetSelection(BattleScene battle) : IDisposable
{
    private readonly TargetCursors _cursors = new();
    /// <summary>
    /// Not readonly, since the windows are laid out for one aspect ratio and get replaced when it
    /// changes.
    /// </summary>
    private TargetWindows _windows = new();
    private TargetType _mode;
    private Battler _chooser = null!;
    /// <summary>
    /// Keeps its value while all are targeted, so narrowing back to one returns to the same
    /// battler.
    /// </summary>
    private Battler? _selected;
    private bool _targetsAll, _canBeSingleOrAoe;

    // The large window reads the buttons first. What it has used up must not be taken for a second press.
    private bool _wasOnStatusEffectList;

    /// <summary>
    /// None also covers a press that was handled here, such as moving the cursor; the choice simply
    /// goes on.
    /// </summary>
    public enum Answer { None, Confirmed, Cancelled }

    /// <summary>
    /// Worked out anew on each read, so a whole side is whoever qualifies at that moment. For a
    /// single target it needs a Begin that returned true, or there is no selection to give.
    /// </summary>
    public Battler[] Targets => _targetsAll ? [.. GetValidTargets(_mode)] : [_selected!];

    /// <returns>False when there is nobody to choose.</returns>
    public bool Begin(Battler chooser, SkillScope scope)
    {
        _chooser = chooser;
        (_mode, _targetsAll) = scope switch
        {
            SkillScope.SingleEnemy or SkillScope.OneOrAllEnemies => (TargetType.Enemy, false),
            SkillScope.AllEnemies => (TargetType.Enemy, true),
            SkillScope.Self => (TargetType.Self, false),
            SkillScope.SingleAlly or SkillScope.OneOrAllAllies => (TargetType.Player, false),
            SkillScope.AllAllies => (TargetType.Player, true),
            SkillScope.Anyone => (TargetType.Anyone, false),
            SkillScope.SingleDeadAlly => (TargetType.DeadPlayer, false),
            SkillScope.Everyone => (TargetType.Everyone, true),
            SkillScope.SingleUnscoutedEnemy => (TargetType.UnscoutedEnemy, false),
            SkillScope.AllUnscoutedEnemies => (TargetType.UnscoutedEnemy, true),
            SkillScope.SingleAllyDeadOrAlive => (TargetType.AnyPlayer, false),
            _ => (TargetType.None, false),
        };
        // Has to be cleared before the candidates are listed: for Anyone the list depends on the
        // side of _selected, and an enemy left from the last choice would start the cursor among
        // the enemies instead of the party.
        _selected = null;
        var choices = GetValidTargets(_mode);
        _selected = choices.FirstOrDefault();
        // The pattern takes in both scopes before the count is tested. With one candidate left,
        // one and all are the same, so no switch is offered.
        _canBeSingleOrAoe = scope is SkillScope.OneOrAllEnemies or SkillScope.OneOrAllAllies && choices.Count > 1;
        if (_selected == null && !_targetsAll)
            return false;
        UpdateTargetCursorPosition();
        return true;
    }

    /// <summary>Only to look at everybody, beginning with oneself.</summary>
    public void BeginViewing(Battler chooser)
    {
        Begin(chooser, SkillScope.Anyone);
        // Begin has already marked the first party member, so the display must be updated again
        // after this.
        _selected = chooser;
        UpdateTargetCursorPosition();
    }

    /// <summary>
    /// Leaves mode and selection alone, so Targets can still be read afterwards.
    /// </summary>
    public void ClearTargetSelection()
    {
        _cursors.Hide();
        _windows.Visible = false;
        battle.TurnQueue.UnhighlightAll();
    }

    public void Update()
    {
        _cursors.Update();
        // Read before the window's own Update: if that left the list on this very press, a later
        // reading would let the same press cancel the choice or move the target too.
        _wasOnStatusEffectList = _windows.Details is { CursorOnStatusEffectList: true };
        _windows.Details?.Update();
        if (_windows.AspectRatio != CustomSettings.CurrentAspectRatio)
            UpdateTargetCursorPosition();
    }

    /// <summary>Answers one button at most.</summary>
    public Answer UpdateInput()
    {
        var input = GameInput.Instance;
        if (input.IsTriggered(GameButton.MoreInfo) && !_targetsAll)
            ToggleExpandedTargetInfoWindow();
        else if (input.IsTriggered(GameButton.Action))
            return Answer.Confirmed;
        else if (input.IsTriggered(GameButton.Cancel))
            return _wasOnStatusEffectList ? Answer.None : Answer.Cancelled;
        else if (input.IsTriggered(GameButton.Down) && !_wasOnStatusEffectList)
            CycleTargets(1);
        else if (input.IsTriggered(GameButton.Up) && !_wasOnStatusEffectList)
            CycleTargets(-1);
        else if (input.IsTriggered(GameButton.Left))
            Reach(towardsEnemies: true);
        else if (input.IsTriggered(GameButton.Right))
            Reach(towardsEnemies: false);
        return Answer.None;
    }

    public void Dispose()
    {
        _cursors.Dispose();
        _windows.Dispose();
    }

    /// <summary>
    /// The order of the list is the order of cycling, and its first entry is where Begin starts.
    /// Anyone means only the side the cursor is on now, with the dead included on the party's side.
    /// </summary>
    private List<Battler> GetValidTargets(TargetType mode) => mode switch
    {
        TargetType.Enemy => [.. battle.ValidEnemies],
        TargetType.Player => [.. battle.ValidPlayers],
        TargetType.DeadPlayer => [.. battle.Players.Where(static player => player.IsDead)],
        TargetType.Self => [_chooser],
        TargetType.Anyone => GetValidTargets(_selected is EnemyBattler ? TargetType.Enemy : TargetType.AnyPlayer),
        TargetType.UnscoutedEnemy => [.. battle.ValidEnemies.Where(TargetLooks.IsUnscouted)],
        TargetType.AnyPlayer => [.. battle.Players],
        TargetType.Everyone => [.. battle.AllBattlers],
        _ => [],
    };

    private void ToggleExpandedTargetInfoWindow()
    {
        SoundEffects.PlayCursor();
        // Details is read before ShowOne hides everything, so an open large window gives false and
        // brings back the small one.
        _windows.ShowOne(_selected!, expanded: _windows.Details == null, _canBeSingleOrAoe);
    }

    private void CycleTargets(int direction)
    {
        if (_targetsAll)
            return;
        SoundEffects.PlayCursor();
        var targets = GetValidTargets(_mode);
        if (targets.Count < 2)
            return;
        // A selection that has dropped out of the list counts as index 0. Adding the count keeps
        // the remainder from going negative: with three targets, Up from 0 gives (0 - 1 + 3) % 3 =
        // 2, and Down from 2 gives 6 % 3 = 0.
        _selected = targets[(Math.Max(targets.IndexOf(_selected!), 0) + direction + targets.Count) % targets.Count];
        UpdateTargetCursorPosition();
    }

    /// <summary>Left and Right: over to the other side, or out to all of a side and back to the one.</summary>
    private void Reach(bool towardsEnemies)
    {
        if (_mode == TargetType.Anyone)
        {
            Battler? first = towardsEnemies ? battle.Enemies.FirstOrDefault(static enemy => !enemy.IsDead) : battle.Players[0];
            // Nothing happens, not even a sound, when no enemy lives or the cursor is already on
            // that side.
            if (first == null || _selected is EnemyBattler == towardsEnemies)
                return;
            _selected = first;
        }
        else
        {
            // For enemies Left gives true == true, all, and Right gives one. For any other mode it
            // is mirrored: Right gives false == false, all.
            bool wantsAll = towardsEnemies == (_mode == TargetType.Enemy);
            if (!_canBeSingleOrAoe || (wantsAll && _targetsAll))
                return;
            _targetsAll = wantsAll;
        }
        SoundEffects.PlayCursor();
        UpdateTargetCursorPosition();
    }

    private void UpdateTargetCursorPosition()
    {
        // Remembered first, because new windows start hidden and would forget that the large one
        // was open.
        bool expanded = _windows.Details != null;
        if (_windows.AspectRatio != CustomSettings.CurrentAspectRatio)
        {
            // The icons are the battlers' own, and would stay.
            _windows.Visible = false;
            _windows.Dispose();
            _windows = new TargetWindows();
        }
        List<Battler> marked = !_targetsAll ? [_selected!] : _mode switch
        {
            TargetType.Everyone => [.. battle.ValidPlayers, .. battle.ValidEnemies],
            TargetType.Player => [.. battle.ValidPlayers],
            _ => [.. battle.ValidEnemies],
        };
        _cursors.Show(marked);
        battle.TurnQueue.UnhighlightAll();
        marked.ForEach(battle.TurnQueue.HighlightBattler);
        UpdateTargetInfoWindow(expanded);
    }

    /// <summary>
    /// While all are targeted the large window isn't kept, as it describes a single battler.
    /// </summary>
    private void UpdateTargetInfoWindow(bool expanded)
    {
        if (_targetsAll)
            _windows.ShowAll(_mode, _canBeSingleOrAoe);
        else
            _windows.ShowOne(_selected!, expanded, _canBeSingleOrAoe);
    }
}
