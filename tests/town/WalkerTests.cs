/*
 * Checks how owned legends walk about the town: where they come in, how far apart they keep, where
 * the loadout gathers and what survives an absence. Tests give the records with Own before Enter
 * opens the town, then mostly let simulated seconds pass with Host.Run and compare places or
 * goals. A second Own while the town is open plays a purchase or a sale, because it states the
 * whole set anew.
 */
using Quorvale;

namespace Tests;

public sealed class WalkerTests : TownVisit
{
    const float Gate = -28.3f,
        Lighthouse = 28.7f;

    static readonly DateTime noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void New_legends_come_through_the_gate_and_gather_without_standing_in_each_other()
    {
        string[] all = ["a", "b", "c", "d", "e", "f", "g", "h"];
        State.loadout.Set(
            new()
            {
                Top = "a",
                Jun = "b",
                Mid = "c",
                Sup = "d",
                Adc = "e",
            }
        );
        Own(all);
        Enter();
        Assert.All(all, key => Assert.InRange(PlaceOf(key).X, Gate - 1.5f, Gate + 9));

        Host.Run(7);
        AssertApart(all[..5].Select(key => PlaceOf(key).X), 1); // on their way they go in single file

        Host.Run(50);
        Assert.All(all[..5], key => Assert.InRange(PlaceOf(key).X, -8, 8));
        // Goals are checked once a second for 120 seconds, so a later choice that falls within 1.5
        // of another legend's goal is caught too.
        for (int second = 0; second < 120; second++, Host.Run(1))
            AssertApart(all.Select(key => Walker(key).agent.Destination.X), 1.5f);
    }

    static void AssertApart(IEnumerable<float> places, float least)
    {
        // Sorting puts neighbours side by side, so only adjacent gaps need a check: 3, 1 and 2.5
        // become 1, 2.5 and 3 with gaps 1.5 and 0.5. Fewer than two places leave no gap and pass.
        float[] row = [.. places.Order()];
        Assert.All(row.Zip(row.Skip(1), (left, right) => right - left), gap => Assert.InRange(gap, least, float.MaxValue));
    }

    [Fact]
    public void A_bought_legend_is_welcomed_at_the_gate()
    {
        Own("a");
        Enter();
        Host.Run(8);
        TownUnit.IncrementNumUnitsToReceive();
        Own("a", "b");
        Host.Run(3);
        Assert.True(PopUpMessage.instance!.Owner.IsActive);
        Assert.True(Camera.Main!.Region.Contains(PlaceOf("b")));
        Assert.Equal(0, Preferences.GetInt("numUnitsToReceive"));
    }

    [Fact]
    public void No_newcomer_stays_at_the_gate_whatever_its_goal()
    {
        Own("a");
        Enter();
        for (int i = 0; i < 60; i++)
        {
            // Each round drops the last newcomer and brings a fresh one. No time runs before the
            // check, so it compares the goal with the spot where the newcomer appears.
            Own("a", $"new{i}");
            Assert.NotEqual(PlaceOf($"new{i}"), Walker($"new{i}").agent.Destination);
        }
    }

    [Fact]
    public void A_legend_added_to_the_loadout_goes_to_the_altar_and_a_sold_one_leaves()
    {
        Own("a", "b");
        Enter();
        Host.Run(40);
        Assert.NotInRange(PlaceOf("a").X, -3.5f, 3);

        State.loadout.Set(new() { Mid = "a" });
        // Taken before the sale, since the object itself is asked afterwards whether it was
        // destroyed.
        var sold = Walker("b").Owner;
        Own("a");
        Host.Run(60);
        Assert.InRange(PlaceOf("a").X, -6.2f, 4.4f);
        Assert.Equal((1, true), (TownUnits.instance!.townUnits.Count, sold.IsDestroyed));
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(25, false)]
    public void Legends_are_where_they_were_unless_the_player_was_away_for_long(int minutes, bool isSame)
    {
        string[] all = ["a", "b", "c"]; // one may come to its old place by chance
        Own(all);
        Enter(utc: noon);
        Host.Run(40);
        var places = all.Select(PlaceOf).ToList();
        Scenes.Add("Elsewhere", () => []);
        Scenes.Load("Elsewhere");
        Host.Frame();

        Enter(utc: noon.AddMinutes(minutes));
        // False means that at least one of the three is half a unit or more from its old place,
        // not that all are.
        Assert.Equal(isSame, all.Zip(places).All(pair => Vector2.Distance(PlaceOf(pair.First), pair.Second) < 0.5f));
        Assert.All(all, key => Assert.NotInRange(PlaceOf(key).X, Lighthouse - 1, Lighthouse + 1));
    }

    [Fact]
    public void A_walker_always_knows_the_newest_record_of_its_legend()
    {
        Own("a");
        Enter();
        var newer = Legend("a");
        newer.Experience = 7;
        State.champions.Set(new() { ["a"] = newer });
        Assert.Same(newer, Walker("a").champion);
    }

    [Fact]
    public void A_frame_in_which_nobody_decides_anything_allocates_nothing()
    {
        Own("a", "b", "c", "d", "e", "f", "g", "h");
        Enter();
        Host.Run(10);
        Assert.Equal(0, Allocations.During(() => Host.Frame()));
    }
}
