using static Quillmere.SkillMenuText;

namespace Quillmere;

/// <summary>What each member of the party has learned. Here the stones are spent that make it better.</summary>
public sealed class SkillsMenu : MenuScene
{
    private const int Z = (int)ZLayer.Menus + 3;
    private const int FACE_X = 4, FACE_Y = 22, FACE_DISTANCE = 32;
    private const int TREE_X = 250, TREE_WIDTH = 70, ROW_HEIGHT = 30, FIRST_ROW_Y = 24, CURSOR_Y = 21;
    private const int STONES_Y = 211, UPGRADE_STONES_X = 264, SPEC_STONES_X = 292, COUNT_X = 9;
    private const int SKILLS_OF_A_MASTER_PARTY = 24;

    private static readonly SkillIds[] SKILLS_THAT_ARE_REPLACED_LATER = [SkillIds.DuvoFirstAid, SkillIds.DuvoBasePowerShot, SkillIds.DuvoBaseRapidFire];

    private readonly GameActor[] _actors = [.. MainData.PlayerData.Party];
    private readonly List<Sprite> _actorFaceGraphics = [];
    private readonly List<Sprite> _faceUpgradeIcons = [];
    private readonly List<SkillTreeNode> _treeSkillIcons = [];
    private GameActor _currentActor;
    private int _selectedSkillIndex;
    private TextBlock _actorNameRow = null!;
    private StatRow<GameActor, string> _actorClassRow = null!;
    private StatRow<GameActor, int> _actorLevelRow = null!;
    private SkillDetails _skillInfo = null!;
    private HighlightCursor _skillCursor = null!;
    private Sprite _upgradeStoneIcon = null!;
    private TextBlock _upgradeStoneText = null!;
    private TextBlock _specSkillStoneText = null!;
    private SkillMenuUpgradeModal _upgradeModal = null!;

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
        AddParty();
        _skillInfo = Own(new SkillDetails());
        _skillCursor = Own(new HighlightCursor(TREE_X, CURSOR_Y, Z - 1, TREE_WIDTH, ROW_HEIGHT));
        (_upgradeStoneIcon, _upgradeStoneText) = AddStones(UPGRADE_STONES_X, null);
        (_, _specSkillStoneText) = AddStones(SPEC_STONES_X, ResourceUtility.LoadTexture("Icons", "SpecSkillStone"));
        Own(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.Left, ButtonTooltipText.Previous));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.Right, ButtonTooltipText.Next));
        Own(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Action, ButtonTooltipText.Upgrade));
        _upgradeModal = Own(new SkillMenuUpgradeModal(PostSkillPurchase));
        UpdateActorFacePlusIcons();
        ChangeActor(_currentActor);
    }

    public override void Update()
    {
        base.Update();
        if (_upgradeModal.Visible)
        {
            _upgradeModal.Update();
            return;
        }
        _skillCursor.Update();
        var input = GameInput.Instance;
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

    private void AddParty()
    {
        foreach (var actor in _actors)
        {
            int x = FACE_DISTANCE * _actorFaceGraphics.Count;
            _actorFaceGraphics.Add(
                Own(SpriteUtility.CreateSprite(FACE_X + x, FACE_Y, Z, ResourceUtility.Face(actor.FaceTextureName, actor.FaceIndex), name: "Face")));
            _faceUpgradeIcons.Add(Own(SpriteUtility.CreateSprite(30 + x, 62, Z + 1, ResourceUtility.LoadTexture("Icons", "PlusIcon"), name: "Plus")));
        }
        int textX = 22 + FACE_DISTANCE * _actors.Length;
        _actorNameRow = Own(new TextBlock(textX, 23, Z, ""));
        _actorClassRow = Own(new StatRow<GameActor, string>(textX, 36, ClassLabel, static actor => actor.ClassName, 0, 0));
        _actorLevelRow = Own(new StatRow<GameActor, int>(textX, 47, LevelLabel, static actor => actor.Level, 0, 0));
    }

    private (Sprite Icon, TextBlock Count) AddStones(int x, Texture? icon) =>
        (Own(SpriteUtility.CreateSprite(x, STONES_Y, Z, icon, name: "Stone")), Own(new TextBlock(x + COUNT_X, STONES_Y, Z, "")));

    private void UpdateActorFacePlusIcons()
    {
        for (int i = 0; i < _actors.Length; i++)
            _faceUpgradeIcons[i].Active = _actors[i].HasUpgradableOrAugmentableSkills();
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
        for (int i = 0; i < _actors.Length; i++)
            _actorFaceGraphics[i].Material = _actors[i] == newActor ? Material.Plain : Material.Grayscale;
        _actorNameRow.SetText(newActor.Name);
        _actorClassRow.UpdateValue(newActor);
        _actorLevelRow.UpdateValue(newActor);
        ShowStones();

        ClearTree();
        foreach (var skill in newActor.Skills.Where(static skill => skill.SkillStatus == SkillStatus.Unlocked).OrderBy(static skill => skill.LevelUnlockedAt))
            _treeSkillIcons.Add(new SkillTreeNode(274, FIRST_ROW_Y + ROW_HEIGHT * _treeSkillIcons.Count, Z, newActor, skill));
        UpdateSkillSelection(0);
    }

    private void ShowStones()
    {
        var icon = ClassProfile.Of(_currentActor.BaseClass).UpgradeStoneIcon?.Whole;
        _upgradeStoneIcon.Cell = icon;
        _upgradeStoneIcon.Position = SpriteUtility.WorldPosition(UPGRADE_STONES_X, STONES_Y, icon?.Height ?? 0);
        _upgradeStoneText.SetText(Held(_currentActor.UpgradeStone));
        _specSkillStoneText.SetText(Held(GameActor.AUGMENTATION_STONE));

        static string Held(int stone) => MainData.PlayerData.TotalOfItem(stone).ToString(PlayerSettings.CultureInfo);
    }

    private void ClearTree()
    {
        foreach (var node in _treeSkillIcons)
            node.Dispose();
        _treeSkillIcons.Clear();
    }

    private void UpdateSkillSelection(int index)
    {
        _selectedSkillIndex = index;
        for (int i = 0; i < _treeSkillIcons.Count; i++)
            _treeSkillIcons[i].Highlighted = i == index;
        _skillCursor.Visible = SelectedSkill != null;
        _skillCursor.SetPosition(TREE_X, CURSOR_Y + ROW_HEIGHT * index);
        _skillInfo.Show(SelectedSkill);
    }

    private void PostSkillPurchase()
    {
        int selected = _selectedSkillIndex;
        UpdateActorFacePlusIcons();
        ChangeActor(_currentActor);
        UpdateSkillSelection(selected);
        if (_actors.Sum(static actor => actor.Skills.Count(IsMastered)) >= SKILLS_OF_A_MASTER_PARTY)
            AchievementHandler.UnlockAchievement(Achievements.UpgradeAllSkills);
    }

    private static bool IsMastered(CharacterSkill skill) =>
        (skill.Upgraded || skill.IsUltimate) && skill.ActiveAugmentation != null && !SKILLS_THAT_ARE_REPLACED_LATER.Contains(skill.SkillId);
}
