// The beam from a healer's staff to her target.
public sealed class HealBeamEffect : BeamEffect
{
    SoundSource? hum;

    protected override float Speed => 3;

    public override void Init(Fields data)
    {
        base.Init(data);
        // This must follow the base call, which stores the id that `Source` looks up; before it,
        // `Source` would search for an old id.
        hum = SoundManager.PlayUnitSound(
            Source,
            "healingBeam",
            Owner.Position,
            onlyIfOnScreen: true,
            mixerGroup: SoundManager.MIXER_GROUP.SFX
        );
        hum?.Loops = true;
    }

    protected override void Connect(Unit source, Unit target)
    {
        base.Connect(source, target);
        (source as Priestess)?.SetHealBeamTarget(target);
    }

    protected override void End()
    {
        // The hum loops, so it would outlast the beam if it were not stopped here.
        hum?.Stop();
        hum = null;
        base.End();
    }
}
