/*
 * Builds nine screens from fixed sample data, so that the interface's controls can be tried and
 * pictured together. A constructor lays out the controls, and Play then presses buttons while the
 * scene's Update passes the frames on to them. Play checks the outcome and leaves the page in the
 * state that is to be pictured or measured. Most state lives in the controls; a page keeps fields
 * only for what Play or Update must reach later. Pages that override Update either add to the
 * base's updates or, as the settings do, replace them.
 */
using static Quillmere.StatusMenuText;

namespace Quillmere.Tests.Ui;

/// <summary>A member of the party: rows of stats, gear, injuries, and what all of it means.</summary>
internal sealed class MemberPage : GalleryPage
{
    /// <summary>
    /// One entry makes one row in the constructor. Value gives a double so that whole numbers and
    /// rates fit the same table, and IsPercentage decides how the row shows it. X and Y also settle
    /// the row's place in the info grid, so moving a row can change how the cursor reaches it.
    /// </summary>
    private static readonly (int X, int Y, string Label, int LabelWidth, int ValueWidth, Func<GameActor, double> Value, bool IsPercentage)[] STATS =
    [
        (78, 36, HpLabel, 18, 20, static actor => actor.MaxHp, false), (142, 36, MpLabel, 18, 20, static actor => actor.MaxMp, false),
        (78, 66, PowerStatAbbreviatedLabel, 18, 20, static actor => actor.Power, false),
        (142, 66, AgilityStatAbbreviatedLabel, 18, 20, static actor => actor.Agility, false),
        (78, 78, DefenseStatAbbreviatedLabel, 18, 20, static actor => actor.Defense, false),
        (142, 78, WisdomStatAbbreviatedLabel, 18, 20, static actor => actor.Wisdom, false),
        (78, 121, PhysicalDamageLabel, 72, 30, static actor => actor.PhysicalDamage, false),
        (78, 133, MagicalDamageLabel, 72, 30, static actor => actor.MagicalDamage, false),
        (78, 145, CriticalHitRateLabel, 72, 30, static actor => actor.CriticalHitRate, true),
        (78, 157, CriticalHitPowerLabel, 72, 30, static actor => actor.CriticalHitMultiplier, true),
        (198, 65, PhysicalDefenseLabel, 72, 30, static actor => actor.PhysicalDefense, false),
        (198, 77, MagicalDefenseLabel, 72, 30, static actor => actor.MagicalDefense, false),
        (198, 89, BlockRateLabel, 72, 30, static actor => actor.BlockRate, true),
        (198, 101, BlockStrengthLabel, 72, 30, static actor => actor.BlockStrength, true),
        (198, 113, DodgeRateLabel, 72, 30, static actor => actor.DodgeRate, true), (198, 144, SpeedLabel, 72, 30, static actor => actor.Speed, false),
        (198, 156, MpRegenLabel, 72, 30, static actor => actor.MpRegen, false),
    ];

    private static readonly (string Icon, string Header, int X, int Y)[] GROUPS =
    [
        ("StatusMenu_Stats", StatsHeaderLabel, 77, 49), ("StatusMenu_Offense", OffenseHeaderLabel, 77, 104),
        ("StatusMenu_Defense", DefenseHeaderLabel, 197, 48), ("StatusMenu_Utility", UtilityHeaderLabel, 197, 127),
    ];

    private readonly MoreInfoGrid _moreInfo;

