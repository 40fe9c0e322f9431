using System.Globalization;
using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api.Model;

// The ways to play with others. Ranked matches are open to everybody.
sealed class MultiplayerSelectMenu : SingleMenu<MultiplayerSelectMenu>
{
    const int DefaultRating = 1500;

    public required Label rating;
    public required SceneObject[] inPartyObjects;

    // Only for developers.
    public required SceneObject gameServerPicker;

    int shownRating;

    protected override void Activated()
    {
        Tracker.Track(Event.menu_multiplayer_select);
        gameServerPicker.Active = QuorvaleSettings.IsDevModeAccess();
        Refresh();
    }

    protected override void Step() => Refresh();

    void Refresh()
    {
        bool isInParty = Party.IsInParty();
        foreach (var part in inPartyObjects)
            part.Active = isInParty;
        int now = State.profile.t?.TrueElo ?? DefaultRating;
        if (now != shownRating)
            rating.Text = (shownRating = now).ToString(CultureInfo.InvariantCulture);
    }
}
