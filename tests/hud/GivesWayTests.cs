/*
 * Crowds units behind the parts of the screen listed in CoversFight.All and reads how opaque those
 * parts are. Parts of type GivesWay may fade to about 0.6, while the others must stay at 1. One
 * test uses a fixed row of units, the other a run of random crowds that must not push the player's
 * legend out of the middle either.
 */
using Quorvale.Desktop;

namespace Tests;

public sealed class GivesWayTests : InputTest
{
    /// <summary>
    /// The lowest alpha among the groups on the part's own element, or 1 if it has none. Groups on
    /// its parents are not counted.
    /// </summary>
    static float OpacityOf(CoversFight part) => part.Owner.Components.OfType<Group>().Select(group => group.Alpha).DefaultIfEmpty(1).Min();

    [Fact]
    public void A_message_shows_who_fights_behind_it_and_no_control_fades()
    {
        for (int i = 0; i < 7; i++) // so many that the view cannot avoid them all
            Create(10 + i, "hero", new(i * 2 - 6, 2.8f));
        Host.Run(2);
        Do("kill", new Fields().Put("kUnit", "creep").Put("kName", "A").Put("vUnit", "tower").Put("vName", "B"));
        Host.Run(1);
        var (messages, controls) = (
            CoversFight.All.FindAll(part => part is GivesWay),
            CoversFight.All.FindAll(part => part is not GivesWay)
        );
        // Assert.All passes on an empty list, so the presence of messages needs its own check.
        Assert.NotEmpty(messages);
        Assert.All(messages, message => Assert.InRange(OpacityOf(message), 0.6f, 0.7f));
        Assert.All(controls, control => Assert.Equal(1, OpacityOf(control)));
    }

    [Fact]
    public void No_crowd_drives_the_own_legend_from_the_middle_or_hides_a_control()
    {
        // The fixed seed repeats the same crowds in each run. The upper bound of Next is
        // exclusive: 1 to 7 foes, each at most 2 from the middle on either axis.
        var dice = new Random(1);
        for (int crowd = 0; crowd < 20; crowd++)
        {
            var foes = Enumerable.Range(10, dice.Next(1, 8)).ToList();
            var middle = new Vector2(dice.Next(-7, 8), dice.Next(-4, 5));
            foreach (int foe in foes)
                Create(foe, "hero", middle + new Vector2(dice.Next(-2, 3), dice.Next(-2, 3)));
            for (int moment = 0; moment < 4; moment++)
            {
                Host.Run(0.5f);
                Assert.True(ScreenMoments.IsInMiddleHalf(Game.units[Hero]), $"{foes.Count} foes around {middle}");
                Assert.All(CoversFight.All, part => Assert.True(OpacityOf(part) >= (part is GivesWay ? 0.6f : 1), part.Owner.Name));
            }
            foreach (int foe in foes)
                Do("d", new Fields().Put("id", foe).Put("d", true));
        }
    }
}
