/*
 * Sends developer commands to Orders as messages and checks the battle and the answers. The
 * constructor sets up a battle with a broadcaster and two views, one for a commander of side 0 and
 * one for a spectator who has none. Order speaks for the player. Take hands over what was sent to
 * a view since it was last called, so tests call it beforehand to drop earlier messages.
 */
using Tests;

namespace Quorvale.Battlefield;

// The developers' commands, as the game server takes them.
public sealed class CheatTests
{
    readonly Battle battle;
    readonly Orders orders;
    readonly ClientView player,
        spectator;

    /// <summary>
    /// xUnit needs a single public constructor; the private one lets a test choose whether cheats
    /// are allowed.
    /// </summary>
    public CheatTests()
        : this(allowsCheats: true) { }

    CheatTests(bool allowsCheats)
    {
        SidePlan[] sides = [Battlefields.Side(0, 1, isHuman: true), Battlefields.Side(1, 2, isHuman: false)];
        battle = new(Battlefields.Rules, Battlefields.Map, new() { Sides = sides, AllowsCheats = allowsCheats }, 1);
        var broadcaster = new Broadcaster(battle);
        battle.Listener = broadcaster;
        orders = new(battle, broadcaster);
        player = new(battle, battle.Sides[0].Commanders[0], "Ada", 1) { IsReady = true };
        spectator = new(battle, null, "Bo", 100) { IsReady = true };
        broadcaster.Join(player);
        broadcaster.Join(spectator);
        player.Look(default, new(100));
        player.Update();
    }

    /// <summary>
    /// Both conditions must hold; then the winner is side 0, that of the player who cheats.
    /// Otherwise the battle simply has no winner.
    /// </summary>
    [Theory]
    [InlineData(true, true, 0)]
    [InlineData(true, false, null)]
    [InlineData(false, true, null)]
    public void Only_players_of_a_battle_that_allows_it_can_cheat(bool allowsCheats, bool isPlayer, int? winner)
    {
        // A second object, because the one that xUnit built allows cheats.
        var other = new CheatTests(allowsCheats);
        other.orders.Take(isPlayer ? other.player : other.spectator, "debugCommand", new Fields().Put("c", "winCheat"));
        Assert.Equal(winner, other.battle.Winner);
    }

    [Fact]
    public void A_sandbox_holds_the_fight_that_was_composed_and_goes_back_to_its_beginning()
    {
        // Levels are sent counting from zero, so 9 arrives as level 10. "AGRESSIVE" is the word
        // that the command understands and must be spelled this way.
        Compose(Legend("ogre", 9, "AGRESSIVE", 1, 2), Legend("healer", 0, "NEUTRAL"));
        var ogre = battle.Sides[0].Legends[0];
        Assert.Equal((10, Stance.Aggressive, 2), (ogre.Level, ogre.Directives.Stance, ogre.Bag.Items.Count));
        Assert.Equal("healer", Assert.Single(battle.Sides[1].Legends).Rules.Key);

        Order("level", "m", "destroyTowerLeaders");
        Assert.Equal(3, battle.Sides[1].TowersLost);
        // Sends creeps out, so that the reset has some to remove.
        battle.Waves.March();
        Order("sandbox", "c", "reset");
        Assert.Equal(0, battle.Sides[1].TowersLost);
        Assert.Equal(battle.Sides[0].Towers.Count, battle.Sides[1].Towers.Count);
        Assert.DoesNotContain(battle.Units, unit => unit is Creep { IsAlive: true });
        // The reset goes back to the composed fight, not to the five legends that the battle began
        // with.
        Assert.Equal(10, battle.Sides[0].Legends.Single().Level);
    }

    [Fact]
    public void An_unknown_legend_leaves_the_sandbox_as_it_is()
    {
        // The first legend is valid, yet side 0 keeps its five: nothing is replaced before all are
        // known.
        Assert.Throws<FieldException>(() => Compose(Legend("ogre", 0, "NEUTRAL"), Legend("tower", 0, "NEUTRAL")));
        Assert.Equal(5, battle.Sides[0].Legends.Count);
    }

    [Fact]
    public void An_empty_sandbox_goes_on()
    {
        Order("sandbox", new Fields().Put("c", "legends").Put("good", new FieldList()).Put("bad", new FieldList()));
        battle.Run(60);
        Assert.Null(battle.Winner);
    }

    /// <summary>
    /// Neither the order "c" nor a spectator's stance ends the pause; the same stance from the
    /// player does.
    /// </summary>
    [Fact]
    public void A_sandbox_that_was_reset_waits_for_the_next_order_of_a_player()
    {
        var stance = new Fields().Put("c", "stance");
        Order("sandbox", "c", "reset");
        Order("c", new Fields().Put("x", 0f).Put("y", 0f).Put("w", 0f).Put("h", 0f));
        orders.Take(spectator, "sandbox", stance);
        Assert.True(orders.IsPaused);
        Order("sandbox", stance);
        Assert.False(orders.IsPaused);
    }

    [Fact]
    public void Debug_mode_tells_what_the_computer_players_think()
    {
        Order("debugCommand", new Fields().Put("c", "setDebug").Put("isDebug", true));
        player.Take();
        battle.Run(1);
        var thoughts = player.Take().Where(told => told.Command == "e").ToList();
        // Two sides of five legends make ten messages with "m". Once debug mode is off, ten come
        // with "r".
        Assert.Equal(10, thoughts.Count(thought => thought.Fields.Has("m")));
        Order("debugCommand", new Fields().Put("c", "setDebug").Put("isDebug", false));
        battle.Run(1);
        Assert.Equal(10, player.Take().Count(told => told.Command == "e" && told.Fields.Has("r")));
    }

    [Fact]
    public void A_line_into_the_woods_is_answered_with_the_ground_that_it_covers()
    {
        player.Take();
        // The line asked for runs from (0, 0) to (0, 25). The answer keeps its start but ends at
        // 24.9 or before.
        Order("lineUpdate", new Fields().Put("ax", 0f).Put("ay", 0f).Put("bx", 0f).Put("by", 25f));
        var (command, line) = Assert.Single(player.Take());
        Assert.Equal("lineUpdate", command);
        Assert.Equal(default, line.Point("ax", "ay"));
        Assert.InRange(line.Float("by"), 0, 24.9f);
    }

    void Order(string command, string key, string name) => Order(command, new Fields().Put(key, name));

    void Order(string command, Fields fields) => orders.Take(player, command, fields);

    /// <summary>
    /// Puts one legend on each side, as a list with a single entry.
    /// </summary>
    void Compose(Fields good, Fields bad) =>
        Order("sandbox", new Fields().Put("c", "legends").Put("good", new FieldList().Add(good)).Put("bad", new FieldList().Add(bad)));

    /// <summary>
    /// Add returns the list, so Aggregate can chain it; without items an empty list is sent.
    /// </summary>
    static Fields Legend(string type, int level, string stance, params int[] items) =>
        new Fields()
            .Put("type", type)
            .Put("level", level)
            .Put("stance", stance)
            .Put("items", items.Aggregate(new FieldList(), (list, item) => list.Add(item)));
}
