// Adds cannon effects to his attacks, recall, landing and leap.
public sealed class CannonMan : Unit
{
    // Seconds from the start of the animation until the cannon goes off.
    const float LeavingDelay = 0.51f,
        LandingDelay = 0.25f;

    const string launchAnimation = "Launch",
        launchAirAnimation = "Launch-Air-Time",
        launchLandAnimation = "Launch-Land";

    public enum SkinType
    {
        Classic,
        Pirate,
        ChineseGold,
        Colbalt,
    }

    public SkinType skin;

    // The cannon's muzzle.
    Bone? cBone;

    // The jet of the recall. Not a pooled one, which another cannoneer might be using by the time the recall is cancelled.
    SceneObject? teleSmoke;

    protected override void FirstStep()
    {
        base.FirstStep();
        cBone = SkelRenderer?.Skeleton.FindBone("launch");
    }

    // The sparks of a spell wait for the shot.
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

    void DelayTele()
    {
        teleSmoke = EffectsManager.GetUnitEffect(this, "Teleport Jet", false)?.Clone().Spawn();
        KeepAtMuzzle(teleSmoke);
    }

    public override void CancelTeleport()
    {
        if (isTeleporting)
            SwapShadow(IsChosen);
        base.CancelTeleport();
        Cancel(DelayTele);
        teleSmoke?.Destroy();
        teleSmoke = null;
    }

    protected override void LandAnimation()
    {
        base.LandAnimation();
        SwapShadow(IsChosen);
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

    void Fire(string effect) => KeepAtMuzzle(EffectsManager.GetUnitEffect(this, effect, true));

    void KeepAtMuzzle(SceneObject? effect) => effect?.Find<FollowSkeletonBone>()?.Setup(cBone, skeletalAnimation!.Owner);
}
