// The tutorial's levels in a row, with a bar that shows how far the player has come.
public sealed class TutorialOverlay : Menu
{
    const string Tutorial = "goblinTutorial",
        Finished = "hasFinishedTutorial";

    const float Steps = 3;

    public static TutorialOverlay? instance => Single<TutorialOverlay>.Instance;

    public required Place progressBar;
    public required ScrollView scrollRect;

    // Shares of the bar, the latter per second.
    public float progressBarGoalRatio,
        progressBarMoveSpeed = 0.132f;

    bool hasLoaded;

    float Progress
    {
        get => progressBar.AnchorMax.X;
        set => progressBar.AnchorMax = new(Math.Clamp(value, 0, 1), 1);
    }

    public override void Init()
    {
        Single<TutorialOverlay>.Instance = this;
        base.Init();
    }

    public override bool ShouldBeClosedAfterLoad() => Preferences.GetInt(Finished) == 1;

    protected override void Activated()
    {
        Owner.Find<Animator>()?.Play("OpenMenu");
        LanguageSelectMenu.OnLanguageChanged += Refresh;
        hasLoaded = false;
        Refresh();
    }

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= Refresh;

    protected override void Step()
    {
        if (!hasLoaded)
            Refresh();
        if (Progress < progressBarGoalRatio)
            Progress = MathF.Min(Progress + progressBarMoveSpeed * Time.Step, progressBarGoalRatio);
    }

    public void Refresh()
    {
        if (!State.campaignProgress.HasState() || !State.campaignData.t.TryGetValue(Tutorial, out var tutorial))
            return;
        hasLoaded = true;
        var levels = tutorial.Levels ?? [];
        int finished = levels.Count(level => OnboardingManager.HasFinishedLevel(level.VersionedLevelId ?? ""));
        Log.Debug($"Level up to: {finished}");
        var cards = Owner.FindAllBelow<TutorialLevelCard>(withInactive: true);
        for (int i = 0; i < cards.Count; i++)
        {
            cards[i].Owner.Active = i < levels.Count;
            if (i < levels.Count)
                cards[i].Show(levels[i], i - finished);
        }
        var notches = Owner.FindAllBelow<ProgressNotchCard>(withInactive: true);
        for (int i = 0; i < notches.Count; i++)
            notches[i].Show(isReached: i <= finished, isNew: i == finished);
        Progress = (finished - 1) / Steps;
        progressBarGoalRatio = finished / Steps;
        scrollRect.Position = new(finished * 0.25f, 0);
    }
}
