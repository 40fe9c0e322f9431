/*
 * Puts remains into the world directly, without a flight or a fight, and counts their components
 * twice: while they should be there and ten seconds later.
 */
namespace Tests;

// What fires and fallen towers leave behind.
public sealed class RemainsTests : EffectTest
{
    [Fact]
    public void A_flare_blackens_the_ground_for_a_while()
    {
        // The landed part is cloned from the loaded effect, so no projectile has to fly.
        var flight = EffectsManager.instance!.effects["pyroFlare"].Find<ExplodingFlareProjectile>()!;
        flight.landedFlare.Clone().At(3, 2).Spawn();
        host.Run(2);
        Assert.Equal(new(3, 2), Assert.Single(All<FadeOutSprite>()).Owner.Position.AsVector2());
        host.Run(10);
        Assert.Empty(All<FadeOutSprite>());
    }

    [Fact]
    public void A_ruin_smokes_and_then_only_its_stones_are_left()
    {
        TowerRuin.Place(default, tower: null, EffectArt.PictureOf("debris-1"));
        host.Run(3);
        Assert.NotEmpty(All<destroyMe>());
        host.Run(10);
        Assert.Empty(All<destroyMe>());
        Assert.Empty(All<DestroyEmpty>());
        // The stones are checked last, after smoke and its holders have gone.
        Assert.Single(All<BrokenBaseDebris>());
    }
}
