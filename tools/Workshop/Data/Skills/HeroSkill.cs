using Quillmere.Engine;
using Quillmere.Workshop.Icons;

namespace Quillmere.Workshop.Data;

/// <summary>A skill of one of the four, with its upgrade and the four ways to augment it.</summary>
internal sealed record HeroSkill(SkillIds Id, string Name, int Level, SkillScope Scope, int Mp, int Potency, string Says)
{
    public DamageType Type { get; init; } = DamageType.Physical;

    public bool Heals { get; init; }

    /// <summary>Does good without healing.</summary>
    public bool Helps { get; init; }

    /// <summary>The story teaches it, not the level.</summary>
    public bool Taught { get; init; }

    /// <summary>A share of the bar that all four fill together. Only the great skills have one.</summary>
    public int UltCost { get; init; }

    public required Effect Shows { get; init; }

    /// <summary>An animation that shows the hero and what he does first. Without one he strikes a pose.</summary>
    public int Begins { get; init; }

    /// <summary>An animation that shows the hero while the effect already runs.</summary>
    public int Meanwhile { get; init; }

    /// <summary>He doesn't come back before it is over: the effect shows him, too.</summary>
    public bool StepsOut { get; init; }

    public Upgrade Upgrade { get; init; } = new("");

    /// <summary>Left and right of the first specialisation, then of the second.</summary>
    public required Augmentation[] Augmentations { get; init; }

    private int Casting => Begins > 0 ? Begins : Meanwhile;

    public Skill ToRecord(CharacterBaseClass owner, CharacterSpecializationClass first, CharacterSpecializationClass second, Phrasebook book)
    {
        string[] says = book.Lines(Says), upgrade = book.Lines(Upgrade.Says);
        return new Skill
        {
            Id = Id,
            Name = book.Text(Name),
            IconSpriteRect = Cut(SkillSheet.Large((int)Id)),
            SmallIconSpriteRect = Cut(SkillSheet.Small((int)Id)),
            ShortDescriptionLines = says,
            LongDescriptionLines = says,
            ShortUpgradeDescriptionLines = upgrade,
            LongUpgradeDescriptionLines = upgrade,
            UpgradeSalesPitchDescriptionLines = upgrade,
            HasUpgradeMpOverride = Upgrade.Mp != null,
            UpgradeMpOverride = Upgrade.Mp ?? 0,
            UpgradePotencyAddition = Upgrade.Potency,
            UpgradeSkillScope = Upgrade.Scope ?? Scope,
            LevelUnlockedAt = Level,
            DoesNotAutomaticallyUnlock = Taught,
            IsUltimate = UltCost > 0,
            UltCost = UltCost,
            Class = owner,
            Potency = Potency,
            SpCost = Mp,
            Scope = Scope,
            DamageType = Type,
            IsHeal = Heals,
            IsBuff = Helps,
            CastingAnimationId = Casting,
            FinishCastingAnimationBeforeStartingMainAnimation = Begins > 0,
            HideCasterDuringCastingAnimation = Casting > 0,
            HideCasterAfterCastingAnimation = StepsOut,
            MainAnimationId = Shows.Main.Id,
            MainAnimationPayloadFrame = Shows.Main.Lands,
            PerTargetAnimationId = Shows.PerTarget.Id,
            PerTargetAnimationPayloadFrame = Shows.PerTarget.Lands,
            CanBeReflected = Type == DamageType.Magic && !Heals && !Helps,
            Augmentations = [.. Augmentations.Select((augmentation, i) => Augment(augmentation, i < 2 ? first : second, book))],
        };
    }

    /// <summary>An active augmentation answers for the whole skill, so it repeats whatever it doesn't change.</summary>
    private SkillAugmentation Augment(Augmentation augmentation, CharacterSpecializationClass owner, Phrasebook book)
    {
        string[] says = book.Lines(augmentation.Says);
        // The berserker looks different, so the game itself knows which animations show him.
        bool berserker = owner == CharacterSpecializationClass.Berserker;
        bool dances = augmentation.StepsOutWith > 0;
        return new SkillAugmentation
        {
            SpecializationClass = owner,
            AugmentationType = augmentation.Kind,
            Name = book.Text(augmentation.Name),
            SalesPitchDescriptionLines = says,
            ShortDescriptionLines = says,
            LongDescriptionLines = says,
            HasMpOverride = augmentation.Mp != null,
            MpOverride = augmentation.Mp ?? 0,
            PotencyAddition = augmentation.Potency,
            SkillScopeOverride = augmentation.Scope ?? Scope,
            DamageTypeOverride = Type,
            IsHeal = Heals && augmentation.Heals,
            UltCost = UltCost,
            CastingAnimationIdOverride = berserker ? 0 : dances ? augmentation.StepsOutWith : Casting,
            FinishCastingAnimationBeforeStartingMainAnimationOverride = Begins > 0 || dances,
            HideCasterDuringCastingAnimationOverride = Casting > 0 || dances,
            HideCasterAfterCastingAnimationOverride = StepsOut || dances,
            MainAnimationIdOverride = berserker && StepsOut ? 0 : Shows.Main.Id,
            MainAnimationPayloadFrameOverride = Shows.Main.Lands,
            PerTargetAnimationIdOverride = berserker && StepsOut ? 0 : Shows.PerTarget.Id,
            PerTargetAnimationPayloadFrameOverride = Shows.PerTarget.Lands,
        };
    }

    private static Rect Cut((int X, int Y, int Width, int Height) cell) => new(cell.X, cell.Y, cell.Width, cell.Height);
}

/// <param name="Potency">Added to the skill's own.</param>
internal sealed record Upgrade(string Says, int Potency = 0, int? Mp = null, SkillScope? Scope = null);

/// <param name="Potency">Added to the skill's own. The menus promise the sum: all that it does to one target, whether in one blow or over some turns.</param>
/// <param name="Heals">False when it takes the healing out of a healing skill.</param>
internal sealed record Augmentation(
    SkillAugmentationType Kind, string Name, string Says, int Potency = 0, int? Mp = null, SkillScope? Scope = null, bool Heals = true)
{
    /// <summary>Its strikes show the hero, who must first leave the row with this animation.</summary>
    public int StepsOutWith { get; init; }
}
