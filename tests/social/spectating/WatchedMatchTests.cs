/*
 * Checks what the match screen shows to players and to those who watch, by feeding it server
 * messages through Do and reading the labels.
 */
namespace Tests;

public sealed class WatchedMatchTests : HudTest
{
    /// <summary>
    /// Finds the card by its place on the screen, not by its order in the tree, so it is looked up
    /// anew after the sides are switched.
    /// </summary>
    Label LeftKills => Screen.FindAllBelow<SpectateTeamSummaryCard>().MinBy(card => Shape.BoundsOf(card.Owner).Left)!.kills;

    [Fact]
    public void The_side_that_is_watched_has_its_score_on_the_left()
    {
        Do("start", new Fields().Put("side", -1));
        Do("g", new Fields().Put("side", 1).Put("c", 3));
        Host.Frame();
        Assert.Equal("3", LeftKills.Text);
        Host.Press("SWITCH SIDES");
        Assert.Equal("0", LeftKills.Text);
        Do("g", new Fields().Put("side", 0).Put("c", 2));
        Assert.Equal("2", LeftKills.Text);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(-1, true)]
    public void Players_see_how_many_watch_and_spectators_see_who(int side, bool showsNames)
    {
        Do("start", new Fields().Put("side", side));
        // Both see the count of 1, but the name appears only when the match was started with side
        // -1.
        Do("v", new Fields().Put("c", 1).Put("s", new FieldList().Add(new Fields().Put("u", "Maro"))));
        Host.Frame();
        Assert.Equal((true, showsNames), (Shows(Screen, "1"), Shows(Screen, "Maro\n")));
    }
}
