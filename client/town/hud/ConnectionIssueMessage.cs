/*
 * Watches for an unbroken loss of the server and shows a notice while it lasts. Create builds the
 * notice beside the component; each fixed step then updates the timer, switches the notice and
 * picks its text, where a certificate fault takes precedence over the general message. A longer
 * outage also sends one tracking event, and a flag in the preferences carries that over to later
 * sessions.
 */
using Quorvale.Api.Client;

// Tells the player that the server has been out of reach for a while.
public sealed class ConnectionIssueMessage : Component
{
    const string HasSubmittedBugReport = "hasSubmittedBugReport";

    public required SceneObject content;
    public required Label reason;

    // Seconds without the server.
    public float timePassedBeforeShowingMessage = 5,
        timePassedBeforeBugReport = 8;

    float timeBeenTryingToConnectFor;
    bool hasSubmittedBugReport;

    public static SceneObject Create()
    {
        var reason = Texts.Body("", Place.Fill(62, 0, 18, 0));
        reason.Label.Weight = Weight.Bold;
        // the title screen covers the town by then; this goes above its loading bar
        var content = new SceneObject("Notice", Place.Bottom(0, 96, 440, 58))
        {
            Kit.Piece("panel"),
            Kit.Icon("warning", Place.Left(16, 0, 34, 34)),
            reason,
        };
        // The component and the notice are siblings, so switching the notice off leaves the
        // component's own object active.
        return new("Connection issue", Place.Fill())
        {
            new Canvas { Order = InFrontWhileConnecting.Front + 1 },
            new ConnectionIssueMessage { content = content, reason = reason.Label },
            content,
        };
    }

    protected override void Activated()
    {
        content.Active = false;
        timeBeenTryingToConnectFor = 0;
        hasSubmittedBugReport = Preferences.GetInt(HasSubmittedBugReport) == 1;
    }

    protected override void FixedStep()
    {
        // One online step sets the count back to 0: with the default thresholds, outages of 4
        // seconds each never show the notice, however many follow.
        timeBeenTryingToConnectFor = ApiClient.IsOnline() ? 0 : timeBeenTryingToConnectFor + Time.FixedStep;
        content.Active = timeBeenTryingToConnectFor > timePassedBeforeShowingMessage;
        if (content.Active)
            reason.Text = ApiClient.certificateFault is { } fault
                ? Localization.Localize(fault)
                : Localization.Localize("The server is out of reach. We keep trying!");
        if (timeBeenTryingToConnectFor <= timePassedBeforeBugReport || hasSubmittedBugReport)
            return;
        hasSubmittedBugReport = true;
        Tracker.TrackOnce(Event.api_connection_issue_message_shown);
        Preferences.Set(HasSubmittedBugReport, 1);
        Preferences.Save();
    }
}
