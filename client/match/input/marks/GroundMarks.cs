// Builds the ground marks around a controlled legend. Their pictures have radius or length 1.
static class GroundMarks
{
    // The spell aim indicators. Each is named as in the tuning tables, plus "Indicator".
    public static IEnumerable<SceneObject> Indicators()
    {
        var zone = Mark("mark-zone");
        zone.Add(new SimpleSpin { speed = 1 / 3f });
        return
        [
            Indicator("directionalIndicator", new ArrowSpellIndicator(), Mark("mark-line"), Mark("mark-line-head")),
            Indicator("zoneIndicator", new SpellIndicator(), zone),
            Cone(),
        ];
    }

    static SceneObject Cone()
    {
        const float diameter = 2.037f; // of the picture, with its dark rim
        SceneObject sector =
                new("Sector", Place.Center(diameter, diameter)) { new Image(EffectArt.PictureOf("mark-cone")) { IsTouchable = false } },
            left = Edge(),
            right = Edge();
        sector.Image.Fill = ImageFill.Clockwise;
        var cone = new ConeSpellIndicator
        {
            indicator = sector.Image,
            leftConeEdge = left.FindBelow<Image>()!,
            rightConeEdge = right.FindBelow<Image>()!,
        };
        var flat = new SceneObject("Cone", Place.Center(0, 0)) { new Canvas(CanvasKind.World), sector, left, right };
        return Indicator("coneIndicator", cone, flat);
    }

    // An edge of the cone: a line from the legend outwards, to be turned about the legend.
    static SceneObject Edge()
    {
        const float width = 0.032f;
        return new("Edge", Place.Center(0, 0))
        {
            new SceneObject("Line", Place.Center(0.5f, 0, 1, width)) { new Image { IsTouchable = false } },
        };
    }

    static SceneObject Indicator(string name, SpellIndicator indicator, params SceneObject[] marks)
    {
        foreach (var mark in marks)
            indicator.rotationTransform.Add(mark);
        return new(name) { indicator.size, indicator, indicator.rotationTransform };
    }

    public static Sprite Ring() => Flat("mark-range");

    public static SceneObject Range(SpellRangeIndicator follower) => new("Range") { follower.rangeCircleRenderer, follower.radi, follower };

    // Just outside the ring at the legend's feet.
    public static SceneObject Arrow()
    {
        var head = Mark("mark-line-head").At(1.5f, 0, 1.25f);
        head.Find<Sprite>()!.Color = Palette.Gold;
        var turn = new SceneObject("Turn") { head };
        var ground = new SceneObject("Ground") { new DisplayRadiusToEclipse(), turn };
        return new("Arrow")
        {
            new MovementIndicator { rotationPoint = turn },
            ground,
        };
    }

    static SceneObject Mark(string sprite) => new(sprite) { Flat(sprite) };

    // Prepares a low-resolution copy up front, so that the mark never appears late.
    static Sprite Flat(string sprite)
    {
        var mark = EffectArt.Sprite(sprite);
        _ = mark.Picture!.Prepare(1);
        return mark;
    }
}
