/// <summary>The choice of the legend that is to train an attribute.</summary>
public sealed partial class TrainingMenu : SingleMenu<TrainingMenu>
{
    const float FadedAlpha = 0.8f;

    /// <summary>
    /// Key of the attribute on offer. OpenTraining sets it; the sorting, the rows and their buttons
    /// all read it.
    /// </summary>
    public string trainingType = "";
    public TrainingDisplay? trainingDisplay;

    public required ScrollView scrollRect;
    public required RowList<TrainingCard> cards;

    // In the frame's header.
    public required Image featureImage;

    public required Label statDescription,
        primaryStat,
        secondaryStat;
    public required Image primaryStatImage,
        secondaryStatImage;

    // Holds the keepers, each named like its building.
    public required SceneObject buildingCharactersTransform;
    public required TrainUntrainMenu trainUntrainMenu;

    /// <summary>
    /// The keepers, collected once in Init, so OpenTraining can switch them without walking the
    /// tree again.
    /// </summary>
    SceneObject[] buildingCharacters = [];

    public override void Init()
    {
        base.Init();
        buildingCharacters = [.. buildingCharactersTransform.Children];
    }

    protected override void Activated()
    {
        Tracker.Track(Event.menu_training);
        // A training that starts or ends changes both the order of the rows and who may train, so
        // the list is built anew.
        this.WatchAlways(SetUpCards, State.training);
    }

    protected override void Step()
    {
        // Holds the list at Y = 1 in each step until the opening animation is complete; from then
        // on the scroll position is left alone.
        if (!IsOverlayAnimationComplete())
            scrollRect.Position = scrollRect.Position with { Y = 1 };
    }

    public void OpenTraining(string trainingType, TrainingDisplay? trainingDisplay, string buildingType)
    {
        Log.Info($"Open training window for: {trainingType}");
        this.trainingType = trainingType;
        this.trainingDisplay = trainingDisplay;
        // An attribute without a name in the tuning tables does not open the window.
        if (!Tuner.HasAttributeParameter(trainingType, "name"))
            return;
        featureImage.Picture = AssetCache.GetAttributeIcon(trainingType);
        featureImage.Owner.Active = featureImage.Picture != null;
        title = NameOf(trainingType).ToUpperInvariant();
        ShowMenu();
        // Needed besides the watch in Activated: another attribute changes levels, costs and order
        // even when no training has changed.
        SetUpCards();
        // Keepers are matched by object name, so a building without a keeper of its name shows
        // none.
        foreach (var character in buildingCharacters)
            character.Active = character.Name == buildingType;
        DescribeAttribute();
        TintTitle();
    }

    void DescribeAttribute()
    {
        statDescription.Text = Tuner.Section("attributes")[trainingType].Words("description");
        // The order of the keys under "stats" decides the place: the first is the primary stat,
        // the next the secondary. TrainingFinalizeMenu.Fill assigns its two rows by the same rule.
        foreach (var (index, stat) in Tuner.GetAttributeParameter(trainingType, "stats").Keys.Index())
        {
            var (name, icon) = index == 0 ? (primaryStat, primaryStatImage) : (secondaryStat, secondaryStatImage);
            name.Text = Tuner.Section("stats")[stat].Words("name").ToUpperInvariant();
            name.Color = AssetCache.GetStatIconColour(stat);
            icon.Picture = AssetCache.GetStatIcon(stat); // drawn in the stat's colour already
        }
    }

    void TintTitle()
    {
        var masteries = Tuner.Section("masteries");
        // Finds the mastery whose attribute list contains this one. If several do, the last wins;
        // if none does, the key is empty.
        string mastery = masteries.Keys.LastOrDefault(key => masteries[key]["attributes"].Items.Any(item => item.Text == trainingType), "");
        var colour = AssetCache.GetMasteryColour(mastery);
        string digits = Hex(colour.R) + Hex(colour.G) + Hex(colour.B);
        Log.Info($"{digits} {mastery}");
        string before = Localization.Localize(subtitle).ToUpperInvariant();
        // Writes the heading with two colours: the subtitle in white, the attribute's name in the
        // colour of its mastery. It reads title, which OpenTraining has to set first.
        overlayMenu!.titleText!.Text = $"<color=white>{before}</color> <color=#{digits}>{title}</color>";

        // Turns a share from 0 to 1 into two hex digits: 0.5 gives 127.5, rounded to 128, so "80".
        // The padding matters for small shares, as 0.02 must give "05" and not "5", or the colour
        // code would be too short.
        static string Hex(float share) => $"{(int)MathF.Round(share * 255):X2}";
    }

