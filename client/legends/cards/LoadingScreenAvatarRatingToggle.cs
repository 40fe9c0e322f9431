/// <summary>Hides the rating on a legend's card, for matches that do not show ratings.</summary>
sealed class LoadingScreenAvatarRatingToggle : Component
{
    public required SceneObject ratingPanel;

    public void HideRating() => ratingPanel.Active = false;
}
