/// <summary>The keeper of a house, at work in its room. Greets whoever comes in or taps, with the house's description.</summary>
public sealed class Keeper : Component
{
    const float GreetingDelay = 0.5f,
        Floor = 664,
        SizeInRoom = 1.3f;

    // A figure's drawing unit is two thirds of a canvas unit.
    const float ScalePerSize = 1.5f;

    // The priority of the figures' models: what the town itself shows comes first.
    const int AfterTown = 1;

    // `X` is measured from the left of a room of 1280×720. `Head` is where the speech bubble points, measured from the feet.
    sealed record Look(string Figure, float X, Vector2 Head, float SizeInWindow);

    static readonly Dictionary<string, Look> looks = new()
    {
        ["smithy"] = new("keeperSmith", 372, new(-20, 440), 1.2f),
        ["gym"] = new("keeperGym", 372, new(0, 470), 1.05f),
        ["archery-range"] = new("keeperArchery", 340, new(20, 478), 1.05f),
        ["library"] = new("keeperLibrary", 372, new(0, 470), 1.05f),
        ["alchemist"] = new("keeperAlchemist", 290, new(-30, 420), 1.2f),
        ["tavern"] = new("keeperTavern", 206, new(-10, 440), 1.2f),
    };

    public static IEnumerable<string> TrainingHouses => looks.Keys.Where(building => building != "tavern");

    public required string building;
    public required SceneObject figure;
    public required SpeechBubbleInBuilding bubble;

    /// <summary>The keeper with its speech bubble, at its place in the building's room.</summary>
    public static SceneObject Create(string building)
    {
        var look = looks[building];
        var figure = CreateFigure(look, SizeInRoom);
        var speech = SpeechBubbleInBuilding.Create(look.Head);
        var keeper = new Keeper
        {
            building = building,
            figure = figure,
            bubble = speech.Find<SpeechBubbleInBuilding>()!,
        };
        return new("Keeper", Place.Center(look.X - 640, 360 - Floor, 0, 0))
        {
            keeper,
            figure,
            new SceneObject("Greet", Place.Bottom(0, 0, 320, look.Head.Y))
            {
                new TouchArea(),
                new QuorvaleButton(keeper.Greet),
                TapArea.Outline(() => figure.Skeleton),
            },
            speech,
        };
    }

    /// <summary>Only the figure at work, for a window. It stands on the middle of its parent's lower edge.</summary>
    public static SceneObject CreateFigure(string building) => CreateFigure(looks[building], looks[building].SizeInWindow);

    static SceneObject CreateFigure(Look look, float size)
    {
        string model = AssetCache.Figures + look.Figure;
        Background.Run(() => RigModels.Get(model), AfterTown); // reading it when the room opens would hold up that frame
        var figure = new SceneObject("Figure", Place.Bottom(0, 0, 0, 0)) { new FigureImage(model), new AtWork() };
        figure.LocalScale = new(size * ScalePerSize);
        return figure;
    }

    // Starts the figure when it appears, so that the town does not wait for its model.
    sealed class AtWork : Component
    {
        protected override void Activated() => Owner.Skeleton.Set(0, "Stand", loops: true);
    }

    protected override void Activated()
    {
        if (!TownTutorialManager.IsInTownTutorial()) // there the herald speaks
            After(GreetingDelay, Greet);
    }

    protected override void Deactivated() => CancelAll();

    void Greet() => Say(BuildingRecord.DescriptionOf(building));

    /// <summary>Shows a term in the speech bubble, translated.</summary>
    public void Say(string? term)
    {
        if (term == null || !IsRunning)
            return;
        bubble.speechBubble.Label.Text = Localization.Localize(term);
        bubble.Show();
    }

    /// <summary>Rejoices once and goes back to work.</summary>
    public void Cheer()
    {
        if (!IsRunning)
            return;
        const float mixSeconds = 0.2f; // the cheer may interrupt any pose
        figure.Skeleton.Set(0, "Cheer", loops: false)?.MixDuration = mixSeconds;
        figure.Skeleton.Queue(0, "Stand", loops: true);
    }
}
