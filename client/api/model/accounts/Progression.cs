namespace Quorvale.Api.Model;

// The player's unlocked buildings and tutorial progress.
public class Progression : ApiRecord
{
    // The account levels that bring a key.
    public static readonly int[] keyLevels = [2, 4, 6, 8, 10];

    // Unspent keys for unlocking buildings.
    public int? Keys { get; set; }

    public int? KeysTotal { get; set; }
    public string? LastTutorialStepFinished { get; set; }
    public List<string>? UnlockedBuildings { get; set; }
}
