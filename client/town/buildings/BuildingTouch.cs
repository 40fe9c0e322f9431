// Chases the birds away from a building that the player touches.
sealed class BuildingTouch : Component
{
    // The building's own meeting point.
    public required TownMeetingPoint.MeetingPoint point;

    static BirdManager? birdManager => BirdManager.instance;

    public void OnTouch() => birdManager?.CheckBuildingsPressed(point);
}
