namespace Quillmere;

/// <summary>Someone who can join the party. Rules name actors 1 to 4: Duvo, Aldric, Corin and Mira.</summary>
public sealed class Actor : IRecord
{
    public int Id;
    public string Name = "";
    public CharacterBaseClass BaseClassId;
    public int BattlerAnimationSetId = 1;
    public string FaceTextureName = "";
    public int FaceIndex;
    public string SpriteTextureName = "";
    public int SpriteIndex;
    public bool Transparent;

    int IRecord.Id => Id;
}
