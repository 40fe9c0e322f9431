/// <summary>
/// Builds the window of a running training and connects it to its TrainingProgressMenu. The pieces
/// are made first, then the menu receives the ones it has to rewrite, and last its methods become
/// the actions of the two buttons. The texts start empty because the menu fills them in when it
/// shows a training. Level, time and bar form a column of their own, which the menu can hide while
/// both buttons stay usable.
/// </summary>
static class TrainingProgressScreen
{
    public static SceneObject Create()
    {
        var avatar = TrainingParts.Avatar();
        var icon = TrainingParts.Icon(Place.Fill(8, 8, 8, 8));
        var name = Texts.Heading("", Place.Center(0, 30), TextAlign.Center);
        var before = TrainingParts.LevelBefore();
        var after = TrainingParts.LevelAfter();
        var left = Texts.Title("", Place.Center(0, 44), size: 34);
        var bar = ProgressBar.Create("blue", Place.Center(0, 20));
        var skip = Buttons.Main("FINISH NOW", Place.Center(434, 72));
        var cancel = Buttons.Danger("CANCEL TRAINING", Place.Center(434, 56));
        var legendPart = Stacks.Column(
            "Progress",
            Place.Center(0, 0),
            Space.Small,
            TrainingParts.LevelPanel(icon, name, before, after),
            Stacks.Spacer(),
            TrainingParts.Line(44, Kit.Icon("clock", Place.Center(40, 40)), left),
            bar.Wide(),
            Stacks.Spacer()
        );
        // The card also lends the menu its name label, so the legend's name is written on the card
        // and not among the details.
        var card = avatar.Find<ChampionAvatarCard>()!;
        var progress = new TrainingProgressMenu
        {
            title = "Training",
            championAvatarCard = card,
            legendNameText = card.name!,
            statIcon = icon.Image,
            trainingTypeName = name.Label,
            levelBefore = before.Label,
            levelAfter = after.Label,
            timeRemaining = left.Label,
            progress = bar.Find<ProgressBar>()!,
            costText = TrainingParts.AddPrice(skip, "gem"),
            legendPart = legendPart,
        };
        // Set only now, since menu and button need each other: the menu takes its price label from
        // the finished skip button, and the button's action needs the menu.
        skip.Button.Action = progress.SkipTraining;
        cancel.Button.Action = progress.CancelTraining;
        var details = Stacks.Column(
            "Details",
            Place.Fill(TrainingParts.BesideAvatar, 0, 0, 0),
            Space.Small,
            legendPart.Wide().Tall(),
            skip,
            cancel
        );
        return Frames.Window(
            "Training progress",
            820,
            534,
            "training",
            new SceneObject("Progress", Place.Fill()) { progress, avatar, details }
        );
    }
}
