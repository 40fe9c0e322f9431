// Knows who was in the player's party a moment ago: it tells who has left, and follows the leader into a lobby.
sealed class PartyMates
{
    List<PartyUser> known = [];
    string? knownParty;

    public void Note(Party party)
    {
        List<PartyUser> now = Party.IsInBasicParty() ? [.. party.Users!.Where(IsMate)] : [];
        var gone = known.FindAll(mate => !now.Exists(user => user.Key == mate.Key));
        bool wasInParty = known.Count > 0,
            isBrokenUp = State.currentParty.HasState() && party.Key == null; // else the player has just left it
        if (gone.Count > 0 && (isBrokenUp || party.Key == knownParty))
            Tell(gone);
        if (wasInParty && Party.IsInLobby() && !PartyMenu.IsInvited && !Party.IsPartyLeader())
            FollowIntoLobby();
        (known, knownParty) = (now, party.Key);
    }

    static bool IsMate(PartyUser user) => user.AcceptedInvite == true && user.Key != State.profile.t?.Key;

    static void Tell(List<PartyUser> gone)
    {
        string names = string.Join(", ", gone.Select(mate => Texts.Verbatim(mate.Username)));
        PopUpMessage.ShowMessage(string.Format(Localization.Localize("{0} left the party"), names), Kit.IconNamed("party"));
    }

    static void FollowIntoLobby()
    {
        if (LobbyMenu.instance is not { IsRunning: false } lobby)
            return;
        TownController.instance?.CloseAllMenus(forceClose: true);
        lobby.ShowMenu();
    }
}
