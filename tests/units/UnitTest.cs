namespace Tests;

// Units that the test commands in place of the server.
public abstract class UnitTest : EffectTest
{
    // Sends the unit to a place that it must reach in the given time.
    protected void Walk(Unit unit, float x, float seconds, float y = 0, Action<Fields>? more = null)
    {
        var data = new Fields().Put("id", unit.id).Put("x", x).Put("y", y).Put("l", seconds);
        more?.Invoke(data);
        Say("u", data);
    }

    // How a unit stands is left to chance, so all ways count as the first.
    protected static string? Animation(Unit unit) =>
        unit.GetCurrentAnimationName() is { } name && unit.standAnimations.Contains(name)
            ? unit.standAnimations[0]
            : unit.GetCurrentAnimationName();
}
