/*
 * Checks that a settled match frame allocates nothing, first without input and then with a pointer
 * held on a spell's control.
 */
namespace Tests;

public sealed class SteadyInputTests : InputTest
{
    [Fact]
    public void Steering_and_aiming_allocate_nothing_in_an_idle_frame()
    {
        Game.Enabled = false; // it polls the servers now and then, which allocates
        Create(7, "hero", new(3, 0));
        // Whatever allocates only once gets its turn here.
        Host.Run(1);
        Assert.Equal(0, Allocations.During(() => Host.Run(0.05f)));
        Host.PointerDown(new(1184, 228));
        Host.PointerDown(new(1184, 268));
        Assert.True(Hud.instance!.controlSpellCast!.Owner.IsActive);
        Assert.Equal(0, Allocations.During(() => Host.Run(0.05f)));
    }
}
