/*
 * Wraps lobbies as `Party` objects, since a lobby is a kind of party.
 */
namespace Quorvale.Api.Model;

public class LobbiesList : ApiRecord
{
    public List<Party>? Lobbies { get; set; }
}
