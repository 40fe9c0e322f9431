/*
 * Lists progress level by level under a campaign's name; either may be null.
 */
namespace Quorvale.Api.Model;

public class CampaignProgress : ApiRecord
{
    public List<LevelProgress>? Levels { get; set; }
    public string? Name { get; set; }
}
