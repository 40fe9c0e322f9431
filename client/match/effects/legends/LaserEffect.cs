// The ray of a base core. It gets stronger the longer it holds its target.
public sealed class LaserEffect : BeamEffect
{
    // From these factors of its strength on it looks like its second and its third stage.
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

    // "r" is its strength.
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
        SoundManager.PlayRandomSound(sound, Source?.Owner.Position ?? default, 0.6f, true, 128, SoundManager.MIXER_GROUP.SFX, true);
}
