/*
 * Builds the effects of spells, status effects and smaller pieces, each as a key, a place, a text,
 * a lifetime and a list of sprite parts. Make is the way in and runs the group methods. They
 * register through Spell and Lasting, which also list the key in Effects.Spells, through State,
 * which lists it in Following, or straight through Effects.Add. Properties and helpers such as
 * Edge, Quake and Burning hold parts that several effects share. In the numbers y grows downwards,
 * and a pair for size or alpha runs from its first value to its last over a piece's life.
 */
using static Effects;

// The effects of spells, by the spells' keys. Those on the ground are made for a radius of 1: the game stretches their positions, paths
// and flat pictures to the real radius, while flying pieces keep their size. Those on a unit begin at its feet.
static class SpellEffects
{
    /// <summary>
    /// Stays is the life of a single part, Goes the lifetime of a whole effect. As 99 is far above
    /// 9, a part with Stays doesn't run out before an effect with Goes.
    /// </summary>
    public const float Stays = 99,
        Goes = 9;

    /// <summary>
    /// The group methods are private, so a new group must be called from here or its effects never
    /// get registered.
    /// </summary>
    public static void Make()
    {
        Blades();
        Stones();
        Powder();
        Light();
        Magic();
        Plants();
        Shared();
        States();
        Pieces();
        GreatSpells.Make();
    }

    /// <summary>
    /// Hands on a lifetime of 0, for effects that are over when their parts are: shieldBash has
    /// lives of .3, .7 and .16 and so ends after .7. Parts with Stays belong in Lasting or State.
    /// </summary>
    public static void Spell(string key, string at, string text, params EffectPart[] parts) => Add(key, at, text, 0, parts);

    /// <summary>
    /// Fixes the place to the ground and the lifetime to Goes. An effect that lasts but sits
    /// elsewhere can't come through here, as hornCharge shows.
    /// </summary>
    public static void Lasting(string key, string text, params EffectPart[] parts) => Add(key, "the ground", text, Goes, parts);

    /// <summary>
    /// Hides the Add that comes in with the static using, so a bare Add in this class means this
    /// one and lists the key as a spell. Effects that are no spells must write Effects.Add in full.
    /// </summary>
    static void Add(string key, string at, string text, float lasts, EffectPart[] parts)
    {
        Effects.Add(key, at, text, lasts, parts);
        // The prefix is needed: a bare Spells would name the class Spells, which holds the icons,
        // and not this collection of keys.
        Effects.Spells.Add(key);
    }

    // Sits on a unit and goes with it.
    static void State(string key, string at, string text, params EffectPart[] parts)
    {
        // Calls Effects.Add and not the Add above, so the key of a status lands in Following but
        // not in Effects.Spells.
        Effects.Add(key, at, text, Goes, parts);
        Following.Add(key);
    }

    // The edge of the spell for a moment, or as long as it works.
    static EffectPart Edge => Part("ring-side", .7f, size: [1, 1], hold: .6f, tint: "side");
    /// <summary>
    /// Alpha runs from .7 to .7, so the ring doesn't fade, and Stays keeps it there as long as the
    /// effect works. Like Edge, it is a property that calls Part anew on each read.
    /// </summary>
    static EffectPart LastingEdge => Part("ring-side", Stays, size: [1, 1], alpha: [.7f, .7f], tint: "side");

    /// <summary>
    /// Grows from .35 to 1.05, so the dust ends just outside the edge ring, which has a size of 1.
    /// </summary>
    static EffectPart Dust => Part("ring-dust", .5f, size: [.35f, 1.05f], hold: .3f);

    /// <summary>
    /// The callers pass a life of 4, far more than the .7 of the stones, so the cracks are still on
    /// the ground when everything else has gone.
    /// </summary>
    static EffectPart Cracks(float life) => Part("decal-crack", life, size: [1.45f, 1.45f], hold: .8f);

    /// <summary>
    /// The gravity of 12 is strong against these speeds: a shard sent straight up at 2.6 turns back
    /// after 2.6 / 12 = .22, so most of its life of .7 is a fall. A caller with a smaller radius in
    /// mind passes a smaller area, such as .4 for a leap.
    /// </summary>
    static EffectPart Shards(int count, float area) =>
        Part(
            "debris-3 debris-4",
            .7f,
            count,
            area: area,
            spread: 60,
            gravity: 12,
            spin: 400,
            speed: [1.4f, 2.6f],
            size: [.7f, .6f],
            alpha: [1, 0],
            hold: .8f
        );

