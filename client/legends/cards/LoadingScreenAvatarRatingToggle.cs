/// <summary>Takes the rating off a legend's card, in matches that keep it to themselves.</summary>
sealed class LoadingScreenAvatarRatingToggle : Component
{
    public required SceneObject ratingPanel;

    public void HideRating() => ratingPanel.Active = false;
}
