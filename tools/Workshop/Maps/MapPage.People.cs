using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// Who is there, and what can be read, opened and walked through.
internal abstract partial class MapPage
{
    public const string TRIPWIRE = "Tripwire", VERGE = "Verge", SIDE = "Side", MARK = "Mark";

    private const int PACE_OF_A_FOE = 3, DUVOS_PACE = 4;
    private static readonly Figure DOORWAY = new("Misc1", 0);
    private const int LAMPLIGHT = 93;
    private const string AWAKE = "Shrine Stuff";

    private readonly List<Someone> _events = [];
    private readonly HashSet<int> _calledByNumber = [];
    private EventNumbers? _numbers;
    private Landscape? _land;

    /// <summary>The same for the map's file: who was there before keeps their number.</summary>
    /// <param name="before">The file that is replaced.</param>
    public Map Played(Speech speech, Landscape land, Map before)
    {
        _land = land;
        // Scenes name each other by number, so it has to be known who comes before anybody is written down for good.
        _numbers = null;
        _numbers = new EventNumbers(before, Played(speech), _calledByNumber);
        var events = Played(speech);
        if (HasWings)
            ShutHidingPlaces(land, events);
        return Record(land.Ways, events, _numbers.Highest);
    }

    /// <summary>Nobody gets behind a stallkeeper, nor along the upper edge, where heads are cut off. What things hide, the painting has shut.</summary>
    private static void ShutHidingPlaces(Landscape land, Event[] events)
    {
        foreach (var (x, y) in Proofreader.HidingPlaces(land, events).Except(land.HidingPlaces().Where(place => place.Y > 0)).ToArray())
            land.Ways.Block(x, y);
    }

    /// <summary>Everything that happens on this map. Said anew each time.</summary>
    public Event[] Played(Speech speech)
    {
        Begin(speech);
        _events.Clear();
        Open();
        Play();
        if (Airmail.RoofOn(id) is { } roof)
            Inhabit(roof);
        EmptyTheHouses();
        AnswerFromEverySide();
        if (ShowsTheHour || Area.IsOutside && (ChangesAtNight.Below || ChangesAtNight.Above))
            LetTheSunGoDown();
        if (Area.IsOutside && HasLamps && SeesTheNight)
            LightTheGround();
        if (HasWings)
            FillTheWings();
        return [.. _events.Select(someone => someone.Record)];
    }

    protected override bool HasWings => true;

    protected abstract void Play();

    protected virtual void Open() => Add("Light", 0, 0).When(null, Enter).IsNotSeen().GoesOn();

    /// <summary>Outside, the hour colours everything. Inside, it is as it was painted.</summary>
    protected virtual void Enter()
    {
        if (Area.IsOutside)
            LightTheSky();
        else
        {
            Tint(100, 100, 100, 100, 0, wait: false);
            Surround("night0");
        }
        if (Area.WeatherEndsAt is { } hour)
            If(Story.CLOCK < hour, () => Do($"/weather \"{Area.Weather}\""));
        else if (Area.Weather.Length > 0)
            Do($"/weather \"{Area.Weather}\"");
        FillTheAir();
        // Names that were passing on the last map stay behind.
        Do("/credits clear 0.5");
        LightTheLamps();
        Vanish();
    }

    /// <summary>What one hears when the music is soft. Rain drowns everything else, and comes through a roof.</summary>
    private void FillTheAir()
    {
        const int DUSK = 20, RAIN = 23, MIDNIGHT = 24, UNDER_A_ROOF = 30;
        var breathes = Ambience.Of(Area) is { } air ? () => Breathe(air) : (Action?)null;
        if (Area.GetsTheRain)
            If(Story.CLOCK.Is(RAIN), () => Rain(0), breathes);
        else if (Area.HearsTheRain)
            If(Story.CLOCK.Is(RAIN), () => Sound(Ambience.RAIN, UNDER_A_ROOF), breathes);
        else
            breathes?.Invoke();

        void Breathe(Ambience air)
        {
            if (air.Day == air.Night)
                Day();
            else
                If(Story.CLOCK > MIDNIGHT, Day, () => If(Story.CLOCK >= DUSK, () => Sound(air.Night, air.Loudness), Day));

            void Day() => Sound(air.Day, air.Loudness);
        }
    }

