/*
 * Loads the tuning table and spawns a camera, the effects manager and a game that is not enabled,
 * so that derived tests can drive them by hand. Say passes a command straight to the game, and
 * Create uses one to bring in a unit, which it returns from game.units.
 */
namespace Tests;

// A battlefield with all effects and without a server.
public abstract class EffectTest : CoreTest
{
    protected readonly Game game = new() { Enabled = false };

    protected EffectTest()
    {
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        new SceneObject("Camera") { new Camera() }.Spawn();
        new SceneObject("Effects") { new EffectsManager { effects = GeneralEffects.All() } }.Spawn();
        new SceneObject("Game") { game }.Spawn();
    }

    protected void Say(string command, Fields data) => game.ProcessCommand(command, data);

    protected Unit Create(string prefab, int id, float x, float y = 0, bool isOwn = true)
    {
        // A prefab without a slash, such as creepMelee, is its own class.
        string unitClass = prefab.Split('/')[0]; // a skin is named after it
        var data = new Fields().Put("id", id).Put("prefab", prefab).Put("class", unitClass).Put("tm", isOwn ? 0 : 1).Put("o", isOwn);
        Say("u", data.Put("x", x).Put("y", y).Put("l", 0.1f).Put("w", 2f).Put("h", 100f).Put("m", 100f));
        host.Frame();
        return game.units[id];
    }

    protected static List<T> All<T>()
        where T : Component => World.FindAll<T>();
}
