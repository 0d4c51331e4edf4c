/*
 * Keeps a battler's status effects in step with three things that depend on them: its stat
 * modifiers, its icons and the turn queue. Apply and Remove each change the entries, the modifiers
 * and the icon together, then tell the queue if the battler's ability to act or its speed is
 * touched. TakeHit and SpendReflection decide what a hit or a reflected spell uses up, and send
 * the changes through the owner's own methods, so that what a kind of battler adds to them happens
 * too.
 */
namespace Quillmere;

/// <summary>
/// The status effects on one battler, and their icons. An entry is a stack; the same effect may be entered several times,
/// and then counts and ages as often.
/// </summary>
internal sealed class BattlerEffects(Battler owner)
{
    private readonly List<StatusEffect> _entries = [];
    /// <summary>
    /// Often fewer than the entries: a hidden effect has no icon, and stackable ones of one name
    /// share theirs.
    /// </summary>
    private readonly List<StatusEffectDisplay> _displays = [];

    public IReadOnlyList<StatusEffect> Entries => _entries;

    public IReadOnlyList<StatusEffectDisplay> Displays => _displays;

    public StatusEffect? Find(Predicate<StatusEffect> match) => _entries.Find(match);

    public void Apply(StatusEffect effect, bool showFloatingText)
    {
        // Asked before the effect is entered, so that TellTurnQueue can compare it with the state
        // afterwards.
        bool couldAct = owner.CanAct;
        _entries.Add(effect);
        owner.BattlerStats.StatModifiers.Add(effect);
        if (!effect.DontShowInStatusEffectsList && !owner.IsGone)
        {
            // Only a stackable effect looks for an icon of its name to join. Any other gets a new
            // one, even beside a namesake.
            var display = effect.IsStackable ? DisplayOf(effect.Name) : null;
            if (display != null)
                display.AddStack(effect);
            else
                _displays.Add(display = new StatusEffectDisplay(effect));
            // Of who has just fallen only an injury is worth a word.
            if (showFloatingText && (!owner.IsDead || effect.PersistsBeyondBattle))
                owner.Texts.ShowAddStatusEffectText(display.IconSprite, effect.Name, effect.IsBeneficial);
        }
        TellTurnQueue(effect, couldAct);
    }

    /// <param name="removeAllStacks">Of the icon. Of the entries only one goes.</param>
    public void Remove(StatusEffect effect, bool removeAllStacks, bool dontShowFloatingText)
    {
        bool couldAct = owner.CanAct;
        // Paid out while the effect is still entered and still among the stat modifiers.
        if (effect.OnExpireInstantHpAmount > 0)
            owner.Heal(effect.OnExpireInstantHpAmount);
        if (effect.OnExpireInstantMpAmount > 0)
            owner.RestoreMp(effect.OnExpireInstantMpAmount);
        _entries.Remove(effect);
        owner.BattlerStats.StatModifiers.Remove(effect);
        var icon = TakeOffDisplay(effect, removeAllStacks);
        // The entry, the modifier and the icon are gone by now, also for the dead. They get no
        // successor and no word, and the queue isn't told.
        if (owner.IsDead)
            return;
        if (effect.StatModifierToApplyOnExpire is { } successor)
            owner.ApplyStatusEffect(successor);
        if (!dontShowFloatingText && !effect.DontShowInStatusEffectsList)
            owner.Texts.ShowRemoveStatusEffectText(icon, effect.Name);
        TellTurnQueue(effect, couldAct);
    }

    /// <summary>A hit that the battler has survived wears some effects off, at most one stack of a name, and feeds others.</summary>
    public void TakeHit(Blow blow)
    {
        // Both lists are carried out after the loop, since removing or applying an effect changes
        // the entries, and that would break the enumeration.
        List<StatusEffect> spent = [];
        List<StatModifier> gains = [];
        foreach (var effect in _entries)
        {
            if (blow.IsBlocked && effect.ExpireOnBlock)
                spent.Add(effect);
            else if (effect.ExpireOnHitCount > 0 && blow.Amount > 0)
            {
                // Two stacks with counts 1 and 2: the first falls to 0 and is spent, the second is
                // passed over and keeps its 2. With 2 and 1, both count down and the second is
                // spent.
                if (spent.Exists(other => other.Name == effect.Name))
                    continue;
                if (--effect.ExpireOnHitCount == 0)
                    spent.Add(effect);
            }
            if (effect.StatModifierToApplyOnHit is { } gain)
                gains.Add(gain);
        }
        // Several of one name may be spent by a block; the one with the fewest turns left goes.
        foreach (var namesakes in spent.GroupBy(static effect => effect.Name))
            owner.RemoveStatusEffect(namesakes.MinBy(static effect => effect.TurnsRemaining));
        foreach (var gain in gains)
        {
            var effect = StatusEffect.Lasting(gain, persistsBeyondBattle: false);
            effect.ActualPhysicalDamageMultiplier = gain.ActualPhysicalDamageMultiplier;
            effect.ActualMagicalDamageMultiplier = gain.ActualMagicalDamageMultiplier;
            effect.IsStackable = gain.IsStackable;
            effect.IsBeneficial = true;
            owner.ApplyStatusEffect(effect);
        }
    }

    public void SpendReflection()
    {
        // The charge is used up in the condition itself, whether or not the effect then goes. From
        // 1 it falls to 0, and the effect leaves if it is marked to.
        if (Find(static effect => effect.ReflectSpells) is { } mirror && --mirror.ReflectSpellCharges <= 0 && mirror.ExpireWhenNoReflectChargesLeft)
            owner.RemoveStatusEffect(mirror);
        owner.RemoveStatusEffects(static effect => effect.ExpireOnReflect);
    }

    public void DisposeDisplays()
    {
        foreach (var display in _displays)
            display.Dispose();
        _displays.Clear();
    }

    private StatusEffectDisplay? DisplayOf(string name) => _displays.Find(display => display.PrimaryEffect.Name == name);

    private Cell? TakeOffDisplay(StatusEffect effect, bool allStacks)
    {
        // Two effects may share a name and not an icon; a hidden one has none at all.
        var display = _displays.Find(display => display.Shows(effect)) ?? (effect.DontShowInStatusEffectsList ? null : DisplayOf(effect.Name));
        if (display == null)
            return null;
        if (allStacks)
            display.RemoveAllStacks();
        else
            display.RemoveStack(effect);
        // The icon goes with its last stack, and by then the entry is already out of the list, so
        // the default pose is asked for without it.
        if (display.Stacks <= 0)
        {
            display.Dispose();
            _displays.Remove(display);
            owner.SetAnimation(owner.DefaultAnimation);
        }
        return display.IconSprite;
    }

    private void TellTurnQueue(StatusEffect changed, bool couldAct)
    {
        if (!owner.Battle.HasBegun)
            return;
        // A change in who can act comes first; speed is looked at only if that stayed the same.
        if (owner.CanAct != couldAct)
            owner.Battle.TurnQueue.RefreshDisplay();
        else if (changed.AffectsSpeed)
            owner.Battle.TurnQueue.RepopulateNextRound();
    }
}
