// Tells players that they are out of the lobby, if they haven't left it themselves. It runs in every scene: a leader who is back from the
// match can remove somebody who is still there. They read it in the town.
sealed class LobbyFarewell : Component
{
    static bool isLeaving;

    // Who leads the lobby that the player is in; null without one, and for the leader.
    string? leader;

    /// <summary>The player leaves by choice.</summary>
    public static void Expect() => isLeaving = true;

    protected override void Step()
    {
        var party = State.currentParty.t;
        if (Party.IsInLobby() && (Party.IsPartyLeader() || Party.IsInParty()))
        {
            leader = Party.IsPartyLeader() ? null : party.Leader?.Username;
            return;
        }
        if (leader != null && !isLeaving && State.currentParty.HasState()) // without it the player has changed the account
            MessagePrompt.ShowMessage(string.Format(Localization.Localize("You are no longer in {0}'s lobby."), Texts.Verbatim(leader)));
        leader = null;
        isLeaving = false;
    }
}
