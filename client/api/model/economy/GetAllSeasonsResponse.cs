/*
 * Wraps the seasons for SeasonApi.GetAllSeasons; the list may be null.
 */
namespace Quorvale.Api.Model;

public class GetAllSeasonsResponse : ApiRecord
{
    public List<Season>? Seasons { get; set; }
}
