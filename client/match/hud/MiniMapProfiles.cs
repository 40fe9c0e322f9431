/// The legends' faces on the small map.
public class MiniMapProfiles : Component
{
    public void InjectPossibleNewProfile(Unit unit) { }
}
