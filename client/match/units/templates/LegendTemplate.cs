// Templates of legends, with their thought bubble and wisps.
static class LegendTemplate
{
    // The bubble's canvas units per game unit, and its height above the health bar.
    const float Units = 90,
        OverBar = 0.7f;

    // As a fraction of the drawing's size.
    const float WispSize = 0.5f;

    /// <summary>
    /// Order matters here. The unit comes first because FigureTemplate.Create writes the model's
    /// animations and measurements into it and wraps it in the returned object. Everything that
    /// looks something up in that object has to follow that call.
    /// </summary>
    public static SceneObject Create(string figure, string? skin)
    {
        var unit = Legends.Create(figure, skin);
        unit.teleportSounds = SoundClips.VariantsOf("legend.vanished");
        unit.teleportLandSounds = SoundClips.VariantsOf("DeathLand");
        unit.legendSpellAnimations = ["Spell"];
        var legend = FigureTemplate.Create(figure, unit, skin);
        // The asset cache, which knows the figure and its skin, is made inside
        // FigureTemplate.Create, so the death cries can only be looked up afterwards.
        unit.deathSounds = legend.Find<AssetCacheUnit>()!.sounds.VariantsOf("DeathCry");
        // The bar's own height is the figure's top plus a gap of 0.08, so for a top of 1.2 the
        // bubble sits at 1.28 + 0.7 = 1.98. At 90 canvas units per game unit, its 64 units come to
        // about 0.71.
        legend.Add(Thought().At(0, legend.FindBelow<HealthBar>()!.Owner.LocalPosition.Y + OverBar, 1 / Units));
        if (unit is TreeEnt { skin: TreeEnt.SkinType.Spooky })
            legend.Add(Wisps(unit));
        return legend;
    }

    static SceneObject Thought()
    {
        var picture = new SceneObject("Picture", Place.Center(44, 44)) { new Image { KeepsAspect = true } };
        var time = Texts.OverWorld("", Place.Bottom(22, -6, 40, 24), 18);
        // Both states address their target by name, so "Bubble" must stay the name of the child
        // made below.
        var motions = new Animator
        {
            States =
            {
                new("Popin", 0.25f) { { "Bubble", Aspect.Scale, 0, 1, Ease.Overshoot } },
                new("Finish", 0.2f) { { "Bubble", Aspect.Scale, 1, 0, Ease.In } },
            },
        };
        var beat = new Animator { States = { new("Count", 0.3f) { { "", Aspect.Scale, 1.5f, 1, Ease.Out } } } };
        time.Add(beat);
        var bubble = new SceneObject("Bubble", Place.Center(64, 64))
        {
            new SceneObject("Back", Place.Fill()) { Kit.Piece("tooltip") },
            new SceneObject("Tip", Place.Bottom(0, -15, 24, 18)) { Kit.Piece("tooltip-arrow") },
            picture,
            time,
        };
        var thought = new SceneObject("Thought", Place.Center(64, 64))
        {
            new Canvas(CanvasKind.World) { Layer = HealthBars.Layer },
            new Group { BlocksInput = false },
            new Thought
            {
                thoughtImage = picture.Find<Image>()!,
                countdownText = time.Label,
                animator = motions,
                countdownAnimator = beat,
            },
            new KeepUnmirrored(),
            motions,
            bubble,
        };
        // Inactive from the start, so no empty bubble stands over the legend until other code
        // activates it.
        thought.Active = false;
        return thought;
    }

    static SceneObject Wisps(Unit unit)
    {
        var light = EffectArt.Sprite("wisp-violet");
        // A greater UnitsPerUnit draws a sprite smaller. If wispSize were 1, the factor would be 1
        // / 0.5 = 2 and the drawing would be half as large.
        light.UnitsPerUnit *= UnitWisps.wispSize / WispSize;
        return new("Wisps")
        {
            new UnitWisps
            {
                unit = unit,
                wisp = new("Wisp") { light, new WispAI() },
            },
        };
    }
}
