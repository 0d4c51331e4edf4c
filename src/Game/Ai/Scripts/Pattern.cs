namespace Quillmere;

/// <summary>The order of a boss's moves: an opening, which may be empty, and then a loop for ever.</summary>
public sealed class Pattern
{
    private readonly Move[] _opening, _loop;

    private Pattern(Move[] opening, Move[] loop) => (_opening, _loop) = (opening, loop);

    /// <summary>Each once.</summary>
    public IEnumerable<Move> Moves => _opening.Union(_loop);

    /// <param name="step">Counted from 0.</param>
    public Move this[int step] => step < _opening.Length ? _opening[step] : _loop[(step - _opening.Length) % _loop.Length];

    public static Pattern Loop(params Move[] moves) => new([], moves);

    /// <summary>These come first, once.</summary>
    public Pattern After(params Move[] opening) => new(opening, _loop);
}
