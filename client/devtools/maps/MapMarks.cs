// Templates of the pieces that the map editor places.
static class MapMarks
{
    public static SceneObject Waypoint() => new("Waypoint") { new Waypoint() };

    public static SceneObject MapObject() => new("MapObject") { new MapObject(), new MapObjectLook() };
}