    public MemberPage()
    {
        // The upper window ends at 15 + 161 = 176 and the lower one starts at 174, so their
        // borders overlap by 2. The joint corners are for this shared edge.
        AddWindow(0, 15, 320, 161, bottomLeft: WindowCorner.VerticalJoint, bottomRight: WindowCorner.VerticalJoint);
        AddWindow(0, 174, 320, 51, topLeft: WindowCorner.VerticalJoint, topRight: WindowCorner.VerticalJoint);
        var archer = Archer();
        AddPicture(14, 30, "FaceSet", "Duvo", new Rect(0, 144, 48, 48));
        Add(new TextBlock(8, 148, Z, archer.Name, font: GameFontType.ListText));
        Add(new TextBlock(8, 159, Z, archer.ClassName, font: GameFontType.ListText));
        // The row is given only a function that reads the level; UpdateValue hands it the actor to
        // read from. The other rows of this page are filled the same way.
        Add(new StatRow<GameActor, int>(78, 23, "Level:", static actor => actor.Level, 0, 0, valueAlignment: HorizontalAlignment.Left)).UpdateValue(archer);
        Add(new TextBlock(198, 35, Z, ExperienceAbbreviatedLabel, GameFont.GetColor(SystemColor.ColorCritical)));
        Add(new DoubleStatRow<GameActor, int>(223, 29, "", static _ => 640, static _ => 1136, 40, 40, HorizontalAlignment.Right)).UpdateValue(archer);
        Add(new ShortHudBar<GameActor>(archer, 221, 35, Z, 80, static _ => 640, static _ => 1136, new Color(0.34f, 0.89f, 1)), static bar => bar.Update());
        foreach (var (icon, header, x, y) in GROUPS)
        {
            AddPicture(x, y, "Icons", icon, scale: 0.5f);
            Add(new TextBlock(x + 15, y + 3, Z, header, font: GameFontType.MenuHeader));
            Add(new DividerLine(x, y + 11, Z, 111));
        }
        // The grid must exist before the loop below, which enters each row in it with the text to
        // explain it.
        _moreInfo = Add(new MoreInfoGrid(174, HorizontalAlignment.Left), static grid => grid.Update());
        for (int i = 0; i < STATS.Length; i++)
        {
            var (x, y, label, labelWidth, valueWidth, value, isPercentage) = STATS[i];
            // The cast cuts off any fraction before the row sees the value, so a stat of 12.9 is
            // handed over as 12.
            var row = Add(new ChangeTrackingStatRow<GameActor>(x, y, label, actor => (int)value(actor), labelWidth, valueWidth, isPercentage: isPercentage));
            row.UpdateValue(archer);
            // The x of a row picks its grid column: 78 gives 0, 142 gives 1 and 198 gives 2.
            // Dividing y by 10 evens out small offsets, so the rows at 66 on the left and 65 on
            // the right both land in grid row 6.
            _moreInfo.AddElement(x > 190 ? 2 : x > 100 ? 1 : 0, y / 10, row, label, "Mitigates incoming damage from physical damage sources.");
        }
        var injury = Add(new InjuryIcon(120, 23, Z, "", Color.White, GameFontType.MenuText,
            new Cell(ResourceUtility.LoadTexture("Icons", "bufficons")!, new Rect(0, 0, 20, 20))));
        // The injury takes cell 0, 0, ahead of the stats, whose rows begin at 36 / 10 = 3. Play
        // relies on this, as it expects the injury's text as soon as the grid is opened.
        _moreInfo.AddElement(0, 0, injury, InjuryName, InjuryInformation);
        Gear(9, 183, EquipmentLabelWeapon, static actor => actor.Weapon);
        Gear(9, 196, EquipmentLabelOffhand, static actor => actor.Shield);
        Gear(9, 209, EquipmentLabelAccessory, static actor => actor.Accessory);
        Gear(155, 183, EquipmentLabelHelmet, static actor => actor.Helmet);
        Gear(155, 196, EquipmentLabelArmor, static actor => actor.Armor);

        // An item function may give null for an empty slot. Archer sets only the weapon itself, so
        // the page shows a filled row beside rows that are left to the actor's defaults.
        void Gear(int x, int y, string slot, Func<GameActor, EquippableItem?> item) => Add(new EquipmentRow(x, y, Z, slot, item)).UpdateValue(archer);
    }

    public override void Update()
    {
        // The grid is updated before it can be activated, so the press that opens it isn't also
        // handled by an open grid in the same frame. While it is active, a further press is left
        // to the grid.
        base.Update();
        if (!_moreInfo.Active && GameInput.Instance.IsTriggered(GameButton.MoreInfo))
            _moreInfo.Activate();
    }

    internal override void Play(GameRun game)
    {
        game.Press(GameButton.MoreInfo);
        Assert.Contains(InjuryInformation, game.Texts);
        game.Press(GameButton.Cancel);
        // Cancel must take the explanation off the screen again, so the picture shows the page
        // with the grid closed.
        Assert.DoesNotContain(InjuryInformation, game.Texts);
    }
}

/// <summary>A shop: tabs, a long list with pictures and prices, what an item is worth, and buying by holding a button.</summary>
internal sealed class ShopPage : GalleryPage
{
    private static readonly string[] GOODS =
    [
        "Healing Salve", "Aether Potion", "Fire Potion", "Life Potion", "Cleansing Potion", "Rum",
        "Honey Tea", "Clear Water", "Brass Ring", "Basilisk Eye",
    ];

    /// <summary>
    /// Kept for Play, and for the cursor's update, which reads the chosen row's position from it.
    /// </summary>
    private readonly OptionListWindow<int> _goods;
    private readonly InteractiveProgressBar _purchase;

