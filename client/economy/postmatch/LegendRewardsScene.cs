// The hall in which the legends are honoured after a match.
static class LegendRewardsScene
{
    const string Hall = "art/stage/back-legend-rewards.svg";
    /// <summary>
    /// Used for preparing and for showing the badges. If the two differed, the pictures would be
    /// rasterised for another size than the one on screen.
    /// </summary>
    const float BadgeSize = 0.62f;

    // Also called by the scene before this one, so that the pictures are ready in time.
    public static IEnumerable<Task> Prepare() =>
        [
            Pictures.Get(Hall).Prepare(Host.Current.ScreenSize.Y / 1080, priority: -1),
            OutcomeBadge.Prepare("victory", BadgeSize),
            OutcomeBadge.Prepare("defeat", BadgeSize),
        ];

    /// <summary>
    /// An iterator: nothing is built until the caller walks through it, and the camera comes out
    /// before the canvas.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };

        // Both badges are built, since the outcome isn't known yet. A badge starts its animation
        // when it is activated, so the controller switches on just the one that is needed.
        var victory = OutcomeBadge.Create("victory", "Victory", Place.Top(0, 150, 0, 0));
        var defeat = OutcomeBadge.Create("defeat", "Defeat", Place.Top(0, 150, 0, 0));
        victory.LocalScale = defeat.LocalScale = new(BadgeSize);
        var experience = Experience(Place.TopLeft(24, 22, 366, 136));
        var currencies = PostMatchCurrencyDisplay.Create(Place.TopRight(28, 28, 180, 160));
        // Lies over the lower part of the experience panel, which reaches from 22 down to 158.
        var season = Texts.OverWorld("", Place.TopLeft(62, 116, 290, 26), 18, color: Palette.Gold);
        var chest = PostMatchChestEarned.Create(Place.TopLeft(24, 168, 366, 68));
        var reason = Texts.OverWorld("", Place.Top(0, 262, 600, 34), 28);
        reason.Label.Outline = 4;
        // The controller's ShowCaption looks for this animator on the caption and plays "Pop" on
        // it, so it must not be left out.
        reason.Add(Motions.Pop());
        var legends = LegendRewardsController.Create(Place.Center(0, -92, 900, 270));
        var training = PostMatchTrainingPoints.Create(Place.BottomLeft(40, 38, 300, 54));
        var friends = PostMatchAddFriendsScreen.Create(Place.Bottom(0, 28, 600, 74));
        // Gathers what depends on the reward data, so the controller can show it with one switch.
        // The friends and the continue button stay outside, because they don't wait for that data.
        var postgame = new SceneObject("Post game", Place.Fill())
        {
            victory,
            defeat,
            experience,
            season,
            currencies,
            chest,
            reason,
            legends,
            training,
        };
        // Visible from the start, unlike the objects hidden below, until the rewards arrive.
        var retrieving = Texts.OverWorld("Counting your rewards…", Place.Center(600, 40), 26);
        var next = Buttons.Main("CONTINUE", Place.BottomRight(40, 28, 260, 74), icon: "next");
        var leaving = new SceneObject("Leaving", Place.Fill())
        {
            new Image { Color = Palette.Darkness },
            Texts.OverWorld("", Place.Center(600, 40), 26),
        };
        // The badges, the training points and the caption are hidden on their own as well, so they
        // stay away when "Post game" is switched on and appear at their own moments.
        foreach (var hidden in new[] { postgame, victory, defeat, training, reason, friends, next, leaving })
            hidden.Active = false;
        var controller = new PostMatchController
        {
            experienceDisplay = experience.Find<PostMatchAccountExp>()!,
            currencyDisplay = currencies.Find<PostMatchCurrencyDisplay>()!,
            trainingPointDisplay = training.Find<PostMatchTrainingPoints>()!,
            chestEarned = chest.Find<PostMatchChestEarned>()!,
            legendRewardScreen = legends.Find<LegendRewardsController>()!,
            victoryBadge = victory,
            defeatBadge = defeat,
            continueButton = next,
            loadingScreen = leaving,
            postgameScreen = postgame,
            retrievingMatchData = retrieving,
            seasonExp = season.Label,
            reasonText = reason.Label,
            trainingRewards = training,
            loadingText = leaving.Label,
            addFriendsMenu = friends.Find<PostMatchAddFriendsMenu>()!,
        };
        // Set afterwards, because the controller itself needs the button when it is made.
        next.Button.Action = controller.ContinueButton;
        // The backdrop comes first and the leaving sheet last, so that the sheet covers
        // everything, the continue button included.
        yield return new SceneObject("Legend rewards")
        {
            new Canvas(),
            controller,
            Backdrop.Create(Backdrop.Layer(Pictures.Get(Hall))),
            postgame,
            friends,
            retrieving,
            next,
            leaving,
        };
    }

    /// <summary>
    /// Builds the level panel and hands its movable parts to PostMatchAccountExp, which fills the
    /// bars and moves the next level's number.
    /// </summary>
    static SceneObject Experience(Place place)
    {
        var gained = Texts.OverWorld("", Place.Top(0, 66, 290, 28), 20);
        gained.Label.IsRich = true;
        var now = Kit.Piece("bar-fill-blue");
        var goal = Kit.Piece("bar-fill-gold");
        // With both at 0 the filling step has nothing to do, so the bar rests empty until
        // SetExpGained gives the real shares.
        now.Share = goal.Share = 0;
        var level = Badge.Level(Place.TopLeft(12, 10, 48, 52));
        var next = Badge.Level(Place.TopRight(12, 10, 48, 52));
        // larger by as much as its resting scale is smaller, so that both numbers look alike
        next.Label.Size /= PostMatchAccountExp.RestingScale;
        next.Label.Outline /= PostMatchAccountExp.RestingScale;
        next.Label.Owner.Place = Place.Center(56, 52);
        // PostMatchAccountExp raises this scale from 0.63 to about 0.93 as the bar fills, so the
        // number grows to nearly one and a half times its resting size.
        next.Label.Owner.LocalScale = new(PostMatchAccountExp.RestingScale);
        // Still at first; the bar's approach to the next level changes the magnitude.
        var shake = new Shake { magnitude = 0 };
        // Waits for LevelUp to play it, or stars would burst as soon as the panel appears.
        var stars = new SceneObject("Stars") { new Particles(StarBurst.Settings) { PlaysAtOnce = false } };
        stars.LocalScale = new(200);
        // Sits on the number and not on the badge, so just the number trembles.
        next.Label.Owner.Add(shake);
        next.Add(stars);
        // The gold goal lies under the blue present share, so gold is seen just where the bar has
        // yet to fill. The insets leave the track a height of 136 - 23 - 87 = 26.
        return new("Experience", place)
        {
            new PostMatchAccountExp
            {
                expEarned = gained.Label,
                currentLevel = level.Label,
                nextLevel = next.Label,
                currentBar = now,
                goalBar = goal,
                nextLevelShake = shake,
                levelUpedParticles = stars.Find<Particles>()!,
            },
            Kit.Piece("panel"),
            new SceneObject("Track", Place.Fill(54, 23, 54, 87)) { Kit.Piece("bar-track"), Fill(goal), Fill(now) },
            level,
            next,
            gained,
        };
    }

    /// <summary>
    /// The inset of 3 keeps the track's rim visible around the bar, which leaves 20 of its 26 for
    /// the filling.
    /// </summary>
    static SceneObject Fill(Image bar) => new("Fill", Place.Fill(3, 3, 3, 3)) { bar };
}
