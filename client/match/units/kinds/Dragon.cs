/// Sleeps in its pit until somebody is loud. Beaten, it waits for its fate: to be slain, or to march for those who beat it.
public sealed class Dragon : Creep
{
    const string Sleep = "Sleep";

    /// Seconds from the order to breathe until the fire comes.
    const float BreathTime = 1.6f;

    /// Seconds for which the ground burns on after a sweep.
    const float BurnsOn = 2;

    public required SceneObject slayOrCapturePanel;
    public required Label timeTillAutomaticallyCapturesText;

    /// Where its fire goes.
    Vector3 targetPosition;
    SceneObject? currentGroundBurn;

    Sequence? sweep;

    float secondsUntilAutoCaptures;
    int secondsShown;
    SoundSource? snoring;

    protected override void FirstStep()
    {
        base.FirstStep();
        skeletalAnimation!.Skeleton.EventReached += Hear;
        slayOrCapturePanel.Active = false;
        if (GetCurrentAnimationName() == Sleep)
            Snore();
    }

    void Snore()
    {
        snoring = SoundManager.PlayRandomSound("dragon-snore", Owner.Position, 1, false, 100, SoundManager.MIXER_GROUP.SFX, true);
        snoring?.Loops = true;
    }

    void Hear(string moment)
    {
        switch (moment)
        {
            case "spell":
                BreatheFire();
                break;
            case "wakeup":
                StopSnoring();
                break;
            case "wakeuproar":
                PlayOwnSound("WakeUpRoar", 0.7f, SoundManager.MIXER_GROUP.DEFAULT);
                break;
            case "flap":
                PlayOwnSound("flap", 0.7f, SoundManager.MIXER_GROUP.DEFAULT);
                break;
        }
    }

    void StopSnoring()
    {
        snoring?.Stop();
        snoring = null;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        StopSnoring();
        currentGroundBurn?.Destroy();
    }

    public override void CastSpell(int id)
    {
        base.CastSpell(id);
        if (id == 0)
            After(BreathTime, PlayDragonFire);
    }

    void PlayDragonFire() => PlayOwnSound("DragonFireAttack", 1, SoundManager.MIXER_GROUP.DEFAULT);

    void BreatheFire()
    {
        currentGroundBurn?.Destroy();
        currentGroundBurn = EffectsManager.GetGeneralEffect("DragonGroundBurn");
        currentGroundBurn?.Position = targetPosition;
        if (currentGroundBurn != null)
            EffectsManager.GetGeneralEffect("DragonBreath")?.Find<DragonBreath>()?.Setup(currentGroundBurn, skeletalAnimation!);
    }

    /// Where its next fire goes, and with a second point where it moves from there.
    public override void CustomServerCommand(Fields data)
    {
        targetPosition = new(data.Float("x"), data.Float("y"), Owner.Position.Z);
        sweep?.Stop();
        if (data.Has("dx"))
            sweep = Run(Sweep(data.Float("sd"), data.Float("t"), targetPosition, new(data.Float("dx"), data.Float("dy"), 0)));
    }

    IEnumerable<Wait> Sweep(float delay, float seconds, Vector3 from, Vector3 to)
    {
        yield return Wait.Seconds(delay);
        for (float passed = 0; passed < seconds; passed += Time.Step)
        {
            targetPosition = Vector3.Lerp(from, to, passed / seconds);
            currentGroundBurn?.Position = targetPosition;
            yield return Wait.Frame;
        }
        currentGroundBurn?.Destroy(BurnsOn);
    }

    public override void CustomServerCommand(string function)
    {
        if (function == nameof(EnableSlayOrCapturePanel))
            EnableSlayOrCapturePanel();
        else if (function == nameof(DisableSlayOrCapturePanel))
            DisableSlayOrCapturePanel();
        else
            base.CustomServerCommand(function);
    }

    void EnableSlayOrCapturePanel()
    {
        slayOrCapturePanel.Active = true;
        secondsUntilAutoCaptures = Tuner.GetUnitParameter("riverDragon", "timeTillAutomaticallyWillBeCaptured").Number;
    }

    void DisableSlayOrCapturePanel() => slayOrCapturePanel.Active = false;

    protected override void Step()
    {
        base.Step();
        if (!slayOrCapturePanel.Active)
            return;
        int shown = (int)MathF.Ceiling(secondsUntilAutoCaptures);
        secondsUntilAutoCaptures -= Time.Step;
        if (shown != secondsShown)
            timeTillAutomaticallyCapturesText.Text = $"{Localization.Localize("CAPTURE")} ({secondsShown = shown})";
    }

    public void SlayButton() => ButtonHit(nameof(UserInterface.Commands.SlayDragon));

    public void CaptureButton() => ButtonHit(nameof(UserInterface.Commands.CaptureDragon));

    /// Asleep it lies low.
    public override Vector3 GetCommandWheelAnchorPoint() =>
        GetCurrentAnimationName() == Sleep ? BelowHealthBar(0.9f) : base.GetCommandWheelAnchorPoint();
}
