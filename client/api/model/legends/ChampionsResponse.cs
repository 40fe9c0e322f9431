/*
 * Carries a list of legends as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class ChampionsResponse : ApiRecord
{
    public List<Champion>? Champions { get; set; }
}
