// The beam from a healer's staff to her target. It is hidden while one of the two is out of sight or has fallen.
public sealed class HealBeamEffect : BeamEffect
{
    // The share of the way by which it grows and retracts per second.
    const float Speed = 3;

    // Seconds after the retraction in which the last particles fade.
    const float LingerTime = 1;

    public required SoundSource hum;
    public override SoundSource[] Sounds => [hum];

    // Being removed.
    public bool endLine { get; private set; }

    float startTime,
        endTime;

    public override void Init(Fields data)
    {
        endLine = false;
        startTime = 0;
        endTime = 0;
        Show(false);
        base.Init(data);
    }

    public override void Remove() => endLine = true;

    protected override void Step()
    {
        if (Source is not { } source || Target is not { } target)
        {
            Show(false);
            if (endLine)
                ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        Connect(source, target);
        if (endLine)
            Retract();
        else
        {
            (source as Priestess)?.SetHealBeamTarget(target);
            startTime = MathF.Min(startTime + Speed * Time.Step, 1);
            Show(true);
        }
        Draw(MathF.Min(endTime, 1), startTime);
    }

    void Retract()
    {
        if (endTime == 0)
            startParticles.StopParticles();
        bool wasVisible = endTime < 1;
        endTime += Speed * Time.Step;
        if (endTime < 1 || !wasVisible)
            return;
        impactParticles.StopParticles();
        HideLine();
        ObjectPoolable.RemoveAfter(this, LingerTime);
    }

    void Show(bool isShown)
    {
        startParticles.Active = isShown;
        impactParticles.Active = isShown;
        if (!isShown)
            HideLine();
        else if (!lineRenderer.Owner.Active)
        {
            lineRenderer.Owner.Active = true;
            hum.Volume = QuorvaleSettings.GetSFXVolume();
            if (QuorvaleSettings.IsSoundEnabled())
                hum.Play();
        }
    }

    void HideLine()
    {
        hum.Stop();
        lineRenderer.Owner.Active = false;
    }
}
