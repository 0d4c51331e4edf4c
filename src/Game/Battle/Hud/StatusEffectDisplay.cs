namespace Quillmere;

/// <summary>One effect of a battler as the player sees it, with all its stacks. It has an icon for each window; the windows place and show them.</summary>
public sealed class StatusEffectDisplay : IDisposable
{
    private const int HUD_Z = (int)ZLayer.Menus - 1;

    private readonly List<StatusEffect> _statusEffects;

    public StatusEffectDisplay(StatusEffect effect)
    {
        _statusEffects = [effect];
        PrimaryEffect = effect;
        IconSprite = effect.IconSprite;
        HudIcon = Icon(HUD_Z);
        TargetWindowIcon = Icon(TargetDetailsWindow.Z);
        ExpandedTargetWindowIcon = Icon(TargetDetailsWindow.Z);

        StatusEffectIcon Icon(int z) => new(0, 0, z, IconSprite) { Visible = false };
    }

    public StatusEffectIcon HudIcon { get; }

    public StatusEffectIcon TargetWindowIcon { get; }

    public StatusEffectIcon ExpandedTargetWindowIcon { get; }

    public Cell? IconSprite { get; }

    /// <summary>The oldest of the stacks.</summary>
    public StatusEffect PrimaryEffect { get; private set; }

    public int Stacks
    {
        get;
        private set => field = HudIcon.Stacks = TargetWindowIcon.Stacks = ExpandedTargetWindowIcon.Stacks = value;
    } = 1;

    /// <summary>Of the stack that lasts longest.</summary>
    public int TurnsRemaining => _statusEffects.Select(static effect => effect.TurnsRemaining).DefaultIfEmpty().Max();

    /// <summary>Of the icon in the HUD.</summary>
    public bool Visible { get => HudIcon.Visible; set => HudIcon.Visible = value; }

    public bool Shows(StatusEffect effect) => _statusEffects.Contains(effect);

    public void AddStack(StatusEffect effect)
    {
        _statusEffects.Add(effect);
        Stacks++;
    }

    public void RemoveStack(StatusEffect effect)
    {
        _statusEffects.Remove(effect);
        if (_statusEffects.Count > 0)
            PrimaryEffect = _statusEffects[0];
        Stacks--;
    }

    public void RemoveAllStacks()
    {
        _statusEffects.Clear();
        Stacks = 0;
    }

    public void Dispose()
    {
        HudIcon.Dispose();
        TargetWindowIcon.Dispose();
        ExpandedTargetWindowIcon.Dispose();
    }
}
