// Wisps orbit his wand: in a match while his spell is active, in the town always.
public sealed class TreeEnt : Unit
{
    const int WispsInMatch = 5,
        WispsInTown = 4;

    // The distance beyond which a wisp snaps to the wand, and the radius of its orbit.
    const float SnapDistance = 4,
        Radius = 0.4f;

    // Seconds in which the wisps follow the wand, and their top speed.
    const float wispCatchupRate = 0.3f,
        wispCatchupRateWhileWalking = 0.15f,
        TopSpeed = 10;

    public enum SkinType
    {
        Classic,
        Woodland,
        Spooky,
        Ice,
    }

    public SkinType skin;

    // The template of a wisp.
    public required SceneObject wispEffect;

    readonly List<OrbitalWisp> wisps = [];
    Bone? treeEntWandBone;

    // Shared by all wisps, which therefore do not move as one.
    Vector3 velocity;

    Vector3 WandPoint() => treeEntWandBone == null ? default : skeletalAnimation!.PositionOf(treeEntWandBone);

    public override Vector3 GetWeaponLaunchPoint() => WandPoint();

    protected override void FirstStep()
    {
        base.FirstStep();
        CreateWisps(WispsInMatch);
    }

    public override void TownUnitInit() => CreateWisps(WispsInTown);

    void CreateWisps(int count)
    {
        treeEntWandBone = skeletalAnimation!.Skeleton.FindBone("bone2");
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
                wisps[i].Owner.Position = WandPoint();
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
        if (Vector3.Distance(wisp.Owner.Position, WandPoint()) > SnapDistance)
            BringIn(wisp);
        float seconds = IsInRunAnimation() ? wispCatchupRateWhileWalking : wispCatchupRate;
        wisp.Owner.Position = Smooth.Follow(wisp.Owner.Position, WandPoint(), ref velocity, seconds, Time.Step, TopSpeed);
    }

    public override void UpdateTeleport(Vector2 newPosition)
    {
        base.UpdateTeleport(newPosition);
        foreach (var wisp in wisps)
            BringIn(wisp);
    }

    void BringIn(OrbitalWisp wisp)
    {
        velocity = default;
        wisp.Owner.Position = WandPoint();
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
