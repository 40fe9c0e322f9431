/*
 * Fills the multiplayer menu and keeps it current while it is open. Activation clears the
 * remembered values and refreshes, and after that every step refreshes again, so a change in party
 * or profile shows without any event. Refresh sets the party objects and the rating, then hands
 * over to UpdateLock for the ranked card. Texts are rewritten only when their number differs from
 * the remembered one.
 */
using System.Globalization;

// The ways to play with others.
sealed class MultiplayerSelectMenu : SingleMenu<MultiplayerSelectMenu>
{
    const int DefaultRating = 1500;

    // Ranked matches open with this many wins, or above this level.
    const int WinsForRanked = 0,
        LevelForRanked = 5;

    const float LockedAlpha = 0.2f;

    public required Label rating,
        levelsUntilUnlockText,
        levelUnlocksAt;
    public required SceneObject[] inPartyObjects,
        notInPartyObjects;

    // The card of the ranked matches, and what covers it while they are locked.
    public required Group rankedPanelCanvas;
    public required SceneObject lockPanel;

    // Only for developers.
    public required SceneObject gameServerPicker;

    int? shownRating,
        shownWins;

    protected override void Activated()
    {
        Tracker.Track(Event.menu_multiplayer_select);
        shownRating = shownWins = null; // the language may have changed
        Refresh();
    }

    protected override void Step() => Refresh();

    void Refresh()
    {
        gameServerPicker.Active = QuorvaleSettings.IsDevModeAccess();
        bool isInParty = Party.IsInParty();
        foreach (var part in inPartyObjects)
            part.Active = isInParty;
        foreach (var part in notInPartyObjects)
            part.Active = !isInParty;
        int now = State.profile.t?.TrueElo ?? DefaultRating;
        // A cleared shownRating equals no number, so the first refresh after activation writes the
        // text; the assignment inside the string remembers it.
        if (now != shownRating)
            rating.Text = $"{shownRating = now}";
        UpdateLock();
    }

    void UpdateLock()
    {
        // A missing profile counts as no wins: 0 - 0 = 0 is below 1, so the card is open.
        int winsLeft = WinsForRanked - (State.profile.t?.Wins ?? 0);
        bool isOpen = winsLeft < 1 || State.profile.t?.Level > LevelForRanked;
        rankedPanelCanvas.Alpha = isOpen ? 1 : LockedAlpha;
        rankedPanelCanvas.TakesInput = isOpen;
        lockPanel.Active = !isOpen;
        if (isOpen || winsLeft == shownWins)
            return;
        shownWins = winsLeft;
        string term = winsLeft == 1 ? "WIN {0} GAME TO UNLOCK" : "WIN {0} GAMES TO UNLOCK";
        levelsUntilUnlockText.Text = string.Format(Localization.Localize(term), winsLeft);
        levelUnlocksAt.Text = winsLeft.ToString(CultureInfo.InvariantCulture);
    }
}
