// Offers to watch a beginner's first steps, when somebody has just begun the tutorial.
sealed class SpectateTutorialPopup : Component
{
    const float Refreshing = 4;

    public required SceneObject card;
    public required Label title;
    public required Button joinButton;

    protected override void Activated()
    {
        // Hidden on every opening, so that an offer from the last visit does not show before a new
        // answer arrives.
        card.Active = false;
        Every(Refreshing, UpdateSpectateTutorial, 0);
    }

    protected override void Deactivated() => CancelAll();

    void UpdateSpectateTutorial() =>
        MatchApi.GetRecentMatchesTutorialJustStarted(Offer, (_, message) => Log.Info($"No tutorial to watch: {message}"));

    /// <summary>
    /// The answer can come after the screen is gone, hence the first check. An answer without
    /// matches leaves the card as it is; otherwise only the first match is offered.
    /// </summary>
    void Offer(MatchesResponse? answer)
    {
        if (IsDestroyed || answer?.Matches is not [var match, ..])
            return;
        string? beginner = match.TeamAUsers?.FirstOrDefault()?.Username;
        // A missing name is formatted as empty text.
        title.Text = string.Format(Localization.Localize("Watch tutorial {0}"), beginner);
        joinButton.Action = () => SpectateMenu.Spectate(match.Key);
        card.Active = true;
    }
}