    /// <summary>
    /// Builds a new array on each read. A change here reaches boulderToss, clawSlam and leapSpell,
    /// but not stoneFist, which lists its own parts because it has the fist in place of the
    /// drifting hit-stone-2 and keeps its shards closer.
    /// </summary>
    static EffectPart[] Quake =>
        [
            Cracks(4),
            Edge,
            Dust,
            Part("hit-stone-2", .7f, 8, area: .7f, drag: 3, hold: .3f, speed: [.1f, .5f], size: [.7f, 1.5f], alpha: [.9f, 0]),
            Shards(12, .7f),
        ];

    static void Blades()
    {
        Spell(
            "shieldBash",
            "target's feet",
            "a shield on a forehead",
            Part("hit-metal-2", .3f, 9, drag: 6, y: -1.2f, speed: [4, 7], size: [1.6f, .5f], along: true),
            Part("star", .7f, 5, gravity: 7, spin: 300, y: -1.4f, spread: 200, speed: [2, 3.2f], size: [.9f, .5f]),
            Part("hit-metal-1", .16f, size: [1, 2.4f], hold: .7f, y: -1.2f)
        );
        // The second slash starts at .12, turned by 160, smaller and fainter than the first, so it
        // trails behind. It ends at .12 + .34 = .46, when the first has been gone for .12.
        Spell(
            "whirlingBlade",
            "legend's feet",
            "a blade all round",
            Edge,
            Part("slash-spin", .34f, spin: 1100, hold: .6f, size: [.7f, 1]),
            Part("slash-spin", .34f, delay: .12f, spin: 1100, hold: .6f, turn: [160, 160], size: [.6f, .95f], alpha: [.7f, 0]),
            Part("hit-metal-2 hit-metal-3", .35f, 14, .012f, area: .7f, drag: 4, y: -.2f, speed: [1, 2], along: true)
        );
        // Calls Effects.Add because it both lasts and sits at the legend's feet: Spell would give
        // it a lifetime of 0, and Lasting would put it on the ground. The dust stays low while the
        // gusts at y -.4 and -1.1 cover the height of the body.
        Effects.Add(
            "hornCharge",
            "legend's feet",
            "a bull in full run",
            Goes,
            Part("hit-stone-2", .5f, 99, .035f, area: .25f, drag: 3, hold: .2f, speed: [.2f, .6f], size: [.6f, 1.3f], alpha: [.8f, 0]),
            Part("gust", .3f, 99, .014f, area: .2f, y: -.4f, size: [1, 1.5f], alpha: [.9f, 0], hold: .2f, tint: "#FFB86A"),
            Part("gust", .34f, 99, .018f, area: .2f, y: -1.1f, size: [1.1f, 1.6f], alpha: [.9f, 0], hold: .2f)
        );
        // Does by hand what the private Add does for the other spells. Without it hornCharge would
        // have an effect but wouldn't be listed as a spell here.
        Effects.Spells.Add("hornCharge");
        // The shock ring shrinks from 1.1 to .3 to show the pull towards the middle; a ring that
        // grows, as in cleanse, would look like a push. The negative spin turns the slash against
        // that of whirlingBlade.
        Spell(
            "axeWhirl",
            "legend's feet",
            "an axe all round, and the wind that draws foes in",
            Edge,
            Part("ring-shock", .35f, size: [1.1f, .3f], alpha: [.9f, 0], hold: .6f, tint: "#FFD9B0"),
            Part("slash-spin", .4f, spin: -1000, hold: .6f, size: [.8f, 1], tint: "#FFC9A0"),
            Part("hit-stone-2", .5f, 8, area: .8f, drag: 3, hold: .2f, speed: [.1f, .3f], size: [.5f, 1.1f], alpha: [.7f, 0])
        );
        // The stabs lean by -38 and 38 and so cross each other. The second starts at .1, while the
        // first, with its life of .24, can still be seen, and the metal sparks wait for the
        // second.
        Spell(
            "shadowStep",
            "target's feet",
            "two cuts out of nowhere",
            Part(
                "smoke-dark",
                .6f,
                7,
                area: .3f,
                drag: 3,
                hold: .2f,
                y: -.7f,
                speed: [.6f, 1.4f],
                size: [.8f, 1.5f],
                alpha: [.8f, 0],
                tint: "#A9B4FF"
            ),
            Part("slash-stab", .24f, turn: [-38, -38], size: [.7f, 1.3f], hold: .5f, y: -1),
            Part("slash-stab", .24f, delay: .1f, turn: [38, 38], size: [.7f, 1.3f], hold: .5f, y: -1),
            Part("hit-metal-2", .3f, 7, delay: .1f, drag: 6, y: -1, speed: [3, 5], along: true)
        );
    }

