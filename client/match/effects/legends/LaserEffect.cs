// The laser of a base core. It gets stronger the longer it stays on one target.
public sealed class LaserEffect : BeamEffect
{
    // The strength multipliers at which the second and third stage begin.
    const float SecondStage = 1.2f,
        ThirdStage = 1.5f;

    const float FirstWidth = 0.35f;

    readonly Picture own = EffectArt.PictureOf("beam-own"),
        enemy = EffectArt.PictureOf("beam-enemy");

    int stage;
    SoundSource? running;

    protected override float Speed => 4;

    public override void Init(Fields data)
    {
        base.Init(data);
        lineRenderer.Picture = Source?.isOwnedByUser == true ? own : enemy;
        Show(1);
        running = Play("laser-running");
        running?.Loops = true;
    }

    // "r" is the strength multiplier.
    public override void ProcessCommand(Fields data)
    {
        float strength = data.Float("r");
        int next =
            strength < SecondStage ? 1
            : strength < ThirdStage ? 2
            : 3;
        if (next > stage)
            Play("laser-level-up");
        Show(next);
    }

    // Each stage is twice as wide as the one before.
    void Show(int stage)
    {
        this.stage = stage;
        lineRenderer.StartWidth = lineRenderer.EndWidth = FirstWidth * (1 << stage - 1);
    }

    protected override void End()
    {
        running?.Stop();
        running = null;
        Play("laser-end");
        base.End();
    }

    SoundSource? Play(string sound) =>
        SoundManager.PlayRandomSound(
            sound,
            Source?.Owner.Position ?? default,
            0.6f,
            onlyIfOnScreen: true,
            mixerGroup: SoundManager.MIXER_GROUP.SFX
        );
}
