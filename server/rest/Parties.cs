using Quorvale.Api.Model;

namespace Quorvale.Server;

// Players who enter matches together with a shared loadout. `PartyBook` manages the membership.
sealed class Parties(World world)
{
    readonly PartyBook book = world.Parties;

    public Party Mine(Call call) => book.Of(call.Me) ?? new();

    public PartyInviteResponse Invite(Call call)
    {
        var guest = world.Players.Find(call["userKey"]) ?? throw BadCall.Missing("player");
        var party = book.JoinedBy(call.Me);
        // who invites somebody by whom they have been invited accepts
        if (book.JoinedBy(guest) is { } theirs && PartyBook.User(theirs, call.Me) is { AcceptedInvite: false } && !book.HasCompany(call.Me))
        {
            book.Enter(theirs, call.Me);
            return new() { Party = theirs, Success = true };
        }
        string? reason =
            guest == call.Me ? "You are here already"
            : !world.Presence.IsOnline(guest) ? "This player is not here right now"
            : book.HasCompany(guest) || (guest.IsSimulated && book.JoinedBy(guest) != null) ? "This player is in a party already"
            : guest.IsSimulated && world.Presence.IsTaken(guest) ? "This player is in a match already"
            : party != null && book.IsFull(party) ? "There is no room left"
            : null;
        if (reason == null)
        {
            book.DeclineSeen(call.Me);
            book.Invite(party ?? book.Begin(call.Me, isLobby: false), guest);
        }
        return new()
        {
            Party = Mine(call),
            Success = reason == null,
            ReasonForFailure = reason,
        };
    }

    public Party Accept(Call call)
    {
        if (book.TakeAnswered(call.Me) is { } party)
            book.Enter(party, call.Me);
        return Mine(call);
    }

    public Party Decline(Call call)
    {
        if (book.TakeAnswered(call.Me) is { } party)
            book.Remove(party, call.Me.Key);
        return Mine(call);
    }

    // Also declines an invitation: the client shows an invited player inside the lobby already.
    public SuccessResponse Leave(Call call)
    {
        if (book.Of(call.Me) is { } party)
            book.Remove(party, call.Me.Key);
        return Answers.Okay;
    }

    // Nothing to do here: every authenticated call marks its player as online.
    public SuccessResponse HeartBeat(Call call) => Answers.Okay;
}
