// A light that orbits its object. The axis drifts, so no two orbits are alike.
public sealed class OrbitalWisp : Component
{
    // Degrees a second.
    const float rotationSpeed = 80;

    // How far the axis moves through the noise in a second.
    const float axisRateOfChange = 1;

    // The share of the distance to its place on the orbit that the light covers in a second.
    const float wispCatchupRate = 100;

    // Where it appears; its parent if none is given.
    public SceneObject? orbitAround;

    // The visible light.
    public required SceneObject wisp;
    public Trail? trail;
    public Particles? particleTrail;

    // Game units.
    public float radius = 2;

    Vector3 axis = Vector3.UnitY;
    Quaternion wispRotation = Quaternion.Identity;

    // Where in the noise this light begins, so that no two orbits are alike.
    float offset;

    protected override void FirstStep()
    {
        orbitAround ??= Owner.Parent;
        if (orbitAround.Exists())
            wisp.Position = orbitAround.Position;
        offset = Dice.Whole(0, 10000);
    }

    protected override void Step()
    {
        axis = PerlinNoise3D(Time.Now + offset).Unit;
        wispRotation *= Quaternion.CreateFromAxisAngle(axis, rotationSpeed * Time.Step * MathF.PI / 180);
        var wispEndPoint = Vector3.Cross(axis, Vector3.UnitZ).Unit * radius;
        var goal = Owner.ToWorld(Vector3.Transform(wispEndPoint, wispRotation));
        wisp.Position = Vector3.Lerp(wisp.Position, goal, MathF.Min(1, Time.Step * wispCatchupRate));
    }

    // Reads three rows of the noise. They lie between whole numbers, where the noise is always 0.5: the axis would become zero and the
    // light would jump.
    Vector3 PerlinNoise3D(float t)
    {
        float u = axisRateOfChange * t + offset;
        return new Vector3(Noise.At(u, 1.5f), Noise.At(u, 100.5f), Noise.At(u, 1000.5f)) - new Vector3(0.5f);
    }

    // Call after its object has jumped, so that no trail is drawn across the gap.
    public void BringIn()
    {
        trail?.Clear();
        particleTrail?.Clear();
        wisp.LocalPosition = default;
    }
}
