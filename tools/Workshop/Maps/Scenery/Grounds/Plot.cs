/*
 * Paints ploughed earth in rows and sets plants along them. Paint first colours the furrows by
 * depth and row, then walks the planting places from top to bottom, so nearer plants overlap those
 * behind. Each place is settled by hashes of its position and the seed, not by running dice, so
 * one place does not affect another.
 */
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>A dug field with a crop in rows. One walks round it.</summary>
internal sealed class Plot : Ground
{
    private const string KEY = "k=leaf1 a=leaf2 b=leaf3 c=leaf4 d=leaf5 r=rust4 s=rust3 g=gold5 G=gold4 v=violet3 w=violet4";

    public static readonly Canvas[]
        Cabbages =
        [
            Stamp.Draw(KEY, "...kkkk...\n.kkbbcbkk.\nkbccbccbbk\nkbcddcbcak\nkccdcdcbak\nkbcddccbak\nkabccbcaak\n.kaabbaak.\n..kkkkkk.."),
            Stamp.Draw(KEY, "...kkkk...\n.kkbcbbkk.\nkbcbccccbk\nkccddccbak\nkbcdcddcak\nkbccddcbak\nkabcbccbak\n.kabbaaak.\n..kkkkkk.."),
        ],
        Carrots = [Stamp.Draw(KEY, ".c..c..\ncdcbdc.\n.bcdbcb\n..bab..\n..krk..\n..kkk..")],
        Pumpkins =
        [
            Stamp.Draw(KEY + " o=rust5", "....bc....\n..kkkbkk..\n.korrorrk.\nkorrsrrsrk\nkorrsrrssk\nkrrrsrrssk\n.kkkkkkkk."),
            Stamp.Draw(KEY, "..cb...c..\n.bcbcbcbb.\nab.abbcba.\n..ba.ab..b"),
        ];

    /// <summary>
    /// Needs at least one drawing, since Paint picks from it by index for each place, even those it
    /// then leaves bare.
    /// </summary>
    public Canvas[] Crop { get; init; } = Cabbages;

    public override float Rough => 1;

    public override Terrain? Terrain => Maps.Terrain.Solid;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        const int ROW = 12, GAP = 12;
        land.Map((x, y, old) =>
        {
            var depth = inside[x, y];
            return depth <= 0 ? inside.Has(x, y - 2) ? Light.Shadow[old] : old
                : depth < 1.5f ? "earth1"
                : (y % ROW) switch { 0 or 11 => "earth1", 1 => "earth3", _ => Noise.Hash(x / 3, y / 2, seed) < 0.08 ? "earth3" : "earth2" };
        });
        for (var row = 0; row * ROW < land.Height; row++)
            for (var x = 0; x < land.Width; x += GAP)
            {
                var plant = Crop[(int)(Noise.Hash(x, row, seed) * Crop.Length)];
                // Odd rows are shifted by half a gap, 6 pixels. The top is counted back from the
                // foot of the row, so plants of any height stand on one line: in row 3 a cabbage 9
                // high starts at 36 + 12 - 2 - 9 = 37, or at 38.
                int left = x + (row & 1) * GAP / 2 + (int)(Noise.Hash(x, row, seed + 1) * 2),
                    top = row * ROW + ROW - 2 - plant.Height + (int)(Noise.Hash(x, row, seed + 2) * 2);
                // All four corners must lie inside, so the edge cuts no plant. About one place in
                // twenty stays empty.
                if (inside[left, top + 2] > 0 && inside[left + plant.Width, top + 2] > 0 && inside[left, top + plant.Height] > 0
                    && inside[left + plant.Width, top + plant.Height] > 0 && Noise.Hash(x, row, seed + 3) > 0.05)
                    land.Draw(plant, left, top);
            }
    }
}