    static void Stones()
    {
        Spell(
            "stoneFist",
            "the ground",
            "the ground raises its hand",
            [Cracks(4), Edge, Dust, Part("stone-fist", 1, pop: true, hold: .8f, size: [1, .95f]), Shards(12, .5f)]
        );
        // The totem is made of two parts: one pops up at .3 and lives until .3 + .5 = .8, the
        // other stands from .45 on and doesn't fade. The overlap of .35 hides the change; a second
        // delay above .8 would leave a moment with no totem.
        Lasting(
            "speedTotem",
            "friends near the totem are faster",
            LastingEdge,
            Part("ring-magic", Stays, spin: 30, size: [.97f, .97f], alpha: [.45f, .45f], tint: "#FFD35C"),
            Part("totem-stone", .5f, delay: .3f, pop: true, hold: .9f),
            Part("totem-stone", Stays, delay: .45f, alpha: [1, 1]),
            Part("step", 1, 99, .16f, area: .8f, spread: 0, speed: [.25f, .4f], size: [.7f, .5f], tint: "#FFE27A")
        );
        // The rocks start at y -.9, about where hands are, and with a speed of 2 against a gravity
        // of 9 they rise for at most 2 / 9 = .22 before they drop.
        Spell(
            "bareFists",
            "legend's feet",
            "rocks are put down, sleeves rolled up",
            Part("ring-dust", .45f, size: [.3f, .7f], hold: .3f),
            Part(
                "debris-1 debris-2",
                .8f,
                3,
                area: .4f,
                gravity: 9,
                spin: 200,
                y: -.9f,
                spread: 120,
                speed: [1.2f, 2],
                alpha: [1, 0],
                hold: .8f
            ),
            Part("step", .8f, 4, .07f, area: .5f, spread: 0, y: -.8f, speed: [1, 1.5f], tint: "#FF8A7A")
        );
        // The brackets are needed here: a spread such as .. Quake can't stand among loose params
        // arguments, so the whole array is built first and handed over as one.
        Spell(
            "boulderToss",
            "the ground",
            "a rock comes down",
            [
                .. Quake,
                Part(
                    "debris-1 debris-2",
                    .8f,
                    4,
                    area: .2f,
                    spread: 110,
                    gravity: 12,
                    spin: 300,
                    speed: [2, 3.4f],
                    alpha: [1, 0],
                    hold: .8f
                ),
            ]
        );
        Spell("clawSlam", "the ground", "a claw out of the river", Quake);
    }

    static void Powder()
    {
        Spell(
            "leapSpell",
            "the ground",
            "a cannoneer comes down",
            [
                .. Quake,
                Part("smoke-dark smoke-2", .7f, 7, area: .3f, drag: 3, hold: .2f, speed: [.4f, 1], size: [.8f, 1.6f], alpha: [.85f, 0]),
                Part("hit-fire-1", .14f, size: [1, 2.6f], hold: .7f),
            ]
        );
        // The three parts share dir 0 and nearly the same spread, so smoke, fire and sparks fill
        // one cone. Count times the number after it is nearly equal too: 12 * .04 = .48, 46 * .01
        // = .46 and 26 * .018 = .47. Change these together, or one of them runs dry before the
        // others.
        Spell(
            "flameJet",
            "the nozzle",
            "a whole cone of fire",
            Part(
                "smoke-dark",
                .6f,
                12,
                .04f,
                dir: 0,
                spread: 46,
                drag: 1.6f,
                gravity: -.6f,
                hold: .3f,
                speed: [1.7f, 2.3f],
                size: [.4f, 1.3f],
                alpha: [.4f, 0]
            ),
            Part(
                "fire-puff",
                .42f,
                46,
                .01f,
                dir: 0,
                spread: 46,
                drag: 1.6f,
                hold: .5f,
                speed: [2.2f, 3.2f],
                turn: [0, 360],
                size: [.35f, 1.1f]
            ),
            Part("hit-fire-4", .5f, 26, .018f, dir: 0, spread: 50, drag: 1.6f, speed: [2.2f, 3.4f], size: [1.6f, .6f])
        );
        // Both fires use Burning, but only the flare shows the ring of its radius.
        Lasting("flare", "a signal that burns on", [LastingEdge, .. Burning]);
        Lasting("fireBreath", "what the dragon breathes on", Burning);
    }

