/*
 * Checks the records of enemies and troops, both for themselves and for what they refer to.
 * CheckEnemies starts from the constants in EnemyIds, then goes through the table and hands the
 * pictures to CheckLooks; CheckTroops does the same for TroopIds and the members of each troop.
 * The sheet with the turn icons is decoded once and shared by all enemies.
 */
using SkiaSharp;

namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    /// <summary>Rules know these, or the audience sends them: no map needs to.</summary>
    private static readonly int[] _calledTroops =
    [
        TroopIds.NASH_IN_AMBREN, TroopIds.NASH_ON_THE_PIER, TroopIds.BARAMON, TroopIds.CADMIA_WASP, TroopIds.NIGHT_WATCHMAN,
        TroopIds.UNINVITED_GUEST, TroopIds.OLD_GRUMBLE,
    ];

    private void CheckEnemies()
    {
        foreach (int id in NumbersIn(typeof(EnemyIds)).Where(id => Database.Enemies.Find(id) == null))
            _problems.Add($"Enemy {id} has no record");
        using var faces = SKBitmap.Decode(Resources.Texture("Sprites/Icons/Turn Icons")!.ToPng());
        foreach (var enemy in Database.Enemies)
        {
            string what = $"Enemy {enemy.Id} {enemy.Name}";
            CheckText(what, enemy.Name);
            CheckAnimation(what, enemy.AttackPerTargetAnimationId, enemy.AttackPerTargetPayloadFrame);
            // A skill that doesn't exist gives null here, which isn't Enemy either, so it is
            // reported the same way.
            foreach (var skill in enemy.Skills)
                Demand(Database.Skills.Find(skill)?.Class == CharacterBaseClass.Enemy, $"{what} can't use skill {(int)skill} {skill}");
            foreach (var loot in enemy.LootTable)
            {
                CheckItem(what, loot.ItemId);
                // The rate is above 0 and at most 100, and an amount of 2 to 2 is fine, but 3 to 2
                // is not.
                Demand(loot is { DropRate: > 0 and <= 100, MinAmount: > 0 } && loot.MinAmount <= loot.MaxAmount, $"{what} never leaves item {loot.ItemId}");
            }
            // Gold may be zero or a single fixed amount; the other values have to be positive.
            Demand(enemy is { MaxHp: > 0, BasePower: > 0, Level: > 0, AnimationCellWidth: > 0, AnimationCellHeight: > 0 } && enemy.GoldMin <= enemy.GoldMax,
                $"{what} is unfinished");
            CheckLooks(what, enemy, faces);
            Demand(enemy is { ScalingGoalHitsToKillEnemy: > 0, ScalingGoalHitsToKillPlayer: > 0, ScalingGoalPlayerAttackDamage: > 0 },
                $"{what} has no goals to grow by");
        }
    }

    private void CheckLooks(string what, EnemyInfo enemy, SKBitmap faces)
    {
        // A card without a face has two colours.
        const int ICON = 18, BARE_CARD = 2;
        var sheet = Resources.Texture("Sprites/Battle/" + enemy.AnimationTextureName);
        // The cells stand in one row: 4 cells of 64 x 48 need a sheet of exactly 256 x 48. A
        // missing sheet fails the first comparison, so its height isn't asked for.
        Demand(sheet?.Width == enemy.AnimationCellWidth * enemy.AnimationNumberOfCells && sheet.Height == enemy.AnimationCellHeight,
            $"{what} has no sheet with cells of {enemy.AnimationCellWidth} x {enemy.AnimationCellHeight}");
        // Walks through the icon row by row: i = 20 is column 2 of row 1. An icon in column 3 of
        // row 2 starts at (54, 36).
        var face = Enumerable.Range(0, ICON * ICON).Select(i => faces.GetPixel(enemy.TurnIconColumn * ICON + i % ICON, enemy.TurnIconRow * ICON + i / ICON));
        // At least three different colours are needed to count as a face.
        Demand(face.Distinct().Count() > BARE_CARD, $"{what} has no face in the order of turns");
    }

    private void CheckTroops()
    {
        // A constant without a record would otherwise show only when a rule asks for that troop.
        foreach (int id in NumbersIn(typeof(TroopIds)).Where(id => Database.Troops.Find(id) == null))
            _problems.Add($"Troop {id} has no record");
        foreach (var troop in Database.Troops)
        {
            string what = $"Troop {troop.Id} {troop.Name}";
            Demand(troop.Enemies.Length > 0, $"{what} is empty");
            foreach (var member in troop.Enemies)
                Demand(Database.Enemies.Find(member.EnemyId) != null, $"{what} names enemy {member.EnemyId}, which does not exist");
            foreach (var loot in troop.BonusLoot)
                CheckItem(what, loot.ItemId);
        }
    }

    /// <summary>
    /// Expects nothing but public int constants in the table: GetRawConstantValue throws on a field
    /// that isn't a constant, and the cast on a number of another type.
    /// </summary>
    private static IEnumerable<int> NumbersIn(Type table) => table.GetFields().Select(static field => (int)field.GetRawConstantValue()!);
}
