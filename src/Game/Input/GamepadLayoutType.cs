namespace Quillmere;

/// <summary>Whose signs the button prompts show.</summary>
public enum GamepadLayoutType { Playstation = 0, Xbox = 1, Switch = 2, Keyboard = 3 }
