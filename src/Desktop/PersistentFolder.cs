namespace Quillmere.Desktop;

/// <summary>Where settings, saves and the log live: in the player's own profile, unless told otherwise.</summary>
internal static class PersistentFolder
{
    private const string OPTION = "--data";
    private const string VARIABLE = "QUILLMERE_DATA";

    internal static string Choose(string[] arguments)
    {
        int option = Array.IndexOf(arguments, OPTION);
        if (option >= 0 && option + 1 < arguments.Length)
            return Path.GetFullPath(arguments[option + 1]);
        if (Environment.GetEnvironmentVariable(VARIABLE) is { Length: > 0 } chosen)
            return Path.GetFullPath(chosen);
        string profile = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        return Path.Combine(profile, "Quillmere");
    }
}
