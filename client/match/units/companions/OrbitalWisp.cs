// A light that orbits its object. The axis drifts, so no two orbits are alike.
public sealed class OrbitalWisp : Component
{
    // Degrees a second.
    const float rotationSpeed = 80;

    // The visible light.
    public required SceneObject wisp;
    public Trail? trail;
    public Particles? particleTrail;

    // Game units.
    public float radius = 2;

    float offset;
    Quaternion wispRotation = Quaternion.Identity;

    protected override void FirstStep() => offset = Dice.Between(0, 1000);

    protected override void Step()
    {
        var axis = PerlinNoise3D(Time.Now).Unit;
        wispRotation *= Quaternion.CreateFromAxisAngle(axis, rotationSpeed * Time.Step * MathF.PI / 180);
        wisp.LocalPosition = Vector3.Transform(new(radius, 0, 0), wispRotation);
    }

    Vector3 PerlinNoise3D(float t) =>
        new Vector3(Noise.At(t, offset), Noise.At(t, offset + 100), Noise.At(t, offset + 200)) - new Vector3(0.5f);

    // Call after its object has jumped, so that no trail is drawn across the gap.
    public void BringIn()
    {
        trail?.Clear();
        particleTrail?.Clear();
        wisp.LocalPosition = default;
    }
}
