// The sign of an order, at the unit that got it.
public sealed class CommandedEffect : Component
{
    static readonly string[] laneSigns = ["LaneMid", "LaneBot", "LaneTop"];

    public required Sprite commandIconImage;

    // Seconds before it fades, in two parts.
    public float timeToFlyToUnit = 0.3f,
        timeToLingerOnUnit = 0.5f;

    // Opacity a second.
    public float fadeOutSpeed = 0.6f;

    // Signs of lanes stand this far to the side.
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
}
