/*
 * Runs the evening in the caves, when Pim takes the lamp and leads the player out. NightLight.LED
 * counts the stretches she has gone: each talk adds one and walks her along the next entry of
 * PIMS_WAY, and after the last she leaves the light on. Meanwhile unseen events lay the darkness
 * over the screen and move its lit pieces after whoever carries the lamp. NightLight holds the
 * switches and variables that these steps share with other maps.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

// Since eight the caves are really dark, and a child has gone in to look at it.
internal sealed partial class WaterCaves
{
    /// <summary>
    /// The first of three picture numbers in a row, 2 to 4, one for each piece of LAMPLIGHT.
    /// Without a lamp only this one is shown.
    /// </summary>
    private const int DARKNESS = 2;

    /// <summary>From left to right, numbered from <see cref="DARKNESS"/> on.</summary>
    private static readonly string[] LAMPLIGHT = [NightLight.BESIDE, NightLight.PICTURE, NightLight.BESIDE];

    /// <summary>Where she goes next with the lamp, and what she says before.</summary>
    private static readonly (string Route, string English, string Japanese)[] PIMS_WAY =
    [
        ("up left*11 up*2", "This way. Don't look at the dark, it's shy.\nJust come where I am.",
            "こっち。暗いところは見ないで。恥ずかしがるから。\nあたしのいる所に来ればいいの。"),
        ("jump up*2 land jump up*2 land jump right up land", "There's stones under the water. I know them.\nYou'll have to swim, you've got the wrong feet.",
            "水の下に、石があるの。あたしは知ってる。\nおねえちゃんは泳いで。足が違うから。"),
        ("jump left*2 up*2 land jump up*2 land up*2 left", "You're doing very well. Ladder next.", "じょうず、じょうず。次は、はしご。"),
        ("up left*2 jump left*2 land left*2 down left*3 up*2 left", "One hop, and then it smells of outside.", "ぴょんってしたら、もう外の匂いだよ。"),
    ];

    protected override void Enter()
    {
        // Left behind, she goes back to where it is darkest. At the way out she waits.
        If(NightLight.LED < PIMS_WAY.Length, () => Set(NightLight.LED, 0));
        // The count is settled first. She stands at 29,23 on a new visit, so a leftover 2 would
        // send her along the third stretch from the wrong tile.
        base.Enter();
    }

    private void TheChildInTheDark()
    {
        var pim = Latecomer(Cast.Villager(11), 29, 23, Up, NightLight.PIM_IS_MISSED, () =>
        {
            If(NightLight.LED >= PIMS_WAY.Length, () =>
            {
                LeavesALightOn();
                Leave();
            });
            // Comes before the count goes up, as this is the only moment at which it is 0.
            // TakesTheLamp sets PIM_KNOWS_THE_WAY, so a second start gets the shorter greeting.
            If(NightLight.LED.Is(0), () => If(NightLight.PIM_KNOWS_THE_WAY, TakesTheLampAgain, TakesTheLamp));
            // Raised before the walk, because from 1 on the light follows her. Hence leg + 1
            // below: the first talk makes it 1 and plays leg 0, the fourth makes it 4 and plays
            // leg 3, and the fifth ends above.
            Add(NightLight.LED, 1);
            foreach (var (leg, (route, english, japanese)) in PIMS_WAY.Index())
                If(NightLight.LED.Is(leg + 1), () =>
                {
                    Say(english, japanese);
                    // As a ghost she can cross whatever is in her way; solid has to come back at
                    // the end, or she would stay one.
                    Walk(ME, $"ghost {route} solid face-player");
                });
        }).Moves(MoveType.Stationary, 4).Gone(NightLight.LIGHT_IS_ON).Called("Pim");
        Add("Pim's patience", 0, 0).When(NightLight.PIM_IS_MISSED, () =>
        {
            // Where her four routes end. From 29,23 they take her to 18,20, then 19,15, then 16,9,
            // then 6,7. Change a route, and this tile has to change with it.
            If(NightLight.LED >= PIMS_WAY.Length, () => Place(pim, 6, 7, Left));
            Vanish();
        }).IsNotSeen().GoesOn();
        // Right above 4,7, where the left-hand step behind the waterfall lets the player in.
        Add("Lamp", 4, 6).When(NightLight.LIGHT_IS_ON).Shows("lamp").On(EventLayer.BelowCharacters);

        Add("Darkness", 0, 0).When(IS_EVENING, () =>
        {
            If(NightLight.HAS_A_LAMP, () =>
            {
                // The middle piece is centred on 160,120 and its neighbours lie one WIDTH to
                // either side, until LightRound moves them.
                foreach (var (piece, name) in LAMPLIGHT.Index())
                    ShowPicture(DARKNESS + piece, name, 160 + (piece - 1) * Weather.Darkness.WIDTH, 120);
            }, () => ShowPicture(DARKNESS, "blackout_shadow", 160, 120));
            Vanish();
        }).IsNotSeen().GoesOn().Gone(NightLight.LIGHT_IS_ON);
        Add("Lamplight", 0, 0).When(NightLight.HAS_A_LAMP, () => LightRound(pim)).IsNotSeen().GoesOn();
    }

    /// <summary>Round whoever has the lamp. When that is out of sight, it glimmers at the edge of the screen.</summary>
    private void LightRound(Someone pim)
    {
        var (x, y) = (NightLight.LAMP_X, NightLight.LAMP_Y);
        // Pim is never given the item itself, so HAS_A_LAMP stays on while she leads, and it is
        // the count that tells who carries the light.
        If(NightLight.LED >= 1, () => Follow(pim), () => Follow(PLAYER));
        Subtract(y, 12);
        // Keeps the light near the screen when its bearer is far off: an x of 500 becomes 380, and
        // one of -200 becomes -60.
        foreach (var (place, least, most) in new[] { (x, -60, 380), (y, -10, 250) })
        {
            If(place < least, () => Set(place, least));
            If(place > most, () => Set(place, most));
        }
        // Starts at the left piece and adds one WIDTH after each, giving x - WIDTH, x and x +
        // WIDTH. The variable ends up too far right, which does no harm, as Follow sets it afresh
        // each round.
        Subtract(x, Weather.Darkness.WIDTH);
        for (var piece = 0; piece < LAMPLIGHT.Length; piece++)
        {
            MovePicture(DARKNESS + piece, x, y);
            Add(x, Weather.Darkness.WIDTH);
        }

        void Follow(int who)
        {
            Set(x, Reading.ScreenXOf(who));
            Set(y, Reading.ScreenYOf(who));
        }
    }

    private void TakesTheLamp()
    {
        Duvo("Pim? Don't be frightened. I've come to take you home.", "ピム？ 怖くないよ。迎えに来たの。");
        Say("I'm not. I came to see if it's the same dark\nas outside. It is. They must be related.",
            "怖くないよ。外の暗いのと同じか、見に来たの。\n同じだった。きっと親せきね。");
        Duvo("Good. Then we go back the way I…\nWhich way did I come?", "よかった。じゃあ、来た道を……\nわたし、どっちから来た？", Doubtful);
        Emote(PLAYER, Mark.Sweat);
        Say("Give me that. You're holding it all worried.", "貸して。持ち方が、心配そう。");
        Set(NightLight.PIM_KNOWS_THE_WAY);
    }

    private void TakesTheLampAgain() =>
        Say("There you are! You went off with the lamp.\nGive it here. From the beginning.", "いた！ ランプを持ってっちゃうんだもん。\n貸して。はじめからね。");

    private void LeavesALightOn()
    {
        Say("There. You were very brave.", "着いた。よくがんばりました。");
        Duvo("Thank you. Coming? With the lamp?", "ありがとう。行こうか。ランプも持って。", Smiling);
        Walk(ME, "face-up");
        Say("No. Somebody else might be in here, and not know the stones.\nI'll leave a light on.",
            "ううん。石を知らない人が、まだいるかも。\n明かりは、つけておくの。");
        Sound("lamp lit");
        Take(NightLight.LAMP);
        // Takes Pim and the Darkness event away and brings the lamp at 4,6. Pictures already on
        // the screen are not events, so the loop below has to erase them.
        Set(NightLight.LIGHT_IS_ON);
        Flash(31, 26, 14, 1);
        for (var piece = 0; piece < LAMPLIGHT.Length; piece++)
            ErasePicture(DARKNESS + piece);
        Wait(1);
        Duvo("She's off, up the ladder. I'd better tell Hobb\nwho rescued whom.",
            "もう、はしごを上ってっちゃった。\nホッブさんに報告しないと。どっちが助けられたか。", Glad);
    }
}

/// <summary>Hobb sends a lamp after a child.</summary>
internal static class NightLight
{
    public const int QUEST = 25, LAMP = 13;
    public const string PICTURE = "Lamplight", BESIDE = "Lamplight Beside";

    public static readonly Switch PIM_IS_MISSED = Story.Quest(QUEST, 0), LIGHT_IS_ON = Story.Quest(QUEST, 1),
        PIM_KNOWS_THE_WAY = Story.Quest(QUEST, 2), HOBB_KNOWS = Story.Quest(QUEST, 4);

    /// <summary>The game sees to it.</summary>
    public static readonly Switch HAS_A_LAMP = new(4842);

    /// <summary>How many stretches of the way she has gone ahead: the caves' own number.</summary>
    public static readonly Variable LED = new(400 + 24);

    /// <summary>
    /// Counted from the quest number, three to a quest: for 25 they are 205 and 206. Both hold
    /// places on the screen, not tiles.
    /// </summary>
    public static readonly Variable LAMP_X = new(130 + 3 * QUEST), LAMP_Y = new(131 + 3 * QUEST);
}
