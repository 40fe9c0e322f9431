/// <summary>Asks for a star rating and sends happy players to the store's review page.</summary>
public sealed class RatingAndReviewMenu : Component
{
    /// <summary>Ratings up to this many stars count as unhappy.</summary>
    public int minStarRequirement = 3;

    public required Label headerText,
        subtitleText,
        rateButtonText;

    /// <summary>From left to right.</summary>
    public required Image[] stars;

    static readonly Color unlit = Color.Black.Fade(0.65f);

    /// <summary>
    /// Stays 0 until the first SetStar, so Created darkens all the stars.
    /// </summary>
    int currentStarRating;

    protected override void Created() => LightStars();

    /// <summary>
    /// RatingScreen leaves the object inactive, so it is switched on before its opening animation
    /// plays.
    /// </summary>
    public void ShowMenu()
    {
        Owner.Active = true;
        Owner.Find<Animator>()!.Play("OpenMenu");
    }

    /// <summary>
    /// Counts from 1, as RatingScreen passes it. With the minimum at 3, SetStar(4) lights stars[0]
    /// to stars[3] and takes the happy branch, while SetStar(3) takes the other.
    /// </summary>
    public void SetStar(int starIndex)
    {
        currentStarRating = starIndex;
        if (IsHappy)
        {
            headerText.Text = Localization.Localize("We're glad you're liking it!");
            subtitleText.Text = Localization.Localize("It would mean a lot to us if you gave us a nice review!");
            rateButtonText.Text = Localization.Localize("RATE NOW");
        }
        else
        {
            headerText.Text = Localization.Localize("Can you tell us how to improve?");
            rateButtonText.Text = Localization.Localize("SEND FEEDBACK");
        }
        // The names must match the states that RatingScreen adds to the animator, because those
        // also make the rate button appear.
        Owner.Find<Animator>()!.Trigger(IsHappy ? "SelectedHigh" : "SelectedLow");
        LightStars();
    }

    void LightStars()
    {
        for (int i = 0; i < stars.Length; i++)
            stars[i].Color = i < currentStarRating ? Color.White : unlit;
    }

    bool IsHappy => currentStarRating > minStarRequirement;

    public void RateNow()
    {
        if (IsHappy)
            BringUpStore();
        CloseMenu();
    }

    /// <summary>
    /// The mark is stored when the link is opened, not when a review is written, which this code
    /// cannot know.
    /// </summary>
    static void BringUpStore()
    {
        LinkToStores.OpenLink();
        Preferences.Set(RateAndReviewManager.HasReviewed, 1);
        Preferences.Save();
    }

    public void RemindMeLater() => CloseMenu();

    public void TapBlockerButton() => CloseMenu();

    public void CloseMenu() => Owner.Active = false;
}
