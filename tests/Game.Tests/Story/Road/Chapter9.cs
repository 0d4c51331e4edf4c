/*
 * Plays the last chapter up to the title screen, then opens the epilogue from the title menu and
 * plays that to the title screen as well. The way to the Reply is cut into steps that each return
 * the guide: ToTheSlot runs ToThePosts first, and ToThePen goes on from there and ends with
 * EverybodyGetsUp. ReplyTests enters by the same steps, so a change to them changes that test too.
 */
using static Quillmere.MapIds;
using static Quillmere.TroopIds;


namespace Quillmere.Tests.Story;

/// <summary>The Reply, and Wednesday.</summary>
internal sealed class Chapter9() : Chapter(9, quest: 18)
{
    internal override void Play(Guide guide)
    {
        guide.Visit(VELHARTH).Ask("Pillar").Game.UntilScene<TeleportMenu>().Choose("Orchards").UntilScene<SceneMap>();
        // The quest is checked here because MainRoad.PlayThrough returns before its own check when
        // a chapter ends on the title screen.
        ToThePen(ToTheSlot(guide)).Ask("First line", "Up you get.", "I was never that angry.", "Come home.").Hears("It's on my way.").HasDone(Quest);
        guide.Ask("Tuesday 0,0").Hears("Good morning.").Game.UntilScene<TitleScreen>();

        guide.Game.OpenTitleMenu().Choose("Epilogue").UntilScene<SceneMap>();
        guide.Listen().IsOn(WEDNESDAY).Hears("It's seven o'clock.");
        guide.Ask("Sella").Hears("see to the others first");
        guide.Ask("Aldric").Ask("Corin").Ask("NashOld").Ask("MaTully").Hears("arguing with a rain gauge").Ask("Mira").Ask("LadyHallow");
        guide.Ask("Sella").Ask("Letterbox").Hears("It was a very good box.").IsOn(BREAKFAST);
        guide.Ask("Her chair").Ask("NashOld").Ask("Kitchen").Ask("Loaf").Hears("He's forgotten the bread.").Game.UntilScene<TitleScreen>();
    }

    internal static Guide ToThePosts(Guide guide)
    {
        guide.Visit(BARE_MERE).Hunt(MERE_NEWT, MERE_CRABS).Visit(LONG_TABLE).Ask("Day Stamp").Hears("Light the lamp!").IsOn(HEAD_OFFICE);
        return guide.Visit(BARE_MERE).Hunt(MERE_WORD, MERE_HORROR).Ask("MaTully").Hears("They are holding the posts.");
    }

    /// <summary>
    /// Ends on SILL with the answer that puts the posting off, so that ToThePen can ask the slot
    /// again.
    /// </summary>
    internal static Guide ToTheSlot(Guide guide) =>
        ToThePosts(guide).Visit(SILL).Hunt(MERE_WORD, MERE_HORROR).Ask("Slot", "Five more minutes").Hears("SPEAK UP!").IsOn(SILL);

    internal static Guide ToThePen(Guide guide)
    {
        guide.Ask("Slot", "Post us").IsOn(UNSAID);
        // Whoever loses there stands before him again.
        for (int tries = 0; tries < 4 && GameMap.Instance!.MapId == UNSAID; tries++)
        {
            // Walks to the same spot and up from it on each try. After four tries without leaving
            // UNSAID, the check for REPLY below fails.
            guide.GoTo(10, 9).Game.Hold(GameButton.Up, 20);
            guide.Listen();
        }
        return EverybodyGetsUp(guide.IsOn(REPLY));
    }

    internal static Guide EverybodyGetsUp(Guide guide) => guide.Ask("Aldric").Ask("Mira").Ask("Corin").Ask("There's one left.");
}
