/*
 * Carries the outcome of a party invitation, with a reason if it failed.
 */
namespace Quorvale.Api.Model;

public class PartyInviteResponse : ApiRecord
{
    public Party? Party { get; set; }
    public bool? Success { get; set; }
    public string? ReasonForFailure { get; set; }
}
