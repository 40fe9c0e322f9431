/*
 * Changes the language while the town is covered by a menu, and expects the sign to read MARKT
 * instead of MARKET as soon as the town is uncovered.
 */
namespace Tests;

public sealed class SignTests : TownVisit
{
    [Fact]
    public void Signs_follow_a_language_that_was_chosen_while_a_menu_covered_the_town()
    {
        Tuner.Load("""{"buildings": {"market": {"title": "Market"}}}""");
        Enter();
        var sign = World.FindAll<TownTextOverlay>().Single(overlay => overlay.textToDisplay == "Market");
        Assert.Equal("MARKET", sign.text.Text);
        FullScreenMenuOptimizer.instance!.Optimize(true);
        Languages.Current = "Deutsch";
        FullScreenMenuOptimizer.instance.Optimize(false);
        Assert.Equal("MARKT", sign.text.Text);
    }
}
