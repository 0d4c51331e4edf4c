using static Quillmere.CharacterBaseClass;

namespace Quillmere;

/// <summary>A place to stand, in pixels of the screen, with its sorting order.</summary>
/// <param name="classRequirement">None: for any party member.</param>
public sealed class BattleMapPosition(int x, int y, int z, CharacterBaseClass classRequirement)
{
    private const int ELBOW_ROOM = 12;

    public int X => x;

    public int Y => y;

    public int Z => z;

    public CharacterBaseClass ClassRequirement => classRequirement;

    public Battler? Occupant { get; set; }

    public bool IsAvailable => Occupant == null || (Occupant.IsDead && classRequirement == None);

    /// <summary>Whoever stood so near would hide whoever stands here.</summary>
    public bool IsNear(int otherX, int otherY) => Math.Max(Math.Abs(otherX - x), Math.Abs(otherY - y)) < ELBOW_ROOM;
}

/// <summary>Where everybody stands in a battle. Events of the battle map mark the spots by their names.</summary>
public sealed class BattleSpots
{
    private const int TILE = PlayerSettings.TILE_SIZE;
    private const int HEROES_LEFT = -48;

    private static readonly Dictionary<string, CharacterBaseClass> HERO_MARKERS = new()
    {
        ["player"] = None,
        ["duvo"] = Archer,
        ["aldric"] = Warrior,
        ["corin"] = Bard,
        ["mira"] = Mage,
    };

    private readonly List<BattleMapPosition> _normal = [], _large = [], _boss = [], _players = [];

    private IEnumerable<BattleMapPosition> EnemySpots => _boss.Concat(_large).Concat(_normal);

    /// <returns>False for an event that marks nothing.</returns>
    public bool Add(Event marker, int z)
    {
        string name = marker.Name.ToLower(PlayerSettings.CultureInfo);
        int x = marker.TileX * TILE, y = marker.TileY * TILE;
        if (HERO_MARKERS.TryGetValue(name, out var heroClass))
            _players.Add(new(x + HEROES_LEFT, y - TILE, z, heroClass));
        else if (name switch { "enemy" => _normal, "enemylarge" => _large, "boss" => _boss, _ => null } is { } spots)
            spots.Add(new(x + GameScreen.MinPossibleScreenX, y, z, Enemy));
        else
            return false;
        return true;
    }

    /// <summary>Its own spot, or one that is anybody's. The lowest of those is kept for the archer.</summary>
    public BattleMapPosition GetPositionForBattler(CharacterBaseClass playerClass)
    {
        if (_players.Count == 0)
            throw new InvalidDataException("Battle map has insufficient player spots!");
        if (_players.Find(spot => spot.ClassRequirement == playerClass) is { } own)
            return own;
        BattleMapPosition[] free =
        [
            .. _players.Where(static spot => spot is { ClassRequirement: None, IsAvailable: true }).OrderByDescending(static spot => spot.Y),
        ];
        return free.Length == 0 ? _players[0]
            : playerClass == Archer || free.Length == 1 ? free[0]
            : free[Dice.Range(1, free.Length)];
    }

    /// <summary>A free spot of its size, else an ordinary one, else somebody else's.</summary>
    public BattleMapPosition GetPositionForBattler(bool isBoss, bool isLarge)
    {
        if ((AnyFree(isBoss ? _boss : isLarge ? _large : _normal) ?? AnyFree(_normal)) is { } free)
            return free;
        if (PlatformSettings.BetaEnabled)
            Logging.LogWarning($"Battle map has insufficient {(isLarge ? "large" : isBoss ? "boss" : "normal")} enemy spots!");
        return _normal.Concat(_large).Concat(_boss).FirstOrDefault() ?? new(160, 112, (int)ZLayer.BattleSprites, None);

        static BattleMapPosition? AnyFree(List<BattleMapPosition> spots) => Dice.Pick(spots.FindAll(static spot => spot.IsAvailable));
    }

    /// <summary>An enemy with a place of its own may stand where others would.</summary>
    public void Occupy(Battler enemy, int x, int y)
    {
        foreach (var spot in EnemySpots)
            if (spot.IsNear(x, y) && spot.Occupant is null or { IsDead: true })
                spot.Occupant = enemy;
    }

    public void FreePosition(Battler battler)
    {
        foreach (var spot in EnemySpots.Concat(_players))
            if (spot.Occupant == battler)
                spot.Occupant = null;
    }
}
