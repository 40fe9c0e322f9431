/*
 * Checks small displays of the interface: countdown, gold, respawn bubble and tower ring. The
 * countdown is tried on a bare label, the others in a running game, where the values depend on how
 * long the host has run.
 */
namespace Tests;

public sealed class DisplayTests : InputTest
{
    /// <summary>
    /// Tenths appear below five seconds, and a negative rest counts as zero.
    /// </summary>
    [Theory]
    [InlineData(12.3f, "12")]
    [InlineData(5.04f, "5")]
    [InlineData(4.63f, "4.6")]
    [InlineData(-1, "0.0")]
    public void Seconds_get_tenths_at_the_end(float left, string text)
    {
        var label = new Label();
        new Countdown(label).Show(left);
        Assert.Equal(text, label.Text);
    }

    [Fact]
    public void Gold_runs_to_its_new_value()
    {
        var gold = Hud.instance!.goldDisplay!;
        void Earn(int amount) => Do("g", new Fields().Put("side", 0).Put("g", amount).Put("c", 0));

        Earn(0);
        Assert.Equal("0", gold.text.Text);
        Earn(1500);
        Host.Frame();
        // One frame covers a tenth of the way from 0 to 1,500.
        Assert.Equal("150", gold.text.Text);
        Host.Run(2);
        Assert.Equal("1,500", gold.text.Text);
    }

    [Fact]
    public void The_bubble_comes_at_every_death_of_the_selected_legend_and_not_before_the_match_has_begun()
    {
        var bubble = UserInterface.instance!.respawnWorldTimer!;
        Game.time = 3;
        // The first death comes at time 3 and brings no bubble, the second at time 30 does, but
        // only between 1.5 and 2.5 seconds after it.
        for (int i = 0; i < 2; i++)
        {
            Do("respawn", new Fields().Put("id", Hero).Put("t", 8f));
            Host.Run(1.5f);
            Assert.False(bubble.bubble.Active);
            Host.Run(1);
            Assert.Equal(i > 0, bubble.bubble.Active);
            Game.time = 30;
            Do("u", new Fields().Put("id", Hero).Put("x", 0f).Put("y", 0f).Put("l", 0.1f).Put("h", 100f));
            Host.Frame();
        }
        Assert.False(bubble.bubble.Active);
    }

    /// <summary>
    /// With a range of 5 the ring is full at 4.9, half visible one unit outside and gone at 7.5.
    /// </summary>
    [Theory]
    [InlineData(7.5f, 0)]
    [InlineData(6, 0.5f)]
    [InlineData(4.9f, 1)]
    public void The_ring_of_a_tower_warns_before_it_can_shoot(float distance, float opacity)
    {
        var tower = (Tower)Create(50, "tower", new(distance, 0));
        Host.Frame();
        tower.radius!.SetUp(tower, 5);
        Host.Run(0.1f);
        Assert.Equal(opacity, tower.radius.ourRenderer.Color.A, 0.01f);
    }
}
