/*
 * Wraps the listed game servers; the list is null, not empty, until set.
 */
namespace Quorvale.Api.Model;

public class GameServersResponse : ApiRecord
{
    public List<GameServer>? GameServers { get; set; }
}
