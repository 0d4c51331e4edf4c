namespace Quillmere;

/// <summary>One of the party in a narrow column: face, name, level, HP, MP, and the first few things that weigh on them.</summary>
public sealed class ActorVerticalSummaryWindow : Composite
{
    private const int MOST_MODIFIERS = 5, LINE_HEIGHT = 10, LABEL_WIDTH = 12;

    private readonly GameActor _character;
    private readonly DoubleStatRow<GameActor, int> _hpLabel, _mpLabel;

    public ActorVerticalSummaryWindow(GameActor character, int x, int y, int zOffset)
    {
        _character = character;
        int z = (int)ZLayer.Menus + zOffset;
        Own(SpriteUtility.CreateSprite(x + 2, y + 5, z + 2, ResourceUtility.Face(character.FaceTextureName, character.FaceIndex), name: "Face"));
        // These two reach over the edge of the face.
        Own(new TextBlock(x + 40, y + 6, z + 4, character.FirstName));
        Own(new LabeledTextBlock(x + 40, y + 16, z + 4, "Lv.", character.Level.ToString(PlayerSettings.CultureInfo)));
        _hpLabel = Row(y + 57, "HP:", static who => who.Hp, static who => who.MaxHp);
        _mpLabel = Row(y + 67, "MP:", static who => (int)who.Mp, static who => (int)who.MaxMp);
        foreach (var (i, modifier) in character.StatModifiers.Take(MOST_MODIFIERS).Index())
            Own(new IconTextBlock(x + 7, y + 78 + LINE_HEIGHT * i, z, modifier.Name, GameFont.GetColor(SystemColor.ColorDefault),
                icon: StatusEffectIconFactory.CreateIconSprite(modifier.IconRect), iconScale: 0.5f));
        UpdateValues();

        DoubleStatRow<GameActor, int> Row(int rowY, string label, Func<GameActor, int> value, Func<GameActor, int> most) =>
            Own(new DoubleStatRow<GameActor, int>(
                x + 8, rowY, label, value, most, LABEL_WIDTH, 0, HorizontalAlignment.Right, HorizontalAlignment.Left, zOffset: zOffset));
    }

    /// <summary>HP and MP. All else stays as it was when the column was made.</summary>
    public void UpdateValues()
    {
        _hpLabel.UpdateValue(_character);
        _mpLabel.UpdateValue(_character);
    }
}
