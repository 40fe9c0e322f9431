// The river dragon. It sleeps in its pit until disturbed; once beaten, it is either slain or captured by the winners.
public sealed class Dragon : Creep
{
    const string Sleep = "Sleep",
        Beaten = "Beaten";

    // Seconds until it lies on the ground in its death animation.
    const float FallTime = 2;

    // Seconds from the breath command until the fire starts.
    const float BreathTime = 1.6f;

    // Seconds for which the ground burns on after a sweep.
    const float AfterburnTime = 2;

    public required SceneObject slayOrCapturePanel;
    public required Label timeTillAutomaticallyCapturesText;
    public required SoundSource snoring;

    // The target of its fire breath.
    Vector3 targetPosition;
    SceneObject? currentGroundBurn;

    Sequence? sweep;

    float secondsUntilAutoCaptures;
    int secondsShown = -1;

    // Once beaten, it only waits for the winners' choice.
    public override bool CanBeHarmed => GetCurrentAnimationName() != Beaten;

    protected override void FirstStep()
    {
        enemySkin = side < 0 ? "" : "enemy"; // a wild one belongs to nobody
        base.FirstStep();
        if (isOwnedByUser)
            skeletalAnimation!.Skeleton.Skin = "own";
        skeletalAnimation!.Skeleton.EventReached += OnAnimationEvent;
        if (GetCurrentAnimationName() == Sleep)
            snoring.Play();
    }

    void OnAnimationEvent(string eventName)
    {
        switch (eventName)
        {
            case "spell":
                BreatheFire();
                break;
            case "wakeup":
                if (snoring.Exists())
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
        snoring.Owner.Find<QuorvaleSound>()!.Enabled = false; // it would bring the volume back
        snoring.Owner.Find<FadeOutSound>()!.StartFadeOut();
    }

    public override void Death()
    {
        bool isDown = GetCurrentAnimationName() == Beaten;
        base.Death();
        if (isDown) // it lies on the ground already, so skip the fall
            skeletalAnimation!.Skeleton.Current(0)?.Time = FallTime;
        DisableSlayOrCapturePanel();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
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
        currentGroundBurn?.Find<DragonGroundBurn>()?.Setup(targetPosition);
        if (currentGroundBurn != null)
            EffectsManager.GetGeneralEffect("DragonBreath")?.Find<DragonBreath>()?.Setup(currentGroundBurn, skeletalAnimation!);
    }

    // Sets the target of the next fire breath and, if a second point is given, sweeps the fire to it.
    public override void CustomServerCommand(Fields data)
    {
        var from = data.Point("x", "y");
        SetFireBreathPosition(from);
        if (!data.Has("dx"))
            return;
        sweep?.Stop();
        sweep = Run(FireBreathMovePositionOverTime(data.Float("sd"), data.Float("t"), from, data.Point("dx", "dy")));
    }

    // The flames are depth-sorted like units.
    public void SetFireBreathPosition(Vector2 location) =>
        targetPosition = new(location, location.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);

    IEnumerable<Wait> FireBreathMovePositionOverTime(float delay, float seconds, Vector2 from, Vector2 to)
    {
        yield return Wait.Seconds(delay);
        for (float passed = 0; passed < seconds; passed += Time.Step)
        {
            SetFireBreathPosition(Vector2.Lerp(from, to, passed / seconds));
            currentGroundBurn?.Find<DragonGroundBurn>()?.Setup(targetPosition);
            yield return Wait.Frame;
        }
        currentGroundBurn?.Destroy(AfterburnTime);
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

    public void EnableSlayOrCapturePanel()
    {
        slayOrCapturePanel.Active = true;
        secondsUntilAutoCaptures = Tuner.GetUnitParameter("riverDragon", "timeTillAutomaticallyWillBeCaptured").Number;
    }

    public void DisableSlayOrCapturePanel() => slayOrCapturePanel.Active = false;

    protected override void Step()
    {
        base.Step();
        if (!slayOrCapturePanel.Active)
            return;
        if (stunTimeRemaining > 0) // it lies stunned until then, which also tells whoever comes later how much time is left
            secondsUntilAutoCaptures = stunTimeRemaining;
        int shown = Math.Max(0, (int)MathF.Ceiling(secondsUntilAutoCaptures));
        secondsUntilAutoCaptures -= Time.Step;
        if (shown != secondsShown)
            timeTillAutomaticallyCapturesText.Text = $"{Localization.Localize("CAPTURE")} ({secondsShown = shown})";
    }

    public void SlayButton() => Choose(nameof(UserInterface.Commands.SlayDragon));

    public void CaptureButton() => Choose(nameof(UserInterface.Commands.CaptureDragon));

    void Choose(string command)
    {
        ButtonHit(command);
        LatePresses.TakeDoubleClick(slayOrCapturePanel); // it would select the dragon
    }

    // The sleeping dragon is lower.
    public override Vector3 GetCommandWheelAnchorPoint() =>
        GetCurrentAnimationName() == Sleep ? BelowHealthBar(0.9f) : base.GetCommandWheelAnchorPoint();
}
