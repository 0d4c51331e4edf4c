/*
 * Lets points be put into one stat and taken back before they count. Reset must come first: it
 * takes the member and remembers the starting value. IncreaseStat and DecreaseStat then change
 * CurrentValue alone, and the preview rows work out their numbers from its distance to the start.
 * The member's stat is written only by ApplyChanges. Highlighted and Opacity together decide how
 * bright the column is and whether its details are seen.
 */
namespace Quillmere;

/// <summary>
/// One column of the level-up screen: a stat of the member who has grown, and, while the column is highlighted, what it
/// means and what more of it would change. The screen hands out the points.
/// </summary>
public sealed class LevelUpStatDisplay : Composite
{
    private const GameFontType FONT = GameFontType.LevelUpScreenText;
    private const int DETAILS_X = 8;
    private const float GREY = 0.5f, BRIGHT = 0.7f;

    /// <summary>
    /// Looked up by the stat's short label, so a new stat without an entry here simply has no
    /// preview rows. In the wisdom list, rows for Berserkers and for everybody else share the
    /// heights 68 and 78; that works because just one of each pair is shown at a time.
    /// </summary>
    private static readonly Dictionary<string, Preview[]> PREVIEWS = new()
    {
        [StatusMenuText.LevelUpPowerStatAbbreviatedLabel] =
        [
            new(68, StatusMenuText.PhysicalDamageLabel, static actor => actor.PhysicalDamage, 1),
            new(78, StatusMenuText.MagicalDamageLabel, static actor => actor.MagicalDamage, 1),
        ],
        [StatusMenuText.LevelUpDefenseStatAbbreviatedLabel] =
        [
            new(68, StatusMenuText.HpLabel, static actor => actor.MaxHp, 1),
            new(78, StatusMenuText.PhysicalDefenseLabel, static actor => actor.PhysicalDefense, 0.5f),
            new(88, StatusMenuText.MagicalDefenseLabel, static actor => actor.MagicalDefense, 0.5f),
        ],
        [StatusMenuText.LevelUpAgilityStatAbbreviatedLabel] =
        [
            new(68, StatusMenuText.SpeedLabel, static actor => actor.Speed, 0.5f),
            new(78, StatusMenuText.CriticalHitRateLabel, static actor => actor.CriticalHitRate, 0.3f, IsPercentage: true),
            new(88, StatusMenuText.DodgeRateLabel, static actor => actor.DodgeRate, 0.1f, IsPercentage: true),
        ],
        [StatusMenuText.LevelUpWisdomStatAbbreviatedLabel] =
        [
            new(88, StatusMenuText.CriticalHitPowerLabel, static actor => actor.CriticalHitMultiplier, 1, IsPercentage: true),
            new(68, StatusMenuText.MpLabel, static actor => actor.MaxMp, 0.5f, ForBerserkers: false),
            new(68, StatusMenuText.RageLabel, static actor => actor.MaxMp, 0, ForBerserkers: true),
            new(78, StatusMenuText.MpRegenLabel, static actor => actor.MpRegen, 0.1f, ForBerserkers: false),
            new(78, StatusMenuText.RageRegenLabel, static actor => actor.MpRegen, 0.1f, ForBerserkers: true),
        ],
    };

    private readonly TextBlock _statName;
    private readonly TextBlock _statValueDisplay;
    private readonly Sprite[] _pictures;
    private readonly TextBlock _fullStatName;
    private readonly TextBlock _description;
    private readonly LabeledTextBlock _statInfo;
    /// <summary>
    /// The flag is kept beside each row because the member, and with it the choice of rows, can
    /// change with every Reset.
    /// </summary>
    private readonly List<(ChangeTrackingLabeledTextBlock<GameActor> Row, bool? ForBerserkers)> _secondaryStatChanges = [];
    private readonly Func<GameActor, int> _getStatValue;
    private readonly Action<GameActor, int> _setStatValue;
    private readonly Func<GameActor, bool> _disableStat;
    private readonly bool _isWisdom;
    private GameActor? _currentActor;
    /// <summary>
    /// The lowest value DecreaseStat may go back to, and the zero point of the previews.
    /// </summary>
    private int _startingValue;
    private bool _highlighted;
    private float _opacity = 1;

