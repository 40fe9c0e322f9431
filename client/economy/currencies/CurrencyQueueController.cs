/// <summary>Decides what the purses show: the server's balances, less the gains that are still being counted or flown in.</summary>
public sealed partial class CurrencyQueueController : Component
{
    public const float TIME_TO_GIVE_CURRENCY = 1;

    // Replaced whenever the town is loaded, so keep no reference to them.
    public static CurrencyQueue coinsCurrencyQueue = new(),
        gemsCurrencyQueue = new(),
        lootBoxCurrencyQueue = new(),
        battlePointCurrentQueue = new();

    // The pending changes of all currencies, in the order in which they came.
    public static readonly List<CurrencyChangeBlock> queue = [];

    static readonly List<CurrencyChangeBlock> toRemove = [];
    static readonly List<TotalsPause> pauses = [];

    public required Picture gemIcon,
        coinIcon,
        chestIcon,
        battlePointIcon;
    public required SceneObject flightTemplate;
    public SceneObject? lootBoxDestinationTransform,
        battlePointsDestinationTransform;

    public static bool isSettingTotalsFromProfileStatePaused => pauses.Count > 0;

    /// <summary>Keeps the server's balances out of the purses until all pauses are disposed, for gains that are added bit by bit.</summary>
    public static IDisposable PauseTotals()
    {
        var pause = new TotalsPause();
        pauses.Add(pause);
        return pause;
    }

    sealed class TotalsPause : IDisposable
    {
        public void Dispose()
        {
            if (pauses.Remove(this))
                SetTotals();
        }
    }

    protected override void Created()
    {
        queue.Clear();
        pauses.Clear();
        coinsCurrencyQueue = new();
        gemsCurrencyQueue = new();
        lootBoxCurrencyQueue = new();
        battlePointCurrentQueue = new();
        flightTemplate.Active = false;
        this.WatchAlways(SetTotals, State.profile, State.lootBoxes);
    }

    /// <summary>Copies the server's balances into the queues.</summary>
    public static void SetTotals()
    {
        if (isSettingTotalsFromProfileStatePaused)
            return;
        if (State.profile.HasState())
        {
            coinsCurrencyQueue.SetTotal(State.profile.t?.Coins ?? 0);
            gemsCurrencyQueue.SetTotal(State.profile.t?.Gems ?? 0);
        }
        if (State.lootBoxes.HasState())
            lootBoxCurrencyQueue.SetTotal(Lootboxes.GetNumberOfLootBoxesOfType("basic"));
    }

    // For trying out the purses: it shows 15 coins until the next profile arrives.
    public static void AddCoins() => coinsCurrencyQueue.SetTotal(15);

    protected override void Step()
    {
        toRemove.Clear();
        foreach (var block in queue)
        {
            if (!block.hasStartedToGiveThisBlock && Time.Real > block.delayBeforeGiving)
                block.StartGivingBlock(this, block.hasAnimation);
            if (!block.hasStartedToGiveThisBlock)
                continue;
            block.Give(this);
            if (block.HasFinishedGivingBlock())
                toRemove.Add(block);
        }
        foreach (var block in toRemove)
        {
            queue.Remove(block);
            block.currencyQueue.CalculateAmountToShow();
            Log.Info($"Finished giving currency: {block.amount} {block.amountGiven} {block.currencyQueue}");
        }
    }

    public Picture GetIconForQueue(CurrencyQueue currency) =>
        currency == gemsCurrencyQueue ? gemIcon
        : currency == coinsCurrencyQueue ? coinIcon
        : currency == battlePointCurrentQueue ? battlePointIcon
        : chestIcon;

    SceneObject? FindDestination(CurrencyQueue currency)
    {
        if (currency == battlePointCurrentQueue)
            return battlePointsDestinationTransform;
        if (currency == lootBoxCurrencyQueue)
            return LastOnScreen(World.FindAll<LootBoxLandingPad>().Select(pad => pad.Owner)) ?? lootBoxDestinationTransform;
        var displays = World.FindAll<CurrencyDisplay>();
        return LastOnScreen(displays.Select(display => (currency == gemsCurrencyQueue ? display.gemsText : display.coinText).number.Owner));
    }

    static SceneObject? LastOnScreen(IEnumerable<SceneObject> elements) => elements.LastOrDefault(element => element.IsFullyVisibleFrom());
}
