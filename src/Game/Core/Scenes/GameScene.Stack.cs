namespace Quillmere;

public abstract partial class GameScene
{
    private const float RETURN_TIME = 0.15f;
    private const float RETURN_TO_SCENE_TIME = 0.2f;

    private static List<GameScene> _instances = [];

    /// <summary>From the bottom to the current one.</summary>
    public static IReadOnlyList<GameScene> Scenes => _instances;

    public static GameScene? CurrentScene => _instances.Count > 0 ? _instances[^1] : null;

    public static GameSceneType CurrentSceneType => CurrentScene?.GameSceneType ?? GameSceneType.None;

    public static bool CurrentScenePauseWhileTransitioning => CurrentScene?.PauseWhileTransitioning ?? false;

    public static void Init() => _instances = [];

    internal static void StartOver() => Init();

    /// <summary>Puts a scene on top without starting it: its first update does that.</summary>
    public static void Push(GameScene newScene, bool popStackTop, bool dontHideCurrentScenes)
    {
        if (CurrentScene is { } current)
        {
            if (!dontHideCurrentScenes)
                current.ToggleVisibility(false);
            current.Pause();
            if (popStackTop)
                RemoveTop();
        }
        _instances.Add(newScene);
    }

    public static void Pop()
    {
        RemoveTop();
        Uncover();
    }

    public static void AddScene(GameScene scene) => Push(scene, popStackTop: false, dontHideCurrentScenes: false);

    public static void ClearAllScenes()
    {
        try
        {
            foreach (var scene in _instances)
                scene.Dispose();
        }
        finally
        {
            _instances.Clear();
        }
    }

    /// <summary>Uncovers the topmost scene of exactly this class.</summary>
    public static void PopUntil(Type type)
    {
        while (CurrentScene is { } current && current.GetType() != type)
            Pop();
        CurrentScene?.ToggleVisibility(true);
    }

    /// <inheritdoc cref="PopUntil"/>
    public static void ReturnToScene(Type sceneType) =>
        TransitionManager.Transition(() => PopUntil(sceneType), RETURN_TO_SCENE_TIME, RETURN_TIME);

    /// <summary>Closes the current scene. Without a fade it is gone when this returns.</summary>
    /// <param name="transitionInTime">Only whether it is 0 counts; the picture always comes back quickly.</param>
    public static void RemoveCurrentScene(float transitionOutTime, float transitionInTime, Action? actionToRunAfterFadingOut = null)
    {
        void Remove()
        {
            actionToRunAfterFadingOut?.Invoke();
            Pop();
        }

        if (transitionOutTime <= 0 && transitionInTime <= 0)
            Remove();
        else
            TransitionManager.Transition(Remove, RETURN_TIME, transitionOutTime);
    }

    /// <summary>Opens a scene over the current one.</summary>
    public static void TransitionToScene(GameScene newScene, float transitionTime, bool dontHideCurrentScenes)
    {
        void Open()
        {
            Push(newScene, popStackTop: false, dontHideCurrentScenes);
            StartOrLeave(newScene);
        }

        if (transitionTime <= 0)
            Open();
        else
            TransitionManager.Transition(Open, transitionTime, transitionTime);
    }

    /// <summary>Opens a scene in the place of the current one.</summary>
    public static void ReplaceScene(GameScene newScene, bool skipTransition, bool dontHideVisibleScenes)
    {
        void Replace()
        {
            Pop();
            Push(newScene, popStackTop: false, dontHideVisibleScenes);
            StartOrLeave(newScene);
        }

        if (skipTransition)
            Replace();
        else
            TransitionManager.Transition(Replace);
    }

    public static void ReplaceAllScenes(GameScene newScene, bool skipTransition, float fadeOutTime = 0, float fadeInTime = 0, float pauseTimeBetweenFades = 0)
    {
        void Replace()
        {
            ClearAllScenes();
            AddScene(newScene);
            StartOrLeave(newScene);
        }

        if (skipTransition)
            Replace();
        else
            TransitionManager.Transition(Replace, fadeInTime, fadeOutTime, pauseTimeBetweenFades);
    }

    /// <summary>One update of the current scene. A scene may remove itself in it.</summary>
    public static void UpdateCurrentScene()
    {
        if (CurrentScene is not { } scene)
            return;
        if (!scene._initialized)
            StartOrLeave(scene);
        else
        {
            scene.Update();
            if (!scene.PauseTimerWhileActive && MainData.SaveData is { } save)
                save.SecondsElapsed += GameTime.DeltaTime;
        }
    }

    // Half a scene can be neither used nor closed, and all that was not saved would be lost with it.
    private static void StartOrLeave(GameScene scene)
    {
        try
        {
            scene.Start();
        }
        catch (Exception problem)
        {
            if (_instances.Remove(scene))
            {
                DisposeHalfBuilt(scene);
                Uncover();
            }
            PlayerSettings.SceneFailed(scene, problem);
        }
    }

    private static void DisposeHalfBuilt(GameScene scene)
    {
        try
        {
            scene.Dispose();
        }
        catch (Exception problem)
        {
            Logging.LogError(problem.ToString());
        }
    }

    private static void Uncover()
    {
        if (CurrentScene is not { } uncovered)
            return;
        uncovered.ToggleVisibility(true);
        uncovered.Resume();
    }

    private static void RemoveTop()
    {
        var scene = _instances[^1];
        _instances.RemoveAt(_instances.Count - 1);
        scene.Dispose();
    }
}
