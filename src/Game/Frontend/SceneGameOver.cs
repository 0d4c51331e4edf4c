/*
 * Shows a title over one portrait for each class in the party, and on the action button fades over
 * into the last save of the current playthrough.
 */
namespace Quillmere;

/// <summary>A lost battle has ended the game. The player goes on from where the story was last saved.</summary>
public sealed class SceneGameOver : GameScene
{
    private const string FOLDER = "GameOver";
    private const int TITLE_Y = 50, PORTRAIT_Y = 135;
    private const float FADE_OUT_TIME = 2, FADE_IN_TIME = 3;

    // In the order in which they stand.
    private static readonly (CharacterBaseClass Class, string Portrait)[] PORTRAITS =
    [
        (CharacterBaseClass.Archer, "GameOverDuvo"),
        (CharacterBaseClass.Bard, "GameOverCorin"),
        (CharacterBaseClass.Mage, "GameOverMira"),
        (CharacterBaseClass.Warrior, "GameOverAldric"),
    ];

    public override void Start()
    {
        base.Start();
        var title = ResourceUtility.LoadEdition(FOLDER, "GameOverText");
        Own(SpriteUtility.CreateSprite(GameScreen.MiddleX - (title?.Width ?? 0) / 2, TITLE_Y, (int)ZLayer.Menus, title, name: "Game Over"));
        ShowParty(MainData.PlayerData.Party);
        // The sprites are made before the screen comes back, so the player does not see them
        // appear one by one.
        if (TransitionManager.ScreenErased)
            TransitionManager.RestoreScreen();
    }

    public override void Update()
    {
        base.Update();
        if (GameInput.Instance.IsTriggered(GameButton.Action))
            TransitionManager.Transition(static () => PlayerSettings.LoadLastSave(MainData.PlaythroughId), FADE_IN_TIME, FADE_OUT_TIME);
    }

    // One of each class, in the space of the whole party.
    private void ShowParty(GameActor[] party)
    {
        // The first portrait's width serves for the whole row, so the pictures must be equally
        // wide. Four members at a width of 60 start the row 120 left of the middle.
        int width = ResourceUtility.LoadTexture(FOLDER, PORTRAITS[0].Portrait)?.Width ?? 0;
        int x = GameScreen.MiddleX - width * party.Length / 2;
        foreach (var (wanted, portrait) in PORTRAITS)
        {
            if (!Array.Exists(party, member => member.BaseClass == wanted))
                continue;
            Own(SpriteUtility.CreateSprite(x, PORTRAIT_Y, (int)ZLayer.Menus, ResourceUtility.LoadTexture(FOLDER, portrait), name: portrait));
            // Reached only for a class that is present, so the portraits close up from the left;
            // two members of one class leave room at the right end.
            x += width;
        }
    }
}
