/*
 * Carries a list of emotes as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class GetAllEmotesResponse : ApiRecord
{
    public List<Emote>? Emotes { get; set; }
}
