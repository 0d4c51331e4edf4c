/*
 * Makes, places, moves and drops the texts over one battler. Numbers, words and status effects go
 * through Show, which puts a new text at the height of the topmost one of its anchor and then
 * pushes stacks down where they would cover the turn order or a skill's name. Skill names are kept
 * in a list of their own and don't stack. Update has to be called regularly, as it also disposes
 * of what has expired. Nothing new appears over a battler that is gone.
 */
namespace Quillmere;

/// <summary>The numbers and words that float over a battler. Those of one anchor stack upward.</summary>
public sealed class BattlerTexts(Battler owner) : IDisposable
{
    /// <summary>
    /// The lowest height that the turn order takes up; texts are kept from rising above it.
    /// </summary>
    private const int TURN_ORDER_ENDS = 29;

    /// <summary>
    /// The second list holds just the names of skills, which the effects in the first must not
    /// cover.
    /// </summary>
    private readonly List<FloatingNumber> _floatingNumbers = [], _floatingTexts = [];

    private Anchors Anchors => owner.Anchors;

    public void ShowFloatingNumber(string number, SystemColor color, bool doNotLocalize = false, GameFontType font = GameFontType.BattleText)
    {
        // The anchor is moved by the text's width. At 100, a number 40 wide starts at 60 if
        // aligned left, at 80 if centred, and otherwise at 100.
        var anchor = Aligned(Anchors.DamageNumber, Anchors.DamageNumbersAlignment,
            GameFont.MeasureStringWidth(number, GameFontType.BattleText, localize: false));
        Show(anchor, number, color, FloatingTextAnimation.Bounce, icon: null, doNotLocalize, font);
    }

    /// <summary>
    /// A critical hit decides the colour even if it is an ultimate one too, but the font still
    /// follows the ultimate.
    /// </summary>
    public void ShowDamage(Blow blow) => ShowFloatingNumber($"{blow.Amount}",
        blow.IsCritical ? SystemColor.ColorCritical : blow.IsUltimate ? SystemColor.Purple : SystemColor.ColorDefault,
        font: blow.IsUltimate ? GameFontType.UltimateDamageText : GameFontType.BattleText);

    /// <summary>A word where a number would have been.</summary>
    public void ShowInsteadOfNumber(string text) => Show(Anchors.DamageNumber, text, SystemColor.ColorDefault, FloatingTextAnimation.Bounce);

    public void ShowFloatingText(string text, SystemColor color, FloatingTextAnimation animation) =>
        Show(Aligned(Anchors.ScoutedText, Anchors.SkillUseTextAlignment, Width(text)), text, color, animation);

    public void ShowSkillUseText(string text)
    {
        var (x, y) = Aligned(Anchors.SkillUseText, Anchors.SkillUseTextAlignment, Width(text));
        if (owner.IsGone)
            return;
        // Added without Show, so it keeps its anchor's height whatever else is floating. The
        // effects give way to it instead.
        _floatingTexts.Add(new ImmovableFloatingNumber(x, y, y, SystemColor.ColorCritical, text));
        KeepSkillReadable();
    }

    /// <summary>Four arrows that make it bleed say so once.</summary>
    public void ShowAddStatusEffectText(Cell? icon, string text, bool effectIsBeneficial)
    {
        var color = effectIsBeneficial ? SystemColor.ColorHeal : SystemColor.Red;
        // The colour counts as well: the same word may appear once as a boon and once as a bane.
        if (!_floatingNumbers.Exists(shown => shown.Text == text && shown.Color == color))
            ShowStatusEffect(Anchors.AddStatusEffectText, icon, text, color);
    }

    /// <summary>Not while the same word can still be read.</summary>
    public void ShowRemoveStatusEffectText(Cell? icon, string text)
    {
        // Here the colour doesn't count, and the skill names are searched too.
        if (!_floatingNumbers.Concat(_floatingTexts).Any(shown => shown.Text == text))
            ShowStatusEffect(Anchors.RemoveStatusEffectText, icon, text, SystemColor.ColorDisabled);
    }

