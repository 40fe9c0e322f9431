/// Where the player's legends are going, on the small map.
public class LegendPathsMiniMap : Component
{
    public void SetPath(Unit unit, Fields data) { }
}
