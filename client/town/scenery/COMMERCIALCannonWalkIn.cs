// A staged scene for filming: the cannoneer walks in, stops, speaks and blasts off. Developers start it over with the key A.
public sealed class COMMERCIALCannonWalkIn : Component
{
    public required SoundSource cannonMan,
        priestess;
    public required Figure anim;

    Animator? a;

    protected override void FirstStep() => a = Owner.Find<Animator>();

    protected override void Step()
    {
        if (Input.WasPressed(Keys.A) && QuorvaleSettings.IsDevModeAccess())
            a?.Replay();
    }

    public void StopCannonMan()
    {
        anim.Skeleton.Set(0, "Stand", loops: true);
        cannonMan.Play();
    }

    public void PlayHealerVoice() => priestess.Play();

    public void RocketJump() => anim.Skeleton.Set(0, "Launch", loops: false);
}