    public void Update()
    {
        Update(_floatingNumbers);
        Update(_floatingTexts);
    }

    public void Dispose()
    {
        foreach (var text in _floatingNumbers.Concat(_floatingTexts))
            text.Dispose();
        _floatingNumbers.Clear();
        _floatingTexts.Clear();
    }

    private static int Width(string text) => GameFont.MeasureStringWidth(text, GameFontType.BattleText, localize: true);

    // A text that is aligned left lies to the left of its anchor.
    private static Anchor Aligned(Anchor anchor, TextAlignment alignment, int width) => alignment switch
    {
        TextAlignment.Left => anchor.Moved(-width, 0),
        TextAlignment.Center => anchor.Moved(-width / 2, 0),
        _ => anchor,
    };

    private static void Update(List<FloatingNumber> texts)
    {
        for (int i = 0; i < texts.Count; i++)
        {
            texts[i].Update();
            if (!texts[i].Expired)
                continue;
            texts[i].Dispose();
            // The next text slides into the freed place, so the index steps back or that text
            // would miss its update.
            texts.RemoveAt(i--);
        }
    }

    private void ShowStatusEffect(Anchor anchor, Cell? icon, string text, SystemColor color) =>
        Show(Aligned(anchor, Anchors.StatusEffectTextAlignment, (int)(icon?.Width ?? 0) + Width(text)), text,
            color, FloatingTextAnimation.StaticWithFade, icon);

    private void Show(Anchor anchor, string text, SystemColor color, FloatingTextAnimation animation, Cell? icon = null,
        bool doNotLocalize = false, GameFontType font = GameFontType.BattleText)
    {
        if (owner.IsGone)
            return;
        // Heights grow downward, so the smallest is the topmost. With the anchor at 100 and others
        // of its stack at 90 and 80, the new text starts at 80.
        int y = anchor.Y;
        foreach (var other in _floatingNumbers)
            if (other.NumberSetStartingY == anchor.Y)
                y = Math.Min(y, (int)other.Y);
        _floatingNumbers.Add(new FloatingNumber(anchor.X, y, anchor.Y, color, text, icon, animation, noTextShadow: false, doNotLocalize, font));
        KeepTurnOrderReadable(anchor.Y);
        KeepSkillReadable();
    }

    private void KeepTurnOrderReadable(int anchorY)
    {
        // Show has added its text before this call, so there is something to take the minimum of.
        // Texts belong together by the height of their anchor, not by the anchor itself.
        var stack = _floatingNumbers.FindAll(text => text.NumberSetStartingY == anchorY);
        // If the topmost text is at 20, 9 are hidden and the whole stack moves down by 9, which
        // keeps its spacing.
        float hidden = TURN_ORDER_ENDS - stack.Min(static text => text.Y);
        if (hidden > 0)
            stack.ForEach(text => text.MoveDown(hidden));
    }

    // Several effects that run out as a turn begins would stack up over the name of what its owner does, and what was just seen in it lies there.
    private void KeepSkillReadable()
    {
        if (_floatingTexts.Count == 0)
            return;
        var effects = _floatingNumbers.FindAll(text =>
            text.NumberSetStartingY == Anchors.RemoveStatusEffectText.Y || text.NumberSetStartingY == Anchors.ScoutedText.Y);
        // Measured against the latest skill name. With its anchor at 60 and the topmost effect at
        // 45, the effects move down by 15. Without effects the default makes the result negative,
        // and nothing moves.
        float hidden = _floatingTexts[^1].NumberSetStartingY - effects.Select(static text => text.Y).DefaultIfEmpty(float.MaxValue).Min();
        if (hidden > 0)
            effects.ForEach(text => text.MoveDown(hidden));
    }
}