    public ShopPage()
    {
        // The left window ends at 166 and the right one starts at 164, so they share a border 2
        // wide, with joint corners on both sides of it.
        AddWindow(0, 15, 166, 210, topRight: WindowCorner.HorizontalJoint, bottomRight: WindowCorner.HorizontalJoint);
        AddWindow(164, 15, 156, 210, topLeft: WindowCorner.HorizontalJoint, bottomLeft: WindowCorner.HorizontalJoint);
        string[] icons = ["ShopCategory_AllItems", "ShopCategory_Potions", "ShopCategory_Crafting", "ShopCategory_Relics"];
        // The tabs stand 24 apart, at 8, 32, 56 and 80, and the second is the highlighted one.
        for (int i = 0; i < icons.Length; i++)
            Add(new Tab(8 + 24 * i, 20, Z, icons[i], ResourceUtility.LoadTexture("Icons", icons[i]), MenuTabStyle.Shop, iconScale: 1)).Highlighted = i == 1;
        Add(new TextBlock(8, 46, Z, "Browse Items", font: GameFontType.MenuHeader));
        Add(new DividerLine(7, 56, Z, 150));
        // The cursor is added before the list, so its update comes first. The function may name
        // _goods before it is assigned, because it runs only from Update, after the constructor is
        // done. It follows the row's own Y, so it moves along when the list scrolls.
        Add(new HighlightCursor(4, 60, Z, 156, 15), cursor =>
        {
            cursor.SetPosition(4, (int)_goods!.ListItems[_goods.SelectedIndex].Y - 4);
            cursor.Update();
        });
        _goods = Add(new OptionListWindow<int>(1, 10, 64, 150, 144, 11));
        // Forty options come from ten names, repeated in turn. Option 20, for example, is a
        // Healing Salve with the picture at column 4, row 13, the quantity x9 and the price 320.
        // Option 4 has the disabled colour but can still be selected, so Play's cursor stops on it
        // on its way down.
        _goods.SetOptions(Enumerable.Range(0, 40).Select(static i => new UsableOption<int>(i, i == 4 ? SystemColor.ColorDisabled : SystemColor.ColorDefault,
            GOODS[i % GOODS.Length], Item(i % 16, 12 + i / 16), new QuantityColumn("x" + (i % 12 + 1), 108),
            new QuantityColumn($"{15 * i + 20}", 32, SystemColor.ColorCritical))));

        Add(new IconTextBlock(172, 26, Z, "Brass Ring", GameFont.GetColor(SystemColor.ColorDefault), icon: Item(3, 14)));
        var power = Add(new LabeledTextBlock(172, 44, Z, "Power", "+3"));
        power.SetValueColor(GameFont.GetColor(SystemColor.ColorHeal));
        Add(new ChangeTrackingLabeledTextBlock<int>(172, 55, Z, CriticalHitRateLabel, static _ => 12.5, static _ => 14, isPercentage: true)).UpdateValue(0);
        Add(new LabelValueControl(172, 66, Z, "Held:", "7", 8, 3));
        // The row holds 10 as its value and 12 as the potential one, so that the display of a
        // pending change is in the picture too.
        var block = Add(new ChangeTrackingStatRow<int>(172, 77, BlockRateLabel, static rate => rate, 72, 20, isPercentage: true, zOffset: 10));
        block.UpdateValue(10);
        block.SetPotentialChange(12);
        Add(new StatRow<int, int>(172, 196, "Quantity:", static count => count, 0, 72, valueColor: SystemColor.Highlight, zOffset: 10)).UpdateValue(3);
        Add(new StatRow<int, int>(172, 207, "Coins:", static coins => coins, 0, 72, zOffset: 10)).UpdateValue(2480);
        _purchase = Add(new InteractiveProgressBar(169, 180, Z, 142), static bar => bar.Update());
        // The bar is told to listen for input, which Play needs for filling it with the held
        // button.
        _purchase.ListenForInput = true;
        Add(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Bottom, Z, GameButton.Action, "Hold to Purchase"));
        Add(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Bottom, Z, GameButton.Cancel, "Back"));
    }

    internal override void Play(GameRun game)
    {
        // The five frames let the list finish gliding, since a press during a glide doesn't move
        // the cursor. Twelve presses from 0 therefore end on 12, which is also beyond the rows
        // first in sight.
        for (int i = 0; i < 12; i++)
            game.Press(GameButton.Down).Frames(5);
        Assert.Equal(12, _goods.SelectedValue);
        // Buying needs the button to stay down: 70 frames must be enough to complete the bar.
        game.Hold(GameButton.Action, frames: 70);
        Assert.True(_purchase.Completed);
    }
}