    /// <summary>
    /// Only the scorch has Stays; the fire on it is made of many short pieces with lives of 1 or
    /// less, spread over an area of .7 to .8 so that they keep inside the radius. Flames shrink
    /// from .95 to .3 while smoke grows from .5 to 1.2, which makes the one seem to turn into the
    /// other.
    /// </summary>
    static EffectPart[] Burning =>
        [
            Part("decal-scorch", Stays, size: [1.35f, 1.35f], alpha: [.8f, .8f]),
            Part(
                "smoke-dark",
                1,
                99,
                .14f,
                area: .7f,
                spread: 30,
                hold: .3f,
                y: -.2f,
                speed: [.3f, .5f],
                size: [.5f, 1.2f],
                alpha: [.4f, 0]
            ),
            Part(
                "flame-1 flame-2 flame-3",
                .5f,
                99,
                .034f,
                area: .78f,
                spread: 16,
                y: -.1f,
                speed: [.15f, .4f],
                size: [.95f, .3f],
                alpha: [1, .6f]
            ),
            Part("hit-fire-4", .9f, 99, .06f, area: .8f, spread: 40, speed: [.4f, .9f], size: [1.2f, .4f]),
        ];

    static void Light()
    {
        // Direction 90 is straight down. The sparks start at y -1.6 and cover at most 1.6 * .8 =
        // 1.28, less with the drag, so they go out before they reach the feet.
        Spell(
            "guardianLight",
            "target's feet",
            "light comes down on a friend",
            Part("level-ray", .7f, size: [.8f, .7f], alpha: [.7f, 0], hold: .3f),
            Part("spark", .8f, 12, .03f, area: .5f, y: -1.6f, dir: 90, spread: 20, drag: 1, speed: [.8f, 1.6f], size: [1.1f, .3f])
        );
        // Only lists the key as a spell; this method gives it no parts, unlike its neighbours.
        Effects.Spells.Add("heal");
        Spell(
            "cleanse",
            "legend's feet",
            "soap for curses",
            Part("ring-shock", .5f, size: [.2f, .8f], tint: "#B4F5FF"),
            Part(
                "slime-bubble",
                .9f,
                12,
                .03f,
                area: .5f,
                spread: 40,
                drag: 1,
                y: -.5f,
                speed: [.8f, 1.6f],
                size: [.5f, 1.2f],
                hold: .8f,
                tint: "#9FE8FF"
            ),
            Part("splash-drop", .6f, 8, gravity: 8, y: -1.4f, speed: [1.4f, 2.6f])
        );
    }

    static void Magic()
    {
        // The order tells the story: the doll pops up above the head at y -2.5, a flash hits it at
        // .2, and the same flash hits the foe's body at .25. With equal delays it would no longer
        // show that the doll is struck first.
        Spell(
            "hexDoll",
            "target's feet",
            "what the doll feels, the foe feels",
            Part("wisp-violet", .6f, 7, drag: 2, y: -1, speed: [1.2f, 2.2f], size: [.9f, .3f]),
            Part("hex-doll", 1.3f, pop: true, hold: .8f, y: -2.5f),
            Part("hit-magic-1", .16f, delay: .2f, size: [.7f, 1.8f], hold: .7f, y: -2.4f),
            Part("hit-magic-1", .16f, delay: .25f, size: [.8f, 2], hold: .7f, y: -1)
        );
        // The slime and the ring keep their alpha and have Stays, so the pool looks the same from
        // start to end. Only the fumes and the bubbles come and go, with lives of 1.1 and .6.
        Lasting(
            "swampBrew",
            "a brew that eats through boots",
            Part("decal-slime", Stays, size: [1.85f, 1.85f], alpha: [.95f, .95f]),
            LastingEdge,
            Part(
                "smoke-1 smoke-3",
                1.1f,
                99,
                .2f,
                area: .6f,
                spread: 30,
                speed: [.2f, .4f],
                size: [.5f, 1.2f],
                alpha: [.4f, 0],
                tint: "#B8E86A"
            ),
            Part("slime-bubble", .6f, 99, .09f, area: .7f, size: [.2f, 1.2f], hold: .85f)
        );
        // High speeds with a drag of 4 make the smoke burst open and then hang where the unit
        // stood, where a low drag would let it fly apart.
        Spell(
            "vanished",
            "where somebody stood",
            "only smoke is left",
            Part(
                "smoke-1 smoke-2 smoke-3",
                .6f,
                10,
                area: .3f,
                drag: 4,
                hold: .3f,
                y: -.8f,
                speed: [1.2f, 2.4f],
                size: [.9f, 1.6f],
                tint: "#E2D2FF"
            ),
            Part("hit-magic-2 spark", .6f, 8, drag: 4, spin: 200, y: -.8f, speed: [2, 3.6f], size: [1, .3f], alpha: [1, .8f])
        );
    }

