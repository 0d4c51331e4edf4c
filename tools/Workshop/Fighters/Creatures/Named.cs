/*
 * Lists the fighters who have a name of their own; Menagerie joins them to Beasts.All, so a name
 * must not occur in both tables.
 */
using static Quillmere.Workshop.Fighters.Creature;

namespace Quillmere.Workshop.Fighters;

/// <summary>People with a name and a reason.</summary>
internal static class Named
{
    /// <summary>
    /// Arger's drawing takes one argument more than the others here, so a lambda fixes it at 0.
    /// </summary>
    public static readonly Creature[] All =
    [
        Person("Nash", 48, 48, People.Nash, 64),
        Person("Tilly Hare", 42, 50, People.TillyHare, 74),
        Person("Arger", 32, 48, (model, ground, step) => People.Arger(model, ground, step, 0), 64),
        Person("Head Clerk", 42, 44, People.HeadClerk),
        Person("Crisp", 48, 48, People.Crisp),
        Person("Ziam", 46, 50, People.Ziam, 70),
        Person("Uninvited Guest", 32, 44, People.UninvitedGuest, 70),
    ];
}
