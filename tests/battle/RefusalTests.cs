/*
 * Checks which orders of a player the battle obeys, and what the player is told. Each test sends
 * its orders through Orders.Take on behalf of one view, that of the first commander of side 0, and
 * then looks at the battle's state or at the commands waiting in the view. Taking from the view
 * also empties it, so tests do that once beforehand when only the answer to the next order counts.
 * Most orders go to the player's first legend through Give.
 */
using Quorvale.Battlefield;

namespace Tests;

public class RefusalTests
{
    readonly Battle battle = Battlefields.Begin(isHuman: true);
    readonly Orders orders;
    readonly ClientView view;
    readonly Legend own,
        foe;

    /// <summary>
    /// xUnit makes a new instance for each case, so every case starts from its own battle, already
    /// run for one second.
    /// </summary>
    public RefusalTests()
    {
        var broadcaster = new Broadcaster(battle);
        battle.Listener = broadcaster;
        orders = new(battle, broadcaster);
        view = new(battle, battle.Sides[0].Commanders[0], "Ada", 1) { IsReady = true };
        broadcaster.Join(view);
        view.Update();
        battle.Run(1);
        own = battle.Sides[0].Legends[0];
        foe = battle.Sides[1].Legends[0];
    }

    /// <summary>
    /// A unit that is neither "own" nor "foe" is read as an id, as with 99999. The reason only
    /// serves the failure message.
    /// </summary>
    [Theory]
    [InlineData("Control", "a legend of the foes", "foe")]
    [InlineData("Top", "a legend of the foes", "foe")]
    [InlineData("Top", "a creep or nobody", "99999")]
    [InlineData("ControlPosition", "without having it in hand", "own")]
    [InlineData("ControlCast", "without having it in hand", "own")]
    [InlineData("SlayDragon", "that nobody has beaten", "own")]
    [InlineData("NoSuchOrder", "", "own")]
    public void Orders_that_are_not_the_players_to_give_change_nothing(string name, string why, string unit)
    {
        string before = Everything();
        int id = unit switch
        {
            "own" => own.Id,
            "foe" => foe.Id,
            _ => int.Parse(unit),
        };
        orders.Take(view, "u", new Fields().Put("id", id).Put("c", name).Put("s", 0).Put("x", 3f).Put("y", 3f));
        Assert.True(before == Everything(), $"{name} obeyed for {why}");
    }

    [Fact]
    public void A_spell_needs_its_level_mana_target_range_and_time()
    {
        Give("Control");
        own.Mana = own.FullMana;
        Assert.False(Cast(0, foe)); // far away
        foe.Place = own.Place + new Vector2(1, 0);
        Assert.False(Cast(0, own));
        Assert.False(Cast(2, foe)); // not unlocked yet
        own.Mana = 0;
        Assert.False(Cast(0, foe));
        own.Mana = own.FullMana;
        Assert.True(Cast(0, foe));
        battle.Run(2);
        Assert.False(Cast(0, foe)); // on cooldown

        // Tells success by the mana spent, as a refused cast costs nothing. No step runs inside,
        // so the order alone can change it.
        bool Cast(int spell, Legend target)
        {
            float mana = own.Mana;
            Give("ControlCast", f => f.Put("s", spell).Put("t", target.Id));
            return own.Mana < mana;
        }
    }

    [Fact]
    public void Hitting_a_safe_tower_tells_what_keeps_it_safe()
    {
        Give("Control");
        var towers = battle.Sides[1].Towers;
        var front = towers.First(tower => tower.IsFront);
        Assert.Null(Answer(front));
        front.Fortify(5);
        string? fortified = Answer(front);
        Assert.NotNull(fortified);
        Assert.NotEqual(fortified, Answer(towers.First(tower => !tower.IsFront)));

        // Stands the legend two units from the tower and returns the one message caused by the
        // attack, or null if there was none. More than one fails the test.
        string? Answer(Quorvale.Battlefield.Tower tower)
        {
            own.Place = tower.Place - new Vector2(2, 0);
            view.Take();
            Give("ControlAttackTarget", f => f.Put("targetId", tower.Id));
            return view.Take().Where(told => told.Command == "message").Select(told => told.Fields.Text("message")).SingleOrDefault();
        }
    }

