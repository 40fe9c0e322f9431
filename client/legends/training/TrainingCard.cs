/// <summary>One legend in <c>TrainingMenu</c>.</summary>
public sealed class TrainingCard : Component
{
    public required Label nameText,
        levelText,
        currentlyTrainingText,
        trainingCost,
        trainingPoints;
    public required Image profileImage,
        bar;
    public required Button beginTrainingButton,
        openProfile;
    /// <summary>
    /// Dims the row and stops its input when the legend cannot train. It lies on the whole content,
    /// so the portrait's button is covered too.
    /// </summary>
    public required Group canvasGroup;

    /// <summary>
    /// The row starts without a legend. The card only keeps references to its parts, through which
    /// TrainingMenu.Fill writes texts, portrait, bar and button actions.
    /// </summary>
    public static SceneObject Create()
    {
        var face = TrainingParts.Face(Place.Left(6, 0, 64, 64));
        face.Add(new QuorvaleButton());
        var name = Texts.Written(Place.TopLeft(82, 12, 126, 26), size: 18);
        // The right edge, 206 + 68 = 274, lines up with the end of the bar at 82 + 192.
        var level = Texts.Name("", Place.TopLeft(206, 12, 68, 26), TextAlign.Right, Palette.Gold);
        var fill = Place.Fill();
        fill.Pivot = new(0, 0.5f); // it shrinks towards the left
        var track = ProgressBar.Track("gold", Place.TopLeft(82, 43, 192, 18), fill);
        var points = Texts.Name("", Place.Left(315, 0, 41, 26), size: 18);
        var cost = Texts.Name("", Place.Left(394, 0, 68, 26), size: 18);
        // Shares the right side with the button. TrainingMenu.Fill shows this text when something
        // hinders the legend and the button when it can train; a legend at the cap without a
        // hindrance shows neither.
        var status = Texts.Body("", Place.Right(8, 0, 162, 66), TextAlign.Center, Palette.Second, size: 14);
        var begin = Buttons.Confirm("TRAIN", Place.Right(10, 0, 158, 56));
        var fader = new Group();
        // Portrait and bar are looked up by the child names "Picture" and "Bar", so these must
        // match what TrainingParts.Face and ProgressBar.Track create.
        var card = new TrainingCard
        {
            nameText = name.Label,
            profileImage = face.FindChild("Picture")!.Image,
            levelText = level.Label,
            currentlyTrainingText = status.Label,
            beginTrainingButton = begin.Button,
            openProfile = face.Button,
            trainingCost = cost.Label,
            trainingPoints = points.Label,
            bar = track.FindChild("Bar")!.Image,
            canvasGroup = fader,
        };
        // the list fades the row in, so the card's own fader lies one level below
        var content = new SceneObject("Card", Place.Fill())
        {
            fader,
            Kit.Piece("row"),
            face,
            name,
            level,
            track,
            Kit.Icon("training", Place.Left(282, 0, 30, 30)),
            points,
            Kit.Icon("coin", Place.Left(360, 0, 30, 30)),
            cost,
            status,
            begin,
        };
        return new SceneObject("Legend", Place.Center(0, 78)) { card, content }.Wide();
    }
}
