/*
 * Draws one skill as a stack of sprites: the icon at z, a border one layer up, a gem above that
 * and a plus on top. The constructor settles all of it from the skill and the member, so a
 * purchase shows only on a newly built node. After that only the icon's tint changes, through
 * Highlighted.
 */
namespace Quillmere;

/// <summary>A skill in the skills menu, with all that was bought for it. It shows how things were when it was made.</summary>
public sealed class SkillTreeNode : Composite
{
    private static readonly Color GREYED = new(0.8f, 0.8f, 0.8f);

    private readonly Sprite _skillIcon;

    public SkillTreeNode(int x, int y, int z, GameActor member, CharacterSkill skill)
    {
        Skill = skill;
        _skillIcon = Add(x, y, z, ResourceUtility.LoadTexture("", Quillmere.Skill.ICONS_SPRITE_NAME), skill.IconSpriteRect);
        bool isAugmented = skill.ActiveAugmentation != null;
        if (skill.Upgraded || isAugmented)
            AddFrame("SkillBorder", 1);
        if (skill.Upgraded)
            AddFrame("UpgradeGem_" + ClassProfile.Of(skill.Class).Hero, 2);
        if (isAugmented)
            AddFrame("AugmentedGem", 2);
        if (member.CanSkillBeUpgraded(skill) || member.CanSkillBeAugmented(skill))
            Add(x, y + 17, z + 3, ResourceUtility.LoadTexture("Icons", "PlusIcon"));

        void AddFrame(string picture, int above) => Add(x - 2, y - 2, z + above, ResourceUtility.LoadTexture("Menus", "SkillMenu_" + picture));

        Sprite Add(int left, int top, int order, Texture? texture, Rect? source = null) =>
            Own(SpriteUtility.CreateSprite(left, top, order, texture, name: "Skill", sourceRect: source));
    }

    public CharacterSkill Skill { get; }

    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            // Only this setter tints the icon, so SkillsMenu assigns Highlighted to each node
            // after filling its list, to false as well as true.
            _skillIcon.Color = value ? Color.White : GREYED;
        }
    }
}
