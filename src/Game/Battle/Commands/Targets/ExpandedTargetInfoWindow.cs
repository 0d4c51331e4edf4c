/*
 * Adds a hero's MP bar and full set of stats to the details window. The constructor lays out the
 * rows in three groups, and the base class refreshes them whenever SetTarget is called; only the
 * MP bar has to be filled here.
 */
using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>All about a hero.</summary>
public sealed class ExpandedTargetInfoWindow : TargetDetailsWindow
{
    private readonly TargetBar _mpBar;

    public ExpandedTargetInfoWindow(int x) : base(x)
    {
        _mpBar = Own(TargetBar.Mp(x, Y + 40, Z));

        // Heights count from the window's top. Rows are 11 apart within a group and 14 between
        // groups, as from 75 to 89, and an icon sits 1 above its group's first row.
        AddIcon(52, "StatusMenu_Offense");
        Row(53, PhysicalDamageLabel, static stats => stats.PhysicalDamage, static stats => stats.PhysicalDamageWithoutStatModifers);
        Row(64, MagicalDamageLabel, static stats => stats.MagicalDamage, static stats => stats.MagicalDamageWithoutStatModifers);
        Row(75, CriticalHitRateLabel, static stats => stats.CriticalHitRate, static stats => stats.CriticalHitRateWithoutStatModifers);

        AddIcon(88, "StatusMenu_Defense");
        Row(89, PhysicalDefenseLabel, static stats => stats.PhysicalDefense, static stats => stats.PhysicalDefenseWithoutStatModifers);
        Row(100, MagicalDefenseLabel, static stats => stats.MagicalDefense, static stats => stats.MagicalDefenseWithoutStatModifers);

        AddIcon(113, "StatusMenu_Utility");
        Row(114, DodgeRateLabel, static stats => stats.DodgeRate, static stats => stats.DodgeRateWithoutStatModifers);
        Row(125, SpeedLabel, static stats => stats.Speed, static stats => stats.SpeedWithoutStatModifers);
        Row(136, MpRegenLabel, static stats => stats.MpRegen, static stats => stats.MpRegenWithoutStatModifers);

        // No writer is passed, so AddStat cuts the value to a whole number: a regeneration of 2.7
        // reads 2.
        void Row(int y, string label, Func<CharacterStats, double> stat, Func<CharacterStats, double> unchanged) => AddStat(y, label, 71, 16, stat, unchanged);
    }

    public override void SetTarget(Battler battler)
    {
        base.SetTarget(battler);
        _mpBar.Show(battler, BarColors.MpOf(battler.BattlerStats));
    }
}
