namespace Tests;

// A game that is connected to a scripted server.
public abstract class RestTest : GameTest
{
    private protected readonly RestServer server = new();

    protected RestTest() => AllowMadeUpContent();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }
}
