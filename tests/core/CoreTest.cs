namespace Tests;

// A fresh world whose clock the test advances.
public abstract class CoreTest : GameTest
{
    protected readonly HeadlessHost host = FreshGame.Start();

    protected CoreTest() => Probe.Trace.Clear();
}
