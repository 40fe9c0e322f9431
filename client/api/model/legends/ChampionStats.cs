namespace Quorvale.Api.Model;

// One attribute of a legend that can be trained.
public class ChampionStats : ApiRecord
{
    public string? Name { get; set; }

    // `AttributeLevel` turns it into a level.
    public double? Current { get; set; }

    public double? MinTrainable { get; set; }
    public double? MaxTrainable { get; set; }
    public double? Value { get; set; }
}
