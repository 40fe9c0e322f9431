// Flies a bought item from the shop into its slot: it pops out, travels, pops in and slams down.
public sealed class ShopToInventoryAnimation : Component
{
    public enum State
    {
        PopOut = 1,
        Travel,
        PopIn,
        Slam,
    }

    // With the shop closed, the flight starts this many canvas units above the slot.
    const float Height = 160;

    // Canvas units per game unit of the spark effect.
    const float SparkSize = 95;

    // Seconds.
    const float timeToDestination = 0.4f,
        DestroyDelay = 0.1f;

    public required Image item;

    State state;
    InventorySlot? slot;
    Vector3 startPosition;

    // The share of the way that it has travelled.
    float t;

    Vector3 endPosition => slot!.Owner.ToWorld(new(slot.Owner.Rect.Center, 0));

    public static SceneObject Create()
    {
        var item = new Image { KeepsAspect = true, IsTouchable = false };
        var flight = new ShopToInventoryAnimation { item = item };
        return new("Purchase", Place.Center(44, 44))
        {
            new Canvas { Order = 10 },
            item,
            flight,
            new Animator
            {
                IsInRealTime = true,
                Start = "Fly",
                States =
                {
                    new("Fly", 0.65f)
                    {
                        { 0, () => flight.state = State.PopOut },
                        { "", Aspect.Scale, 0, 1.5f, Ease.Overshoot, 0, 0.2f },
                        { 0.2f, () => flight.state = State.Travel },
                        { "", Aspect.Scale, 1.5f, 1, Ease.In, 0.3f },
                        { 0.55f, flight.EarlySoundPlay },
                        { 0.6f, () => flight.state = State.PopIn },
                        { 0.65f, flight.FinishedAnimation },
                    },
                },
            },
        };
    }

    public void CreateNewItem(int itemID, InventorySlot newSlot)
    {
        item.Picture = ItemIcons.Of(itemID);
        slot = newSlot;
        var shelf = Shop.instance?.selectedItem.selectedItemImage.Owner;
        startPosition = shelf is { IsActive: true } ? shelf.ToWorld(new(shelf.Rect.Center, 0)) : slot.Owner.ToWorld(new(0, Height, 0));
        Owner.Position = startPosition;
    }

    protected override void Step()
    {
        if (state != State.Travel || !slot.Exists())
            return;
        t = MathF.Min(t + Time.RealStep / timeToDestination, 1);
        Owner.Position = Vector3.Lerp(startPosition, endPosition, t);
    }

    public void EarlySoundPlay() =>
        SoundManager.PlaySoundInterface("ItemPurchaseSlotBounce", priority: 110, SoundManager.MIXER_GROUP.UI, 0.4f);

    public void FinishedAnimation()
    {
        state = State.Slam;
        if (slot.Exists())
        {
            Sparkle(slot);
            slot.PlayBounce();
            item.Color = Color.Clear; // the slot shows it now
        }
        Owner.Destroy(DestroyDelay);
    }

    static void Sparkle(InventorySlot slot)
    {
        if (EffectsManager.GetGeneralEffect("InventorySparks") is { } sparks)
        {
            sparks.SetParent(slot.Owner, keepWorldPlacement: false);
            sparks.LocalScale = new(SparkSize);
        }
        else
            Log.Warning("Failed to make UI sparks");
    }

    // Happens when another unit is selected or the match ends.
    protected override void Deactivated() => Owner.Destroy();
}
