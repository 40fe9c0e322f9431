/// Shows an item that a legend carries, and sells it.
public class InventoryItem : Component
{
    public void SelectItem(int key) { }
}
