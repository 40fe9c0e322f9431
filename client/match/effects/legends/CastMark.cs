// Shows on the ground where a spell will strike, from its caster's first gesture on: it fills up until then.
// Blue is for the own side, red for the other.
public sealed class CastMark : Component
{
    // Behind all units.
    const float Depth = 10.5f;

    // Seconds.
    const float Fading = 0.2f,
        LongestFlight = 1;

    const float Edge = 0.75f,
        Filling = 0.3f;

    // Game units round the feet of whom a spell reaches.
    const float Feet = 0.3f;

    // Each has its edge and its filling, and is 1 wide to all sides or 1 long.
    public required SceneObject zone,
        way,
        cone;

    SceneObject shape = null!;
    Unit caster = null!;
    Unit? followed;
    Color color;

    // Seconds until the spell leaves its caster, until it strikes, and since it began.
    float delay,
        time,
        passed;

    // `place` is where the spell goes, if not to a unit. What flies there leaves after the delay.
    public static void Show(Unit caster, int spellId, Vector2 place, Unit? target, float delay, float flightSpeed)
    {
        if (Find(caster, spellId) is not { } spell || EffectsManager.GetGeneralEffect(nameof(CastMark))?.Find<CastMark>() is not { } mark)
            return;
        float flight = flightSpeed == 0 ? 0 : MathF.Min(Unit.GroundDistance(caster.position, place) / flightSpeed, LongestFlight);
        (mark.caster, mark.delay, mark.time, mark.passed) = (caster, delay, delay + flight, 0);
        mark.Place(spell, place, target);
        mark.Step();
    }

    static Unit.Spell? Find(Unit caster, int spellId)
    {
        if (spellId == Unit.LEGEND_SPELL_ANIMATION_ID)
            return caster.summonerSpell;
        foreach (var spell in caster.spells)
            if (spell.id == spellId)
                return spell;
        return null;
    }

    void Place(Unit.Spell spell, Vector2 place, Unit? target)
    {
        color = caster.isOwnedByUser ? SideTint.Own : SideTint.Enemy;
        bool isWay = spell.castType == Unit.Spell.CastType.directional,
            isAround = spell.castType == Unit.Spell.CastType.automatic;
        shape =
            !isWay ? zone
            : spell.coneAngle > 0 ? cone
            : way;
        (zone.Active, way.Active, cone.Active) = (shape == zone, shape == way, shape == cone);
        followed = isWay || isAround ? caster : target;
        Owner.Position = new(followed?.position ?? place, Depth);
        if (isWay)
            Aim(place - caster.position, spell);
        else
            shape.LocalScale = new(spell.isZone ? spell.zoneRadius : (followed?.bodyRadius ?? 0) + Feet);
    }

    // On the ground, which is seen at a slant.
    void Aim(Vector2 screenWay, Unit.Spell spell)
    {
        var ground = screenWay with { Y = screenWay.Y / Game.ELLIPSE_RATIO };
        shape.LocalAngle = MathF.Atan2(ground.Y, ground.X) * 180 / MathF.PI;
        float width = shape == way ? spell.zoneRadius : spell.range * MathF.Tan(spell.coneAngle * MathF.PI / 360);
        shape.LocalScale = new(spell.range, width, 1);
    }

    protected override void Step()
    {
        passed += Time.Step;
        if (passed < delay && (!caster.Exists() || caster.isDead || caster.IsStunned()))
            passed = time; // nothing will come of it
        if (passed >= time + Fading)
        {
            ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        if (followed.Exists())
            Owner.Position = new(followed.position, Depth);
        float done = time == 0 ? 1 : MathF.Min(passed / time, 1),
            left = 1 - MathF.Max(0, passed - time) / Fading;
        var (edge, filling) = (shape.Children[0], shape.Children[1]);
        edge.Find<Sprite>()!.Color = color.Fade(Edge * left);
        filling.Find<Sprite>()!.Color = color.Fade(Filling * left);
        filling.LocalScale = new(done, shape == way ? 1 : done, 1);
    }
}
