// Small lights that gather around a unit's bones, and are hidden when the unit is.
public sealed class UnitWisps : Component
{
    const int amount = 4;

    // How far a light strays from its point, in game units.
    const float meetingPointsRadius = 0.3f;

    // The size of a light, and the share by which they differ.
    public const float wispSize = 0.21012f;
    const float SizeVariation = 0.1f;

    // In front of the figure.
    const float Depth = -4;

    public required Unit unit;
    public required SceneObject wisp;

    // Where lights gather besides the bones.
    public List<Vector3> meetingPoints = [];

    protected override void FirstStep()
    {
        foreach (var bone in unit.skeletalAnimation!.Skeleton.Bones)
            meetingPoints.Add(new(bone.Position, 0));
        for (int i = 0; i < amount && meetingPoints.Count > 0; i++)
            Owner.Add(Create(Dice.Pick(meetingPoints)));
    }

    protected override void Step()
    {
        foreach (var light in Owner.Children)
            light.Active = unit is { Hidden: false, isDead: false };
    }

    SceneObject Create(Vector3 point)
    {
        var light = wisp.Clone();
        light.LocalScale = new(Size, Size, Size);
        light.LocalPosition = point + new Vector3(Stray, Stray, Stray + Depth);
        light.Find<WispAI>()!.Setup(point, meetingPointsRadius);
        return light;
    }

    static float Size => wispSize * Dice.Between(1 - SizeVariation, 1 + SizeVariation);

    static float Stray => Dice.Between(-meetingPointsRadius, meetingPointsRadius);
}
