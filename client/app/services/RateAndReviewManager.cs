using System.Globalization;

// Asks experienced players for a rating every few days, until they have left a review.
public sealed class RateAndReviewManager : Component
{
    public const string HasReviewed = "hasReviewed";

    const string HadFirstCheck = "hadFirstCheck",
        LastReviewCheck = "lastReviewCheck";

    const int MinLevel = 5;
    const double DaysBetween = 5;

    public required RatingAndReviewMenu menu;
    public float timeDelay = 5;

    bool hasReviewed;

    protected override void Created() => hasReviewed = Preferences.GetInt(HasReviewed) == 1;

    public void Setup()
    {
        if (hasReviewed)
            return;
        Log.Debug("Trying to see if user should review");
        After(timeDelay, CheckAccount);
    }

    void CheckAccount()
    {
        if (Addresses.Store == "")
            return; // there is no page for reviews
        if (State.profile.t?.Level is not >= MinLevel || Preferences.GetInt(HadFirstCheck) == 1 && !IsDue())
            return;
        menu.ShowMenu();
        Preferences.Set(HadFirstCheck, 1);
        Preferences.Set(LastReviewCheck, Time.Utc.ToString("o", CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    // Also true if the date of the last request is missing, unreadable or still to come.
    static bool IsDue() =>
        TimeHelpers.Read(Preferences.GetText(LastReviewCheck)) is not { } last || (Time.Utc - last).TotalDays is < 0 or >= DaysBetween;
}
