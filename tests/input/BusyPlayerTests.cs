/*
 * Runs the client against a live battle and checks what the legend does while its player shops,
 * reads a menu, looks elsewhere or lets it go. Each test calls Begin first, which puts the legend
 * on the lane under the player's control, and then lets Play advance both sides. The checks read
 * Real, the battle's own legend, so they show what the server does and not just what is drawn.
 */
namespace Tests;

// Who commands the legend while its player is busy with something else.
public sealed class BusyPlayerTests : BattleTest
{
    static readonly Vector2 onMiddleLane = new(-3, 0);

    [Fact]
    public void While_the_player_shops_the_legend_guards_its_place_and_then_follows_the_held_key()
    {
        Begin("fighter", onMiddleLane);
        var post = Real.Place;
        CommandHud.instance!.OpenShop();
        Play(8);
        // In the same 8 seconds a legend left to itself must get further than 1, as the tests
        // below ask, so 0.6 tells guarding from going on.
        Assert.InRange(Vector2.Distance(post, Real.Place), 0, 0.6f);

        // The key goes down while the shop is still open and must work once it closes, without a
        // new press.
        Host.KeyDown(Keys.A);
        CommandHud.instance.CloseShop();
        Play(1);
        Host.KeyUp(Keys.A);
        Assert.True(Real.Place.X < post.X - 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_legend_whose_player_has_turned_away_goes_on_by_itself(bool isWatchedAgain)
    {
        Begin("fighter", onMiddleLane);
        CommandHud.instance!.OpenShop();
        UserInterface.instance!.SelectUnit(null, justFollow: false, forceControlToEnd: true);
        Play(0.5f);
        if (isWatchedAgain)
            UserInterface.instance.SelectUnit(Seen, justFollow: true, forceControlToEnd: false);
        Play(0.5f);
        // Taken after the player has turned away, so that earlier steps don't count.
        var post = Real.Place;
        Play(8);
        Assert.True(Vector2.Distance(post, Real.Place) > 1);
    }

    [Fact]
    public void A_legend_that_is_let_go_for_good_waits_for_nobody()
    {
        Begin("fighter", onMiddleLane);
        var post = Real.Place;
        UserInterface.instance!.SendAway();
        Play(8);
        Assert.True(Vector2.Distance(post, Real.Place) > 1);
    }

    [Fact]
    public void A_legend_that_is_sent_home_comes_back_to_its_lane()
    {
        Begin("fighter", onMiddleLane);
        UserInterface.instance!.ReturnHomeButton();
        for (int second = 0; second < 20 && !Real.IsAtHome; second++)
            Play(1);
        // Ensures that the loop ended by arrival and not by its limit of 20 seconds.
        Assert.True(Real.IsAtHome);
        Play(10);
        Assert.False(Real.IsAtHome);
    }

    [Fact]
    public void A_steered_legend_hits_back_while_its_player_reads_a_menu()
    {
        Begin("fighter", onMiddleLane);
        Game.instance!.pauseMenu!.Active = true;
        Foe.Place = Real.Place + new Vector2(1, 0);
        Foe.Directives.Steering.Attack(Real);
        Play(5, Keys.D);
        Assert.True(Foe.Health < Foe.FullHealth);
    }
}
