/// What lies on the ground round a steered legend. The pictures have radius or length 1.
static class GroundMarks
{
    /// Degrees in a sixtieth of a second.
    const float ZoneSpin = 1 / 3f;

    /// For the aim of spells, by the names in the tuning tables with "Indicator" after them.
    public static IEnumerable<SceneObject> Indicators() => [Way(), Zone(), Cone()];

    static SceneObject Way()
    {
        SceneObject line = Part("mark-line"),
            head = Part("mark-line-head");
        var (size, turn) = (new DisplayRadiusToEclipse(), new SceneObject("Turn") { line, head });
        var way = new WaySpellIndicator
        {
            size = size,
            rotationTransform = turn,
            indicator = [line.Find<Sprite>()!, head.Find<Sprite>()!],
            line = line,
            head = head,
        };
        return new("directionalIndicator") { size, way, turn };
    }

    static SceneObject Zone()
    {
        var mark = Part("mark-zone");
        mark.Add(new SimpleSpin { speed = ZoneSpin });
        var (size, turn) = (new DisplayRadiusToEclipse(), new SceneObject("Turn") { mark });
        return new("zoneIndicator") { size, new SpellIndicator { size = size, rotationTransform = turn, indicator = [mark.Find<Sprite>()!] }, turn };
    }

    static SceneObject Cone()
    {
        var mark = Part("mark-cone");
        var (size, turn) = (new DisplayRadiusToEclipse(), new SceneObject("Turn") { mark });
        return new("coneIndicator") { size, new ConeSpellIndicator { size = size, rotationTransform = turn, indicator = [mark.Find<Sprite>()!] }, turn };
    }

    static SceneObject Part(string sprite) => new(sprite) { Flat(sprite) };

    /// A coarse copy is there from the start, so that no mark comes late.
    static Sprite Flat(string sprite)
    {
        var mark = EffectArt.Sprite(sprite);
        _ = mark.Picture!.Prepare(1);
        return mark;
    }

    public static SceneObject Range(SpellRangeIndicator follower) =>
        new("Range") { Flat("mark-range"), new DisplayRadiusToEclipse(), follower };

    /// Just outside the ring at the legend's feet.
    public static SceneObject Arrow()
    {
        var head = Part("mark-line-head").At(0.85f, 0, 0.7f);
        head.Find<Sprite>()!.Color = Palette.Gold;
        var turn = new SceneObject("Turn") { head };
        return new("Arrow") { new MovementIndicator { rotationPoint = turn }, new SceneObject("Ground") { new DisplayRadiusToEclipse(), turn } };
    }
}
