// Roots that crawl to a unit or to a place.
public sealed class TreeRoot : Component
{
    // Seconds by which they come later than the server says.
    const float Delay = 0.9f,
        Least = 0.01f;

    Unit? targetUnit;
    int targetID = -1;
    Vector2 targetLocation,
        startLocation;
    float timeTilImpact = Least,
        elapsedTime;

    public void Setup(Fields data)
    {
        (targetUnit, targetID, elapsedTime, Enabled) = (null, data.Int("tID", -1), 0, true);
        startLocation = Owner.Position.AsVector2();
        targetLocation = data.Point("tx", "ty");
        timeTilImpact = MathF.Max(data.Float("it") + Delay, Least);
        Aim();
    }

    protected override void Step()
    {
        elapsedTime += Time.Step;
        Aim();
        var place = Vector2.Lerp(startLocation, targetLocation, MathF.Min(elapsedTime / timeTilImpact, 1));
        Owner.Position = new(place, place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
        if (elapsedTime < timeTilImpact)
            return;
        Enabled = false;
        Owner.Find<CleanUpWhenParticleEffectIsFinished>()?.EndAfter(0);
    }

    // The unit may become known on the way, and may be lost there.
    void Aim()
    {
        if (targetUnit == null)
            Game.instance?.units.TryGetValue(targetID, out targetUnit);
        if (targetUnit.Exists())
            targetLocation = targetUnit.position;
    }
}