    protected virtual void LightTheSky() => Call(Shared.DAYLIGHT);

    private void Inhabit(Rooftop roof)
    {
        var scene = () => Call(Airmail.SceneOn(roof));
        var resident = roof.Resident is { } who ? Person(who, roof.X + 2, roof.Y, Direction.Down, scene).Sits() : Spot(roof.X + 2, roof.Y, scene);
        resident.Called("Roof");
        if (roof.Afterwards is { } prop)
            resident.When(Airmail.HasComeTo(roof), scene).Shows(prop);

        // Until she can fly, it only looks like something to use. The first one says so by itself.
        Add("Circle", roof.Ground.X, roof.Ground.Y).When(null, () =>
        {
            Set(Airmail.KNOWS_THE_CIRCLES);
            KeepClear();
        }).IsNotSeen().LiesInTheWay().When(Airmail.KNOWS_THE_CIRCLES, KeepClear).Starts(Trigger.ActionButton, EventLayer.BelowCharacters).Gone(Rainfall.CAN_FLY);

        void KeepClear() => Text("AIRMAIL LANDS HERE. PLEASE KEEP CLEAR.\nNothing ever has. Everybody does.", "「航空便の着陸地点。お立ちにならないでください」\n便は来ない。みんな、ちゃんとよけている。");
    }

    /// <summary>On the last night, whoever stands by the way down is not at home as well.</summary>
    protected virtual void EmptyTheHouses()
    {
        (Figure Who, Condition? IsFree)[] travellers =
            [.. Posts.TRAVELLERS.Where(traveller => _events.Exists(one => one.Is(traveller.Who) || one.WaitsFor(Posts.HasLeft(traveller.Who))))];
        if (travellers.Length == 0)
            return;
        foreach (var (who, _) in travellers)
            foreach (var one in _events.Where(one => one.Is(who) || _events.Exists(other => other.Is(who) && one.SnoresOver(other))).ToArray())
                if (!one.WaitsFor(Posts.HasLeft(who)))
                    one.Gone(Posts.HasLeft(who));
        HaveLeft(travellers);
    }

    protected void HaveLeft((Figure Who, Condition? IsFree)[] travellers) => Add("Empty house", 0, 0).When(Ending.LAMP_IS_LIT, () =>
    {
        foreach (var (who, isFree) in travellers)
            If(isFree ?? Ending.LAMP_IS_LIT, () => Set(Posts.HasLeft(who)));
        Vanish();
    }).IsNotSeen().GoesOn();

    /// <summary>A board is two tiles wide, and is written down on one. It can be read from both. And people are spoken to across their tables, and from behind them.</summary>
    private void AnswerFromEverySide()
    {
        if (_land is not { } land)
            return;
        foreach (var spot in _events.Where(one => one.IsOnlyLookedAt).ToArray())
            foreach (var (x, y) in land.RestOfWhatStandsOn(spot.Record.TileX, spot.Record.TileY))
                if (!_events.Exists(one => (one.Record.TileX, one.Record.TileY) == (x, y)))
                    Add(SIDE, x, y).Copies(spot);
        foreach (var keeper in _events.Where(one => one.IsSilentKeeper))
            if ((keeper.Record.TileX, keeper.Record.TileY) is var (x, y) && land.HasThingOn(x, y + 1)
                && (land.Ways.IsStanding(x - 1, y) || land.Ways.IsStanding(x + 1, y) || land.Ways.IsStanding(x, y - 1))
                && _events.Find(one => one.IsOnlyLookedAt && (one.Record.TileX, one.Record.TileY) == (x, y + 1)) is { } counter)
                keeper.SaysWhatIsSaidAcross(counter);
        foreach (var one in _events.Where(one => one.FacesTheViewer).ToArray())
            if ((one.Record.TileX, one.Record.TileY + 1) is var (x, y) && land.HasThingOn(x, y) && land.Ways.IsStanding(x, y + 1)
                && !_events.Exists(other => (other.Record.TileX, other.Record.TileY) == (x, y)))
                Add(SIDE, x, y).PassesOnTo(one);
    }

