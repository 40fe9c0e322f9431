// Shows a bought item beside the unit's health bar while it waits to be picked up.
public sealed class BuyItemEffect : Component
{
    // Left of the level badge, so that it hides no face.
    static readonly Vector3 place = new(-1.1f, 0.2f, -5);

    public required Sprite itemImage;

    // Seconds.
    public float timeToFlyToUnit = 0.3f,
        timeToLingerOnUnit = 0.5f,
        timeToAnimateOut = 0.2f;

    Unit? target;
    int itemId;
    float t;
    bool isAnimatingOut;

    public void Init(Unit target, int itemId)
    {
        this.target = target;
        this.itemId = itemId;
        itemImage.Picture = ItemIcons.Of(itemId, target);
        if (itemImage.Picture == null || !target.healthBar.Exists())
        {
            Log.Debug("Destroy because no sprite");
            Owner.Destroy();
            return;
        }
        Owner.SetParent(target.healthBar.Owner);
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
        Owner.LocalPosition = place;
        float shrinking = t - timeToFlyToUnit - timeToLingerOnUnit;
        if (shrinking > 0)
        {
            isAnimatingOut = true;
            ItemIcons.Shrink(Owner, MathF.Min(shrinking / timeToAnimateOut, 1));
        }
        else if (!isAnimatingOut && t > timeToFlyToUnit && !IsWaiting(target))
        {
            isAnimatingOut = true;
            timeToLingerOnUnit = t;
        }
        t += Time.Step;
    }

    // The health bar is hidden when its unit dies. The icon must not come back with it.
    protected override void Deactivated() => Owner.Destroy();

    bool IsWaiting(Unit buyer)
    {
        foreach (var item in buyer.inventory)
            if (item.id == itemId && !item.hasBeenPickedUp)
                return true;
        return false;
    }
}
