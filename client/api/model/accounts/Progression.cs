namespace Quorvale.Api.Model;

// What the player has opened in the town.
public class Progression : ApiRecord
{
    // Keys left to open buildings with.
    public int? Keys { get; set; }

    public int? KeysTotal { get; set; }
    public string? LastTutorialStepFinished { get; set; }
    public List<string>? UnlockedBuildings { get; set; }
}
