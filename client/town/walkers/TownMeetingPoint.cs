// A place that legends and animals walk to.
public sealed class TownMeetingPoint : Component
{
    public enum MeetingPoint
    {
        LEFT_ENTRANCE,
        RIGHT_ENTRANCE,
        PLAY,
        MARKET,
        TRAINING,
        HALL,
        RECRUIT,
        UNIVERSITY,
        NEWS,
        NATURE,
        BLACKSMITH,
        MAGECIRCLE,
        DOJO,
        GYM,
        PROFILE,
        HALLOFFAME,
    }

    public required MeetingPoint meetingPoint;

    // Idle legends may pick it as their goal.
    public bool isGatheringPoint;

    // Radius in game units.
    public float size = 1;

    public Vector2 Place => Owner.Position.AsVector2();

    public static SceneObject Create(Json point) =>
        new SceneObject(point["kind"].Text!)
        {
            new TownMeetingPoint
            {
                meetingPoint = Enum.Parse<MeetingPoint>(point["kind"].Text!),
                isGatheringPoint = point["gathering"].IsTrue,
                size = point["radius"].Number,
            },
        }.At(point["x"].Number, point["y"].Number);
}