    /// <param name="statName">The stat's short name, which also says what depends on it.</param>
    /// <param name="statsAddedDescription">What a point grants. Wisdom knows that by itself.</param>
    public LevelUpStatDisplay(int x, int y, int z, string statName, string iconTextureName,
        string fullStatName, string description, string statsAddedDescription,
        Func<GameActor, int> getStatValue, Action<GameActor, int> setStatValue, Func<GameActor, bool> disableStat)
    {
        _getStatValue = getStatValue;
        _setStatValue = setStatValue;
        _disableStat = disableStat;
        _isWisdom = statName == StatusMenuText.LevelUpWisdomStatAbbreviatedLabel;

        var icon = ResourceUtility.LoadTexture("Menus", iconTextureName);
        var upArrow = ResourceUtility.LoadTexture("Menus", "LvlUp-ArrowUp");
        // The arrows are centred under the icon: with x = 100, an icon 24 wide and an arrow 10
        // wide, the centre is 112 and the arrow begins at 107. A picture that fails to load counts
        // as having no width.
        int centerX = x + (icon?.Width ?? 0) / 2, arrowX = centerX - (upArrow?.Width ?? 0) / 2;
        int belowIcon = y + (icon?.Height ?? 0) + 13, belowArrow = belowIcon + (upArrow?.Height ?? 0);
        _statName = Centred(statName, y);
        _statValueDisplay = Centred("0", belowArrow + 3);
        _pictures =
        [
            Picture(icon, x, y + 11),
            Picture(upArrow, arrowX, belowIcon),
            Picture(ResourceUtility.LoadTexture("Menus", "LvlUp-ArrowDown"), arrowX, belowArrow + 14),
        ];
        _fullStatName = Own(new TextBlock(DETAILS_X, belowArrow + 26, z, fullStatName, GameFont.GetColor(SystemColor.ColorCritical), GameFontType.MenuHeader));
        _description = Own(new TextBlock(DETAILS_X, belowArrow + 39, z, description));
        _statInfo = Own(new LabeledTextBlock(DETAILS_X, belowArrow + 58, z, "Each point grants:", statsAddedDescription));
        // Each row gets the member's stat as it is and the same stat with the unconfirmed points
        // added. Three points at 0.5 each turn a speed of 20 into 21.5. The second function reads
        // CurrentValue when it is called, so a row must be updated after each change of points.
        foreach (var preview in PREVIEWS.GetValueOrDefault(statName, []))
            _secondaryStatChanges.Add((Own(new ChangeTrackingLabeledTextBlock<GameActor>(DETAILS_X, belowArrow + preview.Y, z, preview.Label, preview.Stat,
                actor => preview.Stat(actor) + preview.PerPoint * (CurrentValue - _startingValue), preview.IsPercentage)), preview.ForBerserkers));
        // Both are false already; they are set for what their setters do, which is to give the
        // pictures their material and tint and to hide the details.
        Disabled = false;
        Highlighted = false;

        // The place is a function of the width, so the text stays centred when the number grows
        // from one digit to two.
        TextBlock Centred(string text, int textY) =>
            Own(new TextBlock(width => centerX - width / 2 + 1, textY, z, text, Color.White, FONT));

        Sprite Picture(Texture? texture, int pictureX, int pictureY) => Own(SpriteUtility.CreateSprite(pictureX, pictureY, z, texture, name: statName));
    }

    /// <summary>With the points that aren't confirmed yet.</summary>
    public int CurrentValue { get; set; }

    public bool Highlighted
    {
        get => _highlighted;
        set
        {
            // Stored before UpdateColor, which reads it to choose the brightness.
            _highlighted = value;
            UpdateColor();
            _fullStatName.Visible = value;
            _description.Visible = value;
            ShowSecondaryStats(value);
        }
    }

    /// <summary>From 0 to 1. The numbers below the column come when all of it is there.</summary>
    public float Opacity
    {
        get => _opacity;
        set
        {
            _opacity = value;
            UpdateColor();
            // The rows and the points text get no opacity from UpdateColor, so they can't fade in
            // with the rest and wait for the full value.
            ShowSecondaryStats(_highlighted && value >= 1);
        }
    }

