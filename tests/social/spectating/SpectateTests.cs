/*
 * Checks the list of matches that can be watched, and what happens when one of them is pressed.
 * The constructor spawns the screens and initialises their menus, hidden ones too. Open feeds the
 * menu a list made with Match, runs half a second and returns the cards from top to bottom.
 */
namespace Tests;

public sealed class SpectateTests : RestTest
{
    public SpectateTests()
    {
        var screen = new SceneObject("Town")
        {
            new Canvas(),
            SpectateScreen.Create(),
            LoadingMatchScreen.Create(),
            MessagePromptScreen.Create(),
        };
        screen.Spawn();
        foreach (var menu in screen.FindAllBelow<Menu>(withInactive: true))
            menu.Init();
    }

    /// <summary>
    /// The extra fields in more follow the array directly, so they must bring their own leading
    /// comma.
    /// </summary>
    static string Match(string name, int rating, string more = "") =>
        $$"""{"key": "{{name}}", "isMultiplayer": true, "teamAUsers": [{"username": "{{name}}", "trueElo": {{rating}}}] {{more}}}""";

    SpectateCard[] Open(params string[] matches)
    {
        server.Answer = (200, $$"""{"matches": [{{string.Join(",", matches)}}]}""");
        SpectateMenu.instance!.ShowMenu();
        server.Host.Run(0.5f);
        return [.. SpectateMenu.instance.cards.Shown];
    }

    [Fact]
    public void The_matches_of_the_best_are_on_top_and_ranked_ones_above_all()
    {
        // 3665.2 seconds are 61 minutes and 5.2 seconds. Even with the half second that Open runs,
        // it stays below 61:06. Minutes are not carried over into hours.
        string started = Time.Utc.AddSeconds(-3665.2).ToString("O");
        var cards = Open(
            Match("good", 1550),
            Match("best", 1600),
            """{"key": "level", "teamAUsers": [{"username": "alone", "trueElo": 3000}]}""",
            Match("ranked", 1000, $$""", "isRanked": true, "numSpectators": 1, "dateStarted": "{{started}}" """)
        );
        // "level" has the highest rating but is not marked as multiplayer, so it is left out.
        // "ranked" comes first in spite of its 1000.
        Assert.Equal(["ranked", "best", "good"], cards.Select(card => card.teamA.Text));
        Assert.Equal(["1", ""], cards.Take(2).Select(card => card.spectatePanel.Active ? card.specatorCount.Text : ""));
        // No team B was sent, and its rating is shown as 1500.
        Assert.Equal(("1000", "1500", "61:05"), (cards[0].ratingA.Text, cards[0].ratingB.Text, cards[0].gameTime.Text));
    }

    [Theory]
    [InlineData(200, """{"dateFinished": "2026-01-01T00:00:00Z"}""", "Match recently finished.")]
    [InlineData(200, "null", "Unable to spectate match.")]
    [InlineData(404, "", "Unable to spectate match.")]
    public void A_match_that_cannot_be_watched_is_not_loaded(int status, string answer, string told)
    {
        Open(Match("old", 1500));
        // The answer changes between listing and pressing, as when a match ends while the list is
        // open.
        server.Answer = (status, answer);
        server.Host.Press(SpectateMenu.instance!.cards.Shown.Single().spectate.Owner);
        server.Host.Run(0.5f);
        Assert.Equal((told, false), (MessagePrompt.instance!.text.Text, LoadingMatchOverlay.instance!.Owner.Active));
    }
}
