/*
 * Shows a thought above a unit and follows its countdown until it disappears, then asks for one
 * that does not exist.
 */
namespace Tests;

public sealed class ThoughtTests : UnitTest
{
    [Fact]
    public void A_thought_counts_down_and_goes_and_an_unknown_one_never_comes()
    {
        var thought = Create("fighter", 1, 0).Owner.FindBelow<Thought>(withInactive: true)!;
        thought.DisplayThought("Stance_swords", 3, hasCooldown: true);
        var seen = new List<string>();
        // Read after 0.9, 1.8 and 2.7 seconds, when 2.1, 1.2 and 0.3 are left; the text rounds up,
        // hence 3, 2, 1.
        for (int i = 0; i < 3; i++)
        {
            host.Run(0.9f);
            seen.Add(thought.countdownText.Text);
        }
        Assert.Equal(["3", "2", "1"], seen);
        Assert.True(thought.Owner.IsActive);
        host.Run(1.5f);
        Assert.False(thought.Owner.IsActive);
        thought.DisplayThought("unheardOf", 3, hasCooldown: false);
        host.Frame();
        Assert.False(thought.Owner.IsActive);
    }
}