    static void Plants()
    {
        // The spell wisps in Shared lists the same parts under its own key, so a change to the
        // look must be made in both places to keep them alike.
        Lasting(
            "wispSwarm",
            "wisps swarm out",
            LastingEdge,
            Part("wisp-dust", .7f, 99, .03f, area: .8f, spread: 60, speed: [.1f, .3f], size: [1.2f, .2f])
        );
        // Leaves may lie any way and get a turn from 0 to 360, while the thorns use along, so that
        // their points follow their flight.
        Spell(
            "seedBomb",
            "where the seed lands",
            "a bomb of leaves and thorns",
            Edge,
            Dust,
            Part("hit-leaf-1", .14f, size: [1, 3], hold: .7f),
            Part(
                "leaf hit-leaf-2 hit-leaf-3 hit-leaf-4",
                .9f,
                18,
                area: .25f,
                drag: 3,
                gravity: 2.4f,
                spin: 260,
                speed: [1.4f, 2.8f],
                turn: [0, 360],
                size: [1.2f, .8f]
            ),
            Part("thorn", .35f, 7, drag: 3, speed: [2.4f, 3.6f], size: [.8f, .6f], along: true)
        );
        // Draws nothing but the ring, as the effect is only there to show the range.
        Lasting("thistleTurret", "how far the plant shoots", LastingEdge);
        Spell(
            "burningArrows",
            "legend's feet",
            "fire for a quiver",
            Part("ring-shock", .45f, size: [.2f, .8f], tint: "#FFB03A"),
            Part(
                "hit-fire-2 hit-fire-3 hit-fire-4",
                .7f,
                16,
                .02f,
                area: .5f,
                gravity: -1.5f,
                drag: 1,
                y: -.3f,
                spread: 30,
                speed: [1, 1.8f],
                size: [1.3f, .4f]
            )
        );
        // An arrow starts at y -2.5 and flies 8 * .3 = 2.4 in direction 98, a little left of
        // straight down, so it ends at about y -.1, just above the ground. Speed, life and y must
        // be changed together, or arrows stop in the air or sink in. The stuck arrows are a part
        // of their own and aren't tied to single flying ones.
        Lasting(
            "arrowRain",
            "arrows from the sky",
            LastingEdge,
            Part("hit-stone-2", .4f, 99, .06f, area: .75f, size: [.25f, .7f], alpha: [.7f, 0]),
            Part("arrow-stuck", 1.3f, 99, .13f, area: .75f, size: [.8f, .8f], hold: .8f),
            Part("arrow", .3f, 99, .045f, area: .75f, dir: 98, spread: 0, y: -2.5f, speed: [8, 8], alpha: [1, 1], along: true)
        );
    }

