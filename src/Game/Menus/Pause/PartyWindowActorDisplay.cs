namespace Quillmere;

/// <summary>A member of the party in the pause menu: how far they have come, what they wear, and what could be better.</summary>
public sealed class PartyWindowActorDisplay : Composite
{
    private const string LEVEL_LABEL = "Level:", SKILLS_LABEL = "+Skills";
    private const string LONGEST_NAME = "Aldric Rowan";
    private const int TEXT_X = 38, INJURY_DISTANCE = 10, GEAR_DISTANCE = 18;

    private static readonly ItemType[] GEAR = [ItemType.Weapon, ItemType.Offhand, ItemType.Helm, ItemType.Armor, ItemType.Accessory];

    private readonly GameActor _character;

    // The epilogue has no use for these.
    private readonly StatRow<GameActor, int>? _actorLevel;
    private readonly ExperienceBar? _expBar;
    private readonly TextBlock? _skillsUpgradable;
    private readonly GearStatusIcon[] _gearIcons = [];

    public PartyWindowActorDisplay(GameActor character, int x, int y, int z)
    {
        _character = character;
        bool isEpilogue = MainData.PlayerData.IsEpilogue;
        string face = $"PartyMenu_{character.Hero}Face{(isEpilogue ? "_Epilogue" : "")}";
        Own(SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", face), name: "Face"));
        Own(new TextBlock(x + TEXT_X, y + 2, z, character.Name));

        int injuryX = x + TEXT_X + 8 + GameFont.MeasureStringWidth(LONGEST_NAME, true);
        foreach (var injury in character.StatModifiers)
        {
            if (StatusEffectIconFactory.CreateIconSprite(injury.IconRect) is not { } icon)
                continue;
            Own(new InjuryIcon(injuryX, y + 2, z, "", GameFont.GetColor(SystemColor.ColorDefault), GameFontType.MenuText, icon));
            injuryX += INJURY_DISTANCE;
        }
        if (isEpilogue)
            return;

        int labelWidth = GameFont.MeasureStringWidth(LEVEL_LABEL, true);
        _actorLevel = Own(new StatRow<GameActor, int>(x + TEXT_X, y + 13, LEVEL_LABEL, static actor => actor.Level, labelWidth, 0,
            valueAlignment: HorizontalAlignment.Left, zOffset: z - (int)ZLayer.Menus));
        _expBar = Own(new ExperienceBar(character, x + labelWidth + 54, y + 13, z, 78));
        _gearIcons = [.. GEAR.Select((slot, i) => Own(new GearStatusIcon(x + TEXT_X + GEAR_DISTANCE * i, y + 25, z, character, slot)))];
        _skillsUpgradable = Own(new TextBlock(x + 130, y + 30, z, SKILLS_LABEL, GameFont.GetColor(SystemColor.ColorHeal)));
        Refresh();
    }

    /// <summary>
    /// Shows the member as they are now. It is needed whenever they come into sight again,
    /// for some of it is seen only when there is something to tell.
    /// </summary>
    public void Refresh()
    {
        _actorLevel?.UpdateValue(_character);
        _expBar?.UpdateInstantly();
        foreach (var icon in _gearIcons)
            icon.Refresh();
        _skillsUpgradable?.Visible = _character.HasUpgradableOrAugmentableSkills();
    }
}
