/*
 * Leads each member who gained a level through handing out stat points. NextActor takes one from
 * the queue and fills the portrait, the texts and the four stat columns; UpdateInput then moves
 * points between the remaining count and the highlighted column. Confirm asks for a yes once
 * nothing is left, and only then does ApplyStatChanges write to the member. After that the next
 * one follows or the scene is removed. _openingTime drives the fade-in of the first member and
 * stays at its end for the others.
 */
using static Quillmere.CharacterStatText;
using static Quillmere.LevelUpMenuText;
using static Quillmere.StatusMenuText;

namespace Quillmere;

/// <summary>Those who gained a level choose what they are better at now, one after the other. News wait until they are done.</summary>
public sealed class LevelUpScreen : GameScene
{
    private const int Z = (int)ZLayer.Menus;
    private const int PORTRAIT_Y = 63, PORTRAIT_FROM_RIGHT = 58;

    /// <summary>Beside the numbers, with both feet above the prompt.</summary>
    private const int PORTRAIT_ASIDE_Y = 47;

    private const int COLUMNS_END = 250, SMALL_PORTRAIT_Y = 70;
    private const float SMALL_PORTRAIT = 0.5f;
    private const int HEADER_Y = 29, POINTS_Y = 23, LEVEL_Y = 37, SKILLS_Y = 47, ROOM_FOR_SKILLS = 10;
    private const int FIRST_COLUMN_X = 83, COLUMN_WIDTH = 44, COLUMNS_Y = 101;
    /// <summary>
    /// What the player hands out are tenths of a point: 2 points on the member give 20 steps.
    /// </summary>
    private const int ALLOCATIONS_PER_POINT = 10;
    private const float BACKDROP_OPACITY = 0.75f;

    // Only the first member has an opening. When its parts begin, in seconds, and how long they take to come.
    private const float HEADER_START = 0.25f, HEADER_FADE_TIME = 0.3f, STATS_START = 1.55f, STATS_FADE_TIME = 1;

    private readonly Queue<GameActor> _queuedActors;
    private readonly LevelUpStatDisplay[] _stats;
    private readonly TextBlock _levelUpInitialHeader = Centred(LevelUpHeader, HEADER_Y);
    private readonly TextBlock _pointsRemainingText = Centred(RemainingPointsLabel, POINTS_Y);
    private readonly TextBlock _levelText = Centred(LevelUpMenuText.LevelLabel, LEVEL_Y);
    private readonly TextBlock _newSkillText = new(TextBlock.Centred, SKILLS_Y, Z, "", GameFont.GetColor(SystemColor.ColorHeal), doNotLocalize: true);
    private readonly ButtonTooltip _confirmTooltip = new(HorizontalAlignment.Right, VerticalAlignment.Bottom,
        Z, GameButton.Action, ButtonTooltipText.Confirm) { Visible = false };
    private readonly ConfirmationWindow _confirmationWindow = new(["Are you sure?"], showAlpha: false);
    /// <summary>
    /// Keeps its old values until the player has confirmed; until then the changes live in the stat
    /// displays.
    /// </summary>
    private GameActor _currentActor;
    private Sprite? _currentSprite;
    /// <summary>
    /// Seconds since the opening began. It only grows, and only during the opening, so members
    /// after the first appear complete.
    /// </summary>
    private float _openingTime;
    private int _highlightedStat;
    /// <summary>
    /// In steps, while _pointsOffered counts whole points of the member. The two differ by
    /// ALLOCATIONS_PER_POINT.
    /// </summary>
    private int _statPointsRemaining;
    private int _pointsOffered;
    private bool _awaitingConfirmation;