    // Spells that all legends can have, and those of their commanders.
    static void Shared()
    {
        Spell(
            "haste",
            "legend's feet",
            "wind in the boots",
            Part("ring-dust", .4f, size: [.25f, .65f], hold: .3f),
            Part("gust", .4f, 10, .02f, area: .5f, y: -.8f, size: [.8f, 1.4f], alpha: [.9f, 0], hold: .3f, tint: "#FFE27A"),
            Part("step", .7f, 4, .07f, area: .5f, spread: 0, y: -.6f, speed: [1.2f, 1.7f], tint: "#FFE27A")
        );
        // Two bolts make the flicker: the first lives until .2, the second, turned by 4 and a
        // little smaller, from .1 to .24. The scorch, with a life of 3, is what remains.
        Spell(
            "strike",
            "target's feet",
            "lightning, by appointment",
            Part("decal-scorch", 3, size: [.7f, .7f], alpha: [.7f, 0], hold: .7f),
            Part("ring-shock", .3f, size: [.2f, .9f], tint: "#BDE6FF"),
            Part("hit-magic-4", .35f, 10, drag: 5, speed: [3, 6], y: -.3f, size: [1.4f, .5f], along: true, tint: "#BDE6FF"),
            Part("lightning", .2f, size: [1, 1], hold: .5f),
            Part("lightning", .14f, delay: .1f, turn: [4, 4], size: [.95f, .95f], hold: .4f),
            Part("hit-metal-1", .14f, size: [1, 2.4f], hold: .7f, y: -.4f, tint: "#D5F2FF")
        );
        // The ring closes from 1.15 to .3 within .4. Leaves at .1 and dust at .12 start while it
        // is still moving, so they seem to be stirred up by it.
        Spell(
            "snare",
            "the ground",
            "a loop in the grass closes",
            Edge,
            Part("ring-shock", .4f, size: [1.15f, .3f], hold: .8f, tint: "#E8B878"),
            Part("ring-dust", .5f, delay: .12f, size: [.5f, .7f], hold: .3f),
            Part(
                "leaf hit-leaf-5 hit-leaf-3",
                .8f,
                12,
                delay: .1f,
                area: .4f,
                spread: 90,
                drag: 2,
                gravity: 3,
                spin: 260,
                speed: [1, 2],
                turn: [0, 360],
                size: [1, .7f]
            )
        );
        Spell("shield", "legend's feet", "a bubble that never complains", Part("ring-shock", .4f, size: [.2f, .7f], tint: "#8FD6FF"));
        // Changes from a popping totem to a standing one as speedTotem does, but without the first
        // wait: the one lives until .5, the other is there from .15 on.
        Lasting(
            "totem",
            "friends near the totem are stronger",
            LastingEdge,
            Part("totem-wood", .5f, pop: true, hold: .9f),
            Part("totem-wood", Stays, delay: .15f, alpha: [1, 1]),
            Part("step", 1, 99, .2f, area: .8f, spread: 0, speed: [.25f, .4f], size: [.7f, .5f], tint: "#FF8A7A")
        );
        Spell(
            "leap",
            "legend's feet",
            "over the wall, into the story",
            Part("ring-dust", .45f, size: [.35f, .9f], hold: .3f),
            Shards(6, .4f)
        );
        Spell(
            "blink",
            "legend's feet",
            "there",
            Part("ring-magic", .5f, size: [.8f, .3f], spin: 200, alpha: [.9f, 0], tint: "#C9A2FF"),
            Part("hit-magic-2 spark", .6f, 10, drag: 4, spin: 200, y: -.9f, speed: [2, 3.6f], size: [1, .3f], alpha: [1, .8f])
        );
        Lasting(
            "wisps",
            "little lights with a strong sense of direction",
            LastingEdge,
            Part("wisp-dust", .7f, 99, .03f, area: .8f, spread: 60, speed: [.1f, .3f], size: [1.2f, .2f])
        );
        // A cross falls .5 * 1.7 = .85 to .5 * 1.9 = .95 from y -.9, so it ends within about .05
        // of the ground, where the ripples are.
        Lasting(
            "healingRain",
            "it rains health",
            LastingEdge,
            Part(
                "heal-cross",
                .5f,
                99,
                .035f,
                area: .85f,
                dir: 94,
                spread: 0,
                y: -.9f,
                speed: [1.7f, 1.9f],
                size: [.8f, .8f],
                alpha: [1, 0],
                hold: .8f
            ),
            Part("ripple", .5f, 99, .05f, area: .85f, size: [.1f, .4f], alpha: [.9f, 0], tint: "#C6FFB9")
        );
        // The rock needs .22 to land, so the parts of the impact wait for it: the flash starts at
        // .2, scorch, shock ring, flames and debris at .22, the smoke at .24. Edge has no delay
        // and so shows the place before the hit. If the life in Falling changes, these delays must
        // follow.
        Spell(
            "meteor",
            "the ground",
            "a burning rock",
            Part("decal-scorch", 6, delay: .22f, size: [1.4f, 1.4f], hold: .8f),
            Edge,
            Falling("meteor"),
            Part("ring-shock", .35f, delay: .22f, size: [.2f, 1.1f], tint: "#FFE27A"),
            Part("hit-fire-1", .16f, delay: .2f, size: [1.4f, 4], hold: .7f),
            Part(
                "smoke-dark smoke-2",
                .9f,
                12,
                delay: .24f,
                area: .5f,
                drag: 3,
                hold: .3f,
                speed: [.6f, 1.3f],
                size: [1, 2],
                alpha: [.9f, 0]
            ),
            Part("flame-1 flame-2 flame-3", .5f, 12, delay: .22f, area: .5f, drag: 3, speed: [.5f, 1.2f], size: [1.3f, .4f]),
            Part(
                "debris-1 debris-2 debris-3",
                .9f,
                9,
                delay: .22f,
                spread: 130,
                gravity: 11,
                spin: 400,
                speed: [2, 3.6f],
                size: [.8f, .7f],
                alpha: [1, 0],
                hold: .8f
            )
        );
    }

