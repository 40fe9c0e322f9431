/// <summary>Shows what a legend has learned and offers the next level. Results that come meanwhile wait in a queue.</summary>
sealed class TrainingFinalizeMenu : SingleMenu<TrainingFinalizeMenu>
{
    const float FadedAlpha = 0.5f;

    /// <summary>A result that waits. <c>currentBefore</c> is the attribute's value before the training.</summary>
    public readonly record struct TrainingQueueData(Training training, TrainingDisplay? trainingDisplay, double? currentBefore);

    /// <summary>The row of a stat that the training raised.</summary>
    public readonly record struct StatIncrementData(Image icon, Label original, Label final, Label increment);

    /// <summary>Oldest first. It outlives the town.</summary>
    public static readonly List<TrainingQueueData> trainingsToFinalize = [];

    public required ChampionAvatarCard championAvatarCard;
    public required Image attributeIcon;
    public required Label trainingType,
        legendNameText,
        levelBefore,
        levelAfter,
        trainingPointsRemainingText,
        costToContinue;
    public required StatIncrementData stat1,
        stat2;
    public required Button continueTrainingButton;
    public required Group continueTrainingConvasGroup;
    public required TrainUntrainMenu trainUntrainMenu;
    public required Animator celebration;

    public Training? training;
    public Champion? champion;
    public TrainingDisplay? trainingDisplay;

    /// <summary>Shows the next result once the window has closed. The town calls this every frame.</summary>
    public static void UpdateTrainingFinalizeQueue()
    {
        if (instance is not { Owner.IsActive: false } menu || trainingsToFinalize is not [var next, ..])
            return;
        trainingsToFinalize.RemoveAt(0);
        menu.Show(next.training, next.trainingDisplay.Exists() ? next.trainingDisplay : null, isFromQueue: true, next.currentBefore);
    }

    /// <summary>Without <c>currentBefore</c> the legend's record is taken to be from before the training.</summary>
    public void Show(Training training, TrainingDisplay? trainingDisplay, bool isFromQueue, double? currentBefore = null)
    {
        if (TrainingRequests.LegendOf(training) is not { } legend)
        {
            Log.Info("Training champion doesnt seem to be in our champion list");
            return;
        }
        var level = currentBefore is { } before ? new(before) : AttributeLevel.Of(legend, training.Stat!);
        if (Owner.IsActive && !isFromQueue)
        {
            trainingsToFinalize.Add(new(training, trainingDisplay, level.Current));
            Log.Info($"Add to queue stat: {training.Stat}");
            return;
        }
        SoundManager.PlaySoundInterface("LevelingUpTraining");
        Log.Info($"Show training finalize: {training.Stat} {isFromQueue}");
        this.trainingDisplay = trainingDisplay;
        this.training = training;
        ShowMenu();
        Log.Info("Show champion finished training");
        Fill(legend, training.Stat!, level);
        celebration.Play("Celebrate");
    }

    void Fill(Champion legend, string attribute, AttributeLevel level)
    {
        Log.Info("Filling out champ info");
        champion = legend;
        var trained = WithLevel(legend, attribute, level.Next);
        championAvatarCard.Load(legend, finishedLoading: championAvatarCard.PlayLand);
        attributeIcon.Picture = AssetCache.GetAttributeIcon(attribute);
        legendNameText.Text = legend.Name?.ToUpperInvariant() ?? "";
        trainingType.Text = TrainingMenu.NameOf(attribute);
        levelBefore.Text = $"{level.Before}";
        levelAfter.Text = $"{level.After}";
        ShowPoints(legend);
        continueTrainingConvasGroup.Owner.Active = !level.Next.IsMaxed;
        costToContinue.Text = $"{level.Next.CoinCost}";
        ChampionApi.GetChampion(legend.Key, TakeLatest);
        foreach (var (index, stat) in Tuner.GetAttributeParameter(attribute, "stats").Keys.Index())
            FillStatIncrementData(trained, stat, index == 0 ? stat1 : stat2, attribute);
    }

    // The cached record may be from before or after the training; this one is from after it.
    static Champion WithLevel(Champion legend, string attribute, AttributeLevel level) =>
        new()
        {
            Stats = [.. legend.Stats?.Where(stat => stat.Name != attribute) ?? [], new() { Name = attribute, Current = level.Current }],
        };

    // Only the new record tells whether this level has brought the legend to the cap.
    void TakeLatest(Champion? latest)
    {
        if (latest == null || latest.Key != champion?.Key)
            return;
        champion = latest;
        ShowPoints(latest);
        Log.Info("Update champion with latest info");
    }

    void ShowPoints(Champion legend)
    {
        int points = legend.TrainingPoints ?? 0;
        trainingPointsRemainingText.Text = $"{points}";
        continueTrainingButton.IsInteractable = points > 0;
        continueTrainingConvasGroup.Alpha = points < 1 ? FadedAlpha : 1;
    }

    /// <summary>Shows what the last level of <c>attribute</c> has added to a stat. <c>legend</c> has that level already.</summary>
    public static void FillStatIncrementData(Champion legend, string statIncremented, StatIncrementData row, string attribute)
    {
        var level = AttributeLevel.Of(legend, attribute);
        float sum = StatsFromAttributesPanel.DetermineStats(legend).GetValueOrDefault(statIncremented),
            increment = Tuner.GetAttributeParameter(attribute, "stats")[statIncremented].Number * (level.Gain - level.Plus(-1).Gain);
        Log.Info($"Increment stat {statIncremented} by: +{increment}");
        StatFromAttributesCard.FormatStatText(row.final, statIncremented, sum);
        StatFromAttributesCard.FormatStatText(row.original, statIncremented, sum - increment);
        row.increment.Text = increment.ToString("+0.##", Languages.Numbers);
        row.icon.Picture = AssetCache.GetStatIcon(statIncremented);
    }

    public void ContinueTraining()
    {
        if (champion == null || training == null)
            return;
        Tracker.Track(Event.training_continue);
        TrainingRequests.Start(champion, training.Stat!, trainingDisplay, trainUntrainMenu);
        CloseMenu();
    }
}
