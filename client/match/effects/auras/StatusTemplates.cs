// Templates of the visuals of status effects. Each is named after its status in the tables, plus "Status", and so is its art.
static class StatusTemplates
{
    const string Status = "Status";

    /// <summary>
    /// Each name serves for both template and art: "slow" becomes "slowStatus" in both places.
    /// </summary>
    static readonly string[] aroundBody = ["slow", "weak", "haste", "root", "burn", "poison", "regeneration"];

    /// <summary>
    /// Sprint and rockGiantTotem borrow the art of haste under their own names. FreezeEffect asks
    /// for "IceSplinters" by that exact name when it ends.
    /// </summary>
    public static IEnumerable<SceneObject> All() =>
        [
            .. aroundBody.Select(status => AroundBody(status, status)),
            AroundBody("sprint", like: "haste"),
            AroundBody("rockGiantTotem", like: "haste"),
            OverHead("stun"),
            OverHead("silence"),
            Freeze(),
            Bursts.WithSound(Bursts.Create("IceSplinters", "freeze-end", copies: 1), "ice-breaks"),
            Ironskin(),
            Rage(),
            Marked(),
            Shield(),
            ElvenArcherBurnActivated(),
        ];

    static SceneObject AroundBody(string status, string like) => Sign(status, like, fitsUnit: true, new());

    /// <summary>
    /// Follows the unit's health bar, slightly below and in front of it. If the unit has no such
    /// child, FollowUnit removes the sign. It keeps its size whatever the unit's height.
    /// </summary>
    static SceneObject OverHead(string status) =>
        Sign(status, status, fitsUnit: false, new() { attachToChildObject = "Health Bar", offset = new(0, -0.35f, -0.5f) });

    static SceneObject Sign(string status, string like, bool fitsUnit, FollowUnit follower)
    {
        var sign = EffectArt.Create(status + Status, like + Status);
        // Collects the clouds that Create has just built, because ScaleEffect stops precisely
        // these on removal and lets their particles play out.
        sign.Add(new ScaleEffect { ps = [.. sign.FindAllBelow<Particles>()], fitsUnit = fitsUnit });
        sign.Add(follower);
        sign.Add(new HidesWithUnit());
        sign.Add(new ObjectPoolable { initialNumberInPool = 2 });
        return sign;
    }

    static SceneObject Freeze()
    {
        // The effect and the object must share this one follower: BodyShellEffect writes the
        // offset to it in each step, and it moves the object.
        var follower = new FollowUnit();
        return OnBody("freeze", new FreezeEffect { follower = follower }, follower, Shell("ice-block", 0.38f));
    }

    static SceneObject Ironskin()
    {
        var follower = new FollowUnit();
        return OnBody("ironskin", new IronskinEffect { follower = follower }, follower, Shell("iron-shell", 4));
    }

    // Rays turn behind the unit.
    static SceneObject Rage()
    {
        // Shared as in Freeze; PowerfulStrikeEffect sets its offset and scales the whole object to
        // half the unit's height, so the position of the rays below scales too.
        var follower = new FollowUnit();
        var rays = EffectArt.Sprite("level-burst");
        rays.Color = "#FF6A4D";
        return OnBody(
            "rage",
            new PowerfulStrikeEffect { follower = follower },
            follower,
            new SceneObject("Rays")
            {
                rays,
                new SimpleSpinRandomized
                {
                    minSpeed = 0.6f,
                    maxSpeed = 1,
                    randomizeDirectionOnStart = true,
                },
                new RandomGlowForSprite
                {
                    minOpacity = 0.55f,
                    maxOpacity = 1,
                    maxTimeBetween = 0.6f,
                },
            }.At(0, 0.7f, 1.25f)
        );
    }

    /// <summary>
    /// The wisp effect and the object tree refer to the same light. The follower has no offset, so
    /// the object stays at the unit's own position.
    /// </summary>
    static SceneObject Marked()
    {
        var light = LegendPieces.Orbiting("wisp-violet", "#B98CFF");
        return OnBody("marked", new Wisp { orbitalWisp = light.Find<OrbitalWisp>()!, followTransform = light }, new(), light);
    }

    /// <summary>
    /// `follower` must be the instance that the effect holds, if it holds one. The art is a child
    /// because HidesWithUnit switches off children only, while the components here keep running.
    /// </summary>
    static SceneObject OnBody(string status, Effect effect, FollowUnit follower, SceneObject art) =>
        new(status + Status)
        {
            effect,
            follower,
            new HidesWithUnit(),
            new ObjectPoolable { initialNumberInPool = 1 },
            art,
        };

    /// <summary>
    /// Has no FollowUnit, since DivineProtectionEffect moves the object itself on its flight from
    /// the caster. It and the glow share one sprite: one fades it, the other colours it.
    /// </summary>
    static SceneObject Shield()
    {
        var shell = Shell("bubble", 2.5f);
        var bubble = shell.Find<Sprite>()!;
        var glow = new ShieldOffsetMat { renderer = bubble };
        shell.Add(glow);
        return new("shield" + Status)
        {
            new DivineProtectionEffect { renderer = bubble, glow = glow },
            new HidesWithUnit(),
            new ObjectPoolable { initialNumberInPool = 2 },
            shell,
        };
    }

    // `size` scales the picture so that the shell fits its unit once it has settled. The middle of the body is a little below half
    // the unit's height, which includes its health bar.
    static SceneObject Shell(string sprite, float size)
    {
        // The scale multiplies with the Settled factor of the effect. For a unit of height 2, the
        // bubble ends at 2 / 5 * 2.5 = 1 and the iron shell at 2 * 0.125 * 4 = 1. The shift grows
        // with the size too, which puts both 0.06 of the height below the middle.
        var shell = new SceneObject("Shell") { EffectArt.Sprite(sprite) }.At(0, -0.12f * size, size);
        // A smaller Z is nearer to the viewer, so the shell is drawn over the body.
        shell.LocalPosition -= new Vector3(0, 0, 0.02f);
        return shell;
    }

    /// <summary>
    /// The bone follower starts empty; FireArrowInHandEffect finds it on this same object and gives
    /// it the archer's arrow tip in Init. The fire is a child so that it can be switched on and off
    /// alone.
    /// </summary>
    static SceneObject ElvenArcherBurnActivated()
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