    /// <param name="leveledUpActors">At least one.</param>
    public LevelUpScreen(IEnumerable<GameActor> leveledUpActors)
    {
        _queuedActors = new Queue<GameActor>(leveledUpActors.OrderBy(static actor => actor.BaseCharacterClassId));
        // Built before NextActor, which resets each display. The first function of a pair reads
        // the current value and the second adds a gain to the base: a new value of 45 over a
        // current 42 adds 3, so what gear gives isn't written into the base. The last column gets
        // its description in NextActor.
        _stats =
        [
            Column(0, LevelUpPowerStatAbbreviatedLabel, "LvlUp-Att", PowerStatLabel, PwrDescription, PowerPerPointInfo,
                static actor => actor.PowerWithoutStatModifers, static (actor, gain) => actor.BasePower += gain),
            Column(1, LevelUpDefenseStatAbbreviatedLabel, "LvlUp-Def", DefenseStatLabel, DefDescription, DefensePerPointInfo,
                static actor => actor.DefenseWithoutStatModifers, static (actor, gain) => actor.BaseDefense += gain),
            Column(2, LevelUpAgilityStatAbbreviatedLabel, "LvlUp-Agi", AgilityStatLabel, AgiDescription, AgilityPerPointInfo,
                static actor => actor.AgilityWithoutStatModifers, static (actor, gain) => actor.BaseAgility += gain),
            Column(3, LevelUpWisdomStatAbbreviatedLabel, "LvlUp-Magic", WisdomStatLabel, "", "",
                static actor => actor.WisdomWithoutStatModifers, static (actor, gain) => actor.BaseWisdom += gain),
        ];
        // Takes the first member from the queue, which throws if the queue is empty.
        _currentActor = NextActor();
    }

    public override string[] RequiredAssetPacks => MenuScene.ASSET_PACKS;

    public override bool ShowAlphaLayer => true;

    private LevelUpStatDisplay HighlightedStat => _stats[_highlightedStat];

    /// <summary>
    /// 0 until 1.55 seconds, 1 from 2.55 on. It moves the portrait as well as fading in the
    /// numbers.
    /// </summary>
    private float StatsProgress => Progress(STATS_START, STATS_FADE_TIME);

    private bool IsOpening => _openingTime < STATS_START + STATS_FADE_TIME;

    public override void Start()
    {
        base.Start();
        GameScreen.MapScreen.SetNotificationsVisible(false);
        GameScreen.MapScreen.ClearFlash();
        // Paints at time zero, so that nothing flashes up at full strength before the first
        // update.
        PaintOpening();
    }

    public override void Update()
    {
        base.Update();
        // Done in each frame, because the place depends on the opening and on the screen's right
        // edge, which may move.
        PlacePortrait();
        // The open question comes first, so that the keys which answer it don't also move points.
        if (_awaitingConfirmation)
            UpdateConfirmation();
        else if (IsOpening)
            UpdateOpening();
        else
            UpdateInput(GameInput.Instance);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Undoes what Start hid, however the scene ends.
        GameScreen.MapScreen.SetNotificationsVisible(true);
        // Portraits of earlier members were destroyed in NextActor, so only the last one is left.
        _currentSprite?.Destroy();
        _confirmTooltip.Dispose();
        _confirmationWindow.Dispose();
        foreach (var stat in _stats)
            stat.Dispose();
        foreach (var text in (ReadOnlySpan<TextBlock>)[_levelUpInitialHeader, _pointsRemainingText, _levelText, _newSkillText])
            text.Dispose();
    }

    private static TextBlock Centred(string text, int y) => new(TextBlock.Centred, y, Z, text, Color.White, GameFontType.LevelUpScreenText);

    /// <param name="stat">With gear and relics. What the member adds to it belongs to the member alone.</param>
    private static LevelUpStatDisplay Column(int column, string shortName, string icon, string name, string description, string perPoint,
        Func<GameActor, int> stat, Action<GameActor, int> add) =>
        new(FIRST_COLUMN_X + COLUMN_WIDTH * column, COLUMNS_Y, Z, shortName, icon, name, description, perPoint,
            stat, (actor, value) => add(actor, value - stat(actor)), static _ => false);

    /// <summary>
    /// Names the texture to load. A battle mage has a portrait of their own; for others the name
    /// comes from PlayerIconFactory.
    /// </summary>
    private static string PortraitOf(GameActor actor) =>
        "LvlUp-" + (actor.SpecializationClass == CharacterSpecializationClass.BattleMage ? "BattleMage" : PlayerIconFactory.BearerOfArms(actor));

