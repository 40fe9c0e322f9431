/*
 * Carries a list of loadouts as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class LoadoutsResponse : ApiRecord
{
    public List<Loadout>? Loadouts { get; set; }
}
