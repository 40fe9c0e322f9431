// The bottom panel: gold, the selected legend's profile and items, the recall button and the shop.
public sealed partial class CommandHud : SingleComponent<CommandHud>
{
    // Used whether the shop is open or closed.
    public required HudProfileDisplay hudProfileDisplay;
    public required StatusEffectPanel currentStatusEffectPanel;

    // Its parameters are "IsShopOpen", "IsUnitSelected", "IsBuyPanelOpen" and "IsSellPanelOpen".
    public required Animator shopAnimator;

    public required TeleportSpellButton teleportButton;
    public required SceneObject returnHomeButton;

    // The button that releases the controlled legend while the shop is open.
    public required SceneObject cancelControlling;

    public required Image shopButtonImage;
    public required Picture openShopSprite,
        closeShopSprite;

    // The shop button's caption while the shop is closed, and its light while it is open.
    public required SceneObject translatedText;
    public required Image shopButtonHighlight;

    public FlashingStoreReminder? shopButtonAnimator;
    public InventoryItem? inventoryItem;

    public bool isShopping { get; private set; }

    // The legend that the player steered until the shop opened, and steers again after it.
    Unit? steered;

    bool isBuyPanelOpen,
        isSellPanelOpen;

    public HudProfileDisplay hudProfileDisplayWhenShopNotOpen => hudProfileDisplay;

    public StatusEffectPanel CurrentStatusEffectPanel => currentStatusEffectPanel;

    public bool IsShopping() => isShopping;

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
        shopButtonAnimator?.SetReminder(isShopping);
    }

    // Called when another unit is selected.
    public void Setup()
    {
        HideSellWindow(); // it showed the previous unit's item
        if (UserInterface.instance?.selectedUnit is { } unit)
            teleportButton.Init(unit, SpellButton.Type.TELEPORT, null, isFullInit: true);
    }

    public void StartTeleport() => teleportButton.StartTeleport();

    public void CancelTeleport() => teleportButton.CancelTeleport();

    public void HudShopButton()
    {
        Tracker.Track(Event.command_open_shop_hud);
        if (isShopping)
            CloseShop();
        else
            OpenShop();
        DoubleClick.TakeSecond(Owner); // it would undo the first
    }
}
