/*
 * Fills a list with one hero's options and reports which one is under the cursor, while acting on
 * the choice is left to the caller. SetPlayer supplies the rows, so it comes before any reading of
 * the selection.
 */
namespace Quillmere;

/// <summary>What a hero can do in a turn.</summary>
public sealed class BattleCommandWindow : PlayerTurnWindow
{
    private const int X = 119, WIDTH = 82, Z = (int)ZLayer.Menus;

    private readonly BattleOptionList<BattlerCommandOption> _listOptions;
    private readonly Func<Battler, BattlerCommandOption, bool> _canUse;

    /// <summary>
    /// Story difficulty adds an eighth row, so the window starts 9 pixels higher and is 12 taller.
    /// It is read only during construction; a later change resizes nothing.
    /// </summary>
    public BattleCommandWindow(Func<Battler, BattlerCommandOption, bool> canUse) : base(X, HasStoryMode ? 54 : 63, Z, WIDTH, HasStoryMode ? 127 : 115)
    {
        _canUse = canUse;
        _listOptions =
            Own(new BattleOptionList<BattlerCommandOption>(HasStoryMode ? 8 : 7, ContentStartX + 19, ContentStartY + 2, Z + 1, 0, GameFontType.MenuText));
    }

    public BattlerCommandOption? SelectedValue => _listOptions.Selected.Value;

    public int SelectedIndex => _listOptions.Index;

    private static bool HasStoryMode => MainData.PlayerData.DifficultyMode == DifficultyMode.Story;

    public override void SetPlayer(PlayerBattler player)
    {
        base.SetPlayer(player);
        _listOptions.Fill(player.BattleOptions, option => _canUse(player, option), static option => option.Text);
    }

    public override void ResetIndex() => _listOptions.Select(0);

    public override void Update() => _listOptions.MoveCursor();
}
