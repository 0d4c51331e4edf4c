/*
 * Checks that the main road gives each of the four a class by the end of chapter 5, and that a
 * save without some of these choices is asked for them later. The second half turns the finished
 * game into such a save by hand, then visits ORCHARDS.
 */
using static Quillmere.CharacterSpecializationClass;
using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

public sealed class CrossroadsTests
{
    private const int FIRST_OF_FOUR_CHOICES = 35, LAST_OF_FOUR_CHOICES = 38;

    [Fact]
    public void The_main_road_leads_everybody_to_a_choice_and_who_comes_from_an_older_save_is_asked_later()
    {
        using var guide = MainRoad.After(5);
        Assert.Equal([Ranger, Paladin, Elementalist, Healer], Classes());

        // In older saves only side quests led there, and nothing else remembers who has chosen.
        for (int choice = FIRST_OF_FOUR_CHOICES; choice <= LAST_OF_FOUR_CHOICES; choice++)
            MainData.SetSwitch(choice, false);
        // Only the second and fourth lose their class, so the Ranger and the Elementalist must
        // come out unchanged below.
        foreach (var member in MainData.PlayerData.Party.Where(static member => member.SpecializationClass is Paladin or Healer))
            member.SpecializationClass = None;
        guide.Visit(ORCHARDS, "Berserker", "Occultist").Hears("They seem to come as a pair.").Hears("One does like company");
        Assert.Equal([Ranger, Berserker, Elementalist, Occultist], Classes());
    }

    private static CharacterSpecializationClass[] Classes() => [.. MainData.PlayerData.Party.Select(static member => member.SpecializationClass)];
}
