namespace Quillmere;

/// <summary>The three windows about a target. One of them shows at a time; a large one lies over the side that the target isn't on.</summary>
internal sealed class TargetWindows : Composite
{
    private const int MARGIN = 8, Z = (int)ZLayer.BattleUI + 5;

    /// <summary>Between the enemies and Mira, and above Aldric, nobody stands in any arena.</summary>
    private const int GAP = 119, GAP_WIDTH = 102;

    private readonly TargetInfoWindow _targetInfoWindow, _targetInfoWindowAside;
    private readonly TargetDetailsWindow _playerExpandedTargetInfoWindow, _enemyExpandedTargetInfoWindow;

    public TargetWindows()
    {
        int margin = AspectRatio == AspectRatio.Ratio4x3 ? 0 : MARGIN;
        _targetInfoWindow = Own(new TargetInfoWindow(GameScreen.MinScreenX + MARGIN, TargetDetailsWindow.Y, Z));
        _targetInfoWindowAside = Own(new TargetInfoWindow(GAP, TargetDetailsWindow.Y, Z, GAP_WIDTH));
        _playerExpandedTargetInfoWindow = Own(new ExpandedTargetInfoWindow(GameScreen.MinScreenX + margin));
        _enemyExpandedTargetInfoWindow = Own(new EnemyExpandedTargetInfoWindow(GameScreen.MaxScreenX - TargetDetailsWindow.WIDTH - margin));
        Visible = false;
    }

    /// <summary>What they were laid out for.</summary>
    public AspectRatio AspectRatio { get; } = CustomSettings.CurrentAspectRatio;

    /// <summary>The large one that is open.</summary>
    public TargetDetailsWindow? Details =>
        _enemyExpandedTargetInfoWindow.Visible ? _enemyExpandedTargetInfoWindow
            : _playerExpandedTargetInfoWindow.Visible ? _playerExpandedTargetInfoWindow
            : null;

    public void ShowOne(Battler target, bool expanded, bool offersAll)
    {
        Visible = false;
        if (expanded)
            (target is EnemyBattler ? _enemyExpandedTargetInfoWindow : _playerExpandedTargetInfoWindow).SetTarget(target);
        else
            Small(target).SetTarget(target, offersAll);
    }

    public void ShowAll(TargetType type, bool offersOne)
    {
        Visible = false;
        var (name, color) = type switch
        {
            TargetType.Everyone => (BattleText.TargetScopeEveryone, SystemColor.ColorCritical),
            TargetType.Player => (BattleText.TargetScopeAllAllies, SystemColor.ColorDefault),
            _ => (BattleText.TargetScopeAllEnemies, TargetLooks.BAD),
        };
        bool aimsAtEnemies = type != TargetType.Player;
        Small(aimsAtEnemies).SetTarget(name, color, offersOne, aimsAtEnemies);
    }

    // It makes way for anybody tall, and so stays where it is while the cursor goes from one to the next.
    private TargetInfoWindow Small(bool aimsAtEnemies) =>
        aimsAtEnemies && BattleScene.Instance.ValidEnemies.Exists(_targetInfoWindow.Hides) ? _targetInfoWindowAside : _targetInfoWindow;

    // Some enemies hang over the party.
    private TargetInfoWindow Small(Battler target) =>
        Small(aimsAtEnemies: target is EnemyBattler) is var window && window == _targetInfoWindowAside && window.HidesOverParty(target)
        ? _targetInfoWindow
        : window;
}
