namespace Quillmere.Workshop.Maps;

// What is seen of the evening from the square: the pictures of FeastView and FeastParty, and how they move.
internal sealed partial class Ostrey
{
    // From the back to the front.
    private const int STARS = 20, DUSK = 21, NORTHERN_LIGHTS = 22, MOUNTAIN = 24, TOWN = 25, BELL = 27, PARTY = 28;
    private const int FIRST_PRINT = 30, STEPS = 24, GROOMS = FIRST_PRINT + STEPS, UNSEEN = 100;

    private Switch BellSwings => Own(7);

    private Switch SkyShimmers => Own(8);

    private Switch TownDances => Own(9);

    /// <summary>These go on while people talk.</summary>
    private void WhatMovesInTheView()
    {
        Flips(BellSwings, BELL, FeastView.SWINGS, FeastView.Bell, 0.3);
        Flips(TownDances, PARTY, FeastParty.SWAYS, FeastParty.Dances, 0.6);
        Add("Northern lights", 0, 0).When(SkyShimmers, () =>
        {
            for (var shimmer = 0; shimmer < FeastView.SHIMMERS; shimmer++)
            {
                MovePicture(NORTHERN_LIGHTS + 1 - shimmer, 160, 120, 2.4, wait: false, UNSEEN);
                MovePicture(NORTHERN_LIGHTS + shimmer, 160, 120, 2.4);
            }
        }).IsNotSeen().GoesOn();

        void Flips(Switch whileOn, int number, int frames, Func<int, string> name, double seconds) => Add("Frames", 0, 0).When(whileOn, () =>
        {
            for (var frame = 0; frame < frames; frame++)
            {
                UnderTheWeather(number, name(frame));
                Wait(seconds);
            }
        }).IsNotSeen().GoesOn();
    }

    /// <summary>Begins and ends in the dark: the scene says when it is to be seen.</summary>
    private void FromTheSquare(int wave, string party, Action scene)
    {
        Do("/lightlayer 0");
        WindowAtTheBottom();
        UnderTheWeather(STARS, FeastView.STARS);
        UnderTheWeather(MOUNTAIN, FeastView.SLOPE);
        UnderTheWeather(TOWN, FeastView.Town(wave));
        UnderTheWeather(PARTY, party);
        Offstage(scene);
        Set(SkyShimmers, on: false);
        Set(TownDances, on: false);
        Dark();
        for (var picture = STARS; picture <= GROOMS; picture++)
            ErasePicture(picture);
        LightTheSky();
        LightTheLamps();
    }

    /// <summary>The picture with the next number is borrowed for it.</summary>
    private void Dissolves(int number, string into, double seconds)
    {
        AppearsUnderTheWeather(number + 1, into, seconds);
        UnderTheWeather(number, into);
        ErasePicture(number + 1);
    }

    private void TheGrooms(string pose, int x = 160, int floor = FeastView.FLOOR + 2) => UnderTheWeather(GROOMS, pose, x, floor);

    /// <summary>The eye goes up, and what is near sinks faster than what is far.</summary>
    private void Tilt(int down, double seconds)
    {
        MovePicture(MOUNTAIN, 160, 120 + down * 4 / 5, seconds, wait: false);
        MovePicture(TOWN, 160, 120 + down, seconds, wait: false);
        MovePicture(PARTY, 160, 120 + down, seconds, wait: false);
        MovePicture(GROOMS, 160, FeastView.FLOOR + 2 + down, seconds);
    }

    /// <summary>Once round the square, and the snow notices one of the two.</summary>
    private void Waltz()
    {
        const int WIDE = 108, DEEP = 32;
        var (x, y) = Place(0);
        for (var step = 0; step < STEPS; step++)
        {
            TheGrooms(FeastParty.Turn(step / 2 % FeastParty.TURNS), x, y);
            UnderTheWeather(FIRST_PRINT + step, FeastView.PRINT, x, y + 3);
            (x, y) = Place(step + 1);
            MovePicture(GROOMS, x, y, 0.5);
        }
        TheGrooms(FeastParty.CLOSE);

        static (int, int) Place(int step) => (160 + (int)Math.Round(WIDE * Math.Sin(Math.Tau * step / STEPS)),
            FeastView.FLOOR + 2 + DEEP - (int)Math.Round(DEEP * Math.Cos(Math.Tau * step / STEPS)));
    }
}
