/*
 * Sends thousands of units, shots, blows and payments to a running game and checks that their
 * number and size on the screen stay within limits. The first test also removes some of them, to
 * show that a full battlefield takes in newcomers again. Both name the log messages they expect or
 * tolerate before they start.
 */
namespace Tests;

// The match server of a stranger may send anything. The game goes on, and the log tells once what it has turned down.
public sealed class HostileServerTests : EffectTest
{
    const int Endless = 3000;
    const string ManyCopies = "Probably something wrong with effect";

    [Fact]
    public void Endless_units_and_shots_stop_appearing_once_the_battlefield_is_full()
    {
        Expect("The battlefield is full");
        Allow(ManyCopies);
        // The three kinds get separate ids, 1 to 3000, 3001 to 6000 and 6001 to 9000, so that none
        // replaces another.
        for (int i = 1; i <= Endless; i++)
        {
            Say("u", Newcomer(i, "fighter"));
            Say("u", Newcomer(Endless + i, "creepMelee"));
            Say("p", new Fields().Put("id", 2 * Endless + i).Put("p", 1).Put("s", 1).Put("t", -1).Put("m", 0.1f).Put("tx", 9f));
        }
        host.Frame();
        Assert.Equal((20, 300), (game.legends.Count, game.units.Count));
        Assert.InRange(game.projectiles.Count, 100, 1000);
        Assert.InRange(World.Count, 400, 1000);

        // whoever leaves makes room
        Say("d", new Fields().Put("id", Endless + 1).Put("ir", true));
        host.Frame();
        // The list is a copy, as destroying a shot may change the collection that is being walked
        // through.
        game.projectiles.Values.ToList().ForEach(shot => shot.Owner.DestroyNow());
        // The id 12000 has not been used above, so finding it proves that a new unit was let in.
        Say("u", Newcomer(Endless * 4, "creepMelee"));
        Assert.Contains(Endless * 4, game.units.Keys);

        static Fields Newcomer(int id, string prefab) =>
            new Fields()
                .Put("id", id)
                .Put("prefab", prefab)
                .Put("class", prefab)
                .Put("x", 1f)
                .Put("y", 1f)
                .Put("l", 0.1f)
                .Put("h", 9f)
                .Put("m", 9f);
    }

    // Each number looks for a free place above the others.
    [Fact]
    public void Endless_blows_and_riches_still_leave_something_to_see()
    {
        Allow(ManyCopies, "The battlefield is full");
        Create("fighter", 1, 0);
        for (int i = 0; i < Endless; i++)
        {
            Say("tick", new Fields().Put("id", 1).Put("amount", int.MaxValue).Put("per", 0.1f).Put("crit", true));
            Say("c", new Fields().Put("id", 1).Put("g", int.MaxValue).Put("b", int.MaxValue).Put("lh", true));
        }
        host.Frame();
        Assert.All(All<WorldText>(), text => Assert.InRange(text.Block.Size, 0, 1));
    }
}
