// A creep's or tower's projectile in its team's colour. The names of its pictures end in "-own" and "-enemy".
public abstract class SideProjectile(string art) : Projectile
{
    static readonly Gradient allyTrail = Glow("#FFFFFF", SideTint.Own),
        enemyTrail = Glow("#FFFFFF", SideTint.Enemy),
        allyImageTrail = WakeOf(SideTint.Own),
        enemyImageTrail = WakeOf(SideTint.Enemy);

    readonly Picture allyPicture = EffectArt.PictureOf(art + "-own"),
        enemyPicture = EffectArt.PictureOf(art + "-enemy");

    public readonly Sprite mainProjectile = new() { UnitsPerUnit = EffectArt.UnitsPerUnit };
    public readonly Trail imageTrail = new() { Life = 0.18f, Gap = 0.2f };

    // Sparks that fall behind.
    public required Particles trail2;

    // False if the source unit is unknown.
    protected bool isAlly;

    static Gradient WakeOf(Color color) => new() { { 0, color.Fade(0.7f) }, { 1, color.Fade(0) } };

    // For white particles: they light up pale, take their colour and fade.
    public static Gradient Glow(Color pale, Color color) =>
        new()
        {
            { 0, pale },
            { 0.35f, color },
            { 0.6f, color },
            { 1, color.Fade(0) },
        };

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        isAlly = Game.FindUnit(plan.Source)?.isOwnedByUser == true;
        mainProjectile.Picture = isAlly ? allyPicture : enemyPicture;
        trail2.Colors = isAlly ? allyTrail : enemyTrail;
        imageTrail.Colors = isAlly ? allyImageTrail : enemyImageTrail;
    }

    protected override void Impact(Unit? unit, float share)
    {
        if (share < 1 || hasBeenRemoved)
            return;
        if (EffectsManager.GetGeneralEffect(hitEffectName) is { } effect)
        {
            PlaceHit(effect, unit);
            effect.Find<TowerBoltHit>()?.Setup(isAlly);
        }
        PlayHitSound();
        Remove(false);
    }

    protected abstract void PlaceHit(SceneObject effect, Unit? unit);
}
