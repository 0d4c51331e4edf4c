/*
 * Shows one party member in the pause menu: face, name and injuries, and outside the epilogue also
 * level, experience, gear and a hint about skills. The constructor creates the parts and returns
 * early in the epilogue, leaving the optional ones null or empty, which the other methods allow
 * for. Refresh updates level, experience, gear and the hint, while face, name and injuries stay as
 * they were at construction.
 */
namespace Quillmere;

/// <summary>A member of the party in the pause menu: how far they have come, what they wear, and what could be better.</summary>
public sealed class PartyWindowActorDisplay : IDisposable
{
    private const string LEVEL_LABEL = "Level:", SKILLS_LABEL = "+Skills";
    /// <summary>
    /// Only measured, so the injury icons begin in the same column for every member, however short
    /// the name.
    /// </summary>
    private const string LONGEST_NAME = "Aldric Rowan";
    private const int TEXT_X = 38, INJURY_DISTANCE = 10, GEAR_DISTANCE = 18;

    private static readonly string[] FACES = ["Duvo", "Aldric", "Corin", "Mira"];
    private static readonly ItemType[] GEAR = [ItemType.Weapon, ItemType.Offhand, ItemType.Helm, ItemType.Armor, ItemType.Accessory];

    private readonly GameActor _character;
    private readonly Sprite _actorFace;
    private readonly TextBlock _actorName;
    private readonly List<InjuryIcon> _injuryIcons = [];

    // The epilogue has no use for these.
    private readonly StatRow<GameActor, int>? _actorLevel;
    private readonly ExperienceBar? _expBar;
    private readonly TextBlock? _skillsUpgradable;
    private readonly GearStatusIcon[] _gearIcons = [];

    public PartyWindowActorDisplay(GameActor character, int x, int y, int z)
    {
        _character = character;
        bool isEpilogue = MainData.PlayerData.IsEpilogue;
        // The first entry of FACES that occurs in the name picks the picture: "Aldric Rowan" gives
        // PartyMenu_AldricFace, with _Epilogue added in the epilogue. Case matters.
        string face = Array.Find(FACES, name => character.Name.Contains(name, StringComparison.Ordinal)) is { } known
            ? $"PartyMenu_{known}Face{(isEpilogue ? "_Epilogue" : "")}"
            : "";
        _actorFace = SpriteUtility.CreateSprite(x, y, z, ResourceUtility.LoadTexture("Menus", face), name: "Face");
        _actorName = new TextBlock(x + TEXT_X, y + 2, z, character.Name);

        int injuryX = x + TEXT_X + 8 + GameFont.MeasureStringWidth(LONGEST_NAME, true);
        foreach (var injury in character.StatModifiers)
        {
            // An injury without an icon is skipped before injuryX moves on, so it leaves no hole
            // in the row.
            if (StatusEffectIconFactory.CreateIconSprite(injury.IconRect) is not { } icon)
                continue;
            _injuryIcons.Add(new InjuryIcon(injuryX, y + 2, z, "", GameFont.GetColor(SystemColor.ColorDefault), GameFontType.MenuText, icon));
            injuryX += INJURY_DISTANCE;
        }
        if (isEpilogue)
            return;

        int labelWidth = GameFont.MeasureStringWidth(LEVEL_LABEL, true);
        // The row takes its depth relative to the menu layer, while the other parts take z itself,
        // hence the subtraction.
        _actorLevel = new StatRow<GameActor, int>(x + TEXT_X, y + 13, LEVEL_LABEL, static actor => actor.Level, labelWidth, 0,
            valueAlignment: HorizontalAlignment.Left, zOffset: z - (int)ZLayer.Menus);
        _expBar = new ExperienceBar(character, x + labelWidth + 54, y + 13, z, 78);
        // Follows the order of GEAR, 18 pixels apart: the weapon at x + 38, the offhand at x + 56,
        // and the accessory at x + 110.
        _gearIcons = [.. GEAR.Select((slot, i) => new GearStatusIcon(x + TEXT_X + GEAR_DISTANCE * i, y + 25, z, character, slot))];
        _skillsUpgradable = new TextBlock(x + 130, y + 30, z, SKILLS_LABEL, GameFont.GetColor(SystemColor.ColorHeal));
        Refresh();
    }

    /// <summary>Once it is shown again it wants a <see cref="Refresh"/>: some of it is seen only when there is something to tell.</summary>
    public bool Visible
    {
        // The face exists in every mode, so its state stands for the whole display.
        get => _actorFace.Active;
        set
        {
            _actorFace.Active = value;
            _actorName.Visible = value;
            _actorLevel?.Visible = value;
            _expBar?.Visible = value;
            foreach (var icon in _gearIcons)
                icon.Visible = value;
            foreach (var icon in _injuryIcons)
                icon.Visible = value;
            _skillsUpgradable?.Visible = value;
        }
    }

    /// <summary>Shows the member as they are now.</summary>
    public void Refresh()
    {
        _actorLevel?.UpdateValue(_character);
        _expBar?.UpdateInstantly();
        foreach (var icon in _gearIcons)
            icon.Refresh();
        // This can turn the hint on by itself, even while the rest is hidden, so Refresh belongs
        // after Visible has been set to true, not before.
        _skillsUpgradable?.Visible = _character.HasUpgradableOrAugmentableSkills();
    }

    /// <summary>
    /// The parts aren't owned by a Composite here, so a new one has to be added both to this method
    /// and to the setter of Visible.
    /// </summary>
    public void Dispose()
    {
        _actorFace.Destroy();
        _actorName.Dispose();
        _actorLevel?.Dispose();
        _expBar?.Dispose();
        foreach (var icon in _gearIcons)
            icon.Dispose();
        foreach (var icon in _injuryIcons)
            icon.Dispose();
        _skillsUpgradable?.Dispose();
    }
}
