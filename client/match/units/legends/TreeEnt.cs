// Wisps orbit his wand: in a match while his spell is active, in the town always.
public sealed class TreeEnt : Unit
{
    const int WispsInMatch = 5,
        WispsInTown = 4;

    // The distance beyond which a wisp snaps to the wand, and the radius of its orbit.
    const float SnapDistance = 4,
        Radius = 0.4f;

    // Time constants, in seconds, with which the wisps follow the wand.
    const float wispCatchupRate = 0.25f,
        wispCatchupRateWhileWalking = 0.12f;

    // The template of a wisp.
    public required SceneObject wispEffect;

    readonly List<OrbitalWisp> wisps = [];

    Vector3 WandPoint => GetWeaponLaunchPoint();

    protected override void FirstStep()
    {
        base.FirstStep();
        CreateWisps(WispsInMatch);
    }

    public override void TownUnitInit() => CreateWisps(WispsInTown);

    void CreateWisps(int count)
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
        if (Vector3.Distance(wisp.Owner.Position, WandPoint) > SnapDistance)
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
