/*
 * Holds the player's boxes by type and looks up in the shared state how many of a type there are,
 * giving 0 when the list, the type or its count is missing.
 */
namespace Quorvale.Api.Model;

public class Lootboxes : ApiRecord
{
    public List<Lootbox>? Boxes { get; set; }

    public static int GetNumberOfLootBoxesOfType(string type) => State.lootBoxes.t.Boxes?.Find(box => box.BoxType == type)?.Count ?? 0;
}
