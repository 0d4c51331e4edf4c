/*
 * Makes one face and one plus for each actor, with name, class and level to the right of them.
 * Actors, faces and pluses share their indexes. Show changes whose details are seen but leaves the
 * pluses alone, so UpdatePlusIcons has to be called when stones or skills change.
 */
using static Quillmere.SkillMenuText;

namespace Quillmere;

/// <summary>The faces of the party, and whose skills are shown now. A plus marks those whose skills can be made better.</summary>
internal sealed class SkillOwners : Composite
{
    private const int Z = (int)ZLayer.Menus + 3;
    private const int FACE_X = 4, FACE_Y = 22, FACE_DISTANCE = 32;

    private readonly GameActor[] _actors;
    private readonly Sprite[] _faces;
    private readonly Sprite[] _plusIcons;
    private readonly TextBlock _name;
    private readonly StatRow<GameActor, string> _className;
    private readonly StatRow<GameActor, int> _level;

    internal SkillOwners(GameActor[] actors)
    {
        // The sprites are made once from this array, so its length and order have to stay as they
        // are.
        _actors = actors;
        _faces = [.. actors.Select((actor, i) =>
            Own(SpriteUtility.CreateSprite(FACE_X + FACE_DISTANCE * i, FACE_Y, Z,
                ResourceUtility.Face(actor.FaceTextureName, actor.FaceIndex), name: "Face")))];
        _plusIcons = [.. actors.Select((_, i) =>
            Own(SpriteUtility.CreateSprite(30 + FACE_DISTANCE * i, 62, Z + 1, ResourceUtility.LoadTexture("Icons", "PlusIcon"), name: "Plus")))];
        // Moves with the size of the party: for four actors the last face stands at 100 and the
        // text at 150.
        int textX = 22 + FACE_DISTANCE * actors.Length;
        _name = Own(new TextBlock(textX, 23, Z, ""));
        _className = Own(new StatRow<GameActor, string>(textX, 36, ClassLabel, static actor => actor.ClassName, 0, 0));
        _level = Own(new StatRow<GameActor, int>(textX, 47, LevelLabel, static actor => actor.Level, 0, 0));
        UpdatePlusIcons();
    }

    internal void Show(GameActor owner)
    {
        // An owner who isn't among the actors leaves all faces grey.
        for (int i = 0; i < _actors.Length; i++)
            _faces[i].Material = _actors[i] == owner ? Material.Plain : Material.Grayscale;
        _name.SetText(owner.Name);
        _className.UpdateValue(owner);
        _level.UpdateValue(owner);
    }

    /// <summary>After stones were spent.</summary>
    internal void UpdatePlusIcons()
    {
        for (int i = 0; i < _actors.Length; i++)
            _plusIcons[i].Active = _actors[i].HasUpgradableOrAugmentableSkills();
    }
}
