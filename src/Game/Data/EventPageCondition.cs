namespace Quillmere;

/// <summary>How a variable, on the left, must stand to a value, on the right.</summary>
public enum ComparisonOperator { EqualTo = 0, AtLeast = 1, AtMost = 2, GreaterThan = 3, LessThan = 4, NotEqualTo = 5 }

/// <summary>When a page applies. Only the parts whose flag is set count.</summary>
public sealed class EventPageCondition
{
    public int SwitchOneId;
    public int SwitchTwoId;
    public int VariableId;
    public int VariableValue;
    public int ItemId;
    public int ActorId;
    public ComparisonOperator ComparisonOperator;
    public bool UsesSwitchOne;
    public bool UsesSwitchTwo;
    public bool UsesVariable;

    /// <summary>Held or worn by someone of the party.</summary>
    public bool UsesItem;

    public bool UsesActor;
}

public static class ComparisonOperators
{
    /// <summary>An operator that doesn't exist asks for nothing.</summary>
    public static bool Holds(this ComparisonOperator comparison, int left, int right) => comparison switch
    {
        ComparisonOperator.EqualTo => left == right,
        ComparisonOperator.AtLeast => left >= right,
        ComparisonOperator.AtMost => left <= right,
        ComparisonOperator.GreaterThan => left > right,
        ComparisonOperator.LessThan => left < right,
        ComparisonOperator.NotEqualTo => left != right,
        _ => true,
    };
}
