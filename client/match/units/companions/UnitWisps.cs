// Small lights that hover around a unit's bones, and are hidden when the unit is.
public sealed class UnitWisps : Component
{
    const int amount = 5;

    // Times the size of the drawing.
    const float wispSize = 0.5f;

    public required Unit unit;
    public required SceneObject wisp;

    protected override void FirstStep()
    {
        var bones = unit.skeletalAnimation!.Skeleton.Bones.ToArray();
        for (int i = 0; i < amount; i++)
        {
            var one = wisp.Clone();
            one.LocalScale = new(wispSize * Dice.Between(0.9f, 1.1f));
            one.Find<WispAI>()!.point = Dice.Pick(bones);
            Owner.Add(one);
        }
    }

    protected override void Step()
    {
        foreach (var one in Owner.Children)
            one.Active = unit is { Hidden: false, isDead: false };
    }
}
