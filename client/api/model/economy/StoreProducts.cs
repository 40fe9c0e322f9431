namespace Quorvale.Api.Model;

// What the test store has on sale for the player.
public class StoreProducts : ApiRecord
{
    public List<StoreProduct>? Products { get; set; }
}