    /// <summary>Also while one is there, when the clock strikes.</summary>
    private void LetTheSunGoDown() => Add("Nightfall", 0, 0).When(Story.IS_EVENING, () =>
    {
        If(Story.CLOCK <= TimeOfDay.Night.Until, () =>
        {
            if (!Area.IsOutside)
                OverTheTiles(NightPictures.Below);
            else if (ChangesAtNight.Below)
                InsteadOfShadows(NightPictures.Below);
            if (!Area.IsOutside || ChangesAtNight.Above)
                OverTheTiles(NightPictures.Above, isAbove: true);
        });
        Vanish();
    }).IsNotSeen().GoesOn();

    /// <summary>It lies under people's feet, or it would bleach them.</summary>
    private void LightTheGround() => Add("Lamplight", 0, 0).When(LampsSince, () =>
    {
        If(LampsAreLit, () => OnTheMap(LAMPLIGHT, LitGround));
        Vanish();
    }).IsNotSeen().GoesOn();

    private void FillTheWings()
    {
        foreach (var one in Companions.ALL)
            Add("Companion", 0, Companions.WINGS, one.Event).When(null).Looks(one.Figure, Direction.Down).Moves(MoveType.Stationary, DUVOS_PACE);
        Floats(Add(MARK, 0, Companions.WINGS, Marks.EVENT).When(null), Mark.Surprise);
    }

    private static Someone Floats(Someone one, Mark mark) =>
        one.Looks(Marks.SHEET, (int)mark, Direction.Down, 1, GameEventAnimationType.DirectionFixedAnimated)
            .On(EventLayer.AboveCharacters)
            .Moves(MoveType.Stationary, 1);

    /// <summary>From the first evening to the last night.</summary>
    protected virtual Condition LampsAreLit => (Story.CLOCK >= 20) & (Story.CLOCK <= 24);

    /// <summary>From then on it is worth looking whether they are.</summary>
    protected virtual Condition LampsSince => Story.IS_EVENING;

    protected void LightTheLamps()
    {
        Do("/lightlayer 0");
        if (HasLamps)
            If(LampsAreLit, () => Do($"/lightlayer 100 \"{EveningLights}\""));
    }

    /// <summary>The colour beside a map that is narrower than the screen.</summary>
    /// <param name="saturation">As in the map's tint, which takes the colour from everything but this.</param>
    protected void Surround(Ink ink, int saturation = 100)
    {
        var colour = Palette.Colour(ink);
        double grey = 0.299 * colour.Red + 0.587 * colour.Green + 0.114 * colour.Blue;
        Do($"/mapborder {Washed(colour.Red)} {Washed(colour.Green)} {Washed(colour.Blue)}");

        int Washed(byte part) => (int)Math.Round(grey + (part - grey) * saturation / 100);
    }

    protected Switch Own(int number) => Story.OfMap(id, number);

    protected Variable Count => Story.CountOfMap(id);

    protected Someone Person(Figure who, int x, int y, Direction facing = Direction.Down, Action? talk = null)
    {
        Mentions.Pictures.Add("CharSet/" + who.Sheet);
        return Add(Cast.NameOf(who), x, y).When(null, talk).Looks(who, facing);
    }

