// Shows an order's icon on the unit that received it.
public sealed class CommandedEffect : Component
{
    static readonly string[] laneSigns = ["LaneMid", "LaneBot", "LaneTop"];

    public required Sprite commandIconImage;

    // It starts to fade after the sum of these, in seconds.
    public float timeToFlyToUnit = 0.3f,
        timeToLingerOnUnit = 0.5f;

    // Opacity per second.
    public float fadeOutSpeed = 0.6f;

    // The horizontal offset of lane icons.
    public float laneOffset = 0.8f;

    Unit? target;
    float t;

    public void Init(Unit target, Picture? sprite, bool shouldFlip)
    {
        this.target = target;
        if (sprite == null || !target.healthBar.Exists())
        {
            Log.Debug("Destroy because no sprite");
            Owner.Destroy();
            return;
        }
        target.healthBar.Owner.FindBelow<CommandedEffect>()?.Owner.DestroyNow(); // one at a time
        Owner.SetParent(target.healthBar.Owner);
        commandIconImage.Picture = sprite;
        OffsetLaneIcons(sprite);
        if (shouldFlip)
            Owner.LocalScale = new(-1, 1, 1);
        Step();
    }

    void OffsetLaneIcons(Picture sprite)
    {
        if (Array.Exists(laneSigns, name => AssetCache.GetCommandIcon(name) == sprite))
            commandIconImage.Owner.LocalPosition += new Vector3(laneOffset, 0, 0);
    }

    protected override void Step()
    {
        if (!target.Exists() || target.isDead)
        {
            Log.Debug("Destroy because no target");
            Owner.Destroy();
            return;
        }
        Owner.Position = target.Owner.Position;
        if (t > timeToFlyToUnit + timeToLingerOnUnit)
        {
            commandIconImage.Color = commandIconImage.Color with { A = commandIconImage.Color.A - fadeOutSpeed * Time.Step };
            if (commandIconImage.Color.A <= 0)
                Owner.Destroy();
        }
        t += Time.Step;
    }

    // The health bar is hidden when its unit dies. The icon must not come back with it.
    protected override void Deactivated() => Owner.Destroy();
}
