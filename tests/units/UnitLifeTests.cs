/*
 * Follows units from creation through recall, death and return to removal. Messages go in through
 * Say or Walk, and the tests compare two things that can differ: the list game.units, keyed by id,
 * and the unit's object in the world. Checks without a host.Run before them demand that the
 * message takes effect at once.
 */
namespace Tests;

public sealed class UnitLifeTests : UnitTest
{
    [Fact]
    public void A_fallen_legend_lies_until_a_goal_brings_it_back_at_once()
    {
        var legend = Create("fighter", 1, 0);
        Say("u", new Fields().Put("id", 1).Put("teleporting", true));
        host.Run(0.5f);
        Say("respawn", new Fields().Put("id", 1).Put("t", 8f));
        // An update with health but no goal must not wake the dead. Six seconds later, still short
        // of the 8 in the respawn message, the legend lies there and its recall is over.
        Say("u", new Fields().Put("id", 1).Put("h", 50f).Put("r", 0f).Put("st", 1f));
        host.Run(6);
        Assert.Equal((true, false, "Death"), (legend.isDead, legend.isTeleporting, legend.skeletalAnimation!.Skeleton.Current(0)!.Name));
        // A goal does revive it, and puts it at -9 at once, although the walk is given half a
        // second. Otherwise it would be seen gliding across the field.
        Walk(legend, -9, 0.5f);
        Assert.Equal((false, -9), (legend.isDead, legend.position.X));
        Assert.Same(legend, game.units[1]);
    }

    [Fact]
    public void Every_legend_that_stands_about_does_something_else_now_and_then()
    {
        var units = Tuner.Section("units");
        // The legends come from the tuning data, so one that is added there is tested too.
        string[] legends = [.. units.Keys.Where(key => units[key]["isChampion"].Number == 1)];
        Assert.NotEmpty(legends);
        var standing = legends.Select((legend, i) => Create(legend, i + 1, 0)).ToList();
        var seen = standing.Select(_ => new HashSet<string?>()).ToList();
        // Looks 80 times in 40 seconds. The raw animation name is taken, because Animation would
        // report the different ways to stand as one.
        for (int i = 0; i < 80; i++)
        {
            host.Run(0.5f);
            foreach (var (unit, poses) in standing.Zip(seen))
                poses.Add(unit.GetCurrentAnimationName());
        }
        Assert.All(seen, poses => Assert.Equal(["Idle", "Stand"], poses.Order()));
    }

    [Fact]
    public void Fallen_creeps_lie_a_while_but_leave_the_unit_list_at_once()
    {
        var creep = Create("creepMelee", 1, 0);
        Say("d", new Fields().Put("id", 1).Put("d", true));
        // The list is empty before any frame has run, while the body stays: it is there after 9
        // seconds and gone after 10.1.
        Assert.Empty(game.units);
        host.Run(9);
        Assert.Equal((true, "Death"), (creep.Exists(), creep.skeletalAnimation!.Skeleton.Current(0)!.Name));
        host.Run(1.1f);
        Assert.False(creep.Exists());
    }

    [Fact]
    public void A_unit_that_dies_in_the_air_comes_down()
    {
        var legend = Create("fighter", 1, 0);
        Say("u", new Fields().Put("id", 1).Put("k", 1f));
        host.Run(0.5f);
        // Halfway through the flight the legend is between 1 and 1.4 high. Death must not freeze
        // it there: 0.6 seconds later it is exactly on the ground.
        Assert.InRange(legend.Owner.Y, 1, 1.4f);
        Say("respawn", new Fields().Put("id", 1).Put("t", 8f));
        host.Run(0.6f);
        Assert.Equal(0, legend.Owner.Y);
    }

    [Fact]
    public void A_recall_ends_in_standing_whether_it_is_given_up_or_lands()
    {
        var legend = Create("fighter", 1, 0);
        var calling = new Fields().Put("id", 1).Put("teleporting", true);
        Say("u", calling);
        host.Run(2);
        // The missing teleporting entry means that the recall was given up.
        Say("u", new Fields().Put("id", 1));
        Assert.Equal((false, "Stand"), (legend.IsTeleporting(), Animation(legend)));
        Say("u", calling);
        // Stops 0.2 seconds before the end, so that the landing message meets a legend that is
        // still channeling. With the teleport flag the position jumps to -3 without a frame.
        host.Run(legend.currentTPTimeRemaining - 0.2f);
        Assert.True(legend.IsInTeleportChannelAnimation());
        Walk(legend, -3, 0.1f, more: data => data.Put("teleport", true));
        Assert.Equal((-3, "Land"), (legend.position.X, Animation(legend)));
        host.Run(1);
        Assert.Equal("Stand", Animation(legend));
    }

    [Fact]
    public void Only_what_the_server_removes_for_good_takes_own_legends_off_the_field()
    {
        Create("fighter", 1, 0);
        Create("magician", 2, 5, isOwn: false);
        // Without the remove flag the same message takes away the enemy but leaves the player's
        // own legend in the list.
        foreach (int id in new[] { 1, 2 })
            Say("d", new Fields().Put("id", id));
        Assert.Equal([1], game.units.Keys);
        Say("d", new Fields().Put("id", 1).Put("remove", true));
        Assert.Empty(game.units);
    }

    [Fact]
    public void Another_template_under_a_known_id_is_another_unit()
    {
        var creep = Create("creepMelee", 1, 0);
        // The id is taken, but by a creep. The old object has to be destroyed, or two units would
        // answer to the same id.
        var tower = Create("tower", 1, 3);
        Assert.True(creep.IsDestroyed);
        Assert.IsType<Tower>(tower);
    }

    [Fact]
    public void Commands_that_create_no_unit_leave_nothing_behind()
    {
        Expect("Unable to find prefab for: unheardOf");
        int before = World.FindAll<Unit>().Count;
        Say("u", new Fields().Put("id", 1).Put("x", 2f).Put("l", 0.5f)); // for a unit that was never created
        Say("u", new Fields().Put("id", 1).Put("prefab", "unheardOf"));
        // The prefab is valid but the team is a word instead of a number, so the command fails
        // midway. The count of units in the world shows that no half-made one remains, which the
        // empty list alone would not.
        Assert.Throws<CommandException>(() => Say("u", new Fields().Put("id", 1).Put("prefab", "fighter").Put("tm", "left")));
        host.Frame();
        Assert.Empty(game.units);
        Assert.Equal(before, World.FindAll<Unit>().Count);
    }
}
