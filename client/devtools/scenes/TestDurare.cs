// Makes the river dragon breathe fire or fly past when a key is pressed.
sealed class TestDurare : Component
{
    /// <summary>
    /// In the river scene, whose camera stands at x = -2, this is 8 units left of the middle.
    /// </summary>
    static readonly Vector3 flightStart = new(-10, 2.5f, 0);

    public required Figure anim;

    // Templates.
    public required DragonBreath fireBreath;
    public required DragonGroundBurn groundFire;

    // Where the breath lands.
    Vector3 groundLocation;

    /// <summary>
    /// Stays set after the first C, so the dragon keeps moving right until another C puts it back
    /// at the start.
    /// </summary>
    bool fly;

    // Units per second.
    float speed = 1;

    /// <summary>
    /// The fire itself starts from an event in the animation, not from the key press, so that it
    /// matches the movement.
    /// </summary>
    protected override void FirstStep() => anim.Skeleton.EventReached += OnAnimationEvent;

    protected override void Step()
    {
        if (Input.WasPressed(Keys.A))
        {
            SetGroundPosition();
            anim.Skeleton.Set(0, "Breathfire", loops: false);
            // Without this the skeleton would have no flying loop to return to after the single
            // breath.
            anim.Skeleton.Queue(0, "Fly", loops: true);
        }
        if (Input.WasPressed(Keys.C))
        {
            fly = true;
            Owner.Position = flightStart;
            speed = 3;
        }
        if (fly)
            Owner.Position += new Vector3(speed * Time.Step, 0, 0);
    }

    /// <summary>
    /// Turns the flame of the template towards the target. A way of (2.5, 4) gives about 58
    /// degrees.
    /// </summary>
    public void SetGroundPosition()
    {
        PlaceGroundFire(4);
        var way = groundLocation - fireBreath.Owner.Position;
        fireBreath.mainFire.LocalAngle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }

    void PlaceGroundFire(float height)
    {
        groundLocation = Owner.Position + new Vector3(new FloatRange(2, 3).Pick(), height, 0);
        groundFire.Owner.Position = groundLocation;
    }

    void OnAnimationEvent(string name)
    {
        Log.Info(name);
        if (!name.Equals("spell", StringComparison.OrdinalIgnoreCase))
            return;
        // Picks the landing place before the cloning, because Setup below hands the same location
        // to the burning ground.
        PlaceGroundFire(new FloatRange(0, 0.2f).Pick());
        Log.Info("Dragon fire");
        SceneObject breath = fireBreath.Owner.Clone().Spawn(),
            burning = groundFire.Owner.Clone().Spawn();
        burning.Find<DragonGroundBurn>()!.Setup(groundLocation, Owner);
        breath.Find<DragonBreath>()!.Setup(burning, anim);
    }
}
