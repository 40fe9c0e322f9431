// Flies a bought item from the shop into its slot.
sealed class ShopToInventoryAnimation : Component
{
    // With the shop closed, the flight starts this many canvas units above the slot.
    const float Height = 160;

    public required InventorySlot slot;

    Vector3 startPosition;

    public static SceneObject Create(int itemID, InventorySlot slot)
    {
        var flight = new ShopToInventoryAnimation { slot = slot };
        string? prefab = Tuner.GetItemParameter(Tuner.itemIdToNameMap.GetValueOrDefault(itemID, ""), "prefab").Text;
        return new("Purchase", Place.Center(44, 44))
        {
            new Canvas { Order = 10 },
            new Image
            {
                Picture = AssetCache.GetInventory(prefab),
                KeepsAspect = true,
                IsTouchable = false,
            },
            flight,
            new Animator
            {
                IsInRealTime = true,
                Start = "Fly",
                States =
                {
                    new("Fly", 0.65f)
                    {
                        { "", Aspect.Scale, 0, 1.5f, Ease.Overshoot, 0, 0.2f },
                        { "", Aspect.Scale, 1.5f, 1, Ease.In, 0.3f },
                        { flight.Travel, 0, 1, Ease.Smooth, 0.2f, 0.6f },
                        { 0.55f, EarlySoundPlay },
                        { 0.65f, flight.FinishedAnimation },
                    },
                },
            },
        };
    }

    protected override void Created()
    {
        var shelf = Shop.instance?.selectedItem.selectedItemImage.Owner;
        startPosition = shelf is { IsActive: true } ? shelf.ToWorld(new(shelf.Rect.Center, 0)) : slot.Owner.ToWorld(new(0, Height, 0));
    }

    void Travel(float share) => Owner.Position = Vector3.Lerp(startPosition, slot.Owner.ToWorld(new(slot.Owner.Rect.Center, 0)), share);

    static void EarlySoundPlay() =>
        SoundManager.PlaySoundInterface("ItemPurchaseSlotBounce", priority: 110, SoundManager.MIXER_GROUP.UI, 0.4f);

    void FinishedAnimation()
    {
        slot.PlayBounce();
        Owner.Destroy();
    }

    // Happens when another unit is selected or the match ends.
    protected override void Deactivated() => Owner.Destroy();
}
