/*
 * Checks the rules for a legend's training points, rating, costs, mastery levels and title. The
 * constructor starts a fresh game and then puts a small table into Tuner.data, from which the
 * expected points and titles follow; a change there changes them. Legend builds a champion from
 * pairs of attribute name and value, where the value may be null.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class LegendRuleTests : GameTest
{
    public LegendRuleTests()
    {
        FreshGame.Start();
        // The entries are chosen for their edge cases: "hidden" has no name, "first" and
        // "vitality" share health, "adept" and "expert" share the minimum 10, and "cursed" starts
        // below zero.
        Tuner.data = Json.Parse(
            """
            {
              "attributes": {"health": {"name": "Health"}, "armor": {"name": "Armor"}, "luck": {"name": "Luck"}, "hidden": {}},
              "masteries": {
                "first": {"name": "Nothing", "attributes": ["health"]},
                "vitality": {"name": "Vitality", "attributes": ["health", "healthRegen"]},
                "guard": {"name": "Guard", "attributes": ["armor"]}
              },
              "masteryLevels": {
                "adept": {"name": "Adept of", "min": 10},
                "pupil": {"name": "Pupil of", "min": 1},
                "expert": {"name": "Expert of", "min": 10},
                "cursed": {"name": "Cursed by", "min": -5}
              }
            }
            """
        );
    }

    static Champion Legend(params (string Name, double? Current)[] stats) =>
        new() { Name = "Ada", Stats = [.. stats.Select(stat => new ChampionStats { Name = stat.Name, Current = stat.Current })] };

    [Fact]
    public void Points_count_whole_hundredths_of_named_attributes()
    {
        // 0.29 × 100 is 28.999999999999996; luck is missing and so one level below an untrained attribute
        var legend = Legend(("health", 0.29), ("armor", 0.01), ("hidden", 0.5));
        // Health gives 29 and armor 1. The nameless "hidden" would add 50 but is left out.
        Assert.Equal(30, Champion.GetTotalTrainingPointsSpent(legend));
        // One less than the points for each of the three named attributes: health 28, armor 0 and
        // the missing luck -1 make 27.
        Assert.Equal(27, Training.GetTrainingLevel(legend));
        Assert.Equal(30 / 350f, Champion.GetRating(legend));
        // Counting the missing luck must not add it to the legend's own list.
        Assert.Equal(3, legend.Stats!.Count);
    }

    [Fact]
    public void A_stat_without_a_value_is_an_error_and_no_smaller_sum() =>
        Assert.ThrowsAny<Exception>(() => Champion.GetTotalTrainingPointsSpent(Legend(("health", null))));

    /// <summary>
    /// One gem is the least price, even for a time of zero or below. Longer waits cost less per
    /// hour: a day takes 232 gems, not 24 × 21 = 504.
    /// </summary>
    [Theory]
    [InlineData(-60, 1)]
    [InlineData(0, 1)]
    [InlineData(119, 1)]
    [InlineData(3600, 21)]
    [InlineData(24 * 3600, 232)]
    public void Skipping_time_costs_gems(int seconds, int gems) => Assert.Equal(gems, Champion.GetGemCostForSkippingTime(seconds));

    /// <summary>
    /// The time grows by about a tenth per level, from 20 seconds to 22 and then 52 at level 10;
    /// level 50 takes 2277 seconds, about 38 minutes.
    /// </summary>
    [Theory]
    [InlineData(0, 20)]
    [InlineData(1, 22)]
    [InlineData(10, 52)]
    [InlineData(50, 2277)]
    public void Each_level_takes_longer(int level, int seconds) => Assert.Equal(seconds, Champion.GetTimeForTrainingLevel(level));

    /// <summary>
    /// 12.5 becomes 12 and 37.5 becomes 38. The armor of 0.9 does not belong to "vitality" and must
    /// not count, and the absent healthRegen does no harm.
    /// </summary>
    [Theory]
    [InlineData(0.125, 12)]
    [InlineData(0.375, 38)]
    [InlineData(null, 0)]
    public void The_level_in_a_mastery_rounds_halves_to_even(double? current, int level) =>
        Assert.Equal(level, Champion.LegendLevelInMastery(Legend(("armor", 0.9), ("health", current)), "vitality"));

    /// <summary>
    /// Level 0 gets no title, although "cursed" starts at -5. At 10 both "adept" and "expert" are
    /// reached, and the later entry wins. Without a mastery name the title is empty.
    /// </summary>
    [Theory]
    [InlineData("Guard", 0, "")]
    [InlineData("Guard", 9, "Pupil of Guard")]
    [InlineData("Guard", 10, "Expert of Guard")]
    [InlineData("", 10, "")]
    [InlineData(null, 10, "")]
    public void The_highest_level_reached_gives_the_title(string? mastery, int level, string title) =>
        Assert.Equal(title, Champion.GetMasteryTitle(mastery, level));

    [Fact]
    public void The_best_attribute_names_the_legend()
    {
        // "unknown" has the highest value but is not in the table, so armor with 12 decides.
        Assert.Equal("Ada Expert of Guard", Champion.GetLegendNameWithTitle(Legend(("health", 0.05), ("armor", 0.12), ("unknown", 1))));
        // Health and armor tie at 5 and health, the first, wins. Of the two masteries with health,
        // the later one gives the name.
        Assert.Equal("Ada Pupil of Vitality", Champion.GetLegendNameWithTitle(Legend(("health", 0.05), ("armor", 0.05))));
        // Luck belongs to no mastery, so the title is empty and the space after the name stays.
        Assert.Equal("Ada ", Champion.GetLegendNameWithTitle(Legend(("luck", 0.5))));
    }
}
