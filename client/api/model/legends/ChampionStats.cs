namespace Quorvale.Api.Model;

// One attribute of a legend that can be trained.
public class ChampionStats : ApiRecord
{
    public string? Name { get; set; }

    // One point is 0.01: 0.01 is untrained, 1.01 is level 100.
    public double? Current { get; set; }

    public double? MinTrainable { get; set; }
    public double? MaxTrainable { get; set; }
    public double? Value { get; set; }
}
