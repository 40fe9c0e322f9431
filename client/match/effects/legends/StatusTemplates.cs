// Templates of the visuals of status effects. Each is named after its status in the tables, plus "Status".
static class StatusTemplates
{
    const string Status = "Status";

    static readonly (string Status, string Art)[] aroundBody =
    [
        ("slow", "slowed"),
        ("weak", "weakened"),
        ("haste", "hastened"),
        ("sprint", "hastened"),
        ("rockGiantTotem", "hastened"),
        ("rage", "enraged"),
        ("root", "rooted"),
        ("burn", "aflame"),
        ("poison", "poisoned"),
        ("marked", "cursed"),
        ("ironskin", "guarded"),
        ("regeneration", "mending"),
    ];

    public static IEnumerable<SceneObject> All() =>
        [
            .. aroundBody.Select(sign => Sign(sign.Status, sign.Art, fitsUnit: true, new())),
            OverHead("stun", "stun"),
            OverHead("silence", "silenced"),
            Frozen(),
            Bursts.Create("IceSplinters", "freeze-end", copies: 1),
            Shielded(),
            FireArrow(),
        ];

    static SceneObject OverHead(string status, string art) =>
        Sign(status, art, fitsUnit: false, new() { attachToChildObject = "Health Bar", offset = new(0, -0.35f, -0.5f) });

    static SceneObject Sign(string status, string art, bool fitsUnit, FollowUnit follower)
    {
        var sign = EffectArt.Create(status + Status, art);
        sign.Add(new ScaleEffect { ps = [.. sign.FindAllBelow<Particles>()], fitsUnit = fitsUnit });
        sign.Add(follower);
        sign.Add(new ObjectPoolable { initialNumberInPool = 2 });
        return sign;
    }

    static SceneObject Frozen()
    {
        var (shell, motions) = Shell("ice-block", 0.48f);
        return new("freeze" + Status)
        {
            new FreezeEffect { animator = motions },
            motions,
            new FollowUnit(),
            new ObjectPoolable { initialNumberInPool = 1 },
            shell,
        };
    }

    static SceneObject Shielded()
    {
        var (shell, motions) = Shell("bubble", 0.5f);
        return new("shield" + Status)
        {
            new DivineProtectionEffect { animator = motions, bubble = shell.Find<Sprite>()! },
            motions,
            new ObjectPoolable { initialNumberInPool = 2 },
            shell,
        };
    }

    // `size` scales the picture to fit a unit of height 1.
    static (SceneObject Shell, Animator Motions) Shell(string sprite, float size)
    {
        var shell = new SceneObject("Shell") { EffectArt.Sprite(sprite) }.At(0, 0.45f, size);
        shell.LocalPosition -= new Vector3(0, 0, 0.02f);
        var motions = new Animator
        {
            Start = "appear",
            States =
            {
                new("appear", 0.25f) { { "Shell", Aspect.Scale, 0, 1, Ease.Overshoot }, { "Shell", Aspect.Alpha, 0, 1, null, 0, 0.1f } },
                new("hit", 0.2f) { { "Shell", Aspect.Scale, 1.1f, 1, Ease.Out } },
                new("end", 0.25f) { { "Shell", Aspect.Scale, 1, 1.25f, Ease.Out }, { "Shell", Aspect.Alpha, 1, 0 } },
            },
        };
        return (shell, motions);
    }

    static SceneObject FireArrow()
    {
        var fire = EffectArt.Create("Fire", "trail-fire");
        return new("elvenArcherBurnActivated" + Status)
        {
            new FireArrowInHandEffect { fire = fire },
            new FollowSkeletonBone(),
            new ObjectPoolable { initialNumberInPool = 1 },
            fire,
        };
    }
}
