// What an open training house holds: its keeper and a station for each of its two attributes.
static class TrainingRoom
{
    const float StationWidth = 284,
        StationHeight = 450,
        FaceSize = 176;

    /// <summary>
    /// Both stations get the same keeper, so either of them can make it cheer. The row is as wide
    /// as two stations and the gap between them.
    /// </summary>
    public static SceneObject Create(string building)
    {
        var keeper = Keeper.Create(building);
        var stations = Stacks.Row(
            "Stations",
            Place.Center(320, -12, 2 * StationWidth + Space.Wide, StationHeight),
            Space.Wide,
            Station(building, 0, keeper.Find<Keeper>()!),
            Station(building, 1, keeper.Find<Keeper>()!)
        );
        stations.Add(new OneByOne());
        return new("Room", Place.Fill()) { keeper, stations };
    }

    /// <summary>
    /// Builds one station; `number` is 0 or 1 and tells the house's two attributes apart. "Free"
    /// and "Busy" fill the same space, and the display receives both along with the labels and
    /// images it has to fill.
    /// </summary>
    static SceneObject Station(string building, int number, Keeper keeper)
    {
        var name = Texts.Heading("", Place.Top(0, 30, StationWidth - 48, 32), TextAlign.Center);
        // Rises 56 above the card's top edge and reaches 30 into it, just where the name begins.
        // The light behind it has the same centre, 13 above the edge: -56 + 43 = -88 + 75.
        var icon = TrainingParts.Icon(Place.Top(0, -56, 86, 86));
        var iconGlow = TrainingParts.Glow(Place.Top(0, -88, 150, 150));
        var faceGlow = TrainingParts.Glow(Place.Center(232, 232));
        var face = TrainingParts.Face(Place.Center(FaceSize, FaceSize));
        var left = Texts.Title("", Place.Center(0, 34), size: 30);
        var total = Texts.Caption("", Place.Center(0, 20));
        var bar = ProgressBar.Create("blue", Place.Center(StationWidth - 64, 14));
        // Its top is at 450 - 24 - 92 = 334, which is 12 below the end of the well at 86 + 236 =
        // 322. A change to either height has to keep them apart.
        var countdown = Stacks.Column(
            "Countdown",
            Place.Bottom(0, 24, StationWidth - 48, 92),
            Space.Tiny,
            TrainingParts.Line(40, Kit.Icon("clock", Place.Center(36, 36)), left),
            bar,
            TrainingParts.Line(20, Texts.Caption("of", Place.Center(0, 20)), total)
        );
        var train = Buttons.Confirm("TRAIN", Place.Bottom(0, 36, StationWidth - 48, 70));
        // Lies over the area of the countdown, so only one of the two can be shown at a time.
        var finish = Buttons.Main("FINISH", Place.Bottom(0, 36, StationWidth - 48, 70), icon: "check");
        var free = new SceneObject("Free", Place.Fill())
        {
            Well(
                new SceneObject("Empty", Place.Center(FaceSize, FaceSize)) { Kit.Piece("card-empty") },
                Kit.Icon("training", Place.Center(120, 120))
            ),
            train,
        };
        var motions = FaceMotions();
        // The animator sits here, above the face and its light, which its states address by the
        // names "Face" and "Glow" that TrainingParts gives them. The icon's light is also named
        // "Glow" but lies outside this object.
        var busy = new SceneObject("Busy", Place.Fill()) { motions, Well(faceGlow, face), countdown, finish };
        var loading = Loading();
        var station = new TrainingDisplay
        {
            buildingName = building,
            number = number,
            keeper = keeper,
            trainingButton = new QuorvaleButton { PressedScale = 0.98f },
            statNameText = name.Label,
            statIcon = icon.Image,
            startTrainingCard = free,
            alreadyTrainingCard = busy,
            profileOfUnitTraining = face.FindChild("Picture")!.Image,
            timeLeftOfTraining = left.Label,
            totalTimeOfTraining = total.Label,
            countdown = countdown,
            progress = bar.Find<ProgressBar>()!,
            finishButton = finish,
            loadingDisplay = loading,
            glows = [iconGlow.Image, faceGlow.Image],
            motions = motions,
        };
        // All three call the same method without saying which was pressed, so the station has to
        // decide from its own state whether to start, show or finish a training.
        foreach (var button in new[] { station.trainingButton, train.Button, finish.Button })
            button.Action = station.TrainingButton;
        var card = new SceneObject("Station", Place.Fill())
        {
            station,
            Kit.Piece("window"),
            station.trainingButton,
            iconGlow,
            icon,
            name,
            free,
            busy,
            loading,
        };
        return new("Place", Place.Center(StationWidth, StationHeight)) { card };
    }

    /// <summary>
    /// Shared by the free, busy and loading views so that their contents line up when one replaces
    /// another. It is a square, as 284 - 48 = 236, and the face's light of 232 just fits.
    /// </summary>
    static SceneObject Well(params SceneObject[] parts) =>
        new("Well", Place.Top(0, 86, StationWidth - 48, 236)) { Kit.Piece("panel-inset"), parts };

    static SceneObject Loading()
    {
        var spinner = Kit.Spinner(Place.Center(64, 64));
        // Covers only the well; name and icon stay in view. The line that sets the colour reaches
        // the panel that Well puts in, so Well must keep an image on its own object.
        var loading = Well(spinner);
        loading.Name = "Loading";
        loading.Image.Color = Color.White.Fade(0.8f);
        return loading;
    }

    /// <summary>
    /// "Working" lets the light swell for 0.8 s and fade for another 0.8 s, ending where it began,
    /// so the loop has no jump. "Due" makes the face hop 16 high, land at 0.36 s, hop 6 high, land
    /// at 0.58 s and rest until 1.2 s. Each state also sets what the other one moves: otherwise a
    /// face caught in mid-hop would stay in the air, or the light half faded.
    /// </summary>
    static Animator FaceMotions() =>
        new()
        {
            States =
            {
                new("Working", 1.6f, loops: true)
                {
                    { "Glow", Aspect.Alpha, 0.5f, 1, Ease.Smooth, 0, 0.8f },
                    { "Glow", Aspect.Alpha, 1, 0.5f, Ease.Smooth, 0.8f },
                    { "Face", Aspect.Y, 0, 0 },
                },
                new("Due", 1.2f, loops: true)
                {
                    { "Glow", Aspect.Alpha, 1, 1 },
                    { "Face", Aspect.Y, 0, 16, Ease.Out, 0, 0.18f },
                    { "Face", Aspect.Y, 16, 0, Ease.In, 0.18f, 0.36f },
                    { "Face", Aspect.Y, 0, 6, Ease.Out, 0.36f, 0.47f },
                    { "Face", Aspect.Y, 6, 0, Ease.In, 0.47f, 0.58f },
                },
            },
        };
}
