using System.Drawing;
using Quillmere.Workshop.Fighters;

namespace Quillmere.Workshop.Data;

/// <summary>Someone who can't sleep.</summary>
/// <param name="Hits">How many of the party's skills it withstands.</param>
/// <param name="Blows">How many of its blows a party member withstands. Both are set by the trials (tools/Trials).</param>
internal sealed record Enemy(int Id, string Name, int Level, double Hits, double Blows, Pace Pace, AIType Mind)
{
    private const int BOSS_PURSE = 8, LOOSE_CHANGE = 3, COLUMNS = 20;

    /// <summary>On the screen: words stay below the order of turns.</summary>
    private const int HIGHEST_HEAD = 52;

    /// <summary>Of a hero's strength, what the skill window promises.</summary>
    private const double PROMISED = 0.3;

    /// <summary>
    /// How strong the heroes are who meet creatures from this level on, rather the weaker of them than the stronger. Armour lets through to
    /// them what their skills promise; whoever is to last longer has more HP.
    /// </summary>
    private static readonly (int Level, double Attack)[] HEROES =
    [
        (1, 23.8), (2, 26.6), (3, 30.8), (4, 34), (5, 36), (8, 38), (10, 52), (11, 54), (12, 60), (13, 71), (14, 76), (15, 78), (17, 114),
        (19, 118), (20, 120), (21, 124), (23, 169), (24, 174), (25, 179), (26, 184), (27, 189), (28, 194), (29, 198), (30, 203), (31, 207),
        (32, 216), (33, 246), (34, 250),
    ];

    public SkillIds[] Can { get; init; } = [];

    /// <summary>What it may leave behind, and the chance in percent.</summary>
    public (Stuff Id, int Chance)[] Leaves { get; init; } = [];

    /// <summary>Sent by somebody else: nothing is to be had from it.</summary>
    public bool Called { get; init; }

    /// <summary>Of the experience and coins of its kind: bosses that come in numbers share one boss's pay.</summary>
    public double Worth { get; init; } = 1;

    /// <summary>Its strength follows the party's level from this one on.</summary>
    public int GrowsFrom { get; init; }

    /// <summary>Yawns before it sleeps.</summary>
    public bool Yawns { get; init; }

    public bool Flies { get; init; }

    /// <summary>What its picture is called in the <see cref="Menagerie"/>, if not like itself. The size of its cells comes from there.</summary>
    public string? Picture { get; init; }

    public Effect Blow { get; init; } = Effects.Blow;

    /// <param name="place">Where its face stands on the sheet of turn icons.</param>
    public EnemyInfo ToRecord(Phrasebook book, int place)
    {
        string name = book.Text(Name);
        var look = Menagerie.Of(Picture ?? name);
        var enemy = new EnemyInfo
        {
            Id = Id,
            Name = name,
            Level = Level,
            AIType = Mind,
            ScalingGoalHitsToKillEnemy = Hits,
            ScalingGoalHitsToKillPlayer = Blows,
            ScalingGoalPlayerAttackDamage = LetsThrough(EnemyInfo.ANTICIPATED_PLAYER_STAT_TABLE[Level][0]),
            DynamicallyScale = GrowsFrom > 0,
            DynamicScalingMinLevel = GrowsFrom,
            DynamicScalingMaxLevel = EnemyInfo.ANTICIPATED_PLAYER_STAT_TABLE.Length - 1,
            BaseWisdom = Level,
            BaseAgility = (10 + 2 * Level) * (int)Pace / 10,
            Flying = Flies,
            Skills = Can,
            LootTable = [.. Leaves.Select(loot => new LootTableItem { ItemId = (int)loot.Id, MinAmount = 1, MaxAmount = 1, DropRate = loot.Chance })],
            UseBossDeathAnimation = Yawns,
            AttackPerTargetAnimationId = Blow.Id,
            AttackPerTargetPayloadFrame = Blow.Lands,
            TurnIconColumn = place % COLUMNS,
            TurnIconRow = place / COLUMNS,
            AnimationTextureName = Picture ?? name,
            AnimationCellWidth = look.CellWidth,
            AnimationCellHeight = look.CellHeight,
            AnimationMillisecondsBetweenCells = look.Beat,
        };
        (enemy.BasePower, enemy.BaseDefense, enemy.MaxHp, enemy.Experience) = enemy.StrengthAt(Level);
        enemy.Experience = (int)(enemy.Experience * Worth);
        if (!Called)
            FillPurse(enemy);
        BossPlaces.Place(enemy);
        PlaceTexts(enemy, look.Body ?? new(0, 0, look.CellWidth, look.CellHeight));
        (enemy.HeadAnimationX, enemy.HeadAnimationY) = look.Brow;
        return enemy;
    }

    /// <summary>Growing enemies are reckoned against heroes of their own level, who are not those of <see cref="HEROES"/>.</summary>
    private double LetsThrough(int anticipated) =>
        PROMISED * anticipated * (anticipated + 30) / (HEROES.Last(heroes => heroes.Level <= Level).Attack + 30);

    private void FillPurse(EnemyInfo enemy)
    {
        int coins = (int)((LOOSE_CHANGE + 3 * Level + Level * Level / 16) * (Mind == AIType.Boss ? BOSS_PURSE : 1) * Worth);
        enemy.GoldMin = coins * 4 / 5;
        enemy.GoldMax = coins * 6 / 5 + 1;
    }

    /// <summary>Everything is counted from the middle of the picture: words above it, blows on it, the bar below.</summary>
    private static void PlaceTexts(EnemyInfo enemy, Rectangle body)
    {
        body.Offset(-enemy.AnimationCellWidth / 2, -enemy.AnimationCellHeight / 2);
        int top = body.Top, bottom = body.Bottom, middle = body.Left + body.Width / 2;
        if (enemy.FixedPositionY != 0)
            top = Math.Max(top, HIGHEST_HEAD - (enemy.FixedPositionY - enemy.AnimationCellHeight / 2));
        enemy.SkillUseTextX = enemy.ScoutedTextX = enemy.AddStatusEffectTextX = enemy.RemoveStatusEffectTextX = enemy.DamageNumberX = middle;
        enemy.CenterAnimationX = enemy.FeetAnimationX = enemy.ChargeBarX = middle;
        enemy.CenterAnimationY = enemy.TargetCursorY = body.Top + body.Height / 2;
        enemy.SkillUseTextAlignment = enemy.StatusEffectTextAlignment = enemy.DamageNumbersAlignment = TextAlignment.Center;
        enemy.SkillUseTextY = enemy.ScoutedTextY = top - 14;
        enemy.AddStatusEffectTextY = enemy.RemoveStatusEffectTextY = top - 4;
        enemy.DamageNumberY = (top + enemy.CenterAnimationY) / 2;
        enemy.FeetAnimationY = bottom;
        enemy.ChargeBarY = BossPlaces.BarOf(enemy) ?? bottom + 3;
        enemy.TargetCursorX = body.Right;
    }
}

/// <summary>In tenths of what the party has at that level.</summary>
internal enum Pace { Still = 1, Creeping = 3, Slow = 6, Steady = 10, Quick = 15, Darting = 20 }
