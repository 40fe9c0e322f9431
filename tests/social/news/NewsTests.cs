/*
 * Checks when the news menu opens by itself in the town, and what its cards show. Publish replaces
 * the whole list of stories, and IsOpen tells whether the menu is active. What counts is the read
 * date in the profile, the first-session flag, and whether another menu is in the way. State set
 * before Enter is judged on entering the town, later stories when they are published.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class NewsTests : TownVisit
{
    const string Written = "2026-12-20T09:00:00.000Z";

    static void Publish(params News[] stories) => State.allNews.Set(new() { News = [.. stories] });

    static News Story(string content = "", params string[] images) =>
        new()
        {
            Title = "Harvest Moon",
            Content = content,
            DateCreated = Written,
            Images = [.. images],
        };

    static bool IsOpen => LatestNewsMenu.instance!.Owner.IsActive;

    /// <summary>
    /// A story opens the menu if it is newer than the read date or nothing was read yet. Equal
    /// dates do not count as news, and neither does a date that cannot be parsed.
    /// </summary>
    [Theory]
    [InlineData(null, Written, false, true)]
    [InlineData("2026-12-19T09:00:00.000Z", Written, false, true)]
    [InlineData(Written, Written, false, false)]
    [InlineData(null, Written, true, false)]
    [InlineData(null, "yesterday", false, false)]
    [InlineData("2029-12-31T09:00:00.000Z", "2030-01-02T09:00:00.000Z", false, false)] // not before its day
    public void Unread_news_open_by_themselves(string? read, string created, bool isNewPlayer, bool isOpen)
    {
        Allow("\"yesterday\" is no date", "We failed to find a calendar date");
        Publish(new News { Title = "Moon", DateCreated = created });
        State.profile.t!.NewsReadDate = read;
        State.isFirstSession = isNewPlayer;
        Enter();
        Assert.Equal(isOpen, IsOpen);
    }

    [Fact]
    public void A_story_of_tomorrow_hides_no_news_of_today()
    {
        // The first story is not due yet, so the menu opens only if the search goes on to the
        // second one.
        Publish(new News { Title = "Soon", DateCreated = "2030-01-02T09:00:00.000Z" }, Story());
        State.profile.t!.NewsReadDate = "2026-12-19T09:00:00.000Z";
        Enter();
        Assert.True(IsOpen);
    }

    [Fact]
    public void News_wait_while_the_player_is_busy()
    {
        State.profile.t!.NewsReadDate = "";
        Enter();
        TownSettingsMenu.instance!.ShowMenu();
        Publish(Story());
        Assert.False(IsOpen);
        TownSettingsMenu.instance!.CloseMenu();
        Host.Run(0.5f);
        // The menu is checked only after this second Publish, not right after the settings close.
        Publish(Story());
        Assert.True(IsOpen);
    }

    [Fact]
    public void News_wait_until_the_player_has_left_the_title_screen()
    {
        Enter();
        LoginConnectingOverlay.isWaitingForStartOfGameAction = true;
        LoginConnectingOverlay.instance!.ShowMenu();
        Publish(Story());
        Assert.False(IsOpen);
        // Unlike after the settings menu, no new Publish is needed here: the waiting story opens
        // within 2.1 seconds.
        LoginConnectingOverlay.instance.GoToTown();
        Host.Run(2.1f);
        Assert.True(IsOpen);
    }

    [Theory]
    [InlineData("News board")]
    [InlineData("news")]
    public void The_news_can_be_read_whenever_the_player_likes(string door)
    {
        // This read date lies after the stories, so the menu cannot open by itself and only the
        // pressed door can do it.
        State.profile.t!.NewsReadDate = "2027-01-01T00:00:00.000Z";
        Publish(Story("It is round.\n\nWhat to do:\nLook up: there it is."), Story());
        Enter();
        TownCameraController.instance!.gameViewScrollRect.Position = new(0.6f, 0);
        Host.Press(door);
        Host.Run(0.5f);
        var card = LatestNewsMenu.instance!.cards.Shown.First();
        Assert.Equal(2, LatestNewsMenu.instance.cards.Shown.Count());
        Assert.Equal(("HARVEST MOON", "20/12/2026"), (card.title.Text, card.date.Text));
        // A line that ends in a colon becomes a marked-up heading and loses the colon. A colon
        // inside a line leaves it plain text.
        Assert.Contains(">What to do<", card.content.Text);
        Assert.Contains("\nLook up: there it is.", card.content.Text);
        Assert.False(card.imageTransform.IsActive);
        Languages.Current = "Polski";
        // The date is written when the content is set, so the card is filled again after the
        // change of language.
        card.SetNewsContent(Story());
        Assert.Equal("20.12.2026", card.date.Text);
    }
}
