/*
 * Shows one party member's unlocked skills as a column of nodes, and lets the player page between
 * members and open a modal to buy upgrades. ChangeActor rebuilds the column, then
 * UpdateSkillSelection brings highlight, cursor and details in line with the selected index;
 * moving the cursor needs only the second, paging and purchases go through both. Start has to run
 * before Update, as it creates the windows they fill. The modal gets PostSkillPurchase as its
 * callback.
 */
namespace Quillmere;

/// <summary>What each member of the party has learned. Here the stones are spent that make it better.</summary>
public sealed class SkillsMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus + 3;
    private const int TREE_X = 250, TREE_WIDTH = 70, ROW_HEIGHT = 30, FIRST_ROW_Y = 24, CURSOR_Y = 21;
    private const int SKILLS_OF_A_MASTER_PARTY = 24;

    /// <summary>
    /// IsMastered leaves these out, so whatever is bought for them adds nothing to the count for
    /// the achievement.
    /// </summary>
    private static readonly SkillIds[] SKILLS_THAT_ARE_REPLACED_LATER = [SkillIds.DuvoFirstAid, SkillIds.DuvoBasePowerShot, SkillIds.DuvoBaseRapidFire];

    private readonly GameActor[] _actors = [.. MainData.PlayerData.Party];
    /// <summary>
    /// These nodes are not handed to Own, because they are replaced whenever the member changes;
    /// ClearTree disposes of them.
    /// </summary>
    private readonly List<SkillTreeNode> _treeSkillIcons = [];
    private GameActor _currentActor;
    private int _selectedSkillIndex;
    private SkillOwners _owners = null!;
    private SkillDetails _skillInfo = null!;
    private HighlightCursor _skillCursor = null!;
    private SkillStones _stones = null!;
    private SkillMenuUpgradeModal _upgradeModal = null!;

    /// <summary>
    /// The party needs at least one member, or this index throws.
    /// </summary>
    public SkillsMenu() => _currentActor = _actors[0];

    /// <summary>None for someone who has learned nothing yet.</summary>
    private CharacterSkill? SelectedSkill => _selectedSkillIndex < _treeSkillIcons.Count ? _treeSkillIcons[_selectedSkillIndex].Skill : null;

    public override void Start()
    {
        base.Start();
        AddWindow(0, 15, 252, 62, zOffset: 2,
            topRight: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        AddWindow(0, 75, 252, 150, zOffset: 2,
            WindowCorner.VerticalJoint, WindowCorner.VerticalJoint, bottomRight: WindowCorner.HorizontalJoint);
        AddWindow(TREE_X, 15, TREE_WIDTH, 210, zOffset: 1, topLeft: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.HorizontalJoint);
        _owners = Own(new SkillOwners(_actors));
        _skillInfo = Own(new SkillDetails());
        _skillCursor = Own(new HighlightCursor(TREE_X, CURSOR_Y, Z - 1, TREE_WIDTH, ROW_HEIGHT));
        _stones = Own(new SkillStones());
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.Left, ButtonTooltipText.Previous));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Right, ButtonTooltipText.Next));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Action, ButtonTooltipText.Upgrade));
        _upgradeModal = Own(new SkillMenuUpgradeModal(PostSkillPurchase));
        // Comes last because it fills the owners, stones, cursor and details made above.
        ChangeActor(_currentActor);
    }

    public override void Update()
    {
        base.Update();
        // While the modal is visible, returning here keeps its key presses from also moving the
        // selection or closing the menu.
        if (_upgradeModal.Visible)
        {
            _upgradeModal.Update();
            return;
        }
        _skillCursor.Update();
        var input = GameInput.Instance;
        // The selection stops at both ends instead of wrapping. With no skills the test reads 0 <
        // -1, so nothing moves.
        if (input.IsTriggeredOrRepeated(GameButton.Down) && _selectedSkillIndex < _treeSkillIcons.Count - 1)
            Move(1);
        else if (input.IsTriggeredOrRepeated(GameButton.Up) && _selectedSkillIndex > 0)
            Move(-1);
        else if (PageStep is var step and not 0)
            ShowNeighbour(step);
        else if (input.IsTriggered(GameButton.Action))
            OfferUpgrades();
        else if (input.IsTriggered(GameButton.Cancel))
            Close();
    }

    public override void Dispose()
    {
        base.Dispose();
        ClearTree();
    }

    private void Move(int step)
    {
        SoundEffects.PlayCursor();
        UpdateSkillSelection(_selectedSkillIndex + step);
    }

    private void ShowNeighbour(int step)
    {
        if (_actors.Length < 2)
            return;
        SoundEffects.PlayCursor();
        // Adding the length keeps the index from going negative: with 4 members, a step of -1 from
        // the first gives (0 - 1 + 4) % 4 = 3, the last.
        ChangeActor(_actors[(Array.IndexOf(_actors, _currentActor) + step + _actors.Length) % _actors.Length]);
    }

    private void OfferUpgrades()
    {
        if (SelectedSkill is not { } skill)
            return;
        SoundEffects.PlayDecision();
        _upgradeModal.Display(_currentActor, skill);
    }

    private void ChangeActor(GameActor newActor)
    {
        _currentActor = newActor;
        _owners.Show(newActor);
        _stones.Show(newActor);
        // The old nodes must go first, since each new row is placed by the number of nodes already
        // in the list: y is 24, then 54, then 84. OrderBy is stable, so skills unlocked at the
        // same level keep the member's own order.
        ClearTree();
        foreach (var skill in newActor.Skills.Where(static skill => skill.SkillStatus == SkillStatus.Unlocked).OrderBy(static skill => skill.LevelUnlockedAt))
            _treeSkillIcons.Add(new SkillTreeNode(274, FIRST_ROW_Y + ROW_HEIGHT * _treeSkillIcons.Count, Z, newActor, skill));
        UpdateSkillSelection(0);
    }

    private void ClearTree()
    {
        foreach (var node in _treeSkillIcons)
            node.Dispose();
        _treeSkillIcons.Clear();
    }

    /// <summary>
    /// An empty column is allowed: index 0 then selects nothing, the cursor is hidden and the
    /// details are given null.
    /// </summary>
    private void UpdateSkillSelection(int index)
    {
        _selectedSkillIndex = index;
        for (int i = 0; i < _treeSkillIcons.Count; i++)
            _treeSkillIcons[i].Highlighted = i == index;
        _skillCursor.Visible = SelectedSkill != null;
        // The cursor sits 3 pixels above its node: for index 2 it is at 21 + 60 = 81, and the node
        // at 84.
        _skillCursor.SetPosition(TREE_X, CURSOR_Y + ROW_HEIGHT * index);
        _skillInfo.Show(_currentActor, SelectedSkill);
    }

    private void PostSkillPurchase()
    {
        // ChangeActor sets the selection back to 0, so the row is remembered here and restored
        // after the rebuild.
        int selected = _selectedSkillIndex;
        _owners.UpdatePlusIcons();
        ChangeActor(_currentActor);
        UpdateSkillSelection(selected);
        if (_actors.Sum(static actor => actor.Skills.Count(IsMastered)) >= SKILLS_OF_A_MASTER_PARTY)
            AchievementHandler.UnlockAchievement(Achievements.UpgradeAllSkills);
    }

    /// <summary>
    /// An ultimate skill counts without being upgraded, but it still needs an active augmentation
    /// like the others.
    /// </summary>
    private static bool IsMastered(CharacterSkill skill) =>
        (skill.Upgraded || skill.IsUltimate) && skill.ActiveAugmentation != null && !SKILLS_THAT_ARE_REPLACED_LATER.Contains(skill.SkillId);
}
