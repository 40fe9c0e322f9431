/*
 * Carries campaigns that name their levels by id only, in a list that may be null.
 */
namespace Quorvale.Api.Model;

public class CampaignList : ApiRecord
{
    public List<Campaign>? Campaigns { get; set; }
}
