/*
 * Checks that EventNumbers gives an event its earlier number again when its map is rewritten, and
 * gives newcomers numbers not used before. Written numbers the events against the previous map and
 * returns a new map that carries those numbers and the highest one, so each test feeds one result
 * into the next call.
 */
using Quillmere.Workshop.Maps;

namespace Quillmere.Workshop.Tests;

/// <summary>A saved game knows who is on a map by their numbers.</summary>
public sealed class EventNumberTests
{
    /// <summary>
    /// An event that already bears 901 keeps it and leaves the count alone: the next newcomer in
    /// the first test is 5, not 902.
    /// </summary>
    private static readonly HashSet<int> COMPANIONS = [901];

    [Fact]
    public void Who_was_there_keeps_their_number_whatever_is_written_around_them()
    {
        // The two scenes share their name and tile, so only their words can tell them apart.
        Event ma = Someone("Ma", 4, 4), door = Someone("Door", 7, 2), bell = Scene("The bell"), dog = Scene("The dog");
        var map = Written(new(), ma, door, bell, dog, Someone("Companion", 0, -40, 901));
        Assert.Equal([1, 2, 3, 4, 901], map.Events.Select(one => one.Id));

        var cat = Scene("The cat");
        map = Written(map, Someone("Sign", 1, 1), cat, dog, bell, ma, Someone("Companion", 0, -40, 901));
        Assert.Equal([5, 6, 4, 3, 1, 901], map.Events.Select(one => one.Id));
    }

    [Fact]
    public void The_number_of_who_is_gone_is_never_given_again()
    {
        // Ma gets 1 and Door 2. HighestEventId remembers the 2 after Door has gone, so the last
        // two become 3 and 4.
        var map = Written(new(), Someone("Ma", 4, 4), Someone("Door", 7, 2));
        map = Written(map, Someone("Ma", 4, 4));
        // Another door, and another Ma: a save would put her back where she stood.
        map = Written(map, Someone("Door", 9, 2), Someone("Ma", 5, 4));
        Assert.Equal([3, 4], map.Events.Select(one => one.Id));
    }

    private static Map Written(Map before, params Event[] now)
    {
        var numbers = new EventNumbers(before, now, COMPANIONS);
        return new()
        {
            HighestEventId = numbers.Highest,
            Events = [.. now.Select((one, place) => new Event { Id = numbers[place], Name = one.Name, TileX = one.TileX, TileY = one.TileY, EventPages = one.EventPages })],
        };
    }

    private static Event Someone(string name, int x, int y, int number = 0) => new() { Id = number, Name = name, TileX = x, TileY = y };

    private static Event Scene(string words) => new() { Name = "Scene", EventPages = [new() { EventCommands = [new() { CommandText = words }] }] };
}
