namespace Quillmere;

/// <summary>What a text is for. Each language has its own typeface and size for it.</summary>
public enum GameFontType
{
    SmallMono = 0,
    MenuText = 1,
    MenuHeader = 2,
    ChatText = 3,
    TitleScreen = 4,
    FloatingText = 5,
    BattleRoundStartText = 6,
    LevelUpScreenText = 7,
    VampireProphecyGarbledText = 8,
    BattleText = 9,
    OutlinedMenuText = 10,
    UltimateDamageText = 11,
    ListText = 12,
}
