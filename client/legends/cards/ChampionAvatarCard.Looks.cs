// The kinds of card. Each `Create` returns the element; `Find<ChampionAvatarCard>()` on it gives the card.
partial class ChampionAvatarCard
{
    // At a frame scale of 1.
    const float NameBand = 30,
        RatingHeight = 12,
        FigureSize = 0.68f;

    const float ShowcaseScale = 1.5f;

    /// <summary>A framed card. <c>scale</c> applies to frame and figure: 1.15 for a card 132 wide, 1.25 for one 176×228.</summary>
    /// <remarks>A portrait shows the head and what fits below it. A derived card passes itself as <c>card</c>.</remarks>
    public static SceneObject Create(Place place, float scale, bool isPortrait = false, ChampionAvatarCard? card = null)
    {
        card ??= new();
        card.isPortrait = isPortrait;
        card.showShadow = !isPortrait;
        card.light = new Image(TownMap.PictureOf("light")) { IsTouchable = false };
        var scene = new SceneObject("Scene", Place.Fill())
        {
            new SceneObject("Light", Place.Center(place.Size.X, place.Size.X)) { card.light },
            card.CreateStage(Place.Fill(0, isPortrait ? 0 : 7 * scale, 0, isPortrait ? 0 : 5 * scale), FigureSize * scale),
        };
        return card.CreateFrame(place, scale, scene);
    }

    /// <summary>A large framed card, about 340×500, with the legend on a platform before turning rays.</summary>
    public static SceneObject CreateShowcase(Place place)
    {
        var card = new ChampionAvatarCard { badgeScale = 1.25f };
        float size = MathF.Min(place.Size.X / 340, place.Size.Y / 460);
        var platform = new FigureImage("art/stage/platform");
        platform.Skeleton.Set(0, "stand", loops: true);
        platform.Skeleton.FindSlot("unlock-platform-colour")?.Color = "#E9E4F5";
        platform.Skeleton.FindSlot("beam")?.Color = Color.Clear;
        var plinth = new SceneObject("Platform", Place.Bottom(0, 52 * size, 0, 0)) { platform };
        plinth.LocalScale = new(0.86f * size);
        card.panel = Flash(Place.Center(0, 10 * size, 520 * size, 520 * size));
        var scene = new SceneObject("Scene", Place.Fill())
        {
            Kit.Rays(Place.Center(0, 10 * size, 700 * size, 700 * size), speed: 4),
            card.panel,
            plinth,
            card.CreateStage(Place.Fill(0, 64 * size, 0, 88 * size), 1.3f * size),
        };
        var element = card.CreateFrame(place, ShowcaseScale, scene);
        var training = Texts.OverWorld("TRAINING", Place.BottomLeft(58, 78, place.Size.X / 2, 24), 16, TextAlign.Left);
        training.Active = false;
        card.currentlyTraining = training.Label;
        element.Add(training);
        return element;
    }

    /// <summary>The figure alone, without frame, name or rating: as tall as its place, standing on the lower edge.</summary>
    public static SceneObject CreateFigure(Place place)
    {
        const float usualHeight = 220;
        var card = new ChampionAvatarCard { actionButton = new QuorvaleButton() };
        return new("Figure", place) { card, card.actionButton, card.CreateStage(Place.Fill(), place.Size.Y / usualHeight) };
    }

    SceneObject CreateStage(Place place, float size)
    {
        figureSize = size;
        skeleton = new("Skeleton", Place.Center(0, 0));
        stage = new("Stage", place) { new SceneObject("Footing", Place.Bottom(0, 0, 0, 0)) { skeleton } };
        return stage;
    }

    SceneObject CreateFrame(Place place, float scale, SceneObject scene)
    {
        var element = Card.Create(place, "common", scene, scale);
        card = element.Find<Card>()!;
        cardBorder = card.frame;
        name = card.title;
        actionButton = new QuorvaleButton();
        var rating = Rating(Place.Bottom(0, (NameBand - 1) * scale, place.Size.X - 20 * scale, RatingHeight * scale));
        powerRating = rating.FindBelow<StarRating>()!;
        var lane = Texts.OverWorld("", Place.Top(0, -9, place.Size.X + 8, 26 * badgeScale), 13 * badgeScale, color: Palette.Gold);
        selectionText = lane.Label;
        selectionText.MinSize = 11; // "CURRENTLY" may stand in front of the lane
        float clock = MathF.Min(30 * scale, 40);
        trainingPanel = Kit.Icon("clock", Place.BottomLeft(9 * scale, (NameBand + RatingHeight + 5) * scale, clock, clock));
        trainingPanel.Active = false;
        element.Add(this);
        element.Add(actionButton);
        element.Add(new LoadingScreenAvatarRatingToggle { ratingPanel = rating });
        element.Add([rating, lane, trainingPanel]);
        PreGameCardSetUp();
        return element;
    }

    // A gold bar that begins at a star.
    static SceneObject Rating(Place place)
    {
        float height = place.Size.Y,
            border = height / 6;
        var bar = Kit.Piece("bar-fill-gold");
        var rest = new Image(Kit.PieceNamed("bar-fill-violet")) { Color = "#6E6C8C" };
        return new("Rating panel", place)
        {
            new SceneObject("Rating", Place.Fill())
            {
                new StarRating { bar = bar },
                new SceneObject("Track", Place.Fill(height / 2, 0, 0, 0)) { Kit.Piece("bar-track") },
                new SceneObject("Bar", Place.Fill(1.55f * height, border, border, border)) { rest, bar },
                Kit.Icon("star", Place.Left(-0.2f * height, 0.08f * height, 1.7f * height, 1.7f * height)),
            },
        };
    }

    // Light that flares up behind a figure as it appears.
    static SceneObject Flash(Place place)
    {
        var flash = new SceneObject("Flash", place)
        {
            new Image(TownMap.PictureOf("light")) { IsTouchable = false },
            new Animator
            {
                IsInRealTime = true,
                Start = "Flash",
                States =
                {
                    new("Flash", 0.6f) { { "", Aspect.Alpha, 1, 0, Ease.In }, { "", Aspect.Scale, 0.5f, 1.3f, Ease.Out } },
                },
            },
        };
        flash.Active = false;
        return flash;
    }
}
