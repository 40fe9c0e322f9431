namespace Quorvale.Api.Model;

// What every legend did in a match, as a game server reports it.
public class Statistics : ApiRecord
{
    public List<LegendStatistics>? Legends { get; set; }
}
