using System.Globalization;

namespace Quillmere.Workshop.Maps;

// Steps, lights, sounds, things that change hands.
internal abstract partial class Play
{
    /// <summary>In scripts everyone is a number.</summary>
    protected const int ME = CharacterEventIds.ThisEvent, PLAYER = CharacterEventIds.Player;

    private const int USUAL_PACE = 8;

    /// <summary>Someone walks, and the scene waits for it.</summary>
    protected void Walk(int who, string route)
    {
        Send(who, route);
        Arrive();
    }

    /// <summary>Someone walks while the scene goes on.</summary>
    protected void Send(int who, string route, bool forever = false)
    {
        int[] moves = [.. Route.Moves(route).Select(move => (int)move)];
        // Companions would be in her way.
        if (who == PLAYER && moves.Any(move => move <= (int)MoveRouteCommand.MoveForward) && !moves.Contains((int)MoveRouteCommand.ThroughOn))
            StepBack();
        Now.Add(EventCode.SetMoveRoute, [who, USUAL_PACE, forever ? 1 : 0, 1, .. moves]);
    }

    /// <summary>Someone looks like another figure, until the map is entered again.</summary>
    protected void Becomes(int who, Figure figure)
    {
        Mentions.Pictures.Add("CharSet/" + figure.Sheet);
        Now.Add(EventCode.SetMoveRoute,
            [who, USUAL_PACE, 0, 1, (int)MoveRouteCommand.ChangeGraphic, figure.Sheet.Length, .. figure.Sheet.Select(letter => (int)letter), figure.Number]);
        // It is a route, and the next one would take its place before it had begun.
        Wait(0);
    }

    /// <summary>The scene waits for everyone who is on the way.</summary>
    protected void Arrive() => Now.Add(EventCode.WaitForAllMovement);

    /// <summary>A clock in the corner that runs down. It stops nobody by itself.</summary>
    protected void StartClock(int seconds)
    {
        Now.Add(EventCode.ControlTimer, 0, 0, seconds);
        Now.Add(EventCode.ControlTimer, 1);
    }

    protected void StartClock(Variable seconds)
    {
        Now.Add(EventCode.ControlTimer, 0, 1, seconds.Id);
        Now.Add(EventCode.ControlTimer, 1);
    }

    protected void StopClock() => Now.Add(EventCode.ControlTimer, 2);

    protected void Wait(double seconds) => Now.Add(EventCode.Wait, (int)Math.Round(seconds * 10), 0);

    protected void Sound(string name, int volume = 100, int tempo = 100)
    {
        Mentions.Sounds.Add(name);
        Now.Add(EventCode.PlaySound, name, volume, tempo, 50);
    }

    protected void Music(string name, int fadeIn = 0)
    {
        Mentions.Music.Add(name);
        Now.Add(EventCode.PlayBGM, name, fadeIn, 100, 100, 50);
    }

    /// <summary>What fights sound like from now on, and their end.</summary>
    protected void BattleMusic(string fight, string victory)
    {
        Mentions.Music.UnionWith([fight, victory]);
        Now.Add(EventCode.ChangeSystemMusic, fight, 0, 0, 100, 100, 50);
        Now.Add(EventCode.ChangeSystemMusic, victory, 1, 0, 100, 100, 50);
    }

    protected void RememberMusic() => Now.Add(EventCode.MemorizeBGM);

    /// <summary>What was remembered goes on.</summary>
    protected void MusicAgain() => Now.Add(EventCode.PlayMemorizedBGM);

    /// <summary>At once, and also for whoever loads the game. Music that has only faded is back then.</summary>
    protected void Silence() => Now.Add(EventCode.PlayBGM, Quillmere.Music.OFF, 0, 100, 100, 50);

    protected void FadeMusic(double seconds) => Now.Add(EventCode.FadeOutBGM, (int)(seconds * 1000));

    /// <summary>Red, green, blue and colourfulness in percent; 100 is as painted.</summary>
    protected void Tint(int red, int green, int blue, int saturation, double seconds, bool wait = true) =>
        Now.Add(EventCode.TintScreen, red, green, blue, saturation, (int)(seconds * 10), wait ? 1 : 0);

    protected void Flash(int red, int green, int blue, double seconds, bool wait = false) =>
        Now.Add(EventCode.FlashScreen, red, green, blue, 31, (int)(seconds * 10), wait ? 1 : 0, 0);

    protected void Shake(int power, double seconds, bool wait = true) => Now.Add(EventCode.ShakeScreen, power, 5, (int)(seconds * 10), wait ? 1 : 0, 0);

    /// <summary>What sounds by itself at a place grows or dies away.</summary>
    /// <param name="from">Its loudness up to now.</param>
    protected void Swell(string ambience, int from, int to, double seconds)
    {
        const double STEP = 0.1;
        var steps = (int)Math.Round(seconds / STEP);
        for (var i = 1; i <= steps; i++)
        {
            Sound(ambience, from + (to - from) * i / steps);
            Wait(STEP);
        }
    }

    /// <param name="strength">From 0, a drizzle, to 2.</param>
    protected void Rain(int strength, int loudness = 80)
    {
        Now.Add(EventCode.SetWeatherEffects, (int)WeatherType.Rain, strength);
        Sound(Ambience.RAIN, loudness);
    }

    protected void StopRain() => Now.Add(EventCode.SetWeatherEffects, (int)WeatherType.None, 0);

    protected void Dark() => Now.Add(EventCode.HideScreen);

    protected void Light() => Now.Add(EventCode.ShowScreen);

