namespace Quorvale.Api.Model;

// The statistics of all legends in a match, as a game server reports them.
public class Statistics : ApiRecord
{
    public List<LegendStatistics>? Legends { get; set; }
}
