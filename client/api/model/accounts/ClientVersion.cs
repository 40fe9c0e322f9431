/*
 * Pairs a client version with its creation date as unparsed text.
 */
namespace Quorvale.Api.Model;

public class ClientVersion : ApiRecord
{
    public string? Version { get; set; }
    public string? DateCreated { get; set; }
}