/// <summary>Settings: text tabs and every control that a row of settings can have.</summary>
internal sealed class SettingsPage : GalleryPage
{
    /// <summary>
    /// The rows from top to bottom, in the order of the Row calls. _selected is an index into this
    /// list, so a new row shifts the ones below it and the presses in Play must follow.
    /// </summary>
    private readonly List<ControlMenuRow> _rows = [];
    private readonly Checkbox _tutorials;
    private readonly Slider _flash;
    private readonly SideScrollSelector<HighlightColor> _color;
    private int _selected;

    public SettingsPage()
    {
        AddWindow(0, 15, 320, 210);
        string[] tabs = ["GeneralMenuLabel", "InputMenuLabel", "ControlsMenuLabel", "AudioMenuLabel", "VideoMenuLabel"];
        // The fourth tab is 63 wide and the fifth starts at 255 instead of 256, so 192 + 63 = 255
        // still joins them without a gap, and the last one ends at 319 inside the 320 wide window.
        for (int i = 0; i < tabs.Length; i++)
            Add(new TextTab(i < 4 ? 64 * i : 255, 15, Z, i == 3 ? 63 : 64, 18, tabs[i])).Highlighted = i == 0;
        Add(new TextBlock(8, 41, Z, tabs[0], font: GameFontType.MenuHeader));
        AddPicture(7, 52, "Menus", "ItemMenu_DividerBar");
        _tutorials = Row(new Checkbox(8, 63, currentValue: false, "Show Tutorials:", 95));
        _flash = Row(new Slider(8, 79, 1, 4, 4, "Flash Intensity:", 95, "Low", "High"));
        Row(new Slider(8, 95, 0, 100, 75, "Music Volume:", 95, showValueAsMaxLabel: true));
        _color = Row(new SideScrollSelector<HighlightColor>(107, 110, Z,
            Enum.GetValues<HighlightColor>().Select(static color => new UsableOption<HighlightColor>(color)), Color.White));
        // The selector has no label of its own here, so a text is added to its row, which must be
        // the last one made at this point. Being in the same row, both are updated with the same
        // selected state.
        _rows[^1].Content.Add(Add(new SelectableTextBlock(8, 111, Z, "Highlight Color:", GameFont.GetColor(SystemColor.ColorCritical))));
        Add(new ButtonTooltip(HorizontalAlignment.Left, VerticalAlignment.Top, Z, GameButton.PageLeft, "Previous Category"));
        Add(new ButtonTooltip(HorizontalAlignment.Right, VerticalAlignment.Top, Z, GameButton.PageRight, "Next Category"));
    }

    public override void Update()
    {
        // The choice moves before the rows are updated, so the new row is already the selected one
        // in the frame of the press. The base's Update is left out on purpose: it would update the
        // controls a second time, beside their rows.
        if (GameInput.Instance.IsTriggered(GameButton.Down))
            _selected++;
        for (int i = 0; i < _rows.Count; i++)
            _rows[i].Update(i == _selected);
    }

    internal override void Play(GameRun game)
    {
        // Action ticks the checkbox, Down and Left take the flash from 4 to 3, two more Downs pass
        // the volume and reach the colours, and Left there gives Green. The values show that a
        // press reaches only the selected row.
        game.Press(GameButton.Action, GameButton.Down, GameButton.Left, GameButton.Down, GameButton.Down, GameButton.Left);
        Assert.Equal((true, 3, HighlightColor.Green), (_tutorials.Value, _flash.Value, _color.SelectedValue));
    }

    private T Row<T>(T control) where T : IUIElement
    {
        // The control goes into a row, which updates it, and through Add, which sees to its
        // disposal.
        _rows.Add(new ControlMenuRow { Content = [control] });
        return Add(control);
    }
}

/// <summary>The keys of all commands.</summary>
internal sealed class KeysPage : GalleryPage
{
    private readonly HotkeyListWindow _keys;

    public KeysPage()
    {
        AddWindow(0, 15, 320, 210);
        _keys = Add(new HotkeyListWindow(8, 63, 32506, 320, 240));
        // The order counts: Play reaches Crawl, the third command, with two presses of Down.
        _keys.SetOptions(new[]
        {
            GameButton.Action, GameButton.Cancel, GameButton.Crawl, GameButton.MoreInfo, GameButton.Menu, GameButton.Map,
            GameButton.PageLeft, GameButton.PageRight, GameButton.Left, GameButton.Up, GameButton.Right, GameButton.Down,
        }.Select(static button => new UsableOption<GameButton>(button)));
    }

