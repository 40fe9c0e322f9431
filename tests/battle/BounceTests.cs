/*
 * Casts the ninja's first spell and looks for the star every 0.05 seconds over 1.5 seconds, since
 * one long run could miss its flight.
 */
namespace Tests;

public sealed class BounceTests : SpellTest
{
    [Fact]
    public void A_throwing_star_is_seen_on_its_way_to_the_second_foe()
    {
        Begin("blueNinja");
        float health = Battle.Sides[1].Legends[1].Health;
        Cast(Caster.Spells[0]);
        bool isSeen = false;
        for (int i = 0; i < 30; i++)
        {
            Run(0.05f);
            isSeen |= game.projectiles.Values.Any(shot => shot.Owner.Name == "ninjaStar");
        }
        Assert.True(isSeen);
        Assert.True(Battle.Sides[1].Legends[1].Health < health);
    }
}
