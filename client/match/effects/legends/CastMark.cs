// Marks the ground where a spell will strike. It appears when the cast starts and fills up until the impact.
// Blue for the player's team, red for the enemy.
public sealed class CastMark : Component
{
    // Behind all units.
    const float Depth = 10.5f;

    // Seconds.
    const float Fading = 0.2f,
        LongestFlight = 1;

    const float OutlineOpacity = 0.75f,
        FillOpacity = 0.3f;

    // Game units added to the body radius when the mark surrounds a single unit.
    const float UnitMargin = 0.3f;

    // Each shape has two children, outline and fill, and a radius or length of 1.
    public required SceneObject zone,
        way,
        cone;

    SceneObject shape = null!;
    Unit caster = null!;
    Unit? followed;
    Color color;

    // Seconds from the start of the cast: until the launch, until the impact, and elapsed so far.
    float delay,
        time,
        passed;

    // `place` is the target point of a spell without a target unit. A projectile launches after `delay`.
    public static void Show(Unit caster, int spellId, Vector2 place, Unit? target, float delay, float flightSpeed)
    {
        if (Find(caster, spellId) is not { } spell || EffectsManager.GetGeneralEffect(nameof(CastMark))?.Find<CastMark>() is not { } mark)
            return;
        float flight = flightSpeed == 0 ? 0 : MathF.Min(Unit.GroundDistance(caster.position, place) / flightSpeed, LongestFlight);
        mark.caster = caster;
        mark.delay = delay;
        mark.time = delay + flight;
        mark.passed = 0;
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
        bool isDirectional = spell.castType == Unit.Spell.CastType.directional,
            isAroundCaster = spell.castType == Unit.Spell.CastType.automatic;
        shape =
            !isDirectional ? zone
            : spell.coneAngle > 0 ? cone
            : way;
        zone.Active = shape == zone;
        way.Active = shape == way;
        cone.Active = shape == cone;
        followed = isDirectional || isAroundCaster ? caster : target;
        Owner.Position = new(followed?.position ?? place, Depth);
        if (isDirectional)
            Aim(place - caster.position, spell);
        else
            shape.LocalScale = new(spell.isZone ? spell.zoneRadius : (followed?.bodyRadius ?? 0) + UnitMargin);
    }

    // The shapes lie in ground space, so the direction is corrected for the perspective.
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
            passed = time; // the cast was interrupted
        if (passed >= time + Fading)
        {
            ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        if (followed.Exists())
            Owner.Position = new(followed.position, Depth);
        float done = time == 0 ? 1 : MathF.Min(passed / time, 1),
            left = 1 - MathF.Max(0, passed - time) / Fading;
        var edge = shape.Children[0];
        var filling = shape.Children[1];
        edge.Find<Sprite>()!.Color = color.Fade(OutlineOpacity * left);
        filling.Find<Sprite>()!.Color = color.Fade(FillOpacity * left);
        filling.LocalScale = new(done, shape == way ? 1 : done, 1);
    }
}