    /// <summary>Somebody without a portrait who has one thing to say.</summary>
    protected Someone Person(Figure who, int x, int y, Direction facing, string english, string japanese) =>
        Person(who, x, y, facing, () => Say(english, japanese));

    /// <summary>Somebody who isn't there until their time has come.</summary>
    protected Someone Latecomer(Figure who, int x, int y, Direction facing, Condition since, Action? talk = null) =>
        Person(who, x, y, facing).IsNotSeen().On(EventLayer.BelowCharacters).Comes(since, who, facing, talk);

    /// <summary>Nobody and nothing, until a scene needs it: <c>Becomes</c> gives it a figure, <c>Place</c> a place, and <c>Dismiss</c> takes it away.</summary>
    protected Someone Extra() => Add("Extra", 0, Companions.WINGS).When(null).Looks(Cast.Cat, Direction.Down);

    protected void Dismiss(int who) => Place(who, 0, Companions.WINGS, Direction.Down);

    /// <summary>Letters that rise over whoever sleeps on this tile.</summary>
    protected Someone Snores(int x, int y, Condition since) => Floats(Add(Someone.SNORES, x, y - 1).When(since), Mark.Sleep);

    /// <summary>A mark over somebody who waits to be spoken to.</summary>
    protected Someone Beckons(int x, int y, Condition since, Condition until) => Floats(Add(MARK, x, y - 1).When(since), Mark.Surprise).Gone(until);

    /// <summary>These shine by themselves, however dark it is.</summary>
    protected void Glowing(params Someone[] lights) => Add("Glow", 0, 0).When(null, () =>
    {
        foreach (var light in lights)
            Do($"/glow {light.Id}");
        Vanish();
    }).IsNotSeen().GoesOn();

    /// <summary>A scene that nobody can walk round: it plays on any tile of the box, while it is due. It has to see to its own end.</summary>
    protected Someone Tripwire(int x, int y, int wide, int high, Condition over, Action scene, Condition? since = null)
    {
        var played = Add("Scene", 0, 0).When(null, scene).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        for (var tile = 0; tile < wide * high; tile++)
            Add(TRIPWIRE, x + tile % wide, y + tile / wide).When(since, () => Call(played)).IsNotSeen().LiesInTheWay().Gone(over);
        return played;
    }

    /// <summary>Something to look at with something in it, the first time.</summary>
    protected Someone Cache(int x, int y, Switch isTaken, int item, Action found, Action afterwards) => Spot(x, y, () =>
    {
        found();
        Set(isTaken);
        Give(item);
    }).When(isTaken, afterwards);

    /// <summary>Someone behind a counter, who can be spoken to across it.</summary>
    protected void Keeper(Figure who, int x, int y, Action talk)
    {
        Person(who, x, y, Direction.Down);
        Spot(x, y + 1, talk);
    }

    /// <summary>Their shop stays open without them: there is a note on a stool, and a saucer for the money.</summary>
    protected void Note(Someone keeper, Figure who, int vendor, string english, string japanese) => keeper.When(Posts.HasLeft(who), () =>
    {
        Text(english, japanese);
        Trade(vendor);
    }).Shows("note on a stool");

    /// <summary>Several creatures that lead the same fight.</summary>
    protected void Foes(int troop, string places)
    {
        foreach (var (x, y) in places.Split(' ').Select(Places.Parse))
            Foe(troop, (int)x, (int)y);
    }

    /// <summary>Where it is too narrow to get past a creature, none comes.</summary>
    protected void NoCreatures(string places)
    {
        foreach (var (x, y) in places.Split(' ').Select(Places.Parse))
            Add("No creatures", (int)x, (int)y).When(null).IsNotSeen().On(EventLayer.AboveCharacters).KeepsOthersOff();
    }

