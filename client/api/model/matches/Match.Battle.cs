namespace Quorvale.Api.Model;

// Rules of the battle that the client goes by too.
public partial class Match
{
    public const int LongestChatLine = 200;

    // How far a unit sees where there is fog.
    public const float Sight = 5.5f;

    // How many status effects of a unit a client is told of.
    public const int StatusSlots = 8;

    // How many items a legend carries.
    public const int InventorySlots = 6;

    // How far a basic attack must reach into the target's body.
    const float Overlap = 0.4f;

    // The fraction of an item's price that selling it returns.
    const float SellShare = 0.6f;

    // How far away a unit may stand to strike a target.
    public static float GetAttackReach(float attackRange, float bodyRadius) => attackRange + bodyRadius - Overlap;

    public static int GetSellValue(float cost) => (int)(cost * SellShare);

    // The owned items that a new one is made of: their price is taken off its own. For a missing part, its own parts count.
    public static List<T> GetOwnedParts<T>(
        IEnumerable<string> parts,
        IEnumerable<T> owned,
        Func<T, string> nameOf,
        Func<string, IEnumerable<string>> partsOf
    )
    {
        List<T> found = [],
            left = [.. owned];
        List<string> wanted = [.. parts];
        while (wanted.Count > 0)
        {
            foreach (var part in left.FindAll(part => wanted.Remove(nameOf(part))))
            {
                found.Add(part);
                left.Remove(part);
            }
            wanted = [.. wanted.SelectMany(partsOf)];
        }
        return found;
    }
}
