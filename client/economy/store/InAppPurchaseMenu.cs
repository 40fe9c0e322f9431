/// <summary>The store: the membership, packs for money, and coins for gems.</summary>
public sealed class InAppPurchaseMenu : SingleMenu<InAppPurchaseMenu>
{
    // The speed with which the list starts to glide to its end, in units a second.
    const float ScrollSpeed = 1100;

    // A frame keeps its lists at the top while it opens.
    const float ScrollDelay = 0.1f,
        ScrollDelayWhileOpening = 0.4f;

    public required ScrollView scrollRect;
    public required MembershipCard membershipCard;

    // Starter packs have wide cards beside the membership's.
    public required RowList<InAppPurchaseCard> starterPacks,
        packs;
    public required RowList<CoinPurchaseCard> coinPacks;

    bool IsInFront => openMenus.FindLast(menu => menu is OverlayMenu { isAlwaysOnTop: false }) == overlayMenu;

    public static void Show()
    {
        if (instance is not { } store)
            return;
        if (store.IsInFront)
            store.ScrollToTop();
        store.ShowMenu();
    }

    public static void ShowOnCoins()
    {
        Log.Info("Show on coins");
        if (instance is not { } store)
            return;
        store.ShowMenu();
        store.scrollRect.Stop();
        store.Cancel(store.ScrollToCoins);
        store.After(store.IsOverlayAnimationComplete() ? ScrollDelay : ScrollDelayWhileOpening, store.ScrollToCoins);
    }

    /// <summary>Shows the store, where bought loot boxes have a counter to fly to.</summary>
    public static void ScrollToChests() => instance?.ShowMenu();

    public void ScrollToCoins()
    {
        Log.Info("Scroll to coins");
        scrollRect.Velocity = new(0, ScrollSpeed);
    }

    public void ScrollToTop() => scrollRect.Velocity = new(0, -ScrollSpeed);

    // Opening it again while the player looks at it would make it blink.
    public override void ShowMenu()
    {
        bool wasActive = IsRunning;
        if (!IsInFront)
            base.ShowMenu();
        if (wasActive)
            Fill();
        Tracker.Track(Event.menu_iap);
    }

    /// <summary>For a store that was opened before the purchasing service was ready.</summary>
    public void ShowPrices()
    {
        if (!IsRunning)
            return;
        membershipCard.Refresh();
        Fill();
    }

    protected override void Activated() => this.Watch(Fill, State.iaps, State.tuner);

    void Fill()
    {
        if (State.iaps.HasState())
            FillPacks();
        if (State.tuner.HasState())
            FillCoinPacks();
        membershipCard.perks.Active = !starterPacks.Shown.Any();
    }

    void FillPacks()
    {
        var catalogue = State.iaps.t.Iaps ?? [];
        starterPacks.Show(catalogue.Where(pack => pack.IsStarter), (card, pack) => card.Init(pack));
        packs.Show(catalogue.Where(pack => !pack.IsStarter), (card, pack) => card.Init(pack));
        Sort(packs, card => card.sortValue);
    }

    void FillCoinPacks()
    {
        coinPacks.Show(CoinPurchaseCard.Transactions.Keys, (card, transactionId) => card.Init(transactionId));
        Sort(coinPacks, card => card.sortValue);
    }

    // Hidden cards come first.
    static void Sort<TCard>(RowList<TCard> list, Func<TCard, int> sortValue)
        where TCard : Component =>
        list.Element.FindChild("Content")!.SortChildren(card => card.Active ? sortValue(card.Find<TCard>()!) : -1);
}
