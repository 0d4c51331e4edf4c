namespace Quillmere;

/// <summary>The number is also the language's column in the table of texts.</summary>
public enum Language { None = 0, RawText = 1, English = 2, Japanese = 3 }