    internal override void Play(GameRun game)
    {
        game.Press(GameButton.Down, GameButton.Down);
        // Starts waiting for a new key for the command under the cursor. The frames before and
        // after typing give the window time to begin listening and to take the key.
        _keys.BeginMappingSelection(isKeyboard: true);
        game.Frames(8).Type('k').Frames(30);
        // Crawl must now have k as its only key. The mapping belongs to the shared GameInput and
        // not to the page.
        Assert.Equal(['k'], GameInput.Instance.GetGameButtonMapping(GameButton.Crawl)!.KeyboardKeyCodes.Select(static key => (char)key));
    }
}

/// <summary>Questions and notices that want an answer.</summary>
internal sealed class QuestionPage : GalleryPage
{
    private readonly ConfirmationWindow _question;

    public override bool ShowAlphaLayer => false;

    public QuestionPage()
    {
        AddLandscape();
        _question = Add(new ConfirmationWindow(["Delete the selected playthrough?", "Are you sure?  This cannot be undone!"], showAlpha: false),
            static question => question.Update());
        _question.Show();
    }

    internal override void Play(GameRun game)
    {
        game.Press(GameButton.Down, GameButton.Action);
        // Down moves to the second answer, so Action gives a result, and that result is a refusal.
        // HasResult is checked as well, since false alone could mean that nothing was answered
        // yet.
        Assert.True(_question is { HasResult: true, Result: false });
        // Answering ends the question, so it is shown again for the picture.
        _question.Show();
        game.Frames();
    }
}

/// <summary>No room for another story.</summary>
internal sealed class FullShelfPage : GalleryPage
{
    private readonly PlaythroughMaxWarningWindow _notice;

    public FullShelfPage()
    {
        AddLandscape();
        _notice = Add(new PlaythroughMaxWarningWindow(), static notice => notice.Update());
    }

    public override bool ShowAlphaLayer => false;

    internal override void Play(GameRun game)
    {
        // The notice is shown by its Visible property. Cancel must hide it, after which it is
        // shown once more so that the picture isn't empty.
        _notice.Visible = true;
        game.Press(GameButton.Cancel);
        Assert.False(_notice.Visible);
        _notice.Visible = true;
        game.Frames();
    }
}

/// <summary>A new level.</summary>
internal sealed class LevelUpPage : GalleryPage
{
    private readonly LevelUpStatDisplay[] _columns;
    private readonly ColorChangingText _title;
    private int _selected;

    public LevelUpPage()
    {
        _title = Add(new ColorChangingText(TextBlock.Centred,
            29, Z, GameFontType.LevelUpScreenText, "Level Up!", Color.White, noTextShadow: false), static title => title.Update());
        var archer = Archer();
        _columns =
        [
            Column(83, "PWR", "LvlUp-Att", "Power", "Increases physical power, magical attack power, and healing power.", LevelUpMenuText.PowerPerPointInfo),
            Column(127, "DEF", "LvlUp-Def", "Defense", "Increases hit points and defense.", LevelUpMenuText.DefensePerPointInfo),
            Column(171, "AGI", "LvlUp-Agi", "Agility",
                "Increases speed, chance to land critical strikes, and dodge rate.", LevelUpMenuText.AgilityPerPointInfo),
            Column(215, "WIS", "LvlUp-Magic", "Wisdom", "Increases mana points, mana regeneration, and critical hit damage.", ""),
        ];
        // Each column takes its starting value from the actor here, before it is used.
        foreach (var column in _columns)
            column.Reset(archer);
        _columns[0].Highlighted = true;

        // The columns read 12 whatever the actor's stats are, and their setter does nothing, so
        // playing the page changes no actor.
        LevelUpStatDisplay Column(int x, string name, string icon, string fullName, string description, string grants) =>
            Add(new LevelUpStatDisplay(x, 101, Z, name, icon, fullName, description, grants, static _ => 12, static (_, _) => { }, static _ => false));
    }

