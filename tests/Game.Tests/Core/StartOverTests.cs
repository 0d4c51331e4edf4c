/*
 * Checks that static fields look the same after a played game as before it. Statics turns the
 * fields of the referenced Quillmere assemblies into lines of text by way of Describe, and the
 * test compares two such lists. The game between them goes through menus and a script that sets a
 * switch, music, a tint, weather and a message, so that there is something to leave behind.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Quillmere.Tests.Menus;

namespace Quillmere.Tests;

public sealed class StartOverTests
{
    /// <summary>Whatever one game leaves in a static field would be there in the next one, and in the next test.</summary>
    [Fact]
    public void Nothing_of_a_game_outlives_it()
    {
        // A first run fills what is set up once and kept, so that it already stands in the list
        // taken before the real game.
        GameRun.FromTitle().Dispose();
        var before = Statics();
        // The block makes sure that the game is disposed of before the second list is taken.
        using (var game = Town.Enter())
        {
            game.OpenMenu("Settings").UntilScene<SettingsMenu>().Press(GameButton.Down, GameButton.Left, GameButton.Down, GameButton.Action);
            game.Press(GameButton.Cancel, GameButton.Cancel).UntilScene<PartyMenu>().Press(GameButton.Cancel).UntilScene<SceneMap>();
            game.Run("""
                ControlSwitches 0 20 0 0
                PlayBGM 100 100 100 50 "Post Road"
                TintScreen 50 60 70 80 0 0
                Comment "/weather Mist"
                ShowText "Who's there?"
                """).Seconds(1);
        }
        Assert.Empty(Statics().Except(before));
    }

    /// <summary>
    /// Types with open generic parameters are left out because their static fields can't be read,
    /// compiler-generated ones because they cache lambdas on first use, and constants because they
    /// can't change.
    /// </summary>
    private static string[] Statics() =>
    [
        .. from type in typeof(GameRun).Assembly.GetReferencedAssemblies().Where(static name => name.Name!.StartsWith("Quillmere", StringComparison.Ordinal))
               .SelectMany(static name => Assembly.Load(name).GetTypes())
           where !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))
           from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)
           // Each run has a folder of its own.
           where !field.IsLiteral && type != typeof(Files)
           select $"{type.Name}.{field.Name} = {Describe(field.GetValue(null))}",
    ];

    /// <summary>
    /// Values are compared by their text, collections by their count and other objects by their
    /// type. A node that no longer exists counts as nothing, the same as null.
    /// </summary>
    private static string Describe(object? value) => value switch
    {
        null or Node { Exists: false } => "nothing",
        string or ValueType => value.ToString()!,
        ICollection collection => $"{collection.Count} things",
        _ => value.GetType().Name,
    };
}
