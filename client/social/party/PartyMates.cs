// Knows who was in the player's party a moment ago, and who was invited: it tells who has left or isn't coming, and follows the leader into
// a lobby.
sealed class PartyMates
{
    List<PartyUser> known = [];
    string? knownParty;

    public void Note(Party party)
    {
        List<PartyUser> now = Party.IsInBasicParty() ? [.. party.Users!.Where(user => user.Key != State.profile.t?.Key)] : [];
        var gone = known.FindAll(other => !now.Exists(user => user.Key == other.Key));
        bool wasInParty = known.Exists(IsMate),
            isBrokenUp = State.currentParty.HasState() && party.Key == null, // else the player has just left it
            isSame = party.Key == knownParty;
        if (isBrokenUp || isSame)
            Tell("{0} isn't coming", gone.FindAll(user => !IsMate(user)));
        if (isBrokenUp || isSame || PartyMenu.IsInvited) // nobody is invited who still has company
            Tell("No longer in the party: {0}", gone.FindAll(IsMate));
        if (wasInParty && Party.IsInLobby() && !PartyMenu.IsInvited && !Party.IsPartyLeader())
            FollowIntoLobby();
        (known, knownParty) = (now, party.Key);
    }

    static bool IsMate(PartyUser other) => other.AcceptedInvite == true;

    static void Tell(string news, List<PartyUser> gone)
    {
        if (gone.Count == 0)
            return;
        string names = string.Join(", ", gone.Select(user => Texts.Verbatim(user.Username)));
        Tell(string.Format(Localization.Localize(news), names));
    }

    // At the top, where it covers no line that is being written.
    public static void Tell(string news) => PopUpMessage.ShowMessage(news, Kit.IconNamed("party"), edge: PopUpMessage.EdgeToStickTo.TOP);

    static void FollowIntoLobby()
    {
        if (LobbyMenu.instance is not { IsRunning: false } lobby)
            return;
        TownController.instance?.CloseAllMenus(forceClose: true);
        lobby.ShowMenu();
    }
}
