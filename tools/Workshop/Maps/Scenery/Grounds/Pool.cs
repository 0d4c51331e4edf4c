using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

/// <summary>Still water in rock: a lip that catches the light, deep colour under the near edge, a few slow rings.</summary>
internal sealed class Pool : Ground
{
    private const int CELL = 22, BANK = 5;

    /// <summary>Of the rock round it.</summary>
    public Material Lip { get; init; } = Material.Stone;

    /// <summary>So much lighter than a cave's.</summary>
    public int Bright { get; init; }

    /// <summary>Of the water.</summary>
    public Material Water { get; init; } = Material.Sky;

    /// <summary>How light the open water is: 3 under ground, 4 by day.</summary>
    public int Shade { get; init; } = 3;

    public bool IsShallow { get; init; }

    /// <summary>Red with leaves, people say.</summary>
    public bool IsBloody { get; init; }

    /// <summary>A basin or a channel, with a straight edge.</summary>
    public bool IsBuilt { get; init; }

    public override float Rough => IsBuilt ? 0 : base.Rough;

    public override bool Flows => true;

    public override Terrain? Terrain => IsBloody ? Maps.Terrain.Blood : IsShallow ? Maps.Terrain.Shallows : Maps.Terrain.DeepWater;

    public override void Paint(Canvas land, Field inside, int frame, int seed)
    {
        Ink open = new(Water, Shade);
        land.Map((x, y, old) =>
        {
            var depth = inside[x, y];
            if (depth <= -2)
                return old;
            var shady = inside[x - 2, y - 1] < depth - 0.7f;
            if (depth <= 0)
                return new(Lip, (shady ? depth > -1 ? 5 : 4 : depth > -1 ? 2 : 4) + Bright);
            var up = inside.Below(x, y, BANK + 6);
            if (up <= BANK)
                return new(Lip, (up == 1 ? 1 : up == BANK ? 0 : Noise.Hash(x / 3, up / 2, 4) < 0.3 ? 3 : 2) + Bright);
            var soft = (x + y) % 2;
            return new(Water, up <= BANK + 2 || shady && depth < 1.5f ? Shade - 2 : up + soft <= BANK + 6 || shady && depth + soft < 4 ? Shade - 1
                : !shady && depth < 1.2f + frame * 0.4f ? Shade + 2 : !shady && depth + soft < 3 ? Shade + 1 : Shade);
        });
        var dice = new Dice(seed);
        Canvas[] rings =
        [
            Stamp.Draw(Key(), ".aaaa...\ncc...aa."),
            Stamp.Draw(Key(), "..aaa\ncc..."),
            Stamp.Draw(Key(), "ab."),
            Stamp.Draw(Key(), "...aab..\naaa...cc\n..cc...."),
        ];
        for (var y = 0; y < land.Height; y += CELL)
            for (var x = 0; x < land.Width; x += CELL)
                if (dice.Roll(0, 3) is var kind && dice.Roll(0, 12) is var right && dice.Roll(0, 14) is var down && dice.Chance(0.8))
                    Mark(land, rings[(kind + frame) % rings.Length], x + right + frame, y + down, open);

        Dictionary<char, Ink> Key() => new() { ['a'] = new(Water, Shade + 1), ['b'] = new(Water, Shade + 2), ['c'] = new(Water, Shade - 1) };
    }
}
