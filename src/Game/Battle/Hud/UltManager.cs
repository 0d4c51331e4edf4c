/*
 * Shows the shared charge as a bar, with a sign for each party member who has an unlocked
 * ultimate. The number itself lives in PlayerData; setting it here also recolours the signs.
 * Update moves the bar and, while the charge is full, lets its colour pulse. Bar and signs are
 * built for one aspect ratio, so a change disposes them and builds them again.
 */
namespace Quillmere;

/// <summary>The bar that the party charges together for its ultimate skills. The charge outlives the battle; this shows it.</summary>
public sealed class UltManager : IPart
{
    private const int FULL = 100;
    private const int Y = 233, Z = (int)ZLayer.Menus - 2;
    private const float PULSE_SECONDS = 0.5f, FILL_SECONDS = 0.5f, AT_ONCE = 0.001f;

    private static readonly Color BASE = new(0.57f, 0.308f, 0.746f), BRIGHT = new(0.77f, 0.508f, 0.996f);

    private readonly List<UltCostDisplay> _ultCostDisplays = [];
    private readonly ColorAdjuster _colorAdjuster = new() { CurrentColor = BASE };
    private IHudBar _bar;
    private bool _brightening;

    /// <summary>
    /// Build fills _ultCostDisplays and reads _colorAdjuster; both exist by now because field
    /// initializers run before this body.
    /// </summary>
    public UltManager() => _bar = Build(CustomSettings.CurrentAspectRatio);

    /// <summary>From 0 to 100.</summary>
    public double CurrentChargePercentage
    {
        get => MainData.PlayerData.UltBarChargePercentage;
        set
        {
            MainData.PlayerData.UltBarChargePercentage = value;
            ShowWhoIsReady();
        }
    }

    public bool Visible
    {
        get => _bar.Visible;
        set
        {
            if (value == _bar.Visible)
                return;
            _bar.Visible = value;
            foreach (var display in _ultCostDisplays)
                display.Visible = value;
        }
    }

    public void SetAspectRatio(AspectRatio aspectRatio)
    {
        // Read before the bar is replaced, since the bar holds this state. Dispose also empties
        // the list of signs, without which Build would add a second set.
        bool visible = Visible;
        Dispose();
        _bar = Build(aspectRatio);
        Visible = visible;
    }

    /// <param name="percentage">Below 0 it takes from the charge.</param>
    public void IncreaseCharge(double percentage)
    {
        // True just when the charge crosses the mark, so it must be tested before the new value is
        // stored: 95 plus 10 sounds the thunder and is stored as 100, while 10 more on a full bar
        // does nothing.
        if (CurrentChargePercentage < FULL && CurrentChargePercentage + percentage >= FULL && Visible)
        {
            AudioInterface.PlaySound("Thunder4", 90);
            _colorAdjuster.SetColor(BASE, 0);
            _bar.Color = BASE;
            _brightening = true;
        }
        CurrentChargePercentage = Math.Min(CurrentChargePercentage + percentage, FULL);
    }

    public void SpendUlt()
    {
        // Empties the bar whatever the skill's cost was: a skill that costs 50 also takes a charge
        // of 80 down to 0.
        CurrentChargePercentage = 0;
        _colorAdjuster.SetColor(BASE, AT_ONCE);
    }

    public void Update()
    {
        _bar.Update();
        _colorAdjuster.Update();
        _bar.Color = _colorAdjuster.CurrentColor;
        // Below full no new colour change is started, though one under way still runs out. At full
        // each finished change starts the opposite one, so a whole pulse lasts a second.
        if (CurrentChargePercentage < FULL || _colorAdjuster.IsChangingColor)
            return;
        _colorAdjuster.SetColor(_brightening ? BRIGHT : BASE, PULSE_SECONDS);
        _brightening = !_brightening;
    }

    public void Dispose()
    {
        _bar.Dispose();
        foreach (var display in _ultCostDisplays)
            display.Dispose();
        _ultCostDisplays.Clear();
    }

    private ShortHudBar<UltManager> Build(AspectRatio aspectRatio)
    {
        var layout = HudLayout.Of(aspectRatio);
        int x = GameScreen.MinScreenX + layout.Margin, width = layout.UltBarWidth;
        // One sign for each hero, for the first unlocked ultimate found; heroes without one get
        // none.
        foreach (var actor in MainData.PlayerData.Party)
            if (Array.Find(actor.Skills, skill => skill is { IsUltimate: true, SkillStatus: SkillStatus.Unlocked }) is { } ultimate)
                _ultCostDisplays.Add(new UltCostDisplay(x, width, actor, ultimate.UltCost));
        // New signs need their colour now, as otherwise it is set when the charge changes.
        ShowWhoIsReady();
        return new(this, x, Y, Z, width, static ult => (int)ult.CurrentChargePercentage, static _ => FULL,
            _colorAdjuster.CurrentColor, barTextureName: "UltBar")
        {
            BarFillAnimationDuration = FILL_SECONDS,
        };
    }

    private void ShowWhoIsReady()
    {
        foreach (var display in _ultCostDisplays)
            display.UpdateDisplay(CurrentChargePercentage);
    }

    /// <summary>A hero's sign on the bar where the charge is enough for them; grey until it is.</summary>
    private sealed class UltCostDisplay : Composite
    {
        private readonly Sprite _icon;
        private readonly int _ultCost;

        public UltCostDisplay(int x, int width, GameActor hero, int ultCost)
        {
            _ultCost = ultCost;
            var icon = PlayerIconFactory.GetUltBarIcon(hero);
            // Centres the sign on its share of the bar. With cost 50, width 403, x 10 and an icon
            // 16 wide: 201.5 + 10 - 8 = 203.5, cut to 203. The cast to float keeps 50 / 100 from
            // becoming 0.
            int left = (int)(ultCost / (float)FULL * width + x - (icon?.Width ?? 0) / 2);
            _icon = Own(SpriteUtility.CreateSprite(left, Y - (icon?.Height ?? 0) / 2 + 2, Z + 2, icon, name: "Ult Cost"));
        }

        /// <summary>
        /// A charge equal to the cost counts as ready, matching PlayerBattler.CanUseSkill.
        /// </summary>
        public void UpdateDisplay(double currentCharge) => _icon.Material = _ultCost > currentCharge ? Material.Grayscale : Material.Plain;
    }
}
