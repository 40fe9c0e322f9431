/*
 * Checks the cards through which a player picks legends, follows them and sees their state. Card
 * makes a legend and its card under one id, which ties together the server commands sent with Do,
 * the taps made with Host.Press and the orders read with Orders. Most tests let some time run
 * before they look, because a card takes its content from the game as frames pass.
 */
namespace Tests;

public sealed class CardTests : InputTest
{
    static HudUnitSelectMenu Cards => Hud.instance!.hudUnitSelectMenu!;

    /// <summary>
    /// The id is also the legend's x, so legends with different ids stand apart.
    /// </summary>
    UnitCard Card(int id, string lane = "")
    {
        Create(id, "hero", new(id, 0), isOwn: true);
        Cards.SetUnitCard($"legend {id}", "fighter", id);
        Cards.SetUnitLane($"legend {id}", lane);
        return Array.Find(Cards.unitCards, card => card.id == id)!;
    }

    [Fact]
    public void Cards_stand_in_the_order_of_their_lanes()
    {
        string[] lanes = ["bot", "top", "", "mid", "jun"];
        for (int i = 0; i < lanes.Length; i++)
            Card(10 + i, lanes[i]);
        // The order on the screen is that of the siblings, not of the array. A card without a lane
        // comes last.
        Assert.Equal(["top", "jun", "mid", "bot", ""], Cards.unitCards.OrderBy(card => card.Owner.SiblingIndex).Select(card => card.Lane));
    }

    [Fact]
    public void The_first_tap_follows_a_legend_and_the_next_takes_control_of_it_unless_it_is_dead()
    {
        var card = Card(2);
        Host.Press(card.Owner);
        Assert.Equal((2, null), (UserInterface.instance!.followUnit?.id, UserInterface.instance.controlUnit));
        Assert.DoesNotContain(Orders(), order => order.Text("c") == "Control");

        Host.Press(card.Owner);
        Assert.Equal(2, Assert.Single(Orders("Control")).Int("id"));

        Game.units[2].Death();
        Host.Press(card.Owner);
        // The order of the second tap was taken by Assert.Single above, so this speaks of the
        // third tap alone.
        Assert.Empty(Orders("Control"));
    }

    [Fact]
    public void A_spectator_who_taps_a_card_no_longer_sees_what_a_player_does()
    {
        var card = Card(2);
        Game.side = -1;
        // Anna's camera is on the hero. If the tap didn't end the following of her, the frames
        // below would bring followUnit back to the hero.
        Game.playerCameraFocusData["anna"] = new() { selectedFollowUnitId = Hero };
        UserInterface.instance!.followPlayer = "anna";
        Host.Press(card.Owner);
        Host.Run(0.1f);
        Assert.Equal(2, UserInterface.instance.followUnit?.id);
    }

    [Fact]
    public void A_card_follows_its_legend_through_death_and_return()
    {
        var card = Card(2);
        Game.time = 60;
        Host.Frame();
        Do("respawn", new Fields().Put("id", 2).Put("t", 8f));
        Host.Run(0.3f);
        // 7.7 of the 8 seconds are left and shown as a whole number. Four seconds later it is 3.7,
        // with tenths.
        Assert.Equal(("8", 0f, true), (card.timer.Text, card.HealthBar.bar.Share, card.respawnTimer.Share > 0.9f));
        Host.Run(4);
        Assert.Equal("3.7", card.timer.Text);

        Do("u", new Fields().Put("id", 2).Put("x", 0f).Put("y", 0f).Put("l", 0.1f).Put("h", 50f));
        Host.Run(0.5f);
        Assert.Equal((false, 0.5f, false), (card.timer.Owner.IsActive, card.HealthBar.bar.Share, card.respawnTimer.Share > 0));
    }

    [Fact]
    public void An_objective_shows_beside_the_card_until_it_is_called_off()
    {
        var card = Card(2);
        Create(9, "tower", new(12, 0));
        Do("ob", new Fields().Put("id", 2).Put("t", "TargetEntity").Put("target", 9));
        // The press needs the panel to be there, and the panel goes at once, without waiting for
        // an answer from the server.
        Host.Press(card.objectivePanel);
        Assert.False(card.objectivePanel.Active);
        Assert.Equal(2, Assert.Single(Orders("CancelObjective")).Int("id"));
    }

    [Fact]
    public void An_objective_that_outlives_its_legend_can_still_be_called_off()
    {
        var card = Card(2);
        Create(9, "tower", new(12, 0));
        Game.time = 60;
        Do("ob", new Fields().Put("id", 2).Put("t", "TargetEntity").Put("target", 9));
        Do("respawn", new Fields().Put("id", 2).Put("t", 8f));
        Host.Run(0.3f);
        // Death only hides the objective. It must be kept, because the return below shows it again
        // without a new "ob".
        Assert.False(card.objectivePanel.Active);
        Do("u", new Fields().Put("id", 2).Put("x", 0f).Put("y", 0f).Put("l", 0.1f).Put("h", 50f));
        Host.Run(0.3f);
        Assert.True(card.objectivePanel.Active);
    }

    // As it does for whoever comes back into a match.
    [Fact]
    public void An_objective_shows_as_soon_as_its_target_is_in_sight()
    {
        var card = Card(2);
        // No unit 9 exists yet, so the target has to be looked up again later and not just when
        // the command comes.
        Do("ob", new Fields().Put("id", 2).Put("t", "TargetEntity").Put("target", 9));
        Host.Run(0.3f);
        Assert.False(card.objectivePanel.Active);
        Create(9, "tower", new(12, 0));
        Host.Run(0.3f);
        Assert.True(card.objectivePanel.Active);
    }

    [Fact]
    public void A_card_shows_the_level_of_a_legend_that_has_fallen_before_its_player_came_back()
    {
        var card = Card(2);
        Do("respawn", new Fields().Put("id", 2).Put("t", 8f));
        // The level in the command counts from zero, so 6 is shown as 7. It arrives while the
        // legend is dead and must still reach the card.
        Do("s", new Fields().Put("id", 2).Put("l", 6));
        Host.Run(0.3f);
        Assert.Equal("7", card.LevelText.Text);
    }
}