    /// <summary>A creature that roams, and is cross: one sees who leads the fight. Whoever beats it leaves it asleep.</summary>
    protected Someone Foe(int troop, int x, int y)
    {
        var looks = Cast.Creature(Encounters.LeaderOf(troop));
        Mentions.Pictures.Add("CharSet/" + looks.Sheet);
        return Add($"Foe {troop}", x, y).When(null, () =>
        {
            // The audience's polls know roaming creatures by these first two lines.
            Call(Shared.AFTER_A_FIGHT);
            If(!Story.ESCAPED, () =>
            {
                Fight(troop);
                If(Story.ESCAPED, () =>
                {
                    Set(Story.ESCAPED, on: false);
                    Send(ME, "away*3");
                    Wait(1);
                }, () =>
                {
                    Vanish();
                    Sound("snore", 70);
                });
            });
        }).Looks(looks, Direction.Down).Strolls(PACE_OF_A_FOE, 5).Starts(Trigger.EventTouch, EventLayer.SameAsCharacters);
    }

    /// <summary>Something to look at that the picture shows already.</summary>
    protected Someone Spot(int x, int y, Action look) => Add(Someone.SPOT, x, y).When(null, look).IsNotSeen();

    /// <summary>Something to read.</summary>
    protected Someone Sign(int x, int y, string english, string japanese) => Spot(x, y, () => Text(english, japanese));

    /// <summary>A place that notices who steps on it.</summary>
    protected Someone Step(int x, int y, Action scene) => Add("Step", x, y).When(null, scene).IsNotSeen().LiesInTheWay();

    /// <summary>A thing from the sheet of props, that can be taken or opened.</summary>
    protected Someone Prop(string name, int x, int y, Action? look = null) => Add(name, x, y).When(null, look).Shows(name);

    /// <summary>Over a painted face, they show the hour of the story.</summary>
    protected void ClockHands(int x, int y, EventLayer layer = EventLayer.AboveCharacters)
    {
        var hands = Prop("4 o'clock", x, y).On(layer);
        for (var hour = 5; hour <= 12; hour++)
            hands.When(Story.CLOCK >= hour + 12).Shows($"{hour} o'clock");
    }

    /// <summary>A large thing that comes or goes away when its time has come. Its left foot stands on the tile.</summary>
    protected void Large(string name, int x, int y, Action? look, Condition? gone = null, Condition? since = null) =>
        Pieces(name, x, y, EventLayer.SameAsCharacters, look, gone, since);

    /// <summary>A large thing over everything that is painted there.</summary>
    protected void Over(string name, int x, int y, Condition? gone = null, Condition? since = null) =>
        Pieces(name, x, y, EventLayer.AboveCharacters, null, gone, since);

    /// <summary>A large thing on the ground, which everybody walks over.</summary>
    protected void Under(string name, int x, int y, Condition? gone = null, Condition? since = null) =>
        Pieces(name, x, y, EventLayer.BelowCharacters, null, gone, since);

    private void Pieces(string name, int x, int y, EventLayer foot, Action? look, Condition? gone, Condition? since)
    {
        var (columns, rows) = PropBox.SizeOf(name);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var piece = $"{name} {row},{column}";
                ComesAndGoes(Add(piece, x + column, y - 2 * row), piece,
                    row == 0 || foot == EventLayer.BelowCharacters ? foot : EventLayer.AboveCharacters, row == 0 ? look : null);
            }
        if (foot == EventLayer.BelowCharacters)
            return;
        // While it is there, nobody gets behind it.
        foreach (var (atX, atY) in _land?.HidingPlacesBehind(PropBox.Whole(name), x, y) ?? [])
            ComesAndGoes(Add("Behind " + name, atX, atY), null, EventLayer.SameAsCharacters, null);

