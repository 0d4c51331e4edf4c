/*
 * Holds the absolute screen positions at which things appear around one battler, worked out from
 * its middle. OfHero derives them from the sprite's size, OfEnemy from offsets stored with the
 * enemy's data, and At picks one for an animation. The records don't change: both Moved methods
 * return copies, so a shifted set takes effect only once it is assigned to Battler.Anchors, and
 * the battler's own X and Y stay as they were.
 */
namespace Quillmere;

/// <summary>A pixel of the battle's screen.</summary>
public readonly record struct Anchor(int X, int Y)
{
    /// <summary>
    /// Y grows downwards, so a negative y moves up.
    /// </summary>
    public Anchor Moved(int x, int y) => new(X + x, Y + y);
}

/// <summary>Where a battler's texts, animations and cursors appear.</summary>
public sealed record Anchors(
    Anchor SkillUseText,
    Anchor AddStatusEffectText,
    Anchor RemoveStatusEffectText,
    Anchor FeetAnimation,
    Anchor CenterAnimation,
    Anchor HeadAnimation,
    Anchor ScoutedText,
    Anchor DamageNumber,
    Anchor ChargeBar,
    Anchor TargetCursor)
{
    /// <summary>
    /// Heroes keep the centred default; only OfEnemy sets the alignments, and a moved copy carries
    /// them along.
    /// </summary>
    public TextAlignment SkillUseTextAlignment { get; init; } = TextAlignment.Center;

    public TextAlignment StatusEffectTextAlignment { get; init; } = TextAlignment.Center;

    public TextAlignment DamageNumbersAlignment { get; init; } = TextAlignment.Center;

    /// <summary>
    /// For a middle of (200, 100) and a height of 48, the feet are at y 124, the head at 76 and the
    /// target cursor at 52, a whole height above the middle.
    /// </summary>
    public static Anchors OfHero(Anchor middle, int width, int height) => new(
        SkillUseText: middle.Moved(0, -16),
        AddStatusEffectText: middle.Moved(width, 0),
        RemoveStatusEffectText: middle.Moved(0, 16),
        FeetAnimation: middle.Moved(0, height / 2),
        CenterAnimation: middle,
        HeadAnimation: middle.Moved(0, -height / 2),
        ScoutedText: middle,
        DamageNumber: middle.Moved(0, height / 2),
        ChargeBar: middle,
        TargetCursor: middle.Moved(0, -height));

    /// <summary>
    /// The arguments go by position and share one type, so a swapped pair would still compile; keep
    /// them in the record's order. An offset of zero means the middle itself.
    /// </summary>
    public static Anchors OfEnemy(Anchor middle, EnemyInfo info) => new(
        middle.Moved(info.SkillUseTextX, info.SkillUseTextY),
        middle.Moved(info.AddStatusEffectTextX, info.AddStatusEffectTextY),
        middle.Moved(info.RemoveStatusEffectTextX, info.RemoveStatusEffectTextY),
        middle.Moved(info.FeetAnimationX, info.FeetAnimationY),
        middle.Moved(info.CenterAnimationX, info.CenterAnimationY),
        middle.Moved(info.HeadAnimationX, info.HeadAnimationY),
        middle.Moved(info.ScoutedTextX, info.ScoutedTextY),
        middle.Moved(info.DamageNumberX, info.DamageNumberY),
        middle.Moved(info.ChargeBarX, info.ChargeBarY),
        middle.Moved(info.TargetCursorX, info.TargetCursorY))
    {
        SkillUseTextAlignment = info.SkillUseTextAlignment,
        StatusEffectTextAlignment = info.StatusEffectTextAlignment,
        DamageNumbersAlignment = info.DamageNumbersAlignment,
    };

    /// <summary>For a boss that has left the ground.</summary>
    public Anchors Moved(int x, int y) => this with
    {
        SkillUseText = SkillUseText.Moved(x, y),
        AddStatusEffectText = AddStatusEffectText.Moved(x, y),
        RemoveStatusEffectText = RemoveStatusEffectText.Moved(x, y),
        FeetAnimation = FeetAnimation.Moved(x, y),
        CenterAnimation = CenterAnimation.Moved(x, y),
        HeadAnimation = HeadAnimation.Moved(x, y),
        ScoutedText = ScoutedText.Moved(x, y),
        DamageNumber = DamageNumber.Moved(x, y),
        ChargeBar = ChargeBar.Moved(x, y),
        TargetCursor = TargetCursor.Moved(x, y),
    };

    /// <summary>
    /// Any position other than Head and Center falls to the feet.
    /// </summary>
    public Anchor At(AnimationPosition position) => position switch
    {
        AnimationPosition.Head => HeadAnimation,
        AnimationPosition.Center => CenterAnimation,
        _ => FeetAnimation,
    };
}
