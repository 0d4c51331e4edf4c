namespace Quillmere;

/// <summary>What scripts call the weather. Custom stands for those that go by a name.</summary>
public enum WeatherType { None = 0, Rain = 1, Snow = 2, Fog = 3, Sandstorm = 4, Custom = 5 }
