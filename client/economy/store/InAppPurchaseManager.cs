using static CurrencyQueueController;

/// <summary>Connects the catalogue to the purchasing service, starts purchases and presents what was bought.</summary>
public sealed class InAppPurchaseManager : SingleComponent<InAppPurchaseManager>
{
    public const string MembershipId = "membership_standard",
        PurchasedStarterKit = "PurchasedStarterKit";

    const float GainDelay = 0.5f,
        SecondsBetweenTries = 5;

    /// <summary>Null until the service is initialised, and for good on a server without the store.</summary>
    public static PurchasingService? controller;

    static bool hasInit;

    // Real time before which a store that has not answered is left alone.
    static float nextTry;

    /// <summary>Shown while a purchase is under way.</summary>
    public required SceneObject connectToStorePanel;
    public required Particles confetti;

    /// <summary>The manager with its panel and the checkout, for the town's prompts.</summary>
    public static SceneObject Create()
    {
        var panel = ConnectToStorePanel.Create();
        var confetti = Confetti.Create(Place.Center(0, 0));
        return new("Purchases", Place.Fill())
        {
            new InAppPurchaseManager { connectToStorePanel = panel, confetti = confetti.Find<Particles>()! },
            panel,
            CheckoutScreen.Create(),
            confetti,
        };
    }

    protected override void Step()
    {
        if (!State.iaps.HasState()) // not logged in yet, or with another account, to which other things may be sold
            (hasInit, controller) = (false, null);
        else if (!hasInit && Time.Real >= nextTry)
            Init();
        if (Input.WasPressed(Keys.Z) && QuorvaleSettings.IsDevModeAccess())
            RefreshSeasonData();
    }

    static void Init()
    {
        Log.Info("Attempt to init IAP");
        var products = new List<Product>();
        foreach (var pack in State.iaps.t.Iaps ?? [])
        {
            Log.Info($"Init product: {pack.Id} - {pack.Name}");
            products.Add(new(pack.Id ?? "", pack.GooglePlayStoreId, pack.Name ?? "", ProductKind.Consumable));
        }
        products.Add(new(MembershipId, MembershipId, "BATTLE PASS", ProductKind.Subscription));
        PurchasingService.Initialize(products, new(Initialized, InitializationFailed, PurchaseCompleted, PurchaseFailed));
        hasInit = true;
    }

    static void Initialized(PurchasingService service)
    {
        Log.Info("Initilized In App Purchases");
        controller = service;
        foreach (var product in service.Products)
            Log.Info($"{product.Id} {product.StoreId} {product.PriceText}");
        InAppPurchaseMenu.instance?.ShowPrices();
    }

    static void InitializationFailed(bool mayTryAgain)
    {
        Log.Info("FAILED Initilized In App Purchases");
        if (mayTryAgain)
            (hasInit, nextTry) = (false, Time.Real + SecondsBetweenTries);
    }

    /// <summary>The pack's product with its price, or null if the store does not sell it.</summary>
    public static Product? GetProduct(Iap pack)
    {
        Log.Info($"Look for product with {pack.Id} {pack.GooglePlayStoreId}");
        return controller?.FindByStoreId(pack.GooglePlayStoreId);
    }

    public static void Purchase(string? productId)
    {
        if (controller?.Find(productId) is not { } product)
            return;
        Purchase(product);
        Tracker.Track(Event.iap_attempt_to_purchase);
    }

    public static void Purchase(Product product)
    {
        ShowPanel(true);
        controller!.Buy(product);
    }

    static void EndPurchase()
    {
        ShowPanel(false);
        hasInit = false; // the store may sell other things now
    }

    static void PurchaseFailed(Product product)
    {
        Log.Info("FAILED purchase");
        EndPurchase();
        RefreshBalances(); // perhaps only the answer was lost
    }

    static void PurchaseCompleted(Product product)
    {
        Log.Info($"Purchase result: {product}");
        EndPurchase();
        instance?.confetti.Play();
        if (!State.iaps.HasState())
            Log.Info("No iap state so exiting process purchase");
        else if (product.Kind == ProductKind.Subscription)
        {
            Log.Info("Process a subscription");
            RefreshSeasonData();
        }
        else if (State.iaps.t.Iaps?.Find(pack => pack.GooglePlayStoreId == product.StoreId) is { } pack)
            Present(pack);
        else
            Log.Info($"No iap found with ID: {product.StoreId} on store googlePlay");
    }

    static void Present(Iap pack)
    {
        QueueGain(coinsCurrencyQueue, pack.Coins ?? 0);
        QueueGain(gemsCurrencyQueue, pack.Gems ?? 0);
        QueueGain(lootBoxCurrencyQueue, pack.Lootboxes ?? 0);
        RefreshBalances();
        if (pack.IsStarter) // before the store is filled again, so that its card goes at once
        {
            Preferences.Set(PurchasedStarterKit, 1);
            Preferences.Save();
        }
        if (pack.Lootboxes > 0)
            InAppPurchaseMenu.ScrollToChests();
    }

    /// <summary>Presents something that was bought or paid. It flies from <c>source</c>, or from the middle of the screen.</summary>
    public static void QueueGain(CurrencyQueue currency, int amount, SceneObject? source = null) =>
        currency.QueueAmountToGive(amount, addToTotal: true, GainDelay, addAfterAllOthers: true, source, hasAnimation: true);

    static void RefreshBalances()
    {
        State.profile.Update(true);
        State.lootBoxes.Update(true);
    }

    /// <summary>Fetches the season anew, after a claim or a new membership.</summary>
    public static void RefreshSeasonData()
    {
        State.season.Clear();
        State.profile.Update(true);
        State.season.Update(true);
        State.seasonProgress.Update(true);
        SeasonMenu.instance?.ReloadSeason();
        BattleSeasonTownBar.instance?.ReloadSeason();
    }

    static void ShowPanel(bool isShown) => instance?.connectToStorePanel.Active = isShown;
}
