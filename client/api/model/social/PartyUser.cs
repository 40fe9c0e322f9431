/*
 * Describes one party member; `Party.IsInParty` needs the player's own entry to have
 * `AcceptedInvite` true.
 */
namespace Quorvale.Api.Model;

public class PartyUser : ApiRecord
{
    public string? Key { get; set; }
    public string? Username { get; set; }
    public bool? AcceptedInvite { get; set; }
    public bool? IsReady { get; set; }
}
