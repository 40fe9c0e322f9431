using System.Globalization;

/// <summary>All about one legend: the player's own, one on offer, or another player's.</summary>
sealed partial class ChampionMenu : SingleMenu<ChampionMenu>
{
    const float DimmedSpell = 0.3f;

    public required ChampionAvatarCard championAvatarCard;
    public required Button championInfoButton,
        customizeButtom,
        nextLegend,
        previousLegend,
        currentLegendSpellButton;
    public required Image currentLegendSpellImage;

    // Below the card stands one of these: for the player's own legend, for one on offer, for another player's.
    public required SceneObject legendCustomizePanel,
        buyLegendPanel,
        otherUsersNote;

    public required Image totalTrainingPointsBar;
    public required Label totalTrainingPoints,
        trainingPoints;
    public required SceneObject trainingPointsPanel;

    public required RowList<StatCard> statCards;
    public required StatsFromAttributesPanel statsFromAttributesPanel;
    public required LegendGameStatistics legendGameStatistics;

    public Champion? champion;

    // Whether hiring pays with currency instead of a legend token.
    bool isSpendingGems;
    bool isLegendOwnedByOtherUser,
        isAbleToSwapThroughLegends;

    // The next figure that is loaded plays its landing animation.
    bool justOpened = true;

    static SelectLegendSpellMenu? selectLegendSpellMenu => SelectLegendSpellMenu.instance;

    public static bool IsLegendOwnedbyUser(Champion champion) =>
        State.champions.HasState() && State.champions.t.Values.Any(own => own.Key == champion.Key);

    public static bool IsLegendOfferForUser(Champion champion) =>
        State.offers.HasState() && State.offers.t?.Champions?.Exists(offer => offer.Key == champion.Key) == true;

    /// <summary>Opens the menu on a legend. <c>isSpendingGems</c> hires it for currency instead of a legend token.</summary>
    public void Load(Champion champion, bool isSpendingGems, bool isAbleToSwapThroughLegends)
    {
        if (IsDestroyed)
            return;
        this.isSpendingGems = isSpendingGems;
        this.isAbleToSwapThroughLegends = isAbleToSwapThroughLegends;
        ShowLegend(champion);
        title = Texts.Verbatim(champion.Name);
        bool wasOpen = overlayMenu?.IsShowing() == true;
        ShowMenu();
        if (wasOpen)
            overlayMenu!.Owner.Find<Animator>()?.Play("OpenMenu", progress: 1); // leafing does not open the window anew
        ShowDetails(this.champion ?? champion); // opening may have swapped the record for a newer one
    }

    protected override void Activated()
    {
        if (selectLegendSpellMenu is { IsRunning: true } spells)
            spells.CloseMenu();
        Tracker.Track(Event.menu_champion);
        this.Watch(TakeNewestRecord, State.champions);
    }

    protected override void Deactivated()
    {
        justOpened = true;
        champion = null;
    }

    // Every poll replaces the records, and the menus that this one opens must work on the current one.
    void TakeNewestRecord()
    {
        if (champion?.Key is not { } key || !State.champions.t.TryGetValue(key, out var newest) || newest == champion)
            return;
        ShowLegend(newest);
        ShowDetails(newest);
    }

    void ShowLegend(Champion legend)
    {
        champion = legend;
        customizeButtom.Action = () => CustomizeMenu.instance?.Load(legend);
        championInfoButton.Action = () => LibraryMenu.instance?.ShowLegendEntry(legend.ChampionClass, show: true);
        bool isOffered = IsLegendOfferForUser(legend);
        isLegendOwnedByOtherUser = !isOffered && !IsLegendOwnedbyUser(legend);
        otherUsersNote.Active = isLegendOwnedByOtherUser && State.offers.HasState(); // without the offers, it may be one of them
        ShowPrices(legend, isOffered);
        championAvatarCard.Load(legend, finishedLoading: LandIfJustOpened);
        trainingPoints.Text = (legend.TrainingPoints ?? 0).ToString("#0", CultureInfo.InvariantCulture);
        trainingPointsPanel.Active = legend.TrainingPoints > 0;
    }

    void LandIfJustOpened()
    {
        if (!justOpened)
            return;
        championAvatarCard.PlayLand();
        justOpened = false;
    }

    void ShowDetails(Champion legend)
    {
        ShowAttributes(legend);
        int level = Training.GetTrainingLevel(legend);
        StatCard.SetBarToRatio(level / (float)Training.MAX_TRAINING_LEVELS, totalTrainingPointsBar);
        totalTrainingPoints.Text = $"{level}/{Training.MAX_TRAINING_LEVELS}";
        SetLegendSpellImage();
        bool isOwn = !isLegendOwnedByOtherUser && !IsLegendOfferForUser(legend);
        currentLegendSpellButton.Owner.Active = isOwn;
        currentLegendSpellButton.Owner.Find<Group>()!.Alpha = isOwn ? 1 : DimmedSpell;
        currentLegendSpellButton.IsInteractable = isOwn;
        legendCustomizePanel.Active = isOwn;
        statsFromAttributesPanel.Init(legend);
        int index = State.championsOrdered.FindIndex(own => own.Key == legend.Key);
        LeadTo(previousLegend, State.championsOrdered.ElementAtOrDefault(index - 1));
        LeadTo(nextLegend, index < 0 ? null : State.championsOrdered.ElementAtOrDefault(index + 1));
        legendGameStatistics.Init(legend);
    }

    void ShowAttributes(Champion legend) =>
        statCards.Show(
            Tuner.Section("attributes").Keys.OrderBy(key => Tuner.GetAttributeParameter(key, "name").Text, StringComparer.CurrentCulture),
            (card, key) =>
            {
                if (Tuner.HasAttributeParameter(key, "name"))
                    card.Load(legend, TrainingMenu.GetStatValue(legend, key));
            }
        );

    void LeadTo(Button button, Champion? neighbour)
    {
        button.Owner.Active = neighbour != null && isAbleToSwapThroughLegends;
        button.Action = neighbour == null ? null : () => Load(neighbour, isSpendingGems, isAbleToSwapThroughLegends);
    }

    /// <summary>Shows the legend anew, after its skin or emote has changed.</summary>
    public void SetupAvatar()
    {
        if (IsRunning)
            championAvatarCard.Load(champion);
    }

    public void SetLegendSpellImage()
    {
        if (champion != null)
            currentLegendSpellImage.Picture = AssetCache.GetSpellIcon("Legend_" + champion.LegendSpell);
    }

    public void OpenLegendSpellSlotMenu()
    {
        if (champion != null)
            selectLegendSpellMenu?.Show(champion, null);
    }
}
