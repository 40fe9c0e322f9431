// The faces of the legends that may train more now, on a strip that grows with their number.
sealed class PostMatchTrainingPoints : Component
{
    /// <summary>
    /// Setup pairs slots with legends, so a sixth legend gets no face and adds no width.
    /// </summary>
    const int Slots = 5;

    // The strip's widths count in units of this many canvas units.
    const float Unit = 1.6f;

    /// <summary>
    /// The first three are in strip units: a StartWidth of 31 gives 49.6 canvas units, which is
    /// also where the faces begin.
    /// </summary>
    const float StartWidth = 31,
        EmptyWidth = 35,
        FaceWidth = 30,
        SecondsBetweenFaces = 0.18f,
        SlamSeconds = 0.12f;

    public required Place background;
    public required ChampMiniProfile[] profiles;

    // Whole widths a second.
    public float bonusSpeed = 4;

    /// <summary>
    /// Until Setup has run this is the width for all five slots, 35 + 5 * 30.
    /// </summary>
    float sizeNeeded = 185;
    /// <summary>
    /// Holds the strip at its starting width until the slam has ended.
    /// </summary>
    bool isDisplaying;

    public static SceneObject Create(Place place)
    {
        var faces = Several.Of(Slots, Face);
        // The component and the scene object share this one Place, so widening it in Step widens
        // the visible strip.
        var strip = Place.Left(0, 0, StartWidth * Unit, place.Size.Y);
        var points = new PostMatchTrainingPoints { background = strip, profiles = faces.Each<ChampMiniProfile>() };
        var slam = new AnimatorState("Slam", SlamSeconds)
        {
            { "Strip", Aspect.Scale, 1.8f, 1, Ease.In },
            { "Strip", Aspect.Alpha, 0, 1 },
            { SlamSeconds, points.SlamFinished },
        };
        return new("Training points", place)
        {
            points,
            new Animator { Start = "Slam", States = { slam } },
            Texts.OverWorld("TRAINING POINTS", Place.TopLeft(0, -22, place.Size.X, 20), 14, TextAlign.Left),
            new SceneObject("Strip", strip)
            {
                Kit.Piece("panel"),
                Kit.Icon("training", Place.Left(7, 0, 36, 36)),
                new SceneObject("Faces", Place.Fill(StartWidth * Unit, 0, Space.Tiny, 0))
                {
                    new Clip(),
                    new Row { Spacing = Space.Tiny, Align = new(0, 0.5f) },
                    faces,
                },
            },
        };
    }

    static SceneObject Face()
    {
        // A face and the gap after it together take up one FaceWidth, which keeps the row in step
        // with the width that Setup computes.
        const float size = FaceWidth * Unit - Space.Tiny;
        var face = new Image { KeepsAspect = true, Enabled = false };
        return new("Face", Place.Center(size, size))
        {
            face,
            new ChampMiniProfile { profile = face },
            Motions.Pop(),
        };
    }

    /// <summary>
    /// Hides all slots first, so that faces from an earlier call don't remain, then fills one slot
    /// for each legend in order.
    /// </summary>
    public void Setup(MatchRedeemRewardData data)
    {
        foreach (var slot in profiles)
            slot.Owner.Active = false;
        int count = 0;
        foreach (var (slot, legend) in profiles.Zip(LegendsWithPoints(data)))
        {
            slot.Owner.Active = true;
            if (AssetCache.GetProfile(legend.ChampionClass) is { } portrait)
            {
                slot.profile.Picture = portrait;
                // The faces follow one another: the third waits 2 * 0.18 = 0.36 seconds.
                slot.DelayShow(count * SecondsBetweenFaces);
            }
            else
                Log.Info("Couldn't get profile legend in end screen");
            // A legend without a portrait still counts, as its slot is active and takes up room.
            count++;
        }
        // Three legends need 35 + 3 * 30 = 125 units, or 200 canvas units.
        sizeNeeded = EmptyWidth + FaceWidth * count;
    }

    public void SlamFinished() => isDisplaying = true;

    protected override void Step()
    {
        float full = sizeNeeded * Unit;
        // The step is a share of the full width, so long and short strips take a similar time. The
        // minimum stops it exactly at the end, and it only ever grows.
        if (isDisplaying && background.Size.X < full)
            background.Size = background.Size with { X = MathF.Min(full, background.Size.X + full * bonusSpeed * Time.Step) };
    }

    /// <summary>
    /// Rewards without a champion key, without points or with a key that is not among the loaded
    /// champions are left out; a missing reward list gives no legends.
    /// </summary>
    public static IEnumerable<Champion> LegendsWithPoints(MatchRedeemRewardData data) =>
        from reward in data.Rewards ?? []
        where reward.ChampionKey != null && reward.ChampionTrainingPoints > 0
        let legend = State.champions.t.GetValueOrDefault(reward.ChampionKey!)
        where legend != null
        select legend;
}
