namespace Tests;

// Units that do as the test says in the server's place.
public abstract class UnitTest : EffectTest
{
    // Lets it go somewhere in so many seconds.
    protected void Walk(Unit unit, float x, float seconds, float y = 0, Action<Fields>? more = null)
    {
        var data = new Fields().Put("id", unit.id).Put("x", x).Put("y", y).Put("l", seconds);
        more?.Invoke(data);
        Say("u", data);
    }

    protected static string? Animation(Unit unit) => unit.GetCurrentAnimationName();
}