    public override void Update()
    {
        base.Update();
        var input = GameInput.Instance;
        // Up is handled before Right, so in a frame with both the point goes to the column that is
        // being left.
        if (input.IsTriggered(GameButton.Up))
            _columns[_selected].IncreaseStat();
        if (!input.IsTriggered(GameButton.Right))
            return;
        // The index goes up between these two lines: the old column loses its highlight, then the
        // next one gets it. Going from 0 to 1, the first line still uses 0 and the second uses 1.
        _columns[_selected++].Highlighted = false;
        _columns[_selected].Highlighted = true;
        _title.SetColor(GameFont.GetColor(SystemColor.Highlight));
    }

    internal override void Play(GameRun game)
    {
        game.Press(GameButton.Right, GameButton.Right, GameButton.Up, GameButton.Up, GameButton.Up).Frames(20);
        // Two presses of Right lead to the third column, and three of Up take it from 12 to 15.
        Assert.Equal(15, _columns[2].CurrentValue);
    }
}

/// <summary>The bars beside the faces in battle.</summary>
internal sealed class BattlePage : GalleryPage
{
    private static readonly string[] PARTY = ["Aldric", "Duvo", "Corin", "Mira"];

    /// <summary>
    /// An array of one number, so that the bars hold a reference to it and see the new value when
    /// Play changes it. The four HP bars all read this one number.
    /// </summary>
    private readonly int[] _hp = [348];

    public override bool ShowAlphaLayer => false;

    public BattlePage()
    {
        AddLandscape();
        for (int i = 0; i < PARTY.Length; i++)
        {
            // The faces stand 78 apart, at 8, 86, 164 and 242, with the bars 32 to the right of
            // each.
            int x = 8 + 78 * i;
            var face = AddPicture(x, 183, "FaceSet", PARTY[i], new Rect(0, 144, 48, 48));
            if (i == 1)
                Add(new WindowCursor(face, Z)).SetBounds(x, 182, 76, 49);
            Add(new TallHudBar<int[]>(_hp, x + 32, 196, Z + 1, 42, static hp => hp[0], static _ => 410, new Color(0, 0.84f, 0), showNumber: true),
                static bar => bar.Update());
            // These bars are handed the same array but ignore it, and always show 62 of 90.
            Add(new TallHudBar<int[]>(_hp, x + 32, 212, Z + 1, 42, static _ => 62, static _ => 90, GameFont.GetColor(SystemColor.ColorMp), showNumber: true),
                static bar => bar.Update());
        }
        Add(new ShortHudBar<int[]>(_hp, 1, 233, Z, 312, static _ => 40, static _ => 100, GameFont.GetColor(SystemColor.Purple), barTextureName: "UltBar"),
            static bar => bar.Update());
    }

    internal override void Play(GameRun game)
    {
        // The bars aren't told of the change; their updates must find it. After 0.4 seconds the
        // four HP bars must each show the new number against the maximum of 410.
        _hp[0] = 96;
        game.Seconds(0.4);
        Assert.Equal(4, game.Texts.Count(static text => text == "96/410"));
    }
}

/// <summary>All that is told in passing.</summary>
internal sealed class NewsPage : GalleryPage
{
    /// <summary>
    /// Notifications belong to this screen and not to the page's list of controls. That is why the
    /// page itself updates them in Update and clears them in Dispose; otherwise they would outlast
    /// it.
    /// </summary>
    private readonly GameScreen _screen = GameScreen.MapScreen;

    public NewsPage()
    {
        AddLandscape();
        MainData.GamePlayer.MoveTo(9, 9);
        _screen.AddCornerNotification(Item(2, 10), "Healing Salve", 3, longDuration: true);
        _screen.AddCornerNotification("+{0} Experience", longDuration: true, "1500");
        _screen.AddCornerNotification("Learned Recipe:  {0}", longDuration: true, "Fire Potion");
        _screen.ShowBannerNotification("Quest Added:   {0}", "Pelluna");
        _screen.AddFloatingNotification("Honey Tea", Item(4, 10), 2);
        // Shows the count of the item with this id, which GalleryTests puts into the game's item
        // data.
        var keys = Add(new KeyDisplay(GameScreen.MaxScreenX - 52, 8, Z, GameMap.DUNGEON_KEY_ITEM_ID), static keys => keys.Update());
        keys.Show();
    }

    public override bool ShowAlphaLayer => false;

    public override void Update()
    {
        base.Update();
        _screen.UpdateNotifications();
    }

    public override void Dispose()
    {
        base.Dispose();
        _screen.ClearNotifications();
    }

    internal override void Play(GameRun game)
    {
        game.Seconds(0.6);
        // This counts all texts in the game, so adding a notification or a label here changes the
        // expected number.
        Assert.Equal(7, game.Texts.Count);
    }
}
