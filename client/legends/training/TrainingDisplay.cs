/// <summary>The station at which one attribute is trained, in the room of a training house.</summary>
public sealed class TrainingDisplay : Component
{
    const float LongestLoading = 3;

    // Which of the building's attributes it trains.
    public required string buildingName;
    public required int number;

    public required Keeper keeper;
    public required Button trainingButton;
    public required Label statNameText,
        timeLeftOfTraining,
        totalTimeOfTraining;
    public required Image statIcon,
        profileOfUnitTraining;
    public required SceneObject startTrainingCard,
        alreadyTrainingCard,
        finishButton,
        loadingDisplay;

    // The two times with their icon and bar.
    public required SceneObject countdown;
    public required ProgressBar progress;

    // Lights that take the attribute's colour.
    public required Image[] glows;

    // Makes the portrait restless while its training is due.
    public required Animator motions;

    bool isLoading;
    bool isNamed;
    TrainingClock? clock;

    /// <summary>The attribute's key; empty until the tuning tables have come.</summary>
    public string stat => (field ??= Tuner.data["buildings"][buildingName]["attributes"][number].Text) ?? "";

    /// <summary>Shows the busy indicator, for three seconds at most.</summary>
    public bool IsLoading
    {
        get => isLoading;
        set
        {
            isLoading = value;
            if (!value)
                return;
            CancelAll();
            After(LongestLoading, StopLoading);
        }
    }

    public void StopLoading() => isLoading = false;

    /// <summary>"1d 3h", "2h 5m", "4m 9s" or "45s".</summary>
    public static string FormatTimeSpan(TimeSpan span) =>
        span.Days >= 1 ? $"{span.Days}d {span.Hours}h"
        : span.Hours >= 1 ? $"{span.Hours}h {span.Minutes}m"
        : span.Minutes >= 1 ? $"{span.Minutes}m {span.Seconds}s"
        : $"{span.Seconds}s";

    protected override void Activated()
    {
        StopLoading();
        isNamed = false; // the language may have changed
        clock = null;
        Step();
    }

    protected override void Step()
    {
        loadingDisplay.Active = isLoading;
        if (!isNamed && Tuner.isLoaded)
            ShowAttribute();
        var training = TrainingMenu.GetTrainingForStat(stat);
        startTrainingCard.Active = training == null;
        alreadyTrainingCard.Active = training != null;
        if (training == null)
            return;
        if (clock?.Training != training)
            clock = new(training);
        var legend = TrainingRequests.LegendOf(training);
        profileOfUnitTraining.Owner.Active = legend != null;
        countdown.Active = legend != null && !clock.IsDue;
        finishButton.Active = legend != null && clock.IsDue;
        motions.Trigger(finishButton.Active ? "Due" : "Working");
        progress.Share = clock.Progress;
        if (legend == null || !clock.Tick())
            return;
        profileOfUnitTraining.Picture = AssetCache.GetProfile(legend.ChampionClass);
        timeLeftOfTraining.Text = FormatTimeSpan(clock.Left);
        totalTimeOfTraining.Text = FormatTimeSpan(clock.Total);
    }

    void ShowAttribute()
    {
        isNamed = true;
        statIcon.Picture = AssetCache.GetAttributeIcon(stat);
        statNameText.Text = TrainingMenu.NameOf(stat).ToUpperInvariant();
        foreach (var glow in glows)
            glow.Color = AssetCache.GetStatIconColour(stat).Fade(0.55f);
    }

    public void TrainingButton()
    {
        if (TrainingMenu.GetTrainingForStat(stat) is not { } training)
            TrainingMenu.instance?.OpenTraining(stat, this, buildingName);
        else if (new TrainingClock(training).IsDue && !TownTutorialManager.IsInTownTutorial())
            trainingButton.Send(() =>
            {
                IsLoading = true;
                TrainingRequests.Finalize(training, this);
            });
        else
            TrainingProgressMenu.instance?.Show(training, this);
    }

    /// <summary>The keeper welcomes the legend with a word of advice.</summary>
    public void CheerStart()
    {
        keeper.Cheer();
        keeper.Say(Tuner.GetAttributeParameter(stat, "description").Text);
    }
}
