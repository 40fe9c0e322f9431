// The figure on a card.
partial class ChampionAvatarCard
{
    const float ModelScale = 0.2f;

    // Canvas units for a game unit, at a figure's own size.
    const float CanvasUnits = RigModel.UnitsPerUnit * 720 / 1080;

    // The room above a portrait's head.
    const float HeadRoom = 10;

    /// <summary>The model shown; until the first one arrives, a placeholder.</summary>
    public SceneObject skeleton = null!;

    /// <summary>The model's figure, for playing animations: <c>skeletonGraphic.Skeleton</c>.</summary>
    public FigureImage? skeletonGraphic;

    /// <summary>Hidden by every load, and shown when that brings a new model.</summary>
    public SceneObject? panel;

    /// <summary>A factor on the model's size.</summary>
    public float scaleModifier = 1;
    public bool showShadow = true;

    /// <summary>Draws the model's background shadow at the order <c>backgroundShadowLayer</c>.</summary>
    public bool adjustBackgroundShadow;
    public int backgroundShadowLayer;

    // The figure stands on the lower edge of the stage, at this part of its own size unless the stage is too low for that.
    SceneObject stage = null!;
    float figureSize;

    // Shows the head and what fits below it; else the whole legend.
    bool isPortrait;

    SceneObject? template;

    protected override void Deactivated() => template = null;

    void PlaceModel(SceneObject model, Vector3 stretch)
    {
        var old = skeleton;
        var footing = old.Parent!;
        template = model;
        skeleton = model.Clone();
        skeleton.Name = "Skeleton";
        var platformUnit = skeleton.Find<PlatformUnit>();
        skeletonGraphic = platformUnit?.skeletonGraphic ?? skeleton.FindBelow<FigureImage>(withInactive: true);
        float legendScale = Tuner.GetUnitParameter(champion!.ChampionClass ?? "", "scale").Number is > 0 and var own ? own : 1;
        footing.Add(skeleton);
        skeleton.SiblingIndex = 1;
        skeleton.LocalAngles = old.LocalAngles;
        skeleton.LocalPosition = old.LocalPosition;
        skeleton.LocalScale = stretch * legendScale * ModelScale;
        old.DestroyNow();
        if (powerRating != null)
            platformUnit?.DisableBorderComponents();
        panel?.Active = true;
        if (skeletonGraphic?.Skeleton is not { } figure)
            return;
        Fit(footing, PlatformUnitTemplates.HeightOf(figure) * CanvasUnits * legendScale);
        StandAnimations.Start(figure, StandAnimationOf(figure));
    }

    void Fit(SceneObject footing, float height)
    {
        float room = stage.Size.Y,
            size = isPortrait ? figureSize : MathF.Min(figureSize, room / height);
        skeleton.Place!.Pivot = new(0.5f, 0);
        skeleton.Place.Size = new(2 * height); // a figure whose rectangle lies outside the card is not drawn
        footing.LocalScale = new(size / ModelScale);
        footing.Place!.Offset = new(0, isPortrait ? room - height * size - HeadRoom : 0);
    }

    string StandAnimationOf(Skeleton figure) =>
        skeleton.Find<PlatformUnitData>()?.customStandAnimation is { Length: > 0 } custom ? custom
        : figure.Model.Find("Stand") != null ? "Stand"
        : "stand";

    void ArrangeShadows()
    {
        if (!showShadow)
            skeleton.Find<SetPlatformUnitShadow>()?.SetShadowActive(false);
        if (adjustBackgroundShadow)
            skeleton.Find<PlatformUnitData>()?.backgroundShadow?.Add(new Canvas { Order = backgroundShadowLayer });
    }

    /// <summary>Plays the legend's landing animation, then its stand.</summary>
    public void PlayLand()
    {
        if (skeletonGraphic?.Skeleton is not { } figure)
            return;
        try
        {
            if (AssetCache.GetLegendPrefab(champion)?.Find<Unit>() is not { standAnimations: [var stand, ..] } unit)
                return;
            figure.Clear(0);
            figure.Queue(0, unit.landAfterTeleportAnimation, loops: false)?.MixDuration = 0;
            figure.Queue(0, stand, loops: true)?.MixDuration = 0;
        }
        catch (InvalidOperationException error)
        {
            Log.Warning($"{champion?.Name} cannot land: {error.Message}");
        }
    }
}
