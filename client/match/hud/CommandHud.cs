using Quorvale.Analytics;

// The panel at the lower edge: gold, the selected legend's things and its way home, and the shop.
public sealed partial class CommandHud : Component
{
    public static CommandHud? instance;

    // Serves with the shop open and closed.
    public required HudProfileDisplay hudProfileDisplay;
    public required StatusEffectPanel currentStatusEffectPanel;

    // Follows what is open: "IsShopOpen", "IsUnitSelected", "IsBuyPanelOpen" and "IsSellPanelOpen".
    public required Animator shopAnimator;

    public required TeleportSpellButton teleportButton;
    public required SceneObject returnHomeButton;

    // Lets go of the steered legend while its player shops.
    public required SceneObject cancelControlling;

    public required Image shopButtonImage;
    public required Picture openShopSprite,
        closeShopSprite;
    public FlashingStoreReminder? shopButtonAnimator;
    public InventoryItem? inventoryItem;

    public bool isShopping { get; private set; }

    bool isBuyPanelOpen,
        isSellPanelOpen;

    public HudProfileDisplay hudProfileDisplayWhenShopNotOpen => hudProfileDisplay;

    public StatusEffectPanel CurrentStatusEffectPanel => currentStatusEffectPanel;

    public bool IsShopping() => isShopping;

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    protected override void FirstStep()
    {
        BuildItemStrip();
        CloseShop();
        ShowState();
        shopAnimator.Advance(1);
    }

    protected override void Step()
    {
        ShowState();
        var unit = UserInterface.instance?.selectedUnit;
        bool isOwn = HudProfileDisplay.IsOwnLegend(unit),
            isOnItsWay = isOwn && (unit!.IsInReturnHomeObjective() || unit.IsTeleporting());
        teleportButton.Owner.Active = isOnItsWay && !unit!.isDead;
        returnHomeButton.Active = isOwn && !isOnItsWay;
    }

    void ShowState()
    {
        shopAnimator.Set("IsShopOpen", isShopping);
        shopAnimator.Set("IsUnitSelected", UserInterface.instance?.selectedUnit != null);
        shopAnimator.Set("IsBuyPanelOpen", isBuyPanelOpen);
        shopAnimator.Set("IsSellPanelOpen", isSellPanelOpen);
        shopButtonAnimator?.isInShop = isShopping;
    }

    // Another unit was selected.
    public void Setup()
    {
        HideSellWindow(); // its item was somebody else's
        if (UserInterface.instance?.selectedUnit is { } unit)
            teleportButton.Init(unit);
    }

    public void HudShopButton()
    {
        Tracker.Track(Event.command_open_shop_hud);
        if (isShopping)
            CloseShop();
        else
            OpenShop();
    }
}
