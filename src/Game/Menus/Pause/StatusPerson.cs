/*
 * Lays out the fixed parts once, still without an actor; Show then fills them and can be called
 * again for another one. The portrait is the exception: it is a new sprite on each call, so Show
 * destroys the one before it and Dispose the last.
 */
using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>Who the status menu is about: portrait, name, class and level, and how far it is to the next one.</summary>
internal sealed class StatusPerson : Composite
{
    private const int Z = (int)ZLayer.Menus + 10;
    private const int LEFT = 8, PORTRAIT_Y = 23, LEVEL_X = 78, EXPERIENCE_X = 198;

    private readonly TextBlock _name;
    private readonly TextBlock _className;
    private readonly StatRow<GameActor, int> _level;
    private readonly DoubleStatRow<GameActor, int> _experience;
    private readonly ExperienceBar _experienceBar;
    /// <summary>
    /// Null until the first Show. It is not given to Own, so this class has to destroy it.
    /// </summary>
    private Sprite? _portrait;

    internal StatusPerson()
    {
        _name = Own(new TextBlock(LEFT, 148, Z, "", font: GameFontType.ListText));
        _className = Own(new TextBlock(LEFT, 159, Z, "", font: GameFontType.ListText));
        // The text measured is the same as the label, so that the value starts right behind it;
        // change both together.
        _level = Own(new StatRow<GameActor, int>(LEVEL_X, 23, "Level:", static who => who.Level,
            GameFont.MeasureStringWidth("Level:", true), 0, valueAlignment: HorizontalAlignment.Left));
        Own(new TextBlock(EXPERIENCE_X, 35, Z, ExperienceAbbreviatedLabel, GameFont.GetColor(SystemColor.ColorCritical)));
        _experience = Own(new DoubleStatRow<GameActor, int>(223, 29, "", static who => who.ExperienceThisLevel,
            static who => who.ExperienceForNextLevel, 40, 40, HorizontalAlignment.Right));
        // Has no owner until Show calls SetOwner.
        _experienceBar = Own(new ExperienceBar(null, 221, 35, Z, 80));
    }

    public override void Dispose()
    {
        base.Dispose();
        _portrait?.Destroy();
    }

    internal void Show(GameActor actor)
    {
        _portrait?.Destroy();
        string portrait = "portrait_" + PlayerIconFactory.BearerOfArms(actor).ToLower(PlayerSettings.CultureInfo);
        // Nine layers below the texts, which lie at Z.
        _portrait = SpriteUtility.CreateSprite(LEFT, PORTRAIT_Y, (int)ZLayer.Menus + 1,
            ResourceUtility.LoadTexture("Menus", portrait), name: "Portrait", scale: 0.5f);
        _name.SetText(actor.Name);
        _className.SetText(actor.ClassName);
        _level.UpdateValue(actor);
        _experience.UpdateValue(actor);
        _experienceBar.SetOwner(actor);
    }
}
