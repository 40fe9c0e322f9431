using Quorvale.Ui;

// A place for an item: one of those that a legend carries, or a part of another in the shop.
public sealed class InventorySlot : Component
{
    // Canvas units for one unit of the effects.
    const float SparkSize = 95;

    // Of what still lies in the base.
    static readonly Color awaited = "#FF9F8F";

    public required Image item,
        highlight;

    // Shows with what the legend has yet to fetch.
    public required SceneObject sparkle;

    // Unseen while the item is on its way.
    public required Group hand;
    public required Animator anim;

    bool isPurchased = true;
    SceneObject? shopAnim;

    public static SceneObject Create(Place place, Action? tapped = null)
    {
        var hand = new Group();
        SceneObject item =
                new("Item", Place.Fill(6, 6, 6, 6))
                {
                    new Image { KeepsAspect = true, IsTouchable = false },
                },
            highlight = new("Highlight", Place.Fill()) { new Image(Kit.PieceNamed("slot-selected")) { IsTouchable = false } },
            sparkle = Kit.Icon("home", Place.TopRight(-8, -9, 20, 20));
        item.Add(sparkle);
        highlight.Active = item.Active = sparkle.Active = false;
        var bounce = new Animator
        {
            IsInRealTime = true,
            States = { new("ItemSlamTransition", 0.35f) { { "Hand", Aspect.Scale, 1.8f, 1, Ease.Overshoot } } },
        };
        return new("Slot", place)
        {
            Kit.Piece("slot"),
            new QuorvaleButton(tapped),
            new InventorySlot
            {
                item = item.Image,
                highlight = highlight.Image,
                sparkle = sparkle,
                hand = hand,
                anim = bounce,
            },
            bounce,
            highlight,
            new SceneObject("Hand", Place.Fill()) { hand, item },
        };
    }

    public void SwapSprite(Picture? picture) => item.Picture = picture;

    // Whether the legend has picked it up.
    public void SwapColor(bool purchaseState)
    {
        if (purchaseState == isPurchased)
            return;
        isPurchased = purchaseState;
        item.Color = isPurchased ? Color.White : awaited;
        sparkle.Active = !isPurchased;
    }

    public void PlayNewPurchase(int itemID)
    {
        ResetBounce();
        shopAnim = ShopToInventoryAnimation.Create(itemID, this);
        Owner.Parent!.Parent!.Add(shopAnim);
    }

    protected override void Step() => hand.Alpha = shopAnim.Exists() ? 0 : 1;

    public void PlayBounce()
    {
        shopAnim = null;
        anim.Play("ItemSlamTransition");
        if (EffectsManager.GetGeneralEffect("InventorySparks") is not { } sparks)
            return;
        sparks.SetParent(Owner, keepWorldPlacement: false);
        sparks.LocalScale = new(SparkSize);
    }

    public void ResetBounce()
    {
        shopAnim?.Destroy();
        shopAnim = null;
    }
}
