/*
 * Runs the map's weather through one current system plus a list of retired ones whose last drops
 * may still be falling. New weather goes through Set, which first retires the current system with
 * Stop and then writes the request to the screen's save data. A system is built only when the
 * settings allow weather, so the saved values and what is running can differ. Update has to be
 * called regularly, since it is what disposes of retired systems once they go inactive.
 */
namespace Quillmere;

/// <summary>
/// The weather. One is current; those before it may still have drops in the air. A player who doesn't want any sees none,
/// yet the game remembers what there would be.
/// </summary>
internal sealed class ScreenWeather(GameScreen screen)
{
    private readonly List<WeatherSystem> _inactiveWeather = [];
    private WeatherSystem? _weather;
    private bool _weatherPaused;

    internal bool IsActive => _weather != null;

    private ScreenSaveData Data => screen.Data;

    internal void Set(WeatherType weatherType, int strength, string templateName)
    {
        Stop(stopImmediately: false);
        if (weatherType == WeatherType.None)
            return;
        (Data.WeatherType, Data.WeatherStrength, Data.WeatherTemplate) = (weatherType, strength, templateName);
        if (!CustomSettings.DisableWeather)
            _weather = new WeatherSystem(weatherType, strength, templateName);
    }

    internal void Set(int type, int strength)
    {
        _weatherPaused = false;
        var weather = (WeatherType)type;
        // Rain is stored one stronger than asked, so the increase has to come before the
        // comparison: asked for 3, it becomes 4 and matches the 4 saved last time. A repeat then
        // returns early and doesn't restart the effect. Snow counts as a repeat at any strength.
        if (weather == WeatherType.Rain)
            strength++;
        if (weather == Data.WeatherType && (strength == Data.WeatherStrength || weather == WeatherType.Snow))
            return;
        Set(weather, strength, "");
    }

    internal void Set(string templateName) => Set(WeatherType.Custom, 0, templateName);

    internal void Stop(bool stopImmediately)
    {
        if (stopImmediately)
        {
            foreach (var weather in _inactiveWeather)
                weather.Dispose();
            _inactiveWeather.Clear();
            _weather?.Dispose();
        }
        else if (_weather != null)
        {
            _weather.Stop();
            _inactiveWeather.Add(_weather);
        }
        _weather = null;
        _weatherPaused = false;
        (Data.WeatherType, Data.WeatherStrength, Data.WeatherTemplate) = (WeatherType.None, 0, "");
    }

    internal void Pause()
    {
        _weatherPaused = true;
        _weather?.Pause();
    }

    internal void Resume()
    {
        if (!_weatherPaused)
            return;
        _weatherPaused = false;
        _weather?.Resume();
    }

    internal void Toggle()
    {
        if (CustomSettings.DisableWeather)
            Stop(stopImmediately: true);
        else
            ShowRemembered();
    }

    /// <summary>
    /// The arguments are read before Set runs, so they survive the Stop inside it, which clears the
    /// saved values.
    /// </summary>
    internal void ShowRemembered() => Set(Data.WeatherType, Data.WeatherStrength, Data.WeatherTemplate);

    internal void Update(Vector3 change)
    {
        _weather?.Update(change);
        // Goes backwards, so that RemoveAt shifts only entries already visited.
        for (int i = _inactiveWeather.Count - 1; i >= 0; i--)
        {
            _inactiveWeather[i].Update(change);
            if (_inactiveWeather[i].Active)
                continue;
            _inactiveWeather[i].Dispose();
            _inactiveWeather.RemoveAt(i);
        }
    }
}
