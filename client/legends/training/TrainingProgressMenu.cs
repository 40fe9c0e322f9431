/// <summary>A running training, which can be finished for gems or cancelled. It finishes by itself when its time is up.</summary>
sealed class TrainingProgressMenu : SingleMenu<TrainingProgressMenu>
{
    public required ChampionAvatarCard championAvatarCard;
    public required Image statIcon;
    public required Label trainingTypeName,
        legendNameText,
        levelBefore,
        levelAfter,
        timeRemaining,
        costText;
    public required ProgressBar progress;

    // Hidden, like the card, for a legend that the player no longer has.
    public required SceneObject legendPart;

    public Training? training;
    public Champion? champion;
    public TrainingDisplay? trainingDisplay;

    /// <summary>
    /// Set before the finalize request goes out, so that the repeated Step sends it once per Show.
    /// Show resets it.
    /// </summary>
    bool hasFinalized;
    /// <summary>
    /// Null before the first Show and after Leave; Step does nothing then.
    /// </summary>
    TrainingClock? clock;

    /// <summary>
    /// Everything left from the previous training is replaced before Step runs, because Step reads
    /// the clock, the legend and hasFinalized. Without a legend, Describe and Step are left out,
    /// but the window still opens so that the training can be skipped or cancelled.
    /// </summary>
    public void Show(Training training, TrainingDisplay? trainingDisplay)
    {
        this.training = training;
        this.trainingDisplay = trainingDisplay;
        hasFinalized = false;
        clock = new(training);
        champion = TrainingRequests.LegendOf(training);
        championAvatarCard.Load(champion);
        legendPart.Active = champion != null;
        // Step fills in the price only when there is a legend, so an old price would otherwise
        // stay on the button.
        costText.Text = "";
        if (champion != null)
        {
            Describe(champion, training.Stat!);
            // Runs before the window opens: a training that is already due is finalized here, and
            // the test below then keeps the window shut. In the town tutorial nothing is
            // finalized, so the window opens even then.
            Step();
        }
        if (!hasFinalized)
            ShowMenu();
    }

    void Describe(Champion legend, string attribute)
    {
        statIcon.Picture = AssetCache.GetStatIcon(attribute); // every attribute has a stat of the same key
        legendNameText.Text = legend.Name?.ToUpperInvariant() ?? "";
        trainingTypeName.Text = TrainingMenu.NameOf(attribute);
        var level = AttributeLevel.Of(legend, attribute);
        levelBefore.Text = $"{level.Before}";
        levelAfter.Text = $"{level.After}";
    }

    /// <summary>
    /// The bar follows the clock on every step, while the time and the price are rewritten only
    /// when Tick returns true.
    /// </summary>
    protected override void Step()
    {
        if (clock == null || champion == null)
            return;
        progress.Share = clock.Progress;
        if (clock.Tick())
        {
            var left = clock.Left;
            timeRemaining.Text = left.Seconds < 0 ? "0" : TrainingDisplay.FormatTimeSpan(left);
            // Drops fractions and stops at zero: 90.7 seconds left are priced as 90, and 3 seconds
            // past the end as 0.
            int gems = Champion.GetGemCostForSkippingTime(Math.Max(0, (int)left.TotalSeconds));
            costText.Text = Amounts.Grouped(gems);
        }
        if (clock.IsDue && !hasFinalized && !TownTutorialManager.IsInTownTutorial())
            FinalizeWhenDue(clock.Training);
    }

    /// <summary>
    /// Passes no station, so the result is shown without a cheer from the keeper. If the request
    /// itself fails, Finalize polls quietly instead of showing a message.
    /// </summary>
    void FinalizeWhenDue(Training due)
    {
        hasFinalized = true;
        TrainingRequests.Finalize(
            due,
            station: null,
            answered: () =>
            {
                // The window may have been given another training while the request was under way,
                // and that one must stay open.
                if (training == due)
                    CloseMenu();
            }
        );
    }

    /// <summary>
    /// Takes two requests: the first buys off the remaining time, the second finalizes the training
    /// and shows its result. Training and station are copied to locals because the window closes at
    /// once and may show another training before the answers come. After a successful skip the
    /// station stays in its loading state until Finalize has an answer.
    /// </summary>
    public void SkipTraining()
    {
        if (training is not { } skipped)
            return;
        var station = trainingDisplay;
        station?.IsLoading = true;
        Tracker.Track(Event.training_skip);
        SoundManager.PlaySoundInterface("SkipTraining");
        TrainingApi.SkipTraining(
            skipped.Key,
            answer =>
            {
                if (answer?.Success == true)
                    TrainingRequests.Finalize(skipped, station, tellsFailure: true);
                else
                    TrainingRequests.Refused(answer?.Message);
            },
            (_, _) => Failed(station)
        );
        Leave();
    }

    /// <summary>
    /// Nothing is sent until the player says yes. The window closes as soon as the question is up,
    /// so the answer works on the captured training and station and not on the fields.
    /// </summary>
    public void CancelTraining()
    {
        if (training is not { } cancelled)
            return;
        var station = trainingDisplay;
        station?.IsLoading = true;
        AreYouSureMenu.Show(
            Localization.Localize("Are you sure you want to cancel training"),
            no: () => { },
            yes: () => Cancel(cancelled, station)
        );
        Leave();
    }

    static void Cancel(Training cancelled, TrainingDisplay? station)
    {
        Tracker.Track(Event.training_cancel);
        TrainingApi.CancelTraining(
            cancelled.Key,
            answer =>
            {
                // On success the training leaves the local list before the poll, so it is gone
                // without waiting for new records.
                if (answer?.Success == true)
                    TrainingRequests.Ended(cancelled);
                else
                    TrainingRequests.Refused(answer?.Message);
                station?.IsLoading = false;
            },
            (_, _) => Failed(station)
        );
    }

    // The request may have arrived all the same.
    static void Failed(TrainingDisplay? station)
    {
        station?.IsLoading = false;
        TrainingRequests.Poll();
    }

    // Stops the clock, so that the training is not finalized as well while the window fades.
    void Leave()
    {
        clock = null;
        CloseMenu();
    }
}
