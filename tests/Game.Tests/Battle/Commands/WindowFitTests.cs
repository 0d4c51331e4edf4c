/*
 * Holds localized battle texts against the width of the windows that show them, in English and in
 * Japanese. The first test only needs the loaded game: it trains the heroes class by class,
 * gathers the texts that are too wide and fails once, at its end, with the list. The second stages
 * a real battle, opens the skill menu and turns the visible labels and icons into pixel
 * rectangles, which must keep clear of each other. In both, the language is set right after the
 * game has started, before anything is measured.
 */
using System.Drawing;
using Quillmere.Engine;

namespace Quillmere.Tests.Battle;

/// <summary>Nothing that a battle's windows say runs into its neighbour or over the frame.</summary>
public sealed class WindowFitTests
{
    private const int PANE = 148, SKILL_ROW = 95, EFFECT_NAME = 58, EFFECT_PANE = 189;

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    public void Every_text_has_room(Language language)
    {
        using var fight = new Fight();
        Localization.SetLanguage(CustomSettings.Language = language);
        HashSet<string> tooLong = [];
        // Skip(1) passes over the lowest value of the enum, which belongs to no hero in the sum
        // below.
        foreach (var specialization in Enum.GetValues<CharacterSpecializationClass>().Skip(1))
            foreach (var side in Enum.GetValues<AugmentationSide>())
            {
                // Two neighbouring specializations share a base class by integer division: 3 gives
                // 4 / 2 = 2, and 4 gives 5 / 2 = 2 as well.
                var hero = MainData.PlayerData.Party.First(member => (int)member.BaseClass == ((int)specialization + 1) / 2);
                Fight.Train(hero.BaseClass, specialization, side, upgraded: true);
                foreach (var skill in hero.Skills)
                {
                    // The name shares its row with the MP cost, so a cost 12 wide leaves it 95 - 2
                    // - 12 = 81.
                    Check(skill.Name, SKILL_ROW - 2 - WidestText.Measure($"{skill.MpCost}", GameFontType.ListText, language), GameFontType.ListText);
                    string[][] paragraphs =
                    [
                        skill.ShortDescriptionParagraph1Lines,
                        skill.ShortDescriptionParagraph2Lines,
                        skill.ShortDescriptionParagraph3Lines,
                    ];
                    // Counts an empty line between paragraphs, but none for an empty paragraph: 3,
                    // 0 and 2 lines make 4 + 0 + 3 - 1 = 6. A skill without any description comes
                    // to -1 and fails.
                    Assert.InRange(paragraphs.Sum(static lines => lines.Length + Math.Min(lines.Length, 1)) - 1, 1, 9);
                    foreach (string line in paragraphs.SelectMany(static lines => lines))
                        Check(line, PANE);
                }
            }
        foreach (string line in Database.Items.Where(static item => item.ItemType == ItemType.Medicine).SelectMany(static item => item.BattleDescriptionLines))
            Check(line, PANE);
        // The ending of a field's name decides how its text is measured; fields with other endings
        // are passed over.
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

    /// <summary>In its corner, and between the two sides, where it goes when somebody tall needs that.</summary>
    [Theory]
    [InlineData(Language.English, 120)]
    [InlineData(Language.English, 70)]
    [InlineData(Language.Japanese, 120)]
    [InlineData(Language.Japanese, 70)]
    public void The_small_window_about_a_target_shows_the_longest_name_and_seven_effects(Language language, int y)
    {
        // The troop names no enemies, so that the test can place both itself, at the height under
        // test.
        using var fight = new Fight().Against(new Troop { MapId = Fight.MEADOW });
        Localization.SetLanguage(CustomSettings.Language = language);
        foreach (int x in (int[])[30, 80])
            fight.Battle.AddEnemy(Fight.MOTH, isSummon: false, new FixedPosition(x, y, IsCorner: false));
        MainData.PlayerData.AddScoutedEnemy(Fight.MOTH);
        var enemy = fight.Battle.Enemies[0];
        enemy.Name = Database.Enemies.Select(static enemy => enemy.Name).MaxBy(Width)!;
        var game = fight.UntilTurnOf(fight.Mira).Game;
        // Eight effects for the seven icons counted below: the window has to stop at seven.
        for (int i = 0; i < 8; i++)
            new EffectRecipe("Burning", $"{i}", StatusIcons.Fire).Apply(fight.Mira, enemy);
        game.Choose(Localization.Localize("Skills")).Press(GameButton.Action);

        var labels = VisibleText.Find();
        var (name, all, more) = (Written(enemy.Name), Written(StatusMenuText.TargetScopeAll), Written(ButtonTooltipText.MoreInformation2));
        var icons = Icons(World.Roots).ToArray();
        Assert.Equal(7, icons.Count(static icon => icon.Name == "Status Effect Icon"));

        Rectangle[] parts = [name, all, more, .. icons.Select(PlaceOf)];
        Assert.All(parts, part => Assert.InRange(part.Left, name.Left, more.Right));
        // Each rectangle meets itself, so a single hit means that it meets no other.
        Assert.All(parts, part => Assert.Single(parts, part.IntersectsWith));

        int Width(string text) => WidestText.Measure(Localization.Localize(text), GameFontType.MenuText, language);

        // The pattern matches whatever it is given and only serves to name the label. Single
        // throws unless exactly one visible label bears the text.
        Rectangle Written(string text) => labels.Single(label => label.Text == Localization.Localize(text)) is var label
            ? new(PixelOf(label), new(Width(text) - 1, (int)label.Size / 2))
            : default;
    }

    /// <summary>
    /// Goes down through active nodes only, and not below an icon that it has found.
    /// </summary>
    private static IEnumerable<Sprite> Icons(IEnumerable<Node> nodes) => nodes.Where(static node => node.Active).SelectMany(static node =>
        node is Sprite { Cell: not null, Name: "Status Effect Icon" or "Temper" or "Button Icon" } icon ? [icon] : Icons(node.Children));

    private static Rectangle PlaceOf(Sprite icon)
    {
        var size = new Size((int)(icon.Cell!.Width * icon.Scale.X), (int)(icon.Cell.Height * icon.Scale.Y));
        // An icon's position is its lower edge, so the rectangle starts one height further up.
        return new(PixelOf(icon) - new Size(0, size.Height), size);
    }

    /// <summary>
    /// World heights grow upwards and pixels downwards, hence the subtraction: a node at
    /// SCREEN_HEIGHT lands on row 0.
    /// </summary>
    private static Point PixelOf(Node node) => new((int)MathF.Round(node.Position.X * SpriteUtility.PIXELS_PER_UNIT),
        (int)MathF.Round((SpriteUtility.SCREEN_HEIGHT - node.Position.Y) * SpriteUtility.PIXELS_PER_UNIT));
}
