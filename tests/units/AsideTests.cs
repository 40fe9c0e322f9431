/*
 * Checks that a legend standing almost on the player's own is only drawn aside: its Owner moves,
 * while its position in the game stays as set.
 */
namespace Tests;

public sealed class AsideTests : HudTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.2f, 0.3f)]
    [InlineData(-0.2f, -0.3f)]
    public void Legends_in_one_place_are_drawn_beside_the_players_own_one(float x, float y)
    {
        Unit own = Game.units[Hero],
            other = Create(7, 1);
        other.SetPlace(own.position + new Vector2(x, y));
        Host.Run(2);
        Assert.Equal(own.position.X, own.Owner.X);
        Assert.True(MathF.Abs(other.Owner.X - own.Owner.X) > 0.45f);
        Assert.Equal(own.position + new Vector2(x, y), other.position);
        // Three units apart there is no overlap left, so the drawing must return to the true
        // position.
        other.SetPlace(own.position + new Vector2(3, 0));
        Host.Run(2);
        Assert.Equal(other.position.X, other.Owner.X, 0.01f);
    }
}
