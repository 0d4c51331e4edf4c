using static Quillmere.GameButton;

namespace Quillmere.Tests.Story;

/// <summary>Reads what is said to its end, answers, and gets through the screens that open on the way.</summary>
internal sealed class Reader(GameRun game)
{
    private const int LONGEST_SCENE = 60 * 600, POINTS_A_LEVEL = 10, FIDGETS_AFTER = 300;

    private static readonly string[] CLASSES_ON_THE_RIGHT = ["Ranger", "Berserker", "Elementalist", "Occultist"];

    /// <summary>Of the ten points of a level: power, defence, agility, wisdom.</summary>
    internal static readonly Dictionary<CharacterBaseClass, int[]> POINTS = new()
    {
        [CharacterBaseClass.Archer] = [5, 2, 2, 1],
        [CharacterBaseClass.Warrior] = [4, 4, 1, 1],
        [CharacterBaseClass.Bard] = [4, 2, 1, 3],
        [CharacterBaseClass.Mage] = [5, 2, 1, 2],
    };

    private int _pictures;

    /// <summary>Every page that was read, its lines in one.</summary>
    internal List<string> Heard { get; } = [];

    /// <summary>Each is given once, when it is offered. Questions without one get the last answer.</summary>
    internal List<string> Answers { get; } = [];

    /// <summary>What <see cref="Answers"/> there were before any of them was given.</summary>
    internal string[] Instructions { get; set; } = [];

    /// <summary>While it has a name, every page is photographed as out/screenshots/NAME-001.png and so on.</summary>
    internal string? Film { get; set; }

    internal Random? Whim { get; set; }

    internal static bool SomethingGoesOn =>
        GameScene.CurrentScene is not SceneMap || Map.Interpreter.IsRunning || Map.IsAnyEventStarting || Map.IsTutorialRunning
        || GameMessage.MessagePending || GameMessage.Visible || GameTemp.HasQueuedMenu || GameTemp.LevelUpCharacters.Count > 0
        || TransitionManager.IsTransitioning || TransitionManager.IsTransitionPending || MainData.GamePlayer.AnimationActive;

    private static GameMap Map => GameMap.Instance!;

    /// <summary>Until the player can act again, or a menu is open that wants somebody who knows what for.</summary>
    internal void ReadOn(Action fight)
    {
        for (int frames = 0, calm = 0; calm < 2; frames++)
        {
            if (frames > LONGEST_SCENE)
                throw new TimeoutException($"This never ends, at {Tile.OfThePlayer}: {string.Join(" | ", game.Texts)}");
            if (frames == 0 && !SomethingGoesOn)
                return;
            calm = SomethingGoesOn ? 0 : calm + 1;
            if (TransitionManager.IsTransitioning || TransitionManager.IsTransitionPending)
                game.Frames();
            else if (GameScene.CurrentSceneType == GameSceneType.Battle)
                fight();
            else if (GameScene.CurrentScene is LevelUpScreen)
                SpendPoints();
            else if (GameScene.CurrentScene is SpecClassSelectionMenu)
                ChooseAClass();
            else if (GameScene.CurrentScene is not SceneMap)
                return;
            else if (!TurnThePage())
                LookOn(frames);
        }
    }

    /// <returns>False when no page waits to be turned.</returns>
    internal bool TurnThePage()
    {
        if (ChatWindow.PageAtRest is not { } page)
            return false;
        string[] lines = [.. page.Select(static line => line.TrimEnd())];
        bool asks = GameMessage.LastChoiceIndex > 0;
        Heard.Add(string.Join(' ', asks ? lines[..GameMessage.FirstChoiceIndex] : lines));
        CheckTheSpeaker();
        Photograph();
        if (!asks)
        {
            game.Hold(GameButton.Action, 1).Frames();
            return true;
        }
        string[] offered = lines[GameMessage.FirstChoiceIndex..];
        string answer = Answers.Find(offered.Contains) ?? offered[Whim?.Next(offered.Length) ?? offered.Length - 1];
        Answers.Remove(answer);
        game.Press([.. Enumerable.Repeat(Down, Array.IndexOf(offered, answer)), GameButton.Action]);
        return true;
    }

    internal void Photograph()
    {
        if (Film != null)
            game.Screenshot($"{Film}-{++_pictures:000}");
    }

    // Some scenes wait for a key.
    private void LookOn(int frames)
    {
        if (Whim != null && frames % FIDGETS_AFTER == FIDGETS_AFTER - 1)
            game.Press(Whim.GetItems([Up, Down, Left, Right], 1));
        else
            game.Frames();
    }

    /// <summary>A hero speaks who has joined, or who stands there.</summary>
    private void CheckTheSpeaker()
    {
        if (Array.Find(Database.Actors, static actor => actor.FaceTextureName == GameMessage.FaceName) is not { } hero)
            return;
        bool standsThere = Array.Exists(Map.Events, one => one.Y >= 0 && Looks(one)) || Looks(MainData.GamePlayer);
        Assert.True(standsThere || MainData.PlayerData.AllActors.Any(actor => actor.ActorId == hero.Id),
            $"{hero.Name} has not joined and is nowhere to be seen, but says: {Heard[^1]}");

        bool Looks(GameCharacter one) => one.Visible && (one.SpriteName, one.SpriteIndex) == (hero.SpriteTextureName, hero.SpriteIndex);
    }

    private void SpendPoints()
    {
        Assert.True(!Maps.LETTERS.Contains(Map.MapId), $"A level-up breaks into the letter on map {Map.MapId}.");
        game.Seconds(3);
        foreach (var actor in MainData.PlayerData.Party.Where(static actor => actor.StatPointsRemaining > 0).OrderBy(static actor => actor.BaseClass).ToArray())
        {
            foreach (int points in POINTS[actor.BaseClass])
                game.Press([.. Enumerable.Repeat(Up, points * actor.StatPointsRemaining * POINTS_A_LEVEL / POINTS[actor.BaseClass].Sum()), Right]);
            game.Press(GameButton.Action).Choose("Yes");
        }
        game.Until(static () => GameScene.CurrentScene is not LevelUpScreen);
    }

    private void ChooseAClass()
    {
        game.UntilText("Select");
        string? wish = Answers.Find(game.Texts.Contains);
        Answers.Remove(wish!);
        game.Press(CLASSES_ON_THE_RIGHT.Contains(wish) ? Right : Left).Seconds(0.5);
        Photograph();
        game.Press(GameButton.Action).Choose("Yes");
        game.Until(static () => GameScene.CurrentScene is not SpecClassSelectionMenu);
    }
}
