namespace Quorvale.Api.Model;

// A campaign with its levels, in the order in which they are played.
public class CampaignData : ApiRecord
{
    public List<Level>? Levels { get; set; }
    public string? Name { get; set; }
}