    /// <summary>
    /// Sets up the screen for the next member and returns them. The caller assigns _currentActor
    /// only afterwards, so the code in here must use the local actor.
    /// </summary>
    private GameActor NextActor()
    {
        var actor = _queuedActors.Dequeue();
        var portrait = ResourceUtility.LoadTexture("Menus", PortraitOf(actor));
        _currentSprite?.Destroy();
        _currentSprite = SpriteUtility.CreateSprite(0, PORTRAIT_Y, Z - 1, portrait, name: actor.Name);
        // Puts the new portrait in its place at once instead of leaving it at x 0 until the next
        // update.
        PlacePortrait();

        // Remembered because just this number is taken off the member later, whatever has been
        // added in the meantime.
        _pointsOffered = actor.StatPointsRemaining;
        SetPointsRemaining(_pointsOffered * ALLOCATIONS_PER_POINT);
        _levelText.SetText(LevelUpMenuText.LevelLabel, actor.Level.ToString(PlayerSettings.CultureInfo));
        var skills = actor.NewSkillsUnlocked;
        // Emptied as soon as the skills are read, so that the next level-up doesn't announce them
        // again.
        actor.NewSkillsUnlocked = [];
        _newSkillText.Visible = skills.Count > 0;
        string names = string.Join(Localization.Localize(BetweenSkills), skills.Select(static skill => Localization.Localize(skill.Name)));
        _newSkillText.SetText($"{Localization.Localize(NewSkillHeaderLabel)} {names}");
        // With new skills the points move from 23 to 13 and the level from 37 to 27, which leaves
        // room above the line at 47.
        int up = skills.Count > 0 ? ROOM_FOR_SKILLS : 0;
        _pointsRemainingText.Y = POINTS_Y - up;
        _levelText.Y = LEVEL_Y - up;

        // Index 3 is the wisdom column, so this depends on the order in _stats.
        _stats[3].SetDescription(actor.SpecializationClass == CharacterSpecializationClass.Berserker
            ? BerserkerWisDescription
            : WisDescription);
        foreach (var stat in _stats)
            stat.Reset(actor);
        // The member before may have left another column highlighted.
        Highlight(0);
        return actor;
    }

    private void UpdateOpening()
    {
        // Taken before the time moves on, so the sound plays only in the frame that crosses 0.25,
        // for example from 0.24 to 0.26.
        bool headerHasCome = _openingTime >= HEADER_START;
        _openingTime += GameTime.DeltaTime;
        if (!headerHasCome && _openingTime >= HEADER_START)
            AudioInterface.PlaySound("Flash2", 80);
        PaintOpening();
        // Appears in the frame that ends the opening, when the Action button begins to work.
        _confirmTooltip.Visible = !IsOpening;
    }

    /// <summary>
    /// Backdrop and portrait come from 0 to 0.25 seconds, the header and the new skills from 0.25
    /// to 0.55. At 1.55 the header vanishes at once, since the points and the level fade in around
    /// the same place.
    /// </summary>
    private void PaintOpening()
    {
        float backdrop = Progress(0, HEADER_START), header = Progress(HEADER_START, HEADER_FADE_TIME), stats = StatsProgress;
        AlphaLayer!.Color = Color.Black.WithAlpha(BACKDROP_OPACITY * backdrop);
        _currentSprite!.Color = Color.White.WithAlpha(backdrop);
        _levelUpInitialHeader.Opacity = _openingTime < STATS_START ? (int)(255 * header) : 0;
        _newSkillText.Opacity = (int)(255 * header);
        _pointsRemainingText.Opacity = _levelText.Opacity = (int)(255 * stats);
        foreach (var stat in _stats)
            stat.Opacity = stats;
    }

    /// <summary>
    /// How far a part has come, from 0 before its start to 1 after its end. With start 0.25 and
    /// duration 0.3 it is 0.5 at 0.4 seconds. The duration must not be zero.
    /// </summary>
    private float Progress(float start, float duration) => Math.Clamp((_openingTime - start) / duration, 0, 1);

