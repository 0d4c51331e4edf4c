namespace Quillmere.Workshop.Maps;

/// <summary>A map that the Hallows' coach drives through. It is made of many figures, which all do the same.</summary>
internal abstract class CoachPage(int id, int columns, int rows) : MapPage(id, columns, rows)
{
    protected const int STEADY_HAND = 22;

    private (Someone Piece, int Right, int Up)[] _coach = [];

    /// <summary>Its left end, on the ground.</summary>
    protected Someone Coach => _coach[0].Piece;

    protected IEnumerable<Someone> PiecesOfTheCoach => _coach.Select(part => part.Piece);

    /// <summary>It waits in the wings.</summary>
    /// <param name="roof">Above people and lamps it hides whoever it drives past; among them it stays under a bough.</param>
    protected void Harness(string name, int pace, EventLayer roof)
    {
        var (wide, high) = PropBox.SizeOf(name);
        _coach =
        [
            .. from row in Enumerable.Range(0, high)
               from column in Enumerable.Range(0, wide)
               select (Prop($"{name} {row},{column}", 0, Companions.WINGS).Moves(MoveType.Stationary, pace)
                   .On(row == 0 ? EventLayer.SameAsCharacters : roof), column, 2 * row),
        ];
    }

    protected void PlaceTheCoach(int x, int y)
    {
        foreach (var (piece, right, up) in _coach)
            Place(piece, x + right, y - up, (Direction)piece.Record.EventPages[0].SpriteDirection);
    }

    protected void Drive(string route)
    {
        foreach (var piece in PiecesOfTheCoach)
            Send(piece, "ghost fix " + route);
        Arrive();
    }

    protected void DismissTheCoach() => PlaceTheCoach(0, Companions.WINGS);
}
