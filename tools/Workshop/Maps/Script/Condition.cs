/*
 * Comparisons, flags and facts about the party become a list of parts, all of which have to hold.
 * A comparison of a Variable, a Switch by itself and each static method of Condition give a list
 * of one part; & strings lists together, and ! turns a single part around. The list is then
 * written out in one of two forms: ForPage fills the few slots of an event page, and ForBranches
 * gives a row of numbers for each part. What ! or ForPage can't express throws
 * NotSupportedException instead of being dropped.
 */
namespace Quillmere.Workshop.Maps;

/// <summary>Something that is so or not, for the rest of the game.</summary>
internal readonly record struct Switch(int Id)
{
    public static Condition operator !(Switch flag) => !(Condition)flag;
    /// <summary>
    /// Without the cast, this &amp; would be the very same operator and call itself without end.
    /// With it, b is converted, too.
    /// </summary>
    public static Condition operator &(Switch a, Switch b) => (Condition)a & b;
}

/// <summary>A number that the game remembers.</summary>
internal readonly record struct Variable(int Id)
{
    public static Condition operator >=(Variable variable, int value) => new(variable, ComparisonOperator.AtLeast, value);
    public static Condition operator <=(Variable variable, int value) => new(variable, ComparisonOperator.AtMost, value);
    public static Condition operator >(Variable variable, int value) => new(variable, ComparisonOperator.GreaterThan, value);
    public static Condition operator <(Variable variable, int value) => new(variable, ComparisonOperator.LessThan, value);

    public Condition Is(int value) => new(this, ComparisonOperator.EqualTo, value);
}

/// <summary>What a page or a part of a script waits for. Several can be joined with &amp;.</summary>
internal sealed class Condition
{
    private enum Kind { Switch, Variable, Item, Member, Class, Awake, Gold, Facing }

    /// <summary>
    /// Id holds whatever the kind asks about; for Gold that is the number of coins. Comparison
    /// counts for Variable alone, and Value is the number to compare with, the class or the
    /// direction.
    /// </summary>
    private readonly record struct Part(Kind Kind, int Id, ComparisonOperator Comparison, int Value, bool Not);

    private readonly Part[] _parts;

    public Condition(Variable variable, ComparisonOperator comparison, int value) : this([new(Kind.Variable, variable.Id, comparison, value, false)]) { }

    private Condition(Part[] parts) => _parts = parts;

    /// <summary>
    /// ForBranches gives exactly as many rows, so this is also how deep its branches are nested.
    /// </summary>
    public int Parts => _parts.Length;

    public static implicit operator Condition(Switch flag) => new([new(Kind.Switch, flag.Id, default, 0, false)]);

    /// <summary>Held or worn by someone.</summary>
    public static Condition Has(int item) => new([new(Kind.Item, item, default, 0, false)]);

    public static Condition IsWithUs(int member) => new([new(Kind.Member, member, default, 0, false)]);

    /// <summary>Only for a branch, in a fight.</summary>
    public static Condition IsAwake(int member) => new([new(Kind.Awake, member, default, 0, false)]);

    /// <summary>Only for a branch. Without a class, they have yet to choose.</summary>
    public static Condition IsA(int member, CharacterSpecializationClass wanted) => new([new(Kind.Class, member, default, (int)wanted, false)]);

    /// <summary>Only for a branch.</summary>
    public static Condition Faces(int who, Direction way) => new([new(Kind.Facing, who, default, (int)way, false)]);

    /// <summary>
    /// The opposite of at least 50 coins is at most 49: CanPay(50) gives a branch 3, 50, 0, and
    /// !CanPay(50) gives it 3, 49, 1.
    /// </summary>
    public static Condition CanPay(int coins) => new([new(Kind.Gold, coins, default, 0, false)]);

    public static Condition operator &(Condition a, Condition b) => new([.. a._parts, .. b._parts]);

    /// <summary>
    /// Several parts are refused, since their opposite would need an "or", which the list can't
    /// hold. The kinds named here are refused because their rows in ForBranches don't look at Not,
    /// and the branch would ask the wrong way round.
    /// </summary>
    public static Condition operator !(Condition condition) => condition._parts is [{ Kind: not (Kind.Variable or Kind.Member or Kind.Class or Kind.Awake or Kind.Facing) } part]
        ? new([part with { Not = !part.Not }])
        : throw new NotSupportedException("Say the opposite in another way.");

    /// <summary>As a page knows it: two switches at most, and one of everything else.</summary>
    public EventPageCondition ForPage()
    {
        var page = new EventPageCondition();
        // Each part takes the first free slot of its kind, and the Uses flags tell which are
        // taken.
        foreach (var part in _parts)
            switch (part)
            {
                // This has to stay the first case. Further down, a negated switch would be caught
                // as a plain one, and its Not would be lost.
                case { Not: true }:
                    throw new NotSupportedException("A page can't wait for something not to be so. Let the page before it do that.");
                case { Kind: Kind.Switch } when !page.UsesSwitchOne:
                    (page.UsesSwitchOne, page.SwitchOneId) = (true, part.Id);
                    break;
                case { Kind: Kind.Switch } when !page.UsesSwitchTwo:
                    (page.UsesSwitchTwo, page.SwitchTwoId) = (true, part.Id);
                    break;
                case { Kind: Kind.Variable } when !page.UsesVariable:
                    (page.UsesVariable, page.VariableId, page.ComparisonOperator, page.VariableValue) = (true, part.Id, part.Comparison, part.Value);
                    break;
                case { Kind: Kind.Item } when !page.UsesItem:
                    (page.UsesItem, page.ItemId) = (true, part.Id);
                    break;
                case { Kind: Kind.Member } when !page.UsesActor:
                    (page.UsesActor, page.ActorId) = (true, part.Id);
                    break;
                // A third switch ends here, as does a second variable, item or member, and any
                // Class, Awake, Gold or Facing, for which there is no slot.
                default:
                    throw new NotSupportedException("A page can't wait for all that at once.");
            }
        return page;
    }

    /// <summary>As the branches of a script know it, one inside the other.</summary>
    public IEnumerable<int[]> ForBranches() => _parts.Select(part => part.Kind switch
    {
        Kind.Switch => new[] { 0, part.Id, part.Not ? 1 : 0 },
        Kind.Variable => [1, part.Id, 0, part.Value, (int)part.Comparison],
        Kind.Gold => part.Not ? [3, part.Id - 1, 1] : [3, part.Id, 0],
        Kind.Item => [4, part.Id, part.Not ? 1 : 0],
        Kind.Class => [5, part.Id, ScriptConditions.HAS_THE_CLASS, part.Value],
        Kind.Awake => [5, part.Id, 3, 1],
        Kind.Facing => [6, part.Id, part.Value],
        _ => [5, part.Id, 0],
    });
}