    /// <summary>In the middle, until the numbers come there. Where the screen has no room beside them, it steps back as well.</summary>
    private void PlacePortrait()
    {
        // Without a cell there is no size to place the portrait by, so it stays where it is.
        if (_currentSprite!.Cell is not { } portrait)
            return;
        // Eases the movement at both ends: a progress of 0.25 gives about 0.16, 0.5 gives 0.5, and
        // 1 gives 1.
        float aside = StatsProgress * StatsProgress * (3 - 2 * StatsProgress);
        int edge = GameScreen.MaxScreenX;
        // Needs 116 to the right of the columns. With an edge at 400 the portrait stays at full
        // size around x 342; with an edge at 320 it shrinks to half around (250 + 320) / 2 = 285.
        var (x, y, scale) = edge - COLUMNS_END >= 2 * PORTRAIT_FROM_RIGHT
            ? (edge - PORTRAIT_FROM_RIGHT, PORTRAIT_ASIDE_Y, 1)
            : ((COLUMNS_END + edge) / 2, SMALL_PORTRAIT_Y, SMALL_PORTRAIT);
        float size = float.Lerp(1, scale, aside);
        _currentSprite.LocalScale = new Vector3(size, size, 1);
        // The x worked out above is the portrait's middle, so half its scaled width is taken off
        // to get the left side.
        _currentSprite.Position = SpriteUtility.WorldPosition(
            (int)(float.Lerp(GameScreen.MiddleX, x, aside) - portrait.Width * size / 2), (int)float.Lerp(PORTRAIT_Y, y, aside), portrait.Height * size);
    }

    private void UpdateInput(GameInput input)
    {
        var stat = HighlightedStat;
        if (input.IsTriggeredOrRepeated(GameButton.Up))
        {
            // With nothing left the key does nothing, so the count can't fall below zero.
            if (_statPointsRemaining == 0)
                return;
            stat.IncreaseStat();
            SetPointsRemaining(_statPointsRemaining - 1);
            SoundEffects.PlayDecision();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Down))
        {
            // A step comes back only if the display really gave one up; otherwise more could be
            // handed out than was offered.
            if (!stat.DecreaseStat())
                return;
            SetPointsRemaining(_statPointsRemaining + 1);
            SoundEffects.PlayCancel();
        }
        else if (input.IsTriggeredOrRepeated(GameButton.Left))
            Move(-1);
        else if (input.IsTriggeredOrRepeated(GameButton.Right))
            Move(1);
        else if (input.IsTriggered(GameButton.Action))
            Confirm();
    }

    private void Move(int step)
    {
        int index = _highlightedStat + step;
        if (index < 0 || index >= _stats.Length)
            return;
        Highlight(index);
        SoundEffects.PlayCursor();
    }

    private void Highlight(int index)
    {
        // Switched off before the new one is switched on, so that highlighting the same column
        // again leaves it lit.
        HighlightedStat.Highlighted = false;
        _stats[index].Highlighted = true;
        _highlightedStat = index;
    }

    /// <summary>
    /// The one place that changes the count, so that number and text can't drift apart.
    /// </summary>
    private void SetPointsRemaining(int points)
    {
        _statPointsRemaining = points;
        _pointsRemainingText.SetText(RemainingPointsLabel, points.ToString(PlayerSettings.CultureInfo));
    }

    // Nothing can be saved up for later.
    private void Confirm()
    {
        if (_statPointsRemaining > 0)
        {
            SoundEffects.PlayBuzzer();
            return;
        }
        SoundEffects.PlayDecision();
        _confirmationWindow.Show();
        // Sends Update to UpdateConfirmation until the window has a result.
        _awaitingConfirmation = true;
    }

    private void UpdateConfirmation()
    {
        _confirmationWindow.Update();
        if (!_confirmationWindow.HasResult)
            return;
        _awaitingConfirmation = false;
        // After a no the player goes on with the points as they were handed out.
        if (!_confirmationWindow.Result)
            return;
        ApplyStatChanges();
        // With nobody left the scene is removed, and its Dispose brings the notifications back.
        if (_queuedActors.Count > 0)
            _currentActor = NextActor();
        else
            RemoveCurrentScene(0, 0);
    }

    private void ApplyStatChanges()
    {
        // Whoever grows again meanwhile comes again.
        _currentActor.StatPointsRemaining -= _pointsOffered;
        // Each display writes its gain through the functions given in the constructor, which add
        // to the member's base value.
        foreach (var stat in _stats)
            stat.ApplyChanges(_currentActor);
        _currentActor.Rest();
    }
}
