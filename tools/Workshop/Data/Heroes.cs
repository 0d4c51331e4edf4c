/*
 * Turns one table of the four heroes into Actor records, and their skill lists into Skill records
 * made with the hero's class and both specializations.
 */
using static Quillmere.CharacterBaseClass;
using static Quillmere.CharacterSpecializationClass;

namespace Quillmere.Workshop.Data;

/// <summary>The four, and what they can become.</summary>
internal static class Heroes
{
    private static readonly (int Id, string Name, CharacterBaseClass Class,
        CharacterSpecializationClass First, CharacterSpecializationClass Second, HeroSkill[] Skills)[] ALL =
    [
        (1, "Duvo Vessane|デューヴォ・ヴェサン", Archer, Ranger, Valkyrie, DuvosSkills.All),
        (2, "Aldric Rowan|アルドリック・ローワン", Warrior, Paladin, Berserker, AldricsSkills.All),
        (3, "Corin Elmere|コリン・エルミア", Bard, Healer, Occultist, CorinsSkills.All),
        (4, "Mira Senn|ミラ・セン", Mage, Elementalist, BattleMage, MirasSkills.All),
    ];

    /// <summary>
    /// The face is named after the first name in the table, not the phrasebook's text, so it stays
    /// "Duvo" whatever the language. The archer has a sprite sheet to himself, at index 0; the
    /// others share "Heroes", at 1 to 3.
    /// </summary>
    public static IEnumerable<Actor> ToRecords(Phrasebook book) => ALL.Select(hero => new Actor
    {
        Id = hero.Id,
        Name = book.Text(hero.Name),
        BaseClassId = hero.Class,
        BattlerAnimationSetId = hero.Id,
        FaceTextureName = FirstName(hero.Name),
        SpriteTextureName = hero.Class == Archer ? "Duvo" : "Heroes",
        SpriteIndex = hero.Class switch { Warrior => 1, Mage => 2, Bard => 3, _ => 0 },
    });

    public static IEnumerable<Skill> SkillRecords(Phrasebook book) =>
        ALL.SelectMany(hero => hero.Skills.Select(skill => skill.ToRecord(hero.Class, hero.First, hero.Second, book)));

    /// <summary>
    /// The first space lies in the English half, so the Japanese never gets in.
    /// </summary>
    private static string FirstName(string name) => name.Split(' ')[0];
}