    protected void Look(Direction way, int tiles, int speed = 4) => Now.Add(EventCode.ScrollMap, 2, (int)way, tiles, speed, 1);

    protected void LookBack(int speed = 4) => Now.Add(EventCode.ScrollMap, 3, 0, 0, speed, 1);

    /// <summary>Over everything, its middle so many pixels from the corner of the view. Numbers keep pictures apart.</summary>
    protected void ShowPicture(int number, string name, int x, int y, int transparency = 0)
    {
        Mentions.Pictures.Add("Picture/" + name);
        Now.Add(EventCode.ShowPicture, name, number, 0, x, y, 0, 0, transparency, 0, 100, 100, 100);
    }

    /// <summary>At once, to where two variables say.</summary>
    protected void MovePicture(int number, Variable x, Variable y) =>
        Now.Add(EventCode.MovePicture, number, 1, x.Id, y.Id, 0, 0, 0, 0, 100, 100, 100, 0, 0, 0, 0, 0);

    protected void MovePicture(int number, int x, int y, double seconds, bool wait = true, int transparency = 0) =>
        Now.Add(EventCode.MovePicture, number, 0, x, y, 0, 0, transparency, 0, 100, 100, 100, 0, 0, 0, (int)(seconds * 10), wait ? 1 : 0);

    protected void ErasePicture(int number) => Now.Add(EventCode.ErasePicture, number);

    protected void Go(int map, int x, int y, Direction facing)
    {
        Mentions.Transfers.Add((map, x, y));
        StepBack();
        Now.Add(EventCode.TransferPlayer, map, x, y, (int)facing + 1);
    }

    protected void Place(int who, int x, int y, Direction facing) => Now.Add(EventCode.SetEventLocation, who, 0, x, y, (int)facing + 1);

    protected void Place(int who, Variable x, Variable y, Direction facing) => Now.Add(EventCode.SetEventLocation, who, 1, x.Id, y.Id, (int)facing + 1);

    /// <summary>1 down, 2 left, 3 right, 4 up, 6 cancel. Without waiting it is whichever is held, or 0.</summary>
    protected void ReadKey(Variable key, bool wait) => Now.Add(EventCode.KeyInputProcessing, key.Id, wait ? 1 : 0, 1, 0, 1);

    protected void ChangePlaces(int one, int other) => Now.Add(EventCode.SwapEventLocation, one, other);

    /// <summary>Where another one stands now.</summary>
    protected void PlaceAt(int who, int other, int rowsAbove = 0)
    {
        Set(Jotted.COLUMN, Reading.ColumnOf(other));
        Set(Jotted.ROW, Reading.RowOf(other));
        if (rowsAbove != 0)
            Subtract(Jotted.ROW, rowsAbove);
        Now.Add(EventCode.SetEventLocation, who, 1, Jotted.COLUMN.Id, Jotted.ROW.Id);
    }

    /// <summary>For a while the player is somebody else. It holds as long as nobody blinks.</summary>
    protected void PlayAs(Figure who)
    {
        Mentions.Pictures.Add("CharSet/" + who.Sheet);
        Set(Story.BLINKS, on: who == Cast.Duvo);
        Now.Add(EventCode.ChangeActorGraphic, who.Sheet, Hero.DUVO, who.Number, 0);
    }

    protected void ShowPlayer(bool shown = true) => Now.Add(EventCode.ShowHidePlayer, shown ? 1 : 0);

    /// <summary>This event is gone until the map is entered again.</summary>
    protected void Vanish() => Now.Add(EventCode.EraseEvent);

    protected void Give(int item, int amount = 1)
    {
        Mentions.Items.Add(item);
        Do($"/item add {item} {amount}");
    }

    protected void Take(int item, int amount = 1)
    {
        Mentions.Items.Add(item);
        Do($"/item remove {item} {amount}");
    }

    /// <summary>Below 0 they are paid.</summary>
    protected void Coins(int amount) => Now.Add(EventCode.ChangeGold, amount < 0 ? 1 : 0, 0, Math.Abs(amount));

    protected void Experience(int amount) => Now.Add(EventCode.ChangeExp, 0, 0, 0, 0, amount);

    protected void Join(int member, bool joins = true) => Now.Add(EventCode.ChangePartyMember, joins ? 0 : 1, 0, member);

    protected void Fight(int troop, bool canEscape = true)
    {
        Mentions.Troops.Add(troop);
        Do($"/battle {troop} {(canEscape ? "true" : "false")}");
        // Others may have spoken meanwhile.
        _shownFace = "?";
    }

    protected void Trade(int vendor)
    {
        Mentions.Vendors.Add(vendor);
        Do($"/vendor {vendor}");
    }

    protected void Tutorial(Tutorials tutorial) => Do("/tutorial " + ((int)tutorial).ToString(CultureInfo.InvariantCulture));

    /// <summary>Before the menu that it explains.</summary>
    protected void TutorialFirst(Tutorials tutorial)
    {
        Tutorial(tutorial);
        HintsFirst();
    }

    /// <summary>
    /// A hint runs beside the script and needs a moment to begin: whether the script asked for it or a thing that was given or bought.
    /// Without it a menu would open first, and a second hint would be lost.
    /// </summary>
    protected void HintsFirst() => Wait(0.2);

    /// <summary>Shows the four letters of an animation over someone.</summary>
    protected void Animate(int animation, int who, bool wait = true) => Now.Add(EventCode.ShowAnimation, animation, who, wait ? 1 : 0, 0);
}
