/*
 * Carries out the script commands that change the look and sound of the current map, from
 * panoramas and light layers to weather and music. The command methods read their parameters from
 * the SlashCommand, counting from 1, and hand the result to the map, the screen or the audio. A
 * number that can't be read ends in a ScriptException before the map is touched. A missing
 * spriteset, sender or sprite is passed over in silence.
 */
namespace Quillmere;

/// <summary>How the map looks and sounds.</summary>
internal static class ScenerySlashCommands
{
    /// <summary>
    /// A float, so that dividing a whole number keeps its fraction: 128 / BYTE is about 0.502, not
    /// 0.
    /// </summary>
    private const float BYTE = 255;
    private const int MOST_PANORAMAS = 20;

    /// <summary>
    /// Looked up afresh at each use and null while there is no map scene, which is why callers
    /// reach it through a null check.
    /// </summary>
    private static SpritesetMap? Spriteset => SceneMap.Instance?.Spriteset;

    internal static void PanoramaCommand(SlashCommand command)
    {
        if (command.Count < 2)
            throw new ScriptException("The Panorama command requires at least two parameters.  Please see usage notes.");
        var map = GameMap.Instance!;
        // Checked before the panorama is added, so the twentieth still fits and the twenty-first
        // is refused.
        if (map.Panoramas.Count >= MOST_PANORAMAS)
            throw new ScriptException($"There are {MOST_PANORAMAS} panoramas already.");
        var color = Color.Neutral;
        // A color takes places 5 to 8 together. With five to seven parameters the panorama is
        // still added, but in the neutral color.
        if (command.Count >= 8)
            color = new Color(command.Number(5) / BYTE, command.Number(6) / BYTE, command.Number(7) / BYTE, command.Number(8) / BYTE);
        else if (command.Count >= 5)
            command.Complain("Invalid number of parameters provided for panorama color.  Skipping color parameters.  Please see usage notes.");
        // Left out, the third parameter means not above the tiles and the fourth means tinted. A
        // fourth word other than "tint" switches tinting off.
        bool isAboveTiles = command.Count >= 3 && command.Word(3) == "above", isTinted = command.Count < 4 || command.Word(4) == "tint";
        map.AddPanorama(command.Text(1), command.Fraction(2), isAboveTiles, color, isTinted, command.Count >= 9 ? command.Number(9) : 0);
        map.PanoramaChanged(command.Text(1));
    }

    internal static void TintPanoramas(bool affected)
    {
        foreach (var panorama in GameMap.Instance!.Panoramas)
            panorama.AffectedByTint = affected;
        // The drawn background holds its own flag besides those of the map's panoramas, so both
        // have to be set.
        if (Spriteset?.MapBackground is { } background)
            background.AffectedByTint = affected;
    }

    internal static void ChangeShadowLayerCommand(SlashCommand command)
    {
        int opacity = command.Number(1, "Invalid opacity value provided for change shadow layer command!  Value provided: {0}");
        Spriteset?.MapLightingLayers.SetShadowLayer(command.Screen, LayerName(command), Percent(opacity));
    }

    internal static void ChangeLightLayerCommand(SlashCommand command)
    {
        int opacity = command.Number(1, "Invalid opacity value provided for change light layer command!  Value provided: {0}");
        Spriteset?.MapLightingLayers.SetLightLayer(command.Screen, LayerName(command), Percent(opacity));
    }

    internal static void WeatherCommand(SlashCommand command)
    {
        if (command.Count == 0)
            throw new ScriptException("No weather name provided for weather command.");
        command.Screen.SetWeatherEffect(command.Text(1));
    }

    internal static void AddCaveDust(SlashCommand command, string template)
    {
        if (command.Sender is { } sender)
            command.Screen.AddCaveDustParticleSystem(sender.Id, sender.X, sender.Y, template);
    }

    internal static void MapBorderCommand(SlashCommand command)
    {
        if (command.Count < 3)
            throw new ScriptException("Invalid number of parameters provided for map border color.  Skipping command.  Please see usage notes.");
        // The halving makes 255 come out as 0.5 and 51 as 0.1. The three parts are read before the
        // color is assigned, so a bad one leaves the old border.
        GameMap.Instance!.BorderColor = new Color(Half(1), Half(2), Half(3));

        // Half is what leaves a picture as it is.
        float Half(int place) => command.Number(place) / BYTE * 0.5f;
    }

    internal static void AddGlowEffectToEventCommand(SlashCommand command)
    {
        if (GameMap.Instance!.GetEvent(command.Number(1)) is not { } ev)
            throw new ScriptException($"Could not add glow effect.  Event with ID of {command.Raw(1)} does not exist.  Calling event ID: {command.SenderId}");
        ev.Sprite?.Glow();
    }

    internal static void HideEvent(SlashCommand command)
    {
        if (GameInterpreter.EventAtHand(command.Number(1)) is { } ev)
            ev.Visible = false;
    }

    internal static void MusicCommand(SlashCommand command)
    {
        if (command.Count == 0)
            throw new ScriptException("Insufficient parameters provided for music command.");
        if (command.Word(1) != "noloop")
            throw new ScriptException($"Invalid action parameter {command.Word(1)} provided for music command.");
        AudioInterface.DoNotLoopCurrentSong();
    }

    private static string LayerName(SlashCommand command) => command.Count > 1 ? command.Text(2) : "";

    // Anything else leaves the opacity to the map.
    private static int? Percent(int opacity) => opacity is >= 0 and <= 100 ? opacity : null;
}
