namespace Quillmere;

/// <summary>The kind of a status effect, by which skills and enemies recognise it.</summary>
public enum StatusEffectType
{
    None = 0,
    Silence = 1,
    Weaken = 2,
    Damage = 3,
    Haste = 4,
    Strengthen = 5,
    Shocked = 6,
    Frozen = 7,
    Poison = 8,
    Burn = 9,
    ElvenFocus = 10,
    Confused = 11,
    Marked = 12,
    AttackUp = 13,
    DefenseDown = 14,
    DodgeDown = 15,
    Slow = 16,
}
