using static Quillmere.Direction;

namespace Quillmere.Workshop.Maps;

/// <summary>A map behind the pass. Only the living leave footprints here.</summary>
internal abstract class OstreyPage(int id, int columns, int rows) : MapPage(id, columns, rows)
{
    public const int SECOND_VOICE = 16, LAST_VERSE = 36, SONGBOOK = 444;

    /// <summary>Snow Before Dark, in the order in which it happens.</summary>
    public static readonly Switch
        CAME_TO_TOWN = Story.Chapter(6, 0), ANE_HAS_TOLD = Story.Chapter(6, 1), NOTES_ARE_DOWN = Story.Chapter(6, 2), WATCHMAN_FLED = Story.Chapter(6, 3),
        WATCHMAN_GAVE_IN = Story.Chapter(6, 12), CORIN_WALKS_BEHIND = Story.Chapter(6, 13),
        WATCHMAN_SIGNED = Story.Chapter(6, 4), SIXTH_LETTER_READ = Story.Chapter(6, 5), TOWN_KNOWS = Story.Chapter(6, 6),
        LANTERNS_ARE_LIT = Story.Chapter(6, 7),
        RENZO_CAME_DOWN = Story.Chapter(6, 8),
        CORIN_HAS_SUNG = Story.Chapter(6, 9),
        NASH_HAS_GONE = Story.Chapter(6, 10);

    /// <summary>Last Verse.</summary>
    public static readonly Switch
        VERSE_IS_MISSED = Story.Quest(LAST_VERSE, 0), VERSE_IS_REMEMBERED = Story.Quest(LAST_VERSE, 1), VERSE_IS_FOUND = Story.Quest(LAST_VERSE, 2),
        VERSE_IS_SUNG = Story.Quest(LAST_VERSE, 4);

    protected const int GREEN_SEAL = 1259, BLUE_SEAL = 1261, FROSTWORT = 20, BLUE_ICE = 21, SHIPS_PLANK = 24;

    private const int TRAIL = 12;

    private static readonly Variable LAST_COLUMN = new(50), LAST_ROW = new(51), NEXT_PRINT = new(52), MOVED = new(53);

    /// <summary>Those who were born here and fill the square, from 0 to 7.</summary>
    protected static Figure Guest(int number) => Cast.Of("Ostrey Guests", number);

    /// <summary>Darker than the hour is elsewhere: on snow its tint would still be daylight, and lanterns would have nothing to light.</summary>
    protected override void LightTheSky() => If(Story.CLOCK <= 21, () => Tint(54, 58, 86, 95, 0, wait: false), () => Tint(36, 40, 64, 92, 0, wait: false));

    protected void Ane(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Ane, english, japanese, face);

    protected void Renzo(string english, string japanese, Face face = Face.Smiling) => Speak(Cast.Renzo, english, japanese, face);

    protected void Watchman(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Watchman, english, japanese, face);

    /// <summary>A couplet of the song. It keeps its lines, and so it has no face beside it.</summary>
    protected void Sing(int singer, string english, string japanese)
    {
        Emote(singer, Mark.Song, 1.2);
        Text($@"\s[3]{english}", $@"\s[3]{japanese}");
    }

    protected override void Enter()
    {
        RememberTheTile();
        base.Enter();
    }

    /// <summary>The last few steps stay in the snow, and the oldest makes room for the newest.</summary>
    /// <returns>The prints, for a scene in which somebody else walks.</returns>
    protected Someone[] Footprints(Action? eachStep = null)
    {
        Someone[] prints =
        [
            .. Enumerable.Range(0, TRAIL).Select(_ =>
                Add("Footprints", 0, Companions.WINGS).When(null).Looks(OstreyProps.Footprints, Up).Starts(Trigger.None, EventLayer.BelowCharacters)),
        ];
        Add("Trail", 0, 0).When(null, () =>
        {
            Wait(0.1);
            Set(MOVED, Reading.ColumnOf(PLAYER));
            Subtract(MOVED, LAST_COLUMN);
            If(MOVED.Is(0), () =>
            {
                Set(MOVED, Reading.RowOf(PLAYER));
                Subtract(MOVED, LAST_ROW);
                If(MOVED.Is(0), () => { }, () => Tread(Up));
            }, () => Tread(Right));
        }).IsNotSeen().GoesOn();
        return prints;

        void Tread(Direction way)
        {
            foreach (var (i, print) in prints.Index())
                If(NEXT_PRINT.Is(i), () => Place(print, LAST_COLUMN, LAST_ROW, way));
            Add(NEXT_PRINT, 1);
            If(NEXT_PRINT >= TRAIL, () => Set(NEXT_PRINT, 0));
            Sound("footstep in snow", 25);
            eachStep?.Invoke();
            RememberTheTile();
        }
    }

    private void RememberTheTile()
    {
        Set(LAST_COLUMN, Reading.ColumnOf(PLAYER));
        Set(LAST_ROW, Reading.RowOf(PLAYER));
    }
}