    // Down to the middle, from the upper left.
    static EffectPart Falling(string sprite)
    {
        var rock = Part(sprite, .22f, dir: 70, spread: 0, speed: [10, 10], turn: [-20, -20], alpha: [1, 1]);
        // The start is worked out backwards from a landing at 0, 0. The rock flies 10 * .22 = 2.2
        // in direction 70, which is 2.2 * cos 70 = .75 to the right and 2.2 * sin 70 = 2.07 down.
        // A new speed, life or direction needs a new start, or the rock misses the middle.
        rock.At = [-.75f, -2.07f];
        return rock;
    }

    // Status effects on units.
    static void States()
    {
        // Harmful states pass a turn of 180 with a negative speed, helpful ones a turn of 0 with a
        // positive speed. Steps doesn't work out the one from the other, so the two must be kept
        // in accord here.
        State("slowed", "unit's feet", "walks slower", Steps("#8FC7FF", turn: 180, speed: -.5f));
        State("weakened", "unit's feet", "strikes softer", Steps("#C9A8FF", turn: 180, speed: -.5f));
        State("hastened", "unit's feet", "is faster", Steps("#FFE27A", turn: 0, speed: .6f));
        State("enraged", "unit's feet", "strikes harder", Steps("#FF8A7A", turn: 0, speed: .6f));
        // The roots stand left, right and in the middle. The middle one is the smallest and sits
        // lowest, at y .14, and the uneven numbers keep the three from looking like copies.
        State("rooted", "unit's feet", "can't walk", Root(-.38f, .05f, .42f), Root(.4f, .03f, .46f), Root(.04f, .14f, .36f));
        State(
            "aflame",
            "unit's feet",
            "burns",
            Part(
                "flame-1 flame-2 flame-3",
                .45f,
                99,
                .07f,
                area: .42f,
                spread: 16,
                y: -.3f,
                speed: [.8f, 1.4f],
                size: [.75f, .25f],
                alpha: [.9f, .6f]
            ),
            Part("hit-fire-4", .7f, 99, .14f, area: .4f, spread: 40, y: -.6f, speed: [1, 1.6f], size: [1.1f, .4f])
        );
        // The one state here that sits at the unit's top, so its part needs no y to lift it.
        State("silenced", "unit's top", "can't cast", Part("hush", Stays, alpha: [1, 1]));
        State(
            "poisoned",
            "unit's feet",
            "loses health",
            Part("slime-bubble", .9f, 99, .18f, area: .4f, spread: 30, y: -.6f, speed: [.4f, .8f], size: [.3f, 1], hold: .85f)
        );
        var circle = Part("wisp-violet", Stays, 3, y: -1, size: [.6f, .6f], alpha: [1, 1]);
        // Orbit is set on the finished part, before State takes it. The three wisps have Stays and
        // a level alpha, so they circle as long as the curse works; guarded is built the same way
        // with larger numbers.
        circle.Orbit = [.62f, 1.6f];
        State("cursed", "unit's feet", "takes more harm", circle);
        var guards = Part("guard", Stays, 3, y: -.6f, alpha: [.9f, .9f]);
        guards.Orbit = [.75f, 2.4f];
        State("guarded", "unit's feet", "takes less harm", guards);
        State(
            "mending",
            "unit's feet",
            "gets health back",
            Part("heal-cross", .9f, 99, .45f, area: .4f, spread: 0, y: -.5f, speed: [.7f, 1], size: [.75f, .5f])
        );
    }

