namespace Quorvale.Api.Model;

// How many boxes of one type the player can open.
public class Lootbox : ApiRecord
{
    public string? BoxType { get; set; }
    public int? Count { get; set; }
}
