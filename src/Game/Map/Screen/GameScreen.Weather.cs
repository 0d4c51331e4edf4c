namespace Quillmere;

/// <summary>
/// The weather. One is current; those before it may still have drops in the air. A player who doesn't want any sees none,
/// yet the game remembers what there would be.
/// </summary>
public sealed partial class GameScreen
{
    private readonly List<WeatherSystem> _inactiveWeather = [];
    private WeatherSystem? _weather;
    private bool _weatherPaused;

    public WeatherType WeatherType => Data.WeatherType;

    public int WeatherStrength => Data.WeatherStrength;

    public bool WeatherActive => _weather != null;

    /// <param name="templateName">For custom weather: one of those in "Weather/".</param>
    public void SetWeatherEffect(WeatherType weatherType, int strength, string templateName)
    {
        StopAnyExistingWeather(stopImmediately: false);
        if (weatherType == WeatherType.None)
            return;
        (Data.WeatherType, Data.WeatherStrength, Data.WeatherTemplate) = (weatherType, strength, templateName);
        if (!CustomSettings.DisableWeather)
            _weather = new WeatherSystem(weatherType, strength, templateName);
    }

    /// <summary>As scripts ask for it: their rain is a degree stronger than they say, and snow goes on as it began.</summary>
    public void SetWeatherEffect(int type, int strength)
    {
        _weatherPaused = false;
        var weather = (WeatherType)type;
        if (weather == WeatherType.Rain)
            strength++;
        if (weather == WeatherType && (strength == WeatherStrength || weather == WeatherType.Snow))
            return;
        SetWeatherEffect(weather, strength, "");
    }

    public void SetWeatherEffect(string templateName) => SetWeatherEffect(WeatherType.Custom, 0, templateName);

    /// <param name="stopImmediately">Drops and flakes in the air are gone too.</param>
    public void StopAnyExistingWeather(bool stopImmediately)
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

    public void StopWeather() => StopAnyExistingWeather(stopImmediately: true);

    public void PauseWeather()
    {
        _weatherPaused = true;
        _weather?.Pause();
    }

    public void ResumeWeather()
    {
        if (!_weatherPaused)
            return;
        _weatherPaused = false;
        _weather?.Resume();
    }

    /// <summary>The player has switched the weather on or off.</summary>
    public void ToggleWeather()
    {
        if (CustomSettings.DisableWeather)
            StopWeather();
        else
            ShowRememberedWeather();
    }

    private void ShowRememberedWeather() => SetWeatherEffect(WeatherType, WeatherStrength, Data.WeatherTemplate);

    private void UpdateWeather(Vector3 change)
    {
        _weather?.Update(change);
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
