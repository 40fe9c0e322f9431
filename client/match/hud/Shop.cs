/// Where legends buy their items.
public class Shop : Component
{
    public static Shop? instance;

    public void Refresh(bool shouldRefreshCategories) { }
}
