namespace Quillmere;

/// <summary>A pose. Its number is its place in a hero's table of poses.</summary>
public enum BattlerAnimationType
{
    IdleStance = 0,
    RightHand = 1,
    LeftHand = 2,
    SkillUse = 3,
    Dead = 4,
    Damage = 5,
    BadStatus = 6,
    Defending = 7,
    WalkingLeft = 8,
    WalkingRight = 9,
    Victory = 10,
    Item = 11,
    Frozen = 16,
    Shocked = 17,
    Stunned = 18,
    Oiled = 19,
    Empowered = 31,
    Attack = 32,
    PhaseIn = 33,
    PhaseOut = 34,
    Reflect = 100,

    /// <summary>Hides the battler.</summary>
    None = 101,
}
