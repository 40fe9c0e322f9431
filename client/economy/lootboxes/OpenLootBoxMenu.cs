using System.Globalization;

/// <summary>Opens one loot box: it shakes until the server has answered, explodes, and its rewards are revealed one by one.</summary>
sealed partial class OpenLootBoxMenu : OverlayContentMenu
{
    // A server nearby answers within a frame, which would leave no time to see the box shake.
    const float ShortestShake = 1.1f;

    // In seconds after the explosion.
    const float FirstCardDelay = 0.41f,
        CardInterval = 0.55f,
        FirstCountDelay = 3.41f,
        CountInterval = 1.4f,
        OpenNextDelay = 6.72f,
        GetMoreDelay = 6.736f;

    // How much faster everything goes once the player presses anywhere.
    const float Haste = 5;

    public required AnimatedLootbox openingPanel;
    public required SceneObject rewardsPanel,
        getMoreChestsButton;
    public required Button openNextButton;
    public required Label lootBoxesLeftText;
    public Shake? shaker;

    // The sequences that show the cards of the current box, each after its delay.
    readonly List<Sequence> shows = [];

    // Changes with every box and when the player leaves, so that a late answer is not revealed in the wrong place.
    int opening;

    // The server may have opened a box whose answer was lost.
    bool hasFailed;

    List<RewardCard> Cards => Owner.FindAllBelow<RewardCard>(withInactive: true);

    /// <summary>When the last box was clicked, in game time.</summary>
    public float LastOpening { get; private set; }

    protected override void Created()
    {
        shaker ??= Owner.Parent?.Parent?.Find<Shake>();
        Vault.PrepareSounds("lootbox-burst", "PlatformSlam", "RaritySelected", "RecieveCoins", "RecieveGems", "EpicItem", "LegendaryItem");
    }

    protected override void Activated() => this.Watch(ShowWhatIsEquipped, State.champions);

    protected override void Step()
    {
        bool isOpening = !openNextButton.Owner.Active && !getMoreChestsButton.Active;
        if (isOpening && !hasFailed && Input.WasTouched && Time.Now > LastOpening + DoubleClick.Seconds)
            Hurry();
        else if (!isOpening && Time.Scale > 1 && !Cards.Exists(card => card.Owner.IsActive && card.rewardPlatform.colorCount > 0))
            Time.Scale = 1;
    }

    // The whole scene hurries, as most of what moves here has a clock of its own.
    void Hurry()
    {
        if (Time.Scale > 1)
            return;
        Time.Scale = Haste;
        foreach (var gain in CurrencyQueueController.queue)
            gain.delayBeforeGiving = Time.Real + (gain.delayBeforeGiving - Time.Real) / Haste;
    }

    protected override void Deactivated()
    {
        Time.Scale = 1;
        opening++;
        TurnOffEmoteMusic();
    }

    public override void FinishedLoadingApi()
    {
        if (hasFailed)
            Refresh();
        hasFailed = false;
    }

    public override void ExitButtonHit() => ExitLootboxes();

    public void ExitLootboxes() => TurnOffEmoteMusic();

    /// <summary>Opens one box of this kind.</summary>
    public void Open(Lootbox lootbox)
    {
        if (!IsRunning)
        {
            TownController.instance?.CloseAllMenus(forceClose: true);
            ShowMenu();
        }
        Time.Scale = 1;
        Tracker.Track(Event.open_lootbox);
        SoundManager.PlaySoundInterface("NewLootbox");
        overlayMenu?.TurnOffTown();
        foreach (var show in shows)
            show.Stop();
        shows.Clear();
        openingPanel.Owner.Active = true;
        openingPanel.SetLootbox(AnimatedLootbox.Animation.Shake);
        rewardsPanel.Active = false;
        HideButtons();
        ChangeCount(lootbox, -1);

        int number = ++opening;
        LastOpening = Time.Now;
        float earliestReveal = LastOpening + ShortestShake;
        LootboxApi.OpenLootBoxOfType(
            lootbox.BoxType,
            rewards => Run(Receive(rewards ?? new(), lootbox, number, earliestReveal)),
            (_, message) => Fail(lootbox, message)
        );
    }

    static void ChangeCount(Lootbox lootbox, int change)
    {
        lootbox.Count += change;
        CurrencyQueueController.SetTotals();
    }

    IEnumerable<Wait> Receive(LootBoxRewards rewards, Lootbox lootbox, int number, float earliestReveal)
    {
        // until the rewards are queued, a poll would give them away in the purse
        using (CurrencyQueueController.PauseTotals())
        {
            AddToProfile(rewards);
            while (number == opening && Time.Now < earliestReveal)
                yield return Wait.Frame;
            if (number == opening)
                ShowRewards(rewards, lootbox);
        }
        Refresh();
    }

