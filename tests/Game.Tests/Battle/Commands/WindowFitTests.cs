namespace Quillmere.Tests.Battle;

/// <summary>Nothing that a battle's windows say runs into its neighbour or over the frame.</summary>
public sealed class WindowFitTests
{
    private const int PANE = 148, SKILL_ROW = 95, EFFECT_NAME = 58, EFFECT_PANE = 189, TARGET_NAME = 105;

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Every_text_has_room(Language language)
    {
        using var fight = new Fight();
        Localization.SetLanguage(CustomSettings.Language = language);
        HashSet<string> tooLong = [];
        foreach (var specialization in Enum.GetValues<CharacterSpecializationClass>().Skip(1))
            foreach (var side in Enum.GetValues<AugmentationSide>())
            {
                var hero = MainData.PlayerData.Party.First(member => (int)member.BaseClass == ((int)specialization + 1) / 2);
                Fight.Train(hero.BaseClass, specialization, side, upgraded: true);
                foreach (var skill in hero.Skills)
                {
                    Check(skill.Name, SKILL_ROW - 2 - WidestText.Measure($"{skill.MpCost}", GameFontType.ListText, language), GameFontType.ListText);
                    string[][] paragraphs =
                    [
                        skill.ShortDescriptionParagraph1Lines,
                        skill.ShortDescriptionParagraph2Lines,
                        skill.ShortDescriptionParagraph3Lines,
                    ];
                    Assert.InRange(paragraphs.Sum(static lines => lines.Length + Math.Min(lines.Length, 1)) - 1, 1, 9);
                    foreach (string line in paragraphs.SelectMany(static lines => lines))
                        Check(line, PANE);
                }
            }
        foreach (string line in Database.Items.Where(static item => item.ItemType == ItemType.Medicine).SelectMany(static item => item.BattleDescriptionLines))
            Check(line, PANE);
        foreach (var enemy in Database.Enemies)
            Check(enemy.Name, TARGET_NAME);
        foreach (var text in typeof(StatusEffectText).GetFields())
            if (text.Name.EndsWith("EffectName", StringComparison.Ordinal) || text.Name.EndsWith("PotionName", StringComparison.Ordinal))
                Check((string)text.GetValue(null)!, EFFECT_NAME, GameFontType.ListText);
            else if (text.Name.EndsWith("Description", StringComparison.Ordinal))
                // It is broken between words.
                foreach (string word in Localization.Localize((string)text.GetValue(null)!, "100", "100").Split(' '))
                    Check(word, EFFECT_PANE, localize: false);
        Assert.True(tooLong.Count == 0, string.Join("; ", tooLong));

        void Check(string text, int room, GameFontType font = GameFontType.MenuText, bool localize = true)
        {
            if (WidestText.Measure(localize ? Localization.Localize(text) : text, font, language) is var width && width > room)
                tooLong.Add($"{text} ({width} of {room})");
        }
    }
}
