using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Desktop;

namespace Tests;

// The real town with a logged-in player and no server. The test sets the records in `State` and advances the clock.
public abstract class TownVisit : GameTest
{
    protected HeadlessHost Host { get; private set; } = null!;

    protected TownVisit()
    {
        AllowNoServer();
        AllowMadeUpContent();
        FreshGame.Start();
        Tuner.Load("""{"units": {"fighter": {"prefab": "fighter", "scale": 1, "walkAnimationModifier": 0.3, "isChampion": 1}}}""");
        LoadedPlayer.FillState();
    }

    // Loads the town, without the login overlay. Set the records that the test needs before this call.
    protected void Enter(int width = 1280, int height = 720, DateTime? utc = null)
    {
        Host = new(width, height, utc);
        LoadedPlayer.SkipLogin();
        Scenes.Add("Town", TownScene.Create);
        Scenes.Load("Town");
        Host.Run(0.1f);
    }

    protected static Champion Legend(string key) =>
        new()
        {
            Key = key,
            Name = key,
            ChampionClass = "fighter",
        };

    protected static void Own(params string[] keys) => State.champions.Set(keys.ToDictionary(key => key, Legend));

    private protected static TownUnit Walker(string key) => TownUnits.instance!.townUnits.Find(walker => walker.champion.Key == key)!;

    protected static Vector2 PlaceOf(string key) => Walker(key).Owner.Position.AsVector2();
}
