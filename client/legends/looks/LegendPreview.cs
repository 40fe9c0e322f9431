/// <summary>The legend on its platform, which the skin tab and the emote tab share.</summary>
public sealed class LegendPreview : Component
{
    // Tall legends are shown smaller, so that they have room to leap. The height is in game units.
    const float LargestScale = 1.62f,
        RoomForHeight = 3.3f;

    public required SceneObject skeletonParent;

    /// <summary>The model shown. At first a placeholder, whose place every later model takes over.</summary>
    public required SceneObject skeleton;
    public required FigureImage platform;
    public required LookCelebration celebration;

    public FigureImage? skeletonGraphic;

    public static SceneObject Create(Place feet)
    {
        var platform = new SceneObject("Platform", Place.Center(0, -62, 0, 0)) { new FigureImage("art/stage/platform") };
        platform.LocalScale = new(1.3f);
        var placeholder = new SceneObject("Skeleton", Place.Center(0, 0));
        var parent = new SceneObject("Legend", Place.Center(0, 0)) { Entrance(), placeholder };
        var rays = LookCelebration.Rays(Place.Center(0, 190, 820, 820));
        var celebration = LookCelebration.Create(Place.Center(0, 190, 0, 0), rays);
        return new("Preview", feet)
        {
            new LegendPreview
            {
                skeletonParent = parent,
                skeleton = placeholder,
                platform = platform.Find<FigureImage>()!,
                celebration = celebration.Find<LookCelebration>()!,
            },
            rays,
            platform,
            parent,
            celebration,
        };
    }

    // Every new model hops into place.
    static Animator Entrance() =>
        new() { IsInRealTime = true, States = { new("Enter", 0.25f) { { "", Aspect.Scale, 0.9f, 1, Ease.Overshoot } } } };

    protected override void Activated() => platform.Skeleton.Set(0, "stand", loops: true);

    /// <summary>Replaces the model by a copy of <c>template</c> and lights the platform in a rarity's colour.</summary>
    public void Show(SceneObject template, string? rarity)
    {
        skeleton = Replace(skeleton, template);
        skeletonGraphic = skeleton.Find<PlatformUnit>()?.skeletonGraphic ?? skeleton.FindBelow<FigureImage>(withInactive: true)!;
        float height = PlatformUnitTemplates.HeightOf(skeletonGraphic.Skeleton);
        skeleton.LocalScale = new(MathF.Min(LargestScale, RoomForHeight / height));
        skeletonParent.Find<Animator>()!.Play("Enter");
        var color = SelectSkinVerticalCard.GetColorFromRarity(rarity);
        platform.Skeleton.FindSlot("unlock-platform-colour")!.Color = color;
        celebration.Color = color;
    }

    // The copy takes over the old model's parent, place, angle and scale.
    internal static SceneObject Replace(SceneObject old, SceneObject template)
    {
        var model = template.Clone();
        var place = old.Place!;
        model.Name = "Skeleton";
        model.Place = new()
        {
            AnchorMin = place.AnchorMin,
            AnchorMax = place.AnchorMax,
            Pivot = place.Pivot,
            Offset = place.Offset,
            Size = place.Size,
        };
        model.LocalAngles = old.LocalAngles;
        model.LocalScale = old.LocalScale;
        old.Parent!.Add(model);
        model.SiblingIndex = 0;
        old.DestroyNow();
        return model;
    }

    /// <summary>The legend shows its joy once and then stands as before.</summary>
    public void Cheer()
    {
        if (skeletonGraphic?.Skeleton is not { } figure || figure.Current(0) is not { } stand)
            return;
        figure.Set(0, "Cheer", loops: false);
        figure.Queue(0, stand.Name, loops: true);
    }
}
