/// The player's legends as they walk about the town.
public class TownUnits : Component
{
    public static TownUnits? instance;

    public void Init() { }
}
