// Roots that crawl to a unit or to a place.
public sealed class TreeRoot : Component
{
    // Seconds added to the server's impact time, and the shortest travel time.
    const float Delay = 0.9f,
        MinTravelTime = 0.01f;

    Unit? targetUnit;
    int targetID = -1;
    Vector2 targetLocation,
        startLocation;
    float timeTilImpact = MinTravelTime,
        elapsedTime;

    public void Setup(Fields data)
    {
        targetUnit = null;
        targetID = data.Int("tID", -1);
        elapsedTime = 0;
        Enabled = true;
        startLocation = Owner.Position.AsVector2();
        targetLocation = data.Point("tx", "ty");
        timeTilImpact = MathF.Max(data.Float("it") + Delay, MinTravelTime);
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

    // The target unit may appear or disappear while the roots travel.
    void Aim()
    {
        if (!targetUnit.Exists())
            Game.instance?.units.TryGetValue(targetID, out targetUnit);
        if (targetUnit.Exists())
            targetLocation = targetUnit.position;
    }
}
