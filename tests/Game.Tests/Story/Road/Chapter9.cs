using static Quillmere.Tests.Story.Maps;

namespace Quillmere.Tests.Story;

/// <summary>The Reply, and Wednesday.</summary>
internal sealed class Chapter9() : Chapter(9, quest: 18)
{
    internal override MadeUpStart Start => new(LOW_SHORE, 28, 24);

    internal override void Play(Guide guide)
    {
        ToTheSlot(guide);
        ToThePen(guide).Ask("First line", "Up you get.", "I was never that angry.", "Come home.").Hears("It's on my way.").HasDone(Quest);
        guide.Ask("Received, with thanks.").Hears("Good morning.").Game.UntilScene<TitleScreen>();

        guide.Game.OpenTitleMenu().Choose("Epilogue").UntilScene<SceneMap>();
        guide.Listen().IsOn(WEDNESDAY).Hears("It's seven o'clock.");
        guide.Ask("Sella").Hears("see to the others first");
        guide.Ask("Aldric").Ask("Corin").Ask("NashOld").Ask("MaTully").Hears("arguing with a rain gauge").Ask("Mira").Ask("LadyHallow");
        guide.Ask("Sella").Ask("Letterbox").Hears("It was a very good box.").IsOn(BREAKFAST);
        guide.Ask("Her chair").Ask("NashOld").Ask("Kitchen").Ask("Loaf").Hears("He's forgotten the bread.").Game.UntilScene<TitleScreen>();
    }

    internal static Guide ToTheSlot(Guide guide)
    {
        Fights(guide.Visit(BARE_MERE), 4).Visit(LONG_TABLE).Ask("Day Stamp").Hears("Light the lamp!").IsOn(HEAD_OFFICE);
        Fights(guide.Visit(BARE_MERE), 3).Ask("MaTully").Hears("They are holding the posts.");
        return Fights(guide.Visit(SILL), 3).Ask("Slot", "Five more minutes").Hears("SPEAK UP!").IsOn(SILL);
    }

    internal static Guide ToThePen(Guide guide)
    {
        guide.Ask("Slot", "Post us").IsOn(UNSAID).GoTo(10, 9);
        guide.Game.Hold(GameButton.Up, 20);
        return guide.Listen().IsOn(REPLY).Ask("Aldric").Ask("Mira").Ask("Corin").Ask("There's one left.");
    }

    /// <summary>Whoever ran into her on the way is asleep already.</summary>
    private static Guide Fights(Guide guide, int most)
    {
        for (int fought = 0; fought < most && Nearest() is { } foe; fought++)
            guide.Ask(foe.Name);
        return guide;

        static Presence? Nearest() => Chart.Of(Tile.OfThePlayer.Map)!.People.Where(static one => one.Roams && one.IsTouchy)
            .MinBy(static one => Math.Abs(one.Tile.X - Tile.OfThePlayer.X) + Math.Abs(one.Tile.Y - Tile.OfThePlayer.Y));
    }
}
