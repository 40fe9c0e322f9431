using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

// The real town with a player who is logged in and owns some legends, on a clock that the test turns.
public abstract class TownVisit
{
    protected HeadlessHost Host { get; private set; } = null!;

    protected TownVisit()
    {
        FreshGame.Start();
        Tuner.Load("""{"units": {"fighter": {"prefab": "fighter", "scale": 1, "walkAnimationModifier": 0.3, "isChampion": 1}}}""");
        State.profile.Set(new() { HasSetUsername = true });
        State.tuner.Set(new());
        State.champions.Set([]);
        State.loadout.Set(new());
        State.training.Set(new());
        State.clientVersion.Set(new());
        State.skins.Set(new());
        State.levels.Set([]);
        State.campaignData.Set([]);
        State.campaignProgress.Set(new());
        State.serverStatus.Set(new());
        State.progression.Set(new());
        State.emotes.Set(new());
    }

    // All but the legends is there; the login overlay has left.
    protected void Enter(int width = 1280, int height = 720, DateTime? utc = null)
    {
        Host = new(width, height, utc);
        ApiClient.lastSuccessfullResponseTime = double.MaxValue; // the server is not asked
        LoginConnectingOverlay.isFirstShowOfSession = LoginConnectingOverlay.isWaitingForStartOfGameAction = false;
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