    [Fact]
    public void An_objective_that_is_out_of_reach_is_taken_back()
    {
        view.Take();
        Give("TargetEntity", f => f.Put("targetId", battle.Sides[1].Towers.First(tower => !tower.IsFront).Id));
        Assert.Equal("None", view.Take().Single(told => told.Command == "ob").Fields.Text("t"));
    }

    /// <summary>
    /// No step runs between the trades, so the sums are exact. With 300 gold the big item is
    /// refused but its part is affordable; 550 more then brings the purse to exactly 0, a total of
    /// 850. Selling returns 510, which is 60 percent of that. The dagger can't be sold afterwards,
    /// as it was used up in the bigger item.
    /// </summary>
    [Fact]
    public void Shopping_costs_gold_and_parts_are_taken_off()
    {
        var purse = own.Commander;
        purse.Gold = 300;
        Trade("b", "twinDaggers");
        Assert.Empty(own.Bag.Items);
        Trade("b", "dagger");
        purse.Gold += 550;
        Trade("b", "twinDaggers");
        Assert.Equal("twinDaggers", Assert.Single(own.Bag.Items).Rules.Key);
        Assert.Equal(0, purse.Gold);

        Trade("s", "dagger");
        Assert.Equal(0, purse.Gold);
        Trade("s", "twinDaggers");
        Assert.Equal((510f, 0), (purse.Gold, own.Bag.Items.Count));
    }

    [Fact]
    public void A_steered_legend_follows_the_stick_but_does_not_jump()
    {
        Give("Control");
        var start = own.Place = new(-15, 0);
        float began = battle.Time;
        // Ten rounds of 0.1 seconds, each claiming a place 1.4 ahead and a speed of 50. The
        // distance must still fit the legend's own speed over the time that really passed in the
        // battle.
        for (int i = 0; i < 10; i++)
        {
            // the client claims to be far ahead
            Give("j", f => f.Put("x", own.Place.X + 1.4f).Put("y", own.Place.Y).Put("vx", 50f).Put("vy", 0f));
            battle.Run(0.1f);
        }
        float far = own.Speed * (battle.Time - began);
        Assert.InRange(own.Place.X - start.X, 0.9f * far, 1.3f * far);
        Assert.Throws<FieldException>(() => Give("j", f => f.Put("x", float.NaN).Put("y", 0f).Put("vx", 0f).Put("vy", 0f)));
    }

    [Fact]
    public void A_steered_legend_that_falls_is_out_of_hand()
    {
        Give("Control");
        Assert.Equal(own, view.Steered);
        own.Harm(99999, DamageType.Pure, foe);
        Assert.Equal((null, false), (view.Steered, own.Directives.IsSteered));
        Assert.Contains(view.Take(), told => told.Command == "controlEnd");
    }

    /// <summary>
    /// The beam is aimed at (3, 3), not at a friend. A spell that is cooling down afterwards proves
    /// that it was cast.
    /// </summary>
    [Fact]
    public void A_healing_beam_finds_its_friend_wherever_it_is_aimed()
    {
        var healer = battle.Sides[0].Legends.Find(legend => legend.Rules.Key == "healer")!;
        foreach (var (name, place) in new[] { ("Control", 0f), ("ControlCast", 3f) })
            orders.Take(view, "u", new Fields().Put("id", healer.Id).Put("c", name).Put("s", 0).Put("x", place).Put("y", place));
        battle.Run(2);
        Assert.True(healer.Spells[0].TimeLeft > 0);
    }

    void Give(string name, Func<Fields, Fields>? more = null)
    {
        var order = new Fields().Put("id", own.Id).Put("c", name);
        orders.Take(view, "u", more?.Invoke(order) ?? order);
    }

    void Trade(string command, string item) =>
        orders.Take(view, command, new Fields().Put("itemId", Battlefields.Rules.Items[item].Id).Put("unitId", own.Id));

    /// <summary>
    /// Covers only these five values of each legend, so a refused order that changed gold, for
    /// example, would go unnoticed here.
    /// </summary>
    string Everything() =>
        string.Join(
            '\n',
            from legend in battle.Sides.SelectMany(side => side.Legends)
            select $"{legend.Place} {legend.Movement.Goal} {legend.Mana} {legend.Directives.Lane} {legend.Directives.IsSteered}"
        );
}
