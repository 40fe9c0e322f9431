/// <summary>The portrait of a legend that trains in a house, ticked when its training is due.</summary>
public sealed class TrainingPreview : Component
{
    const float Size = 64;

    public required Image legendProfile;
    public required SceneObject checkMark;
    public Training? training;

    /// <summary>
    /// Null until Init has run. Step reads that as not due, so a portrait without a training shows
    /// no tick.
    /// </summary>
    TrainingClock? clock;

    public static SceneObject Create()
    {
        var face = TrainingParts.Face(Place.Center(Size, Size));
        var plate = new SceneObject("Plate", Place.Fill(-5, -5, -5, -5)) { Kit.Piece("panel-hud") };
        var tick = new SceneObject("Tick", Place.BottomRight(-10, -14, 36, 36)) { Kit.Piece("checkbox-selected"), Beat() };
        var preview = new TrainingPreview { legendProfile = face.FindChild("Picture")!.Image, checkMark = tick };
        return new("Preview", Place.Center(Size, Size)) { preview, plate, face, tick };
    }

    /// <summary>
    /// One loop lasts a second: the tick swells to 1.25 times its size in 0.2 s, shrinks back by
    /// 0.6 s and rests for the remaining 0.4 s.
    /// </summary>
    static Animator Beat() =>
        new()
        {
            Start = "Beat",
            States =
            {
                new("Beat", 1, loops: true)
                {
                    { "", Aspect.Scale, 1, 1.25f, Ease.Out, 0, 0.2f },
                    { "", Aspect.Scale, 1.25f, 1, Ease.Smooth, 0.2f, 0.6f },
                },
            },
        };

    /// <summary>
    /// Can be called again with another training, since it replaces the clock and everything shown.
    /// It ends with Step so that the tick matches the new training at once and not that of the
    /// previous one.
    /// </summary>
    public void Init(Training training)
    {
        this.training = training;
        clock = new(training);
        var legend = TrainingRequests.LegendOf(training);
        // Hides the whole portrait if the player's champions hold no such legend; the picture
        // below then gets a null class.
        Owner.Active = legend != null;
        legendProfile.Picture = AssetCache.GetProfile(legend?.ChampionClass);
        Step();
    }

    protected override void Step() => checkMark.Active = clock?.IsDue == true;
}