    // Corrects the cached profile, from which the purse may be filled again before the server's new one arrives.
    static void AddToProfile(LootBoxRewards rewards)
    {
        State.profile.t?.Coins += rewards.Rewards?.Sum(reward => reward?.Coins) ?? 0;
        State.profile.t?.Gems += rewards.Rewards?.Sum(reward => reward?.Gems) ?? 0;
    }

    // The count is put back by hand too, as the poll fails while the server is away.
    void Fail(Lootbox lootbox, string? message)
    {
        hasFailed = true;
        ChangeCount(lootbox, 1);
        State.lootBoxes.Update(true);
        State.profile.Update(true);
        MessagePrompt.ShowMessage(message?.Replace("\"", "") ?? "");
    }

    static void Refresh()
    {
        State.profile.Update(true);
        State.champions.Update(true);
        State.skins.Update(true);
        State.emotes.Update(true);
        State.lootBoxes.Update(true);
    }

    /// <summary>Explodes the box and reveals what was in it. Rewards beyond the last card are only counted.</summary>
    public void ShowRewards(LootBoxRewards rewards, Lootbox lootbox)
    {
        State.champions.Update(true);
        var cards = Cards;
        List<LootBoxReward> won = [.. rewards.Rewards?.OfType<LootBoxReward>() ?? []];
        for (int i = 0; i < won.Count; i++)
        {
            var card = cards.ElementAtOrDefault(i);
            Log.Info($"Reward Type: {won[i].RewardType} - {i}");
            CountCurrencies(won[i], FirstCountDelay + CountInterval * i, card?.actionButton.Owner);
            if (card == null)
                continue;
            card.Load(won[i], i, this);
            shows.Add(Run(ShowRewardWithDelay(card, FirstCardDelay + CardInterval * i)));
            card.Owner.Active = true;
        }
        foreach (var card in cards.Skip(won.Count))
            card.Owner.Active = false;
        rewardsPanel.LocalScale = new(Vault.ScaleForCards(Math.Min(won.Count, cards.Count)));
        openingPanel.SetLootbox(AnimatedLootbox.Animation.Explode);
        rewardsPanel.Active = true;
        HideButtons();
        OfferNext(lootbox);
    }

    static void CountCurrencies(LootBoxReward reward, float delay, SceneObject? source)
    {
        if (reward.Coins is >= 1 and int coins)
            Count(CurrencyQueueController.coinsCurrencyQueue, coins);
        if (reward.Gems is >= 1 and int gems)
            Count(CurrencyQueueController.gemsCurrencyQueue, gems);

        void Count(CurrencyQueueController.CurrencyQueue queue, int amount) =>
            queue.QueueAmountToGive(amount, addToTotal: true, delay / Time.Scale, addAfterAllOthers: false, source, hasAnimation: false);
    }

    void HideButtons()
    {
        openNextButton.Owner.Active = false;
        getMoreChestsButton.Active = false;
    }

    void OfferNext(Lootbox lootbox)
    {
        if (lootbox.Count is not (>= 1 and int left))
        {
            shows.Add(Run(ShowWithDelay(getMoreChestsButton, GetMoreDelay)));
            return;
        }
        shows.Add(Run(ShowWithDelay(openNextButton.Owner, OpenNextDelay)));
        lootBoxesLeftText.Text = $"{left.ToString("##0", CultureInfo.InvariantCulture)} {Localization.Localize("LEFT", "boxes_left")}";
        openNextButton.Action = () =>
        {
            // a poll has replaced the record by now
            Open(State.lootBoxes.t?.Boxes?.Find(kind => kind?.BoxType == lootbox.BoxType) ?? lootbox);
            TurnOffEmoteMusic();
        };
    }

    static IEnumerable<Wait> ShowWithDelay(SceneObject element, float delay)
    {
        element.Active = false;
        yield return Wait.Seconds(delay);
        element.Active = true;
    }

    public static IEnumerable<Wait> ShowRewardWithDelay(RewardCard card, float delay)
    {
        foreach (var wait in ShowWithDelay(card.content, delay))
            yield return wait;
        card.Show();
    }

    /// <summary>Updates all cards, since two of them may hold a skin or an emote for the same legend.</summary>
    public void ShowWhatIsEquipped()
    {
        foreach (var card in Cards)
            card.ShowIfEquipped();
    }
}
