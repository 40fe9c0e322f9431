// An item slot, in a legend's inventory or among an item's components and upgrades in the shop.
public sealed class InventorySlot : Component
{
    // The tint of an item that still waits in the base.
    static readonly Color notPickedUpColor = "#FF9F8F";

    public required Image item,
        highlight;

    // Marks an item that the legend has not picked up yet.
    public required SceneObject sparkle;

    // Hides the item while the purchase animation flies to the slot.
    public required Group itemGroup;
    public required Animator anim;

    // The item's name in the tables; null if the slot is empty or hides its item.
    public string? itemKey;

    bool isPurchased = true;
    ShopToInventoryAnimation? shopAnim;

    public static SceneObject Create(Place place, Action? tapped = null)
    {
        var itemGroup = new Group();
        SceneObject item =
                new("Item", Place.Fill(6, 6, 6, 6))
                {
                    new Image { KeepsAspect = true, IsTouchable = false },
                },
            highlight = new("Highlight", Place.Fill()) { new Image(Kit.PieceNamed("slot-selected")) { IsTouchable = false } },
            sparkle = Kit.Icon("home", Place.TopRight(-8, -9, 20, 20));
        sparkle.Add(new IconBounce { bounceSpeed = 8, bounceDistance = 3 });
        item.Add(sparkle);
        highlight.Active = item.Active = sparkle.Active = false;
        var bounce = new Animator
        {
            IsInRealTime = true,
            States = { new("ItemSlamTransition", 0.35f) { { "Hand", Aspect.Scale, 1.8f, 1, Ease.Overshoot } } },
        };
        var slot = new InventorySlot
        {
            item = item.Image,
            highlight = highlight.Image,
            sparkle = sparkle,
            itemGroup = itemGroup,
            anim = bounce,
        };
        return new("Slot", place)
        {
            Kit.Piece("slot"),
            new QuorvaleButton(tapped),
            slot,
            bounce,
            highlight,
            new SceneObject("Hand", Place.Fill()) { itemGroup, item },
            CustomTooltip.Create(slot.Describe),
        };
    }

    string Describe() => itemKey == null || !item.Owner.IsActive ? "" : ItemTexts.Describe(itemKey, isWaiting: !isPurchased);

    public void SwapSprite(Picture? picture) => item.Picture = picture;

    // `purchaseState` is whether the legend has picked the item up.
    public void SwapColor(bool purchaseState)
    {
        if (purchaseState == isPurchased)
            return;
        isPurchased = purchaseState;
        item.Color = isPurchased ? Color.White : notPickedUpColor;
        sparkle.Active = !isPurchased;
    }

    public void PlayNewPurchase(int itemID)
    {
        ResetBounce();
        var flight = ShopToInventoryAnimation.Create();
        Owner.Parent!.Parent!.Add(flight);
        shopAnim = flight.Find<ShopToInventoryAnimation>()!;
        shopAnim.CreateNewItem(itemID, this);
    }

    protected override void Step() => itemGroup.Alpha = shopAnim.Exists() ? 0 : 1;

    public void PlayBounce()
    {
        shopAnim = null;
        anim.Play("ItemSlamTransition");
    }

    public void ResetBounce()
    {
        itemGroup.Owner.LocalScale = Vector3.One;
        if (shopAnim.Exists())
            shopAnim.Owner.Destroy();
        shopAnim = null;
    }
}
