// The laser of a base core. It gets stronger the longer it stays on one target.
public sealed class LaserEffect : BeamEffect
{
    // The server's strength factors at which the second and third stage begin.
    const float SecondStage = 1.2f,
        ThirdStage = 1.5f;

    // The share of the way that its start covers per second when it retracts into the target.
    const float RetractionSpeed = 2;

    // The sparks at the target go out after this share of the last sound.
    const float SparksEnd = 1 / 3f;

    const float InFrontOfTarget = 0.01f;

    // On lane creeps it is quieter, because it is on them most of the time.
    const float Volume = 0.6f,
        VolumeOnCreep = 0.2f;

    readonly Picture own = EffectArt.PictureOf("beam-own"),
        enemy = EffectArt.PictureOf("beam-enemy");

    public required SoundSource runningSound,
        levelUpSound,
        endSound;

    public override SoundSource[] Sounds => [runningSound, levelUpSound, endSound];

    // The sound of the second, third and last stage has played.
    bool secondStage,
        thirdStage,
        fourthStage;

    // Being removed.
    bool endTarget;
    float endTime;

    public override void Init(Fields data)
    {
        secondStage = thirdStage = fourthStage = false;
        endTarget = false;
        endTime = 0;
        SetWidth(0.5f);
        base.Init(data);
        lineRenderer.Picture = Source?.isOwnedByUser == true ? own : enemy;
        Play(runningSound);
    }

    // "r" is the strength factor.
    public override void ProcessCommand(Fields data)
    {
        float strength = data.Float("r");
        if (strength < SecondStage)
            SetWidth(0.5f);
        else if (strength < ThirdStage)
            LevelUp(ref secondStage, 1);
        else
            LevelUp(ref thirdStage, 2);
    }

    void LevelUp(ref bool stage, float width)
    {
        if (!stage)
            Play(levelUpSound);
        stage = true;
        SetWidth(width);
    }

    void SetWidth(float width) => lineRenderer.StartWidth = lineRenderer.EndWidth = width;

    public override void Remove() => endTarget = true;

    // It also ends when a unit is gone, but goes on if that unit is back in time.
    protected override void Step()
    {
        Unit? source = Source,
            target = Target;
        if (source != null && target != null)
            Connect(source, target);
        if (endTarget || source == null || target == null)
            End();
        else
        {
            endTime = 0;
            AdjustVolumes(target.IsMinion() ? VolumeOnCreep : Volume);
        }
        Draw(endTime, 1);
    }

    // It comes from behind the core if the target stands there.
    protected override float DepthBetween(Unit source, Unit target) =>
        target.Owner.Y > source.GetWeaponLaunchPoint().Y ? target.Owner.Position.Z - InFrontOfTarget : base.DepthBetween(source, target);

    // It retracts into the target and is gone when its last sound is over.
    void End()
    {
        if (!fourthStage)
        {
            fourthStage = true;
            runningSound.Stop();
            levelUpSound.Stop();
            Play(endSound);
            startParticles.StopParticles();
        }
        endTime = MathF.Min(endTime + RetractionSpeed * Time.Step, 1);
        if (endTime < 1)
            return;
        if (!endSound.IsPlaying)
            ObjectPoolable.RemoveAfter(this, 0);
        else if (endSound.Playhead > endSound.Clip!.Length * SparksEnd)
            impactParticles.StopParticles();
    }

    void AdjustVolumes(float newVolume)
    {
        newVolume *= QuorvaleSettings.GetSFXVolume();
        runningSound.Volume = newVolume;
        levelUpSound.Volume = newVolume;
        endSound.Volume = newVolume;
    }

    static void Play(SoundSource sound)
    {
        if (QuorvaleSettings.IsSoundEnabled())
            sound.Play();
    }
}
