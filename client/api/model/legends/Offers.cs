namespace Quorvale.Api.Model;

// The legends in the tavern.
public class Offers : ApiRecord
{
    // In seconds.
    public int? TimeTillRefresh { get; set; }

    public List<Champion>? Champions { get; set; }
}
