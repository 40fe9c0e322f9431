using Quorvale.Api.Client;

// The banner that shows while the REST server does not answer.
public sealed class ConnectionWithApiTroublePanel : Component
{
    public required Animator connectionPanelAnimator;

    protected override void Step()
    {
        connectionPanelAnimator.Set("HasIssue", ApiClient.wasLastMessageTimeout);
        if (ApiClient.wasLastMessageTimeout && QuorvaleSettings.IsDevModeAccess())
            Tracker.TrackOnce(Event.api_connection_timeout);
    }
}