        void ComesAndGoes(Someone one, string? piece, EventLayer layer, Action? scene)
        {
            if (since != null)
                one.When(null).IsNotSeen().On(EventLayer.BelowCharacters);
            one.When(since, scene).On(layer);
            if (piece != null)
                one.Shows(piece);
            if (gone != null)
                one.When(gone).IsNotSeen().On(EventLayer.BelowCharacters);
        }
    }

    /// <summary>A ladder on a face of rock, from the last tile below to the first above.</summary>
    protected void Ladder(int x, int bottom, int top)
    {
        Spot(x, bottom - 1, () => Walk(PLAYER, $"ghost up*{bottom - top} solid")).IsWalkedInto();
        Spot(x, top + 1, () => Walk(PLAYER, $"ghost down*{bottom - top} solid face-up")).IsWalkedInto();
    }

    /// <summary>A ledge that one jumps down from, so many tiles.</summary>
    protected void Leap(int x, int y, int tiles = 3) => Spot(x, y, () =>
    {
        Sound("jump");
        Walk(PLAYER, $"jump down*{tiles} land");
        Sound("landing");
    }).IsWalkedInto();

    /// <summary>A chest, and what lies in it. Its switch remembers that it is open.</summary>
    protected void Chest(int x, int y, Switch isOpen, int item, int amount = 1) => Prop("chest", x, y, () =>
    {
        Sound("chest");
        Set(isOpen);
        Give(item, amount);
    }).When(isOpen).Shows("open chest").Called($"Chest {item}");

    /// <summary>A plant, a vein, a place to dive. The game knows how to gather it.</summary>
    protected void Node(int node, string places)
    {
        foreach (var place in places.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (x, y) = Places.Parse(place);
            Node(node, (int)x, (int)y, null);
        }
    }

    /// <param name="then">Played at every try, also when nothing is left to gather.</param>
    protected Someone Node(int node, int x, int y, Action? then)
    {
        var record = Nodes.ToRecords().FirstOrDefault(record => record.Id == node) ?? throw new KeyNotFoundException($"There is no gathering node {node}.");
        return Add(record.EditorName, x, y).When(null, then).Looks(record.UnspoiledSpritesheetName, record.UnspoiledSpritesheetFrame,
            (Direction)record.UnspoiledSpritesheetDirection, record.UnspoiledSpritesheetPattern, GameEventAnimationType.FixedGraphic);
    }

    /// <summary>Places to dive where some of Jory's twelve bottles lie, numbered from the first on.</summary>
    protected void Bottles(int first, string places)
    {
        foreach (var (i, (x, y)) in places.Split(' ').Select(Places.Parse).Index())
            Node(BottlePost.GLASS, (int)x, (int)y, () => Once(BottlePost.IsFound(first + i), () => Call(BottlePost.UNCORKED))).Called("Bottle");
    }

    /// <summary>A pillar of the post. It sleeps until the first letter has arrived, and then it knows the others.</summary>
    protected void Pillar(int x, int y, int number)
    {
        Mentions.Transfers.Add((id, x, y + 1));
        Spot(x, y, () => Text("A post pillar. It's asleep.\nIf you put your ear to the slot, it breathes.", "郵便の柱。眠っている。\n差し入れ口に耳を当てると、寝息がする。"))
            .When(Story.CLOCK >= 17, () =>
            {
                Call(Shared.POST_PILLAR);
                Set(Story.Pillar(number), 9);
            })
            .When(Story.Pillar(number) >= 9, () => Do($"/teleport {number}")).Called("Pillar");
        // What it looks with lies over the painted one.
        Mentions.Pictures.Add("CharSet/" + AWAKE);
        Add("Eyes of the pillar", x, y).When(null).IsNotSeen().Starts(Trigger.None, EventLayer.AboveCharacters)
            .When(Story.Pillar(number) >= 9).Looks(AWAKE, 0, Direction.Down, 1, GameEventAnimationType.DirectionFixedAnimated);
        foreach (var crossing in Crossroads.ALL)
            CatchesUp(crossing);
    }

    /// <summary>In an older save the place is passed, and perhaps nobody has chosen there.</summary>
    private void CatchesUp(Crossing crossing) => Scene((Story.CHAPTER > crossing.Chapter) & Condition.IsWithUs(crossing.Member), () =>
    {
        Set(crossing.IsOver);
        If(Condition.IsA(crossing.Member, CharacterSpecializationClass.None), () =>
        {
            Speak(crossing.Hero, crossing.Remembers.English, crossing.Remembers.Japanese, Face.Doubtful);
            Call(crossing.Chooses);
        });
    }).Gone(crossing.IsOver);

    /// <summary>Plays once, as soon as the map is entered.</summary>
    protected Someone Opening(Switch wasSeen, Action scene) => Add("Opening", 0, 0).When(null, () =>
    {
        scene();
        Set(wasSeen);
    }).IsNotSeen().Begins().When(wasSeen).Starts(Trigger.None, EventLayer.BelowCharacters);

    /// <summary>A door that one walks against, and what lies behind it.</summary>
    protected Someone Door(int x, int y, int map, int toX, int toY, Direction facing = Direction.Up) => Add("Door", x, y).When(null, () =>
    {
        Sound("door");
        if (Area.IsOutside && facing == Direction.Up)
        {
            Becomes(ME, DOORWAY);
            Wait(0.2);
        }
        Go(map, toX, toY, facing);
    }).IsNotSeen().IsWalkedInto();

    /// <summary>As high as one can jump. Whoever walks against it lands behind it, whichever way.</summary>
    protected void Ledge(string places)
    {
        foreach (var place in places.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (x, y) = Places.Parse(place);
            Add("Ledge", (int)x, (int)y).When(null, () =>
            {
                Tutorial(Tutorials.Jump);
                Sound("jump", 60);
                Walk(PLAYER, "jump step*2 land");
                Sound("landing", 50);
            }).IsNotSeen().IsWalkedInto();
        }
    }

    /// <summary>A way out of the map, so many tiles wide. On the other side everyone comes out in the same lane.</summary>
    /// <param name="since">Until then people bar the road. One can walk round them, but not past them.</param>
    protected void Exit(int x, int y, int wide, Direction way, int map, int toX, int toY, Condition? since = null)
    {
        var across = way is Direction.Up or Direction.Down;
        for (var lane = 0; lane < wide; lane++)
        {
            var (dx, dy) = across ? (lane, 0) : (0, lane);
            var exit = Add("Exit", x + dx, y + dy);
            if (since != null)
                exit.When(null, () => Say("We were first!", "こっちが先だよ！")).IsNotSeen().LiesInTheWay();
            exit.When(since, () => Go(map, toX + dx, toY + dy, way)).IsNotSeen().LiesInTheWay();
        }
        // Roads are painted wider than their lanes, and nobody should bump into the edge of the screen on one.
        if (across ? y != 0 && y != rows - 1 : x != 0 && x != columns - 1)
            return;
        foreach (var (verge, lane) in (ReadOnlySpan<(int, int)>)[(-1, 0), (wide, wide - 1)])
            Add(VERGE, across ? x + verge : x, across ? y : y + verge)
                .When(since, () => Go(map, across ? toX + lane : toX, across ? toY : toY + lane, way)).IsNotSeen().LiesInTheWay();
    }

    /// <summary>A scene that plays by itself as soon as its time has come. It has to see to it that it plays only once.</summary>
    protected Someone Scene(Condition when, Action scene) => Add("Scene", 0, 0).When(when, scene).IsNotSeen().Begins();

    /// <param name="number">For those whom scripts of all maps call by it. Everybody else gets one that is theirs for ever.</param>
    protected Someone Add(string what, int x, int y, int number = 0)
    {
        if (number > 0)
            _calledByNumber.Add(number);
        else
            number = _numbers?[_events.Count] ?? _events.Count + 1;
        var someone = new Someone(number, what, x, y, Write);
        _events.Add(someone);
        return someone;
    }
}
