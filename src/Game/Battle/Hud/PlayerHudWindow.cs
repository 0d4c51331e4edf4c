/*
 * Draws a hero's face and bars in a Panel built for one screen layout, and arranges the effect
 * icons, which belong to the battler's StatusEffectDisplays. A new aspect ratio replaces the whole
 * panel. As the icons are not part of it, they must be arranged anew after each rebuild, each
 * change of visibility and each change of effects; the last is reported by PlayerBattler.
 */
namespace Quillmere;

/// <summary>One hero in the strip at the bottom of a battle: the face, two bars, and the effects above them.</summary>
public sealed class PlayerHudWindow : IPart
{
    private const int FIRST_ICON = 36, ICONS_BOTTOM = 11;

    private readonly int _playerIndex, _y, _z;
    private Panel _panel;

    /// <param name="playerIndex">The place in the party.</param>
    public PlayerHudWindow(PlayerBattler battler, int playerIndex, int y, int z)
    {
        Player = battler;
        (_playerIndex, _y, _z) = (playerIndex, y, z);
        _panel = new Panel(battler, HudLayout.Of(CustomSettings.CurrentAspectRatio), playerIndex, y, z);
        UpdateStatusEffectIcons();
    }

    public PlayerBattler Player { get; }

    public bool Visible
    {
        get => _panel.Visible;
        set
        {
            if (value == _panel.Visible)
                return;
            _panel.Visible = value;
            UpdateStatusEffectIcons();
        }
    }

    public void SetAspectRatio(AspectRatio aspectRatio)
    {
        _panel.Dispose();
        // The Visible on the right still reads the old panel, because _panel is assigned after the
        // initializer has run; a hidden window thus stays hidden.
        _panel = new Panel(Player, HudLayout.Of(aspectRatio), _playerIndex, _y, _z) { Visible = Visible };
        UpdateStatusEffectIcons();
    }

    /// <summary>Where there isn't room for all, injuries come first, and then what harms.</summary>
    public void UpdateStatusEffectIcons()
    {
        // A hidden window has room for none, which hides the icons along with the panel.
        int x = _panel.X + FIRST_ICON, room = Visible ? _panel.Layout.MostIcons : 0;
        // False sorts before true, hence the negated first key. Ties keep the order of the
        // battler's list.
        foreach (var display in Player.StatusEffectDisplays.OrderBy(static it => (!it.PrimaryEffect.PersistsBeyondBattle, it.PrimaryEffect.IsBeneficial)))
        {
            // With room for 4 and 6 effects, the first four are shown and two hidden; those are
            // still placed, further right.
            display.Visible = room-- > 0;
            display.HudIcon.SetPosition(x, _y + ICONS_BOTTOM);
            x += display.HudIcon.Width + 1;
        }
    }

    public void Update() => _panel.Update();

    public void Dispose() => _panel.Dispose();

    private sealed class Panel : Composite
    {
        private const int FACE = 48, FACES_IN_A_ROW = 4;

        private readonly IHudBar _hpBar, _mpBar;

        public Panel(PlayerBattler player, HudLayout layout, int column, int y, int z)
        {
            Layout = layout;
            // In 16:9 the third hero, column 2, begins 10 + 2 * 102 = 214 from the left edge of
            // the screen.
            X = GameScreen.MinScreenX + layout.Margin + column * layout.Stride;
            var faces = ResourceUtility.Faceset(player.FaceGraphicName);
            // Faces are counted row by row: index 6 is column 2 of row 1, at (96, 48).
            var face = faces?.FromTop(new Rect(player.FaceIndex % FACES_IN_A_ROW * FACE, player.FaceIndex / FACES_IN_A_ROW * FACE, FACE, FACE));
            Own(SpriteUtility.CreateSprite(X, y, z, faces, name: "Battle HUD Face", sourceRect: face));
            _hpBar = Bar(y + 17, static stats => stats.Hp, static stats => stats.MaxHp, BarColors.HP);
            // The colour is chosen once, when the panel is built.
            _mpBar = Bar(y + 33, static stats => (int)stats.Mp, static stats => (int)stats.MaxMp, BarColors.MpOf(player.BattlerStats));

            IHudBar Bar(int top, Func<CharacterStats, int> stat, Func<CharacterStats, int> most, Color color) =>
                Own(new TallHudBar<CharacterStats>(player.BattlerStats, X + layout.BarOffset, top, z, layout.BarWidth, stat, most, color, showNumber: true));
        }

        public HudLayout Layout { get; }

        public int X { get; }

        public void Update()
        {
            _hpBar.Update();
            _mpBar.Update();
        }
    }
}
