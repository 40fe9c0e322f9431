// An item flies to the unit that picks it up.
public sealed class PickupItemEffect : Component
{
    const float MinArc = 1,
        MaxArc = 5;

    // The arrival sound plays this many seconds early.
    const float SoundLead = 0.1f;

    // It is sorted as if it were this much nearer to the viewer.
    const float DepthOffset = 10;

    public required Sprite itemImage;

    // Seconds.
    public float timeToFlyToUnit = 0.7f,
        timeToLingerOnUnit = 0.5f,
        timeToAnimateOut = 0.2f;
    public float maxDistanceToFly = 5;

    Unit? target;
    Vector2 source;
    float t,
        arcMultiplier;
    bool hasArrived;

    public void Init(Unit target, int itemId, Vector2 source)
    {
        itemImage.Picture = ItemIcons.Of(itemId, target);
        if (itemImage.Picture == null)
        {
            Log.Debug("Destroy because no sprite");
            Owner.Destroy();
            return;
        }
        Play("CollectItem", source);
        var goal = target.Owner.Position.AsVector2();
        var way = source - goal;
        // A longer way is cut to its last part: from 8 units away, the flight starts 5 units from
        // the unit on the same line. The first sound has already played at the real place.
        if (way.Length() > maxDistanceToFly)
            source = goal + way.Unit * maxDistanceToFly;
        // Half the distance, within the limits: 6 units give 3.
        arcMultiplier = Math.Clamp(Vector2.Distance(source, goal) / 2, MinArc, MaxArc);
        this.target = target;
        this.source = source;
        Play("currencySwoosh", source);
        // Puts the icon in place at once; `target` and `source` must be set by now.
        Step();
    }

    protected override void Step()
    {
        if (!target.Exists() || target.isDead)
        {
            Log.Debug("Destroy because no target");
            Owner.Destroy();
            return;
        }
        float share = MathF.Min(t / timeToFlyToUnit, 1);
        // Reads the unit's position anew, so the item follows a unit that moves.
        var place = Vector2.Lerp(source, target.Owner.Position.AsVector2(), share);
        // The arc is 0 at both ends and peaks halfway at a quarter of `arcMultiplier`, so 3 adds
        // 0.75.
        float height = target.projectileTargetHeight + arcMultiplier * share * (1 - share);
        // Depth comes from the ground position without the height, so the arc does not change the
        // sorting.
        Owner.Position = new(place.X, place.Y + height, (place.Y - DepthOffset) * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
        // `hasArrived` keeps the sound from repeating in later steps.
        if (!hasArrived && t > timeToFlyToUnit - SoundLead)
        {
            hasArrived = true;
            Play("EquipSkin", Owner.Position.AsVector2());
        }
        // With the default times this turns positive after 1.2 s, and the icon is gone at about
        // 1.4 s.
        float shrinking = t - timeToFlyToUnit - timeToLingerOnUnit;
        if (shrinking > 0)
            ItemIcons.Shrink(Owner, MathF.Min(shrinking / timeToAnimateOut, 1));
        t += Time.Step;
    }

    static void Play(string sound, Vector2 place) => SoundManager.PlayRandomSound(sound, new(place, 0));
}
