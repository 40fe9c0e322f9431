/// <summary>
/// Builds the window that shows a finished training and wires it to a TrainingFinalizeMenu. Create
/// makes the parts, passes them to the menu and stacks the details beside the avatar; the menu
/// later fills them and plays the "Celebrate" state that Celebration defines. That animation refers
/// to its targets by object name, so the names given in Create must match those in its tracks.
/// StatRow and PartsOf depend on each other too: one fixes the order of a row's labels, the other
/// reads them by index.
/// </summary>
static class TrainingFinalizeScreen
{
    // Seconds after the window opens at which the new level lands and the two stats follow.
    const float Landing = 0.45f,
        FirstStat = 0.7f,
        SecondStat = 0.85f,
        StatSeconds = 0.3f;

    public static SceneObject Create(TrainUntrainMenu choice)
    {
        var avatar = TrainingParts.Avatar();
        var card = avatar.Find<ChampionAvatarCard>()!;
        var icon = TrainingParts.Icon(Place.Fill());
        var name = Texts.Heading("", Place.Center(0, 30), TextAlign.Center);
        var before = TrainingParts.LevelBefore();
        var after = TrainingParts.LevelAfter();
        after.Name = "New level";
        var levels = TrainingParts.LevelPanel(icon, name, before, after);
        var shine = Shine();
        levels.Add(shine);
        // First among its siblings, so that the rays lie behind the icon, the name and the levels.
        shine.SiblingIndex = 0;
        var first = StatRow("First stat");
        var second = StatRow("Second stat");
        var points = Texts.Name("", Place.Center(0, 26), size: 18);
        var next = Buttons.Confirm("TRAIN AGAIN", Place.Center(434, 72));
        // The group sits on a wrapper around the button. Through it the menu fades the button when
        // no training points are left, and hides it altogether, by way of the group's owner, when
        // the next level is the cap.
        var fader = new SceneObject("Continue", Place.Center(434, 72)) { new Group(), next };
        var confetti = Confetti.Create(Place.Center(-227, 90, 0, 0));
        var celebration = Celebration(confetti.Find<Particles>()!);
        var result = new TrainingFinalizeMenu
        {
            title = "Training Finished",
            championAvatarCard = card,
            legendNameText = card.name!,
            attributeIcon = icon.Image,
            trainingType = name.Label,
            levelBefore = before.Label,
            levelAfter = after.Label,
            stat1 = PartsOf(first),
            stat2 = PartsOf(second),
            trainingPointsRemainingText = points.Label,
            continueTrainingButton = next.Button,
            continueTrainingConvasGroup = fader.Find<Group>()!,
            costToContinue = TrainingParts.AddPrice(next, "coin"),
            trainUntrainMenu = choice,
            celebration = celebration,
        };
        // Wired only now because the two need each other: the menu takes the finished button as a
        // member, and the button calls a method of the menu.
        next.Button.Action = result.ContinueTraining;
        var details = Stacks.Column(
            "Details",
            Place.Fill(TrainingParts.BesideAvatar, 0, 0, 0),
            Space.Small,
            levels,
            first,
            second,
            TrainingParts
                .Line(
                    0,
                    Kit.Icon("training", Place.Center(28, 28)),
                    Texts.Name("Training Points left:", Place.Center(0, 26), color: Palette.Second, size: 18),
                    points
                )
                .Tall(),
            fader
        );
        // The animator sits on the parent of the details, above the level and the stat rows that
        // it moves.
        var menu = new SceneObject("Result", Place.Fill()) { result, celebration, avatar, details, confetti };
        return Frames.Window("Training finished", 820, 534, "training", menu);
    }

    // Golden rays behind the new level.
    static SceneObject Shine()
    {
        var rays = new SceneObject("Rays", Place.Right(-72, -18, 300, 300)) { Kit.Rays(Place.Fill(), speed: 12, Palette.Gold.Fade(0.7f)) };
        // The clip cuts the 300-unit rays to the panel, less a margin of 4 on each side.
        return new("Shine", Place.Fill(4, 4, 4, 4)) { new Clip(), rays };
    }

    /// <summary>
    /// The three texts run from left to right: value before, value after and gain. A new text
    /// between them would shift the indexes in PartsOf.
    /// </summary>
    static SceneObject StatRow(string name) =>
        Lists.Row(
            name,
            56,
            TrainingParts.Icon(Place.Left(Space.Large, 0, 38, 38)),
            Texts.Name("", Place.Left(60, 0, 106, 30), TextAlign.Right, Palette.Second, size: 20),
            Kit.Icon("next", Place.Left(184, 0, 22, 22)),
            Texts.Name("", Place.Left(224, 0, 106, 30), size: 20),
            Texts.Name("", Place.Right(20, 0, 80, 30), TextAlign.Right, Palette.Gain, size: 20)
        );

    static TrainingFinalizeMenu.StatIncrementData PartsOf(SceneObject row)
    {
        // Indexes 0, 1 and 2 are original, final and increment. Inactive labels are included, so a
        // hidden part does not change the count.
        var numbers = row.FindAllBelow<Label>(withInactive: true);
        return new(row.FindChild("Icon")!.Image, numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>
    /// The new level fades in from 0.25 s to 0.35 s, shrinks from 2.6 to 0.9 by 0.45 s and springs
    /// to 1 by 0.65 s. Confetti, shine and the emblem's bump start at that landing. The stats slide
    /// in at 0.7 s and 0.85 s, and the state lasts 0.85 + 0.3 = 1.15 s. Where two scale tracks
    /// follow each other, the second starts at the value the first ends with, so nothing jumps.
    /// </summary>
    static Animator Celebration(Particles confetti) =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("Celebrate", SecondStat + StatSeconds)
                {
                    { "New level", Aspect.Alpha, 0, 1, Ease.Out, Landing - 0.2f, Landing - 0.1f },
                    { "New level", Aspect.Scale, 2.6f, 0.9f, Ease.In, Landing - 0.2f, Landing },
                    { "New level", Aspect.Scale, 0.9f, 1, Ease.Overshoot, Landing, Landing + 0.2f },
                    { Landing, confetti.Play },
                    { "Shine", Aspect.Alpha, 0, 1, Ease.Out, Landing, Landing + 0.2f },
                    { "Emblem", Aspect.Scale, 1, 1.2f, Ease.Out, Landing, Landing + 0.08f },
                    { "Emblem", Aspect.Scale, 1.2f, 1, Ease.Elastic, Landing + 0.08f },
                    { "First stat", Aspect.Alpha, 0, 1, Ease.Out, FirstStat, FirstStat + StatSeconds },
                    { "First stat", Aspect.X, 30, 0, Ease.Overshoot, FirstStat, FirstStat + StatSeconds },
                    { "Second stat", Aspect.Alpha, 0, 1, Ease.Out, SecondStat },
                    { "Second stat", Aspect.X, 30, 0, Ease.Overshoot, SecondStat },
                },
            },
        };
}