    /// <summary>
    /// The sign of the speed picks the start, so that both kinds cover the same stretch of the
    /// body. At .6 the steps rise .6 * .8 = .48 from y -.2 to -.68; at -.5 they sink .4 from -.7 to
    /// -.3. With one start for both, one kind would leave the body.
    /// </summary>
    static EffectPart Steps(string color, float turn, float speed) =>
        Part(
            "step",
            .8f,
            99,
            .45f,
            area: .42f,
            spread: 0,
            y: speed > 0 ? -.2f : -.7f,
            speed: [speed, speed],
            turn: [turn, turn],
            size: [.75f, .6f],
            tint: color
        );

    /// <summary>
    /// Places a single root that neither grows nor fades: both ends of size are the same, and so
    /// are both ends of alpha. At then moves it away from the middle of the unit.
    /// </summary>
    static EffectPart Root(float x, float y, float size)
    {
        var root = Part("root", Stays, size: [size, size], alpha: [1, 1]);
        root.At = [x, y];
        return root;
    }

    // Parts of beams, cannons and cards.
    static void Pieces()
    {
        // The pieces go straight to Effects.Add, so their keys are listed neither as spells nor as
        // effects that follow a unit.
        Effects.Add(
            "beam-leaves",
            "the staff",
            "where a healing beam begins",
            Goes,
            Part("spark", .4f, 99, .05f, drag: 2, speed: [.5f, 1.2f], size: [1.1f, .2f], tint: "#D0FFC4")
        );
        Effects.Add(
            "beam-arrives",
            "target's chest",
            "where a healing beam ends",
            Goes,
            Part("heal-cross", .8f, 99, .14f, area: .4f, spread: 30, speed: [.7f, 1.2f], size: [.9f, .6f]),
            Part("spark", .5f, 99, .05f, area: .25f, drag: 2, speed: [.5f, 1.4f], size: [1.1f, .2f], tint: "#D0FFC4")
        );
        Effects.Add(
            "ray-leaves",
            "the core's stone",
            "where its ray begins",
            Goes,
            Part("spark", .4f, 99, .04f, drag: 2, speed: [.8f, 2], size: [1.3f, .2f], tint: "#FFFFFF")
        );
        Effects.Add(
            "ray-arrives",
            "target's chest",
            "where its ray ends",
            Goes,
            Part("hit-metal-2 hit-metal-3", .3f, 99, .03f, drag: 5, speed: [2, 4], along: true),
            Part("hit-metal-1", .14f, 99, .1f, size: [.4f, 1.1f], turn: [0, 360], hold: .7f)
        );
        // A lifetime of 0 makes this a single burst, unlike the beams with Goes. Flames live .3
        // and shrink while the smoke lives .9 and grows from .6 to 1.7, so the jet ends as a
        // cloud.
        Effects.Add(
            "cannon-jet",
            "the cannon's mouth",
            "lifts a cannoneer, or lets him down softly",
            0,
            Part(
                "smoke-2 smoke-3",
                .9f,
                22,
                .02f,
                delay: .06f,
                dir: 0,
                spread: 60,
                drag: 3,
                hold: .3f,
                speed: [1.4f, 2.6f],
                size: [.6f, 1.7f],
                alpha: [.9f, 0]
            ),
            Part(
                "fire-puff",
                .3f,
                26,
                .014f,
                delay: .06f,
                dir: 0,
                spread: 24,
                drag: 3,
                hold: .5f,
                speed: [3, 4.4f],
                turn: [0, 360],
                size: [.9f, .3f]
            )
        );
        Effects.Add(
            "card-flash",
            "where cards fly apart",
            "and where they come together",
            0,
            Part("hit-magic-2 hit-magic-5", .45f, 9, drag: 4, spin: 240, speed: [1.4f, 3], size: [1, .3f]),
            Flash("hit-magic-1", 1.3f)
        );
        // The cracks live 1.6 and the roots only .9, so a trail of broken ground remains for a
        // while where the roots have already gone.
        Effects.Add(
            "roots-crawl",
            "the ground",
            "they break through on their way",
            Goes,
            Part("decal-crack", 1.6f, 99, .09f, size: [.5f, .5f], hold: .7f, turn: [0, 360]),
            Part("root", .9f, 99, .08f, area: .3f, pop: true, hold: .75f, size: [.62f, .45f]),
            Part("debris-4", .5f, 99, .05f, spread: 90, gravity: 10, spin: 400, speed: [1, 2.2f], size: [.6f, .5f])
        );
    }
}
