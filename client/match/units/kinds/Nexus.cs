// The heart of a base. When it breaks, the match is over.
public sealed class Nexus : Tower
{
    // Least seconds between two warnings.
    const float warningTime = 10;

    // Game units over its place at which the camera looks when it breaks: all of it is on the screen then.
    const float HeartHeight = 2.3f;

    // Floats over the base until it bursts.
    public required SceneObject gem;
    public required Animator animator;

    // Switched on when it dies, and when it bursts.
    public SceneObject[] onDeathEffects = [],
        onExplosionEffects = [];

    float previousHealth;
    float lastTime = float.NegativeInfinity;

    protected override void FirstStep()
    {
        base.FirstStep();
        gem.Find<Sprite>()!.Picture = BattlefieldMap.PictureOf("core-gem", isOwnedByUser);
        targetLineRenderer.Owner.Active = false;
    }

    protected override void Step()
    {
        base.Step();
        if (!isDead)
            HealthChunk(Time.Step);
    }

    // Its shots say enough.
    protected override void Aim() { }

    // The player hears of blows on the own core, though not of every single one.
    public override void MatchServerHealth(float newHealth)
    {
        base.MatchServerHealth(newHealth);
        if (!isOwnedByUser)
            return;
        if (newHealth < previousHealth && Time.Now - lastTime > warningTime)
        {
            Game.instance?.NewPingNotification(position, new(1, 0, 0), Localization.Localize("Your Base Is Being Attacked!"));
            SoundManager.PlaySoundInterface("NexusPing", 128, SoundManager.MIXER_GROUP.UI, 1, false);
            lastTime = Time.Now;
        }
        previousHealth = newHealth;
    }

    public override void Death()
    {
        UnHighlight();
        isDead = true;
        SoundManager.PlaySoundInterface("NexusExplosion", 1, SoundManager.MIXER_GROUP.DEFAULT, 0.85f, false);
        animator.Trigger("initiateDeath");
        SwitchOn(onDeathEffects);
        Run(Explode());
        PanCameraToNexus();
    }

    public void PanCameraToNexus()
    {
        UserInterface.instance?.ClearCameraPans();
        UserInterface.instance?.AddCameraPan(new(new Vector3(Owner.X, Owner.Y + HeartHeight, 0), 1, holdsAtEnd: true));
    }

    IEnumerable<Wait> Explode()
    {
        yield return Wait.RealSeconds(Game.EndGameDelay - 0.02f);
        if (EffectsManager.GetGeneralEffect("Nexus Explosion") is { } explosion)
        {
            explosion.Position = Owner.Position + new Vector3(0, 0.3f, -0.1f);
            SwitchOn(explosion);
        }
        if (Camera.Main is { } camera)
            (camera.Owner.Find<ScreenShockwave>() ?? camera.Owner.Add<ScreenShockwave>()).SendShockwave(0.5f, 0.5f);
        SwitchOn(onExplosionEffects);
        gem.Destroy();
    }

    // The match comes to a halt meanwhile, so these go by real time.
    static void SwitchOn(params ReadOnlySpan<SceneObject> effects)
    {
        foreach (var effect in effects)
        {
            effect.Active = true;
            foreach (var cloud in effect.FindAllBelow<Particles>())
                cloud.IsInRealTime = true;
        }
    }
}
