// A light that circles a unit at the distance of its body.
public sealed class Wisp : Effect
{
    public required OrbitalWisp orbitalWisp;

    // The middle of the orbit.
    public required SceneObject followTransform;

    public override void Init(Fields data)
    {
        if (Game.FindUnit(data.Int("t", -1)) is not { } circled)
            return;
        followTransform.LocalPosition = new(0, circled.projectileTargetHeight, 0);
        orbitalWisp.radius = circled.bodyRadius;
        orbitalWisp.BringIn();
    }
}
