// The player's name, level and rating, with the face of a legend from the loadout.
sealed class ProfilePlate : Component
{
    public required Label username,
        rating,
        level,
        experience;
    public required Image portrait;
    public required ProgressBar bar;
    public required BattlePassPanel membership;

    Champion? face;

    public static SceneObject Create(Place place)
    {
        var portrait = new Image { KeepsAspect = true, IsTouchable = false };
        var username = Texts.Name("", Place.Fill());
        var rating = Texts.Name("", Place.TopRight(14, 8, 44, 26), TextAlign.Right, Palette.Gold);
        var level = Badge.Level(Place.TopLeft(56, 46, 30, 32.5f));
        var experience = Texts.OnBar(13);
        var bar = ProgressBar.Create("blue", Place.TopLeft(96, 42, 190, 18));
        bar.Add(experience);
        var membership = BattlePassPanel.Create(Place.Fill());
        // The component keeps the inner labels and components, while the objects that carry them
        // are placed in the tree below.
        return new("Profile", place)
        {
            new ProfilePlate
            {
                username = username.Label,
                rating = rating.Label,
                level = level.Label,
                experience = experience.Label,
                portrait = portrait,
                bar = bar.Find<ProgressBar>()!,
                membership = membership.Find<BattlePassPanel>()!,
            },
            Kit.Piece("panel-hud"),
            new QuorvaleButton(ProfileMenu.ShowOwnProfile) { PressedScale = 0.98f },
            new SceneObject("Portrait", Place.TopLeft(5, 4, 68, 68))
            {
                Kit.Piece("portrait"),
                new SceneObject("Inside", Place.Fill(4, 4, 4, 4))
                {
                    new Clip(),
                    new SceneObject("Face", Place.Fill()) { portrait },
                },
            },
            new SceneObject("Name", Place.TopLeft(82, 8, 124, 26)) { new Clip(), username },
            Kit.Icon("trophy", Place.TopRight(62, 9, 22, 22)),
            rating,
            bar,
            level,
            LinkToMembership.Create(Place.TopLeft(-10, 42, 40, 40), membership),
        };
    }

    /// <summary>
    /// Texts and bar follow the profile through this watch. The face is checked each step instead,
    /// because it depends on the champions and the loadout, which are not watched here.
    /// </summary>
    protected override void Activated() => this.Watch(Show, State.profile);

    protected override void Step() => ShowFace();

    // The player's own legend: a party's loadout also holds those of others. While its lane is empty the face stays.
    void ShowFace()
    {
        var own = State.champions.t;
        // The order is the legend in the Top lane, then the face already shown, then the first one
        // owned. Without any of them the result is null and the face is hidden.
        var legend = own.GetValueOrDefault(State.loadout.t.Top ?? "") ?? face ?? own.Values.FirstOrDefault();
        portrait.Owner.Active = legend != null;
        // This runs each step, so the picture is fetched only when the legend changes.
        if (legend == null || legend == face)
            return;
        face = legend;
        portrait.Picture = AssetCache.GetProfile(legend.ChampionClass);
    }

    void Show()
    {
        if (State.profile.t is not { } profile)
            return;
        membership.SetProfile(profile);
        // Experience is a running total, so the start of the level is subtracted from both
        // numbers. With a start of 100, an end of 250 and 160 now, the text reads "60/150" and the
        // bar's share is 0.4.
        int start = MatchEndController.GetExperienceRequiredForLvl(profile.Level ?? 0),
            end = profile.ExperienceForLevelUp ?? start,
            now = profile.Experience ?? start;
        username.Text = profile.Username ?? "";
        rating.Text = $"{profile.TrueElo ?? 0}";
        level.Text = $"{profile.Level ?? 0}";
        experience.Text = $"{now - start}/{end - start}";
        // Without a value for the next level the end equals the start, and the bar stays empty
        // instead of dividing by zero. The cast keeps the division from being cut to a whole
        // number.
        bar.Share = end > start ? (now - start) / (float)(end - start) : 0;
    }
}
