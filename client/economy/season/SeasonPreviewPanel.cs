/// <summary>The season at a glance, with the rewards of the next level. A press opens the season's track.</summary>
sealed class SeasonPreviewPanel : Component
{
    /// <summary>
    /// Inside is what remains of the width between two medium margins, and the picture and the
    /// lines of text are laid out to it.
    /// </summary>
    const float Width = 400,
        Height = 604,
        Inside = Width - 2 * Space.Medium;

    public SeasonLevelCard? nextLevelRewards;
    public required Label level,
        levelNext,
        experienceUntilNext,
        daysRemaining;
    public required ProgressBar bar;
    public required SceneObject seasonCompletePanel,
        seasonInProgressPanel;

    /// <summary>400×604.</summary>
    public static SceneObject Create()
    {
        var picture = Pictures.Get("art/stage/season/preview.svg");
        // The picture is drawn at the size that it takes on the screen. One that is twice as wide
        // as Inside gets 0.5 times the interface's scale.
        picture.Prepare(Inside / picture.Size.X * Interface.Scale, priority: 1);
        var days = Texts.Name("", Place.Center(0, 28), color: Palette.Second, size: 15);
        days.Label.Fit = Fit.Width;
        var progress = new SeasonProgressLine(Place.Top(0, 0, Inside - Space.Wide, 48));
        var missing = Texts.Name("", Place.Top(0, 46, Inside, 24), TextAlign.Center);
        missing.Label.IsRich = true;
        var next = SeasonLevelCard.CreateWide();
        // Stays hidden until ShowRewardsAfter has set it up with a level, so that an empty card is
        // not seen.
        next.Active = false;
        var running = new SceneObject("Running", Place.Fill())
        {
            progress.Element,
            missing,
            new SceneObject("Next", Place.Fill(0, 80, 0, 0))
            {
                Kit.Piece("panel-inset"),
                new Group { BlocksInput = false },
                new Row { Align = new(0.5f) },
                next,
            },
        };
        // Takes the same space as the running part, so the two must not be active together. Fill
        // switches them.
        var complete = new SceneObject("Complete", Place.Fill())
        {
            Kit.Piece("panel-inset"),
            SeasonCompleteNote.Create(Place.Center(0, 30, Inside - Space.Section, 100)),
            Texts.Body(
                "The next season brings more rewards.",
                Place.Center(0, -64, Inside - Space.Huge, 48),
                TextAlign.Center,
                Palette.Second
            ),
        };
        return new("Season preview", Place.Center(Width, Height))
        {
            new SeasonPreviewPanel
            {
                nextLevelRewards = next.Find<SeasonLevelCard>(),
                level = progress.Level,
                levelNext = progress.LevelNext,
                bar = progress.Bar,
                experienceUntilNext = missing.Label,
                daysRemaining = days.Label,
                seasonCompletePanel = complete,
                seasonInProgressPanel = running,
            },
            Kit.Piece("panel"),
            new QuorvaleButton(() => SeasonMenu.instance?.ShowMenu()) { PressedScale = 0.98f },
            MatchPicture.Create(Place.Top(0, Space.Medium, Inside, 212), picture),
            Signs.Ribbon("gold", "SEASON", Place.Top(0, 200, 260, 54)),
            Stacks.Row("Days", Place.Top(0, 256, Inside, 28), Space.Small, Kit.Icon("clock", Place.Center(26, 26)), days),
            new SceneObject("Progress", Place.Fill(Space.Medium, 292, Space.Medium, Space.Medium)) { running, complete },
        };
    }

    protected override void Activated()
    {
        // Without both records there is nothing to show, and the panel hides itself. No watch is
        // started in that case, so a later arrival of the records does not bring it back; its
        // owner has to be activated again.
        if (SeasonRecords.HaveArrived)
            this.Watch(Fill, State.season, State.seasonProgress, State.profile);
        else
            Owner.Active = false;
    }

    void Fill()
    {
        // Checked again here because the watch can call this long after the activation, and the
        // records are read below without further checks.
        if (!SeasonRecords.HaveArrived)
            return;
        // 0 if the progress names no level, which makes level 1 the next one.
        int reached = SeasonRecords.CurrentLevel;
        daysRemaining.Text = $"{SeasonRecords.DaysRemaining} {Localization.Localize("DAYS REMAINING")}";
        level.Text = $"{reached}";
        levelNext.Text = $"{reached + 1}";
        experienceUntilNext.Text = SeasonRecords.Missing;
        bar.Share = SeasonRecords.Share;
        // The two conditions are exact opposites, so one of the two parts is shown at any level.
        // Reaching the last level itself already counts as complete.
        seasonCompletePanel.Active = reached >= Season.LastLevel;
        seasonInProgressPanel.Active = reached < Season.LastLevel;
        ShowRewardsAfter(reached);
    }

    /// <summary>
    /// The list starts with level 1 at index 0, so the index of the next level equals the level
    /// reached: after level 4, index 4 holds the rewards of level 5.
    /// </summary>
    void ShowRewardsAfter(int reached)
    {
        // Hidden first, so that the early return below leaves no rewards of an earlier level on
        // view. That return is taken past the end of the list.
        nextLevelRewards?.Owner.Active = false;
        if (nextLevelRewards == null || SeasonRecords.Levels.ElementAtOrDefault(reached) is not { } rewards)
            return;
        Log.Info($"Setup: {reached}");
        // The card gets the level's number, one more than its index. This level still lies ahead,
        // hence neither completed nor current.
        nextLevelRewards.Setup(null, rewards, reached + 1, isCompleted: false, isCurrent: false);
        nextLevelRewards.Owner.Active = true;
    }
}
