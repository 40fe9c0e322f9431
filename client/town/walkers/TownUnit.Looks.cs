// A legend's figure, animation and tap area in the town.
public sealed partial class TownUnit
{
    // The shortest stride, as a fraction of the battlefield's running stride.
    const float ShortestStep = 0.6f;

    // Minimum seconds between two flips of direction.
    public float minFlipTime = 0.1f;

    float currentFlipTime,
        scale = 1;
    string? currentSkin;
    Unit? unit;
    SceneObject? buttonCanvas;

    // With arms and weapons a figure is nearly twice as wide as its shadow.
    float HalfWidth => 1.85f * (unit?.shadowScale ?? 0.4f) * scale;

    void SetupSkin()
    {
        currentSkin = champion.CurrentSkin;
        scale = Tuner.GetUnitParameter(champion.ChampionClass ?? "", "scale").Number;
        AssetCache.GetLegendPrefabAsync(champion, ShowModel);
    }

    void ShowModel(SceneObject? template)
    {
        if (IsDestroyed)
            return;
        var model = template?.Clone();
        if (model?.Find<Unit>() is not { } shown)
        {
            Log.WarnOnce($"The legend {champion.Name} has no figure");
            Owner.Active = false;
            return;
        }
        unit?.Owner.DestroyNow();
        unit = shown;
        AssetCache.SetLegendSkinIdentifiers(champion, model);
        model.FindBelow<HealthBar>(withInactive: true)?.Owner.DestroyNow();
        unit.healthBar = null;
        unit.Enabled = false; // its battle logic must not run in the town
        unit.walkAnimationModifier = Tuner.GetUnitParameter(unit.TunedClass, "walkAnimationModifier").Number;
        model.LocalScale = new(scale, scale, 1);
        Owner.Add(model);
        unit.TownUnitInit();
        unit.StandInTown(force: true);
        MakeButton();
        Owner.Find<SetPlatformUnitShadow>()?.SetShadows();
    }

    void MakeButton()
    {
        buttonCanvas?.DestroyNow();
        var figure = unit!.skeletalAnimation!;
        var skeleton = figure.Skeleton;
        float height = (skeleton.FindBone("top")?.Position.Y ?? skeleton.Model.Box.Top) * scale;
        buttonCanvas = TapArea.Create(champion.Name ?? "", new(-HalfWidth, 0, 2 * HalfWidth, height), figure, Tapped);
        Owner.Add(buttonCanvas);
    }

    void Tapped()
    {
        if (!IsInTraining())
            ChampionMenu.instance?.Load(champion, isSpendingGems: false, isAbleToSwapThroughLegends: true);
    }

    void ShowMovement(Vector2 velocity)
    {
        currentFlipTime -= Time.Step;
        if (unit == null)
            return;
        float speed = velocity.Length();
        if (speed > 0.3f)
        {
            float step = Math.Clamp(speed / RunningSpeed, ShortestStep, 1);
            unit.WalkInTown(unit.walkAnimationModifier * speed / scale / step);
            unit.skeletalAnimation!.Skeleton.Current(0)?.Alpha = step;
            Face(velocity.X);
        }
        else if (speed < 0.05f)
        {
            unit.StandInTown(force: false);
            if (townUnitPosition.goal is { } goal && HasArrived)
                Face(goal.Place.X - Owner.X); // face the meeting point, and so each other
        }
        unit.TownUnitUpdate();
    }

    void Face(float direction)
    {
        float side = direction < 0 ? -scale : scale;
        if (currentFlipTime > 0 || unit!.Owner.LocalScale.X == side)
            return;
        unit.Owner.LocalScale = unit.Owner.LocalScale with { X = side };
        currentFlipTime = minFlipTime;
    }

    /// <summary>Whether the legend wears a skin that the player has given it.</summary>
    public bool IsDressedUp => !Skin.IsEquipedByLegend(champion, null);

    // A legend in training is indoors and therefore hidden.
    public bool IsSeen => !IsInTraining() && !IsHiddenInTutorial();

    protected override void FixedStep()
    {
        bool isSeen = IsSeen;
        unit?.Owner.Active = isSeen;
        buttonCanvas?.Active = isSeen;
    }

    // These two legends stay hidden during the town tutorial, unless the player has just dressed them up and wants to see it.
    bool IsHiddenInTutorial() =>
        TownTutorialManager.IsInTownTutorial() && champion.ChampionClass is "blueNinja" or "healer" && !IsDressedUp;
}
