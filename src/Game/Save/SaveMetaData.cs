using System.Globalization;

namespace Quillmere;

/// <summary>What the lists of saves show of each.</summary>
public sealed class SaveMetaData
{
    /// <summary>The same everywhere, so that saves can be compared and carried to another computer.</summary>
    public const string TIMESTAMP_FORMAT = "MM/dd/yyyy hh:mm:ss tt";

    /// <summary>Seconds played.</summary>
    public double ElapsedTime;

    public int PartyLevel;
    public int ActorCount;
    public int[] ActorIds = [];

    /// <summary>A PNG as base64. Empty inside the save itself.</summary>
    public string Screenshot = "";

    public string Timestamp = "";
    public string PlaythroughId = "";
    public int SaveSlot;
    public string Version = "";
    public string AreaName = "";
    public string Chapter = "";
    public int[] ActorLevels = [];

    /// <summary>What each of them has become. Empty in saves from before it was stored.</summary>
    public CharacterSpecializationClass[] ActorClasses = [];

    /// <summary>In seconds since 1970, the same wherever the player is. 0 in saves from before it was stored.</summary>
    public long SavedAt;

    /// <summary>The newest save has the highest. The hour that players read goes back in autumn, and on every journey west.</summary>
    public long Order => SavedAt > 0 ? SavedAt : SecondsAt(ParsedTimestamp);

    /// <summary>The smallest date when the text is no date.</summary>
    public DateTime ParsedTimestamp =>
        DateTime.TryParseExact(Timestamp, TIMESTAMP_FORMAT, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : DateTime.MinValue;

    /// <summary>In the order that the player's language has for dates. Empty when the language names none.</summary>
    public string LocalizedTimestampDisplay =>
        Localization.Localize(LoadMenuText.DateFormatForSaveFileTimestamps) is { } format && !string.IsNullOrWhiteSpace(format)
            ? ParsedTimestamp.ToString(format, PlayerSettings.CultureInfo)
            : "";

    internal static long SecondsAt(DateTime localTime) => (localTime.ToUniversalTime().Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;
}
