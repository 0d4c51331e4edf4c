using Quillmere.Workshop.CloseUps;

namespace Quillmere.Workshop.Maps;

// For scenes that are written on the floor, dissolve into each other, and end with names.
internal abstract partial class Play
{
    private const int ON_THE_GROUND = 2, ON_THE_UPPER_TILES = 5, UNDER_THE_WEATHER = 6, OVER_THE_WEATHER = 7;
    private const int LONG_FORM = 30, LAYER = 27, EFFECTS = 29, AT_ONCE = 20;
    private const int GROUND_PICTURE = 5, LOWER_PICTURE = 95, UPPER_PICTURE = 96, TAKES_THE_TINT = 16, VEIL = 80, SEEN = 81, COMING = 82, NAME = 83;

    public const string GAMES_NAME = "Games Name";

    /// <summary>A picture that people walk over.</summary>
    protected void LayPicture(int number, string name, int x, int y, int transparency = 0) =>
        ShowOnLayer(ON_THE_GROUND, name, [number, 0, x, y, 0, 0, transparency, 0, 100, 100, 100]);

    /// <summary>A picture that hides the map and its people, but is rained on.</summary>
    protected void UnderTheWeather(int number, string name, int transparency = 0) => UnderTheWeather(number, name, 160, 120, transparency);

    protected void UnderTheWeather(int number, string name, int x, int y, int transparency = 0) =>
        ShowOnLayer(UNDER_THE_WEATHER, name, [number, 0, x, y, 0, 0, transparency, 0, 100, 100, 100]);

    /// <summary>Such a picture comes slowly over what is there.</summary>
    protected void AppearsUnderTheWeather(int number, string name, double seconds, bool wait = true)
    {
        UnderTheWeather(number, name, INVISIBLE);
        MovePicture(number, 160, 120, seconds, wait);
    }

    /// <summary>A picture that begins at the map's corner and scrolls with it. The hour does not tint it.</summary>
    protected void OverTheMap(int number, string name) => ShowOnLayer(OVER_THE_WEATHER, name, [number, 0, 0, 0, 1, 0, 0, 0, 100, 100, 100]);

    /// <summary>The same under people's feet.</summary>
    protected void OnTheMap(int number, string name, int transparency = 0) =>
        ShowOnLayer(ON_THE_GROUND, name, [number, 0, 0, 0, 1, 0, transparency, 0, 100, 100, 100]);

    /// <summary>A picture that stands in for the map's own tiles, below people or above them.</summary>
    protected void OverTheTiles(string name, bool isAbove = false) =>
        StandIn(isAbove ? ON_THE_UPPER_TILES : ON_THE_GROUND, isAbove ? UPPER_PICTURE : LOWER_PICTURE, name);

    /// <summary>The same, and there is room for others on it: lamplight, and what has rained or been written, lie over the ground.</summary>
    protected void InsteadOfShadows(string ground) => StandIn(ON_THE_GROUND, GROUND_PICTURE, ground);

    private void StandIn(int layer, int number, string name) => ShowOnLayer(layer, name, [number, 0, 0, 0, 1, 0, 0, 0, 100, 100, 100], TAKES_THE_TINT);

    /// <summary>A picture as large as the view comes slowly over what is there.</summary>
    protected void Appears(int number, string name, double seconds, bool wait = true)
    {
        ShowPicture(number, name, 160, 120, INVISIBLE);
        MovePicture(number, 160, 120, seconds, wait);
    }

    /// <summary>The map steps back, and the scene is played before one of the views of the <see cref="CloseUpRoom"/>.</summary>
    protected void CloseUp(string view, Action scene)
    {
        WindowAtTheBottom();
        Appears(VEIL, CloseUpRoom.VEIL, 0.8, wait: false);
        See(view, 0.8);
        Offstage(scene);
        MovePicture(VEIL, 160, 120, 0.8, wait: false, INVISIBLE);
        MovePicture(SEEN, 160, CloseUpRoom.MIDDLE_ON_SCREEN, 0.8, transparency: INVISIBLE);
        ErasePicture(VEIL);
        ErasePicture(SEEN);
        Now.Add(Options());
    }

    /// <summary>Within a close-up: it dissolves into another view.</summary>
    protected void See(string view, double seconds = 0.5)
    {
        ShowPicture(COMING, CloseUpRoom.NameOf(view), 160, CloseUpRoom.MIDDLE_ON_SCREEN, INVISIBLE);
        MovePicture(COMING, 160, CloseUpRoom.MIDDLE_ON_SCREEN, seconds);
        ShowPicture(SEEN, CloseUpRoom.NameOf(view), 160, CloseUpRoom.MIDDLE_ON_SCREEN);
        ErasePicture(COMING);
    }

    /// <summary>To another map, without the dark in between.</summary>
    protected void CutTo(int map, int x, int y, Direction facing)
    {
        Now.Add(EventCode.ChangeScreenTransition, 0, AT_ONCE);
        Go(map, x, y, facing);
        Now.Add(EventCode.ChangeScreenTransition, 0, 0);
    }

    /// <summary>The game's own name stands before all others, lettered as on the title, and hides everything else.</summary>
    protected void ShowTheName()
    {
        Appears(NAME, GAMES_NAME, 1.5);
        Wait(4);
    }

    protected void HideTheName()
    {
        MovePicture(NAME, 160, 120, 1.5, transparency: INVISIBLE);
        ErasePicture(NAME);
        Wait(1.5);
    }

    /// <param name="meanwhile">While the page hides everything else.</param>
    protected void Credits(string page, Action meanwhile)
    {
        Do($"/credits {page} 1.5");
        Wait(2);
        meanwhile();
        Wait(3.5);
        Do("/credits clear 1.5");
        Wait(3);
    }

    private void ShowOnLayer(int layer, string name, int[] parameters, int effects = 0)
    {
        Mentions.Pictures.Add("Picture/" + name);
        Array.Resize(ref parameters, LONG_FORM);
        (parameters[LAYER], parameters[EFFECTS]) = (layer, effects);
        Now.Add(EventCode.ShowPicture, name, parameters);
    }
}
