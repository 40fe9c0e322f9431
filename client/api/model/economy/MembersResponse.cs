/*
 * Carries a list of memberships as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class MembersResponse : ApiRecord
{
    public List<Member>? Members { get; set; }
}