    /// <summary>
    /// False sorts before true, so each yes-or-no key moves legends down: first those in training,
    /// then those in matchmaking, those without points and those at the cap. The level decides only
    /// among equals, highest first. A free legend with points at level 5 thus stands above one at
    /// level 50 that is in training.
    /// </summary>
    public void SetUpCards() =>
        cards.Show(
            State
                .champions.t.Values.OrderBy(legend => GetTrainingForChampion(legend) != null)
                .ThenBy(IsInMatchmaking)
                .ThenBy(legend => (legend.TrainingPoints ?? 0) == 0)
                .ThenBy(legend => AttributeLevel.Of(legend, trainingType).IsMaxed)
                .ThenByDescending(legend => AttributeLevel.Of(legend, trainingType).Shown),
            Fill
        );

    /// <summary>
    /// An unknown queue state (null) counts as not in the queue.
    /// </summary>
    static bool IsInMatchmaking(Champion legend) => State.matchMakingStatus.t.IsInQueue == true && PlayMenu.IsChampionInLoadout(legend);

    void Fill(TrainingCard card, Champion legend)
    {
        var level = AttributeLevel.Of(legend, trainingType);
        int points = legend.TrainingPoints ?? 0;
        card.nameText.Text = legend.Name ?? "";
        card.profileImage.Picture = AssetCache.GetProfile(legend.ChampionClass);
        // Shown is -1 for a legend that never trained the attribute (0 × 100 - 1), hence the floor
        // at 0.
        card.levelText.Text = $"{Localization.Localize("LVL")} {Math.Max(0, level.Shown)}";
        // The bar takes Current as it is, which runs one step ahead of the level: at level 29 it
        // is 0.30.
        StatCard.SetBarToRatio((float)level.Current, card.bar);
        card.trainingCost.Text = $"{level.CoinCost}";
        card.trainingPoints.Text = $"{points}";
        card.trainingPoints.Color = points < 1 ? Palette.Loss : Palette.White;
        card.openProfile.Action = () => ChampionMenu.instance?.Load(legend, isSpendingGems: false, isAbleToSwapThroughLegends: false);

        string? hindrance = HindranceOf(legend);
        // The cap is no hindrance with a text of its own, so it is checked apart. Such a row is
        // dimmed and has neither button nor message.
        bool canTrain = hindrance == null && !level.IsMaxed;
        card.canvasGroup.Alpha = canTrain ? 1 : FadedAlpha;
        card.canvasGroup.TakesInput = canTrain;
        card.currentlyTrainingText.Owner.Active = hindrance != null;
        card.currentlyTrainingText.Text = hindrance ?? "";
        card.beginTrainingButton.Owner.Active = canTrain;
        // The attribute and the station are read when the button is pressed, not when the row is
        // filled. OpenTraining refills the rows after changing them, which keeps the price on show
        // in step with the attribute that is trained.
        card.beginTrainingButton.Action = () =>
        {
            TrainingRequests.Start(legend, trainingType, trainingDisplay, trainUntrainMenu);
            CloseMenu();
        };
    }

    // Why the legend cannot train just now, if there is a reason.
    static string? HindranceOf(Champion legend) =>
        (legend.TrainingPoints ?? 0) < 1 ? Localization.Localize("Play matches to earn Training Points")
        : IsInMatchmaking(legend) ? Localization.Localize("In Matchmaking")
        : GetTrainingForChampion(legend) is { } training ? $"{Localization.Localize("Training")} {NameOf(training.Stat)}"
        : null;
}
