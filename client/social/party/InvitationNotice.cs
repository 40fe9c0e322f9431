// Tells of an invitation where it isn't shown yet: over the town's menus, and in a match that is played or watched. It runs in every scene.
sealed class InvitationNotice : Component
{
    Party? seen;
    string? invitation;

    protected override void Step()
    {
        var party = State.currentParty.t;
        bool isLoading = TownController.instance == null && Game.instance?.IsReady() != true; // nobody could read it
        if (party == seen || isLoading)
            return;
        seen = party;
        bool isNew = PartyMenu.IsInvited && party.Key != invitation;
        invitation = PartyMenu.IsInvited ? party.Key : null;
        if (isNew && OnboardingManager.HasFinishedOnboarding())
            Tell(party);
    }

    static void Tell(Party party)
    {
        string? name = party.Users![0].Username;
        if (Game.instance is { } game)
            game.infoFeed?.NewInfo(PartyMenu.InvitationFrom(name));
        else if (TownController.instance?.IsAMenuShowing() == true && !Party.IsInLobby())
            PartyMates.Tell(PartyMenu.InvitationFrom(Texts.Verbatim(name)));
    }
}
