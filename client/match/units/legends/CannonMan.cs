// Adds cannon effects to his attacks, recall, landing and leap.
public sealed class CannonMan : Unit
{
    // Seconds from the start of the animation until the cannon goes off.
    const float LeavingDelay = 0.51f,
        LandingDelay = 0.25f;

    const string launchAnimation = "Launch",
        launchAirAnimation = "Launch-Air-Time",
        launchLandAnimation = "Launch-Land";

    protected override void SetUpAudioEvents()
    {
        base.SetUpAudioEvents();
        skeletalAnimation!.Skeleton.EventReached += name =>
        {
            if (name == "launch" && IsInSpellAnimation())
                Fire("MuzzleSparksRocket");
        };
    }

    protected override void BasicAttackSoundEvent()
    {
        base.BasicAttackSoundEvent();
        Fire("MuzzleSparks");
    }

    protected override void PlayTeleportAnimation()
    {
        base.PlayTeleportAnimation();
        SwapShadow(false);
        After(LeavingDelay, DelayTele);
    }

    void DelayTele() => Fire("Teleport Jet");

    public override void CancelTeleport()
    {
        base.CancelTeleport();
        Cancel(DelayTele);
    }

    protected override void LandAnimation()
    {
        base.LandAnimation();
        SwapShadow(isCurrentlyControlled);
        After(LandingDelay, DelayLand);
    }

    void DelayLand() => Fire("Landing Jet");

    protected override bool IsInSpellAnimation() =>
        GetCurrentAnimationName() is launchAnimation or launchAirAnimation or launchLandAnimation || base.IsInSpellAnimation();

    public override void CastSpell(int id)
    {
        if (Tuner.GetUnitSpellNameFromId(TunedClass, id) == "leapSpell")
            Leap();
        else
            base.CastSpell(id);
    }

    // The airborne animation lasts as long as the leap takes on the server.
    void Leap()
    {
        if (!BeginAction())
            return;
        var spell = Tuner.GetUnitParameter(TunedClass, "leapSpell");
        float flight = spell["range"].Number / spell["leapSpeed"].Number;
        var skeleton = skeletalAnimation.Skeleton;
        Fire("JumpingJet");
        PlaySkeletalAnimation(launchAnimation, loop: false)?.MixDuration = 0;
        skeleton.Queue(0, launchAirAnimation, loops: true, delay: 0.167f)?.MixDuration = 0;
        skeleton.Queue(0, launchLandAnimation, loops: false, delay: flight - 0.16665f)?.MixDuration = 0;
        QueueStand();
    }

    // Spawns an effect that follows the cannon's muzzle.
    void Fire(string effect)
    {
        if (launchBone != null)
            EffectsManager.GetUnitEffect(this, effect, true)?.Find<FollowSkeletonBone>()?.Setup(launchBone, skeletalAnimation!.Owner);
    }
}
