/*
 * Adds to the details window what matters about an enemy: the damage it would deal, its defense
 * and speed, and its temper with a short explanation. The constructor registers the stat rows, and
 * the base class refreshes them in SetTarget. The damage row reads its enemy from _target, which
 * therefore has to be set first.
 */
using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>All about an enemy. Its numbers and its temper stay hidden until it has been scouted.</summary>
public sealed class EnemyExpandedTargetInfoWindow : TargetDetailsWindow
{
    private const int LABEL_WIDTH = 42;

    private readonly Sprite _enemyAIIcon;
    private readonly TextBlock _aiTypeLabel, _aiDescriptionLabel;
    private EnemyBattler? _target;

    public EnemyExpandedTargetInfoWindow(int x) : base(x)
    {
        AddIcon(39, "StatusMenu_Offense");
        // The text comes from DamageOf and ignores the stat's number. PhysicalDamage still decides
        // the colour, by comparison with its unmodified value.
        AddStat(42, DamageLabel, LABEL_WIDTH, 0, static stats => stats.PhysicalDamage, static stats => stats.PhysicalDamageWithoutStatModifers,
            _ => _target is { } enemy ? DamageOf(enemy) : "");
        AddIcon(55, "StatusMenu_Defense");
        AddStat(58, $"{DefenseStatLabel}:", LABEL_WIDTH, 0, static stats => stats.PhysicalDefense, static stats => stats.PhysicalDefenseWithoutStatModifers);
        AddIcon(71, "StatusMenu_Utility");
        AddStat(74, SpeedLabel, LABEL_WIDTH, 0, static stats => stats.Speed, static stats => stats.SpeedWithoutStatModifers);

        _enemyAIIcon = Own(SpriteUtility.CreateSprite(x + 8, Y + 89 + TargetLooks.AI_ICON_SIZE, Z, (Cell?)null, name: "Temper"));
        _aiTypeLabel = Own(new TextBlock(x + 25, Y + 90, Z, "", GameFont.GetColor(SystemColor.ColorCritical)));
        _aiDescriptionLabel = Own(new TextBlock(x + 25, Y + 100, Z, ""));
    }

    /// <summary>What its blows take from those who stand there: from the weakest, on the best armoured of them, to the strongest on the least.</summary>
    public static string DamageOf(EnemyBattler enemy)
    {
        // Each blow is reckoned against each valid player, and OfType drops the pairs that yield
        // no result. Results of 4 to 6 and 9 to 12 are written as "4 - 12".
        var blows = enemy.AI.Blows.SelectMany(blow => enemy.Battle.ValidPlayers.ConvertAll(blow.Reckon)).OfType<(int Least, int Most)>().ToArray();
        // Min and Max throw on an empty array, hence the dash.
        return blows.Length == 0 ? "-" : $"{blows.Min(static blow => blow.Least)} - {blows.Max(static blow => blow.Most)}";
    }

    public override void SetTarget(Battler battler)
    {
        // Comes before the base call, which updates the damage row; otherwise that row would show
        // the previous enemy's damage.
        _target = battler as EnemyBattler;
        base.SetTarget(battler);
        // A null temper leaves the icon, the type and the description empty.
        var temper = TargetLooks.KnownTemper(battler);
        _enemyAIIcon.Cell = TargetLooks.IconOf(temper);
        _aiTypeLabel.SetText(temper?.ToString());
        _aiDescriptionLabel.SetText(temper switch
        {
            null => "",
            AIType.Assassin => AIAssassinDescription,
            AIType.Disabler => AIDisablerDescription,
            AIType.Support => AISupportDescription,
            AIType.Boss => AIBossDescription,
            _ => AIBasicDescription,
        });
    }
}
