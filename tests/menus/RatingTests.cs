/*
 * Checks when a player is asked to rate the game and where the answer leads. IsAsked runs a new
 * manager for a little over five seconds and reports whether the menu came up. Level and stored
 * preferences decide that, so the tests set them first.
 */
using Quorvale;

namespace Tests;

public sealed class RatingTests : InterfaceTest
{
    readonly RatingAndReviewMenu menu;

    public RatingTests()
    {
        menu = Show(RatingScreen.Create()).Find<RatingAndReviewMenu>()!;
        Addresses.Store = "https://quorvale.example/get";
    }

    // Whether the player is asked some seconds after the town has opened.
    bool IsAsked()
    {
        var manager = new RateAndReviewManager { menu = menu };
        canvas.Add(manager);
        manager.Setup();
        host.Run(5.1f);
        bool isAsked = menu.Owner.IsActive;
        // Closed again, so the menu doesn't stay open after the check.
        menu.CloseMenu();
        return isAsked;
    }

    /// <summary>
    /// The test clock stands at noon on 1 January 2030. Five days earlier is noon on 27 December: a
    /// check at 13:00 is an hour too recent, one at 11:59 is a minute past due. A date that can't
    /// be read counts as due.
    /// </summary>
    [Theory]
    [InlineData(4, 0, null, false)]
    [InlineData(5, 0, null, true)]
    [InlineData(5, 1, "2029-12-27T13:00:00Z", false)]
    [InlineData(5, 1, "2029-12-27T11:59:00Z", true)]
    [InlineData(5, 1, "27.12.2029 mittags", true)]
    public void Who_knows_the_game_is_asked_every_five_days(int level, int hadFirstCheck, string? last, bool isAsked)
    {
        State.profile.t = new() { Level = level };
        Preferences.Set("hadFirstCheck", hadFirstCheck);
        Allow("\"27.12.2029 mittags\" is no date");
        if (last != null)
            Preferences.Set("lastReviewCheck", last);
        Assert.Equal(isAsked, IsAsked());
        // Being asked stores the present time, from which the next five days count.
        Assert.Equal(isAsked, Preferences.GetText("lastReviewCheck").StartsWith("2030-01-01T12:00:"));
    }

    [Theory]
    [InlineData(3, "SEND FEEDBACK", 0)]
    [InlineData(4, "RATE NOW", 1)]
    public void Who_likes_the_game_is_sent_to_the_store_and_never_asked_again(int stars, string button, int hasReviewed)
    {
        State.profile.t = new() { Level = 9 };
        menu.ShowMenu();
        host.Run(0.3f);
        host.Press($"Star {stars}");
        Assert.Equal(stars, menu.stars.Count(star => star.Color == Color.White));
        host.Press(button);
        Assert.Equal(
            (false, hasReviewed, hasReviewed),
            (menu.Owner.IsActive, host.OpenedAddresses.Count, Preferences.GetInt("hasReviewed"))
        );
        // Four stars set hasReviewed, and that alone keeps the manager quiet, as level 9 is high
        // enough.
        Assert.Equal(stars == 3, IsAsked());
    }
}
