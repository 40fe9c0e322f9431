/// What stands on its own foundation.
static class BuildingTemplates
{
    static readonly Color aimed = "#FF5A4D";

    public static SceneObject Tower()
    {
        var (picture, aim, range) = (new Sprite(), Aim(), AttackRadiusDisplay.Create());
        var tower = new Tower
        {
            radius = range.Find<AttackRadiusDisplay>(),
            picture = picture,
            look = "tower-front",
            crystalHeight = 3.56f,
            targetLineRenderer = aim,
            projectileTargetHeight = 1.4f,
        };
        return new SceneObject("tower") { tower, picture, Line(aim), range, UnitMarks.HealthBar(4.8f) };
    }

    public static SceneObject Nexus()
    {
        var (picture, aim) = (new Sprite(), Aim());
        var gem = new SceneObject("Gem") { new Sprite() };
        var motion = Floating();
        var nexus = new Nexus
        {
            picture = picture,
            look = "core-base",
            crystalHeight = 3.4f,
            targetLineRenderer = aim,
            projectileTargetHeight = 2.2f,
            gem = gem,
            animator = motion,
        };
        return new SceneObject("nexus") { nexus, new AssetCacheUnit(), picture, motion, gem, Line(aim), UnitMarks.HealthBar(5.8f) };
    }

    public static SceneObject Barracks()
    {
        var picture = new Sprite();
        var barracks = new Barracks { picture = picture, look = "barracks", projectileTargetHeight = 0.8f };
        return new SceneObject("barracks") { barracks, picture, UnitMarks.HealthBar(2.5f) };
    }

    /// Before whoever it ends at.
    static SceneObject Line(Line aim)
    {
        var line = new SceneObject("Aim") { aim };
        line.LocalPosition = new(0, 0, -1);
        return line;
    }

    static Line Aim() => new() { StartWidth = 0.06f, EndWidth = 0.1f, StartColor = aimed.Fade(0.4f), EndColor = aimed };

    /// The core's stone floats up and down; when the core dies it rises and shakes until it bursts.
    static Animator Floating()
    {
        const float rise = 0.6f;
        var dying = new AnimatorState("initiateDeath", Game.EndGameDelay)
        {
            { "Gem", Aspect.Y, rise },
            { "Gem", Aspect.Scale, 1, 1.12f, Ease.In },
        };
        for (float time = 0.3f; time < Game.EndGameDelay; time += 0.06f)
            dying.Add("Gem", Aspect.X, 0.05f * time, -0.05f * time, Ease.Linear, time, time + 0.06f);
        return new()
        {
            Start = "float",
            States =
            {
                new("float", 4, loops: true) { { "Gem", Aspect.Y, 0, 0.14f, null, 0, 2 }, { "Gem", Aspect.Y, 0.14f, 0, null, 2, 4 } },
                dying,
            },
        };
    }
}
