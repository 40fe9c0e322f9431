/*
 * Loads a scene at once or in the background and reports the change to the tracker. Load reports
 * right after asking for the scene, while LoadAsync waits until loading has completed.
 */
namespace Quorvale;

// Loads the game's main scenes.
public static class Scene
{
    /// <summary>
    /// The member names are the scene names: ToString passes them to the loader, so renaming one
    /// breaks its loading.
    /// </summary>
    public enum SCENE
    {
        Town,
        ConnectToGame,
        Game,
        MatchEnd,
        Introduction,
        LegendRewards,
    }

    public static void Load(SCENE scene)
    {
        Scenes.Load(scene.ToString());
        TrackSceneChangeAnalytics(scene);
    }

    // The scene is shown as soon as it is ready, unless its activation is held back.
    public static SceneLoad LoadAsync(SCENE scene)
    {
        var load = Scenes.LoadInBackground(scene.ToString());
        load.Priority = 1;
        // Stays low only while the scene loads; the Completed handler sets it to High.
        Scenes.BackgroundPriority = LoadPriority.Low;
        load.Completed += _ =>
        {
            TrackSceneChangeAnalytics(scene);
            Scenes.BackgroundPriority = LoadPriority.High;
        };
        return load;
    }

    public static void TrackSceneChangeAnalytics(SCENE scene)
    {
        Event? e = scene switch
        {
            SCENE.Town => Event.scene_town,
            SCENE.ConnectToGame => Event.scene_connecttogame,
            SCENE.Game => Event.scene_game,
            SCENE.MatchEnd => Event.scene_matchend,
            _ => null,
        };
        if (e != null)
            Tracker.Track(e.Value);
    }
}
