/*
 * Lists the troop's enemies and a closing sentence as centred text in Start, then lets Update
 * count 2.2 seconds down and remove the scene, sooner when Action or Cancel is pressed.
 */
namespace Quillmere;

/// <summary>Stands in for battles until there are any: whoever was met yawns and goes to sleep, and the story goes on.</summary>
public sealed class WonBattle(Troop troop) : GameScene
{
    private const int FIRST_LINE = 96, LINE_HEIGHT = 12;
    private const float LENGTH = 2.2f;

    private float _timeRemaining = LENGTH;

    public override GameSceneType GameSceneType => GameSceneType.Battle;

    public override bool ShowAlphaLayer => true;

    public override void Start()
    {
        base.Start();
        if (!CanStart)
            return;
        int y = FIRST_LINE;
        // One line for each kind: enemies with ids 4, 4 and 7 give two names, and an id that the
        // database doesn't find gives none.
        foreach (int id in troop.Enemies.Select(static enemy => enemy.EnemyId).Distinct())
            if (Database.Enemies.Find(id) is { } enemy)
                Line(enemy.Name, SystemColor.ColorCritical);
        Line("They yawn, curl up and fall asleep.", SystemColor.ColorDefault);

        void Line(string text, SystemColor color)
        {
            Own(new TextBlock(TextBlock.Centred, y, (int)ZLayer.Menus, text, GameFont.GetColor(color)));
            // Shared by all calls, so the lines stand at 96, 108, 120 and so on.
            y += LINE_HEIGHT;
        }
    }

    public override void Update()
    {
        _timeRemaining -= GameTime.DeltaTime;
        if (_timeRemaining <= 0 || GameInput.Instance.IsTriggered(GameButton.Action) || GameInput.Instance.IsTriggered(GameButton.Cancel))
            RemoveCurrentScene(DEFAULT_MENU_TRANSITION_OUT_TIME, DEFAULT_MENU_TRANSITION_IN_TIME);
    }
}
