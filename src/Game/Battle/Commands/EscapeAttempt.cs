namespace Quillmere;

/// <summary>Running away. Each failure makes the next try easier; a success costs half the ultimate bar, and the heroes leave one by one.</summary>
internal sealed class EscapeAttempt(BattleScene battle)
{
    private const int EVEN_CHANCE = 50, PER_LEVEL_ABOVE = 5, PER_FAILURE = 20;
    private const double SHARE_OF_CHARGE_LOST = 0.5;

    private Queue<PlayerBattler> _playersLeftToEscape = [];
    private PlayerBattler? _playerEscaping;
    private int _escapeChanceOffset, _ultCostPerEscapingPlayer;

    /// <returns>True when the party gets away.</returns>
    public bool AttemptEscape()
    {
        int lead = battle.Players.Max(static player => player.Level) - battle.Enemies.Select(static enemy => enemy.Level).DefaultIfEmpty().Max();
        if (Dice.Range(0, 100) > Math.Max(0, PER_LEVEL_ABOVE * lead) + _escapeChanceOffset + EVEN_CHANCE)
        {
            _escapeChanceOffset += PER_FAILURE;
            battle.ShowTemporaryHelpMessage(BattleText.FailedToEscape, SystemColor.ColorDefault, BattleScene.HELP_TEXT_DISPLAY_TIME);
            return false;
        }
        _playersLeftToEscape = new(battle.Players);
        _ultCostPerEscapingPlayer = (int)(battle.UltManager.CurrentChargePercentage * SHARE_OF_CHARGE_LOST / battle.Players.Count);
        return true;
    }

    /// <returns>True when all are gone, and the battle with them.</returns>
    public bool UpdateEscape()
    {
        if (_playerEscaping is { CurrentAnimationType: BattlerAnimationType.PhaseOut, CurrentAnimation.IsDone: false })
            return false;
        _playerEscaping?.Visible = false;
        if (!_playersLeftToEscape.TryDequeue(out _playerEscaping))
        {
            battle.Escape();
            return true;
        }
        _playerEscaping.Escape();
        battle.UltManager.IncreaseCharge(-_ultCostPerEscapingPlayer);
        return false;
    }
}
