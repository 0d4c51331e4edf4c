namespace Quillmere;

/// <summary>A line of a script that can't be done as it is written. The script that runs into it names the line and goes on.</summary>
public sealed class ScriptException(string message) : Exception(message);
