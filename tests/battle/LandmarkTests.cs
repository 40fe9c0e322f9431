/*
 * Tells the client of a landmark with an "nlm" message, lets the host run, and checks that exactly
 * one matching component exists and that its owner stands at the place sent.
 */
namespace Tests;

public sealed class LandmarkTests : EffectTest
{
    [Fact]
    public void A_flag_stands_where_the_server_has_put_it()
    {
        Say("nlm", new Fields().Put("id", 1_000_000).Put("prefab", "flag").Put("x", 3f).Put("y", 2f));
        host.Run(2);
        var flag = Assert.Single(All<Flag>());
        Assert.Equal(new Vector2(3, 2), flag.Owner.Position.AsVector2());
    }

    /// <summary>
    /// All three prefabs must bring the same component, BrokenBaseDebris.
    /// </summary>
    [Theory]
    [InlineData("towerRuin")]
    [InlineData("goblinTowerRuin")]
    [InlineData("goblinCageRuin")]
    public void A_ruin_lies_where_a_building_fell_before_the_player_came(string ruin)
    {
        Say("nlm", new Fields().Put("id", 1_000_000).Put("prefab", ruin).Put("x", 3f).Put("y", 2f));
        host.Run(0.1f);
        Assert.Equal(new Vector2(3, 2), Assert.Single(All<BrokenBaseDebris>()).Owner.Position.AsVector2());
    }
}
