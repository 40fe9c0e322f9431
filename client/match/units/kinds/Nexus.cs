// A base's core. The match ends when it is destroyed.
public sealed class Nexus : Tower
{
    // Minimum seconds between two warnings.
    const float warningTime = 10;

    // Its opacity while somebody is behind it. For some seconds after each hit it stays solid, so that everybody sees it fall.
    const float CalmOpacity = 0.7f,
        HitTime = 5;

    // How far above its position the camera aims when it is destroyed, in game units, so that all of it is on screen.
    const float HeartHeight = 2.3f;

    // Floats over the base until it bursts.
    public required SceneObject gem;
    public required Animator animator;

    // Switched on when it dies, and when it bursts.
    public SceneObject[] onDeathEffects = [],
        onExplosionEffects = [];

    SeeThrough cover = null!;
    float previousHealth;
    float lastTime = float.NegativeInfinity,
        lastHit = float.NegativeInfinity;

    protected override void FirstStep()
    {
        base.FirstStep();
        gem.Find<Sprite>()!.Picture = BattlefieldMap.PictureOf("core-gem", isOwnedByUser);
        cover = Owner.Find<SeeThrough>()!;
        cover.Measure();
        targetLineRenderer.Owner.Active = false;
    }

    protected override void Step()
    {
        base.Step();
        cover.fadedOpacity = isDead || Time.Now - lastHit < HitTime ? 1 : CalmOpacity;
        if (!isDead)
            HealthChunk(Time.Step);
    }

    // The core shows no targeting line.
    protected override void Aim() { }

    // Warns the player when the own core is damaged, at most once per `warningTime`.
    public override void MatchServerHealth(float newHealth)
    {
        base.MatchServerHealth(newHealth);
        if (newHealth < previousHealth)
        {
            lastHit = Time.Now;
            if (isOwnedByUser && Time.Now - lastTime > warningTime)
            {
                Game.instance?.NewPingNotification(position, Game.Warning, Localization.Localize("Your Base Is Being Attacked!"));
                SoundManager.PlaySoundInterface("NexusPing", mixerGroup: SoundManager.MIXER_GROUP.UI);
                lastTime = Time.Now;
            }
        }
        previousHealth = newHealth;
    }

    public override void Death()
    {
        UnHighlight();
        isDead = true;
        SoundManager.PlaySoundInterface("NexusExplosion", priority: 1, volume: 0.85f);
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
        yield return Wait.RealSeconds(Game.EndGameDelay - 0.02f); // the bang in "NexusExplosion" comes then, too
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

    // Game time slows to a stop at the end of the match, so these effects run in real time.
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
