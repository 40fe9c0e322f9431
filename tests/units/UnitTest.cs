namespace Tests;

/// A match without a server: the test says what the server would say. The camera stands in the middle of the battlefield.
public abstract class UnitTest : CoreTest
{
    protected readonly Game game = new() { Enabled = false };

    protected UnitTest()
    {
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        new SceneObject("Camera") { new Camera() }.Spawn();
        new SceneObject("Effects") { new EffectsManager { effects = new[] { UnitMarks.Shadow(), UnitMarks.UnitSelectCanvas() }.ToDictionary(effect => effect.Name) } }.Spawn();
        new SceneObject("Game") { game }.Spawn();
        Say("start", new Fields().Put("side", 0).Put("cameraStartX", 0f).Put("cameraStartY", 0f));
    }

    protected void Say(string command, Fields data) => game.ProcessCommand(command, data);

    /// A unit of side 0, which is the player's, in the middle of the battlefield.
    protected Unit Create(string prefab, int id = 1, int side = 0, float x = 0, Action<Fields>? more = null)
    {
        var data = new Fields().Put("id", id).Put("prefab", prefab).Put("class", prefab).Put("tm", side).Put("o", side == 0);
        data.Put("x", x).Put("y", 0f).Put("l", 0.1f).Put("w", 2f).Put("h", 100f).Put("m", 100f);
        more?.Invoke(data);
        Say("u", data);
        host.Frame();
        return game.units[id];
    }

    /// Lets it go somewhere in so many seconds.
    protected void Walk(Unit unit, float x, float seconds, float speed = 2, Action<Fields>? more = null)
    {
        var data = new Fields().Put("id", unit.id).Put("x", x).Put("y", 0f).Put("l", seconds).Put("w", speed);
        more?.Invoke(data);
        Say("u", data);
    }
}
