// Marks the ground where a spell will strike, and fills up until the impact. Blue for the player's team, red for the enemy.
public sealed class CastMark : Effect
{
    const float OutlineOpacity = 0.75f,
        FillOpacity = 0.3f;

    // The outline and the filling below it have a radius or a length of 1.
    public required SceneObject shape;

    // Fills only along its length.
    public bool isWay;

    // Grows with the filling, in colours of its own.
    public Sprite? light;

    // Seconds that it stays visible after the impact.
    public float fading = 0.2f;

    Unit? caster;
    Color color;

    // Seconds from the start of the cast: until the launch, until the impact, and elapsed so far.
    float delay,
        time,
        passed;

    // "f" is the caster, "l" and "d" are the seconds until the launch and the impact, "a" is the direction, "w" and "h" are the size.
    public override void Init(Fields data)
    {
        caster = Game.FindUnit(data.Int("f"));
        color = caster?.isOwnedByUser == true ? SideTint.Own : SideTint.Enemy;
        delay = data.Float("l");
        time = data.Float("d");
        passed = 0;
        Owner.LocalAngles = default; // the shape itself is turned, below the ground's perspective
        shape.LocalAngle = data.Float("a") * 180 / MathF.PI;
        shape.LocalScale = new(data.Float("w"), data.Float("h"), 1);
        base.Init(data);
    }

    protected override void Step()
    {
        passed += Time.Step;
        if (passed < delay && (!caster.Exists() || caster.isDead || caster.IsStunned()))
            passed = time; // the cast was interrupted
        if (passed >= time + fading)
        {
            ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        float done = MathF.Min(passed / time, 1),
            left = 1 - MathF.Max(0, passed - time) / fading;
        var edge = shape.Children[0];
        var filling = shape.Children[1];
        edge.Find<Sprite>()!.Color = color.Fade(OutlineOpacity * left);
        filling.Find<Sprite>()!.Color = color.Fade(FillOpacity * left);
        filling.LocalScale = new(done, isWay ? 1 : done, 1);
        if (light == null)
            return;
        light.Color = Color.White.Fade(left);
        light.Owner.LocalScale = filling.LocalScale;
    }
}
