// Lights live round his wand. In a match a spell brings them out, in the town they are always there.
public sealed class TreeEnt : Unit
{
    const int InMatch = 5,
        InTown = 4;

    // A wisp that is so far behind comes at once; else it circles the wand.
    const float TooFar = 4,
        Radius = 0.4f;

    // Seconds in which the wisps make most of their way.
    const float wispCatchupRate = 0.25f,
        wispCatchupRateWhileWalking = 0.12f;

    // The template of one.
    public required SceneObject wispEffect;

    readonly List<OrbitalWisp> wisps = [];

    Vector3 WandPoint => GetWeaponLaunchPoint();

    protected override void FirstStep()
    {
        base.FirstStep();
        Gather(InMatch);
    }

    public override void TownUnitInit() => Gather(InTown);

    void Gather(int count)
    {
        launchBone = skeletalAnimation!.Skeleton.FindBone(launchBoneName);
        while (wisps.Count < count)
            AddWisp();
    }

    public void AddWisp()
    {
        var wisp = wispEffect.Clone().Spawn().Find<OrbitalWisp>()!;
        wisps.Add(wisp);
        BringIn(wisp);
    }

    protected override void Step()
    {
        base.Step();
        int shown = GetStatusEffect("treeEntWisps")?.data?.Int("w") ?? 0;
        bool isLeaving = IsInTeleportAnimation();
        float radius = !isLeaving && IsInSpellAnimation() ? 0 : Radius;
        for (int i = 0; i < wisps.Count; i++)
        {
            if (isLeaving)
                wisps[i].Owner.Position = WandPoint;
            else
                Follow(wisps[i]);
            wisps[i].radius = radius;
            wisps[i].Owner.Active = i < shown;
        }
    }

    public override void TownUnitUpdate()
    {
        foreach (var wisp in wisps)
        {
            wisp.Owner.Active = Owner.IsActive;
            Follow(wisp);
        }
    }

    void Follow(OrbitalWisp wisp)
    {
        if (Vector3.Distance(wisp.Owner.Position, WandPoint) > TooFar)
            BringIn(wisp);
        float rate = IsInRunAnimation() ? wispCatchupRateWhileWalking : wispCatchupRate;
        wisp.Owner.Position = Vector3.Lerp(wisp.Owner.Position, WandPoint, 1 - MathF.Exp(-Time.Step / rate));
    }

    public override void UpdateTeleport(Vector2 newPosition)
    {
        base.UpdateTeleport(newPosition);
        foreach (var wisp in wisps)
            BringIn(wisp);
    }

    void BringIn(OrbitalWisp wisp)
    {
        wisp.Owner.Position = WandPoint;
        wisp.Owner.LocalScale = new(MathF.Abs(Owner.WorldScale.Y));
        wisp.BringIn();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        foreach (var wisp in wisps)
            if (wisp.Exists())
                wisp.Owner.Destroy();
        wisps.Clear();
    }
}
