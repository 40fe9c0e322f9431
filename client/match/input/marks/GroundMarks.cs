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
            Indicator("coneIndicator", new ConeSpellIndicator(), Mark("mark-cone")),
        ];
    }

    static SceneObject Indicator(string name, SpellIndicator indicator, params SceneObject[] marks)
    {
        foreach (var mark in marks)
            indicator.rotationTransform.Add(mark);
        return new(name) { indicator.size, indicator, indicator.rotationTransform };
    }

    public static SceneObject Range(SpellRangeIndicator follower) =>
        new("Range") { Flat("mark-range"), new DisplayRadiusToEclipse(), follower };

    // Just outside the ring at the legend's feet.
    public static SceneObject Arrow()
    {
        var head = Mark("mark-line-head").At(0.85f, 0, 0.7f);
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
