namespace Quillmere;

/// <summary>A target's HP or MP, as a bar with both numbers on it. Of an enemy that nobody has scouted it tells nothing.</summary>
internal sealed class TargetBar : Composite
{
    private const int WIDTH = 95, BESIDE_NUMBERS = 11;

    private readonly ShortHudBar<CharacterStats> _bar;
    private readonly DoubleStatRow<CharacterStats, string> _numbers;
    private bool _hideStats;

    private TargetBar(int x, int y, int z, int width, string label, Func<CharacterStats, int> stat, Func<CharacterStats, int> most)
    {
        // The wide colon of Japanese would touch the bar.
        Own(new TextBlock(x + 8, y, z, label, GameFont.GetColor(SystemColor.ColorCritical), doNotLocalize: true));
        _bar = Own(new ShortHudBar<CharacterStats>(null, x + 19, y, z, width,
            stats => _hideStats ? 1 : stat(stats), stats => _hideStats ? 1 : most(stats), BarColors.HP));
        int column = (width + BESIDE_NUMBERS) / 2;
        _numbers = Own(new DoubleStatRow<CharacterStats, string>(x + 5, y - 6, "", stats => Write(stat(stats)), stats => Write(most(stats)), column, column,
            zOffset: z + 2 - (int)ZLayer.Menus));

        string Write(int number) => _hideStats ? StatusMenuText.HiddenStatsLabel : $"{number}";
    }

    /// <param name="x">The left edge of its window.</param>
    public static TargetBar Hp(int x, int y, int z, int width = WIDTH) =>
        new(x, y, z, width, StatusMenuText.HpLabel, static stats => stats.Hp, static stats => stats.MaxHp);

    /// <inheritdoc cref="Hp"/>
    public static TargetBar Mp(int x, int y, int z) => new(x, y, z, WIDTH, StatusMenuText.MpLabel, static stats => (int)stats.Mp, static stats => (int)stats.MaxMp);

    public void Show(Battler battler, Color fill)
    {
        _hideStats = TargetLooks.IsUnscouted(battler);
        _bar.Color = _hideStats ? BarColors.UNKNOWN : fill;
        _bar.SetOwner(battler.BattlerStats);
        _numbers.UpdateValue(battler.BattlerStats);
    }
}