    /// <summary>This member can't have more of it.</summary>
    public bool Disabled
    {
        // The name's own state serves as the store, so there is no separate field to keep in step.
        get => _statName.Disabled;
        set
        {
            foreach (var picture in _pictures)
                picture.Material = value ? Material.Grayscale : Material.AlphaBlend;
            _statName.Disabled = value;
            _statValueDisplay.Disabled = value;
        }
    }

    /// <summary>
    /// Before the first Reset there is no member, and that counts as not being a Berserker.
    /// </summary>
    private bool IsBerserker => _currentActor?.SpecializationClass == CharacterSpecializationClass.Berserker;

    /// <summary>Begins with a member.</summary>
    public void Reset(GameActor newActor)
    {
        // Set first, because IsBerserker and the preview rows below read it.
        _currentActor = newActor;
        // Both begin equal, so no points are pending and the previews show no gain.
        _startingValue = CurrentValue = _getStatValue(newActor);
        Disabled = _disableStat(newActor);
        _statValueDisplay.SetText(Write(CurrentValue));
        // The names of these two texts are crossed.
        if (_isWisdom)
            _statInfo.SetValue(IsBerserker ? LevelUpMenuText.WisdomPerPointInfo : LevelUpMenuText.WisdomBerserkerPerPointInfo);
        UpdateSecondaryStats();
        // Comes last and hides the details of the member before; the screen highlights a column
        // again when it wants to.
        Highlighted = false;
    }

    /// <summary>
    /// There is no upper limit here: the caller must know that a point is left and that the stat
    /// may grow.
    /// </summary>
    public void IncreaseStat() => SetValue(CurrentValue + 1);

    /// <returns>False when no point of this level is left in it.</returns>
    public bool DecreaseStat()
    {
        // With a start of 7 and a present value of 8, one step back succeeds and the next returns
        // false, so the caller knows whether it gets a point back.
        if (CurrentValue <= _startingValue)
            return false;
        SetValue(CurrentValue - 1);
        return true;
    }

    /// <summary>
    /// Hands over the whole new value, not the number of points added.
    /// </summary>
    public void ApplyChanges(GameActor actor) => _setStatValue(actor, CurrentValue);

    public void SetDescription(string description) => _description.SetText(description);

    public void UpdateSecondaryStats()
    {
        // Needs a member, so Reset must have been called before.
        foreach (var (row, _) in _secondaryStatChanges)
            row.UpdateValue(_currentActor!);
    }

    public void UpdateColor()
    {
        float grey = _highlighted ? BRIGHT : GREY;
        foreach (var picture in _pictures)
            picture.SetTint(new Color(grey, grey, grey, _opacity), 1);
        // Only the alpha of each text is replaced, so a number coloured for added points keeps its
        // colour while the column fades.
        foreach (var text in (ReadOnlySpan<TextBlock>)[_fullStatName, _description, _statName, _statValueDisplay])
            text.SetColor(text.Color.WithAlpha(_opacity));
    }

    private static string Write(int value) => value.ToString(PlayerSettings.CultureInfo);

    private void SetValue(int value)
    {
        CurrentValue = value;
        // Coloured as a gain while points are pending, and white again once the last of them is
        // taken back.
        _statValueDisplay.SetText(Write(value), value == _startingValue ? Color.White : GameFont.GetColor(SystemColor.ColorHeal));
        UpdateSecondaryStats();
    }

    private void ShowSecondaryStats(bool visible)
    {
        _statInfo.Visible = visible;
        // A flag left out takes on the member's own kind and so always matches. For a Berserker,
        // rows with true are shown and rows with false stay hidden.
        foreach (var (row, forBerserkers) in _secondaryStatChanges)
            row.Visible = visible && (forBerserkers ?? IsBerserker) == IsBerserker;
    }

    /// <param name="Y">From the lower edge of the upper arrow.</param>
    /// <param name="PerPoint">What each point adds.</param>
    /// <param name="ForBerserkers">When left out, it is for everyone.</param>
    private readonly record struct Preview(int Y, string Label, Func<GameActor, double> Stat, float PerPoint,
        bool IsPercentage = false, bool? ForBerserkers = null);
}
