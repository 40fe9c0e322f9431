/// Where legends buy their items.
public class Shop : Component
{
    /// <summary>
    /// Can be null. The item cards look it up at each press and do nothing without it.
    /// </summary>
    public static Shop? instance;

    public void Open() { }

    public void SelectItem(int key, bool isBuyMode) { }

    public void DeselectItem() { }

    public void Refresh(bool shouldRefreshCategories) { }
}
