namespace Tests;

public sealed class SteadyInputTests : InputTest
{
    [Fact]
    public void To_steer_and_to_aim_allocates_nothing_in_a_frame_without_news()
    {
        Game.Enabled = false; // it asks the servers now and then
        Create(7, "hero", new(3, 0));
        Host.Run(1);
        Assert.Equal(0, Allocations.During(() => Host.Run(0.05f)));
        Host.PointerDown(new(1184, 228));
        Host.PointerDown(new(1184, 268));
        Assert.True(Hud.instance!.controlSpellCast!.Owner.IsActive);
        Assert.Equal(0, Allocations.During(() => Host.Run(0.05f)));
    }
}
