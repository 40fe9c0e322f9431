/*
 * Carries user and game counts, where null means unset, not zero.
 */
namespace Quorvale.Api.Model;

// The server's load.
public class ServerStatusResponse : ApiRecord
{
    public int? NumUsers { get; set; }
    public int? NumGames { get; set; }
    public bool? Success { get; set; }
}
