namespace Quillmere;

/// <summary>Gear that the story took from a party member for a while.</summary>
public sealed class StashedEquipment
{
    /// <summary>0 when nothing is stashed here.</summary>
    public int ActorId;

    public int WeaponId;
    public int ShieldId;
    public int HelmetId;
    public int ArmorId;
    public int AccessoryId;
}
